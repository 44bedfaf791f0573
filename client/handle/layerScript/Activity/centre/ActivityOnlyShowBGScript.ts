import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { openActivityView } from '../activityViews';
import { DatedPage } from './CentrePage';

/** A picture whose button opens the activity in place of the centre. */
export class ActivityOnlyShowBGScript extends DatedPage {
  onClickBtn(): void {
    if (openActivityView(this.actType) !== 'asked') closeViews(ViewConstantVals.ACTIVITY);
  }
}
