import { Component } from '@game/engine';

/** Keeps its node turning clockwise. */
export class Spin extends Component {
  degreesPerSecond = 360;

  override update(dt: number): void {
    this.node.angle = (this.node.angle - this.degreesPerSecond * dt) % 360;
  }
}
