/** The great red dragon, whose parts also wind through the room, the blue one with the pearl, and the deep sea's. */

import {
  at,
  bothSides,
  crown,
  fierceEye,
  glints,
  type Ink,
  line,
  oval,
  scales,
  shape,
  spots,
  teeth,
  times,
} from '../pen';
import { eyes, mouth } from './faces';
import {
  around,
  ball,
  chip,
  darker,
  type Figure,
  flame,
  fluffy,
  folds,
  GILT,
  inks,
  mirrored,
  moods,
  paler,
  piece,
  rod,
  SNOW,
  WOOD,
} from './strokes';
import { cloud } from './wardrobe';

const [SCARLET, AZURE, FOAM, HORN] = ['#ee3a2e', '#2a86f0', '#b8fff0', '#fff2d8'];

/** Links along a course from the tail (0) to the neck (1), each turned to the next and larger than the last. */
export function chain(course: (share: number) => [number, number], count: number, link: Ink, size: number): Ink {
  // Later links are painted over earlier ones, so the body overlaps from tail to neck.
  return times(count, i => {
    // Count has to be at least 2, as a single link would divide 0 by 0. With 18 links the shares
    // step by 1/17 and reach exactly 1 at the neck.
    const share = i / (count - 1);
    // A point slightly further on gives the direction. For the last link that is share 1.01, so a
    // course must also hold just past its end.
    const [[x, y], [nextX, nextY]] = [course(share), course(share + 0.01)];
    // A course running right gives 0 and keeps the link upright; one running down gives 90, since
    // y grows downwards.
    const tilt = (Math.atan2(nextY - y, nextX - x) * 180) / Math.PI;
    // The tail starts at half size and the links grow only until the middle of the course; from
    // share 0.5 on they all have the full size.
    return at([x, y, size * Math.min(1, 0.5 + share), tilt], link);
  });
}

/**
 * The shoulder is at the origin, so the limb is placed by where it joins the body. The ball of the
 * paw is drawn last and covers the roots of the three claws.
 */
const talon = (hide: string): Ink =>
  rod('M0 0L22 20L44 10', hide, 15) +
  at([46, 8, 1, 70], around(3, chip('M-5-4L0-24L5-4Z', HORN), 90), ball(0, 0, 10, hide));

/**
 * The shift moves the shoulder up and left so that the enlarged limb lies around the origin
 * instead of starting there.
 */
export const greatTalon = (): Ink => at([-46, -26, 1.7, 14], talon(SCARLET));

/** A link of the great dragon's body, its back up. */
export const dragonLink = (): Ink =>
  piece('M30-38C20-66-6-76-32-78C-22-64-24-52-30-38Z', GILT) +
  piece(
    oval(0, 0, 58, 50),
    SCARLET,
    scales(-60, 60, 104, 17, '#ffc21aaa'),
    shape('M-60 24H60V54H-60Z', '#ffe9a8'),
    folds('M-60 24H60M-40 24V54M-24 24V54M-8 24V54M8 24V54', WOOD),
  );

/**
 * The turn of -90 lays an upright flame on its side, streaming left. The rearing dragon turns it
 * by another 112, which leaves it 22 degrees off upright.
 */
export const dragonTail = (): Ink => at([30, 0, 2.6, -90], flame(0, 0, 1, 0, '#ff8a1c'));

/** From the side, about 270 long. */
export function dragonHead(): Ink {
  // One of the two looks that are handed to moods further down; the other is the bent stroke.
  const glare =
    shape('M-2-34L44-26C40 2-4 4-2-34Z', '#fff3a0', '#5a1020', 2.4) +
    spots('#14183a', [24, -18, 9]) +
    spots('#fff', [27, -22, 3]);
  // Painted from back to front: mane, horns, beard, mouth, lower jaw, then the skull. The upper
  // teeth come before the skull, which covers their roots, while the lower ones stand on the
  // finished jaw.
  return inks(
    piece(
      'M-20-50C-60-76-90-66-116-74L-96-46L-132-40L-102-18L-134 6L-100 14L-120 50L-82 46L-84 84L-48 62C-30 70-10 60 0 50Z',
      GILT,
      folds('M-30-30L-96-46M-30-6L-102-18M-30 8L-100 14M-26 26L-82 46', GILT, 3),
    ),
    rod('M-8-48C-20-78-44-96-78-106M-30-82L-26-110M-54-98L-84-84', HORN, 11),
    piece('M20 66L22 104L40 84L52 104L64 66Z', SNOW),
    shape('M0 10L112 12L98 54L0 50Z', '#8a1030') + rod('M30 40Q64 26 96 40', '#ff7a8a', 9),
    piece(
      'M-34 30C0 34 60 58 102 48C104 80 20 84-36 56Z',
      SCARLET,
      line('M-36 58C20 84 100 80 104 52', '#ffe9a8', 16),
    ) + teeth(56, 52, 3, 14, -14, -0.6),
    teeth(38, 20, 5, 14, 15, -0.6),
    piece(
      'M-58-6C-58-60 4-72 36-44C52-30 70-30 84-40C124-48 132 6 112 18C74 26 40 16 14 30C-10 62-58 46-58-6Z',
      SCARLET,
      folds('M52-30q6 10 2 18M66-30q6 10 2 18M-30 6q-4 20 16 24', SCARLET, 3),
    ),
    piece('M-34-22L-78-44L-58-2Z', SCARLET, shape('M-44-20L-68-34L-56-12Z', '#ffb8a8')),
    moods(glare, line('M4-30L38-20L6-6', '#14183a', 6)) + piece('M-18-56C10-52 36-40 52-26L-4-32L-26-36L-12-42Z', SNOW),
    spots(darker(SCARLET, 0.7), [106, -20, 5.5]),
    rod('M100 0C136 30 116 86 70 104M92-38C112-70 84-84 104-108', HORN, 3.4),
  );
}

export function rearingDragon(): Figure {
  const course = (share: number): [number, number] => {
    // The angle runs from 0.35 to 4.2 radians, clockwise on screen: from the tail at about (96,
    // 49), through the bottom and up the left side to the neck near (-44, -48). Going this way
    // round turns the crests outwards.
    const angle = 0.35 + share * 3.85;
    return [4 + 98 * Math.cos(angle), 22 + 80 * Math.sin(angle)];
  };
  return {
    back: at([112, 22, 0.46, 112], dragonTail()) + at([-96, -104, 0.4], cloud('#fff0c0')),
    body: chain(course, 18, dragonLink(), 0.54) + at([-34, 84, 1, -24], talon(SCARLET)),
    head: at([20, -56, 0.74, -4], dragonHead()),
    arm: at([-74, 22], talon(SCARLET)) + ball(2, 30, 19, '#fff0b0') + glints([12, 16, 12]),
  };
}

/** Wound about the pearl that it guards. */
export function pearlDragon(): Figure {
  // Tuft and belly are swapped compared with the red dragon's link, because this course runs the
  // other way round. At the bottom it heads right, so a link's upper edge, with the pale belly,
  // faces the pearl and the foam points outwards.
  const link =
    at([0, 22], piece(fluffy(7, 15), FOAM)) +
    piece(oval(0, 0, 24, 21), AZURE, scales(-24, 24, 44, 9, '#b8fff0aa'), shape('M-26-24H26V-10H-26Z', HORN));
  const course = (share: number): [number, number] => {
    // Falling from 3.5 to -1 radians, the coil starts at the left near (-92, 9), passes below the
    // pearl and climbs the right side to about (53, -28).
    const angle = 3.5 - share * 4.5;
    return [98 * Math.cos(angle), 36 + 76 * Math.sin(angle)];
  };
  // The muzzle is laid on after the mouth and overlaps it from above; nostrils and whiskers then
  // go on top of the muzzle.
  const face = inks(
    piece(fluffy(12, 70, 62), FOAM, around(12, folds('M-6-56q12-8 12 4t-8 4', FOAM))),
    bothSides(rod('M20-38C26-62 38-76 54-88M33-66L24-88M42-77L64-70', GILT, 8), piece('M40-22L76-36L56 2Z', AZURE)),
    piece('M-14 56L0 84L14 56Z', SNOW),
    piece(
      'M-48-8C-50-58 50-58 48-8C50 16 38 24 36 44C30 70-30 70-36 44C-38 24-50 16-48-8Z',
      AZURE,
      folds('M-12-36q12 8 24 0M-10-26q10 7 20 0', AZURE),
    ),
    at([0, -8], eyes({ eyes: 'fierce', iris: '#ffc800', brows: SNOW }, 23)),
    at([0, 42, 1.25], mouth('fangs')),
    piece('M-34 26C-36 4-14 6 0 10C14 6 36 4 34 26C30 42-30 42-34 26Z', paler(AZURE, 0.3)),
    bothSides(spots(darker(AZURE, 0.6), [14, 22, 3.6]), rod('M32 28C66 20 56 66 92 56', HORN, 2.6)),
  );
  // The pearl covers the coils, and a talon grips it from each side. Placed at x -82 and 84 with
  // paws 46 further in, they reach -36 and 38, about the pearl's radius of 38.
  return {
    back: flame(-94, -8, 1.5, 0, '#4ae0e0'),
    body: inks(
      chain(course, 22, link, 1),
      shape(oval(0, 54, 62), { radial: ['#fff', '#ffe68088 0.7', '#ffe68000'] }),
      piece(oval(0, 56, 38), '#ffd84a', spots('#fff8d8', [0, 56, 23])) + flame(0, 64, 0.8) + glints([-20, 40, 12]),
      at([-82, 42], talon(AZURE)),
    ),
    head: at([0, -56, 0.92, -6], face),
    arm: at([84, 44], mirrored(talon(AZURE))),
  };
}

/** The crowned sea serpent: finned, not clawed, with a lantern before its brow. */
export function deepSeaDragon(): Figure {
  const [hide, frill] = ['#14b89a', '#ff7a9a'];
  // The root is at the origin and the fin spreads to the left, so the same drawing serves as tail,
  // frill and arm by tilt and scale alone.
  const fin = piece(
    'M0 0C-14-26-30-44-58-50Q-44-32-62-22Q-44-10-58 6Q-30 12 0 0Z',
    frill,
    folds('M0 0L-52-44M0 0L-56-21M0 0L-52 4', frill),
  );
  const link =
    piece('M14-20Q2-50-22-50Q-12-36-16-20Z', frill) +
    piece(oval(0, 0, 28, 26), hide, scales(-28, 28, 52, 10, '#b8fff0aa'), shape('M-30 12H30V28H-30Z', HORN));
  // x grows steadily, so no link tilts beyond about 66 degrees and bellies stay down. The wave
  // begins at (-98, -14), exactly where the tail fin is placed, dips to y 90 and ends near (34,
  // -1) behind the jaw.
  const course = (share: number): [number, number] => [-98 + 132 * share, 38 + 52 * Math.sin(share * 5.6 - 1.6)];
  // The lantern's stalk ends at y -66, the top edge of a ball of radius 10 at -56, so the light
  // hangs from it. Jaw and lower teeth come before the skull, and the crown after it.
  return {
    back: at([-98, -14, 0.9, 50], fin),
    body: chain(course, 18, link, 1.1),
    head: inks(
      at([26, -28, 1.15, 10], fin),
      rod('M78-58Q112-104 128-66', hide, 4) + ball(128, -56, 10, '#fff3a0'),
      piece('M34-8L118 0C116 28 60 34 30 18Z', HORN) + teeth(70, 4, 4, 11, -9),
      piece(
        'M8-26C8-72 64-76 82-46C92-38 104-42 116-40C138-36 136-6 118-4C92 0 70-8 52 4C34 28 8 10 8-26Z',
        hide,
        folds('M92-36q5 8 1 15M103-37q5 8 1 15', hide, 2.4),
      ),
      moods(fierceEye(60, -38, 14, SNOW, '#fff3a0'), line('M48-48L72-38L50-28', '#14183a', 5)),
      spots(darker(hide, 0.7), [122, -27, 3.6]) + rod('M114-14C142 6 116 44 132 60', GILT, 3),
      crown(40, -64, 0.95, -14) + glints([136, -70, 10]),
    ),
    arm: at([26, 66, 0.7, -70], fin),
  };
}
