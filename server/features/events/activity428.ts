/*
 * Runs a forge in which each stroke costs an ore, yields a gear and may find a machine part.
 * Sign-in, tasks, packs and drops supply the ores, and the gears are traded at a counter. The
 * forge and the counter are set up by functions of their own, which bind their commands and hand
 * back a test for the red dots. The ranking needs no counter of its own, since it reads the number
 * of ores spent. Parts of unfinished machines are paid out in proportion when leftovers are
 * mailed.
 */
import { skinIdOf } from '@game/common/data/cannons';
import { GRANTED_CANNONS, voucherFor } from '@game/common/data/gear';
import { amountOf, type Award, score } from '@game/common/data/props';
import { EVENT_WING_DAYS } from '@game/common/data/wings';
import { props } from '@game/common/props/activity428';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { merged } from '../../families/awards';
import { contest } from '../../families/contest';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { exchange, type Offer } from '../../families/exchange';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { drain, mailLeftovers, partOf } from '../../families/leftovers';
import { packs } from '../../families/packs';
import { pass } from '../../families/pass';
import { signIn } from '../../families/signIn';
import { tasks } from '../../families/tasks';
import { Refusal } from '../../feature';

const [ores, gears] = [props.ORE.id, props.GEAR.id].map(amountOf);

/**
 * Shared by the rules and the pass, so the text names the pack that is sold.
 */
const PASS = { id: 42800, name: '冰河通行证', price: 300, awards: [score(150_000), ores(10), gears(20)] };

const RULE = [
  '1. 签到、完成任务及捕鱼可获得寒铁矿，任务每日0点重置。',
  '2. 每次锻造消耗1块寒铁矿，必得1枚冰晶齿轮，并有机会获得五种机械的零件。',
  '3. 集齐一种机械的全部零件，立即获得该行的幸运豆，随后可重新收集。活动结束时，未集齐的零件按比例折算成幸运豆。',
  '4. 冰晶齿轮可兑换炮台、翅膀和道具；炮台与翅膀各可任选其一。',
  `5. 领取任务奖励可提升通行证等级，购买${PASS.name}可解锁进阶奖励。`,
  '6. 排行榜按锻造次数排名，奖励在活动结束后通过邮件发放。',
].join('<br/>');

/** The forge in the glacier. */
export const activity428 = event(
  { type: 428, name: '机械冰河', runs: 'headline', side: 'left', scenario: { props: [ores(60), gears(260)] } },
  kit => {
    // Seven days, each with its own award and 1000 beans besides.
    const calendar = signIn(kit, {
      days: [ores(2), score(5000), ores(3), diamonds(20), ores(4), lamps(5), silverMissiles(1)].map(award => [
        award,
        score(1000),
      ]),
    });
    // A full day of tasks carries 4 * 100 + 200 = 600 exp, or six levels of the pass below.
    const chores = tasks(kit, {
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [ores(2), score(500)], exp: 100 },
        { name: '捕获60条鱼', measure: 'catches', need: 60, awards: [ores(3), locks(1)], exp: 100 },
        { name: '开炮600次', measure: 'shots', need: 600, awards: [ores(3), freezes(1)], exp: 100 },
        { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [ores(3), diamonds(5)], exp: 100 },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [ores(4), score(2000)], exp: 200 },
      ],
    });
    // Thirty levels of 100 exp take 3000, which is five full days of tasks.
    const track = pass(kit, {
      levels: 30,
      expPerLevel: 100,
      exp: chores.exp,
      lines: [
        { awardsAt: level => [level % 5 === 0 ? ores(2) : [score(1000), diamonds(3), gears(2)][level % 3]] },
        {
          // Level 10 brings the missile and gears, level 11 the beans, and level 12 the ores.
          awardsAt: level => (level % 5 === 0 ? [silverMissiles(1), gears(10)] : [level % 2 ? score(15_000) : ores(4)]),
          pack: PASS,
        },
      ],
    });
    const gifts = packs(kit, {
      per: 'day',
      list: [
        { id: 42801, name: '学徒矿箱', price: 60, limit: 3, awards: [score(60_000), ores(5)] },
        { id: 42802, name: '工匠矿箱', price: 300, limit: 2, awards: [score(300_000), ores(26), gears(10)] },
        { id: 42803, name: '宗师矿箱', price: 680, awards: [score(680_000), ores(60), gears(30), brassMissiles(2)] },
      ],
    });
    // Ores spent stand for strokes, as a stroke costs exactly one: a request for ten adds 10. Any
    // other use of ores would count for the ranking, too.
    const strikes = (player: Player) => kit.world.tally.count(player, kit.occasion, 'spent', { kinds: [props.ORE.id] });
    const ranking = contest(kit, { points: strikes, rivals: { count: 40, best: 320, least: 6 } });
    // Both functions read constants that stand further down, so this callback must not run before
    // the module has been evaluated.
    const canForge = theForge(kit);
    const canTrade = theCounter(kit);
    // The order is that of the list on the main page, with the counter before the forge. The last
    // two places have no test.
    const flagsOf = kit.dots([calendar.isDue, chores.isDue, track.isDue, canTrade, canForge, null, null]);

    kit.drop({ chance: byWorth(0.0005), awards: [ores(1)] });
    kit.page(CmdCode.JXBH_MAIN_PAGE, buildProto.JxbhMainPageResp, player => ({
      rpList: flagsOf(player),
      actTime: `活动时间:${kit.occasion.timeText(player)}`,
      rule: RULE,
    }));
    kit.page(CmdCode.JXBH_SIGN_PAGE, buildProto.JxbhSignPageResp, player => ({ signInfo: calendar.rows(player) }));
    kit.claim(CmdCode.JXBH_SIGN_AWARD, calendar.sign);
    kit.page(CmdCode.JXBH_TASK_PAGE, buildProto.JxbhTaskPage, player => ({
      tasks: chores.rows(player),
      leftSeconds: kit.occasion.secondsToRefresh(player),
    }));
    kit.claim(CmdCode.JXBH_TASK_AWARD, chores.claim);
    // The pack's id is sent twice, inside the pass and beside it.
    kit.page(CmdCode.JXBH_TOKEN_PAGE, buildProto.JxbhTokenPageResp, player => {
      const txz = track.info(player);
      return { txz, libaoId: txz.libaoId };
    });
    // The arrow passes on the player alone, so nothing else from the request can reach the pass as
    // an argument.
    kit.claim(CmdCode.JXBH_TOKEN_AWARD, player => track.claim(player));
    kit.page(CmdCode.JXBH_LIBAO_PAGE, buildProto.JxbhLibaoPageResp, player => ({ libaos: gifts.rows(player) }));
    // Each tier is shown by its first player only. A tier without players gets a placeholder name
    // and a score of 0.
    kit.page(CmdCode.JXBH_RANK_PAGE, buildProto.JxbhRankPageResp, player => {
      const { rank, nickname, points, awards } = ranking.page(player).myRank;
      return {
        ranks: ranking.tiers(player).map(({ players: [first], ...tier }) => ({
          ...tier,
          nick: first?.nickname ?? '虚位以待',
          score: first?.value ?? 0,
        })),
        myOrder: rank,
        myRank: { nick: nickname, score: points, awards },
      };
    });
  },
);

/**
 * What a stroke of the hammer finds, by its kind from 1. The first five are machines: a stroke finds one part, the last
 * part pays, and then the machine begins anew.
 */
const FINDS = [
  { weight: 2, parts: 5, award: score(100_000) },
  { weight: 4, parts: 5, award: score(50_000) },
  { weight: 10, parts: 4, award: score(20_000) },
  { weight: 16, parts: 4, award: score(10_000) },
  { weight: 20, parts: 3, award: score(5000) },
  { weight: 20, parts: 1, award: score(500) },
  { weight: 16, parts: 1, award: diamonds(2) },
  { weight: 12, parts: 1, award: locks(1) },
].map((find, index) => ({ ...find, kind: index + 1 }));
/**
 * The machines have to stay the first five finds, because both this slice and the stored counts go
 * by position.
 */
const MACHINES = FINDS.slice(0, 5);

/** The number of strokes, by the type of the request. */
const STROKES = [1, 10];

/** The result tells whether a player can forge. */
function theForge(kit: EventKit) {
  // One count for each find, at its kind less 1. A new order of the finds would assign the stored
  // parts to other machines.
  const partsOf = kit.state(() => FINDS.map(() => 0), { key: 'parts' });
  const held = (player: Player) => player.wallet.count(props.ORE.id);

  // Changes the counts but not the wallet; the caller pays and hands out. A gear comes with every
  // stroke, and the award only with the last part.
  function strike(player: Player) {
    // The weights add up to 100, so the first machine's part turns up in about 2 strokes of 100.
    const { kind, parts, award } = kit.world.dice.weighted(FINDS);
    const found = partsOf(player);
    // Counted up before the comparison. A find with a single part goes from 0 to 1, is complete at
    // once and returns to 0, so kinds 6 to 8 pay each time.
    const isComplete = ++found[kind - 1] === parts;
    if (isComplete) found[kind - 1] = 0;
    return { kind, awards: isComplete ? [gears(1), award] : [gears(1)] };
  }

  /** Each part that was found brings its share of the machine's award. */
  mailLeftovers(kit, undefined, player => {
    const found = partsOf(player);
    // Three of the first machine's five parts give a share of 0.6 of its 100,000 beans. Kinds 6 to
    // 8 can be left out, as they hold no part between strokes.
    return MACHINES.flatMap(({ kind, parts, award }) => partOf([award], drain(found, kind - 1) / parts));
  });

  kit.page(CmdCode.JXBH_FORGE_PAGE, buildProto.JxbhForgePageResp, player => ({
    item: ores(held(player)),
    one: STROKES[0],
    ten: STROKES[1],
    info: MACHINES.map(({ kind, award }) => ({ id: kind, have: partsOf(player)[kind - 1], awards: [award] })),
  }));

  const messages = { request: buildProto.JxbhForgeReq, reply: buildProto.JxbhForgeResp };
  kit.onPlayer(CmdCode.JXBH_FORGE_REQ, messages, ({ player, request: { type }, reply }) => {
    // The type is an index: 0 is one stroke and 1 is ten. Anything else finds no number and is
    // refused before ores are taken.
    if (!STROKES[type]) throw new Refusal(Refusal.INVALID);
    // All strokes are paid for at once, before the first one is struck.
    player.wallet.take(ores(STROKES[type]));
    // The strokes share the same counts, so a machine can be completed halfway through a request
    // and collect parts for the next one in the rest.
    const strokes = Array.from({ length: STROKES[type] }, () => strike(player));
    const awards = merged(strokes.flatMap(it => it.awards));
    player.wallet.give(...awards);
    // The kinds keep the order of the strokes, while the awards are merged over all of them.
    reply({ res: strokes.map(it => it.kind), awards });
  });

  // One ore is enough, as that pays for a single stroke.
  return (player: Player) => held(player) > 0;
}

/**
 * Only the first three granted cannons are on offer, so their order in the shared list decides
 * which.
 */
const CANNONS = GRANTED_CANNONS.slice(0, 3).map(({ kind }) => voucherFor(skinIdOf(kind)));
const WINGS = ['CB05', 'CB07', 'CB25'].map(wing => voucherFor(wing, EVENT_WING_DAYS));

/**
 * The type makes cost and limit required, since the page reads both. Where isChoice is set, the
 * awards are alternatives, and the request's itemId tells which one is wanted.
 */
const OFFERS: (Offer & { cost: Award; limit: number })[] = [
  { id: 1, cost: gears(300), awards: CANNONS, limit: 1, isChoice: true },
  { id: 2, cost: gears(200), awards: WINGS, limit: 1, isChoice: true },
  { id: 3, cost: gears(60), awards: [goldMissiles(1)], limit: 2 },
  { id: 4, cost: gears(24), awards: [silverMissiles(1)], limit: 5 },
  { id: 5, cost: gears(10), awards: [score(5000)], limit: 20 },
  { id: 6, cost: gears(10), awards: [diamonds(12)], limit: 20 },
  { id: 7, cost: gears(5), awards: [lamps(4)], limit: 20 },
  { id: 8, cost: gears(3), awards: [freezes(4)], limit: 20 },
];

/** The result tells whether a player can afford anything. */
function theCounter(kit: EventKit) {
  const shop = exchange(kit, { offers: OFFERS });
  const held = (player: Player) => player.wallet.count(props.GEAR.id);

  // Costs go out as bare numbers, as all of them are in gears. Status is 1 while the limit leaves
  // room and 2 once it is reached, as at 20 of 20; whether the player can pay isn't part of it.
  kit.page(CmdCode.JXBH_EXCHANGE_PAGE, buildProto.JxbhExchangePageResp, player => ({
    item: gears(held(player)),
    items: shop
      .rows(player)
      .map(({ cost, ...offer }) => ({ ...offer, cost: cost.count, status: offer.bought < offer.limit ? 1 : 2 })),
  }));

  // Each request trades once, so a player who wants several has to ask several times.
  kit.onPlayer(
    CmdCode.JXBH_EXCHANGE_REQ,
    { request: buildProto.JxbhExchangeReq, reply: buildProto.JxbhCommonAwardResp },
    ({ player, request: { id, itemId }, reply }) => reply({ awards: shop.trade(player, id, 1, itemId) }),
  );

  return shop.isDue;
}
