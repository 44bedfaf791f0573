import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bindAll, Node } from '@game/engine';

/** Names the tiles of a room list, in their order. */
export class RoomListHandle extends ResourceKeepComponent {
  roomList = bindAll(Node);
}
