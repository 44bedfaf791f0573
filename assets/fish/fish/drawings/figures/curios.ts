/** The pirate ship, and the fish whose catch sets something off. */

import { at, bothSides, eye, gem, glints, type Ink, line, oval, scales, shape, spots, teeth, times } from '../pen';
import { eyes, face, mouth } from './faces';
import {
  around,
  ball,
  chip,
  darker,
  type Figure,
  flame,
  folds,
  gilded,
  GILT,
  inks,
  mirrored,
  moods,
  paler,
  piece,
  RED,
  rod,
  SNOW,
  STEEL,
  WOOD,
  written,
} from './strokes';
import { surf } from './wardrobe';

/**
 * Besides the skull these serve as sailcloth, pale bellies, gunports, a top hat and the black
 * suit, so a new shade shows on several figures.
 */
const [NIGHT, BONE] = ['#3a3058', '#fff2d8'];

/**
 * One slanting bone is mirrored to make the cross, and the skull is laid over the crossing.
 * Everything is drawn around the origin and scaled as a whole, outline included: at 0.55 on the
 * bow, the 1.6 outline comes out at about 0.9.
 */
const skull = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    bothSides(line('M-22-12L22 22', BONE, 5), spots(BONE, [24, 20, 4], [20, 25, 4], [-24, -10, 4], [-20, -15, 4])),
    shape('M-15 2C-22-26 22-26 15 2L9 6V15H-9V6Z', BONE, NIGHT, 1.6),
    spots(NIGHT, [-6, -5, 4.4], [6, -5, 4.4], [0, 3, 1.8]) + line('M-3 9V15M3 9V15', NIGHT, 1.4),
  );

/** The one eye of a fish that is seen from the side. */
const sideEye = (x: number, y: number, r: number, white?: string): Ink =>
  moods(
    eye(x, y, r, white),
    line(`M${x - r} ${y - r * 0.7}l${r * 1.6} ${r * 0.7}l${-r * 1.6} ${r * 0.7}`, '#14183a', 5),
  );

/**
 * The ship is fitted to the same parts as a creature: the rigging is its back, the hull its body,
 * a captain's face shrunk to 0.36 its head, and the cannon its arm.
 */
export function pirateShip(): Figure {
  const hull = '#9a5228';
  // The origin is the middle of the yard, and width is half the sail's breadth. For 38 by 80 the
  // outline runs from (-38, 0) to (38, 0), down to (40, 80), across to (-36, 80) and back to its
  // start, so the side curves must keep cancelling out. Marks use the same origin. The yard is
  // drawn last, over the top edge, and juts out 4 at each end.
  const sail = (x: number, y: number, width: number, height: number, colour: string, ...marks: Ink[]) =>
    at(
      [x, y],
      piece(
        `M${-width} 0H${width}q14 ${height / 2} 2 ${height}q${-width} -12 ${-2 * width} 0q12 ${-height / 2} -2 ${-height}Z`,
        colour,
        ...marks,
      ),
      rod(`M${-width - 4} 0H${width + 4}`, WOOD, 3),
    );
  // Both smaller sails share these strokes. They are 56 long, more than the 36 and 54 of the
  // sails, so that they run the full height of either.
  const stripes = line('M-14 0q10 26 2 56M6 0q10 26 2 56M26 0q10 26 2 56', RED, 9);
  // Ring, dark hole and ember are stacked in that order. The height of 34 is the middle of the red
  // band, which is 22 wide, so the ring of radius 9 fits inside it. The five ports stand 38 apart,
  // from x -84 to 68.
  const gunport = (x: number) => gilded(oval(x, 34, 9)) + spots(NIGHT, [x, 34, 6]) + spots('#ff9a3c', [x + 1, 35, 2.4]);
  // Ropes and masts come first so that the sails hang in front of them, and the big dark sail
  // comes after the two striped ones because it overlaps them. Each sail is placed 2 to the left
  // of its mast. The surf ends the body, so that the waves wash over the hull.
  return {
    back: inks(
      line('M-22-104L-122-22M-22-104L54-78L138-22', '#e8d0a0', 1.2),
      rod('M-22 10V-116M54 10V-84M-90-10V-72', WOOD, 5),
      piece('M-24-118Q-44-124-66-112L-54-108L-64-100Q-44-108-24-102Z', RED),
      sail(-92, -66, 17, 36, BONE, stripes),
      sail(52, -72, 25, 54, BONE, stripes),
      sail(-24, -94, 38, 80, NIGHT, skull(5, 38, 1.1)),
      piece('M84-58L130-24L88-18Q96-38 84-58Z', BONE),
    ),
    body: inks(
      rod('M100 6L140-20', WOOD, 5),
      piece(
        'M-130-24H-72L-64 8H70L82-6H122C116 44 94 78 56 82H-84C-116 66-122 24-130-24Z',
        hull,
        folds('M-126 22H118M-120 48H108M-110 62H96M-40 48V62M20 48V62M-10 62V80M50 62V80', hull, 1.4),
        line('M-124 34H116', '#a01828', 22),
        line('M-124 22H118M-120 46H110', GILT, 2.4),
      ),
      rod('M-132-24H-72L-64 8H70L82-6H124', GILT, 4),
      times(3, i => chip(`M${-117 + i * 15} 4v-12q5-8 10 0v12Z`, '#ffe680')),
      times(5, i => gunport(-84 + i * 38)),
      rod('M-130-26V-42h-7', NIGHT, 2) + ball(-137, -34, 5, '#ffd84a'),
      skull(104, 16, 0.55),
      at([2, -48, 1.14], surf()),
    ),
    head: at(
      [14, -8, 0.36],
      face({ beard: 'bristly', eyes: 'fierce', mouth: 'grin', hair: '#e8581c' }),
      spots('#14183a', [-17, 6, 14]) + line('M-48 14L30-34', '#14183a', 4),
      piece('M-78-18Q-56-34-48-62Q0-96 48-62Q56-34 78-18Q0-40-78-18Z', RED, line('M-78-20Q0-42 78-20', GILT, 8)) +
        skull(0, -56, 0.7),
    ),
    arm:
      at([50, 0, 1, -18], piece('M-12-7Q-20 0-12 7L24 5V-5Z', '#5a6288'), gilded('M22-7H28V7H22Z')) +
      ball(46, 5, 5, WOOD),
  };
}

/** A ray with a whirl of night on its back. */
export function voidRay(): Figure {
  const hide = '#5a38c0';
  // Only the upper wing is drawn; the back repeats it flipped about y 0, which works because the
  // body is centred on that line. Both ends of the root, (50, -30) and (-60, -24), lie inside the
  // body's oval, where no seam shows.
  const wing = piece(
    'M50-30C30-90-30-122-76-116C-48-84-46-56-60-24Z',
    hide,
    spots('#fff', [-30, -90, 2.4], [-6, -72, 3], [-32, -58, 2]),
    line('M50-30C30-90-30-122-76-116', '#6ae8ff', 7),
  );
  // The ray is seen from above, so horns and eyes come in pairs above and below the middle line,
  // unlike the other fish here with their single eye. The whirl stays dark to half its radius and
  // only then brightens to violet, which leaves a deep hole for the five pale arms to turn around.
  return {
    back:
      rod('M-60 0C-90-20-104 20-126 0', hide, 7) +
      chip('M-140 0L-122-13V13Z', '#6ae8ff') +
      wing +
      `<g transform="scale(1 -1)">${wing}</g>`,
    body:
      piece(oval(14, 0, 92, 58), hide) +
      shape(oval(-6, 0, 52), { radial: ['#05010f', '#05010f 0.5', '#c07aff'] }, '#e8c8ff', 2) +
      at([-6, 0], around(5, line('M0-14C22-18 38 0 34 30', '#e8c8ffcc', 3.4))),
    head:
      rod('M92-28Q118-38 126-18M92 28Q118 38 126 18', hide, 11) +
      sideEye(74, -22, 14, '#c8f8ff') +
      sideEye(74, 22, 14, '#c8f8ff'),
    arm: glints([30, -70, 12], [20, 78, 9]),
  };
}

export function cardFish(): Figure {
  // Each entry is an outline about the origin with its colour. The order counts: the body takes
  // its diamonds from entry 2, and the card on the fin shows entry 0, the heart.
  const suits = [
    ['M0 12C-24-4-12-20 0-8C12-20 24-4 0 12Z', RED],
    ['M0-14C-24 4-10 14-2 6L-5 15H5L2 6C10 14 24 4 0-14Z', NIGHT],
    ['M0-15L11 0L0 15L-11 0Z', RED],
  ];
  // The card stands clear of the origin, from y -26 up to -96, so that turning it swings it like a
  // card in a held fan. The remainder lets any count from 0 upwards run through the three suits
  // again.
  const card = (i: number) => piece('M-22-96H22V-26H-22Z', SNOW, at([0, -70], shape(suits[i % 3][0], suits[i % 3][1])));
  // The tail is three cards turned by -124, -90 and -56 degrees. A turn of -90 points straight
  // back, so the fan is even above and below. The hat's brim is drawn after its crown and covers
  // the lower edge.
  return {
    back: times(3, i => at([-38, 6, 1, -124 + i * 34], card(i))),
    body: piece(
      oval(22, 8, 92, 68),
      '#ff5a9a',
      shape(oval(34, 62, 84, 36), '#ffe0ec'),
      times(3, i => at([-40 + i * 26, -2], shape(suits[2][0], i % 2 ? GILT : SNOW))),
    ),
    head: inks(
      sideEye(68, -6, 19),
      at([88, 32, 1.2, -14], mouth('laugh')),
      at(
        [44, -54, 1, 12],
        piece('M-26 0L-30-54H30L26 0Z', NIGHT, line('M-30-12H30', RED, 12)),
        piece(oval(0, 0, 46, 9), NIGHT),
      ),
    ),
    arm: at([24, 14, 0.7, 200], card(0)) + piece('M34 22Q0 20 0 48Q26 52 34 22Z', GILT),
  };
}

export function crystalFish(): Figure {
  const ice = '#5ad0ff';
  // A shard grows upwards from its root at the origin, so a tilt swings the tip and leaves the
  // root in place. The pale right half makes a lit facet on whatever colour is given.
  const shard = (x: number, y: number, scale: number, tilt: number, colour: string) =>
    at([x, y, scale, tilt], piece('M0 0L-17-44L0-76L17-44Z', colour, shape('M0 0V-76L17-44Z', '#ffffff66')));
  // The tail shards fan out around straight back, from -124 to -56 degrees. Those on the back all
  // lean by -34 and grow towards the head, at 0.7, 0.82 and 0.94. The facets and white edges of
  // the body reuse the corners of its outline and meet at (10, -8), so a corner that is moved must
  // be moved in each of them.
  return {
    back:
      times(3, i => shard(-60, 0, 1.05, -124 + i * 34, i % 2 ? '#ff9ae8' : '#b89aff')) +
      times(3, i => shard(-10 + i * 22, -34, 0.7 + i * 0.12, -34, '#b89aff')),
    body: piece(
      'M-72 0L-24-54L52-62L106-22L124 8L96 42L44 64L-24 52Z',
      ice,
      shape('M-24-54L10-8L52-62ZM10-8L-24 52L44 64ZM-72 0L-24-54L-30 0Z', '#ffffff77'),
      shape('M10-8L44 64L60 6Z', '#8a6aff66'),
      line('M-72 0L10-8L60 6L52-62M60 6L44 64M-24-54L10-8L-24 52', '#fff', 1.8),
    ),
    head: sideEye(82, -10, 15) + at([100, 20, 1, -16], mouth('smile')) + glints([20, -38, 15], [-36, 20, 10]),
    arm: shard(36, 20, 0.75, -140, '#ff9ae8'),
  };
}

/** A round rockfish, whose back is overgrown with spar. */
export function sparFish(): Figure {
  const rock = '#7a86b8';
  // The foot is at y 0 and the tip at -78. As with the ice shards, tilting turns it about the
  // foot, which keeps it planted in the rock.
  const prism = (colour: string) =>
    piece(
      'M-14 0V-58L0-78L14-58V0Z',
      colour,
      shape('M0 0V-78L14-58V0Z', '#ffffff66'),
      line('M-14-58L0-52L14-58', '#fff', 1.4),
    );
  // The five prisms lean from -48 to 40 degrees, and the middle one is the largest: the scales are
  // 0.9, 1.1, 1.3, 1.1 and 0.9. Their feet, at y -10, lie inside the round body, so only the upper
  // parts stick out.
  return {
    back:
      piece(
        'M-58 26L-116-14Q-102 26-116 68Z',
        '#c070ff',
        folds('M-62 26L-108 0M-62 26H-106M-62 26L-108 54', '#c070ff'),
      ) +
      times(5, i =>
        at([-34 + i * 20, -10, 1.3 - Math.abs(i - 2) * 0.2, i * 22 - 48], prism(i % 2 ? '#ff8ae0' : '#a85aff')),
      ),
    body: piece(
      oval(14, 28, 88, 68),
      rock,
      shape(oval(26, 92, 84, 40), BONE),
      spots(darker(rock), [-44, 14, 8], [-22, -12, 6], [-28, 36, 5], [6, -20, 4]),
    ),
    head: sideEye(58, 10, 19) + at([82, 46, 1.1, -16], mouth('laugh')) + glints([6, -96, 15], [-58, -52, 10]),
    arm: at([16, 46, 0.6, -125], prism('#c070ff')),
  };
}

/**
 * The sign is a finished drawing that is put on as it is, so a caller's own must already be
 * centred near (4, -6), where the gold disc of radius 25 lies. The colour paints the body and,
 * darkened, the edge of the gill.
 */
export function luckyCarp(colour = RED, sign = written('吉', 4, -7, 32, '#c01828')): Figure {
  // The rays are RED whatever colour the carp is given, so fins look the same on every variant.
  const fin = (outline: string, rays: string) => piece(outline, '#ffb03a', folds(rays, RED));
  return {
    back:
      fin(
        'M-58 14C-80-30-104-56-136-50C-122-24-120-4-106 12C-124 30-128 52-122 78C-90 70-70 48-58 14Z',
        'M-62 14L-124-40M-62 14L-106 12M-62 14L-116 66',
      ) + fin('M-24-30C-24-74 16-88 56-52Z', 'M-6-38L-8-66M14-44L16-74'),
    body:
      piece(
        'M-72 16C-30-60 70-76 118-14Q130 2 118 18C80 70-10 70-72 16Z',
        colour,
        shape('M-70 24Q40 44 124 8V80H-70Z', BONE),
        scales(-56, 54, 120, 17, '#ffd84acc'),
      ) +
      gilded(oval(4, -6, 25)) +
      sign,
    head:
      line('M64-44Q48 0 66 40', darker(colour), 3) +
      sideEye(88, -14, 14) +
      at([108, 12, 0.8, -20], mouth('laugh')) +
      rod('M116 2Q140 14 128 44', GILT, 2.6) +
      gem(84, -46, 8, '#35d8c8'),
    arm: fin('M50 28Q10 34 4 84Q48 76 50 28Z', 'M48 32L14 74M48 32L30 74'),
  };
}

/** A drill that points up, 150 long around the origin. */
export const drillBit = (steel = STEEL, collar = GILT): Ink =>
  piece(
    'M0-76Q26-30 36 22H-36Q-26-30 0-76Z',
    steel,
    times(5, i => line(`M-44 ${26 - i * 20}Q0 ${24 - i * 20} 44 ${-2 - i * 20}`, darker(steel, 0.5), 5)),
    line('M-6-52Q-18-18-22 16', '#ffffffaa', 5),
  ) +
  piece('M-26 36H26L20 62H-20Z', darker(steel, 0.55)) +
  piece('M-42 18H42Q47 30 42 42H-42Q-47 30-42 18Z', collar) +
  times(4, i => ball(-27 + i * 18, 30, 4, steel));

export function drillFish(): Figure {
  const hull = '#3a8ee8';
  const vane = (outline: string) => piece(outline, '#ff9a2a');
  // The bit is drawn pointing up, so a turn of 90 degrees aims it forward, with its tip near x
  // 144. The hull follows it and hides its rear, from about x 9 to the hull's front edge at 42.
  // The flame is turned by -90 to shoot out behind.
  return {
    back: vane('M-84 6L-136-48Q-120 6-136 60Z') + vane('M-56-40L-44-88L6-54Z') + flame(-128, 6, 0.8, -90),
    body:
      at([70, 6, 0.98, 90], drillBit()) +
      piece(
        'M-98 6C-80-74 20-72 42-36V48C20 84-80 86-98 6Z',
        hull,
        shape('M-100 30Q-30 46 46 28V90H-100Z', STEEL),
        line('M-52-60Q-66 6-52 72', GILT, 9),
        spots(darker(hull, 0.5), [-38, -30, 3], [-42, -8, 3], [-42, 14, 3]),
      ),
    head:
      rod('M-46-38L-8-22', WOOD, 8) +
      gilded(oval(8, -16, 25)) +
      sideEye(9, -16, 17) +
      at([14, 26, 0.9, -8], mouth('grin')),
    arm: vane('M-8 44L-52 92Q-10 88 12 52Z'),
  };
}

export function armedCrab(): Figure {
  const shell = '#f0582a';
  // Shared by the mirrored claw in the body and by the arm, so both limbs match. It ends at (98,
  // -14), and what the arm holds is placed at (100, -14) to meet it.
  const elbow = rod('M50 20Q96 24 98-14', shell, 15);
  // Each further leg starts 10 lower and reaches less far out: the feet are at x 118, 94 and 70.
  // The claw belongs to the body and only the other limb is the arm. In the head the helmet comes
  // before the eyes, which look out from under its rim.
  return {
    back: bothSides(
      times(3, i =>
        rod(`M50 ${36 + i * 10}L${104 - i * 16} ${48 + i * 16}L${118 - i * 24} ${84 + i * 10}`, darker(shell, 0.15), 9),
      ),
    ),
    body: inks(
      mirrored(
        elbow,
        piece('M98-6C58-22 70-76 92-90L98-48L122-80C142-48 132-14 98-6Z', STEEL, line('M74-20Q98-2 126-22', GILT, 9)),
      ),
      piece(
        oval(0, 26, 76, 54),
        shell,
        shape('M-80 46Q0 30 80 46V90H-80Z', STEEL),
        line('M-80 46Q0 30 80 46', GILT, 6),
        spots(darker(STEEL, 0.5), [-40, 56, 3], [0, 52, 3], [40, 56, 3]),
      ),
      times(5, i => at([-28 + i * 14, 68], chip('M-4 8V-4L0-10L4-4V8Z', GILT))),
    ),
    head: inks(
      piece(
        'M-62-14C-62-78 62-78 62-14L72-6Q0-24-72-6Z',
        '#5a8a48',
        spots(paler('#5a8a48', 0.3), [-30, -40, 11], [34, -32, 9]),
      ),
      at([0, -42], around(5, shape('M-4 0L0-13L4 0Z', GILT))),
      at([0, 2, 1.1], eyes({ eyes: 'fierce', iris: '#2a86f0' }, 22)),
      at([0, 24], mouth('smirk'), teeth(2, 4, 1, 7, 7)),
    ),
    arm:
      elbow +
      at(
        [100, -14, 1, 10],
        flame(0, -84, 0.6),
        piece('M-19 4L-14-64H14L19 4Q0 18-19 4Z', '#5a6288', line('M-20-16H20', GILT, 6)),
        gilded('M-19-74H19V-60H-19Z'),
      ),
  };
}
