import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Goods } from '@game/client/util/gameutil/purchase';
import { tell } from '@game/client/util/shorthands';
import type { Node, Point } from '@game/engine';
import { SQConstanVals } from '../shenQi/ShenQiConstanvals';

export const COUPON_HEAP_PATH = '/fish/mall/res/pay_quan_';

/** Where the details of an artifact's bonus open. */
export const BONUS_PANEL: Point = SQConstanVals.panelPosConfig[SQConstanVals.viewType.SC];

/** Sells a pack for coupons or, by `pay`, for money. */
export function sell(goods: Goods, pay: () => void, needVip = 0): void {
  if (GameUtil.userInfo.newUserMemberOrder < needVip) return tell(`购买此商品需vip${needVip}`);
  GameUtil.buyShop(pay, { ...goods, propCount: GameUtil.getGiftPackPropInfo(goods.cid)?.count ?? 0 });
}

/** Shows what the player's artifacts add to a pack. */
export function addBonusTag(
  keeper: ResourceKeepComponent,
  childNode: Node,
  dj: string,
  look: { pos: Point; panelPos: Point; scale?: number },
): void {
  void GameUtil.addShenQiBonusInfoViewV2(keeper, { childNode, dj, viewType: SQConstanVals.viewType.SC, ...look });
}
