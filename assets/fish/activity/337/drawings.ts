/** Among the stars above the sea, a clownfish tries out a new rocket. */

import { layers, type Picture, type Size } from '@game/assets/art';
import {
  at,
  bothSides,
  drawing,
  glints,
  line,
  oval,
  shape,
  solid,
  sized,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import { clownfish } from '@game/assets/fish/fish/drawings/reefFish';

/**
 * Dark outline shared by the fins, hull, nose and porthole.
 */
const EDGE = '#1a1f5e';

/**
 * The flame and fins come first so that the hull covers their inner ends. The window is a rim of
 * radius 54 with glass of 44 on top, both centred on (0, -14).
 */
const hull = (): Picture =>
  drawing(
    [260, 360],
    shape('M-34 118Q-46 172 0 178Q46 172 34 118Z', ['#fff6b0', '#ffb02a', '#ff5a2a']),
    bothSides(solid('M48 30Q104 70 96 132L44 108Z', ['#ff7a8a', '#c8285a'], EDGE)),
    solid(
      'M0-172Q78-96 66 20Q62 90 40 122H-40Q-62 90-66 20Q-78-96 0-172Z',
      ['#ffffff', '#e4ecff 0.6', '#a9bdf0'],
      EDGE,
    ),
    solid('M0-172Q44-130 58-82Q0-62-58-82Q-44-130 0-172Z', ['#ff8a9a', '#d8305a'], EDGE),
    line('M-62 60Q0 84 62 60', '#ff5a7a', 10),
    solid(oval(0, -14, 54), ['#ffd65a', '#e08a1c'], EDGE),
    shape(oval(0, -14, 44), ['#6a8aff', '#2a2f9a'], EDGE),
  );

/**
 * The fish lies between the hull and a second, see-through pane, so it appears behind glass. The
 * pane repeats the hull's oval(0, -14, 44) and must move with it. The fish's 14 is measured
 * upwards, the same height as -14 in the drawing.
 */
export const rocket = (): Picture =>
  layers(
    hull(),
    sized(clownfish(), 78, { at: [0, 14] }),
    drawing([110, 110], shape(oval(0, -14, 44), '#bfe4ff33', '#ffffff88', 3), glints([-20, -34, 12])),
  );

/**
 * The tail is painted first, so the star covers its upper end.
 */
export const comet = (): Picture =>
  drawing(
    [80, 80],
    shape('M-34 30Q-10-16 14-22L26-6Q10 16-34 30Z', ['#8ad8ff', '#6a6aff']),
    solid('M16-34L23-19L39-17L27-6L30 10L16 2L2 10L5-6L-7-17L9-19Z', ['#fff6b0', '#ffc21a'], '#8a4504'),
  );

/**
 * Stars are placed by arithmetic, not by chance, so each call gives the same sky: i = 1 lands at
 * (-296, -267) with radius 2.4. The remainder by 460 keeps them above y 140, clear of the sea.
 * Twelve waves of 116 make 1392, enough to cross the 1386 from -693 to 693.
 */
export const starrySky = ([width, height]: Size): Picture =>
  drawing(
    [width, height],
    shape('M-693-320H693V320H-693Z', ['#1a1450', '#3a2f9a 0.45', '#2a7ad0 0.8', '#5ad0e8']),
    times(80, i => spots('#ffffffcc', [((i * 397) % 1386) - 693, ((i * i * 53) % 460) - 320, 1.4 + (i % 3)])),
    at(
      [440, -150],
      solid(oval(0, 0, 78), ['#ffe6a0', '#ff9a6a'], '#8a3a5a', spots('#ffffff44', [-20, -16, 16], [26, 20, 11])),
    ),
    at([440, -150, 1, -18], line('M-120 0Q0 40 120 0', '#ffd6f0', 12)),
    shape(`M-693 210${times(12, () => 'q58-40 116 0')}V320H-693Z`, ['#7ae4ff', '#1c7fc8'], '#ffffffaa', 3),
  );
