import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

/** The settings' other design: a panel of `SettingOpen` switches. */
export class SetLayerScript extends ResourceKeepComponent {
  onClickClose(): void {
    closeViews(ViewConstantVals.SETTINGVIEW);
  }
}
