import { holdLoadLayer } from '@game/client/util/tips/waitLayers';
import { isAnythingOpen } from '@game/client/util/views/isAnythingOpen';
import { clock, Component, type Point, touch, type TouchEvent } from '@game/engine';

/**
 * Lies on the cover that keeps the hall from touches until its first pop-ups come. The hall looks ready by then, so a tap
 * is kept: the wait layer shows, and the tap is made when the cover goes, unless a pop-up has opened.
 */
export class EarlyTap extends Component {
  private tappedAt: Point | null = null;
  private release: (() => void) | null = null;

  override onEnable(): void {
    this.node.on('touchEnd', this.keep, this);
  }

  override onDisable(): void {
    this.node.targetOff(this);
    const point = this.tappedAt;
    this.release?.();
    this.release = this.tappedAt = null;
    if (point) void this.tapAgain(point);
  }

  private keep({ point }: TouchEvent): void {
    this.tappedAt = point;
    this.release ??= holdLoadLayer();
  }

  private async tapAgain(point: Point): Promise<void> {
    await clock.frames(1);
    if (!this.isValid || isAnythingOpen()) return;
    touch.noteSeen();
    touch.start(point);
    touch.end(point);
  }
}
