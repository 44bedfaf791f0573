import {
  extensions,
  ExtensionType,
  type GLTextureUploader,
  glUploadImageResource,
  TextureSource,
  type WebGLRenderer,
} from 'pixi.js';

/** How many pixels are copied within a frame, also on a slow phone. */
export const SLICE_PIXELS = 2 ** 16;

/** Firefox converts the whole picture anew for each slice of it. */
const takesSlices = !navigator.userAgent.includes('Firefox');

/** Lies in the place of pixels that only the graphics card has. */
const nothing = Object.assign(document.createElement('canvas'), { width: 1, height: 1 });

export interface PictureOptions {
  /** The file's address. */
  label: string;
  resolution: number;
  autoGenerateMipmaps: boolean;
}

/**
 * A picture that is decoded beside the page's own thread: an image element would be decoded once more in the frame that
 * first draws it. The pixels are let go as soon as the graphics card has them. If the card loses them, as with a lost
 * drawing context, the picture stays empty for the moment that decoding takes.
 */
export class PictureSource extends TextureSource<ImageBitmap | HTMLCanvasElement> {
  override readonly uploadMethodId = 'picture';
  /** How many rows the graphics card has, while it gets the picture in slices. */
  rows?: number;

  private constructor(
    readonly file: Blob,
    resource: ImageBitmap,
    options: PictureOptions,
  ) {
    super({ ...options, resource });
    this.on('unload', this.letGo, this);
  }

  static async fetch(options: PictureOptions): Promise<PictureSource> {
    const file = await (await fetch(options.label)).blob();
    return new PictureSource(file, await createImageBitmap(file), options);
  }

  get hasPixels(): boolean {
    return this.resource !== nothing;
  }

  /** Copies the picture to the graphics card, or the next slice of a large one. Answers whether that was all. */
  uploadSlice({ gl, texture }: WebGLRenderer): boolean {
    const { pixelWidth: width, pixelHeight: height } = this;
    const most = Math.ceil(SLICE_PIXELS / width);
    if (takesSlices && this.hasPixels && height > most) this.rows ??= 0;
    texture.unbind(this);
    texture.bind(this);
    // Copied whole: it is small, a frame has drawn it meanwhile, or the browser is better off without slices.
    if (this.rows === undefined) return true;
    const rows = Math.min(most, height - this.rows);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, this.rows);
    gl.texSubImage2D(gl.TEXTURE_2D, 0, 0, this.rows, width, rows, gl.RGBA, gl.UNSIGNED_BYTE, this.resource);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
    this.rows += rows;
    if (this.rows < height) return false;
    this.updateMipmaps();
    this.letGo();
    return true;
  }

  letGo(): void {
    if (this.resource instanceof ImageBitmap) this.resource.close();
    this.resource = nothing;
    this.rows = undefined;
  }

  async decodeAgain(): Promise<void> {
    this.resource = await createImageBitmap(this.file);
    this.update();
  }
}

const uploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'picture' },
  id: 'picture',
  upload(source: PictureSource, texture, gl, ...more) {
    if (source.rows !== undefined) {
      source.rows = 0;
      const { pixelWidth, pixelHeight } = source;
      gl.texImage2D(gl.TEXTURE_2D, 0, gl.RGBA, pixelWidth, pixelHeight, 0, gl.RGBA, gl.UNSIGNED_BYTE, null);
      return;
    }
    glUploadImageResource.upload(source, texture, gl, ...more);
    if (source.hasPixels) source.letGo();
    else void source.decodeAgain();
  },
};
extensions.add(uploader);
