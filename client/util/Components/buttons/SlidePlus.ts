import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, bindOptional, events, Label, Slider } from '@game/engine';

/** The custom data of the two buttons beside the slider. */
export const SLIDE_DOWN = '1';
export const SLIDE_UP = '2';

/** Makes a slider choose a whole number from 0 to `maxValue`. */
export class SlidePlus extends ResourceKeepComponent {
  /** Global, with the new value: a listener hears every slider. */
  static readonly SLIDE_CHANGE_EVENT = 'slidePlus_change_event';

  /** By default, the slider on this node. */
  slider = bindOptional(Slider);
  disProgress = bind(Label);
  maxValue = 1;

  private _displayProgressNum = 0;

  get DisplayProgress(): number {
    return this._displayProgressNum;
  }

  set DisplayProgress(value: number) {
    this._displayProgressNum = value;
    this.disProgress.string = String(value);
    events.emit(SlidePlus.SLIDE_CHANGE_EVENT, value);
  }

  set MaxValue(value: number) {
    this.maxValue = value;
  }

  set SlideProgress(share: number) {
    this.track.progress = share;
    this.DisplayProgress = Math.floor(this.maxValue * share);
  }

  SlideProgressValue(value: number): void {
    this.track.progress = value && value / this.maxValue;
    this.DisplayProgress = value;
  }

  clickSlideCb({ progress }: Slider): void {
    this.SlideProgress = progress;
  }

  /** With only 0 and 1 to choose from, the right half counts as 1. */
  clickSlideCb1(slider: Slider): void {
    this.clickSlideCb(slider);
    if (this.maxValue < 2) this.DisplayProgress = Math.min(this.maxValue, Math.round(slider.progress));
  }

  /** Moves the slider to one of its ends. */
  clickBtnCb(_event: unknown, direction: string): void {
    this.SlideProgress = Number(direction === SLIDE_UP);
  }

  clickBtnCbAddOne(_event: unknown, direction: string): void {
    const value = this.DisplayProgress;
    const up = direction === SLIDE_UP && value < this.maxValue;
    const down = direction === SLIDE_DOWN && value > 0;
    this.SlideProgressValue(value + Number(up) - Number(down));
  }

  private get track(): Slider {
    return this.slider ?? this.node.getOrAddComponent(Slider);
  }
}

declare module '@game/engine' {
  interface GlobalEvents {
    [SlidePlus.SLIDE_CHANGE_EVENT]: [value: number];
  }
}
