import { bindAll, Component, type Node, Prefab } from '@game/engine';

/**
 * The pictures of a reel. Each exists only while it is on: a show has hundreds, and would begin and end with a jolt if it
 * made and destroyed them all at once.
 */
export class Cast extends Component {
  players = bindAll(Prefab);

  private readonly shown = new Map<number, Node>();

  /** A later player stands before an earlier one. */
  bringOn(index: number): Node {
    const node = this.shown.get(index) ?? this.node.addChild(this.players[index].instantiate(), index);
    this.shown.set(index, node);
    return node;
  }

  takeOff(index: number): void {
    this.shown.get(index)?.destroy();
    this.shown.delete(index);
  }
}
