/** An island with a path around it: a turtle with a map, nine chests, and the wheel that sends it on its way. */

import { adjust, layers, type Picture, type Size } from '@game/assets/art';
import {
  around,
  ball,
  blossom,
  darker,
  GILT,
  gilded,
  JADE,
  paler,
  piece,
  RED,
  rod,
  STEEL,
  WOOD,
  written,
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
  solid,
  spots,
  times,
  within,
} from '@game/assets/fish/fish/drawings/pen';
import { Act418RoadPosArray } from '@game/client/handle/layerScript/Activity/418/ring';
import { RING_SCALE } from './parts/look';

/**
 * SKIN, SHELL and HAT colour both the large explorer and the small board piece, so a change shows
 * in both.
 */
const SKIN = '#7cd06a';
const SHELL = '#c8783a';
/**
 * Colours the beach of the bay. The island's shore edge repeats the same value as a literal and
 * does not follow this constant.
 */
const SAND = '#ffe2a0';
const HAT = '#e8c070';

/**
 * Painted brim first, then crown, then red band, so that the band hides the seam where crown and
 * brim meet.
 */
const hat = (): Ink =>
  piece('M-78-6Q0-34 78-6Q60 16 0 14Q-60 16-78-6Z', HAT) +
  piece('M-44-10Q-40-58 0-58Q40-58 44-10Q0 6-44-10Z', HAT) +
  piece('M-45-12Q0 4 45-12L44-24Q0-8-44-24Z', RED);

/**
 * Shared by both turtles: the explorer uses it at full size and the walker at half size. The hat
 * comes last, 44 units above the origin, and so covers the top of the skull.
 */
const head = (): Ink =>
  solid(
    'M0-66C46-66 66-36 64-4C62 30 36 46 0 46C-36 46-62 30-64-4C-66-36-46-66 0-66Z',
    [paler(SKIN), SKIN],
    darker(SKIN, 0.7),
  ) +
  eye(-25, -10, 15, '#fff', -0.1) +
  eye(25, -10, 15) +
  bothSides(shape(oval(44, 14, 9, 6), '#ff8a7a88')) +
  solid('M-18 16Q0 42 18 16Z', '#d8344a', darker(SKIN, 0.7)) +
  at([0, -44], hat());

/**
 * The dashes are set on a surrounding group, from which the route's stroke inherits them as SVG
 * strokes do. The route ends at [34, -14], right under the red cross, so move the two together.
 */
const map = (): Ink =>
  at(
    [0, 0, 1, -6],
    piece('M-56-36Q-30-44 0-36T56-36V34Q30 42 0 34T-56 34Z', '#fff0c8'),
    `<g stroke-dasharray="7 6">${line('M-40 20Q-20-20 4 4T34-14', '#c8502a', 4)}</g>`,
    line('M26-24l16 18M42-24l-16 18', RED, 5),
    shape(oval(-30, -14, 11, 7), '#7cc06a'),
  );

/** A turtle that has packed for a long walk. */
export const explorer = (): Picture =>
  drawing(
    [280, 430],
    piece('M0-50C90-50 118 20 108 92C98 150 50 164 0 164C-50 164-98 150-108 92C-118 20-90-50 0-50Z', SHELL),
    bothSides(
      piece('M28 146Q74 140 82 168Q76 184 44 182Q18 180 20 160Z', SKIN),
      piece('M70 10Q122 30 108 84Q92 100 76 84Q88 54 62 42Z', SKIN),
    ),
    piece(
      'M0-34C56-34 74 20 70 82C64 134 34 150 0 150C-34 150-64 134-70 82C-74 20-56-34 0-34Z',
      '#ffeab0',
      line('M-66 40H66M-66 84H66M-50 124H50', '#d8a85a', 4),
    ),
    at([0, -92], head()),
    at([12, 74], map()),
    bothSides(piece(oval(70, 84, 17, 15), SKIN)),
  );

/** The same turtle as the piece on the board. It faces right. */
const walker = (): Picture =>
  drawing(
    [110, 134],
    piece(
      'M-34 14Q-36-14-6-16Q24-14 24 16Q14 32-6 32Q-28 32-34 14Z',
      SHELL,
      line('M-20-8L-12 28M2-12L8 28M-32 8Q-4 18 22 8', '#8a4a1c', 3),
    ),
    piece(oval(-18, 32, 9, 7), SKIN) + piece(oval(10, 32, 9, 7), SKIN),
    at([18, -12, 0.5], head()),
  );

/**
 * The shadow is a layer of its own below the turtle. That way the white outline is applied to the
 * turtle alone and does not run around the shadow. The scale of 0.86 leaves room for that outline
 * inside the picture.
 */
export const boardPiece = (): Picture =>
  layers(
    drawing([110, 134], shape(oval(0, 40, 38, 10), '#3a1a0866')),
    adjust(walker(), { at: [0, -8], scale: 0.86, outline: '#ffffff' }),
  );

/**
 * One drawing serves as the event token, the prop's icon and the task page's icon, so an edit here
 * changes all three.
 */
export const token = (): Picture =>
  drawing(
    [92, 100],
    gilded(
      'M-30-40H30L40-28V20Q40 40 0 46Q-40 40-40 20V-28Z',
      line('M-24-31H24L31-23V17Q31 31 0 36Q-31 31-31 17V-23Z', '#a85a08', 3),
    ),
    piece(oval(0, 0, 22), JADE),
    written('令', 0, 0, 27, '#ffffff'),
    glints([30, -34, 9]),
  );

/**
 * The origin is the foot of the trunk, so x and y plant the tree and tilt leans it from the
 * ground. Six fronds fan out from the trunk's tip at -100, -60, -20, 20, 60 and 100 degrees. The
 * coconuts come last and cover the point where they join.
 */
const palm = (x: number, y: number, scale: number, tilt: number): Ink =>
  at(
    [x, y, scale, tilt],
    rod('M0 0Q16-60 4-130', WOOD, 15),
    times(6, i =>
      at([4, -130, 1, -100 + i * 40], piece('M0 0Q18-50 0-104Q-18-50 0 0Z', i % 2 ? '#3ab86a' : '#5ad07a')),
    ),
    ball(-4, -120, 9, '#a8642c') + ball(14, -118, 9, '#8a4a1c'),
  );

/** The island's bay by day. */
export function bay(size: Size): Picture {
  // Half the width and height, since drawings have their origin in the middle. Sky, sea and sand
  // stretch to these edges, but the sun, clouds, hills and palms stand at fixed places and do not
  // follow the size.
  const [x, y] = [size[0] / 2, size[1] / 2];
  // Three overlapping discs, the outer two smaller and slightly lower. With r 40 at [-420, -220]
  // the right one has radius 30 and lies at [-380, -212].
  const cloud = (cx: number, cy: number, r: number) =>
    spots('#ffffffdd', [cx, cy, r], [cx + r, cy + r * 0.2, r * 0.75], [cx - r, cy + r * 0.25, r * 0.7]);
  // Painted from back to front: the sky fills the whole picture, then the sea covers it from y = 0
  // down. The 18 wave strokes are 80 apart, and the remainder of i * 47 by 130 scatters their
  // heights repeatably: 24, 71, 118, then 35.
  return drawing(
    size,
    shape(`M${-x} ${-y}H${x}V${y}H${-x}Z`, ['#3ab4f0', '#9ae6f8 0.5', '#d8fbf0']),
    spots('#fff8c0aa', [420, -230, 74]) + spots('#fffbe0', [420, -230, 50]),
    cloud(-420, -220, 40) + cloud(120, -262, 30) + cloud(620, -150, 34),
    shape(`M${-x} 0H${x}V${y}H${-x}Z`, ['#38c8d8', '#1a8ac8', '#0c5aa0']),
    times(18, i => line(`M${-680 + i * 80} ${24 + ((i * 47) % 130)}q16-8 32 0t32 0`, '#ffffff66', 4)),
    piece('M-300 6Q-200-90-90-60Q0-130 110-60Q220-86 300 6Z', '#4ac07a'),
    shape(`M${-x} 190Q-420 110-180 190T300 180T${x} 150V${y}H${-x}Z`, ['#fff0c0', SAND, '#f0b868'], '#c8904a', 4),
    palm(-600, 230, 1.5, -8) + palm(676, 230, 1.5, 12),
    at([-470, 268], blossom(0, 0, 22, '#ff7a9a')) + at([420, 280], blossom(0, 0, 20, '#ffb03c')),
  );
}

/** Where the stones lie on a page, which is also where the sand is. */
const walk = (): string =>
  `M${Act418RoadPosArray.map(({ x, y }) => `${(x * RING_SCALE).toFixed(1)} ${(-y * RING_SCALE).toFixed(1)}`).join('L')}Z`;

/**
 * A ripple 28 units long that runs to the right from x, so x is its left end and not its middle.
 */
const wave = (x: number, y: number): Ink => line(`M${x} ${y}q7-6 14 0t14 0`, '#ffffffaa', 3);

/** The island from above: a jungle with a beach, stones in the shallows around it, and a bank of sand for the chests. */
export function island(): Picture {
  // The jungle's outline reaches from -148 to 168 in y. Its top edge meets the bottom of the bank,
  // so the two read as one piece of land.
  const shore = 'M-268-148H270Q304-148 304-114V134Q304 168 270 168H-268Q-302 168-302 134V-114Q-302-148-268-148Z';
  // The chests of the road page stand here. Their y of 200 points up and is -200 in this drawing,
  // inside the bank's -234 to -150, and the bank's middle, x = 2, is that of the middle chest.
  const bank = 'M-152-150Q-160-232-110-234H114Q164-232 156-150Z';
  // Order matters: the wide pale strokes along the path go down before the land, which covers the
  // parts that would spill onto it. The 16-unit foam lines lie under the land's own edges, so just
  // a thin rim of them shows outside.
  return drawing(
    [760, 484],
    shape('M-380-242H380V242H-380Z', ['#2f9ee8', '#1a78cc']),
    line(walk(), '#4cc4f0', 108),
    line(walk(), '#7ce4f4', 84),
    `<g stroke-dasharray="26 34">${line(walk(), '#ffffff88', 4)}</g>`,
    line(shore, '#ffffffcc', 16) + line(bank, '#ffffffcc', 16),
    shape(bank, ['#ffe8ac', '#f8cc80'], '#ffe8ac', 6),
    shape(shore, ['#7ade70', '#2fa864'], '#ffe2a0', 9),
    bothSides(wave(344, -222), wave(350, 224), wave(318, 212)),
    at([-360, -214, 0.62, -12], around(5, piece('M-9 0Q-6-34 0-36Q6-34 9 0Z', '#ff8a5a')), ball(0, 0, 9, '#ffb07a')),
    at([358, 206, 0.6], piece('M-26 8H28L18 26H-16Z', WOOD), piece('M2 4V-34Q28-20 26 4Z', '#fff6e0')),
  );
}

/** A stone of the path, round, so that it keeps clear of its neighbours where the path turns. */
export const stone = (colour: string): Picture =>
  drawing(
    [84, 84],
    shape(oval(0, 5, 38, 37), '#6a3a1455'),
    shape(oval(0, 2, 38, 37), darker(colour, 0.5)),
    solid(oval(0, -2, 38, 36), [paler(colour, 0.75), paler(colour, 0.2)], darker(colour, 0.6)),
    line(oval(0, -2, 32, 30), colour, 3),
  );
/**
 * The keys become the picture names that the road's cells ask for as box1 and box2; the values are
 * the colours handed to stone.
 */
export const STONES = { box1: '#f4b85a', box2: '#ff6a5a' };

/** The light around the turtle's stone. */
export const ring = (): Picture =>
  drawing([104, 104], line(oval(0, 0, 43), '#fff6b0aa', 12), line(oval(0, 0, 42), '#ffffff', 5));

/**
 * The colours of one tier of chests.
 */
interface Wood {
  /**
   * Fills both the lower part and the lid.
   */
  body: string;
  /**
   * Used for the side bands and the rim, and for the crown and star crests.
   */
  trim: string;
}
/**
 * Indexed by tier, one entry for each run of three box numbers, so the order decides which chests
 * look the most precious.
 */
const CHESTS: Wood[] = [
  { body: '#b8743a', trim: STEEL },
  { body: '#4a8ae0', trim: STEEL },
  { body: '#b04ad0', trim: GILT },
];

/** Nine boxes: three of wood, three of ore and three of gems, each with a crest of its own. */
export function box(number: number): Picture {
  // Numbers start at 1. Box 6 gives tier 1 and place 2: a blue chest with a green jewel and a star
  // crest.
  const [tier, place] = [Math.floor((number - 1) / 3), (number - 1) % 3];
  // Numbers outside 1 to 9 have no entry here, and taking undefined apart throws.
  const { body, trim } = CHESTS[tier];
  // The place within the tier picks the jewel, so boxes 1, 4 and 7 are red, 2, 5 and 8 blue, and
  // 3, 6 and 9 green.
  const jewel = ['#ff4a5a', '#35c8ff', '#5ae07a'][place];
  // By place, a plain gem, a crown or a five-pointed star. The gem and the star grow with the
  // tier: the gem's size goes 9, 11, 13 and the star's points reach 16, 18, 20.
  const crest = [
    gem(0, -34, 9 + tier * 2, jewel),
    piece('M-16-26L-20-46L-8-38L0-52L8-38L20-46L16-26Z', trim) + gem(0, -32, 5, jewel),
    at([0, -36], around(5, piece(`M-6-${4 + tier}L0-${16 + tier * 2}L6-${4 + tier}Z`, trim)), gem(0, 0, 7, jewel)),
  ][place];
  // The rim is painted after body and lid to hide their seam, and the lock and crest after the
  // rim. For the first tier the last argument is false rather than glints, so wooden chests do not
  // sparkle.
  return drawing(
    [110, 110],
    at(
      [0, 4],
      shape(oval(0, 42, 46, 9), '#0a2a4a44'),
      piece('M-42-2H42V38Q42 44 36 44H-36Q-42 44-42 38Z', body),
      piece('M-45 0Q-48-32-24-34H24Q48-32 45 0Z', body),
      bothSides(piece('M24-35H34V44H24Z', trim)),
      piece('M-46-5H46V6H-46Z', trim),
      gilded('M-11-8H11V12Q0 20-11 12Z') + spots('#5a2a08', [0, 3, 4]),
      crest,
      tier > 0 && glints([40, -30, 8], [-42, 26, 6]),
    ),
  );
}

/**
 * The road page repeats these numbers as its CARD size. Change both together, or the sprite
 * stretches the picture.
 */
export const CARD_SIZE: Size = [184, 288];
/** The ground of a road's card. */
export const cardGround = (colours: string[], edge: string): Picture => {
  // Reaches 142 up and down; with half of the 4-unit edge that is 144, exactly half the card's
  // height. The same outline clips the highlight, whose centre lies above the card, so its lower
  // part alone shows as a sheen.
  const outline = 'M-88-126Q-88-142-72-142H72Q88-142 88-126V126Q88 142 72 142H-72Q-88 142-88 126Z';
  return drawing(
    CARD_SIZE,
    shape(outline, colours, edge, 4),
    within(outline, shape(oval(0, -150, 130, 60), '#ffffff44')),
  );
};

/**
 * Indexed by sector, so six are needed. Each wedge spans 30 degrees to either side of its middle,
 * which puts the first one's middle straight up, where the view stands label 0.
 */
const SECTOR_COLOURS = ['#ff7a6a', '#ffc83a', '#5ad08a', '#4ab8f0', '#a07af0', '#ff9ad0'];

/** Six sectors. The first lies at the top, and the others follow clockwise. */
export const wheel = (): Picture =>
  drawing(
    [440, 440],
    gilded(oval(0, 0, 212)),
    times(6, i =>
      at(
        [0, 0, 1, i * 60],
        shape('M0 0L-96-166A192 192 0 0 1 96-166Z', [paler(SECTOR_COLOURS[i], 0.3), SECTOR_COLOURS[i]], '#ffffff', 4),
      ),
    ),
    around(12, at([0, -202], ball(0, 0, 7, '#fffbe0'))),
    gilded(oval(0, 0, 54)),
    piece(oval(0, 0, 40), JADE),
  );

/**
 * The keys are both the picture names and the node names of the wheel view's pointers, so renaming
 * one here breaks its sprite there.
 */
export const POINTERS = { xkpoint: WOOD, zcpoint: STEEL, fhpoint: GILT };
/**
 * Narrows downwards, because the pointer stands above the wheel's centre and its tip has to reach
 * over the rim.
 */
export const pointer = (colour: string): Picture =>
  drawing([80, 110], piece('M-30-44Q0-62 30-44L6 46Q0 54-6 46Z', colour), gem(0, -26, 12, '#ff4a5a'));

/**
 * Fourteen rays run from 30 to 106 units out, just inside the 110 of the half picture. The disc
 * painted over them has radius 46 and hides their inner ends.
 */
export const burst = (): Picture =>
  drawing(
    [220, 220],
    around(14, shape('M-9-30L0-106L9-30Z', ['#fffbe0', '#ffd84a88'])),
    spots('#fffbe0aa', [0, 0, 46]),
  );
