/** The townsfolk and the hero of the outlaws' tale. */

import { at, bothSides, gem, line, oval, shape, spots, times } from '../pen';
import { bun, face, hairpin, headband, locks, SKINS, tresses } from './faces';
import {
  ball,
  blossom,
  chip,
  type Figure,
  folds,
  GILT,
  JADE,
  piece,
  RED,
  rod,
  SNOW,
  STEEL,
  WOOD,
  written,
  shrunk,
} from './strokes';
import {
  armour,
  bareChest,
  cape,
  carpet,
  crag,
  foldingFan,
  gown,
  leafPoint,
  lotus,
  person,
  raft,
  robe,
  spear,
  streamer,
  surf,
  tassel,
  tunic,
} from './wardrobe';

/**
 * Six rings in two rows of three: the remainder of i picks the column, -30, 0 or 30, and the
 * quotient the row, 24 or 70, so i 4 lands at 0 70. The pattern is built once and shared by dandy
 * and richRake, so a change shows on both robes.
 */
const coins = times(6, i => line(oval(-30 + (i % 3) * 30, 24 + Math.floor(i / 3) * 46, 7), GILT, 2.4));

/** The marshal's spoilt son, with his songbird. */
export const dandy = (): Figure =>
  person({
    outfit: robe('#58c84a', '#ff8ac0', RED, coins),
    girth: 1.35,
    head: [
      bothSides(rod('M30-40H62', '#2a6a3a', 3), piece(oval(74, -40, 17, 10), '#2a8a4a')),
      face({ jaw: 'plump', fringe: 'combed', eyes: 'sly', mouth: 'buck', marks: spots('#5a3020', [30, 28, 2.6]) }),
      piece('M-46-26C-48-52-34-54-28-56C-30-88 30-88 28-56C34-54 48-52 46-26Q0-42-46-26Z', '#2a8a4a') +
        gem(0, -44, 7, JADE),
      blossom(-40, -46, 20, '#ff5a9a'),
    ],
    holds: foldingFan('#ffe9a8', blossom(4, -42, 12, RED)),
    carries: at(
      [-8, 46],
      line('M8-46L0-30', GILT, 3),
      ball(0, 6, 11, '#ffe040'),
      ball(6, -5, 7, '#ffe040'),
      spots('#222', [8, -6, 1.6]),
      line('M-22 20C-26-42 26-42 22 20M-9 20C-12-42 12-42 9 20', '#c8801a', 2.2),
      rod('M-23 21H23', GILT, 5),
    ),
    back: [bothSides(rod('M30-70C70-60 60-20 104-14', '#ff8ac0', 5))],
    standsOn: carpet('#c8283c'),
  });

/**
 * The lantern is its own group at x 40, which must match the tip of the stick at 40 -76, where the
 * red cord starts. The tassel comes before the paper oval, whose lower edge at -15 hides its top.
 */
export const faithfulWife = (): Figure =>
  person({
    outfit: gown('#6ab8f5', SNOW, '#2f6ad0', blossom(-44, 88, 9, SNOW), blossom(36, 84, 8, SNOW)),
    head: [
      bun(-14, -58, 24),
      bun(18, -54, 17),
      tresses(),
      face({ fringe: 'parted', eyes: 'lashes', iris: '#3a78c8', mouth: 'lips' }),
      hairpin('#9fe6ff'),
      blossom(-38, -38, 13, SNOW),
    ],
    holds:
      rod('M0 30V-40', WOOD, 3.4) +
      rod('M0-40Q4-78 40-76', WOOD, 3.4) +
      line('M40-76V-60', RED, 2) +
      at(
        [40, 0],
        tassel(-14),
        piece(oval(0, -38, 21, 23), '#ffb040', spots('#fff8c0', [0, -38, 11]), folds(oval(0, -38, 10, 23), RED)),
        rod('M-9-61H9', RED, 4),
      ),
    back: [streamer('#c8f0ff')],
    standsOn: surf('#5ad0e8'),
  });

/**
 * Passing undefined to locks leaves the hair at its default colour while still giving the strands
 * as third argument. The fan's handle runs 3 units up behind the leaf, whose lower edge is at -21,
 * so it must come first; the gilt rim comes last and lies over the painted twig.
 */
export const goldenLotus = (): Figure =>
  person({
    outfit: gown('#ff5a8a', '#d81e4a', GILT, blossom(-40, 90, 10, GILT), blossom(34, 80, 9, GILT)),
    head: [
      locks('M-30-40C-70-70-30-104 6-86C40-100 62-66 30-40Z', undefined, 'M-30-60Q-10-86 6-70Q24-86 34-62'),
      face({ fringe: 'swept', eyes: 'proud', iris: '#b02860', mouth: 'lips', marks: spots('#5a3020', [27, 24, 1.8]) }),
      hairpin(RED),
      blossom(-34, -50, 23, '#ff4a7a'),
      blossom(-52, -28, 11, GILT),
      bothSides(ball(49, 24, 4.5, JADE)),
    ],
    holds:
      rod('M0 14V-24', WOOD, 4) +
      piece(
        oval(8, -50, 29),
        '#fff0f4',
        line('M-10-30Q6-46 22-66', WOOD, 2.4),
        blossom(4, -46, 10, '#ff5a8a'),
        blossom(20, -62, 7, '#ff5a8a'),
      ) +
      line(oval(8, -50, 28), GILT, 3),
    carries: piece('M0 0C-26 4-34 26-28 46L-14 36L-2 48C6 30 8 14 0 0Z', '#b8f5d8'),
    back: [streamer('#ffc8dc')],
    standsOn: lotus('#ffd84a'),
  });

/**
 * The picture on the fan is handed to foldingFan as ink: a written character here, a blossom for
 * dandy. The ribbons stand ahead of the cape in back, so the cape overlaps them.
 */
export const richRake = (): Figure =>
  person({
    outfit: robe('#9a4ae0', GILT, JADE, coins),
    head: [
      tresses(),
      face({ fringe: 'swept', eyes: 'sly', iris: '#7a3ac0', mouth: 'smirk' }),
      piece(
        'M-42-28L-34-74L30-86L44-28Q0-44-42-28Z',
        '#6a2ab0',
        line('M-44-31Q0-47 46-31', GILT, 7),
        folds('M-34-72L34-62', '#6a2ab0'),
      ) + chip('M-7-60H9V-46H-7Z', JADE),
      blossom(42, -42, 14, RED),
    ],
    holds: foldingFan(SNOW, written('庆', 5, -42, 26, RED)),
    carries: at([0, -16], piece(oval(0, -8, 12, 11), GILT), piece('M-26-12Q0 2 26-12Q22 12 0 12Q-22 12-26-12Z', GILT)),
    back: [rod('M-30-90C-70-90-76-50-122-56M-30-80C-64-70-70-30-112-24', '#c89af5', 6), cape('#5a2098')],
    standsOn: carpet('#1f9a8a'),
  });

/**
 * The ropes spread from y 4 down to the basket's rim at 62. The buns come before the basket, which
 * hides their lower parts: those at 58 with radius 13 reach down to 71, so 9 units sink below the
 * rim. The third bun is painted after the other two and so lies on top of the heap.
 */
const steamer = (x: number) =>
  at(
    [x, 0],
    line('M0 4L-24 62M0 4L24 62', '#e8d0a0', 2.4),
    ball(-13, 58, 13, '#fff0d0'),
    ball(13, 58, 13, '#fff0d0'),
    ball(0, 48, 13, '#fff0d0'),
    spots(RED, [0, 45, 2.4]),
    piece('M-29 62H29V102Q0 110-29 102Z', '#e0a850', folds('M-29 76Q0 82 29 76M-29 90Q0 96 29 90', WOOD, 3)),
  );

/** Short and round, under a pole with two steamers of buns. */
export function bunSeller(): Figure {
  // The pole is a shallow curve that passes close to y 4 at x 108 on either side, which is where
  // the steamers' ropes begin. Bend the pole or shift the steamers and that join must be worked
  // out again.
  const figure = person({
    outfit: tunic(
      '#b8763a',
      '#5a6a8a',
      '#e8dcc0',
      shape('M-24 46H24L28 76H-28Z', SNOW),
      chip('M14 14H28V28H14Z', '#e0a850'),
    ),
    girth: 1.3,
    skin: SKINS.warm,
    head: [
      face({ skin: SKINS.warm, jaw: 'plump', eyes: 'smiling', mouth: 'laugh', beard: 'whiskers' }),
      ball(3, 14, 7, '#ff9a80'),
      piece('M-50-16C-58-50-30-56-16-56C-24-80 24-80 16-56C30-56 58-50 50-16Q0-34-50-16Z', '#5a7ab0') +
        rod('M-16-55H16', '#e8dcc0', 4),
    ],
    holds: piece(
      oval(6, -22, 21),
      '#f0b858',
      spots('#fff6d8', [0, -28, 1.8], [12, -26, 1.8], [6, -16, 1.8], [-4, -18, 1.8], [16, -17, 1.8]),
    ),
    back: [rod('M-122 6Q0-14 122 6', '#d8b860', 7), steamer(-108), steamer(108)],
    standsOn: raft(),
  });
  // Sets the head 10 lower, as y grows downwards, so it sinks towards the shoulders; the red nose
  // goes from 14 to 24. The spread copies the other layers unchanged, and head has to come after
  // it to take effect.
  return { ...figure, head: at([0, 10], figure.head) };
}

/**
 * The necklace follows half a sine wave: nine beads 7 apart from x -28 to 28, starting at y 2,
 * dipping to 28 in the middle (i 4, where the sine is 1) and back at 2 for i 8. The divisor 8 is
 * the last index, so another number of beads needs a new divisor, start and step to stay even.
 */
export const tigerSlayer = (): Figure =>
  shrunk(
    person({
      isLunging: true,
      outfit: bareChest(
        SKINS.tanned,
        '#ff9d1c',
        RED,
        times(9, i => ball(-28 + i * 7, 2 + 26 * Math.sin((i * Math.PI) / 8), 4.6, '#8a3a20')),
      ),
      girth: 1.15,
      skin: SKINS.tanned,
      head: [
        tresses(),
        face({ skin: SKINS.tanned, jaw: 'square', fringe: 'wild', eyes: 'fierce', mouth: 'grin' }),
        at([0, -6], headband(GILT), chip('M-10-48A11 11 0 1 0 10-48A10 8 0 0 1-10-48Z', SNOW)),
      ],
      holds:
        rod('M0 20V-12', RED, 7) +
        piece('M-8-16L-8-92Q-4-124 30-136Q34-80 14-16Z', STEEL, line('M28-130Q30-80 11-16', '#fff', 6)) +
        rod('M-14-14H20', GILT, 6),
      carries: at(
        [-4, 30],
        piece(oval(0, 14, 21), '#e8802a'),
        piece(oval(0, -12, 13), '#e8802a'),
        rod('M-10-3H10', RED, 3),
        written('酒', 0, 15, 22, '#5a1a08'),
      ),
      back: [cape('#3a3a6a')],
      standsOn: crag('#8a8aa8', '#7ac85a'),
    }),
    0.93,
  );

/**
 * Flushed cheeks, wrinkles and mole are handed to face as marks, and the mole stays outside the
 * mirror so that it appears once. The spout is painted before the pot, which hides its root, and
 * the steam starts just above the spout's tip at 38 -16; all of them share one group, so the pot
 * moves as a whole.
 */
export const teaCrone = (): Figure =>
  shrunk(
    person({
      outfit: robe(
        '#2a9a9a',
        '#f0d890',
        '#8a3ab0',
        spots('#ffffff44', [-26, 70, 6], [24, 66, 6], [22, 20, 5], [-6, 80, 5]),
      ),
      girth: 1.2,
      head: [
        rod('M-36-78L34-52', WOOD, 3),
        bun(0, -60, 21, '#c8c8d8'),
        face({
          jaw: 'plump',
          hair: '#c8c8d8',
          fringe: 'parted',
          eyes: 'sly',
          mouth: 'grin',
          marks:
            bothSides(spots('#ff4a5a88', [35, 22, 9]), folds('M18 18Q26 26 22 36', SKINS.fair)) +
            spots('#4a2820', [-20, 34, 3.4]),
        }),
        at([0, -4], headband('#6a2a80')),
        gem(0, -34, 6, JADE),
        blossom(44, -34, 14, RED),
        bothSides(line(oval(52, 26, 7), GILT, 3)),
      ],
      holds: at(
        [22, 6],
        rod('M18 6Q36 6 38-16', '#b8502a', 7),
        line('M-16-8C-26-40 20-40 14-12', GILT, 4),
        piece(oval(0, 4, 25, 20), '#b8502a', written('茶', 0, 5, 22, '#ffe9a8')),
        ball(0, -17, 5, GILT),
        line('M40-26q-8-10 0-18t0-18', '#ffffffbb', 4),
      ),
      carries: piece('M0 0C-30-4-40 22-34 42L-20 32L-8 44C2 30 8 14 0 0Z', '#ff6a8a'),
      back: [
        rod('M-92 100L-104-116', WOOD, 4),
        piece('M-104-108H-142L-138-34L-120-46L-100-34Z', '#f5e6b8', written('茶', -121, -78, 30, '#2a6a4a')),
      ],
      standsOn: raft(),
    }),
    0.98,
  );

/** The exiled drill master, with his felt hat and the gourd that he carries through the snow. */
export const spearMaster = (): Figure =>
  person({
    isLunging: true,
    outfit: armour('#3a6ad0', SNOW),
    skin: SKINS.warm,
    head: [
      face({ skin: SKINS.warm, jaw: 'square', fringe: 'combed', eyes: 'fierce', mouth: 'stern', beard: 'pointed' }),
      piece('M-36-34C-36-80 36-80 36-34Z', '#f0dcb0', line('M-38-42H38', RED, 7)),
      piece('M-80-20Q0-58 80-20Q0-32-80-20Z', '#f0dcb0'),
      tassel(-84),
    ],
    holds: at([0, 14], spear('#5a2a30', leafPoint(STEEL))),
    carries: ball(0, 38, 17, '#ffa03a') + ball(0, 16, 11, '#ffa03a') + line('M-9 24H9', RED, 4),
    back: [cape(RED)],
  });
