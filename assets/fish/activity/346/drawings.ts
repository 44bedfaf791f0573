/** A royal treasury at night, and the unicorn who holds its key. */

import type { Picture, Size } from '@game/assets/art';
import { cheeks, eyes, mouth } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  ball,
  type Figure,
  folds,
  gilded,
  GILT,
  inks,
  piece,
  rod,
} from '@game/assets/fish/fish/drawings/figures/strokes';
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
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Names are matched to colours by position, so a new colour must go at the same place in both
 * lists.
 */
const [COAT, HOOF, VELVET, SILK, MANE] = ['#fbf4ff', '#ffb83a', '#7a3ad8', '#ffe9b8', '#ff8ac8'];

/** Upright, with its ring at the top. */
const key = (): Ink =>
  inks(
    rod('M0-20V62', GILT, 10),
    gilded('M2 34H30V44H22V52H14V46H2ZM2 56H34V70H2Z'),
    gilded('M0-74C34-74 40-24 0-18C-40-24-34-74 0-74Z'),
    gem(0, -46, 14, '#ff3d7a'),
  );

/**
 * Four layers make up the figure, and within each one later shapes cover earlier ones. Parts
 * inside bothSides are drawn for the right half only and mirrored, so their x values are positive.
 * In the arm layer the key comes before the arm and the hoof: the hoof at (90, 40) then lies over
 * the shaft and seems to grip it.
 */
export const keeper = (): Figure => ({
  back: inks(
    piece(
      'M30 112C70 128 88 96 86 60C84 24 116 14 136 34C128 40 132 52 142 58C130 76 138 96 120 112C98 140 50 144 30 130Z',
      MANE,
      folds('M48 122Q104 120 106 40M64 130Q118 120 122 50', MANE),
    ),
    piece(
      'M-34 10H34C66 60 74 110 84 136Q0 152-84 136C-74 110-66 60-34 10Z',
      VELVET,
      line('M-84 132Q0 148 84 132', GILT, 8),
    ),
  ),
  body: inks(
    bothSides(piece(oval(28, 136, 24, 11), HOOF)),
    piece('M-34 4H34C58 50 60 100 46 134H-46C-60 100-58 50-34 4Z', COAT),
    piece('M-50 92Q0 106 50 92L52 106Q0 120-52 106Z', GILT),
    rod('M-40 40Q-66 66-54 92', COAT, 20) + ball(-54, 96, 12, HOOF),
  ),
  head: inks(
    bothSides(
      piece(
        'M36-104C92-104 104-60 94-24C88 4 108 20 92 50C64 54 52 20 52-10Z',
        MANE,
        folds('M58-90Q88-50 76 36', MANE),
      ),
      piece('M24-98Q34-138 62-146Q78-116 60-80Z', COAT, shape('M36-100Q44-126 58-132Q66-112 54-88Z', '#ffb4d4')),
    ),
    piece(
      'M0-114C50-114 74-86 70-56C68-38 60-30 62-12C62 16 36 26 0 26C-36 26-62 16-62-12C-60-30-68-38-70-56C-74-86-50-114 0-114Z',
      COAT,
      shape('M-70-12Q0-34 70-12V32H-70Z', '#ffdcec'),
    ),
    at([0, -42, 1.16], eyes({ iris: '#8a4ad8', eyes: 'bright' }, 28), cheeks(42, 20), at([0, 33], mouth('smile'))),
    bothSides(spots('#b0588a', [17, -8, 3.6])),
    piece(
      'M10-114Q-52-112-56-54Q-26-60 0-82Q30-66 50-74Q44-108 10-114Z',
      MANE,
      folds('M-8-106Q-40-96-46-66M12-106Q32-98 38-82', MANE),
    ),
    gilded('M-13-80L0-144L13-80Q0-70-13-80Z', folds('M-11-90L11-100M-9-106L8-115M-6-122L6-129', GILT, 3)),
    bothSides(piece('M0 18Q40 14 62 26Q48 50 22 40L0 32Z', SILK, folds('M10 28L44 32', SILK))),
    gem(0, 28, 10, '#ff3d7a'),
  ),
  arm: inks(at([88, 14, 1, 12], key()), rod('M40 40Q70 66 88 44', COAT, 20), ball(90, 40, 12, HOOF)),
});

/**
 * The key reaches from -74 to 62, so it is 136 tall and still fits the canvas of 160 when tilted
 * by 28 degrees.
 */
export const keyToken = (): Picture => drawing([140, 160], at([0, 0, 1, 28], key()), glints([-30, -40, 9]));

/**
 * A window 184 wide around x, with nine stars inside. Remainders scatter them the same way on each
 * drawing: star 3 lands at (66, -57) with radius 3. The moduli keep x within -75 to 74 and y
 * within -150 to -21, inside the opening.
 */
const arch = (x: number): Ink =>
  at(
    [x, 0],
    shape('M-92 180V-80Q-92-190 0-190Q92-190 92-80V180Z', ['#2a1a6a', '#5a34b0 0.6', '#ff9a8a'], '#ffd66a', 7),
    times(9, i => spots('#ffffff', [((i * 47) % 150) - 75, ((i * 31) % 130) - 150, 2 + (i % 2)])),
  );

/**
 * Heaps 26 coins around a local origin, then lays three gems on top. The gems come last so that no
 * coin hides them.
 */
const hoard = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    times(26, i => {
      // Seven coins to a row. Coin 25 is in row 3, column 4, so it sits at x = (4 - 3) * (34 - 18)
      // = 16 and y = 10 - 45 = -35.
      const row = Math.floor(i / 7);
      // The spacing shrinks by 6 with each row, which narrows the heap towards its top; the last
      // row holds only five coins.
      return gilded(oval(((i % 7) - 3) * (34 - row * 6), 10 - row * 15, 20, 13));
    }),
    gem(-40, -20, 14, '#ff4a7a'),
    gem(20, -38, 15, '#3ad0ff'),
    gem(62, -8, 12, '#5ae08a'),
  );

/**
 * Painted from back to front: wall, courses of brick, arches, floor, hoards, glints. The arches
 * reach down to 180 and the floor begins at 172, so the floor must follow them to hide their lower
 * edge. Arches and hoards have fixed places, while wall, floor and glints follow the given size.
 */
export function treasury([width, height]: Size): Picture {
  // Half the size, since the origin is the centre of the picture. In the paths below, the minus
  // sign of the second number also separates it from the first.
  const [x, y] = [width / 2, height / 2];
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#5a2aa8', '#8a44d0 0.6', '#4a1c8a']),
    times(8, i => line(`M${-x} ${i * 62 - y}H${x}`, '#3a147a66', 3)),
    arch(-370),
    arch(-110),
    arch(150),
    arch(410),
    shape(`M${-x} 172H${x}V${y}H${-x}Z`, ['#c83a6a', '#7a1a4a'], '#ffd66a', 5),
    hoard(-440, 220, 1),
    hoard(460, 220, 1),
    times(14, i => glints([((i * 211) % width) - x, ((i * 89) % height) - y, 5 + (i % 3) * 2])),
  );
}
