/** A spring gathering by a winding stream: peach blossom, bamboo, and an otter in a scholar's robe. */

import { type Picture, type Size } from '@game/assets/art';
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
 * Ink is text joined with +, so whatever comes later in an expression is painted over what came
 * before. The origin is the middle of a drawing and y grows downward. The edge colours need six
 * digits, because sleeve appends two alpha digits to ROBE.edge.
 */
const FUR = skinOf('#b9794a', { back: '#96582f', belly: '#e8bd8e', edge: '#4e2a12' });
const ROBE = skinOf('#7fdcc0', { back: '#2fa58c', belly: '#f0fff8', edge: '#14564c' });
const JADE = skinOf('#3fb59a', { back: '#1d7a6c', belly: '#c8f7e4', edge: '#0c443e' });
const LACQUER = ['#ff7a5c', '#c62a22'];
const PINK_EDGE = '#c2457a';

/**
 * Five copies of one petal, 72 degrees apart, close the circle. The petal is about 10 units long,
 * hence the scale r / 10: with r = 15 it reaches 10.5 * 1.5 = 15.75, which just fits the 34-unit
 * picture of peachBlossom. The turn x * 7 depends on the position, so flowers in a row don't all
 * look alike.
 */
const blossom = (x: number, y: number, r: number): Ink =>
  at(
    [x, y, r / 10, x * 7],
    times(5, i =>
      moved(`rotate(${i * 72})`, shape('M0 0C-8-4-6-11 0-10.5C6-11 8-4 0 0Z', ['#ff8fb8', '#fff0f5'], PINK_EDGE, 0.6)),
    ),
    spots('#ffd23c', [0, 0, 2]),
  );

/** The eared wine cup that floats down the stream. */
const cup = (): Ink =>
  bothSides(gilded('M26-12Q46-20 46-8Q44 2 28 0Z')) +
  solid(
    'M-35-8Q-32 24 0 24Q32 24 35-8Z',
    ['#5a2420', '#24100e'],
    '#1a0806',
    line('M-24 9q6-7 12 0t12 0t12 0t12 0', '#ffc21a', 2.4),
  ) +
  shape(oval(0, -8, 35, 13), LACQUER, '#1a0806') +
  shape(oval(0, -6, 27, 8), ['#fff3c0', '#ffcf6a']) +
  blossom(6, -8, 8);

/**
 * The paw comes first so that the cuff overlaps it. The shoulder lies near the origin and the arm
 * extends to the right, which lets callers turn the arm about its shoulder.
 */
const sleeve = (): Ink =>
  shell(oval(62, -30, 14), FUR) +
  shell(
    'M-8-14Q22-18 46-40L66-14Q62 34 30 40Q0 34-8-14Z',
    ROBE,
    line('M44-38L64-12', '#fff', 12),
    line('M16 6Q26 22 36 26', `${ROBE.edge}44`),
  );

/**
 * Ribbons and ears are painted before the face, which hides their inner ends; the hat and its
 * flower come last, over the forehead.
 */
const head = (): Ink =>
  bothSides(
    limb('M30-128Q74-132 84-96', '#ff8fb8', PINK_EDGE, 7),
    shell(oval(58, -96, 15), FUR, spots('#f0a8a0', [59, -95, 7])),
  ) +
  shell(
    'M0-122C50-122 72-92 72-62C72-28 40-12 0-12C-40-12-72-28-72-62C-72-92-50-122 0-122Z',
    FUR,
    shape('M-72-50Q-40-72 0-66Q40-72 72-50V0H-72Z', ['#fff6e4', '#f6dcb8']),
  ) +
  eye(-29, -76, 13, '#fff', -0.12) +
  eye(29, -76, 13, '#fff', -0.12) +
  bothSides(
    spots('#ff8f9c99', [48, -48, 10]),
    line('M50-40L86-44M50-34L84-28', FUR.edge, 1.6),
    line('M20-96Q30-101 40-96', FUR.edge, 3),
  ) +
  shape('M-10-42Q0-18 10-42Z', '#e8506a', FUR.edge) +
  bothSides(shape('M0-54V-48Q10-34 22-46', '#fff6e4', FUR.edge)) +
  solid('M-12-62Q0-68 12-62Q10-51 0-50Q-10-51-12-62Z', ['#5a3424', '#24100e'], '#24100e') +
  shell('M-38-112L-30-152Q0-164 30-152L38-112Q0-124-38-112Z', JADE, line('M-40-117Q0-130 40-117', '#ffe680', 6)) +
  gem(0, -138, 7, '#ff7aa8') +
  blossom(-42, -118, 17);

/**
 * The tail and feet go first, so the robe covers where they join the body. The sash ends and the
 * gem follow the robe to stay on top of it.
 */
const body = (): Ink =>
  shell('M40 130Q96 138 108 84Q128 110 108 144Q88 168 40 156Z', FUR) +
  bothSides(shell(oval(30, 154, 22, 11), FUR)) +
  shell(
    'M-34-22H34Q56 50 72 142Q0 164-72 142Q-56 50-34-22Z',
    ROBE,
    line('M-74 140Q0 162 74 140', JADE.back, 20),
    line('M-28-22L6 24', '#fff', 11),
    line('M28-22L-18 50', JADE.back, 15),
    line('M28-22L-18 50', '#fff', 9),
    line('M-60 58Q0 70 60 58', '#ff8fb8', 16),
    blossom(-36, 108, 11),
    blossom(40, 116, 8),
    blossom(30, 92, 6),
  ) +
  limb('M-4 68Q-14 96-8 122M4 68Q12 90 8 110', '#ff8fb8', PINK_EDGE, 5) +
  gem(0, 65, 9, '#5fe0c8');

/**
 * The origin is the lower end of the handle, so a rotation tilts the fan about the hand that holds
 * it.
 */
const fan = (): Ink =>
  limb('M0 0V-26', '#c9803f', FUR.edge, 3) +
  solid(
    oval(0, -50, 28),
    ['#fffdf4', '#ffe7c8'],
    GOLD.edge,
    line('M-20-36Q-4-46 16-66', FUR.back, 2),
    blossom(-6, -46, 9),
    blossom(11, -60, 7),
  );

/**
 * The held thing is painted before the sleeve, so the paw closes over its handle. A side of -1
 * mirrors the arm together with whatever it holds. The paw's centre lands at 62 + 26 = 88 across
 * and -30 + 14 = -16 down, or at -88 on the mirrored side.
 */
const raised = (side: number, held: Ink): Ink =>
  moved(`scale(${side} 1) translate(26 14)`, at([62, -34], held), sleeve());

/**
 * The left arm gets empty ink, and the cup is added at the end instead: that way it isn't mirrored
 * and lies over the paw, whose centre is at (-88, -16).
 */
export const scholar = (): Picture =>
  drawing(
    [280, 340],
    body(),
    raised(1, moved('rotate(14)', fan())),
    raised(-1, ''),
    head(),
    at([-96, -42, 0.85], cup()),
  );

/** The same with a free right arm, which is drawn apart and turns about its middle. */
export const thrower = (): Picture =>
  drawing([260, 340], moved('scale(-1 1)', body()), moved('translate(-26 8) scale(-1 1) rotate(50)', sleeve()), head());
/**
 * Half of the picture is left almost empty on purpose: the paw reaches 62 + 14 = 76 to the right,
 * within the half width of 85, and the shoulder stays in the middle, where the sprite turns.
 * Cropping the empty side would move the pivot.
 */
export const throwingArm = (): Picture => drawing([170, 110], sleeve());

/**
 * The ears of the cup reach 46 to either side, so 98 leaves 3 units of margin.
 */
export const wineCup = (): Picture => drawing([98, 70], at([0, -2], cup()));
export const peachBlossom = (): Picture => drawing([34, 34], blossom(0, 0, 15));

/** It points down. */
export const arrow = (): Picture =>
  drawing(
    [30, 124],
    limb('M0-54V44', '#f2cf8a', '#6b3d14', 3),
    bothSides(solid('M1-28L12-42V-59L1-48Z', LACQUER, '#6a1410')),
    gilded('M-6 42H6L0 59Z'),
  );

/**
 * From back to front: shadow, handles, belly, rim. The rim's top is at y = -76, close to the upper
 * border at -80.
 */
export const pot = (): Picture =>
  drawing(
    [130, 160],
    shape(oval(0, 70, 58, 9), '#0c443e44'),
    bothSides(shell('M17-62H35V-26H17Z', JADE, line('M17-56H35M17-32H35', '#ffd65a', 3))),
    shell(
      'M-18-68H18V-16C62 0 62 50 28 62L32 72H-32L-28 62C-62 50-62 0-18-16Z',
      JADE,
      line('M-60 12H60M-60 44H60M-20-18H20', '#ffd65a', 4),
      line('M-46 28q8-12 15 0t15 0t16 0t15 0t15 0t16 0', '#ffd65a', 3),
    ),
    gilded('M-24-76H24L19-64H-19Z'),
    glints([-28, 8, 8]),
  );

/**
 * toReversed returns a copy. Reversing LACQUER in place would also flip the colours of the cup and
 * the arrow, which share the array.
 */
export const tray = (): Picture =>
  drawing(
    [140, 54],
    solid(
      'M-66-8Q-60 24 0 24Q60 24 66-8Z',
      ['#5a2420', '#24100e'],
      '#1a0806',
      line('M-48 12q8-7 16 0t16 0t16 0t16 0t16 0t16 0', '#ffc21a', 2.4),
    ),
    shape(oval(0, -8, 67, 16), GILDING, GOLD.edge),
    shape(oval(0, -8, 59, 11.5), LACQUER.toReversed(), '#6a1410', 1.4),
  );

/**
 * The outline goes from the centre to (22, -15), round the pad and back from (36, -11), which
 * leaves the wedge-shaped notch at the upper right.
 */
const lilyPad = (): Ink =>
  solid(
    'M0 0L22-15C-10-22-46-14-46 0C-46 22 46 22 46 0Q46-7 36-11Z',
    ['#a6ec7a', '#3aa84e'],
    '#1c6a30',
    line('M0 0L-34-6M0 0L-20 12M0 0L22 11', '#1c6a3055', 1.5),
  );

/**
 * The pale ring on the water is painted first, under the pad; at 55 units to either side it stays
 * inside the half width of 58.
 */
export const leaf = (): Picture => drawing([116, 50], line(oval(0, 3, 55, 20), '#ffffff99'), lilyPad());

/**
 * Since y grows downward, `foot` must be greater than `top`. There is one joint for each full 78
 * units: from -330 to 250 is 580, which gives 7 joints. The offset of the first joint is at most
 * 69, below 78, so the last one stays above the foot.
 */
const bamboo = (x: number, top: number, foot: number, width: number): Ink =>
  limb(`M${x} ${foot}V${top}`, '#7cc96a', '#2f7a3c', width) +
  times(Math.floor((foot - top) / 78), i => {
    // The remainder shifts the joints of neighbouring stalks against each other: x = -590 adds 20
    // and x = -545 adds 5. Math.abs is needed because % keeps the sign of a negative x.
    const y = top + 40 + i * 78 + (Math.abs(x) % 30);
    // Three leaves at -20, 8 and 36 degrees, drawn pointing to the right.
    const leaves = times(3, k =>
      moved(`rotate(${k * 28 - 20})`, shape('M4 0Q30-12 62 2Q30 8 4 0Z', ['#9be07a', '#3a9a4a'], '#2f7a3c', 1.2)),
    );
    // Odd joints mirror their leaves, so the tufts alternate between the right and left of the
    // stalk.
    return (
      line(`M${x - width / 2} ${y}h${width}`, '#2f7a3c', 3) +
      moved(`translate(${x} ${y}) scale(${i % 2 ? -1 : 1} 1)`, leaves)
    );
  });

/** A flowering bough that reaches to the left. */
const bough = (): Ink =>
  limb('M0 0Q-90 40-170 34T-330 70M-110 32Q-150 80-210 104M-220 36Q-250 4-300 0', '#8a5234', '#4e2a12', 6) +
  times(20, i => blossom(-14 - i * 16, 14 + i * 2 + ((i * 37) % 56) - 24, 11 + (i % 3) * 4)) +
  times(4, i => blossom(-138 - i * 22, 66 + i * 12, 14 - i));

const pavilion = (): Ink =>
  limb('M-44 0V62M44 0V62M-16 0V62M16 0V62', '#e0523c', '#7a1c14', 5) +
  solid('M-60 60H60V72H-60Z', ['#fff', '#c9d6d2'], '#5a7a74') +
  shell('M0-58Q24-12 78-14Q66 6 44 6H-44Q-66 6-78-14Q-24-12 0-58Z', JADE) +
  gem(0, -60, 6, '#ffc21a');

const rock = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    solid('M-30 10Q-30-14-10-18Q14-26 26-6Q36 10 26 12Q0 18-30 10Z', ['#e2ebe6', '#8fa6a2'], '#4f6a68'),
  );

/**
 * Scatters petals by remainders instead of random numbers, so the same size and count give the
 * same picture. On a 760 by 484 page, petal 4 lands at 844 % 760 - 380 = -296 and 548 % 484 - 242
 * = -178. Petal 0 sits in the upper left corner.
 */
const petals = ([width, height]: Size, count: number): Ink =>
  times(count, i =>
    at(
      [((i * 211) % width) - width / 2, ((i * 137) % height) - height / 2, 1, i * 53],
      shape('M-6 0Q0-7 7 0Q0 5-6 0Z', '#ffb0cccc'),
    ),
  );

/** Sky, far peaks and a meadow that begins at `horizon`. */
function landscape([width, height]: Size, horizon: number): Ink {
  const [x, y] = [width / 2, height / 2];
  // Chains humps of width `span` whose heights cycle through 1, 1.35 and 1.7 times `rise`. The
  // extra hump makes up for starting `shift` units beyond the left edge, so keep shift no greater
  // than span. With width 760, span 250 and shift 90, five humps run from -470 to 780, past the
  // right edge at 380.
  const peaks = (rise: number, span: number, shift: number) =>
    `M${-x - shift} ${horizon + 20}` +
    times(
      Math.ceil(width / span) + 1,
      i => `c${span * 0.3} ${-rise * (1 + (i % 3) * 0.35)} ${span * 0.6} ${-rise * (1 + (i % 3) * 0.35)} ${span} 0`,
    ) +
    'Z';
  // Painted from far to near. Sky and peaks end 20 units below the horizon, while the meadow's
  // wavy edge dips only about 10 below it, so the grass hides their straight bases.
  return (
    shape(`M${-x} ${-y}H${x}V${horizon + 20}H${-x}Z`, ['#ffc9d8', '#fff0dc', '#eafbe8']) +
    shape(peaks(height * 0.3, 250, 90), ['#8fcfc4', '#e4f8ea']) +
    shape(peaks(height * 0.17, 330, 10), ['#5cb8a0', '#c8f0cc']) +
    shape(`M${-x} ${horizon}Q${-x / 2} ${horizon - 24} 0 ${horizon}T${x} ${horizon - 6}V${y}H${-x}Z`, [
      '#c4ee9a',
      '#5cb868',
    ])
  );
}

const WATER = ['#d4faf6', '#6fd8e0', '#2fa8cc'];
/**
 * Each place is the left end of a wave 48 units wide, a crest of 24 and then its mirrored trough.
 * All the waves share one path.
 */
const ripples = (...places: [x: number, y: number][]): Ink =>
  line(places.map(([x, y]) => `M${x} ${y}q12-6 24 0t24 0`).join(''), '#ffffffaa', 2.5);

/**
 * Only the landscape and the petals follow `size`. The river, bamboo, boughs and rocks have fixed
 * coordinates, with the water reaching 693 to either side and 320 down, so a much larger size
 * would leave gaps at the borders.
 */
export function valley(size: Size): Picture {
  return drawing(
    size,
    landscape(size, -10),
    shape('M560-16Q420 20 520 70T300 170T-300 190T-693 230V320H693V250Q560 230 620 120T600-16Z', WATER, '#e8fff4', 5),
    ripples([420, 270], [560, 290], [-600, 290], [540, 170], [-460, 304]),
    at([476, -160, 0.9], shape('M-150 160Q-90 60 0 66T170 160Z', ['#8fd49a', '#b4e89a00']), pavilion()),
    bamboo(-660, -330, 250, 16),
    bamboo(-590, -330, 230, 12),
    bamboo(-545, -330, 210, 9),
    bamboo(650, -330, 140, 13),
    at([700, -300], bough()),
    at([330, -345, 0.9], bough()),
    moved('translate(-700 -320) scale(-0.8 0.8)', bough()),
    rock(470, 272, 2.6),
    rock(630, 240, 1.3),
    petals(size, 36),
  );
}

/**
 * Half of this is 380 by 242, the numbers at which the water in `stream` meets the page's borders;
 * change them together.
 */
const PAGE: Size = [760, 484];

/**
 * The pale oval is the ground for the game, and pitchPage puts its thrower and pot over this
 * picture. Scene nodes count y upward, so a height here changes sign there.
 */
export const garden = (): Picture =>
  drawing(
    PAGE,
    landscape(PAGE, 20),
    at([-60, -14, 0.7], pavilion()),
    bamboo(-366, -250, 60, 10),
    shape(oval(-80, 134, 290, 52), ['#fff6dc', '#e4cf9e'], '#b99a62', 3),
    line(oval(-80, 134, 262, 41), '#b99a6266'),
    at([250, -200, 0.8], bough()),
    petals(PAGE, 18),
  );

/**
 * The horizon is 110 units higher than in `garden`, which leaves most of the page to the water.
 * Rocks and plants follow the river so that they stand in front of it.
 */
export const stream = (): Picture =>
  drawing(
    PAGE,
    landscape(PAGE, -90),
    shape(
      'M214-96Q150-90 140-66C110-20-120-40-250 20Q-370 70-380 110V242H380V130Q330 60 270 20T262-60Q290-84 250-96Z',
      WATER,
      '#e8fff4',
      5,
    ),
    ripples([170, -50], [60, 0], [-150, 40], [180, 60], [-290, 130], [-40, 110], [260, 170], [110, 160], [-180, 190]),
    rock(100, -62, 0.7),
    rock(-120, -24, 1),
    rock(-310, 30, 1.4),
    rock(300, 10, 1.2),
    rock(352, 76, 1.6),
    at([-40, -104, 0.5], pavilion()),
    bamboo(362, -250, 20, 10),
    bamboo(328, -250, -40, 7),
    at([-340, 200, 0.8], lilyPad()),
    blossom(-344, 192, 14),
    petals(PAGE, 18),
  );

/** Fills the empty eighth place of the calendar. */
export const vignette = (): Picture =>
  drawing(
    [178, 170],
    shape(oval(0, 36, 86, 34), WATER),
    ripples([-62, 52], [20, 58]),
    at([0, 26, 1.3], lilyPad()),
    at([0, -2, 1.2], cup()),
    blossom(-56, -46, 14),
    blossom(52, -60, 10),
    blossom(70, -30, 7),
  );
