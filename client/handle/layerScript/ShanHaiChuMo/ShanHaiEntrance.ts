/*
 * Opens the hunt's view for a press on the entrance itself as well as for one on its icon, which
 * the base class reports separately.
 */
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { ActivityEntrance } from '../Activity/ActivityEntrance';

/** The hunt's large entrance in the hall. */
export class ShanHaiEntrance extends ActivityEntrance {
  onClick(): void {
    open(ViewConstantVals.ACTIVITY_313);
  }

  override onClickIcon(): void {
    this.onClick();
  }
}
