/*
 * Presents the room described by the data that the view was opened with, and lets the player
 * invite, dissolve or enter. Loading puts that data into the shared GameUtil.globalDataInfo, fills
 * the labels and starts the count of minutes. The label texts are then reused for the copy view
 * and for the question before dissolving, so both give the time as it stands on the screen.
 * Dissolving and entering wait for the server's answer before the view reacts.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { countMinutes } from '@game/client/util/Components/time/countDown';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import type * as Proto from '@game/common/proto';
import { bind, events, Label, Node } from '@game/engine';
import { askWithCaptions, enterHouse, rangeText, shareHouse } from './houses';

const REFUND = '剩余费用将退还，不足1张房卡的除外';

/** The room that the player has rented: invite, dissolve or enter. */
export class PrivateHouseCreateSucessView extends WebsocketComponent {
  roomId = bind(Label);
  multiple = bind(Label);
  time = bind(Label);
  inviteBtn = bind(Node);

  private get house(): Proto.PrivCreateTeamResp {
    return PopDataLayer.of(this, Views.PRIVATEHOUSCREATESUCESSTIPS).data;
  }

  override onLoad(): void {
    const { house } = this;
    this.listen(CmdCode.DISSOLBE_PRIVATE_ROOM, buildProto.PrivDissolveRoomResp, this.onDissolved);
    GameUtil.globalDataInfo.privateHouseInformation = house;
    this.roomId.string = `${house.roomNumber}`;
    this.multiple.string = `${rangeText(house.cannon)}倍`;
    countMinutes(this.time, house.remainTime, minutes => `${minutes}分钟`);
    BackpackManager.refreshTreasureUpdate(house.tr);
  }

  override start(): void {
    // On Qzone the button shows even when sharing isn't open, since a press there leads to the
    // copy view.
    this.inviteBtn.active = MySdk.ins.getIsQzone() || GameUtil.onGetShareOpen();
  }

  copyInfoClick(): void {
    if (!MySdk.ins.getIsQzone() && MySdk.ins.canShare()) return shareHouse(this.house);
    open(Views.PRIVATEHOUSEINVITEDVIEWCOPY, {
      roomId: this.roomId.string,
      multiple: this.multiple.string,
      time: this.time.string,
    });
  }

  closeRoomClick(): void {
    const question = `您确定要解散当前房间？\n(剩余时长:${this.time.string})`;
    // Confirming only sends the request; the view stays until onDissolved receives a true flag.
    askWithCaptions(`${question}\n${REFUND}`, ['wz_js', 'wz_zwh'], () =>
      this.sendLoginMsg(CmdCode.DISSOLBE_PRIVATE_ROOM),
    );
  }

  /** Only the answer to his press leads the owner in. */
  async startClick(): Promise<void> {
    const door = await this.askLoginData(CmdCode.PRIVATE_ROOM_TIME_IS_END, buildProto.PrivTimeEndResp);
    // Without an answer nothing happens, and the player can press again.
    if (door) this.passDoor(door);
  }

  closeClick(): void {
    closeViews(Views.PRIVATEHOUSCREATESUCESSTIPS);
  }

  private onDissolved({ flag }: Proto.PrivDissolveRoomResp): void {
    if (!flag) return;
    this.closeClick();
    events.emit('tipsTwo');
  }

  private passDoor({ flag: isTooLate, serverId }: Proto.PrivTimeEndResp): void {
    // A true flag means too late here, hence the new name: false enters the house at serverId,
    // true offers the way back to the renting view.
    if (!isTooLate) return enterHouse(serverId);
    void ResourceLoadUtil.openTipsTwo({
      str: '房间剩余时长小于30秒，无法进入\n(可解散当前房间后，重新创建)',
      okCall: () => {
        this.closeClick();
        open(Views.PRIVATEHOUSEVIEW);
      },
    });
  }
}
