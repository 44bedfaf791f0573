import type { Size } from './geometry';
import type { Node } from './Node';

/** Red, green, blue and alpha for each pixel, the top row first. */
export interface Snapshot extends Size {
  pixels: Uint8ClampedArray<ArrayBuffer>;
}

/** Pictures of nodes. A browser plugs its renderer in; elsewhere there are none. */
export const snapshots = {
  /** What the node and its children draw within its box, a pixel for each of its units. */
  take: (_node: Node): Snapshot | null => null,
};
