/** What is cooked, bought and hung up in the new-year days, each around the origin and some 90 high. */

import {
  around,
  ball,
  chip,
  fluffy,
  folds,
  gilded,
  GILT,
  piece,
  RED,
  rod,
  SNOW,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  eye,
  glints,
  type Ink,
  line,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * The light colour gets 88 added to make it half clear, so it must be written with six hex digits.
 * The cord and tassel are drawn first, and the body hides where they join. The top of the cord is
 * at y -52.
 */
export const lantern = (colour = RED, light = '#ffe27a'): Ink =>
  rod('M0-34V-52M0 34V58', GILT, 4) +
  piece(
    oval(0, 0, 44, 34),
    colour,
    spots(`${light}88`, [0, 0, 24]),
    folds('M-16-33Q-28 0-16 33M16-33Q28 0 16 33', GILT, 3),
  ) +
  piece('M-20-42H20V-30H-20ZM-20 30H20V41H-20Z', GILT);

/** It stands on its grip. */
export const broom = (): Ink =>
  rod('M0 60V-40', WOOD, 6) +
  piece('M-12-40H12L30-98Q0-108-30-98Z', '#e8c060', folds('M-8-44L-16-98M0-44V-100M8-44L16-98', WOOD, 3)) +
  rod('M-12-42H12', RED, 7);

/** It stands on its grip, too. */
export const duster = (): Ink =>
  rod('M0 72V-6', WOOD, 6) +
  at(
    [0, -42],
    piece(fluffy(14, 23, 46), '#e8742c', folds('M-13-22Q0-12 13-22M-16 0Q0 10 16 0M-13 22Q0 32 13 22', '#8a3a10', 4)),
  ) +
  rod('M-10 4H10', RED, 7);

/** A heap of what winter and the last firecrackers have left in the yard. */
export const leaves = (): Ink =>
  times(11, i =>
    at(
      [((i * 37) % 80) - 40, 14 - ((i * 13) % 30) * (i % 3 ? 0.8 : 0.4), 1, i * 47],
      chip('M-13 0Q0-10 13 0Q0 10-13 0Z', ['#c8802c', '#a8562c', RED][i % 3]),
    ),
  );

/**
 * A single soft cloud without an outline. The final cc in its colour lets some of what lies behind
 * show through.
 */
export const puff = (): Ink => shape(fluffy(8, 26, 19), '#d8ccb8cc');

/**
 * At 192 by 160 it covers nearly the whole pane, whose window is 200 by 170 around the same
 * origin. Remainders place the nine blotches the same way each time: blotch 3 gets x 201 % 150 -
 * 75 = -24 and y 123 % 120 - 60 = -57. Both layers are partly clear, so the window shows through.
 */
export const grime = (): Ink =>
  shape('M-96-80H96V80H-96Z', '#7a6a4ab0') +
  times(9, i => at([((i * 67) % 150) - 75, ((i * 41) % 120) - 60], shape(fluffy(7, 18, 11), '#4a3a2a66')));

/**
 * The ruffled rim is drawn first and the body covers its lower half, so only the part above y 0
 * shows, as if it lined the basket.
 */
export const basket = (): Ink =>
  piece(fluffy(14, 30, 8), '#d8a050') +
  piece(
    'M-30 0H30L22 40Q0 48-22 40Z',
    '#e0b060',
    folds('M-27 12Q0 20 27 12M-24 26Q0 34 24 26M-10 2L-8 42M10 2L8 42', WOOD, 3),
  );

/**
 * The base is at y 46, and the inn's shelves rely on that to set the jars down. The red diamond
 * has to come before the letter, which is written on it.
 */
export const jar = (): Ink =>
  piece('M-26-30C-58-10-50 44-24 46H24C50 44 58-10 26-30Z', '#a8562c', folds('M-42 4Q0 16 42 4', '#a8562c', 3)) +
  piece(fluffy(10, 32, 14), RED) +
  chip('M0-22L24 4L0 30L-24 4Z', RED) +
  written('酒', 0, 4, 24, '#ffe27a');

/** A window flower, cut from red paper. */
export const paperCut = (): Ink =>
  shape(fluffy(12, 84), RED, '#8a1020', 3) +
  around(8, shape('M0-72Q14-58 0-42Q-14-58 0-72Z', '#fff0e0')) +
  around(8, at([0, 0], shape('M-12-34Q0-44 12-34Q0-26-12-34Z', '#fff0e0'))) +
  shape(oval(0, 0, 24), '#fff0e0') +
  written('福', 0, 0, 34, '#c8202c');

/**
 * Built from the bottom up: the basin, the drum, its upper face and the small dark hole. The upper
 * face has the drum's half width of 76 and is centred on the drum's flat top edge at y -24, so it
 * hides that edge and makes the drum look round.
 */
export const millstone = (): Ink =>
  piece(oval(0, 20, 100, 44), '#8a94a8') +
  piece('M-76-24V12Q0 46 76 12V-24Z', '#aab4c4', folds('M-50-8V24M-20 0V32M20 0V32M50-8V24', '#6a748a', 4)) +
  piece(oval(0, -24, 76, 30), '#c4ccd8') +
  shape(oval(-18, -26, 14, 6), '#5a6478');

/** The handle that turns it stands on the origin. */
export const crank = (): Ink => rod('M0 0V-46', WOOD, 10) + ball(0, -50, 9, RED);

/**
 * Joins a tail and a head to a shared body and legs. The body is painted over the tail's root and
 * the head over the neck, so both must be drawn in the body's own coordinates, tail to the left
 * and head to the right. The feet are at y 54.
 */
const bird = (coat: string, tail: Ink, head: Ink): Ink =>
  rod('M-6 38V54M12 38V54', '#ff9a2e', 4) +
  tail +
  piece('M-38-2C-38 46 40 50 40 4C40-18 14-30 10-14C0 0-20-8-38-2Z', coat, folds('M-18 12Q0 30 18 12', coat, 4)) +
  head;

/**
 * The comb comes before the head, which covers its lower edge; beak, wattle and eye follow on top.
 * Head and body share one colour, so the neck shows no change.
 */
export const chicken = (): Ink =>
  bird(
    '#ffb84a',
    piece('M-30 6C-64 0-66-36-42-46C-46-32-30-36-22-12Z', '#c8502c', folds('M-34-4Q-52-16-46-38', GILT, 3)),
    chip('M12-38Q6-54 18-50Q24-60 30-48Q42-50 34-36Z', RED) +
      piece(oval(22, -22, 20), '#ffb84a') +
      chip('M38-26L54-18L38-13Z', '#ff8a1c') +
      chip(oval(36, -4, 5, 8), RED) +
      eye(26, -24, 5),
  );

/**
 * Here the head differs from the coat, and the tail matches it. The feet reach y 54, lower than
 * the other foods, so FOODS scales the bird by 0.83 and lifts it 4, which brings them to about 41.
 */
export const duck = (): Ink =>
  bird(
    '#f4efe0',
    piece('M-32 4C-54 0-60-22-52-28Q-40-18-24-10Z', '#f4efe0'),
    piece(oval(20, -26, 19), '#3a9a6a') + chip('M34-28Q56-30 56-20Q46-14 34-18Z', '#ffb02e') + eye(24, -29, 5),
  );

/**
 * Each seed is turned by nine times its x, so neighbours lie at different angles but the same way
 * each time. Places are in the dish's coordinates, and the seeds must be added after the food they
 * lie on.
 */
const sesame = (...places: [number, number][]): Ink =>
  places.map(([x, y]) => at([x, y, 1, x * 9], chip(oval(0, 0, 3.4, 2), '#fff4d0'))).join('');

/**
 * Begins each plated dish, because the food has to cover its middle. Its centre is at y 32, which
 * is why the foods end near there.
 */
const plate = (): Ink => piece(oval(0, 32, 46, 12), '#e8f0ff', line(oval(0, 31, 36, 8), '#5a8ad8', 2));

/** By the names of their pictures. */
export const FOODS: Readonly<Record<string, Ink>> = {
  matang:
    plate() +
    times(3, i =>
      at(
        [-20 + i * 20, 2 - i * 4, 1, 24],
        piece('M-9-34Q0-42 9-34V28Q0 36-9 28Z', '#f0a83a', folds('M-9-18L9-26M-9 0L9-8M-9 18L9 10', WOOD, 3)),
      ),
    ) +
    sesame([-24, -12], [-16, 14], [0, -20], [4, 10], [22, -16], [20, 8]),
  tangbing:
    plate() +
    piece(oval(0, 12, 38, 16), '#e8943a') +
    piece(oval(0, -4, 38, 24), '#ffc46a', line(oval(0, -5, 27, 16), '#d8803055', 3)) +
    sesame([-20, -8], [-6, -16], [10, -14], [22, -4], [4, 4], [-12, 4]),
  niangao:
    plate() +
    piece('M-36-4L0-22L36-4V22L0 38L-36 22Z', '#f8e0b0') +
    shape('M-36-4L0-22L36-4L0 12Z', ['#fffaf0', '#ffeccc'], '#a8743a', 2) +
    spots('#c8303c', [0, -5, 7], [-16, -4, 4], [16, -4, 4]),
  doufu:
    plate() +
    piece('M-36-8L0-26L36-8V20L0 36L-36 20Z', '#f4f0e6') +
    shape('M-36-8L0-26L36-8L0 10Z', '#ffffff', '#a89a84', 2) +
    line('M-18-17L18 1M18-17L-18 1', '#d8d0c0', 2),
  rou:
    rod('M0-46V-30', WOOD, 4) +
    piece(
      'M-30-30H30Q40 10 26 42Q0 50-26 42Q-40 10-30-30Z',
      '#e8606a',
      line('M-32-10Q0-2 32-10M-34 12Q0 20 34 12', '#ffe4dc', 8),
    ) +
    line('M-29-30Q-40 10-26 42', '#f8c8a8', 7),
  ya: at([0, -4, 0.83], duck()),
  ji: at([2, -1, 0.83], chicken()),
  jiu: jar(),
};

/**
 * The colour goes only to the ruffle, which is painted last over the sack. The sack itself is the
 * same for each filling, so ruffle and grains tell the goods apart.
 */
const bundle = (colour: string): Ink =>
  piece(
    'M-30-12C-44 30-30 44 0 44C30 44 44 30 30-12Z',
    '#d8b078',
    folds('M-16 0Q-22 24-12 40M16 0Q22 24 12 40', WOOD, 3),
  ) + piece(fluffy(9, 32, 14), colour);

/**
 * Lays eight grains in two rows of four. Grain 5 has column 1 and row 1, so it lies at x -7, y -9
 * and is turned by 200. Added after bundle, they rest on top of the ruffle.
 */
const grains = (colour: string): Ink =>
  times(8, i => at([-21 + (i % 4) * 14, -18 + Math.floor(i / 4) * 9, 1, i * 40], chip(oval(0, 0, 6, 4), colour)));

/** What is used up, by the names of the props. */
export const MATERIALS: Readonly<Record<string, Ink>> = {
  MALT:
    rod('M-4 44Q0 10 6-30', '#c8902c', 5) +
    times(5, i => bothSides(at([9, -34 + i * 13, 1, 32], chip(oval(0, 0, 7, 11), '#ffc83a')))) +
    chip(oval(4, -42, 7, 11), '#ffc83a'),
  SUGAR: bundle('#fff') + glints([-10, -16, 9], [12, -12, 7]),
  RICE: bundle('#f4e8c8') + grains('#ffffff'),
  BROOM: at([0, 10, 0.6, 32], broom()),
  CLOTH: at(
    [0, 0, 1, -8],
    piece(
      'M-38-24Q-10-36 38-26Q30 4 38 28Q0 20-36 30Q-28 0-38-24Z',
      '#6ab8f0',
      line('M-30-16Q0-26 30-18M-30 20Q0 12 30 20', '#fff', 4),
    ),
  ),
  DUSTER: at([0, 6, 0.62, 32], duster()),
  SOY: bundle('#ffe08a') + grains('#ffc83a'),
  WATER:
    piece('M-32-22H32L26 40Q0 48-26 40Z', '#b8783a', line('M-31-6Q0 2 31-6M-28 24Q0 32 28 24', GILT, 4)) +
    piece(oval(0, -22, 32, 10), '#5ac8f8', line('M-14-22q7-5 14 0t14 0', '#fff', 3)) +
    line('M-32-22Q0-66 32-22', WOOD, 4),
  COPPER: times(3, i =>
    at(
      [-14 + i * 14, 14 - i * 14],
      gilded(oval(0, 0, 24), line(oval(0, 0, 17), '#b06a0c', 2), shape('M-6-6H6V6H-6Z', '#7a3e04')),
    ),
  ),
  GRAIN: bundle('#e8b040') + grains('#ffd86a'),
  PAPER: at([0, 0, 0.5, 10], paperCut()),
  PASTE:
    piece('M-34-6H34Q32 36 0 38Q-32 36-34-6Z', '#4a8ad8', line('M-32 8Q0 18 32 8', '#fff', 4)) +
    piece(oval(0, -6, 34, 11), SNOW) +
    rod('M8-8L28-46', WOOD, 6),
  WINE_TICKET:
    at(
      [0, 0, 1, -12],
      piece('M-26-40H26V40H-26Z', '#f8d890', line('M-20-34H20V34H-20Z', RED, 3), written('酒', 0, 0, 34, '#b81c2c')),
    ) + ball(18, -34, 6, RED),
};
