/*
 * Invites a player by the id in the box, or passes the owner's room on by sharing or copying.
 * Looking up the nickname and sending the invitation are independent, and the second doesn't wait
 * for the first. Both get the id from typedId, which shows the error itself, so they merely stop
 * when it returns nothing.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { MySdk } from '@game/client/sdk/MySdk';
import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, EditBox, Label } from '@game/engine';
import { idIn, ownHouse, rangeText, shareHouse, showTip } from './houses';

const SHORTEST_ID = 5;

/** Invites a player by his game id, or passes the room's number on. */
export class PrivateHousePopInvitedView extends WebsocketComponent {
  box = bind(EditBox);
  tip = bind(Label);

  override onLoad(): void {
    this.listen(CmdCode.USERINFO_GETCOMMONINFO, buildProto.GetUserCommonInfoResp, ({ userNickName }) =>
      showTip(this.tip, `玩家昵称:${userNickName}`),
    );
    this.listen(CmdCode.INVITE_PLAYER_JOIN_TEAM, buildProto.PrivInvitePlayerJoinResp, ({ flag }) => {
      if (flag) this.tip.string = '已发送邀请';
    });
  }

  inputEndEvent(): void {
    const gameId = this.typedId();
    if (!gameId) return;
    // Hides the previous tip until the reply brings the nickname for the new id.
    this.tip.node.active = false;
    this.sendLoginMsg(CmdCode.USERINFO_GETCOMMONINFO, buildProto.GetUserCommonInfoReq, { gameId });
  }

  rightClick(): void {
    const inviteduid = this.typedId();
    if (inviteduid)
      this.sendGameMsg(CmdCode.INVITE_PLAYER_JOIN_TEAM, buildProto.PrivInvitePlayerJoinReq, { inviteduid });
  }

  leftClick(): void {
    const house = ownHouse();
    if (!house) return;
    // Where sharing isn't possible the copy view opens instead, and closes this one as it loads.
    if (MySdk.ins.canShare()) return shareHouse(house);
    open(Views.PRIVATEHOUSEINVITEDVIEWCOPY, {
      roomId: `${house.roomNumber}`,
      multiple: rangeText(house.cannon),
      time: `${house.remainTime}`,
    });
  }

  closeClick(): void {
    closeViews(Views.PRIVATEHOUSEINVITEDVIEW);
  }

  /** Says so when the box holds no id. */
  private typedId(): number | undefined {
    // The length is tested on the raw text: 1234 is turned down at once, while 12345 goes on to
    // idIn. An id of 0 counts as none.
    const id = this.box.string.length >= SHORTEST_ID ? idIn(this.box.string) : undefined;
    if (!id) showTip(this.tip, '您输入的好友ID不存在');
    return id;
  }
}
