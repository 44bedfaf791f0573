/*
 * Plays one session from login to the hall and back to the login scene, and checks that the state
 * object outlives the first change and is reset by the second. lastTab goes too, since the initial
 * value lacks it.
 */
import { startGame } from '@game/tests/harness';
import { expect, it } from 'vitest';
import { ConstantVals } from './ConstantVals';
import { sessionState } from './sessionState';

const state = sessionState((): { seen: number[]; lastTab?: number } => ({ seen: [] }));

it('lasts from scene to scene, and is as new for the next player', async () => {
  const game = await startGame();
  await game.login();
  state.seen.push(7);
  state.lastTab = 2;
  await game.goTo(ConstantVals.HALLSCENENAME);
  expect(state).toEqual({ seen: [7], lastTab: 2 });
  await game.goTo(ConstantVals.LONGINSCENENAME);
  expect(state).toEqual({ seen: [] });
});
