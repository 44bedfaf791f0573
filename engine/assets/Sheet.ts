import { Rectangle, Texture, type TextureSource } from 'pixi.js';
import { isBackdrop, type PictureEntry } from './ArtManifest';
import { SpriteFrame } from './SpriteFrame';

/** One baked file of pictures: fetched for the first that is asked for, let go with the last that is released. */
export class Sheet {
  private whole?: Promise<Texture>;
  private frameCount = 0;

  constructor(private readonly fetch?: () => Promise<Texture>) {}

  async cut(entry: PictureEntry): Promise<SpriteFrame> {
    const [, , width, height] = entry;
    const insets = entry.length === 8 ? { left: entry[4], top: entry[5], right: entry[6], bottom: entry[7] } : null;
    if (!this.fetch) return new SpriteFrame(width, height, Texture.EMPTY, insets);

    this.frameCount++;
    try {
      const { source } = await (this.whole ??= this.fetch());
      const texture = textureOf(source, entry);
      const frame = new SpriteFrame(width, height, texture, insets);
      frame.isBackdrop = isBackdrop(entry);
      // Unloaded, not destroyed: a sprite that still shows the picture uploads it again instead of crashing.
      frame.dispose = () => {
        source.off('resize', texture.update, texture);
        if (this.releaseFrame()) source.unload();
      };
      return frame;
    } catch (error) {
      this.releaseFrame();
      throw error;
    }
  }

  /** Answers whether that was the last one. */
  private releaseFrame(): boolean {
    if (--this.frameCount > 0) return false;
    this.whole = undefined;
    return true;
  }
}

/** Only a part of a trimmed picture lies on the sheet; its texture has the size of the whole. */
function textureOf(source: TextureSource, entry: PictureEntry): Texture {
  const [x, y, width, height] = entry;
  if (entry.length !== 5) return new Texture({ source, frame: new Rectangle(x, y, width, height) });
  const trim = new Rectangle(...entry[4]);
  const frame = new Rectangle(x, y, trim.width, trim.height);
  return new Texture({ source, frame, orig: new Rectangle(0, 0, width, height), trim });
}
