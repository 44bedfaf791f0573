import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { events } from '@game/engine';
import { isHallOnly, openActivityView } from './activityViews';

const LUCKY_BAG = 102;

/** In a room, opens an activity for whoever knows only its type: its own view, or else its row in the centre. */
export class ActivityJumpScript extends ResourceKeepComponent {
  override onLoad(): void {
    events.on(ConstantVals.OPENACTIVITYBYTYPE, this.notifyOpenByType, this);
  }

  notifyOpenByType(type: number): void {
    if (!isHallOnly(type)) GameUtil.sendNewRedPointReq(type);
    if (type === LUCKY_BAG) GameUtil.gotoQMFD();
    else if (openActivityView(type) === 'none') open(ViewConstantVals.ACTIVITY, { type });
  }
}
