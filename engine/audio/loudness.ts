/** Below this a phone's speaker falls off steeply. */
const SPEAKER_HZ = 450;
/** The span of one sound to the ear, in seconds. */
const MOMENT = 0.2;

type Biquad = readonly [b0: number, b1: number, b2: number, a1: number, a2: number];

function highPass(hz: number, rate: number): Biquad {
  const turn = (2 * Math.PI * hz) / rate;
  const [cos, alpha] = [Math.cos(turn), Math.sin(turn) / Math.SQRT2];
  const whole = 1 + alpha;
  return [(1 + cos) / 2 / whole, -(1 + cos) / whole, (1 + cos) / 2 / whole, (-2 * cos) / whole, (1 - alpha) / whole];
}

/** The ear hears what lies above 1.7 kHz by 4 dB louder (ITU-R BS.1770). */
function earShelf(rate: number): Biquad {
  const turn = (2 * Math.PI * 1682) / rate;
  const [cos, lift] = [Math.cos(turn), 10 ** (4 / 40)];
  const slope = Math.sqrt(2 * lift) * Math.sin(turn);
  const whole = lift + 1 - (lift - 1) * cos + slope;
  return [
    (lift * (lift + 1 + (lift - 1) * cos + slope)) / whole,
    (-2 * lift * (lift - 1 + (lift + 1) * cos)) / whole,
    (lift * (lift + 1 + (lift - 1) * cos - slope)) / whole,
    (2 * (lift - 1 - (lift + 1) * cos)) / whole,
    (lift + 1 - (lift - 1) * cos - slope) / whole,
  ];
}

/** Filters the samples in their place, since a tune has millions. */
function filter(samples: Float32Array, [b0, b1, b2, a1, a2]: Biquad): Float32Array {
  for (let i = 0, s1 = 0, s2 = 0; i < samples.length; i++) {
    const sample = samples[i];
    const out = b0 * sample + s1;
    s1 = b1 * sample - a1 * out + s2;
    s2 = b2 * sample - a2 * out;
    samples[i] = out;
  }
  return samples;
}

/** What a phone's speaker makes of a sound. */
export const onAPhone = (samples: Float32Array, rate: number): Float32Array =>
  filter(samples.slice(), highPass(SPEAKER_HZ, rate));

const decibels = (power: number) => 10 * Math.log10(power) - 0.691;

/** The mean loudness on a phone, in LUFS. */
export function loudnessOf(samples: Float32Array, rate: number): number {
  const heard = filter(onAPhone(samples, rate), earShelf(rate));
  let power = 0;
  for (const sample of heard) power += sample * sample;
  return decibels(power / heard.length);
}

/** The loudness of the loudest moment on a phone, in LUFS. A shorter sound counts as if silence followed it. */
export function loudestMoment(samples: Float32Array, rate: number): number {
  const heard = filter(onAPhone(samples, rate), earShelf(rate));
  const span = Math.round(MOMENT * rate);
  let [power, most] = [0, 0];
  for (let i = 0; i < heard.length; i++) {
    power += heard[i] ** 2 - (i < span ? 0 : heard[i - span] ** 2);
    most = Math.max(most, power);
  }
  return decibels(most / span);
}
