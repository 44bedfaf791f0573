/** A river on the day of the boats: willows, flags, and a dragon cub who beats the drum. */

import type { Picture, Size } from '@game/assets/art';
import {
  at,
  bothSides,
  drawing,
  eye,
  gem,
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
import { dumpling, GILT, longBoat, steamer, TEAM_SKINS } from '../dragonBoats/drawings';
import { front } from '../kit/place';

/**
 * The dragon's colours are shared by arm, head, drummer and rower, so a change here recolours the
 * drummer and the small rowers together.
 */
const SCALES = skinOf('#4fd0b0', { back: '#1f9484', belly: '#f2ffe0', edge: '#0a4a48' });
const RED = ['#ff7a5c', '#d2302a', '#a01c1c'];
const RED_EDGE = '#6a1410';

const stick = (): Ink =>
  limb('M0 34V-22', '#f2c88a', '#6b3d14', 6) +
  solid(oval(0, -30, 13), RED, RED_EDGE) +
  line('M-4 30q-8 10-4 20M4 30q8 10 4 20', '#ffc21a', 3);

/**
 * The stick goes first and the arm's shell is painted over it, which makes the hand seem to close
 * round the handle. Only one side is drawn here; drummer mirrors the result for the other arm.
 */
const arm = (): Ink => at([86, 2, 1, 28], stick()) + shell('M34-6Q66-24 84-6Q98 10 84 20Q60 22 38 40Z', SCALES);

/**
 * Ink is joined text, so later pieces cover earlier ones: horns and side fins come before the
 * skull to look rooted behind it, and the headband and its gem come last to lie over the brow.
 */
const head = (): Ink =>
  bothSides(
    limb('M30-124Q46-146 40-170M42-146Q60-148 68-164', '#ffcf4a', GOLD.edge, 7),
    solid('M62-98Q92-128 116-104Q104-92 112-76Q92-74 90-58Q74-56 62-66Z', ['#ffe27a', '#ff9d2a'], GOLD.edge),
  ) +
  shell('M0-134C56-134 80-102 80-68C80-28 46-8 0-8C-46-8-80-28-80-68C-80-102-56-134 0-134Z', SCALES) +
  shape('M0-58C36-60 58-46 54-30C50-12 26-8 0-8C-26-8-50-12-54-30C-58-46-36-60 0-58Z', [SCALES.belly, '#d4f2b8']) +
  bothSides(
    eye(32, -80, 16, '#fff', -0.12),
    line('M18-104Q32-112 48-102', SCALES.edge, 5),
    spots('#ff8f8a99', [58, -52, 11]),
    spots(SCALES.edge, [11, -48, 3.4]),
    limb('M40-36Q74-34 94-48', '#ffcf4a', GOLD.edge, 2.6),
  ) +
  shape('M-20-34Q0-8 20-34Q0-28-20-34Z', '#e8506a', SCALES.edge) +
  bothSides(shape('M10-31L15-22L19-33Z', '#fff', SCALES.edge, 1)) +
  solid('M-74-104Q0-132 74-104L78-88Q0-118-78-88Z', RED, RED_EDGE) +
  gem(0, -111, 10, '#ffc21a');

/**
 * The skin's ovals follow the barrel so that they cover its open top edge. The seven studs run
 * from x -58 to 58.4 in steps of 19.4, and the sine lowers them from y 78 at the ends to 84 in the
 * middle, following the round front.
 */
const drum = (): Ink =>
  solid(
    'M-66 62Q-84 104-62 146Q0 168 62 146Q84 104 66 62Z',
    RED,
    RED_EDGE,
    line('M-90 128Q0 160 90 128', '#ffc21a', 8),
    times(7, i => spots('#ffe27a', [-58 + i * 19.4, 78 + 6 * Math.sin((i * Math.PI) / 6), 4])),
  ) +
  shape(oval(0, 62, 68, 20), GILT, GOLD.edge) +
  shape(oval(0, 60, 58, 15), ['#fffdf0', '#f2dcb0'], '#b98a4a', 2) +
  shape(oval(0, 60, 22, 6), '#d2302a');

/**
 * Painted from back to front: tail, body, drum, arms, head. The arms must come after the drum to
 * reach over it, and scale(-1 1) flips the second one about the centre line x = 0.
 */
export const drummer = (): Picture =>
  drawing(
    [290, 350],
    shell('M44 120Q104 130 118 76Q142 96 128 134Q104 168 40 152Z', SCALES) +
      solid('M114 84Q104 58 126 50Q124 64 142 70Q134 90 122 92Z', ['#ffe27a', '#ff9d2a'], GOLD.edge),
    shell('M-40-16H40Q66 50 62 140Q0 160-62 140Q-66 50-40-16Z', SCALES),
    drum(),
    arm() + moved('scale(-1 1)', arm()),
    head(),
  );

/**
 * Each pole is 18 units high, from y - 9 to y + 9. The landing spaces its six poles by 18 as well,
 * so they meet edge to edge; change both numbers together.
 */
const pole = (y: number): Ink =>
  shape(`M-26 ${y - 9}H26V${y + 9}H-26Z`, ['#7aa83c', '#d4ec8a 0.35', '#8ab84a', '#5a8a34'], '#33561c', 1.8) +
  line(`M${y}.5 ${y - 8}V${y + 8}M${y - 5} ${y - 8}V${y + 8}`, '#33561c', 2);

const flag = (colour: string): Ink =>
  shape('M0-44L30-34L0-22Z', colour, RED_EDGE) + limb('M0 6V-44', '#d4ec8a', '#33561c', 4);

/** The landing stage, hung with rice dumplings. */
export const landing = (): Picture =>
  front(
    {
      panels: ['#8ab84a'],
      marks: [times(6, i => pole(-12 + i * 18))],
      hanging: [line('M0-4V12', '#d2302a', 4) + at([0, 26, 0.4], dumpling()), ''],
      posts: [flag('#ff5a4a'), '', flag('#ffc83c'), ''],
      rim: '#c8dc74',
    },
    [steamer(), 77, 44],
  );

/**
 * The transform list works from right to left: shrink, lift by 4, then turn. Shrinking to 0.9 puts
 * the stick's tip at about 43 units from the centre, inside the 48 that a 96-unit picture allows.
 */
export const drumstick = (): Picture =>
  drawing(
    [96, 96],
    moved('rotate(38) translate(0 -4) scale(0.9)', stick()),
    moved('rotate(-38) translate(0 -4) scale(0.9)', stick()),
  );

/**
 * The cord and tassels are painted before the bag so that their ends vanish under it, and the gilt
 * clasp comes last to hide the gathered neck. Five petals turned by 72 degrees each close the full
 * circle.
 */
export const sachet = (): Picture =>
  drawing(
    [96, 96],
    line('M0-22Q-14-44 0-46Q14-44 0-22', '#d2302a', 3),
    line('M-8 26V44M0 28V46M8 26V44', '#d2302a', 3.4),
    solid(
      'M-14-22H14Q38-4 34 12Q26 28 0 28Q-26 28-34 12Q-38-4-14-22Z',
      ['#ffb0d0', '#e85a98', '#b8306c'],
      '#6a1440',
      at(
        [0, 6],
        times(5, i => moved(`rotate(${i * 72})`, shape(oval(0, -8, 5, 7), '#fff0b8'))),
      ),
      spots('#ffc21a', [0, 6, 4]),
    ),
    solid('M-18-26H18V-18H-18Z', GILT, GOLD.edge),
  );

/** One of the small dragons at the oars. */
const rower = (): Ink =>
  shell(oval(0, 16, 17, 22), skinOf('#ff9d5c', { edge: '#7a2a08' })) +
  shell(oval(4, -16, 20, 19), SCALES) +
  limb('M0-32Q-6-42 0-50', '#ffcf4a', GOLD.edge, 3) +
  eye(12, -18, 5.6) +
  line('M12-6Q18-4 21-8', SCALES.edge) +
  line('M-14-24Q4-32 22-24', '#d2302a', 5);

export const crewedBoat = (): Picture => longBoat(TEAM_SKINS[1], rower());

const WATER = ['#c8fbf2', '#5fd6dc', '#2aa0c8'];

/**
 * Scatters 26 ripples by multiplying and wrapping the index instead of using random numbers, so
 * the picture comes out the same each time. The bottom must lie below the top: with equal values
 * the remainder by zero gives NaN in the path.
 */
const ripples = (width: number, top: number, bottom: number): Ink =>
  times(26, i => {
    // For the river's 1386 by 310 area, i = 5 gives x = 1535 % 1386 - 693 = -544 and y = 445 % 310
    // = 135.
    const [x, y] = [((i * 307) % width) - width / 2, top + ((i * 89) % (bottom - top))];
    return line(`M${x} ${y}q12-7 24 0t24 0`, '#ffffffaa', 2.5);
  });

/**
 * Draws one hanging branch with a leaf every 14 units. The curve's control point is length / 9 to
 * the side, and a quadratic curve reaches about half of that, so the leaves swing by length / 18
 * to stay on the stem. A length of 140 gives 10 leaves, the middle one about 7.8 to the right. The
 * angles 62 and 118 lean 28 degrees to either side of straight down.
 */
const willow = (x: number, length: number): Ink =>
  line(`M${x} -330q${length / 9} ${length / 2} -4 ${length}`, '#4f9c42', 2.4) +
  times(Math.floor(length / 14), i =>
    at(
      [x + (length / 18) * Math.sin((i * 14 * Math.PI) / length), -322 + i * 14, 1, i % 2 ? 62 : 118],
      shape('M0 0Q12-7 26 0Q12 5 0 0Z', i % 3 ? '#7cc95a' : '#a8e07a', '#3f8f3c', 0.8),
    ),
  );

const flags = (from: number, to: number, y: number): Ink => {
  // A span of 580, as on both sides of the river, gives 12.6 and so 13 pennants; a span under 23
  // gives none.
  const count = Math.round((to - from) / 46);
  // The rope's control point hangs 68 below its ends, which puts its middle 34 lower, and this
  // sine has the same depth. Pennants ask for i + 0.5 because they hang halfway along their
  // 46-unit step.
  const sag = (i: number) => y + 34 * Math.sin((i * Math.PI) / count);
  return (
    line(`M${from} ${y}Q${(from + to) / 2} ${y + 68} ${to} ${y}`, '#a8682c', 3) +
    times(count, i =>
      at(
        [from + 23 + i * 46, sag(i + 0.5)],
        shape(
          'M-15 0H15L0 30Z',
          [
            ['#ff7a5c', '#d2302a'],
            ['#ffe27a', '#ffb01a'],
            ['#8fe07a', '#3a9a4a'],
          ][i % 3],
          '#ffffff',
          1.6,
        ),
      ),
    )
  );
};

/**
 * Seven arcs of 210 units run from x -700 to 770, past the scene's right edge at 693. A crest
 * reaches half its control height, so a rise of 150 gives hills of 75, 105 and 135 in turn. The
 * fill goes down to 330, and the river's water then covers the foot.
 */
const hills = (rise: number, y: number, fill: string[]): Ink =>
  shape(`M-700 ${y}` + times(7, i => `q${50 + i * 4} ${-rise * (1 + (i % 3) * 0.4)} 210 0`) + 'V330H-700Z', fill);

/**
 * Only the right bank is written out; bothSides mirrors it. Its outer edge at 693 is half the
 * scene's width, and the reeds step down the slope from (590, 140) to (680, 250).
 */
const bank = (): Ink =>
  bothSides(
    shape('M693 40Q600 60 560 130Q520 220 580 330H693Z', ['#b8ea8a', '#5cb058'], '#3f8f3c', 2.5),
    times(6, i =>
      line(`M${590 + i * 18} ${140 + i * 22}q4-26 14-34M${590 + i * 18} ${140 + i * 22}q-2-24-10-32`, '#3f8f3c', 3),
    ),
  );

/**
 * The scene is laid out in fixed units, 693 to each side and 320 up and down, so a new size does
 * not move or stretch its parts. The order is the depth: sky, sun, hills, water, boat, banks, then
 * flags and willows nearest the viewer.
 */
export const river = (size: Size): Picture =>
  drawing(
    size,
    shape('M-693-320H693V320H-693Z', ['#7fdcf6', '#d8f8f0', '#fff6d0 0.5', '#fff6d0']),
    spots(['#fffbe0', '#ffe9a0'], [330, -216, 44]),
    hills(150, -40, ['#a8e0d8', '#d8f6e4']),
    hills(84, -14, ['#7cc9a0', '#c0eec0']),
    shape('M-693-24H693V320H-693Z', WATER),
    ripples(1386, 0, 310),
    at([-604, 40, 0.5], smallBoat(TEAM_SKINS[0])),
    bank(),
    flags(-700, -120, -300) + flags(120, 700, -300),
    times(9, i => willow(-686 + i * 21, 250 - ((i * 53) % 130))) +
      times(9, i => willow(520 + i * 21, 110 + ((i * 47) % 130))),
  );

/**
 * The five heads are painted after the hull, 44 units apart from x -90 to 86, so they show above
 * its rim.
 */
function smallBoat(skin: typeof SCALES): Ink {
  return (
    solid('M-150-6Q0 20 130-8Q150-60 168-50Q172-10 140 30H-120Q-150 20-150-6Z', [skin.flank, skin.back], skin.edge) +
    times(5, i => spots('#ffcf8a', [-90 + i * 44, -16, 15]))
  );
}

/** A quiet stretch of water for a page. */
export const course = (size: Size): Picture => {
  // Half the size, since the origin is in the middle. Unlike river, this picture fills whatever
  // size it is given: rows are 34 apart and waves 130 apart, rounded up so that a last partial row
  // or column is still covered. A height of 640 gives 19 rows. Odd rows shift by 64 to break up
  // the grid.
  const [x, y] = [size[0] / 2, size[1] / 2];
  return drawing(
    size,
    shape(`M${-x} ${-y}H${x}V${y}H${-x}Z`, WATER),
    times(Math.ceil(size[1] / 34), i =>
      times(Math.ceil(size[0] / 130), k =>
        line(`M${-x + k * 130 + (i % 2) * 64} ${-y + 16 + i * 34}q12-7 24 0t24 0`, '#ffffff88', 2.5),
      ),
    ),
  );
};
