/** A small sun who brings the day's gifts over the clouds. */

import type { Picture, Size } from '@game/assets/art';
import { cheeks, eyes, mouth } from '@game/assets/fish/fish/drawings/figures/faces';
import { ball, folds, fluffy, gilded, piece, RED, rod, spiky } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  glints,
  type Ink,
  moved,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

const [FLAME, FACE] = ['#ff9a1c', '#ffe04a'];

/**
 * The lid comes after the box and overlaps it by 4, which hides the joint. Each has its own strip
 * of ribbon, because the lid would cover a single long one. Half a bow is drawn and mirrored.
 */
const gift = (colour: string): Ink =>
  piece('M-34-16H34V34H-34Z', colour, folds('M-34-2H34', colour)) +
  gilded('M-8-16H8V34H-8Z') +
  piece('M-40-30H40V-12H-40Z', colour) +
  gilded('M-9-30H9V-12H-9Z') +
  bothSides(gilded('M0-30C8-54 40-54 32-38Q26-30 0-30Z'));

/**
 * Two rings of 12 rays lie behind the face. The rear one is larger and turned by 9 degrees, so its
 * points show beside the front ones. The arms and hands follow the gift, so the sun holds it in
 * front of the body.
 */
export const sun = (): Picture =>
  drawing(
    [300, 320],
    at([0, -20], moved('rotate(9)', piece(spiky(12, 138, 102), FLAME)), piece(spiky(12, 124, 100), '#ffc22a')),
    bothSides(rod('M36 84Q44 116 40 130', FLAME, 20), piece(oval(48, 136, 26, 15), RED)),
    at([0, -20], piece(oval(0, 0, 94), FACE)),
    at([0, -40, 1.6], eyes({ brows: '#b8500c', iris: '#c8500c' }, 25), cheeks(40, 18), at([0, 24], mouth('laugh'))),
    at([0, 92], gift('#3a9cf0')),
    bothSides(rod('M88 24Q100 78 46 92', FLAME, 21), ball(44, 92, 12, FACE)),
    glints([-66, -76, 12]),
  );

/** The packs, the left one and the right. */
export const parcel = (colour: string): Picture =>
  drawing([150, 150], at([0, 14, 1.5], gift(colour)), glints([-44, -40, 11], [50, 10, 8]));

/**
 * Ten rays instead of the figure's twelve; they span 92 of the 96 units.
 */
export const token = (): Picture => drawing([96, 96], piece(spiky(10, 46, 33), FLAME), ball(0, 0, 28, FACE));

/**
 * One outline serves for all the clouds; only place, scale and colour differ.
 */
const cloud = (x: number, y: number, scale: number, colour: string): Ink =>
  at([x, y, scale], piece(fluffy(9, 130, 42), colour));

/**
 * Sets the rising sun left of the centre. The beams and the glow share the point (-260, 60), so
 * they must be moved together.
 */
export function dawn([width, height]: Size): Picture {
  const [x, y] = [width / 2, height / 2];
  // Twelve beams at steps of 30 degrees close the circle. Each wedge is only about 8 degrees wide,
  // so the sky shows between them.
  const beam = (i: number) => at([-260, 60, 1, i * 30], shape('M0 0L-60-900H60Z', ['#ffffff22', '#ffffff00']));
  // The hills follow the beams and the glow, and so hide their lower parts. The last nine clouds
  // line the bottom from x -720 to 720, alternating between y 290 and 316.
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#3ab0f0', '#9ae0ff 0.5', '#fff0b0']),
    times(12, beam),
    spots({ radial: ['#fffbe0', '#ffe99088 0.5', '#ffe99000'] }, [-260, 60, 340]),
    shape(`M${-x} 190L-520 60L-380 170L-190 40L0 180L220 70L400 190L560 90L${x} 200V${y}H${-x}Z`, [
      '#7ac8e0',
      '#4a9ac8',
    ]),
    cloud(-560, -190, 0.9, '#ffffff'),
    cloud(420, -210, 1.1, '#ffffff'),
    cloud(60, -250, 0.6, '#ffffff'),
    times(9, i => cloud(i * 180 - 720, 290 + (i % 2) * 26, 1.25, '#fff6dc')),
  );
}
