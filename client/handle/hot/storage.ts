import { inAppFolder, requireShell } from '@game/client/sdk/NativeShell';
import { parseJson } from '@game/common/parseJson';
import { host } from '@game/engine';
import { type Manifest, parseManifest, PROJECT_MANIFEST, readManifest } from './manifest';

// `index.html` knows this name and the storage's, to start without updates whose scripts are lost.
const SEARCH_PATHS_KEY = 'HotUpdateSearchPaths';

/** The version of the last installed release, once for each time that it was installed. */
const INSTALLATIONS_KEY = 'HotUpdateInstallations';

/** The version of the last broken release that the player has been told of. */
const TOLD_KEY = 'HotUpdateBrokenRelease';

/** Where updated files lie. */
export const storagePath = () => inAppFolder('blackjack-remote-asset');
export const installedManifestIn = (storage: string) => `${storage}/${PROJECT_MANIFEST}`;
/** Where the files of an update wait until all of them are there. */
export const stagingOf = (storage: string) => `${storage}_temp`;

const setAsideIn = (storage: string) => `${installedManifestIn(storage)}.before`;

/** Makes way for the manifest with which an update starts. */
export function setInstalledManifestAside(storage: string): void {
  const [shell, installed] = [requireShell(), installedManifestIn(storage)];
  if (shell.fileExists(installed)) shell.move(installed, setAsideIn(storage));
}

/** Puts the manifest back after an unfinished update: without it the app would accept an older release. */
export function restoreInstalledManifest(storage: string): void {
  const [shell, installed, aside] = [requireShell(), installedManifestIn(storage), setAsideIn(storage)];
  if (!shell.fileExists(installed) && shell.fileExists(aside)) shell.move(aside, installed);
}

export const lastInstalledManifest = (storage: string) =>
  readManifest(installedManifestIn(storage)) ?? readManifest(setAsideIn(storage));

/** The package's own, which the installed one hides. */
export function readPackagedManifest(): Manifest | undefined {
  const shell = requireShell();
  const { searchPaths } = shell;
  shell.searchPaths = searchPaths.filter(path => !path.startsWith(storagePath()));
  const text = shell.readText(PROJECT_MANIFEST);
  // Back at once: the page's pictures are found by the same paths.
  shell.searchPaths = searchPaths;
  return parseManifest(text);
}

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

function installations(): unknown[] {
  const stored = parseJson<unknown>(host.storage.getItem(INSTALLATIONS_KEY));
  return Array.isArray(stored) ? stored : [];
}

export function countInstallation(version: string): void {
  const earlier = installations().filter(each => each === version);
  host.storage.setItem(INSTALLATIONS_KEY, JSON.stringify([...earlier, version]));
}

/**
 * Whether the release itself lacks a script. A release is installed again only after a script was missing. If files
 * that come anew don't mend that, the app would go on updating and restarting for ever.
 */
export const isBroken = (version: string) => installations().filter(each => each === version).length > 1;

export const isToldOf = (version: string) => host.storage.getItem(TOLD_KEY) === version;
export const rememberTold = (version: string) => host.storage.setItem(TOLD_KEY, version);

export function removeHotUpdates(): void {
  host.storage.removeItem(INSTALLATIONS_KEY);
  for (const folder of [storagePath(), stagingOf(storagePath())]) requireShell().remove(folder);
}
