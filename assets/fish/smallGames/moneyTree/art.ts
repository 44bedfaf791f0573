/*
 * Draws the money tree's pictures and exports them under the folder that its screens read from.
 * Small helpers for coins, ingots and clouds return ink that can be placed repeatedly, and the
 * larger drawings stack such pieces from back to front. Inside a drawing y grows downwards, while
 * the positions given to adjust grow upwards, so the two kinds of coordinates can't be swapped.
 */
import { adjust, BACKDROP_SIZE, canvas, eventLook, layers, lettering, under } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  eye,
  glints,
  GOLD,
  type Ink,
  limb,
  line,
  moved,
  oval,
  shape,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

const look = 'fish/smallGames/moneyTree';
const BARK = '#4e2a12';

/**
 * The third argument is a radius: the coin is drawn at radius 20 and scaled by r / 20, so 10 gives
 * half size.
 */
const coin = (x: number, y: number, r: number): Ink =>
  at(
    [x, y, r / 20],
    gilded(oval(0, 0, 20)),
    line(oval(0, 0, 15), '#c2700a', 1.4),
    shape('M-5-5h10v10h-10Z', GOLD.edge),
  );

/**
 * Unlike the coin, this takes a scale; at 1 the ingot is 88 wide.
 */
const ingot = (x: number, y: number, scale: number): Ink =>
  at([x, y, scale], gilded(oval(0, -12, 20, 18)), gilded('M-44-20Q0 6 44-20Q36 24 0 24Q-36 24-44-20Z'));

/**
 * Holds the centre and horizontal radius of each leafy oval; later ovals cover earlier ones.
 */
const BOUGHS = [
  [-170, 40, 84],
  [170, 40, 84],
  [-110, -46, 92],
  [110, -46, 92],
  [0, -76, 96],
  [-66, 50, 88],
  [66, 50, 88],
];

/**
 * The coins follow a spiral, turning 2.4 radians each time while the distance grows with the
 * square root, which spreads them evenly. Coin 0 lands at x 47, y -8, and the last lies on an
 * ellipse of about 220 by 127, within the 540 by 380 picture.
 */
const crown = drawing(
  [540, 380],
  ...BOUGHS.map(([x, y, r]) => solid(oval(x, y, r, r * 0.86), ['#b6f06a', '#2f9e4a'], '#145a2a')),
  times(22, i =>
    coin(Math.cos(i * 2.4) * 47 * Math.sqrt(i + 1), Math.sin(i * 2.4) * 27 * Math.sqrt(i + 1) - 8, 17 + (i % 3) * 3),
  ),
  bothSides(line('M196 104V140M110 120V160', '#e23a3c', 4), coin(196, 150, 17), ingot(110, 170, 0.6)),
  glints([-150, -100, 14], [200, -30, 11], [40, -140, 10]),
);

/** A smiling trunk in a treasure bowl. */
const trunk = drawing(
  [340, 330],
  limb('M-20-70Q-70-90-100-146M20-70Q70-90 100-146', '#b9794a', BARK, 26),
  solid('M-42-160H42Q36-20 76 70H-76Q-36-20-42-160Z', { across: ['#96582f', '#d89a62', '#96582f'] }, BARK),
  eye(-20, -36, 13),
  eye(20, -36, 13),
  bothSides(spots('#ff8f6c99', [36, -10, 9])),
  shape('M-16-10Q0 22 16-10Z', '#8a1214', BARK),
  times(9, i => coin(i * 30 - 120, 54 + (i % 2) * 8, 20)),
  solid(
    'M-150 66H150Q140 150 70 156H-70Q-140 150-150 66Z',
    ['#ff7a5c', '#b81c1c'],
    '#5a0c0c',
    line('M-160 72H160M-160 150H160', '#ffc21a', 12),
  ),
  ingot(0, 114, 0.9),
);

const cloud = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    shape(
      'M-90 20a26 26 0 0 1 12-48a40 40 0 0 1 74-16a32 32 0 0 1 56 18a24 24 0 0 1 20 46Z',
      ['#ffffff', '#ffe9c0'],
      '#f0b45a',
    ),
    line('M-40-4a14 14 0 1 1 22 8', '#f0b45a'),
  );

/**
 * Painted from the sky forwards, so the hills cover the lower rays. The 14 rays, 25.7 degrees
 * apart, close the circle and spread from x -220, where the screen places the tree.
 */
const sunrise = drawing(
  BACKDROP_SIZE,
  shape('M-693-320H693V320H-693Z', ['#ff9d4a', '#ffd97a', '#fff3c8']),
  at(
    [-220, 40],
    times(14, i => moved(`rotate(${i * 25.7})`, shape('M0 0L1100-110V110Z', '#ffffff26'))),
  ),
  cloud(-590, -200, 1.2) + cloud(60, -250, 0.8) + cloud(610, -60, 1.3) + cloud(-620, 60, 0.8),
  shape('M-693 190Q-500 90-300 180T200 170T693 160V320H-693Z', ['#f0b040', '#e08a24']),
  shape('M-693 260Q-220 170 200 250T693 240V320H-693Z', ['#9be06a', '#3a9a4a']),
  ingot(-520, 270, 1.1) + ingot(-460, 292, 0.7) + ingot(20, 286, 0.8) + coin(-580, 296, 18) + coin(80, 298, 16),
);

const RULES = [
  '花费幸运豆摇一摇，摇下满树幸运豆',
  '每摇一次，价格与最高奖励都会提升',
  'VIP等级越高，每日可摇次数越多',
  '次数与价格每日0点重置',
];
function rule(text: string, index: number) {
  const y = 120 - 80 * index;
  const words = lettering(text, 28, { fill: '#6b3d14', edge: '#fff5dc' });
  return layers(
    adjust(drawing([44, 44], coin(0, 0, 18)), { at: [-280, y] }),
    adjust(words, { at: [words.size[0] / 2 - 232, y] }),
  );
}

/**
 * The screens ask for these pictures by path, so renaming a key here means changing its users too.
 */
export default {
  ...eventLook(look, {
    title: '摇钱树',
    letters: { fill: ['#fffbd8', '#ffd23c', '#f7901c'], edge: '#145a2a' },
    backdrop: sunrise,
    frame: { top: '#f0503c', bottom: '#9c1620', rim: '#ffd65a', edge: '#5a0c0c', ink: '#ffffff' },
    paper: '#fff5dc',
    figure: crown,
    sideType: 238,
    token: drawing([96, 70], ingot(0, 4, 1)),
  }),
  ...under(`${look}/`, {
    crown,
    trunk,
    coin: drawing([44, 44], coin(0, 0, 20)),
    rules: canvas([640, 320], ...RULES.map(rule)),
    won: lettering('财源滚滚', 76, { tone: 'gold', shadow: 4 }),
  }),
};
