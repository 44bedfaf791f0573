/*
 * Checks that neither a NaN delay nor wall time that jumps back stalls the free timers.
 */
import { clock } from '@game/engine';
import { step } from '@game/engine/testing';
import { expect, it, onTestFinished, vi } from 'vitest';

it('lets no timer with a senseless delay hold up the others', async () => {
  const [senseless, sound] = [vi.fn(), vi.fn()];
  clock.setTimeout(sound, 50);
  clock.setTimeout(senseless, NaN);
  await step(100);
  expect([senseless.mock.calls.length, sound.mock.calls.length]).toEqual([1, 1]);
});

it('goes on when the device’s clock is set back', () => {
  const { source } = clock;
  onTestFinished(() => void (clock.source = source));
  let now = clock.now();
  clock.source = { now: () => now, wakeAt() {} };
  clock.setTimeout(() => {}, 1000);
  const before = clock.elapsed();

  // An hour back: `elapsed` adds the 3,600,000 ms to its set-back sum and so stands still, which
  // leaves the timer due at `before` + 1000.
  now -= 3_600_000;
  expect(clock.runDueTimer()).toBe(false);
  now += 1000;
  expect([clock.runDueTimer(), clock.elapsed() - before]).toEqual([true, 1000]);
});
