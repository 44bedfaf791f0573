/*
 * Runs event 440, a festival with two games: arrows are thrown at a pot in rounds of four hits,
 * and a cup pays for a game of catching floating items. Sign-in, daily tasks, packs and drops
 * supply arrows and cups, and the exp of the tasks drives the pass. Both games register their own
 * pages and handlers and return a function that tells whether the player can play, which feeds the
 * dots of the main page. The ranking is worked out from the tally of arrows and cups spent, so
 * neither game reports to it.
 */
import { Throw } from '@game/common/data/activity440';
import { voucherFor } from '@game/common/data/gear';
import { amountOf, type Award, score } from '@game/common/data/props';
import { EVENT_WING_DAYS } from '@game/common/data/wings';
import { props } from '@game/common/props/activity440';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { merged } from '../../families/awards';
import { contest } from '../../families/contest';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { packs } from '../../families/packs';
import { pass } from '../../families/pass';
import { signIn } from '../../families/signIn';
import { tasks } from '../../families/tasks';
import { drain, mailLeftovers, partOf } from '../../families/leftovers';
import { Refusal } from '../../feature';

const [arrows, cups] = [props.ARROW.id, props.CUP.id].map(amountOf);

/**
 * The numbers here are written out: 4 hits, 30 seconds, 10 and 30 points. Changing HITS_A_ROUND or
 * the ranking formula means editing the text too.
 */
const RULE = [
  '1. 签到、完成任务及捕鱼可获得投壶箭与羽觞，任务每日0点重置。',
  '2. 领取任务奖励可提升战令等级，解锁进阶战令可领取更多奖励。',
  '3. 投壶：每次命中都有奖励，命中4次即可赢得本轮大奖。连投会持续到未命中或本轮结束。',
  '4. 流觞：消耗1只羽觞，30秒内左右滑动托盘，接住顺流而下的奖励。',
  '5. 每次投壶获得10雅趣值，每局流觞获得30雅趣值。排行奖励在活动结束后通过邮件发放。',
].join('<br/>');

/** The stream-side festival. */
export const activity440 = event(
  { type: 440, name: '曲水流觞', runs: 'headline', side: 'left', scenario: { props: [arrows(30), cups(5)] } },
  kit => {
    const calendar = signIn(kit, {
      days: [arrows(3), score(5000), cups(1), diamonds(20), arrows(6), cups(2), silverMissiles(1)].map(award => [
        award,
      ]),
    });
    const chores = tasks(kit, {
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [arrows(2), score(500)], exp: 100 },
        { name: '开炮300次', measure: 'shots', need: 300, awards: [arrows(2), score(1000)], exp: 100 },
        { name: '捕获50条鱼', measure: 'catches', need: 50, awards: [cups(1), locks(1)], exp: 100 },
        { name: '在渔场游玩10分钟', measure: 'minutes', need: 10, awards: [arrows(3), diamonds(5)], exp: 100 },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [cups(1), arrows(3)], exp: 200 },
      ],
    });
    // The 25 levels take 2500 exp, or five days of the full 600 from the tasks. In the first line,
    // levels divisible by 5 give a cup and the rest go by level % 3: level 6 gives an arrow, level
    // 7 gives 1000 score, level 8 gives 3 diamonds.
    const track = pass(kit, {
      levels: 25,
      expPerLevel: 100,
      exp: chores.exp,
      lines: [
        { awardsAt: level => [level % 5 === 0 ? cups(1) : [arrows(1), score(1000), diamonds(3)][level % 3]] },
        {
          // Level 7 gives 20000 score and 3 arrows, level 10 a gold missile and a cup, level 15 a
          // gold missile and 3 arrows.
          awardsAt: level => [level % 5 === 0 ? goldMissiles(1) : score(20_000), level % 2 ? arrows(3) : cups(1)],
          pack: {
            id: 44000,
            name: '流觞战令',
            price: 680,
            awards: [score(300_000), arrows(10), voucherFor('CB25', EVENT_WING_DAYS)],
          },
        },
      ],
    });
    const gifts = packs(kit, {
      per: 'day',
      list: [
        { id: 44001, name: '踏青礼包', price: 60, limit: 3, awards: [score(60_000), arrows(5), cups(1)] },
        {
          id: 44002,
          name: '雅集礼包',
          price: 300,
          limit: 2,
          awards: [score(300_000), arrows(20), cups(4), diamonds(30)],
        },
        { id: 44003, name: '兰亭礼包', price: 680, awards: [score(680_000), arrows(45), cups(10), brassMissiles(2)] },
      ],
    });
    const spent = (player: Player, id: number) => kit.world.tally.count(player, kit.occasion, 'spent', { kinds: [id] });
    const ranking = contest(kit, {
      // Spending 30 arrows and 5 cups makes 300 + 150 = 450 points. A miss counts like a hit,
      // because the arrow is spent either way.
      points: player => 10 * spent(player, props.ARROW.id) + 30 * spent(player, props.CUP.id),
      rivals: { count: 40, best: 4200, least: 120 },
    });
    const canThrow = pitchPot(kit);
    const canCatch = catchGame(kit);

    kit.drop({ chance: byWorth(0.0005), awards: [{ ...arrows(1), weight: 4 }, cups(1)] });
    kit.mainPage(CmdCode.SMSH_MAIN_PAGE, {
      rule: RULE,
      dots: [calendar.isDue, track.isDue, chores.isDue, canThrow, canCatch],
    });
    kit.page(CmdCode.SMSH_SIGN_PAGE, buildProto.CmSignPage, player => ({ signInfo: calendar.rows(player) }));
    kit.claim(CmdCode.SMSH_SIGN_AWARD, calendar.sign);
    kit.page(CmdCode.SMSH_TOKEN_PAGE, buildProto.CmTxz1Info, track.info);
    kit.claim(CmdCode.SMSH_TOKEN_AWARD, track.claim);
    kit.page(CmdCode.SMSH_TASK_PAGE, buildProto.CmTokenTaskPage, player => ({
      tasks: chores.rows(player).map(base => ({ base, oneInt: base.exp })),
    }));
    kit.claim(CmdCode.SMSH_TASK_AWARD, chores.claim);
    kit.page(CmdCode.SMSH_LIBAO_PAGE, buildProto.CmLibaoPage, player => ({ libaos: gifts.rows(player) }));
    kit.page(CmdCode.SMSH_RANK_PAGE, buildProto.ActRankPage, ranking.page);
  },
);

const HITS_A_ROUND = 4;
/**
 * From a round without hits, a series wins with a chance of 0.7 to the fourth power, about 24
 * percent.
 */
const HIT_CHANCE = 0.7;
const ROUND_PRIZES = [diamonds(10), cups(1), score(10_000), brassMissiles(1)];
const HIT_PRIZES = [
  { ...silverMissiles(1), weight: 1 },
  { ...brassMissiles(1), weight: 5 },
  { ...score(20_000), weight: 6 },
  ...[score(3000), diamonds(5), lamps(1)].map(prize => ({ ...prize, weight: 30 })),
  ...[score(1000), score(500), diamonds(2), locks(1), freezes(1)].map(prize => ({ ...prize, weight: 80 })),
];

/** The result tells whether a player can throw. */
function pitchPot(kit: EventKit) {
  // bingo counts the hits of the current round and is kept between requests. A miss doesn't reset
  // it.
  const potOf = kit.state(() => ({ round: 1, bingo: 0 }), { key: 'pot' });
  // Rounds count from 1 and the four prizes repeat: round 6 gives index 5 % 4 = 1, a cup.
  const prizeOf = (round: number) => ROUND_PRIZES[(round - 1) % ROUND_PRIZES.length];
  const held = (player: Player) => player.wallet.count(props.ARROW.id);

  /** The hits of an unfinished round are worth their part of its prize. */
  mailLeftovers(kit, undefined, player => {
    const pot = potOf(player);
    // Three hits make a part of 0.75. A won round has already paid its prize and set bingo to 0,
    // so it adds nothing here.
    return partOf([prizeOf(pot.round)], drain(pot, 'bingo') / HITS_A_ROUND);
  });

  function throwOne(player: Player) {
    const pot = potOf(player);
    // The arrow goes before the dice roll, so if take throws, no hit is counted and nothing is
    // paid.
    player.wallet.take(arrows(1));
    const isHit = kit.world.dice.chance(HIT_CHANCE);
    const awards: Award[] = isHit ? [kit.world.dice.weighted(HIT_PRIZES)] : [];
    // The order matters: bingo rises only on a hit, and the raised value is compared, so the
    // fourth hit turns 3 into 4 and wins.
    const winsRound = isHit && ++pot.bingo === HITS_A_ROUND;
    if (winsRound) {
      // The postfix increment pays the prize of the round just won and then moves on. Raising
      // round first would pay the next round's prize.
      awards.push(prizeOf(pot.round++));
      pot.bingo = 0;
    }
    player.wallet.give(...awards);
    return { isHit, winsRound, awards };
  }

  kit.page(CmdCode.SMSH_SHOOT_PAGE, buildProto.SmshShootPage, player => ({
    ...potOf(player),
    need: HITS_A_ROUND,
    roundAwards: [prizeOf(potOf(player).round)],
    nextRoundAwards: [prizeOf(potOf(player).round + 1)],
    have: arrows(held(player)),
    oneCost: 1,
    bingoAwards: HIT_PRIZES,
  }));

  const messages = { request: buildProto.SmshShootReq, reply: buildProto.SmshShootResp };
  kit.onPlayer(CmdCode.SMSH_SHOOT_AWARD, messages, ({ player, request: { type }, reply }) => {
    if (type !== Throw.SINGLE && type !== Throw.SERIES) throw new Refusal(Refusal.INVALID);
    let last = throwOne(player);
    const throws = [last];
    // One throw is already made, so a single throw skips this loop. A series runs until a miss, a
    // won round or the last arrow. Since a hit that doesn't win raises bingo, it lasts at most
    // HITS_A_ROUND throws.
    while (type === Throw.SERIES && last.isHit && !last.winsRound && held(player) > 0)
      throws.push((last = throwOne(player)));
    reply({
      awards: merged(throws.flatMap(it => it.awards)),
      pass: last.winsRound,
      bingos: throws.map(it => Number(it.isHit)),
    });
  });

  return (player: Player) => held(player) > 0;
}

/** No game can be over sooner. It lasts half a minute, and the rest leaves room for a slow line. */
const SHORTEST_GAME_MS = 20_000;
/**
 * The twenty small items run through 100, 200 and 300 in turn and come to 3900. With the two of
 * 2000, a game deals 7900 score.
 */
const FLOATING = [
  ...[score(2000), score(2000), diamonds(5), arrows(1)].map(item => ({ item, type: 1 })),
  ...Array.from({ length: 20 }, (_, index) => ({ item: score(100 * (1 + (index % 3))), type: 0 })),
];

/** The result tells whether a player can begin a game. */
function catchGame(kit: EventKit) {
  // startedAt is present while a game awaits its report. Starting again overwrites it, so the time
  // counts from the latest start.
  const gameOf = kit.state((): { startedAt?: number } => ({}), { key: 'game' });
  const held = (player: Player) => player.wallet.count(props.CUP.id);
  // The totals of a whole game are the ceiling for a report: 7900 score, 5 diamonds and 1 arrow.
  const dealt = merged(FLOATING.map(({ item }) => item));
  const wasDealt = ({ id, count }: Award) => dealt.some(all => all.id === id && count > 0 && count <= all.count);

  kit.page(CmdCode.SMSH_GAME_PAGE, buildProto.SmshGamePage, player => ({ have: cups(held(player)) }));

  // The cup is taken only when the game pays, so a game that a lost line cuts off costs none.
  kit.page(CmdCode.SMSH_GAME_START, buildProto.SmshGamePlayStartResp, player => {
    if (held(player) < 1) throw new Refusal(`${props.CUP.fullname}不足`);
    gameOf(player).startedAt = kit.world.clock.now();
    return { items: FLOATING };
  });

  const messages = { request: buildProto.SmshGamePlayReq, reply: buildProto.CmGetAwardsResp };
  kit.onPlayer(CmdCode.SMSH_GAME_PLAY, messages, ({ player, request, reply }) => {
    const { startedAt } = gameOf(player);
    // Merging comes before the check so that the ceiling applies to the sum of an item: two
    // entries of 5000 score count as 10000 and are refused.
    const awards = merged(request.awards);
    // A client that doesn't know whether its report has arrived reports again. The second report pays nothing.
    if (startedAt === undefined) return reply({ awards: [] });
    // The refusal leaves startedAt in place, so a later report can still settle the game.
    if (kit.world.clock.now() - startedAt < SHORTEST_GAME_MS) throw new Refusal('没有可结算的游戏');
    // An empty report passes, since every is true for an empty list. It costs the cup and pays
    // nothing.
    if (!awards.every(wasDealt)) throw new Refusal(Refusal.INVALID);
    player.wallet.take(cups(1));
    // This is what makes a repeated report find no game. It follows the take, so if that throws,
    // the game stays open.
    delete gameOf(player).startedAt;
    player.wallet.give(...awards);
    reply({ awards });
  });

  return (player: Player) => held(player) > 0;
}
