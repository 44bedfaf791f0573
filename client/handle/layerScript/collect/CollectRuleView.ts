/*
 * Shows the rules handed over by the collecting page as `strRule`. The text is fitted by
 * `sizedRichText` first and then wrapped in a common colour and a size of 20 for the rich text
 * label.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { sizedRichText } from '@game/client/util/sizedRichText';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, RichText } from '@game/engine';

export class CollectRuleView extends ResourceKeepComponent {
  rich_lb_rule = bind(RichText);

  override start(): void {
    const rules = sizedRichText(PopDataLayer.of(this, ViewConstantVals.COLLECTRULEVIEW).data.strRule);
    this.rich_lb_rule.string = `<color=#4996A8><size=20>${rules}</size></c>`;
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
