import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { RecommendRoomResp } from '@game/common/proto';

/** Follows a recommendation if somebody here has asked for it, and tells whether it leads to a room. */
export function enterRecommendedRoom({ h5RoomName }: RecommendRoomResp): boolean {
  if (!GameUtil.globalDataInfo.richManGameRoomReCommend) return false;
  GameUtil.globalDataInfo.richManGameRoomReCommend = false;
  // The player's own room may be none of the hall's.
  if (GameUtil.sitsIn(h5RoomName)) return true;
  const room = GameUtil.getRoomInfoForName(h5RoomName);
  if (room) LoginManger.sendGameLgin(room.gameServerId, ConstantVals.GAME_TYPE_NORMAL, room.roomName);
  return room !== undefined;
}
