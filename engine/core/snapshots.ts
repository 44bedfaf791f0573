import type { Texture } from 'pixi.js';
import type { Size } from './geometry';
import type { Node } from './Node';

/** Red, green, blue and alpha for each pixel, the top row first. */
export interface Snapshot extends Size {
  pixels: Uint8ClampedArray<ArrayBuffer>;
}

/** Pictures of what is drawn. A browser plugs its renderer in; elsewhere there are none. */
export const snapshots = {
  /** What the node and its children draw within its box, a pixel for each of its units. */
  take: (_node: Node): Snapshot | null => null,
  /**
   * Lets a picture of the window as it is now fade away over what comes. So the old view can go at once, and the new
   * one is there from the next frame on. Held for a while first, the picture hides how the new view falls into place.
   */
  leaveAfterimage: (_heldSeconds?: number): void => {},
  /** The part of a sheet that the texture shows, at the sheet's own resolution. */
  ofTexture: async (_texture: Texture): Promise<Snapshot | null> => null,
};
