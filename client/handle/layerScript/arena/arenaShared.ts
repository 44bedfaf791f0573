import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type * as Proto from '@game/common/proto';
import { Sprite } from '@game/engine';

const UNLOCKED = 2;

export const isArenaUnlocked = (): boolean => ((GameUtil.globalDataInfo.arenaInfo?.on ?? 0) & UNLOCKED) !== 0;

export const rankText = (rank: number): string => (rank === -1 ? '未上榜' : `${rank}`);

export const masked = (name: string): string => GameUtil.onDealNickNameAddStar(null, name);

export const vipBadge = (level: number): string => `/fish/common2/vip/vip${level}`;

/** Shows the badge of a VIP, and none for anybody else. */
export function showVip(keeper: ResourceKeepComponent, sprite: Sprite, vip: number): void {
  sprite.node.active = vip > 0;
  if (vip > 0) void keeper.loadSpriteFrame(vipBadge(GameUtil.checkVipLevel(vip)), sprite);
}

export function enterArena({ serverId }: Proto.LoginServerArenaSignUpResp): void {
  LoginManger.sendGameLgin(serverId, ConstantVals.GAME_TYPE_ARENA);
}
