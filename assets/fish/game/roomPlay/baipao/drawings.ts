/** A card room under the sea: green baize, red curtains, chips, and a seal who deals. */

import { BACKDROP_SIZE, type Picture } from '@game/assets/art';
import { cheeks, eyes } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  ball,
  chip,
  dashed,
  folds,
  gilded,
  GILT,
  piece,
  RED,
  SNOW,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  glints,
  type Ink,
  line,
  moved,
  oval,
  shape,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * A spade, a heart and a diamond, drawn around the origin so that they can be scaled in place.
 * Index 0 is the only dark suit, which plainCard relies on when it picks the colour.
 */
const SUITS = [
  'M0-20C14-6 22 0 22 8C22 18 8 20 3 10L7 24H-7L-3 10C-8 20-22 18-22 8C-22 0-14-6 0-20Z',
  'M0 22C-34-2-16-28 0-10C16-28 34-2 0 22Z',
  'M0-22L17 0L0 22L-17 0Z',
];

/**
 * A circle of radius 34.4 is about 216 long and a dash with its gap 27, so exactly eight marks fit
 * around the rim. The butt caps matter: round ones would add 11 to each dash and nearly close the
 * gaps of 14.
 */
const gamingChip = (colour: string): Ink =>
  piece(oval(0, 0, 40), colour, `<g stroke-linecap="butt">${dashed('13 14', line(oval(0, 0, 34.4), '#fff', 11))}</g>`) +
  gilded(oval(0, 0, 23)) +
  at([0, -1, 0.66], shape(SUITS[0], '#7a3b00'));

/**
 * Builds from the bottom up, each chip 9 higher and drawn over the one below. The sideways shift
 * repeats 0, 2, 4, so the pile looks uneven without leaning; the seventh chip is back at x and 54
 * above the first.
 */
const stack = (x: number, y: number, count: number, colour: string): Ink =>
  times(count, i =>
    at(
      [x + (i % 3) * 2, y - i * 9],
      chip('M-34 0v8a34 11 0 0 0 68 0v-8Z', colour),
      dashed('9 14', line('M-30 9q30 13 60 0', '#fff', 4)),
      chip(oval(0, 0, 34, 11), colour),
    ),
  );

/**
 * The card stands above the origin, its lower edge at -8, so turning it about the origin swings it
 * like a card held in a hand.
 */
const plainCard = (suit: number): Ink =>
  piece('M-24-84H24Q28-84 28-80V-12Q28-8 24-8H-24Q-28-8-28-12V-80Q-28-84-24-84Z', SNOW) +
  at([0, -50, 0.7], shape(SUITS[suit], suit ? RED : '#24204a'));

/**
 * From left to right a diamond, a spade and a heart, at -26, 0 and 26 degrees, each lying over the
 * one before.
 */
const fanOfCards = (): Ink => times(3, i => moved(`rotate(${(i - 1) * 26})`, plainCard((i + 2) % 3)));

export const pointsChip = (): Picture => drawing([86, 86], gamingChip(RED));

/**
 * The chip is drawn last, to cover the point where the three cards meet.
 */
export const cardsAndChip = (): Picture =>
  drawing([130, 116], at([0, 34], fanOfCards()), at([0, 28, 0.66], gamingChip(RED)));

/**
 * Here times joins path data and not finished drawings, so the whole lattice is one line: twelve
 * strokes leaning each way, 16 apart, starting well beyond both sides of the panel.
 */
export const cardBack = (): Picture =>
  drawing(
    [84, 114],
    shape('M-32-55H32Q40-55 40-47V47Q40 55 32 55H-32Q-40 55-40 47V-47Q-40-55-32-55Z', '#fffdf4', '#5a2030'),
    piece(
      'M-34-49H34V49H-34Z',
      '#c81e3c',
      line(
        times(12, i => `M${-90 + i * 16}-50l60 100M${90 - i * 16}-50l-60 100`),
        '#ffffff30',
        1.5,
      ),
    ),
    gilded('M0-30L24 0L0 30L-24 0Z'),
    at([0, -1, 0.56], shape(SUITS[0], '#8a1214')),
  );

/**
 * Later pieces cover earlier ones, and the order carries the pose: the cards come after the body
 * and the flipper after the cards, so the seal seems to hold them. Shapes inside bothSides are
 * drawn for the right side and mirrored.
 */
export function dealer(): Picture {
  const coat = '#4a86ff';
  // The cards reach to about x 145, beyond the picture's half width of 130. Shrinking to 0.97 and
  // moving 16 to the left brings them to about 125 and leaves the left flipper at about -125.
  return drawing(
    [260, 340],
    at(
      [-16, 0, 0.97],
      bothSides(piece('M10 140Q50 128 84 158Q44 172 6 162Z', coat)),
      piece('M-56-10H56C96 70 80 158 0 158C-80 158-96 70-56-10Z', coat, shape(oval(0, 86, 52, 76), '#eaf4ff')),
      bothSides(piece('M22 6L60 0C76 36 80 76 72 112L26 104Q8 56 22 6Z', '#8a1230', folds('M44 70h20', '#8a1230', 3))),
      at([84, 44, 0.8, 18], fanOfCards()),
      piece(oval(78, 46, 22, 15), coat),
      piece('M-58 14Q-104 26-112 70Q-76 72-58 48Z', coat),
      at(
        [0, -48],
        piece(oval(0, 0, 70, 60), coat, shape(oval(0, 40, 50, 30), '#eaf4ff')),
        at([0, -4], eyes({ iris: '#14387a', brows: '#14387a' }, 28), cheeks(46, 22)),
        bothSides(chip(oval(13, 26, 15, 12), SNOW), line('M22 23l34-6M23 29l32 4', '#14387a', 1.8)),
        chip('M-10 12H10Q8 24 0 24Q-8 24-10 12Z', '#24204a'),
        at(
          [-6, -52, 1, -8],
          piece('M-32 0L-37-58Q0-68 37-58L32 0Z', '#3a3050', line('M-40-13H40', RED, 14)),
          piece(oval(0, 0, 56, 10), '#3a3050'),
        ),
      ),
      bothSides(gilded('M0 18L28 4V32Z')) + ball(0, 18, 7, RED),
    ),
  );
}

/**
 * The faint suits fill seven rows of 18, with odd rows shifted by half a step: number 19 is in row
 * 1, column 1, at [-560, -180]. As 18 is a multiple of 3, a column keeps one suit all the way
 * down. The 14 swags are 104 wide and 100 apart, so they overlap without gaps. The side curtains
 * come later and cover the ends of the row.
 */
export const cardRoom = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', { radial: ['#1fa870', '#0c6a48 0.55', '#042c22'] }),
    times(126, i =>
      at(
        [-680 + (i % 18) * 80 + (Math.floor(i / 18) % 2) * 40, -270 + Math.floor(i / 18) * 90, 0.7],
        shape(SUITS[i % 3], '#ffffff0d'),
      ),
    ),
    line(oval(0, 60, 660, 330), '#ffe68044', 4),
    times(14, i =>
      at(
        [-650 + i * 100, -320],
        piece('M-52-6H52Q52 40 0 40Q-52 40-52-6Z', '#b8142e', line('M-52 0Q-50 38 0 38Q50 38 52 0', GILT, 8)),
      ),
    ),
    bothSides(
      piece(
        'M700-326H560Q566-90 660 30Q600 160 620 326H700Z',
        '#b8142e',
        folds('M600-320Q606-110 672 24M644-320Q646-120 684 20M672 40Q640 170 660 320', '#b8142e', 6),
      ),
      gilded('M646 18L700 8V40L646 42Z'),
      stack(590, 296, 7, '#2f7dff') + stack(640, 306, 4, RED),
    ),
    glints([-330, -250, 10], [260, -262, 8], [330, -236, 12]),
  );

/** A gilded cabinet with a window for three cards and a strip for the hand's name. */
export const cabinet = (): Picture =>
  drawing(
    [356, 236],
    gilded('M-150-92H150Q172-92 172-70V92Q172 114 150 114H-150Q-172 114-172 92V-70Q-172-92-150-92Z'),
    piece('M-144-78H144Q158-78 158-64V86Q158 100 144 100H-144Q-158 100-158 86V-64Q-158-78-144-78Z', '#b8142e'),
    shape('M-146-72H146V50H-146Z', { radial: ['#1fa870', '#06402e'] }, '#ffe680', 3),
    shape('M-130 57H130Q146 57 146 76Q146 95 130 95H-130Q-146 95-146 76Q-146 57-130 57Z', '#3a0612', '#ffc21a', 2),
    times(11, i => ball(-150 + i * 30, 107, 4.5, i % 2 ? '#fff' : RED)),
    bothSides(times(6, i => ball(165, -66 + i * 30, 4.5, i % 2 ? '#fff' : RED))),
    piece('M-84-78L-92-102Q0-128 92-102L84-78Q0-86-84-78Z', '#0c8a5a', line('M-92-102Q0-128 92-102', GILT, 6)),
    written('翻牌赢积分', 0, -97, 23, '#fff3a0'),
  );
