import { inAppFolder, requireShell } from '@game/client/sdk/NativeShell';
import { parseJson } from '@game/common/parseJson';
import { host } from '@game/engine';
import { PROJECT_MANIFEST } from './manifest';

const SEARCH_PATHS_KEY = 'HotUpdateSearchPaths';

/** Where updated files lie. */
export const storagePath = () => inAppFolder('blackjack-remote-asset');
export const installedManifestIn = (storage: string) => `${storage}/${PROJECT_MANIFEST}`;
/** Where the files of an update wait until all of them are there. */
export const stagingOf = (storage: string) => `${storage}_temp`;

/** Lets these folders' files win over the package's, in this run and the next. */
export function searchFirst(paths: readonly string[]): void {
  const shell = requireShell();
  shell.searchPaths = [...new Set([...paths, ...shell.searchPaths])];
  host.storage.setItem(SEARCH_PATHS_KEY, JSON.stringify(shell.searchPaths));
}

export function restoreSearchPaths(): void {
  const stored = parseJson<unknown>(host.storage.getItem(SEARCH_PATHS_KEY));
  if (Array.isArray(stored)) searchFirst(stored.map(String));
}

export function removeHotUpdates(): void {
  for (const folder of [storagePath(), stagingOf(storagePath())]) requireShell().remove(folder);
}
