import { type ClickEvent, clock, Component, contains, type TouchEvent } from '@game/engine';

type ContCallback = (event: ClickEvent, param: never) => unknown;

/** A tap that comes sooner after one that has made a call makes none itself. */
const TAP_SPACING_MS = 1000;

/** A long-press button: it calls when it is touched, and again and again while it is held. */
export class ContBtn extends Component {
  private _updateTime = 1;
  private _callback: ContCallback | null = null;
  private _param: unknown;
  private _clickState = false;
  /** Seconds held since the last call. */
  private _totalTime = 0;
  private tappedAt = -Infinity;

  /** Seconds between the calls. */
  set UpDateTime(seconds: number) {
    this._updateTime = seconds;
  }

  set UpDataFunc(callback: ContCallback | null) {
    this._callback = callback;
  }

  set CallBackParam(param: unknown) {
    this._param = param;
  }

  /** Whether a touch makes a call at once. */
  private get _uncontState(): boolean {
    return clock.elapsed() - this.tappedAt >= TAP_SPACING_MS;
  }

  initContBtnConfig<Param>(config: {
    updateTime: number;
    callback: (event: ClickEvent, param: Param) => unknown;
    param?: Param;
  }): void {
    this.UpDateTime = config.updateTime;
    this.UpDataFunc = config.callback;
    this.CallBackParam = config.param;
  }

  override onEnable(): void {
    const { node } = this;
    node.on('touchStart', this.press, this);
    node.on('touchMove', this.follow, this);
    node.on('touchEnd', this.release, this);
    node.on('touchCancel', this.release, this);
  }

  override onDisable(): void {
    this.node.targetOff(this);
    this.release();
  }

  override update(dt: number): void {
    if (!this._clickState) return;
    this._totalTime += dt;
    if (Math.round(this._totalTime * 100) / 100 < this._updateTime) return;
    this._totalTime = 0;
    this.fire();
  }

  private press(): void {
    this._clickState = true;
    this._totalTime = 0;
    if (!this._uncontState) return;
    this.tappedAt = clock.elapsed();
    this.fire();
  }

  private follow({ point }: TouchEvent): void {
    if (!contains(this.node.worldBox, point)) this.release();
  }

  /** Ends a press as if the finger had been lifted. */
  release(): void {
    this._clickState = false;
  }

  private fire(): void {
    this._callback?.({ target: this.node }, this._param as never);
  }
}
