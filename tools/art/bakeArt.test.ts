/*
 * Bakes small sets of art in a temporary project and compares the manifest with the files that
 * were written. declare puts an art.ts into a feature's folder, bakeArt reads these below the
 * given root, and colourAt finds a picture through the manifest and samples its sheet. Since every
 * test has a root of its own, nothing carries over from one bake to another test.
 */
import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import subsetFont from 'subset-font';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { canvas, emblem, lettering, ownSheet, rect, sliced, svg, trimmed, type Art } from '@game/assets/art';
import { lightSheetOf } from '@game/engine/assets/ArtManifest';
import { bakeArt, type BakeResult } from './bakeArt';
import { copyrightOf } from './fontNames';

let root: string;

beforeEach(() => void (root = mkdtempSync(join(tmpdir(), 'art-'))));
afterEach(() => rmSync(root, { recursive: true }));

function declare(feature: string, art: Art | string): void {
  mkdirSync(join(root, 'assets', feature), { recursive: true });
  // A string is taken as the module's code, which lets a test write a module that throws; a recipe
  // is exported as JSON.
  const code = typeof art === 'string' ? art : `export default ${JSON.stringify(art)};`;
  writeFileSync(join(root, 'assets', feature, 'art.ts'), code);
}

/** The colour at a point of a baked picture, counted from its top left, rounded to off and on. */
async function colourAt({ manifest }: BakeResult, path: string, x: number, y: number): Promise<number[]> {
  const { file, resolution, pictures } = manifest.sheets.find(sheet => path in sheet.pictures)!;
  // Manifest positions are in units, the file is in pixels, so the sum is scaled by the sheet's
  // resolution before the pixel is taken.
  const [left, top] = [pictures[path][0] + x, pictures[path][1] + y].map(units => Math.floor(units * resolution));
  const pixel = sharp(join(root, '.baked', file)).extract({ left, top, width: 1, height: 1 });
  // ensureAlpha makes sure of a fourth channel, so a picture without transparency also gives four
  // numbers.
  return [...(await pixel.ensureAlpha().raw().toBuffer())].map(channel => Math.round(channel / 255));
}

test('every picture lies where the manifest says, also when one sheet is not enough', async () => {
  declare('a', {
    '/a/up.png': canvas(40, rect(20, '#f00', { at: [10, 10] })),
    'a/frame': sliced(rect([60, 30], '#00f'), [1, 2, 3, 4]),
    'a/wide': rect([1386, 640], '#0f0'),
    'a/hero': rect(200, '#f0f'),
    ...ownSheet('set', Object.fromEntries([0, 1, 2, 3, 4].map(index => [`a/big${index}`, rect(400 + index, '#ff0')]))),
  });
  const result = await bakeArt(root);

  const { sheets } = result.manifest;
  expect(sheets.map(({ pictures }) => Object.keys(pictures).length)).toEqual([2, 1, 4, 1, 1]);
  // The light sheets are sampled at the same points, which works because each brings its own file
  // and resolution.
  const light = { ...result, manifest: { ...result.manifest, sheets: sheets.map(lightSheetOf) } };
  expect(await colourAt(light, 'a/frame', 59, 29)).toEqual([0, 0, 1, 1]);
  expect(await colourAt(light, 'a/wide', 1385, 639)).toEqual([0, 1, 0, 1]);
  // The leading slash and the extension are gone from the key. An offset counts from the centre
  // with y upwards: [10, 10] on a canvas of 40 puts the middle of the square at 30, 10 from the
  // top left, and leaves 30, 30 empty.
  expect(await colourAt(result, 'a/up', 30, 10)).toEqual([1, 0, 0, 1]);
  expect((await colourAt(result, 'a/up', 30, 30))[3]).toBe(0);
  expect(await colourAt(result, 'a/frame', 59, 29)).toEqual([0, 0, 1, 1]);
  expect(await colourAt(result, 'a/wide', 1385, 639)).toEqual([0, 1, 0, 1]);
  expect(await colourAt(result, 'a/big0', 399, 399)).toEqual([1, 1, 0, 1]);
  // After its position an entry holds width and height, then the four borders of a sliced picture.
  expect(result.manifest.sheets.flatMap(sheet => sheet.pictures['a/frame']?.slice(2) ?? [])).toEqual([
    60, 30, 1, 2, 3, 4,
  ]);
});

test('of a trimmed picture only the part that shows lies on the sheet', async () => {
  const layer = canvas(100, rect([20, 10], '#f00', { at: [30, 20] }));
  declare('a', { whole: layer, trimmed: trimmed(layer), empty: trimmed(canvas(50)) });
  const result = await bakeArt(root);

  const { trimmed: entry, whole, empty } = result.manifest.sheets[0].pictures;
  // The full size of 100 is kept beside the visible part. The rectangle's centre lies at 80, 30
  // from the top left, so its corner is at 80 - 10 = 70 and 30 - 5 = 25.
  expect([entry.slice(2), whole.slice(2)]).toEqual([
    [100, 100, [70, 25, 20, 10]],
    [100, 100],
  ]);
  // A picture with nothing to show still keeps one pixel, so that its part on the sheet is never
  // of size zero.
  expect(empty.slice(2)).toEqual([50, 50, [0, 0, 1, 1]]);
  expect(await colourAt(result, 'trimmed', 0, 0)).toEqual([1, 0, 0, 1]);
  expect(await colourAt(result, 'trimmed', 19, 9)).toEqual([1, 0, 0, 1]);
});

test('broken recipes are named and the others are baked', async () => {
  declare('a', {
    good: lettering('领取 <1>'),
    glyph: emblem('kiite'),
    markup: svg(10, '<g>'),
    flat: rect(0, '#fff'),
  });
  // The leading slash does not count, so this is the same path as good in the other feature; the
  // first declaration stays.
  declare('b', { '/good': rect(10, '#fff') });
  declare('c', 'throw new Error("oops");');
  const { recipes, problems } = await bakeArt(root);

  expect(recipes.map(recipe => recipe.path)).toEqual(['good']);
  // The problems are sorted because their order is not part of what is promised here.
  expect(problems.toSorted()).toEqual([
    'assets/a/art.ts: flat is not a picture with a size',
    expect.stringMatching(/^assets\/a\/art.ts: glyph: .*similar: kite,/),
    expect.stringMatching(/^assets\/a\/art.ts: markup: /),
    'assets/b/art.ts: good is already declared in assets/a/art.ts',
    'assets/c/art.ts: oops',
  ]);
});

test('bakes that run at once draw each picture once, and what is no longer declared goes', async () => {
  declare('a', { one: rect(10, '#f00') });
  declare('b', { two: rect(10, '#0f0') });
  const [first, second] = await Promise.all([bakeArt(root), bakeArt(root)]);
  // Both pictures are drawn by the first bake, and the second finds them done, so the work adds up
  // to 2 and not 4.
  expect([first.drawn, second.drawn]).toEqual([2, 0]);

  rmSync(join(root, 'assets/b'), { recursive: true });
  await bakeArt(root);
  expect(first.manifest.sheets.map(({ file }) => existsSync(join(root, '.baked', file)))).toEqual([true, false]);
});

test('a font that was cut down bears its old name only where it names its makers', async () => {
  const { manifest } = await bakeArt(root);
  expect(manifest.fonts.map(({ family }) => family)).toEqual(['GameLatin', 'GameBody']);
  for (const { family, file } of manifest.fonts) {
    // Converting to sfnt undoes any compression, so that the names can be searched for as plain
    // bytes.
    const font = await subsetFont(readFileSync(join(root, '.baked', file)), 'A', { targetFormat: 'sfnt' });
    // Names may be stored with two bytes for each character; without the zero bytes, Latin letters
    // stand next to each other again.
    const texts = font.toString('latin1').replaceAll('\0', '');
    expect(texts).toContain(family);
    expect(texts.replace(copyrightOf(font), '')).not.toMatch(/Lilita|Noto/);
  }
});
