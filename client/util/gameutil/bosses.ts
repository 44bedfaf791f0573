import { ConstantVals } from '../ConstantVals';
import { GameLayerManger } from '../GameLayerManger';
import type { BossInfo } from '../records/sessionShapes';
import { gameState } from './gameState';

/** The boss of that kind or, without a kind, the one that the server described last. */
function pick(bosses: Map<number, BossInfo>, kind?: number): BossInfo | null {
  return (kind === undefined ? [...bosses.values()].at(-1) : bosses.get(kind)) ?? null;
}

export function getBossInfo(kind?: number): BossInfo | null {
  return pick(gameState.globalDataInfo.bossInfo, kind);
}

export function getBigBossInfo(kind?: number): BossInfo | null {
  return pick(gameState.globalDataInfo.bigBossInfo, kind);
}

/** A living fish of that kind; null outside a room too. */
export function getFishByType(kind: number) {
  const fishLayer = GameLayerManger.getLayerScriptForName(ConstantVals.FISHLAYER, 'FishLayerScript');
  return fishLayer?.getFishForFishType(kind) ?? null;
}
