/** Right wings, rooted at the origin. As with the pen, y points down. */

import { adjust, canvas, type Picture } from '@game/assets/art';
import {
  ball,
  blossom,
  bolt,
  chip,
  flame,
  folds,
  gilded,
  GILT,
  paler,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
  STEEL,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  drawing,
  gem,
  glints,
  type Ink,
  line,
  moved,
  oval,
  shape,
  spots,
} from '@game/assets/fish/fish/drawings/pen';

/** Feathers from the lowest to the highest, each turned to the next. `draw` makes one that points up. */
function fan(from: number, to: number, count: number, draw: (share: number, index: number) => Ink): Ink {
  const feathers = Array.from({ length: count }, (_, index) => {
    // The share runs from 0 at the first feather to 1 at the last, so a fan needs a count of at
    // least 2: with 1 this is 0 / 0, and the angle becomes NaN.
    const share = index / (count - 1);
    // An angle of 0 points up, 90 straight out to the right, and more than 90 hangs below the
    // root. From 126 to 30 with 7 feathers the step is -16: 126, 110, 94 and so on.
    return moved(`rotate(${from + (to - from) * share})`, draw(share, index));
  });
  // What comes later is painted on top, so a higher feather overlaps the one below it.
  return feathers.join('');
}

/**
 * The feather grows from the origin to a tip at half its width to the right: length 118 and width
 * 17 end at 8.5, -118. Once fan has turned it outwards, that lean makes the tip droop. The rib
 * starts 6 from the root and stops 6 short of the tip's height, so that it stays inside the
 * outline.
 */
const quill = (length: number, width: number, colour: string): Ink =>
  piece(
    `M0 0C${-width} ${-length * 0.35} ${-width} ${-length * 0.82} ${width * 0.5} ${-length}C${width * 1.2} ${-length * 0.7} ${width} ${-length * 0.3} 0 0Z`,
    colour,
    folds(`M0-6Q${-width * 0.1} ${-length * 0.6} ${width * 0.4} ${-length + 6}`, colour, 1.8),
  );

/** Waves that roll outwards, one above the other. */
const surf = (): Ink => {
  // The colour is the only thing that differs between waves; the crest lines are half-clear white,
  // so they suit any blue.
  const wave = (colour: string) =>
    piece(
      'M0 0C14-30 44-46 74-42C100-38 104-10 84-6C72-4 66-16 74-22C56-26 44-12 40 4C28 12 10 10 0 0Z',
      colour,
      line('M8-2C24-26 50-36 76-32', '#ffffffaa', 4),
      line('M14 4C28-12 42-20 56-22', '#ffffff66', 3),
    );
  // The numbers for at are x, y, scale and tilt. The smallest and darkest wave is tilted furthest
  // down and painted first, so the larger, lighter ones roll over it.
  return (
    at([2, 8, 0.76, 44], wave('#1a7ae0')) +
    at([2, 2, 0.94, 8], wave('#22a8ee')) +
    at([0, 0, 1.1, -32], wave('#3ad8ee')) +
    ball(98, -78, 6, '#d8fbff') +
    ball(108, -58, 4, '#d8fbff') +
    ball(100, 2, 4.5, '#d8fbff') +
    gem(0, 0, 10, '#35c8ff')
  );
};

/**
 * Three layers, from long to short, so that the shorter feathers cover the roots of the longer
 * ones: up to 118, 84 and 52. Each layer also spans a narrower angle than the one beneath, which
 * leaves the outer feathers showing at both ends.
 */
const angel = (): Ink =>
  fan(126, 30, 7, share => quill(76 + 42 * share, 17, SNOW)) +
  fan(116, 34, 5, share => quill(52 + 32 * share, 15, '#fff0c0')) +
  fan(106, 40, 4, share => quill(32 + 20 * share, 13, '#ffd23c')) +
  rod('M-2 4Q8-30 36-52Q56-68 72-92', GILT, 7) +
  at([72, -94], gilded(spiky(5, 11, 5))) +
  gem(18, -32, 7, '#35c8ff') +
  gem(0, 2, 9, '#35c8ff');

/** Long burning plumes, each with an eye. */
const phoenix = (): Ink => {
  // The stalk stops 12 short of the length and the flame is rooted 4 beyond that: for a length of
  // 106, at -94 and -98. The eye is placed inside the same group, so it moves and shrinks with the
  // flame.
  const plume = (length: number, colour: string) =>
    rod(`M0 0Q-10 ${-length / 2} 4 ${-length + 12}`, '#ff9a1c', 6) +
    at([4, -length + 8, 0.92], flame(0, 0, 1, 0, colour), gem(0, 2, 6, '#2ad8c0'));
  // Even plumes are red and odd ones orange, so that neighbours stand apart. The quills come
  // afterwards and hide the bare stalks near the root.
  return (
    fan(133, 36, 6, (share, i) => plume(72 + 34 * share, i % 2 ? '#ff7a1c' : '#e8281e')) +
    fan(128, 42, 6, share => quill(50 + 20 * share, 13, '#e8281e')) +
    fan(118, 44, 5, share => quill(32 + 14 * share, 11, '#ffb81c')) +
    gem(0, 0, 9, '#2ad8c0')
  );
};

const STRIPE = '#3a2030';
/** A paw raised to strike, with its claws out. */
const tiger = (): Ink =>
  piece(
    'M0 8C6-36 36-70 84-84L80-66L100-62L86-46L104-34L84-24L94-6L70-4L72 16L50 10L44 30L28 18C14 22 2 18 0 8Z',
    '#ff9a24',
    shape('M2 8Q24-18 52-18Q44 14 24 18Z', '#fff3d8'),
    shape(
      'M18-34Q40-30 40-8Q50-30 28-46ZM38-56Q62-48 60-18Q74-44 50-64ZM62-74Q84-62 78-34Q94-56 74-80ZM60 14Q58-2 46-10Q62-8 68 8Z',
      STRIPE,
    ),
  ) +
  ['M84-70L112-80L92-58Z', 'M88-50L114-52L94-38Z', 'M84-28L108-22L84-16Z'].map(claw => chip(claw, SNOW)).join('') +
  rod('M-2 6C6-38 36-74 84-88', GILT, 6) +
  at([0, 2], gilded(oval(0, 0, 15)), written('王', 0, 0, 18, '#8a2a10'));

/**
 * The hind wing is painted first, so the fore wing covers the place where they join. The thick
 * dark lines repeat the outer edge of each outline point for point; if an edge is reshaped, its
 * line has to follow.
 */
const butterfly = (): Ink =>
  piece(
    'M0 0C30-8 84 0 80 26C78 42 62 38 62 52C58 66 44 50 42 40C24 34 6 20 0 0Z',
    '#b07af5',
    spots('#fff3c0', [58, 20, 8], [38, 20, 5]),
    line('M80 26C78 42 62 38 62 52C58 66 44 50 42 40', '#5a2a9a', 8),
    folds('M0 0L72 14M0 0L54 44', '#b07af5'),
  ) +
  piece(
    'M0 0C2-48 46-96 92-84C108-76 98-56 104-44C108-18 40 4 0 0Z',
    '#ff6ab0',
    shape('M6-6C12-40 48-70 74-66C84-44 52-16 6-6Z', ['#fff0f8', '#ffc2e0']),
    line('M92-84C108-76 98-56 104-44C106-26 76-10 44-4', '#8a1a5a', 14),
    spots('#fff', [93, -74, 4], [95, -58, 3.4], [95, -42, 4], [84, -26, 3.4], [68, -15, 2.8]),
    folds('M0 0L84-78M0 0L94-46', '#ff6ab0'),
  ) +
  blossom(48, -38, 16, '#ff8ac4') +
  blossom(54, 20, 9, '#ffd0ea') +
  rod('M0 0Q10-40 4-66Q10-78 20-74', '#8a1a5a', 3.4) +
  gem(0, 0, 8, '#ffd84a');

/** A lotus leaf behind an open flower, with a bud above. */
const lotus = (): Ink => {
  // Width and blush are shares of the length, so the bud of 32 has the same form as the petals of
  // 58 to 76.
  const petal = (length: number, colour: string) =>
    piece(
      `M0 0C${-length * 0.34} ${-length * 0.3} ${-length * 0.26} ${-length * 0.76} 0 ${-length}C${length * 0.26} ${-length * 0.76} ${length * 0.34} ${-length * 0.3} 0 0Z`,
      colour,
      shape(oval(0, -length, length * 0.42), '#ff6ab088'),
    );
  // The stem, bud and leaf come first to lie behind the flower. Its petals are laid in pairs from
  // the outside in, at 74, 46 and 20 degrees to either side, each pair paler and painted over the
  // last. The middle petal stands alone because fan can't make a single one. The whole flower is
  // then tilted by 46.
  return (
    rod('M6 0Q40-30 46-74', '#1f9a6a', 6) +
    at([46, -72, 1, 12], petal(32, '#ffc2e0')) +
    at(
      [62, 12, 1, 14],
      piece(
        'M0 0L-38-10C-40-34-10-42 10-40C40-36 50-14 40 4C28 30-16 34-34 12Z',
        '#2fc890',
        folds('M0 0L-8-38M0 0L24-34M0 0L42-8M0 0L28 20M0 0L-6 28', '#2fc890'),
      ),
    ) +
    at(
      [26, 2, 1, 46],
      fan(-74, 74, 2, () => petal(58, '#ffb0d4')),
      fan(-46, 46, 2, () => petal(70, '#ffd0e6')),
      fan(-20, 20, 2, () => petal(76, '#ffe6f2')),
      petal(64, '#fff4fa'),
    ) +
    gem(0, 2, 9, '#2ad8a0') +
    glints([92, -56, 8], [100, -6, 6])
  );
};

/**
 * The dark veins spread from the wrist at 34, -62 to the points of the ragged edge, such as 92,
 * -18 and 60, 30, so the edge and the veins have to be changed together. The skull comes last to
 * cover the root.
 */
const bat = (): Ink =>
  piece(
    'M0 4L34-62Q70-78 106-44Q88-44 92-18Q78-24 82 8Q62-4 60 30Q44 14 30 36Q24 14 0 4Z',
    '#4a2490',
    shape(oval(46, 34, 62, 36), '#8cff6a66'),
    line('M34-62L92-18M34-62L82 8M34-62L60 30M34-62L30 34', '#221048', 3.4),
  ) +
  rod('M0 4L34-62Q70-78 106-44', '#5a3ab0', 7) +
  piece('M28-60Q26-84 44-98Q40-80 46-64Z', '#e8ffe0') +
  at([40, -22, 0.8, 14], flame(0, 0, 1, 0, '#3ad06a')) +
  at(
    [0, 2, 0.42],
    piece('M-24 6C-34-36 34-36 24 6L14 10V22H-14V10Z', SNOW),
    spots('#1a0a30', [-10, -4, 8], [10, -4, 8]),
  );

/** Feathers of lightning below the thunder god's drums. */
const thunder = (): Ink => {
  // The outline climbs the left side and comes down the right, falling back a little at each bend
  // to make the zigzag. At length 100 the left side goes to -52, back to -48, up to -76, back to
  // -72, and ends in the tip at -100. Only the heights follow the length; the width stays the
  // same.
  const strike = (length: number, colour: string) =>
    piece(
      `M-7 0L-13 ${-length * 0.52}L-3 ${-length * 0.48}L-9 ${-length * 0.76}L2 ${-length * 0.72}L6 ${-length}L15 ${-length * 0.58}L6 ${-length * 0.62}L14 ${-length * 0.32}L5 ${-length * 0.36}L7 0Z`,
      colour,
    );
  // Dividing by 44 keeps the bolt in proportion to the drum: a radius of 13 scales it to about
  // 0.3, and 44 would leave it at full size.
  const drum = (x: number, y: number, r: number) =>
    piece(oval(x, y, r), '#e8402e', shape(oval(x, y, r * 0.7), '#fff6d8')) +
    at([x, y, r / 44, 18], bolt(0, 0, 1, 0, '#2a3fb8'));
  // The drums are strung along the blue rod, whose curve passes through 34, -62 and ends at 62,
  // -94. Moving the rod means moving them as well.
  return (
    fan(128, 40, 6, (share, i) => strike(78 + 38 * share, i % 2 ? '#6a8aff' : '#ffe02e')) +
    fan(112, 46, 4, share => strike(44 + 20 * share, '#ffffff')) +
    rod('M-2 4Q4-36 34-62Q50-76 62-94', '#2a3fb8', 9) +
    drum(62, -92, 13) +
    drum(34, -62, 14) +
    drum(11, -32, 14) +
    gem(0, 2, 9, '#ffe53a')
  );
};

/** Ice above, fire below. */
const iceAndFire = (): Ink => {
  // The second shape repeats the left edge and closes down the middle, which lightens one half and
  // gives the crystal a ridge.
  const crystal = (length: number) =>
    piece(
      `M0 0L-11 ${-length * 0.6}L0 ${-length}L13 ${-length * 0.66}Z`,
      '#8fdcff',
      shape(`M0 0L-11 ${-length * 0.6}L0 ${-length}Z`, '#ffffff77'),
    );
  // Fire keeps to angles from 138 to 102 and ice to those from 84 to 26, so the two never share a
  // direction. The flames are pushed out by 48 to 54 before they are turned, which leaves room for
  // the smaller ones near the root. In the round boss, the arc with sweep 1 is the upper half and
  // the one with sweep 0 the lower.
  return (
    fan(138, 102, 3, (share, i) => at([0, -48 - 6 * share, 1.25], flame(0, 0, 1, 0, i % 2 ? '#ff8a1c' : '#ff4a1c'))) +
    fan(132, 108, 2, () => at([0, -24], flame(0, 0, 0.9, 0, '#ff6a1c'))) +
    fan(84, 26, 5, share => crystal(80 + 30 * share)) +
    fan(76, 34, 4, share => crystal(44 + 18 * share)) +
    piece(oval(0, 0, 15), GILT) +
    shape('M-11 0A11 11 0 0 1 11 0Z', '#5ac8ff') +
    shape('M-11 0A11 11 0 0 0 11 0Z', '#ff5a2a')
  );
};

/** The banners of three kingdoms, before a fan of cranes' feathers. */
const heroes = (): Ink => {
  // The pole runs up from just below the root, and the cloth hangs to its right from 2 to 42 below
  // the pole's top. The sign at 21, -length + 23 is therefore near the middle of the cloth,
  // whatever the length.
  const banner = (length: number, colour: string, sign: Ink) =>
    rod(`M0 6V${-length}`, WOOD, 5) +
    chip(`M0 ${-length - 16}L6 ${-length - 4}L0 ${-length + 4}L-6 ${-length - 4}Z`, STEEL) +
    piece(
      `M3 ${-length + 2}L46 ${-length + 10}L38 ${-length + 26}L46 ${-length + 42}L3 ${-length + 40}Z`,
      colour,
      line(`M3 ${-length + 4}L44 ${-length + 12}`, GILT, 4),
    ) +
    at([21, -length + 23], sign);
  // The banners are turned from low to high, so the red one at 14 degrees lies over the others.
  // The signs turn with their cloth. The boss comes last and hides the feet of the poles.
  return (
    fan(128, 100, 3, () => quill(76, 13, SNOW) + spots('#3a4a80', [5, -68, 4])) +
    moved('rotate(84)', banner(74, '#2a62d8', gilded(spiky(4, 12, 5)))) +
    moved('rotate(50)', banner(88, '#1fa05a', gilded(spiky(8, 12, 7)))) +
    moved('rotate(14)', banner(92, '#d8282e', gilded(oval(0, 0, 12), shape('M-4-4H4V4H-4Z', '#8a2a10')))) +
    at([0, 0], gilded(oval(0, 0, 13)), gem(0, 0, 8, RED))
  );
};

/** Bronze blades over a sacred tripod. */
const tripod = (): Ink =>
  fan(126, 30, 6, (share, i) => {
    // Blades grow from 84 at the lowest to 120 at the highest.
    const length = 84 + 36 * share;
    const metal = i % 2 ? '#8a3ae0' : '#e0a828';
    return piece(
      `M-3 0L-12 ${-length * 0.5}Q-12 ${-length * 0.86} 14 ${-length}L10 ${-length * 0.74}L17 ${-length * 0.66}L9 ${-length * 0.5}L6 0Z`,
      metal,
      line(`M0-10L-3 ${-length * 0.5}Q-2 ${-length * 0.76} 8 ${-length * 0.88}`, paler(metal, 0.6), 2.6),
    );
  }) +
  at(
    [38, -12, 0.72],
    rod('M-14 14L-18 34M14 14L18 34', '#c8860a', 7),
    gilded('M-16-20V-32H-8V-20ZM8-20V-32H16V-20Z'),
    gilded('M-26-20H26L22 14Q0 26-22 14Z', line('M-22-4H22M-14 2v6h8v-6M6 2v6h8v-6', '#8a4504', 2.6)),
    gilded('M-29-24H29V-14H-29Z'),
    at([0, -28, 0.7], flame(0, 0, 1, 0, '#b05aff')),
  );

const peachTree = (): Ink => {
  // One path holds the bough and four twigs. Each twig starts with its own M on or near wood
  // already drawn, so a single stroke paints the whole branch.
  const twig =
    'M0 6C14-18 22-44 54-60C70-68 84-74 92-90M26-36C50-34 70-36 98-44M12-12C36-4 56-2 80 12M60-62C62-76 58-84 62-94M50-4C54 12 50 22 58 36';
  // Each bloom is x, y, radius and colour. Several sit on the ends of the bough and twigs, such as
  // 92, -88 and 80, 12, and hide them. The radius is enlarged by 1.25 when drawn, so 12 becomes
  // 15.
  const blooms: [number, number, number, string][] = [
    [92, -88, 13, '#ff8ab8'], [62, -92, 9, '#ffd0e0'], [72, -66, 14, '#ffb0cc'], [98, -44, 13, '#ff7aae'], [70, -36, 15, '#ffd0e0'],
    [44, -50, 12, '#ff8ab8'], [80, 12, 14, '#ff8ab8'], [50, -4, 14, '#ffb0cc'], [58, 36, 10, '#ffd0e0'], [28, -26, 13, '#ff7aae'],
  ]; // prettier-ignore
  const leaf = (x: number, y: number, tilt: number) =>
    at([x, y, 1, tilt], chip('M0 0C-9-10-7-22 0-30C7-22 9-10 0 0Z', '#5ad0a0'));
  // Leaves go over the wood and blossoms over the leaves, so the stalk ends stay covered.
  return (
    fan(118, 28, 5, share => quill(70 + 34 * share, 20, '#ffe2ec')) +
    rod(twig, '#8a5a4a', 6) +
    leaf(84, -52, 64) +
    leaf(84, -72, 20) +
    leaf(64, 2, 130) +
    leaf(34, -6, 150) +
    leaf(46, -58, -20) +
    leaf(90, -28, 110) +
    blooms.map(([x, y, r, colour]) => blossom(x, y, 1.25 * r, colour)).join('') +
    chip('M98-14Q108-20 112-8Q104-4 98-14Z', '#ffc2d8') +
    chip('M34 34Q46 30 46 42Q36 44 34 34Z', '#ffc2d8') +
    gem(0, 4, 8, '#ff7aae')
  );
};

/**
 * The keys are the wing kinds, and art.ts asks for a wing for each of WING_KINDS, so a new kind
 * needs an entry here too. The drawings are kept as functions, so one is made only when its wing
 * is wanted.
 */
const WINGS: Record<number, [draw: () => Ink, light: string]> = {
  1: [surf, '#8ff0ff'],
  5: [bat, '#a06aff'],
  6: [butterfly, '#ffc2e0'],
  7: [tiger, '#ffd23c'],
  8: [lotus, '#b8ffe0'],
  9: [thunder, '#fff04a'],
  22: [heroes, '#b8ffd0'],
  25: [peachTree, '#ffc2e0'],
  29: [tripod, '#e0b0ff'],
  32: [angel, '#ffd966'],
  33: [phoenix, '#ffd23c'],
  34: [iceAndFire, '#e0b8ff'],
};

/** Its root lies 40 left of the picture's centre and 20 below it. */
export function wing(kind: number): Picture {
  // A kind without an entry can't be taken apart and throws a TypeError here.
  const [draw, glow] = WINGS[kind];
  // The drawing shrinks towards its root, so a feather of 118 ends up 94.4 long. Unlike the pen,
  // the offset here has y pointing up: -20 is below the centre. Wing.tsx sets its anchor near this
  // root, so a change of size or offset calls for a new anchor there.
  return canvas([140, 170], adjust(drawing([240, 240], at([0, 0, 0.8], draw())), { glow, at: [-40, -20] }));
}
