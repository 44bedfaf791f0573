import { MySdk } from '@game/client/sdk/MySdk';
import { amountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Goods } from '@game/client/util/gameutil/purchase';
import { PropId } from '@game/common/data/props';

export function goodsNameOf({ cid, propName, realScore, propCount = 0 }: Goods): string {
  if (!propName) return GameUtil.getGiftPackPropInfo(cid)?.name ?? '';
  return propName.includes('幸运豆') ? `${amountText(realScore ?? propCount)}幸运豆` : propName;
}

export const timesCount = (name: string, count = 1): string => (count > 1 ? `${name}x${count}` : name);

export const propNameOf = ({ propId = ConstantVals.UNKNOWN_PROP_DATA_ID }: Pick<Goods, 'propId'>): string =>
  BackpackManager.getPropNameForId(propId);

/** What they buy and when they come twice. It stands wherever coupons cost money. */
export const aboutCoupons = (): string =>
  BackpackManager.getPropNameForId(PropId.TICKET) + BackpackManager.getPropDescForId(PropId.TICKET);

/** Goods without a picture or a prop of their own show the first thing in their pack. */
export function iconPathOf({ cid, image, propId }: Goods): string {
  const shownProp = propId ?? GameUtil.getGiftPackPropInfo(cid)?.awards.at(0)?.id;
  return image || (shownProp ? BackpackManager.getIconPathForItemId(shownProp) : '');
}

/** Hands an order to the host. One for plain beans names no pack. */
export function payWithMoney(title: string, price: number, cid = '', propId?: number | string): void {
  const orderParams = MySdk.ins.getPayOteherParm(cid, `${propId ?? ''}`);
  const payBase = GameUtil.getValForKey(ConstantVals.WWWPAY);
  MySdk.ins.pay(GameUtil.userInfo.dwUserID, title, price, ConstantVals.channelId, 0, orderParams, payBase);
}
