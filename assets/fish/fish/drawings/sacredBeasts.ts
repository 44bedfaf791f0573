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
  fluffy,
  folds,
  gilded,
  GILT,
  paler,
  piece,
  placed,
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
    placed(78, -22, 0.86, 6, ...head),
  );
}

const muzzle = (nose: string): Ink =>
  chip(oval(3, 24, 21, 15), CREAM) + at(3, 28, mouth('smile')) + chip('M-5 14H11Q9 23 3 23Q-3 23-5 14Z', nose);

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
      at(2, 0, eyes({ eyes: 'keen', iris: '#ffb400', brows: stripe }, 22)),
      muzzle('#ff7a8a'),
    ],
  });
}

export function woodDeer(): Picture {
  const coat = '#5cc85a';
  const leaf = (x: number, y: number, tilt: number) =>
    placed(x, y, 1, tilt, chip('M0 0Q-14-14 0-28Q14-14 0 0Z', '#b8f05a'));
  return runner({
    coat,
    feet: '#8a5a2c',
    tail: times(4, i => placed(-78, -6, 1.9, -110 + i * 26, leaf(0, 0, 0))),
    marks:
      spots(CREAM, [-58, -8, 6], [-36, 6, 5], [-26, -14, 6], [-2, 0, 5], [14, -14, 5]) +
      blossom(-62, 16, 11, '#ff9ad0'),
    head: [
      bothSides(
        rod('M16-34C20-56 32-70 46-82M25-57L14-76M35-71L58-62', '#a8642c', 7) +
          leaf(54, -62, 70) +
          blossom(46, -82, 11, '#ff9ad0'),
        piece('M34-22Q58-44 72-26Q62-6 38-8Z', coat, shape('M42-18Q56-32 64-25Q56-14 42-14Z', CREAM)),
      ),
      piece('M-44-6C-46-54 46-54 44-6C44 24 26 44 2 44C-24 44-44 24-44-6Z', coat),
      at(2, -2, eyes({ eyes: 'lashes', iris: '#1a7a4a', brows: '#1a5a2a' }, 20), cheeks()),
      muzzle('#5a3a2c') + gem(1, -30, 5.5, '#fff06a'),
    ],
  });
}

export function fireQilin(): Picture {
  const coat = '#f0482e';
  return runner({
    coat,
    feet: GILT,
    tail: flame(-92, -12, 1.35, -58, '#ff8a1c') + times(4, i => flame(-52 + i * 24, -30, 0.6, -36, '#ffb02e')),
    marks: scales(-84, 60, 76, 14, '#ffd23ccc'),
    head: [
      piece(spiky(13, 68, 50), '#ffb02e', around(13, folds('M0-40V-60', '#ffb02e'))),
      gilded('M-9-36Q-6-66 10-84Q8-58 11-36Z'),
      piece(oval(0, 0, 47, 43), coat),
      at(2, -6, eyes({ eyes: 'fierce', iris: '#ffc800', brows: CREAM }, 21)),
      muzzle('#7a1028') + bothSides(rod('M22 22C46 16 44 46 64 40', GILT, 2.4)),
    ],
  });
}

export function blackTortoise(): Picture {
  const [hide, shell, snake] = ['#4ab8e8', '#24408a', '#2fd0c0'];
  const flipper = (x: number, colour: string) =>
    placed(x, 30, 1, 0, piece('M-14-6H18C18 22-4 44-34 44C-22 28-16 14-14-6Z', colour));
  return drawing(
    [270, 200],
    flipper(-24, darker(hide)) + flipper(66, darker(hide)),
    rod('M-76 14C-130 18-122-44-88-50C-64-54-60-72-40-70', snake, 13),
    piece(oval(-28, -70, 20, 14), snake) + eye(-26, -73, 5.5) + line('M-9-67h11l5-4m-5 4l5 4', '#ff4a6a', 2),
    flipper(-52, hide) + flipper(42, hide),
    piece(
      'M-90 22C-88-66 70-66 74 22Z',
      shell,
      line(
        'M-44-14L-26-32H10L28-14L10 8H-26ZM-44-14L-80-8M28-14L64-8M-26 8L-36 24M10 8L20 24M-26-32L-34-46M10-32L18-46',
        '#7fd6ff',
        3.4,
      ),
      gem(-8, -12, 9, '#35c8ff'),
    ),
    rod('M-90 22Q-8 36 74 22', GILT, 10),
    placed(
      90,
      -6,
      0.8,
      6,
      piece(fluffy(11, 52, 47), paler(hide, 0.6)),
      piece(oval(0, 0, 44, 39), hide),
      at(2, -4, eyes({ iris: '#14387a', brows: SNOW }, 19), cheeks(30, 18)),
      at(3, 20, mouth('laugh')),
    ),
  );
}

export function phoenix(): Picture {
  const plumage = '#ffa81c';
  const train = (y: number, bend: number, colour: string) =>
    rod(`M-20 18C-60 ${18 + bend} -90 ${y - bend} -124 ${y}`, colour, 8) +
    flame(-128, y, 0.72, -90, colour) +
    gem(-128, y, 5, '#35c8ff');
  const pinion = (x: number, y: number, scale: number, tilt: number) =>
    placed(x, y, scale, tilt, moved('scale(-1 1)', wing('#ff4a2e'), placed(0, 0, 0.68, 0, wing('#ffd23c'))));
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
    times(3, i => placed(100, -42, 1, -62 + i * 28, rod('M0 0V-24', '#ff4a2e', 3), ball(0, -27, 6, '#35c8ff'))),
    gilded('M122-32Q146-30 150-14L122-14Z') + piece(oval(104, -24, 25, 23), plumage),
    eye(109, -27, 8) + line('M100-33l-8-5', '#14183a', 2.4) + spots('#ff6a7a88', [99, -14, 5]),
    glints([-60, -30, 10], [-70, 70, 8], [70, -70, 8]),
  );
}
