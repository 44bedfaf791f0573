/** Peaks over a sea of cloud at dusk, the young swordsman who hunts there, and his things. */

import { alpha, BACKDROP_SIZE, type Picture } from '@game/assets/art';
import { bun, coronet, face, headband, locks } from '../../fish/drawings/figures/faces';
import {
  around,
  ball,
  chip,
  type Figure,
  flame,
  folds,
  gilded,
  GILT,
  JADE,
  mirrored,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
  WOOD,
  written,
} from '../../fish/drawings/figures/strokes';
import { cloud, crag, person, robe, streamer, sword, tassel } from '../../fish/drawings/figures/wardrobe';
import {
  at,
  bothSides,
  drawing,
  gem,
  glints,
  type Ink,
  line,
  oval,
  shape,
  spots,
  times,
  within,
} from '../../fish/drawings/pen';

const AZURE = '#3f7be0';
/**
 * Shared by the sword in the hunter's hand and the one that flies, so the two look like the same
 * weapon.
 */
const BLADE = '#bff4ff';
const BRONZE = '#3fae9a';
/**
 * Also the paper of the drawn lot and the colour of the sign on the lot tube.
 */
const TALISMAN = '#ffe27a';

/**
 * Later pieces cover earlier ones: the body starts at -38 and hides the lower end of the stem,
 * which runs from -44 to -34, and the red cord then goes over the waist. Drawn around the origin,
 * so that it serves both as the token and, at 0.66, as what the hunter carries.
 */
const gourd = (): Ink =>
  rod('M0-44V-34', WOOD, 8) +
  piece('M0-38C20-38 22-14 12-8C40 2 36 42 0 42C-36 42-40 2-12-8C-22-14-20-38 0-38Z', '#ff9d2c') +
  rod('M-12-8Q0-3 12-8', RED, 4) +
  rod('M10-7Q28-8 34 8M10-7Q22 2 20 14', RED, 3) +
  written('妖', -1, 18, 26, '#a8200c');

/**
 * A slip of 24 by 52 around its own centre, which is put at x, y and then tilted in degrees. The
 * two signs sit at -11 and 10, one above the other inside the slip.
 */
const talisman = (x: number, y: number, tilt: number): Ink =>
  at(
    [x, y, 1, tilt],
    chip('M-12-26H12V26H-12Z', TALISMAN),
    written('敕', 0, -11, 17, RED),
    written('令', 0, 10, 17, RED),
  );

/**
 * The result is a figure in separate parts, which the art table takes as back, body, head and arm.
 * The head list runs from the long hair behind to the coronet in front, and moving an entry
 * changes what covers what. The two talismans belong to the back, so they float behind him.
 */
export const hunter = (): Figure =>
  person({
    outfit: robe(SNOW, AZURE, RED, line('M-44 74q10-14 20-2t22-2t22 0t24 2', alpha(AZURE, 0.55), 4)),
    head: [
      locks('M-8-72C-50-104-92-60-80-16C-78 4-88 18-100 26C-60 28-50-8-46-34Z', undefined, 'M-34-72Q-76-60-70-6'),
      rod('M-44-22Q-74-24-96-46M-44-20Q-70-6-102-14', RED, 6),
      bun(0, -58, 20),
      face({ fringe: 'swept', eyes: 'keen', iris: '#2f8fe0', mouth: 'smirk' }),
      headband(RED) + gem(0, -31, 6, JADE),
      coronet(GILT, AZURE),
    ],
    holds: sword(BLADE, AZURE) + tassel(26),
    carries: at([-4, 26, 0.66, 8], gourd()),
    back: [streamer('#7fe8ff'), talisman(-122, -72, -18), talisman(128, 18, 16)],
    standsOn: cloud('#efe8ff'),
  });

/**
 * The sheet is 300 by 300 whichever parts go in, so pictures made from different parts of one
 * figure line up when laid over each other with the same centre.
 */
export const layer = (...inks: Ink[]): Picture => drawing([300, 300], ...inks);

/**
 * Moved down by 4, the stem's end goes from -44 to -40 and the foot from 42 to 46, which keeps
 * both within the sheet's 48 either way.
 */
export const demonGourd = (): Picture => drawing([84, 96], at([0, 4], gourd()));

/**
 * The quarter turn lays the sword along the wide sheet, and its origin is set 50 to the left so
 * that its length has room to run to the right. The glow is drawn first and stays behind the
 * blade.
 */
export const flyingSword = (): Picture =>
  drawing(
    [170, 60],
    shape(oval(-6, 0, 78, 22), { radial: ['#9ff0ff', '#9ff0ff00'] }),
    at([-50, 0, 1, 90], sword(BLADE, AZURE)),
  );

/**
 * The steps 0, 1 and 2 give offsets of -34, 0 and 34, which centres the three slashes. The outer
 * ones reach 78 to either side, inside the sheet's 100.
 */
export const claws = (): Picture =>
  drawing(
    [200, 200],
    times(3, i =>
      at([i * 34 - 34, 0], shape('M44-84Q-4-20-44 84Q22 4 44-84Z', ['#fff', '#ff5a5a', '#b0103c'], '#5a0820')),
    ),
  );

/**
 * Eleven spikes reach out to 106 and fall back to 44; half the sheet is 110, so the tips keep
 * clear of its border.
 */
export const burst = (): Picture =>
  drawing([220, 220], shape(spiky(11, 106, 44), { radial: ['#fff', '#fff3a0 0.4', '#ff9d1c'] }));

/** The circle of the eight trigrams. */
export function sigil(): Picture {
  // A whole bar is one stroke from -22 to 22; a broken one leaves a gap from -6 to 6.
  const bar = (isWhole: number, y: number) => (isWhole ? `M-22 ${y}H22` : `M-22 ${y}H-6M6 ${y}H22`);
  // The three lowest bits of i choose the bars, starting from the innermost at -112 and going out
  // to -138. For i = 5, binary 101, that gives whole, broken, whole; 0 gives three broken bars and
  // 7 three whole ones, so the numbers 0 to 7 yield eight different trigrams.
  const trigram = (i: number) => line([0, 1, 2].map(row => bar((i >> row) & 1, -112 - row * 13)).join(''), '#fff', 6);
  // The trigrams are drawn at the top and turned in steps of 45 degrees, which fills the band
  // between the circles of 96 and 153. The star joins every third of eight points on the inner
  // circle, where 68 is 96 times the cosine of 45 degrees, rounded.
  return drawing(
    [340, 340],
    line(oval(0, 0, 162), '#fff', 5) + line(oval(0, 0, 153), '#fff', 2) + line(oval(0, 0, 96), '#fff', 3),
    times(8, i => at([0, 0, 1, i * 45], trigram(i))),
    line('M0-96L68 68L-96 0L68-68L0 96L-68-68L96 0L-68 68Z', '#ffffff88', 2),
  );
}

/**
 * The two side crystals come first, so the tall one stands in front of them. The pale shape laid
 * inside it covers its left half and makes that facet look lit.
 */
export const stone = (): Picture =>
  drawing(
    [84, 84],
    piece('M-30 34L-38-2L-22-12L-10 34ZM30 34L38 2L24-8L10 34Z', '#8a5cf0'),
    piece(
      'M0-40L20-18L14 36H-14L-20-18Z',
      '#b98cff',
      shape('M0-40L4-14L0 36H-14L-20-18Z', '#ffffff44'),
      folds('M-20-18L4-14L20-18', '#b98cff'),
    ),
    glints([14, -26, 9]),
  );

/**
 * The dish is drawn before the ball. Its curved rim dips to 21 in the middle and the ball reaches
 * down to 24, so the ball overlaps the rim and seems to rest in the dish.
 */
export const pill = (): Picture =>
  drawing(
    [84, 84],
    piece('M-38 16Q0 26 38 16Q30 38 0 38Q-30 38-38 16Z', JADE),
    piece(
      oval(0, -4, 28),
      '#ff5a3c',
      line('M-18 2q2-18 18-14t6 16q-10 6-12-4M-24 12Q0 28 24 10', GILT, 3.4),
      spots('#ffffff99', [-11, -18, 5]),
    ),
    glints([26, -28, 9]),
  );

/**
 * The gilt edge has eight blunt points between 35 and 40 from the centre, and the coloured disc
 * ends at 28, which leaves a gold ring at least 7 wide.
 */
export const coin = (colour: string, sign: string): Picture =>
  drawing([84, 84], gilded(`${spiky(8, 40, 35)}`), piece(oval(0, 0, 28), colour), written(sign, 0, 0, 34, '#fff'));

/** A stitched manual; its emblem is laid on afterwards. */
export const manual = (colour: string): Picture =>
  drawing(
    [80, 88],
    chip('M-28-34H34V40H-28Z', '#fff5dc'),
    piece('M-33-40H29V35H-33Z', colour, line('M-23-40V35M-33-26h10M-33-10h10M-33 6h10M-33 22h10', '#fff5dc', 2)),
    shape(oval(3, -2, 23), '#fff5dc', GILT),
  );

/** The tripod that wishes are made at. */
export const censer = (): Picture =>
  drawing(
    [190, 130],
    bothSides(rod('M44-34V-54H64V-30', GILT, 6), piece('M28 26L58 16Q62 42 54 50L64 60H40Z', BRONZE)),
    piece(
      'M-70-26H70C78 20 44 42 0 42C-44 42-78 20-70-26Z',
      BRONZE,
      line('M-74 14Q0 32 74 14', GILT, 4),
      bothSides(line('M22 4V-12H54V2H36V-3', GILT, 3.4)),
    ),
    piece('M-11 38H11L13 62H-13Z', BRONZE),
    gilded('M-78-36H78V-22H-78Z'),
    gem(0, -2, 10, RED),
  );

/**
 * The seven sticks fan out from a point at y 110, low in the tube, as if they shared one root.
 * They start at about 50 and are drawn first, so the tube's wall, whose top edge is at -30, hides
 * their lower ends.
 */
export const lotTube = (): Picture =>
  drawing(
    [220, 280],
    at([0, 110], around(7, rod('M0-60V-196', '#f2cf8a', 11) + rod('M0-196V-216', RED, 11), 30)),
    piece('M-60-30H60L52 122Q0 138-52 122Z', '#d8322c', line('M-60-16Q0-2 60-16M-56 108Q0 124 56 108', GILT, 9)),
    gilded(oval(0, 52, 38)) + piece(oval(0, 52, 31), '#a81820') + written('福', 0, 52, 42, TALISMAN),
  );

/**
 * The string is split into its characters, which are written one below the other at -36, 2 and 40.
 */
export const lot = (): Picture =>
  drawing(
    [50, 170],
    piece('M-19 80V-62L0-80L19-62V80Z', TALISMAN),
    ...[...'上上签'].map((sign, i) => written(sign, 0, i * 38 - 36, 30, RED)),
  );

/** The rock that a demon waits on. */
export const lair = (): Picture =>
  drawing([380, 150], at([0, -196, 1.8], crag('#4a3a7a', '#7a66b0')), bothSides(flame(146, -34, 0.9, 8, '#b05cff')));

export const seal = (sign: string, colour: string): Picture =>
  drawing(
    [150, 150],
    piece(oval(0, 0, 70), colour, line(oval(0, 0, 58), '#fff5dc', 4)),
    written(sign, 0, 0, 84, '#fff5dc'),
  );

/**
 * The foot of the trunk is at the origin, so x and y say where the tree stands, and a larger scale
 * makes it grow upwards from that spot.
 */
const pine = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    line('M0 0Q-8-20 6-44M0-22L-22-30', '#2a1c4a', 6),
    shape('M-22-42Q6-70 36-42ZM-48-26Q-26-48-4-28ZM6-22Q26-40 44-20Z', ['#3fc0a8', '#1c6a78'], '#1a2450', 1.6),
  );

/**
 * One closed outline serves as fill, clip and contour of a pillar. Its summit is at about 0 and
 * its foot at 330, so a peak's y is the height of its top, and its foot lies 330 times the scale
 * lower.
 */
const PEAK = 'M-120 330L-92 150Q-86 96-62 104L-48 30Q-36-6-4 0Q28-4 38 44L50 126Q78 104 88 170L124 330Z';

/** A pillar of rock with its foot in the clouds. Its right side lies in the light of the moon. */
const pillar = (top: string, foot: string): Ink =>
  shape(PEAK, [top, `${top} 0.3`, foot]) +
  within(
    PEAK,
    shape('M-4 0Q28-4 38 44L50 126Q78 104 88 170L130 340H76Q70 220 46 196Q30 150 26 90Q20 30-4 0Z', '#ffc8b84c'),
    shape('M-62 104Q-44 140-52 200Q-58 260-46 340H-130V104Z', '#0c0a3c33'),
    line(
      'M-14 34Q-24 80-12 124T-18 236M10 96Q4 150 12 206M-74 150Q-80 200-70 262M62 160Q58 200 68 240',
      '#0c0a3c44',
      5,
    ),
    shape('M-54 44Q-40-10-4-6Q34-10 42 52Q28 34 14 42Q2 24-12 38Q-32 26-54 44Z', ['#3fb8a0', '#1c6a78']),
    shape('M-100 130Q-84 92-58 100L-56 128Q-70 118-78 128Q-88 120-100 130Z', ['#3fb8a0', '#1c6a78']),
    shape('M46 130Q74 96 92 176Q80 148 70 152Q60 132 46 136Z', ['#3fb8a0', '#1c6a78']),
  ) +
  line(PEAK, '#ffe0d04c', 2.5);

/**
 * The moon's centre is at x 30. A pillar to the right of it is mirrored, which turns its lit side
 * to the left, towards the moon.
 */
const peak = (x: number, y: number, scale: number, top: string, foot: string): Ink =>
  at([x, y, scale], x > 30 ? mirrored(pillar(top, foot)) : pillar(top, foot));

/** It drops from a ledge into the clouds. */
const waterfall = (x: number, y: number, height: number): Ink =>
  shape(`M${x - 7} ${y}Q${x} ${y - 8} ${x + 7} ${y}L${x + 13} ${y + height}H${x - 13}Z`, [
    '#ffffff',
    '#c8e8ffcc',
    '#ffffff33',
  ]) + line(`M${x - 2} ${y + 8}V${y + height * 0.7}M${x + 4} ${y + 20}V${y + height * 0.8}`, '#7ab8f088', 2);

/**
 * Each tier is 25 higher than the last, at scales of 1, 0.82 and 0.64. The top roof therefore
 * peaks at about -74, just under the gilt ball at -78; a change to the step or the shrinkage means
 * moving the ball as well.
 */
const pagoda = (x: number, y: number): Ink =>
  at(
    [x, y],
    times(3, i =>
      at(
        [0, -i * 25, 1 - i * 0.18],
        chip('M-18 0V-20H18V0Z', '#ffcf6a'),
        chip('M-38-24Q-16-22 0-38Q16-22 38-24Q30-14 0-16Q-30-14-38-24Z', '#c8324a'),
      ),
    ),
    ball(0, -78, 3.4, GILT),
  );

/**
 * The tilt is fixed, so the birds of a flock head the same way and differ in place and size alone.
 */
const crane = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale, -8],
    shape('M0 0Q-16-26-38-22Q-20-10-16 2L-40 10L-10 8Q8 10 16 0L34-4L16-5Q16-22 4-32Q6-14 0 0Z', '#fff'),
    spots(RED, [24, -4, 2]),
  );

/**
 * Lays a row of arcs from the left and closes it at the bottom. Each arc is 1.9 radii wide and
 * their heights alternate between 0.72 and 0.5 of the radius, so the edge looks uneven. Rounding
 * the count up makes the row at least 1710 long: radius 70 takes 13 arcs, or 1729. It starts at
 * -800 plus the shift, so a shift between -217 and 107 still covers the sky from -693 to 693.
 */
const billows = (y: number, radius: number, shift: number, colours: string[]): Ink =>
  shape(
    `M${-800 + shift} 340V${y}${times(Math.ceil(900 / radius), i => `a${radius} ${radius * (i % 2 ? 0.5 : 0.72)} 0 0 1 ${radius * 1.9} 0`)}V340Z`,
    colours,
    '#ffffff55',
    2,
  );

/**
 * Raising the cloud by 112 times the scale means that whatever it draws 112 below its origin lands
 * at y for any size; at 0.6 the lift is 67.2.
 */
const wisp = (x: number, y: number, scale: number): Ink => at([x, y - 112 * scale, scale], cloud('#ffd9b0'));

/**
 * Painted from far to near, so the order is the depth: sky, stars, moon, pale peaks, a cloud bank,
 * dark peaks, then the small things and two more banks. A bank has to follow the peaks it belongs
 * to, because it hides their feet: the dark ones end between 270 and 312, below the bank at 226.
 * The stars are scattered by multiplying and taking remainders, so they fall in the same places on
 * every drawing; star 1 lies at -383, -203 with size 1.4.
 */
export const mountainSea = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#171a56', '#4a3490 0.34', '#c8588c 0.6', '#ffae78 0.76', '#ffd9a0']),
    times(46, i => spots('#ffffffb0', [((i * 307) % 1380) - 690, ((i * 113) % 230) - 316, 0.8 + (i % 3) * 0.6])),
    shape(oval(30, -40, 300), { radial: ['#ffe9b0aa', '#ffe9b000'] }),
    shape(oval(30, -40, 132), ['#fff8dc', '#ffc890']),
    peak(-250, -40, 0.8, '#8a5cae', '#f0a090') + peak(-110, 50, 0.6, '#a468b0', '#f8b090'),
    peak(250, -10, 0.75, '#8a5cae', '#f0a090') + peak(130, 70, 0.5, '#a468b0', '#f8b090'),
    billows(170, 70, 20, ['#ffe0c8', '#d890c0']),
    peak(-610, -190, 1.45, '#2c2c78', '#8a64b8') + peak(-440, -50, 1, '#3c3a8c', '#a874bc'),
    peak(620, -150, 1.4, '#2c2c78', '#8a64b8') + peak(440, -60, 1, '#3c3a8c', '#a874bc'),
    waterfall(-520, 32, 190) + waterfall(546, 58, 170),
    pagoda(436, -58) + pine(-446, -46, 1.1) + pine(-612, -186, 1.4) + pine(612, -146, 1.3) + pine(-252, -36, 0.7),
    wisp(-330, 60, 0.6) + wisp(330, 90, 0.7) + wisp(170, -150, 0.45),
    crane(-130, -170, 0.9) + crane(-190, -140, 0.6) + crane(290, -200, 0.7),
    billows(226, 90, -50, ['#f0d0f0', '#9070d0']),
    billows(278, 64, 0, ['#6a62c8', '#26286e']),
  );
