import type { Node } from '@game/engine';

/**
 * Hides nodes for a while, also those that come or show themselves meanwhile. Only what it hid comes back: what was hidden
 * before has its own reasons.
 */
export class RoomCurtain {
  private readonly hidden = new Set<Node>();

  /** `layers` are those whose children come and go by themselves. */
  constructor(
    private readonly outside: () => Node[],
    private readonly layers: () => Node[],
  ) {}

  cover(): void {
    this.hide();
    for (const layer of this.layers()) layer.on('childrenChanged', this.hide, this);
  }

  lift(): void {
    for (const layer of this.layers()) layer.off('childrenChanged', this.hide, this);
    for (const node of this.hidden) if (node.isValid) node.active = true;
    this.hidden.clear();
  }

  private hide(): void {
    for (const node of this.outside().filter(({ active }) => active)) {
      this.hidden.add(node);
      node.active = false;
    }
  }
}
