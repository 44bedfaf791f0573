/** A stormy night above the clouds: the gate of heaven, thunder drums, and what is carried through it. */

import type { Picture, Size } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  gem,
  GILDING,
  glints,
  GOLD,
  type Ink,
  line,
  oval,
  shape,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import { front } from '../kit/place';

/**
 * Used by roof(), and so by the small side roofs and the wide upper one alike.
 */
const ROOF = ['#7fe0f0', '#2f8ac8', '#1c4a9c'];
const PILLAR = { across: ['#ff9a6a', '#d8304a 0.4', '#7a1238'] };
const CLOUD = ['#ffffff', '#d8ccff', '#9a84e8'];
/**
 * Names and colours are paired by position, so the two lists must be reordered together. The
 * pillar's edge also outlines the drum and its stand.
 */
const [ROOF_EDGE, PILLAR_EDGE, CLOUD_EDGE] = ['#0c2458', '#3c0820', '#4a34a0'];

/**
 * Drawn about the origin and 88 high, so that at() can set it anywhere by scale: at 0.5 on the
 * order it is 44 high. The defaults give gold; the box and the drum pass colours of their own, to
 * stand out from what lies beneath.
 */
const bolt = (fill = GILDING, edge = GOLD.edge): Ink => solid('M8-44L-22 6H-4L-14 44L24-10H5L22-44Z', fill, edge);

/**
 * The base is flat at y 30 and the whole is a little over 210 wide. The clouds in heaven() are
 * this one shape, varied only by place and scale.
 */
const cloud = (): Ink =>
  solid('M-110 30Q-140-4-96-18Q-92-58-48-46Q-26-84 18-58Q66-74 76-32Q124-34 112 6Q126 24 102 30Z', CLOUD, CLOUD_EDGE) +
  line('M-70 6Q-76-18-50-18T-34 2Q-40 12-50 4M22-6Q14-36 44-34T58-8Q48 4 40-8', '#8a74dc', 5);

/** An order to let its bearer through. */
export const order = (): Picture =>
  drawing(
    [96, 96],
    line('M0 30V46M-6 32L-9 46M6 32L9 46', '#ff4a6a', 4),
    gilded('M-22-42H22L32-30V24L14 34H-14L-32 24V-30Z'),
    solid('M-16-32H16L23-24V18L10 25H-10L-23 18V-24Z', ['#8a6cff', '#43299c'], '#20105c'),
    at([0, -3, 0.5], bolt()),
  );

/** A ring of jade on a silken cord. */
export const jade = (): Picture =>
  drawing(
    [96, 96],
    line('M0-34V-44M0 30V44M-5 31L-8 44M5 31L8 44', '#ffb01a', 4),
    solid(`${oval(0, -2, 34)}${oval(0, -2, 11)}`, ['#d8ffe0', '#4fd88a', '#178a5c'], '#0a4a38'),
    shape(oval(0, -2, 11), '#0a4a3855', '#0a4a38'),
    line('M-24-8Q-20-24-6-27M24 4Q20 20 6 23', '#ffffffaa', 4),
    spots('#0f7a5066', [-22, 8, 3], [-14, 18, 3], [22, -12, 3], [14, -22, 3]),
  );

/**
 * The chest and the lid meet at y -4, and the gilded band from -8 to 2 is painted later to cover
 * that seam. The straps come before the band, and the lock plate with its bolt comes last, so each
 * lies over what it fastens.
 */
export const box = (): Picture =>
  drawing(
    [104, 96],
    solid('M-44-4H44V30Q44 38 36 38H-36Q-44 38-44 30Z', ['#8a6cff', '#4a2ca8'], '#20105c'),
    solid('M-48-4Q-48-38 0-38Q48-38 48-4Z', ['#b09aff', '#6a4ad0'], '#20105c'),
    bothSides(shape('M24-35L34-31V38H24Z', GILDING, GOLD.edge)),
    shape('M-48-8H48V2H-48Z', GILDING, GOLD.edge),
    shape('M-15-16H15V12Q0 24-15 12Z', GILDING, GOLD.edge),
    at([0, -1, 0.3], bolt(['#ffffff', '#bfe8ff'], '#20105c')),
    glints([-44, -34, 9], [46, -24, 7]),
  );

/** A roof whose eaves turn up, over a width of 2. */
const roof = (half: number, height: number): Ink =>
  solid(
    `M${-half}-8Q${-half * 0.74}-16 ${-half * 0.6}${-height}H${half * 0.6}Q${half * 0.74}-16 ${half}-8L${half * 0.94} 8Q0-10 ${-half * 0.94} 8Z`,
    ROOF,
    ROOF_EDGE,
    times(15, i => line(`M${((i - 7) * half) / 12}${-height}L${((i - 7) * half) / 7.4} 8`, '#0c245844', 3)),
  ) +
  line(`M${-half * 0.6}${-height}H${half * 0.6}`, '#ffd23a', 8) +
  bothSides(spots(GILDING, [half, -10, 8]), spots(GILDING, [half * 0.6, -height, 9]));

/**
 * The foot stands at y 0 and the shaft rises to minus the height. The golden ribbon has a fixed
 * course that ends at y -180 and does not follow the height. The foot plate comes last to cover
 * the bottom of the shaft. In the gate the outer columns, 170 high, end behind the beam that spans
 * y -176 to -152.
 */
const column = (x: number, height: number): Ink =>
  at(
    [x, 0],
    solid(`M-17${-height}H17V0H-17Z`, PILLAR, PILLAR_EDGE, line(`M-20-30Q20-50 -20-80T-20-130T-20-180`, '#ffd23a', 7)),
    shape('M-25-12H25V4H-25Z', GILDING, GOLD.edge),
  );

/** It stands on the origin. */
const gate = (): Ink =>
  shape('M-126 0V-190H126V0Z', ['#fff6c0', '#ffd87a88', '#ffffff00']) +
  times(4, i => column([-230, -126, 126, 230][i], [170, 210, 210, 170][i])) +
  shape('M-262-176H262V-152H-262Z', ['#3fc0a0', '#14607c'], ROOF_EDGE) +
  times(13, i => spots(GILDING, [(i - 6) * 40, -164, 6])) +
  bothSides(at([206, -178], roof(92, 44))) +
  shape('M-150-236H150V-208H-150Z', ['#3fc0a0', '#14607c'], ROOF_EDGE) +
  at([0, -236], roof(196, 66)) +
  solid('M-48-226H48V-182H-48Z', ['#4a2ca8', '#20105c'], GOLD.edge) +
  at([0, -204, 0.4], bolt()) +
  gem(0, -318, 15, '#8a6cff');

/** On a stand, with a bolt on its skin. */
const drum = (): Ink =>
  line('M-34 74L-14 0M34 74L14 0M-40 76H40', PILLAR_EDGE, 12) +
  line('M-34 74L-14 0M34 74L14 0M-40 76H40', '#d8304a', 7) +
  solid(oval(0, 0, 50), ['#ff6a6a', '#a81c48'], PILLAR_EDGE) +
  solid(oval(0, 0, 38), ['#fffbe8', '#ffdca8'], '#8a4a1c') +
  at([0, 0, 0.62], bolt(['#b09aff', '#5a34c8'], '#20105c')) +
  times(12, i => spots(GILDING, [44 * Math.cos((i * Math.PI) / 6), 44 * Math.sin((i * Math.PI) / 6), 3.4]));

/** The terrace before the gate of heaven: white jade, with the weather that is made there. */
export const terrace = (): Picture =>
  front(
    {
      panels: ['#6a4ad8', '#5838c0'],
      marks: [
        solid(oval(0, 12, 19), ['#ffffff', '#d8ccff'], GOLD.edge) + at([0, 12, 0.36], bolt()),
        at([0, 14], line('M-20 6Q-18-10-4-6T0 8Q-8 10-8 2M20 6Q20-14 6-10', '#ffe27a', 4)),
      ],
      hanging: [shape('M-25-2H25V6Q12 16 0 6Q-12 16-25 6Z', ['#ffffff', '#d8ccff'], CLOUD_EDGE, 1.8)],
      posts: [gilded('M-6 4V-8Q-14-20 0-32Q14-20 6-8V4Z')],
      rim: '#f4eeff',
    },
    [jade(), 26, 40],
    [box(), 77, 48],
  );

/**
 * Strokes one course twice, first wide and half clear for the glow, then narrow and white for the
 * core. The other way round, the glow would tint the core.
 */
const flash = (course: string): Ink => line(course, '#b09aff77', 14) + line(course, '#ffffff', 4);

/**
 * Painted from far to near: sky, stars, moon, lightning, a row of clouds, the gate, then more
 * clouds and the drum. The gate shares x 486 with the moon, so it stands out against it, and the
 * three clouds after it hide its foot. The front clouds, at least 1.5 times full size, are wider
 * than their spacing of 198 and close into a bank. Positions are fixed for x -693 to 693 and y
 * -320 to 320, whatever the size. Remainders scatter the stars the same way each time; star 2
 * falls at (-268, -122).
 */
export const heaven = (size: Size): Picture =>
  drawing(
    size,
    shape('M-693-320H693V320H-693Z', ['#160c48', '#43299c 0.4', '#9a5ad8 0.72', '#ffb0c8']),
    times(60, i => spots('#ffffffbb', [((i * 211) % 1380) - 690, ((i * 97) % 330) - 316, 0.8 + (i % 3) * 0.7])),
    spots('#ffffff22', [486, -60, 170]),
    spots(['#ffffff', '#e8d8ff'], [486, -60, 118]),
    flash('M-30-320L-62-262L-40-256L-84-180'),
    flash('M-670-320L-604-236L-628-226L-580-130L-600-122L-560-40'),
    times(9, i => at([-660 + i * 166, 130 + (i % 2) * 26, 1.1], cloud())),
    at([486, 64, 0.68], gate()),
    times(3, i => at([360 + i * 126, 76 + (i % 2) * 16, 0.8], cloud())),
    times(8, i => at([-690 + i * 198, 250 + (i % 2) * 26, 1.5 + (i % 3) * 0.2], cloud())),
    at([-486, 226, 0.92], drum()),
  );
