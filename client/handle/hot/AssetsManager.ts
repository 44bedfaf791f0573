import type { NativeShell } from '@game/client/sdk/NativeShell';
import { log } from '@game/engine';
import { breathe } from './breathe';
import { HotCode } from './HotCode';
import { assetsOf, fetchManifest, type Manifest, type ManifestAsset, readManifest } from './manifest';
import { Staging } from './Staging';
import { countInstallation, installedManifestIn, isBroken, lastInstalledManifest } from './storage';
import { readPackagedManifest, searchFirst } from './storage';
import { hasDigest, isTrusted } from './trust';

export type VersionComparison = (local: string, remote: string) => number;

/** Without a code it reports progress, as a fraction. */
export interface UpdateEvent {
  code?: HotCode;
  percent?: number;
  message?: string;
}

type Entry = [name: string, asset: ManifestAsset];

const isPage = (name: string) => name.endsWith('.html');
const weightOf = ({ size }: ManifestAsset) => size || 1;

/** Brings the files in the storage to the server's version. A file counts only once its digest is right. */
export class AssetsManager {
  maxConcurrentTask = 8;
  onEvent: ((event: UpdateEvent) => void) | null = null;

  private local?: Manifest;
  private remote?: Manifest;
  private lastInstalled?: Manifest;
  private readonly staging: Staging;
  private packaged?: Manifest;
  private readonly missing = new Set<Entry>();
  /** How much of each wanted file is there, from 0 to 1. */
  private readonly shares = new Map<ManifestAsset, number>();
  private wantedWeight = 0;
  private weightThere = 0;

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
    this.packaged = readPackagedManifest();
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
    if (isBroken(remote.version)) return this.onEvent?.({ code: HotCode.BROKEN_RELEASE, message: remote.version });

    this.remote = remote;
    for (const entry of assetsOf(remote)) {
      if (!(await this.isInstalled(entry))) this.want(entry);
      await breathe();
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
    const isFinished = this.missing.size === 0 && (await this.install());
    const message = `${this.shares.size - this.missing.size} of ${this.shares.size} files`;
    this.onEvent?.({ code: isFinished ? HotCode.UPDATE_FINISHED : HotCode.UPDATE_FAILED, message });
  }

  /**
   * What earlier updates have brought is judged by its digest. Only the system can change the package's own files, so
   * for them its list is enough, and the hundreds of megabytes needn't be read. The local list may have come from the
   * server unsigned: it can ask for a file but not vouch for one.
   */
  private async isInstalled([name, { md5, compressed }]: Entry): Promise<boolean> {
    const isIn = (list?: Manifest) => list?.assets?.[name]?.md5 === md5;
    // An archive isn't kept: only the record of the last install tells that it was unpacked.
    if (compressed) return isIn(this.local) && isIn(this.lastInstalled);
    const updated = this.shell.readBytes(`${this.storage}/${name}`);
    return updated ? hasDigest(updated, md5) : isIn(this.local) && isIn(this.packaged);
  }

  private want(entry: Entry): void {
    this.missing.add(entry);
    this.shares.set(entry[1], 0);
    this.wantedWeight += weightOf(entry[1]);
  }

  private async obtain(entry: Entry): Promise<void> {
    const [name, asset] = entry;
    let code = HotCode.ERROR_UPDATING;
    try {
      await this.download(entry);
      code = HotCode.ERROR_DECOMPRESS;
      await this.staging.accept(name, asset);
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
    if (await isThere()) return;
    const url = this.remote?.packageUrl + name.split('/').map(encodeURIComponent).join('/');
    await this.shell.download(url, path, (received, expected) => this.advance(asset, received / expected || 0));
    if (await isThere()) return;
    this.shell.remove(path);
    throw new Error('Its digest is wrong');
  }

  private advance(asset: ManifestAsset, share: number): void {
    this.weightThere += weightOf(asset) * (share - this.shares.get(asset)!);
    this.shares.set(asset, share);
    if (this.weightThere > 0) this.onEvent?.({ percent: this.weightThere / this.wantedWeight });
  }

  /**
   * Whenever the app is killed in the middle, it starts again, and the next update goes on from there: until the new
   * pages are in place, the old ones find all that they name; and the version is written down last.
   */
  private async install(): Promise<boolean> {
    try {
      await this.staging.install(
        name => (Object.hasOwn(this.local?.assets ?? {}, name) ? 1 : 0) + (isPage(name) ? 1 : 0),
      );
      searchFirst(this.searchPaths);
      for (const name of this.obsoleteNames()) {
        this.shell.remove(`${this.storage}/${name}`);
        await breathe();
      }
      this.shell.write(installedManifestIn(this.storage), JSON.stringify(this.remote));
      countInstallation(this.remote!.version);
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
