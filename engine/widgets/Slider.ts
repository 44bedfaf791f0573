/*
 * Turns touches on a track or its handle into a share from 0 to 1, and places the handle by that
 * share. Both directions go through the same `track`, which keeps them inverse to each other.
 */
import { SpriteFrame } from '../assets/SpriteFrame';
import { clamp } from '../core/geometry';
import { Node } from '../core/Node';
import type { TouchEvent } from '../input/TouchEvent';
import { bindOptional } from '../prefab/bind';
import type { Handler } from '../prefab/Handler';
import { LEAST_TOUCH_SIZE } from './Button';
import { ProgressBar } from './ProgressBar';
import { Sprite } from './Sprite';

/** A progress bar that the player sets, by its handle or anywhere on its track. */
export class Slider extends ProgressBar {
  /** By default the child "handle", which is made from `handleFrame` if there is none. */
  handle = bindOptional(Node);
  handleFrame = bindOptional(SpriteFrame);
  /** Called with (slider, custom data) when the player moves it. */
  slideEvents: Handler[] = [];

  /**
   * Replaces the whole list, so handlers set before are no longer called.
   */
  set onSlide(handler: Handler) {
    this.slideEvents = [handler];
  }

  override onEnable(): void {
    for (const node of this.touchable) {
      node.leastTouchSize = LEAST_TOUCH_SIZE;
      node.on('touchStartCapture', this.slide, this);
      node.on('touchMoveCapture', this.slide, this);
    }
  }

  override onDisable(): void {
    for (const node of this.touchable) node.targetOff(this);
  }

  protected override assemble(): void {
    super.assemble();
    this.handle ??= this.node.child('handle');
    if (this.handle || !this.handleFrame) return;
    this.handle = this.node.addChild(new Node('handle'));
    this.handle.addComponent(Sprite, { spriteFrame: this.handleFrame });
  }

  protected override show(share: number): void {
    super.show(share);
    const { axis, start, length } = this.track;
    // The place is in the node's own space, which suits a handle that is its direct child.
    if (this.handle) this.handle[axis] = start + length * share;
  }

  private get touchable(): Node[] {
    return this.handle ? [this.node, this.handle] : [this.node];
  }

  /**
   * Reversed, the track starts at its far end and has a negative length, so `show` and `slide`
   * need no case for it. With x from -100 and a width of 200, a share of 0.25 lies at 100 - 200 *
   * 0.25 = 50, and a touch at 50 gives (50 - 100) / -200 = 0.25.
   */
  private get track() {
    const box = this.node.localBox;
    const [axis, length] = this.vertical ? (['y', box.height] as const) : (['x', box.width] as const);
    return this.reverse ? { axis, start: box[axis] + length, length: -length } : { axis, start: box[axis], length };
  }

  private slide(event: TouchEvent): void {
    event.stopPropagation();
    const { axis, start, length } = this.track;
    this.progress = clamp((this.node.fromWorld(event.point)[axis] - start) / length, 0, 1);
    // Runs over a copy, so a handler may change the list meanwhile.
    for (const handler of this.slideEvents.slice()) handler.emit(this);
    this.node.emit('slide', this);
  }
}
