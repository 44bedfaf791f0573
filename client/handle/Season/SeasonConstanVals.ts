import { placeRoomList } from '@game/client/handle/hall/scene/placeRoomList';
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { Node } from '@game/engine';

/** What the hall needs of the seasons. */
export const SeasonConstanVals = {
  /** Says that a season's rooms have taken the hall over, or have given it back. */
  SeasonRoomSelectLoading: 'seasonRoomSelectLoading',

  getHllListNode(owner: ResourceKeepComponent, parent: Node, done: () => void): Promise<void> {
    return placeRoomList(owner, 'fish/Season/hall/seasonNode', { parent, name: 'seasonNode', done });
  },
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    [SeasonConstanVals.SeasonRoomSelectLoading]: [showsSeasonRooms: boolean];
  }
}
