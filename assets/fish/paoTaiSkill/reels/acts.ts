/** What shows are made of. An act is a few pictures whose poses follow from the time alone. The origin is the room's middle. */

export type Spot = readonly [x: number, y: number];

export interface Pose {
  x?: number;
  y?: number;
  scale?: number;
  /** On top of `scale`. */
  scaleX?: number;
  scaleY?: number;
  angle?: number;
  alpha?: number;
  /** The swing of a hero's arm. */
  arm?: number;
}

export interface Look {
  /** An emoji, one of the drawings, a resource path, or the skill's own "hero" or "scenery". */
  picture: string;
  size: number | Spot;
  /** A light is added to what lies beneath, and has the skill's colour unless it names one. */
  isLight?: boolean;
  color?: string;
  anchor?: Spot;
}

export interface Actor extends Look {
  from: number;
  seconds: number;
  /** `u` runs from 0 to 1 while it is shown; `t` is the second of the reel. */
  pose(u: number, t: number): Pose;
}

export type Act = Actor | readonly Act[];

/** One clip. */
export interface Reel {
  name: string;
  seconds: number;
  actors: readonly Actor[];
  events?: readonly (readonly [seconds: number, name: string])[];
}

/** Where something is at a second, how large, and how turned. */
export type Station = readonly [t: number, x: number, y: number, scale?: number, angle?: number];

export const MIDDLE: Spot = [0, 0];
export const WHITE = '#ffffff';
const TURN = 2 * Math.PI;
const [EDGE_X, EDGE_Y] = [760, 400];

const actorsOf = (act: Act): Actor[] => ('pose' in act ? [act] : act.flatMap(actorsOf));
const between = (a: number, b: number, u: number) => a + (b - a) * u;
const smooth = (u: number) => u * u * (3 - 2 * u);
const braking = (u: number) => 1 - (1 - u) ** 3;
/** Rises over the first share of the time and falls over the last. */
const fade = (u: number, share = 0.15) => Math.min(1, u / share, (1 - u) / share);
/** Grows past its size and settles. */
const pop = (u: number) => (u >= 1 ? 1 : 1 + 2.7 * (u - 1) ** 3 + 1.7 * (u - 1) ** 2);
/** From -1 to 1, and evenly spread whichever run of numbers is asked for. */
const scatter = (i: number, step = 0.618) => 2 * ((0.31 + i * step) % 1) - 1;

export const spot = (i: number): Spot => [480 * scatter(i), 210 * scatter(i, 0.414)];
export const times = (count: number, act: (i: number) => Act): Act => Array.from({ length: count }, (_, i) => act(i));
export const each = (seconds: readonly number[], act: (t: number, i: number) => Act): Act => seconds.map(act);
export const every = (first: number, gap: number, count: number): number[] =>
  Array.from({ length: count }, (_, i) => first + i * gap);

export const actor = (look: Look, from: number, seconds: number, pose: Actor['pose']): Actor => ({
  ...look,
  from,
  seconds,
  pose,
});
export const light = (picture: string, size: Look['size'], color?: string): Look => ({
  picture,
  size,
  color,
  isLight: true,
});
export const thing = (picture: string, size: Look['size'] = 64, anchor?: Spot): Look => ({ picture, size, anchor });

export const reel = (seconds: number, ...acts: Act[]): Reel => ({ name: 'animation', seconds, actors: actorsOf(acts) });
export const named = (name: string, it: Reel): Reel => ({ ...it, name });

/** A reel over a darkened room, before the skill's horizon. */
export const scene = (seconds: number, tint: string, ...acts: Act[]): Reel =>
  reel(
    seconds,
    actor({ ...thing('theme/white', [1500, 760]), color: tint }, 0, seconds, u => ({
      alpha: 0.58 * fade(u, 0.3 / seconds),
    })),
    actor({ ...light('scenery', [1420, 303]), anchor: [0.5, 0] }, 0, seconds, u => ({
      y: -322,
      scaleY: braking(fade(u, 0.4 / seconds)),
      alpha: 0.8,
    })),
    acts,
  );

function along(way: readonly Station[], t: number) {
  const next = Math.max(
    1,
    way.findIndex(([at]) => at >= t),
  );
  const [[t0, x0, y0, scale0 = 1, angle0 = 0], [t1, x1, y1, scale1 = 1, angle1 = 0]] = [way[next - 1], way[next]];
  const u = smooth((t - t0) / (t1 - t0));
  const [x, y] = [between(x0, x1, u), between(y0, y1, u)];
  return { x, y, scale: between(scale0, scale1, u), angle: between(angle0, angle1, u), dx: x1 - x0 };
}

/** Goes from station to station. `spin` is in degrees a second. */
export function prop(look: Look, way: readonly Station[], spin = 0): Actor {
  const [from, seconds] = [way[0][0], way.at(-1)![0] - way[0][0]];
  return actor(look, from, seconds, (u, t) => {
    const pose = along(way, t);
    return { ...pose, angle: pose.angle + spin * t, alpha: fade(u, Math.min(0.2, 0.2 / seconds)) };
  });
}

/** Opens at a place and stays there. */
export const stay = (from: number, to: number, [x, y]: Spot, scale = 1): Station[] => [
  [from, x, y, 0.2 * scale],
  [from + Math.min(0.35, (to - from) / 2), x, y, scale],
  [to, x, y, scale],
];

/** Sparks that stay behind where something has hurried past. */
const trail = (way: readonly Station[]): Act => {
  const [from, to] = [way[0][0], way.at(-1)![0]];
  const [gap, life] = [0.05, 0.6];
  return each(every(from + gap, gap, Math.max(0, Math.floor((to - from - life) / gap))), (t, i) => {
    const [before, { x, y }] = [along(way, t - gap), along(way, t)];
    if (Math.hypot(x - before.x, y - before.y) < 20) return [];
    return actor(light('theme/sparkle', 110), t, life, u => ({
      x: x + 50 * scatter(i, 0.29),
      y: y + 110 * scatter(i) - 30 * u,
      scale: 1 - u,
      angle: 120 * u,
    }));
  });
};

/** The skill's figure. It faces where it goes, and swings its arm at each of its blows. */
export function hero(way: readonly Station[], blows: readonly number[] = []): Act {
  const figure = prop(thing('hero', 300), way);
  const pose = (u: number, t: number): Pose => {
    const near = blows.map(blow => (t - blow) / 0.35).find(it => Math.abs(it) < 1);
    const swing = near === undefined ? 0 : Math.sin(Math.PI * near);
    const { y, scale, dx } = along(way, t);
    const idle = Math.sin(4 * t);
    return {
      ...figure.pose(u, t),
      y: y + 7 * idle,
      scale: scale * (1 + 0.08 * swing),
      scaleX: dx < -150 ? -1 : 1,
      arm: 6 * idle - 50 * swing,
    };
  };
  return [trail(way), prop(light('theme/glow', 460), way), { ...figure, pose }];
}

export const ripple = (t: number, [x, y]: Spot, size = 1300, color?: string): Act =>
  actor(light('fish/texiao/ring', size, color), t, 0.9, u => ({ x, y, scale: braking(u), alpha: 1 - u }));

export const blast = (t: number, [x, y]: Spot, size = 320, color?: string): Act => [
  actor(light('fish/texiao/flash', size, color), t, 0.5, u => ({
    x,
    y,
    scale: 0.4 + braking(u),
    angle: 40 * u,
    alpha: 1 - u * u,
  })),
  ripple(t, [x, y], 1.3 * size, color),
];

export const sigil = (from: number, to: number, at: Spot, size = 520, color?: string): Act =>
  prop(light('sigil', size, color), stay(from, to, at), 50);

export const sunburst = (from: number, to: number, at: Spot, size = 1100): Act =>
  prop(light('theme/rays', size), stay(from, to, at), 25);

/** Flies apart from a point. */
export const burst = (look: Look, t: number, [x, y]: Spot, count = 12, reach = 380, drop = 90): Act =>
  times(count, i =>
    actor(look, t, 1.1, u => {
      const [heading, way] = [(TURN * i) / count + t, reach * (0.8 + 0.2 * scatter(i)) * braking(u)];
      return {
        x: x + way * Math.cos(heading),
        y: y + way * Math.sin(heading) - drop * u * u,
        scale: pop(4 * u),
        angle: 200 * u * scatter(i),
        alpha: fade(u, 0.2),
      };
    }),
  );

interface Drift {
  /** Seconds that one takes to cross the room. */
  flight?: number;
  /** Without it they tumble. */
  angle?: number;
  /** How far they stray aside on the way. */
  slant?: number;
  sway?: number;
}

function drift(
  look: Look,
  from: number,
  to: number,
  count: number,
  how: Drift,
  place: (way: number, lane: number, aside: number) => Spot,
): Act {
  const { flight = 1.2, angle, slant = 0, sway = 0 } = how;
  return times(count, i =>
    actor(look, between(from, to - flight, i / Math.max(1, count - 1)), flight, u => {
      const [x, y] = place(2 * u - 1, scatter(i), slant * (u - 0.5) + sway * Math.sin(7 * u + i));
      return {
        x,
        y,
        scale: 1 + 0.25 * scatter(i, 0.29),
        angle: angle ?? 300 * u * scatter(i, 0.37),
        alpha: fade(u, 0.08),
      };
    }),
  );
}

export const rain = (look: Look, from: number, to: number, count: number, how: Drift = {}): Act =>
  drift(look, from, to, count, how, (way, lane, aside) => [580 * lane + aside, -EDGE_Y * way]);
export const rise = (look: Look, from: number, to: number, count: number, how: Drift = {}): Act =>
  drift(look, from, to, count, how, (way, lane, aside) => [580 * lane + aside, EDGE_Y * way]);
/** From left to right. */
export const stream = (look: Look, from: number, to: number, count: number, how: Drift = {}): Act =>
  drift(look, from, to, count, how, (way, lane, aside) => [EDGE_X * way, 250 * lane + aside]);

/** A ring that turns while its radius goes from the first value to the second. */
export const orbit = (
  look: Look,
  from: number,
  to: number,
  count: number,
  [r0, r1]: Spot,
  turns = 1,
  [x, y] = MIDDLE,
): Act =>
  times(count, i =>
    actor(look, from, to - from, u => {
      const [heading, radius] = [TURN * (i / count + turns * u), between(r0, r1, smooth(u))];
      return {
        x: x + radius * Math.cos(heading),
        y: y + 0.58 * radius * Math.sin(heading),
        scale: 1 - 0.2 * Math.sin(heading),
        alpha: fade(u, 0.1),
      };
    }),
  );

/** They spring up all over the room, one after another, and stay to the end. */
export const bloom = (look: Look, from: number, to: number, count: number, place: (i: number) => Spot = spot): Act =>
  times(count, i => {
    const [start, [x, y]] = [between(from, to, (0.65 * i) / count), place(i)];
    return actor(look, start, to - start, (u, t) => ({
      x,
      y,
      scale: pop(2.5 * (t - start)),
      angle: 8 * Math.sin(3 * t + i),
      alpha: Math.min(1, 8 * (1 - u)),
    }));
  });

/** A ray that turns from one angle to another. */
export const beam = (from: number, to: number, [x, y]: Spot, [a0, a1]: Spot, width = 170, color?: string): Act => [
  [light('beam', [1500, width], color), light('beam', [1500, width / 3.5], WHITE)].map(look =>
    actor({ ...look, anchor: [0, 0.5] }, from, to - from, (u, t) => ({
      x,
      y,
      angle: between(a0, a1, smooth(u)),
      scaleY: fade(u, 0.1) * (1 + 0.12 * Math.sin(40 * t)),
    })),
  ),
  prop(light('fish/texiao/flash', 0.55 * width, color), stay(from, to, [x, y]), 300),
];

export const bolt = (t: number, [x, y]: Spot): Act => [
  actor({ ...light('bolt', [200, 700], '#fff6b0'), anchor: [0.5, 0] }, t, 0.5, u => ({
    x,
    y,
    scaleX: Math.sin(22 * u + x) > 0 ? 1 : -1,
    alpha: 1 - u ** 3,
  })),
  blast(t, [x, y]),
];

export const slash = (t: number, [x, y]: Spot, angle: number, color?: string): Act =>
  actor(light('fish/fish/species/res/arc', [300, 680], color), t, 0.6, u => {
    const [way, heading] = [620 * (braking(u) - 0.5), (angle * TURN) / 360];
    return { x: x + way * Math.cos(heading), y: y + way * Math.sin(heading), angle, alpha: fade(u, 0.2) };
  });

/** Shoots up from the floor, sways, and sinks again. */
export const pillar = (look: Look, t: number, x: number, seconds = 1.6): Act =>
  actor({ ...look, anchor: [0.5, 0] }, t, seconds, u => ({
    x,
    y: -340,
    scaleY: braking(fade(u, 0.3)),
    angle: 7 * Math.sin(9 * u + x),
  }));

/** Thrown in an arc, to land at second `t`. */
export const lob = (look: Look, t: number, [x0, y0]: Spot, to: Spot, height = 180): Act => [
  actor(look, t - 0.7, 0.7, u => ({
    x: between(x0, to[0], u),
    y: between(y0, to[1], u) + 4 * height * u * (1 - u),
    angle: -500 * u,
  })),
  blast(t, to),
];

/** Flies straight, point first, to strike at second `t`. Its picture points right. */
export function dart(look: Look, t: number, [x0, y0]: Spot, [x, y]: Spot, stays = 0.1): Act {
  const angle = (360 * Math.atan2(y - y0, x - x0)) / TURN;
  return [
    prop(look, [
      [t - 0.4, x0, y0, 1, angle],
      [t, x, y, 1, angle],
      [t + stays, x, y, 1, angle],
    ]),
    blast(t, [x, y], 420),
  ];
}
