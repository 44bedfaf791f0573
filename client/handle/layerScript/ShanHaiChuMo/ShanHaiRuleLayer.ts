/*
 * Shows the rules that its opener passed as msg. They are turned into rich text once, on load, so
 * a different text needs the view to be opened again.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, RichText } from '@game/engine';
import { ShanHaiViewConstantVals } from './ShanHaiConstanVals';

export class ShanHaiRuleLayer extends ResourceKeepComponent {
  label = bind(RichText);

  override onLoad(): void {
    this.label.string = GameUtil.onGetRichText(PopDataLayer.of(this, ShanHaiViewConstantVals.RuleLayer).data.msg);
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
