/** A garden under the harvest moon, and what cricket fights need: nets, pots, gourds and tokens. */

import type { Picture, Size } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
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
 * Fills go from light to dark, and the constant ending in EDGE is the outline that belongs to
 * them. The clay outline also serves for wood, such as net handles and the pass.
 */
const CLAY = ['#d89460', '#9c5a34'];
const CLAY_EDGE = '#4a220e';
const JADE = ['#a8f0c0', '#2c9c6c'];
const JADE_EDGE = '#0a4430';
const RED = ['#ff8a6a', '#d02c1c'];
const RED_EDGE = '#5a0c08';

/**
 * Two sets of 13 slanting threads, cut to the oval. They start at twice the radius outside,
 * because a thread shifts by 1.3 radii on its way down and would otherwise leave a side bare.
 * Spacing follows the radius, 8.64 for 27 and 29.44 for 92, so both nets show the same weave,
 * while the thread width stays 2.
 */
const mesh = (rx: number, ry: number): Ink =>
  within(
    oval(0, 0, rx, ry),
    times(13, i =>
      line(
        `M${-rx * 2 + i * rx * 0.32} ${-ry}l${rx * 1.3} ${ry * 2}M${rx * 2 - i * rx * 0.32} ${-ry}l${-rx * 1.3} ${ry * 2}`,
        '#ffffffcc',
        2,
      ),
    ),
  );

/**
 * The hoop is stroked after the mesh, dark and then green, and hides the cut ends of the threads.
 * The glint stays outside the rotation, so its position is in plain picture coordinates.
 */
export const net = (): Picture =>
  drawing(
    [96, 96],
    moved(
      'rotate(38)',
      limb('M0 12V56', '#e0a860', CLAY_EDGE, 6),
      shape('M-26-16Q0 34 26-16Z', '#ffffff55', '#ffffff'),
      at(
        [0, -18],
        shape(oval(0, 0, 27, 22), '#ffffff44'),
        mesh(27, 22),
        line(oval(0, 0, 27, 22), CLAY_EDGE, 7),
        line(oval(0, 0, 27, 22), '#5cc88c', 4),
      ),
    ),
    glints([24, -30, 6]),
  );

/** It falls over a hiding place. */
export const fallingNet = (): Picture =>
  drawing(
    [300, 250],
    limb('M60 30L134 108', '#e0a860', CLAY_EDGE, 13),
    shape(oval(-20, -20, 92, 78), '#ffffff33'),
    at([-20, -20], mesh(92, 78), line(oval(0, 0, 92, 78), CLAY_EDGE, 14), line(oval(0, 0, 92, 78), '#5cc88c', 8)),
  );

/**
 * The halo comes first and fades to full transparency, so its rim doesn't show. With radius 44
 * around y 4 it just reaches the lower edge at 48.
 */
export const soul = (): Picture =>
  drawing(
    [90, 96],
    spots({ radial: ['#7ce8ff99', '#7ce8ff00'] }, [0, 4, 44]),
    solid(
      'M0-42Q34-8 28 16Q22 40 0 40Q-22 40-28 16Q-32-4-12-16Q-10-2-4-4Q6-20 0-42Z',
      ['#d8fbff', '#54c8f0', '#2868c8'],
      '#0c2c64',
    ),
    solid('M2-8Q18 10 12 24Q8 32 0 32Q-12 32-13 20Q-13 10-4 4Z', ['#ffffff', '#b8f4ff'], '#54a8dc'),
    glints([22, -24, 6]),
  );

/**
 * The stopper is painted after the gourd and overlaps its neck, which hides the open top of the
 * outline.
 */
export const potion = (): Picture =>
  drawing(
    [86, 100],
    solid(
      'M-10-30H10V-16Q26-10 20 4Q34 14 30 30Q24 44 0 44Q-24 44-30 30Q-34 14-20 4Q-26-10-10-16Z',
      ['#ffd07a', '#e08a24'],
      CLAY_EDGE,
    ),
    line('M-18 4Q0 12 18 4', '#d02c1c', 6),
    solid('M-8-42H8V-28H-8Z', RED, RED_EDGE),
    solid(oval(0, 24, 12), JADE, JADE_EDGE),
    glints([18, -8, 6]),
  );

/** The token that opens a floor of the tower. */
export const pass = (): Picture =>
  drawing(
    [80, 98],
    moved(
      'rotate(8)',
      line('M0-44V-34', '#d02c1c', 5),
      solid('M-24-36H24L30-22V34L18 44H-18L-30 34V-22Z', ['#f0bc74', '#b4702c'], CLAY_EDGE),
      shape('M-19-24H19V30H-19Z', '#fff0c8', GOLD.edge, 2.4),
      line('M0-18L-13-4M0-18L13-4M-6-2H6M-9 8H9L0 24M-2 12L8 18', '#a81c10', 4.4),
    ),
  );

/**
 * The ends curve inwards to give the slip its notches. The sign is drawn as strokes, so no font is
 * needed.
 */
export const blessing = (): Picture =>
  drawing(
    [92, 84],
    moved(
      'rotate(-8)',
      solid('M-40-26H40V-8Q30 0 40 8V26H-40V8Q-30 0-40-8Z', RED, RED_EDGE),
      gilded(oval(0, 0, 18)),
      line('M-8-8V10M-12-4H-4M2-9H11M3-4H10V1H3ZM2 5H11V11H2ZM6.5 5V11M2 8H11', '#a81c10', 2),
      line('M-28-14V14M28-14V14', '#ffe08a', 3),
    ),
  );

/** The pot in which two crickets meet, seen from above. */
export const ring = (): Picture =>
  drawing(
    [470, 150],
    spots('#00000033', [0, 0, 1]),
    shape(oval(0, 8, 226, 64), '#1a0c3055'),
    solid(oval(0, 0, 226, 64), CLAY, CLAY_EDGE),
    solid(oval(0, 3, 204, 53), ['#f6dca8', '#e0b878'], CLAY_EDGE),
    times(26, i => spots('#b88a5066', [((i * 0.618) % 1) * 340 - 170, ((i * 0.377) % 1) * 60 - 28, 2 + (i % 3)])),
    line('M0-46V50', '#c8986488', 4),
  );

/**
 * A blade is 13 wide at its foot, y 40, and ends in a point at (x + lean, -height). For x -26,
 * lean -34 and height 30 the foot runs from -32 to -19 and the tip is at (-60, -30). The bends on
 * the two sides differ, so the blade curves and narrows.
 */
const blade = (x: number, lean: number, height: number, colour: string): Ink =>
  solid(
    `M${x - 6} 40Q${x + lean * 0.3} ${-height * 0.4} ${x + lean} ${-height}Q${x + lean * 0.6 + 6} ${-height * 0.3} ${x + 7} 40Z`,
    [colour, '#2c6c34'],
    '#123c1c',
  );

/**
 * The short outer blades go first and the tall inner ones over them. The tips stay within 60 of
 * the centre, which fits the picture's half width of 65.
 */
const tuft = (): Ink =>
  blade(-26, -34, 30, '#8cd05c') +
  blade(26, 34, 34, '#7cc454') +
  blade(-10, -12, 58, '#a4e06c') +
  blade(12, 16, 50, '#94d464');

/**
 * The small tuft is added after the stone and so stands in front of it. At half size its foot
 * comes to 10 + 20 = 30, a little above the stone's own at 36.
 */
const stone = (): Ink =>
  solid(
    'M-50 36Q-58-6-24-22Q10-40 38-14Q58 8 50 36Z',
    ['#d4d8e4', '#7c849c'],
    '#30364c',
    line('M-30-6Q-10-22 14-18', '#ffffff99', 5),
  ) + at([34, 10, 0.5], tuft());

const shard = (): Ink =>
  solid('M-48 36Q-56-20-14-34L-4-22L8-36Q54-22 46 36Z', CLAY, CLAY_EDGE, line('M-44 6Q0 20 44 6', '#f0c08a', 6)) +
  at([-36, 16, 0.45], tuft());

/**
 * Two leaves that cross in the middle; the yellow one is painted second and lies on top.
 */
const leaves = (): Ink =>
  solid(
    'M-54 26Q-40-22 6-18Q2 26-54 26Z',
    ['#ffb45c', '#e0642c'],
    '#5a1c08',
    line('M-50 24Q-20 8 2-14', '#a83c14', 3),
  ) +
  solid('M54 34Q46-14-2-10Q-2 34 54 34Z', ['#ffd45c', '#e09a24'], '#5a3408', line('M50 32Q24 16 2-8', '#a86c14', 3));

/**
 * The position in the array becomes the picture's name: tuft is hide0, stone hide1, shard hide2
 * and leaves hide3. The scene in catchInsect.tsx asks for these four by number and starts with
 * hide0, so a new order would change what it shows.
 */
export const hidingPlaces = Object.fromEntries(
  [tuft, stone, shard, leaves].map((draw, index) => [`hide${index}`, drawing([130, 120], at([0, 8], draw()))]),
);

/**
 * The glow is painted before the body and shines out from behind it. The cord reaches 60 times the
 * scale above y: at y -180 and scale 1.15 it starts at -249.
 */
const lantern = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    line('M0-60V-24', '#4a2410', 3),
    spots({ radial: ['#ffd98a88', '#ffd98a00'] }, [0, 0, 70]),
    solid(
      'M-16-24H16Q36 0 16 24H-16Q-36 0-16-24Z',
      ['#ffb45c', '#e0481c'],
      RED_EDGE,
      line('M-9-24Q-18 0-9 24M9-24Q18 0 9 24', '#ffe08a99', 3),
    ),
    line('M0 24V44', '#ffc21a', 4),
  );

/**
 * The dark mouth is painted before the lid, which sits 4 higher, so a thin shadow remains below
 * the lid. The foot is 52 times the scale under y.
 */
const pot = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    solid('M-62-40Q-78 10-50 52H50Q78 10 62-40Z', CLAY, CLAY_EDGE, line('M-66-4Q0 18 66-4', '#f0c08a', 9)),
    solid(oval(0, -40, 64, 17), ['#8c4c28', '#6c3418'], CLAY_EDGE),
    solid(oval(0, -44, 66, 15), ['#e8a870', '#b06c40'], CLAY_EDGE),
    gilded(oval(0, -54, 13, 8)),
  );

/**
 * Feet are 34 wide but stand 26 apart, so neighbours overlap by 8 and the row has no gaps. A width
 * of 520 gives 20 blades.
 */
const grass = (width: number, foot: number, height: number, colours: [string, string]): Ink =>
  times(Math.ceil(width / 26), i => {
    const x = -width / 2 + i * 26;
    // Spreads the lean between -20 and 19 without chance: the first blades get -20, 17, 14 and 11,
    // and the picture comes out the same at every run.
    const lean = ((i * 37) % 40) - 20;
    // The fraction of i * 0.618 scatters the heights between 0.6 and 1.2 times the given one. With
    // foot 190 and height 90 the first tip is at 136, the second near 102.6.
    const tip = foot - height * (0.6 + ((i * 0.618) % 1) * 0.6);
    return shape(
      `M${x - 14} ${foot}Q${x} ${(foot + tip) / 2} ${x + lean} ${tip}Q${x + 10} ${(foot + tip) / 2} ${x + 20} ${foot}Z`,
      colours,
    );
  });

/**
 * Sky, hills, lawn and grass stretch with the size, but moon, pots and lanterns have fixed places.
 * The right pot reaches to about x 656, so a width under some 1312 would cut it.
 */
export function garden([width, height]: Size): Picture {
  // Half sizes, since the origin is the centre of the picture: edges lie at plus and minus x and
  // y.
  const [x, y] = [width / 2, height / 2];
  // Painted from far to near, each strip of grass hiding the lower edge of what is behind it. The
  // nearest strip has its foot 10 below the picture, so its roots are out of sight. Stars and
  // fireflies are strewn by fractions of multiples of i, which look random but repeat exactly.
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#1c2460', '#5a3c8c 0.42', '#d8704c 0.72', '#ffb45c']),
    spots({ radial: ['#fff3c8', '#ffe08a 0.55', '#ffe08a00'] }, [-70, -130, 190]),
    spots('#fff6d4', [-70, -130, 96]),
    spots('#f4dc9c88', [-100, -150, 18], [-44, -100, 26], [-84, -96, 10]),
    times(60, i =>
      spots('#ffffffaa', [((i * 0.618) % 1) * width - x, -y + ((i * 0.377) % 1) * 260, 1 + (i % 3) * 0.6]),
    ),
    shape(`M${-x} 90Q-420 10-180 84T260 60T${x} 90V${y}H${-x}Z`, ['#5a4080', '#7c4c70']),
    grass(width, 190, 90, ['#7c5c50', '#4c3850']),
    shape(`M${-x} 170Q0 130 ${x} 170V${y}H${-x}Z`, ['#8c9c44', '#3c5c34']),
    grass(width, 240, 80, ['#b4c05c', '#4c7438']),
    pot(-560, 190, 1.2),
    pot(570, 200, 1.3),
    pot(440, 236, 0.7),
    bothSides(line(`M${x} -270Q520 -190 380 -230`, '#4a2c1c', 9), lantern(600, -180, 1.15), lantern(450, -176, 0.85)),
    grass(width, y + 10, 90, ['#5c8c3c', '#24442c']),
    times(22, i =>
      spots({ radial: ['#fffbc0', '#e8ff8a00'] }, [((i * 0.729) % 1) * width - x, 40 + ((i * 61) % 220), 5 + (i % 4)]),
    ),
  );
}

/** The pagoda of trials. */
export const pagoda = (): Picture =>
  drawing(
    [170, 190],
    times(4, i =>
      at(
        [0, 66 - i * 38, 1 - i * 0.17],
        solid(
          'M-42-20H42V22H-42Z',
          ['#ffe0b0', '#d89c5c'],
          CLAY_EDGE,
          shape('M-10 22V-2Q0-14 10-2V22Z', '#8c3414'),
          line('M-28-18V22M28-18V22', '#c03c1c', 6),
        ),
        solid('M-72-14Q-50-20-40-38H40Q50-20 72-14Q60-8 0-10Q-60-8-72-14Z', ['#4cb88c', '#1c6c5c'], JADE_EDGE),
      ),
    ),
    gilded('M0-92Q10-80 4-66H-4Q-10-80 0-92Z'),
  );

/**
 * The handles come before the bowl, which hides their ends, and the base comes after the stem for
 * the same reason.
 */
export const cup = (): Picture =>
  drawing(
    [170, 170],
    spots({ radial: ['#ffe68099', '#ffe68000'] }, [0, -8, 84]),
    bothSides(limb('M38-44Q76-46 64-12Q56 12 30 14', '#ffc21a', GOLD.edge, 9)),
    gilded('M-46-62H46Q46 18 0 30Q-46 18-46-62Z', line('M-30-50Q-32-6-8 12', '#ffffffaa', 8)),
    gilded('M-9 26H9V46H-9Z'),
    solid('M-36 46H36L42 66H-42Z', RED, RED_EDGE),
    solid(oval(0, -22, 17), RED, RED_EDGE),
    line('M-7-28H7M0-34V-10M-9-18H9', '#ffe680', 4),
  );
