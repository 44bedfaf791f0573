/*
 * Writes the message carried by the view's data into the label on load, and closes the view on a
 * click.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Label } from '@game/engine';
import { ShanHaiViewConstantVals } from './ShanHaiConstanVals';

export class ShanHaiTipsLayer extends ResourceKeepComponent {
  tips = bind(Label);

  override onLoad(): void {
    this.tips.string = PopDataLayer.of(this, ShanHaiViewConstantVals.TipsLayer).data.msg;
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
