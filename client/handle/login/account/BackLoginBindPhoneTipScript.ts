/*
 * Offers two ways out of the reminder, both of which close it. Binding a phone clears the flag of
 * the pending return to the login and opens the binding view; going back emits the event for that
 * return and leaves the flag alone.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { events } from '@game/engine';

/** Reminds a player who is about to leave that he has bound no phone. */
export class BackLoginBindPhoneTipScript extends ResourceKeepComponent {
  onClickBind(): void {
    GameUtil._bClickBackLogin = false;
    void PopLayerManger.popView(ViewConstantVals.BINDINGPHONE);
    PopDataLayer.of(this).close();
  }

  onClickBack(): void {
    events.emit(ConstantVals.BACKLOGIN);
    PopDataLayer.of(this).close();
  }
}
