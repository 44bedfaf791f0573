/** A night show on the sea floor: curtains, spotlights, and an octopus in a top hat who calls the winners. */

import { type Picture, type Size } from '@game/assets/art';
import {
  ball,
  chip,
  darker,
  folds,
  GILT,
  gilded,
  paler,
  piece,
  rod,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  eye,
  gem,
  glints,
  type Ink,
  line,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * The octopus's skin. His suckers and spots are derived from it, so they follow a change.
 */
const VIOLET = '#7a3cf0';
/**
 * Face of the coin. The pale centre is derived from it, but the dark edge of the gradient is a
 * fixed colour.
 */
const TEAL = '#18c8c0';
/**
 * Also colours the showman's hat band and collar and the large sack, so a change here reaches
 * beyond the curtains.
 */
const CURTAIN = '#c81e6a';

/**
 * A beam from the top of the stage, 28 wide at the lamp and 300 wide 640 further down, fading to
 * nothing. The tilt turns it about the lamp: at x = -420 with -26 degrees, the far end swings
 * about 280 to the right, towards the centre. `colour` must be a six-digit hex, because the
 * opacity is appended to it.
 */
const spotlight = (x: number, tilt: number, colour: string): Ink =>
  at([x, -330, 1, tilt], shape('M-14 0H14L150 640H-150Z', [`${colour}aa`, `${colour}00`]));

/** The right half of the curtain. */
const curtain = (): Ink =>
  piece(
    'M440-330H700V330H560Q600 60 440-330Z',
    CURTAIN,
    folds('M500-330Q620 40 590 330M560-330Q660 20 628 330M620-330Q690 20 666 330', CURTAIN, 9),
  ) + line('M440-330Q600 60 560 330', GILT, 7);

/**
 * A row of coloured lamps across the stage at height `y`.
 */
const bulbs = (y: number): Ink =>
  times(22, i => {
    // The last of the 22 lands at -661 + 21 * 63 = 662, so the row is centred to within one unit.
    const x = -661 + i * 63;
    // Three colours in turn: lamps 0, 3 and 6 are yellow.
    const colour = ['#ffe27a', '#7afff0', '#ff9ad0'][i % 3];
    // The halo comes first so that the lamp sits on it. Halos are 52 wide against a spacing of 63,
    // so neighbours do not run together.
    return shape(oval(x, y, 26), { radial: [`${colour}77`, `${colour}00`] }) + ball(x, y, 9, colour);
  });

/**
 * Paints from back to front: water, beams, bubbles, floor, curtains, valance, lamps. The floor has
 * to follow the bubbles to cover the low ones, and the valance has to follow the curtains to hide
 * their tops. `Size` sets only the canvas; the shapes keep to a fixed 1400 by 660 about the
 * centre. The bubbles look scattered but come from arithmetic on `i`, so each drawing is the same:
 * number 1 is at (-296, -249) with radius 1.8.
 */
export const theatre = ([width, height]: Size): Picture =>
  drawing(
    [width, height],
    shape('M-700-330H700V330H-700Z', ['#120a44', '#2a1a86 0.5', '#0c6a9a']),
    shape(oval(0, 40, 560, 330), { radial: ['#5a7cff66', '#5a7cff00'] }),
    spotlight(-420, -26, '#9af0ff'),
    spotlight(420, 26, '#ffb0f0'),
    spotlight(-130, -9, '#fff0a8'),
    spotlight(130, 9, '#fff0a8'),
    times(50, i => spots('#ffffff77', [((i * 397) % 1386) - 693, ((i * i * 71) % 560) - 320, 1 + (i % 3) * 0.8])),
    shape('M-700 232Q0 150 700 232V330H-700Z', ['#3a2ab0', '#140a50'], '#7a8cff', 4),
    bothSides(curtain()),
    shape('M-700-330H700V-300H-700Z', ['#8a1450', '#5a0a3c']),
    bulbs(-296),
  );

/**
 * A paler oval laid over an arm, so it must be drawn after that arm.
 */
const sucker = (x: number, y: number): Ink => chip(oval(x, y, 5, 4), paler(VIOLET, 0.6));

/**
 * Takes an SVG path as its course; all the arms share one thickness.
 */
const arm = (course: string): Ink => rod(course, VIOLET, 30);

/** He shows a token in one arm, and points at the stage with another. */
export const showman = (): Picture =>
  drawing(
    [320, 370],
    arm('M-30 70Q-70 150-118 140Q-140 130-128 112'),
    arm('M30 70Q70 150 118 140Q140 130 128 112'),
    arm('M-12 80Q-30 160-64 172'),
    arm('M12 80Q30 160 64 172'),
    bothSides(sucker(-92, 142), sucker(-74, 130), sucker(-44, 166)),
    arm('M52 30Q104 30 112-26'),
    arm('M-52 30Q-104 26-108-30'),
    piece(
      'M-78 20Q-92-86 0-92Q92-86 78 20Q70 92 0 96Q-70 92-78 20Z',
      VIOLET,
      spots(darker(VIOLET, 0.14), [-52, -40, 12], [54, -50, 9], [60, 10, 13]),
    ),
    bothSides(eye(-27, 6, 19), spots('#ff8ad066', [-46, 36, 11])),
    line('M-22 42Q0 66 22 42', '#2a0a5c', 5),
    piece('M-24 78L0 90L24 78V108L0 96L-24 108Z', CURTAIN),
    ball(0, 93, 7, GILT),
    piece('M-84-74Q0-42 84-74L78-88Q0-62-78-88Z', '#2a1a5c'),
    piece('M-54-80L-58-172Q0-190 58-172L54-80Q0-62-54-80Z', '#2a1a5c', line('M-60-104Q0-82 60-104', CURTAIN, 18)),
    gem(0, -94, 11, '#35e8ff'),
    at([112, -58, 0.62, 10], coin()),
    glints([-30, -150, 8], [-112, -50, 10], [126, -112, 9]),
  );

/** The trident that the tokens bear. */
const trident = (): Ink =>
  gilded(
    'M-4 34V2Q-26 0-25-26L-30-20L-22-38L-14-20L-18-25Q-18-8-4-7V-26L-10-20L0-42L10-20L4-26V-7Q18-8 18-25L14-20L22-38L30-20L25-26Q26 0 4 2V34Z',
  );

/**
 * Drawn at a radius of 56, and callers scale it through `at`: the token uses 0.8, the showman
 * 0.62. The gilt disc is laid down first, so the teal face of radius 44 leaves a golden rim.
 */
function coin(): Ink {
  return (
    gilded(oval(0, 0, 56)) +
    shape(oval(0, 0, 44), { radial: [paler(TEAL, 0.5), TEAL, '#0a6a8a'] }, '#a86a08', 3) +
    at([0, 2, 0.96], trident())
  );
}

/**
 * Scaled to 0.8, the coin is about 90 wide, which just clears the 96 canvas.
 */
export const token = (): Picture => drawing([96, 96], at([0, 0, 0.8, -8], coin()), glints([24, -28, 8]));

/**
 * The coins go over the body but under the golden neck, so the neck stays whole in front of them.
 */
const bag = (colour: string, coins: Ink): Ink =>
  piece(
    'M-46 40Q-60-14-20-30H20Q60-14 46 40Q0 56-46 40Z',
    colour,
    folds('M-16-26Q-26 10-20 40M16-26Q26 10 20 40', colour, 3),
  ) +
  coins +
  piece('M-24-38H24L18-24H-18Z', GILT);

/** The packs of tokens, small and large. */
export const pouch = (): Picture => drawing([120, 110], at([0, 0, 0.9], bag('#2a8ae8', at([0, 14, 0.42], coin()))));
/**
 * Three coins are drawn before the bag, so they peep out from behind it. The bag's scale is 0.92 *
 * 1.04, about 0.96 against the pouch's 0.9, which makes it the larger of the two on the same
 * canvas.
 */
export const sack = (): Picture =>
  drawing(
    [120, 110],
    at(
      [0, 2, 0.92],
      at([-34, -26, 0.34, -18], coin()),
      at([34, -28, 0.34, 18], coin()),
      at([0, -38, 0.36], coin()),
      at([0, 4, 1.04], bag(CURTAIN, at([0, 14, 0.5], coin()))),
      glints([40, -8, 7]),
    ),
  );

/** Where the cannon stands. */
export const podium = (): Picture =>
  drawing(
    [330, 96],
    piece('M-160-6V14Q-150 46 0 46Q150 46 160 14V-6Z', '#3a24a8'),
    times(13, i => ball(-138 + i * 23, 24 + 8 * Math.sin((Math.PI * i) / 12), 5, ['#ffe27a', '#7afff0'][i % 2])),
    shape(oval(0, -6, 160, 36), ['#ffe680', '#f08c0a'], '#7a3a04', 4),
    shape(oval(0, -8, 138, 27), { radial: ['#d8faff', '#5ab8ff', '#2a4ae0'] }, '#fff3a0', 3),
  );
