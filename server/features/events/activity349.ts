/*
 * Sells two packs at each of five prices, each pack once a day, and in the dearer tiers the second
 * only after the first. TIERS builds the packs from a compact table, and both the offers and the
 * page read them from there. No state is kept here, since the mall's counts tell what was bought.
 */
import { type Award, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { event } from '../../families/event';
import {
  brassMissiles,
  diamonds,
  discountOf,
  freezes,
  goldMissiles,
  lamps,
  locks,
  silverMissiles,
} from '../../families/goods';
import { pricesFor } from '../../families/prices';
import { Refusal } from '../../feature';

/** By tier: its price, its name, the contents of its two packs, and whether the second is sold only after the first. */
const TIERS = (
  [
    [10, '晨光', [score(11_000), locks(3)], [score(10_000), freezes(6)], false],
    [60, '朝霞', [score(65_000), diamonds(30)], [score(62_000), brassMissiles(4)], false],
    [180, '骄阳', [score(200_000), brassMissiles(6)], [score(190_000), silverMissiles(5)], true],
    [300, '金辉', [score(330_000), silverMissiles(5)], [score(320_000), diamonds(300), lamps(60)], true],
    [680, '天光', [score(750_000), goldMissiles(4)], [score(720_000), goldMissiles(9)], true],
  ] satisfies [number, string, Award[], Award[], boolean][]
).map(([price, name, first, second, b2NeedB1], tier) => ({
  price,
  b2NeedB1,
  packs: [first, second].map((awards, place) => ({
    cid: `349${tier + 1}${place + 1}`,
    name: `${name}礼包${'一二'[place]}`,
    price,
    awards,
  })),
}));

/** Two packs a day at each price. */
export const activity349 = event({ type: 349, name: '每日礼包', runs: 'always', side: 'left' }, kit => {
  const { mall } = kit.world;
  const limit = { times: 1, per: 'day' } as const;
  for (const { packs, b2NeedB1 } of TIERS) {
    // The order comes from TIERS, where the first pack has place 0.
    const [first, second] = packs;
    const check = (player: Player) => {
      // Tiers without the condition pass at once, so the same check serves them all.
      if (b2NeedB1 && mall.bought(player, first.cid) === 0) throw new Refusal('需购买前置礼包');
    };
    // Only the second pack carries the check; the first can be bought freely within its limit.
    kit.offer({ ...first, limit }, { ...second, limit, check });
  }

  kit.page(CmdCode.MEI_RI_LI_BAO_V2_PAGE, buildProto.MeiRiLiBaoV2Resp, player => {
    const prices = pricesFor(kit.world, player);
    const itemList = TIERS.map(({ price, b2NeedB1, packs }) => {
      // Both the tier's price and the packs' old prices go through the player's prices, so they
      // can be compared with each other.
      const [b1, b2] = packs.map(pack => {
        const { oldPrice, fanLi } = discountOf(pack);
        const isBuy = mall.bought(player, pack.cid) > 0;
        return { liBaoId: pack.cid, isBuy, fanLi, oldPrice: prices.amount(oldPrice) };
      });
      return { price: prices.amount(price), b1, b2, b2NeedB1 };
    });
    return { itemList };
  });
});
