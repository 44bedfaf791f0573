import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { ActivityAdComponent } from '../ActivityAdComponent';

/** The netherworld's advert. It takes the place of the activity centre, and begins the event anew. */
export class YouMingAdLayer extends ActivityAdComponent {
  override onLoad(): void {
    closeViews(ViewConstantVals.ACTIVITY);
    super.onLoad();
  }

  override onClick(): void {
    closeViews(ViewConstantVals.ACTIVITY_336);
    super.onClick();
  }
}
