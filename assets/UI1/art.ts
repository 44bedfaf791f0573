/*
 * Draws the pictures for the shows of winnings: titles, digits of the sum, crests, plates, and the
 * parts of the reels. Small helpers fix the look of a title, a digit or a figure, and the table at
 * the end gives the results their paths. Prefabs put these paths together from parts, such as
 * "title-" and a look, so a key renamed here must be renamed there as well.
 */
import {
  adjust,
  canvas,
  circle,
  emoji,
  fromTable,
  layers,
  lettering,
  numbered,
  oneByOne,
  ownSheet,
  plate,
  rect,
  sliced,
  star,
  tones,
  under,
} from '@game/assets/art';
import { crest, METALS, sumPlate } from './crests';
import { winners } from './winners';

const { gold } = tones;
/**
 * The number after a colour is its place in the gradient, from 0 to 1.
 */
const SHINY = ['#ffffff', '#fff3a6 0.3', '#ffc928 0.6', '#f7861c'];

const title = (text: string) => lettering(text, 84, { fill: SHINY, edge: '#8a1c08', outline: '#fff3c0', shadow: 6 });
/**
 * The same words in the same size as `title`, but plain white, so that it covers the title exactly
 * when it is laid over it as a gleam.
 */
const shine = (text: string) => lettering(text, 84, { fill: '#ffffff', edge: 'none' });

/**
 * The stops at 0.5 and 0.52 almost meet, which makes a sharp line across the middle, like a
 * reflection in metal.
 */
const POLISHED = ['#ffffff', '#fff3a0 0.3', '#ffd83a 0.5', '#ff9d14 0.52', '#ffcf3a'];
/** For a sum across half of the screen. Drawn small and enlarged, it gets a line that is neither thin nor clumsy. */
function digit(text: string) {
  // Enlarged by 2.4, the letters of 52 come out at about 125, and the outline grows with them.
  const small = lettering(text, 52, { fill: POLISHED, edge: 'none', outline: '#5a0d06' });
  // Every digit gets the same frame, so a 1 takes as much room as an 8.
  return canvas([84, 116], adjust(small, { scale: 2.4, at: [0, 2] }));
}

/**
 * The heap turns its coins by place and row so that they don't look stamped: the third coin of the
 * second row is turned by 2 * 47 + 31 = 125 degrees.
 */
const figure = (glyph: string, size: number, at: readonly [number, number], rotate = 0) =>
  emoji(glyph, size, { at, rotate, shadow: true });

/** Row upon row, the nearest in front. */
const heapOfBeans = adjust(
  layers(
    ...[2, 3, 4, 5, 4].flatMap((count, row) =>
      Array.from({ length: count }, (_, i) =>
        figure(
          'coin',
          96,
          [(i - (count - 1) / 2) * 70, 88 - row * 42 - Math.abs(i - (count - 1) / 2) * 9],
          i * 47 + row * 31,
        ),
      ),
    ),
  ),
  { scale: 0.86, outline: '#fffbe0', glow: '#1c0430' },
);

/**
 * Prefixes add up: "carp" becomes "UI1/res/title-carp". The crests and plates take their names
 * from the keys of `METALS`, and `BigWin` asks for them by the same names. The winners are spread
 * first, so a later entry with an equal key would replace theirs.
 */
export default under('UI1/', {
  ...winners,
  ...oneByOne(under('res/crest-', fromTable(METALS, crest))),
  ...oneByOne(under('res/plate-', fromTable(METALS, sumPlate))),
  ...ownSheet(
    'sum',
    under(
      'res/sum-',
      numbered(0, 9, value => digit(String(value))),
    ),
  ),
  'excellent/img/title': title('太棒了'),
  'excellent/img/title_gx': shine('太棒了'),
  'excellent/img/gxhd': title('恭喜获得'),
  'excellent/img/gxhd_gx': shine('恭喜获得'),
  ...under('res/', {
    ...under(
      'title-',
      fromTable(
        {
          riches: '满载而归',
          carp: '锦鲤送福',
          change: '嫦娥献宝',
          yudi: '玉帝赐福',
          winner: '大丰收',
          jackpot: '喜中大奖',
          reels: '幸运倍数',
          level: '升级啦',
          spar: '恭喜获得晶石',
          crystal: '水晶礼券',
        },
        title,
      ),
    ),
    ...under('figure-', {
      riches: heapOfBeans,
      dragon: figure('dragon-face', 76, [0, 0]),
    }),
    star: star(40, ['#fffbe0', '#ffd428'], { inner: 0.52, stroke: '#a85a08', strokeWidth: 3 }),
    scorePlate: plate(
      [200, 92],
      { ...tones.red, top: '#e2402f', bottom: '#8f1218', edge: '#5a0a0c', rim: gold.top },
      { corner: 44, rim: 5, foot: 5, shadow: 5, gloss: 0.14 },
    ),
    cabinet: plate(
      [160, 160],
      { ...tones.purple, rim: gold.top },
      { corner: 34, rim: 6, foot: 6, shadow: 6, gloss: 0.1 },
    ),
    reel: sliced(
      rect([60, 120], ['#b98a4a', '#fffdf4 0.25', '#ffffff 0.7', '#b98a4a'], {
        corner: 14,
        stroke: gold.edge,
        strokeWidth: 3,
      }),
      14,
    ),
    medal: canvas(
      210,
      star(206, [gold.rim, gold.top, gold.bottom], { points: 12, inner: 0.8, stroke: gold.edge, strokeWidth: 3 }),
      circle(
        138,
        { radial: [tones.blue.top, tones.blue.bottom, tones.blue.edge] },
        { stroke: gold.edge, strokeWidth: 3 },
      ),
    ),
    wing: adjust(emoji('wing', 150, { tint: '#ffd75a', shadow: true }), { rotate: -8 }),
  }),
});
