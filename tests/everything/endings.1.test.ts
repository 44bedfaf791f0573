import { CATALOGUE, propNameOf, propRecordOf } from '@game/common/data/catalogue';
import { type Award, PropId, score } from '@game/common/data/props';
import { DAY_MS } from '@game/common/days';
import { awardName, merged } from '@game/server/families/awards';
import { ownBeansOf } from '@game/server/families/goods';
import type { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import { expect, test } from 'vitest';
import { oneIn, SEEDS } from '../hardUse/seeds';
import { shareOf } from '../share';
import { EVENTS, isLasting, join, type Question, worthOf, worthOfAll } from './eventCommands';

const PLAYED = ['shots', 'stakes', 'catches', 'winnings', 'packs', 'payments', 'money', 'spent', 'playedMs'] as const;
const FISH_KINDS = 80;
const GUESSES = 40;
const CLAIMS = 600;
const LAST_MINUTES_MS = 120_000;
/** So much may depend on which award of a row the player has claimed. */
const TRIFLE = 10_000;

/** Events whose outcome a client reports: only the client knows which peg its ball touches. */
const TOLD_BY_CLIENTS = ['340'];
const events = EVENTS.filter(key => !TOLD_BY_CLIENTS.includes(key));

interface Conduct {
  /** False for a player who only comes to look. */
  plays: boolean;
  /** Whether the player claims awards in the last minutes, when he can pay for nothing any more. */
  claims: boolean;
}

/** What a player has after an event, if he was there on its first and its last day. */
function endOf(key: string, seed: number, { plays, claims }: Conduct): Award[] {
  const { server, world, player, cues, dice, ask } = join(key, seed);
  const { record, wallet } = player;
  const event = world.calendar.occasions.find(it => it.key === key)!;

  function play(): void {
    wallet.give(...CATALOGUE.filter(({ id }) => `${id}`.startsWith(`1${key}`)).map(({ id }) => ({ id, count: 10 })));
    for (const measure of PLAYED)
      for (let kind = 0; kind < FISH_KINDS; kind++) world.tally.add(player, measure, 50_000, { kind });
    for (const { item } of cues) {
      try {
        item.fire(player, item.asks ? dice.integer(1, 9) : undefined);
      } catch {
        // The cue has nothing to do now.
      }
    }
    for (let i = 0; i < GUESSES; i++) ask();
  }

  if (plays) play();
  world.clock.leap(Math.max(0, event.secondsLeft(player) * 1000 - DAY_MS));
  world.today();
  if (plays) play();
  world.clock.leap(event.secondsLeft(player) * 1000 - LAST_MINUTES_MS);

  // From here on all draws bring the same, whether the player makes them or a letter does.
  server.roll = 0.5;
  record.props = {};
  for (let i = 0; claims && i < CLAIMS; i++) {
    ask();
    for (const id of Object.keys(record.props).map(Number)) if (!isLasting(id)) record.props[id] = 0;
  }
  world.clock.leap(LAST_MINUTES_MS + 1000);
  world.today();
  return [score(wallet.score), ...wallet.props, ...record.mails.flatMap(({ awards }) => awards)];
}

/** What a player gets only if he claims it. */
function lossOf(key: string, seed: number, plays: boolean): Award[] {
  const left = endOf(key, seed, { plays, claims: false }).map(({ id, count }) => ({ id, count: -count }));
  return merged([...endOf(key, seed, { plays, claims: true }), ...left]);
}

test.each(SEEDS)('what a player hasn’t claimed as an event ends comes by mail, seed %i', { timeout: 300_000 }, seed => {
  const slips = [];
  for (const key of shareOf(oneIn(6, events), String)) {
    const loss = lossOf(key, seed, true);
    // Gifts for a visit, such as a day's sign-in, are gone with their day.
    const isLoss = worthOfAll(loss) > TRIFLE && worthOfAll(loss) - worthOfAll(lossOf(key, seed, false)) > TRIFLE;
    if (isLoss) slips.push(`${key}: ${loss.filter(it => worthOf(it) > 0).map(awardName)}`);
  }
  expect(slips).toEqual([]);
});

const TURNS = 400;

/** These props buy no awards, but strength, time, a new try, a place in a ranking, or a chance that may fail. */
const SERVICES = (
  '点券 重置卡 骰子 月宫神罩 天山金笋 祝福花灯 换福符 时光沙漏 金牌球探卡 球探卡 斗魂 ' +
  '破阵令 仙灵玉 招贤榜 挑战令 锤子 投壶箭 疾风帆 试炼积分 九转金丹 招贤令 赛季密令'
).split(' ');

/** Joins with the same player each time, who can pay for every play. */
function joinRichly(key: string, seed: number) {
  const joined = join(key, seed, {});
  joined.player.wallet.give(...CATALOGUE.map(({ id }) => ({ id, count: 100 })));
  return joined;
}

const soldWorth = (awards: readonly Award[]) =>
  awards.reduce((sum, award) => sum + (worthOf(award) || ownBeansOf([award]) / 2), 0);

/** What a player has before an event's end and after it, if he has asked so many questions there. */
function worthAfter(key: string, seed: number, questions: number) {
  const { server, world, player, ask } = joinRichly(key, seed);
  for (let i = 0; i < questions; i++) ask();
  const { wallet, record } = player;
  const worth = () =>
    soldWorth([score(wallet.score), ...wallet.props, ...record.mails.flatMap(({ awards }) => awards)]);
  const before = worth();
  server.roll = 0.5;
  // The player may have ended the event himself, as by taking a brief offer.
  world.clock.leap(world.calendar.occasions.find(it => it.key === key)!.secondsLeft(player) * 1000);
  world.today();
  const rankPrizes = record.mails.flatMap(({ title, awards }) => (title.includes('排行') ? awards : []));
  return { before, after: worth(), forRanks: soldWorth(rankPrizes) };
}

/** The props for which a player has got nothing at once, and gets nothing when the event ends. */
function lostStakes(key: string, seed: number): string[] {
  const { player, ask } = joinRichly(key, seed);
  const { props } = player.record;
  const stakes = new Map<string, { asked: number; price: number }>();
  for (let asked = 1; asked <= TURNS; asked++) {
    const before = { ...props };
    ask();
    const changes = Object.keys(props).map(id => ({
      id: Number(id),
      count: props[Number(id)] - (before[Number(id)] ?? 0),
    }));
    const names = changes.flatMap(({ id, count }) => (count < 0 ? propNameOf(id) : []));
    const isStake = names.length > 0 && changes.every(({ count }) => count <= 0);
    if (!isStake || stakes.has(names.join()) || names.some(name => SERVICES.includes(name))) continue;
    stakes.set(names.join(), { asked, price: -soldWorth(changes) });
  }
  return [...stakes].flatMap(([names, { asked, price }]) => {
    const payment = worthAfter(key, seed, asked).after - (worthAfter(key, seed, asked - 1).after - price);
    return payment > 0 ? [] : `${key}: ${names}`;
  });
}

test.each(SEEDS)('a turn that gives nothing is paid for when its event ends, seed %i', { timeout: 300_000 }, seed => {
  expect(shareOf(oneIn(6, events), String).flatMap(key => lostStakes(key, seed))).toEqual([]);
});

const ROUNDS = 12;
const TURNS_A_ROUND = 40;
/** So much may be won by a lucky find. */
const GREAT_PRIZE = 40_000;
/** Many turns at once may bring so many times what they cost or win. */
const FAIR_MULTIPLE = 8;

function hasEnd(key: string): boolean {
  const { world, player } = join(key, 1);
  return Number.isFinite(world.calendar.occasions.find(it => it.key === key)!.runOf(player)?.days);
}

/**
 * The turns that alone bring a great prize at the event's end. Without that one turn, all others bring next to nothing.
 */
function decisiveTurns(key: string, seed: number): string[] {
  const known: Record<number, ReturnType<typeof worthAfter>> = {};
  const at = (turns: number) => (known[turns] ??= worthAfter(key, seed, turns));
  const owed = (turns: number) => at(turns).after - at(turns).before - at(turns).forRanks;
  const rise = (from: number, to: number) => owed(to) - owed(from);
  return Array.from({ length: ROUNDS }, (_, round) => round * TURNS_A_ROUND).flatMap(start => {
    let [from, to] = [start, start + TURNS_A_ROUND];
    while (to - from > 1 && rise(from, to) > GREAT_PRIZE) {
      const middle = Math.floor((from + to) / 2);
      [from, to] = rise(from, middle) > rise(middle, to) ? [from, middle] : [middle, to];
    }
    const least = Math.max(GREAT_PRIZE, FAIR_MULTIPLE * Math.abs(at(to).before - at(from).before));
    return to - from === 1 && rise(from, to) > least ? `${key}: ${rise(from, to)} for turn ${to}` : [];
  });
}

test.each(SEEDS)('one turn short of a prize, the others are paid for, seed %i', { timeout: 600_000 }, seed => {
  expect(
    shareOf(oneIn(12, EVENTS), String)
      .filter(hasEnd)
      .flatMap(key => decisiveTurns(key, seed)),
  ).toEqual([]);
});

const TRADES = 300;
const HELD = 1000;

interface Trade {
  question: Question;
  taken: readonly Award[];
  sold: number;
  paid: number;
}

const sellPrice = (awards: readonly Award[]) =>
  awards.reduce((sum, { id, count }) => sum + count * (propRecordOf(id)?.sellprice ?? 0), 0);

/** The props of an event that its commands take, by their names, with what they sell for and what is given for them. */
function tradesIn(key: string, seed: number): Map<string, Trade> {
  const { server, player, ask } = join(key, seed);
  const { props } = player.record;
  const ids = [PropId.SCORE, ...CATALOGUE.map(({ id }) => id)];
  const trades = new Map<string, Trade>();
  // No draw may bring the rarest prize.
  server.roll = 0.5;
  for (let i = 0; i < TRADES; i++) {
    for (const id of ids) props[id] = HELD;
    props[PropId.SCORE] = 1000 * HELD;
    const before = { ...props };
    const question = ask();
    const changes = ids.map(id => ({ id, count: props[id] - before[id] })).filter(({ count }) => count !== 0);
    const taken = changes.flatMap(({ id, count }) =>
      count < 0 && !isLasting(id) && propRecordOf(id)?.sell ? { id, count: -count } : [],
    );
    if (taken.length === 0) continue;
    const names = taken.map(({ id }) => propNameOf(id)).join();
    const { sold, paid } = trades.get(names) ?? { sold: 0, paid: 0 };
    trades.set(names, { question, taken, sold: sold + sellPrice(taken), paid: paid + worthOfAll(changes) });
  }
  return trades;
}

const TURNS_IN_A_ROW = 40;

/** What a player has after an event that he began like this. He has none of the spent props left by then. */
function worthOfBeginning(key: string, seed: number, spent: readonly Award[], begin: (peer: ScriptedPeer) => void) {
  const { server, world, peer, player } = join(key, seed, {});
  const { wallet, record } = player;
  wallet.give(score(1000 * 1000 * HELD), ...CATALOGUE.map(({ id }) => ({ id, count: 100 * HELD })));
  begin(peer);
  for (const { id } of spent) record.props[id] = 0;
  server.roll = 0.5;
  world.clock.leap(world.calendar.occasions.find(it => it.key === key)!.secondsLeft(player) * 1000);
  world.today();
  const owned = [score(wallet.score), ...wallet.props, ...record.mails.flatMap(({ awards }) => awards)];
  return worthOfAll(owned) + ownBeansOf(owned);
}

/** Whether a player who asks this again and again has less by the end of the event than one who sells the props. */
function isBetterSold(key: string, seed: number, { question, taken }: Trade): boolean {
  let price = 0;
  const played = worthOfBeginning(key, seed, taken, peer => {
    const { props } = peer.player.record;
    const before = { ...props };
    for (let i = 0; i < TURNS_IN_A_ROW; i++) question.put(peer);
    price = sellPrice(taken.map(({ id }) => ({ id, count: Math.max(0, before[id] - props[id]) })));
  });
  const sold = worthOfBeginning(key, seed, taken, ({ player }) => player.wallet.give(score(price)));
  return played < sold;
}

/**
 * The least share of what a play pays for its props that they must sell for. It is low: some plays pay much at first.
 */
const LEAST_SHARE = 0.1;
/** These props buy strength or safety, which no beans measure, or a turn that skill or luck decides. */
const UNMEASURED = '月宫神罩 球探卡 金牌球探卡 九转金丹 蛋糕券 破阵令 招贤榜'.split(' ');

function unfairPricesIn(key: string, seed: number): string[] {
  return [...tradesIn(key, seed)].flatMap(([names, trade]) => {
    const { sold, paid } = trade;
    if (sold < LEAST_SHARE * paid) return `${key}: ${names} for ${sold}, not ${paid}`;
    const isDear = sold > paid && !UNMEASURED.includes(names) && isBetterSold(key, seed, trade);
    return isDear ? `${key}: ${names} had better be sold than used` : [];
  });
}

test.each(SEEDS)('what is left of an event’s props sells for a fair price, seed %i', { timeout: 300_000 }, seed => {
  expect(shareOf(oneIn(6, events), String).flatMap(key => unfairPricesIn(key, seed))).toEqual([]);
});
