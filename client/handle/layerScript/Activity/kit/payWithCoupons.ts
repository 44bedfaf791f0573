import { GameUtil } from '@game/client/util/GameUtil';
import type { TicketMallGoodsInfo } from '@game/common/proto';
import type { Component } from '@game/engine';

/**
 * For packs that a page buys by a command of its own, which `send` sends. Where coupons are short, it is called once
 * the player has bought the missing ones.
 */
export function payWithCoupons(
  page: Component,
  { cid, name, price }: TicketMallGoodsInfo,
  picture: string,
  send: () => void,
  count = 1,
): void {
  const total = price * count;
  if (total <= GameUtil.userInfo.giftCount) return send();
  const topUp = GameUtil.getBuyPropNeedPrice(total);
  const finish = () => page.isValid && send();
  if (topUp !== null) GameUtil.setGiftSpecialBuyTempInfo(cid, topUp, total, 1, name, picture, finish);
  GameUtil.forgetPurchaseWith(page);
  GameUtil.ticketInsufficientTips();
}
