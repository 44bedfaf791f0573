/** What each kind has beside its head. As with the pen, y points down; the cannon's pivot is at the origin. */

import { ingot } from '@game/assets/fish/fish/drawings/figures/champions';
import { magpie } from '@game/assets/fish/fish/drawings/figures/fairies';
import { gungnir } from '@game/assets/fish/fish/drawings/figures/gods';
import {
  around,
  ball,
  blossom,
  bolt,
  chip,
  dashed,
  flame,
  fluffy,
  folds,
  gilded,
  GILT,
  JADE,
  paler,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
  STEEL,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { leafPoint, shield, spear, sword, wing } from '@game/assets/fish/fish/drawings/figures/wardrobe';
import {
  at,
  bothSides,
  gem,
  glints,
  GOLD,
  type Ink,
  line,
  oval,
  scallop,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Shared by the coil tower, the football, the balls of kind 17 and the darker parts of kind 50, so
 * a new value recolours them together.
 */
const IRON = '#4a5278';
const ICE = '#b8f4ff';

/** On both sides, at the right one's place. */
const pair = (x: number, y: number, scale: number, tilt: number, ...inks: Ink[]): Ink =>
  bothSides(at([x, y, scale, tilt], ...inks));

const heart = (colour: string) => piece('M0 20C-40-8-20-38 0-18C20-38 40-8 0 20Z', colour);
const coin = gilded(oval(0, 0, 14), line(oval(0, 0, 9), '#e08a0a', 2));
const cloud = (colour: string) => piece(fluffy(8, 26, 18), colour, folds('M-10 4q-2-12 10-10t2 11', colour, 2.4));
/**
 * One path holds the shank, the stock and the arms. The ring ends at -38 + 7 = -31, one above the
 * shank's end at -30, and the thickness of the strokes closes that gap.
 */
const anchor = rod('M0-30V30M-12-16H12M-24 10Q-20 34 0 34Q20 34 24 10', STEEL, 7) + line(oval(0, -38, 7), STEEL, 5);
const axe =
  rod('M0 50V-52', WOOD, 7) +
  piece('M3-48Q34-64 40-28Q34 2 3-12Q12-30 3-48Z', STEEL, line('M36-50Q46-28 34-6', RED, 7)) +
  gilded('M-8-44H8V-16H-8Z');
const staff = rod('M0 70V-70', RED, 11) + gilded('M-8-84H8V-56H-8Z') + gilded('M-8 56H8V84H-8Z');
const trident =
  rod('M0 60V-40', '#20a8b8', 7) +
  gilded('M-22-78L-16-50Q-12-42-5-42V-66L0-86L5-66V-42Q12-42 16-50L22-78L28-46Q22-28 0-28Q-22-28-28-46Z');
const bigPaw = (coat: string, stripe: string) =>
  rod('M-26 40Q14 34 16-4', coat, 25) +
  line('M4 20l12 12M10 8l14 6', stripe, 5) +
  piece(oval(16, -18, 19, 17), coat) +
  times(3, i => chip(`M${3 + i * 11}-30l4-14l5 14Z`, SNOW));
const fireWheel =
  around(9, flame(0, -24, 0.5, 14)) +
  gilded(oval(0, 0, 24), shape(oval(0, 0, 15), '#7a1420')) +
  around(4, line('M0 0V-18', GILT, 4)) +
  ball(0, 0, 6, RED);
/**
 * Six crackers sit 14 apart on the string, at y = -40, -26, -12, 2, 16 and 30. Odd and even ones
 * tilt by 58 to opposite sides.
 */
const firecrackers =
  rod('M0-46V40', GILT, 3) +
  times(6, i => at([0, -40 + i * 14, 1, i % 2 ? 58 : -58], chip('M-6 0H6V24H-6Z', RED), line('M-6 18H6', GILT, 3.4)));
const crescent =
  rod('M0 66V-30', '#2a8a4a', 8) +
  piece('M-8-24C-20-60-6-90 30-96C14-74 22-56 14-24Z', STEEL, line('M-14-50Q-4-86 24-94', JADE, 6)) +
  gilded('M-13-32H18V-20H-13Z');
/**
 * The third argument keeps the seven plumes within an arc instead of a full circle. They start 16
 * from the origin, and the gilded hub, which reaches up to -18, hides the root of the upright one.
 */
const plumeFan =
  around(
    7,
    piece('M0-16C-14-40-10-70 0-78C10-70 14-40 0-16Z', SNOW, folds('M0-20V-70', SNOW)) + spots('#3a4a80', [0, -66, 4]),
    116,
  ) +
  gilded(oval(0, -4, 14)) +
  rod('M0 8V36', JADE, 7);
/**
 * Strokes one course twice. Dashes of 0.1 with gaps of 11 read as dots where the line has round
 * ends, and their size follows the width: 12 * 0.4 = 4.8.
 */
const tentacle = (course: string, colour: string, width: number) =>
  rod(course, colour, width) + dashed('0.1 11', line(course, '#ffc8e8', width * 0.4));
/**
 * `sign` is path data centred on the origin, unlike the one of `pennant`, which is text.
 */
const card = (sign: string, colour: string) => piece('M-16-25H16V25H-16Z', SNOW, shape(sign, colour));
const coral = rod('M0 30V-14M0 10L-18-12V-26M0 0L18-20V-38', '#ff7a9a', 9);
const coilTower =
  piece('M-13 34V-36H13V34Z', IRON, line('M-13-20H13M-13-4H13M-13 12H13', GILT, 6)) +
  piece('M-18-50H18V-34H-18Z', STEEL) +
  ball(0, -60, 13, '#c08aff') +
  bolt(20, -64, 0.4, 40);
const halberd =
  spear('#7a1420', leafPoint(STEEL)) + at([0, -96], piece('M6-10Q34-34 30-2Q26 24 6 8Q18-2 6-10Z', STEEL));
/**
 * Head, eye and tongue are on the right, so `pair` makes the two snakes look outwards. The pupil
 * sits 1 beyond the middle of the eye, on the same side.
 */
const snake =
  rod('M-20 40C20 40 30 10 4-2C-20-14-4-40 20-40', '#2fa04a', 13) +
  piece(oval(26, -42, 15, 12), '#2fa04a') +
  spots('#ffe14a', [28, -46, 4.5]) +
  spots('#14183a', [29, -46, 2]) +
  line('M40-40l10 0l4-4m-4 4l4 4', RED, 2.4);
const warHorn =
  piece('M-20 34C24 34 34-10 20-60L48-68C66-4 30 66-20 56Z', '#fff0d0', line('M14 44L2 26M42 4L22-4', GILT, 9)) +
  gilded('M14-58L52-70L54-78L12-66Z');
const threePointed = spear(
  '#3a4a80',
  piece('M0 0L-22-16L-26-40L-12-26L0-62L12-26L26-40L22-16Z', STEEL, folds('M0-4V-52', STEEL)),
  '#4a8aff',
);
const brush =
  rod('M0 60V-20', WOOD, 9) +
  gilded('M-8-30H8V-16H-8Z') +
  piece('M-10-28C-18-52 0-60 4-86C12-60 18-48 10-28Z', '#2a2c40');
const carrot =
  around(3, piece('M0 0C-12-14-8-34 0-40C8-34 12-14 0 0Z', '#4ad05a'), 80) +
  piece('M0 60C-22 30-24 4 0-4C24 4 22 30 0 60Z', '#ff8a1c', folds('M-12 12h9M12 22h-9M-6 34h7', '#ff8a1c', 3));
const pennant = (colour: string, sign: string) =>
  rod('M0 60V-70', WOOD, 5) +
  piece('M0-68L46-58L36-42L46-24L0-20Z', colour, line('M0-66L44-56', GILT, 5)) +
  written(sign, 18, -44, 26, '#ffe680');
const lantern =
  line('M0-46V-30M0 26V50', GILT, 4) +
  piece(oval(0, 0, 25, 24), RED, folds(oval(0, 0, 12, 24), RED), shape(oval(0, 2, 8, 14), '#ffe08a99')) +
  rod('M-11-24H11M-11 24H11', GILT, 6);
const crystals = around(4, piece('M0 0L-12-40L0-74L12-40Z', ICE, folds('M0-4V-70', '#3a9af0')), 100);
const candy =
  rod('M0 50V-34Q0-56 18-56Q36-56 36-36', SNOW, 14) + dashed('9 11', line('M0 50V-34Q0-56 18-56Q36-56 36-36', RED, 13));
const gift = (colour: string) =>
  piece('M-19-16H19V22H-19Z', colour, line('M0-16V22M-19 2H19', GILT, 7)) +
  gilded('M0-16Q-22-38-20-18ZM0-16Q22-38 20-18Z');
const burst = (colour: string) =>
  around(10, rod('M0-12V-30', colour, 4) + ball(0, -34, 3.6, paler(colour))) + ball(0, 0, 7, SNOW);
const claw =
  rod('M-30 40Q8 40 10 12', '#f0582a', 15) +
  piece('M10 16C-30 0-18-54 4-68L10-26L34-60C54-22 44 10 10 16Z', '#f0582a', line('M-14-4Q10 14 36-6', STEEL, 9));
/**
 * Five seams run from the central patch at -8 to the tip of an edge patch at -16. The outer
 * corners of the edge patches lie about 22.8 from the middle, just past the ball's radius of 22,
 * so they meet the rim.
 */
const football = piece(
  oval(0, 0, 22),
  SNOW,
  chip('M0-8L8-2L5 7H-5L-8-2Z', IRON),
  around(5, line('M0-8V-16', IRON, 2) + chip('M-6-22L0-16L6-22Z', IRON)),
);
const parasol =
  rod('M0 60V-20', RED, 6) +
  piece(
    'M-32-22Q-30-74 0-78Q30-74 32-22Q0-34-32-22Z',
    GILT,
    line('M-30-30Q0-42 30-30', RED, 8),
    line('M0-76V-38M-14-70L-18-38M14-70L18-38', '#e08a0a', 2),
  ) +
  ball(0, -80, 6, RED);
const capsule =
  rod('M-22 20Q-22 34 0 34', STEEL, 6) +
  piece('M-13-36Q0-54 13-36V26Q0 38-13 26Z', '#0f8a8a', shape('M-15-10Q0-18 15-10V40H-15Z', ['#c8fff4', '#2fe0c0'])) +
  rod('M-13-34H13M-13 26H13', STEEL, 7);
const vane =
  piece('M0 30L-8-6L34-62L40-26L26-14L32 0L14 8L16 26Z', '#f4f8ff', line('M0 16L36-44', '#ff7a24', 6)) +
  ball(4, 18, 6, '#3fe0ff');
/**
 * Kind 25 recolours this fin by replacing the text '#ff5a3c', so the body and the folds must both
 * keep that exact spelling.
 */
const koiFin = piece(
  'M-10 30C-10-10 20-50 56-52Q44-34 54-22Q40-14 44 2Q24 2 22 20Z',
  '#ff5a3c',
  folds('M-4 22L50-46M2 24L50-22M8 26L40 0', '#ff5a3c'),
  line('M56-52Q44-34 54-22Q40-14 44 2', '#fff', 7),
);
const ribbon = rod('M-20 30C40 40 50 0 24-12C0-24 20-60 56-56', '#4fd6c4', 9);

/**
 * Of the two arcs of radius 60 between these ends, the flags take the long one over the top. Its
 * centre is at about y = -3.5 and its top at about -63.5, beyond the feet of the rays at -58 and
 * short of their tips at -80. `aureole` strokes it 8 wide and then 5 wide, which leaves a dark
 * edge of 1.5.
 */
const ARCH = 'M-56 18A60 60 0 1 1 56 18';
/** The crown of rays behind the greatest. */
export const aureole = at(
  [0, -52],
  around(13, gilded('M-8-58L0-80L8-58Z'), 200),
  line(ARCH, GOLD.edge, 8),
  line(ARCH, GILT, 5),
);

// oxfmt-ignore
const GEAR: Record<number, () => Ink> = {
  // The brackets make -1 a computed key, stored as the text '-1'. `gearOf(-1)` needs this entry,
  // because it calls what it finds without a test.
  [-1]: () => '',
  1: () => pair(48, -50, 0.72, 14, anchor),
  2: () => pair(50, -52, 0.78, 14, capsule),
  3: () => pair(38, -40, 0.86, 0, vane),
  // Two wings on one spot with one tilt: the smaller yellow one at 0.42 lies over the orange one
  // at 0.62 and leaves it as a border.
  4: () => pair(26, -34, 0.62, -8, wing('#ff9a1c')) + pair(26, -34, 0.42, -8, wing('#ffe14a')),
  5: () => pair(48, -44, 1, 22, flame(0, 0, 1.1, 0, '#3ad06a')) + pair(60, -26, 0.7, 50, flame(0, 0, 1, 0, '#3ad06a')),
  6: () => pair(54, -62, 0.74, 24, bolt(0, 0, 1)) + pair(54, -32, 0.62, 0, piece(oval(0, 0, 25), '#2a3fb8', shape(oval(0, 0, 16), '#fff3d8'), spots(RED, [0, 0, 7])), around(8, ball(0, -21, 3, GILT))),
  7: () => pair(52, -36, 0.9, 0, cloud(SNOW)) + pair(58, -66, 0.6, -20, cloud(SNOW)),
  8: () => pair(28, -42, 0.86, 0, koiFin),
  // The staff is centred only 4 from the axis and leans by 44, so the two mirrored ones cross.
  // Half its length, 84 * 0.84, is about 71, which carries each end about 49 sideways.
  9: () => pair(4, -34, 0.84, 44, staff) + pair(56, -32, 0.66, 0, cloud('#ffe08a')),
  10: () => pair(54, -66, 0.7, 0, coin) + pair(64, -46, 0.7, 0, coin) + pair(52, -34, 1, 0, ingot(0, 0, 1)),
  11: () => pair(46, -44, 0.78, 30, axe),
  12: () => pair(40, -50, 0.84, 0, ribbon) + pair(56, -40, 1, 0, blossom(0, 0, 13, '#ff8ac0')),
  13: () => pair(54, -58, 0.9, 14, coin) + pair(46, -34, 0.78, 8, bigPaw(SNOW, '#ffa53a')),
  14: () => pair(26, -38, 0.56, -4, wing('#ffc2e0')) + pair(58, -42, 0.56, 14, heart('#ff3a6a')),
  15: () => pair(46, -46, 0.76, 24, trident),
  16: () => pair(24, -36, 0.68, -10, wing(SNOW)) + pair(24, -32, 0.4, 6, wing('#ffe9a8')),
  17: () => pair(58, -36, 0.6, 0, ball(0, 0, 17, IRON), ball(-14, 22, 17, IRON), ball(18, 22, 17, IRON)) + pair(44, -54, 0.7, 34, sword(STEEL)),
  18: () => pair(44, -46, 0.92, 8, bigPaw('#ff9a24', '#3a2030')),
  19: () => pair(56, -50, 0.82, 0, fireWheel),
  20: () => pair(54, -52, 0.74, 14, firecrackers),
  21: () => pair(44, -44, 0.74, 26, crescent),
  22: () => pair(46, -32, 0.62, 30, plumeFan),
  // Not mirrored: ice stands on the left and fire on the right, to match the two halves of this
  // kind's head in heads.ts.
  23: () => at([-44, -36, 0.74, -20], crystals) + at([48, -40, 1.2, 18], flame(0, 0, 1)) + at([62, -24, 0.8, 46], flame(0, 0, 1)),
  // The courses are already in the cannon's coordinates, so they go straight to `bothSides` with
  // no move or scale.
  24: () => bothSides(tentacle('M20-20C70-10 80-50 62-66C50-74 44-60 52-54', '#8a48d8', 12), tentacle('M24-14C60 0 84-14 82-36', '#6a2ab0', 10)),
  // `replaceAll` works because an ink is plain text; here it turns the red of the shared fin to
  // teal. If the fin's own colour changes, nothing matches and the fin keeps that colour without
  // an error.
  25: () => pair(52, -58, 0.6, 10, coral) + pair(30, -34, 0.7, 14, koiFin.replaceAll('#ff5a3c', '#2ad0c8')) + pair(62, -34, 0.6, 0, ball(0, 0, 15, '#fff0f8')),
  26: () => pair(52, -62, 1, 0, blossom(0, 0, 15, '#ff8ac0')) + pair(62, -38, 1, 0, blossom(0, 0, 17, '#ffd84a')) + pair(42, -40, 1, 0, blossom(0, 0, 14, '#c88aff')),
  // The tilts grow from 14 through 34 to 58 to spread the cards like a hand, with the club drawn
  // first and the diamond last, on top.
  27: () => pair(40, -40, 0.7, 14, card('M0-13C4-5 13-1 11 6C9 11 4 10 2 7L5 14H-5L-2 7C-4 10-9 11-11 6C-13-1-4-5 0-13Z', '#2a2c40')) + pair(54, -44, 0.7, 34, card('M0 13C-20-4-9-17 0-7C9-17 20-4 0 13Z', RED)) + pair(64, -30, 0.7, 58, card('M0-14L11 0L0 14L-11 0Z', RED)),
  28: () => pair(38, -32, 0.66, 26, gungnir()),
  29: () => pair(56, -44, 0.62, 20, scallop(['#ffe0f0', '#ff9ac8'], '#8a2a60', '#ff7ab0')) + pair(42, -66, 0.5, 0, coral),
  30: () => pair(36, -36, 0.64, 18, piece('M-11-16V-94L0-118L11-94V-16Z', '#ffe08a'), gilded('M-20-26H20V-14H-20Z')) + pair(46, -34, 0.58, 34, piece('M-11-16V-94L0-118L11-94V-16Z', RED)) + pair(58, -34, 0.8, 24, flame(0, 0, 1)),
  31: () => pair(54, -44, 0.74, 10, coilTower),
  // The left magpie is flipped about its own origin, inside the `at`. Flipping it after the move
  // would also carry it from -54 to 54, onto the right one.
  32: () => at([54, -46, 0.62], magpie(0, 0, -20)) + at([-54, -46, 0.62], `<g transform="scale(-1 1)">${magpie(0, 0, -20)}</g>`) + pair(44, -78, 0.7, 0, chip(spiky(5, 15, 7), '#ffe680')) + pair(66, -70, 0.5, 0, chip(spiky(5, 15, 7), '#ffe680')),
  33: () => pair(36, -32, 0.62, 30, halberd),
  34: () => pair(52, -44, 0.8, 0, snake),
  35: () => pair(48, -46, 0.7, 14, warHorn),
  36: () => pair(36, -32, 0.6, 28, threePointed) + pair(62, -36, 0.5, 10, bolt(0, 0, 1)),
  37: () => pair(46, -46, 0.76, 26, brush) + pair(64, -30, 0.5, 0, cloud('#c8ccd8')),
  38: () => pair(50, -62, 0.78, 24, carrot),
  39: () => pair(54, -36, 0.78, 0, piece(fluffy(9, 26), SNOW)) + pair(50, -56, 0.56, 24, crystals),
  40: () => pair(40, -48, 0.72, 14, pennant(RED, '周')) + pair(62, -30, 0.9, 30, flame(0, 0, 1)),
  41: () => pair(56, -50, 0.78, 0, lantern),
  42: () => pair(42, -34, 0.76, 30, crystals) + pair(64, -66, 0.7, 0, glints([0, 0, 10])),
  43: () => pair(46, -50, 0.66, 16, candy) + pair(62, -32, 0.62, 0, gift('#2fb05a')),
  44: () => pair(54, -62, 0.62, 0, burst('#ff5ab0')) + pair(66, -36, 0.5, 0, burst('#ffd23c')) + pair(40, -36, 0.5, 0, burst('#5ad8ff')),
  45: () => pair(52, -42, 0.78, 0, shield(RED, gilded(spiky(8, 20, 10)))) + pair(54, -76, 0.8, 20, flame(0, 0, 1, 0, '#ff8a1c')),
  46: () => pair(50, -36, 1, 0, gem(0, 0, 11, '#2ad06a'), gem(15, 6, 9, '#ff4a8a'), gem(6, -18, 9, '#35c8ff')) + pair(62, -62, 0.7, 10, coin),
  47: () => pair(52, -50, 0.78, 8, claw),
  48: () => pair(58, -38, 0.78, 0, football) + pair(48, -68, 0.9, 16, gilded(spiky(5, 15, 7))),
  49: () => aureole + pair(48, -44, 0.74, 18, parasol) + pair(62, -30, 0.62, 0, cloud('#ffe9a8')),
  // The sides differ, so nothing here goes through `pair`. The last two plates are mirror images
  // in outline, and their colours repeat the paint and light of the left and right helmets in this
  // kind's head, so change them together with `triad` in heads.ts.
  50: () =>
    aureole +
    at([-44, -44, 0.66, -20], flame(0, -92, 1.3), piece('M-10-16V-104L0-126L10-104V-16Z', '#ffe08a'), gilded('M-20-26H20V-14H-20Z')) +
    at([44, -44, 0.62, 22], rod('M0 0V-60', IRON, 9), piece('M-32-108H32V-60H-32Z', STEEL, line('M-26-108V-60M26-108V-60', GILT, 9)), bolt(0, -84, 0.46, 0, '#a060ff')) +
    at([-54, -34, 1, 0], piece('M20-26L-10-34L-30-12L-22 16L14 22Z', RED, line('M-4-28L-22-10L-16 12', GILT, 5)), ball(-2, -4, 7, '#ffc23c')) +
    at([54, -34, 1, 0], piece('M-20-26L10-34L30-12L22 16L-14 22Z', '#ffc81e', line('M4-28L22-10L16 12', IRON, 5)), ball(2, -4, 7, '#c08aff')),
};

/**
 * Builds the ink anew on each call. The keys are -1 and 1 to 50, the same kinds that heads.ts
 * covers; one without an entry, such as 0, throws a TypeError here, as there is no fallback.
 */
export const gearOf = (kind: number): Ink => GEAR[kind]();
