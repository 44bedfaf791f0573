import { phases, type Runner } from '../core/frame';
import type { Node } from '../core/Node';
import { type Action, type Run, RUNNING, type Step } from './Action';

type Tag = number | string | undefined;

class ActionRun implements Run, Runner {
  paused = false;
  cancelled = false;
  private step: Step | null = null;

  constructor(
    readonly node: Node,
    private readonly action: Action,
    readonly tag: Tag,
    private readonly runs: Set<ActionRun>,
    private readonly onEnd?: () => void,
  ) {}

  get stopped(): boolean {
    return this.cancelled || !this.node.isValid;
  }

  tick(dt: number): boolean {
    if (this.cancelled) return false;
    if (this.paused || !this.node.activeInHierarchy || !this.node.isValid) return true;
    if ((this.step ??= this.action(this))(dt) === RUNNING) return true;
    this.runs.delete(this);
    if (!this.stopped) this.onEnd?.();
    return false;
  }

  toString(): string {
    return `an action of ${this.node.toString()}`;
  }
}

/** The actions of one node. */
export class ActionRunner {
  private readonly runs = new Set<ActionRun>();

  constructor(private readonly node: Node) {}

  get count(): number {
    return this.runs.size;
  }

  add(action: Action, tag: Tag, onEnd?: () => void): void {
    if (!this.node.isValid) return;
    if (tag !== undefined) this.stop(tag);
    const run = new ActionRun(this.node, action, tag, this.runs, onEnd);
    this.runs.add(run);
    phases.actions.add(run);
  }

  /** Stops the actions with that tag, or without a tag all of them. */
  stop(tag?: Tag): void {
    for (const run of this.runs) {
      if (tag !== undefined && run.tag !== tag) continue;
      run.cancelled = true;
      this.runs.delete(run);
    }
  }

  setPaused(paused: boolean): void {
    for (const run of this.runs) run.paused = paused;
  }
}
