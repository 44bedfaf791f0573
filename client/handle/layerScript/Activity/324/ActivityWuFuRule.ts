/*
 * Shows the rule text that was handed over when the view was opened, turned into rich text, until
 * the player closes it.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { bind, RichText } from '@game/engine';
import { ActivityWuFuConstanVals } from './ActivityWuFuConstanVals';

const { WuFudRule } = ActivityWuFuConstanVals;

export class ActivityWuFuRule extends ResourceKeepComponent {
  p_richLb = bind(RichText);

  override onLoad(): void {
    // Without data the text is built from an empty string, so the label doesn't show "undefined".
    this.p_richLb.string = GameUtil.onGetRichText(PopDataLayer.of(this, WuFudRule).data ?? '');
  }

  onClickClose(): void {
    PopLayerManger.closeView(WuFudRule);
  }
}
