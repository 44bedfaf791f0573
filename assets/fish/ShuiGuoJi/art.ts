/*
 * Draws the pictures of the slot machine and exports them as one table, keyed by path below `RES`.
 * Colours and small drawings are defined first and then reused: `sevens` and `bar` serve both as
 * reel symbols and as trophies, and `DRUM` shades both the reels and the jackpot digits. `CELL`
 * and `WINDOW` come from the same measures that the prefabs use, so the painted reels lie exactly
 * where the moving ones are placed. The order of `SYMBOLS` gives the symbol pictures their
 * numbers.
 */
import {
  adjust,
  alpha,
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
import {
  at,
  drawing,
  glints,
  line,
  moved,
  oval,
  type Place,
  shape,
  solid,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import { spiky } from '@game/assets/fish/fish/drawings/figures/strokes';
import { CELL, RES, WINDOW } from './parts/measures';

const GILT = ['#fff3a0', '#ffc21a', '#e07f0a'];
const WINE = '#4a0a24';
const LACQUER = { top: '#f0445c', bottom: '#94123a', rim: '#ffd65a', edge: WINE, ink: '#ffffff' };
/**
 * The order counts: these ten take the numbers 1 to 10 in the symbol file names.
 */
const FRUITS = 'cherries lemon tangerine grapes watermelon banana strawberry pineapple green-apple bell'.split(' ');

/**
 * Picture and caption shift in opposite directions, by 8 and 32, so that the caption covers the
 * picture's edge rather than its middle.
 */
const named = (picture: Picture, name: string, tone: 'blue' | 'gold') =>
  layers(adjust(picture, { at: [0, 8] }), lettering(name, 32, { tone, at: [0, -32] }));

const bar = layers(
  plate([116, 64], { top: '#4a4a68', bottom: '#14142a', rim: '#ffd65a', edge: '#000010', ink: '#fff' }, { corner: 14 }),
  lettering('BAR', 42, { fill: '#ffffff', edge: '#000010', at: [0, 3] }),
);
const sevens = lettering('777', 68, { fill: ['#ff9a7a', '#f01e2c', '#a80a1e'], edge: WINE, glow: '#ffd23c' });
const free = named(emoji('gem-stone', 80, { glow: '#7fe6ff' }), '免费', 'blue');
const chest = named(emoji('money-bag', 84, { glow: '#ffd23c' }), '奖池', 'gold');
/**
 * A symbol's kind is its place here plus one: after the ten fruits come `bar` as 11, `free` as 12,
 * `chest` as 13 and `sevens` as 14. Inserting or moving an entry renumbers the pictures behind it,
 * while the game data goes on naming kinds by number.
 */
const SYMBOLS = [...FRUITS.map(name => emoji(name, 90, { shadow: 3 })), bar, free, chest, sevens];

/**
 * `side` is 1 or -1; the scale is applied after the shift of 610, so -1 mirrors the whole palm to
 * the other edge. The seven leaves stand 40 degrees apart, from 150 to 390, which leaves a gap of
 * 120 degrees in the crown.
 */
const palm = (side: number) =>
  moved(
    `scale(${side} 1) translate(610 0)`,
    shape('M30 320Q50 60-6-170L12-176Q84 50 70 320Z', '#2a0c48'),
    times(7, i => at([2, -172, 1, 150 + i * 40], shape('M0 0Q80-62 190 14Q90-14 0 0Z', i % 2 ? '#2a0c48' : '#3c1460'))),
  );

/** A long cloud, lit from below by the low sun. */
const cloud = (x: number, y: number, scale: number) =>
  at(
    [x, y, scale],
    shape(
      'M-150 24C-176 24-172-2-142-2C-136-26-100-30-84-14C-66-44-14-44 0-18C20-36 62-32 70-8C100-20 132-8 134 8C164 6 168 24 146 24Z',
      ['#8a3ab8', '#e0609a 0.6', '#ffb08a'],
    ),
  );

const LAMPS = ['#ffd23c', '#ff7ab8', '#7fe6ff', '#a8f06a'];

/** A sagging string of coloured lamps. */
function lamps([x, y]: Place, [endX, endY]: Place) {
  // The string is a quadratic curve whose control point lies `sag` below the middle of the
  // straight line. At the share `along`, such a curve is at `width * along` across and `2 * sag *
  // along * (1 - along)` below the straight line, so the lamps follow it exactly; 8 more hangs
  // them under it. Halfway the dip is 42, half of `sag`. The half step in `along` keeps lamps off
  // the ends, where two strings meet.
  const [width, drop, sag] = [endX - x, endY - y, 84];
  return at(
    [x, y],
    line(`M0 0Q${width / 2} ${drop / 2 + sag} ${width} ${drop}`, '#2a0c48', 3),
    times(8, i => {
      const along = (i + 0.5) / 8;
      const [left, top] = [width * along, drop * along + 2 * sag * along * (1 - along) + 8];
      const colour = LAMPS[i % LAMPS.length];
      return (
        shape(oval(left, top, 26), { radial: [alpha(colour, 0.6), alpha(colour, 0)] }) +
        shape(oval(left, top, 8, 10), ['#ffffff', colour])
      );
    }),
  );
}

/**
 * Used twice: the strings of lamps are hung from these tops, and the poles are drawn down from
 * them. Moving a place here moves both.
 */
const POLES = [-330, 0, 330].map((x): Place => [x, -372]);
/** From palm to palm. */
const LINE: Place[] = [[-608, -178], ...POLES, [608, -178]];

/**
 * The tilt is taken from the position, so each starfish lies differently yet the same in every
 * build. The remainder keeps the sign of `x`: -600 gives -40 degrees, 452 gives 32.
 */
const starfish = (x: number, y: number, colour: string) =>
  at([x, y, 1, x % 70], shape(spiky(5, 20, 9), ['#ffe0a0', colour], WINE, 2));

/**
 * Tilted like the starfish, but by less than 40 degrees, so the shell stays mostly upright: 590
 * gives 30, and -520 gives none.
 */
const cockle = (x: number, y: number) =>
  at(
    [x, y, 1, x % 40],
    shape('M0 16C-30 6-24-18 0-18S30 6 0 16Z', ['#ffffff', '#ffb8d0'], WINE, 2),
    line('M0 12V-14M0 12L-12-9M0 12L12-9', '#d8708a', 2),
  );

/** A beach at dusk, higher than the stage: a tablet shows more sky and sand. */
const beach = drawing(
  [BACKDROP_SIZE[0], 860],
  shape('M-693-430H693V110H-693Z', ['#42209a', '#8a2ea4 0.4', '#f0588a 0.76', '#ffb45a']),
  cloud(-420, -366, 1),
  cloud(150, -384, 1.2),
  cloud(-560, -252, 1.1),
  cloud(560, -286, 1.2),
  glints(
    ...Array.from({ length: 36 }, (_, i): [number, number, number] => [
      ((i * 397) % 1380) - 690,
      -420 + ((i * 83) % 300),
      3 + (i % 4),
    ]),
  ),
  shape(oval(500, 96, 74), ['#fff3a0', '#ff9a4a']),
  shape('M-693 100H693V320H-693Z', ['#b04a9a', '#5a2a98 0.6']),
  line(
    times(24, i => `M${((i * 233) % 1380) - 700} ${112 + ((i * 37) % 80)}h${40 + (i % 4) * 16}`),
    '#ffc8a055',
    3,
  ),
  shape('M-693 212Q-560 186-400 206T-80 204T260 208T560 196T693 210V320H-693Z', '#ffe8e0'),
  shape('M-693 222Q-560 196-400 216T-80 214T260 218T560 206T693 220V430H-693Z', ['#d8707a', '#ffb070 0.3', '#ffd890']),
  line(
    times(9, i => `M${i * 150 - 660} ${338 + ((i * 37) % 60)}q30-12 60 0t60 0`),
    '#e08a5a88',
    3,
  ),
  starfish(-600, 268, '#ff8a2c'),
  starfish(-400, 364, '#ff5a7a'),
  starfish(96, 352, '#ff8a2c'),
  starfish(452, 374, '#ff5a7a'),
  cockle(590, 284),
  cockle(-520, 346),
  cockle(-170, 358),
  cockle(292, 346),
  ...POLES.map(([x, y]) => line(`M${x} ${y}V240`, '#2a0c48', 7)),
  palm(1),
  palm(-1),
  ...LINE.slice(1).map((end, i) => lamps(LINE[i], end)),
);

/**
 * The frame adds 38 on each side of the window, 826 by 406 in all. The machine's bulbs run 20
 * outside the window, so a narrower frame would leave them hanging over its edge.
 */
const [WIDTH, HEIGHT] = [WINDOW[0] + 76, WINDOW[1] + 76];
/**
 * Dark at both ends and white in the middle, which makes a flat strip look like a round drum.
 */
const DRUM = ['#c9a878', '#fff6e2 0.2', '#ffffff 0.5', '#fff6e2 0.8', '#c9a878'];

/**
 * Layers go from back to front: gilt frame, red face, gilt border, dark window, drums. Each drum
 * is 5 narrower than its cell, so the dark window shows through as a seam between reels.
 */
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
    // Each stripe is 54 wide at the top and 62 at the bottom, both counted from the middle, so the
    // roof spreads from 756 to 868 and still fits the canvas of 880. The arc's radius of 31 is
    // half the lower width, which closes each scallop on its own stripe.
    const [top, low] = [(i - 7) * 54, (i - 7) * 62];
    const cloth = i % 2 ? ['#ffffff', '#ffe2c0'] : ['#ff6a7a', '#d81e44'];
    return solid(`M${top}-44h54L${low + 62} 16a31 26 0 0 1-62 0Z`, cloth, WINE);
  }),
);

/**
 * The lit circle has the same size as `socket`, so a lit bulb covers the socket drawn beneath it.
 */
const bulb = (colour: string) => layers(glow(46, colour), circle(15, { radial: ['#ffffff', colour] }));

/**
 * The keys do double duty: they name the pictures under `winsfx/` and look up the text in
 * `MOTTOES`. A key added here needs a motto too, and the type of `MOTTOES` does not demand it.
 */
const TROPHIES = { '777': sevens, manbar: bar, free: emoji('gem-stone', 88), baojiang: emoji('money-bag', 92) };
const MOTTOES: Record<string, string> = { '777': '幸运连七', manbar: '大满贯', free: '免费旋转', baojiang: '奖池爆奖' };

/**
 * Nested prefixes add up, so the first symbol becomes `fruits/gui-lfj-icon-1` below `RES`. `beam`
 * and `searchlight` are grey and white because the prefabs tint them; colour here would mix with
 * the tint. `beam` is sliced by 8 at its two ends only, so it can grow to any length with its
 * round ends intact. In `stars` the step of 0.628 is a tenth of a full turn, which closes the ring
 * of ten.
 */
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
  hope: layers(
    rect([CELL[0] - 10, WINDOW[1] - 8], 'none', {
      corner: 12,
      stroke: '#ff9a1c',
      strokeWidth: 22,
      opacity: 0.4,
      blur: 6,
    }),
    rect([CELL[0] - 10, WINDOW[1] - 8], '#ffe68022', { corner: 12, stroke: ['#ffffff', '#ffd23c'], strokeWidth: 7 }),
  ),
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
  searchlight: beam([150, 300], '#ffffff', { head: 0.06, rotate: 90, blur: 2 }),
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
