/** The seven monsters. They share a build, and differ in hide, horns and what grows on their backs. */

import type { Picture } from '@game/assets/art';
import { eyes, mouth } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  around,
  ball,
  bolt,
  darker,
  flame,
  folds,
  inks,
  piece,
  rod,
  spiky,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { wing } from '@game/assets/fish/fish/drawings/figures/wardrobe';
import { at, bothSides, drawing, type Ink, line, oval, shape, spots, times } from '@game/assets/fish/fish/drawings/pen';

/**
 * Side of the whole figure's canvas. The feet's claws reach 137 down, which becomes 8 + 0.96 ×
 * 137, about 140, inside the half of 150.
 */
const SIDE = 300;
/**
 * Side of the separate head picture, used where the body is left out.
 */
const HEAD_SIDE = 130;
/**
 * Shared by hands and feet of all the monsters, whatever their hide.
 */
const CLAW = '#fff2d8';

/**
 * What sets one monster apart; the common outlines live in headOf and bodyOf.
 */
interface Monster {
  /**
   * The base colour, from which the tail's tip, legs, spots and brows get their darker shades.
   */
  hide: string;
  /**
   * Fills the muzzle as well as the chest, and the nostrils are a darker shade of it.
   */
  belly: string;
  /**
   * Passed on to eyes, the only place where it is used.
   */
  iris: string;
  /** What grows on its back, behind it all. */
  back: Ink;
  /** On the head, whose middle is the origin. */
  horns: Ink;
  /** On the chest. */
  marks?: Ink;
}

/**
 * Three claws 13 apart, going right from x: the feet's call with 28 puts them at 28, 41 and 54.
 * The other foot comes from mirroring, not from a second call.
 */
const claws = (x: number, y: number): Ink => times(3, i => at([x + i * 13, y], piece('M-6-6H6L0 13Z', CLAW)));

/**
 * Widest at 0.6 of its length, so a crystal of 84 has its shoulders about 50 up. It grows upwards
 * from the origin, which lets ridge and around place it by its root.
 */
const crystal = (colour: string, length: number): Ink =>
  piece(`M-15 0L-17 ${-length * 0.6}L0 ${-length}L17 ${-length * 0.6}L15 0Z`, colour, folds(`M0 0V${-length}`, colour));

/**
 * Painted from back to front: horns first, so that the skull covers their roots, then muzzle, eyes
 * and mouth. Everything is placed about the origin, and the callers move the head to where they
 * need it.
 */
const headOf = ({ hide, belly, iris, horns }: Monster): Ink =>
  inks(
    horns,
    piece(
      'M-50-2C-54-50 54-50 50-2C50 34 30 52 0 52C-30 52-50 34-50-2Z',
      hide,
      spots(darker(hide), [-34, -20, 5], [36, -18, 4]),
    ),
    piece('M-34 14Q0 0 34 14Q36 48 0 50Q-36 48-34 14Z', belly, spots(darker(belly, 0.6), [-8, 16, 2.6], [8, 16, 2.6])),
    at([0, -8], eyes({ eyes: 'fierce', iris, brows: darker(hide, 0.5) }, 23)),
    at([0, 30, 1.5], mouth('fangs')),
  );

/**
 * The order is the depth: back growth, tail, legs, torso, arms. The torso hides the roots of the
 * first three, and marks are handed to its piece rather than laid over the arms. A monster without
 * marks gets an empty ink. The head is not included.
 */
const bodyOf = ({ hide, belly, back, marks = '' }: Monster): Ink =>
  inks(
    back,
    rod('M30 90C90 110 130 80 126 34', hide, 30) + at([126, 30, 1, 10], piece('M-17 6L0-34L17 6Z', darker(hide))),
    bothSides(piece('M20 62C62 44 86 92 72 126H14Z', darker(hide, 0.1)), claws(28, 124)),
    piece(
      'M-48-30H48C92 20 84 112 0 116C-84 112-92 20-48-30Z',
      hide,
      shape(oval(0, 48, 42, 62), belly),
      folds('M-38 10H38M-42 32H42M-42 54H42M-38 76H38', belly, 3),
      marks,
    ),
    bothSides(rod('M56 4C96 10 104 44 82 62', hide, 28), at([70, 68], claws(0, 0))),
  );

/**
 * Each spike is first lifted by 70 from the pivot, then fanned out, and the whole fan is lowered
 * by 20, so a spike pointing straight up is rooted at −50. The roots end up behind the torso.
 */
const ridge = (count: number, spike: Ink, spread = 130): Ink => at([0, 20], around(count, at([0, -70], spike), spread));

/**
 * The position in this list becomes the number in the picture's key: the first is m1 and body1.
 * Reordering changes which monster a number shows, while adding at the end leaves the existing
 * numbers alone.
 */
const MONSTERS: readonly Monster[] = [
  {
    hide: '#8d7a68',
    belly: '#e8d2a8',
    iris: '#ff9a1c',
    back: ridge(
      5,
      piece('M-30 10L-24-44L-6-34L6-58L28-30L30 10Z', '#6a5a52', folds('M-10-30L0 0M12-34L6 4', '#6a5a52')),
    ),
    horns: bothSides(piece('M26-28L58-70L64-34L44-10Z', '#6a5a52')),
  },
  {
    hide: '#3f9a4a',
    belly: '#e6f0a0',
    iris: '#ffdc3c',
    back: ridge(7, piece('M-12 8C-22-30-4-50 0-72C6-50 22-30 12 8Z', '#1f6a3a', folds('M0 4V-62', '#1f6a3a')), 170),
    horns: around(5, at([0, -40], piece('M-9 6L0-34L9 6Z', '#c8e04a')), 100),
  },
  {
    hide: '#1f9aa8',
    belly: '#ffe0d0',
    iris: '#ff5a8a',
    back: ridge(5, inks(rod('M0 10V-44M0-14L-20-38M0-22L20-46', '#ff7a8a', 13), ball(0, -48, 9, '#ffb0b8')), 150),
    horns: bothSides(rod('M30-30L52-62M42-46L62-44', '#ff7a8a', 12)),
    marks: spots('#0f6a80', [-58, 20, 7], [58, 30, 8], [-54, 70, 6], [56, 76, 6]),
  },
  {
    hide: '#8ac0ee',
    belly: '#ffffff',
    iris: '#2a6aff',
    back: ridge(5, crystal('#bff4ff', 84), 140),
    horns: around(5, at([0, -34], at([0, 0, 0.55], crystal('#e8fcff', 76))), 110),
  },
  {
    hide: '#d8a050',
    belly: '#fff0c8',
    iris: '#d8401c',
    back: ridge(6, piece('M-18 10L0-46L18 10Z', '#a8642c'), 150),
    horns: bothSides(
      rod('M34-30C84-60 100-4 68 14', '#f6e4c0', 22),
      line('M44-38l8 18M66-38l-2 20M80-18l-18 8', '#a8845a', 3),
    ),
  },
  {
    hide: '#4a3440',
    belly: '#ff8a2c',
    iris: '#ffec5a',
    back: ridge(7, flame(0, -14, 1.5), 170),
    horns: bothSides(piece('M24-34C40-60 38-80 28-96C66-82 70-44 48-14Z', '#2a1c28')),
    marks: inks(
      line('M-70 30L-52 44L-62 66M70 24L54 46L66 70M-40-14L-30 4M40-14L30 2', '#ff7a1c', 5),
      at([0, 40], piece(spiky(8, 30, 20), '#ffd23c')),
    ),
  },
  {
    hide: '#6a48c8',
    belly: '#d8c8ff',
    iris: '#ffe53a',
    back: inks(bothSides(at([30, -10, 1.3, -10], wing('#4a2aa0'))), bothSides(bolt(104, -84, 0.8, 24))),
    horns: bothSides(piece('M18-38L44-98L40-60L66-78L48-14Z', '#ffd23c')) + piece('M-9-40L0-78L9-40Z', '#ffd23c'),
  },
];

/** They face left, towards the mecha. */
const faced = (ink: Ink): Ink => `<g transform="scale(-1 1)">${ink}</g>`;

/**
 * Both pictures are drawn once, as the module loads. In the whole figure the head sits 62 above
 * the body's origin, and the two are mirrored together; the separate head is not mirrored. Its
 * shift of 18 down makes room for horns: the tallest tip, at −98, lands at 18 − 0.64 × 98, about
 * −45, within the canvas's half of 65.
 */
export const monsterPictures = MONSTERS.map((monster): { whole: Picture; head: Picture } => ({
  whole: drawing([SIDE, SIDE], at([0, 8, 0.96], faced(inks(bodyOf(monster), at([0, -62], headOf(monster)))))),
  head: drawing([HEAD_SIDE, HEAD_SIDE], at([0, 18, 0.64], headOf(monster))),
}));
