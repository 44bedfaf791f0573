import { Component, type Node } from '@game/engine';

const shown = new Set<Node>();

/** Marks what shows an event's leading figure. A page that draws it in a play of its own says so with this. */
export class FigureRole extends Component {
  override onEnable(): void {
    shown.add(this.node);
  }

  override onDisable(): void {
    shown.delete(this.node);
  }

  /** Whether the hub in which this place lies shows its figure elsewhere too. */
  static isPlayedBeside(place: Node): boolean {
    const hub = place.parent;
    return hub !== null && [...shown].some(node => node.isInside(hub) && !node.isInside(place));
  }
}
