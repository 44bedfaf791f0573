import type { Texture } from 'pixi.js';
import type { Snapshot } from '../core/snapshots';
import { PictureSource } from './PictureSource';

/** The part of a sheet that the texture shows. Asking the graphics card for it would hold up the frame. */
export async function pixelsOf({ source, frame }: Texture): Promise<Snapshot | null> {
  const image = source instanceof PictureSource ? await createImageBitmap(source.file) : source.resource;
  const [x, y, width, height] = [frame.x, frame.y, frame.width, frame.height].map(side => side * source.resolution);
  const canvas = Object.assign(document.createElement('canvas'), {
    width: Math.ceil(width),
    height: Math.ceil(height),
  });
  const pen = canvas.getContext('2d', { willReadFrequently: true });
  if (!pen) return null;
  pen.drawImage(image, -x, -y);
  if (image instanceof ImageBitmap) image.close();
  const { data } = pen.getImageData(0, 0, canvas.width, canvas.height);
  return { pixels: data, width: canvas.width, height: canvas.height };
}
