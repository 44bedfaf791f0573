/*
 * Shows the amount that the view's opener passed as `score`, here the awardCount of a successful
 * shake.
 */
import { amountText } from '@game/client/util/amountText';
import { quickenHall } from '@game/client/util/quickenHall';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Component, Label } from '@game/engine';

/** What a shake has brought. Its animation closes it. */
export class MoneyTreeAwardLayerScript extends Component {
  scoreLab = bind(Label);

  override onLoad(): void {
    quickenHall(this);
    const { score } = PopDataLayer.of(this, ViewConstantVals.MONEYTREEAWARD).data;
    // A missing or zero score leaves the label's text as the prefab has it.
    if (score) this.scoreLab.string = amountText(score, true);
  }
}
