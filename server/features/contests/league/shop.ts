import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import type { EventKit } from '../../../families/event';
import { diamonds } from '../../../families/goods';
import { Refusal } from '../../../feature';
import { balls, dailyPacks, jade, writs } from './goods';

const FREE_GIFT = [jade(20), writs(1)];

/** A free gift and three packs each day. Tells whether the gift is waiting. */
export function shop(kit: EventKit) {
  const giftOf = kit.state(() => ({ isTaken: false }), { key: 'dailyGift', per: 'day' });
  const isGiftDue = (player: Player) => !giftOf(player).isTaken;
  const packsOf = dailyPacks(kit, [
    { id: 42701, name: '聚气礼包', price: 60, limit: 3, awards: [score(50_000), jade(60), writs(2)] },
    { id: 42702, name: '凝神礼包', price: 300, limit: 2, awards: [score(250_000), jade(320), writs(8), balls(1)] },
    { id: 42703, name: '飞升礼包', price: 680, awards: [score(580_000), jade(760), writs(20), diamonds(100)] },
  ]);

  kit.page(CmdCode.XXLS_SHOP_PAGE, buildProto.LeagueShopPage, player => ({
    giftList: [{ free: true, limit: 1, bought: Number(!isGiftDue(player)), awards: FREE_GIFT }, ...packsOf(player)],
  }));
  kit.page(CmdCode.XXLS_SHOP_FREE_AWARD, buildProto.LeagueShopFreeAwardResp, player => {
    if (!isGiftDue(player)) throw new Refusal(Refusal.NOT_DUE);
    giftOf(player).isTaken = true;
    player.wallet.give(...FREE_GIFT);
    return { awards: FREE_GIFT };
  });

  return isGiftDue;
}
