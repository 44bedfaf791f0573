import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bindOptional, host, log, Node, type Snapshot, snapshots, type Sprite, stage } from '@game/engine';

type Pixels = Snapshot['pixels'];

const DEFAULT_FILE = 'nqQrCodePng.png';
/** Lets what was changed for the picture be laid out first. */
const CAPTURE_DELAY_SECONDS = 0.1;
const BYTES_PER_PIXEL = 4;

/** Saves what a node shows as a picture file; in a browser, as a download. */
export class SaveFileComponent extends ResourceKeepComponent {
  /** What a capture shows; by default the whole screen. */
  p_captureCamera = bindOptional(Node);

  private _captureImgPath = '';

  /** Gives the path, or the empty text if that failed. */
  async startSaveFile(path = DEFAULT_FILE): Promise<string> {
    this._captureImgPath = '';
    await this.wait(CAPTURE_DELAY_SECONDS);
    if (save(path, this.getRenderTexture(this.p_captureCamera ?? stage.root))) this._captureImgPath = path;
    return this._captureImgPath;
  }

  /** Gives the path of the last picture that was saved. */
  saveFile(path: string, pixels: Pixels, width: number, height: number): string {
    if (save(path, { pixels, width, height })) this._captureImgPath = path;
    return this._captureImgPath;
  }

  savelSpriteToFile(path: string, sprite: Sprite): boolean {
    return save(path, this.getRenderTexture(sprite.node));
  }

  getRenderTexture(node: Node): Snapshot | null {
    return node.isValid ? snapshots.take(node) : null;
  }

  /** The top row comes first, unless `flip` is off. */
  getPixelsData(node: Node, flip = true): Pixels | null {
    const picture = this.getRenderTexture(node);
    if (!picture) return null;
    return flip ? picture.pixels : this.filpYImage(picture.pixels, picture.width, picture.height);
  }

  filpYImage(pixels: Pixels, width: number, height: number): Pixels {
    const flipped = new Uint8ClampedArray(pixels.length);
    const rowBytes = width * BYTES_PER_PIXEL;
    for (let row = 0; row < height; row++)
      flipped.set(pixels.subarray(row * rowBytes, (row + 1) * rowBytes), (height - 1 - row) * rowBytes);
    return flipped;
  }
}

function save(path: string, picture: Snapshot | null): boolean {
  const isSaved = picture !== null && host.saveImage(path, picture);
  if (isSaved) log.info(`save image data success, file: ${path}`);
  else log.error('save image data failed!');
  return isSaved;
}
