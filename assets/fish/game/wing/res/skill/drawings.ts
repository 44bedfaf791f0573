/*
 * Holds the vector drawings for the wing skills: a fire bird, a lotus, two queens and what they
 * strike with. Each is centred on the origin with y growing downwards, and later shapes cover
 * earlier ones. Parts that get repeated in a circle, such as petals and icicles, have their root
 * at the origin and point up, so that turning them fans them out around one point.
 */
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

const SCARLET = '#f0382a';

/** The bird flies to the left. Its wing beats about its picture's centre. */
export const birdBody = drawing(
  [280, 150],
  times(3, i => {
    // Gives the three tail feathers the heights -34, 0 and 34. The middle one is golden.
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

/**
 * Six feathers turn from 72 degrees down to -3 and grow from 66 to 91, which still fits the half
 * height of 95. Four shorter golden ones cover their roots. All start at the origin, the point the
 * wing beats about.
 */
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

/**
 * The root lies at the origin and the tip at -length, so the length must stay below half the side
 * of the picture when petals form a ring: 110 in a picture of 230.
 */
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
/**
 * Moved down by 14, half its length, so that a single petal is centred and tumbles about its
 * middle.
 */
export const loosePetal = drawing([30, 30], at([0, 14], petal(28, '#ff9ac8')));

/**
 * Widest at 0.6 of its length: with 140 the shoulders lie at -84, 28 to either side. The ice
 * strike turns such a spike upside down and moves it up by 70, so it runs from -70 to 70 with the
 * point below.
 */
const icicle = (length: number) =>
  chip(`M0 ${-length}L${length / 5} ${-length * 0.6}L0 0L${-length / 5} ${-length * 0.6}Z`, '#8fdcff');

/**
 * What sets one queen apart from the other. Inside this module the name hides the browser's global
 * Element type.
 */
interface Element {
  dress: string;
  light: string;
  hair: string;
  jewel: string;
  /**
   * Used for both the diadem and the head of the staff, so it has to be drawn from the origin
   * upwards.
   */
  spike: Ink;
  eyes: 'lashes' | 'fierce';
}

/**
 * Both queens share this figure, and colours do double duty: the dress also tints the brows and
 * the halo, the jewel also the irises. The spikes and the ball sit at -80, the staff's upper end.
 */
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
  // The order is the depth: the halo and streamer lie behind, and the arm with the staff passes in
  // front of the head.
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
/**
 * Ten flames stand 36 degrees apart, so turning the smaller ring by 18 puts its flames into the
 * gaps.
 */
export const fireBurst = drawing(
  [260, 260],
  around(10, flame(0, -70, 1.35)),
  moved('rotate(18)', around(10, flame(0, -36, 0.9, 0, '#ff9a24'))),
);

/** They fall point first. */
export const iceStrike = drawing([70, 150], at([0, -70], moved('rotate(180)', around(2, icicle(84), 26), icicle(140))));
/**
 * The ball is drawn over the flame's lower part and forms the head that falls first.
 */
export const fireStrike = drawing([80, 150], flame(0, 30, 2), ball(0, 36, 18, '#ffb02e'));
