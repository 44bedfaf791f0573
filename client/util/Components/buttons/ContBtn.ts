import { type ClickEvent, clock, Component, contains, type TouchEvent } from '@game/engine';

type ContCallback = (event: ClickEvent, param: never) => unknown;

/** A tap that follows a calling one sooner makes no call of its own. */
const TAP_SPACING_MS = 1000;

/** A long-press button: it calls when it is touched, and again and again while it is held. */
export class ContBtn extends Component {
  /** Seconds between the calls. */
  UpDateTime = 1;
  UpDataFunc: ContCallback | null = null;
  CallBackParam: unknown;

  /** Since the last call; null while it isn't pressed. */
  private heldSeconds: number | null = null;
  private tappedAt = -Infinity;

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
    if (this.heldSeconds === null) return;
    this.heldSeconds += dt;
    if (Math.round(this.heldSeconds * 100) / 100 < this.UpDateTime) return;
    this.heldSeconds = 0;
    this.fire();
  }

  private press(): void {
    this.heldSeconds = 0;
    if (clock.now() - this.tappedAt < TAP_SPACING_MS) return;
    this.tappedAt = clock.now();
    this.fire();
  }

  private follow({ point }: TouchEvent): void {
    if (!contains(this.node.worldBox, point)) this.release();
  }

  private release(): void {
    this.heldSeconds = null;
  }

  private fire(): void {
    this.UpDataFunc?.({ target: this.node }, this.CallBackParam as never);
  }
}
