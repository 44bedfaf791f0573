import { buildProto, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Point } from '@game/engine';
import { BulletCollisionData } from '../fish/collision/CollisionData';
import type { Fish } from '../fish/Fish';
import type { FishLayerScript } from '../fish/FishLayerScript';
import { probeAt } from './targets';

/** One beat of a cannon skin's skill. Skills that cover the whole sea give no place. */
export interface SkillTick {
  skillId: number;
  chairId: number;
  touchPos?: Point | null;
  bodyR?: number | null;
  /** 1: each fish at most once in a play. */
  isOneTimes?: number;
}

const _fullScreenSkillArray = new Set([117, 118, 120, 122, 123, 124, 126, ...range(129, 164)]);
/** The skills whose ticks catch fish. */
const _skillIDArray = new Set([...range(112, 116), ..._fullScreenSkillArray]);

/** Turns the ticks of the cannon skins' skills into catch requests. */
export class SkillCatches {
  /** Claimed in the current play. */
  private readonly _recordCatchFishId = new Set<number>();

  constructor(private readonly layer: FishLayerScript) {}

  cannonSkillCatchFishSend(tick: SkillTick): void {
    if (!_skillIDArray.has(tick.skillId)) return;
    const fishId = this.layer.fishArray
      .filter(fish => !fish.isDie && covers(tick, fish))
      .map(fish => fish.fishId)
      .filter(id => tick.isOneTimes !== 1 || !this.isHaveCheckedFishId(id));
    if (fishId.length === 0) return;
    for (const id of fishId) this._recordCatchFishId.add(id);
    const request = { bulletId: -tick.skillId, charid: tick.chairId, fishId };
    this.layer.sendGameMsg(CmdCode.GAMESERVER_FISHCATCHFISH, buildProto.GameServerFishCatchFishReq, request);
  }

  isHaveCheckedFishId(fishId: number): boolean {
    return this._recordCatchFishId.has(fishId);
  }

  clearRecordCatchFishId(): void {
    this._recordCatchFishId.clear();
  }
}

function covers({ skillId, chairId, touchPos, bodyR }: SkillTick, fish: Fish): boolean {
  if (_fullScreenSkillArray.has(skillId)) return true;
  return !!touchPos && !!bodyR && fish.hitTest(probeAt(touchPos), bodyR, BulletCollisionData.getCurrentType(chairId));
}
