import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { CmdCode } from '@game/common/proto';

/** Holds a private room's panels, and leaves the room on the server's word. */
export class PrivateHouseGameView extends WebsocketComponent {
  override onLoad(): void {
    for (const cmd of [CmdCode.LEAVE_PRIVATE_ROOM, CmdCode.EXIT_PRIVATE_ROOM])
      this.listen(cmd, null, () => GameUtil.gameBackHall());
  }
}
