import type { Texture } from 'pixi.js';
import type { Snapshot } from '../core/snapshots';
import { PictureSource } from './PictureSource';

const decoding = new Map<Blob, Promise<ImageBitmap>>();

/** A view greys many parts of one sheet together, so they share its pixels. Each copies its part as soon as they come. */
function decode(file: Blob): Promise<ImageBitmap> {
  let image = decoding.get(file);
  if (image) return image;
  image = createImageBitmap(file);
  decoding.set(file, image);
  const forget = () => decoding.delete(file);
  image.then(bitmap => setTimeout(() => bitmap.close())).then(forget, forget);
  return image;
}

/** The part of a sheet that the texture shows. Asking the graphics card for it would hold up the frame. */
export async function pixelsOf({ source, frame }: Texture): Promise<Snapshot | null> {
  const image = source instanceof PictureSource ? await decode(source.file) : source.resource;
  const [x, y, width, height] = [frame.x, frame.y, frame.width, frame.height].map(side => side * source.resolution);
  const canvas = Object.assign(document.createElement('canvas'), {
    width: Math.ceil(width),
    height: Math.ceil(height),
  });
  const pen = canvas.getContext('2d', { willReadFrequently: true });
  if (!pen) return null;
  pen.drawImage(image, -x, -y);
  const { data } = pen.getImageData(0, 0, canvas.width, canvas.height);
  return { pixels: data, width: canvas.width, height: canvas.height };
}
