import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp, { type Sharp, type WebpOptions } from 'sharp';
import { type Kept, lightSheetOf, type PictureEntry, type SheetEntry } from '@game/engine/assets/ArtManifest';
import { hashOf, writeWhole, type Folders } from './files';
import { showProgress } from './progress';
import { MAX_TEXTURE_SIZE, type Recipe } from './recipes';
import { renderedFile } from './render';

/** Each picture's edge is repeated this far, so that stretching and shrinking never pick up a neighbour. */
const BLEED = 2;
/** In square units. Who needs one picture gets its whole sheet, so sheets are small and large pictures lie alone. */
const SHEET_AREA = 350 ** 2;
const LARGEST_SHARED_AREA = 180 ** 2;
/** A sheet's sides are multiples of this, and so whole pixels at either resolution. */
const GRID = 4;
/** A sheet lies in memory as raw pixels until it is encoded. */
const SHEETS_AT_ONCE = 8;

const FINE: WebpOptions = { quality: 90, alphaQuality: 100, smartSubsample: true, effort: 2 };
/** On a phone a pixel is too small for the difference to show. */
const LIGHT: WebpOptions = { quality: 80, alphaQuality: 80, smartSubsample: true, effort: 3 };

/** What of a picture goes on a sheet: all of it, unless it is trimmed. */
interface Piece {
  recipe: Recipe;
  width: number;
  height: number;
  kept?: Kept;
}

interface Placed extends Piece {
  x: number;
  y: number;
}

interface Layout {
  width: number;
  height: number;
  placed: Placed[];
}

/** Packs the pictures of each art file into sheets of their own, so that a feature loads only its own. */
export async function bakeSheets(folders: Folders, recipes: Recipe[]): Promise<SheetEntry[]> {
  const pieces = await Promise.all(recipes.map(recipe => pieceOf(folders, recipe)));
  const small = pieces.filter(({ recipe }) => !recipe.alone);
  const groups = [...new Set(small.map(({ recipe }) => recipe.group))];
  const layouts = [
    ...groups.flatMap(group => divide(small.filter(({ recipe }) => recipe.group === group))).flatMap(pack),
    ...pieces.filter(({ recipe }) => recipe.alone).map(piece => ({ ...piece, placed: [{ ...piece, x: 0, y: 0 }] })),
  ];
  const advance = showProgress('Packing sheets', layouts.length);
  const sheets: SheetEntry[] = [];
  const waiting = layouts.entries();
  async function work(): Promise<void> {
    for (const [index, layout] of waiting) sheets[index] = await bakeSheet(folders, layout).finally(advance);
  }
  await Promise.all(Array.from({ length: SHEETS_AT_ONCE }, work));
  return sheets;
}

async function pieceOf(folders: Folders, recipe: Recipe): Promise<Piece> {
  const { width, height } = recipe;
  if (!recipe.isTrimmed) return { recipe, width, height };
  const kept = await findContent(renderedFile(folders, recipe), recipe);
  return { recipe, width: kept[2], height: kept[3], kept };
}

/** In whole units. An empty picture keeps its first one. */
async function findContent(file: string, { width, height, resolution }: Recipe): Promise<Kept> {
  const { data, info } = await sharp(file).extractChannel('alpha').raw().toBuffer({ resolveWithObject: true });
  let [left, top, right, bottom] = [width, height, 1, 1];
  // A plain loop: there are more than a hundred million pixels.
  for (let index = 0; index < data.length; index++) {
    if (data[index] === 0) continue;
    const x = Math.floor((index % info.width) / resolution);
    const y = Math.floor(index / info.width / resolution);
    if (x < left) left = x;
    if (y < top) top = y;
    if (x >= right) right = x + 1;
    if (y >= bottom) bottom = y + 1;
  }
  [left, top] = [Math.min(left, right - 1), Math.min(top, bottom - 1)];
  return [left, top, right - left, bottom - top];
}

const areaOf = (pieces: Piece[]) =>
  pieces.reduce((sum, { width, height }) => sum + (width + 2 * BLEED) * (height + 2 * BLEED), 0);

/** Pictures that are declared side by side are mostly shown together, so they stay together. */
function divide(group: Piece[]): Piece[][] {
  if (group[0].recipe.isInSet) return [group];
  const isLarge = (piece: Piece) => areaOf([piece]) > LARGEST_SHARED_AREA;
  const runs: Piece[][] = [];
  for (const piece of group.filter(each => !isLarge(each))) {
    const run = runs.at(-1);
    if (run && areaOf([...run, piece]) <= SHEET_AREA) run.push(piece);
    else runs.push([piece]);
  }
  return [...runs, ...group.filter(isLarge).map(piece => [piece])];
}

/** The tightest of several widths. */
function pack(pieces: Piece[]): Layout[] {
  const side = MAX_TEXTURE_SIZE / pieces[0].recipe.resolution;
  const widest = Math.max(...pieces.map(({ width }) => width + 2 * BLEED));
  const widths = [1, 0.7, 0.5, 0.4, 0.3, 0.2, 0].map(share => Math.max(widest, side * share));
  const costOf = (layouts: Layout[]) =>
    layouts.reduce((sum, { width, height }) => sum + width * height + SHEET_AREA, 0);
  return widths.map(width => fillShelves(pieces, width, side)).sort((a, b) => costOf(a) - costOf(b))[0];
}

/** Tallest pictures first. Pictures that look alike share one place. */
function fillShelves(pieces: Piece[], mostWidth: number, mostHeight: number): Layout[] {
  const layouts: Layout[] = [];
  let layout: Layout = { width: 0, height: 0, placed: [] };
  let [x, y] = [0, 0];
  for (const piece of pieces.toSorted((a, b) => b.height - a.height)) {
    const twin = layout.placed.find(other => other.recipe.hash === piece.recipe.hash && !other.kept === !piece.kept);
    if (twin) {
      layout.placed.push({ ...piece, x: twin.x, y: twin.y });
      continue;
    }
    const [width, height] = [piece.width + 2 * BLEED, piece.height + 2 * BLEED];
    if (x + width > mostWidth) [x, y] = [0, layout.height];
    if (y + height > mostHeight) {
      layouts.push(layout);
      [layout, x, y] = [{ width: 0, height: 0, placed: [] }, 0, 0];
    }
    layout.placed.push({ ...piece, x: x + BLEED, y: y + BLEED });
    x += width;
    layout.width = Math.max(layout.width, x);
    layout.height = Math.max(layout.height, y + height);
  }
  return [...layouts, layout];
}

async function bakeSheet(folders: Folders, layout: Layout): Promise<SheetEntry> {
  const [{ recipe: first }] = layout.placed;
  const places = layout.placed.map(({ recipe, x, y, kept = [] }) => [recipe.hash, x, y, ...kept]);
  const pictures = Object.fromEntries(layout.placed.map(placed => [placed.recipe.path, toEntry(placed)]));
  const fine = { file: `pictures/${hashOf([places, FINE, LIGHT])}.webp`, resolution: first.resolution, pictures };
  const light = lightSheetOf(fine);
  if (existsSync(join(folders.baked, light.file))) return fine;

  if (!existsSync(join(folders.packed, light.file))) await encode(folders, layout, fine);
  for (const { file } of [fine, light]) writeWhole(join(folders.baked, file), readFileSync(join(folders.packed, file)));
  return fine;
}

async function encode(folders: Folders, layout: Layout, fine: SheetEntry): Promise<void> {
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

function toEntry({ recipe: { width, height, insets }, x, y, kept }: Placed): PictureEntry {
  if (kept) return [x, y, width, height, kept];
  return insets ? [x, y, width, height, ...insets] : [x, y, width, height];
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
