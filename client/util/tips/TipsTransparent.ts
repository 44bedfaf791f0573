import type { Point } from '@game/engine';
import { FloatingTip } from './FloatingTip';

/** A floating text without a plate, near the bottom of the screen. */
export class TipsTransparent extends FloatingTip {
  position: Point = { x: 568, y: 50 };

  override start(): void {
    this.node.position = this.position;
    void this.floatAway(this.node);
  }
}
