import { CanvasSource, Texture } from 'pixi.js';
import { rgb } from '../core/color';
import { snapshots } from '../core/snapshots';

const greyTextures = new WeakMap<Texture, Texture | Promise<Texture | null>>();

const brightness = (red: number, green: number, blue: number) => Math.round(0.3 * red + 0.59 * green + 0.11 * blue);

export function greyColor(color: number): number {
  const level = brightness(color >> 16, (color >> 8) & 255, color & 255);
  return rgb(level, level, level);
}

/** A copy without colour, made once. A filter would cost a render pass for each sprite in each frame. */
export function greyTexture(texture: Texture): Texture | Promise<Texture | null> {
  const known = greyTextures.get(texture);
  if (known) return known;
  const grey = drawGrey(texture);
  greyTextures.set(texture, grey);
  void grey.then(made => (made ? greyTextures.set(texture, made) : greyTextures.delete(texture)));
  return grey;
}

async function drawGrey(texture: Texture): Promise<Texture | null> {
  const { orig, trim } = texture;
  const { resolution } = texture.source;
  // Where there is no memory for a copy, the picture keeps its colours.
  const snapshot = await snapshots.ofTexture(texture).catch(() => null);
  if (!snapshot) return null;
  const { pixels, width, height } = snapshot;
  for (let i = 0; i < pixels.length; i += 4) pixels.fill(brightness(pixels[i], pixels[i + 1], pixels[i + 2]), i, i + 3);
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  canvas.getContext('2d')?.putImageData(new ImageData(pixels, width, height), 0, 0);
  const grey = new CanvasSource({ resource: canvas, resolution, autoGarbageCollect: true });
  return new Texture(trim ? { source: grey, orig, trim } : { source: grey });
}
