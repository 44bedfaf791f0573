/** Goddesses, fairies and those who love them. */

import { at, bothSides, eye, gem, type Ink, glints, line, moved, oval, scales, shape, spots, times } from '../pen';
import { BLACK_HAIR, bun, diadem, face, hairpin, locks, SKINS, tresses } from './faces';
import {
  around,
  ball,
  blossom,
  chip,
  darker,
  edgeOf,
  type Figure,
  folds,
  gilded,
  GILT,
  inks,
  JADE,
  paler,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
  WOOD,
} from './strokes';
import { cloud, crag, gown, halo, lotus, peach, person, shaft, streamer, tunic } from './wardrobe';

/**
 * peachFairy draws one ribbon per entry and spaces them by index, so the list's length sets the
 * fan. The tails end at y -66 + 24i, from -66 for the first to 78 for the seventh; an eighth would
 * end at 102. Later silks lie over earlier ones.
 */
const SILKS = ['#ff5a6a', '#ffa53a', '#ffe84a', '#5ae07a', '#4ae0e0', '#4a9aff', '#b06aff'];

/** The youngest of seven sisters, with a ribbon for each of them. */
export const peachFairy = (): Figure =>
  person({
    outfit: gown('#b88af5', '#fff0fa', '#ff6aa8'),
    head: [
      bothSides(rod('M8-46C4-100 62-96 30-42', BLACK_HAIR, 11)),
      tresses(),
      face({ fringe: 'bangs', eyes: 'lashes', iris: '#9a4ae0', mouth: 'laugh' }),
      bothSides(blossom(32, -42, 12, '#ff9ac8')),
      gem(0, -50, 6, '#ff6aa8'),
    ],
    holds: peach(8, -28, 1.35),
    carries: at(
      [-4, 34],
      line('M-24 0C-22-46 22-46 24 0', WOOD, 4),
      peach(-11, -4, 0.62),
      peach(11, -4, 0.62),
      piece(
        'M-28 0H28Q24 28 0 28Q-24 28-28 0Z',
        '#e0a850',
        folds('M-28 10H28M-24 19H24M-12 0V28M0 0V28M12 0V28', WOOD),
      ),
    ),
    back: SILKS.map((silk, i) =>
      rod(
        `M-10 20C-50 ${-30 + i * 14}-80 ${-20 + i * 20}-104 ${-56 + i * 20}S-130 ${-74 + i * 24}-138 ${-66 + i * 24}`,
        silk,
        6,
      ),
    ),
    standsOn: cloud('#ffe0f0'),
  });

/**
 * The foot is fixed at y 96 and spans 46 to each side of x, while top is the summit, so a smaller
 * top gives a higher peak. S reflects the control point before it, which makes the right slope an
 * exact mirror of the left. For x -88 and top -30 the foot runs from -134 to -42.
 */
const peak = (x: number, top: number, colour: string) =>
  piece(
    `M${x - 46} 96C${x - 40} ${top + 50} ${x - 20} ${top} ${x} ${top}S${x + 40} ${top + 50} ${x + 46} 96Z`,
    colour,
    shape(oval(x, top, 30, 26), '#ffffff88'),
  );

/**
 * The bun reaches from y -88 to -36 and is painted first, so the fringe covers its lower part and
 * it seems to sit behind the crown. Each stalk carries five mirrored pairs of grains, at y -28
 * down to -64 in steps of 9, and the sheaf is set at y -66 so that it overlaps the end of the
 * shaft. In back, the peaks follow the halo and so stand in front of it.
 */
export const earthMother = (): Figure =>
  person({
    outfit: gown('#c8782a', '#ffd85a', '#2a9a5a', line('M-70 98l16-20l14 16l16-24l18 24l16-18l20 18', '#fff0b0', 3)),
    head: [
      bun(0, -62, 26, '#4a2a20'),
      tresses('#4a2a20'),
      face({ hair: '#4a2a20', fringe: 'parted', eyes: 'proud', iris: '#c8801a', mouth: 'lips' }),
      diadem(7, gilded('M-6 0L-9-30L0-44L9-30L6 0Z') + gem(0, -28, 3.6, JADE), 104),
      bothSides(line('M56-26V16', GILT, 2), ball(56, 0, 4, JADE), ball(56, 16, 6, JADE)),
      spots(RED, [3, -16, 3]),
    ],
    holds:
      shaft('#7a4a24', -70) +
      at(
        [0, -66],
        around(
          3,
          line('M0 0V-30', '#c8a020', 2.4) +
            times(5, i => bothSides(at([0, -28 - i * 9, 1, 34], chip(oval(0, -7, 4, 8), GILT)))),
          56,
        ),
      ),
    carries: piece(
      oval(-4, -28, 20),
      '#4ab8f0',
      shape('M-22-38q12-8 18 2t-6 12t-4 12l-12-6ZM4-30q12-4 14 4t-10 14Z', '#5ad06a'),
    ),
    back: [halo('#ffd85a', 84), peak(-88, -30, '#3aa88a'), peak(94, 6, '#4ab86a')],
    standsOn: crag('#a8703a', '#7ad05a'),
  });

/**
 * The body, the darker far legs and the paler brisket derive from this one colour. The ox below is
 * built as the module loads, so this, HORN and cloven must stay above it, or reading them would
 * throw. Its far legs are painted before the trunk and its near legs after, which gives the depth.
 */
const OX = '#b8763a';
const HORN = '#fff0d0';

/**
 * The origin is the middle of the hoof, and the sole lies 9 below it. The ox uses this for
 * perspective: its near hind sole is at y 142 and the far one at 136, so a leg moved nearer the
 * viewer should also move down.
 */
const cloven = (x: number, y: number, tilt = 0): Ink =>
  at([x, y, 1, tilt], piece('M-12-9H12L15 9H-15Z', '#3a3050', line('M1-2V9', '#8a80a0', 2.4)));

/** Broad, heavy and at a walk; the horns frame a head that hangs low. */
const ox = inks(
  rod('M-88 58C-116 44-132 62-132 92', OX, 7) +
    piece('M-138 88H-126C-118 104-122 116-134 126C-146 114-146 102-138 88Z', WOOD),
  rod('M-48 98L-30 118', darker(OX), 22) + cloven(-28, 127, -8),
  rod('M36 98L22 116', darker(OX), 22) + cloven(18, 125, 16),
  piece(
    'M70 60C108 62 112 92 92 112C78 120 62 112 56 98Z',
    paler(OX, 0.2),
    folds('M78 74Q94 88 82 110M70 84Q80 96 72 110', OX),
  ),
  piece(
    'M-96 78C-102 42-62 34-22 44C8 50 20 14 54 10C84 8 104 30 100 58C96 88 74 108 36 112C4 118-30 118-56 110C-84 106-94 96-96 78Z',
    OX,
    shape(oval(-8, 116, 62, 13), paler(OX, 0.4)),
  ),
  piece('M-95 74C-96 96-92 106-94 126L-70 127C-62 110-42 102-40 80C-40 62-58 52-76 54C-88 56-94 62-95 74Z', OX) +
    cloven(-82, 133, 4),
  piece('M38 78C34 98 46 106 54 126L80 120C74 104 88 94 84 74C80 56 44 54 38 78Z', OX) + cloven(70, 130, -12),
  piece('M-46 44Q-10 58 26 44L34 80Q-6 94-50 82Z', RED, line('M32 77Q-6 91-49 79', GILT, 7)),
  at(
    [106, 38, 1.05, 4],
    piece('M12-26C34-30 40-50 26-74C56-62 58-24 24-12Z', HORN, folds('M36-34l12 4M39-46l12 0', HORN)),
    piece('M-20-8C-38-18-54-12-60 2C-46 12-30 10-16 4Z', OX, shape('M-24-3Q-42-8-52 2Q-38 7-22 3Z', '#ffb8a8')),
    piece('M-22-12C-28-30 4-38 24-26C36-16 38 0 42 14C46 36 30 46 12 42C-8 38-20 12-22-12Z', OX),
    piece('M4 20C8 8 38 4 44 16C50 32 38 46 22 46C8 46 0 34 4 20Z', '#ffe0c0'),
    piece('M-4-28C-34-30-46-50-32-74C-62-64-68-22-14-10Z', HORN, folds('M-42-34l-12 5M-46-46l-12 1', HORN)),
    piece('M-12-30Q8-40 24-27L18-10L10-18L4-6L-3-18L-12-10Z', WOOD),
    eye(-3, 4, 7.5) + eye(27, -1, 6),
    spots(edgeOf(OX), [17, 22, 3.2], [35, 20, 3]),
    line('M14 37Q27 46 39 34', edgeOf(OX), 2.4),
    line('M20 26C17 38 37 37 33 24', GILT, 3.6),
  ),
);

/**
 * The skin is named twice, once for person and once for face, and the two must agree or the face
 * won't match the rest. The hat follows the face so that it covers the hair, and its red knob
 * comes last, over the point where the straw folds meet. The animal goes in as the mount, with no
 * standsOn beside it.
 */
export const cowherd = (): Figure =>
  person({
    outfit: tunic('#4a9ae0', '#8a6a4a', '#ffe0a0'),
    skin: SKINS.warm,
    head: [
      face({ skin: SKINS.warm, fringe: 'swept', mouth: 'laugh' }),
      piece(
        'M-80-22Q-30-48 0-84Q30-48 80-22Q0-42-80-22Z',
        '#f0c868',
        folds('M0-82L-44-30M0-82L-16-34M0-82L16-34M0-82L44-30', WOOD),
      ),
      ball(0, -83, 5, RED),
    ],
    holds: at(
      [0, 0, 1, 14],
      rod('M0 22V-72', '#8cd04a', 6),
      spots('#2a4a1a', [0, -24, 1.8], [0, -36, 1.8], [0, -48, 1.8]),
      line('M0-64q20 2 20 26', RED, 3),
    ),
    back: [
      line('M-136-30Q-110-110-30-130', '#bfe0ff66', 20),
      at([-112, -70], chip(spiky(5, 17, 8), '#ffe84a')),
      at([-72, -114], chip(spiky(5, 10, 4.5), '#ffe84a')),
      glints([-130, -20, 10]),
    ],
    mount: ox,
  });

/**
 * The bird faces right, and tilt turns it about its own origin. weaverGirl builds an arch from
 * four: the outer pair sit at y 124 and 122 with tilts of -16 and 16, the inner pair at 116 with
 * -4 and 4. Beaks therefore point up on the left and down on the right, following the curve. A
 * bird reaches from about x -40 to 34, so neighbours overlap, and the inner pair, painted later,
 * lie on top.
 */
export const magpie = (x: number, y: number, tilt: number) =>
  at(
    [x, y, 1, tilt],
    piece(
      'M-40 4L-14-4C-4-10 6-6 12-12C26-16 28 2 18 6C10 18-8 16-16 6Z',
      '#2a3a7a',
      shape(oval(2, 12, 14, 8), '#fff'),
    ),
    piece('M4-2C-2-24-16-28-28-26C-22-14-14-2 4-2Z', '#4a8af0'),
    chip('M24-8L34-4L24-1Z', GILT),
    spots('#fff', [18, -6, 2.4]),
  );

/** She crosses on a bridge of magpies. */
export const weaverGirl = (): Figure =>
  person({
    outfit: gown('#ff9ac0', '#8ae0f0', '#ffe84a', glints([-40, 88, 8], [34, 78, 7], [-14, 70, 5])),
    head: [
      rod('M0-48C-40-70-14-100 4-92C30-96 34-62 0-48', BLACK_HAIR, 12),
      tresses(),
      face({ fringe: 'swept', eyes: 'lashes', iris: '#2a9ad0', mouth: 'smile' }),
      hairpin('#ff9ac0'),
      at([-30, -42], chip(spiky(5, 15, 7), '#ffe84a')),
    ],
    holds:
      at(
        [6, -22, 1, 16],
        piece(
          'M0-40C16-16 16 16 0 40C-16 16-16-16 0-40Z',
          '#e0a850',
          line('M-8-10H8M-8-3H8M-8 4H8M-8 11H8', '#ff5a9a', 5),
        ),
      ) + line('M10-24C60-40 20-90 56-104', '#ffd0e8', 2.4),
    back: [
      piece(
        'M-40 0C-70-60-100-20-126-84L-144-46C-116 10-86-20-60 40Z',
        '#8a7af5',
        line('M-50 20C-78-40-108-4-135-65', '#ffd0f0', 9),
        glints([-100, -30, 8], [-126, -58, 6]),
      ),
      streamer('#fff0a8'),
    ],
    standsOn: magpie(-88, 124, -16) + magpie(92, 122, 16) + magpie(-32, 116, -4) + magpie(34, 116, 4),
  });

/**
 * The garland turns seven flowers about (0, 12), from -66 to 66 degrees in steps of 22.
 * Math.min(i, 6 - i) gives 0, 1, 2, 3, 2, 1, 0, so the colours mirror each other around a red
 * middle flower, which is also the larger one. A different count means changing the 3, the 6 and
 * the angles together. In the hand, the big bloom hides the stem's end and the pale one lies over
 * it.
 */
export const flowerGoddess = (): Figure =>
  person({
    outfit: gown(
      '#7ae0a0',
      '#ffe0ec',
      '#ff6a9a',
      blossom(-50, 90, 11, '#ff8ab0'),
      blossom(36, 84, 11, '#ffe84a'),
      blossom(-18, 72, 8, SNOW),
    ),
    head: [
      tresses('#ff8ab0'),
      face({ hair: '#ff8ab0', fringe: 'bangs', eyes: 'lashes', iris: '#2ab86a', mouth: 'smile' }),
      times(7, i =>
        at(
          [0, 12, 1, -66 + i * 22],
          blossom(0, -60, i === 3 ? 21 : 13, [SNOW, '#ffe84a', '#b88af5', RED][Math.min(i, 6 - i)]),
        ),
      ),
    ],
    holds:
      rod('M0 30C6-10-6-40 4-76', '#3cb05a', 4) +
      chip('M2-30Q30-52 36-30Q20-20 2-30Z', '#3cc060') +
      blossom(6, -92, 30, '#ff5a8a') +
      blossom(6, -92, 16, '#ffc0d8'),
    carries: at(
      [-8, -30],
      bothSides(chip('M0 0C6-26 30-18 16 0C26 14 6 18 0 0Z', '#5ac8ff')),
      rod('M0-7V8', '#342a52', 2),
    ),
    back: [
      at(
        [0, -10],
        around(
          9,
          piece('M0-20C-44-60-30-112 0-128C30-112 44-60 0-20Z', '#ffc8dc', folds('M0-30V-112', '#ff8ab0')),
          230,
        ),
      ),
    ],
    standsOn: lotus('#ff9ac0'),
  });

export function shellMermaid(): Figure {
  // Shared by the tail and the creases of its fin, so the two stay matched.
  const tail = '#2fd0d0';
  // Ribs shrink as they lean: upright is full size, and a tilt of 54 gives 1 - 54 / 420, about
  // 0.87, which rounds the shell's edge. They pivot on their narrow end, moved to y 96 below. The
  // tilts are listed from the outside in, so the middle rib is painted last and overlaps its
  // neighbours.
  const rib = (tilt: number) =>
    at(
      [0, 0, 1 - Math.abs(tilt) / 420, tilt],
      piece('M0 0L-32-170C-26-204 26-204 32-170Z', '#ffb8d8', shape('M0 0L-10-196H10Z', '#ffffff55')),
    );
  // The outfit is written out by hand because the body ends in a tail. Its trunk goes from back to
  // front: fin, torso, shells, tail, then the pearls that hide the waist seam. The pearls sag by 6
  // sin(i / 2), in radians: y is 40 at the first, almost 46 at the fourth and about 40.8 at the
  // last, since 3 falls just short of half a turn.
  return person({
    outfit: {
      trunk:
        piece(
          'M-74 84C-100 84-124 66-124 36C-108 46-100 48-94 56C-92 40-84 30-68 26C-72 46-62 66-74 84Z',
          '#8af0e0',
          folds('M-76 80L-112 50M-76 78L-78 42', tail),
        ) +
        piece('M-24-8H24L22 44H-22Z', SKINS.fair) +
        bothSides(piece('M1 24C-2 4 26 2 25 20Q14 30 1 24Z', '#ff7a5a')) +
        piece(
          'M-23 38Q0 50 23 38C54 84 20 114-26 106C-50 102-72 92-80 76C-50 82-26 74-23 38Z',
          tail,
          at([0, 76], scales(-70, 44, 76, 12, '#ffffff77')),
        ) +
        times(7, i => ball(-21 + i * 7, 40 + 6 * Math.sin(i / 2), 3.8, SNOW)),
      // The arm uses the skin passed in, but the torso above is painted with SKINS.fair directly,
      // so another skin must be set in both places. The arm ends at (66, 26), as medusa's does.
      sleeve: skin => rod('M24 4Q44 32 66 26', skin, 11) + rod('M57 28h1', SNOW, 12),
    },
    head: [
      bothSides(locks('M24-40C80-44 58 0 76 20C88 44 70 50 74 70C44 66 52 44 38 26Z', '#7a6af0', 'M56-10Q58 20 68 44')),
      face({ hair: '#7a6af0', fringe: 'swept', eyes: 'lashes', iris: '#1ab8c8', mouth: 'laugh' }),
      at([-36, -36, 1, -16], piece(spiky(5, 19, 9), '#ffa53a')),
      times(5, i => ball(-6 + i * 11, -48 + i * i * 0.9, 5, SNOW)),
    ],
    holds: ball(6, -26, 21, '#fff0fa') + glints([18, -42, 12]),
    back: [moved('translate(0 96) scale(0.86 1.08)', ...[-54, 54, -36, 36, -18, 18, 0].map(rib))],
    standsOn:
      piece(
        'M-112 98Q0 78 112 98C96 150-96 150-112 98Z',
        '#f58ac0',
        folds('M-76 100L-56 134M-38 100L-28 138M0 100V140M38 100L28 138M76 100L56 134', '#f58ac0', 3),
      ) + piece(oval(0, 99, 110, 13), '#ffe6f2'),
  });
}
