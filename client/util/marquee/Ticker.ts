import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { act, bind, RichText } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { getValForKey } from '../gameutil/config';
import { NoticeQueue } from './NoticeQueue';

const RUN_SECONDS = 15;
const CHECK_SECONDS = 2;

/** A line that runs through a view: what other players have won, and now and then the configured broadcast. */
export abstract class Ticker extends ResourceKeepComponent {
  /** Anchored at its left end, inside a mask. */
  msgLab = bind(RichText);

  /** Where a text's left end starts, and where its right end stops. */
  protected abstract readonly course: readonly [from: number, to: number];
  /** Without a configured limit the lines take turns, the newest first. Otherwise the newest repeats. */
  protected readonly takesTurns: boolean = false;

  private readonly queue = new NoticeQueue();
  private _msgTotalArray: readonly string[] = [];
  private _bMsgEnd = true;

  /** Takes rich texts: what players wrote must be escaped. */
  addLines(lines: readonly string[]): void {
    this._msgTotalArray = lines;
    this.refill();
    this.unschedule(this.messageTimer);
    this.schedule(this.messageTimer, CHECK_SECONDS);
    this.messageTimer();
  }

  runNotice(text: string): void {
    const { node } = this.msgLab;
    const [from, to] = this.course;
    this.msgLab.string = text;
    node.stopAllActions();
    node.x = from;
    node.run(act.moveTo(RUN_SECONDS, { x: to - node.width, y: node.y }));
  }

  private messageTimer(): void {
    if (!this._bMsgEnd) return;
    const repeats = !this.takesTurns || Boolean(getValForKey(ConstantVals.ROOMBROADCASTMESSAGEMSGLISTLENLIMIT));
    const text = this.queue.takeConfiguredText() || this.queue.takeNewestText(repeats);
    if (!text) return this.refill();
    this._bMsgEnd = false;
    this.scheduleOnce(() => (this._bMsgEnd = true), RUN_SECONDS);
    this.runNotice(text);
  }

  private refill(): void {
    for (const line of this._msgTotalArray) this.queue.add(line);
  }
}
