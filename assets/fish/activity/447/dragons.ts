/** The dragons of the new year: one build, and for each a mane, horns, a temper and a treasure of its own. */

import { chain } from '@game/assets/fish/fish/drawings/figures/dragons';
import { eyes, type Features, mouth } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  around,
  ball,
  blossom,
  chip,
  darker,
  type Figure,
  flame,
  fluffy,
  folds,
  GILT,
  inks,
  JADE,
  mirrored,
  paler,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { cloud } from '@game/assets/fish/fish/drawings/figures/wardrobe';
import {
  at,
  bothSides,
  crown,
  gem,
  glints,
  type Ink,
  oval,
  scales,
  shape,
  spots,
} from '@game/assets/fish/fish/drawings/pen';
import type { DRAGONS } from './parts/look';

/**
 * Taken from the list itself, so a name added there fails to compile until BREEDS describes it.
 */
type DragonName = (typeof DRAGONS)[number];
/**
 * Runs from 0 at the tail to 1 at the neck; y points down, so a smaller y is higher.
 */
type Course = (share: number) => [x: number, y: number];

/** How a body winds from the tail to the neck. */
const POSES = {
  /** Curled about what it guards. */
  curled: share => [98 * Math.cos(3.5 - share * 4.5), 36 + 76 * Math.sin(3.5 - share * 4.5)],
  /** Rising like smoke. */
  rising: share => [(92 - 62 * share) * Math.sin(share * 7.6 + 0.7), 118 - 150 * share],
  /** Riding a wave. */
  gliding: share => [-100 + 120 * share, 62 - 66 * share + 40 * Math.sin(share * 6.6 + 0.6)],
} satisfies Record<string, Course>;

/**
 * All that sets one dragon apart. As it extends Features, face can hand the whole breed on to the
 * eyes.
 */
interface Breed extends Features {
  /**
   * Tints the skin and the claws; paler and darker shades are derived from it.
   */
  hide: string;
  mane: string;
  /**
   * Falls back to CREAM.
   */
  belly?: string;
  /** Behind the face, about 70 in radius. */
  ruff: string;
  /** The right horn, from the brow. */
  horn: Ink;
  /** Between the horns. */
  crest?: Ink;
  /**
   * Chooses the course of the body and, with it, where the claws and the treasure go.
   */
  pose: keyof typeof POSES;
  /** Held in a claw, around the origin. */
  treasure?: Ink;
  /**
   * Falls back to SNOW.
   */
  beard?: string;
}

const CREAM = '#fff2d8';
/**
 * A right-hand limb that starts at the origin and ends in three claws near x 46; mirrored gives
 * its left-hand twin. The ball comes last and covers the roots of the claws.
 */
const talon = (hide: string): Ink =>
  rod('M0 0L22 20L44 10', hide, 15) +
  at([46, 8, 1, 70], around(3, chip('M-5-4L0-24L5-4Z', CREAM), 90), ball(0, 0, 10, hide));

/**
 * Like the other horns, drawn for the right side only, since face doubles it through bothSides.
 */
const antler = (colour: string): Ink => rod('M20-38C26-62 38-76 54-88M33-66L24-88M42-77L64-70', colour, 8);
const ramHorn = (colour: string): Ink => rod('M22-42C40-78 78-66 70-40C66-28 52-32 56-42', colour, 11);
const spike = (colour: string): Ink =>
  piece('M18-36L50-98L44-32Z', colour, folds('M26-48L46-44M32-62L47-58', colour, 3));
/**
 * The two leaves are set at the ends of the twig's two strokes, so a change to the strokes must
 * move them as well.
 */
const twig = (leaf: string): Ink =>
  rod('M20-38Q34-54 38-74M34-58L56-68', WOOD, 7) +
  at([40, -76, 1, 20], piece('M0 4Q-14-10 0-26Q14-10 0 4Z', leaf)) +
  at([60, -70, 0.9, 60], piece('M0 4Q-14-10 0-26Q14-10 0 4Z', leaf));

/**
 * One piece of the body, which chain repeats along the course. The tuft of mane comes first, so
 * the hide covers its inner half and only the outer fringe shows, on the side away from the belly.
 * The "aa" makes the scales about two thirds opaque and relies on paler giving a colour of six hex
 * digits.
 */
function link({ hide, mane, belly = CREAM }: Breed): Ink {
  return (
    at([0, 22], piece(fluffy(7, 15), mane)) +
    piece(
      oval(0, 0, 24, 21),
      hide,
      scales(-24, 24, 44, 9, `${paler(hide, 0.7)}aa`),
      shape('M-26-24H26V-10H-26Z', belly),
    )
  );
}

function face(breed: Breed): Ink {
  // Without a crest the empty ink adds nothing to the drawing.
  const { hide, mane, ruff, horn, crest = '', beard = SNOW } = breed;
  // Painted from back to front: ruff, horns and ears, beard, head, eyes, mouth, muzzle, and the
  // crest on top of all. In the eyes' features the breed is spread last, so its own eyes and brows
  // override "bright" and the mane's colour.
  return inks(
    piece(ruff, mane, around(12, folds('M-6-56q12-8 12 4t-8 4', mane))),
    bothSides(horn, piece('M40-22L76-36L56 2Z', hide, shape('M48-20L68-30L56-6Z', paler(hide, 0.6)))),
    piece('M-14 56L0 84L14 56Z', beard),
    piece(
      'M-48-8C-50-58 50-58 48-8C50 16 38 24 36 44C30 70-30 70-36 44C-38 24-50 16-48-8Z',
      hide,
      folds('M-12-36q12 8 24 0M-10-26q10 7 20 0', hide),
    ),
    at([0, -8], eyes({ eyes: 'bright', brows: mane, ...breed }, 23)),
    at([0, 42, 1.25], mouth(breed.mouth ?? 'laugh')),
    piece('M-34 26C-36 4-14 6 0 10C14 6 36 4 34 26C30 42-30 42-34 26Z', paler(hide, 0.3)),
    bothSides(
      spots(darker(hide, 0.6), [14, 22, 3.6]),
      shape(oval(38, 16, 8, 5), '#ff5a7a55'),
      rod('M32 28C66 20 56 66 92 56', mane, 2.6),
    ),
    crest,
  );
}

/**
 * Splits a dragon into four layers, with the treasure in "arm", apart from the body, so that it
 * can lie in front.
 */
function dragon(breed: Breed): Figure {
  const { hide, mane, pose, treasure = '' } = breed;
  const course: Course = POSES[pose];
  // The ends of the course: the tail's flame starts at the first, and the head is placed from the
  // second.
  const [[tailX, tailY], [neckX, neckY]] = [course(0), course(1)];
  // Curled, it reaches into its middle from both sides; else its arms are at its neck.
  const isCurled = pose === 'curled';
  // This limb belongs to the body's layer. For a curled dragon it ends near x -42 and the other
  // near 44, with the treasure between them at 4.
  const rest = isCurled ? at([-88, 40], talon(hide)) : at([-16, 40, 1, 24], mirrored(talon(hide)));
  const arm = isCurled
    ? at([90, 40], mirrored(talon(hide))) + at([4, 40], treasure)
    : at([14, 34, 1, -24], talon(hide)) + at([66, 8], treasure);
  // The head follows only 0.3 of the neck's x and never sinks below y -46. A gliding neck ends
  // near [20, 28], which gives a head at [6, -46]; a curled one ends near [53, -28], which gives
  // about [16, -48].
  return {
    back: at([tailX, tailY, 1.3, pose === 'gliding' ? -70 : 0], flame(0, 0, 1, 0, mane)),
    body: chain(course, 22, link(breed), 1) + rest,
    head: at([neckX * 0.3, Math.min(-46, neckY - 20), 0.96, -4], face(breed)),
    arm,
  };
}

const pearl = (colour: string): Ink => ball(0, 0, 20, colour) + glints([9, -12, 10]);
const coin = inks(piece(oval(0, 0, 24), GILT), piece('M-7-7H7V7H-7Z', '#a85a08'), glints([14, -14, 8]));
/**
 * The rods are drawn after the paper to cover its cut ends at y -30 and 30.
 */
const scroll = inks(
  piece('M-16-30H16V30H-16Z', RED, written('福', 0, 0, 26, GILT)),
  rod('M-22-30H22M-22 30H22', GILT, 5),
);
/**
 * The rod comes first so that the body hides its middle, and the caps last to close the body above
 * and below.
 */
const lantern = inks(
  rod('M0-30V-44M0 24V40', GILT, 4),
  piece(oval(0, 0, 28, 24), RED, folds('M-10-24Q-18 0-10 24M10-24Q18 0 10 24', GILT, 3)),
  piece('M-14-30H14V-20H-14ZM-14 20H14V28H-14Z', GILT),
);

const STORM = '#8e9cb8';
/**
 * Shared by the three stages of growth, so the dragon keeps its colours as it grows.
 */
const GOLDEN = { hide: '#ffc22e', mane: '#f2452c' };
/**
 * Treasures are drawn around the origin, since dragon moves them into the claw. A crest is placed
 * in the face's space instead, above the brow at a negative y.
 */
const BREEDS: Record<DragonName, Breed> = {
  /** The old sage of the storm. */
  huilong: {
    hide: STORM,
    mane: SNOW,
    ruff: fluffy(12, 72, 64),
    horn: antler('#5a6480'),
    eyes: 'sly',
    mouth: 'smile',
    iris: '#4a8ad8',
    pose: 'gliding',
    treasure: scroll,
    crest: at([0, -58, 0.3], cloud('#e4ecff')),
  },
  /** The emperor. */
  huanglong: {
    ...GOLDEN,
    ruff: spiky(13, 80, 54),
    horn: antler(CREAM),
    eyes: 'proud',
    mouth: 'grin',
    iris: '#c0481c',
    pose: 'curled',
    treasure: coin,
    crest: crown(0, -46, 0.9),
  },
  /** The child of the bamboo grove. */
  lvlong: {
    hide: '#5cc84e',
    mane: '#1f8a5a',
    ruff: spiky(9, 78, 58),
    horn: twig('#a8e85a'),
    eyes: 'bright',
    mouth: 'buck',
    iris: '#2a7a3c',
    pose: 'rising',
    treasure: piece('M-28 16Q0-48 28 16Q0 28-28 16Z', '#a8e85a', folds('M-18 12L0-22L18 12M-22 4H22', JADE, 3)),
  },
  /** The hothead. */
  honglong: {
    hide: '#f0403a',
    mane: '#ffb01f',
    ruff: spiky(11, 86, 52),
    horn: ramHorn(CREAM),
    eyes: 'fierce',
    mouth: 'fangs',
    iris: '#ffc800',
    pose: 'curled',
    treasure: flame(0, 12, 1.2),
    crest: flame(0, -52, 0.9),
  },
  /** The star gazer. */
  zilong: {
    hide: '#8f5ae8',
    mane: '#38d8e8',
    ruff: fluffy(8, 74, 66),
    horn: spike('#ffd84a'),
    eyes: 'keen',
    mouth: 'smirk',
    iris: '#d040c0',
    pose: 'rising',
    treasure: at([0, 0, 0.42, 10], piece(spiky(5, 70, 32), GILT)),
    crest: gem(0, -44, 10, '#ff5ac8'),
  },
  /** The calm one from the snow. */
  bailong: {
    hide: '#eef6ff',
    mane: '#6ab4f8',
    belly: '#c8e4ff',
    ruff: fluffy(16, 70, 62),
    horn: antler('#8fd8ff'),
    eyes: 'smiling',
    mouth: 'smile',
    pose: 'gliding',
    treasure: pearl('#8fe0ff'),
    beard: '#6ab4f8',
  },
  /** The dancer. */
  fenlong: {
    hide: '#ff94bc',
    mane: '#fff0f6',
    ruff: fluffy(10, 76, 66),
    horn: rod('M20-38Q34-58 40-74', '#ffd84a', 7) + blossom(44, -80, 17, '#ff4a8a'),
    eyes: 'lashes',
    mouth: 'lips',
    iris: '#a83ac0',
    pose: 'curled',
    treasure: lantern,
    beard: '#ff5a94',
  },
};

/**
 * Draws afresh at each call, which is why the lists below hold functions and not finished figures.
 */
export const dragonOf = (name: DragonName): Figure => dragon(BREEDS[name]);

/** Just out of its egg, of which it still wears the half. */
function hatchling(colours: Pick<Breed, 'hide' | 'mane'>): Figure {
  const nub = rod('M20-40L28-56', CREAM, 9);
  // A breed must have a pose, but the hatchling goes only through face and never through dragon,
  // so "curled" lays out no body.
  const baby: Breed = { ...colours, ruff: fluffy(9, 58, 56), horn: nub, eyes: 'bright', mouth: 'buck', pose: 'curled' };
  // The upper edge zigzags between y 14 and 32 as the broken rim.
  const shell = 'M-70 30L-50 14L-32 32L-12 14L10 32L30 14L50 32L70 16C76 74 44 108 0 108C-44 108-76 74-70 30Z';
  // The dark oval in the back layer is the hollow of the egg, and the shell in the front layer
  // hides the lower face, so the hatchling seems to sit inside.
  return {
    back: piece(oval(0, 34, 62, 40), darker(colours.hide, 0.3)),
    body: '',
    head: at([0, -22, 0.96], face(baby)),
    arm: piece(shell, CREAM, spots(colours.mane, [-38, 66, 11], [4, 54, 8], [34, 74, 13], [-6, 90, 9])),
  };
}

/** The dragon that grows as it is fed: hatched, half-grown, and an emperor. */
export const GROWTH: readonly (() => Figure)[] = [
  () => hatchling(GOLDEN),
  () =>
    dragon({
      ...GOLDEN,
      ruff: spiky(11, 70, 54),
      horn: rod('M20-38Q28-58 42-66', CREAM, 9),
      eyes: 'bright',
      mouth: 'laugh',
      iris: '#c0481c',
      pose: 'gliding',
      treasure: pearl('#ffe680'),
    }),
  () => dragonOf('huanglong'),
];

/** Those that merge into one another, from the lowest level. */
export const LINEAGE: readonly (() => Figure)[] = [
  () => hatchling({ hide: '#7ad8f0', mane: '#2a8ad0' }),
  ...(['lvlong', 'fenlong', 'bailong', 'zilong', 'huanglong'] as const).map(name => () => dragonOf(name)),
];

/** A smooth course through the points, at an even pace. */
function courseThrough(points: readonly (readonly [number, number])[]): Course {
  // Repeats the first or last point beyond the ends, so the curve has four points to work with
  // everywhere. Within this function it hides the pen's "at".
  const at = (i: number) => points[Math.max(0, Math.min(points.length - 1, i))];
  // Sixteen samples for each stretch and one for the last point: three points give 33.
  const steps = Array.from({ length: (points.length - 1) * 16 + 1 }, (_, step): [number, number] => {
    // The stretch and the part of it covered: step 20 lies in stretch 1 at t 0.25.
    const [i, t] = [Math.floor(step / 16), (step % 16) / 16];
    const blend = (axis: 0 | 1) => {
      const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)].map(point => point[axis]);
      // A Catmull-Rom spline, which passes through every given point: t 0 yields b itself. With a,
      // b, c, d of 0, 0, 10, 20, t 0.5 gives 4.375.
      return 0.5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t ** 2 + (3 * b - a - 3 * c + d) * t ** 3);
    };
    return [blend(0), blend(1)];
  });
  // The length walked up to each sample. It begins with 0, so a share of 0 finds the first sample.
  const ways = [0];
  for (let i = 1; i < steps.length; i++)
    ways.push(ways[i - 1] + Math.hypot(steps[i][0] - steps[i - 1][0], steps[i][1] - steps[i - 1][1]));
  // Measures by length and not by index, or the links would crowd where the points lie close. It
  // takes the last sample not beyond the wanted length: with ways of 0, 3 and 10, a share of 0.5
  // asks for 5 and gets the sample at 3. A share below 0 would find none.
  return share =>
    steps[
      Math.min(
        steps.length - 1,
        ways.findLastIndex(way => way <= share * ways[ways.length - 1]),
      )
    ];
}

/** The dragon on the painter's paper, whose body runs through the points from its tail on. */
export function paintedDragon(points: readonly (readonly [number, number])[]): Ink {
  const breed: Breed = BREEDS.huanglong;
  // The points must run from tail to head, as only their order tells the ends apart.
  const [[tailX, tailY], [headX, headY]] = [points[0], points[points.length - 1]];
  // Fixed to a point by its index; the highest used is 10, so fewer than eleven points would
  // throw.
  const leg = (index: number, tilt: number) => at([...points[index], 0.8, tilt], talon(breed.hide));
  // Legs 4 and 8 come before the body and lie behind it, 6 and 10 after it and in front. The head
  // is last, to cover the end of the neck.
  return inks(
    flame(tailX, tailY, 1, -40, breed.mane),
    leg(4, 30),
    leg(8, 20),
    chain(courseThrough(points), 84, link(breed), 0.78),
    leg(6, -60),
    leg(10, 40),
    at([headX, headY, 0.74], face(breed)),
  );
}
