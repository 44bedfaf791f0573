/** The steps that deaths are danced in. Each spreads its values evenly over one bar, and ends where it began. */

import type { Animated } from '@game/engine/animation/Clip';

/**
 * Counted from the node that holds the `Puppet`. The names must match its tree, or the channels
 * lose their targets. Dances move this inner node, while `Performer` is given its parent `swell`
 * to shake, so neither has to write over the other.
 */
const FIGURE = 'stance/swell/figure';

/** What a move can change: the node of a `Puppet`, its property, and the value at rest. */
export const CHANNELS = {
  x: [FIGURE, 'x', 0],
  y: [FIGURE, 'y', 0],
  lean: [FIGURE, 'angle', 0],
  width: [FIGURE, 'scaleX', 1],
  height: [FIGURE, 'scaleY', 1],
  arm: [`${FIGURE}/arm`, 'angle', 0],
  nod: [`${FIGURE}/head`, 'angle', 0],
  headSize: [`${FIGURE}/head`, 'scale', 1],
  shout: [`${FIGURE}/head/caught`, 'active', 0],
  wave: ['stance/wave', 'scale', 0],
  waveLight: ['stance/wave', 'opacity', 0],
  sigil: ['stance/sigil', 'scale', 0],
  sigilTurn: ['stance/sigil', 'angle', 0],
  arcX: ['stance/arc', 'x', 110],
  arcTurn: ['stance/arc', 'angle', 0],
  arcLight: ['stance/arc', 'opacity', 0],
} as const satisfies Record<string, readonly [path: string, property: Animated, rest: number]>;

/**
 * Taken from the table's keys, so a channel added there can be used in moves at once, and a
 * misspelt one in `MOVES` fails to compile.
 */
export type Channel = keyof typeof CHANNELS;

/** `peak` is the share of the bar at which it sounds and scatters its tokens. */
export type Move = { readonly [Name in Channel]?: readonly number[] } & { peak: number };

/**
 * Lists in one move may differ in length, as each is spread over the whole bar by itself. In
 * `dash`, `x` has four values and reaches 300 at 1/3; `width` has ten and arrives at -1 at 3/9, so
 * the figure turns round just as it gets there. Adding a single value would shift the rest of its
 * list and break such matches. Lists that stop away from rest belong to lights that are hidden by
 * then: `arcX` ends at 240 in `slash`, when `arcLight` is 0.
 */
export const MOVES = {
  slash: {
    peak: 0.5,
    x: [0, -24, -34, 70, 56, 20, 0],
    lean: [0, 8, 12, -14, -10, -3, 0],
    arm: [0, 34, 46, -74, -66, -24, 0],
    shout: [0, 0, 1, 1, 1, 0, 0],
    arcX: [110, 110, 110, 170, 220, 240, 240],
    arcTurn: [50, 50, 50, 0, -24, -30, -30],
    arcLight: [0, 0, 0, 255, 190, 0, 0],
  },
  /** A slash whose arc flies on across the room. */
  sweep: {
    peak: 0.3,
    lean: [0, 8, 12, -14, -12, -10, -8, -4, 0, 0, 0],
    arm: [0, 34, 46, -74, -70, -66, -60, -30, 0, 0, 0],
    shout: [0, 0, 1, 1, 1, 1, 0, 0, 0, 0, 0],
    arcX: [60, 60, 60, 100, 220, 340, 460, 580, 700, 820, 820],
    arcTurn: [30, 30, 30, 0, -12, -12, -12, -12, -12, -12, -12],
    arcLight: [0, 0, 0, 255, 255, 255, 255, 255, 200, 0, 0],
  },
  cast: {
    peak: 0.5,
    y: [0, 18, 36, 28, 0],
    arm: [0, 26, 36, 30, 0],
    nod: [0, 5, 7, 4, 0],
    sigil: [0, 1.5, 1.8, 1.9, 0],
    sigilTurn: [0, 150],
  },
  stomp: {
    peak: 0.5,
    y: [0, -10, 90, 110, -14, -6, 0, 0, 0],
    width: [1, 1.1, 0.92, 0.96, 1.22, 1.08, 0.97, 1, 1],
    height: [1, 0.86, 1.12, 1.05, 0.78, 0.92, 1.04, 1, 1],
    arm: [0, -6, 14, 16, -14, -8, 0, 0, 0],
    shout: [0, 0, 0, 1, 1, 1, 0, 0, 0],
    wave: [0, 0, 0, 0, 0.6, 2.6, 4, 5, 5.4],
    waveLight: [0, 0, 0, 0, 255, 230, 150, 60, 0],
  },
  roar: {
    peak: 0.3,
    x: [0, -12, 8, -6, 6, -4, 0],
    headSize: [1, 0.92, 1.28, 1.24, 1.28, 1.2, 1],
    nod: [0, 8, -5, 4, -4, 3, 0],
    arm: [0, -8, 14, 10, 14, 8, 0],
    shout: [0, 1, 1, 1, 1, 1, 0],
    wave: [0, 0, 1, 2.6, 4, 5, 5.6],
    waveLight: [0, 0, 255, 230, 160, 70, 0],
  },
  hop: {
    peak: 0.2,
    x: [0, -40, -60, 10, 60, 40, 0],
    y: [0, 64, 0, 76, 0, 44, 0],
    height: [1, 1.08, 0.86, 1.1, 0.86, 1.06, 1],
    nod: [0, 7, 0, -7, 0, 5, 0],
    arm: [0, 14, -8, 14, -8, 10, 0],
  },
  twirl: {
    peak: 0.5,
    y: [0, 40, 0],
    width: [1, -1, 1, -1, 1],
    arm: [0, 14, 0],
    sigil: [0, 1.2, 0],
    sigilTurn: [0, -120],
  },
  tumble: { peak: 0.5, y: [0, 100, 0], lean: [0, -360], shout: [1, 1, 1, 1, 0] },
  sway: { peak: 0.25, x: [0, -46, 46, 0], lean: [0, 13, -13, 0], nod: [0, 8, -8, 0], arm: [0, 14, -12, 0] },
  dash: {
    peak: 0.3,
    x: [0, 300, -300, 0],
    y: [0, 16, 0, 16, 0, 16, 0],
    width: [1, 1, 1, -1, -1, -1, 1, 1, 1, 1],
    lean: [0, -10, 6, 10, -6, -8, 0],
  },
  soar: {
    peak: 0.5,
    x: [0, 150, 0, -150, 0],
    y: [0, 110, 0],
    lean: [0, 16, 0, -16, 0],
    arm: [0, 14, 0],
    sigil: [0, 1.4, 0],
    sigilTurn: [0, 90],
  },
} as const satisfies Record<string, Move>;

/**
 * The rows of `LOOKS` are checked against these names, so removing or renaming a move shows every
 * row that still uses it.
 */
export type MoveName = keyof typeof MOVES;
