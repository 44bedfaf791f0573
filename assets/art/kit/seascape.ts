import { BACKDROP_SIZE } from '../../theme/tokens';
import { adjust, clip } from './adjust';
import { emblem, emoji } from './glyphs';
import { alpha, define, mix } from './paint';
import { canvas, layers, svg, type Layer, type Picture, type Point } from './Picture';
import { bubble, glow, path, rect } from './shapes';

/** What tells one stretch of sea from another. */
export interface Mood {
  /** Four colours from the surface to the floor. */
  water: readonly [string, string, string, string];
  /** The colour of the light from above. */
  light?: string;
  /** The colour of the sea weed. */
  weed?: string;
  /** Turns the colours of the corals. */
  coralHue?: number;
  /** Emblems that loom in the haze: name, size, place, and a tilt. */
  landmarks?: readonly (readonly [name: string, size: number, at: Point, rotate?: number])[];
  /** What lies on the floor, between its two hills. */
  scenery?: readonly Layer[];
  /** Another number gives other hills, rays and weeds. */
  seed?: number;
}

type Between = (low: number, high: number) => number;

const [WIDTH, HEIGHT] = BACKDROP_SIZE;
const SIDES = [-1, 1];

const times = <T>(count: number, make: (index: number) => T) =>
  Array.from({ length: count }, (_, index) => make(index));

/** Chance that repeats, so that a picture is baked only once. */
function dice(seed: number): Between {
  let state = seed * 7919 + 104_729;
  return (low, high) => low + ((state = (state * 16_807) % 2_147_483_647) / 2_147_483_647) * (high - low);
}

/** A whole background: lit water, haze, reefs, weeds and corals. Its middle stays calm, for fish and views. */
export function seascape(mood: Mood): Picture {
  const { water, light = '#ffffff', weed = '#2fbf8f', coralHue = 0, landmarks = [], scenery = [], seed = 1 } = mood;
  const [, upper, lower, floor] = water;
  const between = dice(seed);
  const haze = [alpha(lower, 0.55), alpha(mix(lower, floor, 0.75), 0.85)];
  return canvas(
    BACKDROP_SIZE,
    rect(BACKDROP_SIZE, water),
    glow([1300, 640], light, { at: [between(-200, 200), 340], opacity: 0.5 }),
    ripples(light, seed),
    ...SIDES.map(side => school([side * between(200, 460), between(20, 150)], alpha(lower, 0.3), between)),
    hills(215, 60, [alpha(lower, 0.45), alpha(floor, 0.5)], between),
    ...landmarks.map(([name, size, at, rotate]) => emblem(name, size, { fill: haze, edge: 'none', at, rotate })),
    ...SIDES.map(side => reef(side, [alpha(mix(upper, lower, 0.8), 0.8), floor], between)),
    ...times(6, index => beam(index, light, between)),
    ...SIDES.flatMap(side =>
      times(6, () => kelp(side * between(330, 690), between(170, 330), mix(weed, lower, 0.72), between)),
    ),
    hills(125, 28, [mix(lower, floor, 0.45), floor], between),
    ...scenery,
    ...SIDES.flatMap(side =>
      times(5, () => kelp(side * between(470, 690), between(120, 240), mix(weed, floor, 0.2), between)),
    ),
    hills(58, 16, [mix(upper, lower, 0.65), floor], between),
    ...garden(coralHue, between),
    ...times(46, () => mote(light, between)),
    ...SIDES.flatMap(side => bubbleTrail(side * between(380, 540), between)),
    rect(BACKDROP_SIZE, {
      across: [alpha(floor, 0.5), `${alpha(floor, 0)} 0.2`, `${alpha(floor, 0)} 0.8`, alpha(floor, 0.5)],
    }),
  );
}

/** The net of light under the surface: the dark seams of a noise, turned bright. */
function ripples(light: string, seed: number): Picture {
  const steps =
    `<feTurbulence baseFrequency="0.008 0.034" seed="${seed}"/>` +
    '<feColorMatrix values="0 0 0 0 1 0 0 0 0 1 0 0 0 0 1 -7 0 0 0 1" result="net"/>' +
    '<feComposite in="SourceGraphic" in2="net" operator="in"/>';
  const net = define('filter', 'x="0" y="0" width="1" height="1"', steps);
  const size = [WIDTH, 220] as const;
  const lines = svg(size, `${net.markup}<rect width="${WIDTH}" height="220" fill="${light}" filter="${net.url}"/>`);
  return adjust(clip(lines, rect(size, ['#fff6', '#fff2', '#fff0'])), { at: [0, (HEIGHT - size[1]) / 2] });
}

function beam(index: number, light: string, between: Between): Picture {
  const top = 190 + index * 200 + between(-50, 50);
  const [foot, half, length] = [top + (top - WIDTH / 2) * 0.42, between(16, 44), between(380, 560)];
  // Nested wedges give soft edges far more cheaply than a blur.
  const wedge = (width: number) =>
    path(BACKDROP_SIZE, `M${top - width} 0h${2 * width}L${foot + width * 2} ${length}h${-width * 4}Z`, [
      alpha(light, 0.22),
      alpha(light, 0),
    ]);
  return adjust(layers(...times(8, step => wedge(half * (0.4 + step * 0.12)))), { opacity: 0.24 });
}

function hills(height: number, swing: number, fill: string[], between: Between): Picture {
  const step = WIDTH / 6;
  const levels = times(7, () => HEIGHT - height + between(-swing, swing));
  const curves = levels.slice(1).map((y, index) => `S${(index + 0.55) * step} ${y} ${(index + 1) * step} ${y}`);
  return path(BACKDROP_SIZE, `M0 ${levels[0]}${curves.join('')}V${HEIGHT}H0Z`, fill);
}

/** Rounded ledges that step down from the side of the picture. */
function reef(side: number, fill: string[], between: Between): Picture {
  const ledges = times(4, () => {
    const [out, down] = [between(45, 85), between(70, 100)];
    return `c${out * 0.7} -8 ${out * 0.8} 10 ${out * 0.8} ${down * 0.55}q0 ${down * 0.45} ${out * 0.4} ${down * 0.45}`;
  });
  return path(BACKDROP_SIZE, `M0 ${between(190, 270)}h40${ledges.join('')}V${HEIGHT}H0Z`, fill, { flip: side > 0 });
}

function kelp(x: number, height: number, color: string, between: Between): Picture {
  const [sway, half, third] = [between(14, 28) * Math.sign(between(-1, 1)), between(7, 12), height / 3];
  const up = `q${sway} ${-third / 2} 0 ${-third}t${half * 0.3} ${-third}t${half * 0.7 + sway / 2} ${-third}`;
  const down = `q${sway / 2 + half} ${third / 2} ${half * 0.7 - sway / 2} ${third}t${half * 0.3} ${third}t0 ${third}`;
  return path(BACKDROP_SIZE, `M${WIDTH / 2 + x - half} ${HEIGHT}${up}${down}Z`, [color, mix(color, '#021530', 0.55)]);
}

function school([x, y]: Point, color: string, between: Between): Picture {
  const fish = () =>
    `M${WIDTH / 2 + x + between(-90, 90)} ${HEIGHT / 2 - y + between(-34, 34)}q8-7 17-1l6-4v10l-6-4q-9 6-17-1Z`;
  return path(BACKDROP_SIZE, times(13, fish).join(''), color);
}

function garden(hue: number, between: Between): Picture[] {
  const plant = (name: string, size: number, x: number, turn: number) =>
    emoji(name, size, {
      at: [x + between(-18, 18), size * 0.4 - HEIGHT / 2 + 4],
      hue: hue + turn,
      flip: x > 0,
      saturate: 1.1,
    });
  return [
    plant('coral', 120, -630, -60),
    plant('coral', 168, -500, 0),
    plant('coral', 78, -385, 250),
    plant('spiral-shell', 44, -270, 0),
    plant('oyster', 46, 250, 0),
    plant('coral', 84, 380, -50),
    plant('coral', 180, 505, 70),
    plant('coral', 116, 635, 280),
  ];
}

const mote = (light: string, between: Between) =>
  glow(between(4, 13), light, { at: [between(-680, 680), between(-260, 300)], opacity: between(0.25, 0.7) });

const bubbleTrail = (x: number, between: Between) =>
  times(6, index =>
    bubble(8 + index * 3, { at: [x + between(-20, 20), -130 + index * between(44, 56)], opacity: 0.55 }),
  );
