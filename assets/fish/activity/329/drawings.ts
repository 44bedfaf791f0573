/** A toy town under the sea: onion domes, strings of lights, and three nested mermaids who bring the gifts. */

import type { Picture, Size } from '@game/assets/art';
import { ball, blossom, chip, darker, folds, GILT, piece } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  eye,
  glints,
  type Ink,
  line,
  oval,
  scales,
  shape,
  spots,
  times,
  within,
} from '@game/assets/fish/fish/drawings/pen';
import { front } from '../kit/place';

const ROSE = '#e8386a';
const CREAM = '#ffe9d6';
/**
 * The order counts: dolls and tower take these from the largest figure to the smallest, and
 * toyBlocks adds a fourth colour after them.
 */
const DRESSES = [ROSE, '#2fb8b0', '#ff9d2e'];

/**
 * Works in the dome's own coordinates, from the ball at -122 down to the foot at 260, then places
 * and scales the whole. With y 60 and scale 0.8 the foot lands at 60 + 208 = 268. The walls come
 * first, so that the roof and the gilt band cover their upper end.
 */
const dome = (x: number, y: number, scale: number, colour: string): Ink =>
  at(
    [x, y, scale],
    piece('M-44 260V40H44V260Z', '#b8447e', folds('M-14 60V250M14 60V250', '#b8447e', 4)),
    shape('M-15 130V96Q0 72 15 96V130ZM-15 206V172Q0 148 15 172V206Z', '#ffd98a', '#7a2050', 3),
    piece('M-52 46Q-92-18-30-66Q-6-84 0-118Q6-84 30-66Q92-18 52 46Z', colour, stripes(colour)),
    piece('M-56 40H56V56H-56Z', GILT),
    ball(0, -122, 9, GILT),
  );

/**
 * The strips use the coordinates of dome, so they shrink together with the roof they lie on.
 */
function stripes(colour: string): Ink {
  const dark = darker(colour, 0.18);
  return line('M-20 46Q-46-10-8-74M20 46Q46-10 8-74M0 46V-90', dark, 9);
}

/** A garland of lights that hangs between two points. */
const garland = (x: number, width: number, y: number): Ink =>
  line(`M${x} ${y}Q${x + width / 2} ${y + 90} ${x + width} ${y}`, '#7a1c58', 3) +
  times(7, i => {
    // The half step keeps bulbs off the ends: t runs from 1/14 to 13/14, so two garlands that meet
    // do not double a bulb there.
    const t = (i + 0.5) / 7;
    // The string is a quadratic curve whose control point lies 90 below its ends, so at t it hangs
    // 2t(1 - t) * 90 = 180t(1 - t) below y. The extra 8 puts the bulb's centre under the string.
    // On the garland from -700, bulb 3 has t 0.5 and lands at x -525, y -262 + 45 + 8 = -209.
    // Change the 90 in the path and the 180 here together.
    const [px, py] = [x + width * t, y + 180 * t * (1 - t) + 8];
    const colour = ['#ffd23c', '#6af0e0', '#ff8ab8'][i % 3];
    // The halo appends two alpha digits to the colour, which needs six-digit hex values in the
    // list above.
    return shape(oval(px, py, 24), { radial: [`${colour}88`, `${colour}00`] }) + ball(px, py, 8, colour);
  });

/**
 * The scenery has fixed coordinates, from -700 to 700 and from -320 to 320; the given size goes to
 * the canvas alone. Remainders scatter the stars instead of chance, so the picture is the same on
 * each run: star 1 falls at x 379 - 693 = -314, y 53 - 320 = -267, with radius 2. The four
 * garlands are 350 wide and join end to end.
 */
export const toyTown = ([width, height]: Size): Picture =>
  drawing(
    [width, height],
    shape('M-700-320H700V320H-700Z', ['#3c1466', '#a83286 0.5', '#ff9a8a']),
    shape(oval(0, 60, 620, 300), { radial: ['#ffd0a888', '#ffd0a800'] }),
    times(40, i => spots('#ffffff88', [((i * 379) % 1386) - 693, ((i * i * 53) % 420) - 320, 1 + (i % 3)])),
    dome(-620, -20, 1, '#2fb8b0'),
    dome(-500, 60, 0.8, '#ff9d2e'),
    dome(-330, 40, 0.62, '#7a5cf0'),
    dome(320, 50, 0.62, '#2fb8b0'),
    dome(480, 30, 0.86, ROSE),
    dome(622, -10, 1, '#7a5cf0'),
    garland(-700, 350, -262),
    garland(-350, 350, -262),
    garland(0, 350, -262),
    garland(350, 350, -262),
    shape('M-700 240Q-400 180-60 236T700 210V320H-700Z', ['#ffd8b8', '#e8788a']),
  );

/** A nesting doll with a mermaid's face and a skirt of scales, about 220 high. */
function doll(x: number, y: number, scale: number, colour: string): Ink {
  // Runs from -108 at the crown to 120 at the base, as the last curve bends halfway towards its
  // control point at 128. Use these bounds to check that a doll fits its canvas.
  const body = 'M-62 112Q-92 60-62 4Q-46-24-48-52Q-44-108 0-108Q44-108 48-52Q46-24 62 4Q92 60 62 112Q0 128-62 112Z';
  // The order matters: the face lies on the body, and the hair on the face. The eye and the cheek
  // are given for the left side, and bothSides mirrors them.
  return at(
    [x, y, scale],
    piece(
      body,
      colour,
      within('M-90 34H90V130H-90Z', at([0, 76, 1, 90], scales(-60, 60, 190, 24, '#ffffff66'))),
      line('M-84 36Q0 60 84 36', GILT, 8),
    ),
    piece('M-34-52Q-36-92 0-92Q36-92 34-52Q28-22 0-22Q-28-22-34-52Z', CREAM),
    chip('M-34-50Q-38-94 0-94Q38-94 34-50Q24-74 0-82Q-24-74-34-50Z', '#7a3418'),
    bothSides(eye(-13, -52, 7), spots('#ff8a8a88', [-21, -39, 6])),
    line('M-7-36Q0-29 7-36', '#a8283c', 3),
    blossom(0, 10, 16, '#fff0f6'),
    blossom(-30, -84, 11, '#ffd23c'),
    glints([38, -70, 7], [-52, 60, 8]),
  );
}

/**
 * The big doll comes first, so that the small ones stand in front of it. Its crown lies at -30 -
 * 108 * 1.34, about -175, and the second doll's base at 88 + 120 * 0.8 = 184, which just fits the
 * half height of 185.
 */
export const dolls = (): Picture =>
  drawing([290, 370], doll(-6, -30, 1.34, DRESSES[0]), doll(-84, 88, 0.8, DRESSES[1]), doll(82, 108, 0.6, DRESSES[2]));

/**
 * A parcel is centred on x and y, and its height is 0.7 of its side. Side 66 gives a box 46.2 high
 * with a ribbon 13.2 wide. In tower the lowest parcel thus starts at y 2.9 while the one above it
 * ends at 8.8, so they overlap and leave no gap.
 */
const parcel = (x: number, y: number, side: number, colour: string): Ink => {
  const half = side / 2;
  return at(
    [x, y],
    piece(`M${-half}${-half * 0.7}H${half}V${half * 0.7}H${-half}Z`, colour),
    piece(`M${-side * 0.1}${-half * 0.7}H${side * 0.1}V${half * 0.7}H${-side * 0.1}Z`, GILT),
  );
};

/** Three parcels on top of each other. */
export const tower = (): Picture =>
  drawing(
    [96, 96],
    at(
      [0, -3, 0.94],
      parcel(0, 26, 66, DRESSES[0]),
      parcel(0, -8, 48, DRESSES[1]),
      parcel(0, -30, 32, DRESSES[2]),
      bothSides(chip('M0-40Q-20-52-18-36Q-12-32 0-40Z', GILT)),
    ),
  );

/** A row of painted blocks from the toy box. */
export const toyBlocks = (): Picture =>
  front(
    {
      panels: [...DRESSES, '#7a5cf0'],
      lifts: [0, 12, 4],
      marks: [at([0, 2], shape(oval(0, 0, 17), '#ffffff33'), blossom(0, 0, 14, '#fff0f6'))],
    },
    [drawing([150, 180], doll(0, 0, 0.76, DRESSES[1])), 26, 50],
    [gifts(), 74, 34],
  );

/**
 * Tapers from 144 wide at y 0 to 128 at the base. chest shifts it up by 30 and adds a gilt edge
 * 152 wide, which matches the lower edges of lid and inside.
 */
const CHEST_BODY = 'M-72 0H72L64 62H-64Z';

/** The lower half of the box for all days. */
export const chest = (): Picture =>
  drawing(
    [160, 80],
    at([0, -30], piece(CHEST_BODY, ROSE, line('M-40 0L-36 62M40 0L36 62', GILT, 10)), piece('M-76-4H76V8H-76Z', GILT)),
  );

/** The lid from the front, as it lies on the chest. */
export const lid = (): Picture =>
  drawing(
    [160, 80],
    piece('M-76 32Q-80-30-34-32H34Q80-30 76 32Z', ROSE, line('M-42-32V32M42-32V32', GILT, 10)),
    piece('M-15 34V12Q0-2 15 12V34Z', GILT),
    glints([52, -12, 7]),
  );

/** The lid from below, as it stands behind the open chest. */
export const inside = (): Picture =>
  drawing(
    [160, 80],
    piece('M-76 38Q-84-28-36-36H36Q84-28 76 38Z', GILT),
    shape('M-65 38Q-72-20-32-26H32Q72-20 65 38Z', ['#3a0a34', '#8a1c54'], '#520a40', 3),
  );

/** What looks out of the open chest. */
export const gifts = (): Picture =>
  drawing(
    [150, 90],
    parcel(-38, 8, 46, DRESSES[1]),
    parcel(40, 10, 42, DRESSES[2]),
    parcel(0, -6, 54, '#7a5cf0'),
    at([0, -25, 0.9], bothSides(chip('M0 0Q-20-14-18 4Q-12 8 0 0Z', GILT))),
    times(7, i => ball(-54 + i * 18, 34 - (i % 2) * 7, 11, GILT)),
    glints([-48, -4, 8], [26, -18, 9]),
  );
