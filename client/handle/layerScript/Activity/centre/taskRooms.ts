import { GameUtil } from '@game/client/util/GameUtil';
import { isInRoom } from '@game/client/util/shorthands';
import { NAMES_BY_MULTIPLE } from '@game/common/data/rooms';

/** Tasks name a room by its lowest cannon. Any other number gives the empty text, which is no room's kind. */
export const roomKindOf = (lowestCannon: number): string => NAMES_BY_MULTIPLE.get(lowestCannon)?.charAt(0) ?? '';

/** For what any room serves. Whether the player can stay where he sits, the server knows. */
export function fishHereOrIn(name: string): void {
  if (isInRoom()) GameUtil.queryGameRoomReCommend(true);
  else GameUtil.goToGameRoomByName(name);
}

export const sitsIn = (name: string): boolean => isInRoom() && GameUtil._gameRoomName === name.charAt(0);
