import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, events, Label, Node } from '@game/engine';
import { CLUBCHATHIDETIPS } from '../events';

/** From this many unread messages on, the chat comes back with a banner. */
const MANY_UNREAD = 6;

/** The bubble that stands for the minimised chat, and counts what the others say meanwhile. */
export class ClubChatTipsScript extends WebsocketComponent {
  p_msgNum = bind(Label);
  p_redPoint = bind(Node);

  private unread = 0;

  override onLoad(): void {
    this.listen(CmdCode.LABOUR_UNION_CHAT_BROADCAST, buildProto.LUChatItem, ({ userId }) => {
      if (this.node.active && userId !== GameUtil.userInfo.dwUserID) this.count(this.unread + 1);
    });
    events.on(CLUBCHATHIDETIPS, this.hide, this);
  }

  click(): void {
    const unread = this.unread >= MANY_UNREAD ? this.unread : undefined;
    this.hide();
    if (!GameUtil.showClubChatView(unread)) open(ViewConstantVals.CLUBCHATVIEW);
  }

  clearRedPoint(): void {
    this.count(0);
  }

  private hide(): void {
    this.node.active = false;
    this.clearRedPoint();
  }

  private count(unread: number): void {
    this.unread = unread;
    this.p_redPoint.active = unread > 0;
    this.p_msgNum.string = `${unread}`;
  }
}
