/*
 * Runs the start of the game up to the login scene or the hall. After onLoad has set the scene
 * names and the waiting text, start sets off a chain from checkUpdateInfo over checkUpdateOrStart
 * to runUpdate, which can end early in a reload or stop at a tip until the player answers. The
 * native steps run only where services.nativeStart is present. On QQ zone the chain ends in a
 * login instead, whose event calls notifyLoginState.
 */
import { fillPropCells } from '@game/client/handle/loading/propCells';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { LoginUtil } from '@game/client/handle/login/LoginUtil';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import type { VersionResult } from '@game/client/sdk/versionCheck';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { services } from '@game/client/util/services';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, clock, events, host, Label, Node } from '@game/engine';
import { LoadingWelComeScript } from './LoadingWelComeScript';

const WAITING_TEXT = '等待资源加载,请稍后';
const WAITING_STEP_SECONDS = 0.4;
const PACKAGE_GAME_ID = 7016;

/**
 * Reads the name at the call, not when the module loads, because applyNewYearScenes may replace it
 * in between.
 */
const openLoginScene = () => GameUtil.gotoScene(ConstantVals.LONGINSCENENAME);

/** The first scene: greets the host, looks for updates, and leads to the login scene or, on QQ zone, to the hall. */
export class WelcomeSceneHandle extends ResourceKeepComponent {
  p_tipsLabel = bind(Label);
  p_normalNode = bind(Node);
  p_qzoneNode = bind(Node);
  copyRightLabel = bind(Label);

  private readonly _tipsPointMaxNum = 3;
  private _tipsStr: string[] = [];
  private _tipsIndex = 0;
  /** Where the version check said that the new files are. */
  private _hotPackageUrl = '';

  override onLoad(): void {
    // Comes before all that opens or preloads a scene, since those steps take the names from
    // ConstantVals as they run.
    applyNewYearScenes();
    MySdk.ins.init();
    GameUtil._nStartTime = clock.elapsed();
    this.initTipsLabel();
    this.schedule(this.timer, WAITING_STEP_SECONDS);
    this.checkShowNode();
    void LoginUtil.instance.loadVersionInfo(MySdk.ins.getLogoType(), this.copyRightLabel);
    LoginManger.sendRecoderLog(ConstantVals.RECODERPOINT_TYPE.WELCOME);
  }

  override start(): void {
    this.node.opacity = 255;
    // Not awaited, so closeInitLoading runs while the check is still under way.
    void this.checkUpdateInfo();
    MySdk.ins.closeInitLoading();
  }

  async checkUpdateInfo(): Promise<void> {
    const { nativeStart } = services;
    nativeStart?.keepScreenOn();
    // Goes straight to the login, past the version check and both kinds of update.
    if (host.device.native && MySdk.ins.getIsDeug()) return openLoginScene();
    if (nativeStart && ConstantVals.CLEAR_UPDATE_RES) {
      nativeStart.removeHotUpdates();
      // Cleared before the reload: a flag that outlived it would end the next start here again.
      ConstantVals.CLEAR_UPDATE_RES = false;
      return host.reload();
    }
    await nativeStart?.getHotVersion();
    await this.checkUpdateOrStart();
  }

  async checkUpdateOrStart(): Promise<void> {
    const result = await MySdk.ins.getNativeControlVersionAndUpdate();
    // Only a native device stops at a failed check. Elsewhere the start goes on, and an isUpdate
    // that isn't true counts as no update.
    if (!host.device.native || !result.error) return this.runUpdate(result);
    const okCall = () => {
      // Starts the whole check again, so the tip returns for as long as the check fails.
      void this.checkUpdateOrStart();
      MySdk.ins.getInitUrl();
    };
    await ResourceLoadUtil.openTips({ str: '获取更新信息失败，请检查网络并重试', okCall, cannel: true });
  }

  async runUpdate({ isUpdate, packageUrl }: VersionResult): Promise<void> {
    const { nativeStart } = services;
    // An answer without an address keeps the one from an earlier check.
    this._hotPackageUrl = packageUrl ?? this._hotPackageUrl;
    // Null and undefined count as no update. Without a native part the call gives undefined, so no
    // reload follows.
    const hasNewFiles = isUpdate === true && (await nativeStart?.addHotUpdate(this.node, this._hotPackageUrl));
    await this.wait(0);
    if (hasNewFiles) return host.reload();
    if (MySdk.ins.getIsQzone()) return this.logInOnQzone();
    if (!nativeStart) return openLoginScene();
    const checkUrl = `${GameUtil.getValForKey(ConstantVals.WWWAPI)}/index.php/Api/VersionUpdate/index2`;
    nativeStart.checkPackageUpdate({ checkUrl, gameId: PACKAGE_GAME_ID, callback: openLoginScene });
  }

  /** QQ zone has logged the player in: loads the hall behind this scene's bar and opens it directly. */
  async notifyLoginState(): Promise<void> {
    ResourceLoadUtil.closeLoadLayer();
    GameUtil.globalDataInfo.hallBackLogin = true;
    const { LOADINGSCENENAME, HALLSCENENAME } = ConstantVals;
    // One load after the other: the first moves the bar from 0 to 0.5, the second from 0.5 to 1.
    // If the first fails, the second isn't tried, and the player gets the login scene.
    const isLoaded = (await this.preloadHalf(LOADINGSCENENAME, 0)) && (await this.preloadHalf(HALLSCENENAME, 0.5));
    if (!isLoaded) return openLoginScene();
    // Changed only after both loads, so the way back to the login scene leaves it as it was.
    LoginManger.isFirstLogin = false;
    await fillPropCells();
    GameUtil.gotoScene(HALLSCENENAME, true);
  }

  private logInOnQzone(): void {
    ConstantVals.channelId = String(MySdk.ins.getSpreadId());
    void LoginManger.fastGameLogin();
    events.once(LoginManger.LOGINSTATE, this.notifyLoginState, this);
  }

  /**
   * Maps the load of one scene onto half of the bar, starting at `from`. The total may grow during
   * a load, so only the highest share counts: with `from` 0.5, 8 of 10 gives 0.9, and a following
   * 12 of 20 leaves the bar there.
   */
  private preloadHalf(scene: string, from: number): Promise<boolean> {
    const bar = this.node.getComponent(LoadingWelComeScript);
    let furthest = 0;
    return ResourceLoadUtil.loadScene(scene, (done, total) => {
      furthest = Math.max(furthest, done / total);
      bar?.setProgress(from + furthest / 2);
    });
  }

  private checkShowNode(): void {
    this.p_qzoneNode.active = MySdk.ins.getIsQzone();
    // The opposite of the other node, so exactly one of the two shows.
    this.p_normalNode.active = !this.p_qzoneNode.active;
  }

  private initTipsLabel(): void {
    // The texts end in one, two and three dots.
    this._tipsStr = Array.from({ length: this._tipsPointMaxNum }, (_, index) => WAITING_TEXT + '.'.repeat(index + 1));
  }

  private timer(): void {
    this.p_tipsLabel.string = this._tipsStr[this._tipsIndex];
    // Runs 0, 1, 2 and back to 0, which stays within the texts because both use the same maximum.
    this._tipsIndex = (this._tipsIndex + 1) % this._tipsPointMaxNum;
  }
}

/** The server's word on the festival comes only with a login, so an earlier run has left it in storage. */
function applyNewYearScenes(): void {
  // The names are replaced in ConstantVals itself, so whoever reads them later gets the new-year
  // scenes too.
  if (!GameUtil.startsInNewYearSkin()) return;
  ConstantVals.LONGINSCENENAME = ConstantVals.LONGINSCENENAMENEWYEAR;
  ConstantVals.LOADINGSCENENAME = ConstantVals.LOADINGSCENENAMENEWYEAR;
}
