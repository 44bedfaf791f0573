import { GameUtil } from '@game/client/util/GameUtil';
import { isInRoom } from '@game/client/util/shorthands';

/** For what any room serves. Whether the player can stay where he sits, the server knows. */
export function fishHereOrIn(name: string): void {
  if (isInRoom()) GameUtil.queryGameRoomReCommend(true);
  else GameUtil.goToGameRoomByName(name);
}
