/*
 * Makes PixiJS textures in a browser, from a file or, for a tile, by drawing on a canvas. Loading
 * tries `PictureSource` first and turns to an image element when that fails; both get the same
 * options, so label, resolution and mipmaps don't depend on the way taken. A tile needs no request
 * and is returned at once.
 */
import { CanvasSource, ImageSource, Texture } from 'pixi.js';
import { TILE_SIZE, type Textures } from '../assets/pictureSource';
import { arrive } from './arrivals';
import { type PictureOptions, PictureSource } from './PictureSource';

const TILE_RESOLUTION = 2;
const LETTERS_PER_LINE = /.{1,9}/g;

/** Baked files are looked for beside the page. */
export const browserTextures: Textures = {
  async load(file, resolution, hasMipmaps = true) {
    // Icons are often shown at a quarter of their pixels, which shimmers without mipmaps.
    const options = { label: new URL(file, document.baseURI).href, resolution, autoGenerateMipmaps: hasMipmaps };
    // Only an image element reads a drawing, or a file beside a page that is a file itself.
    const source = await PictureSource.fetch(options).catch(() => loadImage(options));
    // The image element has been decoded by now, so only the other kind waits for `arrive`.
    if (source instanceof PictureSource) await arrive(source);
    return new Texture({ source });
  },

  tile(path) {
    const canvas = document.createElement('canvas');
    canvas.width = canvas.height = TILE_SIZE * TILE_RESOLUTION;
    const pen = canvas.getContext('2d');
    // A path without a slash gives -1 + 1 = 0, so the whole of it becomes the name.
    if (pen) drawTile(pen, path.slice(path.lastIndexOf('/') + 1));
    return new Texture({ source: new CanvasSource({ resource: canvas, resolution: TILE_RESOLUTION }) });
  },
};

async function loadImage(options: PictureOptions): Promise<ImageSource> {
  // `crossOrigin` must be set before `src`, which starts the request.
  const image = Object.assign(new Image(), { crossOrigin: 'anonymous', src: options.label });
  await image.decode();
  return new ImageSource({ ...options, resource: image });
}

function drawTile(pen: CanvasRenderingContext2D, name: string): void {
  const water = pen.createLinearGradient(0, 0, 0, TILE_SIZE);
  water.addColorStop(0, '#3f9ee0');
  water.addColorStop(1, '#12417a');
  pen.scale(TILE_RESOLUTION, TILE_RESOLUTION);
  Object.assign(pen, { fillStyle: water, strokeStyle: '#7fd6ff', lineWidth: 2 });
  // An inset of half the line width keeps the stroke, from 0 to 2, inside the canvas.
  const [first, last, radius] = [1, TILE_SIZE - 1, 12];
  pen.moveTo(TILE_SIZE / 2, first);
  pen.arcTo(last, first, last, last, radius);
  pen.arcTo(last, last, first, last, radius);
  pen.arcTo(first, last, first, first, radius);
  pen.arcTo(first, first, last, first, radius);
  pen.closePath();
  pen.fill();
  pen.stroke();

  Object.assign(pen, { fillStyle: '#ffffff', font: '12px sans-serif', textAlign: 'center', textBaseline: 'middle' });
  // At most 4 × 9 = 36 letters show; an empty name matches nothing and leaves the tile without
  // text.
  const lines = name.match(LETTERS_PER_LINE)?.slice(0, 4) ?? [];
  lines.forEach((line, index) => {
    // Lines lie 14 apart around the middle: three at -14, 0 and 14, two at -7 and 7.
    pen.fillText(line, TILE_SIZE / 2, TILE_SIZE / 2 + (index - (lines.length - 1) / 2) * 14, TILE_SIZE - 8);
  });
}
