/*
 * Checks which sounds a full store gives up, with bare lengths in place of samples.
 */
import { expect, test } from 'vitest';
import { SampleStore } from './SampleStore';
import type { ScoreHead } from './Score';

const sound = (loops = false): ScoreHead => ({ seconds: 1, loudness: -20, loops });

test('makes room by the tune that was played longest ago, and keeps effects and the last tune', () => {
  const store = new SampleStore(100);
  const [click, hall, room, boss] = [sound(), sound(true), sound(true), sound(true)];
  const has = () => [click, hall, room, boss].map(score => Boolean(store.get(score)));
  store.set(click, { length: 10 });
  store.set(hall, { length: 40 });
  store.set(room, { length: 40 });
  store.get(hall);
  // Now 130 against 100: dropping room, the tune used longest ago, leaves 90.
  store.set(boss, { length: 40 });
  expect(has()).toEqual([true, true, false, true]);
  // Alone this exceeds 100, so both earlier tunes go, yet it stays.
  store.set(room, { length: 200 });
  expect(has()).toEqual([true, false, true, false]);
});
