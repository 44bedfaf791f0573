/*
 * Turns a node in proportion to the time that has passed, and calls the turning slow when the
 * node's rim moves below a threshold.
 */
import { Component, UNSEEN_SPEED } from '@game/engine';

/** Keeps its node turning clockwise. */
export class Spin extends Component {
  degreesPerSecond = 360;

  override get isSlow(): boolean {
    const { width, height } = this.node;
    // The rim's path in a second: 100 wide at 360 degrees makes about 314 units.
    return (Math.PI * Math.max(width, height) * Math.abs(this.degreesPerSecond)) / 360 < UNSEEN_SPEED;
  }

  override update(dt: number): void {
    // Angles grow counterclockwise, hence the minus; the remainder keeps the number small however
    // long it turns.
    this.node.angle = (this.node.angle - this.degreesPerSecond * dt) % 360;
  }
}
