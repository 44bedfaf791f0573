import { join } from 'node:path';
import sharp, { type Sharp, type WebpOptions } from 'sharp';
import { type Kept, lightSheetOf, type SheetEntry } from '@game/engine/assets/ArtManifest';
import { type Folders, writeWhole } from './files';
import type { Recipe } from './recipes';
import { renderedFile } from './render';

/** Each picture's edge is repeated this far, so that stretching and shrinking never pick up a neighbour. */
export const BLEED = 2;
/** A sheet's sides are multiples of this, and so whole pixels at either resolution. */
const GRID = 4;
export const FINE: WebpOptions = { quality: 90, alphaQuality: 100, effort: 2 };
/** On a phone a pixel is too small for the loss to show. With so few, colours are sampled with more care. */
export const LIGHT: WebpOptions = { quality: 80, alphaQuality: 80, smartSubsample: true, effort: 3 };

/** What of a picture goes on a sheet: all of it, unless it is trimmed. */
export interface Piece {
  recipe: Recipe;
  width: number;
  height: number;
  kept?: Kept;
}

export interface Placed extends Piece {
  x: number;
  y: number;
}

export interface Layout {
  width: number;
  height: number;
  placed: Placed[];
}

export interface SheetOrder {
  folders: Folders;
  layout: Layout;
  fine: SheetEntry;
}

export async function encodeSheet({ folders, layout, fine }: SheetOrder): Promise<void> {
  const [{ recipe: first }] = layout.placed;
  const light = lightSheetOf(fine);
  const [width, height] = [layout.width, layout.height].map(side =>
    first.alone ? side : Math.ceil(side / GRID) * GRID,
  );
  const image = first.alone
    ? sharp(renderedFile(folders, first))
    : await compose(folders, { ...layout, width, height });
  const shrunk = image
    .clone()
    .resize(Math.round(width * light.resolution), Math.round(height * light.resolution), { fit: 'fill' });
  writeWhole(join(folders.packed, fine.file), await image.webp(FINE).toBuffer());
  writeWhole(join(folders.packed, light.file), await shrunk.webp(LIGHT).toBuffer());
}

async function compose(folders: Folders, { width, height, placed }: Layout): Promise<Sharp> {
  const { resolution } = placed[0].recipe;
  const raw = { width: width * resolution, height: height * resolution, channels: 4 } as const;
  const pixels = Buffer.alloc(raw.width * raw.height * 4);
  const edge = BLEED * resolution;

  async function copy({ recipe, x, y, kept = [0, 0, recipe.width, recipe.height] }: Placed): Promise<void> {
    const [left, top, width, height] = kept.map(units => units * resolution);
    const { data, info } = await sharp(renderedFile(folders, recipe))
      .extract({ left, top, width, height })
      .extend({ top: edge, bottom: edge, left: edge, right: edge, extendWith: 'copy' })
      .raw()
      .toBuffer({ resolveWithObject: true });
    for (let row = 0; row < info.height; row++) {
      const target = (y * resolution - edge + row) * raw.width + x * resolution - edge;
      data.copy(pixels, target * 4, row * info.width * 4, (row + 1) * info.width * 4);
    }
  }

  await Promise.all(placed.map(copy));
  return sharp(pixels, { raw });
}
