/** A royal treasury at night, and the golden fox who holds its key. */

import type { Picture, Size } from '@game/assets/art';
import { muzzle } from '@game/assets/fish/fish/drawings/figures/beasts';
import {
  ball,
  type Figure,
  folds,
  gilded,
  GILT,
  inks,
  piece,
  rod,
  SNOW,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  crown,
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

const [COAT, SOCK, VELVET, SILK] = ['#ffc446', '#8a4a24', '#7a3ad8', '#ffe9b8'];

/** Upright, with its ring at the top. */
const key = (): Ink =>
  inks(
    rod('M0-20V62', GILT, 10),
    gilded('M2 34H30V44H22V52H14V46H2ZM2 56H34V70H2Z'),
    gilded('M0-74C34-74 40-24 0-18C-40-24-34-74 0-74Z'),
    gem(0, -46, 14, '#ff3d7a'),
  );

export const keeper = (): Figure => ({
  back: inks(
    piece(
      'M30 120C90 140 148 100 142 30C140-6 116-30 104-40C110-6 84 10 66 40C50 66 34 90 30 120Z',
      COAT,
      shape('M150 34C146-6 116-40 98-46C112-4 96 18 80 30Q120 24 150 34Z', SNOW),
    ),
    piece(
      'M-34 10H34C66 60 74 110 84 136Q0 152-84 136C-74 110-66 60-34 10Z',
      VELVET,
      line('M-84 132Q0 148 84 132', GILT, 8),
    ),
  ),
  body: inks(
    bothSides(piece(oval(28, 136, 24, 11), SOCK)),
    piece('M-34 4H34C58 50 60 100 46 134H-46C-60 100-58 50-34 4Z', COAT, shape(oval(0, 50, 26, 48), SNOW)),
    piece('M-50 92Q0 106 50 92L52 106Q0 120-52 106Z', GILT),
    rod('M-40 40Q-66 66-54 92', COAT, 20) + ball(-54, 96, 12, SOCK),
  ),
  head: inks(
    bothSides(piece('M24-92L70-142L92-56Z', COAT, shape('M48-92L68-126L78-70Z', SOCK))),
    piece(
      'M0-104C50-104 78-82 82-54L106-22Q80-10 70 2Q40 20 0 20Q-40 20-70 2Q-80-10-106-22L-82-54C-78-82-50-104 0-104Z',
      COAT,
      bothSides(shape('M4 22C10-20 50-36 110-24L70 24Z', SNOW)),
    ),
    at([0, -42, 1.2], muzzle({ eyes: 'proud', iris: '#2a9a5a', brows: '#9a5a14', mouth: 'smirk' }, '#3a1c28', 29)),
    crown(0, -94, 1.4, 0),
    bothSides(piece('M0 14Q40 10 62 22Q48 46 22 36L0 28Z', SILK, folds('M10 24L44 28', SILK))),
    gem(0, 24, 10, '#ff3d7a'),
  ),
  arm: inks(at([88, 14, 1, 12], key()), rod('M40 40Q70 66 88 44', COAT, 20), ball(90, 40, 12, SOCK)),
});

export const keyToken = (): Picture => drawing([140, 160], at([0, 0, 1, 28], key()), glints([-30, -40, 9]));

const arch = (x: number): Ink =>
  at(
    [x, 0],
    shape('M-92 180V-80Q-92-190 0-190Q92-190 92-80V180Z', ['#2a1a6a', '#5a34b0 0.6', '#ff9a8a'], '#ffd66a', 7),
    times(9, i => spots('#ffffff', [((i * 47) % 150) - 75, ((i * 31) % 130) - 150, 2 + (i % 2)])),
  );

const hoard = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    times(26, i => {
      const row = Math.floor(i / 7);
      return gilded(oval(((i % 7) - 3) * (34 - row * 6), 10 - row * 15, 20, 13));
    }),
    gem(-40, -20, 14, '#ff4a7a'),
    gem(20, -38, 15, '#3ad0ff'),
    gem(62, -8, 12, '#5ae08a'),
  );

export function treasury([width, height]: Size): Picture {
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
