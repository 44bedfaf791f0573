import { GameUtil } from '@game/client/util/GameUtil';
import type { Goods } from '@game/client/util/gameutil/purchase';
import { closeViews } from '@game/client/util/shorthands';
import type { ViewDescriptor } from '@game/client/util/views/viewsIn';
import { payWithMoney } from '../coupons/goods';

export interface PackOffer extends Pick<Goods, 'cid' | 'propName' | 'propId' | 'image'> {
  /** What the host's pay page calls the order. */
  title: string;
  money: number;
}

/** Buys one pack, for tickets or for money. The view that sells it closes as soon as the order is under way. */
export function buyPack(view: Pick<ViewDescriptor, 'name'>, { title, money, ...goods }: PackOffer): void {
  const close = () => closeViews(view);
  const pay = () => {
    close();
    payWithMoney(title, money, goods.cid, goods.propId);
  };
  GameUtil.buyShop(pay, { ...goods, propCount: 1, callBack: close });
}
