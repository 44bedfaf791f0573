/** The road to the capital: hills at sunset, walled cities, and the carts with their horse. */

import { BACKDROP_SIZE, clip, type Picture, rect } from '@game/assets/art';
import {
  around,
  ball,
  chip,
  darker,
  dashed,
  edgeOf,
  fluffy,
  folds,
  gilded,
  GILT,
  JADE,
  paler,
  piece,
  RED,
  rod,
  SNOW,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { steed, sword } from '@game/assets/fish/fish/drawings/figures/wardrobe';
import {
  at,
  bothSides,
  drawing,
  gem,
  type Ink,
  line,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Each tier is 50 tall but starts only 22 above the last and is 9 narrower on either side, so the
 * half widths run 38, 29, 20 and the tips -62, -84, -106. Later tiers overlap the earlier ones,
 * and the lowest hides the top of the trunk.
 */
const pine = (x: number, y: number, scale: number, colour: string): Ink =>
  at(
    [x, y, scale],
    rod('M0 0V-20', '#5a3a2a', 7),
    times(3, tier =>
      piece(`M${tier * 9 - 38} ${-12 - tier * 22}L0 ${-62 - tier * 22}L${38 - tier * 9} ${-12 - tier * 22}Z`, colour),
    ),
  );

/**
 * The colours are partly transparent, more so towards the bottom, so the sky shows through the
 * underside.
 */
const cloud = (x: number, y: number, scale: number): Ink =>
  at([x, y, scale], shape('M-70 12Q-84-8-52-10Q-40-34-10-22Q14-42 32-16Q66-20 66 12Z', ['#fffbe8ee', '#ffd8a855']));

/** A range of peaks that fades into the haze at its foot, lit from the right. */
const peaks = (y: number, colour: string, haze: string, ...tops: [x: number, height: number][]): Ink =>
  tops
    .map(([x, height]) =>
      at(
        [x, y],
        shape(
          `M${-height * 1.5} 0Q${-height * 0.5}${-height * 0.5} 0${-height}Q${height * 0.5}${-height * 0.5} ${height * 1.5} 0Z`,
          [colour, haze],
        ),
        shape(
          `M0${-height}Q${height * 0.5}${-height * 0.5} ${height * 1.5} 0Q${height * 0.3}${-height * 0.3} 0${-height}Z`,
          ['#ffe8b8aa', '#ffe8b800'],
        ),
      ),
    )
    .join('');

/**
 * The outline must be an open path from x = -693 to x = 693, the edges of the backdrop. The fill
 * is closed from there down to y = 320, and an outline that ends short would get a slanted side.
 * The crest strokes the open outline alone, so no line runs down the sides or along the bottom.
 */
const hill = (outline: string, colours: string[], crest: string): Ink =>
  shape(`${outline}V320H-693Z`, colours) + line(outline, crest, 4);

/**
 * The blossom is painted after the trunk and centred at -62, above the fork, so it hides the ends
 * of the branches.
 */
const blossomTree = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    rod('M0 0Q-6-26 4-50M0-26L-20-46M2-34L22-50', '#6a3a2a', 7),
    at(
      [0, -62],
      piece(fluffy(9, 46, 32), '#ff9ab8'),
      spots('#ffe0ea', [-22, -8, 6], [4, -16, 7], [22, 2, 5], [-6, 10, 5]),
    ),
  );

/** Its lower half lies in the shade, behind the packs. */
export const country = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#e8684a', '#ffa85a 0.2', '#ffe0a0 0.42', '#7a4a3a']),
    shape(oval(360, -170, 300), { radial: ['#fff6c8', '#fff0b088 0.3', '#fff6c800'] }) +
      spots('#fffbe0', [360, -170, 52]),
    cloud(-430, -240, 1.5) + cloud(-250, -160, 0.9) + cloud(190, -246, 1.1) + cloud(560, -236, 1.4),
    peaks(-70, '#c86a8a', '#ffc89a', [-560, 150], [-330, 110], [-120, 160], [110, 120], [300, 90], [520, 140]),
    peaks(-40, '#8a5a9a', '#f0a890', [-650, 120], [-440, 130], [-220, 90], [200, 110], [420, 90], [640, 150]),
    hill('M-693-70Q-480-150-260-80T180-84T693-104', ['#b8d860', '#4a9a4a 0.5'], '#f0f0a0'),
    // The river comes down from the hills.
    shape('M-20-88Q40-60-30-40T40 40H-130Q-60-10-110-36T-44-88Z', ['#e8fbff', '#5ac0e8']) +
      line('M-60-30q18-8 34 0M-70-2q20-8 40 0', '#ffffffcc', 3),
    hill('M-693-18Q-560-70-330-24T-90 10Q-30 24 60 4T330-22T693-30', ['#8ad04a', '#2f8a3e 0.35', '#1c4a2a'], '#e0f59a'),
    times(7, i => line(`M${-640 + i * 190} ${-4 + (i % 2) * 10}q36-12 70 0`, '#e8ffa055', 5)),
    hill('M-693 22Q-300 52 60 20T693 32', ['#a8602e', '#5a2c18 0.2', '#3a1c12'], '#ffd08a'),
    pine(-640, -10, 1.3, '#2f8a4a') + pine(-566, 0, 0.9, '#3a9a50') + blossomTree(-526, 14, 0.8),
    pine(640, -20, 1.3, '#2f8a4a') + pine(572, -6, 0.9, '#3a9a50') + blossomTree(536, 12, 0.7),
  );

/**
 * The walls are painted first and run up to -46, a little past the eaves at -44, so the roof
 * covers the joint. The foot at -20 likewise dips below the top of the city wall at -22, which
 * leaves no gap between them.
 */
const tower = (roof: string): Ink =>
  piece('M-22-20H22V-46H-22Z', '#fff0d0', shape('M-7-20V-38Q0-44 7-38V-20Z', '#7a3a2a')) +
  piece('M-42-44Q-26-48-20-66H20Q26-48 42-44Q30-38 20-40H-20Q-30-38-42-44Z', roof, line('M-24-56H24', GILT, 3));

/** The last one is the capital. */
export const city = (isCapital: boolean): Picture => {
  // Only the colours and the ornament on top tell a capital from other cities; the outlines are
  // shared, so both kinds fit the same spot on the road.
  const [wall, wing, roof] = isCapital ? ['#e8705a', '#f2c890', '#f0a81c'] : ['#f0d8ac', '#dcc4a0', '#d8402e'];
  // Order matters: the wing is drawn once and mirrored, then the main wall goes over it. A wing
  // spans 24 to 56 and the wall reaches 34, so the inner 10 of each wing is hidden and the three
  // parts join. The shift of 17 down makes room for the tower: the gem's tip at -75 lands at 17 -
  // 72 = -55, inside the half height of 58.
  return drawing(
    [128, 116],
    at(
      [0, 17, 0.96],
      shape(oval(0, 38, 60, 11), '#1c3a1c66'),
      bothSides(
        at(
          [40, 16],
          piece('M-16 20V-16H16V20Z', wing, folds('M-16 2H16', wing)),
          piece('M-24-14Q-14-18-10-32H10Q14-18 24-14Z', roof, line('M-11-31H11', GILT, 3)),
          shape('M-4 6V-4Q0-9 4-4V6Z', '#ffe680', edgeOf(wing), 1.6),
        ),
      ),
      piece(
        'M-34 38V-22H34V38Z',
        wall,
        folds('M-34-4H34M-34 14H34M-12-22V-4M14-4V14', wall),
        shape('M-13 38V14Q0-2 13 14V38Z', '#5a3020', GILT, 3),
      ),
      tower(roof),
      isCapital ? gem(0, -68, 7, RED) : ball(0, -68, 5, GILT),
    ),
  );
};

/** A stretch of road, 200 long: gold where a cart has been, and sand ahead. */
export const leg = (isTravelled: boolean): Picture => {
  // Both kinds share one geometry and differ in these three colours alone, so a stretch can change
  // from one to the other without moving.
  const [edge, road, stones] = isTravelled ? ['#a84a08', '#ffc21a', '#fffbe0'] : ['#8a5220', '#f0cf94', '#b87a3a'];
  // The road, 17 wide, is laid over an edge stroke of 24, which leaves a rim of 3.5 on either
  // side. Swapping the two lines would bury the road.
  return drawing(
    [212, 30],
    at(
      [0, 0, 0.95],
      line('M-98 0H98', edge, 24),
      line('M-98 0H98', road, 17),
      line('M-98-5H98', '#ffffff77', 3),
      dashed('10 12', line('M-94 2H94', stones, 4)),
    ),
  );
};

/**
 * The knob is drawn last, over the end of the pole and the corner of the cloth.
 */
export const flag = (colour: string): Picture =>
  drawing([34, 46], rod('M-10 20V-18', WOOD, 3.4), piece('M-10-20L16-12L-10-2Z', colour), ball(-10, -20, 3, GILT));

/**
 * Centred on x = -66, the middle of the cart's bed, which spans -122 to -10. The two roofed loads
 * shift it down by 22 and 24, so that it hangs below the eaves instead of covering the roof.
 */
const crest = (sign: string, colour: string): Ink =>
  piece(oval(-66, -26, 19), '#fff6d8', line(oval(-66, -26, 15), GILT, 2)) + written(sign, -66, -26, 26, colour);

/**
 * The posts stand 46 to either side of the load's middle at -66. They are painted before the
 * eaves, which hide their upper ends.
 */
const posts = rod('M-112 4V-34M-20 4V-34', GILT, 7);
/**
 * Hung 56 to either side of the same middle, further out than the posts, so they dangle clear
 * beneath the tips of the eaves.
 */
const lanterns = (colour: string): Ink =>
  [-122, -10]
    .map(x => at([x, -14], line('M0-12V0', GILT, 2), ball(0, 4, 8, colour), line('M0 12V20', GILT, 3)))
    .join('');
/**
 * Shared by the two richest loads, one painting it in the grade's colour and the other gilding it.
 * The seams that each draws on it are fitted to this outline, so change them together.
 */
const eaves = 'M-134-28Q-108-32-98-58H-34Q-24-32 2-28Q-12-16-26-20H-106Q-120-16-134-28Z';
/**
 * Five in a zigzag, at x = -102, -84, -66, -48, -30, with every second one raised by 6. Being 26
 * wide and 18 apart, they overlap into a heap.
 */
const ingots = times(5, i => at([-102 + i * 18, i % 2 ? -8 : -2], chip('M-13-5Q0 3 13-5L9 8H-9Z', GILT)));

/** What each grade carries, the dearer the richer. */
const LOADS: ((colour: string) => Ink)[] = [
  colour =>
    piece(
      'M-118 6C-130-34-100-56-66-58C-32-56-2-34-14 6Z',
      colour,
      folds('M-96 2Q-100-30-72-54M-36 2Q-32-30-60-54', colour, 3),
      spots('#fff3a0', [-102, -18, 3], [-30, -20, 3], [-88, -42, 2.4], [-42, -44, 2.4]),
    ) +
    piece('M-66-56L-92-76Q-66-84-66-62Q-66-84-40-76Z', colour) +
    crest('?', colour),
  colour =>
    piece('M-124 2C-124-66-8-66-8 2Z', colour, folds('M-100 0Q-96-40-88-46M-66 0V-54M-32 0Q-36-40-44-46', colour, 3)) +
    line('M-124 2H-8', GILT, 7) +
    crest('镖', colour),
  colour =>
    piece('M-104 4V-28H-28V4Z', '#a8502a', line('M-104-12H-28M-88 4V-28M-44 4V-28', GILT, 4)) +
    posts +
    piece(eaves, colour, folds('M-84-56L-92-24M-66-58V-22M-48-56L-40-24', colour, 3)) +
    line('M-100-59H-32', GILT, 6) +
    ball(-66, -66, 7, GILT) +
    at([0, 22], crest('镖', colour)),
  colour =>
    shape(oval(-66, -16, 62, 40), { radial: ['#fff3a0ee', '#fff3a000'] }) +
    ingots +
    posts +
    gilded(eaves, line('M-84-56L-92-24M-66-58V-22M-48-56L-40-24', '#a85a0866', 3)) +
    piece('M-106-56Q-90-60-84-78H-48Q-42-60-26-56Q-36-48-46-50H-86Q-96-48-106-56Z', colour) +
    gem(-66, -84, 8, '#3adcff') +
    lanterns(colour) +
    at([0, 24], crest('镖', colour)),
];

/** Without its wheel, heading right. */
export const cart = (colour: string, grade: number): Picture => {
  // The pale horse with the golden mane belongs to the top grade, whatever its number: with four
  // loads that is grade 4, and a fifth load would pass it on to grade 5.
  const [coat, mane] = grade === LOADS.length ? ['#fff0dc', '#e8a01c'] : ['#c88a5a', '#5a3020'];
  // The grade must be a whole number from 1 to the number of loads, as 0 or 5 would find no load
  // to call. The horse comes first, then the shaft over its flank, the bed over the end of the
  // shaft, and the load last, so that it sits on the bed.
  return drawing(
    [280, 184],
    at(
      [2, 8],
      at([52, -6, 0.52], steed(coat, mane, colour)),
      rod('M-14 26L58 22', WOOD, 7),
      piece('M-122 34V2H-10V34Z', WOOD, folds('M-122 18H-10M-94 4V34M-38 4V34', WOOD), line('M-122 5H-10', GILT, 5)),
      LOADS[grade - 1](colour),
    ),
  );
};

/**
 * Everything is centred on the picture's middle, so the wheel can turn in place without wobbling.
 * The spokes reach 20, just short of the rim's inner edge at 21, and the hub covers the point
 * where they meet.
 */
export const wheel = (): Picture =>
  drawing(
    [66, 66],
    piece(oval(0, 0, 30), WOOD) + piece(oval(0, 0, 21), '#f0d8a8'),
    around(8, rod('M0 0V-20', WOOD, 4)),
    ball(0, 0, 8, GILT),
  );

/** The wayside behind a cart on its card, in the colour of its grade. */
export const wayside = (colour: string): Picture =>
  clip(
    drawing(
      [246, 156],
      shape('M-123-78H123V78H-123Z', [darker(colour, 0.2), paler(colour, 0.1), paler(colour, 0.75)]),
      shape(oval(20, 10, 130), { radial: ['#ffffffcc', '#ffffff00'] }),
      shape('M-123 33Q-80-21-30 23Q20-31 70 19Q100-11 123 13V78H-123Z', [paler(colour, 0.45), paler(colour, 0.2)]),
      shape('M-123 39Q0 27 123 39V78H-123Z', ['#f0cf94', '#b87a3a']) + line('M-123 40Q0 28 123 40', '#fff3d0', 3),
      shape('M-123 54H123V78H-123Z', darker(colour, 0.62)),
    ),
    rect([246, 156], '#fff', { corner: 16 }),
  );

/** The final award's strongbox, shut or open. */
export const strongbox = (isOpen: boolean): Picture =>
  drawing(
    [92, 84],
    isOpen && piece('M-34-2L-28-34H28L34-2Z', '#8a3a1c', line('M-30-18H30', GILT, 5)),
    isOpen && times(5, i => chip(oval(-22 + i * 11, -6 - (i % 2) * 5, 9, 8), GILT)),
    piece('M-36 0H36L32 32H-32Z', '#a8502a', line('M-20 0L-18 32M20 0L18 32', GILT, 6)),
    !isOpen &&
      piece('M-38 2C-38-30 38-30 38 2Z', '#a8502a', line('M-20 2C-20-26-16-22-14-24M20 2C20-26 16-22 14-24', GILT, 6)),
    gilded('M-9-4H9V12L0 18L-9 12Z') + spots('#5a2b00', [0, 5, 3]),
  );

/**
 * One tilted sword is mirrored into a crossed pair, and the gem goes on afterwards to cover the
 * crossing. The ring at the top has no fill, so it stays an open loop. The tassel ends at 46,
 * within the half height of 48.
 */
export const token = (): Picture =>
  drawing(
    [96, 96],
    piece('M-24-38H24L30-26V34L0 44L-30 34V-26Z', '#b8382a', line('M-20-30H20L24-22V28L0 36L-24 28V-22Z', GILT, 4)),
    bothSides(at([0, 2, 0.3, 38], sword(SNOW))),
    gem(0, 2, 9, JADE),
    shape(oval(0, -38, 7), 'none', GILT, 4),
    at([0, 42], rod('M0 0V4', SNOW, 3)),
  );
