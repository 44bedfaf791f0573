/*
 * Sets up a sailing event by handing its numbers to boatFestival and then tying the parts it
 * returns to messages. Oars are spent on rowing a race, while shovels, bells and maps are treats
 * that are opened for prizes and points. Chores, packs and drops from fishing supply these items,
 * and tickets spent during the event count towards a separate row of steps. The code here keeps no
 * state of its own: the handlers come from the voyage, and the page of the event gathers their
 * flags.
 */
import { amountOf, PropId, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity332';
import { buildProto, CmdCode } from '@game/common/proto';
import { boatFestival } from '../../families/boatFestival';
import { chances } from '../../families/chances';
import { byWorth } from '../../families/Drops';
import { event } from '../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { type Prices, pricesFor } from '../../families/prices';

/**
 * The names are matched by position with the entries of props, so a new order of entries there
 * would swap the items without a type error. Each name becomes a function from a count to an
 * award, as in oars(120).
 */
const [oars, shovels, bells, maps] = Object.values(props).map(({ id }) => amountOf(id));

/**
 * The text is built per player because the line about spending is worded by that player's prices;
 * the other lines are fixed.
 */
const ruleFor = ({ spending }: Prices) =>
  [
    '1. 海上寻宝：捕鱼有几率掉落寻宝铲、潜水钟和藏宝图，使用后必得宝藏并累积积分，每种道具每日有使用上限，活动结束时剩余的会自动使用，宝藏通过邮件发放。',
    '2. 扬帆远航：每次启航消耗10支远航船桨，到达指定航程即可领取奖励，豪华奖励需购买豪华版解锁。',
    '3. 完成每日任务可获得船桨和寻宝道具，任务每日0点重置。',
    spending('4. 累计消耗：活动期间消耗的点券达到指定数量，即可领取对应奖励。'),
    '5. 积分决定航海排行，排行奖励在活动结束后通过邮件发放。',
  ].join('<br/>');

/** The age of sail. */
export const activity332 = event(
  {
    type: 332,
    name: '航海时代',
    overText: '该活动已结束!',
    runs: 'headline',
    side: 'left',
    scenario: { props: [oars(120), shovels(6), bells(4), maps(2)] },
  },
  kit => {
    // The numbers hang together across the parts. A day's chores bring 20 + 15 + 20 + 25 + 30 + 30
    // = 140 oars, enough for 14 rows at 10 oars each. Treats opened within their daily limits are
    // worth 12 × 2 + 6 × 5 + 3 × 15 = 99 points a day. The weights of each treat's pool add up to
    // 100, so they can be read as per cents. A change to one table should be weighed against the
    // others.
    const voyage = boatFestival(kit, {
      race: {
        oar: props.OAR.id,
        oarsPerRow: 10,
        metres: [150, 250],
        pack: {
          id: 33200,
          name: '豪华远航版',
          price: 300,
          awards: [score(150_000), oars(80)],
          metres: 3000,
        },
        vip: [2, 5],
        stages: [
          [300, score(1500), freezes(1), score(12_000), locks(5)],
          [800, shovels(1), score(1000), diamonds(30), shovels(2)],
          [1500, lamps(1), locks(2), score(20_000), diamonds(20)],
          [2300, score(2500), bells(1), silverMissiles(1), bells(1)],
          [3300, bells(1), diamonds(5), brassMissiles(5), score(5000)],
          [4500, diamonds(12), score(3000), silverMissiles(1), maps(2)],
          [6000, maps(1), lamps(2), score(40_000), diamonds(60)],
          [7800, brassMissiles(1), score(5000), silverMissiles(2), score(25_000)],
          [9800, score(10_000), maps(1), goldMissiles(1), maps(3)],
          [12_000, silverMissiles(1), brassMissiles(2), goldMissiles(2), silverMissiles(3)],
        ],
      },
      treats: [
        {
          id: props.SHOVEL.id,
          perDay: 12,
          points: 2,
          pool: chances([40, score(600)], [30, freezes(1)], [20, locks(1)], [10, oars(3)]),
        },
        {
          id: props.BELL.id,
          perDay: 6,
          points: 5,
          pool: chances([45, score(1600)], [30, diamonds(4)], [19, lamps(2)], [6, brassMissiles(1)]),
        },
        {
          id: props.MAP.id,
          perDay: 3,
          points: 15,
          pool: chances([45, score(6000)], [35, diamonds(15)], [15, brassMissiles(1)], [5, silverMissiles(1)]),
        },
      ],
      chores: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [oars(20), shovels(1)] },
        { name: '捕获40条鱼', measure: 'catches', need: 40, awards: [oars(15), shovels(1)] },
        { name: '在渔场游玩10分钟', measure: 'minutes', need: 10, awards: [oars(20), score(500)] },
        { name: '开炮800次', measure: 'shots', need: 800, awards: [oars(25), bells(1)] },
        { name: '捕获200条鱼', measure: 'catches', need: 200, awards: [oars(30), bells(1)] },
        { name: '在渔场游玩45分钟', measure: 'minutes', need: 45, awards: [oars(30), maps(1)] },
      ],
      stall: [
        { id: 33201, name: '水手礼包', price: 60, limit: 3, awards: [score(60_000), oars(20), shovels(3)] },
        { id: 33202, name: '大副礼包', price: 180, limit: 2, awards: [score(180_000), oars(50), bells(5)] },
        { id: 33203, name: '船长礼包', price: 300, limit: 2, awards: [score(300_000), oars(120), lamps(5)] },
        { id: 33204, name: '提督礼包', price: 680, awards: [score(680_000), oars(200), maps(8), silverMissiles(1)] },
      ],
      // The steps below are measured against tickets spent within this occasion, not against a
      // single day, so the total runs on while the chores start again.
      total: player => kit.world.tally.count(player, kit.occasion, 'spent', { kinds: [PropId.TICKET] }),
      steps: [
        [50, score(5000), oars(10)],
        [200, diamonds(30), shovels(3)],
        [500, brassMissiles(3), bells(3)],
        [1000, silverMissiles(2), maps(2)],
        [2000, goldMissiles(1), diamonds(150)],
        [4000, goldMissiles(3), maps(5)],
      ],
    });
    const { treats, chores, race, steps } = voyage;

    // The weights 6, 3 and 1 add up to 10, so a drop is a shovel in 60% of cases, a bell in 30%
    // and a map in 10%.
    kit.drop({
      chance: byWorth(0.0008),
      awards: [
        { ...shovels(1), weight: 6 },
        { ...bells(1), weight: 3 },
        { ...maps(1), weight: 1 },
      ],
    });

    // The order is a contract with the destructuring in the page below: treats, chores, race,
    // steps, packs. The null holds the place of the packs, which have no check; without it the
    // fifth flag would be undefined.
    const flagsOf = kit.dots([treats.isDue, chores.isDue, race.isDue, steps.isDue, null]);
    kit.page(CmdCode.VOYAGE_TIMES_MAIN_PAGE_INFO, buildProto.VoyageTimesMainPageInfoResp, player => {
      const [rpZongQing, rpDailyTask, rpJingDu, rpLeiChong, rpLiBao] = flagsOf(player);
      return {
        actLeftMinutes: voyage.minutesLeft(player),
        rules: ruleFor(pricesFor(kit.world, player)),
        rpZongQing,
        rpDailyTask,
        rpJingDu,
        rpLeiChong,
        rpLiBao,
        zongQing: treats.page(player),
      };
    });
    // The handlers of the voyage are passed on without their objects, here and below, so they must
    // not rely on `this`.
    kit.answer(
      CmdCode.VOYAGE_TIMES_ZONG_QING_PEEL_ZONG_ZI,
      { request: buildProto.VoyageTimesZongQingPeelZongZiReq, reply: buildProto.VoyageTimesZongQingPeelZongZiResp },
      treats.open,
    );
    kit.page(CmdCode.VOYAGE_TIMES_DAILY_TASK_PAGE_INFO, buildProto.VoyageTimesTaskPageInfoResp, chores.page);
    kit.answer(
      CmdCode.VOYAGE_TIMES_DAILY_TASK_RECEIVE_REWARD,
      { request: buildProto.VoyageTimesReceiveTaskRewardReq, reply: buildProto.VoyageTimesReceiveTaskRewardResp },
      chores.claim,
    );
    kit.page(CmdCode.VOYAGE_TIMES_JING_DU_PAGE_INFO, buildProto.VoyageTimesJingDuPageInfoResp, race.page);
    // Rowing is an action, yet it is registered like a page because its message carries no request
    // to decode.
    kit.page(CmdCode.VOYAGE_TIMES_JING_DU_BOWING, buildProto.VoyageTimesJingDuRowingResp, race.row);
    kit.answer(
      CmdCode.VOYAGE_TIMES_JING_DU_GET_AWARD,
      { request: buildProto.VoyageTimesJingDuGetAwardReq, reply: buildProto.VoyageTimesJingDuGetAwardResp },
      race.claim,
    );
    kit.page(CmdCode.VOYAGE_TIMES_LEI_CHONG_PAGE_INFO, buildProto.VoyageTimesLeiChongPageInfoResp, steps.page);
    kit.answer(
      CmdCode.VOYAGE_TIMES_LEI_CHONG_RECEIVE_REWARD,
      {
        request: buildProto.VoyageTimesReceiveLeiChongRewardReq,
        reply: buildProto.VoyageTimesReceiveLeiChongRewardResp,
      },
      steps.claim,
    );
    kit.page(CmdCode.VOYAGE_TIMES_LI_BAO_PAGE_INFO, buildProto.VoyageTimesLiBaoPageInfoResp, voyage.stallPage);
    kit.page(CmdCode.VOYAGE_TIMES_RANK_PAGE_INFO, buildProto.VoyageTimesRankingListResp, voyage.rankPage);
  },
);
