import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join, relative } from 'node:path';
import type { FontEntry } from '@game/engine/assets/ArtManifest';
import { filesIn, foldersOf, hashOf, PROJECT_ROOT, writeWhole, type Folders } from './files';

const FONTS = {
  'Lilita One': 'lilita-one/files/lilita-one-latin-400-normal.woff2',
  'ZCOOL KuaiLe': 'zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2',
  'Noto Sans SC': 'noto-sans-sc/files/noto-sans-sc-chinese-simplified-500-normal.woff2',
};
type Family = keyof typeof FONTS;

const SOURCE_FOLDERS = ['app', 'assets', 'client', 'common', 'server'];
const SOURCE_FILE = /(?<!\.test)\.(tsx?|json)$/;
const FIRST_SCREEN = /^assets.*(welcome|new_login|loading|agree\w*Tip)|^client.*(welcome|loading)/i;

const range = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => String.fromCharCode(first + index)).join('');

const LATIN = `${range(0x20, 0x7e)}¥·×`;

/** Cuts the fonts down to the characters that the game's own texts use; those of the first screen get small files. */
export async function bakeFonts(folders: Folders): Promise<FontEntry[]> {
  const files = SOURCE_FOLDERS.flatMap(folder => filesIn(join(folders.root, folder), SOURCE_FILE));
  const early = charactersOf(files.filter(file => FIRST_SCREEN.test(relative(folders.root, file))));
  const rest = [...charactersOf(files)].filter(character => !early.includes(character)).join('');
  const cuts: [Family, string, boolean][] = [
    ['Lilita One', LATIN, true],
    ['ZCOOL KuaiLe', early, true],
    ['Noto Sans SC', LATIN + early, true],
    ['ZCOOL KuaiLe', rest, false],
    ['Noto Sans SC', rest, false],
  ];
  const entries: FontEntry[] = [];
  for (const [family, text, isEarly] of cuts) {
    if (text === '') continue;
    const file = `fonts/${hashOf([FONTS[family], text])}.woff2`;
    const target = join(folders.baked, file);
    if (!existsSync(target)) writeWhole(target, await subset(await fullFont(family), text, 'woff2'));
    entries.push({ family, file, early: isEarly });
  }
  return entries;
}

function charactersOf(files: string[]): string {
  const characters = files.flatMap(file => readFileSync(file, 'utf8').match(/[\u00a0-\uffff]/g) ?? []);
  return [...new Set(characters)].sort().join('');
}

/** The whole fonts, unpacked, as the SVG renderer needs them. */
export async function fullFonts(): Promise<string[]> {
  const files: string[] = [];
  for (const family of Object.keys(FONTS) as Family[]) files.push(await fullFont(family));
  return files;
}

async function fullFont(family: Family): Promise<string> {
  const file = join(foldersOf(PROJECT_ROOT).cache, 'fonts', `${hashOf(FONTS[family])}.ttf`);
  if (!existsSync(file)) {
    const packed = createRequire(import.meta.url).resolve(`@fontsource/${FONTS[family]}`);
    writeWhole(file, await subset(packed, range(0x20, 0x9fff) + range(0xff00, 0xffef), 'sfnt'));
  }
  return file;
}

async function subset(file: string, text: string, targetFormat: 'sfnt' | 'woff2'): Promise<Buffer> {
  // Imported late: a bake with nothing to do shouldn't pay for starting it.
  const { default: subsetFont } = await import('subset-font');
  return subsetFont(readFileSync(file), text, { targetFormat });
}
