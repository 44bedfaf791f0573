import { openActivityView } from '../activityViews';
import { DatedPage } from '../centre/CentrePage';

/** The centre's way to the big giveaway. */
export class Activity229 extends DatedPage {
  onClickGo(): void {
    openActivityView(229);
  }
}
