/*
 * Lets the player pick an amount with two buttons or a slider, and makes that many of one kind.
 * The amount chosen is kept apart from the amount shown, so that a new page can lower the shown
 * one without losing the choice. UP_PIE brings such pages while the pop-up is open.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { XiLeHuiMake } from '@game/common/proto';
import { bind, type ClickEvent, clamp, events, Label, Slider, Sprite } from '@game/engine';
import { UP_PIE } from '../Activity_342_data';
import { MakePopUp } from './MakePopUp';

export const CountButton = { LESS: '1', MORE: '2' } as const;

/** Asks how many rice balls of a kind to make, and makes them. */
export class Yxxlh_makeTy extends MakePopUp {
  totalCount = bind(Label);
  minCount = bind(Label);
  maxCount = bind(Label);
  countSlider = bind(Slider);
  slide_icon = bind(Sprite);

  private pie?: XiLeHuiMake;
  /** What the player has chosen. Until then, all. */
  private chosen = Infinity;
  private _totalCount = 0;
  /**
   * Never below 1, because clickBtnCb divides by it.
   */
  private _maxCount = 1;

  override start(): void {
    events.on(UP_PIE, this.initMakeTyView, this);
    this.initMakeTyView(PopDataLayer.of(this, ViewConstantVals.ACTIVITY_342_MAKE_TANGYUAN).data);
  }

  clickBtnCb(_event: ClickEvent, button: string): void {
    // Any button other than MORE counts down. At 5 of 5, MORE stays at 5.
    this.choose(clamp(this._totalCount + (button === CountButton.MORE ? 1 : -1), 0, this._maxCount));
    this.countSlider.progress = this._totalCount / this._maxCount;
  }

  clickSliderCb({ progress }: Slider): void {
    // Rounded down, so half of 7 gives 3, and 7 itself is reached only at the very end of the
    // slider.
    if (this.pie) this.choose(Math.floor(progress * this.pie.maxMakeCount));
  }

  clickMakeCb(): void {
    // Once an order is sent, the next page selects all again. The shown amount isn't touched, so
    // it is still the one sent below.
    this.chosen = Infinity;
    if (this.pie) void this.make(this.pie.makeId, this._totalCount);
  }

  clickCloseCb(): void {
    this.close();
  }

  private initMakeTyView(pie: XiLeHuiMake): void {
    const { makeId, maxMakeCount } = pie;
    this.pie = pie;
    this._maxCount = Math.max(1, maxMakeCount);
    this.minCount.string = '0';
    this.maxCount.string = String(maxMakeCount);
    // A choice of 8 shows as 5 when only 5 can be made now, and Infinity shows the maximum.
    this.showCount(Math.min(this.chosen, maxMakeCount));
    // With a maximum of 0 the comparison fails, which avoids 0 / 0 and puts the slider at its end.
    // Otherwise 3 of 4 gives 0.75.
    this.countSlider.progress = this._totalCount < maxMakeCount ? this._totalCount / maxMakeCount : 1;
    void BackpackManager.setSpriteFrameForItemId(this, makeId, this.slide_icon);
  }

  private choose(count: number): void {
    this.chosen = count;
    this.showCount(count);
  }

  private showCount(count: number): void {
    this._totalCount = count;
    this.totalCount.string = String(count);
  }
}
