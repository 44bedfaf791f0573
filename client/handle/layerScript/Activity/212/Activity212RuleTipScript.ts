/*
 * Closes the rule pop-up through the layer that PopDataLayer finds for it.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';

export class Activity212RuleTipScript extends ResourceKeepComponent {
  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
