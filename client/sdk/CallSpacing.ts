import { clock } from '@game/engine';

/** Tells calls that come too close together from those that don't. */
export class CallSpacing {
  lastClickTime = 0;

  /** Whether that long has passed since the previous call. A call that comes too early restarts the wait. */
  timeDifference(milliseconds?: number): boolean {
    const previous = this.lastClickTime;
    this.lastClickTime = clock.elapsed();
    return this.lastClickTime - previous >= (milliseconds || 1000);
  }
}
