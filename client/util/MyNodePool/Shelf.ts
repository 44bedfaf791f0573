import type { Node } from '@game/engine';

/** Detached nodes that wait for their next use. */
export class Shelf {
  private readonly nodes: Node[] = [];

  get size(): number {
    return this.nodes.length;
  }

  has(node: Node): boolean {
    return !node.parent && this.nodes.includes(node);
  }

  /** The latest node, made active; null when there is none or it was destroyed meanwhile. */
  take(): Node | null {
    const node = this.nodes.pop();
    if (!node?.isValid) return null;
    node.active = true;
    return node;
  }

  /** A node that is given twice is held once, or two users would get it. */
  give(node: Node): void {
    if (this.has(node)) return;
    node.removeFromParent();
    node.quiet();
    if (node.isValid) this.nodes.push(node);
  }

  clear(): void {
    for (const node of this.nodes.splice(0)) discard(node);
  }
}

/** Destroys a node for good, even one that would return to its pool. */
export function discard(node: Node): void {
  node.reclaim = null;
  node.removeFromParent();
  node.destroy();
}
