/*
 * Builds a festival out of ready-made parts: `boatFestival` receives the tables for the race,
 * dumplings, daily tasks, packs and spending steps, while `theKites` adds a daily sign-in. The
 * setup first creates these parts, then gathers their dots, and last binds client commands to
 * their page and claim functions. The handlers hold almost no logic of their own; they pass the
 * player on and return what the part answers.
 */
import { SignState } from '@game/common/data/claims';
import { amountOf, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity405';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { boatFestival, DW_STATUS } from '../../families/boatFestival';
import { chances } from '../../families/chances';
import { ClaimStatus } from '../../families/claims';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { signIn } from '../../families/signIn';

/**
 * Names are matched to props by position, so this list must follow the order of the keys in
 * `props`. A prop inserted or moved there would make `oars(10)` hand out something else without a
 * type error.
 */
const [oars, dateDumplings, meatDumplings, yolkDumplings] = Object.values(props).map(({ id }) => amountOf(id));

/**
 * Players read these figures, but nothing ties them to the settings below: the 5 oars of rule 2
 * repeat `oarsPerRow`, so the two must be changed together.
 */
const RULE = [
  '1. 纸鸢送福：活动期间每日可放飞一只纸鸢，领取当日奖励。',
  '2. 龙舟竞渡：每次划船消耗5支龙舟船桨，到达指定里程即可领取奖励，豪华奖励需购买豪华版解锁。',
  '3. 粽情端午：捕鱼有几率掉落三种粽子，剥开粽子必得奖励并累积积分，每种粽子每日能剥的数量有限，活动结束时剩余的会自动剥开，奖励通过邮件发放。',
  '4. 完成每日任务可获得船桨和粽子，任务每日0点重置。',
  '5. 积分决定端午排行，排行奖励在活动结束后通过邮件发放。',
].join('<br/>');

/** The dragon-boat festival of kites. */
export const activity405 = event(
  {
    type: 405,
    name: '端午纸鸢节',
    overText: '该活动已结束!',
    runs: 'headline',
    side: 'left',
    scenario: { props: [oars(60), dateDumplings(6), meatDumplings(4), yolkDumplings(2)] },
  },
  kit => {
    const { tally } = kit.world;
    // The race's stages run in rising distance from 200 to 10,000, each with its distance first
    // and four awards after it. The chances of each treat add up to 100, so a weight reads as a
    // percentage: 40 for `score(500)` is 40%.
    const festival = boatFestival(kit, {
      race: {
        oar: props.OAR.id,
        oarsPerRow: 5,
        metres: [60, 140],
        pack: {
          id: 40500,
          name: '豪华龙舟版',
          price: 300,
          awards: [score(150_000), oars(50)],
          metres: 2000,
        },
        vip: [1, 4],
        stages: [
          [200, score(1000), locks(1), score(10_000), diamonds(10)],
          [500, dateDumplings(1), score(1000), score(15_000), lamps(3)],
          [900, diamonds(5), freezes(1), brassMissiles(2), diamonds(20)],
          [1400, meatDumplings(1), score(2000), score(20_000), meatDumplings(2)],
          [2000, score(3000), lamps(1), silverMissiles(1), score(10_000)],
          [2800, locks(4), dateDumplings(2), score(25_000), brassMissiles(1)],
          [3700, yolkDumplings(1), score(3000), silverMissiles(1), yolkDumplings(2)],
          [4700, diamonds(15), lamps(2), score(30_000), diamonds(50)],
          [5800, brassMissiles(1), score(5000), silverMissiles(2), score(20_000)],
          [7000, score(8000), meatDumplings(2), score(40_000), silverMissiles(1)],
          [8500, brassMissiles(2), diamonds(10), goldMissiles(1), yolkDumplings(4)],
          [10_000, silverMissiles(1), brassMissiles(1), goldMissiles(2), silverMissiles(2)],
        ],
      },
      treats: [
        {
          id: props.DATE_DUMPLING.id,
          perDay: 10,
          points: 2,
          pool: chances([40, score(500)], [25, locks(1)], [25, freezes(1)], [10, diamonds(3)]),
        },
        {
          id: props.MEAT_DUMPLING.id,
          perDay: 6,
          points: 5,
          pool: chances([45, score(1500)], [25, oars(2)], [24, diamonds(5)], [6, brassMissiles(1)]),
        },
        {
          id: props.YOLK_DUMPLING.id,
          perDay: 3,
          points: 15,
          pool: chances([50, score(5000)], [30, diamonds(15)], [16, brassMissiles(1)], [4, silverMissiles(1)]),
        },
      ],
      chores: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [oars(10), dateDumplings(2)] },
        { name: '捕获50条鱼', measure: 'catches', need: 50, awards: [oars(10), score(500)] },
        { name: '开炮500次', measure: 'shots', need: 500, awards: [oars(15), dateDumplings(1)] },
        { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [oars(15), meatDumplings(1)] },
        { name: '捕获250条鱼', measure: 'catches', need: 250, awards: [oars(20), meatDumplings(1)] },
        { name: '在渔场游玩40分钟', measure: 'minutes', need: 40, awards: [oars(20), yolkDumplings(1)] },
      ],
      stall: [
        { id: 40501, name: '艾香礼包', price: 60, limit: 3, awards: [score(60_000), oars(10), dateDumplings(3)] },
        { id: 40502, name: '粽香礼包', price: 180, limit: 2, awards: [score(180_000), oars(30), meatDumplings(5)] },
        { id: 40503, name: '竞渡礼包', price: 300, limit: 2, awards: [score(300_000), oars(80), locks(10)] },
        {
          id: 40504,
          name: '安康礼包',
          price: 680,
          awards: [score(680_000), oars(120), yolkDumplings(8), silverMissiles(1)],
        },
      ],
      // Money is counted over the whole occasion, not per day, so the steps are cumulative: a
      // player at 100 has passed 6, 30 and 98 but not 328.
      total: player => tally.count(player, kit.occasion, 'money'),
      steps: [
        [6, score(5000)],
        [30, oars(20), score(10_000)],
        [98, yolkDumplings(3), brassMissiles(2)],
        [328, silverMissiles(3), diamonds(100)],
        [648, goldMissiles(2), diamonds(200)],
      ],
    });
    // `theKites` reads KITES and KITE_STATES, constants declared further down, so this setup can
    // run only after the module has finished loading.
    const kites = theKites(kit);

    // The weights 6, 3 and 1 add up to 10: of ten drops, about six are date dumplings, three meat
    // and one yolk, so the dumpling with the most points is the rarest.
    kit.drop({
      chance: byWorth(0.0008),
      awards: [
        { ...dateDumplings(1), weight: 6 },
        { ...meatDumplings(1), weight: 3 },
        { ...yolkDumplings(1), weight: 1 },
      ],
    });

    // The client gets the flags as a bare list, so position carries the meaning. The two nulls
    // hold the fifth and sixth places, for which no check is given here.
    const flagsOf = kit.dots([
      kites.isDue,
      festival.race.isDue,
      festival.treats.isDue,
      festival.chores.isDue,
      null,
      null,
    ]);
    kit.page(CmdCode.DUAN_WU_MAIN_PAGE_INFO2, buildProto.DuanWu2MainPageInfoResp, player => ({
      actLeftMinutes: festival.minutesLeft(player),
      rules: RULE,
      rpList: flagsOf(player),
    }));
    kit.page(CmdCode.DUAN_WU_PAPER_KITE_INFO2, buildProto.PaperKiteGiftPageResp, kites.page);
    kit.page(CmdCode.DUAN_WU_PAPER_KITE_AWARD2, buildProto.PaperKiteAwardResp, kites.claim);
    kit.page(CmdCode.DUAN_WU_JING_DU_PAGE_INFO2, buildProto.DuanWuJingDuPageInfoResp, festival.race.page);
    kit.page(CmdCode.DUAN_WU_JING_DU_BOWING2, buildProto.DuanWuJingDuRowingResp, festival.race.row);
    // Claims that must say what to collect use `kit.answer`, which takes a request message too;
    // `kit.page` serves the calls for which knowing the player is enough.
    kit.answer(
      CmdCode.DUAN_WU_JING_DU_GET_AWARD2,
      { request: buildProto.DuanWuJingDuGetAwardReq, reply: buildProto.DuanWuJingDuGetAwardResp },
      festival.race.claim,
    );
    kit.page(CmdCode.DUAN_WU_ZONG_QING_PAGE2, buildProto.DuanWuZongQingPageResp, festival.treats.page);
    kit.answer(
      CmdCode.DUAN_WU_ZONG_QING_PEEL_ZONG_ZI2,
      { request: buildProto.DuanWuZongQingPeelZongZiReq, reply: buildProto.DuanWuZongQingPeelZongZiResp },
      festival.treats.open,
    );
    kit.page(CmdCode.DUAN_WU_DAILY_TASK_PAGE_INFO2, buildProto.DuanWuTaskPageInfoResp, festival.chores.page);
    kit.answer(
      CmdCode.DUAN_WU_DAILY_TASK_RECEIVE_REWARD2,
      { request: buildProto.DuanWuReceiveTaskRewardReq, reply: buildProto.DuanWuReceiveTaskRewardResp },
      festival.chores.claim,
    );
    kit.page(CmdCode.DUAN_WU_LI_BAO_PAGE_INFO2, buildProto.DuanWuLiBaoPageInfoResp, festival.stallPage);
    kit.page(CmdCode.DUAN_WU_LEI_CHONG_PAGE_INFO, buildProto.DuanWuLeiChongPageInfoResp, festival.steps.page);
    kit.answer(
      CmdCode.DUAN_WU_LEI_CHONG_RECEIVE_REWARD,
      { request: buildProto.DuanWuReceiveLeiChongRewardReq, reply: buildProto.DuanWuReceiveLeiChongRewardResp },
      festival.steps.claim,
    );
    kit.page(CmdCode.DUAN_WU_RANK_PAGE_INFO2, buildProto.DuanWuRankingListResp, festival.rankPage);
  },
);

const KITES = [
  [oars(10), dateDumplings(2)],
  [score(3000), locks(3)],
  [oars(15), meatDumplings(1)],
  [diamonds(15), freezes(3)],
  [oars(20), meatDumplings(2)],
  [brassMissiles(1), yolkDumplings(1)],
  [silverMissiles(1), oars(30), yolkDumplings(1)],
];
/**
 * Translates in two steps, from sign-in state to ClaimStatus and then to the number DW_STATUS
 * holds for it. A state without an entry would reach the page as undefined, so a new one needs a
 * line here.
 */
const KITE_STATES: Record<number, number> = {
  [SignState.CLAIMED]: DW_STATUS[ClaimStatus.CLAIMED],
  [SignState.CLAIMABLE]: DW_STATUS[ClaimStatus.CLAIMABLE],
  [SignState.NOT_YET]: DW_STATUS[ClaimStatus.UNFINISHED],
};

/** A kite for each day. */
function theKites(kit: EventKit) {
  const calendar = signIn(kit, { days: KITES });
  return {
    isDue: calendar.isDue,
    page(player: Player) {
      // Read once, so that `gifts` and `curDay` describe the same moment. `curDay` counts the days
      // that have opened: two claimed, one claimable and four not yet reached give 3.
      const days = calendar.rows(player);
      return {
        gifts: days.map(({ state, ...day }) => ({ ...day, state: KITE_STATES[state] })),
        curDay: days.filter(({ state }) => state !== SignState.NOT_YET).length,
      };
    },
    claim: (player: Player) => ({ awards: calendar.sign(player) }),
  };
}
