import { join, relative } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Art, Insets, Picture } from '@game/assets/art';
import { filesIn, hashOf, messageOf } from './files';

const SHEET_RESOLUTION = 2;
const LARGE_RESOLUTION = 1.5;
const LARGE_AREA = 200_000;
export const MAX_TEXTURE_SIZE = 2048;

/** One declared picture, measured. */
export interface Recipe {
  path: string;
  /** The art file that declares it, from the project's root. */
  source: string;
  /** Pictures of one group are packed together. */
  group: string;
  /** Its group is an `ownSheet`: what needs one picture of it needs all. */
  isInSet: boolean;
  width: number;
  height: number;
  insets?: Insets;
  /** Only what isn't empty goes on the sheet. */
  isTrimmed: boolean;
  svg: string;
  resolution: number;
  /** Too large to share a sheet. */
  alone: boolean;
  /** Changes whenever its pixels would. */
  hash: string;
}

export type Report = (problem: string) => void;

/** Reads every `art.ts` below `assets/`. What is broken is reported and left out. */
export async function readRecipes(root: string, report: Report): Promise<Recipe[]> {
  const recipes = new Map<string, Recipe>();
  const files = filesIn(join(root, 'assets'), /(^|\/)art\.ts$/);
  const sources = files.map(file => relative(root, file).replaceAll('\\', '/'));
  const arts = await Promise.all(files.map((file, index) => readArt(file, sources[index], report)));
  arts.forEach((art, index) => {
    for (const [name, picture] of Object.entries(art)) {
      const path = name.replace(/^\/|\.(png|jpg)$/g, '');
      const earlier = recipes.get(path);
      if (earlier) report(`${sources[index]}: ${path} is already declared in ${earlier.source}`);
      else if (!isDrawable(picture)) report(`${sources[index]}: ${path} is not a picture with a size`);
      else recipes.set(path, measure(path, sources[index], picture));
    }
  });
  return [...recipes.values()];
}

async function readArt(file: string, source: string, report: Report): Promise<Art> {
  try {
    const module: { default?: Art } = await import(pathToFileURL(file).href);
    if (!module.default) throw new Error("it must end in: export default under('/resource/folder/', { … })");
    return module.default;
  } catch (error) {
    report(`${source}: ${messageOf(error)}`);
    return {};
  }
}

const isDrawable = (picture: Picture | undefined) =>
  typeof picture?.svg === 'string' && picture.size.every(length => length > 0 && Number.isFinite(length));

function measure(path: string, source: string, { size, svg, insets, sheet = '', isTrimmed = false }: Picture): Recipe {
  const [width, height] = size.map(length => Math.ceil(length - 1e-6));
  const longest = Math.max(width, height);
  const alone = width * height > LARGE_AREA || longest * SHEET_RESOLUTION > MAX_TEXTURE_SIZE - 64;
  const resolution = alone ? Math.min(LARGE_RESOLUTION, MAX_TEXTURE_SIZE / longest) : SHEET_RESOLUTION;
  return {
    path,
    source,
    group: `${source}#${sheet}`,
    isInSet: sheet !== '',
    width,
    height,
    insets,
    isTrimmed: isTrimmed && !alone,
    svg,
    resolution,
    alone,
    hash: hashOf([svg, width, height, resolution]),
  };
}
