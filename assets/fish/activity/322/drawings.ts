/** The jade rabbit with its mortar, and the palace on the moon where it pounds its beans. */

import { BACKDROP_SIZE, type Picture } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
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
 * The number after a colour is its place along the gradient: the fur stays almost white to 0.6 and
 * is shaded after that.
 */
const FUR = ['#ffffff', '#fdfaff 0.6', '#ddd2f4'];
/**
 * Must stay a six-digit colour, since trunk appends "88" to it for a half-transparent line.
 */
const FUR_EDGE = '#5a4690';
/**
 * Used whole for the mortar and barrel, and by its single colours for the ribbon and the mortar's
 * mouth.
 */
const JADE = skinOf('#4fd0b0', { back: '#1d8a7c', belly: '#d0fbec', edge: '#0c4a48' });
const SILK = ['#ff8a8a', '#d8284a'];
const SILK_EDGE = '#74102c';

/**
 * Gives all parts of the rabbit the same fill and edge, so that overlapping pieces look like one
 * animal. Marks are passed on to be drawn with the outline.
 */
const fur = (outline: string, ...marks: Ink[]): Ink => solid(outline, FUR, FUR_EDGE, ...marks);

/**
 * The root lies at the origin and the tip at y -104, so a turn swings the ear about its root. The
 * runner's picture, 220 high, just holds it in its upper half of 110.
 */
const ear = (): Ink =>
  fur(
    'M-12 6C-36-40-24-98 2-104C28-92 30-36 14 6Z',
    shape('M-3 0C-18-36-12-76 2-84C14-70 14-32 6 0Z', ['#ffd0dc', '#ff94b4']),
  );

/**
 * Drawn for one side, with its centre at x 28; face doubles it with bothSides.
 */
const rubyEye = (): Ink =>
  shape(oval(28, 0, 11, 14), ['#5a0a24', '#f0385c'], '#40061a', 1.6) + spots('#fff', [25, -6, 4.6], [32, 6, 2.2]);

/**
 * Ink is text, so parts are joined with +, and later ones cover earlier ones: the teeth must
 * follow the mouth, and the nose comes after the muzzle lines. Alarm adds brows and swaps the
 * smile for a round open mouth.
 */
const face = (isAlarmed: boolean): Ink =>
  fur('M0-56C44-56 62-26 68 8C72 40 40 54 0 54C-40 54-72 40-68 8C-62-26-44-56 0-56Z') +
  bothSides(rubyEye(), spots('#ff9ab499', [47, 22, 11]), line('M54 12L80 8M55 19L80 22', FUR_EDGE, 1.3)) +
  (isAlarmed
    ? bothSides(line('M16-26L38-19', FUR_EDGE, 3)) + shape(oval(0, 33, 10, 12), '#a82048', FUR_EDGE, 1.8)
    : shape('M-11 24Q0 50 11 24Z', '#d8406a', FUR_EDGE, 1.8)) +
  shape('M-5 22H5V32H-5Z', '#fff', FUR_EDGE, 1.3) +
  bothSides(shape('M0 14V19Q7 29 15 21', '#fff', FUR_EDGE, 1.8)) +
  shape('M-6 10Q0 6 6 10L0 17Z', '#ff7a9c', SILK_EDGE, 1.3) +
  shape('M5-42A11 11 0 1 0 9-24A13 13 0 0 1 5-42Z', GILDING, GOLD.edge, 1.3);

/**
 * The ears come first, so the face hides their roots. The second is mirrored by scale(-1 1), and
 * the tilts of 16 and 12 degrees differ, so the pair does not look stamped.
 */
const head = (): Ink =>
  at([-26, -46, 1, -16], ear()) + moved('translate(26 -46) rotate(12) scale(-1 1)', ear()) + face(false);

/**
 * The tail comes first and so peeps out from behind the body; the feet come last and lie in front.
 * The silk front is a mark on the body's fur.
 */
const trunk = (): Ink =>
  fur(oval(56, 34, 19)) +
  fur(
    'M-34-52H34C64-10 68 56 0 56C-68 56-64-10-34-52Z',
    solid('M-24-46H24L44 8L0 46L-44 8Z', SILK, SILK_EDGE),
    line(oval(0, 2, 14), '#ffd65a', 3),
    spots('#ffd65a', [0, 2, 6]),
  ) +
  bothSides(fur(oval(36, 54, 25, 14), line('M42 56v12M52 54v12', `${FUR_EDGE}88`, 1.5)));

const bean = (x: number, y: number, r = 10): Ink => gilded(oval(x, y, r));

/**
 * The dark oval is the mouth, with the beans on it. The body has to come last: the oval reaches
 * down to y -10, while the front rim's middle is at -14, so the body covers the oval's lower edge.
 */
const mortar = (): Ink =>
  shape(oval(0, -22, 46, 12), JADE.edge) +
  bean(-26, -26) +
  bean(26, -26) +
  bean(-9, -31) +
  bean(10, -30) +
  shell(
    'M-48-22Q0-6 48-22Q48 16 24 24L30 36H-30L-24 24Q-48 16-48-22Z',
    JADE,
    line('M-40 4q10-10 20 0t20 0t20 0t20 0', '#ffe680', 3),
  );

/** At work with pestle and mortar. */
export const pounder = (): Picture =>
  drawing(
    [270, 360],
    limb('M-50 30C-120 10-96-60-116-76M84 30C134 20 104-40 124-56', '#9ff0dc', JADE.back, 8),
    at([20, 98], trunk()),
    at([20, -6], head()),
    limb('M-84 40L-66 128', '#ffd98a', GOLD.edge, 15),
    limb('M-12 66Q-40 78-70 70', '#fff', FUR_EDGE, 21),
    fur(oval(68, 78, 15, 19)),
    at([-70, 138], mortar()),
    glints([-108, 96, 9], [112, -110, 8]),
  );

/**
 * Without ears, because they are a picture of their own and can move separately.
 */
export const runnerHead = (): Picture => drawing([170, 124], face(true));
/** It turns about its middle, where its root is. */
export const runnerEar = (): Picture => drawing([70, 220], ear());
/**
 * The trunk is the one the pounder has; the gold bag and its gem are laid over the silk, and the
 * paws over the bag's sides.
 */
export const runnerBody = (): Picture =>
  drawing(
    [170, 150],
    trunk(),
    gilded('M-14-22C-52 4-40 36 0 36C40 36 52 4 14-22L22-34H-22Z'),
    gem(0, 10, 10, '#ff3d5e'),
    bothSides(fur(oval(38, -6, 14, 17))),
  );

/**
 * The middle leaf is last in the list, so it lies over the two at the sides, and the root then
 * covers the base of all three.
 */
const root = (): Ink =>
  [-26, 26, 0]
    .map(turn =>
      at([0, -20, 1, turn], solid('M0 0C-12-10-9-24 0-28C9-24 12-10 0 0Z', ['#b4f07a', '#2fa84a'], '#145a28')),
    )
    .join('') +
  gilded('M-17-14Q0-30 17-14Q16 18 0 44Q-16 18-17-14Z', line('M-16-4h12M16 8h-12M-10 20h9', GOLD.edge, 1.8));

/**
 * The root is turned by 36 degrees as a whole, while the glint stands outside the turn and keeps
 * its place in the picture.
 */
export const carrot = (): Picture => drawing([92, 92], moved('rotate(36)', root()), glints([26, 22, 8]));

/**
 * The circle is drawn at its true radius, so its edge stays 3 wide at any size. The highlights are
 * drawn for a radius of 100 and scaled: at 158 the line of 6 becomes about 9.5. The extra 10 in
 * the picture's size leaves 5 on each side for the edge. The centre is transparent, so whatever
 * stands under the dome remains visible.
 */
export const dome = (radius: number): Picture =>
  drawing(
    [2 * radius + 10, 2 * radius + 10],
    shape(oval(0, 0, radius), { radial: ['#9fe8ff00', '#9fe8ff22 0.7', '#c8f4ffcc'] }, '#e8fcff', 3),
    moved(
      `scale(${radius / 100})`,
      line('M-78-36A86 86 0 0 1-30-80', '#ffffffcc', 6),
      glints([66, -58, 12], [-70, 56, 8]),
    ),
  );

/**
 * The gold band follows the plate, to cover its lower edge; the crescent is a mark on the plate
 * itself.
 */
export const shield = (): Picture =>
  drawing(
    [92, 92],
    solid(
      'M-36 24V4A36 40 0 0 1 36 4V24Z',
      ['#d8f8ff', '#4aa8f0'],
      '#1c3c8c',
      shape('M6-20A17 17 0 1 0 15 10A19 19 0 0 1 6-20Z', GILDING, GOLD.edge, 1.5),
    ),
    gilded('M-42 22H42L36 36H-36Z'),
    gem(0, -38, 6, '#ff3d5e'),
  );

/**
 * The two colours run from top to bottom and can be darkened for clouds further back; the curls
 * keep their own colour in either case.
 */
const cloud = (x: number, y: number, scale: number, top = '#ffffff', bottom = '#c0b0f4'): Ink =>
  at(
    [x, y, scale],
    shape(
      'M-100 20C-130 18-122-16-92-12C-92-42-48-46-38-24C-24-62 36-58 42-22C66-40 100-24 92-4C128-4 126 22 96 20Z',
      [top, bottom],
      '#ffffff88',
      1.5,
    ),
    line('M-62 4q-14-16 4-20q14 0 10 12M8 2q-18-20 4-28q20 0 14 16', '#8a74d866', 2.5),
  );

/**
 * Here width is half the span of the eaves, and the wall is 1.2 times width across. Subtracting 8
 * centres each window of 16: for a width of 130 the middles lie at -46.8, 0 and 46.8. The roof is
 * drawn over the wall and ends at y + 8, so the windows, starting at y + 14, stay clear of it.
 */
const roof = (y: number, width: number): Ink =>
  shape(`M${-width * 0.6} ${y}h${width * 1.2}v46h${-width * 1.2}Z`, '#4a3c9c') +
  times(3, i => shape(`M${(i - 1) * width * 0.36 - 8} ${y + 14}h16v26h-16Z`, '#ffd98a')) +
  shape(
    `M${-width} ${y - 14}Q${-width * 0.5} ${y - 6} ${-width * 0.36} ${y - 36}H${width * 0.36}Q${width * 0.5} ${y - 6} ${width} ${y - 14}Q${width * 0.8} ${y + 8} 0 ${y + 8}Q${-width * 0.8} ${y + 8} ${-width} ${y - 14}Z`,
    '#2c2470',
    '#ffd98a88',
    2,
  );

/**
 * The storeys go from the bottom up, so each upper wall stands in front of the ridge below: the
 * second wall ends at y -20, the first ridge is at -36. The cloud comes last and hides the foot.
 */
const palace = (x: number, y: number, scale: number): Ink =>
  at([x, y, scale], roof(0, 130), roof(-66, 96), roof(-128, 64), cloud(0, 62, 1.5, '#b8a8f4', '#7c68d0'));

/**
 * The branches spread right and down from the origin, so the whole can hang from a corner and be
 * mirrored for the other.
 */
const osmanthus = (): Ink =>
  limb('M0 0Q90 10 150 70M70 12Q130-10 200 6M40 4Q60 60 50 110', '#5a3c5c', '#2c1a3c', 7) +
  times(22, i => {
    // Remainders scatter the leaves without chance, so the picture is the same on each run. For i
    // = 5, x is 265 % 210 = 55 and y is 185 % 110 - 10 = 65.
    const [x, y] = [(i * 53) % 210, ((i * 37) % 110) - 10];
    return at(
      [x, y, 1, i * 67],
      shape('M0 0Q16-14 38 0Q16 14 0 0Z', ['#4fc8a0', '#1c6a68']),
      spots('#ffd65a', [0, 0, 4], [7, 6, 3], [-5, 6, 3]),
    );
  });

/** The night over the clouds, with the full moon at `moonX`. */
export function moonlitSky(moonX: number): Picture {
  // Scattered by remainders too, so the sky never changes between runs. For i = 3, x is 993 - 690
  // = 303 and y is 423 - 320 = 103. Every third star is golden and has the smallest size, 1; the
  // others have 1.7 or 2.4. No star lies below y 149, where the clouds take over.
  const stars = times(70, i =>
    spots(i % 3 ? '#ffffffaa' : '#ffe9a8', [((i * 331) % 1380) - 690, ((i * i * 47) % 470) - 320, 1 + (i % 3) * 0.7]),
  );
  // Painted from back to front: sky, stars, halo, moon, palaces, branches, then two rows of cloud.
  // The moon hides the stars behind it, and its spots are placed from its centre, so they move
  // along with moonX; the palaces and clouds stay put. The front row is paler and is spaced by 220
  // against 200, so its gaps do not line up with the row behind.
  return drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#141450', '#3c2c94 0.55', '#9a6ad8']),
    stars,
    shape(oval(moonX, -40, 330), { radial: ['#fff3c0aa', '#fff3c066 0.55', '#fff3c000'] }),
    shape(oval(moonX, -40, 190), ['#fffbe0', '#ffdf8a']),
    at(
      [moonX, -40],
      spots('#f0c46855', [-110, -60, 30], [100, -90, 22], [130, 30, 34], [-130, 60, 18], [20, -150, 14]),
    ),
    palace(-540, 110, 0.8),
    palace(500, 90, 1),
    bothSides(at([-700, -290], osmanthus())),
    times(8, i => cloud(i * 200 - 700, 262 + (i % 2) * 20, 1.5, '#d8ccff', '#9a84e4')),
    times(7, i => cloud(i * 220 - 660, 318 - (i % 2) * 10, 1.6)),
  );
}

export const perch = (): Picture => drawing([380, 140], cloud(0, 20, 1.5));

/** It points up, and turns about its middle. */
export const barrel = (): Picture =>
  drawing(
    [100, 250],
    shell('M-32 10L-24-96H24L32 10Q0 40-32 10Z', JADE, line('M-34-24H34M-30-72H30', '#ffd65a', 7)),
    gilded('M-31-114H31L27-92H-27Z'),
    gilded(oval(0, 0, 36)),
    gem(0, 0, 17, '#ff5a7a'),
  );

/**
 * The ten scallops come first and the disc covers their inner parts: they reach out to 17 + 7 =
 * 24, the disc to 18, so 6 of each shows.
 */
export const mooncake = (): Picture =>
  drawing(
    [52, 52],
    times(10, i => moved(`rotate(${i * 36})`, shape(oval(0, -17, 7), '#e8963c', '#7a3c0c', 1.5))),
    shape(oval(0, 0, 18), ['#ffd98a', '#f0a444'], '#a85a14', 1.5),
    times(4, i => moved(`rotate(${i * 90})`, line(oval(0, -7, 4, 6), '#a85a14', 1.6))),
  );

/**
 * Each of the twelve strands carries three sagging threads that end on the next strand: (33, -57)
 * is about 66 from the centre and 30 degrees round, just where the neighbour's thread begins. The
 * count, the turn and these end points therefore have to change together.
 */
export const net = (): Picture =>
  drawing(
    [150, 150],
    times(12, i =>
      moved(
        `rotate(${i * 30})`,
        line('M0 0V-68M0-66Q14-54 33-57M0-44Q9-36 22-38M0-22Q5-18 11-19', '#e8fcff', 2.2),
        spots('#ffe680', [0, -68, 4]),
      ),
    ),
  );
