import { GameUtil } from '@game/client/util/GameUtil';
import { expect, test } from 'vitest';
import { startGame } from '../harness';
import { leftovers } from './leftovers';
import { Monkey } from './Monkey';
import { SEEDS } from './seeds';
import { HALL, makeFor, playerOf, proveThatItPlays } from './ways';

const QUARTERS = 4;
/** With the pause and the proof that follow each, five of them make a quarter of an hour. */
const BOUT_MS = 140_000;
const BOUTS = 5;
/** The stand-in server plans some things for one moment, such as a match. */
const MOST_PLANS = 5;

test.each(SEEDS)('an hour of hard use ends in a sound game, seed %i', { timeout: 600_000 }, async seed => {
  const game = await startGame({ seed, robots: true, director: true });
  const monkey = new Monkey(game);
  await game.boot();
  const counts: object[] = [];
  const timers: number[] = [];

  for (let quarter = 0; quarter < QUARTERS; quarter++) {
    for (let bout = 0; bout < BOUTS; bout++) {
      await monkey.play(BOUT_MS);
      await proveThatItPlays(game);
    }
    await makeFor(game, HALL);
    await game.quiet();
    expect(GameUtil.userInfo.serverScore, 'the score in the hall').toBe(playerOf(game)?.wallet.score);
    const { freeTimers, ...left } = await leftovers(game);
    counts.push(left);
    timers.push(freeTimers);
    await game.goTo(HALL);
  }
  expect(counts).toEqual(counts.map(() => counts[0]));
  expect(Math.max(...timers) - timers[0], 'more timers than at first').toBeLessThan(MOST_PLANS);
});
