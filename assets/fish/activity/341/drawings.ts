/** The first morning of spring: a temple fair, a puffer in a dancing lion's coat, and what it lights. */

import type { Picture, Size } from '@game/assets/art';
import {
  at,
  bothSides,
  drawing,
  eye,
  glints,
  type Ink,
  line,
  oval,
  shape,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import { dragon } from '@game/assets/fish/fish/drawings/legends';
import {
  around,
  ball,
  blossom,
  chip,
  flame,
  fluffy,
  folds,
  gilded,
  GILT,
  inks,
  JADE,
  mirrored,
  piece,
  RED,
  rod,
  SNOW,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { front } from '../kit/place';

/**
 * Shared by the plum blossoms, a stall, its wares, the confetti and one firework tube.
 */
const PINK = '#ff8ab8';

/**
 * The body is centred on the origin, 16 wide and 40 high, so string can tilt it about its middle.
 * The two gilt bands are passed into the piece as its inner drawing.
 */
const cracker = (colour = RED): Ink =>
  inks(line('M0-22Q4-30 10-32', '#ffe9a0', 2.6), piece('M-8-20H8V20H-8Z', colour, line('M-8-11H8M-8 11H8', GILT, 4)));

/** A string of them, its last one alight. */
const string = (count: number): Ink =>
  line(`M0-14V${count * 15}`, '#ffd23a', 4) +
  times(count, i => at([i % 2 ? 15 : -15, i * 15, 0.95, i % 2 ? 58 : -58], cracker(i % 3 ? RED : '#ff8a2c'))) +
  at([0, count * 15 + 10, 0.7, 180], flame(0, 0, 1)) +
  glints([-18, count * 15 + 20, 9], [20, count * 15 + 8, 7]);

/**
 * The string hangs down from the origin, with five crackers and a flame at 5 * 15 + 10 = 85.
 * Moving it up by 40 centres it: after both scales the ring's top is near -50 and the flame near
 * 33, within the 58 on either side of the middle.
 */
export const firecrackers = (): Picture =>
  drawing([96, 116], at([0, -2, 0.83], at([0, -40, 0.96], gilded(oval(0, -10, 8)), string(5))));

/**
 * The origin is the lantern's middle, not the top of its cord. It needs 80 above and 68 below
 * before scaling. The halo comes before the body, so it shines from behind it.
 */
const hanging = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    line('M0-80V-30', WOOD, 3),
    shape(oval(0, 0, 70), '#fff2a044'),
    piece('M0-30C42-32 48 32 0 32C-48 32-42-32 0-30Z', RED, line('M0-30Q-26 0 0 32Q26 0 0-30', '#ffe08a99', 3)),
    gilded('M-16-37H16V-28H-16ZM-14 29H14V37H-14Z'),
    written('春', 0, 1, 30, '#ffe89a'),
    line('M-6 38V62M0 38V68M6 38V62', GILT, 3),
  );

/**
 * The branch starts at the origin and grows right and down, as the upper left corner needs. The
 * fair mirrors it for the right corner. Blossoms follow the wood so that they cover the twig ends.
 */
const twig = (): Ink =>
  inks(
    rod('M0 0Q90 30 150 100Q170 130 230 140M80 34Q130 20 180 44M150 100Q150 140 130 170', '#7a4a3a', 9),
    [
      [30, 6, 20],
      [84, 36, 24],
      [130, 24, 18],
      [180, 46, 22],
      [140, 88, 26],
      [170, 126, 18],
      [230, 140, 22],
      [132, 168, 20],
      [108, 64, 15],
    ]
      .map(([x, y, r]) => blossom(x, y, r, PINK))
      .join(''),
  );

/**
 * A roof edge with its tips 26 beyond half on either side: y = -62 with half = 214 puts them at
 * 240 from the middle and at height -74. The closing T mirrors the last control point, which makes
 * the left half of the underside match the right.
 */
const eaves = (y: number, half: number): Ink =>
  gilded(
    `M${-half - 26} ${y - 12}Q${-half} ${y - 18} ${-half + 30} ${y - 44}H${half - 30}Q${half} ${y - 18} ${half + 26} ${y - 12}Q${half} ${y + 6} 0 ${y + 6}T${-half - 26} ${y - 12}Z`,
  );

/**
 * Posts come first, then the beam and the middle panel, so the eaves can cover the joints and the
 * plaque can lie on top. The wide eaves match the beam of 210 on each side, the narrow ones the
 * panel of 86. A lantern hangs at 136, about the middle of the gap between the posts at 94 and
 * 176.
 */
const fairGate = (): Ink =>
  inks(
    bothSides(piece('M176-70H204V190H176Z', RED), piece('M70-70H94V190H70Z', RED)),
    piece('M-210-60H210V-20H-210Z', JADE, line('M-200-40H200', '#ffe08a', 5)),
    piece('M-86-110H86V-56H-86Z', RED),
    eaves(-62, 214),
    eaves(-118, 120),
    gilded('M-62-108H62V-68H-62Z'),
    written('迎春', 0, -88, 32, '#a01424'),
    at([-136, 26, 0.8], hanging(0, 0, 1)) + at([136, 26, 0.8], hanging(0, 0, 1)),
  );

/**
 * Drawn about a point 130 below the middle of the picture. Four balls stand at -48, -16, 16 and
 * 48, one in each of the four colours, so a fifth would need a colour of its own. The awning comes
 * last to hide the tops of the poles, and it alone takes the given colour.
 */
const stall = (x: number, colour: string): Ink =>
  at(
    [x, 130],
    rod('M-66 0V-90M66 0V-90', WOOD, 8),
    piece('M-76-10H76V40H-76Z', WOOD, folds('M-76 14H76', WOOD, 3)),
    times(4, i => ball(-48 + i * 32, -18, 12, [RED, GILT, JADE, PINK][i])),
    piece(
      'M-92-86L-70-130H70L92-86Q80-70 69-86Q58-70 46-86Q34-70 23-86Q12-70 0-86Q-12-70-23-86Q-34-70-46-86Q-58-70-69-86Q-80-70-92-86Z',
      colour,
    ),
  );

/** Drawn for the width of a backdrop. */
export function templeFair([width, height]: Size): Picture {
  // The size only sets the picture's bounds. The scene itself is laid out in fixed numbers, 1400
  // by 640 about the middle, so a larger size would leave margins without sky. The pale ground is
  // painted after the stalls and the gate and hides their feet. Confetti is placed by remainders,
  // the same each time: i = 2 lands at 109, -56.
  return drawing(
    [width, height],
    shape('M-700-320H700V320H-700Z', ['#ff9aa8', '#ffc49a 0.35', '#fff0c0 0.7', '#ffe0a0']),
    at([0, -40], around(18, shape('M-30 0L0-900L30 0Z', '#ffffff26'))),
    shape(oval(0, -40, 150), { radial: ['#fffbe0', '#fff0a0', '#ffd86a00'] }),
    shape('M-700 60Q-520-60-340 40T0 30T330 40T700 10V320H-700Z', ['#ffb0a0', '#ff8f8a']),
    shape('M-700 110Q-440 40-200 100T260 90T700 80V320H-700Z', ['#f0766a', '#c8404a']),
    stall(-560, '#ffb43a') + stall(-380, JADE) + stall(390, PINK) + stall(570, '#ffb43a'),
    at([0, 0], fairGate()),
    shape('M-700 168Q0 130 700 168V320H-700Z', ['#ffdca0', '#f0a860']),
    times(26, i => line(`M${-680 + i * 54} ${196 + ((i * 37) % 100)}h26`, '#d8843a55', 5)),
    at([-700, -300], twig()) + at([700, -300], mirrored(twig())),
    times(44, i =>
      chip(oval(((i * 397) % 1370) - 685, ((i * i * 61) % 600) - 300, 5, 3.4), [PINK, '#ffe06a', '#ffffff'][i % 3]),
    ),
  );
}

/** The fair's red fence, with a wish on every second board and the scraps of last night's crackers. */
export const fairFence = (): Picture =>
  front(
    {
      panels: [RED, '#d8283c'],
      marks: [at([0, 6], gilded('M0-19L19 0L0 19L-19 0Z'), written('福', 0, 1, 20, '#a01424')), ''],
      hanging: [gilded('M-25-2H25V5H15V11H7V5H-7V11H-15V5H-25Z')],
      posts: [piece('M-6 4V-10H6V4Z', RED) + gilded('M0-30Q12-18 6-9H-6Q-12-18 0-30Z')],
      rim: JADE,
    },
    [drawing([100, 120], at([0, 14, 1], hanging(0, 0, 0.8))), 24, 56],
    [firecrackers(), 74, 70],
  );

/**
 * The cuff comes last to cover the joint of shaft and shoe. A shoe reaches 42 to either side of x,
 * so boots at -44 and 44 leave a gap of 4. The puffer draws them before the coat, which ends at
 * 124 and so hides their tops at 104.
 */
const boot = (x: number): Ink =>
  inks(
    piece(
      `M${x - 30} 104H${x + 30}L${x + 34} 158H${x - 34}Z`,
      GILT,
      folds(`M${x - 20} 112V150M${x} 112V150M${x + 20} 112V150`, GILT, 3),
    ),
    piece(
      `M${x - 42} 160Q${x - 40} 140 ${x} 142Q${x + 40} 140 ${x + 42} 160Q${x + 40} 178 ${x} 178T${x - 42} 160Z`,
      RED,
    ),
    at([x, 140], piece(fluffy(10, 40, 13), SNOW)),
  );

/** A puffer that looks out of a dancing lion's mouth, with firecrackers in hand. */
export const lionPuffer = (): Picture =>
  drawing(
    [372, 390],
    at([96, 60, 1, -24], piece('M0 0Q60-30 56-80Q84-40 60 6Q40 44 0 40Z', GILT)),
    boot(-44) + boot(44),
    piece(
      'M-104 20Q-112 110-70 124H70Q112 110 104 20Z',
      RED,
      times(3, row =>
        line(
          times(9, i => `M${-108 + i * 24} ${48 + row * 26}q12 18 24 0`),
          GILT,
          4,
        ),
      ),
    ),
    piece(fluffy(20, 122, 108), SNOW),
    piece('M0-96C80-96 106-44 98 14C92 62 50 82 0 82C-50 82-92 62-98 14C-106-44-80-96 0-96Z', RED),
    solid('M-76 10Q0-24 76 10Q84 78 0 84Q-84 78-76 10Z', ['#7a1030', '#4a0820'], '#3a0418'),
    solid(oval(0, 40, 58, 42), ['#ffe86a', '#ffc83a', '#fffbe0 0.72'], '#8a4a06'),
    bothSides(eye(22, 28, 14, '#fff', -0.1), shape(oval(42, 46, 8, 5), '#ff7a7a99')),
    solid('M-10 46Q0 40 10 46Q6 58 0 58T-10 46Z', ['#ff9a7a', '#e85a4a'], '#8a2a1a'),
    line('M-76 10Q0-24 76 10', '#ffe08a', 8),
    bothSides(
      piece(oval(52, -34, 33, 30), SNOW),
      eye(50, -32, 22, '#fff', -0.12),
      at([54, -70], piece(fluffy(8, 30, 11), SNOW)),
      at([98, -66, 1, 28], gilded('M-14 14Q-22-26 8-36Q26-6 14 16Z')),
    ),
    gilded('M-18-8Q0-26 18-8Q14 8 0 6Q-14 8-18-8Z'),
    at([0, -82], gilded(oval(0, 0, 21)), shape(oval(0, 0, 13), ['#ffffff', '#a8e4ff'], '#5a8ab0', 2)),
    at([0, -108], gilded('M-13 8Q-16-30 6-50Q4-26 14 8Z')),
    bothSides(ball(30, -116, 9, JADE)),
    at([-124, 40, 1, -12], rod('M10 40Q-10 20-6-6', GILT, 14)),
    at([-132, 34], string(7)),
  );

/**
 * The rocket reaches from -50 to 50, so it can be turned about its middle. The body is painted
 * over the top 4 of the stick, and the nose over the top 2 of the body, which leaves no gap
 * between the parts.
 */
const rocket = (body: string, nose: string): Ink =>
  inks(
    rod('M0 20V50', WOOD, 5),
    piece('M-16-20H16V24H-16Z', body, line('M-16-8H16M-16 12H16', GILT, 5)),
    piece('M-21-18L0-50L21-18Z', nose),
  );

/**
 * At 0.95 the rocket is 95 long, and with a tilt of 14 degrees it still fits the height of 104.
 */
export const smallFirework = (): Picture =>
  drawing([84, 104], at([0, 0, 0.95, 14], rocket('#4ac8ff', RED)), glints([26, -30, 8]));

/** A box of tubes. */
export const bigFirework = (): Picture =>
  drawing(
    [96, 96],
    times(3, i => at([-24 + i * 24, -2], piece('M-10-18H10V20H-10Z', [PINK, GILT, JADE][i]), flame(0, -26, 0.36))),
    piece('M-38 4H38V42H-38Z', RED, line('M-38 11H38M-38 35H38', GILT, 4)),
    written('如意', 0, 23, 20, '#ffe89a'),
  );

/** A golden dragon flies with it. */
export const superFirework = (): Picture =>
  drawing(
    [120, 124],
    around(10, shape('M-5-34L0-60L5-34Z', '#ffe06a99')),
    at([0, 0, 1.2], rocket(RED, GILT)),
    at([-3, 8, 0.28, -24], dragon().svg),
    glints([40, -40, 9], [-40, -26, 7]),
  );

/** What a firework leaves in the sky: dots in rings, or drooping trails. */
export function burst(colour: string, droops = false): Picture {
  // One ray that points up from the centre, for around to repeat. The drooping kind bends aside
  // and ends in a pale bead; the straight one ends in a dot with a white core. Both end about 110
  // from the centre, inside the glow's radius of 136.
  const ray = droops
    ? line('M0-24C6-80 24-104 44-96', colour, 6) + spots('#fffbe0', [44, -94, 5])
    : line('M0-40V-84', colour, 6) + spots(colour, [0, -102, 9]) + spots('#ffffff', [0, -102, 4]);
  // Opacity digits are appended to the colour, so it has to be a six-digit hex. The glow comes
  // first to stay behind fourteen rays, nine inner pairs of dots and the white heart. It leaves 4
  // free up to the picture's edge.
  return drawing(
    [280, 280],
    shape(oval(0, 0, 136), { radial: [`${colour}66`, `${colour}00`] }),
    around(14, ray),
    around(9, spots('#fff8d0', [0, -56, 5], [0, -30, 4])),
    spots('#ffffff', [0, 0, 13]),
  );
}
/**
 * Each row is the argument list of burst, spread into the call, and each key becomes a file name
 * in the burst folder. A row without a second entry takes the default and gets straight rays.
 */
export const BURSTS: Record<string, [colour: string, droops?: boolean]> = {
  red: ['#ff5a6a'],
  gold: ['#ffd03a', true],
  blue: ['#6ad4ff'],
  pink: ['#ff8ae0', true],
  green: ['#7af09a'],
};

/** The caption of a login day. */
export const dayPlate = (day: number): Picture =>
  drawing([120, 40], written(`第${['一', '二', '三', '四', '五', '六', '七'][day - 1]}天`, 0, 0, 30, '#fff6d8'));

/** The seal on the player's own firework. */
export const ownSeal = (): Picture =>
  drawing(
    [110, 110],
    piece(fluffy(14, 48, 48), RED),
    line(oval(0, 0, 38), '#ffe08a', 3),
    written('我的', 0, -10, 28, '#ffe89a') + written('烟花', 0, 18, 26, '#ffe89a'),
  );
