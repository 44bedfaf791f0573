/** The figureheads. As with the pen, y points down; each is drawn around the middle of its face. */

import { adjust, canvas, type Picture } from '@game/assets/art';
import { FIGURES } from '@game/assets/fish/fish/drawings/figures';
import { muzzle } from '@game/assets/fish/fish/drawings/figures/beasts';
import { eyes, face } from '@game/assets/fish/fish/drawings/figures/faces';
import { mechaHead } from '@game/assets/fish/fish/drawings/figures/monsters';
import {
  around,
  ball,
  bolt,
  chip,
  flame,
  folds,
  gilded,
  GILT,
  inks,
  JADE,
  piece,
  RED,
  rod,
  SNOW,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  eye,
  gem,
  glints,
  type Ink,
  line,
  oval,
  shape,
  spots,
  within,
} from '@game/assets/fish/fish/drawings/pen';

const INK = '#2a2c40';

/**
 * Layered from the back: the disc of radius 44 covers the inner ends of the spokes, which start at
 * 30, so only the handles show outside it. The white strokes form an anchor over the blue middle,
 * with its ring at -20.
 */
const helm = inks(
  around(8, rod('M0-30V-58', '#8a4a24', 7) + ball(0, -60, 6, GILT)),
  gilded(oval(0, 0, 44), shape(oval(0, 0, 30), ['#1b6fd0', '#0b3f8a'])),
  rod('M0-16V20M-10-6H10M-18 4Q-14 22 0 22Q14 22 18 4', SNOW, 5),
  line(oval(0, -20, 5), SNOW, 4),
);

/** The sea's power, caught in a glass. */
const waterCore = inks(
  piece(oval(0, 0, 46), '#d4e2f4', shape(oval(0, 0, 37), ['#0b4a6a', '#12808a'])),
  shape('M-37 2C-22-14-10 12 4 0C16-10 26-6 37 0C36 48-36 48-37 2Z', ['#c8fff4', '#2fe0c0 0.4', '#0a9a94']),
  shape('M-26-14Q-18-32 2-32Q-12-26-18-10Z', '#ffffffcc'),
  glints([12, -14, 9], [22, 14, 6]),
  spots('#ffffffaa', [-12, 18, 4], [2, 26, 3], [14, 12, 3]),
);

/** The golden crow that lives in the sun. */
const sunBird = inks(
  around(14, chip('M-9-42L0-72L9-42Z', '#ffb01c')),
  piece(oval(0, 0, 48), '#ff8a1c'),
  around(3, flame(0, -44, 0.8, 0, '#ff5a1c'), 60),
  piece(
    'M-37-2C-38-46 38-46 37-2C36 22 14 36 0 40C-14 36-36 22-37-2Z',
    '#ffd23c',
    bothSides(shape(oval(17, 2, 18, 15), '#fff6d0')),
  ),
  at([0, 1, 0.86], eyes({ eyes: 'fierce', iris: '#f0501c', brows: '#b8480c' })),
  piece('M-11 10Q0 2 11 10L0 34Z', '#e8481c'),
);

const ghost = inks(
  flame(-36, -34, 0.8, -28, '#3ad06a') + flame(36, -34, 0.8, 28, '#3ad06a'),
  piece(
    'M-46 44C-60-20-40-66 0-66C40-66 60-20 46 44L30 32L16 48L0 34L-16 48L-30 32Z',
    '#4a2a9a',
    folds('M-36 20Q-44-30-10-52M36 20Q44-30 10-52', '#4a2a9a'),
  ),
  shape('M-32 14C-40-40 40-40 32 14C20 34-20 34-32 14Z', ['#120a30', '#2a1a5a']),
  bothSides(shape('M6-2L28-14Q30 8 14 8Q6 6 6-2Z', ['#f4ffc8', '#6aff6a'])),
  shape('M-16 15L-9 20L-4 15L0 20L4 15L9 20L16 15Q0 32-16 15Z', '#a0ff7a'),
);

const godOfWealth = inks(
  bothSides(gilded('M40-44Q84-66 92-44Q84-24 42-32Z', shape(oval(72, -44, 7), RED))),
  face({ jaw: 'plump', beard: 'long', eyes: 'smiling', mouth: 'laugh' }),
  piece(
    'M-50-18C-50-44-36-44-34-56C-30-90 30-90 34-56C36-44 50-44 50-18Q0-36-50-18Z',
    RED,
    line('M-52-22Q0-42 52-22', GILT, 9),
  ),
  gem(0, -56, 9, JADE),
);

/**
 * The ears come before the face, which covers their inner parts. The dark patches belong to the
 * face piece, so the muzzle with its eyes comes out over them. The brow colour ends in 00, which
 * is fully transparent, so no brows can be seen.
 */
const panda = inks(
  bothSides(piece(oval(42, -40, 18), INK)),
  piece(oval(0, 0, 60, 52), SNOW, bothSides(at([25, 4, 1, 24], shape(oval(0, 0, 15, 20), INK)))),
  at([0, 3], muzzle({ iris: '#6a4a2a', brows: '#ffffff00', mouth: 'laugh' }, INK, 22)),
  at([34, -44, 1, 20], chip('M0 0Q-18-20 0-40Q18-20 0 0Z', '#3ac06a')),
);

const knight = mechaHead({
  paint: '#f4f8ff',
  light: '#3fe0ff',
  crest:
    bothSides(piece('M2-24L58-60L18-18Z', '#ff7a24')) + piece('M-8-20L0-66L8-20Z', SNOW) + gem(0, -22, 7, '#3fe0ff'),
});

/**
 * The white belly and the spot are marks inside the body piece. The belly runs out to 54 while the
 * outline stays within 50, so it relies on `piece` to cut it off.
 */
const koi = inks(
  around(3, piece('M0-30C-14-50-10-66 0-78C10-66 14-50 0-30Z', '#ff5a3c', folds('M0-36V-70', '#ff5a3c')), 60),
  bothSides(piece('M34 14L78 2Q68 14 76 24Q60 22 62 38Q46 34 34 28Z', '#ff5a3c')),
  piece(
    'M-50-4C-48-54 48-54 50-4C50 32 24 46 0 46C-24 46-50 32-50-4Z',
    '#ff5a3c',
    shape('M-54 22Q0-2 54 22V50H-54Z', SNOW),
    shape(oval(0, -30, 17, 13), SNOW),
  ),
  bothSides(eye(29, -4, 13, '#fffbe0'), rod('M17 32C40 34 44 52 62 50', GILT, 3.4)),
  gilded(oval(0, 26, 19, 13), shape(oval(0, 26, 12, 7), '#7a1028')),
);

/**
 * Takes a figure's head from FIGURES directly, not through LENT, because the shell has to go
 * behind it. The head keeps the figure's own size until OWN scales the whole by 0.46.
 */
const crab = inks(
  bothSides(piece(oval(60, 34, 15, 11), '#f0582a')),
  piece(oval(0, 26, 66, 40), '#f0582a'),
  at([0, 2], FIGURES[95][0]().head),
);

/** Half ice, half fire. */
const twoSouls = inks(
  within('M-100-100H0V100H-100Z', at([0, 52], FIGURES[182][0]().head)),
  within('M0-100H100V100H0Z', at([0, 52], FIGURES[181][0]().head)),
);

/** The three mechas in one: a crowned helmet between two others. */
const triad = inks(
  at([-46, 8, 0.66, -10], mechaHead({ paint: RED, light: '#ffc23c', crest: gilded('M0-20L-52-70L-14-16Z') })),
  at([46, 8, 0.66, 10], mechaHead({ paint: '#ffc81e', light: '#c08aff', crest: bolt(26, -56, 0.6, 24) })),
  mechaHead({
    paint: '#2a6ae8',
    light: '#6af0ff',
    crest: inks(
      bothSides(gilded('M4-24L60-82L44-40L20-14Z')),
      piece('M-10-22L0-92L10-22L0-12Z', '#b8f4ff'),
      gem(0, -24, 8, RED),
    ),
  }),
);

/**
 * The rays start at 38, inside the disc's radius of 40, so the disc must follow them to hide their
 * feet.
 */
const sun = inks(around(12, gilded('M-8-38L0-60L8-38Z')), gilded(oval(0, 0, 40)), gem(0, 0, 24, RED));

/** Drawn for a cannon alone, with their scale. */
// oxfmt-ignore
const OWN: Record<number, readonly [head: Ink, scale: number]> = {
  [-1]: [sun, 0.45], 1: [helm, 0.44], 2: [waterCore, 0.62], 3: [knight, 0.62], 4: [sunBird, 0.5], 5: [ghost, 0.52], 8: [koi, 0.52],
  10: [godOfWealth, 0.45], 23: [twoSouls, 0.62], 37: [panda, 0.5], 47: [crab, 0.46], 50: [triad, 0.57],
};

/** The figures that lend theirs, with its scale and the middle of its face. */
// oxfmt-ignore
const LENT: Record<number, readonly [figure: number, scale?: number, x?: number, y?: number]> = {
  6: [154], 7: [113, 0.45, 0, -62], 9: [115], 11: [110], 12: [114], 13: [111, 0.48, 0, -44], 14: [112], 15: [91], 16: [150],
  17: [71, 1.08, 14, -10], 18: [135, 0.48, 48, -26], 19: [221], 20: [210, 0.42, 0, -46], 21: [157], 22: [188], 24: [195, 0.45, 0, -20],
  25: [201], 26: [212], 27: [169], 28: [153], 29: [192], 30: [181, 0.62, 0, -56], 31: [183, 0.62, 0, -56], 32: [185], 33: [197, 0.56, -18, -52],
  34: [152], 35: [149], 36: [222], 38: [129, 0.45, 4, -60], 39: [228], 40: [187], 41: [155, 0.52], 42: [168], 43: [194, 0.42, 44, -40],
  44: [170], 45: [86, 0.42], 46: [191, 0.5, 58, -34], 48: [139, 0.5], 49: [104],
};

/**
 * Gives a head with the middle of its face on the origin. OWN is asked first, then LENT; together
 * they hold -1 and 1 to 50 without overlap. A kind in neither, such as 0, throws when the missing
 * entry is destructured.
 */
function headOf(kind: number): Ink {
  // `in` compares keys as text, so -1 is found as well.
  if (kind in OWN) return at([0, 0, OWN[kind][1]], OWN[kind][0]);
  // An entry may stop early: [154] means a scale of 0.45 and a face at (0, -50).
  const [figure, scale = 0.45, x = 0, y = -50] = LENT[kind];
  // The inner `at` brings the face to the origin before the outer one scales, so x and y count in
  // the figure's own units. Kind 18 has its face at (48, -26): the shift is (-48, 26), and a point
  // 10 to the right of the face ends at 4.8.
  return at([0, 0, scale], at([-x, -y], FIGURES[figure][0]().head));
}

/**
 * The factor of 1.16 comes on top of the table's scale, so 0.45 ends as 0.522. The head is drawn
 * in a box of 240 and then set on a canvas of 130 by 132, which a larger scale must still fit.
 */
export const figurehead = (kind: number): Picture =>
  canvas([130, 132], adjust(drawing([240, 240], at([0, 0, 1.16], headOf(kind))), { shadow: 2.5 }));
