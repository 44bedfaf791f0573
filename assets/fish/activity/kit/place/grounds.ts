/**
 * The ground before an event's frame: the `ground` of its look. Each is drawn for the corner at the lower right, with its
 * mirror image at the left. It stays low towards the middle, where the frame stands on it.
 */

import { mix, type Picture, type Size } from '@game/assets/art';
import { darker, paler } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  drawing,
  glints,
  type Ink,
  line,
  oval,
  type Place,
  scallop,
  shape,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * The stage's foot is at 75 and its edge at 104. Beyond them a tablet and a phone show the ground as it fades away, and
 * no more than this.
 */
const SIZE: Size = [376, 220];
const MIDDLE: Place = [22, -25];

/** Two ridges, the far one and the near one. */
const FAR = 'M-192 145C-206 100-180 72-146 60C-116 50-100 36-70 28S30 18 80-2S170-22 215-28V145Z';
const NEAR = 'M-204 145C-224 104-206 82-166 74C-130 66-110 57-80 52S20 48 80 34S170 22 215 16V145Z';

/** Where things grow or lie on each. */
const ON_FAR: Place[] = [
  [-58, 26, 0.7],
  [12, 18, 0.9],
  [70, 3, 1],
  [128, -14, 1.1],
  [184, -23, 1],
];
const ON_NEAR: Place[] = [
  [-100, 58, 0.6],
  [-26, 52, 0.9],
  [40, 46, 1],
  [104, 31, 1.2],
  [166, 24, 1.1],
];

/** A picture that stands between the ridges: how far right of the middle, and how high it is. */
export type Standing = readonly [picture: Picture, x: number, height: number];

export const stand = (things: readonly Standing[], footAt: (x: number) => number): Ink =>
  things.map(([{ size, svg }, x, height]) => at([x, footAt(x) - height / 2, height / size[1]], svg)).join('');

/** Where a foot is hidden behind the near ridge. */
const behindRidge = (x: number): number => 52 - 0.12 * x;

export const ground = (far: Ink, near: Ink, things: readonly Standing[] = []): Picture =>
  drawing(SIZE, at(MIDDLE, far, stand(things, behindRidge), near));

const scatter = (places: readonly Place[], draw: (i: number) => Ink): Ink =>
  places.map((place, i) => at(place, draw(i))).join('');

const slope = (course: string, colour: string, ...marks: Ink[]): Ink =>
  solid(course, [paler(colour, 0.35), colour, darker(colour, 0.2)], darker(colour, 0.5), ...marks);

const tuft = (colour: string): Ink =>
  shape(
    'M-13 6Q-16-8-21-13Q-8-10-6 0Q-6-16-2-23Q5-14 4-1Q8-12 18-15Q12-6 12 6Z',
    [paler(colour, 0.4), colour],
    darker(colour, 0.5),
    1.6,
  );

const flower = (petals: string): Ink =>
  line('M0 4V-10', '#3a8a3a', 2.4) +
  times(5, i =>
    at([0, -15, 1, i * 72], shape(oval(0, -5.4, 3.8, 5), [paler(petals, 0.5), petals], darker(petals, 0.45), 1)),
  ) +
  spots('#ffd23c', [0, -15, 3]);

/** Grass, with flowers of these colours. */
export const meadow = (grass: string, flowers: readonly string[], ...things: Standing[]): Picture => {
  const flowerFor = (i: number): Ink =>
    flowers.length > 0 ? at([i % 2 ? 16 : -17, 3], flower(flowers[i % flowers.length])) : '';
  const growth = (places: readonly Place[], from: number) => scatter(places, i => tuft(grass) + flowerFor(i + from));
  return ground(growth(ON_FAR, 0) + slope(FAR, darker(grass, 0.1)), growth(ON_NEAR, 1) + slope(NEAR, grass), things);
};

/** Drifts of snow, and what rises out of them. */
export const snow = (growth: Ink, ...things: Standing[]): Picture => {
  const drift = (course: string, shade: string) =>
    solid(
      course,
      ['#ffffff', `${mix(shade, '#fff', 0.6)} 0.4`, shade],
      '#6f9cd0',
      line('M-60 66Q-10 54 40 62M70 54Q120 40 170 46M90 16Q130 2 160 6', '#a8cdf088', 5),
      glints([60, 52, 6], [-40, 62, 5], [150, 34, 7], [110, 8, 5]),
    );
  return ground(scatter(ON_FAR, () => growth) + drift(FAR, '#a8cdf0'), drift(NEAR, '#bcdcf8'), things);
};

const starfish = (colour: string): Ink =>
  solid(
    'M0-14Q4-5 14-4Q7 3 9 13Q0 8-9 13Q-7 3-14-4Q-4-5 0-14Z',
    [paler(colour), colour],
    darker(colour, 0.6),
    spots('#ffffffaa', [0, -6, 1.4], [0, 2, 1.6], [-6, -1, 1.2], [6, -1, 1.2]),
  );

/** A beach with what the sea has left there. */
export const beach = (...things: Standing[]): Picture => {
  const finds = [starfish('#ff7a5a'), at([0, 0, 0.36], scallop(['#fff0f4', '#ff9ab4'], '#9a3a5c', '#ffffff99'))];
  const sand = (course: string, colour: string) =>
    slope(
      course,
      colour,
      line('M-120 70q30-9 60 0t60-6t60-4t60-6t60-4', '#c8924a77', 2.4),
      spots('#c8924a66', [20, 58, 2], [90, 46, 2.4], [140, 52, 2], [150, 0, 2.4], [60, 14, 2]),
    );
  return ground(
    sand(FAR, '#f2cf86'),
    sand(NEAR, '#fbdf9e') + scatter(ON_NEAR.slice(1), i => at([0, 10, 1, i * 40 - 50], finds[i % 2])),
    things,
  );
};

/** Waves in the old manner, ring in ring. */
export const waves = (water: string): Picture => {
  const crest =
    shape(oval(0, 0, 34), [paler(water, 0.2), water], darker(water, 0.55)) +
    [29, 20, 11].map((r, i) => line(oval(0, 0, r), paler(water, 0.95), 4.4 - i * 0.6)).join('');
  const row = (x: number, y: number, rise: number): Ink =>
    times(8, i => at([x + i * 54, y - rise * i * i, 0.75 + i * 0.06], crest));
  return ground(row(-150, 72, 1.5), row(-176, 92, 1));
};

const HEAPED_FAR: Place[] = [
  [-96, 70, 0.65],
  [-46, 58, 0.85],
  [190, 8, 1.15],
  [14, 52, 0.95],
  [132, 24, 1.1],
  [72, 38, 1],
];
const HEAPED_NEAR: Place[] = [
  [-150, 84, 0.5],
  [-108, 82, 0.65],
  [200, 54, 1.1],
  [-58, 80, 0.75],
  [140, 64, 1],
  [-4, 76, 0.85],
  [68, 70, 0.95],
];

/** Rounds of some 80 by 68 that cover each other, taken in turn: clouds, leaves … */
export const heap = (far: readonly Ink[], near: readonly Ink[]): Picture =>
  ground(
    scatter(HEAPED_FAR, i => far[i % far.length]),
    scatter(HEAPED_NEAR, i => near[i % near.length]),
  );

/** Banks of cloud, with a curl in each, from the light above to the shade below. */
export const clouds = (light: string, shade: string): Picture => {
  const cloud = solid(
    oval(0, 0, 40, 34),
    [light, mix(light, shade, 0.25), shade],
    darker(shade, 0.4),
    line('M25 4A22 20 0 1 0-4 18A11 10 0 1 0-6-5', darker(shade, 0.18), 2.6),
  );
  return heap([cloud], [cloud]);
};
