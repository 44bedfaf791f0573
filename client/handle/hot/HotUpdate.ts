/*
 * Drives an AssetsManager and turns its events into a progress bar, prompts and one final call to
 * the caller. onLoad creates the manager if there is a native shell; hotUpdate then chooses the
 * local manifest, loads it and starts the update. From there control comes back through
 * onUpdateEvent, which shows progress, offers a retry or ends the run. While _updating is set, a
 * further hotUpdate is ignored.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { nativeShell } from '@game/client/sdk/NativeShell';
import { percentText } from '@game/client/util/amountText';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { audio, bind, host, Label, log, ProgressBar } from '@game/engine';
import { AssetsManager, type UpdateEvent } from './AssetsManager';
import { HotCode } from './HotCode';
import { compareVersions } from './HotUtils';
import { isToldOf, rememberTold, storagePath } from './storage';
import { TotalPackageUpdate } from './TotalPackageUpdate';

type HotCallback = (code: HotCode, message: string) => void;

/**
 * Replaces the manager's default of 8 parallel downloads.
 */
const ANDROID_TASKS = 2;
const NO_MANIFEST = 'Fail to download manifest file, hot update skipped.';

/** The events after which nothing has changed, with what the caller is told. */
const ENDINGS: Partial<Record<HotCode, Parameters<HotCallback>>> = {
  [HotCode.ERROR_NO_LOCAL_MANIFEST]: [
    HotCode.ERROR_NO_LOCAL_MANIFEST,
    'No local manifest file found, hot update skipped.',
  ],
  [HotCode.ERROR_DOWNLOAD_MANIFEST]: [HotCode.ERROR_DOWNLOAD_MANIFEST, NO_MANIFEST],
  [HotCode.ERROR_PARSE_MANIFEST]: [HotCode.ERROR_DOWNLOAD_MANIFEST, NO_MANIFEST],
  [HotCode.ALREADY_UP_TO_DATE]: [HotCode.ALREADY_UP_TO_DATE, 'Already up to date with the latest remote version.'],
};

/** Runs one hot update of a packaged app, and shows its progress. */
export class HotUpdate extends ResourceKeepComponent {
  totalLabel = bind(Label);
  totalProgressBar = bind(ProgressBar);
  /** The packaged manifest, or one that was rebuilt for a new package. */
  manifestUrl = '';

  private _am: AssetsManager | null = null;
  private _storagePath = '';
  private _updating = false;
  private callback: HotCallback | null = null;
  private readonly _updateFailedStatus = { currentRepeateCount: 0, repeateMaxCount: 2 };

  override onLoad(): void {
    this.totalProgressBar.progress = 0;
    this.totalLabel.string = '整体更新进度......';
    const shell = nativeShell();
    if (!shell) return;
    this._storagePath = storagePath();
    this._am = new AssetsManager(shell, this._storagePath, this.versionCompareHandle);
    if (host.device.os === 'android') this._am.maxConcurrentTask = ANDROID_TASKS;
  }

  override onDestroy(): void {
    this.stopListening();
  }

  /**
   * An arrow field, because it is handed over as a bare function. It also records its first
   * argument as the running version in ConstantVals.hotVersion, so the local version must come
   * first.
   */
  readonly versionCompareHandle = (local: string, remote: string): number => {
    ConstantVals.hotVersion = local;
    return compareVersions(local, remote);
  };

  async hotUpdate(callback: HotCallback): Promise<void> {
    const manager = this._am;
    // In both cases the new callback is not kept, and its caller hears nothing.
    if (!manager || this._updating) return;
    this._updating = true;
    this.callback = callback;
    manager.onEvent = event => this.onUpdateEvent(event);
    // chooseManifest wraps this.callback, so it has to come after the assignment above. Without a
    // loaded manifest update() would only report ERROR_NO_LOCAL_MANIFEST.
    if (!manager.isInitialised) manager.loadLocalManifest(await this.chooseManifest(callback));
    await manager.update();
  }

  /**
   * Gives the path of the manifest to start from. The check's updatedCallback is tied to
   * UPDATE_FINISHED and runs before the caller is told; after any other ending it isn't called.
   */
  private async chooseManifest(callback: HotCallback): Promise<string> {
    const check = await TotalPackageUpdate.prevCheck(this._storagePath, this.manifestUrl, this.versionCompareHandle);
    this.callback = (code, message) => {
      if (code === HotCode.UPDATE_FINISHED) check.updatedCallback?.();
      callback(code, message);
    };
    return check.localManifestUrl ?? this.manifestUrl;
  }

  private onUpdateEvent({ code, percent = 0, message = '' }: UpdateEvent): void {
    if (code === undefined) return this.showProgress(percent);
    if (code === HotCode.UPDATE_FINISHED) return this.onRestart(code, `Update finished. ${message}`);
    if (code === HotCode.UPDATE_FAILED) return this.tipsUpdateFiled(`Update failed. ${message}`);
    if (code === HotCode.BROKEN_RELEASE) return this.skipBrokenRelease(message);
    const ending = ENDINGS[code];
    // Errors of a single file, such as ERROR_UPDATING, end here. The other downloads go on, and
    // UPDATE_FAILED follows once the queue is through.
    if (!ending) return log.warn(HotCode[code], message);
    // Released before the callback, so that a caller may start hotUpdate again from within it.
    this.stopListening();
    this.callback?.(...ending);
  }

  private showProgress(fraction: number): void {
    this.totalProgressBar.progress = fraction;
    this.totalLabel.string = `文件更新进度${percentText(Math.min(fraction || 1, 1))}`;
  }

  private tipsUpdateFiled(message: string): void {
    const status = this._updateFailedStatus;
    // The first and second failure each offer a retry; the third ends the run with UPDATE_FAILED.
    if (status.currentRepeateCount >= status.repeateMaxCount) return this.onRestart(HotCode.UPDATE_FAILED, message);
    status.currentRepeateCount++;
    // Fetches just the files still missing. onEvent and _updating are left as they are, so the
    // retry reports in the same way.
    const okCall = () => void this._am?.downloadFailedAssets();
    void ResourceLoadUtil.openTips({ str: '您的网络出现问题，请点击确定重试!', okCall, hideClose: true });
  }

  /** The player hears of a broken release once, and not at every start until the next one. */
  private skipBrokenRelease(version: string): void {
    this.stopListening();
    const goOn = () => this.callback?.(HotCode.BROKEN_RELEASE, 'The release lacks a script.');
    if (isToldOf(version)) return goOn();
    // Remembered on the player's confirmation: if the app is closed before that, the tip comes
    // again.
    const okCall = () => {
      rememberTold(version);
      goOn();
    };
    const str = '新版本的文件不完整，先以当前版本进入游戏，修复后会自动更新';
    void ResourceLoadUtil.openTips({ str, okCall, hideClose: true });
  }

  /**
   * Nothing here restarts the app: the callback gets the code and has to act on it.
   */
  private onRestart(code: HotCode, message: string): void {
    this.callback?.(code, message);
    this.stopListening();
    audio.stopAll();
  }

  /**
   * Doesn't cancel downloads. The manager finds onEvent null and carries on without reporting.
   */
  private stopListening(): void {
    if (this._am) this._am.onEvent = null;
    this._updating = false;
  }
}
