/*
 * Checks the economy of three games by expected value instead of by luck: the two prize rings are
 * computed from their weights, and the fish race is played out on a test server. Each payback must
 * stay below 1, so that playing costs beans on average, yet close enough to it to be worth a try.
 */
import { RANK_PRIZES } from '@game/common/data/dragonTreasure';
import { RACE_ODDS } from '@game/common/data/fishRace';
import { range } from '@game/common/range';
import { expect, it } from 'vitest';
import type { Chance } from '../../families/chances';
import { beansOf } from '../../families/goods';
import { RING, TICKET_PRICE } from './bulletGo';
import { TestServer } from '../../testing/TestServer';
import { BEST_RIVAL, CARD_PRICE, DOUBLE_RING, LEVELS } from './dragonTreasure';
import { FIRST_JACKPOT } from './fishRace';
import { FISH } from './smallGames/Race';
import { CURRENCIES, RaceCourse } from './smallGames/RaceCourse';

/** What a draw pays on average, in beans. */
const prizeOf = (ring: readonly Chance[]) =>
  ring.reduce((sum, prize) => sum + prize.weight * beansOf([prize]), 0) /
  ring.reduce((sum, { weight }) => sum + weight, 0);

// One treasure ring in ten pays double, so prizes average 1.1 times their listed worth. Dividing
// the price by 1.1 has the same effect: a draw for one card counts as 2000 / 1.1, about 1818
// beans.
it.each([
  { name: 'the ring of missiles', prizes: RING, price: TICKET_PRICE },
  ...LEVELS.map(({ name, prizes, cardCount }) => ({
    name,
    prizes,
    price: (cardCount * CARD_PRICE) / (1 + 1 / DOUBLE_RING),
  })),
])('$name pays back a little less than a draw costs', ({ prizes, price }) => {
  const payback = prizeOf(prizes) / price;
  expect(payback).toBeGreaterThan(0.85);
  expect(payback).toBeLessThan(0.97);
});

it('the day’s first place in the dragon treasure wins no more than its draws lose', () => {
  // Takes the level that loses least per card, the cheapest way to climb the ranking. If a card
  // lost 100 beans there, 32,000 cards would lose 3.2 million, and the first prize must stay below
  // that.
  const lostPerCard = Math.min(
    ...LEVELS.map(({ prizes, cardCount }) => CARD_PRICE - (prizeOf(prizes) * (1 + 1 / DOUBLE_RING)) / cardCount),
  );
  expect(RANK_PRIZES[0][1]).toBeLessThan(lostPerCard * BEST_RIVAL);
});

it('a bet pays back less than it costs, also for those who bet in the most generous jackpot races only', () => {
  const server = new TestServer();
  const { world } = server.game;
  const parlour = world.parlours.open({ serverId: 299, name: '赛场', sitDown() {} });
  parlour.sitDown(server.guest().player);
  const annals = { jackpot: FIRST_JACKPOT, winners: [] };
  const course = new RaceCourse(
    world,
    parlour,
    () => annals,
    () => ({ list: [] }),
  );
  const paybacks = range(1, 1500).flatMap(() => {
    const { bets, pool } = course.join();
    server.clock.advance(60_000);
    // Keeps the generous races alone. If none came up, the mean would be 0 / 0, and NaN fails both
    // expectations.
    if (pool.awardRate < 4) return [];
    const stakesOn = (fish: number) =>
      beansOf(
        bets.filter(bet => bet.fish === fish).map(({ kind, amount }) => ({ id: CURRENCIES[kind], count: amount })),
      );
    // Each fish counts equally, whatever was staked on it. A pool of 4000 over stakes of 2000 adds
    // 2 to the fixed odds.
    return FISH.map(fish => (RACE_ODDS + pool.awardScore / stakesOn(fish)) / FISH.length);
  });
  const payback = paybacks.reduce((sum, each) => sum + each, 0) / paybacks.length;
  expect(payback).toBeGreaterThan(0.95);
  expect(payback).toBeLessThan(1);
});
