/*
 * Explains a refused composition and offers a button that fits the reason. The error type picks
 * the text and decides which button shows: NO_NEED leads to a room, NO_VIP to the top-up, and
 * other types show neither. For rooms that can't be entered from here the view opens again with
 * GO_TIPS and merely names the place.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Label, log, Node } from '@game/engine';
import { _GO_ROOM_ID_LIMIT, CollectedErrorType, RoomName } from './collectData';

const CollectedErrorTip: Partial<Record<number, string>> = {
  [CollectedErrorType.NO_VIP]: '该物品已达次数上限，提升VIP可获得额外次数',
  [CollectedErrorType.NO_NEED]: '合成所需道具不足',
  [CollectedErrorType.NO_TIMES]: '该物品已达次数上限',
};

/**
 * An unknown id is logged and leaves the brackets empty; 20000 gives 请前往【竞技场】收集!.
 */
function wayTo(roomId = 0): string {
  if (!RoomName.has(roomId)) log.warn('该房间id名称不存在roomid ', roomId);
  return `请前往【${RoomName.get(roomId) ?? ''}】收集!`;
}

/** Says why a prop can't be composed, and leads to the remedy. */
export class CollectTipsErrorView extends ResourceKeepComponent {
  lb_error = bind(Label);
  btn_get = bind(Node);
  btn_vip = bind(Node);

  private get data() {
    return PopDataLayer.of(this, ViewConstantVals.COLLECTTIPSERRORVIEW).data;
  }

  override start(): void {
    const { errType, roomId } = this.data;
    this.btn_get.active = errType === CollectedErrorType.NO_NEED;
    this.btn_vip.active = errType === CollectedErrorType.NO_VIP;
    // GO_TIPS has no entry in the table, so it falls through to the text that names the room.
    this.lb_error.string = CollectedErrorTip[errType] ?? wayTo(roomId);
  }

  onClickBtnGet(): void {
    const { roomId = 0 } = this.data;
    if (roomId > _GO_ROOM_ID_LIMIT)
      return open(ViewConstantVals.COLLECTTIPSERRORVIEW, { errType: CollectedErrorType.GO_TIPS, roomId });
    // A player who already sits in the right room only needs the views out of his way.
    const name = RoomName.get(roomId) ?? '';
    if (GameUtil.sitsIn(name)) this.closeBoth();
    else GameUtil.goToGameRoomByName(name);
  }

  onClickBtnVip(): void {
    GameUtil.openTopUp({ offersFirstCharge: true });
    this.closeBoth();
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  private closeBoth(): void {
    closeViews(ViewConstantVals.COLLECTFIGHTVIEW, ViewConstantVals.COLLECTTIPSERRORVIEW);
  }
}
