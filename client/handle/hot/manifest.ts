import { getText } from '@game/client/net/HttpUtil';
import { nativeShell } from '@game/client/sdk/NativeShell';
import { parseJson } from '@game/common/parseJson';

export interface ManifestAsset {
  md5: string;
  size?: number;
  /** A zip archive, which is unpacked beside itself. */
  compressed?: boolean;
}

/** One version of the game's files. A version manifest has nothing but `version`. */
export interface Manifest {
  /** Ends in "/"; its last folder names the version. */
  packageUrl: string;
  remoteManifestUrl: string;
  remoteVersionUrl: string;
  version: string;
  /** The files, by relative path. */
  assets?: Record<string, ManifestAsset>;
  /** The signature over `signedTextOf` this manifest. */
  signature?: string;
}

export const PROJECT_MANIFEST = 'project.manifest';
export const PACKAGE_MANIFEST = 'package.manifest';
export const VERSION_MANIFEST = 'version.manifest';

const TIMEOUT_MS = 3000;
const NO_ADDRESSES = { packageUrl: '', remoteManifestUrl: '', remoteVersionUrl: '' };

export const addressesUnder = (packageUrl: string) => ({
  packageUrl,
  remoteManifestUrl: packageUrl + PROJECT_MANIFEST,
  remoteVersionUrl: packageUrl + VERSION_MANIFEST,
});

/** False for a name that could lead out of its folder on any system. Windows drops dots and blanks at a name's end. */
export function staysInFolder(name: string): boolean {
  return !/[\\:\p{Cc}]/u.test(name) && name.split('/').every(part => !/^[. ]*$/.test(part));
}

/** Undefined for what is no manifest, and for one that names a file outside its folder. */
export function parseManifest(text: string | null | undefined): Manifest | undefined {
  const manifest = parseJson<Manifest>(text);
  if (typeof manifest?.version !== 'string') return undefined;
  const isSound = assetsOf(manifest).every(([name, asset]) => staysInFolder(name) && typeof asset?.md5 === 'string');
  return isSound ? { ...NO_ADDRESSES, ...manifest } : undefined;
}

export const assetsOf = (manifest: Manifest) => Object.entries(manifest.assets ?? {});

export const readManifest = (path: string) => parseManifest(nativeShell()?.readText(path));

export const fetchManifest = async (url: string) => parseManifest(await getText(url, { timeoutMs: TIMEOUT_MS }));

/** The addresses stay out of it, so that mirrors can serve the same release: the digests pin what arrives. */
export function signedTextOf(manifest: Manifest): string {
  const files = assetsOf(manifest).map(([name, { md5, compressed }]) => [name, md5, Boolean(compressed)]);
  return JSON.stringify([manifest.version, files.toSorted(([a], [b]) => (a < b ? -1 : 1))]);
}
