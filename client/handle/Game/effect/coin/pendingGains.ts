/**
 * Wins, in display units, that the player owns but the seat doesn't show yet. The first coin of a catch brings its win;
 * where no coins fly, the end of its show does.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { AddScoreAnim } from '@game/client/util/records/sessionShapes';
import { events } from '@game/engine';

const pending = () => GameUtil.globalDataInfo._addScoreAnimList;

/** The fish of one catch share an id, and their gains add up. */
export function holdGain(id: number, chairId: number, amount: number): AddScoreAnim {
  let gain = GameUtil.getAddScoreAnimInfoById(id, chairId);
  if (!gain) pending().push((gain = { id, chairId, addScore: 0, allScore: GameUtil.userInfo.lUserScore }));
  gain.addScore += amount;
  return gain;
}

export function pendingGainOf(chairId: number): number {
  return pending().reduce((sum, gain) => (gain.chairId === chairId ? sum + gain.addScore : sum), 0);
}

export function leaveToCoins(id: number, chairId: number): void {
  const gain = GameUtil.getAddScoreAnimInfoById(id, chairId);
  if (gain) gain.byCoins = true;
}

/** Ends the wait and answers the amount; 0 if it has ended before. */
export function takeGain(id: number, chairId: number): number {
  const gain = GameUtil.getAddScoreAnimInfoById(id, chairId);
  GameUtil.globalDataInfo._addScoreAnimList = pending().filter(other => other !== gain);
  return gain?.addScore ?? 0;
}

/** Lets the seat show the gain. It is gone afterwards, whether or not a seat took it. */
export function landGain(id: number, chairId: number): void {
  if (!GameUtil.getAddScoreAnimInfoById(id, chairId)) return;
  events.emit(ConstantVals.NOTIFYPLAYCANNONSCOREANIM, chairId, id);
  takeGain(id, chairId);
}

/** The show of that catch has ended. */
export function landWithoutCoins(id: number, chairId: number): void {
  if (!GameUtil.getAddScoreAnimInfoById(id, chairId)?.byCoins) landGain(id, chairId);
}

/** A show has ended that may have been any catch's. */
export function landAllWithoutCoins(): void {
  for (const { id, chairId } of pending()) landWithoutCoins(id, chairId);
}

export function landAllGains(): void {
  for (const { id, chairId } of pending()) landGain(id, chairId);
}
