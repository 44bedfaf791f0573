/** A fishing fair in a sunny harbour, and the cormorant that wins it. */

import type { Picture } from '@game/assets/art';
import { eyes } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  ball,
  chip,
  darker,
  type Figure,
  folds,
  GILT,
  inks,
  paler,
  piece,
  RED,
  rod,
  SNOW,
  WOOD,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  eye,
  glints,
  type Ink,
  line,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import { BACKDROP_SIZE } from '@game/assets/theme/tokens';

/**
 * These colours are shared across the drawings: BEAK also paints the legs and feet, STRAW one
 * pennant in four, and CREAM the sails, awnings and bollards, so a new value shows in several
 * places.
 */
const [BEAK, STRAW, SEA, CREAM] = ['#ff9a2a', '#ffd66a', '#1fa0d8', '#fff6dc'];
/**
 * The tail takes a darker shade of this and the wing a paler one, so both follow when it changes.
 */
const PLUMAGE = '#3c6a80';

/** It looks to the left. */
const fish = (colour: string): Ink =>
  inks(
    piece('M26 0L54-20Q46 0 54 20Z', colour),
    piece('M-44 0Q-12-30 32 0Q-12 30-44 0Z', colour, folds('M-18-16Q-10 0-18 16M2-12q6 12 0 24', colour)),
    eye(-28, -4, 6),
  );

/** With a straw hat, a rod, and the catch of the day in its beak. */
export const cormorant = (): Figure => ({
  back: piece('M30 30Q110 10 132 58Q112 62 122 82Q96 82 90 100Q60 104 30 90Z', darker(PLUMAGE)),
  body: inks(
    rod('M-14 100V128M22 100V128', BEAK, 9),
    bothSides(piece('M8 124H42L34 138H4Z', BEAK)),
    piece(
      'M-40-10C-74 44-52 112 8 114C78 112 92 50 44 10Z',
      PLUMAGE,
      shape(oval(-14, 76, 38, 42), ['#ffffff', '#d4ecf0']),
    ),
    piece(
      'M0 34Q58 14 86 54Q70 62 74 78Q52 78 46 92Q10 88 0 34Z',
      paler(PLUMAGE, 0.2),
      folds('M26 48L62 66M22 62L46 78', PLUMAGE),
    ),
    piece('M-46 2Q0 24 40 0L44 16Q0 42-50 20Z', RED, folds('M-30 14L-28 26M10 16V28', RED)),
  ),
  head: at(
    [-4, -50],
    at([-84, 10, 0.95, -80], fish('#4ac8f0')),
    piece(oval(0, 0, 48, 44), PLUMAGE),
    // The bare, golden throat, and the hook at the end of the bill.
    piece('M-6 40Q-44 38-50 12L-104 18Q-60 28-44 22Q-30 44-6 40Z', BEAK),
    piece(
      'M-34-12Q-74-8-104 2Q-122 8-116 28Q-106 18-98 18Q-60 20-30 22Q-18 6-34-12Z',
      paler(BEAK, 0.2),
      folds('M-98 12Q-66 8-38 8', BEAK),
    ),
    spots('#ffffff', [30, 16, 9]),
    at([2, -8], eyes({ iris: '#3a78c8', eyes: 'bright' }, 17)),
    piece('M-66-24Q0-54 66-24Q62-10 0-18Q-62-10-66-24Z', STRAW, folds('M-50-24Q0-40 50-24', STRAW)),
    piece(
      'M-36-30Q-34-74 0-74Q34-74 36-30Q0-42-36-30Z',
      STRAW,
      line('M-37-32Q0-45 37-32', RED, 10),
      folds('M-22-50Q0-58 22-50', STRAW),
    ),
  ),
  arm: inks(
    rod('M56 60L104-112', WOOD, 6),
    line('M104-112Q136-60 128-4', '#ffffff', 2.4),
    at([128, 4], ball(0, 0, 9, RED), line('M-9 0H9', SNOW, 3)),
    piece('M24 34Q62 26 80 40Q70 62 36 60Z', PLUMAGE),
  ),
});

/** The event's token: a fish on a golden coin. */
export const coin = (): Picture =>
  drawing(
    [100, 100],
    piece(oval(0, 0, 46), GILT, line(oval(0, 0, 38), '#e08a0a', 2.6)),
    at([-3, 0, 0.66, -16], fish('#2fa0e8')),
    glints([30, -30, 9]),
  );

/**
 * The origin is at the foot of the mast: the hull reaches 44 below it and the masthead flag 174
 * above. The caller's point is therefore near the deck, not the keel.
 */
const boat = (hull: string, sail: string): Ink =>
  inks(
    rod('M0 0V-150', WOOD, 8),
    piece('M8-146Q92-90 84-20H8Z', sail, shape('M10-74Q60-80 88-56L86-36Q50-52 10-46Z', CREAM)),
    piece('M-8-130Q-58-80-56-20H-8Z', CREAM),
    piece('M-100-8H104Q94 40 60 44H-60Q-92 40-100-8Z', hull, line('M-96 8H100', CREAM, 6)),
    chip('M0-150L34-162L0-174Z', RED),
  );

/**
 * Posts, counter, fish and awning are painted in that order, so the awning hides the post tops and
 * the fish lie over the counter's edge. Fish stand 24 apart from -48 to 48. The six awning strips
 * start 28 apart from -84, and each flares to 32 at its hem, so the next one covers the extra 4.
 */
const stall = (colour: string): Ink =>
  inks(
    rod('M-64 0V-90M64 0V-90', WOOD, 9),
    piece('M-74-36H74V0H-74Z', WOOD, folds('M-74-18H74', WOOD)),
    times(5, i => at([-48 + i * 24, -44, 0.36, -80], fish(['#ff8a6a', '#4ac8f0', '#ffd04a'][i % 3]))),
    times(6, i => chip(`M${-84 + i * 28}-112h28l4 34q-16 16-32 0Z`, i % 2 ? CREAM : colour)),
  );

/**
 * The point given is near the cloud's middle, 18 above its flat base. The fill is slightly
 * transparent, so some sky shows through.
 */
const cloud = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    shape(
      'M-92 18C-122 14-110-18-82-12C-82-42-40-46-30-24C-14-56 38-52 44-20C70-34 98-16 88 4C116 0 112 20 92 18Z',
      '#ffffffe0',
    ),
  );

/**
 * Two swags of cord meet at x 0, with 14 flags on each. The cord comes first in the joined ink, so
 * the flags cover it.
 */
const pennants = (y: number): Ink =>
  line(`M-700 ${y}Q-350 ${y + 70} 0 ${y}Q350 ${y + 70} 700 ${y}`, '#fffdf0', 3.5) +
  times(28, i => {
    // How far along its own swag a flag hangs, from 0 to 1. The half step keeps flags off the
    // knots, and the remainder starts the second swag afresh: flags 0 and 14 both get about 0.036.
    const t = ((i + 0.5) / 14) % 1;
    // This repeats the cord's curve: a control point 70 lower gives a drop of 2·70·t·(1-t), at
    // most 35 in mid-swag. Flag 6 has t 0.464, so it hangs at x -375, about 34.8 below y. Change
    // the cord's 70 or 700 and these numbers must change too.
    return at(
      [-700 + (i + 0.5) * 50, y + 140 * t * (1 - t)],
      chip('M-14 0H14L0 28Z', [RED, STRAW, '#3ac888', '#4ab0f0'][i % 4]),
    );
  });

/**
 * Paints from far to near, since later ink covers earlier: the sea hides the foot of the green
 * shore, the quay hides the lower waves, and the pennants come last, in front of everything.
 */
export function harbour(): Picture {
  // Half the backdrop each way, because the origin is in its middle and y counts downwards.
  const [x, y] = [BACKDROP_SIZE[0] / 2, BACKDROP_SIZE[1] / 2];
  // Multiplying by 0.618 and keeping the fraction scatters the waves without chance, so the
  // picture is the same each time: rows 0, 1 and 2 start at x -660, 143 and -353. The bollards run
  // from -370 to 510, which just fits between the two stalls.
  return drawing(
    BACKDROP_SIZE,
    shape(`M${-x} ${-y}H${x}V${y}H${-x}Z`, ['#3ab4f0', '#a8e8fa 0.4', '#fff4d0 0.56']),
    cloud(-520, -190, 1.3) + cloud(40, -260, 1) + cloud(500, -200, 1.4),
    shape(`M${x} 20Q560-70 400 0Q300-40 190 26V50H${x}Z`, ['#7ad08a', '#3a9a6a']),
    shape(`M${-x} 30H${x}V${y}H${-x}Z`, ['#5ad0f0', SEA, '#0f5aa8']),
    times(26, i => line(`M${((i * 0.618) % 1) * 1300 - 660} ${50 + i * 9}q14-9 28 0q14 9 28 0`, '#ffffff77', 3.4)),
    at([-560, 62], boat('#e8503a', '#ffb02a')) + at([610, 40, 0.7], boat('#3a78c8', '#3ac888')),
    at(
      [0, 208],
      shape(`M${-x} 0H${x}V112H${-x}Z`, ['#d8a060', '#8a5428']),
      times(22, i => line(`M${-x + i * 64} 0l-19 112`, '#6a3c1c77', 4)) + line(`M${-x} 0H${x}`, CREAM, 6),
      at([-630, 4], stall(RED)) + at([620, 4, 1.1], stall('#3ac888')),
      times(9, i => at([-370 + i * 110, 12], rod('M0 26V-20', WOOD, 16), ball(0, -24, 9, CREAM))),
    ),
    pennants(-y + 8),
  );
}
