/*
 * Compares versions, reads them from package addresses and prepares the manifest from which the
 * next update starts. resetManifest ties this together: it reads the manifest in use, points it at
 * a newer package if need be, and writes the result to a folder of its own.
 */
import { inAppFolder, nativeShell } from '@game/client/sdk/NativeShell';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { addressesUnder, fetchManifest, type Manifest, PROJECT_MANIFEST, readManifest } from './manifest';
import { installedManifestIn, setInstalledManifestAside, storagePath } from './storage';

/** Marks the address of a release that builds on no earlier one. */
const FROM_SCRATCH = 'zirod__';

/** Negative when `a` is the older. */
export function compareVersions(a: string, b: string): number {
  // Parts are compared as numbers: '1.0.10' against '1.0.9' differs by 0, 0 and 1, so the result
  // is 1. A part that doesn't begin with a number counts as 0.
  const [first, second] = [a, b].map(version => version.split('.').map(part => Number.parseInt(part, 10) || 0));
  const difference = first.map((part, index) => part - (second[index] ?? 0)).find(Boolean);
  return difference ?? (second.length > first.length ? -1 : 0);
}

/** Empty where the address's last folder is no version. */
function versionIn(packageUrl: string): string {
  const folder = packageUrl.split('/').at(-2) ?? '';
  return folder.includes('.') ? folder : '';
}

/** Reads and rewrites the manifests on the device. */
export class HotUtils {
  private static readonly instance = new HotUtils();

  static getInstance(): HotUtils {
    return this.instance;
  }

  readonly initialVersion = '1.0.0.0';
  readonly getRemoteManifest = fetchManifest;

  /** An unknown version counts as newer than any. */
  versionCompare(a: string, b: string): number {
    return a ? compareVersions(a, b) : 1;
  }

  checkNeedHot(packageUrl: string, localVersion: string): boolean {
    const version = versionIn(packageUrl);
    // The test for empty is needed, since versionCompare would call an unknown version newer.
    return version !== '' && this.versionCompare(version, localVersion) > 0;
  }

  getManifestPath(): string {
    const installed = installedManifestIn(storagePath());
    return nativeShell()?.fileExists(installed) ? installed : ConstantVals.localManifestPath;
  }

  getLocalManifestInfo(path: string): Manifest | undefined {
    const manifest = readManifest(path);
    if (manifest && !versionIn(manifest.packageUrl)) manifest.packageUrl += `${this.initialVersion}/`;
    return manifest;
  }

  /** Writes a local manifest that points at the package, and gives its path. */
  async resetManifest(packageUrl?: string): Promise<string | undefined> {
    const shell = nativeShell();
    if (!shell) return undefined;
    const manifest = this.getLocalManifestInfo(this.getManifestPath());
    if (!packageUrl || !manifest) return this.getManifestPath();

    if (this.versionCompare(versionIn(packageUrl), manifest.version) > 0) {
      // An empty list vouches for no packaged file. The old remoteManifestUrl is read here, before
      // the next line replaces it.
      manifest.assets = packageUrl.includes(FROM_SCRATCH) ? {} : await this.lastPublishedAssets(manifest);
      Object.assign(manifest, addressesUnder(packageUrl));
    }
    const folder = inAppFolder('new_manifest');
    // AssetsManager prefers an installed manifest to the path it is given, so the new one would
    // otherwise be ignored.
    setInstalledManifestAside(storagePath());
    shell.remove(folder);
    shell.write(`${folder}/${PROJECT_MANIFEST}`, JSON.stringify(manifest));
    return `${folder}/${PROJECT_MANIFEST}`;
  }

  private async lastPublishedAssets({ remoteManifestUrl, assets }: Manifest): Promise<Manifest['assets']> {
    const [base, ...marked] = remoteManifestUrl.split(FROM_SCRATCH);
    const published = await this.getRemoteManifest(marked.length > 0 ? base + PROJECT_MANIFEST : remoteManifestUrl);
    // If the fetch fails, the local list stays in use.
    return published?.assets ?? assets;
  }
}
