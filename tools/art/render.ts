import { existsSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { messageOf, type Folders } from './files';
import { fullFonts } from './fonts';
import { fillGlyphs } from './iconSets';
import { showProgress } from './progress';
import type { Recipe, Report } from './recipes';
import { Renderer } from './Renderer';

const PICTURES_PER_RENDERER = 3;

export const renderedFile = ({ drawn }: Folders, { hash }: Recipe): string => join(drawn, `${hash}.png`);

/** Draws the recipes that the cache lacks, and answers how many those were. */
export async function renderMissing(folders: Folders, recipes: Recipe[], report: Report): Promise<number> {
  const queue = recipes.filter(recipe => !existsSync(renderedFile(folders, recipe)));
  const count = queue.length;
  if (count === 0) return 0;
  // Taken from the end, so that the slow, large ones don't come last.
  queue.sort((a, b) => a.width * a.height - b.width * b.height);
  const fontFiles = await fullFonts();
  const advance = showProgress('Drawing pictures', count);

  async function work(): Promise<void> {
    const renderer = new Renderer();
    for (let recipe = queue.pop(); recipe; recipe = queue.pop()) {
      try {
        await renderer.render({ svg: toDocument(recipe), fontFiles, file: renderedFile(folders, recipe) });
      } catch (error) {
        report(`${recipe.source}: ${recipe.path}: ${messageOf(error)}`);
      }
      advance();
    }
    renderer.close();
  }

  const renderers = Math.min(availableParallelism(), Math.ceil(count / PICTURES_PER_RENDERER));
  await Promise.all(Array.from({ length: renderers }, work));
  return count;
}

function toDocument({ width, height, resolution, svg }: Recipe): string {
  const pixels = `width="${Math.round(width * resolution)}" height="${Math.round(height * resolution)}"`;
  const view = `viewBox="${-width / 2} ${-height / 2} ${width} ${height}" preserveAspectRatio="none"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" ${pixels} ${view}>${fillGlyphs(svg)}</svg>`;
}
