/*
 * Collects texts for the hall's marquee and passes them to its bar whenever that is free. The
 * welcome and two kinds of server message feed the queue, and a timer empties it. `start` puts up
 * the bar and the timer, whereas `hearBroadcasts` just subscribes, so a text heard before `start`
 * waits in the queue.
 */
import { MySdk } from '@game/client/sdk/MySdk';
import { MESSAGE_TYPE } from '@game/client/util/CheckUtil';
import { broadcastText, setMessageConfig } from '@game/client/util/marquee/broadcastText';
import { NoticeQueue } from '@game/client/util/marquee/NoticeQueue';
import { News } from '@game/common/data/news';
import { type BroadcastMessage, type BroadcastNews, buildProto, CmdCode } from '@game/common/proto';
import type { HallPrefabNodes } from '../screen/HallPrefabNodes';
import { SCROLL_SECONDS, SystemMessageScript } from './SystemMessageScript';

const TICK_SECONDS = 2;

/** Gathers the broadcast texts, and sends them through the hall's bar one at a time. */
export class Marquee {
  private readonly queue = new NoticeQueue();
  private _bMsgEnd = true;

  constructor(private readonly screen: HallPrefabNodes) {}

  hearBroadcasts(): void {
    const { screen } = this;
    screen.listen(CmdCode.COORDINATIONSERVER_SERVER_MESSAGE, buildProto.BroadcastNews, news => this.onNews(news));
    screen.listen(CmdCode.PAO_MA_DENG_MESSAGE, buildProto.BroadcastMessage, line => this.newPaoMaDengMessage(line));
  }

  start(): void {
    setMessageConfig();
    const bar = this.screen.sysMsgNode.addChild(this.screen.sysMsgPre.instantiate()).component(SystemMessageScript);
    this.queue.add(`欢迎来到${MySdk.ins.getApplicationName() ?? ''}游戏中心!`);
    this.screen.schedule(() => this.messageTimer(bar), TICK_SECONDS);
    // Spares the first text the wait for the timer's first tick.
    this.messageTimer(bar);
  }

  private onNews({ messagetype, message }: BroadcastNews): void {
    if (messagetype === News.everywhere) this.queue.add(message);
  }

  private newPaoMaDengMessage(message: BroadcastMessage): void {
    // A message of this type that brings its own `msgContent` is queued like any other.
    const isForRooms = !message.msgContent && message.msgType === MESSAGE_TYPE.FISH_DEAD;
    if (!isForRooms) this.queue.add(broadcastText(message));
  }

  private messageTimer(bar: SystemMessageScript): void {
    // The flag is tested first, because a text taken while another still scrolls would be lost.
    const text = this._bMsgEnd && (this.queue.takeConfiguredText() || this.queue.takeWaitingText());
    if (!text) return;
    this._bMsgEnd = false;
    // A scroll begun at 0 s frees the bar at 15 s, and the tick at 16 s starts the next text.
    this.screen.scheduleOnce(() => (this._bMsgEnd = true), SCROLL_SECONDS);
    bar.runNotice(text);
  }
}
