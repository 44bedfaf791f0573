/*
 * Sells six bags a week in a fixed chain, where a bag opens once the one before it is bought up to
 * its limit. The mall's purchase counts are the only state: the check before a sale, the page and
 * areBagsSoldOut all read them. A bag's place in the list gives it its name, icon and id as well
 * as its turn.
 */
import { LUCKY_BAGS, luckyBagId } from '@game/common/data/luckyBags';
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { World } from '../../core/World';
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
import { Refusal } from '../../feature';

/**
 * Shared by the event and areBagsSoldOut, which looks for it among the player's running
 * activities.
 */
const TYPE = 347;
const WEEKLY = 2;

/** The bags in the order in which they open. */
const BAGS = [
  { price: 10, times: 1, color: 'green', awards: [score(10_000), diamonds(10), locks(3)] },
  { price: 30, times: 1, color: 'green', awards: [score(30_000), diamonds(30), freezes(5)] },
  { price: 60, times: 2, color: 'blue', awards: [score(62_000), diamonds(60), brassMissiles(2)] },
  { price: 180, times: 2, color: 'blue', awards: [score(190_000), silverMissiles(4), lamps(40)] },
  { price: 300, times: 2, color: 'red', awards: [score(330_000), silverMissiles(8), diamonds(200)] },
  { price: 680, times: 3, color: 'red', awards: [score(780_000), goldMissiles(10), diamonds(500)] },
].map((bag, index) => ({ ...bag, name: LUCKY_BAGS[index], icon: `bag${index}`, liBaoId: luckyBagId(index) }));

/** Lucky bags, of which each opens the next. */
export const activity347 = event({ type: TYPE, name: '连环福袋', runs: 'always', side: 'left' }, kit => {
  const { mall } = kit.world;
  BAGS.forEach(({ liBaoId: cid, name, price, awards, times }, index) => {
    // For the first bag this is at(-1), the last bag of the list, so the check below must also
    // test the index.
    const former = BAGS.at(index - 1);
    const check = (player: Player) => {
      // Asks that nothing be left of the former bag, not just that it was bought: the bag at 60
      // has to be bought twice before the one at 180 opens.
      if (index > 0 && former && mall.left(player, former.liBaoId) > 0) throw new Refusal('需购买前置福袋');
    };
    kit.offer({ cid, name, price, awards, check, limit: { times, per: 'week' } });
  });

  kit.page(CmdCode.LIAN_GOU_LI_BAO_PAGE, buildProto.LianGouLiBaoPage, player => ({
    resetType: WEEKLY,
    itemList: BAGS.map(({ times, ...bag }) => ({
      ...bag,
      fanLi: discountOf(bag).fanLi,
      buyTimes: mall.bought(player, bag.liBaoId),
      maxBuyTimes: times,
    })),
  }));
});

/** Whether all bags are sold out. It is also true while they aren't on sale, so that no client shows them. */
export const areBagsSoldOut = ({ calendar, mall }: World, player: Player): boolean =>
  !calendar.activitiesOf(player).some(({ type }) => type === TYPE) ||
  BAGS.every(({ liBaoId }) => mall.left(player, liBaoId) === 0);
