/*
 * Closes the pop-up that holds the rules when its button is tapped.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';

export class Activity210RuleTipScript extends ResourceKeepComponent {
  onBtnClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
