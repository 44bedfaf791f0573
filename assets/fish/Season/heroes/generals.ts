/** Those of the three kingdoms who are known by their cards alone: the others swim in the season's rooms. */

import { at, bothSides, gem, line, oval, times } from '@game/assets/fish/fish/drawings/pen';
import {
  BLACK_HAIR,
  bun,
  coronet,
  face,
  headband,
  helmet,
  locks,
  plume,
  SKINS,
  tresses,
} from '@game/assets/fish/fish/drawings/figures/faces';
import {
  ball,
  chip,
  type Figure,
  flame,
  folds,
  GILT,
  JADE,
  piece,
  RED,
  rod,
  SNOW,
  STEEL,
  WOOD,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  armour,
  bareChest,
  cape,
  leafPoint,
  person,
  robe,
  shaft,
  spear,
  sword,
  tassel,
} from '@game/assets/fish/fish/drawings/figures/wardrobe';

const NAVY = '#2a4a9a';
const GREY_HAIR = '#e8e8f2';

/**
 * The blade is painted after the shaft and covers its upper end, between y = -112 and -72. The
 * white line traces the cutting edge.
 */
const axe = (colour: string) =>
  shaft(WOOD, -108) +
  piece(
    'M2-112C30-132 50-120 54-92C54-70 36-56 2-72Q14-92 2-112Z',
    colour,
    line('M54-92C54-70 36-56 18-64', '#fff', 6),
  );

/**
 * The shaft's -78 is also where the blade begins. Change them together or a gap opens, and the
 * tassel at -76 hides the joint.
 */
const glaive = (colour: string) =>
  shaft('#5a2a30', -78) +
  piece('M-6-78V-120Q0-152 26-160C32-128 26-100 8-78Z', colour, folds('M2-84Q6-120 20-148', colour)) +
  tassel(-76);

/**
 * An ordinary spear with a side hook added in the blade's colour.
 */
const hookedSpear = (colour: string) =>
  spear('#2a3a5a', leafPoint(colour), NAVY) + piece('M4-112Q30-112 32-84Q20-98 4-96Z', colour);

/**
 * Two folds at x = -4 and 4 suggest the roll, and the red line is its ribbon.
 */
const scroll = (colour: string) =>
  piece('M-12-40H12V18H-12Z', colour, folds('M-4-40V18M4-40V18', WOOD), line('M-12-10H12', RED, 4));

/**
 * The tip starts at y = -44, just where the rod ends.
 */
const brush = () => rod('M0 26V-44', WOOD, 7) + chip('M-7-44Q-10-62 0-76Q10-62 7-44Z', '#3a3050');

/**
 * The brim line and the gem lie over the cap, so they must follow it. Only the brim takes the trim
 * colour; the gem stays jade.
 */
export const squareCap = (colour: string, trim = GILT) =>
  piece('M-38-32L-34-74Q0-90 34-74L38-32Q0-46-38-32Z', colour, line('M-40-35Q0-49 40-35', trim, 7)) +
  gem(0, -50, 6, JADE);

/**
 * The strap runs slantwise across the face and the patch covers it at one eye, so both come after
 * the face. The skin is given twice, to the body and to the face, and the two must agree.
 */
export const xiahouDun = (): Figure =>
  person({
    outfit: armour(NAVY, '#8a1c24'),
    girth: 1.2,
    skin: SKINS.tanned,
    head: [
      face({ skin: SKINS.tanned, jaw: 'square', fringe: 'swept', eyes: 'fierce', mouth: 'stern', beard: 'full' }),
      line('M-50-22L46 20', '#2a2448', 6),
      piece(oval(-17, 5, 15, 14), '#2a2448'),
    ],
    holds: glaive(STEEL),
    back: [cape('#3a5ac8')],
  });

/**
 * The bare chest shows skin as well, so the same tone goes to outfit, body and face. One axe is
 * held and a second one carried.
 */
export const dianWei = (): Figure =>
  person({
    outfit: bareChest(SKINS.dark, '#5a4a8a', GILT),
    girth: 1.4,
    skin: SKINS.dark,
    head: [
      face({ skin: SKINS.dark, jaw: 'square', eyes: 'fierce', mouth: 'fangs', beard: 'bristly' }),
      at([0, -4], headband('#3a6ae0')),
    ],
    holds: axe(STEEL),
    carries: axe(STEEL),
  });

/**
 * The helmet follows the face in the list so that it sits over the hair.
 */
export const zhangLiao = (): Figure =>
  person({
    outfit: armour('#3a62b8', '#2a3a6a', STEEL),
    head: [
      face({ eyes: 'keen', iris: '#2a5ad0', mouth: 'stern', beard: 'pointed' }),
      helmet('#3a62b8', STEEL, '#35c8ff'),
    ],
    holds: hookedSpear(STEEL),
    back: [cape('#24408a')],
  });

/**
 * The carried sword is the held one at 0.9 of its size and turned by -16, which keeps the pair
 * from looking like copies.
 */
export const yueJin = (): Figure =>
  person({
    outfit: armour('#5a82c8', '#d8742a'),
    skin: SKINS.warm,
    head: [
      bun(0, -62, 14),
      face({ skin: SKINS.warm, jaw: 'plump', fringe: 'wild', eyes: 'fierce', iris: '#d8742a', mouth: 'grin' }),
      at([0, -6], headband('#e07a1a')),
    ],
    holds: sword(STEEL, '#35c8ff'),
    carries: at([0, 0, 0.9, -16], sword(STEEL, '#35c8ff')),
  });

/**
 * The banner's cloth hangs from y = -136 to -70 on a pole that reaches -140. The point at 44,-100
 * cuts the notch between its two tails, and the gilt line follows that edge.
 */
export const yuJin = (): Figure =>
  person({
    outfit: armour('#7a86a8', '#4a5a8a', STEEL),
    head: [
      face({ hair: '#8a8aa0', jaw: 'square', eyes: 'sly', mouth: 'stern', beard: 'whiskers' }),
      helmet('#7a86a8', STEEL, '#7fa0ff'),
    ],
    holds:
      shaft(WOOD, -140) +
      piece('M2-136L60-122L44-100L60-78L2-70Z', '#3a62b8', line('M2-136L60-122L44-100L60-78', GILT, 5)),
  });

/**
 * The hair colour is repeated for the loose tresses and the face, which would otherwise show two
 * different colours.
 */
export const zhangHe = (): Figure =>
  person({
    outfit: armour('#8a6ad8', '#3a2a7a', STEEL),
    head: [
      tresses('#4a3a78'),
      face({ hair: '#4a3a78', fringe: 'swept', eyes: 'proud', iris: '#8a4af0', mouth: 'smirk' }),
      plume('#b8a0ff'),
      coronet(STEEL, '#b040f0'),
    ],
    holds: spear('#4a3a78', leafPoint(STEEL), '#b8a0ff'),
  });

/**
 * The hood is two pieces: a cap over the brow, and a loose end that hangs out to x = 74 on one
 * side.
 */
export const xuHuang = (): Figure =>
  person({
    outfit: armour('#c8d4e8', NAVY),
    girth: 1.25,
    skin: SKINS.tanned,
    head: [
      face({ skin: SKINS.tanned, jaw: 'square', eyes: 'keen', mouth: 'smile', beard: 'full' }),
      piece('M-50-14C-58-62 58-62 50-14Q0-36-50-14Z', SNOW, folds('M-40-30Q0-52 40-30M-30-44Q0-58 30-44', SNOW)),
      piece('M40-24Q74-26 70 10L56-2L48 4Z', SNOW),
    ],
    holds: axe('#bfe6ff'),
  });

export const caoPi = (): Figure =>
  person({
    outfit: robe('#24306a', STEEL, '#8ac8ff'),
    head: [
      tresses(),
      face({ fringe: 'parted', eyes: 'proud', iris: '#3a6af5', mouth: 'smirk', beard: 'whiskers' }),
      coronet(STEEL, '#35c8ff'),
    ],
    holds: sword('#bfe6ff', '#3a6af5'),
    back: [cape('#3a4ab0')],
  });

/**
 * Brush and scroll fill the two hands in place of weapons.
 */
export const caoZhi = (): Figure =>
  person({
    outfit: robe('#8ad0f0', SNOW, NAVY),
    head: [tresses(), face({ fringe: 'swept', eyes: 'smiling', mouth: 'laugh' }), bun(0, -62, 15), coronet(JADE, SNOW)],
    holds: brush(),
    carries: scroll('#fff3d0'),
  });

/**
 * Two legs are painted before the body, which covers their tops; the ear and eye come last. The
 * body and trunk are one outline.
 */
const toyElephant = () =>
  rod('M-12 8V20M10 8V20', '#9ab0d8', 9) +
  piece('M-24 6C-28-26 18-28 22-8C34-8 36 8 30 18Q26 20 26 12Q24 2 18 6Q10 14-24 12Z', '#b8c8ec') +
  piece(oval(6, -8, 8, 11), '#d8e2fa') +
  ball(20, -8, 2.4, '#3a3050');

/**
 * The bun and its red ball are drawn for one side at x = 34 and mirrored by bothSides. The toy is
 * lifted by 22.
 */
export const caoChong = (): Figure =>
  person({
    outfit: robe('#ffc24a', RED, NAVY),
    head: [
      bothSides(bun(34, -44, 15), ball(34, -30, 4, RED)),
      face({ jaw: 'plump', fringe: 'bangs', eyes: 'bright', iris: '#3a8ad0', mouth: 'laugh' }),
    ],
    holds: at([0, -22], toyElephant()),
  });

/** The strategist who liked his wine. */
export const guoJia = (): Figure =>
  person({
    outfit: robe('#7ac8b8', SNOW, '#2a5a6a'),
    head: [
      tresses('#3a4a5a'),
      face({ skin: '#fff0e4', hair: '#3a4a5a', fringe: 'swept', eyes: 'sly', iris: '#1fa08a', mouth: 'smirk' }),
      bun(0, -62, 15, '#3a4a5a'),
      rod('M-24-66H26', JADE, 5),
    ],
    holds: scroll('#fff3d0'),
    carries: piece('M-10-30H10Q8-20 12-14C24-4 18 20 0 20C-18 20-24-4-12-14Q-8-20-10-30Z', '#c86a3a') + tassel(-18),
  });

/**
 * The mace's ball has radius 30 and hides the shaft's end. Its five studs are turned by 72 degrees
 * each, a full circle, and sit 30 from the centre, right on the rim.
 */
export const xuChu = (): Figure =>
  person({
    outfit: bareChest(SKINS.tanned, '#c8702a', GILT),
    girth: 1.45,
    skin: SKINS.tanned,
    head: [
      bun(0, -64, 13),
      face({ skin: SKINS.tanned, jaw: 'plump', eyes: 'fierce', iris: '#d87a1a', mouth: 'grin', beard: 'full' }),
      at([0, -5], headband('#ffb02a')),
      gem(0, -36, 7, RED),
    ],
    holds: shaft(WOOD, -78) + ball(0, -98, 30, STEEL) + times(5, i => at([0, -98, 1, i * 72], ball(0, -30, 6, GILT))),
  });

/**
 * A torch: the rod ends at y = -30 and the flame is centred above it at -48. GREY_HAIR goes to the
 * face, which draws the beard as well.
 */
export const huangGai = (): Figure =>
  person({
    outfit: armour('#c84a2a', '#5a4a3a'),
    girth: 1.2,
    skin: SKINS.tanned,
    head: [
      face({ skin: SKINS.tanned, hair: GREY_HAIR, jaw: 'square', eyes: 'fierce', mouth: 'laugh', beard: 'full' }),
      helmet('#c84a2a'),
    ],
    holds: rod('M0 24V-30', WOOD, 9) + flame(0, -48, 1.4),
    back: [cape('#8a2a1c')],
  });

/**
 * The flame is carried without a torch, at 0.9 of its size. The gem is placed over the headband,
 * so it comes after it.
 */
export const luXun = (): Figure =>
  person({
    outfit: robe('#f06a4a', SNOW, '#8a1c24'),
    head: [
      tresses('#5a3420'),
      face({ hair: '#5a3420', fringe: 'bangs', eyes: 'bright', iris: '#e07a1a' }),
      at([0, -4], headband(SNOW)),
      gem(0, -34, 6, RED),
    ],
    holds: sword('#ffe0b0', RED),
    carries: flame(0, -20, 0.9),
  });

/**
 * Six strings of three beads hang from the crown, three on each side: x is -46, -29 and -12, then
 * 12, 29 and 46, with y from -78 to -60. Gilt and jade alternate down a string. The flat board is
 * painted after them and covers the tops of the uppermost beads.
 */
export const sunQuan = (): Figure =>
  person({
    outfit: robe('#c8202c', GILT, '#3a2a5a'),
    girth: 1.1,
    head: [
      face({
        hair: '#7a3a8a',
        jaw: 'square',
        fringe: 'combed',
        eyes: 'keen',
        iris: '#1fb070',
        mouth: 'smile',
        beard: 'full',
      }),
      squareCap('#8a1c24'),
      times(6, i => times(3, j => ball((i < 3 ? -46 : 12) + (i % 3) * 17, -78 + j * 9, 3.4, j % 2 ? JADE : GILT))),
      piece('M-58-80L-46-94H48L60-80Z', '#3a2a5a', line('M-58-81H60', GILT, 5)),
    ],
    holds: sword(GILT, JADE),
    back: [cape('#e8484a')],
  });

/**
 * Shares squareCap with sunQuan but leaves out the beads and the board.
 */
export const luSu = (): Figure =>
  person({
    outfit: robe('#b8603a', '#ffe6b0', '#5a3a20'),
    girth: 1.15,
    skin: SKINS.warm,
    head: [
      face({ skin: SKINS.warm, jaw: 'plump', eyes: 'smiling', mouth: 'smile', beard: 'pointed', fringe: 'combed' }),
      squareCap('#7a3a24'),
    ],
    holds: scroll('#fff3d0'),
  });

/**
 * The straw hat reaches 78 to either side, wider than the other headgear here. The oar's blade
 * overlaps its rod from y = -66 to -70, so no gap shows.
 */
export const lvMeng = (): Figure =>
  person({
    outfit: robe('#f4f0e6', '#d8484a', '#8a2a2a'),
    skin: SKINS.warm,
    head: [
      face({ skin: SKINS.warm, jaw: 'square', eyes: 'keen', iris: '#a03a20', mouth: 'smirk', beard: 'whiskers' }),
      piece('M-78-14L0-78L78-14Q0-40-78-14Z', '#e8c070', folds('M-50-28L0-76L50-28M-24-32L0-76L24-32', WOOD)),
    ],
    holds:
      rod('M0 70V-70', WOOD, 7) + piece('M-13-66Q-16-120 0-136Q16-120 13-66Z', '#d8a060', folds('M0-70V-128', WOOD)),
  });

/**
 * The lock of hair comes first in the list and so lies behind the face, while plume and helmet
 * follow it.
 */
export const zhaoYun = (): Figure =>
  person({
    outfit: armour('#eef4ff', '#2aa8c8', STEEL),
    head: [
      locks('M30-36C66-30 60 10 62 40Q46 30 40 14Z', BLACK_HAIR),
      face({ fringe: 'swept', eyes: 'bright', iris: '#2a8ac8' }),
      plume(SNOW),
      helmet('#eef4ff', '#7fd6ff', '#35c8ff'),
    ],
    holds: spear('#7a8ab8', leafPoint('#bff4ff')),
    back: [cape('#8ae0d0')],
  });
