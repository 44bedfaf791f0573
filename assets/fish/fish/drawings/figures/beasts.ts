/** Animals, real and of legend. Their bodies go to the right and their faces are turned to the player. */

import {
  at,
  bothSides,
  eye,
  gem,
  glints,
  type Ink,
  line,
  moved,
  oval,
  scales,
  shape,
  spots,
  teeth,
  times,
} from '../pen';
import { cheeks, eyes, type Features, mouth } from './faces';
import { HAUNCH, hoofed, LITHE, pawed, SHOULDER } from './limbs';
import {
  around,
  ball,
  blossom,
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
  moods,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
  WOOD,
  written,
} from './strokes';
import { surf } from './wardrobe';

/**
 * Shared by bellies, the drum's skin and the egg shell, so a change shows in several figures.
 */
const CREAM = '#fff2d8';

/** A string of them that hangs from the given point. */
export const firecrackers = (x: number, y: number): Ink =>
  line(`M${x} ${y}v92`, GILT, 2.4) +
  times(5, i => at([x, y + 10 + i * 17, 1, i % 2 ? 52 : -52], chip('M-5-2H5V20H-5Z', RED), line('M-5 15H5', GILT, 3))) +
  flame(x, y + 104, 0.5);

/** Eyes, nose and mouth of any furry face. */
export const muzzle = (features: Features, nose: string, gap = 24): Ink =>
  inks(
    eyes(features, gap),
    cheeks(gap + 16, 17),
    at([0, 23], mouth(features.mouth ?? 'smile')),
    chip('M-6 11H6Q5 18 0 19Q-5 18-6 11Z', nose),
  );

/**
 * Two strokes, mirrored to four. They start at a fixed 40 from the middle, so they suit faces some
 * 60 or 70 in half width and have to be placed with the face's own offset.
 */
const whiskers = (colour: string) => bothSides(line('M40 18l28-6M41 24l28 3', colour, 1.8));
/**
 * The oval is a fifth wider than r. Two toe lines rise from the bottom by 0.7 r: with r = 15 the
 * paw is 18 by 15 in half size and the lines are 10.5 long.
 */
export const paw = (x: number, y: number, r: number, coat: string) =>
  piece(oval(x, y, r * 1.2, r), coat, folds(`M${x} ${y + r}v${-r * 0.7}M${x + r * 0.6} ${y + r}v${-r * 0.7}`, coat));
/**
 * A slot straight across and a slit from the bottom that stops short of it: with r = 12 the slit
 * is 7.2 long and leaves 4.8 between them.
 */
export const bell = (x: number, y: number, r: number) =>
  gilded(oval(x, y, r), line(`M${x - r} ${y}h${2 * r}M${x} ${y + r}v${-r * 0.6}`, '#8a4504', 2));

/**
 * The tail tip repeats the tail's end at its full width in orange. The coin and its character
 * share one `at`, so they tilt together, and the left foreleg follows them so that its end rests
 * on the coin. In the head the collar comes before the face: the chin ends at -46 + 56 = 10 while
 * the collar dips to 18, so it shows below. The bell goes on last.
 */
export const luckyCat = (): Figure => ({
  back: rod('M-50 90C-110 100-130 50-104 20', SNOW, 20) + rod('M-110 32L-104 20', '#ffa53a', 20),
  body: inks(
    piece('M-96 110Q0 84 96 110Q104 138 0 138Q-104 138-96 110Z', RED, line('M-100 120Q0 140 100 120', GILT, 4)),
    piece(
      'M-46 0H46C80 60 70 116 0 116C-70 116-80 60-46 0Z',
      SNOW,
      spots('#ffa53a', [62, 74, 20]),
      spots('#4a4060', [-64, 50, 14]),
    ),
    bothSides(paw(40, 108, 15, SNOW)),
    at(
      [-12, 68, 1, -14],
      gilded(oval(0, 0, 29, 41), line(oval(0, 0, 23, 35), '#e08a0a', 2)),
      written('财', 0, 0, 34, '#b02020'),
    ),
    rod('M-54 26Q-58 48-38 52', SNOW, 21),
  ),
  head: inks(
    rod('M-44 6Q0 30 44 6', RED, 9),
    at(
      [0, -46],
      bothSides(piece('M16-44L56-82L64-18Z', SNOW, shape('M32-42L52-64L56-30Z', '#ff9ab0'))),
      piece(oval(0, 0, 70, 56), SNOW, spots('#ffa53a', [-44, -44, 30]), spots('#4a4060', [52, -50, 22])),
      at([3, 4], muzzle({ eyes: 'smiling', mouth: 'laugh' }, '#ff7a9a', 27), whiskers('#8a7090')),
    ),
    bell(20, 24, 12),
  ),
  arm: rod('M50 34Q96 30 98-22', SNOW, 27) + spots('#ff9ab0', [98, -16, 7], [90, -27, 3], [98, -30, 3], [106, -27, 3]),
});

/**
 * The ear stands on y = -30 and turns about 0, 0, so the tilt swings it around the point where the
 * caller puts it; a negative tilt leans it left. Callers draw it before the face, which hides the
 * root.
 */
const longEar = (coat: string, tilt: number) =>
  moved(
    `rotate(${tilt})`,
    piece('M-14-30C-28-70-14-104 0-104C14-104 28-70 14-30Z', coat, shape(oval(0, -66, 8, 27), '#ffa8c0')),
  );

/** It rides a carrot like a rocket. */
export const carrotRabbit = (): Figure => ({
  back: at(
    [-70, 76],
    moved(
      'rotate(-90)',
      around(5, piece('M0 0C-22-24-16-58 0-72C16-58 22-24 0 0Z', '#4ad05a', folds('M0-6V-60', '#4ad05a')), 84),
    ),
  ),
  body: inks(
    at([-46, 40], piece(fluffy(8, 14), SNOW)),
    piece(oval(-8, 32, 38, 40), SNOW),
    piece(
      'M-66 44C-20 38 90 60 138 80C90 98-20 116-66 108C-88 98-88 54-66 44Z',
      '#ff8a1c',
      folds('M-40 44q8 12 6 26M0 108q8-10 6-24M44 54q6 8 4 18M80 92q4-6 3-14', '#ff8a1c', 3),
    ),
    paw(-6, 72, 16, SNOW),
  ),
  head:
    rod('M-30 6Q-60 0-86 16', '#3a9af0', 10) +
    rod('M-32 6Q2 22 34 6', '#3a9af0', 11) +
    at(
      [4, -38],
      at([-14, 0], longEar(SNOW, -34)),
      at([12, 0], longEar(SNOW, -4)),
      piece(oval(0, 0, 56, 46), SNOW),
      at([4, 2], muzzle({ iris: '#e8305a', brows: '#b8a8c8', mouth: 'buck' }, '#ff7a9a', 22)),
    ),
  arm: rod('M22 26Q54 30 68 8', SNOW, 16) + at([74, -6], chip(spiky(5, 17, 8), '#ffe84a')),
});

/** In a red jacket on a drum, with a string of firecrackers. */
export const festivalRabbit = (): Figure => ({
  back: inks(
    rod('M-50 60L-112-96', WOOD, 4),
    line('M-112-96V-74', GILT, 3),
    piece(oval(-112, -48, 27, 25), RED, folds(oval(-112, -48, 13, 25), RED)),
    rod('M-122-72H-102M-122-24H-102', GILT, 5),
    line('M-112-20V6', GILT, 6),
  ),
  body: inks(
    piece(
      'M-62 82H62Q78 110 62 138H-62Q-78 110-62 82Z',
      RED,
      times(7, i => spots(GILT, [-54 + i * 18, 130, 3])),
    ),
    piece(oval(0, 82, 63, 13), CREAM),
    written('福', 0, 112, 30, '#ffe680'),
    bothSides(paw(24, 76, 13, '#f5d0a0')),
    piece(
      'M-30 0H30L44 64Q0 76-44 64Z',
      RED,
      line('M-46 62Q0 74 46 62', SNOW, 12),
      line('M0 6V64M-9 28H9M-9 44H9', GILT, 3.4),
    ),
    rod('M-30 18L-54 42', RED, 17),
    ball(-58, 46, 10, '#f5d0a0'),
  ),
  head: at(
    [0, -36],
    bothSides(at([12, -6], longEar('#f5d0a0', 24))),
    piece(oval(0, 0, 54, 45), '#f5d0a0', shape(oval(3, 28, 26, 20), SNOW)),
    at([3, 3], muzzle({ eyes: 'lashes', mouth: 'buck' }, '#ff7a9a', 22)),
    piece('M-24-38C-24-70 24-70 24-38Q0-46-24-38Z', RED, line('M-26-40Q0-48 26-40', GILT, 8)),
    ball(0, -66, 7, GILT),
    gem(0, -44, 6, JADE),
  ),
  arm:
    rod('M30 18L62 24', RED, 17) +
    rod('M64 30L118-72', WOOD, 3.4) +
    line('M118-72V30', GILT, 2) +
    times(6, i =>
      at([118, -56 + i * 15, 1, i % 2 ? 56 : -56], chip('M-5 0H5V22H-5Z', RED), line('M-5 17H5', GILT, 3)),
    ) +
    flame(118, 54, 0.5) +
    ball(67, 24, 10, '#f5d0a0'),
});

export function tiger(): Figure {
  const [coat, stripe] = ['#ff9a24', '#3a2030'];
  // For the two far legs, so they stand apart from the near ones in the plain coat.
  const shade = darker(coat, 0.16);
  // Kept as a string because coat and stripes must follow the same course.
  const tail = 'M-84 20C-130 20-138-30-112-62';
  // The tail stripes need the flat caps. Round caps would add 7.5 to both ends of a 7 long dash,
  // making 22 where dash and gap together have 20, and the stripes would run into one another. In
  // the body the far legs come before the trunk and the near hind leg after it; the near foreleg
  // is the arm. The five body stripes start 21 apart, from x = -74 to 10.
  return {
    back: rod(tail, coat, 15) + `<g stroke-linecap="butt">${dashed('7 13', line(tail, stripe, 15))}</g>`,
    body: inks(
      at([-44, 46, 1, 4], pawed(HAUNCH, shade, CREAM)) + at([36, 50, 0.96, 20], pawed(SHOULDER, shade, CREAM)),
      at(
        [-8, 34],
        piece(
          LITHE,
          coat,
          shape('M-60 50C-30 20 0 30 30 36Q70 40 100 20V70H-60Z', CREAM),
          times(5, i => shape(`M${-74 + i * 21}-56q-2 36 9 58q2-28 8-58Z`, stripe)),
        ),
      ),
      at(
        [-76, 40, 1.06, 30],
        pawed(HAUNCH, coat, CREAM, line('M-26 0q12 8 18 0M26-8q-10 10-18 4M-22 16q12 6 18 0', stripe, 5.5)),
      ),
    ),
    head: at(
      [48, -26],
      bothSides(piece(oval(46, -46, 19), coat, spots(CREAM, [45, -43, 10]))),
      bothSides(piece('M40-14L78 6L64 14L76 30L58 32L60 48L20 44Z', CREAM)),
      piece(
        oval(0, 0, 64, 55),
        coat,
        shape(oval(0, -34, 25, 22), SNOW) + shape(oval(0, 36, 38, 26), CREAM),
        bothSides(shape('M66-14L44-6L66-2ZM66 6L46 12L64 18Z', stripe)),
        written('王', 0, -33, 32, stripe),
      ),
      at(
        [0, 4],
        muzzle({ eyes: 'fierce', iris: '#7ad02a', brows: stripe, mouth: 'fangs' }, '#c83a4a', 26),
        whiskers('#fff'),
      ),
    ),
    arm: at([40, 44, 1.1, -74], pawed(SHOULDER, coat, CREAM, line('M-20 8q10 8 16 0M20 14q-9 8-16 2', stripe, 5))),
  };
}

/** Reared up like the lions of the new year's dance, with a fish for the year's plenty. */
export function nianBeast(): Figure {
  // The gold named `lip` also colours the leg bands, the feet, the ears and the tail.
  const [coat, fleece, lip] = ['#e8302e', '#fff6e0', '#ffb81c'];
  const tuft = (x: number, y: number, r: number, colour = fleece) => at([x, y], piece(fluffy(8, r), colour));
  // A whole leg hanging down from 0, 0, so callers aim it by turning it about its top. Three bands
  // lie 18 apart, and the fleece cuff hides the sleeve's end. The foot is passed in and comes
  // last, over the cuff.
  const sleeve = (foot: Ink) =>
    inks(
      piece(
        'M-22-20C-30 4-30 26-24 44Q0 54 24 44C30 26 30 4 22-20Z',
        coat,
        times(3, i => line(`M-32 ${-6 + i * 18}Q0 ${4 + i * 18} 32 ${-6 + i * 18}`, lip, 5)),
      ),
      at([0, 48], piece(fluffy(9, 29, 15), fleece)),
      foot,
    );
  // In the sleeve's own units: it starts at y = 58, within the cuff around y = 48, and reaches
  // down to 82. Used elsewhere it would need shifting up.
  const foot = piece('M-20 58C-24 76-12 82 0 82H20C32 80 28 64 16 58Z', lip, folds('M4 82v-8M14 82v-8', lip));
  // One leg drawing serves four times. Two stand, turned 10 degrees either way; the third is swung
  // out to the left by 62, and the fourth, in the arm, to the right by -78, towards the fish. The
  // tail is one outline painted twice, the second at 0.6 in the coat colour. Both counts of 15 in
  // the mane belong together, one curl to a tuft. The face follows the mane and ears, and the
  // small tufts under the chin come last.
  return {
    back: inks(
      at(
        [-84, 30, 1, -38],
        piece(
          'M-10 30C-40 0-34-50-4-86C0-62 8-56 22-66C20-40 34-30 24 0Q16 26-10 30Z',
          lip,
          folds('M0 20Q-14-20-4-70M8 20Q14-10 18-50', lip),
        ),
        at([0, 0, 0.6], piece('M-10 30C-40 0-34-50-4-86C0-62 8-56 22-66C20-40 34-30 24 0Q16 26-10 30Z', coat)),
      ),
      bothSides(firecrackers(112, -30)),
    ),
    body: inks(
      piece(oval(0, 132, 96, 13), '#b8282e', line(oval(0, 130, 84, 8), GILT, 3)),
      at([-38, 56, 0.92, 10], sleeve(foot)) + at([38, 56, 0.92, -10], sleeve(foot)),
      piece(
        'M-56 0C-70 60-40 92 0 92C40 92 70 60 56 0Z',
        coat,
        scales(-60, 60, 120, 17, '#ffc21aaa'),
        shape(oval(0, 56, 32, 38), fleece),
      ),
      at([-66, 26, 0.72, 62], sleeve(foot)),
    ),
    head: at(
      [0, -46],
      piece(fluffy(15, 92, 80), fleece, around(15, folds('M-6-74q12-8 12 4t-8 4', fleece))),
      bothSides(
        at(
          [66, -34, 1, 34],
          piece('M-22 12C-26-20-8-40 14-40C26-20 24 4 12 18Z', coat, shape(oval(0, -10, 10, 18), lip)),
          tuft(10, -40, 10),
        ),
      ),
      piece(
        'M-66 0C-70-70 70-70 66 0C74 40 40 56 0 56C-40 56-74 40-66 0Z',
        coat,
        shape('M-70 20Q0 46 70 20V70H-70Z', lip),
      ),
      at(
        [0, -46],
        piece('M-11 8C-20-18-12-44 4-60C8-38 18-16 11 8Z', GILT, folds('M-12-8Q0-2 12-8M-12-24Q0-18 10-26', GILT)),
      ),
      bothSides(
        piece('M6-22C10-46 52-48 58-18C44-26 20-28 6-22Z', fleece),
        at([30, -4], piece(oval(0, 0, 23, 21), fleece)),
      ),
      at([1, -4, 1.35], eyes({ eyes: 'bright', iris: '#1a9a6a', brows: coat }, 22)),
      piece('M-20 14C-22 2 22 2 20 14C18 26-18 26-20 14Z', JADE),
      at([1, 34, 1.9], mouth('fangs')),
      bothSides(tuft(56, 30, 12, lip)),
      chip(oval(0, -42, 13), '#d8f4ff') + glints([-2, -44, 7]),
      tuft(0, 68, 14, fleece) + tuft(-22, 64, 10, fleece) + tuft(22, 64, 10, fleece),
    ),
    arm: inks(
      at([66, 26, 0.72, -78], sleeve(foot)),
      at(
        [118, -6, 0.5, -60],
        piece('M-30 0C-52-22-66-26-74-18C-66-8-66 8-74 18C-66 26-52 22-30 0Z', '#ff8a1c'),
        piece(
          'M62 0C44-34-12-34-36 0C-12 34 44 34 62 0Z',
          lip,
          scales(-30, 26, 70, 14, '#e8600a'),
          line('M26-30Q14 0 26 30', '#e8600a', 4),
        ),
        eye(42, -5, 8),
      ),
    ),
  };
}

export function reindeer(): Figure {
  const [coat, hoof] = ['#c8803c', '#4a2a20'];
  // For the far pair of legs, which would otherwise merge with the near pair.
  const shade = darker(coat, 0.16);
  // One antler as a single rod of four strokes, with a red ball just below the branch that ends at
  // 66, -66. `bothSides` makes the pair, ball included.
  const antler =
    rod('M20-36C26-60 40-76 60-92M30-60L22-88M44-78L44-102M38-68L66-66', '#ffe0a0', 8) + ball(62, -56, 6, RED);
  // The gallop is in the turns: hind legs at 34 and 58 stretch back, forelegs at -52 and -34 reach
  // ahead. The blanket follows the trunk and the near hind leg follows the blanket, so the thigh
  // overlaps the cloth. The white dashes on the collar repeat its exact curve at a smaller width,
  // so the two paths must change together. The bell overlaps the collar's lowest point.
  return {
    back: inks(
      piece(
        'M-122 40C-140-10-104-34-92-44L-104-62L-64-60L-72-42C-40-24-36 10-50 40Z',
        RED,
        spots('#ffffff55', [-100, 0, 5], [-70, -10, 5], [-82, 20, 5]),
      ),
      rod('M-94-44H-70', GILT, 5),
      piece(oval(-92, 44, 15, 10), CREAM),
    ),
    body: inks(
      at([-52, 62, 0.86, 34], hoofed(HAUNCH, shade, hoof)) + at([34, 66, 0.84, -52], hoofed(SHOULDER, shade, hoof)),
      at(
        [-12, 52, 0.86],
        piece(
          LITHE,
          coat,
          shape('M-60 50C-30 20 0 30 30 36Q70 40 100 20V70H-60Z', CREAM),
          spots(CREAM, [-82, -14, 4.5], [-70, 2, 5], [-84, 14, 4], [-58, -22, 4]),
        ),
      ),
      piece('M-44 18Q-16 26 12 14L14 62Q-16 72-40 60Z', '#1f9a52', line('M16 60Q-16 72-42 58', GILT, 7)),
      at([-15, 40], chip(spiky(5, 13, 5.5), GILT)),
      at([-72, 58, 0.92, 58], hoofed(HAUNCH, coat, hoof)),
    ),
    head:
      rod('M10 20Q-4 40-2 62', RED, 12) +
      rod('M10 16Q44 36 76 16', RED, 13) +
      dashed('5 12', line('M10 16Q44 36 76 16', SNOW, 8)) +
      bell(48, 40, 11) +
      at(
        [44, -30],
        bothSides(antler, piece('M40-22Q70-44 80-22Q66-2 44-6Z', coat, shape(oval(62, -20, 11, 5), '#ffb8a8'))),
        piece(oval(0, 0, 52, 46), coat, shape(oval(2, 30, 32, 22), CREAM)),
        at([2, -4], eyes({ brows: '#5a3018' }, 21)),
        at([2, 31], mouth('laugh')),
        ball(2, 16, 11, RED),
        piece('M-24-40C-14-76 14-80 30-66Q18-60 24-40Z', RED),
        rod('M-24-40Q0-46 24-40', SNOW, 8),
        ball(32, -66, 7, SNOW),
      ),
    arm: at([32, 66, 0.92, -34], hoofed(SHOULDER, coat, hoof)),
  };
}

/** Afloat on its back with its treasure. */
export function otter(): Figure {
  // Paws, tail and arm are darkened from this, so one change recolours them too.
  const coat = '#9a6a48';
  // The order sets the otter in the water: one foot goes behind the trunk and one before it, and
  // the surf comes last in the body, over them. The head is a part of its own, so it is not in
  // that stack. In the arm the foreleg follows the flower and pearl, which makes it hold them.
  return {
    back: piece('M-70 44C-100 40-120 20-138-6C-142 40-116 80-66 80Z', darker(coat, 0.1)),
    body: inks(
      at(
        [-70, 6, 1, -24],
        piece(oval(0, 0, 15, 26), darker(coat), spots('#ffb8a8', [0, 4, 7], [-6, -12, 3], [0, -16, 3], [6, -12, 3])),
      ),
      piece(
        'M-92 50C-90 4-20 0 40-6C104 0 100 96 20 96C-30 98-94 96-92 50Z',
        coat,
        shape(oval(-14, 26, 60, 26), '#e8c8a0'),
      ),
      at(
        [-48, 22, 1, -14],
        piece(
          oval(0, 0, 16, 27),
          darker(coat, 0.1),
          spots('#ffb8a8', [0, 4, 8], [-7, -12, 3], [0, -17, 3], [7, -12, 3]),
        ),
      ),
      at([0, -22], moved('scale(1.16 1)', surf())),
    ),
    head: at(
      [58, -34],
      bothSides(piece(oval(50, -28, 12), coat)),
      piece(oval(0, 0, 58, 50), coat, shape(oval(0, 18, 54, 42), '#f8e4c8')),
      at([0, 2], muzzle({ brows: '#5a3820', iris: '#4a2a18', mouth: 'laugh' }, '#3a2430', 23), whiskers('#fff')),
      at([30, -44, 1, 18], piece(spiky(5, 19, 9), '#ff7a8a')),
    ),
    arm:
      at(
        [-6, 26],
        around(5, piece('M0 0L-11-44Q0-56 11-44Z', '#ffb8d8'), 84),
        ball(0, -16, 13, '#fff6ff'),
        glints([9, -28, 9]),
      ) + rod('M54 44Q30 48 8 30', darker(coat, 0.1), 19),
  };
}

/** The black tortoise of the north, and the snake that never leaves it. */
export function darkTortoise(): Figure {
  const [hide, plates, snake] = ['#3aa8a0', '#34407a', '#8a5af0'];
  // Drawn twice, as the snake's body and as the pale dashes along it. It ends at -56, -100, inside
  // the oval of the snake's head, which covers the cut end.
  const coil = 'M-96 50C-140 20-110-20-78-30C-40-44-84-76-56-100';
  // x, y is the centre, and the plate is 44 wide and 36 high. Neighbouring columns lie 36 apart
  // and are shifted by 20, where touching plates would need 33 and 18, so a narrow seam stays open
  // between them.
  const hexagon = (x: number, y: number) =>
    shape(`M${x - 22} ${y}l11-18h22l11 18l-11 18h-22Z`, '#4a5aa8', '#5af0e8', 2.6);
  // The leg leans back by 6 on its way down. Three claws of 11 make 33, about the rod's width of
  // 32, so a thicker leg needs wider claws.
  const leg = (x: number, colour: string) => rod(`M${x} 66L${x - 6} 100`, colour, 32) + teeth(x - 20, 106, 3, 11, 12);
  // Five gilded spikes fan out from -16, 58, turned from -60 to 44 degrees. They come before the
  // shell: its top lies near y = -28 and just hides the foot of a nearly upright spike at about
  // -26, leaving the point at -54. The hind leg's top is hidden in the same way. The gilt rod
  // follows the shell and covers its lower edge.
  return {
    back:
      rod(coil, snake, 18) +
      dashed('2 12', line(coil, '#f0d8ff', 9)) +
      piece(oval(-38, -108, 28, 19), snake) +
      at([-36, -112, 0.5], eyes({ eyes: 'fierce', iris: '#ffd000' })) +
      line('M-12-104h14l5-5m-5 5l5 5', RED, 2.4),
    body: inks(
      at([0, 4], moved('scale(1.14 1)', surf('#3a6ae0'))),
      leg(-66, hide),
      times(5, i => at([-16, 58, 1, -60 + i * 26], gilded('M-11-84L0-112L11-84Z'))),
      piece(
        'M-108 62C-108-58 76-58 76 62Z',
        plates,
        ...[
          [-16, -8],
          [-16, 32],
          [-52, 12],
          [20, 12],
          [-52, 52],
          [20, 52],
          [-88, 32],
        ].map(([x, y]) => hexagon(x, y)),
      ),
      rod('M-108 64Q-16 80 76 64', GILT, 11),
    ),
    head: at(
      [84, 4],
      bothSides(gilded('M14-34Q14-64 34-78Q30-54 34-26Z')),
      piece('M-20 34L0 72L20 34Z', SNOW),
      piece(oval(0, 0, 47, 42), hide, shape(oval(0, 32, 34, 18), '#c8f5e0')),
      eyes({ eyes: 'fierce', iris: '#ffd000', brows: SNOW }, 19),
      at([0, 24], mouth('fangs')),
      spots('#14504a', [-4, 13, 1.8], [4, 13, 1.8]),
      gem(0, -26, 6, '#5af0e8'),
    ),
    arm: leg(36, hide),
  };
}

/** A carp of brush strokes, with one spot of red. */
export function inkCarp(): Figure {
  const ink = '#2a2c40';
  // A fin or tail: pale to dark across, with half-transparent strokes on top for the bristles. The
  // stroke colour repeats `ink` with an alpha added, so a new ink must be changed there too.
  const wash = (outline: string, strokes: string) =>
    shape(outline, { across: ['#f0f0f5', '#8a8ea8', ink] }, ink, 2.6) + line(strokes, '#2a2c4088', 2.4);
  // The moon's last stop keeps its colour at zero alpha, so it fades out without a rim. The head
  // holds just a face, with no outline of its own: its eye at x = 94 has to fit the body, whose
  // nose is at 126. `moods` gets two eyes, one open and one squeezed shut. The scales are laid
  // over the black and red patches so that they show through as markings.
  return {
    back:
      shape(oval(8, 0, 112), { radial: ['#fffdf0ee', '#f5f0e0cc 0.85', '#f5f0e000'] }) +
      shape('M60-96C-20-140-116-70-104 14C-94 96 0 132 72 92C4 116-80 80-88 10C-94-60-16-120 60-96Z', ink) +
      spots(ink, [84, -88, 6], [98, -74, 3], [88, 84, 4]) +
      wash(
        'M-50 6C-76-20-96-70-142-66C-126-44-134-24-112-4C-134 14-124 44-140 70C-96 70-76 34-50 18Z',
        'M-60 6Q-96-20-122-52M-60 12H-106M-60 16Q-96 32-120 58',
      ),
    body:
      wash('M50-40C30-84-20-84-46-62C-26-54-28-34-30-16Z', 'M30-46L4-72M6-40L-22-66') +
      piece(
        'M126 4C110-64 10-62-62 0V22C0 66 110 68 126 4Z',
        SNOW,
        shape('M-64-10C-30-30-10 6-34 26L-64 30ZM0-50C40-60 50-20 30-6C10 4-14-20 0-50Z', ink),
        spots('#2a2c4066', [10, 34, 18], [-8, 12, 9]),
        spots('#e8302e', [84, -38, 21]),
        scales(-56, 56, 110, 15, '#8a8ea866'),
        line('M62-34Q46 6 64 44', ink, 2.6),
      ),
    head:
      moods(eye(94, -4, 13) + line('M80-22Q94-30 108-20', ink, 3), line('M84-14L104-4L84 6', ink, 4)) +
      shape(oval(82, 20, 9, 5), '#ff6a7a66') +
      line('M104 18Q114 24 123 14', ink, 3) +
      line('M120 14C146 20 140 50 122 58M108 22C116 50 100 66 84 66', ink, 2.6),
    arm: wash('M58 26C54 66 20 84-8 78C8 62 14 42 30 22Z', 'M48 32L14 70M40 30L20 54'),
  };
}

/** Just out of its egg. */
export function dragonChick(): Figure {
  const [hide, mane] = ['#5ad8a0', '#ff8ab0'];
  // The egg shell comes last in the body. Its jagged rim runs between y = 54 and 80 and it reaches
  // down to about 134, so it hides the lower belly, which ends at 96. The left arm ends at y = 46,
  // above the rim, and would vanish if it were lowered much. The right arm, with the gilded bowl,
  // is a part of its own.
  return {
    back:
      flame(-108, 18, 0.95, -24, '#ff6a9a') +
      rod('M-40 76Q-96 80-102 32', hide, 16) +
      bothSides(piece('M30 24Q60-22 100-14Q88-2 92 14Q76 8 72 28Q56 20 44 40Z', '#ffd0e0')),
    body: inks(
      piece(oval(0, 46, 44, 50), hide, shape(oval(2, 52, 26, 40), CREAM), folds('M-20 36H24M-24 50H28', CREAM)),
      rod('M-34 28L-58 46', hide, 16),
      piece(
        'M-72 56L-52 76L-34 58L-14 80L8 60L28 80L48 58L60 74L72 56C80 160-80 160-72 56Z',
        CREAM,
        spots('#ffb84a', [-36, 102, 11], [20, 116, 8], [48, 92, 7]),
      ),
    ),
    head: at(
      [0, -40],
      at([0, -44], piece(fluffy(7, 20), mane)),
      bothSides(
        rod('M26-42Q30-70 46-84M33-64L52-62', GILT, 9),
        piece('M50-22L84-28L72-10L86 2L68 8L72 24L48 18Z', mane),
      ),
      piece(oval(0, 0, 62, 52), hide),
      piece(oval(3, 28, 32, 20), CREAM),
      at([3, -4, 1.2], eyes({ iris: '#e07a1a', brows: '#1a7a5a' }, 22)),
      cheeks(46, 18),
      spots('#8a5a3a', [-6, 19, 2], [12, 19, 2]),
      at([3, 30], mouth('laugh')),
      blossom(0, -32, 7, RED),
    ),
    arm:
      rod('M34 28Q56 36 70 22', hide, 16) +
      at([86, 8], gilded(oval(0, -8, 13, 12)), gilded('M-28-12Q0 2 28-12Q24 14 0 14Q-24 14-28-12Z')),
  };
}

export function footballPenguin(): Figure {
  const coat = '#34407a';
  // A pentagon around 0, 0 with its point up, used in the middle of the ball and again at its
  // edge.
  const patch = shape('M0-11L10-3L6 9H-6L-10-3Z', '#2a2448');
  // The ball has a radius of 33, and the five outer patches are centred at that distance, so about
  // half of each lies on it. They are flipped to point inwards: the tip comes to 33 - 11 = 22 from
  // the middle, and the seam from 10 to 24 meets it. In the body the far foot and wing come before
  // the jersey, which hides their joints, and the white band comes before the number.
  return {
    back:
      rod('M-70 70L-92-92', WOOD, 4) +
      piece('M-92-90Q-116-98-142-84L-134-40Q-110-52-86-46Z', '#2fc86a', at([-113, -68], chip(spiky(5, 15, 6), GILT))) +
      line('M-130 30H-90M-138 52H-84M-124 74H-80', '#ffffffaa', 4),
    body: inks(
      piece('M-44 100Q-60 126-30 126H0L-10 98Z', '#ff9a1c'),
      piece('M-40 14Q-84 26-80 60Q-56 54-40 44Z', coat),
      piece(
        'M-44-4H44C70 50 56 108 0 108C-56 108-70 50-44-4Z',
        RED,
        line('M-34 0V84M34 0V84', SNOW, 9),
        shape('M-70 80H70V112H-70Z', SNOW),
        written('10', 0, 50, 40, '#fff'),
      ),
    ),
    head: at(
      [0, -44],
      piece('M-6-48Q-14-76 0-78Q2-64 16-74Q20-58 10-46Z', coat),
      piece(
        oval(0, 0, 60, 53),
        coat,
        shape('M3-14C16-42 56-24 50 14C46 62-44 62-44 14C-50-24-10-42 3-14Z', '#fff'),
        line('M-62-26Q0-48 62-26', '#ffe84a', 10),
      ),
      at([3, 6], eyes({ eyes: 'keen', iris: '#3a78c8' }, 22), cheeks(34, 18)),
      piece('M-13 26Q3 48 19 26Z', '#e8601c'),
      piece('M-16 25Q3 8 22 25Q3 34-16 25Z', '#ffa51c'),
    ),
    arm:
      piece('M42 12Q84 0 96-26Q100 24 50 44Z', coat) +
      piece('M26 92L62 70Q76 96 44 112Z', '#ff9a1c') +
      at(
        [100, 76],
        piece(
          oval(0, 0, 33),
          SNOW,
          patch,
          around(5, line('M0-10V-24', '#2a2448', 1.8) + at([0, -33], moved('scale(1 -1)', patch))),
        ),
      ),
  };
}
