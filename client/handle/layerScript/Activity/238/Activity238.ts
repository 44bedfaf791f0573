import { openActivityView } from '../activityViews';
import { DatedPage } from '../centre/CentrePage';

/** The centre's way to the money tree. */
export class Activity238 extends DatedPage {
  onClickGo(): void {
    openActivityView(238);
  }
}
