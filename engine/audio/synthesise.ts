import { ECHO_REPEATS, type Note, type Overtone, type Score } from './Score';

export const SAMPLE_RATE = 32_000;

const HIGHEST_HZ = SAMPLE_RATE * 0.45;
const SINE_STEPS = 8192;
const SINE = Float32Array.from({ length: SINE_STEPS }, (_, step) => Math.sin((2 * Math.PI * step) / SINE_STEPS));

const sine = (turns: number) => SINE[(turns * SINE_STEPS) & (SINE_STEPS - 1)];
const samplesIn = (seconds: number) => Math.round(seconds * SAMPLE_RATE);
const decayPerSample = (perSecond: number) => Math.exp(-perSecond / SAMPLE_RATE);

/** The mono samples of a score: the same on every run and every machine. */
export function synthesise(score: Score): Float32Array<ArrayBuffer> {
  const mix = new Float32Array(samplesIn(score.seconds));
  for (const note of score.notes) addWrapped(mix, play(note), samplesIn(note.at), note.gain);
  if (score.echo) addEcho(mix, score.echo);
  normalise(mix, score.peak);
  return mix;
}

function play(note: Note): Float32Array {
  const { overtones = [], noise } = note.instrument;
  const pitch = pitchCurve(note);
  const samples = new Float32Array(pitch.length);
  const highest = Math.max(note.hz, note.toHz ?? 0);
  for (const overtone of overtones) if (overtone[0] * highest < HIGHEST_HZ) addOvertone(samples, pitch, overtone);
  if (noise) addNoise(samples, pitch, noise);
  shape(samples, note.instrument);
  return samples;
}

/** The pitch at each sample, in turns per sample. */
function pitchCurve({ hz, toHz = hz, seconds, instrument: { vibrato } }: Note): Float32Array {
  const curve = new Float32Array(samplesIn(seconds));
  const glide = (toHz / hz) ** (1 / curve.length);
  const [wobble, depth] = vibrato ? [vibrato.hz / SAMPLE_RATE, vibrato.depth] : [0, 0];
  for (let i = 0, pitch = hz / SAMPLE_RATE; i < curve.length; i++, pitch *= glide) {
    curve[i] = pitch * (1 + depth * sine(i * wobble));
  }
  return curve;
}

function addOvertone(samples: Float32Array, pitch: Float32Array, [ratio, gain, decay]: Overtone): void {
  const fade = decayPerSample(decay);
  for (let i = 0, turns = 0, level = gain; i < samples.length && level > 1e-4; i++, level *= fade) {
    samples[i] += level * sine(turns);
    turns += pitch[i] * ratio;
  }
}

/** White noise through a state-variable band filter that follows the pitch. */
function addNoise(samples: Float32Array, pitch: Float32Array, noise: NonNullable<Note['instrument']['noise']>): void {
  const fade = decayPerSample(noise.decay);
  let [seed, low, band] = [samples.length, 0, 0];
  for (let i = 0, level = noise.gain; i < samples.length; i++, level *= fade) {
    seed = (Math.imul(seed, 1664525) + 1013904223) | 0;
    const tuning = Math.min(2 * Math.PI * pitch[i], 0.9);
    low += tuning * band;
    band += tuning * (seed / 2 ** 31 - low - noise.width * band);
    // A low or narrow band lets less through; this keeps all of them about equally loud.
    samples[i] += level * band * Math.sqrt(noise.width / tuning);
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
  for (let i = 0; i < samples.length; i++) mix[(start + i) % mix.length] += samples[i] * gain;
}

function addEcho(mix: Float32Array, echo: NonNullable<Score['echo']>): void {
  const dry = mix.slice();
  for (let n = 1; n <= ECHO_REPEATS; n++) addWrapped(mix, dry, samplesIn(echo.seconds * n), echo.gain ** n);
}

function normalise(mix: Float32Array, peak: number): void {
  let loudest = 0;
  for (const sample of mix) loudest = Math.max(loudest, Math.abs(sample));
  if (loudest === 0) return;
  for (let i = 0; i < mix.length; i++) mix[i] *= peak / loudest;
}
