import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { RoomInfo } from '@game/client/util/records/RoomInfo';
import { isInRoom } from '@game/client/util/shorthands';
import { NAMES_BY_MULTIPLE } from '@game/common/data/rooms';

/** Tasks name a room by its lowest cannon. Any other number gives the empty text, which is no room's kind. */
export const roomKindOf = (lowestCannon: number): string => NAMES_BY_MULTIPLE.get(lowestCannon)?.charAt(0) ?? '';

/** For what any room serves. Whether the player can stay where he sits, the server knows. */
export function fishHereOrIn(room: RoomInfo): void {
  if (isInRoom()) GameUtil.queryGameRoomReCommend(true);
  else LoginManger.sendGameLgin(room.gameServerId, ConstantVals.GAME_TYPE_NORMAL, room.roomName);
}

export const sitsIn = (kind: string): boolean => isInRoom() && GameUtil._gameRoomName === kind;
