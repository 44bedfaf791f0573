/*
 * Sets up a spring event in which firecrackers buy prayers and three kinds of fireworks buy
 * wishes, both paid out from weighted prize pools. The setup callback wires the prayer, login,
 * task, firework, pack and ranking parts to one kit and answers the client's pages from them.
 * Prayers and fireworks both end in pay, which fills the wallet and adds to one points tally; that
 * tally in turn feeds a daily task and the ranking.
 */
import { QingXinChunAwardPageType } from '@game/common/data/activity341';
import { IN_THE_EVENT } from '@game/common/data/jumps';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity341';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { merged, multiplied } from '../../families/awards';
import { chances } from '../../families/chances';
import { contest } from '../../families/contest';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { loginDays } from '../../families/loginDays';
import { packs } from '../../families/packs';
import { tasks } from '../../families/tasks';
import { Refusal } from '../../feature';

/**
 * The names match the props by position, so both lists must keep the same order. Each name is a
 * function from a count to an award: crackers(10) is ten firecrackers.
 */
const [crackers, smallOnes, bigOnes, superOnes] = [
  props.FIRECRACKER,
  props.SMALL_FIREWORK,
  props.BIG_FIREWORK,
  props.SUPER_FIREWORK,
].map(({ id }) => amountOf(id));

/**
 * One entry per login day. The rules text reads the length, so an added day changes rule 4 by
 * itself.
 */
const LOGIN_DAYS = [
  [crackers(10), score(3000)],
  [smallOnes(3), score(3000)],
  [bigOnes(1), score(3000)],
  [crackers(20), score(5000)],
  [bigOnes(2), score(5000)],
  [superOnes(1), score(5000)],
  [silverMissiles(2), superOnes(1)],
];

/**
 * Apart from the login days, the numbers here are plain text. A change to PRAYER_COST or FIREWORKS
 * has to be repeated in rules 2, 3 and 5.
 */
const RULE = [
  '1. 捕鱼、每日登录、完成任务可获得新春爆竹与烟花，礼包中也有。',
  '2. 每5个新春爆竹可祈愿一次，随机获得一份奖励。',
  '3. 燃放吉祥烟花、如意烟花可获得1份、4份奖励；龙年超级烟花可获得6份奖励，外加1份超级奖励，并向全服拜年。',
  `4. 活动期间每天登录可领取一份登录奖励，累计登录${LOGIN_DAYS.length}天有大奖。`,
  '5. 祈愿一次得1点新春值，燃放三种烟花分别得1点、5点、20点。排行奖励在活动结束后通过邮件发放。',
].join('<br/>');

/** What the ranking counts. */
const POINTS = 'activity341.points';

/** The spring event. */
export const activity341 = event(
  {
    type: 341,
    name: '爆竹庆新春',
    runs: 'headline',
    side: 'right',
    greets: true,
    overText: '该活动已结束!',
    scenario: { props: [crackers(63), smallOnes(8), bigOnes(4), superOnes(3)] },
  },
  kit => {
    const prayers = shrine(kit);
    const logins = loginDays(kit, LOGIN_DAYS);
    const chores = tasks(kit, {
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [crackers(5), smallOnes(1)] },
        { name: '捕获50条鱼', measure: 'catches', need: 50, awards: [crackers(5), smallOnes(1)] },
        { name: '开炮500次', measure: 'shots', need: 500, awards: [crackers(10)] },
        { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [crackers(5), bigOnes(1)] },
        {
          name: '获得10点新春值',
          measure: POINTS,
          need: 10,
          awards: [smallOnes(2), diamonds(5)],
          roomId: IN_THE_EVENT,
        },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [crackers(10), bigOnes(1)] },
      ],
    });
    // wishes reads STRANGER_EVERY_MS during setup, and that constant is declared further down, so
    // this callback can't run before the module has finished loading.
    const canFire = wishes(kit);
    // The order here is the order of rpList: prayers, logins, tasks, fireworks.
    const flagsOf = kit.dots([prayers.isDue, logins.isDue, chores.isDue, canFire]);

    kit.page(CmdCode.QING_XIN_CHUN_MAIN_PAGE, buildProto.QingXinChunMainPage, player => ({
      actTime: kit.occasion.timeText(player),
      playRule: RULE,
      rpList: flagsOf(player).map(Boolean),
    }));
    kit.page(CmdCode.QING_XIN_CHUN_LIAN_DENG_PAGE, buildProto.QingXinChunLianDengPage, player => ({
      itemList: logins.rows(player),
    }));
    kit.page(CmdCode.QING_XIN_CHUN_TASK_PAGE, buildProto.QingXinChunTaskPage, player => ({
      taskList: chores.rows(player),
    }));
    kit.options(
      CmdCode.QING_XIN_CHUN_AWARD,
      {
        request: buildProto.QingXinChunAwardReq,
        reply: buildProto.QingXinChunAwardResp,
        // The first value picks the function below and the second becomes its argument, which for
        // HOPE is the number of prayers.
        read: ({ awardType, awardValue }) => [awardType, awardValue],
        answer: (_type, awards) => ({ awards }),
      },
      {
        [QingXinChunAwardPageType.HOPE]: prayers.pray,
        [QingXinChunAwardPageType.LOGIN]: logins.claim,
        [QingXinChunAwardPageType.TASK]: chores.claim,
      },
    );

    const gifts = packs(kit, {
      per: 'day',
      list: [
        { id: 34101, name: '吉祥礼包', price: 60, limit: 3, awards: [score(60_000), crackers(20), smallOnes(3)] },
        { id: 34102, name: '如意礼包', price: 300, limit: 2, awards: [score(300_000), crackers(80), bigOnes(6)] },
        { id: 34103, name: '龙年礼包', price: 680, awards: [score(680_000), crackers(150), superOnes(3)] },
      ],
    });
    kit.page(CmdCode.QING_XIN_CHUN_LIBAO_PAGE, buildProto.LibaoPage, player => ({ infos: gifts.rows(player) }));

    const ranking = contest(kit, {
      // Reads the tally that pay adds to, counted over the whole occasion and not per day.
      points: player => kit.world.tally.count(player, kit.occasion, POINTS),
      rivals: { count: 40, best: 460, least: 8 },
    });
    kit.page(CmdCode.QING_XIN_CHUN_RANK_PAGE, buildProto.ActRankPage, ranking.page);

    kit.drop(
      { chance: byWorth(0.004), awards: [crackers(1)] },
      { chance: byWorth(0.001), awards: [smallOnes(1)] },
      { chance: byWorth(0.0002), awards: [bigOnes(1)] },
    );
  },
);

const PRAYER_COST = crackers(5);
/**
 * These weights add up to 94 and the rare ones to 6. A prayer draws from both lists as one pool of
 * 100, so each weight reads as a percentage only while the two sums are kept in step.
 */
const COMMON_PRAYERS = chances(
  [28, score(800)],
  [18, score(2000)],
  [14, locks(2)],
  [13, freezes(2)],
  [13, lamps(2)],
  [8, diamonds(5)],
);
/** The last of these prizes is the top award. */
const RARE_PRAYERS = chances(
  [3, bigOnes(1)],
  [1.6, score(10_000)],
  [1, brassMissiles(1)],
  [0.3, silverMissiles(1)],
  [0.1, goldMissiles(1)],
);

/** Firecrackers buy prayers, one at a time or all at once, and each brings an award. */
function shrine(kit: EventKit) {
  // Rounds down to whole prayers: 63 firecrackers pay for 12, and 3 stay in the wallet.
  const affordable = (player: Player) => Math.floor(player.wallet.count(PRAYER_COST.id) / PRAYER_COST.count);

  kit.page(CmdCode.QING_XIN_CHUN_QI_YUAN_PAGE, buildProto.QingXinChunQiYuanPage, player => ({
    bigAwards: RARE_PRAYERS,
    fireNeeds: PRAYER_COST.count,
    myCrackers: player.wallet.count(PRAYER_COST.id),
    allAwards: [{ award: RARE_PRAYERS }, { award: COMMON_PRAYERS }],
  }));

  return {
    isDue: (player: Player) => affordable(player) > 0,
    /** With 0, the player prays as often as he can pay for, up to the most at once. */
    pray(player: Player, wanted: number): Award[] {
      // The lower bound of 1 matters when the player can't afford any: the wallet is then asked
      // for the price of one prayer, not for nothing.
      const times = wanted || Math.max(1, Math.min(affordable(player), 999));
      player.wallet.take(...multiplied(PRAYER_COST, times));
      // The number of prayers is also the number of points, one for each.
      return pay(kit, player, times, rolled(kit, [...RARE_PRAYERS, ...COMMON_PRAYERS], times));
    },
  };
}

const NORMAL_WISHES = chances(
  [34, score(600)],
  [20, score(1500)],
  [14, locks(2)],
  [14, freezes(2)],
  [12, lamps(2)],
  [6, diamonds(5)],
);
const SUPER_WISHES = chances([40, silverMissiles(1)], [35, score(20_000)], [20, diamonds(60)], [5, goldMissiles(1)]);
/**
 * Type 3 makes six normal draws and one super draw, seven in all, and brings 20 points. The points
 * are set apart from the number of draws.
 */
const FIREWORKS = [
  { type: 1, cost: smallOnes(1), wishes: 1, superWishes: 0, points: 1 },
  { type: 2, cost: bigOnes(1), wishes: 4, superWishes: 0, points: 5 },
  { type: 3, cost: superOnes(1), wishes: 6, superWishes: 1, points: 20 },
];
/**
 * Eight minutes.
 */
const STRANGER_EVERY_MS = 480_000;

/** The three fireworks. Everybody sees the third. The result tells whether the player has any. */
function wishes(kit: EventKit) {
  const { world, occasion } = kit;
  const held = (player: Player, { id }: Award) => player.wallet.count(id);

  // Without an owner nobody is left out, which is how the stranger's firework reaches everyone
  // online for whom the event is open.
  function tellOthers(nickname: string, owner?: Player): void {
    for (const player of world.accounts.online)
      if (player !== owner && occasion.isOpen(player))
        player.push(CmdCode.QING_XIN_CHUN_ALL_SHOW, buildProto.QingXinChunNotice, { nickname });
  }
  const letStrangerFire = () => tellOthers(world.dice.pick(world.company.all).nickname);
  // Only an explicit false stops the timer; a missing option leaves it running. The cue below
  // works either way.
  if (world.options.robots !== false) world.timers.every(STRANGER_EVERY_MS, letStrangerFire);
  kit.cue('let another player set off a super firework', letStrangerFire);

  kit.page(CmdCode.QING_XIN_CHUN_DRAW_PAGE, buildProto.QingXinChunDrawPage, player => ({
    superAward: SUPER_WISHES,
    normalAward: NORMAL_WISHES,
    drawItem: FIREWORKS.map(({ type, cost }) => ({ type, cost: { ...cost, myCount: held(player, cost) } })),
  }));
  kit.onPlayer(
    CmdCode.QING_XIN_CHUN_DRAW,
    { request: buildProto.QingXinChunDrawReq, reply: buildProto.QingXinChunDrawAward },
    ({ player, request: { type }, reply }) => {
      const firework = FIREWORKS.find(it => it.type === type);
      if (!firework) throw new Refusal(Refusal.INVALID);
      // The cost goes first, so if the wallet throws, nothing has been drawn, paid or announced.
      player.wallet.take(firework.cost);
      const won = [...rolled(kit, SUPER_WISHES, firework.superWishes), ...rolled(kit, NORMAL_WISHES, firework.wishes)];
      reply({ type, awards: pay(kit, player, firework.points, won) });
      // Comes after the reply and leaves out the player who fired, since the awards already went
      // to him there.
      if (firework.superWishes > 0) tellOthers(player.record.nickname, player);
    },
  );
  return (player: Player) => FIREWORKS.some(({ cost }) => held(player, cost) >= cost.count);
}

/**
 * Draws are independent, so the same prize can come up repeatedly. With 0 times the result is
 * empty, which is how the two smaller fireworks skip the super pool.
 */
const rolled = (kit: EventKit, pool: ReturnType<typeof chances>, times: number): Award[] =>
  Array.from({ length: times }, () => kit.world.dice.weighted(pool));

/**
 * Pays the prizes and counts the points in one place. The merged list goes both to the wallet and
 * back to the caller, so the reply shows what was paid.
 */
function pay(kit: EventKit, player: Player, points: number, won: readonly Award[]): Award[] {
  const awards = merged(won);
  player.wallet.give(...awards);
  kit.world.tally.add(player, POINTS, points);
  return awards;
}
