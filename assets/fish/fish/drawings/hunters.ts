/** The large swimmers, seen from the side. */

import { alpha, mix, type Picture } from '@game/assets/art';
import {
  at,
  crown,
  drawing,
  eye,
  fierceEye,
  gem,
  glints,
  GOLD,
  type Ink,
  isAgape,
  line,
  moved,
  oval,
  paddle,
  PUPIL,
  scales,
  shape,
  type Skin,
  skinOf,
  solid,
  spots,
  teeth,
  times,
  trunk,
} from './pen';

/**
 * Shades from flank to back and leaves the belly colour unused. Passing a skin whose flank is
 * replaced by its back gives one flat dark tone, which is how the far fins are set behind the near
 * ones.
 */
const flipper = (outline: string, { flank, back, edge }: Skin): Ink => solid(outline, [flank, back], edge);

export function seal(skin = skinOf('#e6edf7', { back: '#9fb2cf', belly: '#ffffff', edge: '#34456b' })): Picture {
  // The tail goes under the trunk so that its root is hidden, and the near flipper goes over it.
  // The face is drawn last.
  return drawing(
    [156, 96],
    flipper('M-46 2C-56-14-68-22-75-18C-74-8-70-2-64 2C-70 6-75 14-74 23C-64 24-54 16-46 6Z', skin),
    trunk(
      'M73-4C72-14 68-16 66-19C58-38 32-36 20-26C-8-32-38-16-55-1L-55 8C-30 32 20 42 48 18C62 14 74 8 73-4Z',
      skin,
      spots(alpha(skin.edge, 0.28), [2, -15, 4], [-14, -8, 3], [-26, -4, 3.4], [12, -6, 2.4], [-6, 0, 2]),
    ),
    paddle(flipper('M6 16C6 3 25 2 26 14C21 34 4 45-12 43C-5 36 2 26 6 16Z', skin)),
    eye(51, -14, 7) + shape(oval(71, -9, 4.4, 3.4), PUPIL) + spots('#ff9ab066', [48, 1, 6]),
    line('M70-3q-4 8-12 4M60-3l-13-1M60 0l-11 5', skin.edge, 1.3),
  );
}

/** A seal in a top hat, reared up over the cards in its flipper. */
export function gamblerSeal(skin: Skin, hat: string): Picture {
  // The card stands from y -46 to -8 above the origin and turns about it, so cards with different
  // tilts fan out from one point below them.
  const card = (tilt: number, suit: string) =>
    at([0, 0, 1, tilt], shape('M-12-46H12V-8H-12Z', '#fffdf4', '#5a2030', 1.6), shape('M0-38L8-27L0-16L-8-27Z', suit));
  // Drawn for the right cheek alone; the left is the same ink mirrored, so the two can't differ.
  const whiskers = line('M14 12l22-5M15 16l22 2M13 20l18 8', skin.belly, 1.6);
  // The cards come after the body but before the flipper that holds them, which therefore closes
  // over their lower ends. The head has its own space at (54, -18), where the hat is tilted by 8
  // degrees and its brim is drawn after the crown to cover the join.
  return drawing(
    [224, 150],
    flipper('M-62 34C-74 12-92 4-102 10C-98 20-94 28-86 34C-96 38-104 48-102 58C-88 60-72 52-60 44Z', skin),
    trunk(
      'M-70 32C-46 30-28 14-10-6C10-30 34-44 62-34C88-22 88 14 70 38C50 62 12 66-18 60C-40 56-58 50-70 44Z',
      skin,
      shape('M-60 52C-20 40 10 44 30 18C40 0 60-10 84-6V70H-60Z', skin.belly),
      spots(alpha(skin.edge, 0.3), [-26, 22, 5], [-8, 10, 4], [-42, 36, 4], [4, 26, 3.4], [-14, 38, 3]),
    ),
    flipper('M-8 32C-6 18 14 22 12 36C2 56-18 70-40 70C-28 60-14 46-8 32Z', skin),
    at([70, 46], card(4, '#e23a3c'), card(30, PUPIL), card(56, '#e23a3c')),
    flipper('M34 26C32 10 52 8 56 20C60 30 68 34 78 34C87 34 88 44 82 48C58 56 40 44 34 26Z', skin),
    at(
      [54, -18],
      trunk(oval(0, 0, 37, 32), skin),
      solid(
        'M4 8C-6-2-24 4-22 18C-18 30 0 30 4 24C8 30 26 30 30 18C32 4 14-2 4 8Z',
        [skin.belly, mix(skin.belly, skin.flank, 0.3)],
        skin.edge,
      ),
      at([2, 0], whiskers, moved('scale(-1 1)', whiskers)),
      shape('M-5 4Q4-2 13 4Q12 12 4 13Q-4 12-5 4Z', PUPIL) + spots('#ffffffaa', [2, 5, 2]),
      eye(-14, -6, 9.5) + eye(21, -6, 9.5),
      spots('#ff8ab077', [-27, 7, 5], [32, 7, 5]),
      line('M-24-17q8-6 16-1M12-18q8-5 16 1', skin.edge, 2.6),
      at(
        [-3, -25, 1, -8],
        solid('M-17 0L-20-27Q0-33 20-27L17 0Z', hat, PUPIL, line('M-20-6H20', '#ffc21a', 8)),
        solid(oval(0, 0, 30, 5.5), hat, PUPIL),
      ),
    ),
  );
}

/**
 * The mouth is settled by isAgape at the moment of drawing: an open shape with a tongue, or a
 * single line. Both lie around the same snout, so reshaping the snout means adjusting both.
 */
export function dolphin(): Picture {
  const skin = skinOf('#ff9ec8', { back: '#ee5fa4', belly: '#fff4fa', edge: '#741c52' });
  // The back fin, the far flipper and the tail are drawn first, so the trunk hides their roots.
  // The belly shape runs on to y 40, well past the body, and counts on trunk to trim it.
  return drawing(
    [180, 108],
    flipper('M20-26C12-44-4-52-18-50C-10-42-10-32-16-22Z', skin),
    flipper('M44 20C52 30 54 38 50 46C42 42 32 32 28 22Z', { ...skin, flank: skin.back }),
    flipper('M-58 4C-66-10-76-20-88-20C-84-10-82-2-77 5C-82 12-85 20-86 30C-74 28-64 18-58 8Z', skin),
    trunk(
      'M87 7C86 1 76 1 70-3C64-38-14-44-66 2L-66 10C-36 10-10 32 34 26C54 23 66 16 80 14Q88 12 87 7Z',
      skin,
      shape('M90 9C60 12 44 4 20 10C-6 16-30 8-66 9V40H90Z', skin.belly),
    ),
    paddle(flipper('M14 16C13 4 32 3 33 14C29 32 14 43-2 43C6 35 11 26 14 16Z', skin)),
    isAgape()
      ? shape('M88 6Q68 12 54 5Q62 26 84 20Z', '#8a1a48', skin.edge, 1.8) + shape(oval(70, 15, 8, 3), '#ff8aa0')
      : line('M85 9Q66 13 56 7', skin.edge, 1.8),
    eye(52, -7, 7.5) + spots('#ff4a8a55', [46, 5, 5]),
  );
}

/**
 * x and y are the top of the first slit, and two more follow behind it at steps of 8: from x 42
 * they stand at 42, 34 and 26. Each is 20 tall and bows towards the tail.
 */
const gills = (x: number, y: number, edge: string) =>
  line(
    times(3, i => `M${x - i * 8} ${y}q-6 10-1 20`),
    alpha(edge, 0.6),
    2,
  );

/** Jaws that part along a line, from the corner at the origin to the right. */
const sharkJaws = (lip: string): Ink =>
  isAgape()
    ? shape('M0 0C18 8 36 4 52-6C50 22 26 34 6 20Z', '#7a1030', lip) +
      shape(oval(22, 16, 14, 6), '#ff7a8a') +
      teeth(8, 4, 6, 7, 9, -1.4) +
      teeth(10, 22, 5, 7, -8, -1.8)
    : shape('M0 0C16 6 34 4 50-4C42 14 18 20 0 0Z', '#7a1030', lip, 1.8) + teeth(5, 2, 6, 7, 7, -0.8);

/** Lean and quick. */
export function blueShark(): Picture {
  const skin = skinOf('#5f94f5', { back: '#2c46b0', belly: '#f4f9ff', edge: '#141c5a' });
  // The far fin uses the back colour to look more distant. One path holds both small fins near the
  // tail, above and below it. The jaws are set by their corner at (50, 9) and reach about x 102,
  // short of the snout at 109; the gills stand behind that corner. The near fin is drawn after the
  // gills and goes through paddle.
  return drawing(
    [224, 132],
    flipper('M44 14C58 30 62 44 58 56C46 48 34 34 26 20Z', { ...skin, flank: skin.back }),
    flipper('M26-28C16-48 0-62-16-63C-10-50-12-38-20-24Z', skin),
    flipper('M-44-14L-58-27L-60-8ZM-40 14L-56 29L-57 8Z', skin),
    flipper('M-70-2C-80-22-94-42-109-47C-106-28-100-12-93 1C-98 12-102 24-103 36C-90 30-78 16-70 6Z', skin),
    trunk(
      'M109-10C84-40-4-48-78-4L-78 6C-30 26 20 42 66 29C88 22 104 6 109-10Z',
      skin,
      shape('M112-4C76 2 50 2 20 10C-10 17-50 9-80 4V50H110Z', skin.belly),
      line('M60-40C20-28-20-20-76-2', '#a8d0ff88', 5),
    ),
    at([50, 9], sharkJaws(skin.edge)),
    gills(42, -12, skin.edge),
    paddle(flipper('M1 20C0 5 25 3 26 17C20 42-2 56-24 58C-12 46-4 34 1 20Z', skin)),
    fierceEye(72, -11, 8, skin.edge),
    spots(skin.edge, [98, -13, 2]),
  );
}

/** A hammerhead, with an eye at each end of its hammer. */
export function silverShark(): Picture {
  const skin = skinOf('#dfe8f6', { back: '#7f93bb', belly: '#ffffff', edge: '#26325a' });
  // The hammer is a separate shape laid over the front of the trunk, so it has to follow the jaws,
  // whose tips it covers, and the eyes at its two ends have to follow it. The six stripes step
  // back by 19 from x 34 to -61 and grow slightly longer towards the tail. The jaws are scaled to
  // 0.9 to end under the hammer.
  return drawing(
    [256, 146],
    flipper('M40 18C54 34 58 50 54 64C40 54 28 38 20 22Z', { ...skin, flank: skin.back }),
    flipper('M14-28C4-50-10-68-32-70C-24-54-24-40-32-24Z', skin),
    flipper('M-62-14L-76-28L-78-8ZM-56 16L-72 30L-74 8Z', skin),
    flipper('M-86-2C-94-24-110-50-126-56C-122-32-116-14-108 2C-112 14-116 26-117 40C-104 32-94 18-86 6Z', skin),
    trunk(
      'M98-18C70-42-20-46-94-4L-94 6C-46 28 20 44 66 34C84 30 96 20 100 6Z',
      skin,
      shape('M104 8C70 10 40 8 10 16C-20 20-60 10-96 4V60H104Z', skin.belly),
      shape(
        times(6, i => `M${34 - i * 19} -46q-3 ${26 + i} -10 ${40 + i}q-4-18-3-40Z`),
        '#4a5c9088',
      ),
    ),
    gills(46, -12, skin.edge),
    at([54, 16, 0.9], sharkJaws(skin.edge)),
    solid(
      'M92-10C90-26 82-34 74-46C72-60 84-68 94-62C116-48 126-28 126-6C126 18 114 38 94 46C82 48 74 38 80 28C88 20 92 10 92-10Z',
      [skin.back, `${skin.flank} 0.5`, skin.belly],
      skin.edge,
      line('M94-56Q118-34 117-4', '#ffffffaa', 5),
    ),
    fierceEye(88, -52, 9.5, skin.edge) + eye(91, 34, 8.5),
    paddle(flipper('M-12 22C-12 8 14 6 15 20C8 46-12 62-36 64C-24 52-16 38-12 22Z', skin)),
    glints([30, -26, 9], [-44, -4, 7], [-106, -30, 6]),
  );
}

/** The king of the sharks: broad, armoured and crowned. */
export function goldenShark(): Picture {
  // Redder than the golden body, so that the fins stand out from it; the belly and the edge stay
  // those of GOLD.
  const fins = { ...GOLD, flank: '#ff8a2a', back: '#e83c1c' };
  // r is half the width of the base and sets the height too. With r 10 the base runs from -10 to
  // 10 at y 4 and the peak is at (-4, -15), leaning towards the tail even before the tilt.
  const spike = (x: number, y: number, r: number, tilt: number) =>
    at([x, y, 1, tilt], shape(`M${-r} 4L${-r * 0.4} ${-r * 1.5}L${r} 4Z`, ['#fff3a0', '#f0602a'], GOLD.edge));
  // The three spikes shrink towards the tail and come before the trunk, which buries their bases.
  // The collar is one curve stroked twice, 12 wide in orange and 4 wide in pale gold, to give a
  // bordered band; its gems are placed along it by hand and must move with it. The jaws are
  // enlarged to 1.2, which brings their tips to about x 128, still behind the snout at 134.
  return drawing(
    [280, 160],
    flipper('M54 26C70 42 74 58 68 72C52 62 38 46 30 30Z', { ...fins, flank: fins.back }),
    flipper('M30-38C22-60 2-76-24-74C-14-64-20-60-30-58C-18-52-20-44-32-32Z', fins),
    spike(-46, -27, 10, -20) + spike(-66, -19, 9, -24) + spike(-84, -11, 8, -24),
    flipper(
      'M-92-2C-102-26-118-54-138-62C-134-48-138-42-130-30C-126-16-122-8-114 2C-120 12-122 22-130 32C-126 38-128 44-128 52C-110 42-100 24-92 10Z',
      fins,
    ),
    trunk(
      'M134-10C112-52 0-62-100-4L-100 8C-50 34 20 58 78 44C108 36 128 14 134-10Z',
      GOLD,
      shape('M138-4C100 6 66 2 30 16C-10 26-60 14-102 6V70H138Z', GOLD.belly),
      scales(-96, 40, 80, 14, '#d45f0577'),
      line('M46-56Q26-8 50 44', '#e8700a', 12),
      line('M46-56Q26-8 50 44', '#fff3a0', 4),
    ),
    at([66, 14, 1.2], sharkJaws(GOLD.edge)),
    gem(40, -24, 6, '#ff3d5e') + gem(35, -4, 6, '#35c8ff') + gem(39, 17, 6, '#22d08a'),
    fierceEye(90, -14, 10, '#c02a0c', '#fff8c8'),
    spots(GOLD.edge, [120, -16, 2.6]),
    paddle(flipper('M-3 28C-4 12 26 10 27 26C22 54 0 72-30 74C-19 64-21 60-14 54C-8 46-5 38-3 28Z', fins)),
    crown(70, -41, 0.85, 14) + glints([10, -30, 9], [-54, 6, 7], [-120, -34, 6]),
  );
}

/** Its body lies above the origin, where its circles are. */
function whale(skin: Skin, ornament: Ink): Picture {
  // Shared by both whales, which differ in skin and ornament. The ornament is drawn last, in the
  // whale's own coordinates, so it can lie on the body or rise above it. The throat has four long
  // pleats, each starting 6 further back and 9 lower than the one before. The closed mouth is
  // drawn in either case, and the open one is laid over it when isAgape says so.
  return drawing(
    [372, 220],
    flipper('M-112-18C-122-52-148-80-178-78C-170-58-164-36-148-20C-164-4-172 16-176 38C-146 38-122 14-112-8Z', skin),
    flipper('M-8-66C-20-84-36-90-50-88C-44-76-46-64-52-52Z', skin),
    flipper('M84 18C98 34 100 50 92 64C76 54 64 38 60 22Z', { ...skin, flank: skin.back }),
    trunk(
      'M180-18C182-66 136-84 76-82C0-80-62-50-128-26L-128-8C-70 4-30 42 60 42C130 42 178 28 180-18Z',
      skin,
      shape('M184-12C150 4 112 4 84-4C40 14-40 6-130-12V60H184Z', skin.belly),
      line(
        times(4, i => `M${176 - i * 6} ${4 + i * 9}C120 ${22 + i * 8} 40 ${18 + i * 9} ${-50 + i * 16} ${10 + i * 7}`),
        alpha(skin.edge, 0.25),
        2,
      ),
      spots(
        alpha(skin.belly, 0.55),
        [40, -60, 6],
        [18, -50, 4],
        [-4, -52, 5],
        [-28, -40, 3.6],
        [58, -48, 3.4],
        [-52, -34, 3],
      ),
    ),
    line('M179-11C150 4 112 4 88-4q-4-2-5-7', skin.edge, 2.8),
    isAgape() &&
      shape('M181-14C152 2 118 2 88-6C112 22 160 22 181-14Z', '#8a1a48', skin.edge) +
        shape(oval(140, 8, 24, 6), '#ff8aa0'),
    paddle(flipper('M20 16C18-4 54-8 56 12C50 46 18 68-16 68C0 54 12 34 20 16Z', skin)),
    eye(108, -28, 11) + spots('#ff8aa055', [92, -12, 9]),
    ornament,
  );
}

/**
 * The spout rises from about (113, -83), on the top of the head. Its highest drop reaches y
 * -107.4, which leaves little room in a picture whose half height is 110.
 */
export const blueWhale = (): Picture =>
  whale(
    skinOf('#4f86f5', { back: '#2f44b8', belly: '#e6f6ff', edge: '#101a5c' }),
    line('M112-83q-2-20-20-19M114-83q4-22 22-17', '#d8f8ff', 5) +
      spots('#d8f8ff', [84, -98, 3.4], [144, -94, 3.4], [113, -104, 3.4]),
  );

/**
 * The gems shrink from 9 to 5.5 towards the tail, following the taper of the body. The crown takes
 * the place of the other whale's spout, at nearly the same spot.
 */
export const goldenWhale = (): Picture =>
  whale(
    GOLD,
    crown(112, -78, 0.85, 8) +
      gem(40, -34, 9, '#ff3d5e') +
      gem(8, -30, 7, '#22d08a') +
      gem(-20, -25, 5.5, '#35c8ff') +
      glints([150, -50, 12], [66, -62, 9], [-76, -24, 9], [-154, -54, 8]),
  );
