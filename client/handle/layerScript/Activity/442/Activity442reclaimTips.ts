/*
 * Shows how much of the currency goes and how much of the other prop comes back, as its opener
 * worked them out. It sends nothing itself: consent runs okCall from the view's data, and
 * cancelling just closes.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Label, Sprite } from '@game/engine';
import { Activity442Config } from './Activity442Data';

/** Asks whether to give all of the currency back, and shows what it brings. */
export class Activity442reclaimTips extends ResourceKeepComponent {
  p_priceLb = bind(Label);
  p_countLb = bind(Label);
  p_priceSp = bind(Sprite);
  p_countSp = bind(Sprite);

  override onLoad(): void {
    const { price, priceId, count, countId } = this.view.data;
    GameUtil.setPropSpAndCount(this, this.p_priceSp, this.p_priceLb, priceId, getNumStrKeepPointTwo(price));
    GameUtil.setPropSpAndCount(this, this.p_countSp, this.p_countLb, countId, getNumStrKeepPointTwo(count));
  }

  onOk(): void {
    // okCall is read from the view's data, so it runs while the view is still open.
    this.view.data.okCall();
    this.view.close();
  }

  onCancel(): void {
    this.view.close();
  }

  private get view() {
    return PopDataLayer.of(this, Activity442Config.SubView.RECLAAIMTIPS);
  }
}
