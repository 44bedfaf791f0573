/*
 * Displays three texts exactly as its opener prepared them, and copies the room's number from the
 * label on a press. As it loads it closes the invitation view, which is one of the places it opens
 * from.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { MySdk } from '@game/client/sdk/MySdk';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { bind, Label } from '@game/engine';

/** Shows a room's data and copies its number, where it can't be shared. */
export class PrivateHousePopCopyIdView extends ResourceKeepComponent {
  roomId = bind(Label);
  multiple = bind(Label);
  time = bind(Label);

  override onLoad(): void {
    const { roomId, multiple, time } = PopDataLayer.of(this, Views.PRIVATEHOUSEINVITEDVIEWCOPY).data;
    this.roomId.string = roomId;
    this.multiple.string = multiple;
    this.time.string = time;
    closeViews(Views.PRIVATEHOUSEINVITEDVIEW);
  }

  copyClick(): void {
    // The copied text differs: for room 12345 the SDK gets the bare number, while the other way
    // yields 房间ID:12345.
    if (GameUtil.bWXApp()) MySdk.ins.copyStr(this.roomId.string);
    else void GameUtil.copyStr(`房间ID:${this.roomId.string}`);
  }

  closeClick(): void {
    closeViews(Views.PRIVATEHOUSEINVITEDVIEWCOPY);
  }
}
