import type { Node } from '../core/Node';

/** What a step answers while it needs more time. */
export const RUNNING = -1;

/** Spends `dt` seconds. Answers `RUNNING`, or at its end the seconds that it didn't need. */
export type Step = (dt: number) => number;

/** One run of an action on one node. */
export interface Run {
  readonly node: Node;
  /** The action was stopped or its node destroyed, perhaps by a call inside it. */
  readonly stopped: boolean;
}

/** A description of a change over time. It keeps no state, so one action serves any number of nodes. */
export type Action = (run: Run) => Step;
