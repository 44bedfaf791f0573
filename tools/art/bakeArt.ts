import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { type ArtManifest, lightSheetOf } from '@game/engine/assets/ArtManifest';
import { writeManifest } from '@game/engine/assets/sheetLists';
import { generateMessages } from '../proto/generate';
import { foldersOf, PROJECT_ROOT, removeAllBut, writeWhole, type Folders } from './files';
import { bakeFonts } from './fonts';
import { withLock } from './lock';
import { readRecipes, type Recipe } from './recipes';
import { renderedFile, renderMissing } from './render';
import { bakeSheets } from './sheets';

/** The pictures that a player meets up to the login view. */
const FIRST_SCREEN = /^(theme|fish\/(new_login|loading|bg))\//;

export interface BakeResult {
  manifest: ArtManifest;
  /** The recipes that became pictures. */
  recipes: Recipe[];
  /** How many had to be drawn anew. */
  drawn: number;
  /** One line for each recipe or art file that was left out. */
  problems: string[];
}

/** Turns the recipes and fonts into what is served from `.baked/`, doing only what changed since the last time. */
export function bakeArt(root = PROJECT_ROOT): Promise<BakeResult> {
  const folders = foldersOf(root);
  return withLock(join(folders.cache, 'lock'), () => bake(folders));
}

async function bake(folders: Folders): Promise<BakeResult> {
  const problems: string[] = [];
  const report = (problem: string) => void problems.push(problem);
  // What a recipe imports may name a message, and a fresh clone has none yet.
  generateMessages();
  const declared = await readRecipes(folders.root, report);
  const drawn = await renderMissing(folders, declared, report);
  const recipes = declared.filter(recipe => existsSync(renderedFile(folders, recipe)));
  const [sheets, fonts] = await Promise.all([bakeSheets(folders, recipes), bakeFonts(folders)]);
  const manifest = { sheets, fonts };
  writeWhole(join(folders.baked, 'art.json'), writeManifest(manifest));
  writeWhole(join(folders.baked, 'entrance.json'), writeManifest(entranceOf(manifest)));

  const served = [...sheets, ...sheets.map(lightSheetOf), ...fonts].map(({ file }) => join(folders.baked, file));
  for (const folder of ['pictures', 'fonts']) removeAllBut(join(folders.baked, folder), served);
  return { manifest, recipes, drawn, problems };
}

const entranceOf = ({ sheets, fonts }: ArtManifest): ArtManifest => ({
  sheets: sheets.filter(({ pictures }) => Object.keys(pictures).some(path => FIRST_SCREEN.test(path))),
  fonts: fonts.filter(({ early }) => early),
});

/** Tells the terminal how a bake went. */
export function printBake({ manifest, recipes, drawn, problems }: BakeResult): void {
  for (const problem of problems) console.error(`Broken recipe: ${problem}`);
  console.log(`Art: ${recipes.length} pictures in ${manifest.sheets.length} sheets, ${drawn} drawn anew`);
}
