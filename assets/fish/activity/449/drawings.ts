/** Sundown over a desert harbour, where an octopus with a sheriff's star hunts for bounties. */

import type { Picture, Size } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  eye,
  GILDING,
  glints,
  GOLD,
  type Ink,
  limb,
  line,
  oval,
  shape,
  shell,
  skinOf,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * `arm` repeats the belly colour as `#a8f4e466` for its sheen, so a new belly colour has to be
 * changed there as well.
 */
const SKIN = skinOf('#2fb8b0', { back: '#157a86', belly: '#a8f4e4', edge: '#0a3a48' });
const LEATHER = ['#c8804a', '#8a4a26', '#5e2c16'];
/**
 * Shared by the saloon and the chests, so a change here recolours both.
 */
const WOOD = ['#b8743e', '#7c4322'];
const PAPER = ['#fff6d8', '#efd49a'];
/**
 * Single outline colours for the three fills above. Some grain lines spell out the wood edge again
 * with an opacity added, such as `#3c1c0c55`, and do not follow a change here.
 */
const [LEATHER_EDGE, WOOD_EDGE, PAPER_EDGE] = ['#34140a', '#3c1c0c', '#8a5a2a'];

/**
 * Path text of a five-pointed star without its closing `Z`, which `badge` adds. The first point
 * has to be an `M` and the others an `L` for the path to be valid.
 */
const POINTS = times(10, i => {
  // Steps of 36 degrees, with even points on radius 40 and odd ones on 18. The shift by 2.5 turns
  // the first point straight up: -90 degrees gives `M0.0 -40.0`, and the next, at -54 degrees,
  // gives `L10.6 -14.6`.
  const [angle, r] = [(Math.PI * (i - 2.5)) / 5, i % 2 ? 18 : 40];
  return `${i ? 'L' : 'M'}${(r * Math.cos(angle)).toFixed(1)} ${(r * Math.sin(angle)).toFixed(1)}`;
});

/**
 * The star is centred on the origin so that `at` can place, shrink and tilt it; the hat, the
 * saloon, the sheriff's hand and the token reuse it.
 */
const badge = (): Ink =>
  gilded(`${POINTS}Z`) +
  times(5, i => {
    // The shift by 1.25 in steps of 72 degrees gives the same angles as the outer points of
    // `POINTS`, starting at -90, so the balls sit on the tips.
    const angle = (2 * Math.PI * (i - 1.25)) / 5;
    // The centre is at radius 40 and the ball adds 6, so the badge reaches 46 from its middle
    // before its outline.
    return shape(oval(40 * Math.cos(angle), 40 * Math.sin(angle), 6), GILDING, GOLD.edge);
  }) +
  shape(oval(0, 0, 12), ['#ff8a6a', '#d8303a'], GOLD.edge);

/**
 * The brim is drawn after the crown and the band because it has to cover their lower edges. The
 * badge comes last, at half size.
 */
const hat = (): Ink =>
  solid('M-58 0Q-60-66-34-72Q-14-78 0-62Q14-78 34-72Q60-66 58 0Z', LEATHER, LEATHER_EDGE) +
  shape('M-58-18Q0-4 58-18L59 2Q0 18-59 2Z', ['#ffdf80', '#e0901a'], LEATHER_EDGE) +
  solid('M-122-26Q-96 2 0 6Q96 2 122-26Q126 10 76 22Q0 34-76 22Q-126 10-122-26Z', LEATHER, LEATHER_EDGE) +
  at([0, -26, 0.5], badge());

/** A wanted poster with the outline of a shark. */
const poster = (): Ink =>
  solid('M-42-56L42-58L44 56L-44 54Z', PAPER, PAPER_EDGE) +
  line('M-28-42H28M-22 40H22', '#7c3a1a', 7) +
  shape('M-32 4Q-4-24 34 2Q16 14 2 14Q-14 18-22 10L-36 20Z', '#7c3a1a') +
  shape('M-2-10L10-26L14-6Z', '#7c3a1a') +
  spots('#fff6d8', [20, 0, 2.6]) +
  spots('#d8303a', [0, -55, 5]);

/**
 * One course is stroked twice, broad for the limb and thin for a sheen at 40 percent opacity, so
 * the sheen follows each bend.
 */
const arm = (course: string): Ink => limb(course, SKIN.flank, SKIN.edge, 25) + line(course, '#a8f4e466', 6);

/**
 * The order of the parts makes the pose. Four arms come first, then the poster, then the arm that
 * crosses its lower edge and seems to hold it. The second badge is drawn after the other raised
 * arm and covers its tip at y -8. The body follows and hides the roots of the arms, and the hat
 * goes on after the face so that its brim overlaps the head.
 */
export const sheriff = (): Picture =>
  drawing(
    [300, 380],
    arm('M-30 70Q-60 130-104 132T-126 104'),
    arm('M30 70Q60 130 104 132T126 104'),
    arm('M-14 80Q-26 160-66 168'),
    arm('M14 80Q26 160 66 168'),
    at([-98, -14, 0.95, -12], poster()),
    arm('M-46 52Q-92 62-98 30'),
    arm('M46 52Q104 54 100-8'),
    at([102, -34, 0.78, 12], badge()),
    shell('M0-126C70-126 100-80 94-26C90 16 66 34 62 66Q0 106-62 66C-66 34-90 16-94-26C-100-80-70-126 0-126Z', SKIN),
    spots('#15506044', [-62, -18, 9], [-74, -40, 6], [66, -14, 8], [76, -36, 5]),
    eye(-30, -14, 20, '#fff', 0.1),
    eye(30, -14, 20, '#fff', 0.1),
    line('M-54-42L-12-34M54-42L12-34', SKIN.edge, 7),
    spots('#ff9db088', [-56, 16, 11], [56, 16, 11]),
    line('M-14 22Q4 34 20 18', SKIN.edge, 4),
    solid('M-66 50Q0 84 66 50L56 72Q26 86 0 112Q-26 86-56 72Z', ['#ff6a5a', '#c81e3a'], '#6e0c20'),
    spots('#ffe0d0', [-30, 70, 4], [0, 78, 4], [30, 70, 4], [-12, 90, 3], [12, 90, 3]),
    at([0, -74], hat()),
    glints([126, -74, 10], [-128, -82, 8]),
  );

/**
 * The badge reaches 46 from the centre and half the canvas is 48, which leaves 2 on each side for
 * the outline.
 */
export const star = (): Picture => drawing([96, 96], badge());

/**
 * `x` is the middle, `y` the foot line and `width` half the width at the foot. `mesa(-420, 120,
 * 230, 210)` therefore runs from -650 to -190 and rises to y -90. The two rock seams use fractions
 * of the same measures, so they stay within the slopes at other sizes.
 */
const mesa = (x: number, y: number, width: number, height: number): Ink =>
  shape(
    `M${x - width} ${y}L${x - width * 0.74} ${y - height * 0.5}L${x - width * 0.6} ${y - height}H${x + width * 0.56}L${x + width * 0.7} ${y - height * 0.44}L${x + width} ${y}Z`,
    ['#d8604a', '#8a3450'],
  ) +
  line(
    `M${x - width * 0.66} ${y - height * 0.72}H${x + width * 0.6}M${x - width * 0.76} ${y - height * 0.4}H${x + width * 0.7}`,
    '#ffb08055',
    5,
  );

/**
 * The foot stands on the origin, so `at` sets where it meets the ground and scaling makes it grow
 * upwards. The side arms are drawn first because the trunk has to cover their joints.
 */
const cactus = (): Ink =>
  limb('M-34-70V-50Q-34-36-18-36H0M36-92V-66Q36-52 20-52H0', '#2f9a6a', '#0c4034', 16) +
  limb('M0 0V-116', '#3fb07a', '#0c4034', 24) +
  line('M-5-8V-112M5-8V-112', '#0c403444', 2) +
  spots('#ff7aa8', [0, -130, 7], [-34, -80, 5]);

/**
 * Stands on the origin like the cactus. The window is given for the right side, x 38 to 74, and
 * `bothSides` supplies its twin on the left of the door.
 */
const saloon = (): Ink =>
  solid('M-90 0V-110H90V0Z', WOOD, WOOD_EDGE, line('M-90-22H90M-90-44H90M-90-66H90M-90-88H90', '#3c1c0c55')) +
  solid('M-104-110V-168H-60L-46-190H46L60-168H104V-110Z', ['#e0a05a', '#a8602e'], WOOD_EDGE) +
  at([0, -146, 0.62], badge()) +
  shape('M-24 0V-66H24V0Z', ['#ffd870', '#ff9a3a'], WOOD_EDGE) +
  bothSides(shape('M38-40V-78H74V-40Z', ['#fff0a0', '#ffb04a'], WOOD_EDGE), line('M56-40V-78M38-59H74', WOOD_EDGE));

/**
 * The scene is painted in fixed coordinates, 693 to either side and 320 up and down, so `size`
 * must not exceed 1386 by 640 or the rim stays bare. The mesas stand at y 120, below the edge of
 * the sand painted over them, which hides their feet. Stars and ripples are scattered by
 * multiplying and taking remainders, so the picture comes out the same each time: star 7 lands at
 * x 1477 % 1380 - 690 = -593, y 469 % 170 - 316 = -187.
 */
export const harbour = (size: Size): Picture =>
  drawing(
    size,
    shape('M-693-320H693V320H-693Z', ['#3c2a78', '#b8407c 0.3', '#ff8a4a 0.58', '#ffd070']),
    times(40, i => spots('#ffffff99', [((i * 211) % 1380) - 690, ((i * 67) % 170) - 316, 1 + (i % 3) * 0.6])),
    spots('#fff0a044', [250, 10, 150]),
    spots(['#fffbe0', '#ffc84a'], [250, 10, 96]),
    mesa(-420, 120, 230, 210),
    mesa(470, 120, 190, 150),
    mesa(20, 120, 120, 84),
    shape('M-693 104Q-300 84 0 108T693 100V320H-693Z', ['#f0a05a', '#b85a3c']),
    shape('M-693 190Q-200 150 200 210T693 190V320H-693Z', ['#2f9ab0', '#1c4a80']),
    times(12, i => line(`M${((i * 223) % 1300) - 650} ${222 + (i % 4) * 22}q14-7 28 0t28 0`, '#bff4ff77', 3)),
    at([-590, 176, 1.15], saloon()),
    at([618, 190, 1.2], cactus()),
    at([-450, 178, 0.8], cactus()),
    at([548, 184, 0.66], cactus()),
  );

/** A treasure chest that grows with the bounty. */
const chestOf = (band: string[], scale: number, ...more: Ink[]): Picture =>
  drawing(
    [150, 130],
    at(
      [0, 8, scale],
      ...more,
      solid('M-56 0H56V44Q56 50 50 50H-50Q-56 50-56 44Z', WOOD, WOOD_EDGE, line('M-56 24H56', '#3c1c0c66', 3)),
      times(9, i => shape(oval(-44 + i * 11, -4 - (i % 3) * 5, 10), GILDING, GOLD.edge)),
      solid('M-60-16Q-60-60 0-60Q60-60 60-16L52-22Q0-34-52-22Z', WOOD, WOOD_EDGE),
      bothSides(shape('M30 0H42V50H30ZM30-24L32-55L44-50L42-20Z', band, WOOD_EDGE)),
      shape('M-13-4H13V18Q0 28-13 18Z', band, WOOD_EDGE),
      spots('#3c1c0c', [0, 7, 4]),
    ),
  );

/**
 * Listed in tab order, with better bands and a growing scale. The glints of the third are drawn
 * before the chest and so lie behind it. At 1.06 its foot is at 8 + 53 = 61 of the 65 available,
 * so a larger scale soon runs off the canvas.
 */
export const chests = [
  chestOf(['#ffe0c0', '#c87a4a'], 0.94),
  chestOf(['#ffffff', '#9fb4d0'], 1.04),
  chestOf(GILDING, 1.06, glints([-58, -46, 11], [60, -36, 10])),
];

/**
 * The water follows `size`, but the sand ends at 200 to either side and at 220 below, so this
 * suits pictures up to 400 by 440. The bubbles are scattered by remainders: number 4 lands at x
 * 356 % 320 - 160 = -124, y 212 - 130 = 82, with radius 6.
 */
export const frontier = (size: Size): Picture =>
  drawing(
    size,
    shape(`M${-size[0] / 2} ${-size[1] / 2}h${size[0]}v${size[1]}h${-size[0]}Z`, ['#7fe0e8', '#2f9ac8', '#1c5a9c']),
    times(7, i => shape(`M${i * 60 - 220}-200l26 0l${40 - i * 14} 420l-60 0Z`, '#ffffff18')),
    shape('M-200 130Q-90 96 0 120T200 112V220H-200Z', ['#ffe0a0', '#d8985a']),
    at([-140, 140, 0.5], cactus()),
    at([146, 146, 0.4], cactus()),
    times(9, i => line(oval(((i * 89) % 320) - 160, ((i * 53) % 220) - 130, 4 + (i % 3) * 2), '#ffffff99', 2)),
  );
