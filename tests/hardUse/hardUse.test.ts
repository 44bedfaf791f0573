import { PropFrameNoolPoolUtil } from '@game/client/handle/layerScript/bag/PropFrameNoolPoolUtil';
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { GameUtil } from '@game/client/util/GameUtil';
import { assets } from '@game/engine';
import { census } from '@game/engine/testing';
import { expect, test } from 'vitest';
import { type Game, startGame } from '../harness';
import { pass } from './hand';
import { Monkey } from './Monkey';
import { SEEDS } from './seeds';
import { HALL, makeFor, playerOf, proveThatItPlays, RECOVERY_MS } from './ways';

const QUARTERS = 4;
/** With the pause and the proof that follow each, five of them make a quarter of an hour. */
const BOUT_MS = 140_000;
const BOUTS = 5;

/** What lives on when the scenes have gone. */
async function leftovers(game: Game) {
  game.emptyScene(HALL);
  // These pools last the whole run, and grow to the longest list that has been shown.
  PropFrameNoolPoolUtil.destroy();
  await pass(RECOVERY_MS);
  // The company's nobles come online at any time, and their banner passes over every scene.
  await game.until(() => !game.find('game_notify_view'), RECOVERY_MS);
  await game.quiet();
  const counts = {
    ...census(),
    commandListeners: HandleMsgPack.getHandleMsgPack().listenerCount,
    // What is held for the whole run grows with what has been seen, but nothing is held more often than at first.
    references: Math.max(...assets.cached.map(({ refCount }) => refCount)),
  };
  await game.goTo(HALL);
  return counts;
}

test.each(SEEDS)('an hour of hard use ends in a sound game, seed %i', { timeout: 600_000 }, async seed => {
  const game = await startGame({ seed, robots: true, director: true });
  const monkey = new Monkey(game);
  await game.boot();
  const counts: object[] = [];

  for (let quarter = 0; quarter < QUARTERS; quarter++) {
    for (let bout = 0; bout < BOUTS; bout++) {
      await monkey.play(BOUT_MS);
      await proveThatItPlays(game);
    }
    await makeFor(game, HALL);
    await game.quiet();
    expect(GameUtil.userInfo.serverScore, 'the score in the hall').toBe(playerOf(game)?.wallet.score);
    counts.push(await leftovers(game));
  }
  expect(counts).toEqual(counts.map(() => counts[0]));
});
