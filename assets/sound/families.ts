import { echoTail, type Note, type Score } from '@game/engine';
import * as on from './instruments';
import { after, glide, phrase, pitchOf, repeat, signsOf } from './notation';

/** What is heard all the time must be soft; only rare events may be loud. */
const PEAKS = { soft: 0.16, plain: 0.3, loud: 0.5 };
const CAVE = { seconds: 0.11, gain: 0.25 };

/** Layers played together as one effect. */
export function effect(loudness: keyof typeof PEAKS, ...layers: Note[][]): Score {
  const notes = layers.flat();
  const echo = loudness === 'loud' ? CAVE : undefined;
  const seconds = Math.max(...notes.map(note => note.at + note.seconds)) + echoTail(echo) + 0.01;
  return { notes, seconds, peak: PEAKS[loudness], echo };
}

/** Picks from a list in an order that sounds like chance. */
const scatter = <T>(choices: readonly T[], index: number) => choices[(index * index + index * 2) % choices.length];
const HIGH_NOTES = signsOf("1'' 5'' 2'' 6'' 3'' 1''' 5''").map(sign => pitchOf(sign));

export const tick = (hz: number) => glide(on.wood, hz, hz * 0.9, 0.09);
export const bubble = (hz: number, gain = 1) => glide(on.droplet, hz, hz * 2.6, 0.13, gain);
/** A phone plays nothing below 400 Hz, so every deep sound carries something higher: here, the slap of the skin. */
export const thump = (hz: number, gain = 1) => [
  ...glide(on.drum, hz, hz * 0.4, 0.3, gain * 0.8),
  ...glide(on.droplet, hz * 5, hz * 3, 0.16, gain * 0.55),
];
export const whoosh = (hz: number, toHz: number, seconds: number) => glide(on.wind, hz, toHz, seconds, 0.7);
export const gong = (hz: number) => glide(on.gong, hz, hz * 0.98, 2, 0.6);
export const roar = (hz: number, seconds = 1) => glide(on.growl, hz * 1.3, hz * 0.7, seconds, 0.35);
export const zap = (count: number) => repeat(count, 0.09, i => glide(on.spark, 1500 - i * 130, 300, 0.16, 0.4));
export const chime = (text: string, step = 0.07) => phrase(on.bell, text, { step, key: 12, gain: 0.6 });
export const pluck = (text: string, step = 0.06) => phrase(on.zither, text, { step, gain: 0.6 });
export const drumRoll = (count: number) => repeat(count, 0.11, i => thump(150, 0.4 + (0.6 * i) / count));
export const siren = (count: number, hz: number) => repeat(count, 0.55, () => glide(on.brass, hz, hz * 1.5, 0.45, 0.4));
export const shot = () => [...glide(on.droplet, 980, 300, 0.13), ...glide(on.shaker, 2400, 900, 0.07, 0.3)];

export function bubbles(count: number, hz: number): Note[] {
  return repeat(count, 0.06, i => bubble(hz * scatter([1, 1.5, 1.2, 1.8, 0.85], i), 0.7));
}

export function coins(count: number, step = 0.055): Note[] {
  return repeat(count, step, i => {
    const hz = scatter(HIGH_NOTES, i + 1) * 1.5;
    return glide(on.coin, hz, hz, 0.3, 0.5 - (0.25 * i) / count);
  });
}

/** `size` 1 is a pop, 3 shakes the sea. */
export function bomb(size: number): Note[] {
  const seconds = 0.4 + size * 0.35;
  return [
    ...glide(on.blast, 1300 / size, 70, seconds),
    ...glide(on.blast, 2400, 700, seconds * 0.8, 0.8),
    ...thump(170 - size * 20, 1.2),
    ...after(0.2, bubbles(size * 2, 190)),
  ];
}

/** A brass call doubled by bells, over a drum. */
export function fanfare(text: string, key = 0, step = 0.11): Note[] {
  return [
    ...phrase(on.brass, text, { step, key, gain: 0.4 }),
    ...phrase(on.bell, text, { step, key: key + 12, gain: 0.3 }),
    ...thump(140, 0.6),
  ];
}

/** The pegs of a wheel that slows down. */
export function wheel(seconds: number): Note[] {
  const pegs = Math.round(seconds * 9);
  return repeat(pegs, 0, i => after(seconds * (1 - Math.sqrt(1 - i / pegs)), tick(i % 2 ? 880 : 990)));
}

const VOICE_KEYS = { giant: -13, man: -9, boy: 0, girl: 7 };

/** Speech without words: a syllable for each note, rising when glad and falling when not. */
export function babble(voice: keyof typeof VOICE_KEYS, mood: 'glad' | 'sad', text: string): Note[] {
  return phrase(on.throat, text, { step: 0.12, key: VOICE_KEYS[voice], gain: 0.35 }).map(note => ({
    ...note,
    seconds: note.seconds - 0.02,
    toHz: note.hz * (mood === 'glad' ? 1.14 : 0.84),
  }));
}
