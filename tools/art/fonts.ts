import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join, relative } from 'node:path';
import type { FontEntry } from '@game/engine/assets/ArtManifest';
import { filesIn, foldersOf, hashOf, PROJECT_ROOT, writeWhole, type Folders } from './files.ts';
import { renameFont } from './fontNames.ts';

/**
 * By names of the game's own, in the files too: a licence can reserve a font's name for unchanged copies, and all of these
 * are cut down.
 */
export const FONTS = {
  GameLatin: 'lilita-one/files/lilita-one-latin-400-normal.woff2',
  GameHanzi: 'zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2',
  GameBody: 'noto-sans-sc/files/noto-sans-sc-chinese-simplified-500-normal.woff2',
};
export type Family = keyof typeof FONTS;

const SOURCE_FOLDERS = ['app', 'assets', 'client', 'common', 'server'];
const SOURCE_FILE = /(?<!\.test)\.(tsx?|json)$/;
const FIRST_SCREEN = /^assets.*(welcome|new_login|loading|agree\w*Tip)|^client.*(welcome|loading)/i;

const range = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => String.fromCharCode(first + index)).join('');

const LATIN = `${range(0x20, 0x7e)}¥·×`;

/** The characters of the font files that players already have. The files keep their names for as long as it stays. */
const FIRST_FILES = 'tools/art/characters.json';

interface Characters {
  /** On the first screen. */
  early: string;
  rest: string;
}

/**
 * Cuts the fonts down to the characters that the game's own texts use; those of the first screen get small files. Later
 * characters come in files of their own, so that a few new words don't make players fetch all others again.
 */
export async function bakeFonts(folders: Folders): Promise<FontEntry[]> {
  const used = findCharacters(folders.root);
  const first = readFirst(folders.root);
  const newEarly = without(used.early, first.early);
  const newRest = without(used.rest, first.early + first.rest);
  const cuts: [Family, string, boolean][] = [
    ['GameLatin', LATIN, true],
    ['GameHanzi', first.early, true],
    ['GameBody', LATIN + first.early, true],
    ...chineseCuts(newEarly, true),
    ...chineseCuts(first.rest, false),
    ...chineseCuts(newRest, false),
  ];
  const entries: FontEntry[] = [];
  for (const [family, text, isEarly] of cuts) {
    if (text === '') continue;
    const file = `fonts/${hashOf([family, FONTS[family], text])}.woff2`;
    const target = join(folders.baked, file);
    if (!existsSync(target)) writeWhole(target, await subset(await fullFont(family), text, 'woff2'));
    entries.push({ family, file, early: isEarly });
  }
  return entries;
}

const chineseCuts = (text: string, isEarly: boolean): [Family, string, boolean][] => [
  ['GameHanzi', text, isEarly],
  ['GameBody', text, isEarly],
];

/** Joins the files of the later characters to the first ones. Every player fetches the fonts anew. */
export function joinFonts(root = PROJECT_ROOT): void {
  writeWhole(join(root, FIRST_FILES), `${JSON.stringify(findCharacters(root), null, 2)}\n`);
}

function readFirst(root: string): Characters {
  const file = join(root, FIRST_FILES);
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : { early: '', rest: '' };
}

function findCharacters(root: string): Characters {
  const files = SOURCE_FOLDERS.flatMap(folder => filesIn(join(root, folder), SOURCE_FILE));
  const early = charactersOf(files.filter(file => FIRST_SCREEN.test(relative(root, file))));
  return { early, rest: without(charactersOf(files), early) };
}

const without = (text: string, known: string) => [...text].filter(character => !known.includes(character)).join('');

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

/**
 * GameHanzi comes without Latin letters and digits: the renderer takes a whole line from one font if that has all of its
 * characters, and those are GameLatin's.
 */
export async function fullFont(family: Family): Promise<string> {
  const text = (family === 'GameHanzi' ? '' : range(0x20, 0x9f)) + range(0xa0, 0x9fff) + range(0xff00, 0xffef);
  const file = join(foldersOf(PROJECT_ROOT).cache, 'fonts', `${hashOf([family, FONTS[family], text])}.ttf`);
  if (!existsSync(file)) {
    const packed = createRequire(import.meta.url).resolve(`@fontsource/${FONTS[family]}`);
    const font = await subset(packed, text, 'sfnt');
    renameFont(font, family);
    writeWhole(file, font);
  }
  return file;
}

async function subset(file: string, text: string, targetFormat: 'sfnt' | 'woff2'): Promise<Buffer> {
  // Imported late: a bake with nothing to do shouldn't pay for starting it.
  const { default: subsetFont } = await import('subset-font');
  return subsetFont(readFileSync(file), text, { targetFormat });
}
