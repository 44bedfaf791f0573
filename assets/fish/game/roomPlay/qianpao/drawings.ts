/** The demons' cave with its crystals and charms, and the things that stand in it. */

import { BACKDROP_SIZE, type Picture } from '@game/assets/art';
import {
  around,
  ball,
  chip,
  flame,
  folds,
  gilded,
  GILT,
  piece,
  RED,
  rod,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { tassel } from '@game/assets/fish/fish/drawings/figures/wardrobe';
import {
  at,
  bothSides,
  crown,
  drawing,
  gem,
  glints,
  type Ink,
  line,
  moved,
  oval,
  type Place,
  shape,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import { charmedBlade } from '../things';

/**
 * The rock of the cave, shared with the altar and the foot of the throne so that they match.
 */
const ROCK = '#3a2468';
/**
 * Must stay a six-digit hex colour, because crystals appends two alpha digits to it.
 */
const GHOST_FIRE = '#35d8f5';
/**
 * For the swords of the flying sword, the mask and the throne; swordHeaps passes a golden colour
 * of its own.
 */
const BLADE = '#bfeaff';

/** A row of rock teeth that hang from the origin's height, each as long as its place decides. */
const spikes = (step: number, longest: number, fill: string[]): Ink =>
  shape(
    `M-720-30V0${times(Math.ceil(1440 / step), i => `l${step / 2} ${longest * (0.3 + ((i * 37) % 10) / 14)}L${-720 + (i + 1) * step} ${(i * 13) % 22}`)}V-30Z`,
    fill,
    '#140a30',
  );

/**
 * The point given is the foot of the cluster, and the shards rise from it to -88. The glow goes
 * first to lie behind them. The shards grow by their order, 0.7, 0.85 and 1, so the nearly upright
 * one comes last, largest and in front.
 */
const crystals = (x: number, y: number, scale: number, colour: string): Ink =>
  at(
    [x, y, scale],
    shape(oval(0, -30, 90), { radial: [`${colour}77`, `${colour}00`] }),
    ...[-36, 32, -4].map((tilt, i) =>
      at([0, 0, 0.7 + i * 0.15, tilt], piece('M-10 0L-16-64L0-88L16-64L10 0Z', colour, folds('M0-88V0', colour))),
    ),
  );

/**
 * Hangs from its origin at the middle of the top edge, so a tilt swings it like paper on a cord.
 */
const charm = (x: number, y: number, tilt: number): Ink =>
  at([x, y, 1, tilt], chip('M-11 0H11V52L0 46L-11 52Z', '#ffd84a'), line('M-5 8h10l-10 8h10l-10 8h10M0 24v16', RED, 2));

/**
 * Painted from back to front: glow, arches, two rows of hanging teeth, the floor, the teeth along
 * the bottom, then crystals and charms. The bottom teeth are the same hanging shape turned over by
 * the negative scale, with their base at 326, just below the floor's edge at 320. The charms'
 * places are worked out by hand from the cord's curve, which is lowest at its middle, about (225,
 * -275); move the cord and they must follow.
 */
export const cave = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', { radial: ['#7a3ac0', '#3c1c7c 0.5', '#140a38'] }),
    times(3, i => line(oval(-110, 120, 250 + i * 150, 290 + i * 90), '#1c0e4c55', 50)),
    at([0, -300], spikes(120, 170, ['#24124c', '#4a2a8c'])),
    at([0, -318], spikes(74, 84, ['#180c38', ROCK])),
    shape('M-693 170Q-400 120-110 140T693 150V320H-693Z', ['#4a2c88', '#1c1040'], '#140a30'),
    at([0, 326], moved('scale(1 -1)', spikes(96, 46, ['#140a30', ROCK]))),
    crystals(-600, 300, 1.5, GHOST_FIRE) +
      crystals(-470, 310, 0.9, '#ff6ad8') +
      crystals(620, 290, 1.6, '#ff6ad8') +
      crystals(130, 170, 0.6, GHOST_FIRE) +
      crystals(-350, 160, 0.6, '#ff6ad8'),
    line('M60-320Q220-230 400-320', '#c8283a', 4) +
      charm(130, -288, 6) +
      charm(190, -277, -3) +
      charm(250, -276, 4) +
      charm(310, -286, -6),
    glints([-330, -90, 8], [100, -110, 7], [60, 20, 5], [-300, 30, 5], [-620, -120, 8], [630, -60, 7]),
  );

/**
 * The rings and the twelve marks are drawn as seen from straight above and then flattened
 * together, so they lie on the slab in the right perspective. The factor 0.21 is the slab's own
 * proportion, 36 to 170. The marks reach from 110 to 140 and so stay between the rings at 104 and
 * 146.
 */
export const altar = (): Picture =>
  drawing(
    [400, 130],
    piece('M-170 0V24Q0 84 170 24V0Z', ROCK, folds('M-110 20V50M-40 30V60M40 30V60M110 20V50', ROCK, 3)),
    piece(
      oval(0, 0, 170, 36),
      '#6a4ab0',
      moved(
        'scale(1 0.21)',
        line(oval(0, 0, 146) + oval(0, 0, 104), GHOST_FIRE, 6),
        around(12, line('M0-140V-110', GHOST_FIRE, 9)),
      ),
    ),
    bothSides(gilded('M160-6H196L188 14H168Z'), flame(178, -20, 0.85, 0, GHOST_FIRE)),
  );

/**
 * art.ts turns this by 180 degrees and adds the glow, so its final direction depends on both
 * places.
 */
export const flyingSword = (): Picture => drawing([50, 150], at([0, 48], charmedBlade(BLADE)));

/**
 * The swords and horns come before the face, which covers their inner ends. Paired parts are given
 * for one side and mirrored; the mouth crosses the middle and is drawn whole, with just its fangs
 * mirrored.
 */
export const demonMask = (): Picture =>
  drawing(
    [110, 110],
    bothSides(at([-30, 34, 0.8, 42], charmedBlade(BLADE))),
    bothSides(piece('M12-18Q26-26 22-46Q44-26 28-6Z', '#fff2d8')),
    piece('M-32 0C-32-36 32-36 32 0C32 24 16 38 0 38C-16 38-32 24-32 0Z', '#a24bff'),
    bothSides(chip('M5 2L25-8Q24 10 5 2Z', '#ffe53a')),
    shape('M-18 16Q0 22 18 16Q0 42-18 16Z', '#3a0a30') + bothSides(chip('M7 19L16 17L13 8Z', '#fff')),
  );

/**
 * The coins come first so that the neck of the bag hides their lower parts; odd ones sit 14
 * higher, which makes the row uneven. The gilt hem repeats the curve of the neck's top edge, so
 * change the two paths together. The purple diamond is 12 smaller at its corners than the gilt one
 * beneath, and that difference is the golden border.
 */
export const luckyBag = (): Picture =>
  drawing(
    [260, 280],
    times(5, i => gilded(oval(-44 + i * 22, -104 - (i % 2) * 14, 17))),
    piece(
      'M-36-56L-70-104Q-40-88-24-104Q0-86 24-104Q40-88 70-104L36-56Z',
      '#c8288a',
      line('M-70-104Q-40-88-24-104Q0-86 24-104Q40-88 70-104', GILT, 8),
    ),
    piece(
      'M-36-60H36C124-10 146 126 0 126C-146 126-124-10-36-60Z',
      '#d8309a',
      folds('M-24-50Q-50-20-56 0M24-50Q50-20 56 0', '#d8309a', 4),
      line('M-120 92q20-22 40 0t40 0t40 0t40 0t40 0t40 0', GILT, 6),
    ),
    gilded('M0-18L54 36L0 90L-54 36Z') +
      piece('M0-6L42 36L0 78L-42 36Z', '#6a2ab8') +
      written('福', 0, 36, 46, '#ffe680'),
    rod('M-42-58Q0-44 42-58', GILT, 9) +
      bothSides(rod('M4-52Q60-50 74-16', GILT, 4), at([74, -14], tassel(0, GHOST_FIRE))) +
      gem(0, -51, 11, GHOST_FIRE),
  );

/**
 * The swords and side handles are drawn before the golden body, which covers their inner ends; the
 * sign and the crown go on top of it.
 */
export const throne = (): Picture =>
  drawing(
    [300, 260],
    bothSides(at([-70, 90, 1.7, 40], charmedBlade(BLADE))),
    bothSides(rod('M56-40C120-50 104 30 40 40', GILT, 10)),
    gilded('M-14 50H14L22 92H-22Z') + piece('M-60 90H60L70 122H-70Z', ROCK, line('M-70 94H70', GILT, 6)),
    gilded('M-66-56H66C66 30 36 62 0 62C-36 62-66 30-66-56Z'),
    written('王', 0, -2, 60, '#a85a08'),
    crown(0, -60, 1.9),
    glints([-100, -70, 12], [104, -84, 10], [44, -30, 9]),
  );

/** One storey of the pagoda; the one that is being fought for is lit. */
export function storey(isLit: boolean): Picture {
  // The order is wall, roof, doorway, and it must be the same in both lists.
  const [wall, roof, light] = isLit ? [RED, GILT, '#fff3a0'] : ['#5a4a88', '#3a6a98', '#24184c'];
  // An unlit storey passes false in place of the halo. The roof comes after the wall and reaches
  // down to -12, over the wall's top at -22, so no gap shows between them.
  return drawing(
    [230, 140],
    isLit && shape(oval(0, 10, 114, 60), { radial: ['#ffd21faa', '#ffd21f00'] }),
    piece('M-68-22H68V64H-68Z', wall, bothSides(line('M56-22V64', '#00000033', 9))),
    shape('M-20 50V14Q0-12 20 14V50Z', light, '#24083c'),
    piece(
      'M-58-64H58Q72-30 110-36Q104-12 76-12H-76Q-104-12-110-36Q-72-30-58-64Z',
      roof,
      folds('M-40-64L-52-12M-14-64L-18-12M14-64L18-12M40-64L52-12', roof),
    ),
    bothSides(line('M100-22V-6', GILT, 2), ball(100, 2, 8, isLit ? RED : '#5a4a88')),
  );
}

/**
 * The cork comes before the flask, whose neck covers its lower end from -36 to -34.
 */
const potion = (): Ink =>
  chip('M-9-46H9V-34H-9Z', '#a8642c') +
  piece(
    'M-10-36H10V-22C44-8 36 38 0 38C-36 38-44-8-10-22Z',
    '#d8f4ff',
    shape('M-40 0Q0-10 40 0V40H-40Z', ['#ffb02a', '#f0401a']),
    flame(0, 20, 0.5),
  );

/** By how many there are: where each stands. */
const HEAPS: Place[][] = [
  [[0, 0, 1.3]],
  [
    [-40, 10, 0.95, -16],
    [40, 10, 0.95, 16],
    [0, 4, 1.2],
  ],
  [
    [-28, -22, 0.85, -10],
    [28, -22, 0.85, 10],
    [-54, 18, 0.85, -22],
    [54, 18, 0.85, 22],
    [0, 14, 1.15],
  ],
];

/**
 * Gives one picture for each heap, in the order of HEAPS: one thing, then three, then five. Within
 * a heap the last place is the largest and lies in front. The order matters, because art.ts turns
 * it into the numbers 0 to 2 of the picture names.
 */
const heapsOf = (thing: Ink): Picture[] =>
  HEAPS.map(heap => drawing([190, 150], ...heap.map(place => at(place, thing))));

/**
 * The same bottle is repeated, so potions0 shows one and potions2 shows five.
 */
export const potionHeaps = (): Picture[] => heapsOf(potion());

/**
 * The sword is shrunk to 0.66 and lowered by 32 before its place in the heap applies, so the
 * single one ends at 0.66 x 1.3, about 0.86.
 */
export const swordHeaps = (): Picture[] => heapsOf(at([0, 32, 0.66], charmedBlade('#ffd86a')));
