/** The clips of a `Puppet`. */

import { type Clip, type Curves, ease, type Key, toRgb } from '@game/engine';
import { LOOKS } from '../looks';
import { type Channel, CHANNELS, type Move, type MoveName, MOVES } from '../moves';
import { soundOf } from '../puppet';

const OPENING_SECONDS = 0.35;
const EXIT_SECONDS = 0.35;
/** A death of at least this length is a show for the whole room. */
const GRAND_SECONDS = 3;
const LIGHTS = ['stage/rays', 'stage/glow', 'wave', 'sigil', 'arc'];

const ADRIFT: Move = { peak: 0, y: [-5, 6, -5], nod: [2.5, -2.5, 2.5], arm: [-6, 7, -6], height: [1, 1.025, 1] };

/** A blink, once in each round. */
const DRIFT_SECONDS = 2.2;
const BLINK: Nodes = {
  'stance/swell/figure/head/asleep': {
    active: [
      [0, 0],
      [1.7, 1],
      [1.83, 0],
    ],
  },
};

type Nodes = Record<string, Curves>;

/** The moves one after another, as curves. */
function curvesOf(moves: readonly Move[], seconds: number): Nodes {
  const bar = seconds / moves.length;
  const nodes: Nodes = {};
  for (const channel of Object.keys(CHANNELS) as Channel[]) {
    if (!moves.some(move => move[channel])) continue;
    const [path, property, rest] = CHANNELS[channel];
    const keys = moves.flatMap(({ [channel]: values = [rest, rest] }, index) =>
      values.map((value, step): Key => [(index + step / (values.length - 1)) * bar, value]),
    );
    nodes[path] = { ...nodes[path], [property]: keys };
  }
  return nodes;
}

export const adrift = (name: string): Clip => ({
  name,
  seconds: DRIFT_SECONDS,
  easing: ease.sineInOut,
  nodes: { ...curvesOf([ADRIFT], DRIFT_SECONDS), ...BLINK },
});

export interface Dance {
  name?: string;
  seconds?: number;
  moves?: readonly MoveName[];
  /** Whether it swells and lights up at its start, and whether it vanishes at its end. One of a row does neither. */
  opens?: boolean;
  closes?: boolean;
  isGrand?: boolean;
  events?: Clip['events'];
}

/** The kind's moves, with its lights in its colour but without a stage. */
export function steps(kind: number, dance: Dance = {}): Clip {
  const look = LOOKS[kind];
  const { name = `fish${kind}die`, seconds = look.seconds, moves = look.moves, events = [] } = dance;
  const bars = Array.from({ length: Math.floor(seconds) }, (_, bar) => moves[bar % moves.length]);
  const nodes = curvesOf(
    bars.map(move => MOVES[move]),
    seconds,
  );
  // A hit's flush ends by painting every picture white, so the clip holds the colour.
  const color = [toRgb(look.colour)];
  for (const light of LIGHTS) nodes[`stance/${light}`] = { ...nodes[`stance/${light}`], color };
  const beats = bars.map(
    (move, bar) => [((bar + MOVES[move].peak) * seconds) / bars.length, 'beat', soundOf(move)] as const,
  );
  return { name, seconds, easing: ease.sineInOut, nodes, events: [...beats, ...events] };
}

/** The same on a stage. */
export function show(kind: number, dance: Dance = {}): Clip {
  const clip = steps(kind, dance);
  const { seconds } = clip;
  const { opens = true, closes = true, isGrand = seconds >= GRAND_SECONDS } = dance;
  const during = (before: number, value: number, after: number, easing = ease.quadIn): Key[] => [
    [0, opens ? before : value],
    [OPENING_SECONDS, value, ease.backOut],
    [seconds - EXIT_SECONDS, value],
    [seconds, closes ? after : value, easing],
  ];
  const lit = during(0, 255, 0).map(([time, value]): Key => [time, value]);
  const nodes: Nodes = {
    'stance/stage': { active: [1], opacity: lit, scale: during(0.3, isGrand ? 1.5 : 0.8, 2) },
    'stance/swell': { scale: during(1, isGrand ? 1.4 : 1.2, 0, ease.backIn) },
    'stance/fish_0s': { active: [0] },
  };
  return { ...clip, nodes: { ...clip.nodes, ...nodes } };
}

/** It comes down in a ring of light. */
export function descent(kind: number, name: string): Clip {
  const clip = show(kind, { name, seconds: 2, moves: ['stomp', 'cast'], isGrand: false });
  const swell: Curves = {
    scale: [
      [0, 0],
      [0.5, 1, ease.backOut],
    ],
  };
  return { ...clip, nodes: { ...clip.nodes, 'stance/swell': swell } };
}
