/** A garden party in spring: a tower among blossoming trees, lanterns and flowers of every season. */

import { type Picture, type Size } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  gem,
  GILDING,
  GOLD,
  type Ink,
  limb,
  line,
  moved,
  shape,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Fills run from the first colour to the last, and the edges below are darker tones for the
 * outlines.
 */
const ROOF = ['#ff9ac0', '#d8447c', '#9a2458'];
const WALL = ['#fffaf0', '#ffe2c8'];
const LEAF = ['#9be88a', '#3aa860'];
const [ROOF_EDGE, LEAF_EDGE, WOOD_EDGE] = ['#5e1038', '#12583a', '#5a2418'];

/**
 * What flower needs to draw a blossom. Any number of petals closes the ring, as the angle between
 * them is worked out from it.
 */
interface Bloom {
  petals: number;
  fill: string[];
  edge: string;
}

/** The three that a draw may open. */
export const BLOOMS: Record<string, Bloom> = {
  meihua: { petals: 5, fill: ['#ffd0dc', '#f0345c'], edge: '#8a0c30' },
  taohua: { petals: 5, fill: ['#fff0f6', '#ff8ab8'], edge: '#b0386c' },
  yinghua: { petals: 6, fill: ['#ffffff', '#ffc8e4'], edge: '#c86a9c' },
};

/**
 * One petal is drawn upwards from the centre and turned by 360 / petals, so five petals stand 72
 * degrees apart. The nine stamens at 40 degrees also close a full circle. Later ink covers earlier
 * ink, which puts the yellow heart on top. The flower reaches about 50 from its centre, the figure
 * to use when choosing a scale.
 */
const flower = ({ petals, fill, edge }: Bloom): Ink =>
  times(petals, i =>
    moved(`rotate(${(i * 360) / petals})`, shape('M0 0C-34-18-28-50-8-50L0-42L8-50C28-50 34-18 0 0Z', fill, edge, 2.4)),
  ) +
  times(9, i => moved(`rotate(${i * 40})`, line('M0 0V-20', '#fff2a0', 2.4), spots('#ffb01a', [0, -21, 3]))) +
  spots('#ffd23c', [0, 0, 6]);

/**
 * Doubled, the flower reaches about 100 from the centre, inside the half side of 110. The name
 * must be a key of BLOOMS: the Record type accepts any string, but an unknown one fails in flower.
 */
export const bloom = (name: string): Picture => drawing([220, 220], moved('scale(2)', flower(BLOOMS[name])));
export const petalCoin = (): Picture => drawing([96, 96], moved('scale(0.86)', flower(BLOOMS.taohua)));

/**
 * The leaf grows from the origin up to -56, so the tilt turns it about its foot.
 */
const leaf = (tilt: number): Ink => moved(`rotate(${tilt})`, solid('M0 0Q-14-30 0-56Q14-30 0 0Z', LEAF, LEAF_EDGE));

/**
 * The order is from back to front: leaves, wrapping, two side blossoms, the middle one over them,
 * and the ribbon last.
 */
const bunch = (): Ink =>
  leaf(-58) +
  leaf(58) +
  solid('M-22-6L-8 44H8L22-6Q0 8-22-6Z', ['#fff6e0', '#ffd0a0'], '#a85a2c') +
  at([-18, -16, 0.5, -14], flower(BLOOMS.meihua)) +
  at([18, -16, 0.5, 14], flower(BLOOMS.yinghua)) +
  at([0, -32, 0.56], flower(BLOOMS.taohua)) +
  solid('M-15 14L15 14L11 24H-11Z', ['#ff7a9a', '#d02a5a'], '#7a0c34');

/**
 * The bunch reaches from about -60 to 44, so moving it down by 8 centres it at -52 to 52 in a
 * height of 110.
 */
export const bouquet = (): Picture => drawing([100, 110], at([0, 8], bunch()));

/**
 * The leaves come first, so the seed's body hides their feet.
 */
export const seed = (): Picture =>
  drawing(
    [96, 96],
    at([0, 10], leaf(-34), leaf(34)),
    solid(
      'M0-18C26-10 32 22 0 38C-32 22-26-10 0-18Z',
      ['#ffd890', '#c87a34'],
      WOOD_EDGE,
      line('M-12 0Q-14 16-4 28', '#fff2cc', 4),
    ),
  );

const heartShape = 'M0 34C-50-2-40-38-16-34Q-4-32 0-20Q4-32 16-34C40-38 50-2 0 34Z';
export const heart = (): Picture => drawing([96, 84], solid(heartShape, ['#ffb0c8', '#f0346c'], '#8a0c3c'));

/** A card for each season, by its flower's colour. */
export function seasonCard(ground: string[], edge: string, bloomed: Bloom): Picture {
  // At 0.56 the flower reaches about 28 from its centre, just within the thin frame at 30.
  return drawing(
    [84, 96],
    solid('M-34-44H34Q40-44 40-38V38Q40 44 34 44H-34Q-40 44-40 38V-38Q-40-44-34-44Z', ground, edge),
    line('M-30-34H30V34H-30Z', '#ffffffaa', 2.4),
    at([0, 2, 0.56], flower(bloomed)),
  );
}

/**
 * Both faces of the heart card share this body, so they keep one size when the card turns over.
 * Only the right corner flowers are written out, and bothSides adds the left ones. The emblem is
 * painted last, over the frame.
 */
const heartCard = (ground: string[], edge: string, frame: string, ...emblem: Ink[]): Picture =>
  drawing(
    [190, 262],
    solid('M-80-126H80Q92-126 92-114V114Q92 126 80 126H-80Q-92 126-92 114V-114Q-92-126-80-126Z', ground, edge),
    line('M-76-110H76V110H-76Z', frame, 4),
    bothSides(at([54, -88, 0.44], flower(BLOOMS.yinghua)), at([54, 88, 0.44], flower(BLOOMS.yinghua))),
    ...emblem,
  );

/**
 * The size is multiplied by the outer 1.5: 0.4 gives a blossom of radius 30, and 0.86 one of about
 * 65.
 */
const heartWith = (size: number, bloomed: Bloom): Ink =>
  moved('scale(1.5)', solid(heartShape, ['#ffe0ea', '#ff6a9a'], '#8a0c3c'), at([0, -4, size], flower(bloomed)));

export const cardBack = (): Picture => heartCard(ROOF, ROOF_EDGE, '#ffe27a', heartWith(0.4, BLOOMS.taohua));

/** The heart has opened into a great blossom. */
export const cardFace = (): Picture =>
  heartCard(['#fffdf0', '#ffe0a0'], GOLD.edge, '#f5a01c', heartWith(0.86, BLOOMS.taohua));

/**
 * The cord starts 60 above the lantern's centre, so the origin is the middle of the body and not
 * the point it hangs from.
 */
const lantern = (): Ink =>
  line('M0-60V-34', GOLD.edge, 3) +
  solid(
    'M-30-30Q-44 0-30 30H30Q44 0 30-30Z',
    ['#ffb0a0', '#f0405a', '#b81c40'],
    '#6e0c24',
    line('M-12-30Q-18 0-12 30M12-30Q18 0 12 30', '#ffd23a88', 3),
  ) +
  gilded('M-20-38H20V-29H-20ZM-20 29H20V38H-20Z') +
  line('M-8 38V60M0 38V66M8 38V60', '#ffc21a', 3);

/**
 * The foot of the trunk is the origin, so a scene places a tree by the spot where it stands.
 */
const tree = (bloomed: Bloom): Ink =>
  limb('M0 0Q10-80-10-150M2-80Q50-110 66-160M-4-100Q-50-120-74-150', '#a8643c', WOOD_EDGE, 16) +
  times(26, i => {
    // Each blossom turns 2.4 radians on from the last while the radius grows with the square root,
    // from 16 for the first to 126 for the last. This spreads them evenly, without rows.
    const [angle, r] = [i * 2.4, 16 + Math.sqrt(i) * 22];
    // The factors 1.25 and 0.72 flatten the round spiral into a wide crown centred 186 above the
    // foot. Sizes cycle through 0.56, 0.66 and 0.76.
    return at(
      [r * Math.cos(angle) * 1.25, -186 + r * Math.sin(angle) * 0.72, 0.56 + (i % 3) * 0.1, i * 31],
      flower(bloomed),
    );
  });

/** One storey, standing on the origin. */
const storey = (width: number): Ink =>
  solid(`M${-width * 0.4} 0V-62H${width * 0.4}V0Z`, WALL, WOOD_EDGE) +
  times(3, i => shape(`M${(i - 1) * width * 0.25 - 13}-6V-44h26V-6Z`, ['#fff0a0', '#ffb86a'], WOOD_EDGE)) +
  solid(
    `M${-width * 0.62}-50Q${-width * 0.42}-62 ${-width * 0.3}-96H${width * 0.3}Q${width * 0.42}-62 ${width * 0.62}-50Q0-66 ${-width * 0.62}-50Z`,
    ROOF,
    ROOF_EDGE,
  ) +
  line(`M${-width * 0.6}-51Q0-68 ${width * 0.6}-51`, '#ffe27a', 4);

/**
 * Each storey stands 86 above the last and is 24 narrower, so five run from 230 down to 134. A
 * roof is 96 high, so the next storey covers its top 10. Keep to ten storeys at most: the eleventh
 * would have a width of -10.
 */
const tower = (storeys: number): Ink =>
  times(storeys, i => at([0, -i * 86], storey(230 - i * 24))) +
  at([0, -storeys * 86 - 6], limb('M0 0V-40', '#ffd23a', GOLD.edge, 6), gem(0, -46, 11, '#ff5a8a'));

/**
 * The scatter is computed, not random, so a picture comes out the same every time. In a 760 by 484
 * page, petal 4 lands at x = 844 % 760 - 380 = -296 and y = 548 % 484 - 242 = -178. Odd petals are
 * pink, even ones white.
 */
const petals = ([width, height]: Size, count: number): Ink =>
  times(count, i =>
    at(
      [((i * 211) % width) - width / 2, ((i * 137) % height) - height / 2, 1, i * 53],
      shape('M-8 0Q0-9 9 0Q0 7-8 0Z', i % 2 ? '#ff9ac4cc' : '#ffffffcc'),
    ),
  );

/**
 * The origin is the middle of a picture, hence the half sizes.
 */
const sky = ([width, height]: Size): Ink =>
  shape(`M${-width / 2} ${-height / 2}h${width}v${height}h${-width}Z`, ['#a8a0ff', '#ffc0e0 0.45', '#fff2d8']);

/**
 * Painted from far to near: the front hill comes after the tower and hides its foot, and the trees
 * come after the hill. Sky and petals follow the given size, but the hills end at 693 to each side
 * and 320 down, so a larger size would leave sky showing beyond them.
 */
export const garden = (size: Size): Picture =>
  drawing(
    size,
    sky(size),
    spots('#ffffff66', [300, -190, 96]),
    spots(['#ffffff', '#fff0c0'], [300, -190, 60]),
    shape('M-693 120Q-460-20-240 90T200 60T693 80V320H-693Z', ['#c8a0e8', '#f4c8e4']),
    at([-330, 190, 1.05], tower(5)),
    shape('M-693 190Q-300 130 60 190T693 160V320H-693Z', ['#b8f09a', '#5cc07a']),
    at([-610, 262, 1.3], tree(BLOOMS.taohua)),
    at([600, 250, 1.4], tree(BLOOMS.yinghua)),
    at([430, 300, 0.9], tree(BLOOMS.meihua)),
    times(7, i => at([-600 + i * 200, -262 + (i % 2) * 16], lantern())),
    times(22, i =>
      at([((i * 173) % 1340) - 670, 250 + ((i * 37) % 60), 0.3, i * 20], flower(Object.values(BLOOMS)[i % 3])),
    ),
    petals(size, 40),
  );

/**
 * Shared by the two page scenes, whose ground shapes end at its half sizes, 380 and 242. Change
 * them together.
 */
const PAGE: Size = [760, 484];

/**
 * The floor is painted after the tower and starts at 150, so it covers the tower's foot at 200.
 */
export const terrace = (): Picture =>
  drawing(
    PAGE,
    sky(PAGE),
    at([-144, 200, 1.5], tower(4)),
    shape('M-380 150H380V242H-380Z', ['#ffe0c0', '#d89a78'], WOOD_EDGE),
    times(16, i => line(`M${-372 + i * 50} 150l-16 92`, '#a8643c66', 3)),
    at([360, 170, 0.9], tree(BLOOMS.yinghua)),
    petals(PAGE, 22),
  );

/**
 * The flowers are spread by remainders too: number 5 lies at x = 485 - 370 = 115 and y = 70 + 265
 * % 160 = 175. The lower bound of 70 keeps them down on the grass.
 */
export const meadow = (): Picture =>
  drawing(
    PAGE,
    sky(PAGE),
    shape('M-380 40Q-180-10 40 40T380 20V242H-380Z', ['#c4f4a0', '#68c884']),
    at([-350, 90, 0.8], tree(BLOOMS.taohua)),
    times(30, i =>
      at(
        [((i * 97) % 740) - 370, 70 + ((i * 53) % 160), 0.3 + (i % 3) * 0.06, i * 20],
        flower(Object.values(BLOOMS)[i % 3]),
      ),
    ),
    petals(PAGE, 20),
  );

/** One half of the curtain, which covers the page's left. */
export const curtain = (): Picture =>
  drawing(
    [380, 424],
    shape('M-190-212H190V212H-190Z', ['#ff9ac0', '#c83a74']),
    times(9, i => shape(`M${-190 + i * 43}-212h20v424h-20Z`, { across: ['#7a144400', '#7a144477', '#7a144400'] })),
    times(12, i => at([-160 + (i % 4) * 106, -140 + Math.floor(i / 4) * 140, 0.4, i * 17], flower(BLOOMS.yinghua))),
    shape('M176-212H190V212H176Z', GILDING),
  );
