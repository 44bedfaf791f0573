/*
 * Wires a cricket-fighting event together from shared families and its own roster, tower and
 * knockout. The tower and the matches work on one roster, and the tower's cleared floors make the
 * ranking points. Nets, passes, souls and blessings come in through sign-in, chores, pass, packs
 * and shop, which the callback binds to client commands. When the run ends, blessingPool turns the
 * blessings that are left into a mailed share of a score pool.
 */
import { IN_THE_EVENT } from '@game/common/data/jumps';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity431';
import { buildProto, CmdCode } from '@game/common/proto';
import { drawKind } from './activity431/breeds';
import { knockout } from './activity431/knockout';
import { MOST_KEPT, roster } from './activity431/roster';
import { tower } from './activity431/tower';
import { contest, runProgress } from '../../families/contest';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { exchange } from '../../families/exchange';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { packs } from '../../families/packs';
import { pass } from '../../families/pass';
import { signIn } from '../../families/signIn';
import { tasks } from '../../families/tasks';
import type { Prizes } from '../../families/rank';

const [nets, souls, potions, passes, blessings] = [props.NET, props.SOUL, props.POTION, props.PASS, props.BLESSING].map(
  ({ id }) => amountOf(id),
);

/**
 * MOST_KEPT is filled in, but the other figures are plain text and have to be kept in step with
 * the code by hand, such as the three crickets of a team.
 */
const RULE = [
  `1. 捕鱼、签到和完成任务可获得捕虫网，用于捕捉蟋蟀。蟋蟀分为九品，一品最佳，最多可拥有${MOST_KEPT}只。`,
  '2. 蟋蟀退役可得斗魂，斗魂可提升蟋蟀的等级。出战中的蟋蟀不能退役。活动结束时全部退役，斗魂通过邮件发放。',
  '3. 选出三只蟋蟀出战，逐只对决，胜两场者胜。每次挑战或扫荡试炼塔消耗1枚试炼令，挑战新的一层失败时不返还，再战已通关的层必得扫荡奖励。',
  '4. 促织大赛每15分钟一场，十六名选手逐轮淘汰。进入大赛页面时，以当时的出战阵容参赛，未选阵容则由最强的三只出战；奖励通过邮件发放，每日按最佳名次计一次。',
  '5. 每场对决开始前，可用祝福券祝福一位选手。选手获胜，按倍数返还祝福券；选手落败，祝福券不返还。',
  '6. 活动结束时，可凭剩余的祝福券瓜分祝福奖池，幸运豆通过邮件发放。',
  '7. 排行榜按试炼塔通关层数排名，奖励在活动结束后通过邮件发放。',
].join('<br/>');

const RANK_PRIZES: Prizes = [
  [1, goldMissiles(1), score(300_000), diamonds(200)],
  [3, silverMissiles(2), score(150_000), diamonds(100)],
  [16, silverMissiles(1), score(50_000)],
  [50, brassMissiles(1), score(10_000)],
];

/**
 * One row per day. A full week comes to 46 nets, 8 passes, 20 diamonds, 5 blessings, a potion, a
 * silver missile and 5000 score.
 */
const WEEK: Award[][] = [
  [nets(5), passes(2)],
  [nets(5), score(5000)],
  [nets(8), passes(3)],
  [nets(8), diamonds(20)],
  [nets(10), passes(3)],
  [nets(10), blessings(5)],
  [potions(1), silverMissiles(1)],
];

/** Crickets that are caught, trained and sent to fight. */
export const activity431 = event(
  {
    type: 431,
    name: '金秋促织',
    runs: 'headline',
    side: 'right',
    greets: true,
    scenario: { props: [nets(120), souls(300), passes(20), blessings(30), potions(3)] },
  },
  kit => {
    const crickets = roster(kit);
    const trials = tower(kit, crickets);
    const match = knockout(kit, crickets);
    const pool = blessingPool(kit);

    const calendar = signIn(kit, { days: WEEK });
    // The two catch tasks read the same measure, so the first 60 fish count towards the 200 as
    // well. All five tasks together give 600 exp, which is six levels of the pass below.
    const chores = tasks(kit, {
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [nets(3), passes(2)], exp: 50 },
        { name: '捕获60条鱼', measure: 'catches', need: 60, awards: [nets(4), passes(2)], exp: 100 },
        { name: '捕获200条鱼', measure: 'catches', need: 200, awards: [nets(6), passes(3)], exp: 150 },
        { name: '开炮1000次', measure: 'shots', need: 1000, awards: [nets(5), score(1000)], exp: 150 },
        {
          name: '消耗5枚试炼令',
          measure: 'spent',
          kinds: [props.PASS.id],
          need: 5,
          awards: [souls(30), blessings(2)],
          exp: 150,
          roomId: IN_THE_EVENT,
        },
      ],
    });
    const track = pass(kit, {
      levels: 30,
      expPerLevel: 100,
      exp: chores.exp,
      lines: [
        { awardsAt: level => [level % 5 === 0 ? passes(3) : nets(2)] },
        {
          // Levels 10, 20 and 30 pay the rich set. The other 27 add up to 54 nets and 216,000
          // score.
          awardsAt: level =>
            level % 10 === 0 ? [potions(1), blessings(5), silverMissiles(1)] : [nets(2), score(8000)],
          pack: { id: 43101, name: '促织宝典', price: 300, awards: [score(150_000), nets(30)] },
        },
      ],
    });
    const gifts = packs(kit, {
      per: 'day',
      list: [
        { id: 43111, name: '捕虫礼包', price: 60, limit: 5, awards: [score(60_000), nets(15)] },
        { id: 43112, name: '试炼礼包', price: 180, limit: 3, awards: [score(180_000), passes(15), souls(100)] },
        { id: 43113, name: '虫王礼包', price: 680, limit: 2, awards: [score(680_000), nets(100), potions(2)] },
      ],
    });
    // OFFERS is a const further down, so this callback must not run before the module has finished
    // loading; the read would throw.
    const shop = exchange(kit, { per: 'day', offers: OFFERS });
    const ranking = contest(kit, {
      points: trials.cleared,
      rivals: { count: 50, best: 55, least: 2 },
      prizes: RANK_PRIZES,
    });

    kit.drop({ chance: byWorth(0.0006), awards: [nets(1)] });
    kit.drop({ chance: byWorth(0.0002), awards: [passes(1)] });
    // In the order of the hub's buttons.
    kit.mainPage(CmdCode.JQCZ_MAIN_PAGE, {
      rule: RULE,
      dots: [
        player => player.wallet.count(props.NET.id) > 0,
        match.isDue,
        trials.isDue,
        chores.isDue,
        calendar.isDue,
        track.isDue,
        shop.isDue,
        null,
      ],
    });

    kit.page(CmdCode.JQCZ_SIGN_PAGE, buildProto.CmSignPage, player => ({ signInfo: calendar.rows(player) }));
    kit.page(CmdCode.JQCZ_SIGN_AWARD, buildProto.JxbhCommonAwardResp, player => ({ awards: calendar.sign(player) }));
    kit.page(CmdCode.JQCZ_TASK_PAGE, buildProto.JqczTaskPage, player => ({
      tasks: chores.rows(player).map(({ exp, ...task }) => ({ task, exp })),
      prize: pool(),
    }));
    kit.onPlayer(
      CmdCode.JQCZ_TASK_AWARD,
      { request: buildProto.CmOneIntParamReq, reply: buildProto.CmGetAwardsResp },
      ({ player, request, reply }) => {
        // Taken before the claim, so that i1 is the exp which this claim alone has added.
        const before = chores.exp(player);
        const awards = chores.claim(player, request.param);
        reply({ awards, i1: chores.exp(player) - before });
      },
    );
    kit.page(CmdCode.JQCZ_TOKEN_PAGE, buildProto.CmTxz1Info, track.info);
    kit.claim(CmdCode.JQCZ_TOKEN_AWARD, player => track.claim(player));
    kit.page(CmdCode.JQCZ_LIBAO_PAGE, buildProto.CmLibaoPage, player => ({ libaos: gifts.rows(player) }));
    kit.page(CmdCode.JQCZ_RANK_PAGE, buildProto.ActRankPage, ranking.page);
    // The message has room for one award per offer, and the pattern takes the first. An offer with
    // two awards would show just one of them.
    kit.page(CmdCode.JQCZ_EXCHANGE_PAGE, buildProto.JqczExchangePage, player => ({
      items: shop.rows(player).map(({ awards: [award], ...offer }) => ({ ...offer, award })),
      leftSeconds: kit.occasion.secondsToRefresh(player),
      have: blessings(player.wallet.count(props.BLESSING.id)),
    }));
    kit.claim(CmdCode.JQCZ_EXCHANGE, shop.trade);

    kit.scenario('crickets', {
      about: 'A line-up of three, a dozen more to train, and ten floors of the tower cleared',
      activities: [431],
      level: 30,
      score: 2_000_000,
      tickets: 5000,
      props: [nets(120), souls(2000), passes(30), blessings(50), potions(3)],
      // Fifteen crickets of quality 7 or better make the three of the line-up and the dozen that
      // are left. They have to be added before lineUp, which needs crickets to choose from.
      arrange(player) {
        for (let count = 0; count < 15; count++) crickets.add(player, drawKind(kit.world.dice, 7));
        crickets.lineUp(player);
        trials.climbTo(player, 10);
      },
    });
  },
);

/**
 * Everything here costs blessings, which also count for the pool at the end. Buying each offer up
 * to its limit takes 104 blessings a day.
 */
const OFFERS = [
  { id: 1, name: '捕虫网', cost: blessings(4), awards: [nets(5)], limit: 5 },
  { id: 2, name: '斗魂', cost: blessings(3), awards: [souls(60)], limit: 5 },
  { id: 3, name: '促织药水', cost: blessings(1), awards: [potions(1)], limit: 2 },
  { id: 4, name: '神灯', cost: blessings(2), awards: [lamps(3)], limit: 3 },
  { id: 5, name: '锁定', cost: blessings(1), awards: [locks(3)], limit: 5 },
  { id: 6, name: '定屏', cost: blessings(1), awards: [freezes(3)], limit: 5 },
  { id: 7, name: '绿钻', cost: blessings(6), awards: [diamonds(10)], limit: 5 },
  { id: 8, name: '青铜弹头', cost: blessings(7), awards: [brassMissiles(1)], limit: 3 },
];

const POOL = 10_000_000;
/** How many blessings all other players hold in the end. It is low enough for a share to be worth more than a sale. */
const TICKETS_ABROAD = 16_000;

/** The pool grows during the event. In the end, everybody gets a share for all his blessings, also those in letters. */
function blessingPool(kit: EventKit) {
  const { post } = kit.world;
  kit.when('runEnds', (player, ended) => {
    // The run that ended may be another event's, and that must not cost the player his blessings.
    if (ended !== kit.occasion) return;
    const held = player.wallet.count(props.BLESSING.id);
    const kept = held + post.takeBack(player, props.BLESSING.id);
    if (kept === 0) return;
    // Takes held and not kept, because the blessings from letters were never in the wallet.
    player.wallet.take(blessings(held));
    player.pushBackpack();
    // The divisor grows with the player's own blessings, so the share stays below POOL and each
    // further blessing brings a little less: 50 kept give 31,152, about 623 apiece, and 3000 give
    // 1,578,947, about 526 apiece.
    const share = score(Math.floor((POOL * kept) / (TICKETS_ABROAD + kept)));
    const content = [`活动已结束，您凭剩余的${kept}张祝福券瓜分了祝福奖池，请查收。`];
    post.send(player, { title: '祝福奖池', content, awards: [share] });
  });
  // The figure for the page grows with the run, 5,000,000 at a progress of 0.5, but the payout
  // above reckons with the whole POOL.
  return () => Math.floor(POOL * runProgress(kit.occasion));
}
