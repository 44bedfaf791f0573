import { NAMES_BY_MULTIPLE } from '@game/common/data/rooms';
import { ConstantVals, UNLOCK_NEW_MODEL_ENUM } from '../ConstantVals';
import type { RoomInfo } from '../records/RoomInfo';
import { gameState } from './gameState';
import { getIsRoomScene } from './scene';

const { ROOM_BAI, ROOM_QIAN, ROOM_WAN } = UNLOCK_NEW_MODEL_ENUM;

/** The module that opens each kind of room above the beginners'. */
const ROOM_MODULES = Object.entries({ 百: ROOM_BAI, 千: ROOM_QIAN, 万: ROOM_WAN });

/** Finds a room by its kind, or by any name that begins with the kind. */
export function getRoomInfoForName(name: string): RoomInfo | undefined {
  return [...gameState.roomInfoMap.values()].find(room => room.roomName[0] === name[0]);
}

/** Whether the player carries enough for a kind of room. */
export function affordsRoom(name: string): boolean {
  const room = getRoomInfoForName(name);
  return room !== undefined && gameState.userInfo.serverScore >= room.holinglowScore;
}

export function getRoominfoForType(roomTypeId: number): RoomInfo | undefined {
  return gameState.roomInfoMap.get(roomTypeId);
}

export function setRoomInfo(roomTypeId: number, room: RoomInfo): void {
  gameState.roomInfoMap.set(roomTypeId, room);
}

export function getModuleUnlocked(moduleId: number): boolean {
  return gameState.globalDataInfo.unlockResp?.moduleIdList.includes(moduleId) ?? false;
}

export function getModuleUnlockLevel(moduleId: number): number {
  return gameState.globalDataInfo.unlockResp?.unlockInfo.find(info => info.moduleId === moduleId)?.needVal ?? 0;
}

export function getRoomUnLock(name: string): boolean {
  return (
    name.includes('新') || ROOM_MODULES.some(([kind, moduleId]) => name.includes(kind) && getModuleUnlocked(moduleId))
  );
}

/** The level that a module still asks for; 0 for one that is open. */
const levelFor = (moduleId: number): number => (getModuleUnlocked(moduleId) ? 0 : getModuleUnlockLevel(moduleId));

/** Whether the player's level keeps that kind of room shut, which is named by one character. */
export function isRoomLocked(kind: string): boolean {
  const moduleId = ROOM_MODULES.find(([name]) => name === kind)?.[1];
  return moduleId !== undefined && gameState.userInfo.level < levelFor(moduleId);
}

/** Tasks name a room by its lowest cannon. Any other number gives the empty text, which is no room's kind. */
export const roomKindOf = (lowestCannon: number): string => NAMES_BY_MULTIPLE.get(lowestCannon)?.charAt(0) ?? '';

/**
 * Whether the player need go nowhere to play in that room, which is named by its kind or in full. What counts in one of
 * the hall's rooms counts in a rented one with the same cannons, too.
 */
export function sitsIn(name: string): boolean {
  if (!getIsRoomScene()) return false;
  const { _gameRoomName, gameType, globalDataInfo, userInfo } = gameState;
  const isRented = gameType === ConstantVals.GAME_TYPE_PRIVATE_HOUSE;
  const seat = isRented ? globalDataInfo.siteDownRespInfo.get(userInfo.chairId) : undefined;
  return [_gameRoomName, seat && roomKindOf(seat.minCanoon)].includes(name.charAt(0));
}

/** The levels that the three higher rooms still ask for. */
export function getRoomLevelLimit() {
  return { bpUnlockLevel: levelFor(ROOM_BAI), qpUnlockLevel: levelFor(ROOM_QIAN), wpUnlockLevel: levelFor(ROOM_WAN) };
}

/** In these rooms the player fights against time, with so many bullets, or for his share of a boss. */
const CONTESTS = [
  ConstantVals.GAME_TYPE_ARENA,
  ConstantVals.GAME_TYPE_MATCH,
  ConstantVals.GAME_TYPE_BOSS_WAR,
  ConstantVals.GAME_TYPE_WORLD_BOSS,
  ConstantVals.GAME_TYPE_NORTHSEAMONSTER,
];

// In the hall the type may be that of a room that has refused the player.
export const isInContest = (): boolean => getIsRoomScene() && CONTESTS.includes(gameState.gameType);

/** Whether the player is in a match, a contest of a few minutes that he has paid for. */
export const isInMatch = (): boolean => getIsRoomScene() && gameState.gameType === ConstantVals.GAME_TYPE_MATCH;

/** Guides run in normal rooms only. */
export function checkGameRoomTypeGuide(): boolean {
  return gameState.gameType === ConstantVals.GAME_TYPE_NORMAL;
}
