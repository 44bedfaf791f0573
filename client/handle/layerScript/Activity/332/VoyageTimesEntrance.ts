/*
 * Opens the hub of activity 332 from its entrance; a press on the icon takes the same path.
 */
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { ActivityEntrance } from '../ActivityEntrance';

export class VoyageTimesEntrance extends ActivityEntrance {
  onClick(): void {
    open(ViewConstantVals.ACTIVITY_332);
  }

  override onClickIcon(): void {
    this.onClick();
  }
}
