/** The figures and things that only the skills show. As with the pen, y points down. */

import { adjust, type Picture, rect } from '@game/assets/art';
import { dragonHead } from '../fish/drawings/figures/dragons';
import { cheeks, eyes, face, mouth } from '../fish/drawings/figures/faces';
import {
  around,
  ball,
  chip,
  type Figure,
  flame,
  fluffy,
  folds,
  gilded,
  GILT,
  JADE,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
  STEEL,
  WOOD,
  written,
} from '../fish/drawings/figures/strokes';
import { cloud, halo, leafPoint, person, robe, sword } from '../fish/drawings/figures/wardrobe';
import { at, bothSides, crown, drawing, gem, line, oval, shape, spots, times } from '../fish/drawings/pen';

/**
 * The dome is drawn first and the boat-shaped body over it. The dome runs from y -42 to 10, but
 * the rim of the body dips to -2 in the middle, so the part above that stays in sight. It is 124
 * wide: at 0.62 it fits the hand of `wealthGod`, and at 1.5 it takes 186 of the 200 that `jyb`,
 * `yyb` and `cyb` allow.
 */
const ingot = (colour: string) =>
  piece(oval(0, -16, 30, 26), colour) +
  piece('M-62-24Q-30-2 0-2T62-24Q56 34 0 36T-62-24Z', colour, folds('M-36 14Q0 28 36 14', colour, 3));

/**
 * Body, sleeves and head are separate pieces, and their folds are derived from this colour as
 * well. Giving one of them another shade would make the figure fall apart into its parts.
 */
const GHOST = '#d8ffe8';

/**
 * The key of a figure names its folder and sheet in the art, and the key of a layer names the
 * picture in that folder, so renaming either changes a path. `person` puts the layers together for
 * `wealthGod`, while `ghost` spells out its own. Inside `at` the numbers are x, y, scale and turn,
 * and nested moves add up: the ghost's head is moved up by 44 and its crown by another 54, so the
 * crown sits at y -98. Eyes and mouth are both shifted 3 to the right, which must stay equal or
 * the face comes apart.
 */
export const HEROES: Record<string, Figure> = {
  wealthGod: person({
    outfit: robe(RED, GILT, JADE, gilded(oval(0, 66, 17)), written('财', 0, 66, 24, RED)),
    girth: 1.35,
    head: [
      face({ jaw: 'plump', eyes: 'smiling', mouth: 'laugh', beard: 'pointed' }),
      bothSides(rod('M40-40H78', GILT, 5), gilded(oval(92, -40, 20, 14)), gem(92, -40, 5, RED)),
      piece(
        'M-50-18C-52-52-36-56-32-56C-34-96 34-96 32-56C36-56 52-52 50-18Q0-34-50-18Z',
        RED,
        line('M-52-22Q0-38 52-22', GILT, 10),
      ),
      gem(0, -52, 10, JADE),
    ],
    holds: at([4, -24, 0.62], ingot(GILT)),
    carries:
      piece('M-20-6H20V78H-20Z', RED) +
      rod('M-24-6H24M-24 78H24', GILT, 5) +
      gilded(oval(0, 20, 11)) +
      gilded(oval(0, 52, 11)),
    back: [halo('#ffd23c', 92)],
    standsOn: cloud('#ffe08a'),
  }),
  ghost: {
    back:
      flame(-104, -20, 1.2, -10, '#5fe07a') + flame(-84, 76, 0.9, -20, '#8a5af0') + flame(100, -84, 0.9, 10, '#5fe07a'),
    body:
      piece(
        'M-62-30H62C70 30 66 80 40 112Q26 92 10 120Q-10 96-30 122Q-44 98-84 110C-60 76-70 20-62-30Z',
        GHOST,
        folds('M-24 40Q-24 76-36 100M22 44Q24 72 14 96', GHOST, 3),
      ) + piece('M-56 6Q-92 4-98 34Q-76 44-58 34Z', GHOST),
    head: at(
      [0, -44],
      piece(oval(0, 0, 66, 60), GHOST, cheeks(38, 22)),
      at([3, 2], eyes({ eyes: 'sly', iris: '#8a3ae0' }, 24)),
      at([3, 28], mouth('fangs')),
      crown(0, -54, 1.2, -10),
    ),
    arm:
      rod('M84 20L110-6L118 14', WOOD, 4) +
      ball(118, 36, 20, '#8cff6a') +
      gilded('M106 12H130V20H106Z') +
      piece('M52 4Q84 0 92 24Q76 40 54 32Z', GHOST),
  },
};

/**
 * Turns ink that points up by 90 degrees, so that a point at (0, -10) lands at (10, 0). Moves made
 * inside are turned as well: the 46 down that `sword` is given ends up as 46 to the left. `spear`
 * therefore moves its tip by 110 outside this call, where x still means along the shaft.
 */
const pointingRight = (...inks: string[]) => at([0, 0, 1, 90], ...inks);
/**
 * One arm of the snowflake, from the centre up to y -106, with two pairs of barbs. The snowflake
 * draws six dark arms at width 19 first and then six light ones at width 11, which leaves a dark
 * rim of 4 on either side. Finishing arm by arm instead would lay the dark edge of one arm over
 * the light middle of the last.
 */
const FLAKE_ARM = 'M0 0V-106M-26-90L0-66L26-90M-18-54L0-36L18-54';
/**
 * An open zigzag from y -170 to 170, drawn three times: two wide, faint strokes make the glow and
 * a thin solid one the core. The core adds two forks that start at (16, -84) and (-14, 74), which
 * are corners of this path. If those corners move, the starts of the forks must move with them, or
 * they will hang loose beside the bolt.
 */
const BOLT = 'M8-170L-18-110L16-84L-22-20L14 6L-14 74L12 96L0 170';

/** The white ones take the colour of their skill. */
export const DRAWINGS: Partial<Record<string, Picture>> = {
  beam: rect([256, 64], ['#fff0', '#ffffffee 0.5', '#fff0'], { corner: 14 }),
  bolt: drawing(
    [100, 350],
    line(BOLT, '#ffffff30', 26),
    line(BOLT, '#ffffff70', 14),
    line(`${BOLT}M16-84L42-50L34-22M-14 74L-40 104`, '#fff', 5),
  ),
  swirl: drawing(
    [240, 240],
    around(5, shape('M0 0C30-10 50-60 6-116C84-76 70 10 0 0Z', { radial: ['#fff', '#ffffff44'] })),
  ),
  sigil: drawing(
    [240, 240],
    line(oval(0, 0, 114) + oval(0, 0, 98) + oval(0, 0, 56) + spiky(6, 98, 56), '#fff', 2.4),
    around(24, line('M0-110v8', '#fff', 3)),
  ),
  sight: drawing(
    [160, 160],
    line(oval(0, 0, 56), '#fff', 6),
    line(oval(0, 0, 30), '#fff', 2),
    around(4, line('M0-74V-42', '#fff', 7)),
    spots('#fff', [0, 0, 7]),
  ),
  wave: drawing(
    [260, 190],
    shape('M-128 92C-100 66-84-4-44-46C-10-80 56-82 90-46C108-26 100 2 80 6C84-16 60-30 38-18C4 2 20 72 128 92Z', [
      '#8aeaff',
      '#1e8ae8 0.55',
      '#1458c800',
    ]),
    line('M-84 56C-60 0-30-52 30-52M-50 62C-40 20-20-26 20-34M-16 64Q-18 24 0-4', '#ffffff77', 3),
    times(11, i => {
      // An angle in radians. As y points down, it grows clockwise: bead 0 is at -2.35, up and to
      // the left, and bead 10 at 0.35, a little below the right-hand side. The foam thus follows
      // the crest and leaves the back of the wave bare.
      const heading = 0.27 * i - 2.35;
      // The beads lie on an oval around (22, -12), 74 wide and 60 high from its centre, so bead 0
      // lands near (-30, -55). The radius grows along the crest and odd beads get 3 more: 7, 10.5,
      // 8, 11.5 and so on up to 12 for the last. Without that the foam would look like an even
      // string.
      return spots(SNOW, [22 + 74 * Math.cos(heading), -12 + 60 * Math.sin(heading), 7 + 0.5 * i + 3 * (i % 2)]);
    }),
    spots('#ffffffcc', [112, -52, 4], [120, -22, 3], [104, 30, 4], [88, -74, 3]),
  ),
  staff: drawing(
    [450, 36],
    rod('M-210 0H210', RED, 18),
    bothSides(gilded('M150-14H220V14H150Z', folds('M166-14V14M204-14V14', GILT, 3))),
  ),
  sword: drawing([160, 46], pointingRight(at([0, 46], sword('#fff8d8', '#35c8ff')))),
  spear: drawing(
    [380, 45],
    rod('M-184 0H120', '#5a6aa8', 8),
    at([110, 0], pointingRight(at([0, 0, 1.35], leafPoint(GILT)))),
    gem(110, 0, 9, '#35c8ff'),
  ),
  arrow: drawing(
    [150, 30],
    rod('M-66 0H50', GILT, 3),
    chip('M46-10L72 0L46 10Z', STEEL),
    chip('M-72-11H-52L-42 0L-52 11H-72L-62 0Z', RED),
  ),
  battleAxe: drawing(
    [150, 260],
    rod('M0-112V122', '#6a2a24', 11),
    bothSides(
      piece('M6-92Q36-92 52-120C80-84 80-46 52-12Q36-42 6-42Z', STEEL, line('M54-116C76-84 76-46 54-16', '#fff', 7)),
    ),
    gilded('M-13-98H13V-36H-13Z'),
    gem(0, -67, 8, RED),
    ball(0, 120, 8, GILT),
  ),
  wheel: drawing(
    [170, 170],
    around(8, flame(0, -54, 0.75, 40)),
    rod(oval(0, 0, 42), GILT, 10),
    around(6, rod('M0 0V-40', GILT, 4)),
    gem(0, 0, 11, RED),
  ),
  gate: drawing(
    [300, 250],
    bothSides(piece('M84-60H108V120H84Z', RED), gilded('M76 104H116V122H76Z')),
    piece('M-122-66H122V-44H-122Z', RED),
    gilded(
      'M-146-96Q-110-80-90-116H90Q110-80 146-96Q136-64 110-66H-110Q-136-64-146-96Z',
      folds('M-60-116V-66M-20-116V-66M20-116V-66M60-116V-66', GILT, 3),
    ),
    gem(0, -56, 13, JADE),
  ),
  goal: drawing(
    [260, 130],
    line(times(12, i => `M${20 * i - 110}-56V60`) + times(6, i => `M-120 ${20 * i - 44}H120`), '#ffffffaa', 1.4),
    rod('M-122 60V-56H122V60', SNOW, 7),
  ),
  tentacle: drawing(
    [130, 300],
    piece(
      'M-44 150C-70 60 10 20-6-50C-20-110 20-160 54-132C62-118 48-108 38-116C20-120 22-90 32-54C52 30 0 70 36 150Z',
      '#a04ae0',
      times(7, i => ball([10, 2, 6, 16, 22, 20, 12][i], 130 - 34 * i, 11 - i, '#ffc0e8')),
    ),
  ),
  spout: drawing(
    [130, 320],
    times(12, i => piece(oval(9 * Math.sin(0.8 * i), 146 - 24 * i, 12 + 3.6 * i, 17), i % 2 ? '#35b8f5' : '#8ae4ff')),
    times(6, i => ball(19 * i - 44, -134 - 8 * (i % 2), 13, SNOW)),
  ),
  blot: drawing(
    [240, 240],
    shape(fluffy(7, 92, 80), '#20242e44'),
    shape(fluffy(9, 66, 60), { radial: ['#10121a', '#20242eaa'] }),
    spots('#20242ecc', [98, -66, 9], [-92, 74, 12], [70, 92, 6], [-104, -48, 5]),
  ),
  fireShip: drawing(
    [240, 220],
    rod('M0 60V-96', WOOD, 6),
    piece('M-52-84Q10-100 44-84Q70-30 52 30H-48Q-34-30-52-84Z', RED, folds('M-44-54H56M-40-26H60M-42 2H58', RED, 3)),
    flame(-68, 40, 1.3, -24) + flame(66, 46, 1, -24),
    piece('M-112 30Q-70 56 0 56T114 26Q96 98 50 98H-60Q-100 92-112 30Z', WOOD, line('M-98 62Q0 88 100 60', GILT, 5)),
  ),
  icicle: drawing(
    [80, 200],
    piece('M-26 100L-34-30L0-96L34-30L26 100Z', '#a8ecff', shape('M0-96L34-30L26 100H4Z', '#3a8af044')),
  ),
  snowball: drawing(
    [200, 200],
    piece(oval(0, 0, 94), SNOW, folds('M-50-30q20-30 56-28M10 50q34-6 48-36M-56 24q4 18 20 28', '#8ab8f0', 5)),
  ),
  flame: drawing([130, 130], flame(0, 26, 2.1)),
  paw: drawing(
    [120, 120],
    gilded('M0-6C20-6 44 30 28 44Q0 36-28 44C-44 30-20-6 0-6Z'),
    bothSides(gilded(oval(16, -34, 12, 16)), gilded(oval(42, -10, 11, 14))),
  ),
  note: drawing(
    [70, 70],
    gilded('M-14 18V-22L26-32V10H20V-16L-8-9V18Z'),
    gilded(oval(-19, 20, 11, 9)),
    gilded(oval(15, 12, 11, 9)),
  ),
  feather: drawing(
    [70, 70],
    piece('M-24 28C-26-8 0-30 28-30C26 0 6 24-24 28Z', SNOW, folds('M-24 28L18-20M-8 10V-10M2-2H18', '#8a90c0')),
  ),
  snowflake: drawing(
    [240, 240],
    [line(FLAKE_ARM, '#2a7ad0', 19), line(FLAKE_ARM, '#f0fcff', 11)].map(arm => around(6, arm)).join(''),
  ),
  comet: drawing(
    [130, 130],
    shape('M-40 16L62-62L-16 40Z', ['#ffe68000', '#ffe680']),
    at([-32, 32], gilded(spiky(5, 28, 13))),
  ),
  taiji: drawing(
    [240, 240],
    piece(
      oval(0, 0, 110),
      SNOW,
      shape('M0-110A110 110 0 0 1 0 110A55 55 0 0 1 0 0A55 55 0 0 0 0-110Z', '#2a3a7a'),
      spots('#2a3a7a', [0, -55, 15]),
      spots(SNOW, [0, 55, 15]),
    ),
  ),
  pearl: drawing([60, 60], ball(0, 0, 26, '#ffe8f8')),
  dragonHead: adjust(drawing([280, 240], dragonHead()), { scale: 0.75 }),
  jyb: drawing([200, 200], at([0, 0, 1.5], ingot(GILT))),
  yyb: drawing([200, 200], at([0, 0, 1.5], ingot(STEEL))),
  cyb: drawing([200, 200], at([0, 0, 1.5], ingot(JADE))),
};
