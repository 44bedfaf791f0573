/*
 * Checks how two lists of slow runners share the frames, by noting when each runner is called and
 * for how much time.
 */
import { step } from '@game/engine/testing';
import { expect, it } from 'vitest';
import { clock } from './clock';
import { phases } from './frame';

/** The frames in which it was called, with the milliseconds that each call counted for. */
function follow(phase: 'update' | 'animations'): [frame: number, ms: number][] {
  const calls: [number, number][] = [];
  // `push` answers the new length, so the fourth call returns false and the runner leaves its
  // list.
  phases[phase].add({ tick: dt => calls.push([clock.frame, Math.round(dt * 1000)]) < 4 }, true);
  return calls;
}

it('calls what is slow in every second frame, by turns, and in each where few are drawn', async () => {
  await step(20, 10);
  const [looks, loops] = [follow('update'), follow('animations')];
  await step(40, 10);
  const frames = [...looks, ...loops].map(([frame]) => frame).sort((a, b) => a - b);
  expect(frames).toEqual([0, 1, 2, 3].map(after => frames[0] + after));
  expect(looks.concat(loops).map(([, ms]) => ms)).toEqual([20, 20, 20, 20]);
  // A frame of 40 ms is longer than the longest rest of 20 ms, so the parity of the frame no
  // longer matters.
  await step(80, 40);
  expect(
    looks
      .slice(2)
      .concat(loops.slice(2))
      .map(([, ms]) => ms > 30),
  ).toEqual([true, true, true, true]);
});
