import { CanvasSource, Texture } from 'pixi.js';
import { rgb } from '../core/color';

const greyTextures = new WeakMap<Texture, Texture>();

const brightness = (red: number, green: number, blue: number) => Math.round(0.3 * red + 0.59 * green + 0.11 * blue);

export function greyColor(color: number): number {
  const level = brightness(color >> 16, (color >> 8) & 255, color & 255);
  return rgb(level, level, level);
}

/** A copy without colour, made once. A filter would cost a render pass for each sprite in each frame. */
export function greyTexture(texture: Texture): Texture {
  if (!texture.source?.resource) return texture;
  const grey = greyTextures.get(texture) ?? drawGrey(texture);
  greyTextures.set(texture, grey);
  return grey;
}

function drawGrey({ source: { resource, resolution }, frame, orig, trim }: Texture): Texture {
  const canvas = document.createElement('canvas');
  canvas.width = Math.ceil(frame.width * resolution);
  canvas.height = Math.ceil(frame.height * resolution);
  const context = canvas.getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;
  context.drawImage(resource, -frame.x * resolution, -frame.y * resolution);
  const image = context.getImageData(0, 0, canvas.width, canvas.height);
  const { data } = image;
  for (let i = 0; i < data.length; i += 4) data.fill(brightness(data[i], data[i + 1], data[i + 2]), i, i + 3);
  context.putImageData(image, 0, 0);
  const source = new CanvasSource({ resource: canvas, resolution, autoGarbageCollect: true });
  return new Texture(trim ? { source, orig, trim } : { source });
}
