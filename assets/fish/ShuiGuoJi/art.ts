import {
  adjust,
  BACKDROP_SIZE,
  beam,
  canvas,
  circle,
  emblem,
  emoji,
  fromTable,
  glow,
  layers,
  lettering,
  numbered,
  oneByOne,
  type Picture,
  plate,
  rect,
  sliced,
  sparkle,
  star,
  under,
} from '@game/assets/art';
import { at, drawing, glints, line, moved, oval, shape, solid, times } from '@game/assets/fish/fish/drawings/pen';
import { CELL, RES, WINDOW } from './parts/measures';

const GILT = ['#fff3a0', '#ffc21a', '#e07f0a'];
const WINE = '#4a0a24';
const LACQUER = { top: '#f0445c', bottom: '#94123a', rim: '#ffd65a', edge: WINE, ink: '#ffffff' };
const FRUITS = 'cherries lemon tangerine grapes watermelon banana strawberry pineapple green-apple bell'.split(' ');

const named = (picture: Picture, name: string, tone: 'blue' | 'gold') =>
  layers(adjust(picture, { at: [0, 8] }), lettering(name, 32, { tone, at: [0, -32] }));

const bar = layers(
  plate([116, 64], { top: '#4a4a68', bottom: '#14142a', rim: '#ffd65a', edge: '#000010', ink: '#fff' }, { corner: 14 }),
  lettering('BAR', 42, { fill: '#ffffff', edge: '#000010', at: [0, 3] }),
);
const sevens = lettering('777', 68, { fill: ['#ff9a7a', '#f01e2c', '#a80a1e'], edge: WINE, glow: '#ffd23c' });
const free = named(emoji('gem-stone', 80, { glow: '#7fe6ff' }), '免费', 'blue');
const chest = named(emoji('money-bag', 84, { glow: '#ffd23c' }), '奖池', 'gold');
const SYMBOLS = [...FRUITS.map(name => emoji(name, 90, { shadow: 3 })), bar, free, chest, sevens];

const palm = (side: number) =>
  moved(
    `scale(${side} 1) translate(610 0)`,
    shape('M30 320Q50 60-6-170L12-176Q84 50 70 320Z', '#2a0c48'),
    times(7, i => at([2, -172, 1, 150 + i * 40], shape('M0 0Q80-62 190 14Q90-14 0 0Z', i % 2 ? '#2a0c48' : '#3c1460'))),
  );

/** A beach at dusk. */
const beach = drawing(
  BACKDROP_SIZE,
  shape('M-693-320H693V110H-693Z', ['#26105e', '#7a2a9a', '#f0588a', '#ffb45a']),
  glints(
    ...Array.from({ length: 26 }, (_, i): [number, number, number] => [
      ((i * 397) % 1380) - 690,
      -310 + ((i * 83) % 190),
      3 + (i % 4),
    ]),
  ),
  shape(oval(500, 96, 74), ['#fff3a0', '#ff9a4a']),
  shape('M-693 100H693V320H-693Z', ['#b04a9a', '#3a1a78', '#1c0c48']),
  line(
    times(24, i => `M${((i * 233) % 1380) - 700} ${112 + ((i * 37) % 110)}h${40 + (i % 4) * 16}`),
    '#ffc8a055',
    3,
  ),
  palm(1),
  palm(-1),
);

const [WIDTH, HEIGHT] = [WINDOW[0] + 76, WINDOW[1] + 76];
const DRUM = ['#c9a878', '#fff6e2 0.2', '#ffffff 0.5', '#fff6e2 0.8', '#c9a878'];

const cabinet = layers(
  rect([WIDTH, HEIGHT], GILT, { corner: 40, stroke: WINE, strokeWidth: 3, shadow: 8 }),
  rect([WIDTH - 12, HEIGHT - 12], ['#e0304e', '#7e0e34'], { corner: 35 }),
  rect([WINDOW[0] + 14, WINDOW[1] + 14], GILT, { corner: 14, stroke: WINE, strokeWidth: 2 }),
  rect(WINDOW, WINE, { corner: 8 }),
  ...[-2, -1, 0, 1, 2].map(reel => rect([CELL[0] - 5, WINDOW[1]], DRUM, { corner: 8, at: [reel * CELL[0], 0] })),
);

/** A market stall's roof. */
const awning = drawing(
  [880, 96],
  times(14, i => {
    const [top, low] = [(i - 7) * 54, (i - 7) * 62];
    const cloth = i % 2 ? ['#ffffff', '#ffe2c0'] : ['#ff6a7a', '#d81e44'];
    return solid(`M${top}-44h54L${low + 62} 16a31 26 0 0 1-62 0Z`, cloth, WINE);
  }),
);

const bulb = (colour: string) => layers(glow(46, colour), circle(15, { radial: ['#ffffff', colour] }));

const TROPHIES = { '777': sevens, manbar: bar, free: emoji('gem-stone', 88), baojiang: emoji('money-bag', 92) };
const MOTTOES: Record<string, string> = { '777': '幸运连七', manbar: '大满贯', free: '免费旋转', baojiang: '奖池爆奖' };

export default under(`${RES}/`, {
  ...under(
    'fruits/gui-lfj-icon-',
    numbered(1, SYMBOLS.length, kind => canvas([136, 108], SYMBOLS[kind - 1])),
  ),
  beach,
  cabinet,
  awning,
  socket: circle(15, ['#6a1430', '#a84a3a'], { stroke: WINE, strokeWidth: 1.5 }),
  bulbGold: bulb('#ffd23c'),
  bulbPink: bulb('#ff6ad8'),
  bulbBlue: bulb('#7fe6ff'),
  ring: rect([136, 102], '#ffe68033', { corner: 20, stroke: '#ff9a1c', strokeWidth: 6, glow: '#ffd23c' }),
  beam: sliced(
    rect([32, 12], ['#c0c0c0', '#ffffff', '#a0a0a0'], { corner: 6, stroke: '#606060', strokeWidth: 1.5 }),
    [8, 0, 8, 0],
  ),
  board: plate([120, 120], LACQUER, { corner: 26, rim: 4, gloss: 0.2 }),
  hollow: sliced(rect([48, 40], ['#1c0618', '#3c0c2c'], { corner: 14, stroke: '#ffc21a', strokeWidth: 2 }), 16),
  drum: rect([40, 57], DRUM, { corner: 6, stroke: WINE, strokeWidth: 1.5 }),
  jackpot: lettering('奖池', 40, { tone: 'gold', shadow: 3 }),
  back: emblem('return-arrow', 48, { tone: 'silver' }),
  seat: circle(76, GILT, { stroke: WINE, strokeWidth: 2, shadow: 3 }),
  won: lettering('恭喜得奖', 58, { tone: 'gold', shadow: 4 }),
  stars: canvas(
    420,
    ...Array.from({ length: 10 }, (_, i) => (i % 2 ? sparkle(36) : star(40, GILT))).map((picture, i) =>
      adjust(picture, { at: [180 * Math.cos(i * 0.628), 180 * Math.sin(i * 0.628)] }),
    ),
  ),
  searchlight: beam([150, 300], '#ffd88a', { head: 0.06, rotate: 90, blur: 2 }),
  ...oneByOne(
    under(
      'winsfx/',
      fromTable(TROPHIES, (trophy, name) =>
        canvas(
          [440, 420],
          adjust(trophy, { scale: 1.9, at: [0, 122], shadow: 6 }),
          lettering(MOTTOES[name], 76, { tone: 'gold', at: [0, 20], shadow: 4 }),
        ),
      ),
    ),
  ),
});
