import type { Note, Score } from '@game/engine';
import * as on from './instruments';
import { after, glide, phrase, pitchOf, repeat, scatter, signsOf } from './notation';

export { babble, roar } from './voices';

/** LUFS on a phone. The music plays at -25: what is heard all the time stays below it, and the larger the event, the louder. */
const LOUDNESS = { constant: -29.5, soft: -26, plain: -22, bright: -17.5, loud: -16.5, great: -14 };

/** Layers played together as one effect. What is heard most is dry; the rest rings in the cave. */
export function effect(loudness: keyof typeof LOUDNESS, ...layers: Note[][]): Score {
  const notes = layers.flat();
  const seconds = Math.max(...notes.map(note => note.at + note.seconds)) + 0.01;
  const reverb = { constant: 0, soft: 0.08, plain: 0.15, bright: 0.15, loud: 0.3, great: 0.3 }[loudness];
  return { notes, seconds, loudness: LOUDNESS[loudness], reverb };
}

/** For sounds without a pitch that one would sing: no two plays are quite alike. */
export const varied = (score: Score, variety = 0.06): Score => ({ ...score, variety });

const HIGH_NOTES = signsOf("1'' 5'' 2'' 6'' 3'' 1''' 5''").map(sign => pitchOf(sign));

export const tick = (hz: number) => glide(on.wood, hz, hz * 0.9, 0.09);
export const bubble = (hz: number, gain = 1) => glide(on.droplet, hz, hz * 2.6, 0.13, gain);
/** A phone plays nothing below 400 Hz, so every deep sound carries something higher: here, the slap of the skin. */
export const thump = (hz: number, gain = 1) => [
  ...glide(on.drum, hz, hz * 0.4, 0.3, gain * 0.8),
  ...glide(on.slap, hz * 4, hz * 2.4, 0.18, gain * 0.6),
];
export const whoosh = (hz: number, toHz: number, seconds: number) => [
  ...glide(on.wind, hz, toHz, seconds, 0.6),
  ...glide(on.wind, hz * 2.3, toHz * 2.3, seconds, 0.4),
];
export const gong = (hz: number) => glide(on.gong, hz, hz * 0.98, 2, 0.6);
export const zap = (count: number) => repeat(count, 0.09, i => glide(on.spark, 1500 - i * 130, 300, 0.16, 0.4));
export const chime = (text: string, step = 0.07) => phrase(on.bell, text, { step, key: 12, gain: 0.6 });
export const pluck = (text: string, step = 0.06) => phrase(on.zither, text, { step, gain: 0.6 });
export const drumRoll = (count: number) => repeat(count, 0.11, i => thump(150, 0.4 + (0.6 * i) / count));
export const siren = (count: number, hz: number) => repeat(count, 0.55, () => glide(on.brass, hz, hz * 1.5, 0.45, 0.4));
/** A puff of air over a short tone: sharp, and soon gone. It is heard five times a second. */
export const shot = () => [...glide(on.droplet, 1500, 560, 0.08), ...glide(on.puff, 3600, 1600, 0.09, 3)];

export function bubbles(count: number, hz: number): Note[] {
  return repeat(count, 0.06, i => bubble(hz * scatter([1, 1.5, 1.2, 1.8, 0.85], i), 0.7));
}

/** Coins that climb the scale. */
export const clinks = (text: string, step = 0.055) => phrase(on.coin, text, { step, key: 12, gain: 0.5 });

export function coins(count: number, step = 0.055): Note[] {
  return repeat(count, step, i => {
    const hz = scatter(HIGH_NOTES, i + 1) * 1.5;
    return glide(on.coin, hz, hz, 0.3, 0.5 - (0.25 * i) / count);
  });
}

/** Below 2 a pop that splashes, then a burst that scatters splinters, and from 3 on a boom that shakes the sea. */
export function bomb(size: number): Note[] {
  const seconds = 0.4 + size * 0.35;
  const crack = [
    ...glide(on.puff, 5200, 2600, 0.06, 1.6),
    ...glide(on.blast, 1700 / size, 240 / size, seconds, 1.2),
    ...thump(190 - size * 25, 1 + size * 0.3),
  ];
  if (size < 2) return [...crack, ...glide(on.droplet, 1300, 300, 0.12), ...after(0.07, splash(seconds, size))];
  if (size < 3) return [...crack, ...after(0.08, splinters(9)), ...after(0.3, bubbles(4, 300))];
  const swell = [...thump(120, 1.4), ...glide(on.growl, 120, 46, 1.3, 0.25), ...glide(on.rumble, 800, 300, 1.8, 1.3)];
  return [...crack, ...after(0.16, swell), ...after(0.6, bubbles(8, 260))];
}

const splash = (seconds: number, size: number) => [
  ...glide(on.breath, 4200, 1800, seconds * 0.7, 0.9),
  ...after(0.1, bubbles(Math.floor(size * 3), 380)),
];
const splinters = (count: number) =>
  repeat(count, 0.055, i => {
    const hz = scatter([3100, 4700, 2300, 6100, 3800], i);
    return [...glide(on.puff, hz, hz * 0.7, 0.07, 1.5 - i * 0.1), ...glide(on.coin, hz / 2, hz / 2.1, 0.12, 0.16)];
  });

/** A crack that splits the air, and then rolls away: no bomb begins so high or ends so slowly. */
export function thunder(): Note[] {
  const cracks = repeat(5, 0.045, i => glide(on.puff, scatter([5200, 3400, 6800], i), 1800, 0.09, 1.8 - i * 0.2));
  const rolls = repeat(4, 0.32, i => glide(on.rumble, scatter([620, 480, 760], i), 300, 0.9, 1 - i * 0.2));
  return [...cracks, ...glide(on.blast, 4200, 500, 0.5, 0.9), ...after(0.15, rolls)];
}

/** A brass call doubled by bells, over a drum. */
export function fanfare(text: string, key = 0, step = 0.11): Note[] {
  return [
    ...phrase(on.brass, text, { step, key, gain: 0.4 }),
    ...phrase(on.bell, text, { step, key: key + 12, gain: 0.3 }),
    ...thump(140, 0.6),
  ];
}

/** Climbs the scale while a number counts up, faster and brighter towards the end. */
export function countUp(seconds: number): Note[] {
  const steps = Math.round(seconds * 11);
  const scale = signsOf("1 2 3 5 6 1' 2' 3' 5' 6' 1'' 2'' 3'' 5''");
  return repeat(steps, 0, i => {
    const share = i / steps;
    const sign = scale[Math.floor(share * (scale.length - 1)) + (i % 2)];
    const hz = pitchOf(sign, 12);
    return after(seconds * (1 - (1 - share) ** 1.25), [
      ...glide(on.marimba, hz, hz, 0.3, 0.35 + 0.25 * share),
      ...glide(on.coin, hz * 2, hz * 2, 0.2, 0.15 + 0.3 * share),
    ]);
  });
}

/** The last word of a great call: brass on a full chord, cymbals, and coins that rain on. */
export function finale(chord: string, seconds: number): Note[] {
  return [
    ...signsOf(chord).flatMap(sign => [
      ...phrase(on.horns, sign, { step: seconds, gain: 0.17 }),
      ...phrase(on.bell, sign, { step: seconds / 2, key: 12, gain: 0.2 }),
    ]),
    ...glide(on.cymbal, 6400, 5200, seconds, 0.9),
    ...thump(130, 0.8),
    ...coins(Math.round(seconds * 13), 0.065),
  ];
}

/** The pegs of a wheel that slows down. */
export function wheel(seconds: number): Note[] {
  const pegs = Math.round(seconds * 9);
  return repeat(pegs, 0, i => after(seconds * (1 - Math.sqrt(1 - i / pegs)), tick(i % 2 ? 880 : 990)));
}
