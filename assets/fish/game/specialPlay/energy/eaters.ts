/** The four who eat when an energy is full, and what they leave. Their `arm` is both paws, which hold the meal. */

import { cheeks, eyes, type Features, mouth } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  ball,
  chip,
  type Figure,
  fluffy,
  folds,
  GILT,
  inks,
  paler,
  piece,
  RED,
  rod,
  SNOW,
  WOOD,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, bothSides, crown, type Ink, line, oval, shape, spots } from '@game/assets/fish/fish/drawings/pen';

/**
 * Used for both the peach's leaves and their folds, so that the folds match.
 */
const LEAF = '#46c05a';

/**
 * Everything here, the nose included, is drawn in a group moved to -48 and enlarged by 1.25. The
 * hamster's nose at 11 therefore lands at -48 + 11 × 1.25, about -34. Without a given mouth the
 * face smiles.
 */
const face = (features: Features, nose: Ink = '') =>
  at([0, -48, 1.25], eyes(features, 25), cheeks(42, 18), at([0, 24], mouth(features.mouth ?? 'smile')), nose);
/**
 * Only the right arm is drawn and then mirrored. The paws end at 50 on either side and 66 down,
 * round the food, which the stage puts 56 below the centre.
 */
const paws = (coat: string) => bothSides(rod('M68 28Q80 66 50 66', coat, 22));
/**
 * The feet come first, so the belly hides their upper part: it reaches down to 128 and they reach
 * 139.
 */
const belly = (coat: string, front: string) =>
  bothSides(piece(oval(48, 124, 28, 15), front)) + piece(oval(0, 58, 76, 70), coat, shape(oval(0, 72, 50, 52), front));

/**
 * The ears are painted before the head, which covers their lower edges, and the whiskers come last
 * so that they cross the cheeks.
 */
export function hamster(): Figure {
  const [coat, cream] = ['#f5a742', '#fff2d8'];
  return {
    back: '',
    body: belly(coat, cream),
    head: inks(
      bothSides(piece(oval(56, -108, 25), coat, shape(oval(56, -106, 14), '#ff9ab0'))),
      piece(
        'M0-116C50-116 72-88 76-58C112-36 98 14 0 14C-98 14-112-36-76-58C-72-88-50-116 0-116Z',
        coat,
        bothSides(shape(oval(50, -12, 56, 34), cream)),
        shape(oval(0, -70, 11, 46), cream),
      ),
      face({ mouth: 'buck', brows: coat }, chip('M-6 11H6Q5 18 0 19Q-5 18-6 11Z', '#ff7a9a')),
      bothSides(line('M70-26l40-8M72-16l38 6', '#8a5a30', 2)),
    ),
    arm: paws(coat),
  };
}

export function monkey(): Figure {
  const [coat, skin] = ['#b06a30', '#ffd9ae'];
  // The tail goes in `back`, which is painted before the body in the same picture, so its root at
  // 60, 104 disappears behind the belly. The tuft starts at -110, below the head's top at -118, so
  // the head hides its base. The ears reach from 59 to 113, and the head hides them up to about
  // 80.
  return {
    back: rod('M60 104C150 110 150 20 112 22C92 26 100 52 116 46', coat, 13),
    body: belly(coat, skin),
    head: inks(
      bothSides(piece(oval(86, -52, 27), coat, shape(oval(88, -52, 16), skin))),
      piece('M-18-110L-14-140L0-120L14-144L20-110Z', coat),
      piece(
        oval(0, -52, 80, 66),
        coat,
        bothSides(shape(oval(29, -56, 35, 37), skin)),
        shape(oval(0, -18, 58, 30), skin),
      ),
      face({ mouth: 'laugh', brows: coat }, bothSides(spots('#7a3b20', [4, 13, 2]))),
    ),
    arm: paws(coat),
  };
}

/**
 * Has a shaggy body of its own instead of `belly`, but keeps the feet near the same place and the
 * shared paws, so the meal clip fits it like the others.
 */
export const snowMonster = (): Figure => ({
  back: '',
  body: inks(bothSides(piece(oval(48, 124, 30, 16), '#7ab8f0')), at([0, 54], piece(fluffy(14, 88, 72), SNOW))),
  head: inks(
    bothSides(piece('M52-96Q100-100 102-142Q118-86 72-68Z', '#8adcff')),
    at([0, -54], piece(fluffy(13, 86, 66), SNOW, shape(oval(0, 12, 62, 42), '#a8d8ff'))),
    crown(0, -118, 1.3, -8),
    face({ mouth: 'fangs', iris: '#2a70d0', brows: '#5a90d0' }),
  ),
  arm: paws('#dceeff'),
});

/**
 * The leaves lie in `back` and spread like wings to 142, just inside the half width of 150. The
 * gold sash is added after the belly so that it lies on top.
 */
export const peachSprite = (): Figure => ({
  back: bothSides(piece('M20 40C60-10 130-6 142 30C120 70 60 76 20 40Z', LEAF, folds('M30 40Q90 22 134 30', LEAF))),
  body: belly(RED, '#ffe2cc') + line('M-60 30Q0 56 60 30', GILT, 6),
  head: inks(
    piece(
      'M8-146C30-116 96-104 94-44C92 0 40 16 0 12C-40 16-92 0-94-44C-96-104-20-112 8-146Z',
      '#ff8fa6',
      shape(oval(0, -14, 84, 62), paler('#ffc9b0')),
    ),
    folds('M6-140Q-16-112-12-88', '#ff8fa6', 3),
    face({ eyes: 'lashes', mouth: 'laugh', brows: '#d0607a' }),
  ),
  arm: paws('#ffe2cc'),
});

/**
 * Three nested arcs make the slice's layers. At the middle the green edge dips to 25, the pale
 * line to 14 and the red line to 6, where the crescent's inner edge runs.
 */
export const melonRind = (): Ink =>
  piece(
    'M-50-16Q0 66 50-16L38-18Q0 30-38-18Z',
    '#2fa84a',
    line('M-44-16Q0 44 44-16', '#e8ffd0', 7),
    line('M-39-18Q0 30 39-18', '#ff5a6a', 6),
  );

/**
 * The side flaps are painted before the middle one, which covers the place where they meet. They
 * reach 54 on either side, so the canvas must be wider than 108; it is 116.
 */
export const bananaPeel = (): Ink =>
  inks(
    rod('M0-30V-42', WOOD, 7),
    bothSides(piece('M-4-32Q14-34 16-6Q26 20 54 8Q38 40 6 14Z', '#ffd83a')),
    piece('M-11-30H11Q22 14 0 40Q-22 14-11-30Z', '#ffe76a', spots('#b8801c', [3, 10, 2], [-4, -4, 1.5])),
  );

/**
 * Painted from back to front: the arms go under the body, the head over it, and the scarf hides
 * the joint. With arms out to about 90 and a height from -98 to 100, it just fits the canvas of
 * 200 by 210.
 */
export const littleSnowman = (): Ink =>
  inks(
    bothSides(rod('M44 22L88-6M72 4L90 12', WOOD, 5)),
    piece(oval(0, 48, 58, 52), SNOW),
    ball(0, 40, 6, '#3a4a80') + ball(0, 66, 6, '#3a4a80'),
    piece(oval(0, -30, 46, 42), SNOW),
    rod('M-36 4Q0 24 36 4M26 12L34 44', RED, 12),
    piece('M-36-58L-24-98H24L36-58Q0-72-36-58Z', '#3f9bf0'),
    at([0, -36, 0.8], eyes({ brows: SNOW }), cheeks(), chip('M-4 8L30 16L-4 22Z', '#ff8a1c')),
  );
