import { guard } from '@game/engine';

/** A bomb pays dozens of fish at once. Spread over a few frames, which no eye sees, they cause no stutter. */
const CALLS_PER_FRAME = 10;

/** Calls that keep their order: one that isn't due yet holds back all that were queued after it. */
export class DelayedCalls {
  private _timer = 0;
  /** The waiting calls by their due time, in the order in which the times were first used. */
  private readonly _coinFuncList = new Map<number, (() => unknown)[]>();

  add(callback: () => unknown, delay: number): void {
    const due = this._timer + delay;
    const calls = this._coinFuncList.get(due);
    if (calls) calls.push(callback);
    else this._coinFuncList.set(due, [callback]);
  }

  advance(dt: number): void {
    this._timer += dt;
    let allowed = CALLS_PER_FRAME;
    for (const [due, calls] of this._coinFuncList) {
      if (due > this._timer || allowed === 0) return;
      const batch = calls.splice(0, allowed);
      allowed -= batch.length;
      if (calls.length === 0) this._coinFuncList.delete(due);
      for (const call of batch) guard('a queued coin call', call, undefined, []);
    }
  }
}
