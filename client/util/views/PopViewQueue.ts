import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { events, guard } from '@game/engine';
import type { PopViewEntry } from '../records/sessionShapes';
import { isAnyViewUp, VIEW_NOT_SHOWN } from './viewStack';

/** Shows the entries of a queue one at a time, the most urgent first. The view that an entry opens unlocks the queue. */
export abstract class PopViewQueue extends ResourceKeepComponent {
  protected abstract readonly interval: number;
  /** The view data's flag by which a view is told to unlock this queue. */
  protected abstract readonly unlockFlag: string;

  private _runLock = true;
  /** An entry has run, and the queue has not been seen unlocked since. */
  private isStepRunning = false;
  /** A view that should have unlocked the queue never appeared. */
  private isUnlockOwed = false;

  protected abstract get entries(): PopViewEntry[];
  protected abstract get isUnlocked(): boolean;
  protected abstract unlock(): void;
  /** Makes the call and locks the queue, in the order that this queue's callers expect. */
  protected abstract runStep(call: () => void): void;

  /** Whether an entry may run once the queue is unlocked. */
  protected isDue(_entry: PopViewEntry): boolean {
    return true;
  }

  override onLoad(): void {
    this.schedule(this.check, this.interval);
    events.on(VIEW_NOT_SHOWN, this.noteMissingView, this);
    this.whenDestroyed(() => this.unlock());
  }

  private noteMissingView(_view: unknown, data: unknown): void {
    if (this.isStepRunning || Object(data)[this.unlockFlag]) this.isUnlockOwed = true;
  }

  private check(): void {
    // The missing view may have been somebody else's: as long as any view is up, it may be the step's own.
    if (this.isUnlockOwed && !isAnyViewUp()) this.unlock();
    if (!this.isUnlocked) return;
    this.isStepRunning = this.isUnlockOwed = false;
    if (!this._runLock || !this.entries.some(entry => this.isDue(entry))) return;
    this._runLock = false;
    this.scheduleOnce(this.takeNext);
  }

  private takeNext(): void {
    this._runLock = true;
    if (!this.isUnlocked) return;
    const { entries } = this;
    const next = entries.sort((a, b) => a.type - b.type).findIndex(entry => this.isDue(entry));
    const call = entries.splice(next, next < 0 ? 0 : 1)[0]?.call;
    if (!call) return;
    this.isStepRunning = true;
    this.runStep(() => guard(this.constructor.name, () => this.attempt(call)));
  }

  private async attempt(call: () => unknown): Promise<void> {
    try {
      await call();
    } catch (error) {
      this.isUnlockOwed = true;
      throw error;
    }
  }
}
