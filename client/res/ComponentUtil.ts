import type { Component, Node } from '@game/engine';

type Loaded = Node | null | undefined;

function keepIf(wanted: boolean | undefined, nodes: Loaded[]): boolean {
  if (!wanted) for (const node of nodes) node?.destroy();
  return wanted === true;
}

/** Tests for the moment after a load. When one fails it destroys the nodes that were just made. */
export const ComponentUtil = {
  checkCompentIsValid(component: Component | null | undefined, ...nodes: Loaded[]): boolean {
    return keepIf(component?.node?.isValid, nodes);
  },

  checkNodeIsValid(owner: Loaded, ...nodes: Loaded[]): boolean {
    return keepIf(owner?.isValid, nodes);
  },

  /** Fails for a load that gave nothing, too. */
  checkComponentAndNode(component: Component | null | undefined, node: Loaded, ...others: Loaded[]): node is Node {
    const nodes = [node, ...others];
    return keepIf(component?.isValid && nodes.every(each => each?.isValid), nodes);
  },
};
