/** A first day at sea: a beach in the morning, and a penguin chick in a lifebuoy. */

import type { Picture, Size } from '@game/assets/art';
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
  skinOf,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Shared by wings and body so that they blend; its edge colour also outlines the cap.
 */
const PLUMAGE = skinOf('#4f7fd0', { back: '#2a4a98', belly: '#a8ccff', edge: '#14224e' });
const BEAK = skinOf('#ffa52e');
const WHITE = ['#ffffff', '#dce8f5'];
const RED = '#ff5448';

/**
 * The dark stroke covers radii 19 to 43 and the white one 21 to 41, which leaves a rim of 2 inside
 * and outside. Four red bands follow, a quarter turn apart.
 */
const ring = (): Ink =>
  line(oval(0, 0, 31), '#7a1c14', 24) +
  line(oval(0, 0, 31), '#fff', 20) +
  times(4, i => moved(`rotate(${i * 90})`, shape('M-15-38Q0-44 15-38L8-19Q0-23-8-19Z', RED)));

/**
 * With an outer radius of 43, the ring just fits the 45 on each side of the centre.
 */
export const lifebuoy = (): Picture => drawing([90, 90], ring());

/**
 * Feet and wings come before the body, which covers where they join. The wings are written
 * separately instead of mirrored, because the left one is raised and the right one hangs down. The
 * lifebuoy goes over the belly and the cap is tilted last, over the top of the head.
 */
export const cadet = (): Picture =>
  drawing(
    [280, 320],
    bothSides(shell(oval(34, 142, 28, 13), BEAK)),
    shell('M-64 0Q-122-20-128-68Q-84-70-56-30Z', PLUMAGE),
    shell('M64-6Q112 6 122 48Q88 56 60 26Z', PLUMAGE),
    shell(
      'M0-108C56-108 74-56 76-10C92 70 70 138 0 138C-70 138-92 70-76-10C-74-56-56-108 0-108Z',
      PLUMAGE,
      shape('M0-58C20-92 62-72 58-22C76 60 56 130 0 130C-56 130-76 60-58-22C-62-72-20-92 0-58Z', WHITE),
    ),
    bothSides(eye(26, -46, 13, '#fff', -0.12), spots('#ff8f9c99', [45, -20, 10])),
    shape('M-10-22Q0 2 10-22Z', '#e8506a', BEAK.edge),
    shell('M-17-26Q0-42 17-26Q0-12-17-26Z', BEAK),
    solid('M-62 2Q0 22 62 2Q40 26 8 30L18 52L0 42L-18 52L-8 30Q-40 26-62 2Z', ['#ff7a6c', '#e0302e'], '#7a1c14'),
    solid(
      'M-84 50Q0 84 84 50Q116 62 106 92Q0 146-106 92Q-116 62-84 50Z',
      WHITE,
      '#7a1c14',
      shape('M-24 50H24L30 140H-30Z', RED),
      bothSides(shape('M66 40L120 50V140H88Z', RED)),
    ),
    moved(
      'rotate(-10)',
      solid(
        'M-34-98L-48-134Q14-166 76-134L62-98Q14-110-34-98Z',
        WHITE,
        PLUMAGE.edge,
        line('M-40-103Q14-117 66-103', '#2a78d8', 13),
      ),
      gem(14, -132, 8, '#ffc21a'),
    ),
  );

/**
 * The crown is moved to the trunk's tip at 40, -300, so those numbers belong together. A leaf is
 * drawn pointing right and turned from -200 to 28 degrees in steps of 38, which fans the seven out
 * above the trunk.
 */
const palm = (): Ink =>
  limb('M0 0Q-14-150 40-300', '#c98a4a', '#5e3212', 20) +
  at(
    [40, -300],
    times(7, i =>
      moved(`rotate(${i * 38 - 200})`, solid('M0 0Q70-52 150 14Q70-6 0 0Z', ['#8fe060', '#2f9a44'], '#17602a')),
    ),
    spots('#7a4a22', [-10, 12, 13], [14, 14, 12]),
  );

const sailboat = (): Ink =>
  solid('M-44 8H44L30 28H-30Z', ['#ff7a6c', '#d0302e'], '#7a1c14') +
  solid('M2-70Q44-30 40 2H2ZM-4-54L-36 2H-4Z', WHITE, '#4a6a94');

/**
 * The size sets only the canvas; the scene itself is fixed at 1386 wide and starts at -320, so a
 * larger canvas would show bare margins. Waves and sand grains are scattered by remainders and
 * stay put: wave 6 begins at x 192 - 693 = -501, y 132 - 46 = 86. The sand is painted after the
 * waves, so it hides those that come too low.
 */
export const beach = (size: Size): Picture =>
  drawing(
    size,
    shape('M-693-320H693V-40H-693Z', ['#48b8f5', '#c8f2ff 0.7', '#fff0cc']),
    [
      [-480, -250],
      [300, -284],
      [560, -180],
    ]
      .map(([x, y]) =>
        at(
          [x, y],
          spots('#fff', [-44, 10, 22], [-12, -6, 32], [28, 2, 26], [56, 14, 17]),
          line('M-44 22H56', '#fff', 20),
        ),
      )
      .join(''),
    shape('M-693-60H693V200H-693Z', ['#1f9ae0', '#6fe6e0']),
    times(30, i => line(`M${((i * 263) % 1386) - 693} ${((i * 47) % 150) - 46}q10-6 20 0t20 0`, '#ffffff88', 2.5)),
    at([476, -74], sailboat()),
    shape('M-700 130Q-500 90-300 150T140 170T460 120T700 130V330H-700Z', ['#fff0c0', '#f5cf86'], '#ffffffcc', 14),
    at([-650, 200], palm()),
    moved('translate(680 170) scale(-1 1.05)', palm()),
    moved('translate(-480 240) scale(1.2 0.9)', ring()),
    times(40, i => spots('#c9964a66', [((i * 211) % 1386) - 693, 200 + ((i * 53) % 116), 2.2])),
  );

/**
 * An outline 196 by 256 around the origin with corners of 16, kept apart because both the card and
 * its gold inner line use it.
 */
const CARD = 'M-82-128H82Q98-128 98-112V112Q98 128 82 128H-82Q-98 128-98 112V-112Q-98-128-82-128Z';

/**
 * The canvas leaves 4 on each side for the edge. The twelve rays are 190 long, enough to pass the
 * farthest corner, about 179 from their centre. The inner line is scaled by 0.91 across and 0.93
 * down, which gives an almost even inset of 9; one common factor would make it uneven.
 */
export const card = (fill: string[], edge: string): Picture =>
  drawing(
    [204, 264],
    solid(
      CARD,
      fill,
      edge,
      times(12, i => at([0, -22, 1, i * 30], shape('M0 0L-22-190H22Z', '#ffffff1c'))),
    ),
    moved('scale(0.91 0.93)', line(CARD, GOLD.flank, 4)),
    bothSides(gem(82, -112, 7, '#ff5a7c'), gem(82, 112, 7, '#35c8ff')),
    glints([-58, -78, 9], [62, 36, 7]),
  );

/** The deck on which the cards are laid out. */
export const deck = ([width, height]: Size): Picture => {
  // Held back by 2 so that the edge stroke is not cut off: 760 by 484 gives 378 and 240.
  const [x, y] = [width / 2 - 2, height / 2 - 2];
  // A rectangle with corners of 22, drawn clockwise from the top left.
  const outline = `M${22 - x} ${-y}H${x - 22}q22 0 22 22V${y - 22}q0 22-22 22H${22 - x}q-22 0-22-22V${22 - y}q0-22 22-22Z`;
  // A plank is 54 high. It draws its upper seam, one joint, and a nail 12 to the right of the
  // joint at half height. For a width of 760, plank 3 has its seam at -78, its joint at -268 and
  // its nail at -256, -51.
  const plank = (i: number) =>
    line(`M${-x} ${i * 54 - y}H${x}M${((i * 290) % width) - x} ${i * 54 - y}v54`, '#7a441c55', 2.5) +
    spots('#7a441c66', [((i * 290) % width) - x + 12, i * 54 - y + 27, 3]);
  // Nine planks cover 486, just more than the 480 of the usual deck; a taller one would need more.
  return drawing([width, height], solid(outline, ['#f7d49a', '#dda25e'], '#7a441c', times(9, plank)));
};
