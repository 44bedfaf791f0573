import { clock } from '../core/clock';
import { SLACK } from '../core/frame';
import { guard } from '../core/log';
import type { Node } from '../core/Node';
import { type Action, RUNNING, type Step } from './Action';
import { type Easing, linear } from './ease';

/**
 * The root of every timed action. `begin` reads where the node starts and answers what to do at each share of the
 * way; the last share is exactly 1. Zero seconds take one frame, infinite seconds stay at the start.
 */
export function tween(seconds: number, begin: (node: Node) => (t: number) => void, easing: Easing = linear): Action {
  return ({ node }) => {
    const apply = begin(node);
    let elapsed = 0;
    let spentFrame = seconds > 0;
    return dt => {
      elapsed += dt;
      const done = !(elapsed < seconds - SLACK);
      apply(done ? 1 : easing(elapsed / seconds));
      if (done && spentFrame) return seconds > 0 ? Math.max(0, elapsed - seconds) : dt;
      spentFrame = true;
      return RUNNING;
    };
  };
}

export const delay = (seconds: number): Action => tween(seconds, () => () => {});

/**
 * Lasts until that time of `clock.elapsed`. Use it for what ends when a server says: a delay rests while the page is
 * hidden, and the server doesn't.
 */
export const until =
  (time: number): Action =>
  () =>
  dt =>
    clock.elapsed() < time ? RUNNING : dt;

export function call(callback: (node: Node) => unknown): Action {
  return ({ node }) =>
    dt => {
      guard(node, callback, undefined, [node]);
      return dt;
    };
}

export function sequence(...actions: Action[]): Action {
  return run => {
    let index = 0;
    let step: Step | null = null;
    return dt => {
      for (; index < actions.length; index++, step = null) {
        if (run.stopped) return RUNNING;
        dt = (step ??= actions[index](run))(dt);
        if (dt === RUNNING) break;
      }
      return dt;
    };
  };
}

/** Ends with its longest part. */
export function parallel(...actions: Action[]): Action {
  return run => {
    const steps: (Step | null)[] = actions.map(action => action(run));
    return dt => {
      let unused = dt;
      for (let i = 0; i < steps.length && !run.stopped; i++) {
        const left = steps[i]?.(dt) ?? dt;
        if (left !== RUNNING) steps[i] = null;
        unused = Math.min(unused, left);
      }
      return unused;
    };
  };
}

/** Each round starts from where the node then is. */
export function repeat(action: Action, times: number): Action {
  return run => {
    let round = 0;
    let step: Step | null = null;
    return dt => {
      while (round < times) {
        if (run.stopped) return RUNNING;
        const begins = step === null;
        const left = (step ??= action(run))(dt);
        if (left === RUNNING) return RUNNING;
        step = null;
        // A round that took no time would repeat within the frame for ever.
        if (++round < times && begins && left >= dt) return RUNNING;
        dt = left;
      }
      return dt;
    };
  };
}

/** The actions in sequence, again and again. */
export const forever = (...actions: Action[]): Action => repeat(sequence(...actions), Infinity);

/** A function as the factor is asked in every frame. */
export function speed(action: Action, factor: number | (() => number)): Action {
  return run => {
    const step = action(run);
    return dt => {
      const rate = typeof factor === 'number' ? factor : factor();
      const left = step(dt * rate);
      return left > 0 ? left / rate : left;
    };
  };
}
