/** A night market by the harbour: striped awnings, strings of lanterns, and an octopus who cooks with all arms. */

import type { Picture, Size } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  eye,
  glints,
  GOLD,
  type Ink,
  limb,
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
import { front } from '../kit/place';

/**
 * Arms and suckers take single shades from this skin, so a change here recolours the whole
 * octopus.
 */
const CORAL = skinOf('#ff7f8e', { back: '#e0476a', belly: '#ffd2cc', edge: '#6e1232' });
const LINEN = skinOf('#fdf8f0', { back: '#d8cfc4', belly: '#ffffff', edge: '#5a4a58' });
/**
 * Fillings are lists of colours with the lighter one first; the outline is kept apart because it
 * is a separate argument of solid.
 */
const IRON = ['#5c6078', '#262838'];
const IRON_EDGE = '#12131e';
const WOOD = ['#f0bc80', '#a8683c'];
const WOOD_EDGE = '#4e2810';
const MINT = ['#8af0cc', '#22a88c'];
const MINT_EDGE = '#0a4a44';
const RED = ['#ff7a5c', '#d03222'];

/**
 * The course is an SVG path, in which y grows downwards, unlike the positions in the pages.
 */
const arm = (course: string, width = 24): Ink => limb(course, CORAL.flank, CORAL.edge, width);
/**
 * Adds the common radius 4 to each place, so [66, 124] becomes [66, 124, 4].
 */
const suckers = (...places: [number, number][]): Ink =>
  spots(CORAL.belly, ...places.map(([x, y]): [number, number, number] => [x, y, 4]));

/** It stands on the origin. */
const chefHat = (): Ink =>
  solid(
    'M-40 0L-46-46Q-78-52-66-82Q-52-106-28-92Q0-122 28-92Q52-106 66-82Q78-52 46-46L40 0Q0 12-40 0Z',
    ['#ffffff', '#dcd4e0'],
    LINEN.edge,
  ) +
  line('M-22-12L-26-46M0-8V-50M22-12L26-46', '#b8acc0', 2.4) +
  line('M-40-2Q0 10 40-2', '#ff9a3c', 8);

/**
 * Each of the three wisps climbs in two steps of 22, the second mirroring the first bend. (x, y)
 * is the foot: at scale 0.8 the steam reaches about 35 above it.
 */
const steam = (x: number, y: number, scale = 1): Ink =>
  at([x, y, scale], line('M-14 0q-8-12 0-22t0-22M2 4q-8-12 0-22t0-22M18 0q-8-12 0-22t0-22', '#ffffffcc', 4.5));

/** A bowl of noodles with an egg and a shrimp. */
const bowl = (): Ink =>
  solid(oval(0, -10, 40, 13), ['#fff0b4', '#f0b048'], WOOD_EDGE) +
  line('M-30-10q8-8 16 0t16 0t16 0M-22-4q8-7 16 0t16 0', '#fff8d8', 3) +
  solid(oval(-12, -14, 11, 7), ['#ffffff', '#f0e8dc'], LINEN.edge) +
  spots('#ffb020', [-12, -14, 4.5]) +
  limb('M10-10Q14-26 26-18', '#ff8a6a', CORAL.edge, 6) +
  solid('M-42-10Q0 6 42-10Q38 28 16 32H-16Q-38 28-42-10Z', MINT, MINT_EDGE, line('M-40 2Q0 20 40 2', '#ffffff', 5));

/**
 * Drawn from the bottom up so that the lid covers the body's upper edge and the handle's ends rest
 * on the lid. It reaches from about -40 at the handle to 36 at the foot, which callers need when
 * they fit it into a picture.
 */
const lunchBox = (): Ink =>
  solid('M-42-10H42V26Q42 36 32 36H-32Q-42 36-42 26Z', RED, '#6a1410', line('M-42 10H42', '#ffe680', 5)) +
  solid('M-46-24H46Q50-8 42-6H-42Q-50-8-46-24Z', ['#ffa08a', '#e04a34'], '#6a1410') +
  limb('M-20-24Q0-56 20-24', '#ffe680', GOLD.edge, 5);

/**
 * The head spans -112 to 36 about an origin between the eyes and the mouth. Cheeks, mouth and
 * highlights come after the shell, or it would cover them.
 */
const face = (): Ink =>
  shell('M0-112C62-112 92-70 86-22C84 14 62 36 0 36C-62 36-84 14-86-22C-92-70-62-112 0-112Z', CORAL) +
  eye(-32, -26, 19, '#fff', 0.1) +
  eye(32, -26, 19, '#fff', -0.1) +
  spots('#ff4a7088', [-60, 6, 12], [60, 6, 12]) +
  shape('M-20 4Q0 30 20 4Z', '#8e1a3c', CORAL.edge) +
  spots('#ff9ab0', [0, 14, 6]) +
  spots('#ffffff55', [-44, -76, 10], [-58, -58, 5]);

/**
 * The pocket and the mint neckcloth follow the sheet so that they lie on top of it. It uses the
 * same origin as the legs, and both figures shift the two by equal amounts to keep them together.
 */
const apron = (): Ink =>
  solid(
    'M-44 26H44Q62 80 50 112Q0 130-50 112Q-62 80-44 26Z',
    ['#ffffff', '#e0d8e4'],
    LINEN.edge,
    line('M-52 96Q0 116 52 96', '#ff9a3c', 9),
  ) +
  solid('M-20 66H20V90Q0 100-20 90Z', ['#fff6e4', '#f0dcc0'], LINEN.edge) +
  solid('M-34 24Q0 44 34 24Q30 50 0 46Q-30 50-34 24Z', MINT, MINT_EDGE);

/**
 * Draws the right side and lets bothSides supply the left. The suckers are placed by hand along
 * the curves: the first bend of the outer arm passes (62.5, 125.5) halfway, next to the dot at
 * (66, 124). Bend an arm and its dots must move too.
 */
const legs = (): Ink =>
  bothSides(
    arm('M30 90Q60 140 100 132Q124 128 116 108', 26),
    arm('M14 100Q26 156 60 160Q82 160 80 146', 26),
    suckers([66, 124], [84, 130], [40, 150], [58, 156]),
  );

/**
 * Painted from back to front: legs and arms, apron, face, hat, then the food. Bowl and lunch box
 * come after the arms to hide their ends; the left arm stops at y -8, and the bowl's foot, at -34
 * + 32 * 0.92, lies near -5. The hat stands at -108, 12 below the crown at -120, so that it sits
 * on the head rather than touching it.
 */
export const octopus = (): Picture =>
  drawing(
    [310, 430],
    at([0, 14], legs()),
    arm('M-60 40Q-116 40-112-8'),
    arm('M60 40Q118 44 116 0'),
    arm('M-56 70Q-110 96-120 66', 20),
    at([0, 14], apron()),
    at([0, -8], face()),
    at([4, -108], moved('rotate(6)', chefHat())),
    at([-106, -34, 0.92], bowl()),
    steam(-106, -62, 0.8),
    at([108, -26, 0.9], lunchBox()),
    glints([126, -92, 9], [-132, 96, 7]),
  );

/** The cook at the stove, without the arm that tosses the wok. */
export const cook = (): Picture =>
  drawing(
    [280, 436],
    at([0, 10], legs()),
    arm('M-60 40Q-116 52-112 6'),
    at([0, 10], apron()),
    at([0, -12], face()),
    at([4, -112], moved('rotate(6)', chefHat())),
    at([-108, -8, 0.8], limb('M0 20V-34', '#f0bc80', WOOD_EDGE, 6), solid(oval(0, -46, 15, 18), IRON, IRON_EDGE)),
  );

/** It turns about its left end. */
export const wok = (): Picture =>
  drawing(
    [230, 130],
    arm('M-100 26Q-60 44-30 12'),
    limb('M-44 10L0-6', '#f0bc80', WOOD_EDGE, 9),
    solid(oval(54, -14, 56, 13), ['#8a8ea8', '#4a4e66'], IRON_EDGE),
    spots('#ffb020', [34, -18, 9], [70, -16, 8]),
    spots('#5cc85a', [52, -12, 7], [84, -20, 5]),
    spots('#ff7a5c', [46, -24, 7], [20, -14, 5]),
    solid('M-2-14Q54 6 110-14Q100 40 54 42Q8 40-2-14Z', IRON, IRON_EDGE, line('M10 8Q54 30 98 8', '#7a7e98', 3)),
  );

/**
 * The flames come first so that the stove's body hides their feet. They stand 24 apart from -48 to
 * 48, with sizes alternating between 0.7 and 1. The scale 0.94 and the shift of 3 keep the tallest
 * tip, at 3 - 50 * 0.94 = -44, inside the upper half of 48.
 */
export const stove = (): Picture =>
  drawing(
    [190, 96],
    at(
      [0, 3, 0.94],
      times(5, i =>
        at(
          [-48 + i * 24, -26, 0.7 + (i % 2) * 0.3],
          solid('M0-24Q16-4 8 8Q0 14-8 8Q-16-4 0-24Z', ['#fff3a0', '#ff9a1c', '#f0481c'], '#8a1c08'),
        ),
      ),
      solid('M-84-20H84V44H-84Z', ['#e8ecf6', '#98a4bc'], IRON_EDGE, line('M-84 2H84', '#ffffff', 4)),
      spots('#e2402c', [-50, 24, 8], [0, 24, 8], [50, 24, 8]),
    ),
  );

/** What flies from the wok. */
export const dish = (): Picture => drawing([100, 84], bowl());

/** The meal voucher. */
export const voucher = (): Picture =>
  drawing(
    [98, 78],
    moved(
      'rotate(-9)',
      solid('M-42-26H42V-8Q32 0 42 8V26H-42V8Q-32 0-42-8Z', ['#eafff6', '#8ae8cc'], MINT_EDGE),
      at([0, 2, 0.52], bowl()),
      line('M-26-18V18M26-18V18', '#22a88c', 2),
    ),
  );

/**
 * A coin with fork and knife. The inner disc of 27 leaves 9 of the gilded one showing as a rim,
 * and the radius of 36 leaves 7 free to the picture's edge for the outline.
 */
export const point = (): Picture =>
  drawing(
    [86, 86],
    gilded(oval(0, 0, 36)),
    solid(oval(0, 0, 27), ['#ffcf4a', '#f59a0b'], GOLD.edge),
    limb('M-8-14V14M-14-14V-6Q-8 0-2-6V-14', '#fffbe0', GOLD.edge, 3.4),
    limb('M10-16Q18-8 10 0V14', '#fffbe0', GOLD.edge, 3.4),
  );

/**
 * Enlarged 1.35 times, the box would reach up to -54 and down to 48.6; moving it down by 18 makes
 * room for the steam above and still ends at 66.6, within the half height of 70.
 */
export const box = (): Picture => drawing([130, 140], at([0, 18, 1.35], lunchBox()), steam(0, -30, 0.7));

/**
 * The dome stands on y 0 and the tray hangs below it, painted last to cover the dome's lower edge.
 */
const cloche = (): Ink =>
  solid(
    'M-70 0Q-66-66 0-70Q66-66 70 0Z',
    ['#ffffff', '#a8b4cc'],
    '#3a4460',
    line('M-48-12Q-44-44-16-52', '#ffffff', 7),
  ) +
  gilded(oval(0, -76, 9)) +
  gilded('M-86 0H86Q80 16 60 16H-60Q-80 16-86 0Z');

/**
 * The cloche reaches from -85 at its knob to 16 at the tray, so the shift of 38 brings it to -47
 * and 54, inside the half height of 58.
 */
export const platter = (): Picture => drawing([190, 116], at([0, 38], cloche()));

/**
 * The origin is the middle of the lantern's body. The glow fades to full transparency at its rim,
 * so it needs no edge, and it lies under the body.
 */
const lantern = (x: number, y: number, scale: number, colours = RED): Ink =>
  at(
    [x, y, scale],
    line('M0-40V-24', '#4a2440', 2.5),
    spots({ radial: ['#ffe69088', '#ffe69000'] }, [0, 0, 52]),
    solid(
      'M-14-22H14Q30 0 14 22H-14Q-30 0-14-22Z',
      colours,
      '#6a1410',
      line('M-8-22Q-16 0-8 22M8-22Q16 0 8 22', '#ffe68088', 2.4),
    ),
    line('M0 22V36', '#ffc21a', 3.4),
  );

/**
 * Bowl and box are set so that their feet meet the counter: 8 + 32 * 0.7 is about 30, where the
 * plank begins, and the plank is painted over them. Eight stripes of 26 run from -104 to 104,
 * white at odd places. A colour given twice makes a flat filling.
 */
const stall = (x: number, y: number, scale: number, colour: string): Ink =>
  at(
    [x, y, scale],
    solid('M-92-70H92V96H-92Z', ['#8a5a84', '#4c2c5c'], '#2a1438', shape('M-76-48H76V30H-76Z', ['#ffd98a', '#ff9a5c'])),
    at([-34, 8, 0.7], bowl()),
    at([36, 12, 0.62], lunchBox()),
    solid('M-100 30H100V50H-100Z', WOOD, WOOD_EDGE),
    times(8, i =>
      solid(`M${-104 + i * 26}-72h26v34q-13 18-26 0Z`, i % 2 ? ['#ffffff', '#e8dce8'] : [colour, colour], '#2a1438'),
    ),
    solid('M-100-92H100L106-70H-106Z', ['#ffe0b0', '#d89a5c'], WOOD_EDGE),
  );

/**
 * A rope from (x, y) to the same height at the other end. Its control point lies 60 lower, which
 * makes the rope itself sag 30 in the middle.
 */
const string = (x: number, y: number, width: number, count: number): Ink =>
  line(`M${x} ${y}Q${x + width / 2} ${y + 60} ${x + width} ${y}`, '#4a2440', 3) +
  times(count, i => {
    // The middle of the lantern's share of the rope, so half a share stays free at both ends: with
    // six, the third is at 2.5 / 6, about 0.417.
    const t = (i + 0.5) / count;
    // As the control point is halfway across, x grows evenly with t, and the curve's drop is 120 *
    // t * (1 - t). For the third of six on a width of 480 that gives 200 across and 36 + 28.6 =
    // 64.6 down. The lanterns alternate between red and yellow.
    return lantern(x + t * width, y + 36 + 120 * t * (1 - t) * 0.98, 0.62, i % 2 ? ['#ffe08a', '#f09a1c'] : RED);
  });

/**
 * Fourteen houses at steps of 104 reach 1448 from the left edge, whatever the width; a wider
 * backdrop needs more of them.
 */
const houses = (width: number, foot: number): Ink =>
  times(14, i => {
    // Heights look random but follow from the index, so each drawing comes out the same: house 1
    // is 157 high, house 2 is 110 + 94 % 90 = 114. They stay between 110 and 199.
    const [x, height] = [-width / 2 + i * 104, 110 + ((i * 47) % 90)];
    // The roof overhangs the wall by 8 on both sides. The windows stand two by two, and one stays
    // dark where i + k is divisible by three.
    return (
      shape(`M${x} ${foot}V${foot - height}H${x + 96}V${foot}Z`, ['#6a4a9c', '#8a5aa8']) +
      shape(`M${x - 8} ${foot - height}L${x + 48} ${foot - height - 34}L${x + 104} ${foot - height}Z`, '#4c3484') +
      times(4, k =>
        shape(
          `M${x + 18 + (k % 2) * 36} ${foot - height + 24 + Math.floor(k / 2) * 40}h20v22h-20Z`,
          (i + k) % 3 ? '#ffd97a' : '#5a3c8c',
        ),
      )
    );
  });

/**
 * Paints the scene from the sky forwards, so the order is the depth. The ground begins at 120 and
 * hides the feet of the houses, which end at 130. Its lines are 180 apart at the bottom and 90 at
 * the top, which gives the depth. Stars are scattered over the top 200 by multiples of two
 * fractions, without chance, so the sky doesn't vary. The stalls have fixed places, while the
 * strings are hung from the edges.
 */
export function market([width, height]: Size): Picture {
  // Half sizes, because the origin is the picture's centre.
  const [x, y] = [width / 2, height / 2];
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#3a2a80', '#9a4aa0 0.45', '#ff9a8a 0.75', '#ffc88a']),
    spots('#fff3c8', [560, -240, 34]),
    times(50, i =>
      spots('#ffffffaa', [((i * 0.618) % 1) * width - x, -y + ((i * 0.377) % 1) * 200, 1 + (i % 3) * 0.7]),
    ),
    houses(width, 130),
    shape(`M${-x} 120H${x}V${y}H${-x}Z`, ['#a86a8c', '#5c3468']),
    times(9, i => line(`M${-x + i * 180} ${y}L${-x / 2 + i * 90} 122`, '#ffffff22', 3)),
    stall(-610, 90, 1.2, '#ff6a5c'),
    stall(560, 90, 1.25, '#3cc8a4'),
    stall(-330, 110, 0.8, '#ffb03c'),
    stall(290, 110, 0.8, '#5aa8f0'),
    string(-x, -250, 480, 6),
    string(-x + 470, -262, 460, 5),
    string(x - 470, -250, 470, 6),
  );
}

/** A basket in which dumplings are steamed. */
const steamer = (): Picture =>
  drawing(
    [120, 130],
    steam(0, -14, 0.9),
    times(2, i =>
      at(
        [0, 42 - i * 26],
        solid('M-50-14H50V10Q0 26-50 10Z', WOOD, WOOD_EDGE, line('M-50 2Q0 18 50 2', '#ffe0b0', 3)),
        solid(oval(0, -14, 50, 12), ['#ffe8c0', '#e0a868'], WOOD_EDGE),
      ),
    ),
    times(3, i => solid(oval(-26 + i * 26, -2 - (i % 2) * 4, 15, 11), ['#ffffff', '#f0dce0'], LINEN.edge)),
  );

/** The stall's own counter beneath its awning's frill. */
export const counter = (): Picture =>
  front(
    {
      panels: ['#b8744a', '#a8643c'],
      marks: [at([0, 6, 0.34], bowl()), at([0, 4, 0.3], lunchBox())],
      hanging: ['#ff6a5c', '#fff4e8'].map(colour =>
        solid('M-25 0H25V9Q12 24 0 12Q-12 24-25 9Z', [colour, colour], WOOD_EDGE),
      ),
      rim: '#f0bc80',
    },
    [steamer(), 20, 56],
    [box(), 74, 56],
  );

const PAGE: Size = [760, 484];
/**
 * The same rectangle as PAGE about the centre, 760 / 2 and 484 / 2; change both together.
 */
const PAGE_OUTLINE = 'M-380-242H380V242H-380Z';

/**
 * The worktop and the cupboard run 10 past the sides so that their outlines are cut off by within
 * instead of showing at the page's edge. They are painted after the tiles and cover the lines that
 * run on below 40.
 */
export const kitchen = (): Picture =>
  drawing(
    PAGE,
    shape(PAGE_OUTLINE, ['#ffe8d8', '#ffd0c0']),
    within(
      PAGE_OUTLINE,
      times(16, i => line(`M${-380 + i * 50}-242V110`, '#ffffff88', 3)),
      times(8, i => line(`M-380 ${-242 + i * 50}H380`, '#ffffff88', 3)),
      solid('M-390 40H390V62H-390Z', WOOD, WOOD_EDGE),
      shape('M-390 62H390V250H-390Z', ['#9c5a80', '#643058']),
      line('M-390 150H390', '#ffffff22', 4),
    ),
  );

/** Hangs in the kitchen where nothing else lies on its wall. */
export const garland = (): Picture => drawing([760, 120], string(-380, -50, 760, 6));
