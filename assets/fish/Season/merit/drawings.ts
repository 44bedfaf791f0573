/** The three camps' banners, and the map that they fight over. */

import {
  adjust,
  alpha,
  canvas,
  clip,
  glow,
  mix,
  type Picture,
  rays,
  rect,
  type Size,
  toneFrom,
} from '@game/assets/art';
import { at, drawing, type Ink, line, oval, shape, times } from '@game/assets/fish/fish/drawings/pen';
import {
  ball,
  folds,
  GILT,
  gilded,
  piece,
  RED,
  rod,
  STEEL,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { sword } from '@game/assets/fish/fish/drawings/figures/wardrobe';
import { type Hero, heroFigure } from '../heroes/heroCard';

/** In the order of the camps' numbers. */
export const CAMP_LOOKS: readonly { sign: string; color: string; lord: Hero }[] = [
  { sign: '魏', color: '#3a7ae0', lord: 'caocao' },
  { sign: '蜀', color: '#2fae5c', lord: 'liubei' },
  { sign: '吴', color: '#e0483c', lord: 'sunquan' },
];

/**
 * The cloth is painted after the pole and starts at -34, inside the pole's thickness, so it seems
 * to hang from it. The knobs reach 38 + 5 = 43 sideways, just within the half-width of 44. The
 * gold trim runs 2 above the cloth's lower edge.
 */
export const emblem = ({ sign, color }: { sign: string; color: string }): Picture =>
  drawing(
    [88, 96],
    rod('M-34-36H34', WOOD, 6) + ball(-38, -36, 5, GILT) + ball(38, -36, 5, GILT),
    piece('M-28-34H28V26L0 42L-28 26Z', color, line('M-28 24L0 40L28 24', GILT, 7)),
    written(sign, 0, -6, 42, '#fff6d8'),
  );

/** Runs from its camp towards the rival's; the rounded end is at home. */
export function bar(color: string): Picture {
  // All the shades come from the one camp colour, so a change in `CAMP_LOOKS` recolours the whole
  // bar.
  const { top, bottom, rim, edge } = toneFrom(color);
  // Sized to lie inside `track`: 379 by 34 against 367 by 24 leaves 6 at each end and 5 above and
  // below. Change the two together.
  return rect([367, 24], [rim, top, bottom], { corner: 12, stroke: edge, strokeWidth: 2 });
}

/**
 * The corner of 17 is half the height of 34, so the ends are half circles.
 */
export const track = (): Picture =>
  rect([379, 34], ['#3a2a1c', '#6a5030'], { corner: 17, stroke: '#e8c183', strokeWidth: 3 });

/**
 * The glow comes first to lie behind the blades, and its last colour is the same gold with no
 * opacity, so it has no hard rim. The swords differ just in the signs of x and angle, 42 and -42,
 * which makes them cross.
 */
export const crossedSwords = (): Picture =>
  drawing(
    [64, 64],
    shape(oval(0, 0, 26), { radial: ['#fff8c8', '#ffc93c', '#ffc93c00'] }),
    at([-13, 14, 0.36, 42], sword(STEEL, RED)),
    at([13, 14, 0.36, -42], sword(STEEL, RED)),
  );

/**
 * The canvas, the background and the clipping shape all use this size, so the cut always follows
 * the card's edge.
 */
const CARD: Size = [140, 128];

/** A camp's lord before his colours. */
export function lordCard({ color, lord }: { color: string; lord: Hero }): Picture {
  // The gradient, the glow and the shade at the foot all take their colours from the camp's one
  // colour.
  const { top, bottom, edge, rim } = toneFrom(color);
  // The shade is laid last, over the figure, and thickens downwards until the lord's lower part
  // sinks into the edge colour. It is 58 high and centred at -36, so it runs from -7 to -65, one
  // past the card's edge at -64, and leaves no bright line there.
  const inside = canvas(
    CARD,
    rect(CARD, [top, bottom, edge]),
    glow(150, rim, { at: [0, 10], opacity: 0.8 }),
    adjust(heroFigure(lord), { scale: 0.58, at: [0, -14] }),
    rect([CARD[0], 58], [alpha(edge, 0), `${alpha(edge, 0.9)} 0.45`, edge], { at: [0, -36] }),
  );
  // Clipping comes after everything is stacked, so it rounds the corners and also cuts off
  // whatever of the figure sticks out of the card.
  return clip(inside, rect(CARD, '#fff', { corner: 18 }));
}

/**
 * Drawn around its own origin and then moved and scaled. The two fold lines start exactly at the
 * two peaks, (14, -30) and (-14, -22), so they must follow if the outline changes.
 */
const mountain = (x: number, y: number, scale: number): Ink =>
  at([x, y, scale], piece('M-40 20L-14-22L0-6L14-30L44 20Z', '#c89a5a', folds('M14-30L8 6M-14-22L-10 2', WOOD, 3)));

/** An old map of the realm. */
export function map(size: Size): Picture {
  // Kept in a constant because it is stroked twice, wide and pale and then thin and darker, and
  // both strokes must follow the same course.
  const river = 'M-380 60Q-260 10-160 50T40 40T220 80T380 50';
  // The heights of the mountains come from remainders, so they look scattered but are the same on
  // each run: in the upper row, i = 1 gives -150 + 67 = -83 and i = 2 gives -150 + 134 % 90 =
  // -106. The river, mountains and border have fixed coordinates that suit 760 by 484, where the
  // border keeps 8 from the edge; another `size` would not move them.
  return canvas(
    size,
    rect(size, ['#f6e2b4', '#ecd09a', '#dcb878']),
    rays(900, '#fff8dc', { opacity: 0.3, count: 12 }),
    drawing(
      size,
      line(river, '#a8d4d8', 24),
      line(river, '#7fbcc8', 3),
      times(7, i => mountain(-340 + i * 113, -150 + ((i * 67) % 90), 0.7)),
      times(5, i => mountain(-320 + i * 150, 170 - ((i * 41) % 60), 0.6)),
      line('M-372-234H372V234H-372Z', alpha(mix('#dcb878', '#5a3010', 0.6), 0.5), 3),
    ),
  );
}

/** The seal that stands over a united realm. */
export const throne = (): Picture =>
  drawing(
    [96, 84],
    gilded('M-34 4H34V32H-34Z', line('M-34 12H34', '#a8641c', 3)),
    piece(
      'M-16 4Q-30-22-6-28Q-4-40 8-32Q28-30 20-12Q30-8 18 4Z',
      '#2fd09a',
      folds('M-8-20q10-4 12 8M8-8q8 0 8 8', '#2fd09a'),
    ),
    written('天下', 0, 21, 17, '#8a1c24'),
  );
