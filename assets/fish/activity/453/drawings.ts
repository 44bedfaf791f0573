/** A crystal palace in the deep, a young dragon prince, and the wheel of his treasury. */

import type { Picture, Size } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  eye,
  gem,
  GILDING,
  glints,
  GOLD,
  type Ink,
  limb,
  line,
  moved,
  oval,
  shape,
  shell,
  skinOf,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * The edge and flank colours are also read one by one below, so the tail, brows and mouth follow a
 * change made here.
 */
const SKIN = skinOf('#8fe4ff', { back: '#3fa8ec', belly: '#f2fdff', edge: '#123c80' });
const ROBE = skinOf('#f4f8ff', { back: '#a8c0f0', belly: '#ffffff', edge: '#243c80' });
const CRYSTAL = ['#e8ffff', '#7fdcf8', '#3a8ce0'];
const CRYSTAL_EDGE = '#184a9c';

/**
 * Centred on the origin with a radius of 40, so callers place and scale it through `at`. Ink joins
 * with `+`, and what comes later is painted over what came before: ball, sheen, then highlight.
 */
const pearl = (): Ink =>
  shape(oval(0, 0, 40), { radial: ['#ffffff', '#8fe8ff', '#2f7ce8'] }, CRYSTAL_EDGE, 3) +
  line('M-14-2Q-2-24 14-6T2 16', '#ffffffaa', 5) +
  spots('#ffffffdd', [-14, -18, 7]);

/**
 * Draws the right antler alone; `prince` mirrors it with `bothSides`.
 */
const antler = (): Ink =>
  limb('M30-106Q44-146 74-158M46-132Q66-128 80-136', '#ffd23a', GOLD.edge, 9) + spots('#fff6c0', [72, -158, 4]);

/**
 * Mirrors itself, unlike the antler, so it must not be wrapped in `bothSides` again.
 */
const mane = (): Ink =>
  bothSides(
    solid('M30-112Q104-112 110-50Q134-38 118-16Q128 6 100 12L66 8Z', ['#4a7cf0', '#2444a8'], SKIN.edge),
    line('M70-96Q98-70 96-30M54-100Q84-70 82-20', '#a8d0ff77', 4),
  );

/**
 * The arguments are painted from back to front. Tail, feet and robe come first, then mane and
 * antlers, so that the head covers their roots. The pearl follows the left sleeve and therefore
 * rests on it; at scale 0.82 its radius is about 33.
 */
export const prince = (): Picture =>
  drawing(
    [300, 380],
    limb('M40 120Q120 150 116 96T76 64', SKIN.flank, SKIN.edge, 26),
    at([76, 58, 0.8, -20], solid('M-18 6Q-30-30 0-46Q30-30 18 6Q0 16-18 6Z', ['#4a7cf0', '#2444a8'], SKIN.edge)),
    bothSides(shell(oval(32, 168, 26, 12), SKIN)),
    shell(
      'M-40 8H40Q58 84 78 156Q0 180-78 156Q-58 84-40 8Z',
      ROBE,
      line('M-80 154Q0 178 80 154', '#3fa8ec', 20),
      line('M-30 8L6 62L30 8', '#3fa8ec', 13),
      line('M-66 92Q0 110 66 92', '#ffc21a', 15),
      times(5, i => line(`M${-40 + i * 20} 132q10 10 20 0`, '#3fa8ec88', 3)),
    ),
    gem(0, 99, 11, '#ff5a7a'),
    mane(),
    bothSides(antler(), solid('M70-66Q112-92 108-52Q96-32 70-40Z', ['#8fe4ff', '#3fa8ec'], SKIN.edge)),
    shell('M0-118C56-118 82-88 80-52C78-10 44 16 0 16C-44 16-78-10-80-52C-82-88-56-118 0-118Z', SKIN),
    shape(oval(0, -14, 44, 24), ['#ffffff', '#d4f4ff'], `${SKIN.edge}44`),
    eye(-34, -54, 19, '#fff', 0.06),
    eye(34, -54, 19, '#fff', 0.06),
    bothSides(
      line('M18-82Q32-90 50-82', SKIN.edge, 5),
      spots(SKIN.edge, [10, -24, 3.4]),
      spots('#ff8fb099', [58, -26, 10]),
    ),
    line('M-16-8Q0 6 16-8', SKIN.edge, 4),
    bothSides(line('M40-16Q78-10 96 14Q104 30 118 26', '#ffd23a', 4.5)),
    gilded('M-50-104Q0-130 50-104L44-88Q0-110-44-88Z'),
    gem(0, -108, 10, '#35c8ff'),
    shell('M-40 24Q-92 30-100 64Q-92 88-62 78L-34 62Z', ROBE, line('M-98 66Q-88 86-62 78', '#3fa8ec', 9)),
    at([-98, 40, 0.82], pearl()),
    shell('M40 24Q84 40 74 78Q58 92 40 66Z', ROBE, line('M74 76Q58 90 44 72', '#3fa8ec', 9)),
    glints([126, -120, 11], [-134, -4, 9]),
  );

/**
 * In a square of 96 the ball of radius 40 leaves 8 units on each side, less half the outline.
 */
export const bluePearl = (): Picture => drawing([96, 96], pearl());

/**
 * Keeps the sectors inside the blue disc of radius 232. The studs at 239 sit on the gold ring
 * between that disc and the outer edge at 246.
 */
const RADIUS = 222;
/**
 * One sector of twelve, 30 degrees. The wheel's three colours repeat by `i % 3`; as twelve divides
 * by three, no two neighbours match, even where the last sector meets the first.
 */
const STEP = Math.PI / 6;
/**
 * Gives a path point at an angle measured clockwise from the top. The cosine is negated because y
 * grows downwards in a path, the reverse of `rateAt` in the main view: rim(0, 222) is "0.0
 * -222.0".
 */
const rim = (angle: number, r: number) => `${(r * Math.sin(angle)).toFixed(1)} ${(-r * Math.cos(angle)).toFixed(1)}`;
/**
 * Reaches half a step to either side of the top, from "-57.5 -214.4" to "57.5 -214.4", so that a
 * pointer at the top meets the middle of a sector. The sweep flag of 1 makes the arc bulge
 * outwards.
 */
const WEDGE = `M0 0L${rim(-STEP / 2, RADIUS)}A${RADIUS} ${RADIUS} 0 0 1 ${rim(STEP / 2, RADIUS)}Z`;
/**
 * Shared by the wheel and its shadow: with equal canvases both turn about the same centre and the
 * shadow stays on its sector.
 */
const WHEEL: Size = [500, 500];

/** Its first sector is at the top, and the others follow clockwise. */
export const wheel = (): Picture =>
  drawing(
    WHEEL,
    shape(oval(0, 0, 246), GILDING, GOLD.edge, 4),
    shape(oval(0, 0, 232), ['#2c5cc8', '#142c78'], GOLD.edge, 3),
    times(12, i =>
      moved(
        `rotate(${i * 30})`,
        shape(
          WEDGE,
          [
            ['#fff6d8', '#ffd890'],
            ['#c8f4ff', '#6cc4f4'],
            ['#e4dcff', '#a890f4'],
          ][i % 3],
          '#ffffff',
          3,
        ),
        spots(i % 2 ? '#ff6a8a' : '#ffffff', [0, -239, 6]),
        at([0, -112, 0.42], gilded(oval(0, 0, 40)), line('M-12-12H12V12H-12Z', '#b8680a', 5)),
      ),
    ),
  );

/** Lies over the first sector. */
export const shadow = (): Picture => drawing(WHEEL, shape(WEDGE, '#0c1440b8'));

/**
 * The tip points down, 38 below the centre. Placed at 236 in the main view it reaches down to 198,
 * inside the sectors' edge at 222.
 */
export const pointer = (): Picture =>
  drawing(
    [64, 84],
    solid('M0 38L-24-12Q-26-38 0-38Q26-38 24-12Z', ['#ff8a9a', '#e02a4a'], '#6e0c24'),
    gem(0, -14, 11, '#ffd23a'),
  );

/**
 * The shaft runs from -330, above the top of the painted water at -320, down to 240, where the
 * gilded foot covers its end.
 */
const pillar = (x: number): Ink =>
  at(
    [x, 0],
    shape('M-34-330H34V240H-34Z', { across: ['#8fd0ff', '#e8fbff 0.4', '#5a9ce8'] }, '#2c6cc8'),
    line('M-14-330V240M12-330V240', '#ffffff66', 5),
    gilded('M-52 232H52V262H-52Z'),
    gilded('M-50-236H50V-210H-50Z'),
  );

/**
 * Stands on y = 0, so `at` takes the point on the ground. The tall middle crystal is last and
 * overlaps the two beside it.
 */
const crystals = (): Ink =>
  solid('M-60 0L-74-60L-50-92L-30-60L-24 0Z', CRYSTAL, CRYSTAL_EDGE) +
  solid('M30 0L26-70L52-104L74-66L64 0Z', CRYSTAL, CRYSTAL_EDGE) +
  solid('M-30 0L-34-110L0-160L34-104L30 0Z', CRYSTAL, CRYSTAL_EDGE, line('M0-158V0', '#ffffff88', 4));

/**
 * The pearl, at half size, is centred just above the peak at -120 and is painted last to cover it.
 */
const roof = (): Ink =>
  solid(
    'M-250 60Q-150 40-120-20Q-60-44 0-120Q60-44 120-20Q150 40 250 60L220 76H-220Z',
    ['#4adce8', '#1c7cc8'],
    '#0c3c80',
  ) +
  line('M-230 64Q0 30 230 64', '#ffe27a', 7) +
  at([0, -124, 0.5], pearl());

/**
 * `size` sets the canvas alone; the shapes keep fixed coordinates and do not stretch with it. The
 * beams lean towards the middle, the first by 136 to the right and the last by 102 to the left.
 * The bubbles are scattered by remainders, so they fall alike on each drawing: number 6 lands at
 * [-612, 244] with a radius of 10. The sea floor follows the pillars and hides their feet.
 */
export const palace = (size: Size): Picture =>
  drawing(
    size,
    shape('M-693-320H693V320H-693Z', ['#0c1c6c', '#1c5cc0 0.5', '#3ab0e0']),
    times(8, i => shape(`M${i * 190 - 700}-320h60l${(4 - i) * 34} 640h-150Z`, '#8fe8ff16')),
    at([0, 60, 1.2], roof(), shape('M-190 76H190V220H-190Z', ['#8fd8ff', '#3a80d0'], '#0c3c80')),
    pillar(-630),
    pillar(-500),
    pillar(500),
    pillar(630),
    shape('M-693 250Q0 220 693 250V320H-693Z', ['#8ff0f0', '#2f88c8'], '#e8ffff', 3),
    at([-400, 300, 0.9, -6], crystals()),
    at([410, 300, 0.9, 6], crystals()),
    times(24, i => line(oval(((i * 233) % 1340) - 670, ((i * 89) % 560) - 290, 4 + (i % 4) * 3), '#c8f8ff88', 2)),
  );
