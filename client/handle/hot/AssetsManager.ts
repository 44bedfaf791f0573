import type { NativeShell } from '@game/client/sdk/NativeShell';
import { log } from '@game/engine';
import { HotCode } from './HotCode';
import { assetsOf, fetchManifest, type Manifest, type ManifestAsset, readManifest } from './manifest';
import { Staging } from './Staging';
import { installedManifestIn, lastInstalledManifest } from './storage';
import { hasDigest, isTrusted } from './trust';

export type VersionComparison = (local: string, remote: string) => number;

/** Without a code it reports progress, as a fraction. */
export interface UpdateEvent {
  code?: HotCode;
  percent?: number;
  message?: string;
}

type Entry = [name: string, asset: ManifestAsset];

const weightOf = ({ size }: ManifestAsset) => size || 1;

/** Brings the files in the storage to the server's version. A file counts only once its digest is right. */
export class AssetsManager {
  maxConcurrentTask = 8;
  onEvent: ((event: UpdateEvent) => void) | null = null;

  private local?: Manifest;
  private remote?: Manifest;
  private lastInstalled?: Manifest;
  private readonly staging: Staging;
  private readonly missing = new Set<Entry>();
  /** How much of each wanted file is there, from 0 to 1. */
  private readonly shares = new Map<ManifestAsset, number>();

  constructor(
    private readonly shell: NativeShell,
    private readonly storage: string,
    private readonly compare: VersionComparison,
  ) {
    this.staging = new Staging(shell, storage);
  }

  get isInitialised(): boolean {
    return this.local !== undefined;
  }

  get searchPaths(): string[] {
    return [`${this.storage}/`];
  }

  /** The installed manifest wins, where there is one. */
  loadLocalManifest(path: string): void {
    this.local = readManifest(installedManifestIn(this.storage)) ?? readManifest(path);
    this.lastInstalled = lastInstalledManifest(this.storage);
  }

  async update(): Promise<void> {
    const { local } = this;
    if (!local) return this.onEvent?.({ code: HotCode.ERROR_NO_LOCAL_MANIFEST });
    const isCurrent = (remote?: Manifest) => remote && this.compare(local.version, remote.version) >= 0;
    if (isCurrent(await fetchManifest(local.remoteVersionUrl)))
      return this.onEvent?.({ code: HotCode.ALREADY_UP_TO_DATE });

    const remote = await fetchManifest(local.remoteManifestUrl);
    if (!remote) return this.onEvent?.({ code: HotCode.ERROR_DOWNLOAD_MANIFEST });
    if (!remote.assets || !isTrusted(remote, local.remoteManifestUrl))
      return this.onEvent?.({ code: HotCode.ERROR_PARSE_MANIFEST });
    if (isCurrent(remote)) return this.onEvent?.({ code: HotCode.ALREADY_UP_TO_DATE });

    this.remote = remote;
    for (const entry of assetsOf(remote).filter(each => !this.isInstalled(each))) {
      this.missing.add(entry);
      this.shares.set(entry[1], 0);
    }
    await this.downloadFailedAssets();
  }

  /** Fetches all that is still missing, and installs the version once nothing is. */
  async downloadFailedAssets(): Promise<void> {
    const queue = [...this.missing].values();
    const work = async () => {
      for (const entry of queue) await this.obtain(entry);
    };
    await Promise.all(Array.from({ length: this.maxConcurrentTask }, work));
    const isFinished = this.missing.size === 0 && this.install();
    const message = `${this.shares.size - this.missing.size} of ${this.shares.size} files`;
    this.onEvent?.({ code: isFinished ? HotCode.UPDATE_FINISHED : HotCode.UPDATE_FAILED, message });
  }

  /** The local list may have come from the server unsigned, so it can ask for a file but not vouch for one. */
  private isInstalled([name, { md5, compressed }]: Entry): boolean {
    if (this.local?.assets?.[name]?.md5 !== md5) return false;
    // An archive isn't kept: only the record of the last install tells that it was unpacked.
    if (compressed) return this.lastInstalled?.assets?.[name]?.md5 === md5;
    return hasDigest(this.shell.readBytes(`${this.storage}/${name}`) ?? this.shell.readBytes(name), md5);
  }

  private async obtain(entry: Entry): Promise<void> {
    const [name, asset] = entry;
    let code = HotCode.ERROR_UPDATING;
    try {
      await this.download(entry);
      code = HotCode.ERROR_DECOMPRESS;
      this.staging.accept(name, asset);
      this.missing.delete(entry);
      this.advance(asset, 1);
    } catch (error) {
      this.onEvent?.({ code, message: `${name}: ${error}` });
    }
  }

  /** What an earlier run has fetched isn't fetched again. */
  private async download([name, asset]: Entry): Promise<void> {
    const path = this.staging.pathOf(name);
    const isThere = () => hasDigest(this.shell.readBytes(path), asset.md5);
    if (isThere()) return;
    const url = this.remote?.packageUrl + name.split('/').map(encodeURIComponent).join('/');
    await this.shell.download(url, path, (received, expected) => this.advance(asset, received / expected || 0));
    if (isThere()) return;
    this.shell.remove(path);
    throw new Error('Its digest is wrong');
  }

  private advance(asset: ManifestAsset, share: number): void {
    this.shares.set(asset, share);
    let [done, total] = [0, 0];
    for (const [each, part] of this.shares) {
      done += weightOf(each) * part;
      total += weightOf(each);
    }
    if (done > 0) this.onEvent?.({ percent: done / total });
  }

  private install(): boolean {
    try {
      this.staging.install();
      for (const name of this.obsoleteNames()) this.shell.remove(`${this.storage}/${name}`);
      this.shell.write(installedManifestIn(this.storage), JSON.stringify(this.remote));
      return true;
    } catch (error) {
      log.error('The update could not be installed:', error);
      return false;
    }
  }

  /** A manifest with an archive doesn't say which files the version has. */
  private obsoleteNames(): string[] {
    const kept = this.remote?.assets ?? {};
    if (Object.values(kept).some(({ compressed }) => compressed)) return [];
    return Object.keys(this.local?.assets ?? {}).filter(name => !Object.hasOwn(kept, name));
  }
}
