/** A sea of lotus blossoms under a burning sky, which the young hero crosses on his wheels of fire. */

import type { Picture, Size } from '@game/assets/art';
import { figure } from '@game/assets/fish/activity/centre/pageArt';
import {
  at,
  bothSides,
  drawing,
  glints,
  GOLD,
  type Ink,
  line,
  moved,
  oval,
  shape,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Lightest at one end and strongest at the other; the middle entry carries its position in the
 * gradient after the colour.
 */
const PINK = ['#fff2f6', '#ffa6c4 0.5', '#f0588c'];
const PINK_EDGE = '#8a1f50';
const NE_ZHA = 106;

export const hero = (): Picture => figure(NE_ZHA, 340);

/**
 * The petal stands upright with its base at y 6 and its tip at y -66. Since the base lies near the
 * origin, the rotation fans petals out from a common centre instead of moving them apart.
 */
const petal = (tilt: number, scale = 1): Ink =>
  moved(`rotate(${tilt}) scale(${scale})`, solid('M0 6Q-26-26 0-66Q26-26 0 6Z', PINK, PINK_EDGE));

/**
 * Later pieces are painted over earlier ones, so the order runs from the outermost petals to the
 * upright one and ends with the yellow heart. Three tilted petals are mirrored, which makes seven
 * with the upright one.
 */
const blossom = (): Ink =>
  bothSides(petal(76, 0.9), petal(50), petal(24, 1.08)) +
  petal(0, 1.14) +
  shape(oval(0, 6, 26, 9), '#ffd65a', GOLD.edge);

/** Wind and fire on a golden rim. */
export const fireWheel = (): Picture =>
  drawing(
    [92, 92],
    times(8, i =>
      moved(
        `rotate(${i * 45})`,
        shape('M-10-24Q-8-46 14-44Q6-36 12-22Z', ['#ffe45a', '#ff7a1c', '#e2301a'], '#8a1a0a', 1.5),
      ),
    ),
    solid(`${oval(0, 0, 28)}${oval(0, 0, 14)}`, ['#fff3a0', '#ffc21a', '#e0800a'], GOLD.edge),
    shape(oval(0, 0, 14), ['#ff8a5a', '#c8202e'], GOLD.edge),
    glints([-14, -16, 8]),
  );

/**
 * The oval's height is 0.3 of its half-width, so a leaf of 96 is 28.8 high each way and looks as
 * if it lies flat on the water. The side veins reach half of rx outwards but always go 20 down,
 * whatever the size.
 */
const leaf = (x: number, y: number, rx: number): Ink =>
  at(
    [x, y],
    solid(
      oval(0, 0, rx, rx * 0.3),
      ['#6fd88a', '#1f8a6a'],
      '#0a4a44',
      line(`M${-rx} 0H${rx}M0 0L${-rx / 2} 20M0 0L${rx / 2} 20`, '#b8ffcc66', 3),
    ),
  );

const flower = (x: number, y: number, scale: number): Ink => at([x, y, scale], blossom());

/**
 * The size only sets the canvas; the scenery itself is fixed at 1386 by 640 around the origin.
 * Painting runs from back to front: sky, sun, clouds, waves, leaves, flowers, sparks. The three
 * waves start at y 90, 156 and 222, and twelve arcs of 116 make 1392, just enough to span the
 * width. Each wave takes its colours by row number, so a fourth would need a fourth pair. The
 * first four flowers sit 12 to 16 above a leaf, so the two lists must move together.
 */
export const lotusSea = ([width, height]: Size): Picture =>
  drawing(
    [width, height],
    shape('M-693-320H693V320H-693Z', ['#5a0f4a', '#c8283e 0.3', '#ff8a3c 0.58', '#ffd27a']),
    shape(oval(0, 70, 170), ['#fff8d0', '#ffb84a']),
    times(9, i =>
      at(
        [-640 + i * 160, -250 + (i % 3) * 64, 1 + (i % 2) * 0.4],
        shape('M-70 10Q-60-18-30-12Q-14-40 14-16Q50-28 56 4Q84 6 74 20H-70Z', '#ffd2a055'),
      ),
    ),
    times(3, row =>
      shape(
        `M-693 ${90 + row * 66}${times(12, () => 'q58-34 116 0')}V326H-693Z`,
        [
          ['#ff9a5a', '#d8486a'],
          ['#c83a72', '#7a2480'],
          ['#5a2a90', '#2a1a60'],
        ][row],
        '#ffe0a0',
        3,
      ),
    ),
    leaf(-540, 226, 96) + leaf(-330, 276, 74) + leaf(560, 230, 104) + leaf(300, 284, 70),
    flower(-560, 212, 1) +
      flower(-330, 262, 0.7) +
      flower(560, 214, 1.1) +
      flower(300, 272, 0.7) +
      flower(-20, 296, 0.6),
    spots('#fff0b0cc', [-420, -60, 4], [-220, 30, 3], [240, -40, 4], [430, 40, 3], [610, -90, 4], [-640, 20, 3]),
  );
