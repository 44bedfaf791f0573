/*
 * Runs an event in which a player spends carps, ten at a time, to help a carp over a gate. The
 * function help takes the cost, counts the help and picks the awards; the player's command and the
 * mailing of leftovers both go through it. The tally it raises feeds the bar, the boxes, the
 * ranking and one of the daily chores. Whether the leap has happened is kept apart in a flag, so
 * that it is paid once.
 */
import { CarpAwardType } from '@game/common/data/activity343';
import { IN_THE_EVENT } from '@game/common/data/jumps';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity343';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { chances } from '../../families/chances';
import { claims } from '../../families/claims';
import { contest } from '../../families/contest';
import { byWorth } from '../../families/Drops';
import { event } from '../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { mailLeftovers, mailParts, partOf } from '../../families/leftovers';
import { packs } from '../../families/packs';
import { tasks } from '../../families/tasks';

const carps = amountOf(props.CARP.id);

const HELP_COST = carps(10);
const HELPS_TO_LEAP = 50;
/**
 * The weights add up to 100, so each is also a chance in percent.
 */
const HELP_AWARDS = chances(
  [30, score(1000)],
  [18, score(2500)],
  [15, locks(2)],
  [15, freezes(2)],
  [14, lamps(2)],
  [8, diamonds(8)],
);
const LEAP_AWARDS = [goldMissiles(1), score(100_000)];
/** The boxes at 10, 30, 50, 70 and 100 percent of the bar. */
const BOXES = [
  { id: 5, need: 5, awards: [score(5000), locks(5)] },
  { id: 15, need: 15, awards: [score(10_000), lamps(5)] },
  { id: 25, need: 25, awards: [brassMissiles(1), diamonds(20)] },
  { id: 35, need: 35, awards: [brassMissiles(2), diamonds(30)] },
  { id: 50, need: 50, awards: [silverMissiles(2), diamonds(50)] },
];

const RULE = [
  `1. 捕鱼、完成任务、购买礼包可获得锦鲤，每${HELP_COST.count}个锦鲤可为鲤鱼助力一次，每次助力都有奖励。`,
  '2. 助力次数达到进度要求后，可领取对应的宝箱，每个宝箱限领一次。',
  `3. 助力满${HELPS_TO_LEAP}次后再次助力，鲤鱼便能跃过龙门，获得跃龙门大奖。`,
  '4. 跃过龙门后仍可继续助力，获得随机奖励。',
  '5. 排行榜按助力次数排名，奖励在活动结束后通过邮件发放。',
].join('<br/>');

const HELPS = 'activity343.helps';

/** The carp gate. */
export const activity343 = event(
  {
    type: 343,
    name: '鲤鱼跃龙门',
    runs: 'headline',
    side: 'left',
    overText: '该活动已结束!',
    scenario: { props: [carps(186)] },
  },
  kit => {
    const { world, occasion } = kit;
    const { tally } = world;
    const leapOf = kit.state(() => ({ isDone: false }), { key: 'leap' });
    // Counts over the whole occasion and without a cap, so helps after the leap still raise a
    // player in the ranking.
    const helpsOf = (player: Player) => tally.count(player, occasion, HELPS);

    // A box's id equals its need, so both change together.
    const boxes = claims(kit, { key: 'boxes', goals: BOXES, progress: helpsOf, isPaidFor: true });
    // The last chore reads the same measure that help raises, but over one day instead of the
    // occasion.
    const chores = tasks(kit, {
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [carps(10)] },
        { name: '捕获50条鱼', measure: 'catches', need: 50, awards: [carps(15)] },
        { name: '开炮500次', measure: 'shots', need: 500, awards: [carps(15)] },
        { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [carps(20)] },
        { name: '助力鲤鱼5次', measure: HELPS, need: 5, awards: [carps(10), diamonds(5)], roomId: IN_THE_EVENT },
      ],
    });
    const gifts = packs(kit, {
      per: 'day',
      list: [
        { id: 34301, name: '初级锦鲤礼包', price: 60, limit: 5, awards: [score(60_000), carps(40)] },
        { id: 34302, name: '高级锦鲤礼包', price: 300, limit: 5, awards: [score(300_000), carps(220), lamps(10)] },
      ],
    });
    const ranking = contest(kit, { points: helpsOf, rivals: { count: 40, best: 190, least: 3 } });

    kit.dots([chores.isDue]);
    // The bar is capped for show: 73 helps appear as 50 of 50. The award list leaves out the first
    // two boxes and takes the first award of each of the others.
    kit.page(CmdCode.YUE_LONG_MEN_PAGE, buildProto.YueLongMenPageResp, player => ({
      onceCost: HELP_COST.count,
      actTime: occasion.timeText(player),
      myJinLiCount: player.wallet.count(HELP_COST.id),
      myZhuLiCount: Math.min(helpsOf(player), HELPS_TO_LEAP),
      maxZhuLiCount: HELPS_TO_LEAP,
      longMenDone: Number(leapOf(player).isDone),
      raskRp: chores.isDue(player),
      stepList: boxes.rows(player).map(({ need, status, awards }) => ({ zhuLiCount: need, status, awards })),
      allAwards: [...HELP_AWARDS, ...BOXES.slice(2).flatMap(({ awards }) => awards.slice(0, 1)), ...LEAP_AWARDS],
      playRule: RULE,
    }));
    /** Helps the carp once. The caller hands the awards to the player. */
    function help(player: Player): { leaps: boolean; awards: Award[] } {
      const leap = leapOf(player);
      // Decided before this help is counted. With 49 counted, this help fills the bar; the next
      // one finds 50 and leaps. Counting first would bring the leap one help early.
      const leaps = !leap.isDone && helpsOf(player) >= HELPS_TO_LEAP;
      // Paid before the flag and the tally change, so if taking throws, neither has moved.
      player.wallet.take(HELP_COST);
      leap.isDone ||= leaps;
      tally.add(player, HELPS);
      return { leaps, awards: leaps ? LEAP_AWARDS : [world.dice.weighted(HELP_AWARDS)] };
    }

    mailLeftovers(
      kit,
      undefined,
      player => {
        const won: Award[] = [];
        // Ends because each help costs ten carps and none of its awards are carps. With 37 carps
        // it helps three times and leaves 7. The leap can happen in here too, and its awards then
        // go into the mail.
        while (player.wallet.count(HELP_COST.id) >= HELP_COST.count) won.push(...help(player).awards);
        return won;
      },
      [HELP_COST.id],
    );
    // The leap is the 51st help, hence the 1 added to the divisor: a full bar without the leap
    // counts as 50/51. A player who has leapt already has the whole award and gets no part.
    mailParts(kit, undefined, player =>
      leapOf(player).isDone ? [] : partOf(LEAP_AWARDS, helpsOf(player) / (HELPS_TO_LEAP + 1)),
    );

    kit.onPlayer(CmdCode.YUE_LONG_MEN_ZHU_LI, { reply: buildProto.YueLongMenZhuLiResp }, ({ player, reply }) => {
      const { leaps, awards } = help(player);
      player.wallet.give(...awards);
      reply({ longMen: Number(leaps), awards });
    });
    // Adds just the missing helps: 20 for a player at 30, none for one past 50. The flag stays
    // untouched, so the next help leaps.
    kit.cue('fill the bar of the carp gate', player =>
      tally.add(player, HELPS, Math.max(0, HELPS_TO_LEAP - helpsOf(player))),
    );

    // The request's type picks whose claim method runs, and its id is handed to that method.
    kit.options(
      CmdCode.YUE_LONG_MEN_AWARD,
      {
        request: buildProto.YueLongMenAwardReq,
        reply: buildProto.YueLongMenAwardResp,
        read: ({ type, id }) => [type, id],
        answer: (type, awards) => ({ type, awards }),
      },
      { [CarpAwardType.TASK]: chores.claim, [CarpAwardType.BOX]: boxes.claim },
    );
    kit.page(CmdCode.YUE_LONG_MEN_TASK_PAGE, buildProto.YueLongMenTaskPageResp, player => ({
      libaoList: gifts
        .rows(player)
        .map(({ id, limit, bought }) => ({ liBaoId: id, maxCount: limit, doneCount: bought })),
      taskList: chores.rows(player),
    }));
    kit.page(CmdCode.YUE_LONG_MEN_RANK_PAGE, buildProto.YueLongMenRankResp, ranking.page);

    kit.drop({ chance: byWorth(0.005), awards: [carps(1)] });
  },
);
