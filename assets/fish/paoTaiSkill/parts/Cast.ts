import { bindAll, Component, type Node, Prefab } from '@game/engine';

/** The pictures of a reel. Each is made when it first comes on: a show has hundreds, and would begin with a jolt. */
export class Cast extends Component {
  players = bindAll(Prefab);

  private readonly nodes: (Node | undefined)[] = [];

  /** A later player stands before an earlier one. */
  bringOn(index: number): Node {
    const node = (this.nodes[index] ??= this.node.addChild(this.players[index].instantiate(), index));
    node.active = true;
    return node;
  }

  takeOff(index: number): void {
    const node = this.nodes[index];
    if (node) node.active = false;
  }
}
