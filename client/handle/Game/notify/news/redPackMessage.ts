/*
 * Runs activity announcements through a banner of its own, with the queue, timer and scrolling of
 * ScrollingLine. News of other types is dropped on arrival. As takeNext isn't overridden, the
 * configured room text has no part in this line.
 */
import { News } from '@game/common/data/news';
import { type BroadcastNews, buildProto, CmdCode } from '@game/common/proto';
import { bind, RichText } from '@game/engine';
import { type Edges, ScrollingLine } from './ScrollingLine';

export const ACTIVITY_BANNER_EDGES: Edges = { left: -250, right: 209 };

/** The second line under the marquee, for what activities announce. */
export class redPackMessage extends ScrollingLine {
  richTxt = bind(RichText);

  protected get track() {
    return { ...ACTIVITY_BANNER_EDGES, text: this.richTxt };
  }

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.PUSH_ACT_MSG, buildProto.BroadcastNews, this.reciveServerMessage);
  }

  private reciveServerMessage({ messagetype, message }: BroadcastNews): void {
    if (messagetype === News.activities) this.queue.add(message);
  }
}
