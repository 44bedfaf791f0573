/** The netherworld: a river of souls under a violet moon, a gate of horns, and the ferryman with his lantern. */

import type { Picture, Size } from '@game/assets/art';
import { ball, chip, dashed, folds, GILT, piece, rod, STEEL } from '@game/assets/fish/fish/drawings/figures/strokes';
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
} from '@game/assets/fish/fish/drawings/pen';
import { front } from '../kit/place';

/**
 * Also passed to folds along with each cloak piece, so the creases follow the cloth when the
 * colour changes.
 */
const CLOAK = '#5a48b0';
const BONE = '#f4ecd8';
/**
 * The halos of the souls and the lantern write this colour out again with an alpha value, so
 * changing it here leaves them as they are.
 */
const GHOSTLY = '#6affe0';
const DARK = '#1c1240';

/**
 * Halo, flame and eyes are painted in that order, so the face stays on top. One eye is given at x
 * -5 and mirrored. The halo's centre lies 6 above the origin, which matters when a soul has to be
 * centred in a small picture.
 */
const soul = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    shape(oval(0, -6, 32, 31), { radial: ['#6affe066', '#6affe000'] }),
    shape('M0 18C-18 18-19 0-11-12C-9-5-6-4-4-4C-6-16 2-24 8-30C6-18 17-12 16 2C15 12 10 18 0 18Z', [
      '#e8fff8',
      GHOSTLY,
    ]),
    bothSides(spots(DARK, [-5, 4, 2.2])),
  );

/**
 * Only the right horn and its ball are described; bothSides adds the left ones. The glow is added
 * outside that call, so it is painted once, and being translucent it can lie over the horns
 * without hiding them.
 */
const gate = (): Ink =>
  bothSides(
    piece(
      'M250 300L236 20Q230-120 120-190Q200-60 196 40L190 300Z',
      '#4a3a80',
      folds('M236 40H196M238 120H194M242 200H192', '#4a3a80', 4),
    ),
    ball(214, 0, 14, '#ff5a9a'),
  ) + shape(oval(0, 40, 210, 230), { radial: ['#7a5cff55', '#7a5cff00'] });

/** Drawn for the width of a backdrop. */
export function netherworld([width, height]: Size): Picture {
  // Scatters things across the width without random numbers, so the picture comes out the same
  // each time. Results run from -693 to 692: i 0 gives -693, 1 gives -296 and 2 gives 101. As 397
  // and 1386 share no factor, no two i below 1386 land on the same x.
  const across = (i: number) => ((i * 397) % 1386) - 693;
  // Painted from back to front: sky, moon, mountains, gate, river, ripples, souls, specks. The
  // scenery has fixed coordinates, so the size passed in only sets the canvas. Souls use across(i
  // * 5 + 2) to avoid running in step with the specks; the first stands at x 101, y -40. Specks
  // keep to y -320 to -21, above the river.
  return drawing(
    [width, height],
    shape('M-700-320H700V320H-700Z', ['#0e0a30', '#34207a 0.55', '#5a3ca8']),
    shape(oval(-420, -190, 190), { radial: ['#f0c8ff88', '#c88aff00'] }),
    spots('#f4dcff', [-420, -190, 74]),
    spots('#d8b4f4', [-446, -210, 14], [-396, -170, 20], [-404, -224, 8]),
    shape(
      'M-700 40L-600-80L-540 0L-430-110L-330 30L-180-40L0 60L170-60L300 20L430-120L540-10L620-90L700 30V320H-700Z',
      ['#2c1c6a', '#1c1248'],
    ),
    at([440, 60, 0.7], gate()),
    shape('M-700 170Q-350 120 0 176T700 150V320H-700Z', ['#2aa8a8', '#14486a 0.5', '#0c1c48']),
    times(9, i => line(`M${-660 + i * 150} ${206 + (i % 3) * 26}q34-10 70 0`, '#8affea88', 3)),
    times(11, i => soul(across(i * 5 + 2), -40 + ((i * 83) % 250), 0.55 + (i % 3) * 0.25)),
    times(50, i => spots('#ffffff99', [across(i), ((i * i * 61) % 300) - 320, 1 + (i % 3) * 0.7])),
  );
}

/**
 * The soul comes after the pane, or the pane would cover it. The handle begins at y -30, so when
 * the ferryman holds the lantern at y 108 its top is at 78, just below his hand, which ends at 76.
 */
const lantern = (): Ink =>
  shape(oval(0, 8, 54, 54), { radial: ['#6affe099', '#6affe000'] }) +
  line('M0-30V-18', GILT, 4) +
  piece('M-18-18H18L12-26H-12Z', GILT) +
  piece('M-20-16H20L24 26H-24Z', '#2c6a7a') +
  at([0, 10], soul(0, 0, 0.8)) +
  piece('M-26 26H26V34H-26Z', GILT);

/**
 * Each eye is a dark socket of 5.4 with a glowing spot of 2.4 on the same centre, so the socket
 * must come first. The nose and teeth straddle the middle line and therefore stay outside the
 * mirroring.
 */
const skull = (): Ink =>
  piece('M-10 12V6C-24 0-22-22 0-22C22-22 24 0 10 6V12Q0 16-10 12Z', BONE) +
  bothSides(spots(DARK, [-8, -5, 5.4]), spots(GHOSTLY, [-8, -5, 2.4])) +
  chip('M0 0L3 6H-3Z', DARK) +
  line('M-4 9V13M4 9V13', DARK, 2);

/** The wall around the realm of shades, where souls burn in place of torches. */
export const shadeWall = (): Picture =>
  front(
    {
      panels: ['#4a3c94', '#3c3080'],
      lifts: [0, 11, 4],
      marks: [at([0, 6], skull()), line('M-25 8H25M-4-20V8M10 8V40', '#1c1248', 3)],
      hanging: ['', line('M-25 0Q0 22 25 0', '#1c1248', 9) + dashed('5 7', line('M-25 0Q0 22 25 0', STEEL, 5))],
      posts: [piece('M-8 8Q-12-14 4-34Q2-12 9 8Z', BONE), soul(0, -16, 0.7)],
    },
    [casket(), 77, 48],
  );

/** He stands on a wisp of mist. */
export const ferryman = (): Picture =>
  drawing(
    [290, 370],
    rod('M104 172L72-150', '#8a5a3c', 9),
    piece('M80-150Q6-186-66-134Q10-140 70-112Z', STEEL, folds('M-40-140Q20-150 70-126', STEEL)),
    piece(
      'M-86 168Q-112 30-60-40Q0-70 60-40Q112 30 86 168Q66 146 46 168Q24 146 0 170Q-24 146-46 168Q-66 146-86 168Z',
      CLOAK,
      folds('M-40 20L-54 140M40 20L54 140M0 40V146', CLOAK, 5),
      line('M-104 120Q0 168 104 120', GILT, 5),
    ),
    piece('M-64-30Q-80-124 0-152Q80-124 64-30Q36 4 0 4Q-36 4-64-30Z', CLOAK, folds('M0-150Q-8-130 0-116', CLOAK, 4)),
    shape('M-44-36Q-50-104 0-112Q50-104 44-36Q24-10 0-10Q-24-10-44-36Z', [DARK, '#2e2068'], DARK, 3),
    bothSides(shape('M-36-66Q-20-74-8-54Q-16-40-30-46Z', GHOSTLY), spots('#fff', [-20, -57, 4])),
    line('M-16-28Q0-20 16-28', GHOSTLY, 4),
    gem(0, 14, 13, '#ff5a9a'),
    piece('M-64 6Q-104 20-112 56Q-96 74-74 62Q-66 40-48 34Z', CLOAK),
    piece(oval(-100, 62, 15, 14), BONE),
    at([-100, 108], lantern()),
    piece('M60 4Q92 10 98 30Q92 50 70 44Z', CLOAK),
    piece(oval(91, 36, 14, 13), BONE, folds('M84 32H100M84 40H100', BONE)),
    glints([-20, -160, 8], [120, -90, 9], [-126, -40, 7]),
  );

/**
 * At scale 1.45 the halo reaches about 46 from its centre, nearly filling the half-width of 48.
 * The y of 10 makes up for the halo sitting above the origin: 10 - 6 × 1.45 leaves it at 1.3,
 * close to the middle.
 */
export const spectralFlame = (): Picture => drawing([96, 96], soul(-2, 10, 1.45));

/**
 * The shaft and teeth come first so that the skull-shaped grip covers the joint at y -4. The teeth
 * are on one side only, which is why they stay out of bothSides.
 */
export const boneKey = (): Picture =>
  drawing(
    [96, 96],
    at(
      [0, 0, 1, 40],
      piece('M-5-4H5V42H-5Z', GILT),
      piece('M5 22H20V30H5ZM5 34H15V42H5Z', GILT),
      piece('M-20-26C-20-48 20-48 20-26C20-14 12-12 11-4H-11C-12-12-20-14-20-26Z', BONE),
      bothSides(spots(DARK, [-8, -25, 5.4]), spots(GHOSTLY, [-8, -25, 2.2])),
      chip('M0-19L3-12H-3Z', DARK),
    ),
  );

/**
 * The pale overlay repeats the right edge of the vane's outline, so a change to that curve has to
 * be made in both paths. The quill is painted last and runs to y 46, beyond the vane's end at 32.
 */
export const nightFeather = (): Picture =>
  drawing(
    [96, 96],
    at(
      [0, 0, 1, 32],
      piece(
        'M0-42Q24-20 20 12Q14 28 0 32Q-16 24-18 6Q-20-22 0-42Z',
        '#7a5cf0',
        folds('M0-30V30M0-12L12-18M0 0L15-6M0 12L13 8M0-6L-12-12M0 8L-14 2', '#7a5cf0', 2.6),
      ),
      shape('M0-42Q24-20 20 12Q10-14 0-42Z', '#c8a8ff88'),
      line('M0 20V46', '#2c1c6a', 4),
    ),
  );

/** The box that holds the cards, and the treasure of the full book. */
export const casket = (metal = '#6a54c8'): Picture =>
  drawing(
    [150, 130],
    piece('M-62-4H62L56 54H-56Z', metal, line('M-36-4L-33 54M36-4L33 54', GILT, 9)),
    piece('M-66-4Q-66-52-24-54H24Q66-52 66-4Z', metal, line('M-38-50V-4M38-50V-4', GILT, 9)),
    piece('M-68-10H68V4H-68Z', GILT),
    piece('M-16-14C-16-32 16-32 16-14C16-4 10-2 9 6H-9C-10-2-16-4-16-14Z', BONE),
    bothSides(spots(DARK, [-6, -13, 4.2])),
    glints([50, -44, 8], [-52, 30, 6]),
  );
