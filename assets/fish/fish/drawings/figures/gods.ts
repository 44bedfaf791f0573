/** The gods of the north and of the mountain, and two crowned heads from the same stories. */

import { at, bothSides, eye, gem, glints, type Ink, line, oval, shape, spots, times } from '../pen';
import { diadem, face, helmet, locks, SKINS, tresses } from './faces';
import {
  around,
  ball,
  bolt,
  chip,
  dashed,
  type Figure,
  fluffy,
  folds,
  gilded,
  GILT,
  JADE,
  mirrored,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
  STEEL,
  shrunk,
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
  person,
  shaft,
  shield,
  spear,
  sword,
  tunic,
  wing,
} from './wardrobe';

/**
 * heimdall draws these as nested arches, the first outermost. Each step moves the feet in by 8 and
 * lowers the crest by 7.5, from y -56.5 to -19. The stroke is 8.6 wide, so neighbouring bands
 * overlap slightly and no gap shows.
 */
const RAINBOW = ['#ff5a5a', '#ffa53a', '#ffe84a', '#5ae07a', '#4ab8ff', '#a86aff'];

/**
 * The scale of 0.975 wraps the finished person, so the rainbow and cloud shrink with the figure.
 * The horns on the head come before the helmet, whose brim hides their roots, and no fringe is
 * given because the helmet covers the crown. The rim of the horn in the hand is centred at (48,
 * -48), midway between the ends of its wide opening at (30, -52) and (66, -44); move them
 * together.
 */
export const heimdall = (): Figure =>
  shrunk(
    person({
      outfit: armour(GILT, '#2a8a9a', '#fff0b0'),
      girth: 1.15,
      skin: SKINS.tanned,
      head: [
        face({
          skin: SKINS.tanned,
          jaw: 'square',
          hair: '#d8641c',
          eyes: 'keen',
          iris: '#ffb800',
          mouth: 'stern',
          beard: 'full',
        }),
        bothSides(
          piece('M38-48C66-50 72-68 62-96C98-70 90-26 48-24Z', '#fff0d0', folds('M60-52L72-36M68-64L84-58', '#fff0d0')),
        ),
        helmet(GILT, '#fff0b0', '#35c8ff'),
      ],
      holds:
        piece('M-22-8C0 14 40 4 30-52L66-44C66 20 6 34-26 0Z', '#fff0d0', line('M14 2L22 24M32-18L60-4', GILT, 7)) +
        at([48, -48, 1, 12], gilded(oval(0, 0, 22, 9)), shape(oval(0, 0, 15, 4.5), '#6a3408')),
      carries: at([0, 0, 0.72, 180], sword(STEEL, '#35c8ff')),
      back: [
        RAINBOW.map((colour, i) =>
          line(
            `M${-132 + i * 8} 104C${-140 + i * 8} ${-110 + i * 10} ${140 - i * 8} ${-110 + i * 10} ${132 - i * 8} 104`,
            colour,
            8.6,
          ),
        ).join(''),
      ],
      standsOn: cloud(),
    }),
    0.975,
  );

/**
 * Draws one side only, and the caller mirrors it. The radii fall from 10 to 6 while the centres
 * stay 13 apart in height, so the first knots overlap well and the last two barely touch. More
 * knots would leave gaps, and an eleventh would have radius 0.
 */
const braid = (hair: string) =>
  times(5, i => locks(oval(50 + i * 1.5, 14 + i * 13, 10 - i), hair)) + ball(57, 76, 5, '#35c8ff');

/**
 * The same wing is used at two sizes, 0.56 on the helmet and 1.18 on the back. The small pair
 * comes before the helmet so that its edge covers their roots, and the braids come before the face
 * so that they hang behind the jaw.
 */
export const valkyrie = (): Figure =>
  person({
    outfit: armour(STEEL, '#3a6ae0'),
    girth: 0.9,
    head: [
      bothSides(braid('#ffd85a')),
      face({ hair: '#ffd85a', fringe: 'bangs', eyes: 'proud', iris: '#2a9af0', mouth: 'lips' }),
      bothSides(at([44, -30, 0.56, -24], wing(SNOW))),
      piece(
        'M-52-22C-52-76 52-76 52-22Q20-34 0-20Q-20-34-52-22Z',
        STEEL,
        line('M-54-23Q-20-35 0-22Q20-35 54-23M0-64V-24', GILT, 6),
      ),
      gem(0, -34, 6, '#35c8ff'),
    ],
    holds: sword('#d8f4ff', '#35c8ff'),
    carries: shield('#3a6ae0', at([0, 8], chip(spiky(4, 27, 8), SNOW))),
    back: [bothSides(at([26, 40, 1.18, 4], wing(SNOW)))],
    standsOn: cloud('#c8e4ff'),
  });

/**
 * Built once at load with its place in the hand already included, so it can be passed straight to
 * carries.
 */
const owl = at(
  [-4, -30],
  piece('M-17-22L-8-16H8L17-22C28 24-28 24-17-22Z', '#b8824a', shape(oval(0, 12, 10, 12), '#fff0d0')),
  bothSides(eye(7.5, -6, 7, '#ffe860', 0)),
  chip('M-3-1H3L0 6Z', GILT),
);

/**
 * The blue key pattern mixes steps of 8 and 10 so that it sags with the hem: its low runs lie at y
 * 94, 96, 98, 98, 98 and 96. Keep that balance when editing, or the band will drift off the curve.
 * The red crest is painted before the face and helmet, which cover its foot. The shield is in
 * back, after the cape, so it shows in front of the cloth but behind the body.
 */
export const athena = (): Figure =>
  person({
    outfit: gown(
      SNOW,
      '#fff0c0',
      GILT,
      line('M-70 94h10v-8h10v10h10v-8h10v10h10v-8h10v8h10v-8h10v8h10v-10h10v8h10v-10h10', '#2a6ad0', 2.4),
    ),
    head: [
      tresses('#8a4a2a'),
      at(
        [0, -48],
        piece('M-46-8C-52-66 52-66 46-8Z', RED, folds('M0 0L-36-36M0 0L-18-50M0 0V-54M0 0L18-50M0 0L36-36', RED)),
      ),
      face({ hair: '#8a4a2a', fringe: 'parted', eyes: 'lashes', iris: '#2aa88a', mouth: 'lips' }),
      gilded('M-54 6C-66-84 66-84 54 6L44-20Q20-22 0-32Q-20-22-44-20Z', folds('M-42-32Q0-56 42-32', GILT, 3)),
      gem(0, -44, 6, JADE),
    ],
    holds: spear(GILT, leafPoint('#fff0b0'), SNOW),
    carries: owl,
    back: [cape('#2a6ad0'), at([-84, 52], shield('#c8802a', at([0, 8], chip(spiky(12, 24, 14), GILT))))],
    standsOn:
      piece('M-52 112H52V140H-52Z', SNOW, folds('M-34 112V140M-12 112V140M12 112V140M34 112V140', SNOW, 4)) +
      piece('M-70 100H70V116H-70Z', SNOW) +
      bothSides(piece(oval(70, 116, 16), SNOW), folds('M70 116q6-4 0-8t-10 8t14 9', SNOW)),
  });

/**
 * Drawn upright with its root 36 from the origin, so that a turn about the origin fans it out. In
 * medusa the roots fall inside the face, which is painted later and hides them. Four tilts,
 * mirrored, make eight snakes, and i % 2 alternates their colours.
 */
const viper = (colour: string) =>
  rod('M0-36C-16-52 14-62 0-78', colour, 11) +
  piece(oval(3, -85, 13, 10), colour) +
  spots('#ffe84a', [5, -88, 3.6]) +
  spots('#222', [6, -88, 1.7]) +
  line('M16-84h7l3-3m-3 3l3 3', RED, 1.6);

export function medusa(): Figure {
  const [skin, green] = ['#d8f0c0', '#2fb85a'];
  // One path is drawn twice, as a body 36 wide and as a row of pale marks down its middle. The
  // dashes are only 0.1 long with gaps of 17, so the marks depend on the stroke's caps and width
  // to be seen.
  const coil = 'M0 48C0 84 84 70 62 108C46 130-50 130-74 106';
  // The tail's tip is painted first so that the end of the coil covers its root, and the torso
  // then covers the coil's start at y 48. The gilded belt hides that join.
  return person({
    outfit: {
      trunk:
        piece('M-60 118C-124 104-86 66-132 36C-70 50-90 80-56 92Z', green) +
        rod(coil, green, 36) +
        dashed('0.1 17', line(coil, '#d8f58a', 12)) +
        piece('M-25-8H25L22 48H-22Z', skin, piece('M-28 8Q-12 0 0 14Q12 0 28 8V30H-28Z', '#8a3ad0')) +
        gilded('M-28 40Q0 48 28 40L26 52L0 66L-26 52Z') +
        gem(0, 53, 6, RED),
      // Ignores the skin it is offered and uses the local one, which the torso and face share. The
      // second path has two separate strokes, one for each bracelet.
      sleeve: () => rod('M26 6Q46 32 66 26', skin, 12) + rod('M38 19l3 3M58 28h2', GILT, 13),
    },
    skin,
    head: [
      bothSides(...[18, 54, 90, 122].map((tilt, i) => at([0, -4, 1, tilt], viper(i % 2 ? '#1f9a7a' : green)))),
      face({ skin, hair: '#1f8a4a', fringe: 'parted', eyes: 'proud', iris: '#ffc800', mouth: 'fangs' }),
      gilded('M-30-30L0-58L30-30L0-38Z'),
      gem(0, -44, 6, '#b040f0'),
    ],
    holds: at([14, 8], line('M0-58V58', '#fff', 1.6), rod('M0-58C34-40 4-14 14 0C4 14 34 40 0 58', GILT, 5)),
    back: [halo('#b060ff', 88)],
  });
}

const raven = at(
  [-6, -26],
  piece('M-34 14L-16-4C-12-30 18-28 16-8C18 16-6 20-34 14Z', '#3a3a66'),
  chip('M14-18L30-11L15-7Z', GILT),
  eye(6, -14, 4.6),
  folds('M-16 4Q-2 10 4-2', SNOW),
);

/** Odin's spear. */
export const gungnir = (): Ink =>
  shaft('#4a3a60') + gilded('M0-98L-22-108L-10-118L0-164L10-118L22-108Z') + gem(0, -116, 5, '#35c8ff');

/**
 * The gold patch must stay over the left eye: face sets the eyes at (3, 6) with a gap of 20, so
 * that eye is centred at (-17, 6), and the patch at (-17, 7). It follows face so that it hides
 * every expression of that eye. In the ring, 14 marks at 25.7 degrees make 359.8, almost a full
 * turn, and because 14 isn't a multiple of 3 the last mark differs from the first beside it.
 */
export const odin = (): Figure =>
  person({
    outfit: armour('#5a6a9a', '#23306a'),
    girth: 1.3,
    head: [
      tresses('#d0d4e4'),
      face({ jaw: 'square', hair: '#d0d4e4', eyes: 'fierce', iris: '#35c8ff', mouth: 'stern', beard: 'long' }),
      line('M-46 18L30-24', '#2a2448', 4),
      gilded(oval(-17, 7, 14, 13)),
      bothSides(gilded('M40-42L58-100L66-76L80-90L78-62L92-66L76-34L52-20Z', folds('M52-34L62-80M58-32L76-68', GILT))),
      helmet('#8a98c0', GILT, '#35c8ff'),
    ],
    holds: gungnir(),
    carries: raven,
    back: [
      at(
        [0, -30],
        line(oval(0, 0, 112), '#7fe6ff', 3),
        times(14, i =>
          at(
            [0, 0, 1, i * 25.7],
            line(
              ['M0-108v16l6-6l-6-6', 'M-4-108v16M-4-106l8 4M-4-100l8 4', 'M0-92v-16l-5 6M0-108l5 6'][i % 3],
              '#bff4ff',
              2.4,
            ),
          ),
        ),
      ),
      cape('#8a1c34'),
    ],
    standsOn: crag('#6a7aa8', '#e0f0ff'),
  });

/**
 * The laurel follows a curve, with each leaf further in, higher and more tilted: the first is at
 * (50, -20) turned 10 degrees, the fifth at (12, -38.4) turned -54. The mass of hair is painted
 * before the face so that it frames it. The brows are given outright, which overrides the shade
 * face would derive from the white hair. Below, the cloud comes after the bolts and covers part of
 * them.
 */
export const zeus = (): Figure =>
  person({
    outfit: bareChest(SKINS.warm, SNOW, GILT, piece('M-38-8H-14L32 42H4Z', SNOW, line('M-14-8L32 42', '#3a6ae0', 7))),
    girth: 1.35,
    skin: SKINS.warm,
    head: [
      at([0, -6], locks(fluffy(13, 62, 56), SNOW)),
      face({
        skin: SKINS.warm,
        jaw: 'square',
        hair: SNOW,
        fringe: 'combed',
        eyes: 'fierce',
        iris: '#35c8ff',
        brows: '#b8b8d0',
        mouth: 'grin',
        beard: 'full',
      }),
      bothSides(
        times(5, i =>
          at(
            [50 - i * 9.5, -20 - i * 7 + i * i * 0.6, 1, 10 - i * 16],
            chip('M0 4C-10-6-6-18 0-24C6-18 10-6 0 4Z', GILT),
          ),
        ),
      ),
    ],
    holds: bolt(4, -40, 2.3, -4) + glints([16, -120, 14]),
    carries: ball(0, -24, 16, '#7fe6ff') + bolt(0, -24, 0.3, 0, '#fff'),
    back: [at([0, -40], shape(spiky(16, 108, 78), { radial: ['#fff', '#ffe86aaa'] })), cape('#3a6ae0')],
    standsOn: bolt(-96, 118, 0.6, 30) + bolt(96, 122, 0.55, -20) + cloud('#8a90c0'),
  });

/**
 * The width is a parameter because frostQueen stacks two flakes on her staff: blue at 8 under
 * white at 4 leaves a rim of 2 on each side, which keeps the white readable. On the gown a scale
 * of 0.4 thins the same 4 to 1.6.
 */
const snowflake = (colour: string, width: number) => around(6, line('M0 0V-30M-8-24L0-17L8-24', colour, width));
/**
 * It stands on y 0 and points up, as diadem expects of a leaf. With five leaves over a spread of
 * 64, the turns are -32, -16, 0, 16 and 32 degrees.
 */
const icicle = piece('M-9 0L-7-26L0-50L7-26L9 0Z', '#a8ecff');

export const frostQueen = (): Figure =>
  person({
    outfit: gown(
      '#3a8af0',
      '#d8f4ff',
      '#8a6af0',
      at([-44, 88, 0.4], snowflake('#fff', 4)),
      at([36, 80, 0.4], snowflake('#fff', 4)),
    ),
    skin: '#fff0f0',
    head: [
      tresses('#c8b8ff'),
      face({ skin: '#fff0f0', hair: '#c8b8ff', fringe: 'parted', eyes: 'proud', iris: '#2ab8ff', mouth: 'lips' }),
      diadem(5, icicle, 64),
      gem(0, -36, 7, '#35c8ff'),
    ],
    holds:
      shaft('#a8ecff', -80) + at([0, -104], snowflake('#2a5ab0', 8), snowflake('#fff', 4), gem(0, 0, 8, '#35c8ff')),
    carries: ball(0, -24, 14, '#c8f4ff') + glints([-8, -36, 10]),
    back: [
      at(
        [0, 20],
        around(9, piece('M-12-30L-17-100L0-134L17-100L12-30Z', '#8adcff', folds('M0-130V-30', '#8adcff')), 190),
      ),
    ],
    standsOn: crag('#6ac8f5', SNOW),
  });

/**
 * The origin is the card's middle, so tilt spins it in place. The hand of three is painted from
 * left to right, each card over the one before.
 */
const card = (x: number, y: number, tilt: number, pip: string) =>
  at([x, y, 1, tilt], chip('M-14-20H14V20H-14Z', SNOW), shape('M0-11L8 0L0 11L-8 0Z', pip));

/**
 * The two horns of the cap differ in colour, so one is mirrored by hand instead of using
 * bothSides. The band follows to cover their roots, and the bells come last. The painted lozenges
 * are centred at x -20 and 20, y 6; face shifts its marks by 3, which puts them exactly behind the
 * eyes. The red ball at (3, 17) likewise covers the nose that face draws there.
 */
export const jester = (): Figure =>
  person({
    outfit: tunic(
      '#9a3ae0',
      '#ffc83a',
      '#2a2448',
      shape('M0-10H50V80H0Z', '#2fc87a'),
      shape('M-18 14l8 11l-8 11l-8-11ZM18 14l8 11l-8 11l-8-11Z', '#ffe84a'),
    ),
    skin: SNOW,
    head: [
      at([0, 42], piece(fluffy(12, 46, 12), SNOW)),
      bothSides(at([50, -6], locks(fluffy(7, 17), '#ff7a2a'))),
      face({
        skin: '#fff8f8',
        iris: '#2fb85a',
        mouth: 'grin',
        marks: shape('M-20-16l8 22l-8 22l-8-22Z', '#4ab8ff') + shape('M20-16l8 22l-8 22l-8-22Z', '#ff5a9a'),
      }),
      ball(3, 17, 8, RED),
      piece('M-20-34C-20-70-6-92 22-92Q12-66 22-34Z', '#ffc83a'),
      piece('M0-30C10-76 70-86 90-44C70-56 56-46 50-18Z', '#2fc87a'),
      mirrored(piece('M0-30C10-76 70-86 90-44C70-56 56-46 50-18Z', '#9a3ae0')),
      piece('M-51-14Q0-34 51-14L50-25Q0-46-50-25Z', RED),
      bothSides(ball(90, -40, 8, GILT)),
      ball(24, -92, 8, GILT),
    ],
    holds: card(-6, -24, -22, RED) + card(10, -28, 2, '#2a2448') + card(26, -22, 26, RED),
    carries: ball(-4, -24, 12, '#4ab8ff'),
    back: [
      ball(-112, -26, 12, RED),
      ball(-122, -66, 10, '#ffe84a'),
      card(-116, 62, -24, '#2a2448'),
      card(120, 72, 22, RED),
    ],
    standsOn:
      piece('M-58 102H58L72 140H-72Z', RED, shape('M-72 140L-44 102L-24 140L0 102L24 140L44 102L72 140Z', SNOW)) +
      rod('M-58 103H58M-70 139H70', GILT, 6),
  });
