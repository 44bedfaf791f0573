import { Component, Node, scenes } from '@game/engine';

interface Entry {
  callback(): void;
  target: Component;
}

/** The one-second tick of all the rabbit's views. It runs while anything is registered; a hidden target skips its ticks. */
export class RabbitSecUpdater {
  private static entries: Entry[] = [];
  private static node: Node | null = null;

  static put(callback: () => void, target: Component): void {
    this.entries.push({ callback, target });
    this.start();
  }

  static remove(callback: () => void, target?: Component): void {
    this.drop(entry => entry.callback === callback && (target ?? entry.target) === entry.target);
  }

  static removeForTarget(target: Component): void {
    this.drop(entry => entry.target === target);
  }

  /** Also after a change of scene, which takes the node along. */
  static start(): void {
    if (this.node?.isValid) return;
    this.node = scenes.canvas?.addChild(new Node('RabbitSecUpdater')) ?? null;
    this.node?.addComponent(Component).schedule(() => this.update(), 1);
  }

  static stop(): void {
    if (this.entries.length > 0) return;
    this.node?.destroy();
    this.node = null;
  }

  static update(): void {
    this.drop(({ target }) => !target.isValid);
    for (const { callback, target } of this.entries)
      if (target.enabled && target.node.activeInHierarchy) callback.call(target);
  }

  private static drop(isGone: (entry: Entry) => boolean): void {
    this.entries = this.entries.filter(entry => !isGone(entry));
    this.stop();
  }
}
