import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

/** Any button that leads to the double festival. */
export class DF2020Entrance extends ResourceKeepComponent {
  onClickEnter(): void {
    open(ViewConstantVals.ACTIVITY_309);
  }
}
