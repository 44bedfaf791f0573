/*
 * Offers five packs for sale that open at rising amounts of earned credit. `BOXES` feeds both the
 * offers in the mall and the page, so price, limit and awards agree. Credit is only compared here
 * and never spent.
 */
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { rulesOf } from '../../../core/markup';
import type { EventKit } from '../../../families/event';
import { brassMissiles, goldMissiles, silverMissiles } from '../../../families/goods';
import { costing } from '../../../families/prices';
import { Refusal } from '../../../feature';
import { compasses, hearts, sails } from './goods';

/**
 * The place in the list makes the pack's id and numeral, so moving a row changes which id it is
 * sold under. The score follows the price: the first pack costs 6 and holds 60,000 score besides
 * its `more`.
 */
const BOXES = [
  { needCredit: 100, money: 6, times: 3, more: [compasses(2), hearts(5)] },
  { needCredit: 300, money: 12, times: 3, more: [compasses(4), hearts(10), sails(1)] },
  { needCredit: 600, money: 30, times: 2, more: [compasses(8), hearts(25), brassMissiles(2)] },
  { needCredit: 1000, money: 68, times: 2, more: [compasses(15), hearts(50), silverMissiles(2)] },
  { needCredit: 1500, money: 128, times: 1, more: [compasses(25), hearts(100), goldMissiles(2)] },
].map(({ needCredit, money, times, more }, index) => ({
  needCredit,
  times,
  pack: {
    cid: `DJ_3219${index}`,
    name: `海神礼包·${'壹贰叁肆伍'[index]}`,
    ...costing(money),
    awards: [score(money * 10_000), ...more],
  },
}));

const RULES = rulesOf(
  '活动期间获得的海神积分达到要求，即可购买对应礼包。',
  '每种礼包每日限购，购买次数0点重置，已达成的进度在活动期间一直有效。',
);

/** Packs that open with the credit earned, a few a day of each. */
export function gifts(kit: EventKit, creditOf: (player: Player) => number): void {
  const { mall } = kit.world;
  for (const { pack, times, needCredit } of BOXES)
    kit.offer({
      ...pack,
      limit: { times, per: 'day' },
      // Repeats the credit condition at the purchase itself, since the page's status only informs
      // the client.
      check(player) {
        if (creditOf(player) < needCredit) throw new Refusal('海神积分还不够');
      },
    });

  // `status` is 1 only when the credit suffices and a purchase is left today, otherwise 0.
  kit.page(CmdCode.HAI_SHEN_LI_BAO_PAGE, buildProto.HaiShenLiBaoPageResp, player => ({
    process: creditOf(player),
    playRule: RULES,
    itemList: BOXES.map(({ needCredit, times, pack: { cid, awards } }) => ({
      needProcess: needCredit,
      liBaoId: cid,
      userBuyCount: mall.bought(player, cid),
      maxBuyCount: times,
      status: Number(creditOf(player) >= needCredit && mall.left(player, cid) > 0),
      awards,
    })),
  }));
}
