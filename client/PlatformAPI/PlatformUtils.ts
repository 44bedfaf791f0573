import { log, Node } from '@game/engine';

/** The node at the path. A missing one is logged and stood in for by a detached node, so changing it does no harm. */
export function cFind(path: string, root: Node): Node {
  const node = root.find(path);
  if (!node) log.error('查找失败!', path);
  return node ?? new Node();
}
