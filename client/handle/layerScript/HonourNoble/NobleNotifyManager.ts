import { onSessionEnd } from '@game/client/util/sessionState';
import type { NobleNoticeRes } from '@game/common/proto';
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';

export interface NobleNotifyEntry {
  notify: NobleNoticeRes;
  /** Keeps the assets of the notice's view. */
  com: ResourceKeepComponent;
}

/** The notices of nobles who came online, waiting for their turn on screen. */
export class NobleNotifyManager {
  static MaxNotifyCount = 5;
  /** A notice is loading or on screen. */
  static ShowNotifyState = false;
  private static _queue: NobleNotifyEntry[] = [];

  static get MessageLength(): number {
    return this._queue.length;
  }

  /** The oldest makes room. Returns how many wait now. */
  static addMessage(entry: NobleNotifyEntry): number {
    this._queue = [...this._queue, entry].slice(-this.MaxNotifyCount);
    return this._queue.length;
  }

  static getMessage(): NobleNotifyEntry | undefined {
    return this._queue.shift();
  }

  static cleanMessage(): void {
    this._queue = [];
  }
}

onSessionEnd(() => {
  NobleNotifyManager.cleanMessage();
  NobleNotifyManager.ShowNotifyState = false;
});
