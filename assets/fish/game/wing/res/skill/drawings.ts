import { diadem, face, tresses } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  around,
  ball,
  chip,
  flame,
  folds,
  GILT,
  piece,
  rod,
  spiky,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { gown, halo, person, shaft, streamer } from '@game/assets/fish/fish/drawings/figures/wardrobe';
import {
  at,
  bothSides,
  drawing,
  fierceEye,
  gem,
  type Ink,
  line,
  moved,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

const [COAT, STRIPE, CREAM] = ['#ff9a24', '#3a2030', '#fff3d8'];

/** The tiger is seen from above and runs upwards. Its legs and its tail swing about their pictures' centres. */
export const tigerBody = drawing(
  [120, 200],
  piece(
    'M0-50C40-50 40-10 32 20C44 60 30 84 0 84C-30 84-44 60-32 20C-40-10-40-50 0-50Z',
    COAT,
    times(6, i =>
      bothSides(
        shape(`M4 ${-20 + i * 17}Q24 ${-28 + i * 17} 44 ${-14 + i * 17}Q24 ${-16 + i * 17} 4 ${-20 + i * 17}Z`, STRIPE),
      ),
    ),
  ),
  at(
    [0, -58],
    bothSides(piece('M26-14L52 2L42 8L48 20L24 22Z', CREAM), piece(oval(27, 22, 12), COAT, spots(STRIPE, [27, 23, 6]))),
    piece(
      'M0-36C22-36 38-16 38 4C38 24 20 30 0 30C-20 30-38 24-38 4C-38-16-22-36 0-36Z',
      COAT,
      shape(oval(0, -31, 19, 15), CREAM),
      line('M-9 5H9M-7 13H7M-11 21H11M0 5V21', STRIPE, 3),
      bothSides(shape('M40 0L22 6L40 10Z', STRIPE)),
    ),
    bothSides(
      at([16, -9, 1, 180], fierceEye(0, 0, 7, STRIPE, '#e8ff8a')),
      line('M14-29L38-36M15-25L40-27', '#fff', 1.5),
    ),
    chip('M-7-36H7L0-28Z', '#c83a4a'),
  ),
);

export const tigerLeg = drawing(
  [44, 150],
  rod('M0 0V-46', COAT, 20),
  line('M-9-16H6M-6-30H9', STRIPE, 4),
  times(3, i => chip(`M${-11 + i * 8}-60l3-12l3 12Z`, '#ffffff')),
  piece(oval(0, -52, 14, 12), CREAM),
);

const TAIL = 'M0 0C0 26 16 36 4 66';
export const tigerTail = drawing(
  [50, 156],
  rod(TAIL, COAT, 11),
  `<g stroke-dasharray="6 10" stroke-linecap="butt">${line(TAIL, STRIPE, 11)}</g>`,
);

const SCARLET = '#f0382a';

/** The bird flies to the left. Its wing beats about its picture's centre. */
export const birdBody = drawing(
  [280, 150],
  times(3, i => {
    const y = -34 + 34 * i;
    return (
      rod(`M26 6C60 ${6 + y / 3} 80 ${y + 24} 108 ${y}`, i === 1 ? GILT : '#ff7a24', 7) + flame(114, y - 3, 0.62, 70)
    );
  }),
  line('M-2 26L-12 44l-9 2m9-2l-2 9M10 24L4 44l-9 3m9-3v9', '#c8780a', 3.4),
  piece(
    'M-62-22C-58-44-30-44-28-20C-20-6 20-14 44 4C26 32-30 38-48 8C-52-2-62-8-62-22Z',
    SCARLET,
    shape(oval(-24, 26, 38, 20), '#ffd23c'),
  ),
  flame(-36, -46, 0.56, 34, '#ffb02e'),
  chip('M-59-28L-82-16L-58-14Z', GILT),
  moved('translate(-48 -25) scale(-1 1)', fierceEye(0, 0, 5.5, '#7a1208')),
);

export const birdWing = drawing(
  [190, 190],
  times(6, i =>
    moved(
      `rotate(${72 - i * 15})`,
      piece(`M0 0C-14-30-12-${56 + i * 4} 0-${66 + i * 5}C12-${56 + i * 4} 14-30 0 0Z`, i % 2 ? '#ff7a24' : SCARLET),
    ),
  ),
  times(4, i => moved(`rotate(${62 - i * 20})`, chip('M0 0C-10-16-8-34 0-44C8-34 10-16 0 0Z', '#ffd23c'))),
);

/** It points up. */
export const fireDart = drawing(
  [60, 110],
  flame(0, 8, 1.1, 180),
  bothSides(chip('M0-18Q18-22 27 6Q12-4 0 2Z', '#ffd23c')),
  piece('M0-44Q14-20 0 8Q-14-20 0-44Z', SCARLET),
);

const petal = (length: number, colour: string) =>
  piece(
    `M0 0C${-length * 0.42} ${-length * 0.4} ${-length * 0.26} ${-length * 0.8} 0 ${-length}C${length * 0.26} ${-length * 0.8} ${length * 0.42} ${-length * 0.4} 0 0Z`,
    colour,
    shape(oval(0, 0, length * 0.5), '#ffffff88'),
    folds(`M0 0V${-length * 0.8}`, colour, 1.5),
  );

export const lotusPad = drawing(
  [250, 250],
  piece(oval(0, 0, 118), '#2fc88a', around(14, folds('M0-20V-112', '#2fc88a'))),
);
export const lotusOuter = drawing([230, 230], around(10, petal(110, '#ff7ab8')));
export const lotusInner = drawing(
  [160, 160],
  around(8, petal(74, '#ffc2e0')),
  piece(oval(0, 0, 20), '#ffe14a', around(6, spots('#c8780a', [0, -11, 3]))),
);
export const loosePetal = drawing([30, 30], at([0, 14], petal(28, '#ff9ac8')));

const icicle = (length: number) =>
  chip(`M0 ${-length}L${length / 5} ${-length * 0.6}L0 0L${-length / 5} ${-length * 0.6}Z`, '#8fdcff');

interface Element {
  dress: string;
  light: string;
  hair: string;
  jewel: string;
  spike: Ink;
  eyes: 'lashes' | 'fierce';
}

function queenOf({ dress, light, hair, jewel, spike, eyes }: Element) {
  const { back, body, head, arm } = person({
    outfit: gown(dress, light, jewel),
    head: [
      tresses(hair),
      face({ fringe: 'parted', hair, eyes, iris: jewel, brows: dress, mouth: 'lips' }),
      diadem(5, spike),
      gem(0, -32, 6, jewel),
    ],
    holds: shaft(light, -80, 60) + at([0, -80], around(3, spike, 70), ball(0, 0, 9, jewel)),
    back: [halo(dress, 84), streamer(light)],
  });
  return drawing([300, 300], back, body, head, arm);
}

export const iceQueen = queenOf({
  dress: '#3a9af0',
  light: '#e4f8ff',
  hair: '#dff0ff',
  jewel: '#2a6ae0',
  spike: icicle(42),
  eyes: 'lashes',
});
export const fireQueen = queenOf({
  dress: '#e0281c',
  light: '#ffd23c',
  hair: '#ff7a24',
  jewel: '#c8102e',
  spike: flame(0, -12, 0.7),
  eyes: 'fierce',
});

/** What bursts from the ground where each queen strikes. */
export const iceBurst = drawing(
  [260, 260],
  around(9, icicle(124)),
  moved('rotate(20)', around(9, icicle(76))),
  chip(spiky(6, 36, 16), '#ffffff'),
);
export const fireBurst = drawing(
  [260, 260],
  around(10, flame(0, -70, 1.35)),
  moved('rotate(18)', around(10, flame(0, -36, 0.9, 0, '#ff9a24'))),
);

/** They fall point first. */
export const iceStrike = drawing([70, 150], at([0, -70], moved('rotate(180)', around(2, icicle(84), 26), icicle(140))));
export const fireStrike = drawing([80, 150], flame(0, 30, 2), ball(0, 36, 18, '#ffb02e'));
