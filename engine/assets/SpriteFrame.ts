import { Texture } from 'pixi.js';
import { Asset } from './Asset';

export interface Insets {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/**
 * A picture. Sizes are design units: the texture's resolution hides its pixels. Headless the texture is empty, and
 * the sizes are still true.
 */
export class SpriteFrame extends Asset {
  /** The picture fills the window, and nothing shows through. */
  isBackdrop = false;

  constructor(
    readonly width: number,
    readonly height: number,
    readonly texture: Texture = Texture.EMPTY,
    /** The borders that keep their size when the picture is stretched. */
    readonly insets: Insets | null = null,
  ) {
    super();
  }
}
