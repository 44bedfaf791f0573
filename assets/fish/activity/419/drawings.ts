/** A fair on the rabbits' meadow: burrows in green hills, striped tents, an archer and a stall for ring toss. */

import { alpha, canvas, clip, mix, type Picture, rect, type Size } from '@game/assets/art';
import { muzzle, paw } from '@game/assets/fish/fish/drawings/figures/beasts';
import {
  around,
  ball,
  chip,
  darker,
  type Figure,
  fluffy,
  folds,
  gilded,
  GILT,
  inks,
  piece,
  RED,
  rod,
  SNOW,
  STEEL,
  WOOD,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  glints,
  GOLD,
  type Ink,
  limb,
  line,
  moved,
  oval,
  shape,
  solid,
  spots,
  times,
  within,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Names and colours are matched by position, so a new colour has to go in at the same place in
 * both lists.
 */
const [CARROT, LEAF, GRASS, PINK, CREAM, SKY] = ['#ff8a2a', '#5cc83c', '#7ed04a', '#ffa8c0', '#fff6dc', '#4ab0e8'];

/**
 * The ear is turned about the origin, which lies 26 below its foot, and a positive tilt leans it
 * to the right. The archer draws its ears before the oval of the head, so that the head covers
 * their feet.
 */
const ear = (tilt: number): Ink =>
  moved(
    `rotate(${tilt})`,
    piece('M-15-26C-32-68-18-116 0-116C18-116 32-68 15-26Z', SNOW, shape(oval(0, -72, 9, 32), PINK)),
  );

/** It falls over to the right. */
const foldedEar = (): Ink =>
  piece('M-14-26C-26-58-16-96 8-98L24-78C16-60 18-44 14-26Z', SNOW) +
  piece('M2-98C34-104 66-72 58-34C52-24 40-28 36-38C32-58 20-76 8-80Z', SNOW, shape(oval(42, -58, 7, 18), PINK));

/**
 * The leaf grows up from its foot at the origin to 44 above it. The scale is applied before the
 * tuft is put at `x`, `y`, so the foot stays on that point at any size: a scale of 0.5 makes a
 * leaf 22 high.
 */
const tuft = (x: number, y: number, scale: number): Ink =>
  at([x, y], moved(`scale(${scale})`, around(3, chip('M0 0C-13-16-10-36 0-44C10-36 13-16 0 0Z', LEAF), 80)));

/** In a carrot-coloured tunic, with bow and quiver. */
export const archer = (): Figure => ({
  back: inks(
    at([-66, 26, 1, -28], rod('M-8-52V-10M8-56V-10M0-66V-10', WOOD, 4), [-8, 0, 8].map(x => feathers(x, -58)).join('')),
    at([-62, 44, 1, -28], piece('M-19-34H19L14 40Q0 48-14 40Z', WOOD, line('M-18-20H18M-15 26H15', GILT, 6))),
    at([-52, 96], piece(fluffy(9, 20), SNOW)),
  ),
  body: inks(
    bothSides(piece(oval(28, 134, 27, 14), SNOW, folds('M24 144v-10M38 144v-10', SNOW))),
    piece(
      'M-34 4H34C62 50 66 92 58 116Q0 136-58 116C-66 92-62 50-34 4Z',
      CARROT,
      line('M-62 104Q0 126 62 104', CREAM, 9),
      line('M-52 72Q0 86 52 72', LEAF, 13),
      folds('M-16 90L-20 116M16 90L20 116M0 8V66', CARROT),
    ),
    gilded(oval(0, 80, 10, 9)),
    rod('M-36 26Q-62 44-46 66', CARROT, 20),
    paw(-42, 68, 11, SNOW),
  ),
  head: inks(
    piece('M-40 4Q0 30 40 4L46 18Q0 46-46 18Z', LEAF),
    at(
      [0, -42],
      at([-22, -10], ear(-14)),
      at([20, -14], foldedEar()),
      piece(oval(0, 0, 60, 50), SNOW),
      at([3, 4], muzzle({ iris: '#d8484a', brows: '#a898b8', mouth: 'buck' }, '#ff7a9a', 24)),
      piece('M-57-14Q0-46 57-14L54-28Q0-62-54-28Z', LEAF, line('M-54-20Q0-52 54-20', GILT, 3)),
      tuft(0, -42, 0.62),
    ),
  ),
  arm: inks(
    line('M92-88L92 128', CREAM, 2.6),
    limb('M92-88Q106-76 118-40Q136 18 118 80Q106 116 92 128', GILT, GOLD.edge, 9),
    rod('M119-8Q124 20 119 48', RED, 12),
    rod('M34 26Q74 46 112 22', CARROT, 20),
    paw(117, 20, 12, SNOW),
  ),
});

/**
 * `archer` above uses this constant, which works because its body runs when it is called, not when
 * the module loads. A call of `archer()` placed above this line at the top level would throw.
 */
const feathers = (x: number, y: number): Ink => at([x, y], chip('M0-12L8-4V12L0 5L-8 12V-4Z', RED));

/** It points up, and its middle is that of the picture. */
export const arrow = (): Picture =>
  drawing(
    [44, 176],
    at(
      [0, 0, 0.94],
      rod('M0-60V80', WOOD, 7),
      piece('M0-86L16-52L0-60L-16-52Z', STEEL),
      bothSides(piece('M2 46L18 58V84L2 74Z', RED)),
    ),
  );

/** Its ends lie 125 to the sides and 84 below its middle, where the hand holds it. */
export const bow = (): Picture =>
  drawing(
    [290, 210],
    limb('M-125 84Q-122 58-96 40Q-58 4 0 0Q58 4 96 40Q122 58 125 84', GILT, GOLD.edge, 13),
    line('M-112 56Q-58 4 0-3Q58 4 112 56', '#fff6b8', 3),
    rod('M-26 1Q0-2 26 1', RED, 19),
    bothSides(ball(125, 84, 9, RED), tuft(74, 19, 0.5)),
  );

/**
 * The lighter line, 3 wide, lies on a brown one 6 wide, which leaves a brown edge of 1.5 along
 * both sides. The canvas has the size that the bow page gives its two string sprites, so a change
 * here belongs there too.
 */
export const bowString = (): Picture =>
  drawing([136, 8], line('M-66 0H66', '#8a5a2c', 6), line('M-66 0H66', '#fffaf0', 3));

/** Its rings end where the next one is hit: the tenth within 12, the fifth at 88. */
export const target = (): Picture =>
  drawing(
    [200, 236],
    limb('M-50 40L-74 112M50 40L74 112', WOOD, darker(WOOD, 0.6), 10),
    solid(oval(0, -14, 92), [CREAM, '#e8c888'], darker(WOOD, 0.5)),
    (
      [
        [88, SNOW],
        [72, '#3a4468'],
        [60, SKY],
        [45, RED],
        [28, GILT],
        [12, '#fff6a8'],
      ] as const
    )
      .map(([r, colour]) => shape(oval(0, -14, r), colour, alpha('#2a2040', 0.45), 1.6))
      .join(''),
    shape(oval(-34, -56, 30, 14), '#ffffff44'),
  );

/**
 * The dashes fit the radius. A circle of 86 is about 540.4 round, and one golden dash with its gap
 * takes 34 + 33.5 = 67.5, so eight pairs fill 540 and the pattern closes without a visible seam.
 * Another radius needs other dashes. The widest line reaches 86 + 10.5 = 96.5 from the middle,
 * just inside the half canvas of 98.
 */
export const hoop = (): Picture =>
  drawing(
    [196, 196],
    line(oval(0, 0, 86), darker(RED, 0.6), 21),
    line(oval(0, 0, 86), RED, 16),
    `<g stroke-dasharray="34 33.5">${line(oval(0, 0, 86), GILT, 16)}</g>`,
    line(oval(-2, -3, 87), '#ffffff77', 4),
  );

/** A rabbit's face on a golden coin. */
export const token = (): Picture =>
  drawing(
    [100, 100],
    gilded(oval(0, 0, 46), line(oval(0, 0, 38), '#e08a0a', 2.6)),
    at(
      [0, 11, 0.42],
      at([-18, -14], ear(-12)),
      at([18, -14], ear(12)),
      piece(oval(0, 0, 50, 42), SNOW),
      spots('#5a2a3a', [-18, -4, 7], [18, -4, 7]),
      chip('M-8 10H8Q6 19 0 20Q-6 19-8 10Z', '#ff7a9a'),
    ),
    glints([30, -30, 9]),
  );

/**
 * The leaves come before the root, so that the root hides where they start: their foot is at -22,
 * while the carrot's top edge rises to about -27 in the middle.
 */
export const points = (): Picture =>
  drawing(
    [100, 100],
    at(
      [-3, -1, 0.96],
      at(
        [4, 8, 1.05, 32],
        tuft(0, -22, 0.8),
        piece('M-20-20Q0-34 20-20Q18 16 0 46Q-18 16-20-20Z', CARROT, folds('M-20-6h14M18 4h-13M-14 16h10', CARROT, 3)),
      ),
      glints([30, 28, 10]),
    ),
  );

/**
 * The origin lies inside the cloud, a little above its flat foot at 18. The white is slightly
 * see-through, so the sky behind tints it.
 */
const cloud = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    shape(
      'M-90 18C-120 16-112-16-84-12C-84-40-42-44-32-24C-18-56 38-54 44-20C68-36 98-18 88 4C118 0 114 20 92 18Z',
      '#ffffffdd',
    ),
  );

/** Its round door stands on the origin. */
const burrow = (): Ink =>
  shape('M-34 0V-30A34 34 0 0 1 34-30V0Z', WOOD, darker(WOOD, 0.6), 4) +
  shape('M-25 0V-28A25 25 0 0 1 25-28V0Z', ['#8a4a24', '#5a2c18']) +
  spots(GILT, [14, -22, 4]);

/**
 * The origin is the middle of the tent's foot, so callers place it by the ground it stands on. The
 * roof ends 150 above that and the pole 178, before any scaling by the caller.
 */
const tent = (colour: string): Ink => {
  const roof = 'M0-150Q30-96 96-74L84-54H-84L-96-74Q-30-96 0-150Z';
  // The wall starts at -58, 4 above the roof's lower edge at -54. The roof is painted later and
  // hides the joint.
  const wall = 'M-78-58H78V0H-78Z';
  // Four bands that are 8 wide at the top and 22 at the bottom, so they spread like the cloth. For
  // `i` = 2 the band runs from -4 to 4 at the top and from 10 to 32 at the bottom. The roof asks
  // for them down to -50, past its own edge at -54, so that no bare strip is left there.
  const stripes = (top: number, bottom: number) =>
    times(4, i => shape(`M${-8 + (i - 1.5) * 8}${top}L${-78 + i * 44} ${bottom}h22L${(i - 1.5) * 8}${top}Z`, CREAM));
  // Painted from back to front: pole and flag, wall, door, roof, then the scalloped edge. The six
  // scallops are 28 wide and start at -84, so they end at 84 and match the lower edge of the roof;
  // a wider roof needs more of them.
  return (
    rod('M0-150V-178', WOOD, 4) +
    chip('M2-178L34-168L2-158Z', GILT) +
    shape(wall, mix(colour, '#fff', 0.55), darker(colour, 0.5), 3) +
    shape('M-26 0Q-22-44 0-54Q22-44 26 0Z', darker(colour, 0.55)) +
    piece(roof, colour, stripes(-150, -50)) +
    times(6, i => chip(`M${-84 + i * 28}-56h28q-2 20-14 20t-14-20Z`, i % 2 ? CREAM : colour))
  );
};

/**
 * `x` and `y` are the left end of the rope, and the right end hangs at the same height, `width`
 * further on.
 */
const bunting = (x: number, y: number, width: number, count: number): Ink => {
  const colours = [RED, GILT, SKY, PINK, CARROT];
  // The height of the rope at `t`, so that the flags hang on it. The rope is a quadratic curve
  // whose control point lies 75 below its ends, which gives 2 · 75 · t · (1 - t). In the middle
  // that is 37.5 below the ends. The control point is also halfway across, so the horizontal place
  // is simply `x + width * t`. Change the 75 in the rope and the 150 here together.
  const sag = (t: number) => y + 150 * t * (1 - t);
  return (
    line(`M${x} ${y}Q${x + width / 2} ${y + 75} ${x + width} ${y}`, '#fffdf0', 3.5) +
    times(count, i => {
      // A flag hangs in the middle of its share of the rope and so keeps off the ends. With 12
      // flags the first is at 1/24 and the last at 23/24, and two ropes that meet end to end do
      // not put two flags on one spot.
      const t = (i + 0.5) / count;
      // The colours start again after the fifth flag.
      return at([x + width * t, sag(t)], chip('M-13 0H13L0 28Z', colours[i % colours.length]));
    })
  );
};

/**
 * `top` is the upper edge of the strip, measured from the picture's middle, while the strip's
 * width is centred on that middle.
 */
const flowers = (width: number, top: number, height: number, count: number): Ink =>
  times(count, i => {
    // The fractions of these multiples scatter the flowers evenly without chance, so the picture
    // is the same at each drawing. With the meadow's `top` of 200 and `height` of 110, flower 1
    // lies at 0.618 of the width and at 200 + 0.7549 · 110, about 283. Flower 0 sits in the upper
    // left corner of the strip.
    const [x, y] = [((i * 0.618) % 1) * width - width / 2, top + ((i * 0.7549) % 1) * height];
    // Flowers 0, 3, 6 and so on are pink and the others white. The golden middle comes last, to
    // lie on the petals.
    return (
      spots(i % 3 ? '#ffffff' : PINK, [x - 4, y, 4], [x + 4, y, 4], [x, y - 5, 4], [x, y + 3, 4]) +
      spots(GILT, [x, y - 1, 3])
    );
  });

/**
 * The caller has to close the course along the bottom of the picture, as the hill is a filled area
 * and must cover what lies behind it down to that edge.
 */
const hill = (course: string, colours: string[]): Ink => shape(course, colours, '#ffffff55', 3);

/**
 * The origin is the picture's middle, so the area runs from minus half to plus half of the size.
 * The number after a colour is its place in the gradient, from 0 at the top to 1 at the bottom.
 */
const sky = ([width, height]: Size): Ink =>
  shape(`M${-width / 2} ${-height / 2}H${width / 2}V${height / 2}H${-width / 2}Z`, [
    '#58c4f0',
    '#b8ecf8 0.45',
    '#fff6d0 0.7',
  ]);

/**
 * The hills and bunting stretch to the edges of `size`, but tents, burrows, clouds and carrots
 * stand at fixed places. Another size therefore changes how they sit on the hills. Unlike `range`
 * and `stall`, it is not cut to its edges by `page`.
 */
export function meadow(size: Size): Picture {
  const [x, y] = [size[0] / 2, size[1] / 2];
  // Painted from far to near, so a nearer hill covers the foot of the one behind. The 12 carrots
  // run from -650 to 648 in steps of 118, at heights that alternate between 286 and 302. The two
  // ropes, each half the width, meet in the middle.
  return drawing(
    size,
    sky(size),
    cloud(-420, -210, 1.2) + cloud(60, -262, 0.9) + cloud(480, -190, 1.3),
    hill(`M${-x} 20Q-480-130-190 10Q120-150 420-10Q600-90 ${x} 0V${y}H${-x}Z`, ['#b4e888', '#7cc85a']),
    at([-470, -4], tent(RED)) + at([560, 8], tent(SKY)) + at([330, -2], moved('scale(0.7)', tent(CARROT))),
    hill(`M${-x} 90Q-430-30-120 92Q240-10 ${x} 100V${y}H${-x}Z`, ['#98dc60', '#54ac3c']),
    at([-600, 132], burrow()) + at([-330, 96], moved('scale(0.8)', burrow())) + at([420, 104], burrow()),
    hill(`M${-x} 190Q-300 110 40 200Q400 120 ${x} 196V${y}H${-x}Z`, ['#7ed04a', '#2f8a3c']),
    flowers(size[0], 200, 110, 60),
    times(12, i =>
      at(
        [i * 118 - 650, 286 + (i % 2) * 16],
        tuft(0, 0, 0.9),
        chip('M-14-2Q0-12 14-2Q12 10 0 16Q-12 10-14-2Z', CARROT),
      ),
    ),
    bunting(-x, -y + 6, x, 12) + bunting(0, -y + 6, x, 12),
  );
}

/** For a picture whose edges are those of a page. */
const page = (size: Size, ...ink: Ink[]): Picture => clip(canvas(size, drawing(size, ...ink)), rect(size, '#000'));

/** The lawn where the target stands. */
export function range(size: Size): Picture {
  const [x, y] = [size[0] / 2, size[1] / 2];
  // The lane widens from 192 at the far end to 500 at the bottom edge, which makes it look deep.
  // The same outline serves twice: to paint the lane and to keep the cross lines inside it.
  const lane = `M-96-70H96L250 ${y}H-250Z`;
  // Squares make the lane's cross lines spread as they come nearer: they lie at -40, -27, 12, 77
  // and 168, and grow from 3 to 7 in width. The posts follow the same idea, stepping 42 outwards
  // and 66 down from [128, -30], and are mirrored to the other side. `page` cuts off what passes
  // the edges.
  return page(
    size,
    sky(size),
    cloud(-240, -190, 0.8) + cloud(250, -170, 0.9),
    hill(`M${-x}-60Q-200-150 0-70Q220-140 ${x}-64V${y}H${-x}Z`, ['#a8e474', '#6cc04a']),
    at([-290, -70], moved('scale(0.62)', tent(SKY))) + at([300, -74], moved('scale(0.62)', tent(RED))),
    shape(`M${-x}-52H${x}V${y}H${-x}Z`, [GRASS, '#3f9c3e']),
    flowers(size[0], -30, 260, 40),
    shape(lane, ['#c8e88c', '#fff2c0'], '#ffffff99', 4),
    within(
      lane,
      times(5, i => line(`M${-x} ${-40 + i * i * 13}H${x}`, '#ffffff55', 3 + i)),
    ),
    bothSides(
      times(4, i => at([128 + i * 42, -30 + i * 66], rod('M0 0V-30', WOOD, 7), ball(0, -34, 8, i % 2 ? GILT : RED))),
    ),
    bunting(-x, -y + 4, size[0], 14),
  );
}

/** Three shelves for prizes, whose edges lie 48 above and 46 and 154 below the middle. */
export function stall(size: Size): Picture {
  const [x, y] = [size[0] / 2, size[1] / 2];
  // `width` is half the shelf's width. The top surface narrows by 16 at both back corners, and the
  // front board is 22 high below `edge`. A scallop takes 48, 40 of cloth and a gap of 8, hence the
  // division by 24: a half width of 322 gives 13 scallops, which take 624 of the 644.
  const shelf = (top: number, edge: number, width: number, colour: string) =>
    shape(
      `M${-width + 16} ${top}H${width - 16}L${width} ${edge}H${-width}Z`,
      [mix(colour, '#fff', 0.6), mix(colour, '#fff', 0.3)],
      darker(colour, 0.4),
      2.4,
    ) +
    shape(
      `M${-width} ${edge}H${width}V${edge + 22}H${-width}Z`,
      [colour, darker(colour, 0.3)],
      darker(colour, 0.5),
      2.4,
    ) +
    times(Math.floor(width / 24), i =>
      chip(`M${-width + i * 48 + 4} ${edge + 2}h40q-4 17-20 17t-20-17Z`, i % 2 ? CREAM : GILT),
    );
  // The planks and the awning are counted from the left edge with fixed steps. The 10 scallops of
  // the awning start 10 outside that edge and end 770 from it, so a wider page would need more of
  // them. The shelves come from the top down, each lower one longer than the last, and the grass
  // covers the foot.
  return page(
    size,
    shape(`M${-x} ${-y}H${x}V${y}H${-x}Z`, ['#8a4a2c', '#5a2c20']),
    times(16, i => line(`M${-x + i * 50} ${-y}V${y}`, '#3a180c55', 4)),
    times(10, i => chip(`M${-x + i * 78 - 10} ${-y + 56}h78v22q-4 26-39 26t-39-26Z`, i % 2 ? CREAM : RED)),
    shelf(-92, -48, 322, LEAF),
    shelf(-14, 46, 348, SKY),
    shelf(80, 154, 376, CARROT),
    shape(`M${-x} 182H${x}V${y}H${-x}Z`, [GRASS, '#3f9c3e']),
    flowers(size[0], 190, 46, 22),
  );
}

/** The picture of the event's packs. */
export const hamper = (): Picture =>
  drawing(
    [180, 180],
    [-44, 0, 44]
      .map((x, i) =>
        at(
          [x, -14 - (i % 2) * 10, 1, x / 3],
          tuft(0, -26, 0.8),
          piece('M-17-24Q0-36 17-24Q15 16 0 40Q-15 16-17-24Z', CARROT),
        ),
      )
      .join(''),
    piece(
      'M-72 0H72L58 66Q0 80-58 66Z',
      WOOD,
      folds('M-70 18H70M-66 38H66M-62 56H62M-36 0L-30 70M0 0V74M36 0L30 70', WOOD, 4),
    ),
    rod('M-76 0H76', GILT, 13),
    at(
      [0, 34, 0.5],
      gilded(oval(0, 0, 46)),
      at([-16, -4], ear(-12)),
      at([16, -4], ear(12)),
      piece(oval(0, 8, 34, 28), SNOW),
      spots('#5a2a3a', [-12, 6, 5], [12, 6, 5]),
    ),
    glints([64, -54, 11], [-68, -40, 8]),
  );
