/*
 * Gives the arena's views their common answers about unlocking and rank, and takes a signed-up
 * player to the server named in the reply.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type * as Proto from '@game/common/proto';

const UNLOCKED = 2;

/**
 * Tests a single bit: 2 and 3 count as unlocked, while 1 and missing info don't.
 */
export const isArenaUnlocked = (): boolean => ((GameUtil.globalDataInfo.arenaInfo?.on ?? 0) & UNLOCKED) !== 0;

export const rankText = (rank: number): string => (rank === -1 ? '未上榜' : `${rank}`);

export function enterArena({ serverId }: Proto.LoginServerArenaSignUpResp): void {
  LoginManger.sendGameLgin(serverId, ConstantVals.GAME_TYPE_ARENA);
}
