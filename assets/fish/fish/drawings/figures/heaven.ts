/** The host of the heavenly court, and the monkey who defied it. */

import { at, bothSides, eye, gem, glints, line, oval, shape, spots, times } from '../pen';
import {
  bun,
  cheeks,
  coronet,
  diadem,
  eyes,
  face,
  flesh,
  helmet,
  locks,
  mouth,
  pheasantPlumes,
  SKINS,
  tresses,
} from './faces';
import {
  around,
  ball,
  bolt,
  chip,
  dashed,
  type Figure,
  flame,
  fluffy,
  folds,
  gilded,
  GILT,
  inks,
  JADE,
  mirrored,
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
  gown,
  halo,
  leafPoint,
  peach,
  pennants,
  person,
  robe,
  shaft,
  spear,
  streamer,
  sword,
  tassel,
  wings,
} from './wardrobe';

/**
 * The head is built without face, in painting order: plumes, ears, fur, muzzle, features, then the
 * gold circlet. The muzzle spans x -34 to 40, so its middle is x 3, and the eyes, mouth and
 * nostrils (0 and 6) are set about that line; shift them together. The staff's gilt ends are wider
 * than the red rod, 12 against 9, and must follow it to cover its tips.
 */
export const monkeyKing = (): Figure =>
  person({
    outfit: armour(GILT, RED, '#fff0b0'),
    girth: 0.92,
    skin: '#e0962a',
    head: [
      pheasantPlumes('#ff7a2a'),
      bothSides(flesh(oval(56, 4, 14, 16), SKINS.warm, spots('#e8806088', [57, 5, 8]))),
      at([0, -3], locks(spiky(16, 57, 48), '#e0962a')),
      flesh(
        'M3-14C16-36 48-24 40 8C48 48-42 48-34 8C-42-24-10-36 3-14Z',
        SKINS.fair,
        bothSides(shape(oval(20, 2, 19, 17), '#ff5a4a66')),
      ),
      at([3, 4], eyes({ eyes: 'keen', iris: '#ffb000', brows: '#a85a08' }, 18)),
      spots('#a04020', [0, 18, 1.6], [6, 18, 1.6]),
      at([3, 27], mouth('fangs')),
      bothSides(rod('M48-22Q28-36 8-33C-2-35 2-48 11-44', GILT, 5)),
    ],
    holds: rod('M0 84V-130', RED, 9) + rod('M0 62V88M0-108V-138', GILT, 12),
    carries: peach(-2, -20, 0.8),
    back: [cape(RED), rod('M-20 70C-70 96-120 70-104 30C-96 14-80 22-86 34', '#e0962a', 8)],
    standsOn: cloud('#ffe08a'),
  });

/**
 * The white line retraces the cutting edge from 38 -96 to 38 -14, so reshape outline and line as
 * one.
 */
const axe =
  shaft(WOOD, -70, 36) +
  piece(
    'M2-64L20-70Q26-88 38-96C60-70 58-34 38-14Q26-24 20-40L2-44Z',
    STEEL,
    line('M38-96C60-70 58-34 38-14', '#fff', 9),
  ) +
  gem(6, -54, 7, RED);

/**
 * The two axes share one placement, and mirrored turns the second blade the other way; change both
 * placements alike or the pair stops matching. Horns and gem are grouped with the face, so they
 * shrink to 0.9 along with it.
 */
export const giantSpirit = (): Figure =>
  person({
    outfit: bareChest('#d8885a', '#3a8a5a', GILT, rod('M-28-4L24 40M28-4L-24 40', '#6a3a20', 5), gem(0, 20, 9, RED)),
    girth: 1.6,
    skin: '#d8885a',
    head: [
      at(
        [0, 8, 0.9],
        face({
          skin: '#d8885a',
          jaw: 'plump',
          hair: '#d8301c',
          fringe: 'wild',
          eyes: 'fierce',
          mouth: 'fangs',
          beard: 'bristly',
        }),
        bothSides(gilded('M22-36Q24-66 46-76Q38-54 42-30Z')),
        gem(0, -34, 7, JADE),
      ),
    ],
    holds: at([0, 0, 0.95, -8], axe),
    carries: mirrored(at([0, 0, 0.95, -8], axe)),
    back: [streamer('#5ad08a')],
    standsOn: crag('#8a7a70', '#b8a890'),
  });

/**
 * Lifted by 104, the radius of the hoop in thunderAndLightning, so that the copies turned about
 * the origin have their centres on that hoop.
 */
const drum = at([0, -104], piece(oval(0, 0, 17), RED), chip(oval(0, 0, 11), '#fff0d0'), bolt(0, 0, 0.2, 0, '#8a3ad0'));

/** The beaked lord of thunder beats his drums while the lady of lightning flashes her mirrors. */
export function thunderAndLightning(): Figure {
  const blue = '#6a9af0';
  // The beak replaces the mouth, hence mouth none, and has to come after the face to lie on top of
  // it. The cloud under the pair is added in the returned figure.
  const lord = person({
    outfit: bareChest(blue, '#ffc83a', RED),
    skin: blue,
    head: [
      face({ skin: blue, hair: '#f0402a', fringe: 'wild', eyes: 'fierce', iris: '#ffc800', mouth: 'none' }),
      gilded('M-13 20Q3 6 19 20Q12 38 3 46Q-6 38-13 20Z', folds('M-12 22Q3 30 18 22', GILT)),
    ],
    carries: shaft(WOOD, -50, 20) + piece('M-22-74H22V-44H-22Z', STEEL, line('M-14-74V-44M14-74V-44', GILT, 5)),
    back: [wings('#4a4aa8')],
  });
  const mirror = at([0, -20], gilded(oval(0, 0, 22)), ball(0, 0, 15, '#c8f4ff'), glints([4, -4, 14]));
  // Her body, head and arm are used below but not her back, so a back given here would never show.
  const lady = person({
    outfit: gown('#b05af0', '#ffe0f4', GILT),
    head: [
      bothSides(bun(26, -56, 17)),
      tresses(),
      face({ fringe: 'parted', eyes: 'proud', iris: '#9a3ae0', mouth: 'lips' }),
      bolt(0, -58, 0.5),
    ],
    holds: mirror,
  });
  // Each places one whole person. Every part of that person has to pass through the same one, or
  // body, head and arm come apart.
  const [left, right] = [(ink: string) => at([-52, 22, 0.76], ink), (ink: string) => at([56, 28, 0.72], ink)];
  // Merges the two figures layer by layer. The lord's arm goes into the body layer ahead of the
  // lady's body, so she overlaps him where they meet. The hoop and drums take neither placement
  // and stay centred behind the pair.
  return {
    back: at([0, -10], line(oval(0, 0, 104), GILT, 5), around(5, drum, 150)) + left(lord.back),
    body: at([0, -24, 1.18], cloud('#8a88c8')) + left(lord.body + lord.arm) + right(lady.body),
    head: left(lord.head) + right(lady.head),
    arm: right(lady.arm) + bolt(126, -20, 0.6, 20),
  };
}

/**
 * The whisk's hair starts at 0 -66, exactly where the handle ends, and the gilt ball comes last to
 * cover the joint.
 */
export const goldStarElder = (): Figure =>
  person({
    outfit: robe('#fff6dc', GILT, '#4a9ae0', bothSides(at([28, 72], chip(spiky(5, 10, 4.5), GILT)))),
    head: [
      tresses(SNOW),
      face({ hair: SNOW, fringe: 'combed', eyes: 'smiling', beard: 'long' }),
      bothSides(chip('M10-12C26-24 50-14 54 20C44 0 30-10 10-6Z', SNOW)),
      coronet('#4a9ae0', GILT),
      at([3, -20], chip(spiky(5, 10, 4.5), GILT)),
    ],
    holds:
      rod('M0 20V-66', WOOD, 5) +
      piece(
        'M0-66C20-104 66-78 54-30C52-10 58 4 64 14C30 6 30-24 30-48C28-66 14-70 0-66Z',
        SNOW,
        folds('M14-76C50-76 34-20 50 2', SNOW),
      ) +
      ball(0, -66, 6, GILT),
    carries: at(
      [-2, -8, 1, -10],
      piece('M-14-30H14V26H-14Z', '#ffd84a', folds('M-6-20V14M5-20V6', RED, 3)),
      rod('M-16-30H16M-16 26H16', RED, 5),
    ),
    back: [
      at([0, -38], shape(spiky(5, 110, 62), { radial: ['#fff', '#ffd84acc'] }, '#fff3a0', 3)),
      glints([-112, 20, 12], [116, 60, 10]),
    ],
    standsOn: cloud('#fff0c0'),
  });

/**
 * Drawn upwards from a base at y 0 to a tip at -42, so a diadem can stand copies of it on a brow.
 */
const jewelLeaf = (colour: string) => gilded('M-12 0C-20-18-8-30 0-42C8-30 20-18 12 0Z') + gem(0, -18, 5, colour);

/**
 * The lute goes in as rides and tilts by 58 as one group. Its neck starts at -30, inside the belly
 * whose top is -62, and the belly is painted later to hide the join. What he holds is a music
 * note: stems at x 8 and 30, each with its ball 6 to the left.
 */
export const luteKing = (): Figure =>
  person({
    outfit: armour(SNOW, '#2a9ad8'),
    girth: 1.3,
    head: [
      face({ jaw: 'plump', fringe: 'combed', eyes: 'smiling', beard: 'pointed' }),
      diadem(5, jewelLeaf('#35c8ff'), 76),
    ],
    rides: at(
      [-14, 54, 1, 58],
      rod('M0-30V-112', '#7a3a1a', 9),
      rod('M-13-104H13M-13-94H13', GILT, 3.4),
      piece('M0-62C16-40 38-10 34 16C28 44-28 44-34 16C-38-10-16-40 0-62Z', '#f0b050', line(oval(0, 6, 12), WOOD, 3)),
      rod('M-14 24H14', '#7a3a1a', 4),
      line('M-4-106L-7 24M0-106V24M4-106L7 24', '#fff', 1),
    ),
    holds: at([22, -52], rod('M8 10V-22L30-28V4', GILT, 3), ball(2, 11, 7, GILT), ball(24, 5, 7, GILT)),
    back: [halo('#5ad0ff'), streamer('#5ad0ff')],
    standsOn: cloud(),
  });

/**
 * Stroked twice by serpentKing, so body and markings follow one curve. It ends at 16 -66, beneath
 * the oval of the snake's head.
 */
const SNAKE = 'M-34 44C10 60 30 20 0 0C-24-20 30-34 16-66';

/**
 * The dashes must follow the green stroke, which at 12 wide would bury their 6. The snake's head
 * reaches x 43 (24 plus 19), where the tongue starts, so move them together.
 */
export const serpentKing = (): Figure =>
  person({
    outfit: armour('#e8482a', '#2a7a4a'),
    girth: 1.3,
    skin: '#f0785a',
    head: [
      face({ skin: '#f0785a', jaw: 'square', eyes: 'bright', iris: '#ffb800', mouth: 'stern', beard: 'bristly' }),
      bothSides(line('M10-8L36-16', '#342a52', 6)),
      flame(0, -66, 0.9),
      helmet(GILT, '#e8482a', JADE),
    ],
    holds:
      rod(SNAKE, '#3cd06a', 12) +
      dashed('2 9', line(SNAKE, '#fff3a0', 6)) +
      piece(oval(24, -76, 19, 13), '#3cd06a') +
      eye(26, -80, 5.5, '#ffe84a') +
      line('M43-74h9l4-4m-4 4l4 4', RED, 2),
    carries: flame(-2, -26, 1.1) + ball(-2, -24, 13, '#fff0f8'),
    back: [at([0, -46], around(9, flame(0, -80, 0.75), 220)), halo('#ff8a3a', 70), streamer('#ffb84a')],
    standsOn: cloud('#ffc8a8'),
  });

/**
 * The three flames serve as hair and repeat the face's hair colour; they come before the face so
 * that it covers their roots.
 */
export const swordKing = (): Figure =>
  person({
    isLunging: true,
    outfit: armour('#2a5ac8', '#f0a020'),
    girth: 1.3,
    skin: '#5ab8c8',
    head: [
      bothSides(flame(46, -22, 1.1, 50, '#e8302a')),
      flame(0, -54, 1.15, 0, '#e8302a'),
      face({
        skin: '#5ab8c8',
        jaw: 'square',
        hair: '#e8302a',
        fringe: 'combed',
        eyes: 'fierce',
        iris: '#ffd000',
        mouth: 'fangs',
      }),
      diadem(3, jewelLeaf(RED), 60),
    ],
    holds: at([0, 0, 1.28], sword('#a8f5e8', JADE)),
    back: [pennants('#2fc8a0')],
    standsOn: cloud('#a8e8d8'),
  });

/**
 * The five tassels hang at x -32, -15, 2, 19 and 36, centred on the canopy's peak at x 2. They
 * start at -96, just above the hem, and come before the canopy so that it covers their tops.
 * Another count needs a new start and step.
 */
export const parasolKing = (): Figure =>
  person({
    outfit: armour('#2aa85a', '#7a3ab0'),
    girth: 1.3,
    skin: '#f5c878',
    head: [
      face({ skin: '#f5c878', jaw: 'square', fringe: 'combed', eyes: 'keen', mouth: 'stern', beard: 'full' }),
      gilded(
        'M-44-24L-50-62L-26-56L-22-78L0-94L22-78L26-56L50-62L44-24Q0-42-44-24Z',
        folds('M-26-56L-22-34M26-56L22-34', GILT),
      ),
      gem(0, -58, 10, JADE),
    ],
    holds:
      shaft(GILT, -130, 60) +
      at(
        [-4, 0],
        times(5, i => line(`M${-32 + i * 17}-96v20`, GILT, 1.6) + ball(-32 + i * 17, -74, 4, i % 2 ? JADE : SNOW)),
        piece(
          'M-40-94C-38-130-10-136 2-144C14-136 42-130 44-94Q33-86 23-94Q12-86 2-94Q-8-86-19-94Q-30-86-40-94Z',
          RED,
          line('M2-144Q-20-120-19-94M2-144Q24-120 23-94M-42-104H46', GILT, 3.4),
        ),
        ball(2, -147, 6, GILT),
      ),
    carries: at(
      [-4, -22],
      line('M-14 8Q-34 4-28-14', '#ffb8c8', 3),
      piece(oval(0, 2, 17, 13), SNOW),
      ball(2, -16, 7, '#ffd0dc'),
      piece(oval(11, -6, 11, 9), SNOW),
      spots('#222', [14, -8, 2], [22, -4, 1.8]),
    ),
    back: [halo('#8af07a'), streamer('#c88af5')],
    standsOn: cloud('#e0d0ff'),
  });

/**
 * Placed for the right foot; nezha mirrors it for the left, which also makes the slanted flames
 * lean the opposite way. The rim's top is at y 101 (118 less 17), just below the leg's end at 94.
 */
const fireWheel = at(
  [34, 118],
  around(7, flame(0, -19, 0.42, -40)),
  rod(oval(0, 0, 17), GILT, 5),
  line('M-15 0H15M0-15V15', GILT, 3),
);

/**
 * The clothes are written out here as trunk and sleeve. The petals are drawn upwards, then turned
 * by 180 to hang from y 40 as a skirt, and the green belt comes after them to cover where they
 * meet.
 */
export const nezha = (): Figure =>
  person({
    outfit: {
      trunk: inks(
        bothSides(rod('M14 60L28 94', SKINS.fair, 15), rod('M26 88l1 2', GILT, 16)),
        flesh('M-25-8H25L27 50H-27Z', SKINS.fair, piece('M0-4L28 20L20 50H-20L-28 20Z', RED), gem(0, 22, 6, GILT)),
        at([0, 40], at([0, 0, 1, 180], around(5, piece('M0 0C-16-12-14-32 0-42C14-32 16-12 0 0Z', '#ff9ac0'), 130))),
        rod('M-26 44Q0 50 26 44', '#3cc060', 6),
      ),
      // The bangle is a stroke just 2 long but 14 wide, one more than the arm, so it spans the arm
      // fully.
      sleeve: skin => rod('M26 6Q46 32 66 26', skin, 13) + rod('M57 28h2', GILT, 14),
    },
    head: [
      bothSides(bun(38, -48, 19), rod('M26-38L48-30M48-32Q68-34 72-14', RED, 4.5)),
      face({ fringe: 'bangs', eyes: 'keen', mouth: 'grin' }),
      flame(3, -20, 0.22),
    ],
    holds: spear(GILT, flame(0, -18, 1.05) + leafPoint('#fff0b0')),
    carries: rod(oval(-14, -18, 24), GILT, 6),
    back: [streamer(RED)],
    standsOn: bothSides(fireWheel),
  });

/**
 * The head is centred on x 6, and so are the ears, eyes, nose and mouth; move them as one. The
 * empty options leave the look of the eyes to their defaults.
 */
const hound = at(
  [-92, 84],
  rod('M-22 14Q-42 6-36-14', SNOW, 7),
  piece(oval(0, 16, 27, 20), SNOW),
  rod('M-10 28V38M14 28V38', SNOW, 9),
  piece(oval(6, -12, 24, 21), SNOW),
  piece('M-12-28C-30-28-30-2-20 2Z', '#4a4a72') + piece('M24-28C42-28 42-2 32 2Z', '#4a4a72'),
  at([6, -14, 0.45], eyes({})),
  spots('#222', [6, -4, 3.6]),
  rod('M-8 8Q6 13 20 8', RED, 3),
);

/**
 * The third eye and its pupil, centred at 3 -18, must follow the face or be painted over. Here
 * rides only sets the hound beside him and does not replace the cloud.
 */
export const threeEyedGod = (): Figure =>
  person({
    outfit: armour(STEEL, '#3a3a9a', '#7fd6ff'),
    head: [
      tresses(),
      face({ fringe: 'combed', eyes: 'keen', iris: '#3a6ae0', mouth: 'stern' }),
      piece('M-44-30L-54-70L-24-54L0-96L24-54L54-70L44-30Q0-48-44-30Z', STEEL, folds('M0-90V-44', STEEL)),
      gem(0, -56, 7, '#3a6ae0'),
      shape('M3-32Q15-18 3-4Q-9-18 3-32Z', '#fff3a0', '#c02020', 2),
      spots('#e02020', [3, -18, 3.6]),
    ],
    holds:
      shaft('#3a3a9a') +
      piece('M-6-100L-22-112L-24-146L-10-128L0-164L10-128L24-146L22-112L6-100Z', STEEL, folds('M0-104V-156', STEEL)) +
      tassel(-98, '#35c8ff'),
    back: [cape('#2a2a6a')],
    standsOn: cloud('#c8d8ff'),
    rides: hound,
  });

/** The old man of long life, with his staff and his peach. */
export const staffImmortal = (): Figure =>
  person({
    outfit: robe('#ff8a2a', '#8a2a1a', JADE, bothSides(line(oval(28, 70, 9) + 'M22 70h12M28 64v12', '#fff0b0', 2.2))),
    girth: 1.25,
    skin: SKINS.warm,
    head: [
      bothSides(at([48, -6], locks(fluffy(6, 13), SNOW))),
      face({
        skin: SKINS.warm,
        jaw: 'domed',
        hair: SNOW,
        eyes: 'smiling',
        mouth: 'laugh',
        beard: 'full',
        marks: folds('M-20-40Q-3-46 14-40M-24-30Q-3-36 18-30', SKINS.warm) + shape(oval(-18, -62, 14, 7), '#ffffff88'),
      }),
      at([3, 0], bothSides(chip('M8-12C20-24 42-18 44 4C34-6 24-8 8-5Z', SNOW)), cheeks(32, 16)),
    ],
    holds:
      rod('M0 80C6 30-6-30 2-100C4-134 44-134 40-108C38-96 22-98 24-108', '#8a4a20', 8) +
      line('M38-102V-84', RED, 2.4) +
      ball(38, -76, 9, '#ffb82a') +
      ball(38, -56, 14, '#ffb82a') +
      rod('M32-68H44', RED, 2),
    carries: peach(-6, -24, 1.25),
    back: [
      at(
        [-96, -58],
        rod('M10 8Q30 0 22-26', SNOW, 6),
        piece(
          'M14 10C0 30-34 24-46 8L-20 4L-36-34C-10-30 6-12 14 10Z',
          SNOW,
          line('M-48 8L-38 16M-38-34L-24-30', '#342a52', 12),
        ),
        ball(24, -30, 7, SNOW),
        spots(RED, [23, -36, 3.4]),
        spots('#222', [26, -30, 1.5]),
        line('M30-29l12 3', '#e0a020', 3),
      ),
    ],
    standsOn: cloud('#c8f5dc'),
  });
