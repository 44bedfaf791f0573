/** The lobby of a small hotel, and the raccoon who has kept a room for you and your friends. */

import type { Picture, Size } from '@game/assets/art';
import { muzzle } from '@game/assets/fish/fish/drawings/figures/beasts';
import {
  ball,
  type Figure,
  folds,
  gilded,
  GILT,
  inks,
  piece,
  RED,
  rod,
  SNOW,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, bothSides, drawing, type Ink, line, oval, shape, spots, times } from '@game/assets/fish/fish/drawings/pen';

/**
 * COAT and MASK are the light and dark fur, and both recur in the tail, the head and the paws, so
 * they have to contrast with each other.
 */
const [COAT, MASK, CREAM, LAMP] = ['#a4aabc', '#4a4c66', '#f6f2ee', '#ffd88a'];

/** It hangs from its ring at the origin, with the number of the room. */
const roomKey = (): Ink =>
  inks(
    line(oval(0, 6, 11), '#8a4504', 8),
    line(oval(0, 6, 11), GILT, 4),
    at([10, 14, 1, -18], gilded('M-5 0H5V54H22V64H5V72H18V82H-5Z')),
    at(
      [-8, 16, 1, 16],
      piece('M-17 0H17L22 12V62H-22V12Z', RED, line('M-16 20V56H16V20Z', '#ffd0a0', 2)),
      written('8', 0, 39, 30, SNOW),
    ),
  );

/**
 * Later strokes cover earlier ones, so the legs come before the jacket, whose hem hides their
 * tops. One button and its braid are drawn at each of three heights and mirrored into pairs. In
 * the arm the key goes first and the paw last: the ring's top edge is at y = 13 and the paw
 * reaches down to 23, so the paw closes over the ring. Moving the hand means moving the key by the
 * same amount.
 */
export const bellhop = (): Figure => ({
  back: inks(rod('M34 110C90 130 128 96 120 40', COAT, 38), line('M64 104l6 34M96 92l28 22M104 62l36 2', MASK, 14)),
  body: inks(
    bothSides(piece(oval(28, 136, 25, 12), MASK)),
    bothSides(piece('M4 92H44L40 132H8Z', '#3a3c5a')),
    piece('M-38 4H38C60 40 62 80 52 104Q0 118-52 104C-62 80-60 40-38 4Z', RED, line('M0 14V112', '#8a1220', 3)),
    ...[36, 58, 80].map(y => bothSides(ball(15, y, 5.5, GILT), line(`M18 ${y}H38`, GILT, 3))),
    rod('M-46 30Q-78 50-60 78', RED, 21),
    ball(-56, 84, 13, MASK),
  ),
  head: inks(
    bothSides(piece('M34-76C34-116 78-116 78-74L66-54Z', COAT, shape(oval(58, -80, 11, 15), '#ffb8b0'))),
    piece(
      'M0-98C50-98 76-76 80-46L100-18Q84-12 74 0Q44 20 0 20Q-44 20-74 0Q-84-12-100-18L-80-46C-76-76-50-98 0-98Z',
      COAT,
    ),
    bothSides(
      shape('M8-62Q40-80 76-52L58-42Q30-50 10-46Z', CREAM),
      shape('M8-48C30-56 66-48 88-14C66-2 30-4 12-20Z', MASK),
    ),
    shape(oval(0, -4, 34, 22), CREAM),
    at([0, -34, 1.14], muzzle({ iris: '#b8742c', brows: '#5a5c74', mouth: 'laugh' }, '#2a2438', 28)),
    piece('M-36-92L-32-126Q0-138 32-126L36-92Q0-106-36-92Z', RED, line('M-35-98Q0-112 35-98', GILT, 7)),
    ball(0, -132, 6, GILT),
  ),
  arm: inks(at([92, 18], roomKey()), rod('M44 32Q82 44 90 16', RED, 21), ball(92, 10, 13, MASK)),
});

/**
 * Only x can vary. The foot is fixed at 168, just below the line where the lobby's floor begins,
 * so the floor has to be painted after the door to cover the joint. The number is centred on the
 * gilded plate at (0, -24).
 */
const door = (x: number, number: string): Ink =>
  at(
    [x, 0],
    shape('M-58 168V-70Q-58-112 0-112Q58-112 58-70V168Z', '#6a3418', '#3a1a0c', 3),
    piece(
      'M-47 168V-64Q-47-100 0-100Q47-100 47-64V168Z',
      '#3a9aa8',
      line('M-30 140V70H30V140ZM-30 44V-50Q0-76 30-50V44Z', '#1c6470', 4),
    ),
    ball(34, 56, 6, GILT),
    gilded(oval(0, -24, 17)) + written(number, 0, -24, 22, '#7a3a08'),
  );

/**
 * The glow is painted first so that the bracket and the shade stand out against it. It spreads 92
 * from the lamp, and its last colour is fully transparent, so it fades into the wall without an
 * edge.
 */
const lamp = (x: number): Ink =>
  at(
    [x, -60],
    spots({ radial: ['#fff6c8', '#ffe08a66 0.4', '#ffe08a00'] }, [0, 0, 92]),
    rod('M0 10V34', GILT, 5),
    piece('M-16-18H16L24 14H-24Z', LAMP),
  );

/**
 * Builds the room from back to front, each layer hiding the raw end of the one before: the lower
 * panel starts at 96 and covers the wall stripes that stop at 110, and the floor starts at 166 and
 * covers the panel's foot.
 */
export function lobby([width, height]: Size): Picture {
  const [x, y] = [width / 2, height / 2];
  // The stripes start at the left edge and stand 50 apart, so fifteen of them reach 700 across; a
  // picture wider than about 750 needs more. The lamps at 90 and 322 flank the door at 208, and
  // the rug spreads in front of it.
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#d8824a', '#a8502c']),
    times(15, i => line(`M${i * 50 - x}${-y}V110`, '#7a341855', 14)),
    shape(`M${-x} 96H${x}V168H${-x}Z`, ['#8a4a24', '#5a2a14'], '#ffce8a', 3),
    door(208, '8'),
    lamp(90),
    lamp(322),
    shape(`M${-x} 166H${x}V${y}H${-x}Z`, [WOOD, '#6a3418'], '#ffce8a', 3),
    shape('M60 186H340L380 242H20Z', ['#e0424c', '#a01c34'], GILT, 4),
    folds(`M${-x} 200H20M${-x} 224H10`, WOOD, 3),
  );
}
