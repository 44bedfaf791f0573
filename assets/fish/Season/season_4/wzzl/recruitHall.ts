/** The hall in which the king receives the talents of the land. */

import type { Picture } from '@game/assets/art';
import { chip, gilded, GILT, piece, RED, written } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  type Ink,
  line,
  oval,
  shape,
  times,
  within,
} from '@game/assets/fish/fish/drawings/pen';

/** The upper part of a page of the king road, with its round corners. */
const [X, Y, CORNER] = [478, 156, 20];
/**
 * The outline starts at the bottom left, climbs to y -136, rounds the corner to x -458 and runs
 * across to mirror itself on the right. The bottom corners stay square, because the picture covers
 * just the upper part of the page.
 */
const HALL = `M${-X} ${Y}V${CORNER - Y}Q${-X} ${-Y} ${CORNER - X} ${-Y}H${X - CORNER}Q${X} ${-Y} ${X} ${CORNER - Y}V${Y}Z`;
/**
 * Height at which wall and floor meet, with y growing downwards; the floor takes the 92 units from
 * here to the lower edge.
 */
const FLOOR = 64;

/**
 * The width is half the shaft, so 17 draws a pillar 34 wide. The shaft starts 10 above the upper
 * edge and relies on the hall's outline to cut it off. The shadow comes first to lie beneath the
 * base.
 */
const pillar = (x: number, width: number): Ink =>
  at(
    [x, 0],
    shape(oval(6, FLOOR + 6, width * 1.3, 9), '#1a083a66'),
    piece(`M${-width} ${FLOOR}V${-Y - 10}H${width}V${FLOOR}Z`, RED),
    gilded(`M${-width - 5} ${FLOOR + 6}V${FLOOR - 10}H${width + 5}V${FLOOR + 6}Z`),
    gilded(`M${-width - 3}-118H${width + 3}V-106H${-width - 3}Z`),
  );

/**
 * Glow, cord, body and caps are painted in that order, so the body hides the inner ends of the
 * cord and tassel and the caps close it above and below.
 */
const lantern = (x: number, y: number): Ink =>
  at(
    [x, y],
    shape(oval(0, 0, 62, 56), { radial: ['#ffc25a99', '#ffc25a00'] }),
    line('M0-60V-22M0 20V42', GILT, 3),
    piece(oval(0, 0, 24, 20), '#ff5a3c', line('M-10-18Q-16 0-10 18M10-18Q16 0 10 18M0-20V20', '#ffd06a99', 2)),
    gilded('M-10-24H10V-17H-10ZM-10 17H10V24H-10Z'),
  );

/**
 * Paints from back to front inside the hall's outline: wall, glow and rays, medallion, floor,
 * carpet, pillars with lanterns, and the beam last to cover the pillars' tops. The 14 rays turn by
 * 25.7 degrees each, 359.8 in all, which closes the circle. Floor lines start 70 apart at the wall
 * and end 130 apart at the front, which gives the floor its depth.
 */
export const recruitHall = (): Picture =>
  drawing(
    [2 * X, 2 * Y],
    within(
      HALL,
      shape(HALL, ['#3a1c86', '#6c3cc0 0.5', '#a86ae0']),
      times(13, i => line(`M${-480 + i * 80}-160V${FLOOR}`, '#ffffff12', 3)),
      times(4, i => line(`M${-X} ${-130 + i * 56}H${X}`, '#ffffff12', 3)),
      shape(oval(0, -20, 420, 190), { radial: ['#ffe9a0cc', '#ffc86a55 0.5', '#ffc86a00'] }),
      times(14, i => at([0, -20, 1, i * 25.7], shape('M-7-60L-26-420H26L7-60Z', ['#fff0b800', '#fff0b83a']))),
      piece(oval(0, -20, 92), '#8a4fd8', line(oval(0, -20, 80), GILT, 4)) + line(oval(0, -20, 92), GILT, 6),
      written('贤', 0, -20, 120, '#c4a0f0'),
      shape(`M${-X} ${FLOOR}H${X}V${Y}H${-X}Z`, ['#c88ae8', '#5a2ea0']),
      line(`M${-X} ${FLOOR}H${X}`, '#ffe9a0', 4),
      times(11, i => line(`M${(i - 5) * 70} ${FLOOR}L${(i - 5) * 130} ${Y}`, '#ffffff22', 2)),
      shape(`M-190 ${FLOOR}H190L300 ${Y}H-300Z`, ['#ff7a5a', '#c8243c'], '#7a1030', 2) +
        line(`M-178 ${FLOOR}L-282 ${Y}M178 ${FLOOR}L282 ${Y}`, GILT, 5),
      bothSides(pillar(446, 17), lantern(350, -70)),
      chip(`M${-X - 5} ${-Y - 5}H${X + 5}V-142H${-X - 5}Z`, '#8a1c3c') + line(`M${-X}-140H${X}`, GILT, 4),
      line(`M${-X} ${Y - 2}H${X}`, GILT, 5),
    ),
  );
