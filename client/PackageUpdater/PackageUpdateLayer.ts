/*
 * Runs the update dialog, which shows one page at a time: the offer, the running download or the
 * manual update. `setDownloadConfig` has to come first, since the buttons do nothing useful
 * without it. Confirming starts the download through `PackageUpdater`, whose reports feed the bar
 * and, once a second, the speed. A failure leads back to the offer, and closing hands control to
 * the config's callback.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { bind, bindAll, host, Label, Node, ProgressBar } from '@game/engine';
import { type DownloadConfig, UpdateState } from './DownloadConfig';
import { PackageUpdater } from './PackageUpdater';

const KILO = 1024;

export function speedText(bytesPerSecond: number): string {
  const kilobytes = bytesPerSecond / KILO;
  // Kilobytes are rounded up, so 1536 bytes give "(2KB/S)"; from 1024 KB on it shows megabytes,
  // and 1572864 bytes give "(1.50MB/S)".
  return `(${kilobytes >= KILO ? `${(kilobytes / KILO).toFixed(2)}MB` : `${Math.ceil(kilobytes)}KB`}/S)`;
}

/** The dialog that offers or demands a new installation package. */
export class PackageUpdateLayer extends ResourceKeepComponent {
  /** One status node for each `UpdateState`, in that order. */
  statusList = bindAll(Node);
  goToUpdateBtn = bind(Node);
  passUpdateBtn = bind(Node);
  manualCloseBtn = bind(Node);
  progress = bind(ProgressBar);
  percentLabel = bind(Label);
  speedLabel = bind(Label);

  private downloadedBytes = 0;
  /**
   * The bytes already included in a shown speed; the next speed is what has arrived beyond them.
   */
  private countedBytes = 0;
  private downloadConfig?: DownloadConfig;

  setDownloadConfig(config: DownloadConfig): void {
    this.downloadConfig = config;
    this.showPage(config.updateState);
    // A required update loses both ways out, and the confirm button moves to the middle.
    if (!config.mustUpdate) return;
    this.goToUpdateBtn.x = 0;
    this.passUpdateBtn.active = this.manualCloseBtn.active = false;
  }

  onClickConfirm(): void {
    if (!this.downloadConfig) return;
    this.showPage(UpdateState.Updating);
    // The interval must stay at one second, because the bytes gained between two calls are shown
    // as bytes per second.
    this.schedule(this.speedInterval, 1);
    PackageUpdater.getInstance().createDownload({
      url: this.downloadConfig.downloadApkUrl,
      proof: this.downloadConfig.proof,
      progress: (received, expected) => this.onProgress(received, expected),
      callback: () => this.onBackToFront(),
      failed: () => {
        this.offer();
        void ResourceLoadUtil.openTipsSml('下载失败，请重试', { isShielding: false });
      },
    });
  }

  onProgress(received: number, expected: number): void {
    this.downloadedBytes = received;
    // A new attempt counts from the start again. If 5000 bytes were counted before and 1000 have
    // now arrived, this drops to 1000, so the speed can't turn negative.
    this.countedBytes = Math.min(this.countedBytes, received);
    // While the expected size is unknown or zero the bar stays empty, which avoids a division by
    // zero.
    const ratio = expected > 0 ? received / expected : 0;
    this.progress.progress = ratio;
    this.percentLabel.string = `${Math.ceil(ratio * 100)}%`;
  }

  /** A player who turned back at the installer of a required package can only start over. */
  onBackToFront(): void {
    // The call comes from an app event that can arrive after the dialog is gone.
    if (!this.isValid) return;
    if (this.downloadConfig?.mustUpdate) this.offer();
    else this.onClickClose();
  }

  onClickClose(): void {
    this.downloadConfig?.callback();
    this.node.destroy();
  }

  onClickManualUpdate(): void {
    if (this.downloadConfig) host.openUrl(this.downloadConfig.downloadPageUrl);
  }

  private offer(): void {
    this.unschedule(this.speedInterval);
    this.showPage(UpdateState.WaitStart);
  }

  private speedInterval(): void {
    this.speedLabel.string = speedText(this.downloadedBytes - this.countedBytes);
    this.countedBytes = this.downloadedBytes;
  }

  private showPage(state: UpdateState): void {
    // A page is matched by its index, so the order of the bound nodes must follow the enum's
    // values.
    for (const [index, page] of this.statusList.entries()) page.active = index === state;
  }
}
