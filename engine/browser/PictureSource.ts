import { extensions, ExtensionType, type GLTextureUploader, glUploadImageResource, TextureSource } from 'pixi.js';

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
 * first draws it. Its pixels are let go as soon as the graphics card has them. Should that lose them, as with a lost
 * drawing context, the picture stays empty for the moment that decoding takes.
 */
export class PictureSource extends TextureSource<ImageBitmap | HTMLCanvasElement> {
  /** Pictures that no frame has drawn yet. */
  static readonly arrivals: PictureSource[] = [];

  override readonly uploadMethodId = 'picture';
  isDecoding = false;

  private constructor(
    private readonly file: Blob,
    resource: ImageBitmap,
    options: PictureOptions,
  ) {
    super({ ...options, resource });
    this.on('unload', this.letGo, this);
    PictureSource.arrivals.push(this);
  }

  static async fetch(options: PictureOptions): Promise<PictureSource> {
    const file = await (await fetch(options.label)).blob();
    return new PictureSource(file, await createImageBitmap(file), options);
  }

  get hasPixels(): boolean {
    return this.resource !== nothing;
  }

  letGo(): void {
    if (this.resource instanceof ImageBitmap) this.resource.close();
    this.resource = nothing;
  }

  async decodeAgain(): Promise<void> {
    this.isDecoding = true;
    this.resource = await createImageBitmap(this.file);
    this.isDecoding = false;
    this.update();
  }
}

const uploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'picture' },
  id: 'picture',
  upload(source: PictureSource, ...where) {
    glUploadImageResource.upload(source, ...where);
    if (source.hasPixels) source.letGo();
    else void source.decodeAgain();
  },
};
extensions.add(uploader);
