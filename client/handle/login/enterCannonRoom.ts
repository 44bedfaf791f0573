import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { LoginManger } from './LoginManger';

/** By the first character of its name. Nothing happens if the hall lists no such room. */
export function enterCannonRoom(kind: string): void {
  const room = GameUtil.getRoomInfoForName(kind);
  if (room) LoginManger.sendGameLgin(room.gameServerId, ConstantVals.GAME_TYPE_NORMAL, kind);
}
