/*
 * Asks whether a newer package exists, opens the dialog for it, and downloads, checks and installs
 * the file. `checkPackageUpdate` ends either in the caller's callback or in the dialog, which then
 * owns that callback. The dialog calls back into `createDownload`, which runs one download at a
 * time, checks the file against its proof and only then opens the installer. The result reaches
 * the dialog when the app is shown again, or through `failed`.
 */
import { hasDigest, isProtected, isVouchedFor } from '@game/client/handle/hot/trust';
import { resLoader } from '@game/client/res/ResLoader';
import { MySdk } from '@game/client/sdk/MySdk';
import { type DownloadProgress, inAppFolder, nativeShell, requireShell } from '@game/client/sdk/NativeShell';
import { appState, host, log, Prefab, scenes } from '@game/engine';
import { type DownloadConfig, UpdateState } from './DownloadConfig';
import { getTempPackagedStatus, type PackageProof, type StatusQuery } from './packageStatus';
import type { PackageUpdateLayer } from './PackageUpdateLayer';

interface DownloadRequest {
  url: string;
  proof?: PackageProof;
  progress: DownloadProgress;
  /** Runs when the player comes back from the installer. */
  callback(): void;
  failed(): void;
}

/**
 * The `isupate` value that forces the update; 0 means there is none, and other values leave the
 * player a choice.
 */
const REQUIRED = 2;

/** Offers a newer installation package, and on Android fetches it for the host to install. */
export class PackageUpdater {
  private static readonly instance = new PackageUpdater();

  static getInstance(): PackageUpdater {
    return this.instance;
  }

  readonly getTempPackagedStatus = getTempPackagedStatus;
  private downloader: Promise<void> | null = null;

  get filePath(): string {
    return inAppFolder('temp_package.apk');
  }

  isOldVersion(): boolean {
    return !MySdk.ins.getCheckbInstall();
  }

  async checkPackageUpdate({
    callback,
    ...query
  }: Omit<StatusQuery, 'platformString'> & { callback(): void }): Promise<void> {
    if (!nativeShell()) return callback();
    // An Android app that can't open the installer asks with the platform string "ios" and is sent
    // to the manual page.
    const canInstall = host.device.os === 'android' && !this.isOldVersion();
    const status = await this.getTempPackagedStatus({ ...query, platformString: canInstall ? 'android' : 'ios' });
    if (status.isupate === 0) return callback();
    // The app fetches the file itself just when it can install it, the status doesn't demand a
    // manual update and the address passes `isProtected`. Otherwise the dialog offers the download
    // page.
    const isFetched = canInstall && !status.mustManualUpdate && isProtected(status.downloadApkUrl);
    const updateState = isFetched ? UpdateState.WaitStart : UpdateState.ManualUpdate;
    await this.openUpdateLayer({ ...status, updateState, mustUpdate: status.isupate === REQUIRED, callback });
  }

  async openUpdateLayer(config: DownloadConfig): Promise<void> {
    const dialog = (await resLoader.load('/PackageUpdater/PackageUpdateLayer', Prefab))?.instantiate();
    if (!dialog) {
      log.error('创建包更界面失败!');
      return config.callback();
    }
    // The config goes in before the dialog joins the canvas, so the right page is already chosen
    // when it appears.
    dialog.getComponent<PackageUpdateLayer>('PackageUpdateLayer')?.setDownloadConfig(config);
    scenes.canvas?.addChild(dialog);
  }

  /** A second request while one runs is ignored. */
  createDownload(request: DownloadRequest): void {
    // The field is cleared after success and failure alike, so a retry can start. A request
    // ignored meanwhile gets none of its callbacks called.
    this.downloader ??= this.fetchPackage(request)
      .then(() => this.install(request.callback))
      .catch(error => {
        log.warn('下载安装包失败:', error);
        request.failed();
      })
      .finally(() => (this.downloader = null));
  }

  /** An installer opens only over the app, and the player may have looked elsewhere during the download. */
  install(callback: () => void): void {
    // Waits for the app to show and then checks again, as it may be hidden once more by then.
    if (appState.hidden) return void appState.once('show', () => this.install(callback));
    // Registered while the app is visible and before the installer covers it, so the next "show"
    // is the return from there.
    appState.once('show', callback);
    MySdk.ins.getInstallApp(this.filePath);
  }

  private async fetchPackage({ url, proof: { md5, signature } = {}, progress }: DownloadRequest): Promise<void> {
    const shell = requireShell();
    // Holds the size last reported by the download. It is still 0 at the first check, so without
    // an `md5` a file left from before doesn't match by its length unless it is empty.
    let size = 0;
    const download = () =>
      shell.download(url, this.filePath, (received, expected) => progress(received, (size = expected)));
    const isThere = async () => {
      const bytes = shell.readBytes(this.filePath);
      // With an `md5` the content decides, and a matching file from an earlier attempt spares the
      // download. Without one, the length must equal the announced size; a file of 900 bytes out
      // of 1000 fails.
      return md5 ? hasDigest(bytes, md5) : bytes?.length === size;
    };
    // A player who has turned back at the installer has the package already.
    const isWhole = (await isThere()) || (await download().then(isThere));
    // Being complete isn't enough: the digest must also be vouched for by its signature, even when
    // the file was there already.
    if (isWhole && isVouchedFor(md5 ?? '', signature)) return;
    // Removes the rejected file before throwing, so the next attempt can't find it. The error ends
    // in the catch of `createDownload`, which calls `failed`, and the installer stays closed.
    shell.remove(this.filePath);
    throw new Error('The package is not the one that was announced');
  }
}
