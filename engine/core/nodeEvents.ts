import type { Node } from './Node';

/** What a node tells its own listeners. */
export interface NodeEvents {
  /** Its size or its anchor. */
  sizeChanged: [];
  rotationChanged: [];
  childAdded: [child: Node];
  childRemoved: [child: Node];
  /** A child came, went, was shown, hidden, resized or reordered: what a layout needs to know. */
  childrenChanged: [];
  /** It goes back to a pool: whatever still plays on it stops. */
  quieted: [];
}
