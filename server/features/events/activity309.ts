/*
 * Assembles the double festival from five parts: the credit ladder, daily tasks, recharge rewards,
 * lucky draw and festival finds. Building a part registers its commands and returns a test of
 * whether a player has something to take there. Those tests feed the dots, the named red points
 * and the flags of the home page. The parts are linked through the goods they pay out: tasks give
 * credit for the ladder, tickets for the draw and leaves for the boxes.
 */
import { ALL_TASKS } from '@game/common/data/activity309';
import { score } from '@game/common/data/props';
import { dateOf } from '@game/common/days';
import { props } from '@game/common/props/activity309';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Activity } from '../../calendar/Occasion';
import { rulesOf } from '../../core/markup';
import { festivals } from './activity309/festivals';
import { credit, leaves, oneOf, tickets } from './activity309/goods';
import { luckyDraw } from './activity309/luckyDraw';
import { recharge } from './activity309/recharge';
import { cardLadder, ladderRewards } from '../../families/creditLadder';
import { event, type EventKit } from '../../families/event';
import { diamonds } from '../../families/goods';
import { costing } from '../../families/prices';
import { tasks } from '../../families/tasks';
import { VETERAN } from '../../scenarios/Scenario';

/**
 * Used by both the rule text and the ladder, so that what players read and what they get stay the
 * same.
 */
const CREDIT_A_LEVEL = 100;
/** In these months the page wears the festivals' own look, and for the rest of the year a newer one. */
const FESTIVE_MONTHS = [9, 10];

const RULE = rulesOf(
  `完成每日任务可获得双节积分，每${CREDIT_A_LEVEL}积分提升1级，每级都有奖励。`,
  '购买豪华版积分卡可立即获得积分，并解锁全部已达成等级的豪华奖励。',
  '每日可免费抽奖1次，之后每次消耗抽奖券；抽奖券来自每日任务与积分奖励。',
  '活动期间累计充值达到指定金额，可领取对应的充值奖励。',
  '活动结束后积分等级重置，请及时领取奖励。',
);

/**
 * Goes by the first day of the player's run and not by today, so the look doesn't change halfway.
 * A run that starts on 30 October keeps the festive look into November. Without a run the answer
 * is false.
 */
const isNewEdition = (activity: Activity, player: Player) => {
  const run = activity.runOf(player);
  return run !== undefined && !FESTIVE_MONTHS.includes(dateOf(run.firstDay).month);
};

/** The double festival, of mid-autumn and the national day. */
export const activity309 = event(
  {
    type: 309,
    name: '双节狂欢',
    runs: 'headline',
    side: 'left',
    extroinfo: (player, activity) => (isNewEdition(activity, player) ? { isNew: true } : ''),
    scenario: { date: '2030-10-01', arrange: prepare },
  },
  kit => {
    // The keys are the names under which the red points are sent. Their order matters too, because
    // the home page reads the flags by position.
    const parts = {
      DaKuangHuanPointsAward: creditTrack(kit),
      DaKuangHuanTask: dailyTasks(kit),
      DaKuangHuanCharge: recharge(kit),
      DaKuangHuanLuckyDraw: luckyDraw(kit),
      DaKuangHuanSignIn: festivals(kit),
    };
    const flagsOf = kit.dots(Object.values(parts));
    kit.when('redPoints', (points, player) => {
      // Outside the event the points get no entries from here, not even false ones.
      if (!kit.occasion.isOpen(player)) return;
      for (const [key, isDue] of Object.entries(parts)) points[key] = isDue(player);
    });

    kit.page(CmdCode.DKH_ACT_PAGE_INFO, buildProto.DkhHomePageResp, player => {
      // The names must follow the order of `parts`: points, task, charge, draw, sign-in. A part
      // inserted in the middle would shift the flags after it.
      const [rpPoints, rpTask, rpCharge, rpDraw, rpSign] = flagsOf(player).map(Boolean);
      // Rounded up, so the last 30 seconds still show as 1 minute and zero appears only when no
      // time is left.
      const actLeftMins = Math.ceil(kit.occasion.secondsLeft(player) / 60);
      return { actLeftMins, playRule: RULE, rpPoints, rpTask, rpCharge, rpDraw, rpSign };
    });

    // December is outside `FESTIVE_MONTHS`, so a run that begins then shows the newer look.
    kit.scenario('309new', {
      ...VETERAN,
      about: 'The double festival in its newer look',
      activities: [309],
      date: '2030-12-02',
      arrange: prepare,
    });
  },
);

/** Gives the scenarios' player a bit of everything to claim. */
function prepare({ wallet }: Player): void {
  // The 40 leaves pay for one box of each kind, 12 + 20 = 32, and the mooncake and the drum come
  // from different festivals, so both collections have a start.
  wallet.give(leaves(40), credit(1240), tickets(12), ...[props.MOONCAKE, props.DRUM].map(oneOf));
}

/**
 * The card's 300 credit is worth three levels at 100 each.
 */
const CARD = { cid: 'DJ_30900', name: '豪华版积分卡', ...costing(30), awards: [credit(300)] };

const REWARDS = ladderRewards(
  [tickets(1), leaves(5), score(2000), leaves(3), diamonds(5)],
  [tickets(2), leaves(10), diamonds(10)],
);

/** Each part tells whether it has something for a player to take. */
function creditTrack(kit: EventKit) {
  // The ladder holds the progress and the claims. The handlers below only connect its page, single
  // claim and claim-all to their commands.
  const track = cardLadder(kit, {
    credit,
    creditPerLevel: CREDIT_A_LEVEL,
    card: CARD,
    cue: 'earn festival credit',
    ...REWARDS,
  });
  kit.page(CmdCode.DKH_POINTS_AWARD_PAGE_INFO, buildProto.DkhPointsAwardPageResp, track.page);
  const messages = { request: buildProto.DkhPointsAwardGetAwardReq, reply: buildProto.DkhPointsAwardGetAwardResp };
  kit.onPlayer(CmdCode.DKH_POINTS_AWARD_GET_AWARD, messages, ({ player, request, reply }) =>
    reply(track.claim(player, request)),
  );
  kit.page(CmdCode.DKH_POINTS_AWARD_GET_ALL_AWARD, buildProto.DkhPointsAwardGetAllAwardResp, player => ({
    awards: track.claimAll(player),
  }));
  return track.isDue;
}

function dailyTasks(kit: EventKit) {
  // A full day of tasks brings 500 credit, which is five levels, as well as 5 tickets and 20
  // leaves, the price of one National Day box.
  const chores = tasks(kit, {
    per: 'day',
    list: [
      { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [credit(50), tickets(1)] },
      { name: '开炮300次', measure: 'shots', need: 300, awards: [credit(70), leaves(3)] },
      { name: '捕获50条鱼', measure: 'catches', need: 50, awards: [credit(80), leaves(4), tickets(1)] },
      { name: '在渔场游玩20分钟', measure: 'minutes', need: 20, awards: [credit(90), leaves(5)] },
      { name: '捕获150条鱼', measure: 'catches', need: 150, awards: [credit(110), tickets(1), score(3000)] },
      { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [credit(100), tickets(2), leaves(8)] },
    ],
  });
  // The message calls the name `taskName`, so each row gets it under that key as well.
  kit.page(CmdCode.DKH_DAILY_TASK_PAGE_INFO, buildProto.DkhTaskPageResp, player => ({
    taskList: chores.rows(player).map(row => ({ ...row, taskName: row.name })),
  }));
  const messages = { request: buildProto.DkhTaskAwardReq, reply: buildProto.DkhTaskAwardResp };
  // One command serves both buttons: the id `ALL_TASKS` claims whatever is due, and any other id
  // names a single task. The id is echoed in the reply.
  kit.onPlayer(CmdCode.DKH_DAILY_TASK_AWARD, messages, ({ player, request: { taskId }, reply }) =>
    reply({ taskId, awards: taskId === ALL_TASKS ? chores.claimAll(player) : chores.claim(player, taskId) }),
  );
  return chores.isDue;
}
