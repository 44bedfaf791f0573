import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { closeViews } from '@game/client/util/shorthands';
import { HongFuConstanVals } from './HongFuConstanVals';

/** The carnival's rules, whose text is the prefab's. */
export class HongFuRule extends ResourceKeepComponent {
  onCloseClick(): void {
    closeViews(HongFuConstanVals.RULE);
  }
}
