import { onSessionEnd } from '@game/client/util/sessionState';
import type { GodFightWinnerLoginResp } from '@game/common/proto';
import { placeRoomList } from '@game/client/handle/hall/scene/placeRoomList';
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { Node } from '@game/engine';

/** What the hall needs of the god war. */
export const GodWarData = {
  getHllListNode(owner: ResourceKeepComponent, parent: Node, done: () => void): Promise<void> {
    return placeRoomList(owner, 'fish/GodWar/godWarHallRoomView', { parent, name: 'godWarHallRoomView', done });
  },
};

export enum GodWarCampEnum {
  NONE,
  AODING,
  ZHOUSHI,
}

/** What the god war's views share with the room. */
export const GodWarDataConfig = {
  /** A task entrance is in the room, or on its way there. */
  taskEntranceState: false,
  event: { WinnerLoginOrEnterRoom: 'winner_login_or_room' } as const,
  winnerTips: { ONLINE: 'fish/GodWar/welcomOnline', ENTER_ROOM: 'fish/GodWar/welcomEnterRoom' },
  getTokenEntrancePath: () => 'fish/GodWar/godWarTokenEntrance',
  getTaskEntrancePath: () => 'fish/GodWar/godWarTaskEntrance',
};

declare module '@game/engine' {
  interface GlobalEvents {
    [GodWarDataConfig.event.WinnerLoginOrEnterRoom]: [GodFightWinnerLoginResp];
  }
}

onSessionEnd(() => (GodWarDataConfig.taskEntranceState = false));
