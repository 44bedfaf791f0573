import { placeRoomList } from '@game/client/handle/hall/scene/placeRoomList';
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { Node } from '@game/engine';

/** What the hall needs of the god war. */
export const GodWarData = {
  getHllListNode(owner: ResourceKeepComponent, parent: Node, done: () => void): Promise<void> {
    return placeRoomList(owner, 'fish/GodWar/godWarHallRoomView', { parent, name: 'godWarHallRoomView', done });
  },
};
