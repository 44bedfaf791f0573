/** An island farm at harvest time: four crops, and a duckling in a straw hat. */

import type { Picture, Size } from '@game/assets/art';
import {
  at,
  bothSides,
  drawing,
  eye,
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
 * A pair is a gradient, from the lighter colour to the darker.
 */
const LEAF = ['#a6ec6a', '#3aa83e'];
const LEAF_EDGE = '#1c5f26';
const WOOD = ['#e9b574', '#b9743a'];
const WOOD_EDGE = '#5e3212';
/**
 * Colours the duckling's feathers and also the corn cob, so a change here shows in both.
 */
const DOWN = skinOf('#ffe14d', { back: '#f7b81c', belly: '#fffbd0', edge: '#8a5504' });
const STRAW = skinOf('#f2c879', { back: '#d49a42', belly: '#fff0c4', edge: '#7a4a14' });

/** It grows upwards from the origin. */
const leaf = (tilt: number, length: number, width = length * 0.36): Ink =>
  moved(
    `rotate(${tilt})`,
    shape(`M0 0Q${-width} ${-length * 0.6} 0 ${-length}Q${width} ${-length * 0.6} 0 0Z`, LEAF, LEAF_EDGE, 1.8),
    line(`M0 -4V${-length * 0.75}`, `${LEAF_EDGE}66`, 1.2),
  );

/**
 * Scales from the eye radius r, so one number sizes the whole face. With r = 5.6 the eyes sit 9.52
 * from the middle and the cheeks 17.36; one side is described and bothSides supplies the other.
 */
const smile = (x: number, y: number, r: number): Ink =>
  at(
    [x, y],
    bothSides(eye(r * 1.7, 0, r, '#fff', 0), spots('#ff6f7c88', [r * 3.1, r * 1.4, r * 0.7])),
    line(`M${-r * 0.8} ${r * 1.3}q${r * 0.8} ${r} ${r * 1.6} 0`, '#5a2010', 1.8),
  );

/**
 * Ink is joined as text and later pieces paint over earlier ones, so the leaves come first and the
 * root hides where they start.
 */
const carrot = (): Ink =>
  at([0, -16], leaf(-34, 30), leaf(34, 30), leaf(0, 34)) +
  shell(
    'M-21-10Q0-26 21-10Q22 18 0 48Q-22 18-21-10Z',
    skinOf('#ff8a24', { back: '#e8600c', edge: '#7a3004' }),
    line('M-18 18h10M6 28h10', '#7a300466'),
  ) +
  smile(0, 0, 4.6);

/**
 * Here the leaves come last, because the husk has to wrap over the cob. The kernel grid is two
 * upright lines and eight level ones, from y -38 to 32 in steps of 10.
 */
const corn = (): Ink =>
  shell(
    'M0-48C22-48 26 20 0 42C-26 20-22-48 0-48Z',
    DOWN,
    line(`M-7-48V40M7-48V40${times(8, i => `M-22 ${i * 10 - 38}h44`)}`, '#c9860c55', 1.4),
  ) +
  smile(0, -14, 4.2) +
  at([0, 48], leaf(-24, 58, 17), leaf(24, 58, 17));

/**
 * The stripes are described for the right half and mirrored, which keeps the rind symmetrical
 * about the face.
 */
const melon = (): Ink =>
  at([4, -24], leaf(50, 28, 16), line('M0 0q-4-16-14-12t2-10', LEAF_EDGE, 3)) +
  shell(
    oval(0, 10, 43, 36),
    skinOf('#6fd45a', { back: '#2f9a3c', edge: '#14501e' }),
    bothSides(line('M10-28l8 12l-2 12l6 14l-6 14l2 10l-8 14M26-24l12 20l-2 12l4 10l-10 22', '#1c6f2a', 5)),
  ) +
  smile(0, 10, 5.6);

/**
 * The side lobes are painted before the middle one, which overlaps them: they reach inwards to x
 * 0, while it extends to 26 on either side.
 */
const pumpkin = (): Ink =>
  at([0, -22], limb('M0 0q0-12 8-16', '#5cb84a', LEAF_EDGE, 6), leaf(-62, 30, 16)) +
  bothSides(shell(oval(24, 12, 24, 32), GOLD)) +
  shell(oval(0, 12, 26, 35), GOLD) +
  smile(0, 12, 5.6) +
  glints([-36, -22, 9], [40, -14, 6]);

/**
 * A crop of kind k is at index k - 1, so the order must agree with CROP_NAMES and the numbered
 * pictures; a kind outside 1 to 4 finds no entry and throws. Sprouts are drawn upwards from the
 * origin, which lets seedling plant them on its mound. The carrot's fan tilts from -44 to 44
 * degrees in steps of 22, with lengths 32, 38, 44, 38 and 32.
 */
const CROPS = [
  { ripe: carrot, color: '#ff8a24', sprout: () => times(5, i => leaf(i * 22 - 44, 44 - Math.abs(i - 2) * 6, 8)) },
  {
    ripe: corn,
    color: '#ffd83c',
    // The leaves leave the stem at heights 8, 18 and 30, the first two on opposite sides and the
    // last near the tip.
    sprout: () =>
      limb('M0 0V-34', '#7cd45a', LEAF_EDGE, 3) +
      at([0, -8], leaf(-58, 34, 9)) +
      at([0, -18], leaf(52, 34, 9)) +
      at([0, -30], leaf(-12, 26, 8)),
  },
  {
    ripe: melon,
    color: '#4cbf4a',
    // The tendril is painted first so that the leaves cover its foot, and the yellow flower goes
    // on top.
    sprout: () =>
      line('M0 0q-6-30 8-38t8 8t-8-2', LEAF_EDGE, 2.6) +
      leaf(-62, 36, 24) +
      leaf(66, 32, 22) +
      spots('#fff06a', [-6, -28, 6]),
  },
  {
    ripe: pumpkin,
    color: '#ffc21a',
    // The flower is one petal turned in steps of 72 degrees, with the centre spot painted last to
    // cover where the petals meet.
    sprout: () =>
      leaf(-48, 40, 26) +
      leaf(48, 40, 26) +
      at(
        [0, -30],
        times(5, i => moved(`rotate(${i * 72})`, shape(oval(0, -9, 6, 8), '#ffcf2e', GOLD.edge, 1.4))),
        spots('#f07a0a', [0, 0, 4]),
      ),
  },
];

/** The fruit of the kinds 1 to 4. */
export const fruit = (kind: number): Picture => drawing([104, 104], CROPS[kind - 1].ripe());

/**
 * The sprout's origin is moved to the mound at y 42 and enlarged by 1.2. The corn, 56 tall at its
 * top leaf, then reaches about y -25, well inside a canvas that ends at -52.
 */
export const seedling = (kind: number): Picture =>
  drawing([104, 104], shape(oval(0, 42, 24, 8), '#4a260e'), at([0, 42, 1.2], CROPS[kind - 1].sprout()));

/**
 * The bag reuses the ripe crop at 0.46 of its size as the label, and the crop's own colour for the
 * tie, so a redrawn crop updates its bag too.
 */
export const seedBag = (kind: number): Picture =>
  drawing(
    [72, 76],
    solid(
      'M-14-22L-22-34Q0-28 22-34L14-22Q36-2 31 24Q28 35 0 35Q-28 35-31 24Q-36-2-14-22Z',
      ['#fff0cc', '#dcae6c'],
      WOOD_EDGE,
    ),
    limb('M-14-21Q0-17 14-21', CROPS[kind - 1].color, WOOD_EDGE, 4),
    at([0, 9, 0.46], CROPS[kind - 1].ripe()),
  );

/**
 * Shared by the soil and its selection outline, so the highlight fits the bed's edge exactly.
 */
const BED = 'M-70-42H70Q80-42 82-32L92 26Q94 38 80 38H-80Q-94 38-92 26L-82-32Q-80-42-70-42Z';

export const soil = (isSown: boolean): Picture =>
  drawing(
    [196, 104],
    at([0, 10], shape(BED, '#6a3c1a', '#3e200c')),
    solid(
      BED,
      isSown ? ['#8f5628', '#6a3a18'] : ['#d49c5e', '#b87a42'],
      '#4e2a12',
      times(
        3,
        i =>
          line(`M${-66 - i * 4} ${i * 21 - 22}h${132 + i * 8}`, '#3e200c44', 6) +
          line(`M${-66 - i * 4} ${i * 21 - 27}h${132 + i * 8}`, '#ffffff26', 3),
      ),
      spots('#ffffff33', [-52, 9, 2.4], [44, -12, 2], [60, 30, 2.6], [-30, -32, 1.8]),
    ),
  );

/**
 * A wide translucent stroke under a thin bright one makes a glow. The canvas is wider than the
 * soil's, 204 against 196, to leave room for the stroke.
 */
export const selection = (): Picture => drawing([204, 104], line(BED, '#fff7b088', 11), line(BED, '#fffbe0', 4));

/**
 * Painting order sets the depth: the tool and feet lie behind the body, and the carrot goes
 * between the body and the left wing, so the wing seems to hold it. The head covers the top of the
 * body, and the hat comes last. Brim, crown and leaves are tilted together by -7 degrees, so they
 * have to stay in one group.
 */
export const farmer = (): Picture =>
  drawing(
    [280, 330],
    limb('M96 150L112-92', '#d49a52', WOOD_EDGE, 8),
    solid('M104-104L136-96L132-52Q120-48 112-56L116-82L102-86Z', ['#f4f8fc', '#93a6b8'], '#3a4a5c'),
    bothSides(shell('M14 132Q8 156 22 158H62Q66 146 42 130Z', skinOf('#ff9a2e'))),
    shell(
      oval(0, 66, 72, 76),
      DOWN,
      shape('M-80 62H-36V28H36V62H80V150H-80Z', ['#5aa6f0', '#2a62b8'], '#143a78'),
      bothSides(line('M28 30L40-8', '#3a7ad0', 11), spots('#ffe680', [26, 38, 5])),
      shape('M-20 66H20V84Q0 100-20 84Z', '#7fc0ff', '#143a78'),
    ),
    shell('M56 20Q100 14 112 40Q104 64 62 62Z', DOWN),
    at([-90, 30, 1.05, -18], carrot()),
    shell('M-54 22Q-96 40-98 66Q-74 80-52 60Z', DOWN),
    shell(oval(0, -48, 66, 58), DOWN),
    bothSides(eye(27, -52, 13, '#fff', -0.1), spots('#ff8f7c99', [47, -26, 10])),
    shape('M-16-26Q0 2 16-26Z', '#e8506a', '#7a3004'),
    shell('M-27-28Q-16-42 0-40Q16-42 27-28Q0-16-27-28Z', skinOf('#ff9a2e')),
    moved(
      'rotate(-7)',
      shell(oval(8, -94, 104, 22), STRAW, line(oval(8, -96, 80, 14), '#7a4a1444', 1.5)),
      shell('M-44-98Q-42-156 8-156Q58-156 60-98Q8-84-44-98Z', STRAW, line('M-46-106Q8-92 62-106', '#e8493c', 13)),
      at([44, -108], leaf(30, 40), leaf(62, 32)),
    ),
  );

/**
 * The thick line levels the underside: centred on y 17 and 18 wide, it ends at 26, where the two
 * outer puffs also end.
 */
const cloud = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    spots('#ffffffee', [-38, 8, 18], [-12, -6, 28], [22, 0, 23], [46, 10, 16]),
    line('M-38 17H46', '#fff', 18),
  );

/**
 * The four sails are turned in steps of 90 degrees from a start of 28, so they don't stand
 * upright, and the hub is painted last over their joint.
 */
const windmill = (): Ink =>
  solid('M-24 70L-14-10H14L24 70Z', ['#fffaf0', '#ecd6b4'], WOOD_EDGE, shape('M-7 70V50Q0 40 7 50V70Z', WOOD_EDGE)) +
  solid('M-20-8L0-32L20-8Z', ['#ff7a5c', '#d23a2a'], WOOD_EDGE) +
  at(
    [0, -4],
    times(4, i => moved(`rotate(${i * 90 + 28})`, shape('M0 0V-58H15V-14H0', '#fff6dc', WOOD_EDGE, 1.8))),
    spots(WOOD_EDGE, [0, 0, 4]),
  );

/**
 * Five white petals, 72 degrees apart, go under the yellow centre.
 */
const daisy = (x: number, y: number): Ink =>
  at(
    [x, y],
    times(5, i => moved(`rotate(${i * 72})`, spots('#fff', [0, -5, 3.4]))),
    spots('#ffc21a', [0, 0, 3]),
  );

/**
 * Painted from back to front: sky, sea, hills, windmill, field, fence, clearing, then grass and
 * flowers. The coordinates are fixed for an area of 1386 by 640 around the centre, so another size
 * changes the canvas but does not stretch the scene. Grass and daisies are scattered by
 * multiplying and taking remainders, which looks irregular yet gives the same picture on each run:
 * tuft 7 lands at x 1477 % 1380 - 690 = -593, y 240 + 31 = 271. Daisies start 370 from the middle,
 * beyond the clearing's edge.
 */
export const farm = (size: Size): Picture =>
  drawing(
    size,
    shape('M-693-320H693V-150H-693Z', ['#58bdf5', '#d8f5ff']),
    spots('#fff8c866', [330, -290, 84]) + spots('#fff3a0', [330, -290, 52]),
    cloud(-560, -280, 1.1) + cloud(-300, -296, 0.7) + cloud(620, -236, 0.9),
    shape('M-693-204H693V-120H-693Z', ['#2fa8dc', '#8fe6ee']),
    shape('M-693-200Q-520-250-330-190T40-176T380-204T693-180V0H-693Z', ['#a8e070', '#62b84e']),
    at([268, -238, 0.9], windmill()),
    shape('M-693-150Q0-176 693-150V320H-693Z', ['#b6ea72', '#4aa83a']),
    limb('M-693-152H693', WOOD[0], WOOD_EDGE, 5),
    times(32, i => solid(`M${i * 44 - 690}-128v-38l8-9l8 9v38Z`, WOOD, WOOD_EDGE)),
    shape(
      'M-290-118H290Q322-118 326-88L352 196Q354 228 320 228H-320Q-354 228-352 196L-326-88Q-322-118-290-118Z',
      ['#f2dca0', '#e2c078'],
      '#3f9a34',
      4,
    ),
    times(46, i => line(`M${((i * 211) % 1380) - 690} ${240 + ((i * 37) % 76)}l-4-9m4 9v-12m0 12l5-9`, '#2f8a2e88', 2)),
    times(30, i => daisy((i % 2 ? 1 : -1) * (370 + ((i * 97) % 310)), ((i * 131) % 420) - 110)),
  );
