/*
 * Ends what is running in a room in one pass: the fish layer is cleared by a direct call, the rest
 * is told through events, and the ids of the score animations are reset last.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameLayerManger } from '@game/client/util/GameLayerManger';
import { gameState } from '@game/client/util/gameutil/gameState';
import { services } from '@game/client/util/services';
import { events } from '@game/engine';

/** Stops all that goes on in the room, which the server tells anew after a reconnection. */
export function haltRoomPlay(): void {
  const { chairId, chairIdOther } = gameState.userInfo;
  // Where no such layer script is found, the call is skipped and the events below still go out.
  GameLayerManger.getLayerScriptForName(ConstantVals.FISHLAYER, 'FishLayerScript')?.clearAllFish();
  events.emit(ConstantVals.SKILL_CLEAR_LOCKING_ALL);
  events.emit(ConstantVals.STOPFIRE, { isAutoFire: false });
  events.emit(ConstantVals.CALL_CANNON_ALLDESTORY);
  events.emit(ConstantVals.ONREMOVEGUIDELAYER);
  events.emit(ConstantVals.DRAGONTREASURER_CLOSE_OTHERTIPS);
  // These notices name a chair, so they go out once for the player's seat and once for the other.
  events.emit(ConstantVals.ARMEDCRAB_NOTIFY_TIME_OVER, chairId);
  events.emit(ConstantVals.ARMEDCRAB_NOTIFY_TIME_OVER, chairIdOther);
  events.emit(ConstantVals.DRILLINGFISHOVER, chairId);
  events.emit(ConstantVals.DRILLINGFISHOVER, chairIdOther);
  events.emit(ConstantVals.WORLD_BOSS_SKILL_EVENT_DESTROY);
  services.GameUtil.resetAddScoreAnimId();
}
