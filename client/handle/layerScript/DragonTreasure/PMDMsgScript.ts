import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { act, bind, clock, Component, RichText } from '@game/engine';

const RUN_SECONDS = 15;
const CHECK_SECONDS = 2;
const EDGE_X = 200;

const configured = (key: string) => parseInt(GameUtil.getValForKey(key), 10);

/** A draw's marquee: the configured broadcast when it is due, and otherwise the wins, the latest first. */
export class PMDMsgScript extends Component {
  msgLab = bind(RichText);

  private _msgArray: string[] = [];
  private _msgTotalArray: readonly string[] = [];
  private _bMsgEnd = true;
  private _last_broadcast_room_message_time = -1;

  /** Queues the texts, and again whenever the queue has run empty. */
  tellOf(texts: readonly string[]): void {
    this._msgTotalArray = texts;
    this._msgArray.push(...texts);
    if (this._msgArray.length === 0) return;
    this.check();
    this.unschedule(this.check);
    this.schedule(this.check, CHECK_SECONDS);
  }

  runNotice(text: string): void {
    const { node } = this.msgLab;
    this.msgLab.string = text;
    node.stopAllActions();
    node.x = EDGE_X;
    node.run(act.moveTo(RUN_SECONDS, { x: -node.width - EDGE_X, y: node.y }));
  }

  private check(): void {
    if (!this._bMsgEnd) return;
    const text = this.takeBroadcast() ?? this.takeQueued();
    if (!text) return void this._msgArray.push(...this._msgTotalArray);
    this._bMsgEnd = false;
    this.scheduleOnce(() => (this._bMsgEnd = true), RUN_SECONDS);
    this.runNotice(text);
  }

  private takeBroadcast(): string | undefined {
    const interval = configured(ConstantVals.ROOMBROADCAST_MESSAGETIMEINTERVAL);
    if (!(interval > 0 && clock.now() - this._last_broadcast_room_message_time > interval)) return undefined;
    this._last_broadcast_room_message_time = clock.now();
    return GameUtil.getValForKey(ConstantVals.ROOMBROADCAST_MESSAGESTRING);
  }

  /** With a limit in the configuration, the last text within it stays and runs again. */
  private takeQueued(): string | undefined {
    const limit = configured(ConstantVals.ROOMBROADCASTMESSAGEMSGLISTLENLIMIT);
    if (Number.isNaN(limit)) return this._msgArray.pop();
    if (limit > 0) this._msgArray.splice(limit);
    return this._msgArray.at(-1);
  }
}
