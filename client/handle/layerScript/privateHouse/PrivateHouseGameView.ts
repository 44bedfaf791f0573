import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import { ownHouse } from './houses';

/** Holds a private room's panels, and leaves the room on the server's word. A guest hears why. */
export class PrivateHouseGameView extends WebsocketComponent {
  override onLoad(): void {
    this.listen(CmdCode.LEAVE_PRIVATE_ROOM, null, () => this.leave('私人房时间已到'));
    this.listen(CmdCode.EXIT_PRIVATE_ROOM, null, () => this.leave('房主已解散房间'));
    // The fight of a boss instance has its own displays there.
    events.on(ConstantVals.CANNON_IN_EXTRA, isInside => (this.node.active = !isInside), this);
  }

  private leave(reason: string): void {
    if (ownHouse()) GameUtil.gameBackHall();
    else GameUtil.sendHome(reason);
  }
}
