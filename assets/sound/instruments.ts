import type { Instrument } from '@game/engine';

const struck = (...overtones: NonNullable<Instrument['overtones']>): Instrument => ({
  overtones,
  attack: 0.003,
  release: 0.06,
});

const held = (attack: number, release: number, gains: number[], depth: number): Instrument => ({
  overtones: gains.map((gain, index) => [index + 1, gain, 0.4 + index * 0.3]),
  attack,
  release,
  vibrato: { hz: 5.2, depth },
});

export const marimba = struck([1, 1, 6], [4, 0.45, 12], [9.2, 0.22, 26]);
export const steelDrum = struck([1, 1, 4.5], [2, 0.5, 6], [3, 0.3, 8], [4.02, 0.25, 8], [6.01, 0.2, 10]);
export const zither = struck([1, 1, 3.5], [2, 0.5, 5], [3, 0.35, 6], [4, 0.28, 7], [5, 0.24, 8], [7, 0.18, 10]);
export const bell = struck([1, 1, 4], [2, 0.3, 7], [3.01, 0.2, 9], [5.4, 0.16, 12]);
export const coin = struck([1, 1, 13], [2.76, 0.3, 22], [5.4, 0.1, 40]);
export const gong = struck(
  [1, 0.7, 1.8],
  [1.48, 0.5, 2.2],
  [2.76, 0.5, 2.6],
  [4.2, 0.6, 2.6],
  [5.9, 0.5, 3],
  [8.7, 0.35, 3.6],
);
export const wood = struck([1, 1, 50], [2.4, 0.35, 80]);
export const bass = struck([1, 1, 2.6], [2, 0.4, 4.5], [3, 0.14, 8]);
export const drum = struck([1, 1, 13], [1.6, 0.3, 22]);
export const droplet = struck([1, 1, 16]);

export const flute = held(0.04, 0.12, [1, 0.25, 0.16, 0.12, 0.08], 0.004);
export const brass = held(0.025, 0.09, [1, 0.8, 0.65, 0.5, 0.35, 0.25, 0.18, 0.12], 0.003);
export const pad = held(0.45, 0.6, [1, 0.25, 0.08], 0.002);
/** The open vowel of the sea creatures' babble. */
export const throat = held(0.015, 0.05, [0.7, 1, 0.55, 0.12, 0.16], 0.018);
export const growl: Instrument = {
  ...held(0.08, 0.4, [0.7, 0.6, 0.6, 0.6, 0.6, 0.6, 0.6, 0.55, 0.5, 0.4], 0),
  vibrato: { hz: 27, depth: 0.12 },
};
export const spark: Instrument = { ...held(0.003, 0.1, [1, 0, 0.3, 0, 0.15], 0), vibrato: { hz: 46, depth: 0.25 } };

export const shaker: Instrument = { noise: { gain: 1, decay: 45, width: 0.8 }, attack: 0.006, release: 0.02 };
export const blast: Instrument = { noise: { gain: 1, decay: 4.5, width: 1.3 }, attack: 0.003, release: 0.15 };
export const surf: Instrument = { noise: { gain: 1, decay: 0.3, width: 1.2 }, attack: 1, release: 1.5 };
export const wind: Instrument = { noise: { gain: 1, decay: 0, width: 0.4 }, attack: 0.2, release: 0.2 };
