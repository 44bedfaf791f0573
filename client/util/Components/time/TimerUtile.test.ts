/*
 * Hides the page for a minute, longer than the count of 30, with and without `waitsForPlayer`.
 */
import { appState, Node, scenes } from '@game/engine';
import { startGame } from '@game/tests/harness';
import { expect, it } from 'vitest';
import { TimerUtile } from './TimerUtile';

it('shows its end to a player who comes back after it', async () => {
  const game = await startGame();
  await game.login();
  const timer = scenes.canvas!.addChild(new Node('timer')).addComponent(TimerUtile);
  const seen: (number | string)[] = [];
  timer.secondCallBack = left => seen.push(left);
  timer.timeOverCallBack = () => seen.push('over');
  timer.startTimerAndRunCall(30);
  appState.hidden = true;
  await game.step(60_000, 1000);
  appState.hidden = false;
  await game.step(200);
  // The first glance after the return finds 60 seconds passed, and 30 - 60 is held at 0.
  expect(seen).toEqual([30, 0, 'over']);
});

it('rests for a player who looks away from a play of his own', async () => {
  const game = await startGame();
  await game.login();
  const timer = scenes.canvas!.addChild(new Node('timer')).addComponent(TimerUtile);
  timer.waitsForPlayer = true;
  timer.startTimer(30);
  await game.step(10_500);
  appState.hidden = true;
  await game.step(60_000, 1000);
  appState.hidden = false;
  await game.step(9500);
  // Ten seconds count before the page is hidden and nine after it: 30 - 10 - 9. `goOn` begins a
  // fresh second, so the two halves don't add up to one.
  expect(timer.leftTime).toBe(11);
});
