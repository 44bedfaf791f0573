import { openActivityView } from '../activityViews';
import { CentrePage } from '../centre/CentrePage';

/** The centre's way to the wishing tree. */
export class Activity216 extends CentrePage {
  onClickGo(): void {
    openActivityView(216);
  }
}
