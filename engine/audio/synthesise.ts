import { loudestMoment, loudnessOf } from './loudness';
import { type Note, type Overtone, SAMPLE_RATE, type Score } from './Score';

const HIGHEST_HZ = SAMPLE_RATE * 0.45;
const SINE_STEPS = 8192;
const LAST_STEP = SINE_STEPS - 1;
const SINE = Float32Array.from({ length: SINE_STEPS }, (_, step) => Math.sin((2 * Math.PI * step) / SINE_STEPS));
/** An overtone that has died away this far is over. */
const QUIETEST = 3e-4;
/** Peaks above this are bent over rather than cut. */
const KNEE = 0.6;

const samplesIn = (seconds: number) => Math.round(seconds * SAMPLE_RATE);
const decayPerSample = (perSecond: number) => Math.exp(-perSecond / SAMPLE_RATE);

/** The mono samples of a score: the same on every run and every machine. */
export function synthesise(score: Score): Float32Array<ArrayBuffer> {
  const mix = new Float32Array(samplesIn(score.seconds));
  for (const equal of groupEqual(score.notes)) {
    const samples = play(equal[0]);
    for (const { at, gain } of equal) addWrapped(mix, samples, samplesIn(at), gain);
  }
  level(mix, score);
  return mix;
}

/** Notes that sound the same, which a tune has by the dozen, are computed once. No two bursts of noise are the same. */
function groupEqual(notes: readonly Note[]): Iterable<Note[]> {
  const instruments = [...new Set(notes.map(note => note.instrument))];
  const groups = new Map<string, Note[]>();
  for (const note of notes) {
    const { instrument, hz, toHz, seconds, at } = note;
    const key = [instruments.indexOf(instrument), hz, toHz, seconds, instrument.noise && at].join();
    const group = groups.get(key);
    if (group) group.push(note);
    else groups.set(key, [note]);
  }
  return groups.values();
}

function play(note: Note): Float32Array {
  const { overtones = [], noise } = note.instrument;
  const pitch = pitchCurve(note);
  const samples = new Float32Array(pitch.length);
  const highest = Math.max(note.hz, note.toHz ?? 0);
  for (const overtone of overtones) if (overtone[0] * highest < HIGHEST_HZ) addOvertone(samples, pitch, overtone);
  if (noise) addNoise(samples, pitch, noise, samplesIn(note.at + 1) ^ samplesIn(note.hz));
  shape(samples, note.instrument);
  return samples;
}

/** The pitch at each sample, in turns per sample. */
function pitchCurve({ hz, toHz = hz, seconds, instrument: { vibrato } }: Note): Float32Array {
  const curve = new Float32Array(samplesIn(seconds));
  const glide = (toHz / hz) ** (1 / curve.length);
  if (glide === 1) curve.fill(hz / SAMPLE_RATE);
  else for (let i = 0, pitch = hz / SAMPLE_RATE; i < curve.length; i++, pitch *= glide) curve[i] = pitch;
  if (vibrato) {
    const wobble = (vibrato.hz / SAMPLE_RATE) * SINE_STEPS;
    for (let i = 0; i < curve.length; i++) curve[i] *= 1 + vibrato.depth * SINE[(i * wobble) & LAST_STEP];
  }
  return curve;
}

function addOvertone(samples: Float32Array, pitch: Float32Array, [ratio, gain, decay]: Overtone): void {
  const fade = decayPerSample(decay);
  const steps = ratio * SINE_STEPS;
  for (let i = 0, place = 0, level = gain; i < samples.length && level > QUIETEST; i++, level *= fade) {
    samples[i] += level * SINE[place & LAST_STEP];
    place += pitch[i] * steps;
  }
}

/** White noise through a state-variable band filter that follows the pitch. */
function addNoise(
  samples: Float32Array,
  pitch: Float32Array,
  { gain, decay, width, ratio = 1 }: NonNullable<Note['instrument']['noise']>,
  seed: number,
): void {
  const fade = decayPerSample(decay);
  let [low, band, tuning, strength] = [0, 0, 0, 0];
  for (let i = 0, level = gain; i < samples.length; i++, level *= fade) {
    if (i % 32 === 0) {
      tuning = Math.tan(Math.PI * Math.min(pitch[i] * ratio, 0.45));
      // A low or narrow band lets less through; this keeps all of them about equally loud.
      strength = Math.sqrt(width / (2 * tuning));
    }
    seed = (Math.imul(seed, 1664525) + 1013904223) | 0;
    const rest = seed / 2 ** 31 - low;
    const through = (band + tuning * rest) / (1 + tuning * (tuning + width));
    low += 2 * tuning * through;
    band = 2 * through - band;
    samples[i] += level * strength * through;
  }
}

/** Swells from silence and fades to silence: a sudden edge would click. */
function shape(samples: Float32Array, { attack, release }: Note['instrument']): void {
  const last = samples.length - 1;
  const [swell, fade] = [attack, release].map(seconds => Math.min(samplesIn(seconds), last >> 1));
  for (let i = 0; i < swell; i++) samples[i] *= i / swell;
  for (let i = 0; i < fade; i++) samples[last - i] *= i / fade;
}

function addWrapped(mix: Float32Array, samples: Float32Array, start: number, gain: number): void {
  for (let i = 0, to = start % mix.length; i < samples.length; i++) {
    mix[to] += samples[i] * gain;
    if (++to === mix.length) to = 0;
  }
}

/** Levelled by ear: a deep sound and a high one with equal peaks are worlds apart on a phone. */
function level(mix: Float32Array, { loudness, loops }: Score): void {
  const gain = 10 ** ((loudness - (loops ? loudnessOf : loudestMoment)(mix, SAMPLE_RATE)) / 20);
  if (!Number.isFinite(gain)) return;
  for (let i = 0; i < mix.length; i++) mix[i] = soften(mix[i] * gain);
}

function soften(sample: number): number {
  const over = Math.abs(sample) - KNEE;
  return over <= 0 ? sample : Math.sign(sample) * (KNEE + (1 - KNEE) * Math.tanh(over / (1 - KNEE)));
}
