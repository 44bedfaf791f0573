/** An octopus captain and his three ships. */

import { canvas, clip, type Picture, rect, type Size } from '@game/assets/art';
import {
  ball,
  chip,
  folds,
  gilded,
  GILT,
  mirrored,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
  WOOD,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  eye,
  glints,
  type Ink,
  line,
  moved,
  oval,
  shape,
  shell,
  skinOf,
  solid,
  spots,
  times,
  within,
} from '@game/assets/fish/fish/drawings/pen';
import { PAGE_SIZE } from '../centre/measures';

/**
 * The body and tentacles share this skin, which keeps their colours and outlines alike.
 */
const OCTOPUS = skinOf('#ff8a5c', { back: '#e0502e', belly: '#ffd9b0', edge: '#6a1c10' });
const NAVY = '#24508c';
const CANVAS = '#fff3d8';

/**
 * The inner points lie at 0.48 of the radius: a star of 9 has its notches at about 4.3.
 */
const starAt = (x: number, y: number, r: number): Ink => at([x, y], chip(spiky(5, r, r * 0.48), GILT));

/**
 * Four bars turned by 45 degrees, with a knob at each end, give eight handles. The rim is stroked
 * twice, 17 wide in dark and then 12 in a lighter brown, which leaves a dark edge of 2.5 on each
 * side. Its fill is none so that the spokes show through, and the hub comes last to cover their
 * crossing. The knobs reach 68 from the middle, inside the helm picture's 75.
 */
const wheel = (): Ink =>
  times(4, i => moved(`rotate(${i * 45})`, rod('M0-56V56', WOOD, 9), ball(0, -60, 8, GILT), ball(0, 60, 8, GILT))) +
  `<path d="${oval(0, 0, 40)}" fill="none" stroke="#5a3008" stroke-width="17"/>` +
  `<path d="${oval(0, 0, 40)}" fill="none" stroke="#c9803f" stroke-width="12"/>` +
  line(oval(0, 0, 43), '#ffffff55', 3) +
  gilded(oval(0, 0, 15)) +
  starAt(0, 0, 9);

/** It turns about its middle. */
export const helm = (): Picture => drawing([150, 150], wheel());

/**
 * Strokes one course three times: the outline, 4.5 wider than the limb and so 2.25 on each side,
 * then the flesh, then a thin highlight moved up and to the left. Any other order would bury the
 * upper strokes. At the default width of 26 the highlight is 6.5 wide.
 */
const tentacle = (course: string, width = 26): Ink =>
  line(course, OCTOPUS.edge, width + 4.5) +
  line(course, OCTOPUS.flank, width) +
  at([-3, -3], line(course, '#ffffff3a', width / 4));

/**
 * The pieces are joined with an empty separator, since an array turned into text by itself would
 * put commas into the markup.
 */
const suckers = (...places: [x: number, y: number][]): Ink =>
  places.map(([x, y]) => shape(oval(x, y, 5, 4), OCTOPUS.belly, OCTOPUS.edge, 1)).join('');

/**
 * Drawn in the captain's own coordinates, from crown to band, peak and badge, each covering the
 * edge of the one before.
 */
const cap = (): Ink =>
  piece('M-64-88Q-84-128-50-142Q0-160 50-142Q84-128 64-88Q0-108-64-88Z', SNOW, folds('M-50-132Q0-146 50-132', SNOW)) +
  piece('M-62-86Q0-108 62-86L60-68Q0-90-60-68Z', NAVY) +
  solid('M-58-70Q0-92 58-70Q40-52 0-60Q-40-52-58-70Z', ['#3a3a5c', '#14142c'], '#0a0a1c') +
  gilded(oval(0, -106, 13)) +
  starAt(0, -106, 8);

/**
 * Order gives the depth. Four tentacles and their suckers come before the body, which hides their
 * roots. The wheel and the spyglass come after it, and each is followed by one more tentacle that
 * lies over it as if gripping it. Those two limbs are 22 wide instead of 26. The wheel, scaled by
 * 0.72 around x = 84, reaches about 133, inside the half-width of 145.
 */
export const captain = (): Picture =>
  drawing(
    [290, 330],
    tentacle('M-30 70Q-70 108-104 92Q-128 78-112 62'),
    tentacle('M30 70Q70 108 104 92Q128 78 112 62'),
    tentacle('M-16 78Q-34 142-70 138'),
    tentacle('M16 78Q34 142 70 138'),
    suckers([-82, 98], [-96, 92], [82, 98], [96, 92], [-50, 134], [50, 134]),
    shell(
      'M0-116C58-116 84-78 80-34C78-4 62 12 58 40Q54 92 0 94Q-54 92-58 40C-62 12-78-4-80-34C-84-78-58-116 0-116Z',
      OCTOPUS,
      spots('#e0502e66', [-58, -58, 8], [60, -50, 6], [-48, -76, 5]),
    ),
    piece('M-58 34Q0 62 58 34L56 66Q0 104-56 66Z', NAVY, line('M0 52V96', '#ffffff88', 4)),
    bothSides(ball(14, 68, 5, GILT), gilded('M34 34L64 26Q74 34 66 46L40 50Z')),
    eye(-28, -28, 20, '#fff', 0.1),
    eye(28, -28, 20, '#fff', 0.1),
    bothSides(spots('#ff5a4a66', [52, -2, 11]), line('M14-56Q28-64 44-56', OCTOPUS.edge, 4)),
    shape('M-16 4Q0 10 16 4Q12 28 0 28Q-12 28-16 4Z', ['#7a1028', '#c22a4a'], OCTOPUS.edge),
    cap(),
    at([84, 34, 0.72], wheel()),
    tentacle('M46 50Q66 74 84 62', 22),
    at(
      [-100, 6, 1, -38],
      piece('M-12-12H22V12H-12Z', GILT),
      piece('M22-15H56V15H22Z', NAVY),
      gilded('M54-19H64V19H54Z'),
    ),
    tentacle('M-46 50Q-86 60-96 20', 22),
  );

// Ships, with the bow at the right

const flag = (x: number, y: number, colour: string): Ink =>
  rod(`M${x} ${y}V${y + 26}`, WOOD, 4) + chip(`M${x} ${y}L${x - 34} ${y + 8}L${x} ${y + 18}Z`, colour);

/**
 * The last two digits of the colour make the seams partly transparent, so one brown suits hulls of
 * different colours.
 */
const planks = (...courses: string[]): Ink => courses.map(course => line(course, '#4a200866', 2.4)).join('');

/**
 * Positions 0 to 2 pair each hull with the sail of the same index below. Masts are drawn first so
 * that the hull hides their feet, and each flag's pole overlaps the top of its mast: the first
 * mast ends at -62 and the pole runs from -74 to -48.
 */
const HULLS: readonly Ink[] = [
  rod('M0 22V-62', WOOD, 7) +
    flag(0, -74, RED) +
    piece('M-58 14Q0 26 62 8Q54 48 30 50H-34Q-54 46-58 14Z', '#e89a4a', planks('M-54 28Q0 38 54 24')) +
    line('M-58 14Q0 26 62 8', CANVAS, 5),
  rod('M-26 20V-72M34 20V-54', WOOD, 7) +
    flag(-26, -84, GILT) +
    piece(
      'M-84-8L-58 12Q0 22 56 10L92-14Q84 44 52 54H-52Q-80 48-84-8Z',
      '#c2452e',
      planks('M-76 22Q0 40 80 18', 'M-68 38Q0 50 68 36'),
    ) +
    gilded('M-84-8L-58 12Q0 22 56 10L92-14L90-2L58 22Q0 34-60 24L-84 6Z') +
    eye(62, 28, 8),
  rod('M-52 12V-84M4 12V-104M56 12V-78', WOOD, 8) +
    flag(4, -116, RED) +
    piece(
      'M-112-30H-74L-66-2Q0 8 62-2L108-20Q104 40 66 56H-68Q-104 46-112-30Z',
      '#7a4ac2',
      planks('M-100 14Q0 30 96 8', 'M-92 34Q0 48 84 32'),
      times(5, i => shape(oval(i * 34 - 66, 24, 8), ['#ffe680', '#f7a01c'], '#3a1c70', 3)),
    ) +
    gilded('M-116-38H-72V-26L-64-6Q0 4 62-6L112-26L110-14L64 8Q0 16-68 8L-78-18H-114Z') +
    at([112, -22, 0.5, 14], gilded('M-10 0C-8-24 10-32 30-26Q20-18 24-10Q12-12 12 2Z')),
];

/** They hang from their upper edge, so that they can be furled. */
const SAILS: readonly Ink[] = [
  piece('M-4-50Q48-30 50 44Q20 50-4 46Z', CANVAS, line('M0 20Q24 24 48 18', RED, 14)),
  piece(
    'M-56-46Q-22-56 6-46Q16 0 6 40Q-24 50-58 40Q-46 0-56-46Z',
    '#ffb43a',
    line('M-52-24H10M-48 0H14M-50 24H10', '#a85a08', 4),
  ) +
    piece('M18-32Q40-40 62-32Q72 4 64 36Q40 46 16 36Q24 4 18-32Z', '#ffb43a', line('M20-12H66M24 10H70', '#a85a08', 4)),
  times(3, i =>
    at(
      [i * 54 - 50, i === 1 ? -4 : 4],
      piece(
        `M-24-46Q4-52 26-46Q40 0 28 44Q2 52-26 44Q-10 0-24-46Z`,
        SNOW,
        i === 1 ? starAt(6, 0, 15) : line('M-18 0Q10 8 34 0', NAVY, 12),
      ),
    ),
  ),
];

const SHIP: Size = [250, 250];
/**
 * The largest hull's curled bow reaches about 130 from the middle, past the half-width of 125; at
 * 0.95 it comes to about 123 and fits. The three ships share one size and one scale, so their
 * relative sizes are kept.
 */
export const hulls = (): Picture[] => HULLS.map(ink => drawing(SHIP, at([0, 0, 0.95], ink)));
/**
 * The sails keep the hulls' horizontal origin: those of the third ship centre on -50, 4 and 58,
 * over masts at -52, 4 and 56.
 */
export const sails = (): Picture[] => SAILS.map(ink => drawing([190, 108], ink));

/**
 * The coins come before the chest, so its rim hides their lower parts. They step 9 across and
 * cycle through three heights: coin 4 lies at x = 9, y = -18.
 */
export const treasure = (): Picture =>
  drawing(
    [90, 66],
    spots('#ffe680', [0, -8, 24]),
    times(7, i => ball(i * 9 - 27, -12 - (i % 3) * 6, 8, GILT)),
    piece('M-38-6H38L32 26H-32Z', WOOD, line('M-38 4H38', GILT, 6)),
    gilded('M-8-4H8V12H-8Z'),
    glints([24, -20, 9], [-22, -24, 7]),
  );

/**
 * Each t command mirrors the previous control point, so crests and troughs alternate without being
 * written out.
 */
export const wake = (): Picture =>
  drawing(
    [260, 44],
    line('M-126 4q16-16 32 0t32 0t32 0t32 0t32 0t32 0t32 0', '#ffffffcc', 6),
    line('M-110 17q14-12 28 0t28 0t28 0t28 0t28 0t28 0', '#ffffff77', 4),
  );

/** It points down; a button turns it over. */
export const arrow = (): Picture => drawing([40, 30], gilded('M-16-10H16L0 12Z'));

// The page

const cloud = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    shape('M-60 10A22 22 0 0 1-44-20A30 30 0 0 1 8-30A24 24 0 0 1 46-14A18 18 0 0 1 56 10Z', [
      '#ffffffee',
      '#ffffff88',
    ]),
  );

/**
 * Each repeat is a crest and a trough, 64 units together, so 14 of them run 896 to the right from
 * -400 + shift. The shape then drops to 260 and returns to -400. The shift keeps the crests of
 * neighbouring bands from lining up, but it also moves the right end: -28 brings it from 496 to
 * 468.
 */
const waves = (y: number, colour: string[], shift: number): Ink =>
  shape(`M${-400 + shift} ${y}${times(14, () => 'q16-12 32 0t32 0')}V260H-400Z`, colour, '#ffffff66', 2.5);

/**
 * The five leaves turn about the top of the trunk at -166, -128, -90, -52 and -14 degrees, evenly
 * spread around straight up.
 */
const island = (): Ink =>
  shape('M-70 20Q-50-16-8-20Q40-22 70 20Z', ['#ffe9b0', '#e0b060'], '#a8742c') +
  rod('M0-14Q8-50-6-78', WOOD, 8) +
  times(5, i => at([-6, -78, 1, i * 38 - 166], chip('M0 0Q28-20 58 4Q28 0 0 8Z', '#4ac26a')));

export function seaLanes(): Picture {
  const [width, height] = PAGE_SIZE;
  // The islands come before the waves, so the water covers their feet: the larger island ends at
  // about -20, while the first band's crests rise to about -24. The sky runs down to 20, behind
  // that band, so no gap shows in its troughs. Each later band starts lower and is darker, which
  // brings it nearer.
  const scenery = drawing(
    PAGE_SIZE,
    shape(`M${-width / 2} ${-height / 2}H${width / 2}V20H${-width / 2}Z`, ['#3aa0e8', '#a8e4ff 0.7', '#fff0c8']),
    shape(oval(250, -150, 34), ['#fffbe0', '#ffd65a']),
    cloud(-40, -140, 0.8),
    cloud(120, -176, 0.6),
    cloud(-300, -106, 0.7),
    at([304, -34], moved('scale(0.7)', island())),
    mirrored(at([316, -26], moved('scale(0.45)', island()))),
    waves(-18, ['#6ad8ee', '#2f9ad0'], 0),
    waves(24, ['#3cb4dc', '#1c6fb4'], -14),
    waves(66, ['#2488c4', '#0d3f80'], -28),
  );
  // Shared by the mask and the border, so their corners match.
  const frame = { corner: 22 };
  // The border is laid on after clipping, so the mask does not cut into its stroke.
  return canvas(
    PAGE_SIZE,
    clip(scenery, rect(PAGE_SIZE, '#fff', frame)),
    rect(PAGE_SIZE, 'none', { ...frame, stroke: '#ffe0a0', strokeWidth: 3 }),
  );
}

// Props

const tokenOf = (colour: string, emblem: Ink): Picture =>
  drawing(
    [96, 96],
    gilded('M-26-38H26L40-14V14L26 38H-26L-40 14V-14Z'),
    shape('M-21-30H21L32-11V11L21 30H-21L-32 11V-11Z', [colour, '#0d2f5c'], '#5c3a08', 2.4),
    emblem,
  );

/**
 * Hull and sail come from the same index, counted from 0, and are scaled together so that the sail
 * stays on its mast. Bigger ships get smaller scales: hulls 120, 176 and 220 wide at 0.42, 0.32
 * and 0.26 come to about 50, 56 and 57, within the token's inner width of 64.
 */
const afloat = (ship: number, scale: number): Ink => at([0, 4], moved(`scale(${scale})`, HULLS[ship], SAILS[ship]));

/**
 * The order, small to big, is what art.ts relies on when it unpacks them.
 */
export const tokens = (): Picture[] => [
  tokenOf('#58d0a0', afloat(0, 0.42)),
  tokenOf('#58a8f0', afloat(1, 0.32)),
  tokenOf('#c07af0', afloat(2, 0.26)),
];

/**
 * Cuts the small token along a jagged edge and moves the remaining left part 12 to the right,
 * nearer the middle of the icon.
 */
export const tokenPiece = (): Picture => {
  // The three inner points of the tear are repeated in the line drawn below, so both must change
  // together. The cut runs on to 48 above and below, past the token's edge at 38, while the line
  // stops there.
  const torn = 'M-48-48H2L-8-16L10 2L-6 20L4 48H-48Z';
  return drawing(
    [96, 96],
    at(
      [12, 0],
      within(torn, tokenOf('#58d0a0', afloat(0, 0.42)).svg),
      line('M2-38L-8-16L10 2L-6 20L2 38', '#5c3a08', 3),
    ),
  );
};

/**
 * The sand fills both bulbs and is joined by a thread 6 wide through the neck. The gold plates
 * come afterwards and overlap the ends of the glass by 1.
 */
export const hourglass = (): Picture =>
  drawing(
    [96, 96],
    shape('M-24-32H24Q24-10 6 0Q24 10 24 32H-24Q-24 10-6 0Q-24-10-24-32Z', ['#e8fbff', '#9fdcf4'], '#2a5c8c', 3),
    shape('M-17-16H17Q14-8 3-1V18Q16 22 19 30H-19Q-16 22-3 18V-1Q-14-8-17-16Z', ['#ffe680', '#f7a01c']),
    gilded('M-32-42H32V-31H-32Z'),
    gilded('M-32 31H32V42H-32Z'),
    glints([-12, -22, 7]),
  );

/**
 * The position is the level that boxes() uses to choose ornaments.
 */
const BOX_COLOURS = ['#3aa0b8', '#3a68c2', '#7a3ab8'];

/**
 * Ornaments add up with the level: box 0 has neither, box 1 gains the two side gems, and box 2 has
 * these and a star. Where a condition fails, drawing receives false in place of a shape.
 */
export const boxes = (): Picture[] =>
  BOX_COLOURS.map((colour, level) =>
    drawing(
      [96, 96],
      piece('M-38-6H38V34H-38Z', colour),
      piece('M-40-6Q-40-36 0-36Q40-36 40-6Z', colour),
      gilded('M-42-10H42V0H-42Z'),
      bothSides(gilded('M20-33L30-28V34H20Z')),
      gilded('M-10-12H10V10Q0 18-10 10Z'),
      level > 0 && bothSides(chip(oval(30, 40, 9, 6), '#ff7a8c')),
      level > 1 && starAt(0, -28, 12),
    ),
  );
