/*
 * Ends the instance on the client: the flag in `GameUtil.userInfo` falls before any event goes
 * out, so listeners that read it find the room's state, and the view is cleaned up last.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { events } from '@game/engine';
import { layers } from '../layers';
import { CannonExtraConfig } from './CannonExtraData';

const { Event } = CannonExtraConfig;

/** Takes boss and view away, and has the room put back. */
export function returnToRoom(): void {
  GameUtil.userInfo.CannonExtra = false;
  events.emit(ConstantVals.CANNON_IN_EXTRA, false);
  events.emit(Event.CANNON_EXTRA_BOSS_DIE, false);
  events.emit(Event.CANNON_EXTRA_EVENT, false);
  layers.cannons()?.reqOtherPlayerMsg(true);
  events.emit(Event.CLEAN_CANNON_EXTRA_VIEW);
}
