/*
 * Puts together a new year event whose main parts live in modules of their own, and adds the packs
 * with a choice, the ranking, the drops and the main page. Each part is set up with the kit and
 * returns a check for its red point and a table of turns. The tables are merged into one, through
 * which a single command reaches all parts. What a player can choose or catch follows from the
 * plays that are open, so the offers widen as the event goes on.
 */
import { amountOf, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity447';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { blessings } from './activity447/blessings';
import { growingDragon } from './activity447/growingDragon';
import { playCalendar } from './activity447/playCalendar';
import { isOpen, PLAY_PROPS, PLAYS } from './activity447/plays';
import { playTasks } from './activity447/playTasks';
import { contest } from '../../families/contest';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { brassMissiles, diamonds } from '../../families/goods';
import { areUseless } from '../../families/ofUse';
import { packs } from '../../families/packs';
import { Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

const food = amountOf(props.FOOD.id);
/**
 * One award of `count` for each play's prop, used to fill the wallet in the scenarios.
 */
const forEveryPlay = (count: number) => PLAY_PROPS.map(id => ({ id, count }));

const RULE = [
  '1. 活动期间每日可选一句祝福签到，领取当日奖励。',
  '2. 游园会共有七种玩法，按活动天数陆续开启，每种玩法消耗各自的道具。',
  '3. 完成任务及捕鱼可获得龙粮与玩法道具，任务每日0点重置；礼包还可自选一种道具。',
  '4. 用龙粮喂养神龙，神龙每长1米即可领取一份奖励，解锁战令可领取更多奖励。',
  '5. 排行榜按消耗的玩法道具数量排名，奖励在活动结束后通过邮件发放。',
].join('<br/>');

/** The dragon's new year. */
export const activity447 = event(
  {
    type: 447,
    name: '龙腾新春',
    runs: 'headline',
    side: 'left',
    greets: true,
    scenario: { about: 'The last day, on which every play is open', day: 7, props: [food(60), ...forEveryPlay(60)] },
  },
  kit => {
    // In the order of the main page's red points.
    const parts = [blessings, growingDragon, playTasks, playCalendar].map(setUp => setUp(kit));
    // The flags keep the order of `parts`, so moving a part in that list moves its red point as
    // well.
    const flagsOf = kit.dots(parts.map(({ isDue }) => isDue));
    choicePacks(kit);
    standings(kit);

    kit.page(CmdCode.DRAGON_MAIN_PAGE, buildProto.DragonNewYearMainPageRes, player => ({
      rp: flagsOf(player),
      actTimeStr: `活动时间:${kit.occasion.timeText(player)}`,
      rule: RULE,
    }));
    // The parts' turns are merged into one table by option number. Two parts must not use the same
    // number, or the later part would replace the earlier one's turn.
    kit.options(
      CmdCode.DRAGON_OPT,
      {
        request: buildProto.DragonNewYearOptReq,
        reply: buildProto.DragonNewYearOptRes,
        read: ({ opt, params }) => [opt, params],
        // Sends the request's parameter back along with the awards.
        answer: (opt, awards, params) => ({ opt, params, awards }),
      },
      Object.assign({}, ...parts.map(({ turns }) => turns)),
    );
    kit.drop({
      chance: byWorth(0.0004),
      // The list is built anew at each drop, so a newly opened play joins it by itself. Food is
      // always in it, which keeps the list from being empty before the first play opens.
      awards: (_fish, { player }) => ({
        id: kit.world.dice.pick([props.FOOD.id, ...openProps(kit, player)]),
        count: 1,
      }),
    });
    kit.scenario('dragonPartyBegins', {
      ...VETERAN,
      about: 'The first day of the event 447, on which most plays are still closed',
      activities: [447],
      props: forEveryPlay(10),
    });
  },
);

const openProps = (kit: EventKit, player: Player) =>
  PLAYS.filter(play => isOpen(kit, player, play)).map(({ propId }) => propId);

const GIFTS = [
  { id: 44701, name: '迎春礼包', price: 60, limit: 5, awards: [score(60_000), food(5)], chosen: 5 },
  { id: 44702, name: '祥瑞礼包', price: 300, limit: 3, awards: [score(300_000), food(25), diamonds(20)], chosen: 25 },
  {
    id: 44703,
    name: '腾龙礼包',
    price: 680,
    limit: 2,
    awards: [score(680_000), food(60), brassMissiles(1)],
    chosen: 60,
  },
];

/** Packs with one prop of the player's choice. */
function choicePacks(kit: EventKit): void {
  // The packs are sold through DRAGON_BUY_LIBAO below, because a purchase has to name the chosen
  // prop as well.
  const gifts = packs(kit, {
    per: 'day',
    list: GIFTS.map(pack => ({ ...pack, hasOwnCommand: true })),
  });
  /** The props that the player can choose. Their ids stay the same when more plays open. */
  function choicesOf(player: Player, { chosen }: (typeof GIFTS)[number]) {
    const ofUse = [props.FOOD.id, ...openProps(kit, player)];
    // Ids are given before the filter, so they are places in the full list: food is 1 and the
    // first play's prop is 2, whichever plays are open. Reordering PLAY_PROPS would change what an
    // id means.
    return [props.FOOD.id, ...PLAY_PROPS]
      .map((id, index) => ({ id: index + 1, award: { id, count: chosen } }))
      .filter(({ award }) => ofUse.includes(award.id));
  }

  // Rows are matched to GIFTS by index, so `gifts.rows` has to keep the order of the list. Props
  // that are of no use to this player are left out of the choices shown.
  kit.page(CmdCode.DRAGON_LIBAO_PAGE, buildProto.DragonLibaoPage, player => ({
    lbInfo: gifts.rows(player).map(({ id, total, remain }, index) => ({
      lbId: id,
      total,
      remain,
      chooseList: choicesOf(player, GIFTS[index]).filter(({ award }) => !areUseless(kit.world, player, [award])),
    })),
  }));
  kit.onPlayer(
    CmdCode.DRAGON_BUY_LIBAO,
    { request: buildProto.DragonLibaoBuyReq, reply: buildProto.DragonLibaoBuyRes },
    ({ player, request: { lbId, chooseId }, reply }) => {
      const gift = GIFTS.find(({ id }) => id === lbId);
      // An unknown pack and an unknown or closed choice both end as undefined, so one check
      // refuses them all before anything is sold.
      const choice = gift && choicesOf(player, gift).find(({ id }) => id === chooseId);
      if (!choice) throw new Refusal('请选择要购买的道具');
      reply({ awards: gifts.sellWithChoice(player, lbId, choice.award) });
    },
  );
}

/** Up to this place, each has a row of its own. The places after it share rows. */
const SINGLE_PLACES = 10;

/** The ranking by how much the players have played. */
function standings(kit: EventKit): void {
  const ranking = contest(kit, {
    // One point for each play prop spent. Food isn't in PLAY_PROPS, so feeding the dragon earns no
    // points.
    points: player => kit.world.tally.count(player, kit.occasion, 'spent', { kinds: PLAY_PROPS }),
    rivals: { count: 40, best: 360, least: 8 },
  });
  kit.page(CmdCode.DRAGON_RANK_PAGE, buildProto.DragonNewYearRankPageRes, player => {
    const { rankList, myRank } = ranking.page(player);
    // The eleventh row is the first of the shared ones. Its rank and that of the last row with
    // awards span the range to show. With ten rows or fewer there is no such row, and the range is
    // left out.
    const shared = rankList.at(SINGLE_PLACES);
    const last = rankList.findLast(({ awards }) => awards.length > 0);
    return {
      rankPage: { rankList: rankList.slice(0, SINGLE_PLACES + 1), myRank },
      rankShow: shared && last ? [{ rank: shared.rank, toRank: last.rank }] : [],
    };
  });
}
