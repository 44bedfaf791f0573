/** The horizons that rise behind the shows. They are white, and take the colour of their skill. y points down. */

import type { Picture } from '@game/assets/art';
import { at, bothSides, drawing, type Ink, line, moved, oval, shape, times } from '../fish/drawings/pen';

/**
 * White at about 69 and 8 percent opacity; having no hue of its own lets the skill's colour tint
 * it.
 */
const MIST = ['#ffffffb0', '#ffffff14'];

const solid = (outline: string) => shape(outline, MIST);
const stroke = (course: string, width: number) => line(course, '#ffffff70', width);

/** Stands `thing` on the floor from edge to edge: tall at the sides, and low in the middle, where the cannon is. */
const row = (count: number, thing: Ink): Ink =>
  times(count, i => {
    // Runs from -1 at the left edge to 1 at the right. The count must be at least 2, or this
    // divides by zero.
    const side = (2 * i) / (count - 1) - 1;
    // Size goes from 0.4 in the middle to 1.15 at the edges, and odd places shrink to 0.78 of
    // that. With an odd count, mirrored places share the same parity, so both halves match.
    const scale = (0.4 + 0.75 * Math.abs(side)) * (i % 2 ? 0.78 : 1);
    // The right half is mirrored by a negative x scale. Things are drawn upwards from y 0, and 80
    // is the bottom edge of the 160 high picture.
    return at([330 * side, 80], moved(`scale(${side > 0 ? -scale : scale} ${scale})`, thing));
  });

/**
 * One storey: a curved roof with a wall half as wide below it. The wall ends at y + 22, so the
 * palace's lowest storey, at y -22, stands exactly on the floor.
 */
const roof = (y: number, half: number) =>
  solid(
    `M${-half} ${y - 8}Q${-half / 2} ${y - 4} 0 ${y - 24}Q${half / 2} ${y - 4} ${half} ${y - 8}l-8 10H${8 - half}Z`,
  ) + solid(`M${-half / 2} ${y + 2}h${half}v20h${-half}Z`);

/**
 * Two leaves that both start and end at (x, y), one rising and one drooping to the right.
 */
const leaves = (x: number, y: number) => solid(`M${x} ${y}q18-16 40-8q-20 2-40 8q20 2 30 18q-20-4-30-18Z`);

const HORIZONS = {
  peaks: row(9, solid('M-90 0L-44-74L-30-60L0-136L26-84L40-96L92 0Z') + solid('M0-136L-17-94L-4-102L4-88L14-108Z')),
  palace: row(9, times(4, i => roof(-22 - 30 * i, 52 - 9 * i)) + stroke('M0-134v-8', 3)),
  bamboo: row(15, times(5, i => stroke(`M${2 * i} ${-28 * i}l2-25`, 7)) + leaves(6, -84) + leaves(9, -116)),
  city: row(
    15,
    solid('M-30 0V-84H-12V-124H14V-62H32V0Z') + stroke(times(7, i => `M-5 ${-112 + 14 * i}h12`) + 'M1-124v-14', 3),
  ),
  billows: row(11, solid('M-80 0C-50-20-44-104 8-104C44-104 52-70 32-62C34-82 4-84 4-56C4-26 40-6 80 0Z')),
  ramparts: row(
    9,
    solid(`M-58 0V-50h28V-96h12v10h12v-10h12v10h12v-10h12V-50H58V0Z`) +
      stroke('M0-96v-40', 2) +
      solid('M0-136l30 9l-30 9Z'),
  ),
  pines: row(
    15,
    times(4, i => solid(`M${9 * i - 42} ${-10 - 26 * i}L0 ${-58 - 26 * i}L${42 - 9 * i} ${-10 - 26 * i}Z`)),
  ),
  clouds: row(
    9,
    solid('M-84 0C-104-40-66-66-44-52C-48-110 30-122 38-66C78-80 104-30 84 0Z') +
      stroke('M-14-50c-16-26 28-38 28-10c0 12-16 12-16 2', 3),
  ),
  temple: row(7, solid('M-62-96L0-132L62-96v8H-62Z') + times(5, i => solid(`M${25 * i - 56}-86h12V0h-12Z`))),
  reef: row(11, stroke('M0 0V-124', 9) + bothSides(stroke('M0-24Q40-34 42-84M0-62Q20-72 20-108M32-46Q56-46 60-64', 7))),
  graves: row(11, solid('M-44 0V-46C-44-78 0-78 0-46V0Z') + solid('M22 0V-78H4V-92H22V-116H36V-92H54V-78H36V0Z')),
  meadow: row(
    15,
    stroke('M0 0Q-8-50 0-88', 4) +
      leaves(-3, -36) +
      times(5, i => solid(oval(16 * Math.sin(1.257 * i), -104 - 16 * Math.cos(1.257 * i), 11))),
  ),
  stands: row(
    13,
    solid('M-44 0V-36H44V0Z') +
      times(4, i => solid(oval(22 * i - 33, -46, 8))) +
      stroke('M0-56v-76', 2) +
      solid('M0-132h36l-9 11l9 11H0Z'),
  ),
};

/**
 * Taken from the keys, so a theme can name only a horizon that is drawn here.
 */
export type Scenery = keyof typeof HORIZONS;

export const SCENERIES: Record<string, Picture> = Object.fromEntries(
  Object.entries(HORIZONS).map(([name, ink]) => [name, drawing([750, 160], ink)]),
);
