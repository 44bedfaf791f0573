import type { Node } from '@game/engine';

/** Hides nodes for a while. Only what it hid comes back: what was hidden before has its own reasons. */
export class RoomCurtain {
  private readonly hidden = new Set<Node>();

  cover(nodes: readonly Node[]): void {
    for (const node of nodes.filter(each => each.active)) {
      this.hidden.add(node);
      node.active = false;
    }
  }

  lift(): void {
    for (const node of this.hidden) if (node.isValid) node.active = true;
    this.hidden.clear();
  }
}
