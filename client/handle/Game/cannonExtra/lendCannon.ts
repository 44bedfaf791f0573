import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import type { CannonDungeonInfoResp } from '@game/common/proto';
import { events } from '@game/engine';
import { layers } from '../layers';

function changeCannon(type: number, cannonStage: number | undefined, multiple: number): void {
  const cannonmultiple = multiple * PropmultManager.MultRate;
  const { chairId } = GameUtil.userInfo;
  events.emit(ConstantVals.CALL_CANNON_CHANGE_CANNON, { type, cannonStage, chairId, cannonmultiple });
}

/** Gives the own seat the instance's cannon. The result gives the player's own back, unless he chose another meanwhile. */
export function lendCannon({ cannonId, cannonStage, bullet }: CannonDungeonInfoResp): () => void {
  const seat = layers.cannons()?.m_pBottomCannon;
  const own = seat && { kind: seat.nCannonType, stage: seat.nCannonStage };
  changeCannon(cannonId, cannonStage, bullet);
  return () => {
    if (own && seat.isValid && seat.nCannonType === cannonId) {
      changeCannon(own.kind, own.stage, seat.enterRoomResp.nowCannoon);
    }
  };
}
