/** Kites over the terraces on the day of the boats, and the young crane who flies them. */

import { mix, type Paint, type Picture, rect, type Size, sliced } from '@game/assets/art';
import { cheeks, eyes } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  around,
  ball,
  chip,
  darker,
  folds,
  GILT,
  inks,
  piece,
  RED,
  rod,
  SNOW,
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
} from '@game/assets/fish/fish/drawings/pen';
import { longBoat } from '../dragonBoats/drawings';
import { FLAG_PITCH, RIPPLE } from './parts/sizes';

const INK = '#3a3f5c';
/**
 * One green for the crane's collar and tuft and for the leaves of the dumplings.
 */
const LEAF = '#58b848';
/**
 * Each entry makes one kite, and the places are used elsewhere too: the crane's kite takes 0, her
 * beads 0 to 4, the flags 0, 2 and 4, and the backdrop 1, 3, 4 and 5. A shorter list would leave
 * some of these without a colour.
 */
const KITE_COLOURS = ['#ff6a5a', '#ffb02a', '#4ac07a', '#3aa8f0', '#a878f0', '#ff7ab8'];

// The kites

/** A swallow of paper, its head up and its tail forked. */
const swallow = (colour: string): Ink => {
  // A pale tint of the same colour for the body and the wing patches, so a single argument colours
  // the whole kite.
  const trim = mix(colour, '#fff', 0.72);
  // Painted from back to front: the tail, then the wings, then the body over their inner ends, and
  // the face last. Just one wing is written out, to the right of the middle line, and `bothSides`
  // supplies the other.
  return inks(
    piece('M-4 8L-34 56L-14 50L0 26L14 50L34 56L4 8Z', darker(colour, 0.2), folds('M-22 48L-4 18M22 48L4 18', colour)),
    bothSides(
      piece(
        'M6-18C30-40 62-38 74-14C56-16 50-4 34-2C24 2 14 6 6 10Z',
        colour,
        shape('M22-20Q42-30 58-20Q42-14 24-10Z', trim),
        spots(INK, [40, -20, 3.4]),
      ),
    ),
    piece('M0-46C16-46 16-30 14-16C18 4 8 22 0 26C-8 22-18 4-14-16C-16-30-16-46 0-46Z', trim, folds('M0-20V24', INK)),
    eye(-6, -33, 5, '#fff', 0),
    eye(6, -33, 5, '#fff', 0),
    chip('M-4-27H4L0-19Z', GILT),
  );
};

/**
 * The swallow reaches from -46 to 56, so its middle lies at 5. Lifting it by 6 puts it at -52 to
 * 50, nearly centred in the frame.
 */
export const kites = KITE_COLOURS.map(colour => drawing([160, 130], at([0, -6], swallow(colour))));
/** Not flown yet. */
export const plainKite = drawing([160, 130], at([0, -6], swallow('#c8cede')));

/** It marks today: a reel with its string. */
export const reel = (): Picture =>
  drawing(
    [70, 80],
    line('M0-36Q20-30 8-14', '#ffffff', 3),
    rod('M-28 0H28', WOOD, 7),
    piece('M-14-18H14V18H-14Z', RED, line('M-15-10H15M-15-3H15M-15 4H15M-15 11H15', '#ffffffaa', 3)),
    rod('M-15-20V20M15-20V20', GILT, 6),
  );

// The crane

const tail = (): Ink =>
  at([48, 92], around(4, piece('M0 0C-14 24-10 56 0 72C12 56 14 24 0 0Z', INK), 66)) +
  at([44, 88], piece('M-40-20C0-30 40-10 46 16C20 30-20 24-40-20Z', SNOW));

/**
 * All points are counted from `x`, so both legs have one shape. For `leg(-18)` the foot reaches
 * from -34 to -4, with the longer toe to the left, the way she looks.
 */
const leg = (x: number): Ink => rod(`M${x} 118V160M${x - 16} 166L${x} 158L${x + 14} 166`, '#5a607e', 6);

/**
 * The bill comes first so that the white oval hides its root. The dark patch and the red cap then
 * lie on the white, the face lies over them, and the tuft of leaves comes last. The parts are
 * drawn around the head's own origin, and `crane` moves the whole to its place.
 */
const head = (): Ink =>
  inks(
    piece('M-26 8C-92 0-128 16-134 22C-118 32-70 34-28 26Z', '#f2b84a', folds('M-126 22Q-80 18-34 18', '#8a5a10')),
    piece(oval(10, 0, 58, 52), SNOW),
    shape('M-40 24C-20 36 28 40 54 26C48 44 24 54 6 52C-16 52-34 42-40 24Z', INK),
    piece('M-28-40C-14-68 40-68 50-36C30-46 0-50-28-40Z', RED),
    at([2, -2], eyes({ iris: '#3a78c8', brows: INK }, 25), cheeks(39, 18)),
    at(
      [54, -30, 0.9, 34],
      around(3, piece('M0 0C-10-14-8-36 0-46C8-36 10-14 0 0Z', LEAF, folds('M0-6V-38', LEAF)), 80),
    ),
  );

/** She looks to the left, and has a kite on her string. */
export const crane = (): Picture =>
  drawing(
    [300, 380],
    `<g stroke-dasharray="1 0">${line('M-74 74C-130 10-20-90 92-136', '#ffffffdd', 3)}</g>`,
    at([104, -142, 0.56, 22], swallow(KITE_COLOURS[0])),
    tail(),
    leg(-18),
    leg(18),
    piece('M-40 10C-74 40-74 118 0 126C70 122 76 52 34 8Z', SNOW, shape('M-30 100Q0 128 40 104V140H-30Z', '#dfe6f6')),
    rod('M4-24Q-8 2-4 30', INK, 34),
    piece(
      'M-34 22C-16 34 16 34 32 20L36 34C16 50-20 48-38 36Z',
      LEAF,
      folds('M-20 32L-16 42M0 34V46M18 30L20 42', LEAF),
    ),
    times(5, i => ball(-22 + i * 11, 46 + 3 * Math.sin((i * Math.PI) / 4), 5, KITE_COLOURS[i])),
    at([-4, -62], head()),
    piece('M34 40C66 48 70 96 44 116C34 96 22 84 20 62Z', SNOW, folds('M36 70L46 106M28 66L38 96', SNOW, 3)),
    at(
      [-78, 76],
      at(
        [0, 0, 0.8, -20],
        rod('M-28 0H28', WOOD, 7),
        piece('M-14-16H14V16H-14Z', RED),
        rod('M-15-18V18M15-18V18', GILT, 6),
      ),
    ),
    piece('M-34 46C-60 50-84 62-88 84C-66 92-40 84-22 66Z', SNOW, folds('M-40 58L-76 78M-32 68L-62 84', SNOW, 3)),
    glints([-120, -60, 8], [128, 10, 8]),
  );

// The boat

const chick = (): Ink =>
  shell(oval(0, 18, 16, 22), skinOf('#ff8a5c', { edge: '#7a2a08' })) +
  inks(
    piece('M18-16L42-10L17-6Z', '#f2b84a'),
    piece(oval(4, -14, 18, 17), SNOW),
    chip('M-10-24C-4-36 14-36 18-24Q4-28-10-24Z', RED),
    eye(10, -14, 5),
  );

/**
 * The form of the boat comes from `longBoat`, shared with the dragon boats; just the colours and
 * the chick belong to this event.
 */
export const boat = (): Picture =>
  longBoat(skinOf('#ffb43a', { back: '#e2701a', belly: '#fff4c8', edge: '#7a3206' }), chick());

// The dumplings

/** Half unwrapped, with its filling on top. */
const dumplingWith = (filling: Ink): Picture =>
  drawing(
    [130, 124],
    piece(
      'M0-50C12-50 18-38 24-26L46 18H-46L-24-26C-18-38-12-50 0-50Z',
      '#fff8e6',
      spots('#f0dcb4', [-14, -8, 4], [16, 2, 4], [-22, 8, 3]),
    ),
    at([0, -34], filling),
    bothSides(
      piece(
        'M6 44C30 46 62 34 58 6C52-10 42-18 30-20C34 0 24 16 0 24Z',
        LEAF,
        folds('M44-10Q44 20 10 36M54 6Q46 28 18 40', LEAF),
      ),
    ),
    piece(
      'M-56 20Q0-8 56 20C52 48 24 54 0 54S-52 48-56 20Z',
      darker(LEAF, 0.12),
      folds('M-42 22Q0 0 42 22M-44 36Q0 14 44 36', LEAF, 3),
    ),
    rod('M-52 32Q0 16 52 32', RED, 5),
    bothSides(line('M2 26Q18 10 24 22Q18 34 2 27', RED, 4)),
    ball(0, 26, 6, RED),
    glints([-34, -30, 8]),
  );

/**
 * The fillings are drawn around their own middle, because `dumplingWith` lifts them by 34 onto the
 * tip of the rice. They reach 17 or 18 to each side; a much wider one would hang over the rice,
 * which narrows towards that tip.
 */
const date = piece(oval(0, 0, 17, 13), '#c22a2a', folds('M-8-4Q0 2 9-5M-6 5Q2 8 8 3', '#5a0c0c'));
const pork = piece('M-18-8L0-16L18-8V8L0 16L-18 8Z', '#f08a6a', shape('M-20-4L0 4L20-4V2L0 10L-20 2Z', '#ffe2cc'));
const yolk = piece(oval(0, 0, 17), '#ff9a1c', spots('#ffd25a', [-5, -6, 5]));

/**
 * The order is a contract with the art table: 0 is date, 1 is pork and 2 is yolk, for the prop
 * icons as well as for `treat0` to `treat2`.
 */
export const dumplings = [date, pork, yolk].map(dumplingWith);

// The grounds

const cloud = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    shape('M-90 20C-100-6-70-20-52-14C-44-44 4-48 18-22C40-40 76-24 70-2C92-2 96 20 80 22Z', '#ffffffcc'),
  );

/**
 * The string is painted before the kite, which hides the knot. It ends at y 330 whatever the
 * kite's height, and the terraces painted later cover its lower part. For a kite at (470, -70) it
 * bends towards (410, 80) and ends at (450, 330).
 */
const flown = (x: number, y: number, scale: number, tilt: number, colour: number): Ink =>
  line(`M${x} ${y}Q${x - 60} ${y + 150} ${x - 20} 330`, '#ffffff77', 1.6) +
  at([x, y, scale, tilt], swallow(KITE_COLOURS[colour]));

/** A terrace of young rice, with water that mirrors the sky. */
const terrace = (y: number, lift: number, green: string): Ink =>
  shape(`M-700 ${y}Q-420 ${y - lift} -140 ${y}T420 ${y - lift * 0.3}T700 ${y - lift}V330H-700Z`, [
    mix(green, '#fff', 0.4),
    green,
  ]) +
  line(
    `M-700 ${y + 12}Q-420 ${y + 12 - lift} -140 ${y + 12}T420 ${y + 12 - lift * 0.3}T700 ${y + 12 - lift}`,
    '#d8fbff',
    9,
  );

/** Drawn for the width of a backdrop. */
export const terraces = (size: Size): Picture =>
  drawing(
    size,
    shape('M-700-330H700V330H-700Z', ['#4ab4f4', '#a4e2ff 0.45', '#fff2cc 0.75', '#fff2cc']),
    spots('#fff6d0', [-250, -40, 60]),
    cloud(-560, -250, 1),
    cloud(300, -282, 0.9),
    cloud(520, -150, 0.8),
    flown(-610, -128, 0.6, -14, 3),
    flown(470, -70, 0.62, 16, 1),
    flown(636, -218, 0.7, 10, 5),
    flown(350, -180, 0.4, -8, 4),
    terrace(96, 60, '#a8d86a'),
    terrace(156, -34, '#7cc452'),
    terrace(218, 46, '#58ac48'),
    terrace(280, -28, '#3f9440'),
  );

/** Where the days' kites fly. */
export const sky = (size: Size): Picture =>
  drawing(
    size,
    shape('M-380-110H380V110H-380Z', ['#3a9cec', '#8ad4ff 0.6', '#d8f4ff']),
    cloud(-270, -50, 0.8),
    cloud(-20, 60, 1),
    cloud(250, -62, 0.9),
    cloud(330, 74, 0.7),
  );

/** The far bank of the race, 744 wide; the river lies in front of it. */
export const bank = (size: Size): Picture => {
  // Half sizes, because the origin of a drawing is its middle: a width of 744 runs from -372 to
  // 372.
  const [x, y] = [size[0] / 2, size[1] / 2];
  // The sky fills the frame, the hills cover its lower half, and the water covers the hills from y
  // 2 down, so this order must stay. Just the outer ends follow the width; the hills between them
  // have fixed points from -260 to 120, and a much narrower scene would need new ones.
  return drawing(
    size,
    shape(`M${-x} ${-y}H${x}V${y}H${-x}Z`, ['#8ad8ff', '#e8fbe8 0.5', '#e8fbe8']),
    shape(`M${-x} 0Q-260-70-130-8T120-14T${x}-30V${y}H${-x}Z`, ['#b4e49a', '#7cc46a']),
    shape(`M${-x} 2H${x}V${y}H${-x}Z`, ['#7fe6e0', '#2a9cc4']),
  );
};

/**
 * The pattern repeats after three flags, so the strip begins anew without a jump only if `FLAGS`
 * is a whole number of three-flag rounds.
 */
const FLAG_HEIGHTS = [62, 48, 56];

/** They stand along the bank, move by `FLAGS` and begin anew. */
export const flags = (width: number): Picture =>
  drawing(
    [width, 80],
    times(Math.floor(width / FLAG_PITCH), i => {
      // The kind picks both height and colour: flag 4 gives 4 % 3 = 1, so it is 48 high and takes
      // `KITE_COLOURS[2]`. A fourth height would ask for colour 6, past the end of that list.
      const kind = i % FLAG_HEIGHTS.length;
      // The 0.3 keeps the first pole off the left edge and leaves 0.7 of a pitch for the cloth of
      // the last. The foot stands at 36 in a frame from -40 to 40, so the tallest pole ends at -26
      // and its cloth starts at -30, still inside.
      return at(
        [(i + 0.3) * FLAG_PITCH - width / 2, 36],
        line(`M0 0V${-FLAG_HEIGHTS[kind]}`, '#8a6a3a', 3),
        at([0, -FLAG_HEIGHTS[kind]], shape('M0-4L26 10L0 24Z', KITE_COLOURS[2 * kind])),
      );
    }),
  );

/** It moves by a `RIPPLE` and begins anew. */
export const ripples = (width: number, tint: string): Picture =>
  drawing(
    [width, 84],
    times(Math.ceil(width / RIPPLE), i =>
      at([i * RIPPLE - width / 2, 0], line('M14-30q12-7 24 0t24 0M74-4q10-6 20 0t20 0M6 22q14-8 28 0t28 0', tint, 3.4)),
    ),
  );

/** The ground of a row whose script writes in both dark blue and yellow: neither too light nor too dark for them. */
export const step = (fill: Paint, stroke: string): Picture =>
  sliced(rect(96, fill, { corner: 16, stroke, strokeWidth: 2.5 }), 20);

/**
 * One oar is drawn twice, turned by -34 and by 34 degrees about the origin. That point lies on the
 * shaft, so the two cross there, and the second lies over the first.
 */
export const oarBundle = (): Picture =>
  drawing(
    [96, 96],
    ...[-34, 34].map(tilt =>
      moved(
        `rotate(${tilt})`,
        rod('M0-42V20', WOOD, 7),
        solid('M-10 14Q-14 36 0 46Q14 36 10 14Z', ['#ff9a6a', '#e2402c'], '#6a1410', line('M-8 22H8', GILT, 4)),
      ),
    ),
  );
