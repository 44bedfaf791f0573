/*
 * Receives the type of a pressed activity icon and opens what belongs to it: type 102 goes through
 * GameUtil.gotoQMFD, the others through openActivity, which falls back to the activity centre.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { events } from '@game/engine';
import { isHallOnly, openActivity } from './activityViews';

const LUCKY_BAG = 102;

/** Answers the icons of a room. */
export class ActivityJumpScript extends ResourceKeepComponent {
  override onLoad(): void {
    events.on(ConstantVals.OPENACTIVITYBYTYPE, this.notifyOpenByType, this);
  }

  notifyOpenByType(type: number): void {
    // Types 230, 238, 240 and 300 send no red point request here.
    if (!isHallOnly(type)) GameUtil.sendNewRedPointReq(type);
    if (type === LUCKY_BAG) GameUtil.gotoQMFD();
    else openActivity(type);
  }
}
