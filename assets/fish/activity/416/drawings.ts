/** A big top at night: striped canvas, bunting, and jokers of every mood. */

import { lettering, layers, type Picture, type Size } from '@game/assets/art';
import { face } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  around,
  ball,
  chip,
  darker,
  fluffy,
  gilded,
  GILT,
  mirrored,
  paler,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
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
  within,
} from '@game/assets/fish/fish/drawings/pen';
import { front } from '../kit/place';

const PLUM = '#7a2a9c';
const TEAL = '#2fc8a0';
const SKY = '#4ab8ff';
const CREAM = '#fff3d0';
/**
 * Bunting repeats these in order, so a sixth flag is red again.
 */
const FLAGS = [RED, GILT, TEAL, SKY, '#ff7ab8'];

/**
 * The inner corners lie at 0.48 of the radius, so a star keeps its shape at any size.
 */
const starAt = (x: number, y: number, r: number, colour = GILT, tilt = 0): Ink =>
  at([x, y, 1, tilt], chip(spiky(5, r, r * 0.48), colour));

// Scenes

/** The canvas falls in stripes from a point above the picture. */
const canopy = ([width, height]: Size, foot: number): Ink =>
  shape(`M${-width / 2} ${-height / 2}H${width / 2}V${foot}H${-width / 2}Z`, ['#3a1260', '#7a2a8c', '#c2559c']) +
  times(15, i => {
    // Stripes 0 to 14 stand evenly about the centre. On a 760-wide page they are about 63 apart,
    // and the outermost reach 443, past the edge at 380; higher up they lean inward and fill the
    // corners.
    const x = (i - 7) * (width / 12);
    // The shared tip is 90 above the top edge, so the stripes have already spread a little where
    // the picture begins.
    return shape(`M0 ${-height / 2 - 90}L${x - width / 42} ${foot}H${x + width / 42}Z`, ['#ffe0a044', '#ffb0cc55']);
  });

/**
 * Draws a hanging cord with flags along it. Downward is positive in these drawings, so a positive
 * `sag` hangs.
 */
const bunting = (x: number, y: number, width: number, sag: number, count: number): Ink => {
  // Height of the cord at a share of its length. It is the same curve as the path below, whose
  // control point lies at twice the sag: with a sag of 40, the middle hangs 40 lower. Change one
  // and the flags leave the cord.
  const dip = (share: number) => y + 4 * sag * share * (1 - share);
  return (
    line(`M${x} ${y}Q${x + width / 2} ${y + 2 * sag} ${x + width} ${y}`, '#fff3d0', 3) +
    times(count, i => {
      // The half step centres a flag in its own slot, so two strings that meet end to end don't
      // put two flags on one spot.
      const share = (i + 0.5) / count;
      return at([x + width * share, dip(share)], chip('M-13 0H13L0 28Z', FLAGS[i % FLAGS.length]));
    })
  );
};

/**
 * Draws a left-hand curtain, gathered at 0.62 of `foot`; the right-hand one is made with
 * `mirrored`. The folds run together at the tie, and the rod goes on last to cover the place where
 * they meet.
 */
const curtain = (x: number, top: number, foot: number, width: number): Ink =>
  at(
    [x, 0],
    piece(
      `M0 ${top}H${width}Q${width * 0.9} ${foot * 0.4} ${width * 0.36} ${foot * 0.62}Q${width * 0.7} ${foot * 0.84} ${width * 0.6} ${foot}H0Z`,
      '#d8284c',
      times(4, i =>
        line(
          `M${width * (0.2 + i * 0.2)} ${top}Q${width * (0.16 + i * 0.14)} ${foot * 0.3} ${width * 0.3} ${foot * 0.62}`,
          '#7a0c2c66',
          5,
        ),
      ),
    ),
    rod(`M-4 ${foot * 0.62}H${width * 0.42}`, GILT, 9),
  );

/** A round floor with a rim of painted blocks. */
const ring = (y: number, rx: number, ry: number): Ink =>
  shape(oval(0, y, rx + 26, ry + 12), '#2a0a4466') +
  shape(oval(0, y, rx + 14, ry + 8), ['#ff8ab0', '#c2285c'], '#5c0a3c', 3) +
  times(26, i => {
    // Spaces the 26 stars evenly around the full turn.
    const angle = (2 * Math.PI * i) / 26;
    // This oval lies between the floor's edge at `rx - 6` and the rim's at `rx + 14`, which keeps
    // the stars on the rim. The floor is drawn after them.
    return starAt((rx + 6) * Math.cos(angle), y + (ry + 3) * Math.sin(angle), 7, CREAM, i * 14);
  }) +
  shape(oval(0, y, rx - 6, ry - 4), ['#ffe9b0', '#f2b45c'], '#a8642c', 3) +
  line(oval(0, y, rx * 0.7, ry * 0.7), '#ffffff88', 3);

/**
 * `width` is half the breadth of the pool of light. The beam ends on the pool's middle line, and
 * the pool is a fifth as tall as it is wide.
 */
const spotlight = (x: number, top: number, toX: number, toY: number, width: number): Ink =>
  shape(`M${x} ${top}L${toX - width} ${toY}H${toX + width}Z`, ['#fff6c055', '#fff6c018']) +
  shape(oval(toX, toY, width, width * 0.2), '#fff6c033');

/**
 * Rounding up fills the row to its right end: 760 gives 18 figures.
 */
const crowd = (y: number, width: number): Ink =>
  times(Math.ceil(width / 44), i => {
    // The remainder shifts figures unevenly, yet the same way on each run. Neighbours are at most
    // 47 apart and a figure is 48 wide, so the row has no gaps.
    const x = i * 44 - width / 2 + ((i * 17) % 14);
    // Alternating shades keep overlapping figures apart.
    return shape(
      `M${x - 24} ${y + 40}Q${x - 24} ${y + 8} ${x - 12} ${y + 4}A14 14 0 1 1 ${x + 12} ${y + 4}Q${x + 24} ${y + 8} ${x + 24} ${y + 40}Z`,
      i % 2 ? '#3a1260' : '#4a1a70',
    );
  });

/**
 * Inks are laid from back to front. The nearer crowd row covers the feet of the farther one, and
 * the floor starts at 112, just above the nearer row's feet at 114. Canvas, curtains and cords
 * follow `size`, but the ring, the lights and the loose balls have fixed places, so another size
 * needs them moved.
 */
export function bigTop(size: Size): Picture {
  const [width, height] = size;
  return drawing(
    size,
    canopy(size, height / 2),
    crowd(36, width),
    crowd(74, width),
    shape(`M${-width / 2} 112H${width / 2}V${height / 2}H${-width / 2}Z`, ['#8a2a6c', '#4a1250']),
    ring(236, 560, 84),
    spotlight(-420, -height / 2, -500, 240, 120),
    spotlight(420, -height / 2, 500, 240, 120),
    curtain(-width / 2, -height / 2, height / 2, 150),
    mirrored(curtain(-width / 2, -height / 2, height / 2, 150)),
    bunting(-width / 2, -306, width / 2, 40, 14),
    bunting(0, -306, width / 2, 40, 14),
    starAt(-560, 210, 20, GILT, 12),
    ball(540, 240, 26, RED),
    ball(584, 262, 18, SKY),
  );
}

/** The ring's padded edge. */
export const ringside = (): Picture =>
  front(
    {
      panels: [RED, CREAM],
      marks: [starAt(0, 0, 14), starAt(0, 0, 14, PLUM)],
      rim: GILT,
    },
    [drawing([60, 60], ball(0, 0, 28, SKY)), 14, 32],
    [magicHat(), 64, 52],
  );

/**
 * Shared by the stage and the arena. Their paths and curtains have the halves, 380 and 242,
 * written out, so a change here must be made there too.
 */
const PAGE: Size = [760, 484];

/** A page's stage, lit from both sides. */
export const stage = (): Picture =>
  drawing(
    PAGE,
    canopy(PAGE, 120),
    shape('M-380 96H380V242H-380Z', ['#c2684a', '#7a2f3a']),
    times(9, i => line(`M${(i - 4) * 60} 96L${(i - 4) * 120} 242`, '#5c1a2c66', 3)),
    spotlight(-300, -242, -90, 168, 150),
    spotlight(200, -242, -90, 168, 150),
    curtain(-380, -242, 242, 96),
    mirrored(curtain(-380, -242, 242, 96)),
    bunting(-300, -176, 300, 22, 9),
    bunting(0, -176, 300, 22, 9),
  );

/** Where the seven days are juggled. */
export const arena = (): Picture =>
  drawing(
    PAGE,
    canopy(PAGE, 242),
    crowd(76, 760),
    shape('M-380 116H380V242H-380Z', ['#8a2a6c', '#4a1250']),
    ring(192, 300, 40),
    spotlight(-340, -242, 0, 190, 190),
    spotlight(340, -242, 0, 190, 190),
  );

// Jokers

interface Mood extends Pick<Parameters<typeof face>[0], 'eyes' | 'mouth' | 'iris'> {
  /**
   * Colour of the left horn, and `right` that of the other.
   */
  left: string;
  right: string;
  /**
   * Colours the marks on the face, and also the card's corner stars and the badge lettering.
   */
  paint: string;
  name: string;
  /**
   * Adds a single blue drop on one side of the face.
   */
  tear?: boolean;
}

/**
 * The right horn alone; the left is its mirror image. Its tip is near x 90, where the bells are
 * hung.
 */
const HORN = 'M0-30C10-76 70-86 90-44C70-56 56-46 50-18Z';

/**
 * Draws a head from a mood, back to front: the hair goes behind the face, the nose over it, and
 * the gold band comes after the horns to hide their roots. The bells reach 98 to either side,
 * which is what callers must fit when they scale it.
 */
const jokerHead = ({ left, right, paint, tear, ...features }: Mood): Ink =>
  at([0, 42], piece(fluffy(12, 46, 12), SNOW)) +
  face({
    skin: '#fff8f8',
    ...features,
    marks: bothSides(shape('M20-18l8 24l-8 24l-8-24Z', paint)),
  }) +
  (tear ? chip('M30 14Q20 30 30 34Q40 30 30 14Z', SKY) : '') +
  ball(3, 17, 8, RED) +
  piece(HORN, right) +
  mirrored(piece(HORN, left)) +
  piece('M-51-14Q0-34 51-14L50-25Q0-46-50-25Z', GILT) +
  bothSides(ball(90, -40, 8, GILT));

/** By type: the finest luck first. */
const MOODS: readonly Mood[] = [
  { name: '大笑小丑', left: RED, right: TEAL, paint: '#ff7ab8', eyes: 'smiling', mouth: 'grin' },
  { name: '调皮小丑', left: PLUM, right: GILT, paint: SKY, eyes: 'sly', mouth: 'smirk', iris: '#2fb85a' },
  {
    name: '坏脾气小丑',
    left: '#4a5a8c',
    right: '#8a94b8',
    paint: '#9aa4d0',
    eyes: 'fierce',
    mouth: 'stern',
    tear: true,
  },
];

const CARD: Size = [180, 250];
/**
 * The outline is 170 by 240 inside the 180 by 250 picture. The margin of 5 on each side holds the
 * outer half of the edge stroke.
 */
const CARD_OUTLINE = 'M-70-120H70Q85-120 85-105V105Q85 120 70 120H-70Q-85 120-85 105V-105Q-85-120-70-120Z';

/**
 * `inks` are clipped to the outline, so they may run past the card. The edge is drawn a second
 * time because they would otherwise cover its inner half.
 */
const cardOf = (fill: string[], edge: string, ...inks: Ink[]): Picture =>
  drawing(CARD, shape(CARD_OUTLINE, fill, edge, 5), within(CARD_OUTLINE, ...inks), line(CARD_OUTLINE, edge, 5));

/**
 * The lattice lines run from -120 to 120, wider than the card, and rely on the clipping in
 * `cardOf`.
 */
export const cardBack = (): Picture =>
  cardOf(
    ['#a03ac0', '#5a1a80'],
    '#ffd65a',
    times(8, i => line(`M-120 ${i * 44 - 180}l240 120M120 ${i * 44 - 180}l-240 120`, '#ffffff2a', 4)),
    shape(oval(0, 0, 50), ['#ff8ab0', '#c2285c'], GILT, 5),
    written('?', 0, 0, 72, CREAM),
    bothSides(starAt(58, -92, 13), starAt(58, 92, 13)),
  );

/**
 * Indexed by mood, so a new entry in MOODS needs a pair of colours here.
 */
const GROUNDS = [
  ['#fff6c0', '#ffb84a'],
  ['#dcf8ff', '#6ac0f0'],
  ['#e4e4f4', '#8a90b8'],
];

/**
 * Follows the order of MOODS, which fixes the number a face gets. At 0.84 the bells reach about
 * 82, just inside the card's side at 85.
 */
export const cardFaces = (): Picture[] =>
  MOODS.map((mood, type) =>
    cardOf(
      GROUNDS[type],
      '#ffffff',
      around(12, shape('M0 0L-22-190H22Z', '#ffffff44')),
      at([0, 14], moved('scale(0.84)', jokerHead(mood))),
      starAt(-62, -94, 12, mood.paint),
      starAt(62, 94, 12, mood.paint),
    ),
  );

/**
 * Runs in the same order as `cardFaces`, so a badge and a face with the same number belong
 * together. Fill and edge both derive from the mood's paint.
 */
export const badges = (): Picture[] =>
  MOODS.map(({ name, paint }) =>
    lettering(name, 28, { fill: ['#ffffff', paler(paint, 0.6)], edge: darker(paint, 0.7), shadow: 2 }),
  );

// Props

/** It stands on its brim's other side, open at the top. */
export const magicHat = (): Picture =>
  drawing(
    [200, 150],
    piece('M-58-36Q-44 20-48 56Q0 70 48 56Q44 20 58-36Z', '#4a2a7c', line('M-58-14Q0 4 58-14', RED, 20)),
    shape(oval(0, -40, 88, 18), ['#6a44a4', '#3a1c66'], '#1c0a3c', 3),
    shape(oval(0, -42, 60, 10), ['#12041f', '#3a1c66']),
    starAt(0, -2, 12),
  );

/**
 * A small card with a star, 50 by 60 before tilting, drawn about its own centre so that it turns
 * in place.
 */
const playingCard = (x: number, y: number, tilt: number, colour: string): Ink =>
  at(
    [x, y, 1, tilt],
    shape(
      'M-20-30H20Q25-30 25-25V25Q25 30 20 30H-20Q-25 30-25 25V-25Q-25-30-20-30Z',
      ['#fff', '#ffe9f4'],
      '#5c0a3c',
      2.4,
    ),
    starAt(0, 0, 15, colour),
  );

/**
 * The pink card comes second and overlaps the blue one.
 */
export const magicCard = (): Picture =>
  drawing([96, 96], playingCard(-14, 4, -18, SKY), playingCard(12, 2, 12, '#ff5a9a'), glints([30, -34, 9]));

/**
 * The tilt grows from -34 to 32 from left to right, which fans the four cards out.
 */
export const flyingCards = (): Picture =>
  drawing(
    [240, 130],
    at(
      [-3, 0, 0.97],
      playingCard(-80, 16, -34, SKY),
      playingCard(-26, -16, -12, GILT),
      playingCard(32, -14, 10, '#ff5a9a'),
      playingCard(86, 18, 32, TEAL),
    ),
  );

/**
 * Scaled by 0.34, the head's bells reach about 33: past the inner disc of 31, but still on the
 * coin of 41.
 */
export const coin = (): Picture =>
  drawing(
    [96, 96],
    gilded(oval(0, 0, 41)),
    shape(oval(0, 0, 31), ['#f7a01c', '#ffd65a'], '#a85a08', 2),
    at([0, 8], moved('scale(0.34)', jokerHead(MOODS[1]))),
  );

/**
 * The inner lines meet at one point and divide the shard into facets.
 */
export const fragment = (): Picture =>
  drawing(
    [96, 96],
    piece(
      'M-34-14L-6-38L10-20L34-26L28 10L38 24L6 38L-8 22L-36 28Z',
      '#c86af0',
      line('M-6-38L-2-2L38 24M-2-2L-36 28', '#ffffff88', 3),
    ),
    glints([16, -10, 10], [-20, 8, 7]),
  );

/**
 * Reuses HORN without the face. The parts lie mostly above their own origin, so the whole is moved
 * down by 26 to sit in the icon. The upright horn is drawn first and the red band last of the
 * cloth, over the ends of all three.
 */
export const bellHat = (): Picture =>
  drawing(
    [96, 96],
    at(
      [0, 26],
      moved(
        'scale(0.48)',
        piece('M-20-34C-20-80-6-106 22-106Q12-70 22-34Z', GILT),
        piece(HORN, TEAL),
        mirrored(piece(HORN, PLUM)),
        piece('M-56-10Q0-32 56-10L52-27Q0-50-52-27Z', RED),
        bothSides(ball(90, -40, 11, GILT)),
        ball(24, -106, 11, GILT),
      ),
    ),
  );

export const redNose = (): Picture =>
  drawing(
    [96, 96],
    piece(oval(0, 0, 34), RED),
    spots('#ffffffcc', [-12, -14, 8]),
    line('M-30 20Q0 44 30 20', '#7a0c2c55', 4),
  );

/**
 * One wing is drawn with its dots and mirrored. The knot goes on last and covers the gap between
 * the wings.
 */
export const bowTie = (): Picture =>
  drawing(
    [96, 96],
    bothSides(
      piece(
        'M4-4C16-30 34-32 42-24Q48 0 42 24C34 32 16 30 4 4Z',
        SKY,
        spots(CREAM, [20, -8, 5], [34, -14, 5], [32, 8, 5], [18, 10, 4]),
      ),
    ),
    piece(oval(0, 0, 11, 13), GILT),
  );

/**
 * The toe curls up to about (36, -18), and the bell is hung there.
 */
const shoe = (): Ink =>
  piece('M-34 20V-14Q-24-22-14-14Q-6 4 14 2Q38 0 36-18Q48-6 42 10Q36 22 20 22Z', RED, line('M-36 17H40', CREAM, 6)) +
  ball(37, -20, 6, GILT);

/**
 * The same shoe twice: the first is smaller and higher, so it looks farther away, and the second
 * overlaps it.
 */
export const curlyShoes = (): Picture => drawing([96, 96], at([2, -14, 0.86], shoe()), at([-4, 18], shoe()));

/** It holds what a day brings. */
export const dayBall = (): Picture =>
  drawing(
    [112, 112],
    piece(oval(0, 0, 52), '#ffb43a', around(4, shape('M0 0L-20-60H20Z', '#ee3440'))),
    shape(oval(0, 0, 39), ['#fffdf4', '#ffe7c8'], '#7a3b00', 2.4),
    spots('#ffffffbb', [-28, -32, 6]),
  );

// The evil machine

const EVIL: Mood = {
  name: '',
  left: '#3a1260',
  right: '#a01c3c',
  paint: '#7ae04a',
  eyes: 'fierce',
  mouth: 'fangs',
  iris: '#e8283c',
};

/**
 * The two shifts add up to 22 downward, making room for the horns. The head is unscaled, and its
 * reach of 98 fits the half width of 110.
 */
export const machineHead = (): Picture => drawing([220, 180], at([0, -4], at([0, 26], jokerHead(EVIL))));

/**
 * The three windows are 60 wide and 4 apart, from -94 to 94, inside a gilded panel that reaches
 * 106. The signs from `reelSign` are 56 wide and so fit a window. The dark tray and the side knobs
 * come last, over the body.
 */
export const machineBody = (): Picture =>
  drawing(
    [330, 270],
    shape(oval(0, 122, 150, 12), '#1c0a3c66'),
    piece('M-120-100Q0-130 120-100L136 96Q0 116-136 96Z', PLUM, bothSides(line('M100-110L116 110', GILT, 7))),
    piece(
      'M-146 92Q0 76 146 92L152 124H-152Z',
      '#4a1a70',
      times(9, i => starAt(i * 32 - 128, 106, 8, i % 2 ? GILT : '#ff7ab8')),
    ),
    gilded('M-98-72H98Q106-72 106-64V8Q106 16 98 16H-98Q-106 16-106 8V-64Q-106-72-98-72Z'),
    times(3, i =>
      shape(`M${i * 64 - 94}-62H${i * 64 - 34}V6H${i * 64 - 94}Z`, ['#d8d0e8', '#ffffff 0.5', '#d8d0e8'], '#5c3a08', 2),
    ),
    piece('M-62 40H62Q70 40 66 52L58 74H-58L-66 52Q-70 40-62 40Z', '#24083c'),
    bothSides(ball(90, 54, 11, RED), ball(90, 82, 7, TEAL)),
  );

/**
 * The knob is drawn after the rod and hides its upper end.
 */
export const lever = (): Picture => drawing([50, 130], rod('M0 54V-38', '#d4e2f4', 11), ball(0, -44, 17, RED));

/** What the reels show. */
export const reelSign = (colour: string, index: number): Picture =>
  drawing(
    [56, 56],
    index === 0
      ? starAt(0, 2, 24, colour)
      : index === 1
        ? ball(0, 0, 20, colour)
        : chip('M0-24L20 0L0 24L-20 0Z', colour),
  );

/**
 * There are half as many stars as rays, seven to fourteen, so a star falls on every second ray.
 * The rays reach 146, just short of the picture's edge at 150.
 */
export const burst = (): Picture =>
  layers(
    drawing([300, 300], around(14, shape('M0 0L-12-146H12Z', '#fff6c066')), around(7, at([0, -104], starAt(0, 0, 15)))),
  );
