/** A forge in a glacier: a polar bear hammers at machines whose parts lie frozen in the ice. */

import type { Picture, Size } from '@game/assets/art';
import { cheeks, eyes, mouth } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  around,
  ball,
  chip,
  type Figure,
  flame,
  folds,
  gilded,
  GILT,
  piece,
  rod,
  STEEL,
  WOOD,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { crag, person, tunic } from '@game/assets/fish/fish/drawings/figures/wardrobe';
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

const FUR = '#f2f6ff';
const ICE = '#9fe4ff';
const COPPER = '#e08a4a';
const NIGHT = '#16306a';

/** The outline of a cogwheel. */
function cog(teeth: number, r: number): string {
  // Four corners make one tooth: two on the outer radius, then two at 0.8 of it for the gap. Each
  // corner is a step of 90 / teeth degrees, so 4 * teeth of them go round exactly once.
  const corner = (i: number) => {
    // Even corners shift 0.12 of a step forward and odd ones 0.12 back, which makes tips and gaps
    // 0.76 of a step wide and leaves the flanks sloping. With 8 teeth a step is 11.25 degrees, and
    // the first tip runs from 1.35 to 9.9 degrees.
    const [reach, angle] = [i % 4 < 2 ? r : r * 0.8, (Math.PI * (i + (i % 2 ? -0.12 : 0.12))) / (2 * teeth)];
    // Angles count clockwise from straight up, hence sine for x and negated cosine for y. Corner 0
    // alone moves the pen; with 8 teeth and r = 29 it gives M0.7 -29.0.
    return `${i ? 'L' : 'M'}${(reach * Math.sin(angle)).toFixed(1)} ${(-reach * Math.cos(angle)).toFixed(1)}`;
  };
  return `${times(4 * teeth, corner)}Z`;
}

/**
 * A cogwheel without hub or holes, which leaves its middle free: the token sets crystals there
 * instead.
 */
const rim = (teeth: number, r: number, colour: string): Ink =>
  piece(cog(teeth, r), colour, line(oval(0, 0, r * 0.62), '#ffffff55', r * 0.08));

/**
 * The holes reach from 0.30 to 0.54 of the radius, which keeps them clear of the hub at 0.2 and of
 * the ring at 0.62.
 */
const wheel = (teeth: number, r: number, colour: string): Ink =>
  rim(teeth, r, colour) + around(5, chip(oval(0, -r * 0.42, r * 0.12), NIGHT)) + ball(0, 0, r * 0.2, GILT);

/**
 * The origin lies 30 units above the foot and 46 below the tip, so x and y place a point inside
 * the crystal and not its base. The second shape lightens one facet.
 */
const crystal = (x: number, y: number, scale: number, tilt = 0): Ink =>
  at(
    [x, y, scale, tilt],
    piece('M0-46L15-22L11 20L0 30L-11 20L-15-22Z', ICE, shape('M0-46L4 30L11 20L15-22Z', '#ffffff66')),
  );

/**
 * The handle ends at y -66, inside the head that spans -96 to -58, so the head has to be drawn
 * after it to hide the end.
 */
const hammer = (): Ink =>
  rod('M0 26V-66', WOOD, 8) +
  piece('M-30-96H24L32-88V-66L24-58H-30Z', STEEL, line('M-16-96V-58', GILT, 7), folds('M10-94V-60', STEEL)) +
  glints([-24, -90, 7]);

/**
 * Returns the figure in separate pieces: art.ts makes a single portrait of it, and smithLayers
 * takes it apart for the forge's animation. A change here therefore shows in both places.
 */
export const smith = (): Figure =>
  person({
    outfit: tunic(
      '#3a6ad8',
      '#5a4a78',
      COPPER,
      shape('M-22 4H22L30 72H-30Z', '#8a5234', '#3c1d0a'),
      line('M-14 24H14M-18 54H18', '#e8b07a', 2.4),
    ),
    skin: FUR,
    girth: 1.24,
    head: [
      bothSides(piece(oval(44, -38, 17), FUR, spots('#b9c8ea', [45, -36, 9]))),
      piece('M0-54C44-54 66-26 64 4C62 36 34 52 0 52C-34 52-62 36-64 4C-66-26-44-54 0-54Z', FUR),
      shape(oval(0, 24, 32, 22), '#ffffff'),
      at([0, -2], eyes({ eyes: 'keen', iris: '#2a8ae0', brows: '#8a9cc8' }, 27)),
      cheeks(46, 18),
      piece('M-11 8H11Q9 20 0 21Q-9 20-11 8Z', '#2a2448'),
      at([0, 31], mouth('grin')),
      line('M-62-24Q0-46 62-24', '#5a3424', 9),
      bothSides(gilded(oval(21, -38, 18)), chip(oval(21, -38, 12), '#5af0ff'), spots('#ffffffcc', [16, -43, 4])),
    ],
    holds: hammer(),
    carries: rod('M0 20V-34', STEEL, 5) + at([0, -48], wheel(8, 24, '#ff9a3c')) + at([0, -76, 0.5], flame(0, 0, 1)),
    back: [
      at([-84, -56], wheel(10, 46, '#8ab4e0')),
      at([92, -74], wheel(8, 32, COPPER)),
      crystal(-112, 30, 1.1, -24),
      crystal(116, 20, 0.9, 22),
    ],
    standsOn: crag('#7ac0f0', '#ffffff'),
  });

/**
 * The ring of a 43 wide rim lies at 43 * 0.62 = 26.7, and the dark disc of radius 25 fits just
 * within it. It serves as both the event's token and the icon of the GEAR prop.
 */
export const token = (): Picture =>
  drawing(
    [96, 96],
    rim(9, 43, '#5aa8f0'),
    chip(oval(0, 0, 25), NIGHT),
    crystal(-7, 6, 0.5, -18),
    crystal(8, 3, 0.62, 10),
    glints([22, -22, 8]),
  );
/**
 * The fold lines meet at [2, 2] and split the stone into facets. The crystals come after the stone
 * because they grow out of its front.
 */
export const ore = (): Picture =>
  drawing(
    [90, 90],
    piece(
      'M-38 20L-30-14L-6-34L24-28L40 4L30 32L-20 36Z',
      '#5a78b8',
      folds('M-30-14L2 2L24-28M2 2L-20 36M2 2L40 4', NIGHT),
    ),
    crystal(-12, -10, 0.56, -14),
    crystal(14, -2, 0.66, 16),
    glints([20, -26, 8]),
  );

/** A part of each machine, from the finest down. */
export const parts = (): Picture[] =>
  [
    // A cannon's barrel.
    at(
      [0, 2, 1, -30],
      piece('M-28-13L26-10V10L-28 13Q-34 0-28-13Z', '#ffb02e', line('M-14-14V14M12-13V13', '#8a4504', 4)),
      chip(oval(27, 0, 5, 12), '#5a2c00'),
    ),
    // A whale's fluke.
    piece('M0 30C-6 8-12-2-32-4C-30-26-10-26 0-10C10-26 30-26 32-4C12-2 6 8 0 30Z', '#b06af5') +
      spots('#ffe680', [-14, -10, 3], [14, -10, 3], [0, 8, 3]),
    // A ship's screw.
    around(3, piece('M0 0C-16-8-16-30 2-32C16-24 10-8 0 0Z', '#ff6a5a')) + ball(0, 0, 8, GILT),
    wheel(8, 29, '#3ac8a8'),
    // A spring.
    line('M-24 22C-34 4 4 26-6 6S22 14 10-6S36 2 24-22', '#12305a', 12) +
      line('M-24 22C-34 4 4 26-6 6S22 14 10-6S36 2 24-22', '#7fd6ff', 7),
  ].map(part => drawing([72, 72], part));

/**
 * The shadow reaches down to y 84, just inside the half height of 85, so a lower foot would need a
 * taller canvas. The wheel's lower edge at -38 + 22 = -16 overlaps the anvil's face at -22, which
 * makes it rest there.
 */
export const anvil = (): Picture =>
  drawing(
    [220, 170],
    shape(oval(0, 74, 96, 10), '#0a1a4466'),
    piece('M-54 76L-36 40H36L54 76Z', '#7ab8e8', folds('M-20 42L-30 76M20 42L30 76', NIGHT)),
    piece('M-26 40L-20 8H20L26 40Z', '#5a6a9a'),
    piece('M-100-22H78V10Q40 14 30 18H-34Q-40 4-66 0Q-90-4-100-22Z', STEEL, line('M-96-18H76', '#fff', 5)),
    at([10, -38], wheel(9, 22, '#ff8a2c')),
    glints([60, -30, 9]),
  );

/**
 * A peak at [x, top] whose sides run down to y 330. That is below the workshop's half height of
 * 242, so the foot stays out of sight there. The second shape shades the right side.
 */
const spire = (x: number, top: number, width: number, colour: string): Ink =>
  piece(
    `M${x - width} 330L${x - width * 0.5} ${top + 90}L${x} ${top}L${x + width * 0.4} ${top + 70}L${x + width} 330Z`,
    colour,
    shape(`M${x} ${top}L${x - width * 0.1} 330H${x + width}L${x + width * 0.4} ${top + 70}Z`, '#0d2b6a33'),
  );

/**
 * Two alpha digits are appended to the colour, so it has to be given as six hex digits. Alpha 00
 * at both ends of the gradient lets the band fade out.
 */
const aurora = (y: number, colour: string): Ink =>
  shape(
    `M-700 ${y}C-420 ${y - 130}-260 ${y + 60} 20 ${y - 40}S480 ${y - 120} 700 ${y - 10}V${y + 100}C440 ${y + 20} 240 ${y + 110} 0 ${y + 60}S-420 ${y + 10}-700 ${y + 110}Z`,
    [`${colour}00`, `${colour}88`, `${colour}00`],
  );

/** The furnace's mouth in the ice. */
const furnace = (): Ink =>
  shape(oval(0, 20, 190, 170), { radial: ['#ffb02e99', '#ff6a1c00'] }) +
  piece('M-96 110V10C-96-64 96-64 96 10V110Z', '#5a6a9a', line('M-82 108V12C-82-46 82-46 82 12V108', COPPER, 9)) +
  shape('M-66 110V24C-66-26 66-26 66 24V110Z', ['#ffe680', '#ff9a1c', '#d83a14'], '#5a1a08', 4) +
  flame(-26, 84, 1.5, -8) +
  flame(24, 82, 1.8, 6) +
  times(7, i => at([-72 + i * 24, -62 + Math.abs(i - 3) * 6], ball(0, 0, 5, GILT)));

/**
 * Multiplying by 263 and 97 and taking remainders scatters the stars without random numbers, so a
 * picture comes out the same each time. Heights wrap at half the canvas, which keeps stars in the
 * upper half. On 900 by 484, star 4 lands at [-298, -96] with radius 1.7.
 */
const stars = ([width, height]: Size): Ink =>
  times(46, i =>
    spots('#ffffffcc', [((i * 263) % width) - width / 2, ((i * 97) % (height / 2)) - height / 2, 1 + (i % 3) * 0.7]),
  );

/**
 * Paths are centred on the origin, so the rectangle starts at minus half the size. The stars go on
 * top of the fill.
 */
const sky = (size: Size): Ink =>
  shape(`M${-size[0] / 2} ${-size[1] / 2}h${size[0]}v${size[1]}h${-size[0]}Z`, ['#0b1a52', '#1c4a9c', '#4aa8dc']) +
  stars(size);

/**
 * Painted from back to front: sky, auroras, far spires, near spires, wheels, snow, crystals. The
 * remainders vary the peaks without chance: the far tops come to -150, -67, -114, -31, -78 and
 * -125, the near ones to 10, 67, 44 and 21.
 */
export const glacier = (size: Size): Picture =>
  drawing(
    size,
    sky(size),
    aurora(-190, '#5affc8'),
    aurora(-110, '#b08aff'),
    ...[-640, -470, -330, 300, 470, 620].map((x, i) =>
      spire(x, -150 + ((i * 83) % 130), 120, i % 2 ? '#5aa8e4' : '#7ac8f4'),
    ),
    ...[-580, -410, 380, 560].map((x, i) => spire(x, 10 + ((i * 57) % 80), 110, '#a8e6ff')),
    at([-610, 150], wheel(12, 86, '#6a9ad0')),
    at([600, 60], wheel(14, 110, COPPER)),
    shape('M-700 220Q-300 150 0 190T700 200V330H-700Z', ['#e8fbff', '#8fd6f4'], '#ffffff', 4),
    line('M-500 250l60-18l40 16M120 240l70-14l50 20M430 270l60-12', '#5aa8dc88', 3),
    crystal(-440, 220, 1.5, -12),
    crystal(-400, 236, 1, 14),
    crystal(520, 230, 1.6, 10),
  );

/** The page of the forge. */
export const workshop = (size: Size): Picture =>
  drawing(
    size,
    sky(size),
    aurora(-120, '#5affc8'),
    ...[-400, -250, 40, 400].map((x, i) => spire(x, -150 + ((i * 71) % 90), 130, i % 2 ? '#5aa8e4' : '#7ac8f4')),
    at([400, -60], wheel(12, 84, '#6a9ad0')),
    shape('M-460 120Q-100 90 460 126V330H-460Z', ['#e8fbff', '#8fd6f4'], '#ffffff', 4),
    at([64, 34, 0.9], furnace()),
    crystal(424, 120, 1.3, 12),
  );

/**
 * All four layers share this size and origin, so sprites placed at the same point line up into one
 * bear. Cropping a single layer would shift its pivot.
 */
const LAYER: Size = [320, 320];

/** The bear in layers that turn about their middle. */
export function smithLayers(): Record<'back' | 'body' | 'head' | 'arm', Picture> {
  // One call supplies all four pieces. The keys returned below become the picture names
  // smith-back, smith-body, smith-head and smith-arm in art.ts.
  const { back, body, head, arm } = smith();
  return {
    back: drawing(LAYER, back),
    body: drawing(LAYER, body),
    head: drawing(LAYER, head),
    arm: drawing(LAYER, arm),
  };
}

/** For a hub's button. */
export const plaque = (): Picture =>
  drawing(
    [196, 128],
    piece('M-78-58H78L94-42V42L78 58H-78L-94 42V-42Z', '#3a7ad0', shape('M-90-54H90V0H-90Z', '#ffffff22')),
    line('M-74-50H74L86-38V38L74 50H-74L-86 38V-38Z', '#bff0ff', 2.4),
    ...[-1, 1].map(x => at([x * 78, -42], ball(0, 0, 5, GILT)) + at([x * 78, 42], ball(0, 0, 5, GILT))),
  );
