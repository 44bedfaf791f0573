/*
 * Renders the scores to samples and measures them as numbers: peak, loudness and the share of
 * power within a band of frequencies. Each score is looked up by its path and synthesised anew for
 * each test that needs it, and those that loop must also pass as tunes. The last test plays single
 * notes on a bare instrument instead, to check the pitch alone.
 */
import { scores } from '@game/app/scores';
import { phrase } from '@game/assets/sound/notation';
import type { Instrument } from '@game/engine';
import { loudestMoment, loudnessOf, onAPhone } from '@game/engine/audio/loudness';
import { SAMPLE_RATE } from '@game/engine/audio/Score';
import { synthesise } from '@game/engine/audio/synthesise';
import { expect, test } from 'vitest';
import { shareBetween } from './sound/spectrum';

const PURE: Instrument = { overtones: [[1, 1, 0]], attack: 0.01, release: 0.01, vibrato: { hz: 1, depth: 0 } };

const samplesOf = (path: string) => synthesise(scores.get(path)!);
const effect = (name: string) => samplesOf(`sound/effect/${name}`);
const tunes = [...scores].flatMap(([path, { loops }]) => (loops ? [path] : []));

test.each([...scores.keys()])('%s is heard on a phone, has headroom and no click where it starts or ends', path => {
  const samples = samplesOf(path);
  const peak = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
  expect(peak).toBeLessThan(1);
  expect(loudestMoment(samples, SAMPLE_RATE)).toBeGreaterThan(-31);
  expect(Math.abs(samples[0] - samples.at(-1)!)).toBeLessThan(0.03);
});

test.each(tunes)('%s is a tune for a phone: no second falls silent, and a minute passes before it returns', path => {
  const samples = samplesOf(path);
  expect(scores.get(path)!.seconds).toBeGreaterThanOrEqual(60);
  // With 0 digits, the loudness may be less than 0.5 away from -25.
  expect(loudnessOf(samples, SAMPLE_RATE)).toBeCloseTo(-25, 0);
  for (let start = 0; start < samples.length; start += SAMPLE_RATE) {
    expect(loudnessOf(samples.subarray(start, start + SAMPLE_RATE), SAMPLE_RATE)).toBeGreaterThan(-34);
  }
  const heard = onAPhone(samples, SAMPLE_RATE);
  expect(shareBetween(heard, SAMPLE_RATE, 400, 1000)).toBeLessThan(0.6);
});

test('the larger the event, the louder', () => {
  const events = ['sendpao', 'button', 'girlhujiu', 'deadfishcoin', 'bom_b2', 'bom_b3'];
  const loudness = events.map(name => loudestMoment(effect(name), SAMPLE_RATE));
  // Equal neighbours pass too; only an event quieter than the one before it fails.
  expect(loudness).toEqual(loudness.toSorted((a, b) => a - b));
});

test('the shot is sharp: a third of it lies above 2 kHz', () => {
  expect(shareBetween(onAPhone(effect('sendpao'), SAMPLE_RATE), SAMPLE_RATE, 2000, SAMPLE_RATE / 2)).toBeCloseTo(
    1 / 3,
    1,
  );
});

test.each([
  ['6', 440],
  ["1'", 523],
  ['5,', 196],
])('the note %s sounds at %d Hz', (sign, hz) => {
  const samples = synthesise({ notes: phrase(PURE, sign, { step: 1 }), seconds: 1, loudness: -20 });
  // Each rise from zero or below counts as one period. The first sample has none before it, and
  // comparing undefined with 0 gives false, so it never counts.
  const periods = samples.filter((sample, i) => sample > 0 && samples[i - 1] <= 0).length;
  expect(Math.abs((periods * SAMPLE_RATE) / samples.length - hz)).toBeLessThan(2);
});
