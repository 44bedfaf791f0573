import { BACKDROP_SIZE } from '../../theme/tokens';
import { adjust, clip } from './adjust';
import { emoji } from './glyphs';
import { alpha, mix } from './paint';
import { canvas, type Layer, type Picture, type Point } from './Picture';
import { boulder, coral, growths } from './reef';
import { beam, bubble, glow, lightNet, path, rect } from './shapes';

/** The shades of whatever stands in the haze of a sea. */
export interface Stone {
  lit: string;
  face: string;
  shade: string;
  deep: string;
  /** Lamps, lava and treasure. */
  glow: string;
}

/** Markup around the picture's middle, with y pointing down, of what has sunk in a sea. */
export type Ruin = (stone: Stone) => string;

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
  /** What makes it a place of its own: its feet stand behind the hills, 200 below the middle. */
  ruin?: Ruin;
  /** The colour of that place's lamps; the light's, unless said. */
  lamp?: string;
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

const CORAL_COLORS = ['#ff6f7d', '#ffa245', '#b77bff', '#35d0b0', '#ff7fce', '#4fb2ff'];

/** A whole background: lit water, haze, a place, weeds and corals. Its middle stays calm, for fish and views. */
export function seascape(mood: Mood): Picture {
  const { water, light = '#ffffff', weed = '#2fbf8f', scenery = [], seed = 1 } = mood;
  const [, upper, lower, floor] = water;
  const between = dice(seed);
  const sand = mix(mix(upper, light, 0.3), lower, 0.4);
  return canvas(
    BACKDROP_SIZE,
    rect(BACKDROP_SIZE, water),
    glow([1500, 760], light, { at: [between(-160, 160), 350], opacity: 0.48 }),
    ripples(light, seed),
    ...SIDES.map(side => school([side * between(200, 460), between(90, 190)], alpha(lower, 0.35), between)),
    hills(235, 60, [alpha(lower, 0.4), alpha(floor, 0.5)], between),
    mood.ruin && sunken(mood.ruin, mood),
    ...SIDES.map(side => reef(side, water, between)),
    ...times(6, index => shaft(index, light, between)),
    ...SIDES.flatMap(side =>
      times(6, () => kelp(side * between(400, 690), between(170, 330), mix(weed, lower, 0.72), between)),
    ),
    hills(118, 24, [mix(sand, lower, 0.55), mix(lower, floor, 0.7)], between),
    ...scenery,
    ...SIDES.flatMap(side =>
      times(5, () => kelp(side * between(470, 690), between(120, 240), mix(weed, floor, 0.2), between)),
    ),
    hills(66, 14, [sand, mix(lower, floor, 0.5)], between),
    sandLight(light, seed),
    rect(BACKDROP_SIZE, {
      across: [alpha(floor, 0.5), `${alpha(floor, 0)} 0.2`, `${alpha(floor, 0)} 0.8`, alpha(floor, 0.5)],
    }),
    ...garden(mood, between),
    ...times(46, () => mote(light, between)),
    ...SIDES.flatMap(side => bubbleTrail(side * between(380, 540), between)),
  );
}

/** The water between takes a place's colours and swallows its feet. */
export function sunken(ruin: Ruin, { water, light = '#ffffff', lamp = light }: Mood): Picture {
  const [, upper, lower, floor] = water;
  const stone = {
    lit: mix(upper, light, 0.38),
    face: mix(upper, lower, 0.8),
    shade: mix(lower, floor, 0.4),
    deep: mix(lower, floor, 0.85),
    glow: lamp,
  };
  const place = { size: BACKDROP_SIZE, svg: `<g stroke-linejoin="round" stroke-linecap="round">${ruin(stone)}</g>` };
  const depth = rect(BACKDROP_SIZE, ['#fffa', '#fffd 0.45', '#fffc 0.7', '#fff6 0.88']);
  return clip(place, depth);
}

/** Under the surface. */
function ripples(light: string, seed: number): Picture {
  const size = [WIDTH, 220] as const;
  const lines = lightNet(size, light, '0.008 0.034', seed);
  return adjust(clip(lines, rect(size, ['#fff6', '#fff2', '#fff0'])), { at: [0, (HEIGHT - size[1]) / 2] });
}

/** On the floor. */
function sandLight(light: string, seed: number): Picture {
  const size = [WIDTH, 110] as const;
  const lines = lightNet(size, light, '0.012 0.07', seed + 1);
  return adjust(clip(lines, rect(size, ['#fff0', '#fff4 0.6', '#fff5'])), { at: [0, (size[1] - HEIGHT) / 2] });
}

function shaft(index: number, light: string, between: Between): Picture {
  const x = -520 + index * 210 + between(-50, 50);
  const size = [between(130, 300), between(420, 600)] as const;
  return beam(size, light, { at: [x + x * 0.16, (HEIGHT - size[1]) / 2 + 10], rotate: x * 0.03, opacity: 0.2 });
}

function hills(height: number, swing: number, fill: string[], between: Between): Picture {
  const step = WIDTH / 6;
  const levels = times(7, () => HEIGHT - height + between(-swing, swing));
  const curves = levels.slice(1).map((y, index) => `S${(index + 0.55) * step} ${y} ${(index + 1) * step} ${y}`);
  return path(BACKDROP_SIZE, `M0 ${levels[0]}${curves.join('')}V${HEIGHT}H0Z`, fill);
}

/** Boulders piled up at the side of the picture, the farther the paler. */
function reef(side: number, [, upper, lower, floor]: Mood['water'], between: Between): Picture {
  const pile = times(9, index => {
    const [depth, step] = [index / 8, index % 3];
    const size = [between(150, 250), between(110, 190)] as const;
    const at: Point = [side * (700 - step * 62 - between(0, 40)), 30 - depth * 270 - step * 44];
    return boulder(size, mix(mix(upper, lower, 0.75), floor, 0.2 + depth * 0.45), { at, flip: side > 0 });
  });
  return canvas(BACKDROP_SIZE, ...pile);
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

function garden({ coralHue = 0, seed = 1 }: Mood, between: Between): Picture[] {
  const bed = (size: number, x: number, index: number) => {
    const at: Point = [x + between(-18, 18), size * 0.5 - HEIGHT / 2 - 6];
    const color = CORAL_COLORS[(index * 5 + seed) % CORAL_COLORS.length];
    return coral(growths[(index + seed) % growths.length], size, color, { at, hue: coralHue, flip: x > 0 });
  };
  const shell = (name: string, size: number, x: number) => emoji(name, size, { at: [x, size * 0.4 - HEIGHT / 2 + 10] });
  return [
    ...[190, 150, 170, 104, 78].map((size, index) => bed(size, -660 + index * 76, index)),
    shell('spiral-shell', 44, -290),
    shell('oyster', 46, 270),
    ...[184, 160, 150, 110, 84].map((size, index) => bed(size, 660 - index * 78, index + 3)),
  ];
}

const mote = (light: string, between: Between) =>
  glow(between(4, 13), light, { at: [between(-680, 680), between(-260, 300)], opacity: between(0.25, 0.7) });

const bubbleTrail = (x: number, between: Between) =>
  times(6, index =>
    bubble(8 + index * 3, { at: [x + between(-20, 20), -130 + index * between(44, 56)], opacity: 0.55 }),
  );
