import { GameUtil } from '@game/client/util/GameUtil';
import { isInRoom } from '@game/client/util/shorthands';
import { NAMES_BY_MULTIPLE } from '@game/common/data/rooms';

/** Tasks name a room by its lowest cannon. Any other number gives the empty text, which is no room's kind. */
export const roomKindOf = (lowestCannon: number): string => NAMES_BY_MULTIPLE.get(lowestCannon)?.charAt(0) ?? '';

export const sitsIn = (kind: string): boolean => isInRoom() && GameUtil._gameRoomName === kind;
