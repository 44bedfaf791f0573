/** The two bosses, facing the player. Body and weapon are pictures of their own, so that the weapon can swing. */

import type { Picture } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  fierceEye,
  gem,
  glints,
  GOLD,
  type Ink,
  isPosed,
  laugh,
  limb,
  line,
  moved,
  oval,
  shape,
  solid,
  spots,
  teeth,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Worn by both bosses, as the child's bib and the king's cape.
 */
const SILK = ['#ff6a4a', '#d81428'];
/**
 * Also edges the child's hair, buns and eyes and the shaft of the spear, so a change here reaches
 * beyond the silk.
 */
const SILK_EDGE = '#600814';
/**
 * Shared by the spearhead, the axe blades and the spikes on the king's shoulders.
 */
const STEEL = ['#ffffff', '#a9c4de', '#6a86a8'];
const STEEL_EDGE = '#24344f';

/**
 * The foot of the tongue is at the origin and its tip at y -58. Scaling therefore leaves the foot
 * where it is, which lets flame() nest a smaller, brighter tongue inside the larger one.
 */
const TONGUE = 'M0 0C-20-2-22-22-10-36C-10-28-6-26-4-26C-8-40 0-52 6-58C6-42 22-34 19-16C17-6 10 0 0 0Z';

/** A flame that stands on the origin. */
const flame = (scale: number): Ink =>
  moved(
    `scale(${scale})`,
    shape(TONGUE, ['#ff3d1c', '#ff9d1c']),
    moved('scale(0.58)', shape(TONGUE, ['#ffd21a', '#fffbd0'])),
  );

/**
 * Sixteen flames at steps of 22.5 degrees close the circle. Each is moved out by 122 before it is
 * turned, so it points away from the centre. The two lines come last and cover the flames' feet. A
 * large flame reaches 122 + 58 * 1.1, about 186, just inside the 190 that half the picture allows.
 * The count must stay even, or two flames of equal size would meet where the ring closes.
 */
export const fireRing = (): Picture =>
  drawing(
    [380, 380],
    times(16, i => moved(`rotate(${i * 22.5}) translate(0 -122)`, flame(i % 2 ? 0.8 : 1.1))),
    line(oval(0, 0, 124), '#ff7a1c', 12) + line(oval(0, 0, 124), '#ffe066', 5),
  );

/**
 * The face depends on the pose in force during the call: "dazed" gives a laugh, otherwise an open
 * mouth with two teeth is drawn. The spear is not part of this picture; Figure adds it as a sprite
 * of its own.
 */
export function fireChild(): Picture {
  const skin = ['#ffeedc', '#ffc49a'];
  // Limbs take one flat colour where solid shapes take a list, so flesh is the single tone that
  // goes with skin.
  const [flesh, edge] = ['#ffd6b2', '#8a3c1c'];
  const hair = ['#ff5a2a', '#b80f22'];
  // Parts are painted from back to front: ribbons, legs and arms, body, leaves, bib, necklace,
  // buns, head, hair and face. Moving one changes what it covers. The five leaves share one root
  // and are turned by (i - 2) * 27, which gives -54, -27, 0, 27 and 54 degrees.
  return drawing(
    [260, 300],
    bothSides(limb('M20 10C90-30 130 10 104 52S96 104 118 110', '#3fe0c0', '#0a5a52', 9)),
    bothSides(
      limb('M20 78L34 112', flesh, edge, 22) + line('M21 112L45 105', GOLD.flank, 6),
      at([38, 146], flame(0.75)),
      solid(oval(38, 126, 19, 11), skin, edge),
      limb('M30 24L62 44L80 30', flesh, edge, 19) + line('M66 28L77 43', GOLD.flank, 6),
      solid(oval(84, 26, 14), skin, edge),
    ),
    solid(oval(0, 46, 42, 44), skin, edge),
    times(5, i =>
      at(
        [0, 52, 1, (i - 2) * 27],
        solid('M0 10C-20 28-14 46 0 56C14 46 20 28 0 10Z', ['#8be95a', '#1f9a4a'], '#0e5a22'),
      ),
    ),
    solid(
      'M-20 12H20L40 54Q20 78 0 84Q-20 78-40 54Z',
      SILK,
      SILK_EDGE,
      line('M-36 54Q-18 73 0 79Q18 73 36 54', GOLD.flank, 4),
    ),
    at([0, 66], flame(0.55)),
    line('M-28 10Q0 40 28 10', GOLD.edge, 10) + line('M-28 10Q0 40 28 10', GOLD.flank, 6) + gem(0, 27, 6, '#35c8ff'),
    bothSides(
      at([52, -112], flame(0.6)),
      solid(oval(50, -102, 23), hair, SILK_EDGE),
      solid(oval(64, -36, 11, 14), skin, edge),
    ),
    solid(oval(0, -44, 66, 58), skin, edge, spots('#ff7a6a88', [-42, -22, 12], [42, -22, 12])),
    solid('M-66-46C-74-124 74-124 66-46Q56-72 34-80Q20-70 0-84Q-20-70-34-80Q-56-72-66-46Z', hair, SILK_EDGE),
    bothSides(limb('M32-101Q50-96 59-81', GOLD.flank, GOLD.edge, 5)),
    at([0, -58], flame(0.36)),
    bothSides(at([27, -40], moved('scale(-1 1)', fierceEye(0, 0, 14, SILK_EDGE)))),
    isPosed('dazed')
      ? laugh([0, -10, 1.9])
      : shape('M-19-15Q0-10 21-18C16 6-12 8-19-15Z', '#7a1020', edge) +
          teeth(-15, -14, 1, 9, 8) +
          teeth(8, -15, 1, 9, 8),
  );
}

/** Weapons are held at their origin. */
export const spear = (): Picture =>
  drawing(
    [70, 340],
    limb('M0 110V-100', '#d81428', SILK_EDGE, 7),
    at([0, -92], flame(1.3)),
    solid('M0-160L13-122L0-104L-13-122Z', STEEL, STEEL_EDGE),
    gem(0, -98, 9, '#ff3d5e') + gem(0, 110, 7, '#ffc21a'),
  );

/**
 * Like the child, the king is drawn without his weapon, and "dazed" swaps his closed mouth for a
 * laugh. The tusks and the nose ring are painted in both poses.
 */
export function bullKing(): Picture {
  const hide = ['#a8683c', '#6a3620'];
  // The flat tone for arms and legs, beside the two-tone hide of the head, ears and fists.
  const [fur, edge] = ['#8a4e2c', '#2e1208'];
  const armour = ['#6a78b8', '#2a2c66'];
  // The cape comes first so that everything else lies on it. Horns and ears come before the head,
  // which hides their roots, and the muzzle comes after the eyes. The four armour lines start at y
  // 34, 56, 78 and 100.
  return drawing(
    [340, 340],
    solid(
      'M-80-20C-130 30-146 100-140 146Q-100 128-70 150Q0 130 70 150Q100 128 140 146C146 100 130 30 80-20Z',
      SILK,
      SILK_EDGE,
    ),
    bothSides(
      limb('M34 96L48 136', fur, edge, 38),
      solid('M24 142H74L80 164H56L52 154L48 164H22Z', ['#4a4058', '#1c1628'], edge),
      limb('M78 14L116 46L124 62', fur, edge, 36),
      solid(oval(124, 66, 24), hide, edge, line('M108 62h32M110 74h28', edge, 2)),
      limb('M100 56L132 34', GOLD.flank, GOLD.edge, 9),
    ),
    solid(
      'M-78-10H78C84 50 70 84 62 116H-62C-70 84-84 50-78-10Z',
      armour,
      '#12123a',
      times(4, i => line(`M-80 ${34 + i * 22}q80 22 160 0`, '#12123a66', 3)),
    ),
    gilded('M-70 80Q0 94 70 80L68 100Q0 114-68 100Z') + gem(0, 97, 16, '#ff3d5e'),
    bothSides(
      solid('M92-22L124-48L114-6Z', STEEL, STEEL_EDGE),
      gilded('M50-8C60-40 124-30 124 22Q84 28 50-8Z') + gem(92, -2, 8, '#35c8ff'),
      solid(
        'M38-104C84-100 106-122 100-166C142-120 116-66 50-72Z',
        ['#fffdf0', '#e8c183', '#a87a3c'],
        '#5a3810',
        line('M72-108L80-70M92-118L112-92', '#a87a3c', 3),
      ),
      solid('M54-66Q88-74 104-50Q80-32 56-44Z', hide, edge, shape('M66-58Q82-62 92-51Q78-44 66-50Z', '#e89a8a')),
    ),
    solid('M-58-86C-44-126 44-126 58-86C70-50 62-10 44 14H-44C-62-10-70-50-58-86Z', hide, edge),
    gilded('M-34-104L-24-134L-12-116L0-148L12-116L24-134L34-104Q0-88-34-104Z') + gem(0, -108, 7, '#ff3d5e'),
    bothSides(at([29, -56], moved('scale(-1 1)', fierceEye(0, 0, 14, edge, '#ffe066')))),
    solid(oval(0, -2, 54, 36), ['#f8cfa8', '#d8906a'], edge),
    isPosed('dazed') ? laugh([0, 16, 2.4]) : line('M-36 12Q0 26 36 12', edge, 3),
    bothSides(teeth(24, 16, 1, 12, -18), spots('#4a1c10', [19, -14, 8])),
    limb('M-15-10C-30 26 30 26 15-10', GOLD.flank, GOLD.edge, 5),
    glints([-96, -12, 9], [108, -128, 8]),
  );
}

/**
 * The shaft runs from 80 below the grip to 150 above it, so the axe swings around the hand when
 * Figure's weapon node is turned. Only one blade is written out; bothSides mirrors it, and the
 * gilded band painted afterwards covers the gap between the two.
 */
export const axe = (): Picture =>
  drawing(
    [150, 340],
    limb('M0 80V-150', '#7a3b1c', '#2e1208', 10),
    bothSides(
      solid(
        'M4-128Q30-128 44-156C76-128 76-90 44-62Q30-92 4-92Z',
        STEEL,
        STEEL_EDGE,
        line('M44-144C64-124 64-94 44-74', '#fff', 4),
      ),
    ),
    gilded('M-11-136H11V-84H-11Z') + gem(0, -110, 8, '#ff3d5e') + gem(0, 82, 9, '#ffc21a'),
  );
