/** The halls of the two camps, their arms, and the marks of the divine offices. */

import { BACKDROP_SIZE, layers, lettering, type Picture, type Size } from '@game/assets/art';
import { gungnir } from '@game/assets/fish/fish/drawings/figures/gods';
import {
  around,
  ball,
  bolt,
  chip,
  darker,
  flame,
  folds,
  gilded,
  GILT,
  paler,
  piece,
  rod,
  SNOW,
  spiky,
  STEEL,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { cloud, shaft, shield, wing } from '@game/assets/fish/fish/drawings/figures/wardrobe';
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
  times,
} from '@game/assets/fish/fish/drawings/pen';

const OAK = '#8a4a22';
const MARBLE = '#eef2ff';

/** Two cords that wind about each other, as on the posts of a northern hall. */
const knot = (height: number): Ink => {
  // The height is rounded up to whole turns of 48: 540 gives 12 turns, or 576 units, so the knot
  // can run past the height asked for. A quadratic curve swings out half as far as its control
  // point, here 30 of 60, which takes each cord from 22 on its own side to 8 beyond the middle.
  const cords = times(Math.ceil(height / 48), i => `M-22 ${i * 48}q60 24 0 48M22 ${i * 48}q-60 24 0 48`);
  // The same path twice: the dark stroke of 13 shows 3.5 on either side of the gold one of 6.
  // Swapping the two would hide the gold.
  return line(cords, darker(OAK, 0.4), 13) + line(cords, GILT, 6);
};

/**
 * Later strokes cover earlier ones, so the gilt band, the red cap and the gem have to follow the
 * carved post.
 */
const post = (): Ink =>
  piece('M-44-330H44V330H-44Z', OAK, at([0, -210], knot(540))) +
  gilded('M-54-232H54V-206H-54Z') +
  piece('M-54-262Q0-290 54-262V-234H-54Z', '#b8341c') +
  gem(0, -250, 9, '#35c8ff');

/**
 * The flames come first, so the gilded bowl hides their lower ends.
 */
const brazier = (): Ink =>
  flame(0, -34, 1.5) +
  flame(-20, -20, 0.9, -14, '#ff8a1c') +
  flame(20, -20, 0.9, 14, '#ff8a1c') +
  gilded('M-44-10H44Q38 30 0 32Q-38 30-44-10Z', folds('M-40 2H40', GILT, 4)) +
  rod('M0 32V90M-28 92L0 62L28 92', darker(GILT, 0.3), 7);

/**
 * The hall takes colour i % 4 for the upper row and (i + 2) % 4 for the lower. Lower shield 0
 * hangs between upper 0 and 1 and has colour 2, so it differs from both. Both formulas rely on
 * there being four colours.
 */
const SHIELDS = ['#b8341c', '#2a6a8a', '#d8902a', '#5a3a7a'];

/** Odin's hall: posts of carved oak under a roof of shields, lit by fires. */
export const valhalla = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', { radial: ['#ffc45a', '#c8601e 0.45', '#4a1612'] }),
    bothSides(
      times(4, i => shape(`M${90 + i * 130}-320H${140 + i * 130}L${120 + i * 150} 320H${60 + i * 140}Z`, '#3a0e0a2e')),
    ),
    shape('M-693 210Q0 160 693 210V320H-693Z', ['#7a3a1a', '#3a140c']),
    times(13, i => at([-690 + i * 115, -300 + Math.abs(i - 6) * 5], at([0, 0, 1.35], shield(SHIELDS[i % 4])))),
    times(12, i => at([-632 + i * 115, -246 + Math.abs(i - 5.5) * 5], shield(SHIELDS[(i + 2) % 4]))),
    bothSides(at([632, 0], post()), at([520, 236, 0.9], brazier())),
    glints([-300, -180, 9], [260, -190, 11], [420, -60, 7], [-470, 40, 8]),
  );

/**
 * From cap to base it spans -252 to 284, or 536 units. A doorway scales it by height / 560, so in
 * a window 344 high it reaches from about -155 to 174 and nearly fills it.
 */
const column = (): Ink =>
  piece('M-38-214H38L44 262H-44Z', MARBLE, folds('M-22-214V262M-8-214V262M8-214V262M22-214V262', MARBLE, 5)) +
  piece('M-64-252H64V-230H-64Z', MARBLE) +
  bothSides(piece(oval(44, -214, 20), MARBLE), folds('M44-214q8-6 0-10t-14 8q0 18 18 14', MARBLE, 3)) +
  piece('M-60 258H60V284H-60Z', MARBLE) +
  gilded('M-44-196H44V-184H-44Z');

/** A key pattern in gold. */
const meander = (count: number): Ink =>
  line(
    times(count, i => `M${i * 44} 18V-18H34M${i * 44 + 34}-18V10H${i * 44 + 14}V-6`).replaceAll('H34M', 'h34M'),
    GILT,
    5,
  );

/** The palace of Zeus: marble above the clouds, under a sky full of lightning. */
export const olympus = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', { radial: ['#d8f6ff', '#5aa8f0 0.42', '#1c2e8a'] }),
    shape(spiky(20, 820, 130), '#ffffff1c'),
    bothSides(bolt(330, -190, 1.7, 12, '#fff6a0'), bolt(480, -110, 1.1, -16, '#fff6a0')),
    piece('M-700-330H700V-262H-700Z', MARBLE, at([-690, -292], meander(32))),
    bothSides(at([624, 0], column())),
    times(9, i => at([-680 + i * 170, 84 + (i % 2) * 30, 1.5], cloud(i % 2 ? SNOW : '#d4e6ff'))),
    glints([-300, -180, 10], [250, -170, 8], [430, 60, 9], [-460, 90, 7]),
  );

/** A window of that size into a hall, between two of its pillars. */
export const doorway = ([width, height]: Size, isOdins: boolean): Picture =>
  drawing(
    [width, height],
    shape(`M${-width / 2} ${-height / 2}H${width / 2}V${height / 2}H${-width / 2}Z`, {
      radial: isOdins ? ['#ffd06a', '#c8601e 0.55', '#5a1c14'] : ['#e8faff', '#5aa8f0 0.55', '#1c2e8a'],
    }),
    shape(spiky(16, height / 2, 40), '#ffffff22'),
    bothSides(at([width / 2 - 14, 0, height / 560], isOdins ? post() : column())),
    isOdins ? flame(0, height / 2 - 12, 1.4) : at([0, height / 2 - 90, 0.8], cloud()),
  );

/**
 * Only one arm is drawn, a stem of 16 with a notch near its tip; `around` repeats it six times
 * about the centre.
 */
const flake = (x: number, y: number, scale: number): Ink =>
  at([x, y, scale], around(6, line('M0 0V-16M-5-13L0-9L5-13', '#fff', 2.6)));

/**
 * Each entry is a function, so an arm is drawn only when asked for. `satisfies` checks that each
 * returns ink yet keeps the exact keys, from which `arms` takes the names it accepts.
 */
const ARMS = {
  // The last two numbers are scale and tilt; the sceptre leans by the same 32.
  spear: () => at([-16, 24, 0.7, 32], gungnir()),
  // The lid and the two faces meet along shared corners, (-58, -16), (0, 14) and (58, -16), and
  // the gilt rods are drawn afterwards to cover those seams. Moving a corner means changing it in
  // each of these paths. The glow behind fades to zero alpha, so it has no hard edge.
  casket: () =>
    shape(oval(0, 0, 72), { radial: ['#d8f8ffcc', '#8adcff66 0.6', '#8adcff00'] }) +
    piece('M-58-16L0-44L58-16L0 14Z', '#d8f8ff', line('M-40-16L0-36L40-16L0 5Z', '#5ac0f0', 4)) +
    piece('M-58-16L0 14V68L-58 36Z', '#4ab0ec', flake(-30, 26, 1)) +
    piece('M58-16L0 14V68L58 36Z', '#2a86d0', flake(30, 26, 1)) +
    rod('M-58-16L0 14L58-16M0 14V66', GILT, 5) +
    gem(0, 16, 9, '#8a6af0') +
    glints([-40, -46, 12], [46, -48, 9]),
  // The wings go on before the ball, which covers their roots, and the bolt after it, so that it
  // shows inside.
  sceptre: () =>
    at(
      [-18, 27, 0.66, 32],
      shaft(GILT) +
        bothSides(at([8, -92, 0.56, -18], wing(GILT))) +
        ball(0, -122, 25, '#5ac8ff') +
        bolt(0, -122, 0.46, 0, '#fff') +
        gem(0, -88, 6, '#ff5a5a'),
    ),
  // The spiky gilt plate goes down first and shows as rays around the shield.
  aegis: () =>
    at([0, 0], chip(spiky(16, 72, 62), GILT)) +
    at([0, -13, 1.66], shield('#2f6ae0', bolt(0, 8, 0.5, 8, '#fff0a0'))) +
    glints([-34, -40, 13]),
} satisfies Record<string, () => Ink>;

/**
 * The result is 150 square whichever arm is chosen, so callers can scale them alike: 0.58 gives
 * 87.
 */
export const arms = (name: keyof typeof ARMS): Picture => drawing([150, 150], ARMS[name]());

/** The mark of an office: the higher, the more wings. */
export function office(title: string, colour: string, pairsOfWings: number): Picture {
  // Each further pair of wings sits 15 higher and is turned 17 more: three pairs stand at 26, 11
  // and -4, turned by 14, -3 and -20. Their colours alternate between white and a paler shade of
  // the office's own. With 0 no wings are drawn, and the three-pointed gilt crest appears only
  // from 3 pairs up.
  const mark = drawing(
    [180, 150],
    at(
      [0, 0, 0.94],
      times(pairsOfWings, i =>
        bothSides(at([24, 26 - i * 15, 0.62, 14 - i * 17], wing(i % 2 ? paler(colour, 0.5) : SNOW))),
      ),
      at([0, 4], chip(spiky(12, 50, 44), GILT)),
      piece(oval(0, 4, 38), colour, shape(oval(0, -8, 30, 18), '#ffffff2c')),
      pairsOfWings > 2 && gilded('M-24-42L-30-64L-14-54L0-68L14-54L30-64L24-42Q0-34-24-42Z'),
    ),
  );
  // The title is the last layer, so it stays readable over the disc.
  return layers(mark, lettering(title, 36, { fill: ['#ffffff', '#fff0b0'], edge: darker(colour, 0.7), at: [0, -4] }));
}

/** The token that grows with its owner's catches. */
export const token = (): Picture =>
  drawing(
    [170, 170],
    bothSides(at([26, 14, 0.62, -6], wing(SNOW)), at([24, -4, 0.56, -28], wing('#ffe9a8'))),
    gilded('M0-62L40-34L34 30L0 66L-34 30L-40-34Z', line('M0-50L30-28L26 24L0 52L-26 24L-30-28Z', '#b86a08', 3)),
    piece('M0-36L22-18L18 14L0 36L-18 14L-22-18Z', '#8a4af0', shape('M0-36L22-18L0-4L-22-18Z', '#ffffff55')),
    glints([-10, -18, 12], [34, -48, 10]),
  );

/** Where a weapon strikes. */
export const impact = (): Picture =>
  drawing(
    [420, 420],
    shape(spiky(14, 205, 82), { radial: ['#fff', '#fff3a0 0.4', '#ffb02a00'] }),
    shape(spiky(9, 130, 60), '#ffffff'),
  );

/**
 * Odin's shield carries two spears tilted 20 either way, with a steel ball drawn last to cover
 * their crossing. For Zeus a single bolt takes their place, and the last argument is just false.
 */
export const emblem = (isOdins: boolean): Picture =>
  drawing(
    [120, 120],
    at([0, -8, 1.36], shield(isOdins ? '#c8401c' : '#2f6ae0')),
    isOdins
      ? at([0, 18, 0.34, 20], gungnir()) + at([0, 18, 0.34, -20], gungnir())
      : bolt(0, 2, 0.86, 6) + glints([18, -20, 8]),
    isOdins && ball(0, 4, 8, STEEL),
  );
