import { registerContent } from '@game/app/registerContent';
import { assets, AudioClip } from '@game/engine';
import { SAMPLE_RATE, synthesise } from '@game/engine/audio/synthesise';
import { expect, test } from 'vitest';
import { flute } from '@game/assets/sound/instruments';
import { phrase } from '@game/assets/sound/notation';

registerContent();

const loudnessOf = (samples: Float32Array) =>
  Math.sqrt(samples.reduce((sum, sample) => sum + sample * sample, 0) / samples.length);

/** What a phone's speaker makes of a sound: it falls off steeply below 400 Hz. */
function onAPhone(samples: Float32Array): Float32Array {
  const tuning = (2 * Math.PI * 400) / SAMPLE_RATE;
  let [low, band] = [0, 0];
  return samples.map(sample => {
    low += tuning * band;
    const high = sample - low - Math.SQRT2 * band;
    band += tuning * high;
    return high;
  });
}

test.each(assets.list(AudioClip))(
  '%s is audible on a phone, has headroom and no click where it starts or loops',
  async path => {
    const samples = synthesise((await assets.load(path, AudioClip))!.score);
    const peak = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
    expect(peak).toBeLessThan(0.6);
    expect(loudnessOf(samples)).toBeGreaterThan(0.01);
    expect(loudnessOf(onAPhone(samples)) / loudnessOf(samples)).toBeGreaterThan(0.5);
    expect(Math.abs(samples[0] - samples.at(-1)!)).toBeLessThan(0.03);
  },
);

test.each([
  ['6', 440],
  ["1'", 523],
  ['5,', 196],
])('the note %s sounds at %d Hz', (sign, hz) => {
  const samples = synthesise({ notes: phrase(flute, sign, { step: 1 }), seconds: 1, peak: 1 });
  const periods = samples.filter((sample, i) => sample > 0 && samples[i - 1] <= 0).length;
  expect(Math.abs((periods * SAMPLE_RATE) / samples.length - hz)).toBeLessThan(2);
});
