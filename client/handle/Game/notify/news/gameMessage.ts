/*
 * Feeds the room's marquee from two pushes: news, filtered by type, and broadcasts that are first
 * turned into text. Both land in the queue inherited from ScrollingLine, whose timer calls
 * takeNext when no line is running and scrolls the result between the edges set here.
 */
import { broadcastText, setMessageConfig } from '@game/client/util/marquee/broadcastText';
import { News } from '@game/common/data/news';
import { type BroadcastMessage, type BroadcastNews, buildProto, CmdCode } from '@game/common/proto';
import { bind, RichText } from '@game/engine';
import { type Edges, ScrollingLine } from './ScrollingLine';

export const ROOM_MARQUEE_EDGES: Edges = { left: -330, right: 300 };
const NEWS_FOR_ROOMS: readonly number[] = [News.rooms, News.everywhere];

/** The room's marquee: system notices, other players' feats, and the text that the configuration repeats. */
export class gameMessage extends ScrollingLine {
  label = bind(RichText);

  protected get track() {
    return { ...ROOM_MARQUEE_EDGES, text: this.label };
  }

  override onLoad(): void {
    super.onLoad();
    setMessageConfig();
    this.listen(CmdCode.COORDINATIONSERVER_SERVER_MESSAGE, buildProto.BroadcastNews, this.reciveServerMessage);
    this.listen(CmdCode.PAO_MA_DENG_MESSAGE, buildProto.BroadcastMessage, this.newPaoMaDengMessage);
  }

  protected override takeNext(): string | undefined {
    // The configured text goes first whenever it is due. Otherwise the result is empty and the
    // oldest waiting message gets the slot, so the two can alternate.
    return this.queue.takeConfiguredText() || super.takeNext();
  }

  private reciveServerMessage({ messagetype, message }: BroadcastNews): void {
    if (NEWS_FOR_ROOMS.includes(messagetype)) this.queue.add(message);
  }

  private newPaoMaDengMessage(message: BroadcastMessage): void {
    this.queue.add(broadcastText(message));
  }
}
