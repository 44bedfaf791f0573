/*
 * Draws the theme's surfaces, buttons, tabs, signs and small icons in code. The helpers at the top
 * each build one kind of picture from plain shapes and a tone, and `pieces` collects their results
 * under names that begin with `theme/`. Whole families, such as buttons, cards, discs and bar
 * fills, come from one drawing function run over the table of tones. Pictures that must fit boxes
 * of many sizes pass through `sliced`, with a margin that has to cover their corners. The two
 * largest go to a sheet of their own, and the export joins both sheets.
 */
import {
  adjust,
  alpha,
  bubble,
  canvas,
  circle,
  clip,
  colors,
  disc,
  emoji,
  fromTable,
  glow,
  layers,
  ownSheet,
  path,
  plate,
  rays,
  rect,
} from '../art';
import { sliced, sparkle, tones, under, type Picture, type Size, type Tone } from '../art';
import { tabTone } from './tokens';

/** A hollow in a surface: dark at its upper edge. */
function hollow(size: Size, corner: number, fill: string, shade: string, stroke?: string): Picture {
  // The shade fades out over nine units, given as a share of the height: 9 / 96 = 0.09 for the
  // well. A track 20 high just reaches the cap of 0.45, which keeps the shade in the upper half of
  // anything lower.
  const depth = Math.min(0.45, 9 / size[1]);
  const inside = rect(size, [shade, `${alpha(shade, 0)} ${depth}`], { corner });
  // Without a stroke this is false instead of a picture, as for the grooves of the switches.
  const line = stroke !== undefined && rect(size, 'none', { corner, stroke });
  // The margin must leave something to stretch between the two ends. The pill is 36 high with a
  // corner of 18, so it gets 17, and 2 units remain; 18 would leave none.
  return sliced(layers(rect(size, fill, { corner }), inside, line), Math.min(corner, size[1] / 2 - 1));
}

/** A white sign with a foot, drawn with a round pen in a box of 40. */
function sign(data: string, edge: string, color: string = colors.white): Picture {
  const pen = (stroke: string, strokeWidth: number, y: number) =>
    path(40, data, 'none', { stroke, strokeWidth, at: [0, y] });
  // The edge goes first, so that the sign covers its middle. It is 2.5 wider, or 1.25 on each
  // side, and lies 1 lower, so 0.25 of it shows above a level stroke and 2.25 below: that is the
  // foot.
  return canvas(40, pen(edge, 8, -1), pen(color, 5.5, 0));
}

/**
 * The canvas leaves 5 units on each side of the disc, where its shadow has room.
 */
const roundSign = (tone: Tone, data: string) =>
  canvas(68, disc(58, tone, { shadow: 2 }), adjust(sign(data, tone.edge), { at: [0, 2] }));

function barFill({ rim, top, bottom }: Tone): Picture {
  const gloss = rect([52, 5], '#fff6', { corner: 3, at: [0, 4] });
  // A margin of 9 leaves 2 of the 20 units in height to stretch. The gloss starts 6 units from
  // either end and is round for less than 3, so its round tips stay within the margins and keep
  // their shape.
  return sliced(layers(rect([64, 20], [rim, `${top} 0.35`, bottom], { corner: 10 }), gloss), 9);
}

/**
 * The left corners are wide, 18 units, and the right ones only 6. The margin of 20 holds the
 * widest corner with its rim, so a longer or higher tab keeps its curves.
 */
function sideTab(tone: Tone): Picture {
  const outline = 'M19 1H143q6 0 6 6V55q0 6-6 6H19Q1 61 1 43V19Q1 1 19 1Z';
  const face = path([150, 62], outline, [tone.top, tone.bottom], { stroke: tone.rim });
  return sliced(layers(face, path([150, 62], 'M5 14Q8 3.5 19 3.5H143', 'none', { stroke: '#fff5' })), 20);
}

/**
 * Here the wide corners are the two upper ones, so the line of light follows the curve at both
 * ends; on the side tab it stops short of the small right corner.
 */
function topTab(tone: Tone): Picture {
  const outline = 'M19 1H131q18 0 18 18V49q0 6-6 6H7q-6 0-6-6V19Q1 1 19 1Z';
  const face = path([150, 56], outline, [tone.top, tone.bottom], { stroke: tone.rim });
  return sliced(layers(face, path([150, 56], 'M5 14Q8 3.5 19 3.5H131q11 0 14 10.5', 'none', { stroke: '#fff5' })), 20);
}

/** A slanting light, soft on every side. */
const passingLight = (): Picture => {
  // The gradient runs across the slanting band and makes its two long sides soft.
  const slant = path([64, 64], 'M22 0H64L42 64H0Z', {
    across: ['#ffffff00 0.1', '#ffffffd0 0.42', '#ffffffd0 0.58', '#ffffff00 0.9'],
  });
  // The band would still end sharply at the top and bottom, so it is cut with a shape that fades
  // over the first and last fifth of the height.
  return clip(slant, rect([64, 64], ['#ffffff00', '#ffffff 0.2', '#ffffff 0.8', '#ffffff00']));
};

const row = (fill: string[], stroke: string) => sliced(rect(96, fill, { corner: 18, stroke }), 20);

const SPINNER_BEADS = 10;
const spinnerBead = (index: number) => {
  // The first bead sits at the top and the others follow clockwise, each older in `age`: from 0.1,
  // with size 7 and opacity 0.28, to 1, with size 16 and opacity 1. When the ring turns clockwise,
  // the brightest bead leads and the rest trail behind it.
  const [angle, age] = [(index / SPINNER_BEADS) * 2 * Math.PI, (index + 1) / SPINNER_BEADS];
  const at = [Math.sin(angle) * 30, Math.cos(angle) * 30] as const;
  return circle(6 + age * 10, ['#ffffff', colors.rim], { at, opacity: 0.2 + age * 0.8 });
};

/**
 * Path data counts y downward, while `at` counts it upward. The two arrows mirror each other about
 * x = 20, so a change to one needs the same in the other.
 */
const SIGNS = { plus: 'M10 20H30M20 10V30', minus: 'M10 20H30', left: 'M24 9 13 20 24 31', right: 'M16 9 27 20 16 31' };
const TICK = 'M8 21 17 30 33 10';
const lightBlue: Tone = { ...tones.frame, top: '#3f9ee0' };

/**
 * The names are looked up as strings, as `Shine` does with `theme/shine`, so a renamed key must
 * change there too. Both switches share a canvas of 88 by 44, and their knob moves between -23 and
 * 23: its edge comes to 23 + 19 = 42 of the 44 units on that side, so one can replace the other
 * without a change in size.
 */
const pieces = under('theme/', {
  white: rect(8, colors.white),
  round: sliced(rect(48, colors.white, { corner: 16 }), 16),
  title: plate([200, 77], 'gold', { corner: 26, rim: 4, foot: 5, shadow: 5 }),
  paper: sliced(
    layers(
      rect(120, colors.paper, { corner: 22 }),
      rect(120, ['#b98a4a55', '#b98a4a00 0.13'], { corner: 22, stroke: colors.line, strokeWidth: 3 }),
    ),
    24,
  ),
  well: hollow([96, 96], 18, '#06224b99', '#00000066', '#58b6e866'),
  row: row([tones.paper.top, tones.paper.bottom], colors.line),
  'row-chosen': row(['#fff8cf', '#ffd873'], '#f0a020'),
  'row-dark': row([tones.navy.top, tones.navy.bottom], tones.navy.rim),
  pill: hollow([72, 36], 18, '#06224bcc', '#00000088', '#58b6e8'),
  toast: sliced(rect([96, 48], '#04204ad9', { corner: 22, stroke: '#7fd6ff88', strokeWidth: 1.5 }), 22),
  field: hollow([96, 52], 14, '#fffefa', '#b98a4a55', '#d9b27a'),
  cell: plate(
    72,
    { ...tones.paper, top: '#ffffff', bottom: '#ffe2a6', rim: '#e0a94e' },
    { corner: 14, foot: 0, gloss: 0 },
  ),
  'cell-dark': plate(72, 'navy', { corner: 14, foot: 0, gloss: 0 }),
  chosen: sliced(rect(72, 'none', { corner: 16, stroke: '#fff3a0', strokeWidth: 4, glow: '#ffb400' }), 28),
  square: plate(56, lightBlue, { foot: 2, gloss: 0.12 }),

  ...under(
    'button-',
    fromTable(tones, tone => plate([96, 56], tone, { shadow: 2 })),
  ),
  ...under(
    'card-',
    fromTable(tones, tone => plate([96, 140], tone, { corner: 24, rim: 3, gloss: 0 })),
  ),
  ...under(
    'disc-',
    fromTable(tones, tone => canvas(72, disc(62, tone, { shadow: 2 }))),
  ),
  ...under('fill-', fromTable(tones, barFill)),
  close: roundSign(tones.red, 'M12 12 28 28M28 12 12 28'),
  plus: roundSign(tones.go, SIGNS.plus),
  minus: roundSign(tones.go, SIGNS.minus),
  left: roundSign(tones.blue, SIGNS.left),
  right: roundSign(tones.blue, SIGNS.right),
  help: roundSign(tones.blue, 'M13 14c0-9 14-9 14 0 0 5-7 4-7 9.5M20 32v.1'),

  'tab-side': sideTab(tabTone),
  'tab-side-chosen': sideTab(tones.gold),
  'tab-top': topTab(tabTone),
  'tab-top-chosen': topTab(tones.gold),
  box: hollow([40, 40], 10, '#fffefa', '#b98a4a66', '#c99a55'),
  radio: circle(40, ['#ecd9b4', '#fffefa 0.3'], { stroke: '#c99a55' }),
  tick: sign(TICK, tones.go.edge, '#6fdc4a'),
  bead: circle(24, [tones.go.top, tones.go.bottom], { stroke: tones.go.edge, strokeWidth: 1.5 }),
  'switch-off': canvas(
    [88, 44],
    hollow([88, 40], 20, '#b9a583', '#0005'),
    disc(38, 'silver', { at: [-23, 0], foot: 2 }),
  ),
  'switch-on': canvas([88, 44], hollow([88, 40], 20, '#3fbf4e', '#0005'), disc(38, 'silver', { at: [23, 0], foot: 2 })),
  knob: canvas(48, disc(38, 'gold', { shadow: 2 })),
  'knob-off': canvas(48, disc(28, 'silver', { shadow: 2 })),
  track: hollow([64, 20], 10, '#d9b27a', '#00000044'),
  'track-dark': hollow([64, 20], 10, colors.night, '#00000088', '#58b6e8'),

  dot: circle(20, ['#ff9a9a', '#ff3b3f 0.7'], { stroke: colors.white, strokeWidth: 2.5 }),
  badge: sliced(rect([32, 26], ['#ff8080', '#f03438'], { corner: 13, stroke: colors.white }), 12),
  spinner: canvas(80, ...Array.from({ length: SPINNER_BEADS }, (_, index) => spinnerBead(index))),
  glow: glow(128, colors.white),
  sparkle: sparkle(48),
  shine: passingLight(),
  bubble: bubble(48),
  coin: canvas(64, emoji('coin', 62)),
  gem: emoji('gem-stone', 64, { hue: -75, saturate: 1.3, brightness: 1.1 }),
  ticket: emoji('admission-tickets', 64),
  lock: emoji('locked', 64),
});

/** The largest pieces, which no first screen shows. */
const large = under('theme/', {
  frame: plate([200, 280], 'frame', { corner: 34, rim: 4, foot: 0, gloss: 0, shadow: 10 }),
  rays: rays(256, colors.white),
});

/** Every view is put together from these: one request brings them all. */
export default { ...ownSheet('pieces', pieces), ...ownSheet('large', large) };
