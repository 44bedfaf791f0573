/** New Year's Eve in the palace on the clouds: roofs and lanterns under a sky of fireworks. */

import { BACKDROP_SIZE, type Picture, type Size } from '@game/assets/art';
import {
  around,
  ball,
  chip,
  flame,
  fluffy,
  folds,
  GILT,
  inks,
  piece,
  RED,
  rod,
  SNOW,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  glints,
  type Ink,
  line,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * The wall of a hall takes a list of two colours as its gradient, while the edge is a single
 * colour that outlines both the wall and its four windows, so the windows look cut from the same
 * timber.
 */
const [LACQUER, LACQUER_EDGE] = [['#d83a3a', '#8a1430'], '#4a0a24'];
/**
 * The roof of a hall is filled from this pair; its dark outline is written out in the hall itself,
 * so a change of tile colour should be matched there.
 */
const TILES = ['#3a5ac0', '#1c2a78'];

/**
 * Centred on the middle of its body and 92 high, from -46 to 46, so a caller that places it near
 * the top edge must leave 46 above. The rods start at -30 and 24, within the span of the gilt
 * caps, which are painted later and hide those ends. It gives ink, not a picture, so that the
 * backdrops and the plaything list can set it among other strokes.
 */
export const lantern = (): Ink =>
  inks(
    rod('M0-30V-46M0 24V46', GILT, 4),
    piece(oval(0, 0, 30, 25), RED, folds('M-10-25Q-18 0-10 25M10-25Q18 0 10 25', GILT, 3)),
    piece('M-14-31H14V-21H-14ZM-14 20H14V29H-14Z', GILT),
  );

/**
 * Lengths, strokes and sparks are fractions of r, so a small burst keeps the look of a big one.
 * With r at 110, the sixteen long rays run from 33 to 110 out, about 4.2 thick, and carry white
 * sparks of radius 5; the twelve pale rays run from 22 to about 68 and fill the middle. The sparks
 * sit on the ray ends, so the whole reaches slightly beyond r.
 */
const burst = (colour: string, r: number): Ink =>
  around(16, line(`M0 ${-r * 0.3}V${-r}`, colour, r / 26) + spots('#fff', [0, -r, r / 22])) +
  around(12, line(`M0 ${-r * 0.2}V${-r * 0.62}`, '#fff0b0', r / 30));

/** A hall of the palace, standing on the origin. */
const hall = (width: number, height: number): Ink =>
  shape(`M${-width * 0.42} 0V${-height}H${width * 0.42}V0Z`, LACQUER, LACQUER_EDGE, 3) +
  times(4, i =>
    shape(
      `M${(i - 1.5) * width * 0.2 - width * 0.06} ${-height * 0.1}v${-height * 0.7}h${width * 0.12}v${height * 0.7}Z`,
      ['#fff0a0', '#ff9a4a'],
      LACQUER_EDGE,
      2,
    ),
  ) +
  shape(
    `M${-width * 0.64} ${-height * 0.86}Q${-width * 0.46} ${-height} ${-width * 0.34} ${-height * 1.56}H${width * 0.34}Q${width * 0.46} ${-height} ${width * 0.64} ${-height * 0.86}Q0 ${-height * 1.04} ${-width * 0.64} ${-height * 0.86}Z`,
    TILES,
    '#0c1444',
    3,
  ) +
  line(`M${-width * 0.63} ${-height * 0.88}Q0 ${-height * 1.06} ${width * 0.63} ${-height * 0.88}`, GILT, 5) +
  line(`M${-width * 0.35} ${-height * 1.56}H${width * 0.35}`, GILT, 8);

/**
 * Clouds in a row, with centres from -700 to 700 in steps of 100. A half-width of 96 makes
 * neighbours overlap, so the row has no gaps across a backdrop 1386 wide. The remainder by three
 * lowers them by 0, 12 or 24, which makes the top uneven: with y at 270 the crests lie at 208, 220
 * and 232.
 */
const bank = (y: number, fill: string): Ink =>
  times(15, i => shape(oval(-700 + i * 100, y + (i % 3) * 12, 96, 62), [fill, '#ffd0b8']));

/**
 * Starts at minus half the width and height because the origin is the middle of a picture, then
 * goes round with relative steps, so it fills whatever size it is given. The number after the
 * middle colour puts that stop at 45 percent of the way.
 */
const sky = ([width, height]: Size): Ink =>
  shape(`M${-width / 2} ${-height / 2}h${width}v${height}h${-width}Z`, ['#2a0f5a', '#8a1c6a 0.45', '#ff7a4a']);

/**
 * The size reaches the canvas and the sky alone; stars, halls, clouds and lanterns stand at fixed
 * places, so another size crops or bares the scene but does not rearrange it. Stars are strewn by
 * remainders, not by chance, which gives the same picture at each drawing: star 7 falls at x 1477
 * % 1380 - 690 = -593 and y 679 % 300 - 310 = -231, with radius 2. Lanterns come last to hang in
 * front of the fireworks.
 */
export const palace = (size: Size): Picture =>
  drawing(
    size,
    sky(size),
    times(40, i => spots('#ffffffaa', [((i * 211) % 1380) - 690, ((i * 97) % 300) - 310, 1 + (i % 3)])),
    at([-420, -190], burst('#ffd84a', 110)),
    at([410, -210], burst('#6ae8ff', 96)),
    at([130, -250], burst('#ff8ac0', 60)),
    at([-560, 214], hall(300, 150)),
    at([560, 214], hall(300, 150)),
    at([0, 190], hall(460, 170)),
    bank(270, '#fff4ec'),
    times(8, i => at([-620 + i * 178, -272 + (i % 2) * 22], lantern())),
  );

/** The strip behind the party's calendar: it goes on, mirrored, at its right end. */
export const street = (size: Size): Picture =>
  drawing(
    size,
    sky(size),
    times(40, i => spots('#ffffffaa', [((i * 173) % 1380) - 690, ((i * 61) % 260) - 310, 1 + (i % 3)])),
    at([-300, -170], burst('#8affc0', 90)),
    at([240, -190], burst('#ffd84a', 120)),
    times(5, i => at([-640 + i * 320, 130 + (i % 2) * 26], hall(250 + (i % 2) * 60, 120))),
    bank(210, '#ffe0d8'),
    shape('M-693 236H693V320H-693Z', ['#b83a5a', '#5a0f3c']),
    line('M-693 236H693', GILT, 6),
    times(12, i => at([-640 + i * 116, -286 + (i % 3) * 14], lantern())),
  );

/** The food: a bun in the shape of a peach, as the dragon likes it. */
export const food = (): Picture => {
  // Drawn for the right side, with its stalk on the middle line at x 0, so that the mirrored copy
  // meets it there and the two look like one pair.
  const leaf = piece('M0 40Q18 12 46 22Q36 46 0 40Z', '#4ac06a', folds('M4 38Q22 26 42 24', '#4ac06a'));
  // The canvas spans -50 to 50 both ways, and the bun fills it from -46 to 38. The leaves follow
  // the bun so that they lie over its foot, and the glint comes last so that nothing dulls it.
  return drawing(
    [100, 100],
    piece(
      'M0 38C-46 34-46-16-18-28Q-4-33 2-46Q6-32 18-28C46-16 46 34 0 38Z',
      '#ffc4b0',
      shape('M2-46C-8-20 16-16 44 0V-30Z', '#ff6a8a66'),
      folds('M2-44Q-14-8 2 24', '#e0406a', 4),
    ),
    bothSides(leaf),
    glints([-24, -6, 9]),
  );
};

/**
 * Measures 16 by 32 around its own middle. The string of crackers sets them 24 apart, so each
 * lower one covers 8 of the one above, and at 13 to either side they leave the pole visible
 * between them.
 */
const cracker = (x: number, y: number): Ink =>
  at([x, y], piece('M-8-16H8V16H-8Z', RED), line('M-8-9H8M-8 9H8', GILT, 3));

/** What the plays take, each around the origin and some 80 high. */
const PLAY_THINGS: readonly Ink[] = [
  at(
    [0, 0, 1, 34],
    rod('M0-40V12', '#a8642c', 11),
    chip('M-9 10H9L6 20H-6Z', GILT),
    piece('M-7 20H7Q9 34 0 46Q-9 34-7 20Z', '#2a2440'),
  ),
  rod('M0-42V40', '#a8642c', 4) +
    times(3, i => cracker(-13, -22 + i * 24) + cracker(13, -22 + i * 24)) +
    glints([24, -34, 9]),
  rod('M0 6V44', '#a8642c', 7) +
    ball(0, -10, 28, '#ff7a3a') +
    line('M-26-14Q0-32 26-14M-26-4Q0 16 26-4', GILT, 5) +
    glints([12, -26, 9]),
  piece('M-26-38H26V20L0 42L-26 20Z', GILT, written('龙', 0, -6, 36, '#a81c2c')) + rod('M0-38V-46', RED, 6),
  piece('M-28-38H28V38H-28Z', RED, line('M-21-31H21V31H-21Z', GILT, 3), written('福', 0, 0, 34, GILT)),
  at([0, 0], lantern()) + glints([20, -20, 9]),
  rod('M-20 14V38', '#a8642c', 5) +
    at(
      [3, -6, 0.9, 24],
      piece('M-13-14H13V30H-13Z', '#4a8af0', line('M-13 0H13M-13 16H13', GILT, 4)),
      piece('M-18-14L0-44L18-14Z', RED),
      flame(0, 48, 0.6, 180),
    ),
];

/**
 * The index is the position in the list above, from 0 to 6, and the seven entries stand in step
 * with the seven names in PLAY_NAMES, so the two lists must be reordered together. An index
 * outside that range finds no ink. The scale of 0.9 leaves a margin: the lantern, 92 high, shrinks
 * to about 83 on a canvas of 96.
 */
export const plaything = (index: number): Picture => drawing([96, 96], at([0, 1, 0.9], PLAY_THINGS[index]));

/** A great lantern with room for a picture, which is a button of the main page. */
export const door = (): Picture =>
  drawing(
    [170, 176],
    rod('M0-62V-84M0 62V84', GILT, 5),
    piece(oval(0, 0, 78, 62), RED, folds('M-34-60Q-56 0-34 60M34-60Q56 0 34 60', GILT, 3)),
    shape(oval(0, -6, 44, 40), { radial: ['#fff8d8', '#ffe27a', '#ffb03a88 0.9', '#ffb03a00'] }),
    piece('M-34-70H34V-56H-34ZM-34 56H34V68H-34Z', GILT),
  );

/** A red packet for each day, by the colours of its state. */
export const dayCard = ([top, bottom, edge]: string[]): Picture =>
  drawing(
    [146, 226],
    shape('M-70-96Q-70-110-56-110H56Q70-110 70-96V96Q70 110 56 110H-56Q-70 110-70 96Z', [top, bottom], edge, 3),
    shape('M-68-96Q-68-108-56-108H56Q68-108 68-96V-74Q0-30-68-74Z', [bottom, edge]),
    line('M-68-74Q0-30 68-74', GILT, 4),
  );

/**
 * Takes the same three colours as the card, but runs its disc from the bottom colour to the edge
 * colour and keeps a fixed pale rim. The top colour becomes a sheen by having "55" appended as its
 * alpha, about a third opaque, so it must be a six-digit hex colour: "#ffd84a" gives "#ffd84a55",
 * while a short or already transparent one would give no valid colour.
 */
export const dayBadge = ([top, bottom, edge]: string[]): Picture =>
  drawing([72, 72], shape(oval(0, 0, 32), [bottom, edge], '#ffe680', 4), shape(oval(0, -9, 24, 17), `${top}55`));

/** A cloud for a dragon to rest on. */
export const perch = (): Picture =>
  drawing(
    [280, 130],
    at(
      [0, -8, 0.97],
      at([0, 8], piece(fluffy(13, 118, 36), SNOW, bothSides(folds('M20 0q20-22 34 0t-16 12', '#e8a0b0', 4)))),
    ),
  );

/** The board on which a play's name hangs. */
export const board = (): Picture =>
  drawing(
    [216, 96],
    at(
      [0, 4],
      bothSides(rod('M70-46V-30', GILT, 5)),
      piece(
        'M-96-30H96Q104-30 104-22V34Q104 42 96 42H-96Q-104 42-104 34V-22Q-104-30-96-30Z',
        '#b81c34',
        line('M-96-22H96V34H-96Z', GILT, 3),
      ),
    ),
  );

/** The painter's room: lattice windows, scrolls, and the dragon that looks on. */
export const studio = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#8a4a2a', '#b8683a 0.6', '#7a3a20']),
    times(14, i => line(`M${-650 + i * 100}-320V190`, '#5a24144d', 5)),
    bothSides(
      at(
        [470, -70],
        shape('M-110-150H110V150H-110Z', ['#2a3a88', '#8a5ac8', '#ffb08a'], '#5a2414', 8),
        spots('#fff6c8', [30, -80, 30]),
        line('M-110-50H110M-110 50H110M-37-150V150M37-150V150', '#5a2414', 7),
      ),
    ),
    times(4, i => at([-640 + i * 427, -270], lantern())),
    shape('M-693 190H693V320H-693Z', ['#d88a4a', '#8a4420'], '#4a1c0c', 4),
    at(
      [-560, 210],
      piece('M-40-40H40L30 40H-30Z', '#3a8ad8'),
      times(5, i => rod(`M${(i - 2) * 14}-40L${(i - 2) * 24}-110`, '#c8803a', 7)),
    ),
    at([570, 226], piece(oval(0, 0, 70, 20), '#3a3440'), spots('#14101c', [0, -2, 34])),
  );

/** Rice paper between two rollers, with the ghost of a dragon to follow. */
export const paper = (ghost: Ink): Picture =>
  drawing(
    [690, 380],
    shape('M-320-165H320V165H-320Z', ['#fffaf0', '#ffedcc'], '#c89a5a', 3),
    `<g opacity="0.34">${ghost}</g>`,
    bothSides(rod('M326-176V176', '#a8442c', 18), piece('M314-188H338V-172H314ZM314 172H338V188H314Z', GILT)),
  );

/**
 * Has the same canvas as the paper and no ground of its own. A dragon given to both therefore
 * falls on the same spot when the two pictures share a centre; change both sizes together or the
 * painted lines will drift from the ghost.
 */
export const painting = (dragon: Ink): Picture => drawing([690, 380], dragon);

/** The nests among the peaks, at daybreak. */
export const peaks = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#4ab8d8', '#a8ecd8 0.5', '#fff6c8']),
    shape(oval(-300, -150, 220), { radial: ['#fffbe0', '#fff6c000'] }),
    shape('M-693 60L-560-120L-470-20L-330-210L-180 10L-60-90L120 70L300-170L420-40L560-200L693 0V320H-693Z', [
      '#5aa8a0',
      '#8ad8b8',
    ]),
    shape('M-693 140L-500 20L-330 130L-120 40L80 150L330 30L520 130L693 60V320H-693Z', ['#3a8a78', '#5ac890']),
    bothSides(shape('M520-10Q540 100 516 230H566Q576 100 548-20Z', ['#ffffff', '#b8f0ff'])),
    bank(250, '#ffffff'),
    times(5, i => at([-600 + i * 300, -220 + (i % 2) * 60, 0.5], piece(fluffy(13, 118, 36), SNOW))),
  );

/** One nest of the board. */
export const nest = (): Picture =>
  drawing(
    [146, 126],
    shape(
      'M-62-56Q-70-56-70-48V48Q-70 56-62 56H62Q70 56 70 48V-48Q70-56 62-56Z',
      ['#ffffffcc', '#ffe9b0cc'],
      '#c8903a',
      3,
    ),
    at(
      [0, 34],
      shape(oval(0, 0, 52, 15), ['#c8843a', '#8a4c1c'], '#5a2c10', 2.4),
      folds('M-46-2Q0 16 46-2M-40 6Q0 20 40 6', '#c8843a', 3),
    ),
  );
