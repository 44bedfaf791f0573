/** The large swimmers, seen from the side. */

import { alpha, type Picture } from '@game/assets/art';
import {
  at,
  crown,
  drawing,
  eye,
  fierceEye,
  gem,
  glints,
  GOLD,
  type Ink,
  line,
  oval,
  PUPIL,
  shape,
  type Skin,
  skinOf,
  solid,
  spots,
  teeth,
  times,
  trunk,
} from './pen';

const flipper = (outline: string, { flank, back, edge }: Skin): Ink => solid(outline, [flank, back], edge);

export function seal(skin = skinOf('#e6edf7', { back: '#9fb2cf', belly: '#ffffff', edge: '#34456b' })): Picture {
  return drawing(
    [156, 96],
    flipper('M-46 2C-56-14-68-22-75-18C-74-8-70-2-64 2C-70 6-75 14-74 23C-64 24-54 16-46 6Z', skin),
    trunk(
      'M73-4C72-14 68-16 66-19C58-38 32-36 20-26C-8-32-38-16-55-1L-55 8C-30 32 20 42 48 18C62 14 74 8 73-4Z',
      skin,
      spots(alpha(skin.edge, 0.28), [2, -15, 4], [-14, -8, 3], [-26, -4, 3.4], [12, -6, 2.4], [-6, 0, 2]),
    ),
    flipper('M24 14C20 32 4 44-10 43C-6 32 0 20 8 12', skin),
    eye(51, -14, 7) + shape(oval(71, -9, 4.4, 3.4), PUPIL) + spots('#ff9ab066', [48, 1, 6]),
    line('M70-3q-4 8-12 4M60-3l-13-1M60 0l-11 5', skin.edge, 1.3),
  );
}

/** A seal in a top hat, with a hand of cards in its flipper. */
export function gamblerSeal(skin: Skin, hat: string): Picture {
  const card = (tilt: number, suit: string) =>
    at([8, 34, 1, tilt], shape('M-11-40H11V-8H-11Z', '#fffdf4', '#5a2030', 1.5), shape('M0-33L6-24L0-15L-6-24Z', suit));
  return drawing(
    [156, 108],
    at(
      [0, 8],
      seal(skin).svg,
      card(-40, '#e23a3c') + card(-10, PUPIL) + card(20, '#e23a3c'),
      flipper(oval(8, 30, 11, 8), skin),
      at(
        [42, -30, 1, 8],
        solid('M-13 0L-15-27Q0-32 15-27L13 0Z', hat, PUPIL, line('M-16-7H16', '#ffc21a', 6)),
        solid(oval(0, 0, 23, 4.5), hat, PUPIL),
      ),
    ),
  );
}

export function dolphin(): Picture {
  const skin = skinOf('#ff9ec8', { back: '#ee5fa4', belly: '#fff4fa', edge: '#741c52' });
  return drawing(
    [180, 108],
    flipper('M20-26C12-44-4-52-18-50C-10-42-10-32-16-22Z', skin),
    flipper('M-58 4C-66-10-76-20-88-20C-84-10-82-2-77 5C-82 12-85 20-86 30C-74 28-64 18-58 8Z', skin),
    trunk(
      'M87 7C86 1 76 1 70-3C64-38-14-44-66 2L-66 10C-36 10-10 32 34 26C54 23 66 16 80 14Q88 12 87 7Z',
      skin,
      shape('M90 9C60 12 44 4 20 10C-6 16-30 8-66 9V40H90Z', skin.belly),
    ),
    flipper('M32 14C28 32 14 42 0 42C6 32 10 22 16 13', skin),
    eye(52, -5, 6.5) + line('M85 9Q66 13 56 7', skin.edge, 1.8),
  );
}

function shark(skin: Skin, marks: Ink, ornament = ''): Picture {
  return drawing(
    [224, 132],
    flipper('M26-28C16-48 0-62-16-63C-10-50-12-38-20-24Z', skin),
    flipper('M-44-14L-58-27L-60-8ZM-40 14L-56 29L-57 8Z', skin),
    flipper('M-70-2C-80-22-94-42-109-47C-106-28-100-12-93 1C-98 12-102 24-103 36C-90 30-78 16-70 6Z', skin),
    trunk(
      'M108-5C84-38-4-48-78-4L-78 6C-30 26 20 42 66 29C88 22 102 8 108-5Z',
      skin,
      shape('M110-2C76 4 50 2 20 10C-10 17-50 9-80 4V50H110Z', skin.belly),
      marks,
    ),
    shape('M96 8C84 26 62 28 50 11C66 14 82 13 96 8Z', '#7a1030', skin.edge, 1.6) + teeth(54, 12.5, 6, 6.6, 6.5, -0.5),
    line(
      times(3, i => `M${42 - i * 7} -11q-5 9-1 18`),
      alpha(skin.edge, 0.6),
      1.8,
    ),
    flipper('M24 16C16 40-4 56-22 57C-12 44-6 30 0 16', skin),
    fierceEye(72, -9, 6.5, skin.edge),
    ornament,
  );
}

const tigerStripes = (colour: string) =>
  shape(
    times(6, i => `M${22 - i * 17} -42q-2 ${26 + i} -9 ${38 + i}q-3-18-2-38Z`),
    colour,
  );

export const blueShark = (): Picture =>
  shark(skinOf('#6f9cf0', { back: '#3a55b8', belly: '#f4f9ff', edge: '#141c5a' }), '');

export const silverShark = (): Picture =>
  shark(
    skinOf('#e4ecf7', { back: '#8a9bbd', belly: '#ffffff', edge: '#2c3856' }),
    tigerStripes('#5a6c9688'),
    glints([52, -24, 9], [-30, -4, 7], [-92, -24, 6]),
  );

export const goldenShark = (): Picture =>
  shark(GOLD, tigerStripes('#d45f0599'), crown(58, -27, 0.72, 16) + glints([16, -18, 9], [-40, 4, 7], [-92, -24, 6]));

/** Its body lies above the origin, where its circles are. */
function whale(skin: Skin, ornament: Ink): Picture {
  return drawing(
    [372, 220],
    flipper('M-112-18C-122-52-148-80-178-78C-170-58-164-36-148-20C-164-4-172 16-176 38C-146 38-122 14-112-8Z', skin),
    flipper('M-8-66C-20-84-36-90-50-88C-44-76-46-64-52-52Z', skin),
    trunk(
      'M180-18C182-66 136-84 76-82C0-80-62-50-128-26L-128-8C-70 4-30 42 60 42C130 42 178 28 180-18Z',
      skin,
      shape('M184-12C150 4 112 4 84-4C40 14-40 6-130-12V60H184Z', skin.belly),
      line(
        times(4, i => `M${176 - i * 6} ${4 + i * 9}C120 ${22 + i * 8} 40 ${18 + i * 9} ${-50 + i * 16} ${10 + i * 7}`),
        alpha(skin.edge, 0.25),
        2,
      ),
      spots(
        alpha(skin.belly, 0.55),
        [40, -60, 6],
        [18, -50, 4],
        [-4, -52, 5],
        [-28, -40, 3.6],
        [58, -48, 3.4],
        [-52, -34, 3],
      ),
    ),
    line('M179-11C150 4 112 4 88-4q-4-2-5-7', skin.edge, 2.8),
    flipper('M56 8C48 44 18 66-12 66C0 48 10 26 22 6', skin),
    eye(108, -28, 11) + spots('#ff8aa055', [92, -12, 9]),
    ornament,
  );
}

export const blueWhale = (): Picture =>
  whale(
    skinOf('#4f86f5', { back: '#2f44b8', belly: '#e6f6ff', edge: '#101a5c' }),
    line('M112-83q-2-20-20-19M114-83q4-22 22-17', '#d8f8ff', 5) +
      spots('#d8f8ff', [84, -98, 3.4], [144, -94, 3.4], [113, -104, 3.4]),
  );

export const goldenWhale = (): Picture =>
  whale(
    GOLD,
    crown(112, -78, 0.85, 8) +
      gem(40, -34, 9, '#ff3d5e') +
      gem(8, -30, 7, '#22d08a') +
      gem(-20, -25, 5.5, '#35c8ff') +
      glints([150, -50, 12], [66, -62, 9], [-76, -24, 9], [-154, -54, 8]),
  );
