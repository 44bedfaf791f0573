import { CanvasSource, Texture } from 'pixi.js';
import { rgb } from '../core/color';
import { snapshots } from '../core/snapshots';

const greyTextures = new WeakMap<Texture, Texture>();

const brightness = (red: number, green: number, blue: number) => Math.round(0.3 * red + 0.59 * green + 0.11 * blue);

export function greyColor(color: number): number {
  const level = brightness(color >> 16, (color >> 8) & 255, color & 255);
  return rgb(level, level, level);
}

/** A copy without colour, made once. A filter would cost a render pass for each sprite in each frame. */
export function greyTexture(texture: Texture): Texture {
  const grey = greyTextures.get(texture) ?? drawGrey(texture);
  if (grey) greyTextures.set(texture, grey);
  return grey ?? texture;
}

function drawGrey(texture: Texture): Texture | null {
  const snapshot = snapshots.ofTexture(texture);
  if (!snapshot) return null;
  const { pixels, width, height } = snapshot;
  for (let i = 0; i < pixels.length; i += 4) pixels.fill(brightness(pixels[i], pixels[i + 1], pixels[i + 2]), i, i + 3);
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  canvas.getContext('2d')?.putImageData(new ImageData(pixels, width, height), 0, 0);
  const {
    orig,
    trim,
    source: { resolution },
  } = texture;
  const source = new CanvasSource({ resource: canvas, resolution, autoGarbageCollect: true });
  return new Texture(trim ? { source, orig, trim } : { source });
}
