/*
 * Looks up a private room by the number in the box and, on a separate press, applies to enter it.
 * Both handlers read the box afresh, so applying doesn't depend on an earlier lookup. Both replies
 * end in the same tip, where the flag picks between the success text and the server's own message.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, EditBox, Label } from '@game/engine';
import { idIn, showTip } from './houses';

/** Looks a room up by its number, and applies to its owner. */
export class PrivateHouseApplyJoinView extends WebsocketComponent {
  box = bind(EditBox);
  tip = bind(Label);

  override onLoad(): void {
    this.listen(CmdCode.QUERY_PRIVATE_ROOM, buildProto.PrivOpenFindRoomResp, ({ flag, roomOwner, msg }) =>
      showTip(this.tip, flag ? `房主昵称:${roomOwner}` : msg),
    );
    this.listen(CmdCode.JOIN_PRIVATE_ROOM, buildProto.PrivApplyJoinRoomResp, ({ flag, msg }) =>
      showTip(this.tip, flag ? '申请已发送' : msg),
    );
  }

  intpuDidEvent(): void {
    this.tip.node.active = false;
    const roomNumber = idIn(this.box.string);
    if (roomNumber) this.sendLoginMsg(CmdCode.QUERY_PRIVATE_ROOM, buildProto.PrivOpenFindRoomReq, { roomNumber });
  }

  applyClick(): void {
    const roomNumber = idIn(this.box.string);
    // An unusable number is reported only on this press; the lookup above just leaves the tip
    // hidden.
    if (roomNumber) this.sendLoginMsg(CmdCode.JOIN_PRIVATE_ROOM, buildProto.PrivJoinTeamInfoReq, { roomNumber });
    else showTip(this.tip, '* 您输入的房间ID不存在');
  }

  closeClick(): void {
    closeViews(Views.PRIVATEHOUSEAPPLYJOIN);
  }
}
