import { Component } from '@game/engine';

/** The time in which the picture makes up two thirds of the way: short enough to be there when the bullet leaves. */
const LAG_SECONDS = 0.03;

/** Lets the picture of a barrel swing after its parent, which the seat aims in jumps. */
export class BarrelSwing extends Component {
  private shownAngle?: number;

  override update(dt: number): void {
    const aimed = this.node.parent?.angle ?? 0;
    const behind = shortestTurn((this.shownAngle ?? aimed) - aimed) * Math.exp(-dt / LAG_SECONDS);
    this.node.angle = Math.abs(behind) < 0.05 ? 0 : behind;
    this.shownAngle = aimed + this.node.angle;
  }
}

const shortestTurn = (degrees: number) => degrees - 360 * Math.round(degrees / 360);
