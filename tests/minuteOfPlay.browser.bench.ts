/*
 * Mixes a minute of play without a loudspeaker and measures how loud its parts are and where its
 * energy lies. Lists of plays, each a second and a path, go through mix, which synthesises the
 * sounds, starts them on time in an offline context and gives one channel of samples. Music, shots
 * and events are mixed alone, to be judged by themselves, and once more together for the spectrum
 * and the peak.
 */
import { scores } from '@game/app/scores';
import { random } from '@game/engine';
import { loudestMoment, loudnessOf, onAPhone } from '@game/engine/audio/loudness';
import { SAMPLE_RATE } from '@game/engine/audio/Score';
import { synthesise } from '@game/engine/audio/synthesise';
import { Mixer } from '@game/engine/browser/Mixer';
import type { BrowserBenchmark, Finding } from './benchmark';
import { shareBetween } from './sound/spectrum';

const SECONDS = 60;
const RATE = 48_000;
/**
 * The same constant places the sound in EVENTS and cuts it out for measuring, so the two can't
 * drift apart.
 */
const BIG_WIN = { at: 38, seconds: 3.4 };

type Play = readonly [second: number, path: string];

const effect = (name: string, seconds: readonly number[]) =>
  seconds.map((second): Play => [second, `sound/effect/${name}`]);

/** What a minute of real play was heard to hold, and some larger events. */
const MUSIC: Play[] = [[0, 'sound/gamebg2']];
/**
 * Five shots a second make 300, at 0, 0.2, 0.4 and so on up to 59.8.
 */
const SHOTS = effect(
  'sendpao',
  Array.from({ length: SECONDS * 5 }, (_, shot) => shot / 5),
);
const EVENTS = [
  ...effect(
    'deadfishcoin',
    [1.5, 2.5, 3.9, 4.5, 7.4, 7.7, 12.2, 12.8, 13.8, 14.4, 14.6, 15.5, 22.8, 24.6, 28.1, 29.1, 31, 33, 35.5, 43, 53.1],
  ),
  ...effect(
    'coinluoru',
    [5.4, 6, 6.8, 9.6, 10.2, 15.2, 16.1, 16.7, 18.2, 24.9, 27, 30.3, 31.7, 33.7, 43.8, 47.7, 55.7],
  ),
  ...effect('fish9die', [7.8, 35.4, 53]),
  ...effect('girlchengzan', [24.7]),
  ...effect('bosstips', [10.5]),
  ...effect('bom_b2', [20]),
  ...effect('baofule', [BIG_WIN.at]),
  ...effect('bom_b3', [48]),
  ...effect('veryGood', [50.5]),
];

/**
 * Plays the sounds through the game's own mixer, as fast as the machine can, and gives what a phone's one speaker gets.
 */
async function mix(plays: readonly Play[]): Promise<Float32Array> {
  // Seeding before each mix gives repeated runs the same random numbers, so their findings can be
  // compared.
  random.seed(1);
  const context = new OfflineAudioContext({ numberOfChannels: 2, length: SECONDS * RATE, sampleRate: RATE });
  const mixer = new Mixer(context);
  // A path that is played many times, such as the shot, is synthesised once and shares its buffer.
  const buffers = new Map([...new Set(plays.map(([, path]) => path))].map(path => [path, bufferOf(path)]));
  // Each moment is taken once, since an offline context refuses a second suspend at the same
  // frame. In the whole mix 7.4 comes from deadfishcoin and from shot 37 / 5, and one start plays
  // both.
  for (const second of new Set(plays.map(([second]) => second))) {
    const start = () => {
      for (const [, path] of plays.filter(([at]) => at === second)) {
        const score = scores.get(path)!;
        mixer.play(score, buffers.get(path)!, { loop: score.loops ?? false, offset: 0 });
      }
    };
    if (second === 0) start();
    else void context.suspend(second).then(() => (start(), context.resume()));
  }
  // The stops have to be booked before rendering starts. At each one the rendering waits until the
  // sounds of that moment have been started and resume is called.
  const heard = await context.startRendering();
  const [left, right] = [heard.getChannelData(0), heard.getChannelData(1)];
  // One speaker gets the mean of both sides: 0.6 and 0.2 give 0.4, and opposite samples cancel
  // out.
  return left.map((sample, i) => (sample + right[i]) / 2);
}

function bufferOf(path: string): AudioBuffer {
  const samples = synthesise(scores.get(path)!);
  // The buffer keeps the rate of the synthesis. Where that differs from the context's rate, the
  // context converts it while playing.
  const buffer = new AudioBuffer({ length: samples.length, sampleRate: SAMPLE_RATE });
  buffer.copyToChannel(samples, 0);
  return buffer;
}

/**
 * For the big win this runs from sample 38 × 48,000 = 1,824,000 to about 1,987,200. A subarray is
 * a view, so nothing is copied.
 */
const excerpt = (samples: Float32Array, { at, seconds }: typeof BIG_WIN) =>
  samples.subarray(at * RATE, (at + seconds) * RATE);

export const measure: BrowserBenchmark = async () => {
  const [music, shots, events, whole] = [
    await mix(MUSIC),
    await mix(SHOTS),
    await mix(EVENTS),
    await mix([...MUSIC, ...SHOTS, ...EVENTS]),
  ];
  // The shares of the spectrum are taken from the sound as onAPhone gives it, but the highest peak
  // from the mix itself.
  const heard = onAPhone(whole, RATE);
  const percent = (what: string, from: number, to: number, aim?: number): Finding => {
    return { what, value: 100 * shareBetween(heard, RATE, from, to), unit: '%', aim };
  };
  // Music at -23 LUFS would be 2 LU away from -25 and just reach its aim. Shots at -27 would then
  // lie 4 LU below it.
  const loudness = loudnessOf(music, RATE);
  return [
    { what: 'the music on a phone', value: loudness, unit: 'LUFS' },
    { what: '  away from -25 LUFS', value: Math.abs(loudness + 25), unit: 'LU', aim: 2 },
    { what: 'the shots below it, at least 3', value: loudness - loudnessOf(shots, RATE), unit: 'LU', aim: 5 },
    { what: 'the big win', value: loudestMoment(excerpt(events, BIG_WIN), RATE), unit: 'LUFS' },
    percent('the whole between 400 and 1000 Hz', 400, 1000, 43),
    percent('  above 4 kHz, at least 14', 4000, RATE / 2),
    {
      what: '  highest peak',
      value: whole.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0),
      unit: '',
      aim: 1,
    },
  ];
};
