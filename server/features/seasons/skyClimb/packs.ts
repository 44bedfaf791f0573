/*
 * Sells the season's six daily packs and fills the page that shows them. One table feeds both the
 * pack seller and the page's discounts, so a pack's place in it decides its id, whether it is
 * locked at first, and which row it belongs to. Progress comes in as a function, so the caller
 * decides what counts as cleared.
 */
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { brassMissiles, diamonds, discountOf, goldMissiles, lamps } from '../../../families/goods';
import { packs } from '../../../families/packs';
import type { SeasonKit } from '../../../families/season';
import { Refusal } from '../../../feature';
import { coins } from '../seasonPass/levels';
import { challenges, pills, sandals } from './goods';

/** A player who has cleared this floor can buy the last three packs. */
const PACK_FLOOR = 10;
/** The season's shop sends players here who lack its coins, so every pack that is sold from the first day has some. */
const PACKS = [
  { name: '挑战礼包', price: 60, limit: 5, awards: [score(60_000), challenges(10), sandals(2), coins(20)] },
  { name: '金丹礼包', price: 120, limit: 3, awards: [score(120_000), pills(300), lamps(1), coins(40)] },
  { name: '行者礼包', price: 300, limit: 2, awards: [score(300_000), challenges(30), pills(600), sandals(10)] },
  { name: '仙缘礼包', price: 180, limit: 3, awards: [score(180_000), pills(600), brassMissiles(1)] },
  { name: '天将礼包', price: 480, limit: 2, awards: [score(480_000), pills(1500), challenges(50), diamonds(60)] },
  { name: '大圣礼包', price: 980, limit: 1, awards: [score(980_000), pills(4000), goldMissiles(1), sandals(30)] },
].map((pack, index) => ({ id: 100_701 + index, ...pack }));

export function sellPacks(kit: SeasonKit, clearedBy: (player: Player) => number): void {
  const isLocked = (player: Player) => clearedBy(player) < PACK_FLOOR;
  const gifts = packs(kit, {
    per: 'day',
    list: PACKS.map((pack, index) => ({
      ...pack,
      // Half of six is 3, so indexes 3 to 5 start locked. A player who has cleared 9 is refused,
      // and one at exactly 10 may buy.
      check(player) {
        if (index >= PACKS.length / 2 && isLocked(player)) throw new Refusal(`通关第${PACK_FLOOR}重天后解锁`);
      },
    })),
  });
  // Rows are matched to the table by index, so the seller must list the packs in the table's
  // order.
  kit.page(CmdCode.SEASON_JSJCT_LIBAO_PAGE, buildProto.SeasonJsjctLibaoPage, player => ({
    currentFloor: clearedBy(player),
    nextFloor: PACK_FLOOR,
    items: gifts.rows(player).map(({ id, remain, total }, index) => ({
      lbId: id,
      remain,
      total,
      discount: discountOf(PACKS[index]).discount,
    })),
  }));
}
