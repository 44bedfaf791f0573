/*
 * Lets the player set a count between 1 and the maximum that the opener passes in, and emits it as
 * `CHOOSE_COUNT`. Buttons and typed text go through `choose`, which clamps the count and moves the
 * slider to match. The slider itself goes straight to `showCount`. `_totalCount` is the one value
 * that is sent, whatever the labels or the box show.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Button, type ClickEvent, clamp, EditBox, events, Label, Slider, Sprite } from '@game/engine';
import { Activity412Config } from './Activity412Data';
import { countFrom } from './countFrom';

/**
 * The buttons pass these strings to `clickBtnCb`.
 */
export const CountButton = { LESS: '1', MORE: '2' } as const;

/** Asks for the number of dumplings: by steps, with a slider or in writing. */
export class Activity412MakeSubView extends ResourceKeepComponent {
  totalCount = bind(Label);
  minCount = bind(Label);
  maxCount = bind(Label);
  countEditBox = bind(EditBox);
  countSlider = bind(Slider);
  slide_icon = bind(Sprite);
  sure = bind(Button);

  private _totalCount = 1;
  private _maxCount = 1;

  private get view() {
    return PopDataLayer.of(this, ViewConstantVals.ACTIVITY_412_CHOOSE);
  }

  override onLoad(): void {
    const { maxCount, propID } = this.view.data;
    // Keeps the range valid and the division in `choose` away from zero, even for a maximum of 0.
    this._maxCount = Math.max(1, maxCount);
    this.maxCount.string = String(this._maxCount);
    this.minCount.string = '1';
    void BackpackManager.setSpriteFrameForItemId(this, propID, this.slide_icon);
    this.choose(1);
  }

  clickBtnCb(_event: ClickEvent, button: string): void {
    this.choose(this._totalCount + (button === CountButton.MORE ? 1 : -1));
  }

  /** The handle stays where the finger is. */
  clickSliderCb({ progress }: Slider): void {
    // With a maximum of 4, progress 0.6 gives 2. Near the left end the floor is 0, which
    // `showCount` raises to 1. Calling `choose` here would make the handle jump to whole steps
    // under the finger.
    this.showCount(Math.floor(progress * this._maxCount));
  }

  endChangeCb(): void {
    const count = countFrom(this.countEditBox.string);
    // The press that ends the typing may be on "sure" itself. Dropping it keeps the former count
    // from being sent in place of the refused text.
    if (count === null) GameUtil.dropPress(this.sure);
    else this.choose(count);
  }

  clickSureMake(): void {
    events.emit(Activity412Config.event.CHOOSE_COUNT, this._totalCount);
  }

  clickCloseCb(): void {
    this.view.close();
  }

  private choose(count: number): void {
    // Typing 99 with a maximum of 3 gives 3, and stepping down from 1 stays at 1.
    this.showCount(clamp(count, 1, this._maxCount));
    this.countSlider.progress = this._totalCount / this._maxCount;
  }

  private showCount(count: number): void {
    this._totalCount = Math.max(1, count);
    this.totalCount.string = String(this._totalCount);
  }
}
