import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import type { CannonDungeonInfoResp } from '@game/common/proto';
import { events } from '@game/engine';
import type { SeatBase } from '../cannon/SeatBase';
import { layers } from '../layers';

function changeCannon(type: number, cannonStage: number | undefined, multiple: number): void {
  const cannonmultiple = multiple * PropmultManager.MultRate;
  const { chairId } = GameUtil.userInfo;
  events.emit(ConstantVals.CALL_CANNON_CHANGE_CANNON, { type, cannonStage, chairId, cannonmultiple });
}

const cannonOf = ({ nCannonType: kind, nCannonStage: stage }: SeatBase) => ({ kind, stage });

/**
 * Gives the own seat the instance's cannon. The result gives the player's own back, or the one that he has chosen
 * meanwhile: either is built anew, since inside a cannon gets no energy bar.
 */
export function lendCannon({ cannonId, cannonStage, bullet }: CannonDungeonInfoResp): () => void {
  const seat = layers.cannons()?.m_pBottomCannon;
  const own = seat && cannonOf(seat);
  changeCannon(cannonId, cannonStage, bullet);
  return () => {
    if (!own || !seat.isValid) return;
    const { kind, stage } = seat.nCannonType === cannonId ? own : cannonOf(seat);
    changeCannon(kind, stage, seat.enterRoomResp.nowCannoon);
  };
}
