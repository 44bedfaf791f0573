/*
 * Draws the pictures of the dice play: the pond, the carps, the lettering, and a sheet with plain
 * and lit dice, desks and coins. The views find them by folder and key, and the dice by a number
 * after the key, such as face3 or lit5.
 */
import {
  adjust,
  fromTable,
  lettering,
  numbered,
  oneByOne,
  ownSheet,
  plate,
  rect,
  sliced,
  tones,
  under,
} from '@game/assets/art';
import { luckyCarp } from '@game/assets/fish/fish/drawings/figures/curios';
import {
  around,
  ball,
  blossom,
  folds,
  gilded,
  GILT,
  mirrored,
  piece,
  RED,
  SNOW,
  whenCaught,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, bothSides, drawing, line, oval, shape, times } from '@game/assets/fish/fish/drawings/pen';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';

const POND = 'M-400-270H400Q490-270 490-180V200Q490 290 400 290H-400Q-490 290-490 200V-180Q-490-270-400-270Z';

/**
 * The notch's corners lie on the leaf's circle, as 14² + 48² = 50², so the arc of radius 50 joins
 * them without being stretched.
 */
const pad = (x: number, y: number, scale: number, tilt: number) =>
  at([x, y, scale, tilt], piece('M0 0L-14-48A50 50 0 1 0 14-48Z', '#3cc060', around(7, folds('M0 0V44', '#3cc060'))));

/**
 * The rim is one path stroked three times, 20, 14 and 3 wide, so 3 of the brown shows on either
 * side of the gold. The ripples spread from near the spot where the die lands, from 80 by 40 to
 * 266 by 130, and grow fainter outwards.
 */
const pond = drawing(
  [1060, 620],
  shape(POND, { radial: ['#2ac8c8', '#0c7a98 0.6', '#0a4a78'] }, '#5a2a08', 20),
  line(POND, GILT, 14) + line(POND, '#fff3a0', 3),
  times(4, i => line(oval(0, -92, 80 + i * 62, 40 + i * 30), `#ffffff${['44', '30', '20', '12'][i]}`, 3)),
  bothSides(
    pad(462, 240, 1.2, -40),
    pad(392, 276, 0.65, 30),
    blossom(458, 232, 40, '#ff9ac8'),
    pad(470, -232, 0.9, 200),
  ),
);

/**
 * Indexed by face - 1, in steps from the die's middle. The 2 has (-1, 1), which die turns into
 * (-25, 26), at the lower left.
 */
const PIPS: [x: number, y: number][][] = [
  [[0, 0]],
  [
    [-1, 1],
    [1, -1],
  ],
  [
    [-1, 1],
    [0, 0],
    [1, -1],
  ],
  [
    [-1, -1],
    [1, -1],
    [-1, 1],
    [1, 1],
  ],
  [
    [-1, -1],
    [1, -1],
    [0, 0],
    [-1, 1],
    [1, 1],
  ],
  [
    [-1, -1],
    [1, -1],
    [-1, 0],
    [1, 0],
    [-1, 1],
    [1, 1],
  ],
];

/** The pips have the colour of the side that the face wins for. */
const die = (face: number, colour: string) =>
  drawing(
    [108, 108],
    piece('M-30-50H30Q50-50 50-30V30Q50 50 30 50H-30Q-50 50-50 30V-30Q-50-50-30-50Z', colour),
    ...PIPS[face - 1].map(([x, y]) => ball(x * 25, y * 26, face === 1 ? 19 : 10.5, face <= 3 ? RED : '#1c6ae0')),
  );

/**
 * Coins go from the bottom up, 9 apart, so each covers part of the one below.
 */
const pile = (x: number, y: number, count: number) =>
  times(count, i =>
    at(
      [x, y - i * 9],
      gilded('M-25 0V8A25 11 0 0 0 25 8V0Z'),
      gilded(oval(0, 0, 25, 11), line(oval(0, 0, 16, 6), '#c8780a', 2)),
    ),
  );

const red = luckyCarp();
/**
 * The character is mirrored because the whole portrait is flipped below; the two cancel out and it
 * reads the right way.
 */
const blue = luckyCarp('#2a86f0', mirrored(written('运', -4, -7, 32, '#1448a8')));

/**
 * The sad carp is a copy with another head, so the red one stays as it was. The desk light's
 * border of 44 takes in its rounded corners of 34, which keep their shape when the desk stretches
 * it.
 */
export default under('fish/game/specialPlay/luckyCrap/res/', {
  ...oneByOne({
    pond,
    redCarp: portrait(red),
    blueCarp: adjust(portrait(blue), { flip: true }),
    sadCarp: adjust(portrait({ ...red, head: whenCaught(red.head) }), { saturate: 0.45 }),
    ...fromTable({ title: '幸运锦鲤', allWon: '大获全胜', lost: '就差一点点' }, text =>
      lettering(text, 64, { tone: 'gold', shadow: 3 }),
    ),
  }),
  ...ownSheet('carpTable', {
    ...under(
      'face',
      numbered(1, 6, face => die(face, SNOW)),
    ),
    ...under(
      'lit',
      numbered(1, 6, face => adjust(die(face, '#fff3b0'), { glow: '#ffe680' })),
    ),
    leftDesk: plate([120, 120], { ...tones.red, rim: '#ffe680' }, { corner: 28, rim: 5, gloss: 0.08 }),
    rightDesk: plate([120, 120], { ...tones.blue, rim: '#ffe680' }, { corner: 28, rim: 5, gloss: 0.08 }),
    deskLight: sliced(rect(110, '#fff6c055', { corner: 34, stroke: '#fff6c0', strokeWidth: 7 }), 44),
    stack: drawing([110, 90], pile(0, 8, 5), pile(-26, 20, 3), pile(26, 22, 2)),
  }),
});
