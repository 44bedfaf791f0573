import { Component } from '@game/engine';

/** Gives the tiles that show an equal share of a column's height, so that it is full however many there are. */
export class FillColumn extends Component {
  height = 0;
  gap = 0;

  override start(): void {
    const tiles = this.node.children.filter(tile => tile.active);
    for (const tile of tiles) tile.height = (this.height + this.gap) / tiles.length - this.gap;
  }
}
