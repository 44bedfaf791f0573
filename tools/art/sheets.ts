/*
 * Gathers rendered pictures into shared sheets and answers the entries that tell where each
 * picture lies. Recipes become pieces, trimmed to their visible content where asked; these are
 * divided by group, packed on shelves and named by a hash of their places. Sheets absent from the
 * baked folder are copied there from the packed one, after encoding those that it lacks too. The
 * pictures must have been rendered before, since trimming reads their files.
 */
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { type Kept, lightSheetOf, type PictureEntry, type SheetEntry } from '@game/engine/assets/ArtManifest';
import { shareOut } from './crew';
import { BLEED, FINE, type Layout, LIGHT, type Piece, type Placed, type SheetOrder } from './encodeSheet';
import { hashOf, writeWhole, type Folders } from './files';
import { showProgress } from './progress';
import { MAX_TEXTURE_SIZE, type Recipe } from './recipes';
import { renderedFile } from './render';

/** In square units. A page needs the whole sheet of a picture, so sheets are small and large pictures lie alone. */
const SHEET_AREA = 350 ** 2;
const LARGEST_SHARED_AREA = 180 ** 2;

/** Packs the pictures of each art file into sheets of their own, so that a feature loads only its own. */
export async function bakeSheets(folders: Folders, recipes: Recipe[]): Promise<SheetEntry[]> {
  const pieces = await Promise.all(recipes.map(recipe => pieceOf(folders, recipe)));
  const small = pieces.filter(({ recipe }) => !recipe.alone);
  const groups = [...new Set(small.map(({ recipe }) => recipe.group))];
  const layouts = [
    ...groups.flatMap(group => divide(small.filter(({ recipe }) => recipe.group === group))).flatMap(pack),
    ...pieces.filter(({ recipe }) => recipe.alone).map(piece => ({ ...piece, placed: [{ ...piece, x: 0, y: 0 }] })),
  ];
  // The file name follows from the layout, so an unchanged layout leads to the same name and is
  // found again in the folders.
  const orders = layouts.map((layout): SheetOrder => ({ folders, layout, fine: entryOf(layout) }));
  // The light sheet vouches for the pair. In the baked folder this holds because the loop below
  // copies the fine one first, so a run cut short between the two is repeated.
  const isIn = (folder: string, { fine }: SheetOrder) => existsSync(join(folder, lightSheetOf(fine).file));
  const missing = orders.filter(order => !isIn(folders.baked, order));
  await encodeAll(missing.filter(order => !isIn(folders.packed, order)));
  for (const { fine } of missing)
    for (const { file } of [fine, lightSheetOf(fine)])
      writeWhole(join(folders.baked, file), readFileSync(join(folders.packed, file)));
  return orders.map(({ fine }) => fine);
}

async function encodeAll(orders: SheetOrder[]): Promise<void> {
  const areaOf = ({ layout: { width, height } }: SheetOrder) => width * height;
  const advance = showProgress('Packing sheets', orders.length);
  const problems: string[] = [];
  // Ascending, since the crew takes orders from the end: the largest sheets start first and don't
  // hold up the finish.
  const largestLast = orders.toSorted((a, b) => areaOf(a) - areaOf(b));
  await shareOut(
    'sheetWorker',
    largestLast,
    order => order,
    ({ fine }, problem) => {
      if (problem) problems.push(`${Object.keys(fine.pictures)[0]}: ${problem}`);
      advance();
    },
  );
  // Thrown only after all orders are through, so that one run names every sheet that failed, and
  // before bakeSheets would read files that were never packed.
  if (problems.length > 0) throw new Error(`Sheets that can't be packed:\n${problems.join('\n')}`);
}

async function pieceOf(folders: Folders, recipe: Recipe): Promise<Piece> {
  const { width, height } = recipe;
  if (!recipe.isTrimmed) return { recipe, width, height };
  const kept = await findContent(renderedFile(folders, recipe), recipe);
  return { recipe, width: kept[2], height: kept[3], kept };
}

/** In whole units. An empty picture keeps its first one. */
async function findContent(file: string, { width, height, resolution }: Recipe): Promise<Kept> {
  // One channel means one byte per pixel, so an index into the data is also the number of the
  // pixel.
  const { data, info } = await sharp(file).extractChannel('alpha').raw().toBuffer({ resolveWithObject: true });
  // Starts with the edges crossed, so that the first visible pixel moves them.
  let [left, top, right, bottom] = [width, height, 1, 1];
  // A plain loop: there are more than a hundred million pixels.
  for (let index = 0; index < data.length; index++) {
    if (data[index] === 0) continue;
    // In a picture 200 pixels wide at resolution 2, index 405 is column 5 of row 2, which is unit
    // 2, 1.
    const x = Math.floor((index % info.width) / resolution);
    const y = Math.floor(index / info.width / resolution);
    if (x < left) left = x;
    if (y < top) top = y;
    if (x >= right) right = x + 1;
    if (y >= bottom) bottom = y + 1;
  }
  // With nothing visible, left is still the full width and right is 1; this turns them into 0 and
  // 1 and keeps the size from going negative.
  [left, top] = [Math.min(left, right - 1), Math.min(top, bottom - 1)];
  return [left, top, right - left, bottom - top];
}

const areaOf = (pieces: Piece[]) =>
  pieces.reduce((sum, { width, height }) => sum + (width + 2 * BLEED) * (height + 2 * BLEED), 0);

/** Pictures that are declared side by side are mostly shown together, so they stay together. */
function divide(group: Piece[]): Piece[][] {
  // Asks the first piece alone, so isInSet has to be the same throughout a group.
  if (group[0].recipe.isInSet) return [group];
  const isLarge = (piece: Piece) => areaOf([piece]) > LARGEST_SHARED_AREA;
  const runs: Piece[][] = [];
  for (const piece of group.filter(each => !isLarge(each))) {
    const run = runs.at(-1);
    // Compares with the last run only, which keeps the declared order: a small piece never slips
    // back into an earlier run that has room.
    if (run && areaOf([...run, piece]) <= SHEET_AREA) run.push(piece);
    else runs.push([piece]);
  }
  return [...runs, ...group.filter(isLarge).map(piece => [piece])];
}

/** The tightest of several widths. */
function pack(pieces: Piece[]): Layout[] {
  // The texture limit in units. It comes from the first piece, as does the resolution in entryOf,
  // so pieces packed together must share one resolution.
  const side = MAX_TEXTURE_SIZE / pieces[0].recipe.resolution;
  const widest = Math.max(...pieces.map(({ width }) => width + 2 * BLEED));
  // The share of 0 tries the narrowest sheet that still holds the widest piece.
  const widths = [1, 0.7, 0.5, 0.4, 0.3, 0.2, 0].map(share => Math.max(widest, side * share));
  // Each sheet costs an extra 122,500 square units, so two sheets win over one only when they save
  // more area than that.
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
    // The hash alone isn't enough, as a trimmed piece and a whole one of the same picture take up
    // different room. Only the current layout is searched, since a place can't be shared between
    // sheets.
    const twin = layout.placed.find(other => other.recipe.hash === piece.recipe.hash && !other.kept === !piece.kept);
    if (twin) {
      layout.placed.push({ ...piece, x: twin.x, y: twin.y });
      continue;
    }
    const [width, height] = [piece.width + 2 * BLEED, piece.height + 2 * BLEED];
    // The layout's height is the foot of the current shelf, so a new shelf begins there. The first
    // piece on a shelf is its tallest, thanks to the sorting.
    if (x + width > mostWidth) [x, y] = [0, layout.height];
    if (y + height > mostHeight) {
      layouts.push(layout);
      [layout, x, y] = [{ width: 0, height: 0, placed: [] }, 0, 0];
    }
    // Places point at the picture itself, inside its margin.
    layout.placed.push({ ...piece, x: x + BLEED, y: y + BLEED });
    x += width;
    layout.width = Math.max(layout.width, x);
    layout.height = Math.max(layout.height, y + height);
  }
  return [...layouts, layout];
}

function entryOf({ placed }: Layout): SheetEntry {
  const [{ recipe: first }] = placed;
  // Paths stay out of the hash, while a change of FINE or LIGHT gives every sheet a new name.
  const places = placed.map(({ recipe, x, y, kept = [] }) => [recipe.hash, x, y, ...kept]);
  const pictures = Object.fromEntries(placed.map(each => [each.recipe.path, toEntry(each)]));
  return { file: `pictures/${hashOf([places, FINE, LIGHT])}.webp`, resolution: first.resolution, pictures };
}

function toEntry({ recipe: { width, height, insets }, x, y, kept }: Placed): PictureEntry {
  // The kept rectangle goes in as one nested fifth element, whereas insets are spread into four
  // numbers; that tells the two forms apart.
  if (kept) return [x, y, width, height, kept];
  return insets ? [x, y, width, height, ...insets] : [x, y, width, height];
}
