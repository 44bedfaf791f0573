/** A sea chart come to life: a walrus captain sails between five islands, and a sea serpent guards the last. */

import type { Picture, Size } from '@game/assets/art';
import { eyes } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  around,
  ball,
  chip,
  type Figure,
  folds,
  gilded,
  GILT,
  piece,
  RED,
  rod,
  SNOW,
  STEEL,
  WOOD,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { person, surf, tunic } from '@game/assets/fish/fish/drawings/figures/wardrobe';
import {
  at,
  bothSides,
  drawing,
  glints,
  type Ink,
  line,
  oval,
  shape,
  spots,
  teeth,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Used for both the skin handed to person and the outline of the head, so the two match.
 */
const HIDE = '#b88a72';
const NAVY = '#2a4ab0';
const SAND = '#ffd98a';
const PALM = '#35b85a';
/**
 * Shared by the coils, neck and head and by the tails on the lair, so the separate layers read as
 * one body.
 */
const SERPENT = '#3cb89a';

/**
 * Drawn around the origin, with the eye sockets inside the same scaling, so they stay in place at
 * any scale. Callers wrap it in another at to position it.
 */
const skull = (scale: number): Ink =>
  at(
    [0, 0, scale],
    chip('M-12-4C-12-20 12-20 12-4Q12 3 7 5V10H-7V5Q-12 3-12-4Z', SNOW),
    spots('#2a2448', [-5, -4, 3.4], [5, -4, 3.4]),
  );

/**
 * One spoke with its knob is repeated eight times and the rim is painted over the spokes. The dark
 * ring is 15 wide and the wooden one 10, which leaves a border of 2.5 on either side. The hub
 * comes last to hide the point where the spokes meet.
 */
const wheel = (): Ink =>
  around(8, rod('M0 0V-62', WOOD, 7) + ball(0, -64, 5, GILT)) +
  line(oval(0, 0, 42), '#5a2c10', 15) +
  line(oval(0, 0, 42), WOOD, 10) +
  ball(0, 0, 12, GILT);

/**
 * Drawn upright and then turned by 58 as a whole. The gilded rings are painted last, so the middle
 * one covers the joint between the wide and the narrow tube near y -20.
 */
const spyglass = (): Ink =>
  at(
    [0, 0, 1, 58],
    piece('M-11-66H11V-20H-11Z', WOOD),
    piece('M-8-22H8V22H-8Z', '#c8742c'),
    gilded('M-14-72H14V-62H-14ZM-12-24H12V-16H-12ZM-9 20H9V28H-9Z'),
  );

/** Two horns of a hat over the brow, with a skull for a badge. */
const hat = (): Ink =>
  piece('M-46-34C-40-86 40-86 46-34Z', NAVY) +
  piece('M-78-44C-50-30-26-58 0-64C26-58 50-30 78-44C70-14 34-20 0-22C-34-20-70-14-78-44Z', NAVY) +
  line('M-76-44C-50-30-26-58 0-64C26-58 50-30 76-44', GILT, 6) +
  at([0, -40], skull(0.95));

/**
 * Only the right tusk; captain passes it through bothSides to get the pair.
 */
const tusk = (): Ink => piece('M10 32H25C28 56 24 72 18 80C12 68 9 50 10 32Z', SNOW, folds('M14 38Q14 54 17 64', SNOW));

/**
 * The order of the head's parts matters. The tusks start at y 32 and the muzzle pads reach from 8
 * to 44, so painting the pads afterwards hides the roots. The nose then goes over the pads, and
 * the hat closes the list to cover the top of the head.
 */
export const captain = (): Figure =>
  person({
    outfit: tunic(
      NAVY,
      '#f0e6d8',
      GILT,
      shape('M-12-8H12L16 66H-16Z', '#ffffff', '#b8c4e8'),
      bothSides(line('M15-6L20 66', GILT, 5), spots(GILT, [25, 14, 4], [27, 34, 4], [29, 56, 4])),
    ),
    skin: HIDE,
    girth: 1.3,
    head: [
      piece('M0-54C46-54 68-24 66 8C64 38 34 52 0 52C-34 52-64 38-66 8C-68-24-46-54 0-54Z', HIDE),
      at([0, -2], eyes({ eyes: 'bright', iris: '#2a7ad0', brows: '#6a4432' }, 27)),
      bothSides(tusk()),
      bothSides(piece(oval(19, 26, 23, 18), '#e8c8b0', spots('#8a5c48', [14, 22, 2], [24, 22, 2], [19, 30, 2]))),
      piece('M-11 5H11Q9 18 0 18Q-9 18-11 5Z', '#3a2438'),
      bothSides(line('M38 24L58 18M38 30L60 30', '#ffffffcc', 2)),
      hat(),
    ],
    holds: spyglass(),
    back: [at([-86, -30], wheel())],
    standsOn: surf(),
  });

/**
 * One tick is repeated twelve times, 30 degrees apart. The two halves of the needle share a base
 * at the origin and turn together by 32; the ball painted afterwards covers that base.
 */
export const compass = (): Picture =>
  drawing(
    [96, 96],
    gilded(oval(0, 0, 44)),
    piece(oval(0, 0, 34), '#eaf8ff', around(12, line('M0-32V-27', '#5a7ab0', 2.4))),
    at([0, 0, 1, 32], chip('M0-28L8 0H-8Z', RED), chip('M0 28L8 0H-8Z', NAVY)),
    ball(0, 0, 5, GILT),
    glints([24, -26, 9]),
  );

/**
 * Drawn pointing straight up and then turned by 45 to use the diagonal. Upright it runs from -52
 * to 48, which is 100 units in a picture of 96; the scale of 0.9 brings it to 90. The glint stays
 * outside the turn, so its position is in the picture's own coordinates.
 */
export const harpoon = (): Picture =>
  drawing(
    [96, 96],
    at(
      [0, 0, 0.9, 45],
      rod('M0 48V-22', WOOD, 8),
      piece('M0-52L17-18L6-22V-10H-6V-22L-17-18Z', STEEL, folds('M0-46V-14', STEEL)),
      line('M-5 2H5M-5 8H5M-5 14H5', RED, 4),
      line('M0 48Q26 50 22 28T38 10', '#ffe9b8', 4),
    ),
    glints([26, -34, 9]),
  );

/**
 * The inner at tilts the sheet by -8, while the outer one shrinks and lowers sheet and glint
 * together. Leaving the tilt aside, the cord's top at -48 lands at -48 * 0.92 + 5, about -39,
 * clear of the picture's upper edge.
 */
export const permit = (): Picture =>
  drawing(
    [96, 96],
    at(
      [0, 5, 0.92],
      at(
        [0, 0, 1, -8],
        rod('M0-40V-48', RED, 5),
        piece(
          'M-26-36H26L34-26V30L24 42H-24L-34 30V-26Z',
          '#4a3a78',
          line('M-22-28H22L26-22V26L20 34H-20L-26 26V-22Z', GILT, 3),
        ),
        at([0, 4], skull(1.5)),
      ),
      glints([28, -30, 8]),
    ),
  );

// The islands

const palm = (x: number, y: number, scale: number, tilt = 0): Ink =>
  at(
    [x, y, scale, tilt],
    rod('M0 0Q-4-26 4-48', WOOD, 8),
    at([4, -50], around(5, chip('M0 0C-12-10-14-30-4-42C8-32 10-12 0 0Z', PALM), 230)),
    spots('#7a4018', [0, -46, 4], [8, -45, 4]),
  );

/** On a beach that is 210 wide. What stands on it has its foot near the origin. */
const island = (...things: Ink[]): Picture =>
  drawing(
    [230, 190],
    at(
      [0, 48],
      shape(oval(0, 8, 112, 34), '#ffffff66'),
      shape(oval(0, 10, 104, 30), '#1a6ab055'),
      piece('M-98 2C-96-20-50-26 0-26S96-20 98 2C90 26 40 32 0 32S-90 26-98 2Z', SAND),
      piece('M-78-4C-74-22-40-28 0-28S74-22 78-4C66 10 34 12 0 12S-66 10-78-4Z', '#7ed86a'),
      ...things,
    ),
  );

/**
 * The point x, y is the middle of the bottom edge, and side is half an edge, not a whole one. For
 * example, crate(-44, 2, 19) is 38 wide and covers x -63 to -25 and y -36 to 2.
 */
const crate = (x: number, y: number, side: number): Ink =>
  at(
    [x, y],
    piece(
      `M${-side} ${-2 * side}H${side}V0H${-side}Z`,
      '#d8924a',
      line(`M${-side} ${-2 * side}L${side} 0M${side} ${-2 * side}L${-side} 0`, '#8a4a18', 4),
    ),
  );

/**
 * As with crate, x and y mark the foot, so both can be stood on the same ground line.
 */
const barrel = (x: number, y: number): Ink =>
  at([x, y], piece('M-13-36H13Q18-18 13 0H-13Q-18-18-13-36Z', WOOD, line('M-16-28H16M-16-8H16', STEEL, 5)));

/**
 * Arguments are painted in order: doorway over wall, awning over the top of the wall, then the
 * folds and the skull over the awning. The lamp in the doorway would vanish if it came before the
 * dark opening.
 */
const market = (): Picture =>
  island(
    palm(-66, 2, 0.9, -8),
    piece('M-40-50H40V0H-40Z', '#5a3a78'),
    shape('M-16 0V-28Q0-44 16-28V0Z', '#241440'),
    piece(
      'M-54-46L-38-82H38L54-46Q45-34 36-46Q27-34 18-46Q9-34 0-46Q-9-34-18-46Q-27-34-36-46Q-45-34-54-46Z',
      '#b04ad8',
    ),
    folds('M-36-46L-26-80M0-46V-80M36-46L26-80', '#fff', 4),
    at([0, -64], skull(0.9)),
    barrel(62, 4),
    ball(0, -14, 6, '#ffe06a'),
  );

/**
 * The third crate rests on the other two: its foot is at -38, while their tops are at 2 - 38 = -36
 * and 4 - 46 = -42. Resizing a lower crate means moving the upper one.
 */
const storehouse = (): Picture =>
  island(
    palm(70, 0, 0.86, 10),
    crate(-44, 2, 19),
    crate(-2, 4, 23),
    crate(-22, -38, 17),
    barrel(40, 6),
    piece('M-18 4Q-16-18 0-20Q16-18 18 4Q0 12-18 4Z', GILT),
    glints([-8, -30, 8], [44, -40, 7]),
  );

/**
 * The roof's tip at -108 becomes -60 once island lowers everything by 48, so it fits under the
 * picture's top edge at -95.
 */
const lighthouse = (): Picture =>
  island(
    palm(-58, 2, 0.8, -10),
    piece('M-20 0L-13-72H13L20 0Z', SNOW, shape('M-17-20H17V-38H-17ZM-14-54H14V-68H-14Z', RED)),
    gilded('M-20-72H20V-66H-20Z'),
    piece('M-11-92H11V-72H-11Z', '#ffe98a'),
    piece('M-17-92L0-108L17-92Z', RED),
    at([48, 4, 0.9], gilded('M-18-44H18Q18-14 4-12V-4H12V2H-12V-4H-4V-12Q-18-14-18-44Z'), ball(0, -32, 5, RED)),
  );

/**
 * The pupils repeat the centres of the yellow eyes with radius 2 instead of 5, so both lists must
 * be moved together. The serpent's tails come last and lie in front of the hill.
 */
const lair = (): Picture =>
  island(
    piece('M-64 4C-62-40-44-74-14-84C20-92 54-60 64 4Z', '#6a6a9a', folds('M-40-20L-24-60M36-10L24-52', '#3a3a6a', 4)),
    shape('M-30 4C-32-40 30-44 30 4Z', '#1a1440'),
    spots('#ffe83a', [-9, -12, 5], [11, -12, 5]),
    spots('#1a1440', [-9, -12, 2], [11, -12, 2]),
    rod('M-74 20C-98 8-92-30-70-26Q-56-22-64-10', SERPENT, 12),
    rod('M74 18C98 0 84-34 66-26', SERPENT, 11),
  );

/**
 * The hull is painted after the mast to cover its foot. The origin lies within the hull, so
 * callers place the boat by its hull and not by its lowest point.
 */
const boat = (): Ink =>
  rod('M0-6V-84', WOOD, 5) +
  piece('M4-80C34-72 38-38 34-24H4Z', SNOW, line('M6-52H36', RED, 8)) +
  piece('M-4-72C-22-60-28-38-28-26H-4Z', SNOW) +
  piece('M-44-20H48L34 8Q0 14-30 8Z', WOOD, line('M-40-13H46', GILT, 4)) +
  chip('M0-96L18-90L0-84Z', RED);

/**
 * The ripple runs from x -14 to 66 at y 18, just beneath the hull, whose deck covers -10 to 82
 * after the shift by 34.
 */
const harbour = (): Picture =>
  island(
    palm(-70, 0, 0.9, -6),
    crate(-34, 2, 13),
    at([34, 0], boat()),
    line('M-14 18q10-7 20 0t20 0t20 0t20 0', '#ffffffcc', 3.4),
  );

/**
 * The keys double as sprite names: the art table spreads them under the look folder, and the hub
 * asks for them by the same words. The merchant's rows reuse harbour as well.
 */
export const islands = {
  market: market(),
  storehouse: storehouse(),
  lighthouse: lighthouse(),
  lair: lair(),
  harbour: harbour(),
};

/**
 * Everything is lowered by 44, so goods are drawn standing on y 0, where the shadow lies. The
 * glint is outside that shift.
 */
const goods = (...things: Ink[]): Picture =>
  drawing([120, 120], at([0, 44], shape(oval(0, 3, 54, 9), '#5a2c0c44'), ...things), glints([40, -40, 9]));

/**
 * Lid and box meet at y -42. The gilded strip from -46 to -38 is painted over both and hides the
 * seam, and the skull goes on top of it as a lock plate.
 */
const seaChest = (): Ink =>
  piece('M-48-42C-46-80 46-80 48-42Z', WOOD, line('M-30-72V-42M30-72V-42', GILT, 7)) +
  piece('M-48-42H48V2H-48Z', WOOD, line('M-30-42V2M30-42V2', GILT, 7)) +
  gilded('M-50-46H50V-38H-50Z') +
  at([0, -34], skull(1.3));

/** What the packs hold, from the first to the dearest. */
export const packs = [
  goods(crate(-12, 2, 28), barrel(36, 4)),
  goods(crate(-1, -42, 19), crate(-25, 2, 22), crate(24, 4, 22)),
  goods(seaChest()),
  goods(boat(), crate(-14, -18, 9), crate(14, -18, 9)),
];

// The monster, in layers that move against each other

const fins = (colour: string): Ink =>
  bothSides(
    piece(
      'M52-40C92-74 122-62 132-34C116-34 118-22 124-8C104-14 100-2 102 12C84 2 66 2 54 8Z',
      colour,
      folds('M60-24L120-44M60-14L114-14M60-2L96 2', colour, 3),
    ),
  );

/**
 * One hoop of the body. A larger height lifts the arch, while the legs still end at y 98. The
 * three spines stand at x -30, -4 and 22; with a height of 20 their bases start at y -8, -18 and
 * -8, so the middle one follows the crown of the arch.
 */
const coil = (x: number, height: number): Ink =>
  at(
    [x, 0],
    piece(
      `M-62 98V70C-62 ${-height}-10 ${-height - 20} 10 ${-height}C40 ${-height + 20} 48 30 48 70V98H12V70C12 30 6 ${-height + 50}-8 ${-height + 52}C-24 ${-height + 56}-28 30-28 70V98Z`,
      SERPENT,
    ),
    times(3, i => chip(`M${-30 + i * 26} ${-height + 2 + Math.abs(i - 1) * 10}l10-26l12 22Z`, '#ff9a3c')),
  );

/**
 * The strings are joined from back to front. Fins and horns go behind the skull, the mouth and
 * tongue over it, and the snout after the upper teeth so that it covers their roots.
 */
const monsterHead = (): Ink =>
  [
    fins('#ff8a4a'),
    bothSides(at([38, -66, 1, 24], piece('M-10 6C-14-24 2-44 18-50C10-28 14-10 12 6Z', '#ffe0a0'))),
    piece('M0-82C50-82 78-50 74-8C70 24 60 44 46 58H-46C-60 44-70 24-74-8C-78-50-50-82 0-82Z', SERPENT),
    shape('M-30-74Q0-60 30-74L18-36Q0-28-18-36Z', '#7af0c8aa'),
    at([0, -18], eyes({ eyes: 'fierce', iris: '#ff5a1c', brows: '#0c5a4a' }, 34)),
    piece('M-58 14C-30 4 30 4 58 14C66 54 40 84 0 84S-66 54-58 14Z', '#5a1030'),
    shape('M-30 66Q0 44 30 66Q20 80 0 80T-30 66Z', '#ff7a9a'),
    at([0, 14], teeth(-50, 0, 7, 14, 20)),
    piece('M-62 8C-34-10 34-10 62 8C66 18 58 22 50 18C24 8-24 8-50 18C-58 22-66 18-62 8Z', SERPENT),
    spots('#0c5a4a', [-12, -2, 4], [12, -2, 4]),
    teeth(-36, 76, 5, 14, -16),
  ].join('');

/**
 * One canvas size for all the monster's layers keeps their origins together, so they line up when
 * placed at the same point.
 */
const layer = (...inks: Ink[]): Picture => drawing([420, 320], ...inks);

/**
 * The layers overlap on purpose of fit: the neck starts at y -30, behind a head that reaches down
 * to 84, and with the foam in front the cut ends of the coils at 98 and of the neck at 130 are
 * hidden. Shortening a part can open a gap once the layers move.
 */
export const monsterLayers = {
  coils: layer(
    coil(-128, 20),
    coil(150, 44),
    at([-176, 74, 0.86, 6], piece('M-8 16C-14-30-30-44-34-60C-12-58 18-36 14 16Z', '#ff8a4a')),
  ),
  neck: layer(
    piece(
      'M-46-30H46C54 40 66 90 84 130H-84C-66 90-54 40-46-30Z',
      SERPENT,
      shape('M-22-30H22C28 40 34 90 40 130H-40C-34 90-28 40-22-30Z', '#fff0b8'),
      folds('M-26 10H26M-30 40H30M-34 70H34', '#a8682c', 4),
    ),
  ),
  head: layer(monsterHead()),
  foam: layer(
    shape(
      'M-206 112C-190 70-150 84-130 74S-80 54-60 78S-10 66 10 80S70 54 96 78S186 68 206 112C150 150-150 150-206 112Z',
      ['#ffffff', '#8ae0ff 0.3', '#1a8ad8'],
    ),
    line('M-130 116q20-14 40 0t40 0t40 0t40 0t40 0t40 0', '#ffffffaa', 4),
  ),
};

// The grounds

const wave = (x: number, y: number): Ink => line(`M${x} ${y}q10-8 20 0t20 0`, '#ffffff66', 3.4);

/** The sea as a chart shows it, with the ship's dotted course. Drawn for the width of a backdrop. */
export function seaChart([width, height]: Size): Picture {
  // Scatters the waves without random numbers, so the chart comes out the same each time. The
  // remainders keep x within -690 to 669 and y within -290 to 309. For i = 4, x is 1588 % 1360 -
  // 690 = -462 and y is 976 % 600 - 290 = 86.
  const place = (i: number): [number, number] => [((i * 397) % 1360) - 690, ((i * i * 61) % 600) - 290];
  return drawing(
    [width, height],
    shape('M-700-320H700V320H-700Z', { radial: ['#8af0f0', '#35c0e8 0.5', '#1478c0'] }),
    shape('M-700-320H-420Q-470-200-590-190T-700-90Z', '#ffe2a4', '#c8924a', 6),
    shape('M700 320H430Q470 220 580 220T700 110Z', '#ffe2a4', '#c8924a', 6),
    times(5, i => line(`M${-560 + i * 280}-320V320M-700 ${-260 + i * 130}H700`, '#ffffff22', 2)),
    times(46, i => wave(...place(i))),
    `<g stroke-dasharray="4 20">${line('M-430 60C-330-150-160-140-20-20S260 190 430 40S330-190 130-130', '#fff6d0', 8)}</g>`,
    at([-500, 50, 0.8], around(8, chip('M0-58L9-9H-9Z', '#fff0c8')), around(4, chip('M0-76L12-12H-12Z', GILT))),
  );
}

/** A storm at night, behind the monster. */
export const storm = ([width, height]: Size): Picture =>
  drawing(
    [width, height],
    shape('M-460-300H460V300H-460Z', ['#1c1850', '#3a3a90 0.45', '#2a8ac0']),
    times(5, i => shape(oval(-360 + i * 180, -210 + (i % 2) * 24, 150, 46), '#14123a99')),
    chip('M-250-190L-290-90H-262L-284-10L-226-114H-254L-226-190Z', '#ffe86a'),
    chip('M300-200L276-130H294L280-76L318-146H300L316-200Z', '#ffe86a'),
    times(16, i => line(`M${-420 + i * 56} ${-120 + ((i * 47) % 160)}l-14 42`, '#ffffff44', 3)),
    shape('M-460 84Q-380 44-300 84T-140 84T20 84T180 84T340 84T500 84V300H-460Z', ['#2a9ad8', '#145a9a']),
  );
