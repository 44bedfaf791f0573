/*
 * Draws the pictures of the fish race in code and exports them as one map, keyed by path under
 * RES. Small builders make a racer, a numbered disc, a shell, a row of lamps or a ribbon, and the
 * export calls them once for each number in a range. The ranges mostly start at 1 while the tables
 * count from 0, so the callbacks subtract one; shell subtracts it itself, and lights takes its
 * number as it comes.
 */
import {
  adjust,
  canvas,
  circle,
  disc,
  emblem,
  emoji,
  glow,
  layers,
  lettering,
  numbered,
  type Picture,
  plate,
  rect,
  sliced,
  star,
  toneFrom,
  under,
} from '@game/assets/art';
import { dolphin } from '@game/assets/fish/fish/drawings/hunters';
import {
  at,
  drawing,
  GILDING,
  glints,
  line,
  moved,
  oval,
  scallop,
  shape,
  sized,
  solid,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import { clownfish, puffer, tang } from '@game/assets/fish/fish/drawings/reefFish';
import { tones } from '@game/assets/theme/tokens';
import { FAN_KINDS, GROWTH_KINDS, RACERS, RES } from './parts/racers';
import { fan, growth, strip } from './stadium';

const NIGHT = '#04204a';

/**
 * The lettering shows index + 1, so index 0 reads 1. All measures follow the side: at 56 the
 * border is 4 wide and the lettering about 37 high, and at 28 both are half of that.
 */
const number = (index: number, side: number) =>
  layers(
    circle(side, [tones[RACERS[index].tone].top, tones[RACERS[index].tone].bottom], {
      stroke: '#ffffff',
      strokeWidth: side / 14,
    }),
    lettering(`${index + 1}`, side * 0.66, { fill: '#ffffff', edge: tones[RACERS[index].tone].edge }),
  );

/** Swimming goggles over an eye, with their strap. */
const goggles = ([x, y]: readonly [number, number], colour: string) =>
  drawing(
    [150, 100],
    at(
      [x, y],
      line('M-10-3Q-20-9-26-18', NIGHT, 7),
      line('M-10-3Q-20-9-26-18', colour, 4),
      shape(oval(0, 0, 14, 13), '#bff4ff55', NIGHT, 6),
      line(oval(0, 0, 14, 13), colour, 3),
    ),
  );

/**
 * In the order of RACERS, so entry 0 becomes racer1 and wears the number 1. The eye and bib are
 * offsets from the middle that fit the body at exactly this size; after a change of size both have
 * to be placed anew.
 */
const BODIES = [
  { body: sized(clownfish(), 128), eye: [42, -6], strap: '#2fd0ff', bib: [-8, -2] },
  { body: sized(tang(), 132), eye: [39, -5], strap: '#ff4a5a', bib: [-6, -2] },
  { body: sized(puffer(), 112), eye: [27, -9], strap: '#b85cff', bib: [-12, 4] },
  { body: sized(dolphin(), 148), eye: [43, -4], strap: '#ffd23c', bib: [0, 4] },
] as const;

/**
 * The body comes first and the number last, so that goggles and bib lie over the fish. The index
 * must have an entry in both BODIES and RACERS.
 */
const racer = (index: number): Picture => {
  const { body, eye, strap, bib } = BODIES[index];
  return canvas([152, 106], body, goggles(eye, strap), adjust(number(index, 28), { at: bib }));
};

const chequers = (columns: number, rows: number, side: number) =>
  drawing(
    [columns * side, rows * side],
    times(columns * rows, i => {
      // Cells run row by row. With 3 columns, i = 4 gives column 1 and row 1.
      const [column, row] = [i % columns, Math.floor(i / columns)];
      // Half the columns and rows are taken off to centre the board on the origin: with 3 by 20
      // cells of 22, the first corner is at -33, -220. An even sum of column and row is white, so
      // neighbours always differ.
      return shape(
        `M${(column - columns / 2) * side} ${(row - rows / 2) * side}h${side}v${side}h${-side}Z`,
        (column + row) % 2 ? NIGHT : '#ffffff',
      );
    }),
  );

/**
 * From level 1 to level 3; a fourth level needs a fourth colour here.
 */
const SHELL_COLOURS = ['#2fb457', '#8a4ce0', '#e8384a'];

/** What is laid on a fish: dearer with each level. */
const shell = (level: number, side: number) => {
  const { top, bottom, edge } = toneFrom(SHELL_COLOURS[level - 1]);
  // Drawn once at 84 and then sized, so the small chip of 36 and the stake button of 92 keep the
  // same shape.
  return sized(drawing([84, 84], at([0, 2], scallop([top, bottom], edge, '#ffffff55'))), side);
};

/** Four lamps, of which one more lights up with each step. */
const lights = (step: number) =>
  layers(
    plate(
      [330, 96],
      { top: '#3a4468', bottom: '#141a34', rim: '#ffd65a', edge: NIGHT, ink: '#fff' },
      { corner: 44, gloss: 0.1 },
    ),
    ...['#ff3d4e', '#ff3d4e', '#ffc21a', '#4ae85a'].map((colour, lamp) => {
      const unlit = circle(58, ['#10142a', '#323a58'], { stroke: '#000010', strokeWidth: 2 });
      // The glow is wider than the lamp, 96 against 58, so its light shows around the rim.
      const lit = layers(glow(96, colour), circle(58, { radial: ['#ffffff', `${colour} 0.55`, colour] }));
      // Step 0 leaves all four dark, step 2 lights lamps 0 and 1, and step 4 lights all. The lamps
      // stand 76 apart, at -114, -38, 38 and 114, which centres the row on the plate.
      return adjust(lamp < step ? lit : unlit, { at: [lamp * 76 - 114, 2] });
    }),
  );

/**
 * The last two hex digits of each fill are its opacity, so the frozen racer can be seen through
 * the block.
 */
const ice = drawing(
  [170, 124],
  solid('M-78-36L-50-58H56L80-34V40L54 58H-56L-78 38Z', ['#e8fbffcc', '#7fd6ff88', '#4aa8f0bb'], '#ffffff'),
  line('M-50-58L-40-34H44L56-58M-40-34L-78-20M44-34L80-16M-30 30L0-10M-12 34L10 6', '#ffffffaa', 3),
  glints([60, -44, 13], [-62, 34, 10]),
);

/**
 * A corner of half the height makes the ends round: 18 for a ribbon 36 high.
 */
const ribbon = (text: string, tone: 'gold' | 'blue' | 'red', size: [number, number], fontSize: number) =>
  layers(
    plate(size, tone, { corner: size[1] / 2 }),
    lettering(text, fontSize, { fill: '#ffffff', edge: tones[tone].edge, at: [0, 2] }),
  );

/**
 * Prefixes and numbers join into the full key, such as game/racer1 under RES. The scenes write the
 * same paths as strings, so a renamed key has to be changed there too. In a sliced picture the
 * corner art must fit within the border: the viewfinder's brackets end 50 from the edge, inside
 * its 60.
 */
export default under(`${RES}/`, {
  ...under(
    'game/racer',
    numbered(1, 4, fish => racer(fish - 1)),
  ),
  ...under(
    'game/number',
    numbered(1, 4, fish => number(fish - 1, 56)),
  ),
  ...under(
    'game/fan',
    numbered(1, FAN_KINDS, kind => fan(kind - 1)),
  ),
  ...under(
    'game/growth',
    numbered(1, GROWTH_KINDS, kind => growth(kind - 1)),
  ),
  ...under('game/', {
    race_bg: strip(),
    'gamebg/saidao_dian': drawing(
      [64, 16],
      line('M-32 0H32', '#ffffffaa', 2),
      solid(oval(-16, 0, 11, 6), ['#ff8a7a', '#e23a3c'], '#8a1214'),
      solid(oval(16, 0, 11, 6), ['#ffffff', '#cfe0f0'], '#4a5d78'),
    ),
    finish: chequers(3, 20, 22),
    arrows: drawing(
      [120, 70],
      times(3, i => shape(`M${i * 36 - 56}-30h18l22 30l-22 30h-18l22-30Z`, '#ffe68099')),
    ),
    first: layers(adjust(emoji('crown', 36), { at: [0, 24] }), ribbon('第1', 'gold', [66, 36], 22)),
    second: ribbon('第2', 'blue', [62, 34], 20),
    viewfinder: sliced(
      drawing(
        [160, 160],
        times(4, i => moved(`rotate(${i * 90})`, line('M-74-30V-74H-30', '#ffffff', 8))),
      ),
      60,
    ),
    winner: lettering('冠军诞生！', 72, { tone: 'gold', shadow: 4 }),
    ready: lettering('准备', 110, { tone: 'gold', shadow: 5 }),
    go: lettering('GO!', 150, { tone: 'go', shadow: 5 }),
    hammer: emoji('hammer', 96),
    flake: emoji('snowflake', 72, { outline: '#ffffff' }),
    star: star(30, GILDING, { stroke: '#8a4504', strokeWidth: 2 }),
    miss: lettering('MISS', 44, { tone: 'silver' }),
    ice,
    ...under('light', numbered(0, 4, lights)),
  }),
  ...under(
    'betUI/xiazhu_',
    numbered(1, 3, level => adjust(shell(level, 36), { shadow: 1 })),
  ),
  ...under(
    'betUI/stake',
    numbered(1, 3, level => shell(level, 92)),
  ),
  'betUI/chosen': circle(92, '#00000000', { stroke: '#ffe680', strokeWidth: 5, glow: '#ffd23c' }),
  'betUI/halo': sliced(
    rect([120, 120], '#ffe68022', { corner: 26, stroke: '#ffe680', strokeWidth: 7, glow: '#ffd23c' }),
    52,
  ),
  'betUI/shade': sliced(rect([64, 64], '#04142ccc', { corner: 24 }), 28),
  'betUI/trophy': emoji('trophy', 84, { glow: '#ffe680' }),
  'betUI/clock': emoji('stopwatch', 52),
  'nearUI/plain': plate([80, 56], 'navy', { corner: 18 }),
  'nearUI/selected': plate([80, 56], { ...tones.blue, rim: '#ffe680' }, { corner: 18, rim: 4 }),
  'nearUI/bar': sliced(rect([64, 96], ['#12417aee', '#082b5e'], { corner: 22, stroke: '#7fd6ff', strokeWidth: 2 }), 26),
  ...under('UI/', {
    'jackpot/jackpot-jiangchiju': ribbon('奖池局', 'red', [132, 50], 28),
    'jackpot/jackpot-putongju': ribbon('普通局', 'blue', [132, 50], 28),
    purse: emoji('money-bag', 72, { glow: '#ffe680' }),
    flag: emoji('chequered-flag', 40),
    back: emblem('return-arrow', 48, { tone: 'silver' }),
    history: emoji('bar-chart', 48),
    help: emoji('open-book', 48),
    shop: emoji('shopping-cart', 48),
    jackpotRace: lettering('奖池争夺战', 70, { tone: 'gold', shadow: 4 }),
    success: lettering('夺得奖池', 76, { tone: 'gold', shadow: 4 }),
    failure: lettering('与奖池擦肩而过', 56, { tone: 'silver', shadow: 4 }),
    card: plate([76, 100], 'paper', { corner: 12 }),
  }),
  'history/win': layers(disc(68, 'gold'), emoji('trophy', 46, { at: [0, 2] })),
  'history/lose': circle(18, '#ffffff', { opacity: 0.5 }),
  'history/newest': ribbon('最新', 'red', [58, 28], 18),
});
