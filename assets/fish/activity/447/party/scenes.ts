/** Where the party's plays take place, from dawn until midnight. */

import { BACKDROP_SIZE, type Picture } from '@game/assets/art';
import {
  around,
  blossom,
  chip,
  darker,
  flame,
  folds,
  gilded,
  GILT,
  JADE,
  piece,
  RED,
  rod,
  WOOD,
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
 * A rectangle of 1386 by 640 around the origin. The hills, floors and ropes below write the same
 * edges, -693, 693 and 320, into their own paths, so a change of size here would leave them too
 * short or too long.
 */
const GROUND = 'M-693-320H693V320H-693Z';
/**
 * Paints the sky over the whole ground first and then the inks in the order given, where later
 * ones cover earlier ones. The scenes therefore list their parts from far to near; a floor moved
 * before the houses would no longer hide their feet.
 */
const scene = (sky: string[], ...inks: Ink[]): Picture => drawing(BACKDROP_SIZE, shape(GROUND, sky), ...inks);

/** Specks that look strewn, and are the same in every baking. */
const strewn = (count: number, top: number, bottom: number, draw: (x: number, y: number, i: number) => Ink): Ink =>
  times(count, i => draw(((i * 397) % 1386) - 693, top + ((i * 211) % (bottom - top)), i));

/**
 * Keeps the stars between -316 and just above the given bottom, which must be greater than -316,
 * since the strewing takes a remainder by that span. Every third star is gold and the smallest,
 * with radius 1; the others are white with 1.7 or 2.4. With a bottom of 0, star 5 falls at x 1985
 * % 1386 - 693 = -94 and y -316 + 1055 % 316 = -209, white, with radius 2.4.
 */
const stars = (count: number, bottom: number): Ink =>
  strewn(count, -316, bottom, (x, y, i) => spots(i % 3 ? '#ffffffaa' : '#ffe9a0', [x, y, 1 + (i % 3) * 0.7]));

/**
 * The halo is painted first so that the disc covers its bright middle and leaves a soft ring,
 * which fades to nothing at 1.9 times r: with r at 74 it ends near 141. The two darker spots are
 * placed and sized as fractions of r as well, and their farthest points lie about 0.56 r from the
 * centre, so they stay on the disc at any size.
 */
const moon = (x: number, y: number, r: number): Ink =>
  shape(oval(x, y, r * 1.9), { radial: ['#fff6c888', '#fff6c800'] }) +
  spots(['#fffdf0', '#ffe9a8'], [x, y, r]) +
  spots('#f0d08a66', [x - r * 0.3, y - r * 0.2, r * 0.2], [x + r * 0.3, y + r * 0.3, r * 0.14]);

/**
 * A cloud with a flat foot at y 16, about 180 wide before scaling. The scale also thickens its
 * swirls, because they are drawn inside the same placement. The caller's colour carries its own
 * alpha, from a faint "22" at dusk to a dense "bb" at dawn, while the swirls keep a fixed white,
 * so on the faint clouds they stand out more than the body.
 */
const curl = (x: number, y: number, scale: number, colour: string): Ink =>
  at(
    [x, y, scale],
    shape('M-90 16Q-96-10-64-10Q-56-40-24-34Q-4-60 26-38Q60-42 60-12Q92-12 88 16Z', colour) +
      line('M-50 4Q-34-14-24 2M10-6Q26-24 36-4', '#ffffff66', 4),
  );

/** An upturned roof that rests on the origin. */
const roof = (width: number, tile: string): Ink =>
  piece(
    `M${-width * 0.62} 0Q${-width * 0.44}-8 ${-width * 0.3}-${width * 0.26}H${width * 0.3}Q${width * 0.44}-8 ${width * 0.62} 0` +
      `Q${width * 0.6} 14 ${width * 0.5} 12H${-width * 0.5}Q${-width * 0.6} 14 ${-width * 0.62} 0Z`,
    tile,
    folds(
      times(9, i => `M${(i - 4) * width * 0.07}-${width * 0.26}L${(i - 4) * width * 0.12} 12`),
      tile,
      4,
    ),
  ) + rod(`M${-width * 0.3}-${width * 0.26}H${width * 0.3}`, GILT, 9);

/**
 * The given point is the middle of the eaves: the roof rises from it by 0.26 of the width, and the
 * wall hangs 120 below it whatever the width. In the square the wall ends at 20 + 120 = 140 and
 * the floor, drawn later, begins at 130, so the foot is hidden. Windows scale sideways alone; for
 * a width of 220 they start at -82, -38, 6 and 50, within walls that reach 92.4 to either side.
 * The roof is last, to cover the top of the wall.
 */
const house = (x: number, y: number, width: number, tile: string, wall: string): Ink =>
  at(
    [x, y],
    piece(`M${-width * 0.42} 0V120H${width * 0.42}V0Z`, wall),
    times(4, i =>
      shape(`M${(i - 2) * width * 0.2 + 6} 26h${width * 0.13}v44h${-width * 0.13}Z`, ['#fff0a0', '#ffae4a'], WOOD),
    ),
    roof(width, tile),
  );

/** Hangs from its top. */
const crackers = (x: number, y: number, count: number): Ink =>
  at(
    [x, y],
    rod(`M0 0V${count * 26}`, GILT, 3),
    times(count, i =>
      at(
        [0, 18 + i * 26],
        at([-14, 0, 1, 30], chip('M-6-13H6V13H-6Z', RED)),
        at([14, 0, 1, -30], chip('M-6-13H6V13H-6Z', RED)),
      ),
    ),
    flame(0, count * 26 + 16, 0.9),
  );

/**
 * The given point is the middle of the body, and the hanger starts 60 above it, times the scale.
 * In the hall a lantern at -270 has its hanger begin at -330, beyond the upper edge at -320, so it
 * seems to hang from something out of view; lower it by more than 10 and the loose end shows. The
 * glow, of radius 58, goes before the body, so it shows as a ring around it.
 */
const paperLantern = (x: number, y: number, scale: number, colour = RED): Ink =>
  at(
    [x, y, scale],
    rod('M0-60V-30', GILT, 3),
    shape(oval(0, 0, 58), { radial: ['#ffd84a66', '#ffd84a00'] }),
    piece(oval(0, 0, 36, 30), colour, folds('M-14-30Q-24 0-14 30M14-30Q24 0 14 30', colour, 4)),
    gilded('M-14-36H14V-28H-14ZM-14 28H14V36H-14Z'),
    rod('M0 36V58', RED, 4),
  );

/**
 * The sag is that of the curve's control point, and the rope itself drops by half as much: a y of
 * -250 with a sag of 60 puts its lowest point at -220. What hangs on it is painted over the rope
 * and is not moved, so a caller must place it at the rope's height there, y + sag / 2 * (1 - (x /
 * 693)²). With nothing hung, the join adds an empty string.
 */
const rope = (y: number, sag: number, ...hung: Ink[]): Ink =>
  line(`M-693 ${y}Q0 ${y + sag} 693 ${y}`, '#7a3a1c', 5) + hung.join('');

/** The palace square at dawn. */
export const square = (): Picture =>
  scene(
    ['#ff9a4a', '#ffc46a 0.4', '#ffe2a0 0.62', '#ffe2a0'],
    shape(oval(0, -20, 300), { radial: ['#fffbe0', '#fff0a088 0.5', '#fff0a000'] }),
    around(16, shape('M-18-260L0-720L18-260Z', '#ffffff33')),
    curl(-400, -180, 1.3, '#ffffffbb') + curl(420, -210, 1.1, '#ffffffbb') + curl(180, -270, 0.7, '#ffffff88'),
    shape('M-693 60Q-420-60-200 50T260 30T693 40V320H-693Z', ['#f08a6a', '#e8704a']),
    bothSides(house(520, 20, 420, '#2f9a8a', '#e0483a')),
    shape('M-693 130H693V320H-693Z', ['#ffe6c0', '#e8a87a']),
    times(15, i => line(`M${(i - 7) * 60} 130L${(i - 7) * 130} 320`, '#a8583a55', 3)),
    line('M-693 176H693M-693 240H693', '#a8583a55', 3),
    shape(oval(0, 214, 260, 62), ['#ff8a6a', '#d83a3a'], '#8a1c24', 4) + shape(oval(0, 206, 220, 46), 'none', GILT, 5),
    bothSides(crackers(640, -320, 13), crackers(580, -320, 8)),
    strewn(34, -300, 300, (x, y, i) =>
      at([x, y, 1, i * 47], shape('M-7-3H7V3H-7Z', ['#ff4a5a', '#ffd23a', '#ffffff'][i % 3])),
    ),
  );

/** A street at dusk, under the full moon. */
export const street = (): Picture =>
  scene(
    ['#1c1450', '#5a2c8a 0.45', '#c8507a 0.8', '#ff8a6a'],
    stars(70, 0),
    moon(330, -170, 74),
    curl(-300, -150, 1, '#ffffff22') + curl(470, -90, 0.9, '#ffffff22'),
    shape('M-693 60L-560 10L-420 70L-260 0L-90 70L90 20L260 80L420 10L580 70L693 30V320H-693Z', '#3c1c5e'),
    times(6, i => house(-600 + i * 240, 60 + (i % 2) * 26, 220, ['#4a3a9a', '#7a2c6a'][i % 2], '#6a2a4a')),
    shape('M-693 190H693V320H-693Z', ['#8a4a6a', '#4a1c4a']),
    times(24, i => shape(oval(-680 + i * 60, 216 + (i % 3) * 34, 34, 10), '#ffffff14')),
    strewn(20, -120, 180, (x, y) => spots('#ffd84a88', [x, y, 3])),
    rope(-250, 60),
  );

/** The hall of blessings, panelled in jade. */
export const hall = (): Picture =>
  scene(
    ['#0f6a5c', '#1f9a80 0.5', '#0c5a50'],
    times(12, i => line(`M${-693 + i * 126}-320V320`, '#0a4a4466', 6)),
    times(6, i =>
      at(
        [-580 + i * 232, -110],
        shape(oval(0, 0, 84), '#ffffff10', '#ffd23a55', 4),
        at([0, 0], around(8, line('M0-30V-80', '#ffd23a44', 4))),
      ),
    ),
    shape('M-693 190H693V320H-693Z', ['#a8503a', '#6a2424']),
    rod('M-693 190H693', GILT, 8),
    bothSides(
      piece('M600-320H668V320H600Z', RED, line('M600-250H668M600 250H668', '#ffd23a', 10)),
      at(
        [540, 250, 1.2],
        piece('M-34-20H34L24 40H-24Z', '#3a78d8', line('M-30 0H30', '#ffffffaa', 4)),
        times(7, i =>
          at([(i - 3) * 13, -46 - (i % 2) * 22], rod('M0 0V30', '#3a8a4a', 4), blossom(0, 0, 14, '#ff8ab8')),
        ),
      ),
    ),
    paperLantern(-300, -270, 1) + paperLantern(300, -270, 1) + paperLantern(0, -290, 0.8, GILT),
  );

/** The lake of lamps, with the hills asleep behind it. */
export const lake = (): Picture =>
  scene(
    ['#0a1c58', '#1c4a9a 0.3', '#2a8ab8 0.44', '#0c3a78'],
    stars(60, -90),
    moon(190, -230, 46),
    shape('M-693-60Q-480-170-300-70T60-90T400-70T693-110V0H-693Z', '#123a72'),
    house(520, -150, 150, '#2a6aa8', '#e8a86a'),
    shape('M-693-44H693V320H-693Z', ['#2f9ac8', '#14589a 0.4', '#0a2c66']),
    strewn(60, -20, 310, (x, y, i) => line(`M${x} ${y}q${20 + (i % 4) * 8}-6 ${44 + (i % 4) * 14} 0`, '#ffffff33', 3)),
    strewn(16, 10, 300, (x, y, i) =>
      at(
        [x, y, 0.5 + (i % 3) * 0.2],
        shape(oval(0, 8, 40, 12), '#3ab87a', '#0f5a48') + (i % 2 ? blossom(0, 0, 20, '#ff9ac4') : ''),
      ),
    ),
    strewn(9, -36, 0, x => shape(oval(x, -34, 9, 5), '#ffd84a') + shape(oval(x, -24, 16, 5), '#ffd84a55')),
  );

/**
 * Drawn at a radius of 100 and scaled by r / 100, so strokes grow with the size: at r 150 a ray of
 * 4 becomes 6. The glow comes first and fades to the same colour with no opacity, which avoids a
 * grey rim. Its alpha is appended as text, so the colour must be a six-digit hex one. The sparks
 * end at 98, just inside the glow.
 */
const burst = (x: number, y: number, r: number, colour: string): Ink =>
  at(
    [x, y, r / 100],
    shape(oval(0, 0, 100), { radial: [`${colour}66`, `${colour}00`] }),
    around(18, line('M0-26Q4-60 0-92', colour, 4) + spots('#ffffff', [0, -94, 4])),
    around(12, line('M0-14V-46', '#fff2a0', 3)),
    glints([0, 0, 18]),
  );

/** The harbour at midnight. */
export const harbour = (): Picture =>
  scene(
    ['#12082e', '#3a1258 0.5', '#8a2458 0.82', '#c8405a'],
    stars(70, 100),
    burst(-470, -170, 130, '#ff5a8a') + burst(60, -230, 110, '#5ad0ff') + burst(480, -160, 150, '#ffc23a'),
    burst(-190, -90, 70, '#a07aff') + burst(270, -60, 80, '#6aff9a') + burst(-640, 20, 80, '#ffd84a'),
    shape('M-693 220L-600 190L-470 236L-330 196L-160 240L40 200L220 240L400 190L560 236L693 200V320H-693Z', '#240c40'),
    bothSides(house(610, 210, 200, darker(JADE, 0.6), '#4a1c4a')),
    shape('M-693 262H693V320H-693Z', ['#5a1c5a', '#1c0a34']),
    times(18, i =>
      line(`M${-660 + i * 78} ${276 + (i % 3) * 12}h40`, ['#ff5a8a88', '#ffc23a88', '#5ad0ff88'][i % 3], 4),
    ),
  );
