/*
 * Draws the small pictures for effects: coins, sparks, bubbles, flashes and lightning bolts.
 * Shapes are stacked from back to front, often a dark or blurred one under a bright one, and the
 * bolts are computed from a seed. The keys of the export become picture names below fish/texiao/.
 */
import {
  alpha,
  canvas,
  circle,
  emblem,
  emoji,
  fromTable,
  glow,
  layers,
  ownSheet,
  path,
  rect,
  star,
  type Tone,
  tones,
  under,
} from '@game/assets/art';

/** A thick coin with a raised star. */
function coin({ top, bottom, rim, edge }: Tone) {
  // The first circle is the edge colour set 2 lower, and what shows of it beneath the face gives
  // the coin its thickness. The star is raised in the same way.
  return canvas(
    52,
    circle(46, edge, { at: [0, -2] }),
    circle(46, [rim, `${top} 0.3`, bottom], { stroke: edge, strokeWidth: 1.5 }),
    circle(34, [bottom, top], { stroke: alpha(edge, 0.55), strokeWidth: 1.2 }),
    star(25, alpha(edge, 0.6), { at: [0, -2] }),
    star(25, ['#ffffff', top], { at: [0, -0.5] }),
    circle([14, 5], '#fffc', { at: [-10, 16], rotate: 32 }),
  );
}

const BOLT_SIZE = [480, 64] as const;
/**
 * Counts the segments: the line has 8 inner joints between its fixed ends.
 */
const BOLT_JOINTS = 9;

/** A jagged line from the left edge to the right. Each seed gives another. */
function zigzag(seed: number, swing: number): string {
  const [length, height] = BOLT_SIZE;
  // The fraction of a large sine stands in for chance, so a seed gives the same line every time. A
  // joint lies 0.55 to 1.45 steps past its index, and since that spread is below 1, the joints run
  // strictly from left to right. Even and odd joints lean to opposite sides; with a swing of 15, y
  // stays between about 15 and 49 of 64.
  const joints = Array.from({ length: BOLT_JOINTS - 1 }, (_, index) => {
    const noise = Math.sin((index + 1) * 12.9898 * seed) * 43758.5453;
    const chance = noise - Math.floor(noise);
    const y = height / 2 + (index % 2 ? -1 : 1) * swing * (1.3 * chance - 0.15);
    return `L${(((index + 0.55 + ((chance * 7) % 0.9)) * length) / BOLT_JOINTS).toFixed(1)} ${y.toFixed(1)}`;
  });
  // Both ends sit at mid height, 4 in from the border, which leaves room for the stroke.
  return `M4 ${height / 2}${joints.join('')}L${length - 4} ${height / 2}`;
}

function bolt(color: string) {
  const stroke = (data: string, stroke: string, strokeWidth: number, blur?: number) =>
    path(BOLT_SIZE, data, 'none', { stroke, strokeWidth, blur });
  // Reused for the glow, the coloured line and the white core, which must follow the same path.
  // The thin side bolt has another seed and a negative swing, so it first leans the other way.
  const main = zigzag(1, 15);
  return canvas(
    BOLT_SIZE,
    stroke(main, color, 15, 4),
    stroke(zigzag(7, -20), color, 1.8),
    stroke(main, color, 7),
    stroke(main, '#ffffff', 3.2),
  );
}

const INGOT = 'M3 14Q14 22 32 22T61 14Q58 42 32 42T3 14Z';
const spark = (color: string) =>
  layers(glow(64, color), star(40, ['#ffffff', color], { stroke: '#ffffff', strokeWidth: 1.5 }));

/**
 * The gold coin overrides top and edge after spreading the shared tone; the other way round, the
 * tone would win. The table of colours yields one bolt per entry, such as bolt-blue.
 */
export default under('fish/texiao/', {
  coinGold: coin({ ...tones.gold, top: '#ffdf4d', edge: '#9a4e05' }),
  coinSilver: coin(tones.silver),
  ingot: canvas(
    [64, 48],
    circle([30, 26], ['#fff6c4', '#f7a01c'], { at: [0, 6], stroke: tones.gold.edge, strokeWidth: 1.5 }),
    path([64, 46], INGOT, ['#fff0a0', '#ffc928', '#e8860c'], { stroke: tones.gold.edge, strokeWidth: 1.5 }),
  ),
  fire: circle(72, { radial: ['#fff6c0', '#ffb21e 0.35', '#f2540fcc 0.68', '#e0300000'] }),
  stone: emblem('rock', 48, { fill: ['#f0dcb4', '#a07c50'], edge: '#4d351a' }),
  samePick: spark('#ff7ad0'),
  sameBlue: spark('#59d4ff'),
  bubbleBlue: emoji('bubbles', 56, { tint: '#5cc8ff' }),
  bubbleGreen: emoji('bubbles', 56, { tint: '#6fe86a' }),
  shade: circle(128, { radial: ['#03102cd9', '#03102cb0 0.5', '#03102c00'] }),
  band: rect([256, 32], { across: ['#04204a00', '#04204ad9 0.22', '#04204ad9 0.78', '#04204a00'] }),
  ...ownSheet('flashes', {
    ring: circle(192, { radial: ['#fff0', '#fff0 0.58', '#fff5 0.82', '#ffffff 0.93', '#fff0'] }),
    flash: layers(
      glow(150, '#ffffff'),
      star(200, { radial: ['#ffffff', '#fffc 0.35', '#fff0'] }, { points: 10, inner: 0.3 }),
    ),
    ...under('bolt-', fromTable({ blue: '#5fd0ff', green: '#6dff6a', yellow: '#ffd42e', red: '#ff4d3d' }, bolt)),
  }),
});
