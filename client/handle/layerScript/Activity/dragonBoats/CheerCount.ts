/*
 * Lets a slider, two step buttons and a maximum button set one count, then emits it with the team
 * and closes. The offer comes from the data the view was opened with, and the page that opened it
 * listens for the event and sends the order.
 */
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import type { ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { bind, Component, events, type EventsWith, Label, Slider } from '@game/engine';

export interface CheerOffer {
  /** From 1. */
  team: number;
  /** How many cheering props the player has. */
  maxCount: number;
}

/** Lets the player choose how many props to spend on one cheer. */
export abstract class CheerCount extends Component {
  countSlider = bind(Slider);
  curCount = bind(Label);
  maxCount = bind(Label);

  protected abstract readonly view: ViewDescriptor<CheerOffer>;
  protected abstract readonly cheerEvent: EventsWith<[team: number, count: number]>;

  private offer: CheerOffer = { team: 0, maxCount: 0 };
  private _count = 0;

  private get count(): number {
    return this._count;
  }

  /**
   * Changes should go through this setter, since it keeps the label in step with the number.
   */
  private set count(count: number) {
    this._count = count;
    this.curCount.string = String(count);
  }

  override onLoad(): void {
    this.offer = PopDataLayer.of(this, this.view).data;
    this.maxCount.string = String(this.offer.maxCount);
  }

  clickSliderCb({ progress }: Slider): void {
    this.slideTo(progress);
    // Rounds down to whole props: halfway along with 5 props gives 2, and only the very end gives
    // all 5.
    this.count = Math.floor(progress * this.offer.maxCount);
  }

  clickBtnCb(): void {
    this.slideTo(1);
    this.count = this.offer.maxCount;
  }

  clickBtnAdd(): void {
    this.step(1);
  }

  clickBtnReduce(): void {
    this.step(-1);
  }

  onClickZW(): void {
    // The count may not exceed what was offered, so such a choice is dropped and the view stays
    // open.
    if (this.count > this.offer.maxCount) return;
    events.emit(this.cheerEvent, this.offer.team, this.count);
    this.onClose();
  }

  onClose(): void {
    PopDataLayer.of(this).close();
  }

  private step(change: number): void {
    const count = this.count + change;
    // A step that would leave the range from 1 to maxCount changes neither the number nor the
    // slider.
    if (count < 1 || count > this.offer.maxCount) return;
    this.count = count;
    // The slider follows the count here, the reverse of dragging: 3 of 5 puts it at 0.6.
    this.slideTo(count / this.offer.maxCount);
  }

  private slideTo(progress: number): void {
    this.countSlider.progress = progress;
  }
}
