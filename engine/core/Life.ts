import type { Component } from './Component';
import { dropListenersOf } from './Emitter';
import { phases, type Runner } from './frame';
import { guard, report } from './log';
import type { Node } from './Node';
import { Timer, type TimerCallback, type TimerOwner } from './Timer';

/** The engine's side of a component: where it stands between load and destruction, and what ends with it. */
export class Life implements Runner, TimerOwner {
  node: Node | null = null;
  enabled = true;
  marked = false;
  loaded = false;

  private awake = false;
  private started = false;
  private updating = false;
  /**
   * The component's own step. Each class keeps it in another place, so finding it would take longer than running it.
   */
  private update: Component['update'];
  private ended = false;
  private timers?: Map<TimerCallback, Timer>;
  private cleanups?: (() => unknown)[];

  constructor(readonly component: Component) {}

  get valid(): boolean {
    return !this.marked && (this.node?.isValid ?? true);
  }

  get running(): boolean {
    return this.valid && (this.node ? this.awake : this.enabled);
  }

  load(): void {
    if (this.loaded || !this.mayRun) return;
    this.loaded = true;
    guard(this, this.component.onLoad, this.component);
  }

  /** Calls the enable or the disable step if the state asks for it. */
  settle(): void {
    const awake = this.loaded && this.enabled && this.mayRun;
    if (awake === this.awake) return;
    this.awake = awake;
    if (awake && this.started) this.joinUpdates();
    else if (awake) phases.start.add(() => this.start());
    guard(this, awake ? this.component.onEnable : this.component.onDisable, this.component);
  }

  start(): void {
    if (this.started || !this.running) return;
    this.started = true;
    guard(this, this.component.start, this.component);
    this.joinUpdates();
  }

  tick(dt: number): boolean {
    try {
      if (this.awake && this.valid) this.update?.call(this.component, dt);
    } catch (error) {
      report(this, error);
    }
    return (this.updating = this.awake);
  }

  schedule(callback: TimerCallback, interval: number, calls: number, firstWait: number): void {
    if (this.ended) return;
    this.unschedule(callback);
    const timer = new Timer(this, callback, Math.round(interval * 1000), calls, Math.round(firstWait * 1000));
    (this.timers ??= new Map()).set(callback, timer);
    phases.timers.add(timer);
  }

  unschedule(callback: TimerCallback): void {
    const timer = this.timers?.get(callback);
    if (timer) timer.cancelled = true;
    this.timers?.delete(callback);
  }

  unscheduleAll(): void {
    for (const callback of this.timers?.keys() ?? []) this.unschedule(callback);
  }

  addCleanup(cleanup: () => unknown): void {
    if (this.ended) guard(this, cleanup);
    else (this.cleanups ??= []).push(cleanup);
  }

  /** The destroy step, for a component that has loaded or has no node. */
  end(): void {
    if (this.ended) return;
    this.marked = this.ended = true;
    this.settle();
    if (this.loaded || !this.node) guard(this, this.component.onDestroy, this.component);
    // The component no longer hears what the rest of the tree tells as it ends.
    dropListenersOf(this.component);
  }

  /** Comes after the destroy steps of the whole tree, which may still use one another's components. */
  dispose(): void {
    this.unscheduleAll();
    for (const cleanup of this.cleanups?.splice(0).reverse() ?? []) guard(this, cleanup);
  }

  toString(): string {
    return `${this.component.constructor.name}${this.node ? ` on "${this.node.path}"` : ''}`;
  }

  private get mayRun(): boolean {
    return this.valid && this.node !== null && this.node.activeInHierarchy && !this.node.isHeld;
  }

  private joinUpdates(): void {
    this.update = this.component.update;
    if (this.updating || !this.update) return;
    this.updating = true;
    phases.update.add(this, this.component.isSlow);
  }
}
