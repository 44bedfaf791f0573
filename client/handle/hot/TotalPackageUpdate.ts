import { requireShell } from '@game/client/sdk/NativeShell';
import { log } from '@game/engine';
import type { VersionComparison } from './AssetsManager';
import { fetchManifest, type Manifest, type ManifestAsset } from './manifest';
import { PACKAGE_MANIFEST, PROJECT_MANIFEST, readManifest } from './manifest';
import { installedManifestIn, setInstalledManifestAside } from './storage';
import { isTrusted } from './trust';

export enum TotalPackagePrevCheckStatus {
  NO_NEED_UPDATE = 'NO_NEED_UPDATE',
  NORMAL_UPDATE = 'NORMAL_UPDATE',
  PACKAGE_UPDATE = 'PACKAGE_UPDATE',
}

/** The last two come with `PACKAGE_UPDATE` only. */
export interface PrevCheck {
  status: TotalPackagePrevCheckStatus;
  localManifestUrl?: string;
  /** Installs the list of single files again, once the package has arrived. */
  updatedCallback?(): void;
}

const { NO_NEED_UPDATE, NORMAL_UPDATE, PACKAGE_UPDATE } = TotalPackagePrevCheckStatus;

/** Decides whether so many files have changed that one archive is the quicker way. */
export class TotalPackageUpdate {
  /** From this many changed files on; a negative number means never. The version check may replace it. */
  static HOT_UPDATE_MAX_ACCEPT_DIFF = 100;

  /** Never rejects: after any failure the update goes file by file. */
  static async prevCheck(storage: string, manifestPath: string, compare: VersionComparison): Promise<PrevCheck> {
    try {
      return await this.chooseRoad(storage, this.getLocalManifest(storage, manifestPath), compare);
    } catch (error) {
      log.error(error);
      return { status: NORMAL_UPDATE };
    }
  }

  static getAssetsDiff(
    local: Manifest['assets'] = {},
    remote: Manifest['assets'] = {},
  ): (ManifestAsset & { path: string })[] {
    const changed = Object.entries(remote).filter(([path, { md5 }]) => local[path]?.md5 !== md5);
    return changed.map(([path, asset]) => ({ ...asset, path }));
  }

  static getLocalManifest(storage: string, manifestPath: string): Manifest {
    const installed = installedManifestIn(storage);
    const path = requireShell().fileExists(installed) ? installed : manifestPath;
    const manifest = readManifest(path);
    if (!manifest) throw new Error(`"${path}" is no manifest`);
    return manifest;
  }

  /** Rejects with the address, after the complaint. */
  static async getRemoteManifest(url: string, complaint = ''): Promise<Manifest> {
    const manifest = await fetchManifest(url);
    if (!manifest) throw complaint + url;
    return manifest;
  }

  private static async chooseRoad(storage: string, local: Manifest, compare: VersionComparison): Promise<PrevCheck> {
    const remoteManifestUrl = local.remoteManifestUrl.replace(PROJECT_MANIFEST, PACKAGE_MANIFEST);
    if (!(await fetchManifest(remoteManifestUrl))) {
      // A release needn't have an archive.
      log.info('获取远端packageManifest失败! 不支持整包更新! ', remoteManifestUrl);
      return { status: NORMAL_UPDATE };
    }
    const { version } = await this.getRemoteManifest(local.remoteVersionUrl, '获取远端versionManifest失败 : ');
    if (compare(local.version, version) >= 0) return { status: NO_NEED_UPDATE };

    const remote = await this.getRemoteManifest(local.remoteManifestUrl, '获取远端projectManifest失败 : ');
    const limit = this.HOT_UPDATE_MAX_ACCEPT_DIFF;
    const isLarge = limit >= 0 && this.getAssetsDiff(local.assets, remote.assets).length >= limit;
    if (!isLarge || !isTrusted(remote, local.remoteManifestUrl)) return { status: NORMAL_UPDATE };

    const shell = requireShell();
    const localManifestUrl = `${storage}/${PACKAGE_MANIFEST}`;
    shell.write(localManifestUrl, JSON.stringify({ ...local, remoteManifestUrl }));
    setInstalledManifestAside(storage);
    const updatedCallback = () => shell.write(installedManifestIn(storage), JSON.stringify(remote));
    return { status: PACKAGE_UPDATE, localManifestUrl, updatedCallback };
  }
}
