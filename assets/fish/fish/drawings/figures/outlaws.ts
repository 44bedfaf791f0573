/** More heroes of the marsh: the tattooed monk, the archer, the swordswoman and the black whirlwind. */

import { at, bothSides, line, oval, spots, times } from '../pen';
import { bun, face, headband, helmet, locks, plume, SKINS, tresses } from './faces';
import {
  around,
  ball,
  blossom,
  chip,
  type Figure,
  flame,
  folds,
  gilded,
  GILT,
  JADE,
  piece,
  RED,
  rod,
  STEEL,
  WOOD,
  shrunk,
} from './strokes';
import { armour, bareChest, cape, crag, lotus, person, shaft, sword, tassel } from './wardrobe';

/**
 * For every bead but the gilt one in the middle.
 */
const BEAD = '#8a3a1c';

/** The string of great beads that he wears. */
const rosary = times(11, i => {
  // Runs from 0.05 to 0.95 of a half turn, which leaves the string open at the neck. Dividing by
  // 10, one less than the number of beads, makes the ends match: the first bead lies at about
  // -39.5 4.9 and the last at 39.5 4.9. Change both numbers together.
  const angle = Math.PI * (0.05 + (0.9 * i) / 10);
  // The minus before the cosine makes the beads run from left to right, and adding the sine makes
  // them sag, since y points down. Bead 5 is at a right angle, so it hangs lowest, at 0 42, and is
  // the larger gilt one.
  return ball(-40 * Math.cos(angle), -2 + 44 * Math.sin(angle), i === 5 ? 8.5 : 6.5, i === 5 ? GILT : BEAD);
});

/**
 * Drawn upright around the grip at the origin, with a blade at either end: the crescent opens
 * upwards to tips at y -128, and the spade widens downwards from y 66. Both follow the shaft in
 * the ink so that they cover its ends, and the tassel is tied on last, just above the crescent's
 * lowest edge.
 */
const crescentSpade =
  shaft(WOOD, -96, 70) +
  piece('M-26-92Q0-74 26-92L38-128Q22-108 0-108T-38-128Z', STEEL, folds('M-30-112Q0-92 30-112', STEEL)) +
  piece('M-16 66H16L24 98Q0 108-24 98Z', STEEL) +
  tassel(-86);

/** The monk who pulls willows up by their roots. */
export const tattooedMonk = (): Figure =>
  shrunk(
    person({
      isLunging: true,
      outfit: bareChest(
        SKINS.warm,
        '#e8a02a',
        '#7a4a2a',
        blossom(-24, 30, 9, '#ff7a9a') +
          blossom(24, 26, 8, '#ff7a9a') +
          line('M-30 36q-6 8-2 14M30 32q8 6 2 14', JADE, 2.6),
        rosary,
      ),
      girth: 1.35,
      skin: SKINS.warm,
      head: [
        face({
          skin: SKINS.warm,
          jaw: 'plump',
          eyes: 'fierce',
          mouth: 'laugh',
          beard: 'whiskers',
          marks: times(6, i => spots('#c06a3a', [-14 + (i % 3) * 12, -38 + Math.floor(i / 3) * 10, 2.4])),
        }),
        bothSides(line(oval(54, 20, 7), GILT, 3)),
      ],
      holds: crescentSpade,
      carries: '',
      back: [cape('#b8762a')],
      standsOn: crag('#8a8aa8', '#7ac85a'),
    }),
    0.875,
  );

/** The young general who never misses. */
export const archer = (): Figure =>
  person({
    outfit: armour('#f4f6ff', '#2aa8c8'),
    head: [
      tresses(),
      face({ fringe: 'swept', eyes: 'keen', iris: '#2a8ac8', mouth: 'smirk' }),
      helmet('#f4f6ff', GILT, JADE),
      plume('#2ac8d8'),
    ],
    holds:
      rod('M-6-96Q44-84 40-6Q44 56-6 74', WOOD, 7) +
      line('M-6-96V74', '#fff', 2) +
      rod('M-30-10H62', '#e8d0a0', 3) +
      chip('M60-16L78-10L60-4Z', STEEL),
    back: [
      at([-40, 10, 1, -24], piece('M-13-70H13V20H-13Z', '#a8502a', line('M-13-56H13M-13 6H13', GILT, 5))),
      ...[-8, 0, 8].map(x => at([-40 + x, 8, 1, -24], rod('M0-60V-96', WOOD, 2.6), chip('M-6-104L0-88L6-104Z', RED))),
      cape('#2a8ac8'),
    ],
  });

/** The lady of the red lasso and the two blades. */
export const swordswoman = (): Figure =>
  person({
    outfit: armour('#ff7a9a', '#8a2a5a'),
    head: [
      bun(0, -58, 19),
      tresses(),
      face({ fringe: 'parted', eyes: 'lashes', iris: '#b02860', mouth: 'lips' }),
      headband('#e8325a'),
      bothSides(blossom(34, -40, 12, '#ffd0e0')),
    ],
    holds: sword('#ffd8e4', '#ff4a7a'),
    carries: sword('#ffd8e4', '#ff4a7a'),
    back: [rod('M-20-10C-120-50-130 40-84 40T-110 100', RED, 6), rod('M24-20C90-80 130-40 112-4', RED, 6)],
    standsOn: lotus('#ff8ab0'),
  });

/**
 * The blade lies on the right side of the shaft alone, which is why the whirlwind's second axe is
 * a flipped copy of this one. The gilded collar reaches to x 8 and is painted last, hiding the
 * root of the blade, which starts at x 4. Keep that overlap when reshaping either piece, or a gap
 * will show between shaft and blade.
 */
const broadAxe =
  shaft(WOOD, -70, 34) +
  piece('M4-84C30-96 50-84 56-58C48-40 26-34 4-44Z', STEEL, line('M54-60Q44-42 24-38', '#fff', 5)) +
  gilded('M-8-82H8V-44H-8Z');

/** The black whirlwind with his two axes. */
export const blackWhirlwind = (): Figure =>
  person({
    outfit: bareChest(
      SKINS.dark,
      '#3a3a5a',
      RED,
      times(3, i => folds(`M-14 ${12 + i * 9}h28`, SKINS.dark)),
    ),
    girth: 1.3,
    skin: SKINS.dark,
    head: [
      locks('M-50-10C-90-60-50-96 0-92C50-96 90-60 50-10Z', undefined, 'M-60-40Q-40-80 0-84Q40-80 60-40'),
      face({ skin: SKINS.dark, jaw: 'square', fringe: 'wild', eyes: 'fierce', mouth: 'fangs', beard: 'whiskers' }),
      headband(RED),
    ],
    holds: broadAxe,
    carries: at([0, 0], `<g transform="scale(-1 1)">${broadAxe}</g>`),
    back: [around(5, flame(0, -92, 0.9, 0, '#8a4ae0'), 150)],
    standsOn: crag('#5a5a7a', '#e8a040'),
  });
