/** The beasts and machines that are fought as bosses. */

import { at, bothSides, crown, fierceEye, gem, type Ink, line, oval, scales, shape, spots, teeth, times } from '../pen';
import { bell, paw } from './beasts';
import { eyes, mouth } from './faces';
import { HAUNCH, LITHE, pawed, SHOULDER } from './limbs';
import {
  around,
  ball,
  bolt,
  chip,
  darker,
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
  moods,
  paler,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
  STEEL,
} from './strokes';
import { cape, cloud, crag, surf, wing } from './wardrobe';

/**
 * Shared by the lion's muzzle, the nian's horns and muzzle and the claws of the monster king, so a
 * new value changes all three beasts.
 */
const CREAM = '#fff2d8';
/**
 * Dark joints and trim of the mechas. The yeti's horns also take their fold lines from it, where
 * folds darkens it further and makes it mostly transparent.
 */
const IRON = '#4a5278';

/**
 * Later ink covers earlier ink, so the order inside a layer is its depth. In the body the rock
 * comes first, then the hind legs, the breastplate, the gem and the left foreleg; in the head two
 * manes lie under the ears, the ears under the face, and the crown goes on last.
 */
export function lionKing(): Figure {
  const [coat, mane] = ['#ffb83c', '#c8481c'];
  // Drawn once for the right side and used twice: as the arm layer, which swings, and mirrored in
  // the body, where the left foreleg stays with the trunk. The steel band is 30 wide against 28
  // for the leg, so it wraps round it, and the paw comes last to cover the end of the limb.
  const foreleg = rod('M44 20Q76 40 92 18', coat, 28) + rod('M74 32L80 28', STEEL, 30) + paw(102, 8, 20, coat);
  // The tail ends at 116 62 and the flame sits at 116 54 with scale 0.8. Its base therefore
  // reaches down to about y 65 and hides the tip of the rod; move the two together.
  return {
    back: cape(RED) + rod('M40 84Q112 104 116 62', coat, 8) + flame(116, 54, 0.8, 0, mane),
    body: inks(
      crag('#8a7a9a', '#c8b890'),
      bothSides(rod('M26 60L40 92', coat, 32), paw(44, 100, 19, coat)),
      piece(
        'M-52 0H52Q62 50 40 78H-40Q-62 50-52 0Z',
        STEEL,
        folds('M-50 44H50M0 20V66', STEEL),
        line('M-50 70H50', mane, 14),
      ),
      gem(0, 68, 10, RED),
      mirrored(foreleg),
    ),
    head: at(
      [0, -44],
      piece(spiky(16, 88, 66), mane),
      piece(fluffy(13, 64), '#f07a1c', around(13, folds('M0-50V-64', mane))),
      bothSides(piece(oval(40, -38, 14), coat, spots('#ff9a8a', [40, -38, 7]))),
      piece('M-48-8C-48-56 48-56 48-8C52 30 26 52 0 52C-26 52-52 30-48-8Z', coat, shape(oval(0, 34, 32, 22), CREAM)),
      at([0, -4], eyes({ eyes: 'fierce', iris: '#2fd09a', brows: mane }, 21)),
      at([0, 30, 1.2], mouth('fangs')),
      chip('M-12 12H12L0 25Z', '#6a2a2a'),
      crown(0, -44, 1.5),
    ),
    arm: foreleg,
  };
}

/** The beast of the new year in its full rage: winged, and on a cloud of smoke. */
function crouchingNian(): Figure {
  // The beast is seen from the side with its head turned to the front, so its four legs are placed
  // one by one and not mirrored. The far pair opens the body layer, the back spikes and the scaled
  // trunk are painted over it, and the near hind leg closes it. The near foreleg is left out of
  // the body because it is the arm layer.
  const [coat, mane] = ['#e8302e', '#ffb81c'];
  // For the two far legs only, so that they recede behind the near ones, which keep the full coat
  // colour.
  const shade = darker(coat, 0.2);
  return {
    back: flame(-96, -4, 2.3, -34, '#ff8a1c'),
    body: inks(
      at([-40, 52, 0.98, -6], pawed(HAUNCH, shade, GILT)) + at([38, 54, 0.96, 18], pawed(SHOULDER, shade, GILT)),
      times(4, i => gilded(`M${-84 + i * 22} 8l4-${28 + i * 3}l20 22Z`)),
      at([-8, 38, 1.02], piece(LITHE, coat, scales(-100, 60, 110, 17, '#ffc21aaa'))),
      at([-74, 46, 1.1, 24], pawed(HAUNCH, coat, GILT, flame(0, 4, 0.7, -30, mane))),
    ),
    head: at(
      [44, -22],
      piece(fluffy(14, 82, 76), mane, around(14, folds('M-6-70q12-8 12 4t-8 4', mane))),
      bothSides(piece('M26-44Q30-84 62-98Q52-70 52-36Z', CREAM, folds('M30-62L52-56M38-78L54-74', CREAM))),
      piece(oval(0, 2, 60, 54), coat, shape(oval(0, 38, 40, 24), CREAM)),
      at([0, -2], eyes({ eyes: 'fierce', iris: '#ffd000', brows: SNOW }, 25)),
      at([0, 29, 1.45], mouth('fangs')),
      piece(oval(0, 15, 14, 9), JADE),
      gilded('M-10-38L0-84L10-38Z'),
      gem(0, -34, 8, JADE),
      bell(0, 76, 13),
    ),
    arm: at([48, 56, 1.08, -72], pawed(SHOULDER, coat, GILT, flame(0, 2, 0.6, 40, mane))),
  };
}

export function wingedNian(): Figure {
  // Built once and then spread into the result, so head and arm pass through unchanged while back
  // and body are wrapped with more ink. The spread has to stay first in the returned object:
  // placed after the new back and body, it would overwrite them and the wing, the firecrackers and
  // the cloud would vanish.
  const beast = crouchingNian();
  // Four sticks step down and slightly inwards, leaning left and right by turns: the first is at
  // -112 26 with a tilt of -30, the second at -106 43 with a tilt of 30, and the last at -94 77.
  const firecrackers = times(4, i =>
    at([-112 + i * 6, 26 + i * 17, 1, i % 2 ? 30 : -30], chip('M-5-10H5V10H-5Z', RED), line('M-5-6H5M-5 6H5', GILT, 2)),
  );
  // In the back layer the wing lies under the flame of the crouching beast and the firecrackers
  // lie on top. The cloud is put before the old body so that the legs stand in front of it.
  return {
    ...beast,
    back: mirrored(at([4, -14, 1.35, -22], wing(GILT))) + beast.back + firecrackers,
    body: at([-10, -14, 1.1], cloud('#b8a0e0')) + beast.body,
  };
}

/**
 * What differs between the machines. The limbs, trunk and helmet are fixed in mecha and mechaHead,
 * so these parts must be drawn to fit those coordinates.
 */
interface Mecha {
  /**
   * Fills the armour plates. The vents on the chest are a darker shade derived from it, so it has
   * to be a colour that mix can work with.
   */
  paint: string;
  /**
   * Colours whatever glows: the eyes while calm, the lamps on helmet, shoulders and chest, and the
   * flames under the feet.
   */
  light: string;
  /** The outline of the right shoulder. */
  shoulder: string;
  /**
   * Drawn last on the helmet and in its coordinates, where the top of the dome is at y -44. The
   * whole head is later moved up by 52, so the crest must not allow for that itself.
   */
  crest: Ink;
  /**
   * Drawn first of all in the back layer, in the coordinates of the whole figure, so the flames
   * and then the body cover its inner ends.
   */
  pack: Ink;
  /** In the right fist, upright. */
  weapon: Ink;
}

/** A helmet around the origin. */
export const mechaHead = ({ paint, light, crest }: Pick<Mecha, 'paint' | 'light' | 'crest'>): Ink =>
  inks(
    bothSides(piece('M34-14H48V20H34Z', IRON), ball(44, 3, 4, light)),
    piece(
      'M-38-14Q-36-44 0-44Q36-44 38-14L36 22L16 40H-16L-36 22Z',
      paint,
      shape('M-20 14L0 8L20 14L13 42H-13Z', STEEL),
      line('M-6 20V34M6 20V34', IRON, 2.4),
    ),
    shape('M-32-14L0-7L32-14L28 10L0 7L-28 10Z', '#14183a'),
    moods(bothSides(shape('M6-2L27-8L24 4L8 3Z', [SNOW, light])), bothSides(line('M11-7L23 5M23-7L11 5', RED, 3.4))),
    crest,
  );

/**
 * Assembles a machine from its differing parts. The legs are painted before the hips and the hips
 * before the trunk, so each joint is hidden by the piece above it.
 */
function mecha({ paint, light, shoulder, crest, pack, weapon }: Mecha): Figure {
  // Called twice: without a weapon for the left arm, which is mirrored into the body, and with one
  // for the arm layer. The weapon goes before the fist so that the fist closes over its grip, and
  // both share one placement, so the weapon's origin is the middle of the fist and it leans 8
  // degrees with it. The shoulder follows the limb to hide its upper end.
  const arm = (holds = '') =>
    rod('M48 4L66 36L88 32', IRON, 16) +
    piece('M60 24L90 18L96 46L64 52Z', paint, line('M70 22L74 52', SNOW, 4)) +
    at([100, 32, 1, 8], holds, piece('M-11-11H11V11H-11Z', STEEL, folds('M-2-4H11M-2 4H11', STEEL))) +
    piece(shoulder, paint, line('M36 14L86 4', SNOW, 5)) +
    ball(56, -6, 5, light);
  // Turned by 180 degrees, the flames point downwards. Their bases lie at about y 116, behind feet
  // that reach y 122, so they seem to burst out from beneath.
  return {
    back: pack + bothSides(flame(38, 126, 0.7, 180, light)),
    body: inks(
      bothSides(
        rod('M18 52L30 80', IRON, 20),
        piece('M16 78L46 72L54 106L66 122H14Z', paint, line('M12 118H68', IRON, 9)),
        piece('M18 68L42 64L42 84L30 92Z', STEEL),
      ),
      piece('M-26 36H26L32 58L0 70L-32 58Z', STEEL, line('M0 40V68', paint, 12)),
      piece(
        'M-46-16H46L38 22L22 44H-22L-38 22Z',
        paint,
        bothSides(line('M22-4H38M22 3H36M22 10H34', darker(paint, 0.6), 3)),
      ),
      piece(spiky(3, 22, 20), STEEL) + ball(0, 4, 12, light),
      mirrored(arm()),
    ),
    head: at([0, -52], mechaHead({ paint, light, crest })),
    arm: arm(weapon),
  };
}

/**
 * The three blades on each side fan out at 22, 48 and 74 degrees, with the gilt one in the middle.
 * On the sword the flame is painted before the blade, and the guard comes last to cover the foot
 * of the blade just above the fist.
 */
export const flameMecha = (): Figure =>
  mecha({
    paint: RED,
    light: '#ffc23c',
    shoulder: 'M34-20L70-28L96-52L86 12L42 18Z',
    crest: bothSides(gilded('M0-20L52-76L14-16Z')) + gem(0, -22, 7, '#35e8a0'),
    pack: bothSides(
      times(3, i => at([30, -6, 1, 22 + i * 26], piece('M-8 0L-12-84L0-112L10 0Z', i % 2 ? GILT : '#b01830'))),
    ),
    weapon: flame(0, -100, 1.1) + piece('M-9-16V-104L0-124L9-104V-16Z', '#ffe08a') + piece('M-18-22H18V-12H-18Z', IRON),
  });

/**
 * The seven crystals of the pack spread over 190 degrees, from -95 to 95 in steps of about 32, so
 * the outer two droop slightly. The staff carries six smaller ones without an arc, which places
 * them 60 degrees apart all the way round; the ball then hides the point where they meet.
 */
export const frostMecha = (): Figure =>
  mecha({
    paint: '#2a86f0',
    light: '#8ff4ff',
    shoulder: 'M34-18Q62-44 88-14L86 14L40 18Z',
    crest: piece('M-9-22L0-88L9-22L0-12Z', '#b8f4ff') + bothSides(piece('M36-14L58-58L48-6Z', SNOW)),
    pack: at([0, -24], around(7, piece('M0-50L-14-96L0-122L14-96Z', '#b8f4ff', folds('M0-54V-118', '#2a86f0')), 190)),
    weapon:
      rod('M0 70V-80', STEEL, 7) +
      at([0, -96], around(6, piece('M0 0L-7-18L0-34L7-18Z', '#b8f4ff')), ball(0, 0, 8, '#2a86f0')),
  });

/**
 * The shaft ends at y -50, inside the hammer head that spans -88 to -46, so the steel painted
 * after it covers the joint. The bolt is centred on the head at -67; give it a new y if the head
 * is moved.
 */
export const thunderMecha = (): Figure =>
  mecha({
    paint: '#ffc81e',
    light: '#c08aff',
    shoulder: 'M34-30H90V14L40 18Z',
    crest: bothSides(bolt(30, -58, 0.6, 24)) + piece('M-10-46H10V-18H-10Z', IRON),
    pack: bothSides(
      at(
        [58, -20, 1, 12],
        piece('M-15 10V-72H15V10Z', IRON, line('M-15-50H15M-15-34H15', GILT, 6)),
        piece('M-19-86H19V-68H-19Z', STEEL),
        ball(0, -92, 9, '#c08aff'),
      ),
    ),
    weapon:
      rod('M0 44V-50', IRON, 8) +
      piece('M-28-88H28V-46H-28Z', STEEL, line('M-24-88V-46M24-88V-46', GILT, 8)) +
      bolt(0, -67, 0.38, 0, '#a060ff'),
  });

/**
 * Depth is told by shade: the tentacles of the back layer are darkened by 0.3, the lower pair in
 * the body by 0.14, and the rest keep the plain hide. The surf ends the body layer, so it washes
 * over the tentacles and the wreck.
 */
export function kraken(): Figure {
  const [hide, glow] = ['#4a4ad0', '#5af0e8'];
  // The same course is stroked twice, first as a solid limb and then as a pink line at 0.42 of its
  // width. Dashes of 0.1 with gaps of 14 break that line into a row of suckers.
  const tentacle = (course: string, colour: string, width: number) =>
    rod(course, colour, width) + dashed('0.1 14', line(course, '#ff9ac8', width * 0.42));
  // Mirrored into the body for the left side and used as it is in the arm layer, where the steel
  // anchor is painted over it and swings along.
  const raised = tentacle('M44 66C104 92 146 40 122-6C112-28 88-18 98-2', hide, 23);
  // One strand hanging from y 34, swaying out, in and out again. All its x values are multiples of
  // the first, so strands splay more the further they start from the middle: 46 with length 50
  // ends at 78.2 84, while 9 with length 70 ends at 15.3 104.
  const beard = (x: number, length: number) =>
    rod(
      `M${x} 34C${x * 1.5} ${34 + length * 0.5} ${x * 0.7} ${34 + length * 0.8} ${x * 1.7} ${34 + length}`,
      paler(hide, 0.16),
      12,
    );
  // The given point is near the foot of the crystal, which rises 44 above it before scaling. The
  // spikes are painted after the skull, so their feet stay visible.
  const spike = (x: number, y: number, scale: number, tilt: number) =>
    at([x, y, scale, tilt], piece('M-11 8L-6-22L3-44L12 8Z', glow, folds('M0 4L2-34', glow)));
  return {
    back: inks(
      bothSides(
        tentacle('M30 30C92 30 134-30 104-86C92-108 66-98 80-80', darker(hide, 0.3), 18),
        piece(
          'M26-96C60-128 96-112 92-74C82-58 58-54 40-62Z',
          hide,
          folds('M40-84Q66-96 84-84M42-72Q64-78 80-70', hide, 3),
        ),
      ),
    ),
    body: inks(
      bothSides(
        tentacle('M36 78C72 120 128 116 128 76', darker(hide, 0.14), 21),
        tentacle('M14 74C20 110 44 128 74 116', hide, 23),
      ),
      mirrored(raised),
      // The stern of what it caught last.
      at(
        [-112, -10, 0.92, -24],
        piece('M-26-24H26L18 18H-18Z', '#a8642c', folds('M-23-8H23M-20 6H20', '#a8642c')),
        rod('M0-24V-70', '#7a4a24', 5),
        piece('M2-68Q30-56 26-32L2-30Z', SNOW, line('M4-48H26', RED, 5)),
      ),
      at([0, 26, 0.9], surf('#2a70d0')),
    ),
    head: at(
      [0, -20],
      piece(
        'M-60 26C-84-12-62-44-44-62C-34-84-20-104 0-122C20-104 34-84 44-62C62-44 84-12 60 26C52 52-52 52-60 26Z',
        hide,
        shape('M-22-70Q0-84 22-70Q14-104 0-122Q-14-104-22-70Z', paler(hide, 0.3)),
        spots(
          glow,
          [-30, -46, 5],
          [-14, -58, 3.6],
          [30, -46, 5],
          [14, -58, 3.6],
          [0, -92, 4],
          [-50, 16, 4],
          [50, 16, 4],
        ),
      ),
      bothSides(spike(38, -62, 0.9, 30), spike(60, -30, 0.8, 58)) + spike(0, -106, 0.62, 0),
      bothSides(beard(46, 50), beard(28, 62), beard(9, 70)),
      bothSides(shape('M6-4L52-30C58-4 40 14 24 12Q10 8 6-4Z', '#1a1458')),
      at([0, -2, 1.34], eyes({ eyes: 'fierce', iris: '#ffd000', brows: darker(hide, 0.5) }, 20)),
      at([0, 28, 1.7], mouth('fangs')),
    ),
    arm:
      raised + at([122, 18, 0.92, 14], rod('M0-34V34M-14-18H14M-25 16Q0 52 25 16', STEEL, 6.5), ball(0, -40, 6, STEEL)),
  };
}

/**
 * Turned to the right, so nothing here is mirrored: the far leg is darker and painted before the
 * belly, the near leg after it, and the single arm is the arm layer.
 */
export function monsterKing(): Figure {
  const hide = '#2f9a78';
  // The inside of the mouth, in red while calm and pale blue once caught. Both states are always
  // emitted, the second one hidden until whenCaught swaps them. It opens the head layer so that
  // the lower jaw and the snout cover its edges and leave just the gap between them.
  const jaws = moods(shape('M10 4H84L70 28L14 24Z', '#8a1030'), shape('M10 4H84L70 30L14 26Z', '#8ff4ff'));
  // Five spines run down the back, shrinking and leaning further as they go: the first is at -22
  // -34 with scale 1.15 and tilt -52, the last at -90 70 with scale 0.75 and tilt -64. The tail is
  // painted over them.
  return {
    back: inks(
      times(5, i =>
        at(
          [-22 - i * 17, -34 + i * 26, 1.15 - i * 0.1, -52 - i * 3],
          piece('M-16 6L-20-24L-8-18L0-52L8-18L20-24L16 6Z', '#8ff4ff'),
        ),
      ),
      piece('M-30 50C-70 80-112 96-130 44C-140 110-80 126-20 104Z', hide),
    ),
    body: inks(
      at([0, 4], crag('#5a5068', '#8a7a78')),
      rod('M34 66L48 98', darker(hide, 0.2), 34) + paw(56, 106, 17, darker(hide, 0.2)),
      piece(
        'M-30-36H40C74 10 72 94 6 96C-70 96-66 20-30-36Z',
        hide,
        shape(oval(34, 40, 32, 54), '#e8f0b0'),
        folds('M6 10H64M2 30H68M4 50H66M10 70H60', hide),
        spots(darker(hide), [-28, 10, 6], [-38, 34, 5], [-18, 28, 4]),
      ),
      piece(oval(-24, 72, 32, 30), hide) + paw(-20, 108, 20, hide),
    ),
    head: at(
      [10, -56],
      jaws,
      piece('M-20 14L76 30Q72 50 30 48Q-10 48-20 14Z', hide) + teeth(28, 25, 4, 11, -11, 1.6),
      teeth(26, 5, 5, 12, 12),
      piece(
        'M-44 4C-50-52 10-62 36-36Q92-38 92-8Q92 8 20 8Q8 34-20 32Q-42 28-44 4Z',
        hide,
        spots(darker(hide, 0.7), [78, -18, 3.6]),
      ),
      moods(fierceEye(14, -22, 12, darker(hide, 0.7), '#ffd84a'), line('M4-30L24-20L4-12', '#14183a', 5)),
      crown(-14, -42, 1.2, -16),
    ),
    arm:
      rod('M20 6Q52 34 82 14', hide, 21) +
      at([88, 10, 1, 60], around(3, chip('M-5-6L0-27L5-6Z', CREAM), 80), ball(0, 0, 12, hide)),
  };
}

export function yeti(): Figure {
  const [fur, skin, ice] = ['#eef4ff', '#6aa8e8', '#a8ecff'];
  // Empty-handed it is mirrored into the body; with the shard of ice it becomes the arm layer.
  // What it holds is drawn relative to the fist and before it, so the fingers lie over the ice.
  const arm = (holds = '') =>
    at([74, 18, 1, -52], piece(fluffy(11, 24, 44), fur)) +
    at([104, 42], holds, piece(oval(0, 0, 19), skin, folds('M4-10H19M4 0H19M4 10H17', skin)));
  // Six icicles spread over 116 degrees, from -58 to 58, about a pivot at y 70. They begin 90 away
  // from that pivot, so the trunk hides the empty middle of the fan.
  return {
    back: at([0, 70], around(6, piece('M-16-90L0-150L16-90Z', ice, folds('M0-92V-146', skin)), 116)),
    body: inks(
      at([0, 4], crag('#7ab8e8', SNOW)),
      bothSides(at([34, 80], piece(fluffy(9, 25), fur)), paw(40, 106, 20, skin)),
      at(
        [0, 26],
        piece(
          fluffy(16, 68, 64),
          fur,
          shape(oval(0, 16, 38, 36), '#c8e0ff'),
          folds('M-16 8l6 10l6-10M6 24l6 10l6-10', skin),
        ),
      ),
      mirrored(arm()),
    ),
    head: at(
      [0, -52],
      bothSides(
        piece('M36-20C80-20 92-52 74-78C72-54 56-48 30-46Z', '#8a78b8', folds('M54-22L50-48M70-32L62-52', IRON)),
      ),
      piece(spiky(17, 64, 53), fur),
      piece('M-40-12Q-20-34 0-18Q20-34 40-12C50 28 30 46 0 46C-30 46-50 28-40-12Z', skin),
      eyes({ eyes: 'fierce', iris: '#ff6a3c', brows: SNOW }),
      at([0, 23, 1.4], mouth('fangs')),
    ),
    arm: arm(
      at([0, 0, 1, 4], piece('M-6 24L-20-84L0-118L22-80L6 24Z', ice, folds('M0 10L2-112M-20-84L2-72L22-80', skin))),
    ),
  };
}

/**
 * Shared by the front view and the profile of the finch, which keeps the two pictures of one bird
 * in step.
 */
const [PLUMAGE, EMBER] = ['#f0382a', '#ff9a1c'];

/**
 * The flame and gem do not follow the course by themselves: x and y must be given close to its
 * end, as in the tail plume that ends at 78 100 with its flame at 80 104.
 */
const plume = (course: string, x: number, y: number, tilt: number): Ink =>
  rod(course, EMBER, 7) + flame(x, y, 0.8, tilt, PLUMAGE) + gem(x, y, 5, '#35d8c8');
/**
 * Three wings of one shape, painted from the largest to the smallest so that each leaves a rim of
 * the one below. They are scaled about the same origin, so their roots stay together.
 */
const fireWing = (): Ink =>
  at([0, 0, 1.2], wing(EMBER)) + at([0, 0, 0.95], wing(PLUMAGE)) + at([0, 0, 0.52], wing(GILT));

/**
 * The right wing is the arm layer and beats by itself, while its mirror image belongs to the back
 * layer, behind the trunk. Tilts of 140 and 165 turn the tail flames downwards and outwards.
 */
export const roseFinch = (): Figure => ({
  back:
    bothSides(plume('M6 40C20 90 60 70 78 100', 80, 104, 140), plume('M2 40C4 80 28 90 32 110', 33, 114, 165)) +
    mirrored(at([14, -8], fireWing())),
  body:
    bothSides(rod('M14 52L20 76M20 76l-9 9M20 76v12M20 76l10 8', GILT, 4)) +
    piece(
      'M0-44C42-30 44 40 0 68C-44 40-42-30 0-44Z',
      PLUMAGE,
      shape(oval(0, 14, 20, 38), '#ffd84a'),
      folds('M-12 0q12 10 24 0M-14 16q14 10 28 0M-10 32q10 9 20 0', EMBER),
    ),
  head: at(
    [0, -60],
    around(3, flame(0, -42, 0.85, 0, EMBER), 70),
    piece(
      'M-34-4C-34-44 34-44 34-4C34 20 16 34 0 40C-16 34-34 20-34-4Z',
      PLUMAGE,
      bothSides(shape(oval(17, 0, 17, 13), '#ffe9a8')),
    ),
    at([0, -2, 0.8], eyes({ eyes: 'proud', iris: '#20b8a8', brows: GILT })),
    gilded('M-9 10Q0 2 9 10L0 32Z') + gem(0, -20, 5, '#35d8c8'),
  ),
  arm: at([14, -8], fireWing()),
});

/** In flight, about 300 long. */
export const roseFinchInProfile = (): Ink =>
  inks(
    plume('M-10 10C-50-6-80-34-112-26', -114, -26, -80) +
      plume('M-10 16C-50 24-80 6-116 18', -118, 18, -96) +
      plume('M-10 20C-44 46-72 44-100 60', -102, 61, -116),
    mirrored(at([-44, -4, 0.8, -44], fireWing())),
    piece('M-30 14C0-20 50-4 78-26L100-8C84 44 20 54-30 14Z', PLUMAGE, line('M0 38Q70 46 100-4', '#ffd84a', 20)),
    mirrored(at([-36, 8, 0.95, -8], fireWing())),
    flame(78, -46, 0.8, -50, EMBER) + gilded('M110-32Q134-28 138-12L110-14Z'),
    piece(oval(96, -22, 22, 20), PLUMAGE) + fierceEye(102, -24, 7, GILT),
  );
