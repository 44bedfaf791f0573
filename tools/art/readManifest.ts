import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { ArtManifest } from '@game/engine/assets/ArtManifest';
import { listOf, type SheetList } from '@game/engine/assets/sheetLists';
import { foldersOf, PROJECT_ROOT } from './files';

/** What the last bake left: headless runs take the pictures' sizes from it. */
export function readManifest(): ArtManifest {
  return JSON.parse(readFileSync(join(foldersOf(PROJECT_ROOT).baked, 'art.json'), 'utf8'));
}

export const readSheets = (): SheetList => listOf(readManifest().sheets);
