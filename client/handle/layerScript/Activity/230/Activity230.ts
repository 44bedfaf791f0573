import { openActivityView } from '../activityViews';
import { DatedPage } from '../centre/CentrePage';

/** The centre's way to the bullet card draw. */
export class Activity230 extends DatedPage {
  onClickGo(): void {
    openActivityView(230);
  }
}
