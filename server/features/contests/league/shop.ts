/*
 * Puts one free gift a day and the paid daily packs on a single page. The page and the claim use
 * the same allowance, so a gift that has been taken shows as bought.
 */
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { allowance } from '../../../families/allowance';
import type { EventKit } from '../../../families/event';
import { diamonds } from '../../../families/goods';
import { balls, dailyPacks, jade, writs } from './goods';

const FREE_GIFT = [jade(20), writs(1)];

/** A free gift and three packs each day. Returns whether the gift is waiting. */
export function shop(kit: EventKit) {
  const gift = allowance(kit, { key: 'dailyGift', per: 'day', awardsOf: () => FREE_GIFT });
  const packsOf = dailyPacks(kit, [
    { id: 42701, name: '聚气礼包', price: 60, limit: 3, awards: [score(50_000), jade(60), writs(2)] },
    { id: 42702, name: '凝神礼包', price: 300, limit: 2, awards: [score(250_000), jade(320), writs(8), balls(1)] },
    { id: 42703, name: '飞升礼包', price: 680, awards: [score(580_000), jade(760), writs(20), diamonds(100)] },
  ]);

  // The gift is shaped like a pack with a limit of 1: while it is due, `bought` is 0, and
  // afterwards it is 1.
  kit.page(CmdCode.XXLS_SHOP_PAGE, buildProto.LeagueShopPage, player => ({
    giftList: [{ free: true, limit: 1, bought: Number(!gift.isDue(player)), awards: FREE_GIFT }, ...packsOf(player)],
  }));
  kit.page(CmdCode.XXLS_SHOP_FREE_AWARD, buildProto.LeagueShopFreeAwardResp, player => ({ awards: gift.take(player) }));

  return gift.isDue;
}
