import type { Texture } from 'pixi.js';
import type { SpriteFrame } from '../assets/SpriteFrame';
import type { Rect, Size } from './geometry';
import type { Node } from './Node';

/** Red, green, blue and alpha for each pixel, the top row first. */
export interface Snapshot extends Size {
  pixels: Uint8ClampedArray<ArrayBuffer>;
}

/** A picture that stays on the graphics card until `forget`. It lies at `place` in the node's own space. */
export interface StillPicture {
  frame: SpriteFrame;
  place: Rect;
  forget(): void;
}

/** Pictures of what is drawn. A browser plugs its renderer in; elsewhere there are none. */
export const snapshots = {
  /** What the node and its children draw within its box, a pixel for each of its units. */
  take: (_node: Node): Snapshot | null => null,
  /** What the node and its children draw in the window. */
  hold: (_node: Node): StillPicture | null => null,
  /** The part of a sheet that the texture shows, at the sheet's own resolution. */
  ofTexture: async (_texture: Texture): Promise<Snapshot | null> => null,
};
