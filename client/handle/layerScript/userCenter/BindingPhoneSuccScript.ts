/*
 * Reads the phone from the shared user info once, when the view starts. The number must therefore
 * be stored there before the view is opened, as takeBinding in BindPhoneLayerScript does.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Label, bind } from '@game/engine';

/** Shows the bound number, masked. */
export class BindingPhoneSuccScript extends ResourceKeepComponent {
  phoneLab = bind(Label);

  override start(): void {
    this.phoneLab.string = GameUtil.onDealPhoneNum(GameUtil.userInfo.mobilePhone);
  }

  onClickBackBtn(): void {
    closeViews(ViewConstantVals.BINDINGPHONESUCC);
  }
}
