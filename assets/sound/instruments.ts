import type { Instrument } from '@game/engine';

const struck = (...overtones: NonNullable<Instrument['overtones']>): Instrument => ({
  overtones,
  attack: 0.002,
  release: 0.06,
});

const held = (attack: number, release: number, gains: number[], depth: number): Instrument => ({
  overtones: gains.map((gain, index) => [index + 1, gain, 0.4 + index * 0.3]),
  attack,
  release,
  vibrato: { hz: 5.2, depth },
});

const rustle = (decay: number, width: number): Instrument => ({
  noise: { gain: 1, decay, width },
  attack: 0.002,
  release: 0.02,
});

// Each struck one begins with a short high overtone or two: the mallet, the pick or the edge of the coin.
export const marimba = struck([1, 1, 6], [2, 0.25, 9], [4, 0.6, 11], [9.2, 0.4, 24], [13.3, 0.3, 60]);
export const steelDrum = struck(
  [1, 0.8, 4.5],
  [1.004, 0.4, 4],
  [2, 0.8, 5.5],
  [3, 0.5, 7],
  [4.02, 0.42, 8],
  [6.01, 0.35, 11],
);
export const zither = struck(
  [1, 0.8, 3.4],
  [2.002, 0.8, 4],
  [3.005, 0.65, 5],
  [4.01, 0.5, 6],
  [5.02, 0.42, 7.5],
  [7.05, 0.34, 10],
  [10.1, 0.3, 24],
);
export const bell = struck([1, 1, 4], [2, 0.4, 6], [3.01, 0.4, 7], [5.4, 0.4, 9], [8.9, 0.25, 16]);
/** Rings above 4 kHz. */
export const coin = struck([1, 0.7, 14], [1.007, 0.45, 12], [3.18, 0.82, 14], [3.21, 0.45, 12], [4.9, 0.45, 19]);
export const gong = struck(
  [1, 0.7, 1.8],
  [1.48, 0.5, 2.2],
  [2.76, 0.5, 2.6],
  [2.81, 0.4, 2.4],
  [4.2, 0.6, 2.6],
  [5.9, 0.5, 3],
  [8.7, 0.4, 3.6],
  [13.1, 0.35, 4],
  [19.6, 0.25, 5],
);
export const wood = struck([1, 1, 50], [2.4, 0.35, 80]);
/** Its overtones carry the line where the speaker can't play its notes. */
export const bass = struck(
  [1, 0.8, 2.6],
  [2, 0.7, 3.4],
  [3, 0.7, 4],
  [4, 0.6, 5],
  [5, 0.4, 6.5],
  [6, 0.3, 8],
  [8, 0.2, 12],
);
export const drum = struck([1, 1, 13], [1.6, 0.3, 22]);
export const droplet = struck([1, 1, 16]);

export const flute: Instrument = {
  ...held(0.035, 0.1, [1, 0.55, 0.4, 0.22, 0.14], 0.005),
  noise: { gain: 0.09, decay: 1, width: 0.7, ratio: 5 },
};
export const brass = held(0.025, 0.09, [1, 0.85, 0.75, 0.6, 0.45, 0.33, 0.25, 0.18, 0.12], 0.003);
/** The last word of a fanfare, which the hall lets ring. */
export const horns: Instrument = { ...brass, release: 0.5 };
/** Several players to each note. */
export const strings: Instrument = {
  overtones: [1, 2, 3, 4].flatMap(n => [-0.004, 0.003].map(off => [n * (1 + off), 0.5 / n, 0.1] as const)),
  attack: 0.3,
  release: 0.5,
  vibrato: { hz: 4.7, depth: 0.002 },
};
export const growl: Instrument = {
  ...held(0.06, 0.35, [0.6, 0.6, 0.7, 0.8, 0.9, 1, 0.9, 0.8, 0.7, 0.5, 0.4, 0.3, 0.25, 0.2], 0),
  vibrato: { hz: 27, depth: 0.12 },
};
export const spark: Instrument = { ...held(0.003, 0.1, [1, 0, 0.3, 0, 0.15], 0), vibrato: { hz: 46, depth: 0.25 } };

export const shaker = rustle(44, 0.9);
export const cymbal = rustle(9, 1.2);
/** Short and airy: a shot, a clap, a consonant. */
export const puff = rustle(50, 0.9);
export const blast: Instrument = { noise: { gain: 1, decay: 4.5, width: 1.3 }, attack: 0.002, release: 0.15 };
/** Rolls on where a blast dies away. */
export const rumble: Instrument = { noise: { gain: 1, decay: 1.6, width: 0.9 }, attack: 0.05, release: 0.4 };
export const surf: Instrument = { noise: { gain: 1, decay: 0.3, width: 1.2 }, attack: 1, release: 1.5 };
export const wind: Instrument = { noise: { gain: 1, decay: 0, width: 0.4 }, attack: 0.2, release: 0.2 };
export const breath: Instrument = { noise: { gain: 1, decay: 4, width: 0.7 }, attack: 0.03, release: 0.08 };
/** The hand on the skin, which is all that a phone plays of a drum. */
export const slap: Instrument = {
  overtones: [
    [1, 0.9, 12],
    [2.3, 0.5, 20],
    [3.6, 0.4, 28],
  ],
  noise: { gain: 0.9, decay: 38, width: 1.2, ratio: 3 },
  attack: 0.002,
  release: 0.03,
};
