/** The river on the eve of the match: lanterns, a moon, and a frog who fishes and blows the horn. */

import type { Picture, Size } from '@game/assets/art';
import {
  at,
  bothSides,
  drawing,
  eye,
  fin,
  gem,
  glints,
  GOLD,
  type Ink,
  limb,
  line,
  oval,
  scales,
  shape,
  shell,
  skinOf,
  solid,
  spots,
  times,
  trunk,
} from '@game/assets/fish/fish/drawings/pen';
import { dumpling, GILT } from '../dragonBoats/drawings';
import { front } from '../kit/place';

/**
 * The head, the feet and the arms of both frogs take this skin, so a change here recolours captain
 * and angler alike.
 */
const SKIN = skinOf('#8fd04a', { back: '#4f9a2c', belly: '#f6ffd0', edge: '#24500f' });
const STRAW = ['#ffe9a8', '#e8b65a', '#b97f34'];
const STRAW_EDGE = '#6b4314';
/**
 * Besides the cape, its flank, back and edge colours fill the inner disc of the shields on the war
 * boat.
 */
const CAPE = skinOf('#7a6cf0', { back: '#4a3cb4', belly: '#d8d0ff', edge: '#241a66' });

/**
 * The index is the team number. art.ts walks JEWEL_SKINS and takes the jewel at the same index, so
 * both lists must keep the same length and order. The war boat also draws one shield for each
 * jewel.
 */
export const JEWELS = ['#5fffc0', '#ff5a6a', '#5ac8ff'];
export const JEWEL_SKINS = [
  skinOf('#2fae8c', { back: '#0f6a58', belly: '#c8ffe8', edge: '#063a30' }),
  skinOf('#e0507a', { back: '#961c44', belly: '#ffd8e4', edge: '#500a24' }),
  skinOf('#5a78f0', { back: '#2a3cb0', belly: '#d8e0ff', edge: '#121c60' }),
];

/**
 * Returns bare ink rather than a picture, so that one shell can be set on its own canvas by horn()
 * and also be placed, at 0.9, beside the captain's hand.
 */
const hornShell = (): Ink =>
  solid('M-52 12Q-48 0-38 2L-34 14Q-42 22-52 12Z', GILT, GOLD.edge) +
  solid(
    'M-42 8Q-40-6-28-8Q-26-22-10-22Q0-38 24-36Q48-30 48 0Q46 32 16 34Q-6 36-13 25Q-27 26-31 16Q-40 16-42 8Z',
    ['#fff4e6', '#ffc49a', '#ee8a62'],
    '#7a2a18',
    line('M-28-8Q-20 4-31 16M-10-22Q4 2-13 25', '#a84430', 2.6),
    spots('#d8603c99', [4, -20, 4], [-18, 4, 3], [2, 22, 4], [14, -27, 3]),
  ) +
  shape('M24-26Q42-20 40 2Q36 24 14 26Q26 2 24-26Z', ['#c2406a', '#ff9ab8'], '#7a2a18');

/**
 * The shell runs from x -52 to 48, so a shift of 2 sets it evenly about the middle, from -50 to 50
 * on a canvas that reaches 56 each way.
 */
export const horn = (): Picture => drawing([112, 84], at([2, 0], hornShell()));

/**
 * Discs of radius 21 and 16 and a gem of 9 share the centre (0, 12). Later ink covers earlier ink,
 * so they must go from the largest to the smallest. The jewel's colour is all that tells one
 * crew's shield from another's.
 */
const shield = (jewel: string): Ink =>
  solid(oval(0, 12, 21), GILT, GOLD.edge) +
  solid(oval(0, 12, 16), [CAPE.flank, CAPE.back], CAPE.edge) +
  gem(0, 12, 9, jewel);

/** The side of a war boat in its scales, with the shields of the three crews. */
export const warBoat = (): Picture =>
  front(
    {
      panels: ['#6a58dc', '#5a48c8'],
      marks: JEWELS.map(jewel => at([0, 34], scales(-25, 25, 96, 14, '#c8b8ff88')) + shield(jewel)),
      hanging: [shape('M-25-2H25L12.5 10L0-2L-12.5 10Z', GILT, GOLD.edge, 1.6)],
      posts: [limb('M0 6V-26', '#e0a860', STRAW_EDGE, 4) + solid('M0-46L8-30L0-22L-8-30Z', GILT, GOLD.edge)],
      rim: '#ffc21a',
    },
    [horn(), 22, 34],
    [treasure(), 77, 40],
  );

/**
 * Painted from back to front: the two ribbon tails, the gilded star that hides their upper ends,
 * the violet disc, then the dumpling. The star, with its eight points, and the disc share the
 * centre (0, -8).
 */
export const badge = (): Picture =>
  drawing(
    [96, 96],
    bothSides(solid('M6 8L30 40L16 40L10 48L-4 20Z', ['#8f7cff', '#4a3cb4'], '#241a66')),
    solid(
      times(8, i => {
        // The outer point of step i, at radius 36, counted clockwise from the top because the
        // cosine is subtracted. Step 0 gives (0, -44) and step 2 gives (36, -8).
        const [x, y] = [36 * Math.sin((i * Math.PI) / 4), -8 - 36 * Math.cos((i * Math.PI) / 4)];
        // The notch after that point lies half a step further round, at radius 28. For step 0 the
        // angle is 22.5 degrees, which gives about (10.7, -33.9).
        const [u, v] = [28 * Math.sin(((i + 0.5) * Math.PI) / 4), -8 - 28 * Math.cos(((i + 0.5) * Math.PI) / 4)];
        // Only step 0 may open the path with M; the others must go on with L, or the star would
        // fall into separate pieces. Step 0 yields "M0.0 -44.0L10.7 -33.9", and the Z added after
        // the last step joins the sixteenth point to the first.
        return `${i ? 'L' : 'M'}${x.toFixed(1)} ${y.toFixed(1)}L${u.toFixed(1)} ${v.toFixed(1)}`;
      }) + 'Z',
      GILT,
      GOLD.edge,
    ),
    shape(oval(0, -8, 22), ['#b8a8ff', '#5a48d0'], GOLD.edge, 3),
    at([0, -9, 0.34], dumpling()),
  );

/**
 * Drawn with its brim at y -88 in the middle. frog() lifts it by 15, and without that lift the
 * brim would come down over the upper part of the eyes.
 */
const hat = (): Ink =>
  solid(
    'M0-186Q22-170 52-138Q86-116 104-104Q60-88 0-88Q-60-88-104-104Q-86-116-52-138Q-22-170 0-186Z',
    STRAW,
    STRAW_EDGE,
    line('M0-186V-86M0-186L-50-88M0-186L50-88M0-186L-92-100M0-186L92-100', '#6b431455', 2),
    line('M-66-126Q0-104 66-126', '#d2302a', 7),
  );

/**
 * The eyes come after the skull, so their domes stand out over its upper edge. One eye and one
 * cheek are given for the right, and bothSides supplies the left, while the nostrils are written
 * out as a pair. The coordinates are those of the whole frog, which is why frog() adds the head
 * without moving it.
 */
const head = (): Ink =>
  shell('M0-104C60-104 94-78 94-50C94-16 50-4 0-4C-50-4-94-16-94-50C-94-78-60-104 0-104Z', SKIN) +
  shape('M-88-40Q0-14 88-40Q80-6 0-5Q-80-6-88-40Z', [SKIN.belly, '#dcf2a0']) +
  bothSides(shell(oval(48, -88, 27), SKIN), eye(47, -88, 19, '#fff', -0.1), spots('#ff8f8a99', [70, -44, 11])) +
  line('M-66-42Q0-10 66-42', SKIN.edge, 4) +
  spots(SKIN.edge, [-8, -54, 2.6], [8, -54, 2.6]);

/**
 * It stands for the whole body, as frog() draws nothing else between the head and the feet. Its
 * shoulders begin at y -8, behind the chin, and the gold hem follows the curve of the lower edge.
 */
const cape = (): Ink =>
  shell(
    'M-40-8H40Q78 54 84 118Q0 146-84 118Q-78 54-40-8Z',
    CAPE,
    line('M-82 112Q0 138 82 112', '#ffd65a', 7),
    line('M0 0V60', CAPE.edge, 2),
  ) + gem(0, 8, 9, '#ffc21a');

/**
 * The right leg only; frog() mirrors it. The cape is painted over its top, which starts at y 116,
 * so mainly the foot shows below the hem.
 */
const leg = (): Ink => shell('M20 116Q50 112 56 132Q76 140 70 150H18Q10 132 20 116Z', SKIN);

/**
 * The order of the parts is the order of depth: feet, cape, what is held, head, hat. Arms passed
 * in therefore lie over the cape and under the chin. Among the held pieces the later one is in
 * front, so an object must be passed before the hand that grips it.
 */
const frog = (...held: Ink[]): Ink => bothSides(leg()) + cape() + held.join('') + head() + at([0, -15], hat());

/**
 * The horn goes in first, so that the arm after it overlaps it. At scale 0.9 and x -100 it reaches
 * to about x -147, beyond the canvas edge at -145; the outer shift of 5 brings it back to about
 * -142. The shift of 24 down does the same for the tip of the hat, from y -201 to -177 on a canvas
 * that ends at -190.
 */
export const captain = (): Picture =>
  drawing(
    [290, 380],
    at(
      [5, 0],
      at(
        [0, 24],
        frog(
          at([-100, 18, 0.9], hornShell()),
          shell('M-34 12Q-70-4-92 16Q-88 38-66 36L-38 44Z', SKIN),
          shell('M34 12Q70 0 92 30Q84 52 62 44L38 44Z', SKIN),
        ),
      ),
    ),
  );

/** He sits at the water; the rod is drawn apart. */
export const angler = (): Picture =>
  drawing([250, 390], at([0, 10], frog(shell('M30 14Q70 0 96 18Q94 40 70 40L36 48Z', SKIN))));

/**
 * The tip of the rod, the line and the float all hang on x 78, so they must be moved together. The
 * line ends at y 84 and the float, painted last, begins at y 81, which hides the join.
 */
export const rod = (): Picture =>
  drawing(
    [190, 240],
    limb('M-84 76Q-20 10 78-70', '#c98a4a', STRAW_EDGE, 4),
    solid('M-90 70L-78 84L-56 62L-66 50Z', ['#ff7a5c', '#a01c1c'], '#5c0f0c'),
    shape(oval(-46, 48, 9), GILT, GOLD.edge),
    line('M78-70V84', '#ffffffcc', 1.6),
    solid(oval(78, 92, 8, 11), ['#ff7a5c', '#fff'], '#7a2a18'),
  );

/** It carries the angler. */
export const lilyPad = (): Picture =>
  drawing(
    [230, 70],
    line(oval(0, 6, 110, 27), '#b8c8ff88'),
    solid(
      'M0 2L50-20C-24-32-104-20-104 2C-104 34 104 34 104 2Q104-9 82-15Z',
      ['#9be07a', '#2f9a52'],
      '#17491f',
      line('M0 2L-76-8M0 2L-46 20M0 2L50 20M0 2L-24-20', '#17491f55', 2),
    ),
  );

/**
 * The fins are painted before the trunk, so that the body covers their roots.
 */
export const carp = (): Picture => {
  const skin = skinOf('#ff9d3c', { back: '#e0501c', belly: '#fff0c0', fin: '#ffd24a', edge: '#7a2a08' });
  return drawing(
    [110, 70],
    fin('M-28 0Q-50-26-52-20Q-42 0-52 22Q-48 26-28 4Z', skin, 'M-28 0L-52-18M-28 0L-52 0M-28 0L-52 18'),
    fin('M-10-16Q4-34 22-18Z', skin),
    trunk(
      'M-34 0Q0-30 34-14Q50-4 50 2Q48 12 34 16Q0 28-34 4Z',
      skin,
      line('M-14-12q8 8 0 16M0-16q8 10 0 20M-22 0q8 6 0 10', '#7a2a0844', 2),
    ),
    eye(32, -3, 6),
    glints([6, -10, 4]),
  );
};

/**
 * The point (x, y) is the middle of the body, and the cord starts 60 times the scale above it: at
 * y -236 and scale 1 it begins at y -296. The default fill applies only when the argument is left
 * out or undefined, which eve() uses to keep every other lantern yellow.
 */
const lantern = (x: number, y: number, scale: number, fill = ['#ffe27a', '#ff9d3c', '#e0503c']): Ink =>
  at(
    [x, y, scale],
    spots({ radial: ['#ffd98a99', '#ffd98a00'] }, [0, 0, 62]),
    line('M0-60V-26M0 26V46', '#ffcf6a', 3),
    solid(
      'M-14-26H14Q32-14 32 0Q32 14 14 26H-14Q-32 14-32 0Q-32-14-14-26Z',
      fill,
      '#7a2a18',
      line('M0-26V26M-16-24Q-22 0-16 24M16-24Q22 0 16 24', '#7a2a1855', 2),
    ),
    solid('M-14-30H14V-24H-14ZM-14 24H14V30H-14Z', GILT, GOLD.edge),
  );

/**
 * A lotus with a flame in it, over a glow that fades to nothing. The side petals come first, so
 * that the middle petal and the flame stand before them.
 */
const floating = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    spots({ radial: ['#ffb8d899', '#ffb8d800'] }, [0, 0, 60]),
    bothSides(shape('M0 12Q34 14 40-10Q20-8 0 12Z', ['#ffd0e8', '#f07ab0'], '#a83a74')),
    shape('M0 12Q-20-6 0-30Q20-6 0 12Z', ['#fff0f6', '#ff9ac8'], '#a83a74'),
    shape('M0-4Q-8-14 0-26Q8-14 0-4Z', ['#fffbe0', '#ffc21a']),
  );

/**
 * The origin is the foot. Each storey stands 42 higher than the last, and its walls draw in by 5
 * on either side, from 68 wide at the bottom to 38 at the fourth. A roof rises to 44, so the next
 * storey overlaps it by 2 and leaves no gap. The spire starts at -168, which is 4 times 42.
 */
const pagoda = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    times(4, i =>
      at(
        [0, -i * 42],
        shape(`M${-34 + i * 5} 0H${34 - i * 5}V-30H${-34 + i * 5}Z`, ['#ffd98a', '#c87a3c'], '#2a1c66', 1.6),
        shape(
          `M${-56 + i * 7} -26Q0-44 ${56 - i * 7} -26L${40 - i * 5} -44H${-40 + i * 5}Z`,
          ['#6a5ad8', '#2f2490'],
          '#1a1250',
          2,
        ),
      ),
    ),
    line('M0-168V-196', '#ffcf6a', 4),
  );

/**
 * Six humps of 240 carry the line from x -700 to 740, past both edges of the scene, and the shape
 * closes below it at y 330. The control heights repeat as 1.5, 2 and 1 times the rise. A quadratic
 * curve reaches half its control height, so a rise of 110 gives a first hump of 82.5.
 */
const ridge = (rise: number, y: number, fill: string[]): Ink =>
  shape(`M-700 ${y}` + times(6, i => `q${60 + i * 5} ${-rise * (1 + ((i + 1) % 3) * 0.5)} 240 0`) + 'V330H-700Z', fill);

/**
 * Shared by the backdrop and the pond, so that a page's water matches the river behind it.
 */
const WATER = ['#5a6ad8', '#2f3a9c', '#1a1e60'];

/**
 * Painted from far to near; the water from y 0 down hides the feet of the ridges and pagodas. The
 * layout is fixed to x -693 to 693 and y -320 to 320 and does not follow the size given. Stars and
 * ripples are scattered by remainders instead of chance, so each drawing is the same: star 3 falls
 * at (120, -214).
 */
export const eve = (size: Size): Picture =>
  drawing(
    size,
    shape('M-693-320H693V320H-693Z', ['#1c1a5c', '#4a3aa8', '#b86ac0 0.5', '#ffb08a 0.52', '#2a2470']),
    times(46, i => spots('#ffffffcc', [((i * 271) % 1386) - 693, ((i * 97) % 190) - 315, 1 + (i % 3) * 0.7])),
    spots({ radial: ['#fff6c8aa', '#fff6c800'] }, [350, -196, 110]) + spots(['#fffbe6', '#ffe6a0'], [350, -196, 46]),
    ridge(110, -10, ['#5a48b0', '#8a5ab8']),
    ridge(60, 8, ['#38308c', '#5a48b0']),
    pagoda(604, 10, 0.9),
    pagoda(-640, 14, 0.7),
    shape('M-693 0H693V320H-693Z', WATER),
    times(30, i => line(`M${((i * 311) % 1386) - 693} ${20 + ((i * 83) % 290)}q12-7 24 0t24 0`, '#b8c8ff77', 2.5)),
    times(7, i => line(`M${330 + (i % 2) * 12} ${16 + i * 16}h${34 - i * 3}`, '#ffe9a088', 4)),
    [
      [-610, 120, 0.8],
      [-520, 220, 1.1],
      [600, 110, 0.8],
      [470, 60, 0.5],
      [640, 250, 1.1],
      [-660, 280, 0.9],
      [-430, 292, 0.8],
      [420, 286, 0.9],
    ]
      .map(([x, y, scale]) => floating(x, y, scale))
      .join(''),
    line('M-693-310Q-420-230-150-318M693-310Q480-236 150-318', '#ffcf6a88', 3),
    [
      [-600, -236, 1],
      [-470, -212, 0.8],
      [-330, -226, 0.7],
      [600, -236, 0.9],
      [470, -214, 0.8],
      [250, -246, 0.6],
    ]
      .map(([x, y, scale], i) => lantern(x, y, scale, i % 2 ? ['#ffd0e8', '#f07ab0', '#a83a90'] : undefined))
      .join(''),
  );

/** Still water for a page, with lotus lights. */
export const pond = (size: Size): Picture => {
  // Half the size, because the origin is the middle of the canvas: 760 by 484 gives 380 and 242.
  const [x, y] = [size[0] / 2, size[1] / 2];
  // Unlike the river scene, this one is laid out from the size. The remainders spread the ripples
  // over the given width and height, the first at (-380, -205) for 760 by 484, and the lights keep
  // their distance from the edges.
  return drawing(
    size,
    shape(`M${-x} ${-y}H${x}V${y}H${-x}Z`, WATER),
    times(44, i =>
      line(`M${((i * 197) % size[0]) - x} ${((i * 149 + 37) % size[1]) - y}q12-7 24 0t24 0`, '#b8c8ff55', 2.5),
    ),
    floating(-x + 46, -y + 110, 0.6) + floating(x - 46, y - 40, 0.7) + floating(-x + 250, y - 26, 0.5),
  );
};

/** Dumplings in a chest, with something glittering inside. */
export const treasure = (): Picture =>
  drawing(
    [320, 210],
    shape(oval(0, 90, 140, 12), '#00000022'),
    spots({ radial: ['#ffe680cc', '#ffe68000'] }, [0, -10, 110]),
    at([-66, -24], dumpling()) + at([66, -24], dumpling()) + at([0, -40, 1.25], dumpling()),
    gem(-30, 8, 15, '#5ac8ff') + gem(34, 6, 17, '#ff5a8a') + gem(2, 16, 14, '#5fffc0'),
    times(9, i => shape(oval(-96 + i * 24, 18 + (i % 2) * 8, 14, 8), GILT, GOLD.edge)),
    solid(
      'M-128 20H128L116 92H-116Z',
      ['#a890ff', '#6a54d8', '#3c2ca0'],
      '#1a1250',
      line('M-130 30H130M-120 82H120', '#ffd65a', 8),
      line('M-66 20L-60 92M66 20L60 92', '#ffd65a', 8),
    ),
    solid('M-20 22H20V54Q0 66-20 54Z', GILT, GOLD.edge) + spots('#6b3d14', [0, 38, 6]),
    glints([-90, -40, 10], [96, -50, 12], [30, -84, 9]),
  );
