/** The archer who shot down nine suns, the sky that he emptied, his forge and the map of the heavenly treasure. */

import { BACKDROP_SIZE, type Picture } from '@game/assets/art';
import { arrow, bow } from '@game/assets/fish/cannon/skin/recipe/bow';
import { bun, face, headband, SKINS } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  around,
  ball,
  chip,
  dashed,
  flame,
  folds,
  gilded,
  GILT,
  JADE,
  piece,
  RED,
  rod,
  STEEL,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { armour, cape, cloud, person, tassel } from '@game/assets/fish/fish/drawings/figures/wardrobe';
import {
  at,
  bothSides,
  drawing,
  gem,
  glints,
  type Ink,
  line,
  oval,
  shape,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Shared by the anvil, the hammer head and the hanging fire bowls, so they look like one metal.
 */
const IRON = '#5a5478';

/**
 * Bow and arrow are placed upright first and then turned together by 45 degrees, so the arrow
 * stays on the string's axis.
 */
export const sunBow = (): Picture =>
  drawing([176, 176], at([0, 0, 0.92, 45], at([0, 4], bow(46)), at([0, -12], arrow())));

/**
 * Same build as the cave token: tassel behind, gilded plate, smaller jade plate, then the sign on
 * top.
 */
export const emperorToken = (): Picture =>
  drawing(
    [84, 84],
    at([0, 24, 0.6], tassel(0)),
    gilded('M-26-26Q0-50 26-26V20Q0 32-26 20Z'),
    piece('M-19-22Q0-40 19-22V15Q0 24-19 15Z', JADE),
    written('君', 0, -5, 30, '#fff'),
  );

/**
 * The sun disc goes into the figure's back layer with the cape, so it stands behind him like a
 * halo.
 */
export function archer(): Picture {
  const { back, body, head, arm } = person({
    outfit: armour(GILT, RED, '#fff2d8'),
    skin: SKINS.warm,
    head: [
      bun(0, -60, 17),
      face({ skin: SKINS.warm, fringe: 'wild', eyes: 'keen', mouth: 'smirk' }),
      headband(RED),
      gem(0, -29, 7, GILT),
    ],
    carries: at([-4, 0, 0.95, -80], at([0, 26], bow())),
    holds: at([0, -26], arrow()),
    back: [shape(oval(0, -40, 98), { radial: ['#fff3a0', '#ffb02e 0.8', '#ff6a1c'] }), cape(RED)],
    standsOn: cloud('#fff0d8'),
  });
  // Back to front: the arm comes last, so that it and what it holds pass over the head.
  return drawing([280, 300], back, body, head, arm);
}

/**
 * Twelve rays start at 1.05 r, just clear of the disc, and end at 1.5 r. A canvas therefore needs
 * a half side of at least 1.5 r.
 */
export const sun = (r: number, colour = '#ffd23c'): Ink =>
  around(12, shape(`M${-r * 0.2} ${-r * 1.05}L0 ${-r * 1.5}L${r * 0.2} ${-r * 1.05}Z`, colour)) +
  shape(oval(0, 0, r), { radial: ['#fffbe0', colour] });

/**
 * With r 58 the rays reach 87, just inside the half side of 88. The bow's canvas has the same
 * size, so its ink can be laid over the sun unmoved.
 */
export const bowBeforeSun = (): Picture => drawing([176, 176], sun(58, '#ffe680'), sunBow().svg);

/**
 * Rays of r 11 reach 16.5 of the 17 available, so a larger sun needs a larger canvas.
 */
export const sunMark = (colour: string): Picture => drawing([34, 34], sun(11, colour));

/**
 * The point given is at the eaves, not the ground: the walls reach 56 times the scale below it.
 * The roof follows the walls to cover their upper edge.
 */
const pavilion = (x: number, y: number, scale: number, wall: string, tiles: string): Ink =>
  at(
    [x, y, scale],
    chip('M-46 0H46V56H-46Z', wall),
    chip('M-14 56V24Q0 8 14 24V56Z', '#5a1c30'),
    piece('M-80-4Q-46 0-34-34H34Q46 0 80-4Q70 14 52 14H-52Q-70 14-80-4Z', tiles),
    ball(0, -40, 7, GILT),
  );

/**
 * Height and size both repeat every three suns, larger ones hanging lower: sun 4 is at (-72, -204)
 * with radius 22. The low clouds come last and so lie in front of the pavilions.
 */
export const tenSuns = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#4a1460', '#b8283c 0.4', '#ff8a2a 0.8', '#ffd06a']),
    times(10, i => `<g opacity="0.6">${at([-640 + i * 142, -250 + 46 * ((i * 7) % 3)], sun(16 + (i % 3) * 6))}</g>`),
    bothSides(pavilion(560, -90, 1.2, '#d8403a', GILT), at([560, -150, 1.3], cloud('#ffc8a8'))),
    times(8, i => at([-640 + i * 184, 110 + (i % 2) * 30, 1.5], cloud(i % 2 ? '#ffd8b0' : '#ffb890'))),
  );

/** Fills a page. */
export const smithy = (): Picture =>
  drawing(
    [760, 484],
    shape('M-380-242H380V242H-380Z', { radial: ['#a8401c', '#4a1428 0.6', '#200a1c'] }),
    line(
      times(
        7,
        row =>
          `M-380 ${-200 + row * 60}H380` + times(8, i => `M${-380 + i * 110 + (row % 2) * 55} ${-200 + row * 60}v60`),
      ),
      '#00000030',
      3,
    ),
    shape('M-380 130H380V242H-380Z', ['#3a1424', '#180814']) + line('M-380 130H380', '#ff8a3a66', 3),
    bothSides(
      dashed('12 7', line('M300-242V-70', '#8a7a98', 6)),
      flame(300, -64, 1.1),
      piece('M262-60H338Q330-20 300-20Q270-20 262-60Z', IRON, line('M260-58H340', GILT, 7)),
    ),
  );

/**
 * The small sun sits on the anvil's waist, its rays reaching 18 from its centre.
 */
export const anvil = (): Picture =>
  drawing(
    [220, 110],
    piece(
      'M-104-46H86V-18Q44-14 40 14L66 34V48H-56V34L-30 14Q-34-14-56-18Q-92-22-104-46Z',
      IRON,
      line('M-104-44H88', STEEL, 8),
      line('M-58 44H68', GILT, 9),
    ),
    at([5, 2], sun(12)),
  );

/**
 * The handle ends at x 90, which is 0.95 of the 200 wide canvas. The smithy anchors the sprite
 * there so that it swings about the grip; move the handle's end and that anchor has to follow.
 */
export const hammer = (): Picture =>
  drawing(
    [200, 100],
    rod('M-60 0H90', WOOD, 13),
    piece('M-92-42H-36V42H-92Z', IRON, line('M-94-30H-34M-94 30H-34', GILT, 7)),
    gem(-64, 0, 9, RED),
  );

/**
 * The studs, 3.6 in radius at distance 40, fit the gilded band between 36 and 44. The faint flame
 * marks an unlit bowl, and the bright fire is laid over it once lit.
 */
export const brazier = (): Picture =>
  drawing(
    [96, 96],
    gilded(oval(0, 0, 44)),
    shape(oval(0, 0, 36), { radial: ['#4a2030', '#200a1c'] }, '#7a3b00'),
    `<g opacity="0.2">${flame(0, 12, 0.9)}</g>`,
    around(8, ball(0, -40, 3.6, RED)),
  );

/**
 * Used for lit bowls, the flying spark and the whirling fires alike.
 */
export const fire = (): Picture => drawing([64, 84], flame(0, 18, 1.4));

/**
 * The side of 228 is three pieces of 76, so it must change together with PIECE. The dashed path is
 * drawn after the hills and stops at (20, -34), beside the foot of the pavilion, which comes later
 * still and stays on top.
 */
export const treasureMap = (): Picture =>
  drawing(
    [228, 228],
    shape('M-114-114H114V114H-114Z', { radial: ['#fff2c8', '#f0c070'] }),
    shape('M-114 50Q-60 30-30 66T60 80T114 60V114H-114Z', '#6ac8e8') +
      line('M-90 90q10-8 20 0t20 0M30 100q10-8 20 0t20 0', '#fff', 2.4),
    [
      [-76, 6, 1],
      [-46, 16, 0.7],
      [80, 40, 0.8],
    ]
      .map(([x, y, scale]) =>
        at([x, y, scale], piece('M-34 24L0-34L34 24Z', '#6ab86a', folds('M0-34L6 24', '#6ab86a'))),
      )
      .join(''),
    at([-76, -76], sun(16, '#ff9a2a')),
    dashed('3 10', line('M-84 70C-20 60 40 60 20 24S-30-20 20-34', RED, 5)),
    at([54, -92, 0.6], cloud()) + pavilion(54, -66, 0.66, RED, GILT) + glints([96, -92, 10], [8, -84, 7]),
  );
