/** The night of the year on which magpies bridge the river of stars. */

import type { Picture, Size } from '@game/assets/art';
import { cheeks, eyes } from '@game/assets/fish/fish/drawings/figures/faces';
import { magpie } from '@game/assets/fish/fish/drawings/figures/fairies';
import {
  ball,
  blossom,
  chip,
  folds,
  gilded,
  GILT,
  piece,
  RED,
  rod,
  spiky,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { cloud } from '@game/assets/fish/fish/drawings/figures/wardrobe';
import {
  at,
  bothSides,
  drawing,
  glints,
  type Ink,
  line,
  moved,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import { front } from '../kit/place';

const PINK = '#ff8ac4';

/**
 * Drawn about its own centre with y growing downward: the tip lies at y 26 and the lobes rise to
 * about -26. Scale multiplies the outline before the shift, so a scale of 1.2 puts the tip 31.2
 * below the given y.
 */
const heart = (x: number, y: number, scale: number, colour = '#ff5a9a'): Ink =>
  at([x, y, scale], piece('M0 26C-40 0-30-28-10-26Q-2-24 0-14Q2-24 10-26C30-28 40 0 0 26Z', colour));

/** The knot that joins two hearts. */
const knot = (): Ink =>
  line('M0-44V-30', RED, 4) +
  bothSides(rod('M0-26C-34-44-46-4-14 2C-44 8-30 34 0 14', RED, 7)) +
  piece('M0-20L18 0L0 20L-18 0Z', '#ff5a6a', line('M-9 0H9M0-9V9', GILT, 3)) +
  ball(0, 24, 5, GILT) +
  bothSides(line('M2 28Q6 38 4 46', '#c8202c', 3)) +
  line('M0 28V47', '#c8202c', 3);

/**
 * The shackle comes first because its ends stop at y -14, just inside the body, whose top edge is
 * at -16. Drawn after the body, the ends would show on top of it.
 */
const charm = (): Ink =>
  line('M-20-14C-20-46 20-46 20-14', GILT, 8) +
  gilded(
    'M-32-16H32Q38 22 0 42Q-38 22-32-16Z',
    folds('M-24-8H24', GILT),
    shape('M0 24C-24 8-16-8-6-6Q-1-5 0 1Q1-5 6-6C16-8 24 8 0 24Z', '#ff5a9a', '#8a1450', 2),
  ) +
  bothSides(ball(32, -14, 4, '#7ad8ff'));

export const token = (): Picture => drawing([96, 96], knot());
export const lock = (): Picture => drawing([90, 96], at([0, 4], charm()), glints([20, -30, 8]));

/** A treasure map, for the chances to hunt. */
export const map = (): Picture =>
  drawing(
    [96, 96],
    piece(
      'M-38-26Q-20-34-4-26T38-28V28Q20 34 4 28T-38 30Z',
      '#ffe0a0',
      line('M-26 16Q-14-2 0 8T20-10', '#a8642c', 3.4),
      line('M16-18l12 12M28-18l-12 12', RED, 4),
    ),
    at([-24, 16], chip(spiky(5, 8, 4), GILT)),
  );

/** Spreads points evenly without a pattern. */
const scattered = (i: number, extent: number, step: number): number => ((i * step) % 1) * extent - extent / 2;

/**
 * Colour repeats every three stars and radius every four, from 0.9 up to 2.55, so a pairing recurs
 * after twelve. The two steps differ so that x and y do not run along one diagonal. Nothing is
 * random: star 1 on a width of 1000 lands at 0.7549 * 1000 - 500 = 254.9 in each drawing.
 */
const stars = ([width, height]: Size, count: number): Ink =>
  times(count, i =>
    spots(['#ffffffdd', '#ffe680cc', '#bfd8ffcc'][i % 3], [
      scattered(i, width, 0.7549),
      scattered(i, height, 0.5698),
      0.9 + (i % 4) * 0.55,
    ]),
  );

/**
 * The origin is the centre of the picture, so the sky starts half a size up and to the left. The
 * star count is fixed at 110, which makes a smaller picture look more densely strewn.
 */
const night = (size: Size): Ink =>
  shape(`M${-size[0] / 2} ${-size[1] / 2}h${size[0]}v${size[1]}h${-size[0]}Z`, ['#1a1250', '#4a2a9a', '#a85ac8']) +
  stars(size, 110);

/** A band of light across the sky. */
const river = (y: number, width: number): Ink =>
  times(5, i =>
    line(`M-740 ${y + 60}C-360 ${y - 70} 320 ${y + 90} 740 ${y - 60}`, '#e8d0ff1c', width * (1 - i * 0.18)),
  );

/**
 * The halo reaches 1.7 radii and fades to full transparency at its rim, so no edge shows against
 * the sky. It is drawn first to lie behind the disc, and the marks scale with r.
 */
const moon = (x: number, y: number, r: number): Ink =>
  shape(oval(x, y, r * 1.7), { radial: ['#fff6d088', '#fff6d000'] }) +
  piece(
    oval(x, y, r),
    '#fff0b8',
    spots('#f0d890', [x - r * 0.3, y - r * 0.2, r * 0.2], [x + r * 0.3, y + r * 0.3, r * 0.14]),
  );

/**
 * Each cloud is raised by 110 of its own units, so the lift grows with its scale: y 300 at scale
 * 2.2 becomes 300 - 242 = 58. The pieces are joined with an empty separator because commas between
 * them would spoil the markup.
 */
const clouds = (...places: [x: number, y: number, scale: number][]): Ink =>
  places.map(([x, y, scale]) => at([x, y - 110 * scale, scale], cloud('#f0dcff'))).join('');

/** Magpies wing to wing along an arch through (±reach, foot) and (0, top). */
function bridge(reach: number, foot: number, top: number): Ink {
  // A parabola whose crown is at x 0. With reach 700, foot 160 and top -30, x 350 gives -30 + 190
  // * 0.25 = 17.5, and either end gives 160.
  const yAt = (x: number) => top + (foot - top) * (x / reach) ** 2;
  // One bird for about 42 units of width, since the span is twice the reach: 700 gives 33 birds
  // and 400 gives 19.
  const count = Math.round(reach / 21);
  // A quadratic curve passes halfway between its control point and the middle of its ends, so the
  // control must lie as far above the crown as the feet lie below it. For foot 160 and top -30
  // that is -220, and the curve then matches yAt exactly.
  const arch = `M${-reach} ${foot}Q0 ${2 * top - foot} ${reach} ${foot}`;
  // The pale band is laid down first, a wide faint stroke under a narrower one, so that the birds
  // cover it. It sits 12 below the arch and the birds 8 below.
  return (
    at([0, 12], line(arch, '#ffe6fa66', 44), line(arch, '#fff8', 22)) +
    times(count, i => {
      // The half step centres each bird in its own share of the span, which keeps the row
      // symmetric and off the very ends. With reach 700 and 33 birds the first stands at about
      // -678.8.
      const x = -reach + (2 * reach * (i + 0.5)) / count;
      // The derivative of yAt, turned into degrees because the rotate transform expects them. It
      // is 0 at the crown and about 28.5 at the right foot of the 700-wide arch, with the opposite
      // sign on the left.
      const slope = (Math.atan((2 * (foot - top) * x) / reach ** 2) * 180) / Math.PI;
      // Transforms apply from right to left: the bird is scaled and mirrored about its own origin,
      // then tilted, then moved. Another order would swing it off the arch. Even birds are
      // mirrored, so neighbours face opposite ways.
      return moved(
        `translate(${x} ${yAt(x) + 8}) rotate(${slope}) scale(${i % 2 ? 0.82 : -0.82} 0.82)`,
        magpie(0, 0, 0),
      );
    })
  );
}

/**
 * The layers run from back to front, so the clouds hide the feet of the bridge and the hearts
 * float over everything. The shift of 60 puts the crown at y 30 and the feet at 220. Each heart
 * hangs 34 lower than the one before it in the list, from -60 to 42.
 */
export const starryRiver = (size: Size): Picture =>
  drawing(
    size,
    night(size),
    river(-20, 260),
    moon(-470, -190, 62),
    at([0, 60], bridge(700, 160, -30)),
    clouds([-620, 300, 2.2], [-420, 330, 1.7], [430, 330, 1.9], [630, 300, 2.3], [0, 345, 1.6]),
    ...[-560, 540, 610, -650].map((x, i) => heart(x, -60 + i * 34, 0.5, PINK)),
  );

/** The end of the bridge, where lovers leave their locks and the magpies rest. */
export const bridgehead = (): Picture =>
  front(
    {
      panels: ['#f4e4ff', '#ead4fc'],
      marks: [heart(0, 14, 0.66), at([0, 14, 0.6], charm())],
      hanging: [piece('M-25-2H25Q20 14 0 14T-25-2Z', '#ff7ab0', line('M-19 5Q0 14 19 5', '#ffe0f0', 3))],
      posts: [piece('M-6 4V-12H6V4Z', '#d8b8f4') + ball(0, -17, 7, GILT)],
      rim: '#c8a0f0',
    },
    [drawing([84, 60], magpie(4, 6, -8)), 27, 36],
    [drawing([84, 60], moved('scale(-1 1)', magpie(4, 6, -8))), 77, 38],
  );

/** The page of the meeting. The walkers' feet follow the arch. */
export const crossing = (size: Size): Picture =>
  drawing(
    size,
    night(size),
    river(20, 210),
    moon(0, -172, 44),
    bridge(400, -18, -127),
    clouds([-330, 72, 0.8], [330, 72, 0.8]),
  );

/**
 * Faces one way only; whoever places it turns it with a negative horizontal scale, as the circling
 * clip does.
 */
export const bird = (): Picture => drawing([84, 60], magpie(4, 6, -8));
/**
 * Used both for the small drifting particles and for the large heart of the meeting, so it has to
 * read well at either size.
 */
export const love = (): Picture => drawing([80, 76], heart(0, 4, 1.2), glints([12, -14, 8]));

/**
 * Shared by the body, the head and the brows, so that they keep one colour.
 */
const PLUMAGE = '#34489c';

/** The magpie who has brought the two together. */
export const matchmaker = (): Picture =>
  drawing(
    [300, 340],
    piece(
      'M18 96C60 120 104 128 132 160C96 172 30 164-14 122Z',
      '#4a8af0',
      folds('M20 108Q70 130 116 158', '#4a8af0', 4),
    ),
    bothSides(rod('M24 138V152M24 152L10 158M24 152L38 158', '#ffa51c', 7)),
    piece(
      'M0-10C56-10 78 40 72 84C66 128 34 146 0 146C-34 146-66 128-72 84C-78 40-56-10 0-10Z',
      PLUMAGE,
      shape(oval(0, 92, 46, 54), '#ffffff'),
    ),
    piece(
      'M-62 24C-108 40-122 92-98 124C-76 112-54 84-48 52Z',
      '#4a8af0',
      folds('M-92 104Q-84 74-62 50', '#4a8af0', 4),
    ),
    piece(
      'M0-128C52-128 78-96 76-58C74-16 40 4 0 4C-40 4-74-16-76-58C-78-96-52-128 0-128Z',
      PLUMAGE,
      shape('M0-72C20-104 70-94 66-54C62-12 30 0 0 0C-30 0-62-12-66-54C-70-94-20-104 0-72Z', '#fff6fb'),
    ),
    at([0, -56], eyes({ eyes: 'lashes', iris: '#8a4ae0', brows: PLUMAGE }, 30), cheeks(50, 18)),
    piece('M-15-42Q0-54 15-42Q8-24 0-18Q-8-24-15-42Z', '#ffb02e'),
    at([0, 8], bothSides(piece('M4 0C18-18 36-16 38 0C36 16 18 18 4 0Z', RED)), ball(0, 0, 8, GILT)),
    bothSides(blossom(54, -112, 15, PINK)),
    line('M86 40Q112-10 106-50', RED, 3),
    piece('M58 26C88 20 106 30 104 50C88 70 62 66 50 54Z', '#4a8af0'),
    heart(106, -78, 1.25),
    glints([116, -92, 8], [-118, -70, 9], [-104, 12, 6]),
  );

/** What the hunt is about. */
export const nest = (): Picture =>
  drawing(
    [300, 210],
    shape(oval(0, 84, 120, 14), '#1a125055'),
    ...[-58, -20, 22, 60].map((x, i) =>
      at([x, -6 - (i % 2) * 14], ball(0, 0, 26, ['#7ad8ff', GILT, PINK, '#9af0b0'][i])),
    ),
    at([0, -44], gilded(spiky(5, 40, 18)), glints([14, -14, 9])),
    piece(
      'M-116 8Q-60 28 0 26T116 8Q112 84 40 90H-40Q-112 84-116 8Z',
      '#a8703a',
      folds('M-110 30Q0 60 110 30M-100 54Q0 84 100 54M-60 20L-20 88M60 20L20 88M0 26V90', '#a8703a', 4),
    ),
    magpie(-104, -34, -14),
    moved('scale(-1 1)', magpie(-108, -30, -14)),
  );
