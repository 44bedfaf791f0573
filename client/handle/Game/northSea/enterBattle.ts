/*
 * Stores the chosen boss's id in the shared game data before it asks for the login to its server,
 * since that login needs the id.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { PowerBossInfo } from '@game/common/proto';

/** The room's login carries the boss's id. */
export function enterBattle({ bossId, serverId }: Pick<PowerBossInfo, 'bossId' | 'serverId'>): void {
  GameUtil.globalDataInfo.currentIdPowerBossId = bossId;
  LoginManger.sendGameLgin(serverId, ConstantVals.GAME_TYPE_NORTHSEAMONSTER);
}
