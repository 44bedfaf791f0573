/*
 * Shows the text that the opener passed as the view's data, and closes through the same view
 * handle.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, RichText } from '@game/engine';
import { Activity327ConstanVals } from './Activity327ConstanVals';

/** The rules of the double-eleven shop. */
export class Activity327Rule extends ResourceKeepComponent {
  p_rule = bind(RichText);

  private get view() {
    return PopDataLayer.of(this, Activity327ConstanVals.FESTIVAL11RULE);
  }

  override onLoad(): void {
    // Read once on load. `Activity327Main` passes an empty text if no page has arrived yet.
    this.p_rule.string = GameUtil.onGetRichText(this.view.data);
  }

  closeView(): void {
    this.view.close();
  }
}
