import { TestServer } from '@game/server/testing/TestServer';
import { describe, expect, test } from 'vitest';
import { shareOf } from '../share';
import { startGame } from '../harness';
import { expectSettled } from '../harness/expectSettled';
import { LARGE_BEANS } from '../harness/largeBeans';
import { loadSlowly } from '../harness/loadSlowly';
import { writeWildly } from '../harness/wildNames';
import { leftovers } from './leftovers';
import { Monkey } from './Monkey';
import { oneIn, SEEDS } from './seeds';
import { HALL, makeFor, playerOf, proveThatItPlays } from './ways';

const BOUT_MS = 30_000;
/** Half of the scenarios show their beans multiplied, and the others' files come late; odd and even seeds change places. */
const CONFIGS = [{}, LARGE_BEANS];
const LOADS_MS = [900, 0];

const scenarios = oneIn(
  3,
  new TestServer().game.world.scenarios.declared.pairs.map(([name, scenario], index) => ({ name, scenario, index })),
);

/** What the first scenario left. None may leave more. */
let usual: object | undefined;

describe.each(SEEDS)('a bout of hard use ends in a sound game, seed %i', seed => {
  test.each(shareOf(scenarios, ({ name }) => name))('$name', { timeout: 120_000 }, async ({ scenario, index }) => {
    const { activities, config } = scenario;
    const game = await startGame({
      seed,
      scenario: {
        ...scenario,
        config: { ...config, ...CONFIGS[(index + seed) % CONFIGS.length] },
      },
      robots: true,
      director: true,
    });
    writeWildly(game);
    loadSlowly(LOADS_MS[(index + seed) % LOADS_MS.length]);
    await game.login();
    await game.goTo(HALL);

    await new Monkey(game, activities === 'calendar' ? [] : activities).play(BOUT_MS);
    await proveThatItPlays(game);
    await makeFor(game, HALL);
    await expectSettled(game, playerOf(game));

    // Among the free timers are the server's, which differ from one world to the next.
    const { freeTimers: _, ...left } = await leftovers(game);
    expect(left).toEqual((usual ??= left));
  });
});
