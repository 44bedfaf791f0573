/*
 * Shows the rules text that the opener hands over as the view's data. It is turned into rich text
 * once, on load, and a touch closes the view.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, RichText } from '@game/engine';

export class LevelUpWinAwardRuleLayer extends ResourceKeepComponent {
  p_lb = bind(RichText);

  override onLoad(): void {
    this.p_lb.string = GameUtil.onGetRichText(PopDataLayer.of(this, ViewConstantVals.LEVELUPWINAWARDRULE).data);
  }

  click(): void {
    PopDataLayer.of(this).close();
  }
}
