import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';

export function markSigned(): void {
  RedPointManager.setNodeVisibleByKey('RD_ROOM_DailyRegister', false);
  GameUtil.userInfo.isReceived = 1;
}

/** Either design of the sign-in. Once it has been seen, it doesn't open by itself again. */
export class SignBase extends WebsocketComponent {
  override onDestroy(): void {
    GameUtil.userInfo.isFirstLogin = 0;
    GameUtil.setPopViewListUnLock();
  }
}
