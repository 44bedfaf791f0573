import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { events } from '@game/engine';

/** Tells the view of the moment at which the table's clips have gathered the cards. */
export class LandFishCardOutAnim extends ResourceKeepComponent {
  cardOutCallBack(): void {
    events.emit(ConstantVals.NOTIFY_LANDGOD_RESETCARDINFO);
  }
}
