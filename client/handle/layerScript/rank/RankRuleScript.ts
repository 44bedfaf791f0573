/*
 * Closes the view it sits on when its close handler runs, nothing more.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';

export class RankRuleScript extends ResourceKeepComponent {
  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
