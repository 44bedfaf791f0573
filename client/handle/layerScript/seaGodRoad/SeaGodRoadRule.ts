/*
 * Shows a rule text in a popup. Pages hand the text of their last reply to showRule, which opens
 * the layer with it as data, and the component writes that data into its rich text on load.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, RichText } from '@game/engine';
import { SeaGodViewConstantVals } from './SeaGodRoadConstanVals';

export class SeaGodRoadRule extends ResourceKeepComponent {
  rich_lb_desc = bind(RichText);

  override onLoad(): void {
    this.rich_lb_desc.string = GameUtil.onGetRichText(PopDataLayer.of(this, SeaGodViewConstantVals.RuleLayer).data);
  }

  click(): void {
    PopDataLayer.of(this).close();
  }
}

/** There is no rule to show before a page's first reply. */
export function showRule(text?: string): void {
  // The test is for undefined, so an empty text still opens the layer.
  if (text !== undefined) open(SeaGodViewConstantVals.RuleLayer, text);
}
