/** `npm run art -- <beginning of a resource path or of an art file's path> …`: bakes, and shows those pictures side by side. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { bakeArt, printBake } from './bakeArt';
import { foldersOf, PROJECT_ROOT, writeWhole } from './files';
import { fullFonts } from './fonts';
import type { Recipe } from './recipes';
import { renderedFile } from './render';

const PAGE_WIDTH = 1500;
/** A page ends with the row that reaches beyond this. */
const PAGE_HEIGHT = 3000;
const LARGEST_WIDTH = 480;
/**
 * Narrower pictures still take this much of the row, which leaves their captions some room.
 */
const SMALLEST_CELL = 96;
const GAP = 14;
const CAPTION_HEIGHT = 18;

/**
 * The picture is embedded as base64, so the page's SVG refers to no outside file. `bakeArt`
 * returns only recipes whose rendered file exists, so the read finds one.
 */
function cell(recipe: Recipe, x: number, y: number, width: number, height: number): string {
  const data = readFileSync(renderedFile(foldersOf(PROJECT_ROOT), recipe), 'base64');
  // Without `<` and `&`, a name can't break the markup around it.
  const caption = recipe.path.split('/').at(-1)?.replace(/[<&]/g, '');
  return (
    `<image x="${x}" y="${y}" width="${width}" height="${height}" href="data:image/png;base64,${data}"/>` +
    `<text x="${x}" y="${y + height + 14}" font-size="12" fill="#fff">${caption}</text>`
  );
}

/** In rows, as many to a page as one can still look at. */
function pagesOf(recipes: Recipe[]): string[] {
  const pages: string[] = [];
  let cells: string[] = [];
  // `bottom` is the lowest edge so far, captions included: the next row starts there, and it
  // becomes the page's height.
  let [x, y, bottom] = [GAP, GAP, GAP];
  function endPage(): void {
    const size = `width="${PAGE_WIDTH}" height="${bottom}"`;
    pages.push(`<svg xmlns="http://www.w3.org/2000/svg" ${size}>${cells.join('')}</svg>`);
    [cells, x, y, bottom] = [[], GAP, GAP, GAP];
  }
  for (const recipe of recipes) {
    // Shrinks but never enlarges: 960 by 400 becomes 480 by 200.
    const scale = Math.min(1, LARGEST_WIDTH / recipe.width);
    const [width, height] = [recipe.width * scale, recipe.height * scale];
    // `y` grows only here, so the check below ends a page between rows, never within one.
    if (x + width > PAGE_WIDTH) [x, y] = [GAP, bottom];
    if (y > PAGE_HEIGHT) endPage();
    cells.push(cell(recipe, x, y, width, height));
    x += Math.max(width, SMALLEST_CELL) + GAP;
    bottom = Math.max(bottom, y + height + CAPTION_HEIGHT + GAP);
  }
  endPage();
  return pages;
}

/**
 * Recipe paths have no leading slash.
 */
const prefixes = process.argv.slice(2).map(prefix => prefix.replace(/^\//, ''));
const result = await bakeArt();
printBake(result);
const chosen = result.recipes.filter(({ path, source }) =>
  prefixes.some(prefix => path.startsWith(prefix) || source.startsWith(prefix)),
);
if (chosen.length === 0) {
  console.error('No picture matches. Give the beginning of a path: npm run art -- fish/bag/icon');
  process.exit(1);
}
/**
 * Relies on the order of `FONTS`: the last, GameBody, keeps Latin letters as well as Chinese
 * characters.
 */
const font = { loadSystemFonts: false, fontFiles: (await fullFonts()).slice(-1) };
for (const [index, page] of pagesOf(chosen).entries()) {
  const number = index === 0 ? '' : `-${index + 1}`;
  // Only the first prefix names the files: `fish/bag/icon` gives `art-fish-bag-icon.png`, then
  // `art-fish-bag-icon-2.png`.
  const file = join(PROJECT_ROOT, 'shots', `art-${prefixes[0].replace(/\W+/g, '-')}${number}.png`);
  writeWhole(file, new Resvg(page, { font, background: '#17578f' }).render().asPng());
  console.log(file);
}
