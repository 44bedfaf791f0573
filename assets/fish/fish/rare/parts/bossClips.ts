/** The clips of the bosses, made of the moves of a `Puppet`. */

import { BODY_CLIPS } from '@game/client/handle/Game/worldboss/states';
import { type Clip, type Curves, ease } from '@game/engine';
import type { MoveName } from '../../species/moves';
import { adrift, descent, show, steps } from '../../species/parts/dances';

/** A clip with more curves, by node. */
export function adding(clip: Clip, added: Record<string, Curves>): Clip {
  const nodes = { ...clip.nodes };
  for (const [path, curves] of Object.entries(added)) nodes[path] = { ...nodes[path], ...curves };
  return { ...clip, nodes };
}

/** A second for each move. A boss keeps its tokens for its death. */
export const gesture = (kind: number, name: string, ...moves: MoveName[]): Clip => ({
  ...steps(kind, { name, seconds: moves.length, moves }),
  events: [],
});

export const exit = (kind: number, name: string): Clip =>
  adding(gesture(kind, name, 'cast', 'twirl'), {
    'stance/swell': {
      y: [
        [1, 0],
        [2, 700, ease.backIn],
      ],
    },
    stance: { opacity: [255, 255, 255, 255, 0] },
  });

/** The blast before a death. */
export const blast = (kind: number, name: string, ...moves: MoveName[]): Clip =>
  show(kind, { name, seconds: moves.length, moves, closes: false, isGrand: false });

/** It sinks to the ground and stays there. */
export const collapse = (kind: number): Clip =>
  adding(steps(kind), {
    'stance/swell': { angle: [0, 6, -6, 6, -24], y: [0, 0, 0, 0, -70], opacity: [255, 255, 255, 255, 130] },
  });

export const SINKING: Curves = {
  angle: [0, 5, -4, 14, 34],
  y: [0, 0, -10, -70, -240],
  opacity: [255, 255, 255, 220, 0],
};

/** The seven states of the world boss. */
export function seaGodStates(kind: number): Clip[] {
  const [appear, idle, hit, thunder, ice, leave, die] = BODY_CLIPS;
  return [
    descent(kind, appear),
    adrift(idle),
    { name: hit, seconds: 0.4, nodes: { 'stance/swell': { angle: [0, 4, -3, 0], scale: [1, 0.94, 1] } } },
    gesture(kind, thunder, 'cast', 'stomp'),
    gesture(kind, ice, 'roar', 'sweep'),
    exit(kind, leave),
    show(kind, { name: die, isGrand: false }),
  ];
}
