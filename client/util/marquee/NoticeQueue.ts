import { clock } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { getValForKey } from '../gameutil/config';

const numberFor = (key: string) => parseInt(getValForKey(key), 10) || 0;

/** The texts that wait for a scrolling line, and the one that the configuration repeats. */
export class NoticeQueue {
  private readonly _msgArray: string[] = [];
  private _last_broadcast_room_message_time = -1;
  private wasLastConfigured = false;

  add(text: string | null): void {
    if (text) this._msgArray.push(text);
  }

  /** The configured text, if it is due. It never comes twice running while others wait, which would never show then. */
  takeConfiguredText(): string {
    const interval = numberFor(ConstantVals.ROOMBROADCAST_MESSAGETIMEINTERVAL);
    const isDue = interval > 0 && this._last_broadcast_room_message_time + interval < clock.elapsed();
    this.wasLastConfigured = isDue && !(this.wasLastConfigured && this._msgArray.length > 0);
    if (!this.wasLastConfigured) return '';
    this._last_broadcast_room_message_time = clock.elapsed();
    return getValForKey(ConstantVals.ROOMBROADCAST_MESSAGESTRING);
  }

  /** Takes the oldest text. */
  takeWaitingText(): string | undefined {
    return this.trimmed().shift();
  }

  /** Gives the newest text, which goes on waiting if it `stays`. */
  takeNewestText(stays: boolean): string | undefined {
    return stays ? this.trimmed().at(-1) : this.trimmed().pop();
  }

  /** The waiting texts. If there are more than the configuration allows, the newest are dropped. */
  private trimmed(): string[] {
    const limit = numberFor(ConstantVals.ROOMBROADCASTMESSAGEMSGLISTLENLIMIT);
    if (limit > 0) this._msgArray.splice(limit);
    return this._msgArray;
  }
}
