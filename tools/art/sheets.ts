import { existsSync } from 'node:fs';
import { join } from 'node:path';
import sharp, { type Sharp } from 'sharp';
import type { PictureEntry, SheetEntry } from '@game/engine/assets/ArtManifest';
import { hashOf, writeWhole, type Folders } from './files';
import { showProgress } from './progress';
import { MAX_TEXTURE_SIZE, type Recipe } from './recipes';
import { renderedFile } from './render';

/** Each picture's edge is repeated this far, so that stretching and shrinking never pick up a neighbour. */
const BLEED = 2;

interface Placed {
  recipe: Recipe;
  x: number;
  y: number;
}

interface Layout {
  width: number;
  height: number;
  placed: Placed[];
}

/** Packs the pictures of each art file into sheets of their own, so that a feature loads only its own. */
export function bakeSheets(folders: Folders, recipes: Recipe[]): Promise<SheetEntry[]> {
  const small = recipes.filter(recipe => !recipe.alone);
  const groups = [...new Set(small.map(recipe => recipe.group))];
  const layouts = [
    ...groups.flatMap(group => pack(small.filter(recipe => recipe.group === group))),
    ...recipes.filter(recipe => recipe.alone).map(recipe => ({ ...recipe, placed: [{ recipe, x: 0, y: 0 }] })),
  ];
  const advance = showProgress('Packing sheets', layouts.length);
  return Promise.all(layouts.map(layout => bakeSheet(folders, layout).finally(advance)));
}

/** Fills shelves, tallest pictures first. Pictures that look alike share one place. */
function pack(recipes: Recipe[]): Layout[] {
  const side = MAX_TEXTURE_SIZE / recipes[0].resolution;
  const layouts: Layout[] = [];
  let layout: Layout = { width: 0, height: 0, placed: [] };
  let [x, y] = [0, 0];
  for (const recipe of recipes.toSorted((a, b) => b.height - a.height)) {
    const twin = layout.placed.find(other => other.recipe.hash === recipe.hash);
    if (twin) {
      layout.placed.push({ ...twin, recipe });
      continue;
    }
    const [width, height] = [recipe.width + 2 * BLEED, recipe.height + 2 * BLEED];
    if (x + width > side) [x, y] = [0, layout.height];
    if (y + height > side) {
      layouts.push(layout);
      [layout, x, y] = [{ width: 0, height: 0, placed: [] }, 0, 0];
    }
    layout.placed.push({ recipe, x: x + BLEED, y: y + BLEED });
    x += width;
    layout.width = Math.max(layout.width, x);
    layout.height = Math.max(layout.height, y + height);
  }
  return [...layouts, layout];
}

async function bakeSheet(folders: Folders, layout: Layout): Promise<SheetEntry> {
  const [{ recipe: first }] = layout.placed;
  const file = `pictures/${hashOf(layout.placed.map(({ recipe, x, y }) => [recipe.hash, x, y]))}.webp`;
  if (!existsSync(join(folders.baked, file))) {
    const image = first.alone ? sharp(renderedFile(folders, first)) : await compose(folders, layout);
    const encoded = await image.webp({ quality: 90, alphaQuality: 100, smartSubsample: true, effort: 2 }).toBuffer();
    writeWhole(join(folders.baked, file), encoded);
  }
  const pictures = Object.fromEntries(layout.placed.map(placed => [placed.recipe.path, toEntry(placed)]));
  return { file, resolution: first.resolution, pictures };
}

function toEntry({ recipe: { width, height, insets }, x, y }: Placed): PictureEntry {
  return insets ? [x, y, width, height, ...insets] : [x, y, width, height];
}

async function compose(folders: Folders, { width, height, placed }: Layout): Promise<Sharp> {
  const { resolution } = placed[0].recipe;
  const raw = { width: width * resolution, height: height * resolution, channels: 4 } as const;
  const pixels = Buffer.alloc(raw.width * raw.height * 4);
  const edge = BLEED * resolution;

  async function copy({ recipe, x, y }: Placed): Promise<void> {
    const { data, info } = await sharp(renderedFile(folders, recipe))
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
