/*
 * Turns recipes into PNG files named after each recipe's hash, so a picture whose file exists
 * already counts as done. What is absent is wrapped into complete SVG documents and shared out to
 * the workers, which write the files. Later steps find them again through renderedFile.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { shareOut } from './crew';
import type { Folders } from './files';
import { fullFonts } from './fonts';
import { fillGlyphs } from './iconSets';
import { showProgress } from './progress';
import type { Recipe, Report } from './recipes';
import type { RenderOrder } from './renderWorker';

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
  const order = (recipe: Recipe): RenderOrder => ({
    svg: toDocument(recipe),
    fontFiles,
    file: renderedFile(folders, recipe),
  });
  await shareOut('renderWorker', queue, order, ({ source, path }, problem) => {
    if (problem) report(`${source}: ${path}: ${problem}`);
    advance();
  });
  return count;
}

function toDocument({ width, height, resolution, svg }: Recipe): string {
  // Rounded to whole pixels: 10.3 units at resolution 2 give 21, not 20.6. With no aspect ratio to
  // preserve, the drawing stretches by that fraction instead of leaving a margin.
  const pixels = `width="${Math.round(width * resolution)}" height="${Math.round(height * resolution)}"`;
  // The origin lies in the middle of the picture: one of 100 by 60 units is seen from -50, -30.
  const view = `viewBox="${-width / 2} ${-height / 2} ${width} ${height}" preserveAspectRatio="none"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" ${pixels} ${view}>${fillGlyphs(svg)}</svg>`;
}
