/** The people who are met only on the king road: a face, a cap and a colour make each of them. */

import { type Ink, line } from '@game/assets/fish/fish/drawings/pen';
import {
  bun,
  coronet,
  type Face,
  face,
  headband,
  helmet,
  plume,
  SKINS,
  tresses,
} from '@game/assets/fish/fish/drawings/figures/faces';
import {
  ball,
  type Figure,
  folds,
  GILT,
  JADE,
  piece,
  RED,
  rod,
  SNOW,
  STEEL,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { armour, person, robe } from '@game/assets/fish/fish/drawings/figures/wardrobe';
import { squareCap } from '../../heroes/generals';

const GREY = '#b4b4c8';
const WHITE = '#eceef6';
/**
 * All palace caps are of this gauze; there the sketch's colour shows only in the trim and the gold
 * piece, and in the robe.
 */
const GAUZE = '#3a3250';

/** A minister's cap, whose wings tremble when he nods. */
const wingedCap = (colour: string): Ink =>
  rod('M-40-46H-78M40-46H78', colour, 9) +
  piece('M-38-32L-36-66Q-30-84 0-84T36-66L38-32Q0-46-38-32Z', colour, line('M-40-35Q0-49 40-35', GILT, 6));

/** The high gauze cap of the palace, with a cicada of gold. */
const palaceCap = (trim: string): Ink =>
  piece('M-38-32L-44-78Q0-96 44-78L38-32Q0-46-38-32Z', GAUZE, folds('M-20-84L-16-42M0-88V-44M20-84L16-42', '#fff')) +
  line('M-40-35Q0-49 40-35', trim, 7) +
  ball(0, -56, 7, trim);

/**
 * The band stays white whatever the colour, so the cap is set off from the hair.
 */
const scholarCap = (colour: string): Ink =>
  piece('M-36-32C-48-92 48-92 36-32Q0-44-36-32Z', colour, folds('M-14-38V-78M14-38V-78', colour, 3)) +
  line('M-38-34Q0-46 38-34', SNOW, 7);

/**
 * Each entry turns the sketch's colour into a cap. The keys are also the cap names that a sketch
 * may use, so a misspelt one does not compile.
 */
const CAPS = {
  winged: wingedCap,
  palace: palaceCap,
  scholar: scholarCap,
  square: (colour: string) => squareCap(colour),
  coronet: (colour: string) => coronet(colour, RED),
  helmet: (colour: string) => helmet(colour),
  // The plume is drawn first, so the helmet covers its root. The band below does the same with the
  // bun.
  plumed: (colour: string) => plume(RED) + helmet(colour, STEEL),
  band: (colour: string) => bun(0, -62, 14) + headband(colour),
};

/**
 * The one colour serves both cap and clothes.
 */
type Sketch = [cap: keyof typeof CAPS, colour: string, features: Face];

/**
 * The cap decides the clothes: these three go with armour, and the others with a robe. A new
 * warrior's cap has to be added here too, or its wearer gets a robe.
 */
const IN_ARMOUR = new Set<keyof typeof CAPS>(['helmet', 'plumed', 'band']);

/**
 * Turns one row of the table into a whole figure. Hero 35 has a band, so he gets red armour; hero
 * 37 has a square cap and gets a yellow robe with white and gilt.
 */
function draw([cap, colour, features]: Sketch): Figure {
  const { skin = SKINS.fair, hair } = features;
  const outfit = IN_ARMOUR.has(cap) ? armour(colour, '#5a4a6a') : robe(colour, SNOW, GILT);
  // Long hair goes with the coronet alone, which only hero 36 wears. It comes first in the head,
  // so it falls behind the face.
  const long = cap === 'coronet' ? [tresses(hair)] : [];
  // The features are spread after the default fringe and win over it: hero 35 keeps his wild one,
  // while hero 6 names none and is combed. The cap is last, so it sits on top of the hair.
  return person({ outfit, skin, head: [...long, face({ fringe: 'combed', ...features }), CAPS[cap](colour)] });
}

/**
 * Short names for the table; a sketch without a skin gets the fair one in draw().
 */
const { warm, tanned, dark } = SKINS;

/** By hero id. */
const SKETCHES: Record<number, Sketch> = {
  6: ['scholar', '#8a9a5a', { hair: WHITE, eyes: 'smiling', beard: 'long' }],
  7: ['winged', '#a83a3a', { hair: GREY, jaw: 'square', eyes: 'fierce', mouth: 'stern', beard: 'full' }],
  8: ['square', '#5a6ab8', { hair: WHITE, eyes: 'keen', beard: 'pointed' }],
  9: ['scholar', '#3a9a8a', { eyes: 'smiling', mouth: 'laugh', beard: 'whiskers', jaw: 'plump' }],
  10: ['winged', '#d87a2a', { eyes: 'sly', mouth: 'smirk', beard: 'pointed' }],
  11: ['scholar', '#6a5aa8', { hair: GREY, skin: warm, eyes: 'bright', beard: 'whiskers' }],
  12: ['square', '#3a4a6a', { hair: GREY, jaw: 'square', eyes: 'keen', mouth: 'stern', beard: 'long' }],
  13: ['palace', '#f0b02a', { jaw: 'plump', eyes: 'sly', mouth: 'grin', skin: warm }],
  14: ['plumed', '#7a4a9a', { jaw: 'square', eyes: 'fierce', mouth: 'smirk', skin: warm }],
  15: ['palace', '#d8484a', { jaw: 'plump', eyes: 'smiling', mouth: 'lips' }],
  16: ['palace', '#8a4ad8', { eyes: 'sly', iris: '#8a4ad8', mouth: 'smirk', hair: GREY }],
  17: ['palace', '#2a9ad0', { eyes: 'bright', mouth: 'buck' }],
  18: ['palace', '#3ab06a', { jaw: 'domed', eyes: 'smiling', mouth: 'smile', skin: warm }],
  19: ['palace', '#e07ab0', { jaw: 'square', eyes: 'proud', mouth: 'lips', hair: WHITE }],
  20: ['palace', '#5a7ad8', { eyes: 'lashes', mouth: 'smirk', skin: tanned }],
  21: ['palace', '#c89a3a', { jaw: 'plump', eyes: 'fierce', mouth: 'stern', skin: tanned }],
  22: ['palace', '#e06a2a', { jaw: 'square', eyes: 'keen', mouth: 'grin', hair: GREY }],
  23: ['palace', '#3ac0b0', { eyes: 'bright', iris: '#1f8a7a', mouth: 'laugh', jaw: 'domed' }],
  24: ['palace', '#7a8a9a', { jaw: 'plump', eyes: 'sly', mouth: 'lips', hair: WHITE, skin: warm }],
  26: ['scholar', '#5a3a6a', { eyes: 'sly', iris: '#b040f0', mouth: 'smirk', beard: 'pointed', skin: '#f0dcd8' }],
  28: ['helmet', '#8a5a3a', { skin: tanned, jaw: 'square', eyes: 'fierce', mouth: 'fangs', beard: 'bristly' }],
  29: ['helmet', '#5a7a4a', { skin: dark, eyes: 'keen', mouth: 'grin', beard: 'whiskers' }],
  30: ['plumed', '#b83a2a', { skin: tanned, jaw: 'square', eyes: 'fierce', mouth: 'stern', beard: 'full' }],
  33: ['plumed', '#d8d0b8', { eyes: 'keen', iris: '#c8702a', mouth: 'stern', beard: 'whiskers' }],
  34: ['helmet', '#c8a050', { skin: warm, jaw: 'square', eyes: 'proud', mouth: 'smile', beard: 'full' }],
  35: ['band', '#f0483c', { fringe: 'wild', eyes: 'bright', iris: '#d8402a', mouth: 'grin' }],
  36: ['coronet', '#c8a01c', { jaw: 'plump', fringe: 'combed', eyes: 'sly', mouth: 'smirk', beard: 'pointed' }],
  37: ['square', '#e8b82a', { eyes: 'bright', fringe: 'bangs', mouth: 'smile' }],
  44: ['helmet', '#4a7ab8', { skin: warm, jaw: 'plump', eyes: 'bright', mouth: 'stern' }],
  45: ['band', '#c84a3a', { skin: tanned, jaw: 'square', fringe: 'wild', eyes: 'fierce', mouth: 'grin' }],
  46: ['band', '#3aa06a', { fringe: 'swept', eyes: 'keen', mouth: 'smile' }],
  47: ['band', '#5a5a8a', { fringe: 'parted', eyes: 'proud', iris: JADE, mouth: 'smirk' }],
  48: ['plumed', '#4a9a9a', { skin: warm, eyes: 'keen', mouth: 'stern', beard: 'pointed' }],
  49: ['plumed', '#a86ab8', { skin: tanned, jaw: 'square', eyes: 'fierce', mouth: 'stern', beard: 'bristly' }],
};

/**
 * Wraps each sketch in a function, so a figure is drawn only when it is asked for, and has the
 * same form as the famous ones in portraits.ts. The two tables together cover ids 1 to 49 with no
 * id in both. An id in neither would make bust() call undefined and throw, so a new hero needs an
 * entry in one of them.
 */
export const sketched: Readonly<Record<number, () => Figure>> = Object.fromEntries(
  Object.entries(SKETCHES).map(([id, sketch]) => [id, () => draw(sketch)]),
);
