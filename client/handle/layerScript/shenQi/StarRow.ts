import { Component, Sprite } from '@game/engine';

/** Its children are stars or moons, of which the first are lit. */
export class StarRow extends Component {
  show(lit: number, count = Infinity): void {
    this.node.children.forEach((star, index) => {
      star.active = index < count;
      star.component(Sprite).grey = index >= lit;
      star.opacity = index < lit ? 255 : 130;
    });
  }
}
