/*
 * Runs a winter event on two items: snowballs, which feed a snowman, and keys, which pay for
 * draws. Tasks and packs supply both, and fishing drops snowballs. The setup builds the parts in
 * order of need: the tasks come before the pass, which reads their exp, and the snowman before the
 * ranking, which reads its level. The helpers for pass, draw and snowman register their own
 * messages and return the checks that the main page shows as dots.
 */
import { PassState } from '@game/common/data/claims';
import { amountOf, type Award, score } from '@game/common/data/props';
import { Times } from '@game/common/data/times';
import { props } from '@game/common/props/activity334';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { awardName, merged } from '../../families/awards';
import { contest } from '../../families/contest';
import { draw } from '../../families/draw';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { packs } from '../../families/packs';
import { pass } from '../../families/pass';
import { tasks } from '../../families/tasks';
import { drain, mailLeftovers, partOf } from '../../families/leftovers';
import { Refusal } from '../../feature';
import { snowmanContests } from './activity334/snowmanContests';

const [snowballs, keys] = [props.SNOWBALL.id, props.ELK_KEY.id].map(amountOf);

/**
 * The text repeats numbers held elsewhere, such as the 5 snowballs of MEAL and the levels of
 * FORM_LEVELS, so a change there needs one here.
 */
const RULE = [
  '1. 完成冬季任务、在渔场捕鱼可获得雪球；任务还奖励冰晶钥匙与悬赏积分，每日0点重置。',
  '2. 每5个雪球可培养雪人1次。雪人每升一级都有奖励，10、20、30级时会改变模样。',
  '3. 每天可进行1次雪人培养挑战，限时内培养次数多者赢得雪球。',
  '4. 悬赏积分可提升悬赏等级，解锁进阶悬赏可领取更多奖励。',
  '5. 按雪人等级排行，排行奖励在活动结束后通过邮件发放。',
].join('<br/>');

/** The ice-snow event. */
export const activity334 = event(
  {
    type: 334,
    name: '冰雪大作战',
    runs: 'headline',
    side: 'left',
    centre: true,
    overText: '该活动已结束!',
    scenario: { props: [snowballs(115), keys(5)] },
  },
  kit => {
    kit.drop({ chance: byWorth(0.005), awards: [snowballs(1)] });

    // A full day gives 100 + 100 + 100 + 200 + 200 = 700 exp, seven levels of the pass at 100
    // each.
    const chores = tasks(kit, {
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [snowballs(20), keys(1)], exp: 100 },
        { name: '开炮500次', measure: 'shots', need: 500, awards: [snowballs(25), score(1000)], exp: 100 },
        { name: '捕获80条鱼', measure: 'catches', need: 80, awards: [snowballs(30), keys(1), locks(1)], exp: 100 },
        { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [snowballs(40), keys(1)], exp: 200 },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [snowballs(50), keys(2)], exp: 200 },
      ],
    });
    kit.page(CmdCode.BING_XUE_TASK_PAGE, buildProto.BingXueTaskPageResp, player => ({ itemList: chores.rows(player) }));
    // A taskId of 0 claims all finished tasks at once.
    kit.onPlayer(
      CmdCode.BING_XUE_TASK_AWARD,
      { request: buildProto.BingXueTaskAwardReq, reply: buildProto.BingXueTaskAwardResp },
      ({ player, request: { taskId }, reply }) =>
        reply({ awards: taskId ? chores.claim(player, taskId) : chores.claimAll(player) }),
    );

    const gifts = packs(kit, {
      per: 'day',
      list: [
        { id: 33401, name: '初雪礼包', price: 60, limit: 3, awards: [score(60_000), snowballs(40), keys(1)] },
        { id: 33402, name: '冰晶礼包', price: 300, limit: 2, awards: [score(300_000), snowballs(200), keys(5)] },
        {
          id: 33403,
          name: '极光礼包',
          price: 680,
          awards: [score(680_000), snowballs(460), keys(12), brassMissiles(2)],
        },
      ],
    });
    kit.page(CmdCode.BING_XUE_LIBAO_PAGE, buildProto.BingXueLiBaoPageResp, player => ({
      liBaos: gifts.rows(player).map(({ id, remain }) => ({ liBaoId: id, todayRemain: remain })),
    }));

    const snowman = snowmen(kit);
    // A snowman starts at level 1, so a least of 2 asks for one that has risen. The best rival
    // stays at 38, below the top level of 40.
    const ranking = contest(kit, {
      points: snowman.levelOf,
      rivals: { count: 40, best: 38, least: 6 },
      least: 2,
    });
    kit.page(CmdCode.BING_XUE_RANK_PAGE, buildProto.BingXueRankPageResp, player => {
      const { rankList, myRank } = ranking.page(player);
      const rowOf = (row: typeof myRank) => ({ ...row, snowManLevel: row.points });
      return { itemList: rankList.map(rowOf), myRank: rowOf(myRank) };
    });

    // The client reads these flags by position: pass, snowman, tasks, then the draw in fifth
    // place. The nulls keep those places. Calling wanted and elk here also registers their pages.
    const flagsOf = kit.dots([wanted(kit, chores.exp), snowman.isDue, chores.isDue, null, elk(kit), null]);
    kit.page(CmdCode.BING_XUE_MAIN_PAGE, buildProto.BingXueMainPageResp, player => ({
      leftMinutes: Math.floor(kit.occasion.secondsLeft(player) / 60),
      rpList: flagsOf(player),
      playRule: RULE,
    }));
  },
);

/**
 * Used for the check as well as for the number shown on the page, so the two agree. It stands
 * below the event, whose setup must therefore run after the module has loaded.
 */
const EXTRA_VIP = 3;
const WANTED_LEVELS = 30;

/** Tells whether the pass has something to claim. */
function wanted(kit: EventKit, exp: (player: Player) => number) {
  // On the free line every fifth level gives a key; the others go round by the remainder of 3.
  // Level 1 gives 10 snowballs, level 2 score, level 3 diamonds and level 5 a key.
  const isMilestone = (level: number) => level % 5 === 0;
  const track = pass(kit, {
    levels: WANTED_LEVELS,
    expPerLevel: 100,
    exp,
    lines: [
      { awardsAt: level => [isMilestone(level) ? keys(1) : [diamonds(3), snowballs(10), score(1000)][level % 3]] },
      {
        // Over 30 levels this line gives 6 gold missiles from the milestones, and 24 × 20,000 =
        // 480,000 score with 360 snowballs from the rest.
        awardsAt: level => (isMilestone(level) ? [goldMissiles(1)] : [score(20_000), snowballs(15)]),
        pack: { id: 33400, name: '冰雪悬赏令', price: 680, awards: [score(300_000), snowballs(100), keys(3)] },
      },
      { awardsAt: level => (isMilestone(level) ? [diamonds(30)] : []), isFor: ({ record }) => record.vip >= EXTRA_VIP },
    ],
  });
  /** These messages know no locked state. */
  const statusOf = (state: number = PassState.NOT) => (state > PassState.GET ? PassState.NOT : state);

  kit.page(CmdCode.BING_XUE_WANTED_PAGE, buildProto.BingXueWantedPageResp, player => {
    const { curLevel, curExp, needExp, libaoId, lb1State, awardInfo } = track.info(player);
    return {
      myLevel: curLevel,
      myPoints: curExp,
      nextLevelPoints: needExp,
      liBaoId: libaoId,
      liBaoDone: lb1State,
      extAwardNeedVip: EXTRA_VIP,
      itemList: awardInfo.map(row => ({
        level: row.level,
        nAwards: row.lb0awards,
        nStatus: statusOf(row.lb0state),
        hAwards: row.lb1awards,
        hStatus: statusOf(row.lb1state),
        vAwards: row.lb2awards,
        vStatus: statusOf(row.lb2state),
      })),
    };
  });
  const messages = { request: buildProto.BingXueWantedAwardReq, reply: buildProto.BingXueWantedAwardResp };
  kit.onPlayer(CmdCode.BING_XUE_WANTED_AWARD, messages, ({ player, request, reply }) =>
    reply({ awards: track.claim(player, request.level) }),
  );
  return track.isDue;
}

/** The weights are per cents. */
const ELK_PRIZES = [
  { ...silverMissiles(1), weight: 1 },
  { ...brassMissiles(1), weight: 4 },
  { ...score(20_000), weight: 5 },
  { ...lamps(1), weight: 10 },
  { ...diamonds(10), weight: 15 },
  { ...freezes(2), weight: 15 },
  { ...score(3000), weight: 25 },
  { ...snowballs(15), weight: 25 },
];

/** Tells whether a player can draw. */
function elk(kit: EventKit) {
  const lottery = draw(kit, { cost: keys(1), pool: ELK_PRIZES });
  const held = (player: Player) => player.wallet.count(props.ELK_KEY.id);
  // A weight can be printed as a per cent because the eight weights add up to 100. A change to one
  // must be balanced by another, or the odds shown will be wrong.
  const odds = ELK_PRIZES.map(prize => `${awardName(prize)}：${prize.weight}%`);

  kit.page(CmdCode.BING_XUE_GIFT_PAGE, buildProto.BingXueGiftDrawPageResp, player => ({
    showAward: ELK_PRIZES,
    haveCount: held(player),
    costCount: 1,
    costItemId: props.ELK_KEY.id,
    rule: ['每次寻宝消耗1把冰晶钥匙，必得以下奖励之一：', ...odds].join('<br/>'),
  }));
  kit.page(CmdCode.BING_XUE_GIFT_DRAW, buildProto.BingXueGiftDrawAwardResp, player => ({
    showAward: lottery.roll(player)[0],
  }));
  return (player: Player) => held(player) > 0;
}

const TOP_LEVEL = 40;
const FORM_LEVELS = [10, 20, 30, TOP_LEVEL];
const MEAL = snowballs(5);
const MEALS_TO_A_GIFT = 10;
/** Above this level the snowman grows so slowly that a week's free snowballs don't reach the top. */
const LAST_EASY_LEVEL = 12;
/**
 * Meals needed to leave a level: 2 at level 1, 4 at level 12, 5 at level 13 and 2 + 7 + 27 = 36 at
 * level 39. The whole way to 40 takes 596 meals, or 2980 snowballs before gifts. The top level
 * gives 0, so nothing may divide by it.
 */
const mealsAt = (level: number) =>
  level < TOP_LEVEL ? 2 + Math.floor(level / 5) + Math.max(0, level - LAST_EASY_LEVEL) : 0;
const awardsAt = (level: number) => [score(500 * level), level % 10 === 0 ? brassMissiles(1) : diamonds(2)];

function snowmen(kit: EventKit) {
  // fed counts the meals since the last level and goes back to 0 on a rise. meals keeps growing,
  // because both the gift of the tenth meal and the contest read it.
  const snowmanOf = kit.state(() => ({ level: 1, fed: 0, meals: 0 }), { key: 'snowman' });
  // The contest and the page need each other: pageOf reads duel, and duel calls pageOf. The
  // callbacks must therefore not run until the setup of this function is done.
  const duel = snowmanContests(kit, {
    mealsOf: player => snowmanOf(player).meals,
    showPage: player => player.push(CmdCode.BING_XUE_BATTLE_PAGE, buildProto.BingXueBattlePageResp, pageOf(player)),
  });
  const levelOf = (player: Player) => snowmanOf(player).level;
  const held = (player: Player) => player.wallet.count(MEAL.id);
  /** A snowman at the top level eats on only while a contest counts its meals. */
  const isHungry = (player: Player) => levelOf(player) < TOP_LEVEL || duel.isRunning(player);
  const canFeed = (player: Player) => isHungry(player) && held(player) >= MEAL.count;

  function feedOnce(player: Player): Award[] {
    const snowman = snowmanOf(player);
    // Payment comes first, so if the wallet throws, no meal has been counted and no award given.
    player.wallet.take(MEAL);
    const won: Award[] = ++snowman.meals % MEALS_TO_A_GIFT === 0 ? [snowballs(10)] : [];
    // The level is tested before fed is raised, so a snowman at the top keeps fed at 0 while its
    // meals still count.
    if (snowman.level < TOP_LEVEL && ++snowman.fed >= mealsAt(snowman.level)) {
      snowman.fed = 0;
      won.push(...awardsAt(++snowman.level));
    }
    // Paid out after each meal, so snowballs just won can be eaten in the same request.
    player.wallet.give(...won);
    return won;
  }

  /** The meals since the last level bring their part of the next level's awards. */
  mailLeftovers(kit, undefined, player => {
    const { level } = snowmanOf(player);
    // At level 3 with one of two meals eaten, half of the awards of level 4 is due. The test for
    // the top level also keeps mealsAt from being 0 here.
    return level < TOP_LEVEL ? partOf(awardsAt(level + 1), drain(snowmanOf(player), 'fed') / mealsAt(level)) : [];
  });

  function pageOf(player: Player) {
    const { level, fed, meals } = snowmanOf(player);
    return {
      snowManLevel: level,
      snowBallCount: held(player),
      feedNeedBalls: MEAL.count,
      feedTimes: fed,
      nextLevelFeedTimes: mealsAt(level),
      tFeedCount: isHungry(player) ? MEALS_TO_A_GIFT - (meals % MEALS_TO_A_GIFT) : 0,
      changeImageLevel: FORM_LEVELS,
      levelList: Array.from({ length: TOP_LEVEL - 1 }, (_, i) => ({ level: i + 2, awards: awardsAt(i + 2) })),
      ...duel.standing(player),
    };
  }

  kit.onPlayer(CmdCode.BING_XUE_BATTLE_PAGE, { reply: buildProto.BingXueBattlePageResp }, ({ player, reply }) => {
    // The settling comes before the page is built, so the page already shows its result.
    const outcome = duel.settle(player);
    reply(pageOf(player));
    // Only the open page listens for the outcome, so it is sent after the page.
    if (outcome) player.push(CmdCode.BING_XUE_PK_END, buildProto.BingXueBattlePkEndResp, outcome);
  });

  const messages = { request: buildProto.BingXueBattleFeedReq, reply: buildProto.BingXueBattleFeedResp };
  kit.onPlayer(CmdCode.BING_XUE_FEED, messages, ({ player, request: { times }, reply }) => {
    if (times !== Times.ALL && times !== Times.ONCE) throw new Refusal(Refusal.INVALID);
    if (!isHungry(player)) throw new Refusal('雪人已满级');
    const won = feedOnce(player);
    // Hunger and stock are checked again for each meal. Ten meals cost 50 snowballs and give back
    // 10, so the loop ends even when a contest lets a full-grown snowman eat on.
    while (times === Times.ALL && canFeed(player)) won.push(...feedOnce(player));
    reply({ awards: merged(won) });
    duel.onFed(player);
  });

  return { levelOf, isDue: (player: Player) => canFeed(player) || duel.isUntold(player) };
}
