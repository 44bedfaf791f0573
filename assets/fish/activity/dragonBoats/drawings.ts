/** What both dragon-boat events are drawn with: rice dumplings, and boats seen from above and from the side. */

import { mix, type Paint, type Picture } from '@game/assets/art';
import {
  at,
  bothSides,
  drawing,
  eye,
  gem,
  glints,
  GOLD,
  type Ink,
  limb,
  line,
  moved,
  oval,
  shape,
  shell,
  type Skin,
  skinOf,
  solid,
  spots,
  times,
  trunk,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Fills the golden pieces of both boats and the blade of the oar, with `GOLD.edge` as their
 * outline. The colours go from the palest to the deepest.
 */
export const GILT: Paint = ['#fff3a0', '#ffc21a', '#f08c0a'];
/**
 * The floor of `raceBoat`. It is the hull's own outline at 0.83 by 0.86, painted over the coloured
 * hull, so a rim in the team's colour stays in sight: at y 0 the hull reaches x 84, the golden
 * line about 78 and the wood about 70.
 */
const WOOD: Paint = ['#f2c88a', '#c98a4a'];
/**
 * Has to stay a six-digit hex value, because `raceBoat` appends `55` to it for the seams between
 * planks. The steamer's slats repeat this colour with an alpha of their own, so a change here
 * doesn't reach them.
 */
const WOOD_EDGE = '#6b3d14';
/**
 * `dumpling` takes the outline of the leaf and of its front fold from `edge`. The veins repeat
 * that colour by hand as `#17491f` with alpha digits, so a new edge has to be copied there.
 */
const LEAF = skinOf('#5fae4a', { back: '#2f7a38', belly: '#c8f09a', edge: '#17491f' });

/** By team: green, red and blue. */
export const TEAM_SKINS: readonly Skin[] = [
  skinOf('#3fc07a', { back: '#14804a', belly: '#d4ffdc', edge: '#0a4426' }),
  skinOf('#f2604a', { back: '#b4261e', belly: '#ffe0c8', edge: '#64110c' }),
  skinOf('#4a9cf0', { back: '#1c5cb8', belly: '#d8f0ff', edge: '#0c2f68' }),
];

/** Wrapped in a reed leaf and tied with red thread. */
export const dumpling = (): Ink =>
  solid(
    'M0-42Q10-42 16-30L44 20Q50 36 32 38H-32Q-50 36-44 20L-16-30Q-10-42 0-42Z',
    ['#a8e07a', '#4f9c42', '#2f7a38'],
    LEAF.edge,
    line('M-14-30L-4 40M-2-42L22 40M14-30L44 30M-24-14L-30 40', '#17491f55', 2),
    shape('M-50 12Q0-8 50 26V52H-50Z', ['#8fd060', '#3f8f3c'], LEAF.edge, 1.6),
    line('M-50 22Q0 6 50 38M-46 34Q-10 20 24 42', '#17491f44', 2),
  ) +
  line('M-38 6L34-2M-44 24L44 12', '#d2302a', 4.5) +
  bothSides(line('M2 6Q16-8 20 4Q16 12 2 6', '#d2302a', 3.5)) +
  spots('#ff6a4a', [0, 6, 5]) +
  line('M-12-24Q-20-8-26 0', '#ffffff88', 4);

/**
 * Puts a single dumpling on a canvas of its own. `steamer` calls `dumpling` directly instead,
 * because it needs the bare ink to place, enlarge and tilt several on one canvas. The outline
 * reaches from -50 to 50 and from -42 to 38, so a larger dumpling needs a larger canvas here.
 */
export const dumplingPicture = (): Picture => drawing([106, 92], dumpling());

/** A bamboo steamer full of dumplings. */
export const steamer = (): Picture =>
  drawing(
    [320, 210],
    shape(oval(0, 88, 150, 14), '#00000022'),
    at([-78, -30], dumpling()) + at([78, -30], dumpling()) + at([0, -46, 1.25], dumpling()),
    at([-40, -6, 1, -8], dumpling()) + at([42, -6, 1, 8], dumpling()),
    solid(
      'M-146 10Q0 44 146 10V62Q140 92 0 94Q-140 92-146 62Z',
      ['#f6d79a', '#d69a52', '#a8682c'],
      WOOD_EDGE,
      times(13, i => line(`M${-132 + i * 22} 4V96`, '#6b3d1444', 2)),
      line('M-148 34Q0 66 148 34M-148 62Q0 94 148 62', '#fff0c888', 5),
    ),
    line('M-146 11Q0 45 146 11', '#fff0c8', 5),
  );

/** A head from above, snout up, for the bow of a boat. */
const bowHead = (skin: Skin): Ink =>
  bothSides(
    limb('M14-8Q30 8 28 30M22 12Q36 12 42 24', '#ffcf4a', GOLD.edge, 4.5),
    solid('M20-14Q42-20 46 0Q36 6 20 6Z', GILT, GOLD.edge),
    line('M12-52Q34-62 38-44', '#ffcf4a', 3.5),
  ) +
  shell('M0-66Q18-66 20-46Q30-30 26-6Q18 20 0 22Q-18 20-26-6Q-30-30-20-46Q-18-66 0-66Z', skin) +
  times(3, i => shape(`M-7 ${-2 + i * 11}L0 ${-16 + i * 11}L7 ${-2 + i * 11}Z`, GILT, GOLD.edge, 1.4)) +
  bothSides(eye(14, -30, 8), line('M6-42Q16-48 24-40', skin.edge, 4), spots(skin.edge, [6, -58, 2.6]));

/** From above: a slim bow under the dragon's head, and a stern that tapers like a leaf. */
const HULL = 'M0-112C26-104 76-78 84 0C90 56 84 116 0 156C-84 116-90 56-84 0C-76-78-26-104 0-112Z';
/**
 * Each pair is the upper edge and half the width of a bench: [24, 68] becomes a plank from x -68
 * to 68 and from y 24 to 40. They lie 60 apart, and the middle one is wider because the hull
 * bulges there. `raceBoat` paints them after the floor and before the dragon's head, so a change
 * to `HULL` or to the floor's scale calls for new widths.
 */
const BENCHES = [
  [-36, 60],
  [24, 68],
  [84, 60],
];

/** From above, with room for two rows of three seats. */
export const raceBoat = (skin: Skin, jewel?: string): Picture =>
  drawing(
    [236, 316],
    bothSides(line('M44-110Q94-76 100 6M78-110Q102-90 110-56', '#ffffffb0', 4)),
    at([6, 8], shape(HULL, '#04204a33')),
    solid(
      HULL,
      { across: [skin.back, `${mix(skin.flank, '#fff', 0.35)} 0.25`, skin.flank, skin.back] },
      skin.edge,
      moved('translate(0 1) scale(0.93 0.95)', line(HULL, '#ffd65a', 5)),
    ),
    moved(
      'translate(0 4) scale(0.83 0.86)',
      shape(HULL, WOOD, WOOD_EDGE, 2.6),
      line('M0-100V146M-30-82V134M30-82V134M-60-44V108M60-44V108', `${WOOD_EDGE}55`, 2),
    ),
    ...BENCHES.map(([y, end]) =>
      shape(`M${-end} ${y}H${end}V${y + 16}H${-end}Z`, ['#ffe6b8', '#dca468'], WOOD_EDGE, 2),
    ),
    at([0, -92, 0.96], bowHead(skin)),
    jewel && gem(0, -70, 8, jewel),
  );

/**
 * Lies flat with its blade to the right, and the origin is near the middle of its length. The
 * shaft ends at x 20 while the blade begins at 14, and the blade is painted later, so it hides the
 * joint. From -42 to 42 it leaves 4 free at either end of the canvas for the outline.
 */
export const oar = (): Picture =>
  drawing(
    [92, 26],
    limb('M-42 0H20', '#e0a860', WOOD_EDGE, 3.4),
    solid('M14-8Q34-12 42 0Q34 12 14 8Z', GILT, GOLD.edge),
  );

/** From the side, swimming to the right. The rowers are the event's own. */
export const longBoat = (skin: Skin, rower: Ink): Picture =>
  drawing(
    [350, 192],
    times(4, i => at([-104 + i * 48, 8], rower)),
    at([-150, 14, 0.8], solid('M10 26Q-30 10-24-34Q-4-30 0-14Q8-34 24-34Q14 0 30 24Z', GILT, GOLD.edge)),
    trunk(
      'M-156 26Q-40 40 84 28Q112 24 112-8Q110-44 138-52Q154-50 146-30Q136 0 140 22Q128 66 60 72H-96Q-142 66-156 26Z',
      skin,
      times(16, i => line(`M${-140 + i * 16} 34q8 12 16 0`, '#ffffff66', 2.4)),
      line('M-150 34Q-40 50 90 38', '#ffd65a', 6),
    ),
    at(
      [134, -42],
      limb('M-4-16Q-22-30-18-46M-14-30Q-28-34-34-30', '#ffcf4a', GOLD.edge, 4),
      solid('M-20-6Q-40-2-34 18Q-20 20-10 10Z', GILT, GOLD.edge),
      trunk('M-22-14Q-4-30 14-18Q36-14 38-2Q38 8 26 10Q8 22-12 16Q-28 8-22-14Z', skin),
      line('M12 4Q26 6 36 2', skin.edge, 2.4),
      eye(4, -8, 7),
      spots(skin.edge, [31, -7, 2]),
      line('M28 8Q40 20 34 32', '#ffcf4a', 3),
    ),
    glints([-40, 46, 6]),
  );

/** Ripples that cover the foot of a boat. */
export const wave = (): Picture =>
  drawing(
    [370, 46],
    shape('M-180 6' + times(9, () => 'q10-14 20-4t20 4') + 'V22H-180Z', ['#e8fff8ee', '#5cc8e000']),
    line('M-180 6' + times(9, () => 'q10-14 20-4t20 4'), '#ffffff', 3),
  );
