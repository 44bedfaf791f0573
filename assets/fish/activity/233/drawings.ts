/** A kelp forest full of finds, and a goldfish who dives for them in a suit, just to be safe. */

import type { Picture, Size } from '@game/assets/art';
import { cheeks, eyes } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  around,
  ball,
  type Figure,
  folds,
  gilded,
  GILT,
  inks,
  piece,
  rod,
  SNOW,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  gem,
  glints,
  type Ink,
  line,
  oval,
  scallop,
  shape,
  spots,
  times,
  within,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * The five names take their colours by position, so a colour added in the middle shifts those
 * after it.
 */
const [BRASS, SUIT, FISH, KELP, CLAY] = ['#e8a83c', '#e0c08a', '#ff8a2c', '#3aa86a', '#d8784a'];

/**
 * Drawn around its own origin, so the net bag and the sea floor can each place, shrink and turn
 * it.
 */
const shellInk = (): Ink => scallop(['#ffe8c4', '#ff9a7a'], '#8a3a2c', '#ffffff88');

/**
 * Each handle is drawn twice, dark at width 8 and then clay at width 4, which leaves a dark edge
 * of 2 on either side. The body comes last and covers the ends of the handles.
 */
const amphora = (): Ink =>
  inks(
    bothSides(line('M8-34Q34-36 20-6', '#7a3418', 8), line('M8-34Q34-36 20-6', CLAY, 4)),
    piece('M-10-42H10L8-26C34-8 28 30 8 46H-8C-28 30-34-8-8-26Z', CLAY, line('M-26 0Q0 8 26 0', '#ffe0a8', 5)),
  );

/** A net bag full of what the sea floor gives. */
const netBag = (): Ink =>
  inks(
    at([-18, -34, 0.7, -20], shellInk()),
    at([18, -38, 0.72, 16], amphora()),
    spots({ radial: ['#ffffff', '#e8e4ff', '#a8b0e0'] }, [0, -36, 13]),
    shape('M-44-24Q0-8 44-24C54 30 30 52 0 52C-30 52-54 30-44-24Z', '#f4dca088', '#8a5a24', 3),
    within(
      'M-44-24Q0-8 44-24C54 30 30 52 0 52C-30 52-54 30-44-24Z',
      times(8, i => line(`M${i * 18 - 80}-30l70 90M${80 - i * 18}-30l-70 90`, '#8a5a24aa', 2.6)),
    ),
    rod('M-45-24Q0-6 45-24', '#b8783a', 7),
  );

/**
 * One ball is put r above the origin and repeated eight times around it. The diver uses 59, about
 * midway between the glass of radius 53 and the gilded ring of 64, so the bolts sit on the metal.
 */
const bolts = (r: number): Ink => around(8, ball(0, -r, 5, BRASS));

/**
 * The helmet is built from the back to the front: brass, gilded ring, glass, then the face, cut
 * off at radius 52 so that it stays behind the rim. The pale shine follows the face, or it would
 * not look like a reflection on the glass. In the arm layer the bag comes before the hand: the
 * middle of its rope lies at about y 69, beneath a hand of radius 14 centred at 62, so the diver
 * seems to grip it.
 */
export const diver = (): Figure => ({
  back: inks(
    rod('M-40-60Q-120-90-124-150', '#5a6a80', 10),
    bothSides(piece('M50 20H84Q92 70 84 110H50Z', '#8a98a8', line('M50 44H90M50 84H90', GILT, 5))),
  ),
  body: inks(
    bothSides(piece('M6 96H46L50 128Q60 142 48 144H4Z', SUIT), piece('M2 130H52Q62 146 46 148H2Z', '#7a5a44')),
    piece(
      'M-46 14H46C64 44 64 88 54 112Q0 126-54 112C-64 88-64 44-46 14Z',
      SUIT,
      folds('M-40 60Q-20 68 0 62M12 92Q30 92 46 84', SUIT, 3),
    ),
    piece('M-56 88Q0 104 56 88V102Q0 118-56 102Z', '#7a5a44') + gilded('M-13 92H13V114H-13Z'),
    rod('M-50 34Q-88 44-88 80', SUIT, 24) + ball(-88, 92, 14, FISH),
  ),
  head: inks(
    piece('M-62 6Q0-12 62 6L56 32Q0 48-56 32Z', BRASS, line('M-58 28Q0 44 58 28', '#a8640c', 4)),
    bothSides(ball(48, 18, 5, BRASS), piece('M72-70H96V-28H72Z', BRASS)),
    piece(oval(0, -48, 84, 78), BRASS),
    piece('M-16-134H16V-118H-16Z', BRASS),
    gilded(oval(0, -46, 64)),
    shape(oval(0, -46, 53), ['#b8f4ff', '#3aa8d0'], '#7a4a0c', 3),
    within(
      oval(0, -46, 52),
      piece('M0-86C40-86 54-56 50-30C46 8-46 8-50-30C-54-56-40-86 0-86Z', FISH, shape(oval(0, -8, 30, 22), '#ffe4b8')),
      piece('M-8-82Q0-116 14-104Q8-92 10-82Z', '#ffb84a'),
      at([0, -48, 1.06], eyes({ brows: '#a8440c', iris: '#2a6a9a' }, 23), cheeks(36, 18)),
      shape(oval(0, -20, 8, 9), '#8a1c2c', '#ffb08a', 4),
    ),
    line('M-38-70Q-26-92-4-94', '#ffffffcc', 7),
    at([0, -46], bolts(59)),
  ),
  arm: inks(at([82, 84, 1.02], netBag()), rod('M50 34Q84 30 84 54', SUIT, 24), ball(84, 62, 14, FISH)),
});

/**
 * The bag's lowest point, 52, lands at 52 * 1.1 + 10 = 67.2, close to the edge at 70, so there is
 * hardly any room to enlarge it.
 */
export const finds = (): Picture => drawing([130, 140], at([0, 10, 1.1], netBag()), glints([-30, -50, 9]));

/**
 * Grows a stem from y 250 upwards. Its control point is at half the height and lean to the side,
 * so the stem bows out and returns to x at the tip.
 */
const frond = (x: number, tall: number, lean: number): Ink =>
  at(
    [x, 250],
    rod(`M0 0Q${lean} ${-tall / 2} 0 ${-tall}`, KELP, 8),
    times(Math.floor(tall / 44), i => {
      // Leaves are 44 apart, and the 0.7 keeps the first off the root and the last below the tip.
      // A stem of 430 gets 9 leaves, from 30.8 up to 382.8.
      const rise = (i + 0.7) * 44;
      // This is the curve's own sideways offset at that height, 2t(1 - t) * lean with t = rise /
      // tall, so leaves stay attached to the bowed stem. For 430 tall and lean 40, leaf 4 at 206.8
      // is moved by about 20, half the lean. Changing the stem's control point means changing this
      // too.
      const bend = (2 * lean * rise * (tall - rise)) / tall ** 2;
      // The two angles send odd and even leaves out on opposite sides.
      return at([bend, -rise, 1, i % 2 ? 30 : 150], piece('M0-3C24-20 50-14 64 0C50 12 24 14 0 3Z', KELP));
    }),
  );

/**
 * Water, light and sand stretch with the size, while the fronds and finds have fixed places and
 * would stay put in a larger scene.
 */
export function kelpForest([width, height]: Size): Picture {
  const [x, y] = [width / 2, height / 2];
  // The sand follows the fronds so that it hides the lower part of their stems, and the shells and
  // jars follow the sand so that they lie on it.
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#a4f4d8', '#2fb0a8 0.45', '#0c5064']),
    ...[-380, -250, -60, 160, 380].map(cx => shape(`M${cx}${-y}h50l60 440h-190Z`, ['#ffffff55', '#ffffff00'])),
    frond(-480, 430, 40),
    frond(-230, 390, -30),
    frond(-150, 300, 36),
    frond(60, 420, 30),
    frond(280, 380, -36),
    frond(480, 440, 30),
    shape(`M${-x} 180Q-300 150-60 184T${x} 170V${y}H${-x}Z`, ['#f4d89a', '#b8844c'], '#fff0c0', 3),
    at([-470, 200, 0.9, -20], shellInk()),
    at([-190, 214, 0.9, 70], amphora()),
    at([-120, 210, 0.7, 16], shellInk()),
    at([440, 206, 0.9, -14], shellInk()),
    gem(-420, 226, 9, '#ff6a9a'),
    times(18, i => line(oval(((i * 173) % width) - x, ((i * 97) % 360) - y, 4 + (i % 4) * 2.4), '#ffffffaa', 2)),
    spots(SNOW, [-250, 228, 8]),
  );
}
