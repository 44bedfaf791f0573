import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { GoToRoomId } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';

/** What the event is about, with the way into a room. */
export class Activity410Desc extends ActivitySubContentBaseComponent {
  setData(): void {}

  clickGoto(): void {
    GameUtil.gotoRoom(GoToRoomId.SUITABLE);
  }
}
