/** The gods and princes who are fought as bosses, and two small ones who bring luck. */

import { at, bothSides, gem, glints, type Ink, line, oval, scales, shape, spots, times } from '../pen';
import { bun, diadem, type Face, face, helmet, locks, pheasantPlumes, SKINS } from './faces';
import {
  around,
  ball,
  chip,
  type Figure,
  flame,
  fluffy,
  folds,
  gilded,
  GILT,
  JADE,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
  STEEL,
  WOOD,
} from './strokes';
import {
  armour,
  bareChest,
  cape,
  cloud,
  crag,
  halo,
  leafPoint,
  pennants,
  person,
  robe,
  shaft,
  spear,
  streamer,
  surf,
  tassel,
  throne,
  tunic,
  wings,
} from './wardrobe';

/**
 * The point is at (0, 14) and the notch at (0, -11), so the shape sits about its own origin and
 * can be shrunk or turned where it is placed. The -90 turn on the cupid's arrow swings the point
 * round to the right, so that it leads the shaft.
 */
const HEART = 'M0 14C-30-6-16-26 0-11C16-26 30-6 0 14Z';

/**
 * The round top goes down first and the boat is laid over it. The boat's rim dips to about y -5 in
 * the middle, so of a dome reaching from -19 to 3 only the part above the rim shows.
 */
export const ingot = (x: number, y: number, scale: number): Ink =>
  at([x, y, scale], gilded(oval(0, -8, 13, 11)), gilded('M-28-12Q0 2 28-12L17 12Q0 17-17 12Z'));

/** The flat crown of an emperor, with its strings of beads. */
const beadedCrown = (): Ink =>
  piece('M-42-26L-34-66H34L42-26Q0-40-42-26Z', GILT, line('M-44-32Q0-46 44-32', RED, 6)) +
  gem(0, -52, 7, JADE) +
  piece('M-66-66L-56-82H56L66-66Z', '#3a3050', line('M-66-67H66', GILT, 5)) +
  bothSides(times(2, i => times(4, bead => ball(50 + i * 12, -60 + bead * 10, 3.6, bead % 2 ? RED : JADE))));

/**
 * The crown comes after the face in the list and so lies over the combed fringe. Its beads hang at
 * x 50 and 62 on each side, from y -60 to -30, with jade and red taking turns. The rays behind
 * begin 88 from their centre, just beyond the 84 that is given to the halo.
 */
export const jadeEmperor = (): Figure =>
  person({
    outfit: robe('#ffcf3a', RED, JADE, at([0, 70], chip(fluffy(8, 15), RED), ball(0, 0, 6, GILT))),
    girth: 1.3,
    head: [face({ jaw: 'square', eyes: 'proud', beard: 'long', mouth: 'stern', fringe: 'combed' }), beadedCrown()],
    holds: piece('M-9 8L-12-66Q0-82 12-66L9 8Z', JADE, folds('M-4-56h8M-4-44h8M-4-32h8', JADE)),
    carries: gilded('M-18-4V-26H18V-4Z') + ball(0, -34, 11, JADE),
    throne: throne('#c8202c'),
    back: [at([0, -20], around(16, chip('M-7-88L0-122L7-88Z', '#ffe680'))), halo('#ffd23c', 84)],
    standsOn: at([0, -22, 1.16], cloud('#fff0c0')),
  });

/**
 * Plumes, face and helmet are listed from back to front. The pole ends at y -20 and the blade
 * begins at -22; the gilded guard, which covers -26 to -14, is drawn after both and hides the gap.
 */
export const armedEmperor = (): Figure =>
  person({
    outfit: armour(GILT, RED, SNOW),
    girth: 1.3,
    head: [
      pheasantPlumes(RED),
      face({ jaw: 'square', skin: SKINS.warm, eyes: 'fierce', beard: 'long', mouth: 'stern' }),
      helmet(GILT, RED, JADE),
    ],
    holds:
      rod('M0 30V-20', RED, 8) +
      piece('M-10-22V-112Q4-128 30-142Q40-80 16-22Z', STEEL, line('M-9-24V-112', GILT, 9), spots(RED, [8, -50, 4])) +
      gilded('M-22-26H26L20-14H-16Z') +
      tassel(32),
    back: [cape('#b01830'), pennants('#ffcf3a')],
    standsOn: cloud('#d8c8ff'),
  });

/**
 * The blue of the skin is written three times, for the chest, the person and the face, and has to
 * be changed in all three. In the trident the outer points sit at x -22 and 22, at the tips of the
 * curved fork, and the middle one 12 lower above the shaft. The gem goes on last, over the joint
 * at y -92.
 */
export const seaGod = (): Figure =>
  person({
    outfit: bareChest('#8fd8e8', '#1f6fd0', GILT, rod('M-26-4Q0 20 26-4', GILT, 5), gem(0, 10, 7, JADE)),
    skin: '#8fd8e8',
    girth: 1.35,
    head: [
      locks(fluffy(11, 66, 60), SNOW),
      face({
        skin: '#8fd8e8',
        jaw: 'square',
        hair: SNOW,
        eyes: 'fierce',
        iris: '#ffc800',
        beard: 'full',
        mouth: 'stern',
      }),
      diadem(5, gilded('M-9 0L0-38L9 0Z') + ball(0, -38, 4.5, '#35c8ff'), 80),
    ],
    holds:
      shaft(GILT, -100, 84) +
      rod('M-22-130Q-26-92 0-92Q26-92 22-130', GILT, 6) +
      times(3, i => at([(i - 1) * 22, i === 1 ? -112 : -124, 0.7], leafPoint(STEEL))) +
      gem(0, -92, 7, '#35c8ff'),
    carries: ball(0, -22, 20, '#6ae8ff') + glints([6, -28, 11]),
    back: [cape('#17a8a0'), halo('#4ad8ff', 86)],
    rides: at([0, -14, 1.14], surf()),
  });

/**
 * Mane and horns come before the face, which hides their roots, while the snout with its nostrils
 * and whiskers comes after and covers the middle of it. The claw round the pearl starts 16 below
 * its own origin at -96, so at -80, just where the shaft is told to end.
 */
export const dragonKing = (): Figure =>
  person({
    outfit: robe('#1f6fd0', GILT, RED, at([0, 66], scales(-56, 56, 50, 12, '#b8fff0aa'))),
    skin: '#5ad0c0',
    girth: 1.3,
    head: [
      at([0, 4], locks(spiky(13, 74, 54), '#ff5a3c')),
      bothSides(rod('M26-38C32-62 44-76 58-88M38-64L28-88M47-76L70-72', '#fff2d8', 8)),
      face({
        skin: '#5ad0c0',
        jaw: 'square',
        hair: SNOW,
        eyes: 'fierce',
        iris: '#ffc800',
        beard: 'pointed',
        mouth: 'fangs',
      }),
      at(
        [3, 16],
        piece(oval(0, 0, 19, 9), '#8ae8d8'),
        bothSides(spots('#14484a', [8, 0, 2.8]), rod('M18 2C56-6 48 44 80 36', GILT, 2.4)),
      ),
      gilded('M-20-40L-24-66L-10-56L0-76L10-56L24-66L20-40Z') + ball(0, -50, 6, SNOW),
    ],
    holds:
      shaft(GILT, -80) +
      at([0, -96], rod('M0 16Q-24 6-18-16M0 16Q24 6 18-16', '#ff6a7a', 6), ball(0, -6, 15, SNOW), glints([6, -12, 10])),
    throne: throne('#ff6a7a'),
    standsOn: surf('#2ad0d8'),
  });

/**
 * An extra pair of arms goes into the back, so that spear and hoop stay with the usual two hands.
 */
export function lotusPrince(): Figure {
  // The flames are set 17 from the hub and the gilded ring of radius 15 is drawn over their roots.
  // Only x varies: both wheels stand at y 116, under the feet.
  const fireWheel = (x: number) =>
    at([x, 116], around(7, flame(0, -17, 0.42, 40)), rod(oval(0, 0, 15), GILT, 5), ball(0, 0, 4, RED));
  // The arm leaves the shoulder at (26, 8) and sags through a control point 30 below the hand's
  // height. With y -34 it ends at (98, -34). The fist is drawn after the thing and so closes over
  // its lower end.
  const spareArm = (y: number, thing: Ink) =>
    rod(`M26 8Q70 ${y + 30} 98 ${y}`, SKINS.fair, 13) + at([100, y - 2], thing, ball(0, 0, 9, SKINS.fair));
  // Only the right spare arm is built; bothSides supplies its twin, flame included. On the spear
  // the flame comes before the leaf point, which therefore stands out against it.
  return person({
    outfit: tunic(
      RED,
      '#3cc060',
      GILT,
      at([0, 40], around(7, chip('M0 0C-12 10-8 26 0 36C8 26 12 10 0 0Z', '#ff9ac0'), 150)),
    ),
    head: [
      bothSides(flame(44, -66, 0.9, 24), bun(38, -48, 19), rod('M24-36L54-34', RED, 5)),
      face({
        fringe: 'wild',
        eyes: 'fierce',
        iris: '#ff5a1c',
        mouth: 'grin',
        marks: shape('M0-22l5 8l-5 8l-5-8Z', RED),
      }),
    ],
    holds: spear(GILT, flame(0, -18, 1) + at([0, 0, 0.7], leafPoint(STEEL))),
    carries: rod(oval(0, -22, 24), GILT, 7),
    back: [halo('#ff6a3c', 88), streamer(RED), bothSides(spareArm(-34, flame(0, -22, 0.7)))],
    rides: fireWheel(-30) + fireWheel(32),
  });
}

/**
 * The mood is spread last, so it can also override the plump jaw, white hair and full beard. A
 * mood that is passed in replaces the default as a whole: with only { eyes: 'fierce' } the face is
 * given no mouth, because the laugh belonged to the default.
 */
export const landGod = (mood: Face = { eyes: 'smiling', mouth: 'laugh' }): Figure =>
  person({
    outfit: robe('#d8862c', '#7a3c14', JADE, spots('#ffe680aa', [-26, 66, 8], [26, 66, 8], [-20, 22, 6], [22, 22, 6])),
    girth: 1.2,
    head: [
      face({ jaw: 'plump', hair: SNOW, beard: 'full', ...mood }),
      bothSides(piece(oval(62, -34, 18, 10), '#7a3c14')),
      piece('M-46-22L-38-70Q0-82 38-70L46-22Q0-36-46-22Z', '#a8481c', line('M-48-27Q0-41 48-27', GILT, 8)) +
        gem(0, -50, 8, JADE),
    ],
    holds:
      rod('M0 76V-70C0-104 34-100 28-78Q22-68 14-78', WOOD, 8) +
      ball(22, -54, 8, '#ffb03a') +
      ball(22, -38, 12, '#ffb03a'),
    carries: ingot(0, -18, 1.1),
    back: [halo('#ffd23c')],
    standsOn: crag('#a8743c', '#6ad060') + ingot(-66, 94, 0.7) + ingot(68, 96, 0.6),
  });

/**
 * String and bow share their ends at (-12, -58) and (-12, 58), so one can't be moved without the
 * other. The arrow follows them and crosses over both. The hair colour is given to the locks and
 * again to the face, and the two must agree for the curls to match.
 */
export const cupid = (): Figure =>
  person({
    outfit: tunic(SNOW, SKINS.fair, '#ff7ab8', at([0, 22, 0.7], chip(HEART, RED))),
    head: [
      at([0, -12], locks(fluffy(12, 58, 50), '#ffc84a')),
      face({ jaw: 'plump', hair: '#ffc84a', fringe: 'bangs', iris: '#3a8af0', mouth: 'laugh' }),
      rod(oval(0, -76, 32, 8), '#fff08a', 4),
    ],
    holds:
      line('M-12-58V58', '#fff', 2) +
      rod('M-12-58C24-48 16-14 2 0C16 14 24 48-12 58', GILT, 6) +
      rod('M-22 0H44', WOOD, 3) +
      at([48, 0, 0.7, -90], chip(HEART, RED)),
    back: [wings(SNOW), at([-96, -92, 1, -18], piece(HEART, '#ff7ab8')), at([92, -104, 0.7, 16], piece(HEART, RED))],
    standsOn: cloud('#ffd8ec'),
  });
