import { amountText } from '@game/client/util/amountText';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { PendingPurchase } from '@game/client/util/records/sessionShapes';
import type { ChargeList } from '@game/common/data/chargeList';

/** What to buy with coupons that have just arrived. */
export interface Recommendation {
  cid: string;
  name: string;
  /** The price of all packs together, in coupons. */
  price: number;
  iconPath: string;
  exchangeCount: number;
  doubleCard?: number;
  /** Buys it, in place of the common exchange. */
  call?: () => void;
}

const beansName = (beans: number) => `${ConstantVals.SCORE_NAME}x${amountText(beans)}`;

export function recommendPending({
  cid,
  name,
  count: price,
  icon: iconPath,
  ...rest
}: PendingPurchase): Recommendation {
  const beans = cid.includes(ConstantVals.CHARGE_SCORE_PREFIX) ? GameUtil.getGiftPackPropInfo(cid) : null;
  return { ...rest, cid, name: beans ? beansName(beans.count) : name, price, iconPath };
}

/** The dearest pack on sale that the coupons pay for. The cheapest counts whatever it costs. */
export function recommendBeans(list: Partial<ChargeList> | null, coupons: number): Recommendation | undefined {
  return (list?.data ?? [])
    .map(({ rechargemoney, givecount, image }) => ({
      cid: `SC_${rechargemoney}`,
      name: beansName(Number(givecount)),
      price: Number(rechargemoney),
      iconPath: `${ConstantVals.MALL_SCOREICON_PATH}${image}`,
      exchangeCount: 1,
    }))
    .sort((a, b) => a.price - b.price)
    .findLast(({ cid, price }, index) => (index === 0 || price <= coupons) && list?.liBaoIdSet?.includes(cid));
}
