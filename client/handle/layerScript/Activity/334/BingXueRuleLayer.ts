import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, RichText } from '@game/engine';
import { BingXueViewConstantVals } from './BingXueConstanVals';

export class BingXueRuleLayer extends ResourceKeepComponent {
  ruleRich = bind(RichText);

  override onLoad(): void {
    this.ruleRich.string = GameUtil.onGetRichText(PopDataLayer.of(this, BingXueViewConstantVals.RuleLayer).data.msg);
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
