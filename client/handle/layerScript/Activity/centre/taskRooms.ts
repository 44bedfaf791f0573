import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { isInRoom } from '@game/client/util/shorthands';

const KINDS: Partial<Record<number, string>> = { 10: '新', 100: '百', 1000: '千', 10000: '万' };

/** Tasks name a room by its lowest cannon. Any other number gives the empty text, which is no room's kind. */
export const roomKindOf = (lowestCannon: number): string => KINDS[lowestCannon] ?? '';

export const sitsIn = (kind: string): boolean => isInRoom() && GameUtil._gameRoomName === kind;

export function enterRoomOf(kind: string): void {
  const room = GameUtil.getRoomInfoForName(kind);
  if (room) LoginManger.sendGameLgin(room.gameServerId, ConstantVals.GAME_TYPE_NORMAL, kind);
}
