/** A harbour under the full moon: a seal pup as round as a rice dumpling, its pot, and what goes into that. */

import { lettering, type Picture, type Size } from '@game/assets/art';
import {
  at,
  bothSides,
  drawing,
  eye,
  glints,
  type Ink,
  line,
  oval,
  shape,
  skinOf,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import {
  around,
  ball,
  chip,
  darker,
  GILT,
  gilded,
  paler,
  piece,
  RED,
  rod,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { front } from '../kit/place';

/**
 * Shared by the big bowl, the small paste bowls and the tureen, so that they look like one
 * service.
 */
const PORCELAIN = '#f4fbff';
/**
 * Glaze for the porcelain's lines and dots.
 */
const BLUE = '#2a6ac8';

/** The colours of the five dumplings, and of what fills them. */
export const DOUGHS = {
  rice: '#fff8ec',
  beans: '#a8d86a',
  pumpkin: '#ffb03c',
  yam: '#b07ae0',
  jujube: '#e0604a',
};

/** With a sleepy, happy face. */
const dumplingInk = (colour: string, r: number): Ink =>
  at(
    [0, 0, r / 40],
    solid(oval(0, 0, 41, 37), [paler(colour, 0.55), colour, darker(colour, 0.12)], darker(colour, 0.55)),
    shape(oval(-14, -18, 13, 7), '#ffffffcc'),
    bothSides(line('M9 0Q15-8 21 0', '#4a2030', 3.6), shape(oval(25, 9, 6, 4), '#ff7a8a88')),
    line('M-6 8Q0 15 6 8', '#4a2030', 3.4),
  );

/**
 * The shadow comes first, so that the body covers its upper part. The radius of 39 scales the face
 * too, since dumplingInk is drawn for 40.
 */
export const dumpling = (colour: string): Picture =>
  drawing(
    [96, 92],
    shape(oval(0, 30, 40, 10), '#1a2a5a33'),
    dumplingInk(colour, 39),
    glints([32, -30, 9], [-34, 26, 6]),
  );

/**
 * Both the fill and the edge derive from the one colour: the fill runs from white to a pale tint
 * and the edge is darkened by 0.75, which keeps the text readable even for light doughs.
 */
export const nameOf = (text: string, colour: string): Picture =>
  lettering(text, 26, { fill: ['#ffffff', paler(colour, 0.5)], edge: darker(colour, 0.75), outline: '#ffffff' });

/**
 * The second half of the path mirrors the first, bending right where the first bends left. The
 * wisp rises 56 units from the given point.
 */
const steam = (x: number, y: number): Ink => line(`M${x} ${y}q-12-14 0-28t0-28`, '#ffffffaa', 6);

/** A bowl with all five kinds. */
const fullBowl = (): Ink =>
  solid(oval(0, -6, 78, 20), ['#ffe9b0', '#f7c46a'], darker(BLUE, 0.5)) +
  at([-42, -16], dumplingInk(DOUGHS.pumpkin, 21)) +
  at([42, -16], dumplingInk(DOUGHS.yam, 21)) +
  at([-22, -24], dumplingInk(DOUGHS.beans, 21)) +
  at([24, -24], dumplingInk(DOUGHS.jujube, 21)) +
  at([0, -14], dumplingInk(DOUGHS.rice, 24)) +
  piece('M-80-6Q0 22 80-6Q74 48 34 56H-34Q-74 48-80-6Z', PORCELAIN, line('M-70 14Q0 42 70 14', BLUE, 5)) +
  times(5, i => spots(BLUE, [-44 + i * 22, 36 - Math.abs(i - 2) * 4, 4])) +
  piece('M-32 54H32L26 66H-26Z', PORCELAIN);

/**
 * The bowl is 160 units wide at the rim, which leaves 8 on either side.
 */
export const token = (): Picture => drawing([176, 130], at([0, 4], fullBowl()));

/**
 * Drawn about its own middle, with a faint glow behind it, then scaled and moved as a whole. The
 * cord, caps and tassels keep their colours; only the body takes the one passed in.
 */
const lantern = (x: number, y: number, scale: number, colour = RED): Ink =>
  at(
    [x, y, scale],
    shape(oval(0, 0, 62), '#ffb84a22'),
    line('M0-60V-34', '#7a3a10', 3),
    piece('M0-32C40-34 46 32 0 32C-46 32-40-34 0-32Z', colour, line('M0-32Q-24 0 0 32Q24 0 0-32', '#ffe08a88', 3)),
    gilded('M-16-38H16V-29H-16ZM-14 29H14V37H-14Z'),
    line('M-7 38V60M0 38V66M7 38V60', GILT, 3),
  );

/**
 * One set of colours for body, head, muzzle and flippers, so that the separately drawn parts read
 * as one animal.
 */
const FUR = skinOf('#f4f8ff', { back: '#c4d6f0', belly: '#ffffff', edge: '#3a4a78' });

/** A white seal pup with a lantern on its cap, who serves the bowl. */
export const pup = (): Picture =>
  drawing(
    [300, 380],
    solid(
      'M-40 150Q-110 140-112 178Q-70 190-30 174Q0 190 30 174Q70 190 112 178Q110 140 40 150Z',
      [FUR.flank, FUR.back],
      FUR.edge,
    ),
    solid(
      'M0-40C70-40 108 30 104 92C100 146 56 172 0 172C-56 172-100 146-104 92C-108 30-70-40 0-40Z',
      ['#ffffff', FUR.flank, FUR.back],
      FUR.edge,
    ),
    piece('M-84 28Q0 70 84 28L92 62Q0 104-92 62Z', RED, line('M-84 46Q0 88 84 46', GILT, 4)),
    solid(
      'M0-140C60-140 96-104 94-56C92-12 54 14 0 14C-54 14-92-12-94-56C-96-104-60-140 0-140Z',
      ['#ffffff', FUR.flank, FUR.back],
      FUR.edge,
    ),
    eye(-36, -58, 15, '#fff', -0.1),
    eye(36, -58, 15),
    bothSides(
      shape(oval(60, -30, 13, 8), '#ff8a9a88'),
      line('M24-22l44-8M24-16l46 4M24-10l40 14', FUR.edge, 2),
      solid(oval(13, -20, 17, 13), ['#ffffff', '#e4ecfa'], FUR.edge),
    ),
    solid(oval(0, -33, 11, 8), ['#5a5a7a', '#2a2a44'], '#1a1a30'),
    line('M-9-6Q0 4 9-6', FUR.edge, 3.4),
    piece('M-66-118Q0-176 66-118Q0-94-66-118Z', RED, line('M-50-118Q0-102 50-118', GILT, 5)),
    rod('M0-146V-164', WOOD, 5),
    ball(0, -168, 12, GILT),
    at([0, 112, 1.05], fullBowl()),
    bothSides(solid('M98 44Q128 76 96 118Q78 128 66 112Q84 88 78 62Z', ['#ffffff', FUR.flank, FUR.back], FUR.edge)),
    steam(-26, 62) + steam(28, 56),
  );

/**
 * The given y is the ground line, since the walls rise from 0 to -76. The three windows start at
 * -52, -14 and 24, each 28 wide with gaps of 10, and the roof juts out 30 beyond either wall.
 */
const house = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    piece('M-70 0V-76H70V0Z', '#7a3a5a'),
    times(3, i => shape(`M${-52 + i * 38}-58h28v34h-28Z`, ['#fff0a0', '#ffb03c'], '#4a1a3a', 3)),
    piece('M-100-70Q-70-84-60-112H60Q70-84 100-70Q50-62 0-62T-100-70Z', '#3a4a9a'),
  );

/** The harbour at night. */
export function harbour(size: Size): Picture {
  // Coordinates run from the middle of the picture, so these halves are its right and lower edges.
  const [x, y] = [size[0] / 2, size[1] / 2];
  // A cord 520 wide with four lanterns. The curve passes only halfway to the control point: with a
  // dip of -180 it hangs down to -255. The outer lanterns therefore sit higher, at -272, and the
  // inner two at -224, to follow the sag.
  const garland = (from: number, dip: number) =>
    line(`M${from} -330Q${from + 260} ${dip} ${from + 520}-330`, '#7a3a10', 4) +
    times(4, i => lantern(from + 80 + i * 120, -246 + (i % 3 === 0 ? -26 : 22), 0.62, i % 2 ? '#ff9a2c' : RED));
  // Painted from back to front: sky, stars, moon, houses, water, lanterns. The water begins at 90
  // and the houses stand at 96 or 110, so it hides their feet. The stars are scattered by
  // multiplying and taking remainders instead of by chance, so the picture comes out the same each
  // time; they keep to the top 300 units, as star 4 shows, at 388 % 300 = 88 below the edge.
  return drawing(
    size,
    shape(`M${-x} ${-y}H${x}V${y}H${-x}Z`, ['#1c1a5c', '#3c2a8c 0.35', '#8a4aa0 0.6', '#f08a7a']),
    times(40, i => spots('#fff8d0', [((i * 379) % size[0]) - x, ((i * 97) % 300) - y, 1.4 + (i % 3) * 0.8])),
    spots('#fff4c022', [0, -120, 230], [0, -120, 190]),
    shape(oval(0, -120, 150), ['#fffdf0', '#ffeeb0', '#ffd878']),
    spots('#f0c86a66', [-50, -150, 26], [40, -90, 34], [60, -180, 16]),
    house(-560, 110, 1.2) + house(-360, 96, 0.9) + house(380, 96, 0.9) + house(570, 110, 1.25),
    shape(`M${-x} 90H${x}V${y}H${-x}Z`, ['#5a3a98', '#2a2a7c', '#141a54']),
    times(9, i => line(`M${-110 + (i % 3) * 20} ${112 + i * 22}h${200 - (i % 4) * 30}`, '#ffe6a066', 5)),
    times(16, i => line(`M${-660 + i * 86} ${130 + ((i * 53) % 170)}h44`, '#b49aff44', 4)),
    garland(-690, -180) + garland(170, -180),
  );
}

/**
 * A small bowl with something in it. The order makes the depth: first the open mouth, then
 * whatever is passed as top, and last the front wall, which covers the lower edge of the contents.
 */
const filled = (colour: string, ...top: Ink[]): Picture =>
  drawing(
    [92, 84],
    solid(oval(0, -8, 40, 14), [paler(colour), colour], darker(colour, 0.5)),
    ...top,
    piece('M-41-8Q0 14 41-8Q38 26 18 32H-18Q-38 26-41-8Z', PORCELAIN, line('M-35 6Q0 24 35 6', BLUE, 4)),
  );

/**
 * The character stands in the middle of the red label, and the heap of flour comes last so that it
 * lies over the sack's mouth.
 */
export const flour = (): Picture =>
  drawing(
    [92, 92],
    piece('M-32-14Q-44 36-30 42H30Q44 36 32-14Q0-2-32-14Z', '#f0dcb8', shape('M-18 6H18V32H-18Z', '#d84a3a')),
    written('糯', 0, 19, 21, '#fff4c0'),
    solid('M-30-16Q-22-40 0-38Q22-40 30-16Q0-4-30-16Z', ['#ffffff', '#e8e8f4'], '#9a8a7a'),
  );

/**
 * A heap whose foot curves from -10 at the sides to a peak at -38. The foot lies within the bowl's
 * mouth, which is centred on -8.
 */
const mound = (colour: string): Ink => piece('M-32-10Q-20-38 0-38Q20-38 32-10Q0 0-32-10Z', colour);
/**
 * Like the three pastes below, it gives the bowl and the mound the same colour, so that the heap
 * grows out of the surface, and puts on top what the paste is made of.
 */
export const beanPaste = (): Picture =>
  filled('#8ac04a', mound('#8ac04a'), at([0, -26], ball(-10, 4, 7, '#5a9a2c'), ball(10, 2, 7, '#5a9a2c')));
export const pumpkinPaste = (): Picture =>
  filled(
    '#ff9a2c',
    mound('#ff9a2c'),
    at([0, -28], piece('M-16 6Q-20-12 0-12Q20-12 16 6Q0 12-16 6Z', '#f07a1c')),
    rod('M0-40V-46', '#4a8a2c', 5),
  );
/**
 * The yam on top is tilted by 20 degrees.
 */
export const yamPaste = (): Picture =>
  filled(
    '#9a5ad0',
    mound('#9a5ad0'),
    at([0, -28, 1, -20], piece('M-24 0Q-10-14 10-10Q26-4 24 2Q6 14-14 9Z', '#7a3ab0')),
  );
export const jujubePaste = (): Picture =>
  filled('#b83a2c', mound('#b83a2c'), piece(oval(-10, -28, 9, 12), '#d8342a') + piece(oval(11, -27, 9, 12), '#c02a24'));

/**
 * The stick is drawn before the tube, which hides its upper end from 10 to 22. The whole rocket
 * leans by 16 degrees, and the three sparks spread from the stick's foot, to -8, 0 and 8.
 */
export const rocket = (): Picture =>
  drawing(
    [80, 110],
    at(
      [0, 0, 1, 16],
      rod('M0 10V50', WOOD, 5),
      piece('M-15-22H15V22H-15Z', RED, line('M-15-8H15M-15 8H15', GILT, 5)),
      gilded('M-20-20L0-52L20-20Z'),
      times(3, i => line(`M0 50l${-8 + i * 8} 6`, '#ffe06a', 4)),
    ),
    glints([24, 34, 8], [-26, -30, 7]),
  );

/** The pot in which they are boiled. It stands on a fire. */
export const pot = (): Picture =>
  drawing(
    [300, 190],
    at(
      [0, -6, 0.97],
      times(5, i =>
        at([-70 + i * 35, 86], shape('M0-34Q18-10 11 4H-11Q-18-10 0-34Z', ['#ffe27a', '#ff8a1c', '#e83a1c'])),
      ),
      rod('M-100 88H100M-70 76L70 92', WOOD, 10),
      bothSides(rod('M112-22Q150-28 140 6Q132 22 108 16', '#5a6a8a', 11)),
      piece(
        'M-124-46Q0-20 124-46Q128 60 60 70H-60Q-128 60-124-46Z',
        '#4a5a80',
        line('M-104 6Q0 40 104 6', '#8aa0d066', 7),
      ),
      solid(oval(0, -46, 126, 32), ['#7a8ab0', '#3a4a70'], '#1c2440'),
      shape(oval(0, -45, 108, 24), ['#fff4cc', '#f7d48a']),
      spots('#ffffffcc', [-70, -44, 8], [64, -52, 7], [20, -34, 6], [-20, -58, 5]),
    ),
  );

/** The rim of a tureen as large as the quay. */
export const tureen = (): Picture =>
  front(
    {
      panels: [PORCELAIN],
      marks: [
        at([0, 8], line('M-18 6Q-20-12-4-12T8 0Q6 8 0 5M18 6Q20-4 10-8', BLUE, 3.4)),
        at(
          [0, 8],
          times(5, i => at([0, 0, 1, i * 72], shape(oval(0, -9, 5, 7), BLUE))),
          spots('#ffd86a', [0, 0, 4]),
        ),
      ],
      hanging: [line('M-25 6H25', BLUE, 4)],
      rim: BLUE,
    },
    [dumpling(DOUGHS.pumpkin), 8, 34],
    [dumpling(DOUGHS.rice), 42, 40],
    [dumpling(DOUGHS.yam), 80, 46],
  );

/**
 * Three circles of white at 40 percent opacity: where they overlap the puff is denser, and it
 * thins towards the rim.
 */
export const puff = (): Picture => drawing([120, 120], spots('#ffffff66', [0, 0, 52], [-12, -8, 38], [10, 10, 34]));

/** A whirl of light behind what has been made. */
export const halo = (): Picture =>
  drawing(
    [230, 230],
    around(12, shape('M-11-44L0-112L11-44Z', ['#fff4a0', '#ffd84a66'])),
    spots('#fffbe088', [0, 0, 54]),
  );

/**
 * Sixteen coloured rays stand 22.5 degrees apart and ten pale, shorter ones 36 degrees apart. The
 * inner ring is turned by 12 degrees, so none of its rays falls on the same line as an outer one.
 * The outermost balls reach 113 of the 130 units to the edge.
 */
export const burst = (colour: string): Picture =>
  drawing(
    [260, 260],
    around(16, line('M0-34V-92', colour, 5) + ball(0, -106, 7, colour)),
    around(10, at([0, 0, 1, 12], line('M0-18V-52', '#fffbe0', 4) + chip(oval(0, -62, 4), '#fffbe0'))),
    spots('#ffffff', [0, 0, 12]),
  );
/**
 * The art table draws one burst for each entry and files it by its key, so renaming a key renames
 * the picture.
 */
export const BURSTS = { red: '#ff5a7a', gold: '#ffc83a', blue: '#5ad0ff', green: '#7aee8a' };

/** The sky over the harbour, into which the fireworks rise. */
export const sky = (size: Size): Picture => {
  // Half the width and height, as in harbour, since the origin is again in the middle.
  const [x, y] = [size[0] / 2, size[1] / 2];
  // The order matters here as well: the water, from 164 down, covers the feet of the houses at 170
  // and 176, and the rockets come last to stand in front of it. The square in the stars' formula
  // breaks up the even rows that a plain multiple would give; star 2 lies (52 + 118) % 330 = 170
  // below the top. The middle rocket stands 8 units higher than its neighbours.
  return drawing(
    size,
    shape(`M${-x} ${-y}H${x}V${y}H${-x}Z`, ['#120e44', '#2c2078 0.6', '#6a3a98']),
    times(36, i =>
      spots('#fff8d0', [((i * 317) % size[0]) - x, ((i * i * 13 + i * 59) % 330) - y, 1.3 + (i % 3) * 0.7]),
    ),
    spots('#fff4c022', [250, -130, 76]) + shape(oval(250, -130, 54), ['#fffdf0', '#ffe59a']),
    house(-300, 176, 0.74) + house(-180, 170, 0.56) + house(180, 170, 0.56) + house(306, 176, 0.74),
    shape(`M${-x} 164H${x}V${y}H${-x}Z`, ['#3a2a80', '#141a54']),
    times(10, i => line(`M${-350 + i * 74} ${182 + ((i * 31) % 50)}h40`, '#b49aff55', 4)),
    rod('M-60 150V196M0 142V196M60 150V196', WOOD, 6),
    times(3, i =>
      at(
        [-60 + i * 60, i === 1 ? 128 : 136],
        piece('M-13-20H13V22H-13Z', [RED, '#ff9a2c', '#3a7ae0'][i]),
        gilded('M-17-18L0-40L17-18Z'),
      ),
    ),
  );
};
