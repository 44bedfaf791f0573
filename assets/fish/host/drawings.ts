/** Who keeps the pages that everybody opens daily. */

import type { Picture } from '@game/assets/art';
import { muzzle, paw } from '@game/assets/fish/fish/drawings/figures/beasts';
import { cheeks, eyes, mouth } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  ball,
  chip,
  darker,
  dashed,
  type Figure,
  folds,
  gilded,
  GILT,
  inks,
  JADE,
  paler,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  gem,
  glints,
  type Ink,
  line,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Both strokes are drawn to the right of the nose, and bothSides adds their mirror images. Their
 * ends are given relative to their starts, so y moves the pair without changing its spread. With
 * the default 20, one runs from (42, 20) up to (70, 14) and the other from (43, 27) down to (71,
 * 30), since y grows downwards.
 */
const whiskers = (colour: string, y = 20): Ink => bothSides(line(`M42 ${y}l28-6M43 ${y + 7}l28 3`, colour, 1.8));

/** The otter stamps every day's visit. */
export function otter(): Figure {
  // Later ink covers earlier ink, so the order within a layer is its depth: the calendar hides
  // part of the arm, and the paw comes last to grip the page. Its red band runs from -44 to 44
  // over a page from -40 to 40, which leaves no white at the sides. The six dots fill rows of
  // three: i = 3 gives x -23 and y 22 and is the last pink one, while i = 4 gives x 0 and y 22 and
  // is grey.
  const [coat, cream] = ['#a8704a', '#ffe9cc'];
  return {
    back: piece(
      'M34 96C92 100 128 70 126 26C150 60 140 124 66 134Z',
      darker(coat, 0.1),
      folds('M60 118Q112 112 128 64', coat),
    ),
    body: inks(
      bothSides(piece(oval(36, 132, 27, 13), darker(coat, 0.12), folds('M28 142v-9M40 142v-9', coat))),
      piece('M-46 0H46C78 54 72 128 0 128C-72 128-78 54-46 0Z', coat, shape(oval(0, 74, 42, 50), cream)),
      rod('M-50 30Q-84 54-66 84', coat, 23),
      // The calendar of the month, with a heart on each day that was kept.
      at(
        [-64, 84, 1, -10],
        piece('M-40-34H40V40Q0 46-40 40Z', SNOW, shape('M-44-38H44V-14H-44Z', RED)),
        bothSides(rod('M20-42V-28', '#d4e2f4', 5)),
        times(6, i => spots(i < 4 ? '#ff7a9a' : '#d8dcec', [-23 + (i % 3) * 23, 2 + Math.floor(i / 3) * 20, 6.5])),
      ),
      paw(-34, 108, 13, coat),
    ),
    head: inks(
      piece('M-50-6Q0 24 50-6L44 18Q0 40-44 18Z', '#2f9bf0', line('M-46 10Q0 32 46 10', '#ffffffaa', 4)),
      piece('M10 16L34 46L14 52L0 22Z', '#2f9bf0'),
      at(
        [0, -50],
        bothSides(piece(oval(54, -32, 15), coat, spots('#ffb8a8', [54, -30, 8]))),
        piece(
          'M0-58C52-58 76-26 74 4C72 38 40 52 0 52C-40 52-72 38-74 4C-76-26-52-58 0-58Z',
          coat,
          shape(oval(0, 24, 58, 34), cream),
        ),
        at(
          [0, 0, 1.14],
          muzzle({ brows: '#5a3820', iris: '#5a3018', mouth: 'laugh' }, '#3a2430', 25),
          whiskers('#fff'),
        ),
        piece('M-12-54Q-6-74 8-78Q4-66 16-68Q12-60 12-54Z', coat),
      ),
    ),
    arm: inks(
      rod('M50 34Q92 32 94-16', coat, 24),
      at(
        [96, -18, 1.1, 12],
        rod('M0 18V-14', WOOD, 13),
        ball(0, -24, 13, WOOD),
        piece('M-28 18H28L32 44H-32Z', RED, written('签', 0, 31, 23, '#fff')),
      ),
      ball(95, -20, 13, coat),
    ),
  };
}

/** The hamster keeps the backpack, and some of it in its cheeks. */
export function hamster(): Figure {
  // The coat narrows to x 68 at the brow and then swells into the cheeks: halfway down that curve
  // the outline is at x 88, about 24 below the head's own centre. The cream ovals at x 56 sit in
  // that swelling, so they must move with the outline. The whole head is shifted up by 42, which
  // is why its parts are placed around zero and not around the neck.
  const [coat, cream] = ['#f2a24a', '#fff4e0'];
  // The backpack is split over two layers, with the bag in the back and its straps in the body, so
  // that the hamster stands between them. Sharing one colour keeps the two halves looking like one
  // thing. The near arm and its paw come after the straps and therefore cross over them.
  const pack = '#ff5a8c';
  return {
    back: inks(
      piece(
        'M-84-6C-92-46-60-62-40-60H40C60-62 92-46 84-6L94 84Q94 112 66 114H-66Q-94 112-94 84Z',
        pack,
        folds('M-70-30Q0-50 70-30', pack, 4),
      ),
      bothSides(
        piece('M72 40H104Q114 42 112 58V90Q112 104 98 104H72Z', darker(pack, 0.12), line('M76 58H110', GILT, 5)),
      ),
      at([-66, -56, 1, -24], gilded('M-5 0V-44H5V0Z'), gilded(oval(0, -54, 15), shape(oval(0, -54, 6), '#b86a08'))),
      at(
        [60, -58, 1, 16],
        piece('M-15 8L-24-14L-10-32H10L24-14L15 8Z', JADE, line('M-22-14H22M-8-14L0 6L8-14', '#ffffff99', 2.4)),
      ),
    ),
    body: inks(
      bothSides(piece(oval(32, 130, 25, 12), '#ffb8a8')),
      piece('M-50 4H50C84 50 78 126 0 126C-78 126-84 50-50 4Z', coat, shape(oval(0, 80, 48, 48), cream)),
      bothSides(rod('M44 16Q62 50 50 96', pack, 13), gilded('M46 52H66V66H46Z')),
      rod('M-52 40Q-66 66-30 72', coat, 21),
      paw(-26, 74, 12, '#ffc8a8'),
    ),
    head: at(
      [0, -42],
      bothSides(piece(oval(52, -46, 20), coat, spots('#ffb0a8', [52, -43, 11]))),
      piece(
        'M0-62C46-62 66-36 68-12C98 0 96 50 54 52C34 58-34 58-54 52C-96 50-98 0-68-12C-66-36-46-62 0-62Z',
        coat,
        bothSides(shape(oval(56, 22, 34, 28), cream)),
        shape(oval(0, 28, 40, 30), cream),
        shape('M-10-64Q0-20 10-64Z', darker(coat, 0.24)),
      ),
      at([0, -4, 1.12], muzzle({ brows: '#9a5a20', iris: '#4a2a20', mouth: 'buck' }, '#ff7a8a', 25)),
      bothSides(spots('#ff8a8a66', [62, 20, 12])),
    ),
    arm: inks(
      rod('M52 40Q86 44 84 12', coat, 21),
      at(
        [88, -12],
        gilded(oval(0, 0, 25), line(oval(0, 0, 18), '#e08a0a', 2.4)),
        at([0, 0, 0.62], chip(spiky(5, 21, 9), '#fff6c0')),
      ),
      paw(82, 14, 12, '#ffc8a8'),
    ),
  };
}

/** The walrus has won everything once, and now holds the cup for others. */
export function walrus(): Figure {
  // The face is put together from eyes, mouth and cheeks, because the tusks and whisker pads have
  // to go in between. The tusks start at y 34 and come before the pads, which reach below that and
  // so hide the roots. In the arm layer the cup's handles come before its bowl, and the flipper
  // comes last so that it closes over the foot of the cup. The gems are joined with a plain +, as
  // ink is text.
  const [hide, cream] = ['#8a7ab8', '#e6dcf6'];
  return {
    back: inks(
      piece(
        'M-52 0C-104 40-112 110-98 138H98C112 110 104 40 52 0Z',
        RED,
        folds('M-70 40L-84 134M70 40L84 134', RED, 3),
      ),
      line('M-98 134H98', GILT, 6),
    ),
    body: inks(
      bothSides(piece('M16 122C44 108 84 120 92 140H10Z', darker(hide, 0.1), folds('M40 138v-10M60 138v-10', hide))),
      piece('M-50 0H50C94 50 84 130 0 130C-84 130-94 50-50 0Z', hide, shape(oval(0, 84, 46, 44), cream)),
      piece('M-58 20L-40 6L66 96L54 112Z', '#2f9bf0', line('M-52 14L60 104', GILT, 4)),
      at([8, 66], gilded(spiky(10, 22, 17)), spots('#fff6c0', [0, 0, 11]), written('1', 0, 0, 20, '#b05a08')),
      piece('M-56 30C-92 44-100 84-84 104C-66 100-52 74-46 54Z', hide),
    ),
    head: at(
      [0, -46],
      piece('M0-62C50-62 78-28 76 8C74 42 44 54 0 54C-44 54-74 42-76 8C-78-28-50-62 0-62Z', hide),
      bothSides(piece('M10 34L30 36Q30 74 18 88Q8 70 10 34Z', '#fffaf0')),
      at([0, -16, 1.14], eyes({ brows: '#40305c', iris: '#3a78c8', eyes: 'bright' }, 30)),
      at([0, 48], mouth('smile')),
      bothSides(
        piece(
          'M0 8C10-10 56-8 58 20C58 42 20 44 0 30Z',
          cream,
          spots('#8a7ab8', [22, 14, 2.4], [34, 20, 2.4], [24, 26, 2.4]),
        ),
        line('M50 16l30-4M50 24l30 4', '#ffffff', 2),
      ),
      piece('M-15 4Q0-6 15 4Q12 18 0 20Q-12 18-15 4Z', '#4a3460'),
      cheeks(54, 0),
      at(
        [0, -52, 1.3],
        gilded('M-30 2L-38-28L-17-14L0-36L17-14L38-28L30 2Q0 10-30 2Z'),
        gem(0, -8, 6, '#ff3d5e') + gem(-18, -4, 4, '#35c8ff') + gem(18, -4, 4, '#35c8ff'),
      ),
    ),
    arm: inks(
      at(
        [98, -30],
        bothSides(rod('M20-26Q48-30 40-4Q32 12 14 10', GILT, 7)),
        gilded('M-30-38H30Q32 6 8 18V30H20V42H-20V30H-8V18Q-32 6-30-38Z', folds('M-18-30Q-18 0-4 12', GILT, 5)),
        at([0, -12], chip(spiky(5, 13, 5.6), '#fff6c0')),
      ),
      piece('M50 28C74 44 108 34 116 4C100-10 84-2 78 10Q66 14 54 8Z', hide),
    ),
  };
}

/** The beaver has built half the reef, and knows what is left to do. */
export function beaver(): Figure {
  // The list on the clipboard steps down 17 for each job: the ticks start at y -16, 1 and 18, with
  // a line of writing 2 lower beside each. Those for i = 0 and 1 are green, and the third is grey
  // for the job still to do. The vest is one path with two closed halves, which leaves the cream
  // chest open between them. The front teeth follow the muzzle so that they lie over the mouth,
  // and the helmet's brim follows its dome to cover the lower edge.
  const [coat, cream] = ['#8a5a3c', '#f4d2a4'];
  return {
    back: piece(
      'M30 90C70 50 130 60 134 96C136 130 80 144 36 128Z',
      '#6a4434',
      folds('M52 90L112 132M74 74L128 116M50 116L96 66M76 132L124 78', '#6a4434', 3),
    ),
    body: inks(
      bothSides(piece(oval(36, 132, 28, 12), '#e89a5a', folds('M28 142v-9M42 142v-9', '#e89a5a'))),
      piece('M-48 0H48C84 52 78 128 0 128C-78 128-84 52-48 0Z', coat, shape(oval(0, 76, 44, 48), cream)),
      piece(
        'M-48 8L-26 4L-16 106H-60Q-76 60-48 8ZM48 8L26 4L16 106H60Q76 60 48 8Z',
        '#ff8a24',
        bothSides(line('M18 66H70', '#ffe680', 9)),
      ),
      rod('M-54 34Q-82 56-60 80', coat, 22),
      at(
        [-46, 86, 1, -8],
        piece('M-36-42H36V42H-36Z', WOOD, shape('M-29-32H29V36H-29Z', '#fffdf4')),
        piece('M-13-50H13V-36H-13Z', '#d4e2f4'),
        times(
          3,
          i =>
            line(`M-20 ${-16 + i * 17}l5 6l9-11`, i < 2 ? '#2ba644' : '#c8c0b0', 4.4) +
            line(`M2 ${-14 + i * 17}H22`, '#a89a88', 4),
        ),
      ),
      paw(-24, 112, 12, coat),
    ),
    head: at(
      [0, -46],
      bothSides(piece(oval(58, -20, 15), coat, spots('#ffb8a8', [58, -18, 8]))),
      piece(
        'M0-56C50-56 72-28 72 4C72 40 40 52 0 52C-40 52-72 40-72 4C-72-28-50-56 0-56Z',
        coat,
        shape(oval(0, 28, 46, 28), cream),
      ),
      at([0, 0, 1.12], muzzle({ brows: '#4a2c1c', iris: '#4a2a18', mouth: 'laugh' }, '#3a2430', 25)),
      chip('M-11 36H11V54Q5 58 0 54Q-5 58-11 54Z', '#ffffff') + line('M0 38V54', '#c8b8b0', 2),
      piece('M-66-22C-62-84 62-84 66-22Q0-44-66-22Z', '#ffc81e', folds('M-16-66L-20-34M16-66L20-34', '#ffc81e', 4)),
      piece('M-76-20Q0-48 76-20Q80-10 70-10Q0-34-70-10Q-80-10-76-20Z', '#ffc81e'),
    ),
    arm: inks(
      rod('M50 34Q88 34 90 4', coat, 22),
      at(
        [94, -24, 1, 20],
        piece(
          'M-9-44H9V34L0 54L-9 34Z',
          '#2f9bf0',
          shape('M-9 34H9L0 54Z', '#ffe0b0'),
          shape('M-9-44H9V-30H-9Z', '#ff8aa4'),
        ),
        line('M-2 48L0 54L2 48', '#2a2040', 4),
      ),
      ball(90, 4, 14, coat),
    ),
  };
}

/** The gull carries the mail, whatever the weather. */
export function gull(): Figure {
  // The darker shades of these two make the lower half of the bill and the peak of the cap, so a
  // new colour carries through to both. The peak is drawn after the cap and its gilt band, and the
  // small letter badge after the peak. On the body, the strap has to come before the satchel,
  // which then covers its lower end.
  const [blue, bill] = ['#2f7ad0', '#ffa21c'];
  // This is the lowered wing at the left, from x -40 out to about -104. The raised wing in the arm
  // layer has an outline of its own, because the two are in different poses and cannot be
  // mirrored. The fold lines drawn on this wing use the same coordinates, so they must be redrawn
  // if the outline moves.
  const feather = 'M-40 10C-90 20-118 60-104 108C-80 104-52 84-42 56Z';
  return {
    back: inks(
      piece('M-24 100L-10 138L4 108L18 138L30 98Z', '#b8c8dc'),
      piece(feather, '#c8d6ea', folds('M-96 92Q-64 70-52 40M-104 70Q-76 52-60 32', '#a0b4d0', 3)),
    ),
    body: inks(
      bothSides(rod('M22 116V136', bill, 7), chip('M6 142L22 130L44 142Z', bill)),
      piece(
        'M-46 0H46C80 50 74 122 0 122C-74 122-80 50-46 0Z',
        SNOW,
        folds('M-20 80q10 8 20 0M4 96q10 8 20 0M-8 62q8 6 16 0', '#b0bcd8', 3),
      ),
      piece('M-54 14L-40 2L62 74L54 90Z', WOOD),
      at(
        [44, 92],
        piece('M-34-24H34V26Q0 34-34 26Z', WOOD, shape('M-38-28H38L30 2Q0 14-30 2Z', paler(WOOD, 0.18))),
        gilded(oval(0, 5, 7)),
        at([-8, -30, 1, -8], piece('M-20-18H20V10H-20Z', SNOW, line('M-20-18L0-2L20-18', '#a0b4d0', 2.4))),
      ),
    ),
    head: at(
      [0, -44],
      piece(oval(0, 0, 66, 56), SNOW),
      at([0, -10, 1.2], eyes({ brows: '#5a6a8c', iris: '#2a68b8' }, 26)),
      bothSides(spots('#ff8a8a66', [46, 14, 10])),
      piece('M-24 8Q0-14 24 8Q34 18 22 24Q0 16-22 24Q-34 18-24 8Z', bill),
      piece('M-20 24Q0 16 20 24Q10 40 0 40Q-10 40-20 24Z', darker(bill, 0.14)),
      piece('M-58-28C-64-84 64-84 58-28Q0-50-58-28Z', blue, line('M-58-36Q0-58 58-36', GILT, 6)),
      piece('M-46-30Q0-52 46-30Q40-14 0-22Q-40-14-46-30Z', darker(blue, 0.3)),
      at([0, -58], piece('M-14-9H14V9H-14Z', SNOW, line('M-14-9L0 2L14-9', RED, 2.4))),
    ),
    arm: inks(
      piece('M40 14C76 26 118 6 122-40C96-34 62-18 44 0Z', '#c8d6ea', folds('M58 12Q96 2 110-26', '#a0b4d0', 3)),
      at(
        [112, -50, 1, 10],
        piece('M-36-25H36V25H-36Z', SNOW, line('M-36-25L0 6L36-25', '#a0b4d0', 3)),
        at([0, 5, 0.5], piece('M0 18C-30 0-20-22 0-8C20-22 30 0 0 18Z', RED)),
      ),
    ),
  };
}

/** The red panda has the best prices under the sea. */
export function redPanda(): Figure {
  // The coat colours the head and the tail, while the dark shade makes the body and limbs, so the
  // arms stand out against the green apron and not against the chest. The bag is drawn after the
  // arm that ends at (-92, 12) and lies over that hand. On the other side the hand comes after the
  // coin: the coin's lower rim is at y 0, and the ball at y 2 overlaps it as a grip.
  const [coat, cream, dark] = ['#d8562c', '#fff0dc', '#4a2a2c'];
  // The same path is stroked twice, so the rings follow the tail exactly. The coat is 34 wide and
  // the rings 30, which leaves 2 of coat at either edge. The group asks for butt caps because a
  // round cap would lengthen each dash by half the stroke's width at both ends: 15 and 15 would
  // more than fill the 14 between dashes, and the rings would run together.
  const tail = 'M50 112C104 116 134 84 118 36';
  return {
    back: rod(tail, coat, 34) + `<g stroke-linecap="butt">${dashed('12 14', line(tail, '#ffc48a', 30))}</g>`,
    body: inks(
      bothSides(piece(oval(34, 132, 27, 12), dark)),
      piece('M-46 0H46C78 54 72 128 0 128C-72 128-78 54-46 0Z', dark),
      piece(
        'M-36 26H36L50 112Q0 130-50 112Z',
        '#2ba86a',
        line('M-48 106Q0 122 48 106', GILT, 5),
        shape('M-20 66H20V90Q0 98-20 90Z', '#1f8a54', '#0e5a36', 2),
      ),
      rod('M-34 28L-26 4M34 28L26 4', '#2ba86a', 7),
      rod('M-52 34Q-84 44-92 12', dark, 23),
      // A bag of beans, which is never empty.
      at(
        [-100, -14, 0.9],
        piece('M-14-30Q-40-4-34 22Q0 40 34 22Q40-4 14-30Z', '#e8b45a', written('豆', 0, 4, 26, '#8a4f1c')),
        rod('M-16-28Q0-22 16-28', RED, 6),
      ),
    ),
    head: at(
      [0, -46],
      bothSides(piece('M30-44Q44-86 72-78Q84-50 62-22Z', coat, shape('M42-44Q50-68 66-64Q70-48 58-34Z', cream))),
      piece(
        'M0-60C48-60 72-34 76 0L94 14L78 20L84 34L62 34C44 52 20 54 0 54C-20 54-44 52-62 34L-84 34L-78 20L-94 14L-76 0C-72-34-48-60 0-60Z',
        coat,
        bothSides(shape('M18-40Q36-50 46-34Q38-26 20-28Z', cream), shape('M48 0Q74-2 80 22Q60 38 42 30Z', cream)),
        shape(oval(0, 30, 32, 22), cream),
      ),
      at([0, -2, 1.14], muzzle({ eyes: 'bright', brows: '#7a2a14', iris: '#4a2a18', mouth: 'laugh' }, '#2a1a20', 25)),
    ),
    arm: inks(
      rod('M50 34Q90 34 92-2', dark, 23),
      at([94, -30], gilded(oval(0, 0, 30), line(oval(0, 0, 22), '#e08a0a', 2.6)), written('惠', 0, 0, 28, '#b05a08')),
      ball(92, 2, 13, dark),
    ),
  };
}

/**
 * The pup and its flippers are two separate pictures, so that whatever forms the edge can go
 * between them. They share this colour to look like one animal, and a change here reaches both.
 * The flippers span x -60 to 60 on a picture 126 wide, so there is little room to move them
 * outwards.
 */
const PUP = '#f4f8ff';

/** The pup looks over the edge of every question. */
export const pup = (): Picture =>
  drawing(
    [180, 180],
    piece('M-52 30H52C70 60 70 96 60 130H-60C-70 96-70 60-52 30Z', PUP),
    piece('M-54 26Q0 58 54 26L50 50Q0 76-50 50Z', '#ff6a5a', line('M-50 41Q0 66 50 41', '#ffffffaa', 4)),
    at(
      [0, -18],
      piece('M0-62C50-62 78-30 78 6C78 42 44 54 0 54C-44 54-78 42-78 6C-78-30-50-62 0-62Z', PUP),
      at([0, -4, 1.34], eyes({ brows: '#b8c4dc', iris: '#2a3a5c' }, 25)),
      bothSides(
        piece('M0 16C8 6 34 8 34 26C32 40 12 40 0 32Z', '#ffffff', spots('#98a8c8', [15, 22, 1.8], [22, 26, 1.8])),
        line('M34 22l26-5M34 28l26 3', '#98a8c8', 1.8),
        spots('#ff9aa866', [54, 22, 11]),
      ),
      piece('M-11 12Q0 4 11 12Q8 22 0 23Q-8 22-11 12Z', '#3a3050'),
      glints([40, -40, 8]),
    ),
  );

/** They lie on that edge. */
export const flippers = (): Picture =>
  drawing(
    [126, 36],
    bothSides(
      piece('M24-12C40-18 58-12 60 2C58 16 44 16 34 12C24 10 16-4 24-12Z', PUP, folds('M38 12l-2-8M48 12l-1-8', PUP)),
    ),
  );
