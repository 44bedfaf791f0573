/*
 * Turns the slider's position into a count and a total price, and hands the choice back as a
 * global event. The view's data sets the slider's range in onLoad; onOk reads the slider, emits
 * the good's id with the count, and closes.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { SlidePlus } from '@game/client/util/Components/buttons/SlidePlus';
import { briefTip } from '@game/client/util/tips/briefTip';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Component, events, Label } from '@game/engine';
import { Activity442Config } from './Activity442Data';

/** Lets the player pick how many of a good to buy, beginning at the most that can be had. */
export class Activity442ExchangeSelect extends Component {
  p_lb = bind(Label);
  total = bind(Label);
  p_slide = bind(SlidePlus);

  override onLoad(): void {
    const { lfetCount, myHave, oneCost, costId } = this.view.data;
    const currency = BackpackManager.getPropNameForId(costId);
    const show = (count: number) => {
      this.p_lb.string = `已选数量:${count}`;
      this.total.string = `共需${count * oneCost}${currency}`;
    };
    // Subscribed before the slider is set up, so that changes raised by the next two lines reach
    // the labels.
    events.on(SlidePlus.SLIDE_CHANGE_EVENT, show, this);
    // With 5 left, 250 held and a price of 100, the most is min(5, floor(2.5)) = 2. A price of 0
    // can't be divided by, so there the stock alone is the bound.
    this.p_slide.MaxValue = oneCost > 0 ? Math.min(lfetCount, Math.floor(myHave / oneCost)) : lfetCount;
    this.p_slide.SlideProgress = 1;
  }

  onOk(): void {
    const count = this.p_slide.DisplayProgress;
    // A count of 0 leaves the dialog open for another choice.
    if (count < 1) return briefTip('数量不能为0');
    events.emit(Activity442Config.EXCHANGESELECT, this.view.data.id, count);
    this.onClose();
  }

  onCancel(): void {
    this.onClose();
  }

  onClose(): void {
    this.view.close();
  }

  private get view() {
    return PopDataLayer.of(this, Activity442Config.SubView.EXCHANGESELECT);
  }
}
