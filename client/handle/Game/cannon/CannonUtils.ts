import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import type { GameServerEnterRoomResp, GameServerFishChangeCannonResp } from '@game/common/proto';
import { events } from '@game/engine';
import type { MultipleNotice } from './seatEvents';

type Band = readonly [low: number, high: number];

/** The bounds of a player's level, in experience. */
export interface LevelBounds {
  nextLevelExp: number;
  currentLevelAllExp: number;
  nextLevelAllExp: number;
}

export const UNKNOWN_LEVEL: LevelBounds = { nextLevelExp: -1, currentLevelAllExp: -1, nextLevelAllExp: -1 };

const OPEN_END = -1;
const DEFAULT_BANDS: Record<string, Band> = {
  'artillery.limit.2': [0, 900],
  'artillery.limit.3': [901, 9000],
  'artillery.limit.4': [9001, OPEN_END],
};

/** The sums around a cannon's multiple, all in the server's units, and a player's level. */
export class CannonUtils {
  /** Tells the seat its multiple and the barrel level that goes with it. */
  setUserArtillery(seat: GameServerEnterRoomResp, chairId: number, change?: GameServerFishChangeCannonResp): void {
    const multiple = change?.cannon ?? seat.nowCannoon;
    const band = bandsUpTo(seat.maxCanoon).findIndex(([low, high]) => low <= multiple && multiple <= high);
    events.emit(ConstantVals.CANNONCHANGEMULTIPLE, {
      level: Math.max(0, band),
      cannonmultiple: multiple * PropmultManager.MultRate,
      chairId: change?.chartid ?? chairId,
      cannonStage: seat.cannonStage,
    } satisfies MultipleNotice);
  }

  sendAddOrReduceMultiple(...step: Parameters<CannonUtils['getAddOrReduceMultipleCompute']>): void {
    GameUtil.sendChangeCannonCustomMultiple(this.getAddOrReduceMultipleCompute(...step));
  }

  /** The next multiple up or down, round and round; given a score, the largest that it pays for. */
  getAddOrReduceMultipleCompute(
    allowed: readonly number[],
    up: boolean,
    max: number,
    min: number,
    current: number,
    toFloor = false,
    score?: number,
  ): number {
    const next = () => {
      if (allowed.length > 0) return score === undefined ? neighbour(allowed, current, up) : payable(allowed, score);
      if (up) return current === max ? min : Math.min(digitUp(current), max);
      if (current === min) return max;
      return toFloor ? min : Math.max(digitDown(current), min);
    };
    return this.getLevelMinCannon(next(), min, max, up);
  }

  /** Keeps a multiple off the ground that the player's level forbids: up to its floor, or down round to the largest. */
  getLevelMinCannon(multiple: number, min: number, max: number, up: boolean): number {
    const floors = ConstantVals.LEVEL_LIMIT_MIN_CANNON_MULTIPLE;
    const { level } = GameUtil.userInfo;
    const fixedFloor = min < floors.limitRoomMultiple ? floors.limitMultiple : 0;
    const floor = level < floors.limitLevel ? (floors[level] ?? 0) : fixedFloor;
    if (multiple >= floor) return multiple;
    return up ? floor : max;
  }

  /** The least score with which a player of that level can fire. */
  getFireLimitScore(level: number, min: number): number {
    const floors = ConstantVals.LEVEL_LIMIT_MIN_CANNON_MULTIPLE;
    return floors[level] ?? (min < floors.limitRoomMultiple ? floors.limitMultiple : min);
  }

  /** There is no `level` while the experience stays within the known bounds. */
  getLevel(experience: number, known: LevelBounds): { level?: number; progress: number; bounds: LevelBounds } {
    const { level, bounds } = experience < known.nextLevelAllExp ? { bounds: known } : findLevel(experience);
    return { level, bounds, progress: (experience - bounds.currentLevelAllExp) / bounds.nextLevelExp };
  }
}

/** The multiples of each barrel level. */
function bandsUpTo(max: number): Band[] {
  if (GameUtil.getValForKey('artillery.limit.on') !== 'true') {
    return [0, 1, 2].map(third => [(third * max) / 3 + 1, ((third + 1) * max) / 3]);
  }
  return Object.entries(DEFAULT_BANDS).map(([key, fallback]) => {
    const given = GameUtil.getValForKey(key)
      .split(':')
      .map(bound => parseInt(bound, 10));
    const isSound = given.length === 2 && given.every(Number.isFinite);
    const [low, high] = (isSound ? given : fallback).map(bound => (bound === OPEN_END ? max + 1 : bound));
    return [low, high];
  });
}

function neighbour(allowed: readonly number[], current: number, up: boolean): number {
  const index = allowed.indexOf(current);
  return index < 0 ? current : allowed[(index + (up ? 1 : allowed.length - 1)) % allowed.length];
}

const payable = (allowed: readonly number[], score: number) => allowed.findLast(price => price <= score) ?? allowed[0];

const leadingUnit = (multiple: number) => 10 ** Math.floor(Math.log10(multiple));

function digitUp(multiple: number): number {
  const unit = leadingUnit(multiple);
  return multiple - (multiple % unit) + unit;
}

function digitDown(multiple: number): number {
  const unit = leadingUnit(multiple);
  if (multiple === unit) return multiple - unit / 10;
  return multiple - (multiple % unit) - unit;
}

function findLevel(experience: number): { level?: number; bounds: LevelBounds } {
  const steps = GameUtil.getLevelArray().map(({ xp }) => Number(xp));
  const boundsFrom = (start: number, step: number) => ({
    nextLevelExp: step,
    currentLevelAllExp: start,
    nextLevelAllExp: start + step,
  });
  let start = 0;
  let rest = experience;
  for (let level = 1; level < steps.length; level++) {
    start += steps[level - 1];
    if (rest < steps[level]) return { level, bounds: boundsFrom(start, steps[level]) };
    rest -= steps[level];
  }
  return { level: steps.length, bounds: boundsFrom(start, steps.at(-1) ?? Infinity) };
}
