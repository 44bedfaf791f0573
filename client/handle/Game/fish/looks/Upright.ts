import { Component } from '@game/engine';

/** For a text on a fish: its node undoes the turn and the mirror of the fish, which is its parent. */
export class Upright extends Component {
  override update(): void {
    const { node } = this;
    const fish = node.parent;
    if (!fish) return;
    const [x, y] = [Math.sign(fish.scaleX), Math.sign(fish.scaleY)];
    node.setScale(x, y);
    node.angle = -fish.angle * x * y;
  }
}
