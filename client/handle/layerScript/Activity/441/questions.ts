/*
 * Holds two questions that pop up with a confirm and a close button. The shared base reads the
 * data given at opening, keeps its callback and lets the subclass fill in the labels. Confirming
 * runs the callback and closes, while closing alone leaves it uncalled.
 */
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import type { ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { bind, Component, Label } from '@game/engine';
import { Activity441SubViewConfig, type Question, type SeatOffer } from './Activity441Data';

abstract class QuestionView<Data extends Question> extends Component {
  /**
   * Each subclass names its own view here, and onLoad uses it to get data of the matching type.
   */
  protected abstract readonly view: ViewDescriptor<Data>;

  private okCb?: () => void;

  protected abstract show(data: Data): void;

  override onLoad(): void {
    const { data } = PopDataLayer.of(this, this.view);
    this.okCb = data.okCb;
    this.show(data);
  }

  clickSure(): void {
    // The callback runs while the view is still open. Without one, confirming just closes.
    this.okCb?.();
    this.clickClose();
  }

  clickClose(): void {
    PopDataLayer.of(this).close();
  }
}

/** Asks whether the player takes that boat's side for good. */
export class ActivityZwLogin extends QuestionView<Question> {
  titleName = bind(Label);

  protected view = Activity441SubViewConfig.ACT441_ZWLOGIN;

  protected show({ title }: Question): void {
    this.titleName.string = title;
  }
}

/** Asks whether the player buys a seat. */
export class Activity441ZwCost extends QuestionView<SeatOffer> {
  tipsTitle = bind(Label);
  costTitle = bind(Label);
  awardTitle = bind(Label);

  protected view = Activity441SubViewConfig.ACT441_ZWCOST;

  /**
   * The names cross over here: scoreUp fills the cost label and scoreCount the award label.
   */
  protected show({ title, scoreUp, scoreCount }: SeatOffer): void {
    this.tipsTitle.string = title;
    this.costTitle.string = scoreUp;
    this.awardTitle.string = scoreCount;
  }
}
