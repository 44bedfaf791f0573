/** The phoenix that drops fine fire, and the four beasts that drop elements. */

import type { Picture } from '@game/assets/art';
import { cheeks, eyes, mouth } from './figures/faces';
import {
  around,
  ball,
  blossom,
  chip,
  darker,
  flame,
  folds,
  gilded,
  GILT,
  paler,
  piece,
  rod,
  SNOW,
  spiky,
} from './figures/strokes';
import { wing } from './figures/wardrobe';
import {
  at,
  bothSides,
  drawing,
  eye,
  gem,
  glints,
  type Ink,
  line,
  moved,
  oval,
  scales,
  shape,
  spots,
  times,
} from './pen';

const CREAM = '#fff2d8';

interface Runner {
  coat: string;
  feet: string;
  tail: Ink;
  /** On its trunk. */
  marks: Ink;
  /** From the middle of its face. */
  head: Ink[];
}

/** A beast in full gallop that looks at the player. */
function runner({ coat, feet, tail, marks, head }: Runner): Picture {
  const leg = (course: string, x: number, y: number, colour = coat) =>
    rod(course, colour, 17) + chip(oval(x, y, 12, 10), feet);
  const far = darker(coat, 0.16);
  return drawing(
    [280, 210],
    tail,
    leg('M-44 24L-52 54L-76 64', -80, 65, far) + leg('M44 26L72 44L96 40', 100, 39, far),
    leg('M-60 16L-82 40L-110 40', -114, 41) + leg('M28 28L48 58L72 66', 76, 67),
    piece(
      'M-84 4C-84-30-40-32 0-26C34-26 66-34 72 0C74 34 40 46 0 42C-40 46-84 40-84 4Z',
      coat,
      shape(oval(0, 48, 60, 18), CREAM),
      marks,
    ),
    at([78, -22, 0.86, 6], ...head),
  );
}

const muzzle = (nose: string): Ink =>
  chip(oval(3, 24, 21, 15), CREAM) + at([3, 28], mouth('smile')) + chip('M-5 14H11Q9 23 3 23Q-3 23-5 14Z', nose);

export function whiteTiger(): Picture {
  const stripe = '#3a4060';
  return runner({
    coat: SNOW,
    feet: GILT,
    tail: rod('M-78-6C-120-4-100-52-126-58', SNOW, 13) + ball(-127, -58, 9, GILT),
    marks:
      times(5, i => shape(`M${-66 + i * 23}-34q-6 26 5 46q-1-24 8-46Z`, stripe)) +
      line('M44-30Q30 8 52 40', GILT, 12) +
      gem(38, 8, 7, '#35c8ff'),
    head: [
      bothSides(piece(oval(36, -38, 16), SNOW, spots('#ffb8c0', [36, -36, 8]))),
      piece(
        'M-50-4C-50-58 50-58 50-4L60 12L50 16L54 28C30 52-30 52-54 28L-50 16L-60 12Z',
        SNOW,
        bothSides(shape('M56-10L36-2L56 2ZM56 14L38 16L52 25Z', stripe)),
      ),
      line('M-10-38H12M-8-30H10M-12-22H14M1-38V-22', '#e8a010', 3.6),
      at([2, 0], eyes({ eyes: 'keen', iris: '#ffb400', brows: stripe }, 22)),
      muzzle('#ff7a8a'),
    ],
  });
}

export function woodBoar(): Picture {
  const coat = '#a8703c';
  const leaf = (x: number, y: number, tilt: number) =>
    at([x, y, 1.3, tilt], chip('M0 0Q-14-14 0-28Q14-14 0 0Z', '#6ad84a'));
  return runner({
    coat,
    feet: '#4a2c1c',
    tail:
      rod('M-80-2C-112-2-112-30-98-26S-104-2-122-22', coat, 6) +
      leaf(-122, -22, -30) +
      times(6, i => leaf(-62 + i * 20, -22, -36)),
    marks:
      times(3, i => line(`M-76 ${-8 + i * 14}Q-20 ${-20 + i * 16} 40 ${-10 + i * 14}`, '#ffe0a888', 5)) +
      blossom(-56, 14, 11, '#ff9ad0'),
    head: [
      bothSides(piece('M22-36L56-62L50-14Z', coat, shape('M32-34L50-50L46-24Z', '#ffb8a8'))),
      around(3, leaf(0, -34, 0), 56),
      piece('M-50 0C-50-56 50-56 50 0C54 34 26 46 0 46C-26 46-54 34-50 0Z', coat),
      at([2, -10], eyes({ eyes: 'keen', iris: '#1a7a4a', brows: '#4a2c1c' }, 22)),
      at([3, 0], bothSides(piece('M18 36Q44 36 42 2Q34 22 20 22Z', CREAM))),
      piece(oval(3, 20, 23, 17), '#ff9a9a', spots('#7a1028', [-5, 20, 4.6], [11, 20, 4.6])),
    ],
  });
}

export function waterRhino(): Picture {
  const coat = '#5aa8e8';
  return runner({
    coat,
    feet: CREAM,
    tail: rod('M-80-4Q-104-4-108-24', coat, 7) + flame(-110, -30, 0.8, -20, '#4ae0e0'),
    marks:
      folds('M-48-30Q-60 8-44 44M24-30Q12 8 28 44', coat, 5) +
      line('M-40 4q8-12 16 0t16 0t16 0M-40 18q8-12 16 0t16 0t16 0', '#e0faff', 3.4),
    head: [
      bothSides(piece('M26-34Q34-68 54-60Q58-38 42-22Z', coat, shape('M36-36Q40-56 49-54Q50-42 42-32Z', '#ffb8c0'))),
      piece(
        'M-46-6C-46-56 46-56 46-6C56 30 36 52 2 52C-32 52-54 30-46-6Z',
        coat,
        shape(oval(3, 36, 40, 24), paler(coat, 0.5)),
      ),
      at([2, -8], eyes({ iris: '#14387a', brows: '#14387a' }, 26), cheeks(38, 18)),
      piece('M-11 20Q-10-22 10-58Q10-18 17 20Q3 28-11 20Z', CREAM, line('M-12 14Q3 22 18 14', GILT, 5)),
      spots('#14387a', [-16, 30, 3.4], [22, 30, 3.4]) + at([3, 38], mouth('smile')),
    ],
  });
}

export function fireLion(): Picture {
  const [coat, mane] = ['#ffb02e', '#f0482e'];
  return runner({
    coat,
    feet: CREAM,
    tail: rod('M-80-4C-112 0-104-34-116-42', coat, 9) + flame(-118, -50, 0.95, -16),
    marks: flame(-52, 10, 0.7, -64) + flame(-14, 8, 0.55, -64),
    head: [
      piece(spiky(13, 74, 54), mane, around(13, folds('M0-44V-64', mane))),
      bothSides(piece(oval(34, -34, 13), coat, spots('#ff8a6a', [34, -33, 6]))),
      piece(oval(0, 0, 47, 43), coat),
      at([2, -4], eyes({ eyes: 'fierce', iris: '#e8380a', brows: '#8a2a0a' }, 21)),
      muzzle('#7a1028') + flame(1, -28, 0.34),
    ],
  });
}

export function phoenix(): Picture {
  const plumage = '#ffa81c';
  const train = (y: number, bend: number, colour: string) =>
    rod(`M-20 18C-60 ${18 + bend} -90 ${y - bend} -124 ${y}`, colour, 8) +
    flame(-128, y, 0.72, -90, colour) +
    gem(-128, y, 5, '#35c8ff');
  const pinion = (x: number, y: number, scale: number, tilt: number) =>
    at([x, y, scale, tilt], moved('scale(-1 1)', wing('#ff4a2e'), at([0, 0, 0.68], wing('#ffd23c'))));
  return drawing(
    [320, 230],
    train(-18, -20, '#ff4a2e') + train(62, 26, '#ff4a2e') + train(22, 14, '#ffc21a'),
    pinion(52, -4, 0.86, 34),
    piece(
      'M-34 18C-6-14 50 0 76-18C84-30 112-20 106 2C92 52 20 62-34 18Z',
      plumage,
      scales(-30, 90, 110, 13, '#e8600a88'),
      line('M10 46Q80 52 108 2', CREAM, 16),
    ),
    pinion(42, 14, 1.08, 2),
    times(3, i => at([100, -42, 1, -62 + i * 28], rod('M0 0V-24', '#ff4a2e', 3), ball(0, -27, 6, '#35c8ff'))),
    gilded('M122-32Q146-30 150-14L122-14Z') + piece(oval(104, -24, 25, 23), plumage),
    eye(109, -27, 8) + line('M100-33l-8-5', '#14183a', 2.4) + spots('#ff6a7a88', [99, -14, 5]),
    glints([-60, -30, 10], [-70, 70, 8], [70, -70, 8]),
  );
}
