/*
 * Opens the login scene in one of two forms, a complete older screen or a newer frame around a
 * single view, and changes to the hall at the first login event. `onLoad` cleans the session and
 * listens before anything opens, and `start` adds what may follow later, such as reports, service
 * switches and the fetching of further modules. The login itself runs in `LoginManger` and
 * `LoginUtil`, which reach this scene through events. Two screen-wide nodes watch the touches, so
 * that using a control stops a pending automatic login.
 */
import { fillPropCells } from '@game/client/handle/loading/propCells';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { tellLineLost } from '@game/client/util/tips/lineLost';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { appState, bind, bindAll, bindOptional, type ClickEvent, clock, events, host } from '@game/engine';
import { Label, Layout, Node, Prefab, Sprite, stage } from '@game/engine';
import { AgreeNodeScript } from './gates/AgreeNodeScript';
import { LoginManger } from './LoginManger';
import { LoginUtil } from './LoginUtil';
import { chooseFirstView, usesOlderScreen } from './scene/loginViews';
import { LoginViewSlot } from './scene/LoginViewSlot';
import { resetSession } from './scene/resetSession';
import { queryServiceSwitches } from './scene/serviceSwitches';

const FRAME_RATE = 30;
const MAIN_TRACK = 1;
const MAINTENANCE_TRIES = 5;

/** The login scene: starts a clean session, shows one login view at a time in its frame, and leaves for the hall. */
export class LoginSceneHandle extends LoginViewSlot {
  conten = bind(Node);
  oldUiPre = bind(Prefab);
  /** What the older screen brings itself, or does without. */
  p_newUiNode = bindAll(Node);
  verLabel = bind(Label);
  versionLabel = bind(Label);
  chanenlelabel = bind(Label);
  p_qzoneVerSp = bind(Sprite);
  p_topRightLayout = bind(Layout);
  agree_node = bind(AgreeNodeScript);
  /**
   * May be missing from the scene. The other logo then takes its place.
   */
  p_tpLogo = bindOptional(Node);
  p_otherLogo = bind(Sprite);
  p_zxNode = bind(Node);
  /** Two nodes that cover the screen: one behind every control, one in front. */
  _touchNodeLow = bind(Node);
  _touchNodeHigh = bind(Node);

  /**
   * True from the start of a touch until the back node reports the same touch.
   */
  private _isButtonClick = false;

  /**
   * The session is reset before `open`, so the views never see data of the last player, and the
   * listeners are on before a login can begin.
   */
  override onLoad(): void {
    PlatformAPI.instance.BeforeOnLoad(ConstantVals.LONGINSCENENAME, this);
    stage.frameRate = FRAME_RATE;
    ResourceLoadUtil.welcomeReLoadNum = 0;
    resetSession();
    events.on(ConstantVals.LOGIN_OPERATIONVIEW, this.notifyOperationView, this);
    events.on(ConstantVals.NOTIFY_SHOWAGREENODE, this.isShowAgreeNode, this);
    events.on(ConstantVals.RECONNECT_RUN, reportLostConnection, this);
    // The event follows every login reply, but the scene may be left only once.
    events.once(LoginManger.LOGINSTATE, this.toHall, this);
    // A true result means that the host shows something of its own first and `open` waits for its
    // callback. The player may have left by then, hence `isValid`.
    const waitsForHost = MySdk.ins.getMuHeAddLoginBtn(() => this.isValid && this.open());
    if (!waitsForHost) this.open();
  }

  override start(): void {
    reportStartUpTime();
    appState.on('keydown', GameUtil.onKeyDown, this);
    PlatformAPI.instance.fixUIOnStart(ConstantVals.LONGINSCENENAME, this);
    this.autoLoginListern();
    void queryServiceSwitches();
    LoginManger.sendRecoderLog(ConstantVals.RECODERPOINT_TYPE.LOGIN);
    // A failure costs nothing: the login itself tries again.
    LoginManger.prepare().catch(() => {});
  }

  override onDestroy(): void {
    // Otherwise a count still running would log in after the scene is gone.
    LoginUtil.instance.cancelDefaultLogin();
  }

  /** Every login view shows it. */
  isShowAgreeNode(): true {
    return (this.agree_node.node.active = true);
  }

  checkIsAgreement(): boolean {
    return this.agree_node.checkIsAgreement();
  }

  hideAgreementSelectBox(): void {
    this.agree_node.hideAgreementSelectBox();
  }

  toHall(): void {
    // Set before the change, so that the next scene finds it.
    GameUtil.globalDataInfo.hallBackLogin = true;
    GameUtil.gotoScene(ConstantVals.HALLSCENENAME, false, fillPropCells);
  }

  otherLoginClick(): void {
    void PopLayerManger.popView(ViewConstantVals.LOGINOTHERTYPEVIEW);
  }

  clickAgeCb(): void {
    void PopLayerManger.popView(ViewConstantVals.FITAGEVIEW);
  }

  onClickLogout(): void {
    MySdk.ins.getLogout();
  }

  onClickClearRes({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    // The mark is set before the welcome scene loads. Without the player's consent nothing
    // changes.
    const okCall = () => {
      ConstantVals.CLEAR_UPDATE_RES = true;
      GameUtil.gotoScene(ConstantVals.WELCOMESCENE);
    };
    void ResourceLoadUtil.openTipsTwo({ str: '是否确定进行游戏自动修复?', okCall });
  }

  /**
   * Runs once, from `onLoad` or from the host's callback. The loads and the query are not awaited,
   * so none of them holds up the first view.
   */
  private open(): void {
    if (usesOlderScreen()) this.showOlderScreen();
    else this.showNewerFrame();
    MusicManger.playBgById(MAIN_TRACK);
    // Loaded ahead, since a view about a lost connection could hardly be fetched once it is lost.
    void this.load(ViewConstantVals.GAMENETCUTVIEW.path, Prefab);
    this.applyAgreementSettings();
    void ResourceLoadUtil.preloadAudioDir('sound/newPlayerGuideSound/');
    void LoginManger.queryServerStatus(MAINTENANCE_TRIES);
  }

  private showOlderScreen(): void {
    this.conten.addChild(this.oldUiPre.instantiate());
    for (const node of this.p_newUiNode) node.active = false;
  }

  private showNewerFrame(): void {
    // Must come before `loadVerInfo`, which prints it.
    ConstantVals.channelId = String(MySdk.ins.getSpreadId());
    const view = chooseFirstView();
    if (view) void this.addViewToUi(view);
    this.loadVerInfo();
    this.checkQzone();
  }

  /**
   * The two cases exclude each other: the box can be hidden only after consent, and the pop-up
   * comes only without it. `Number` lets `true`, 1 and '1' all count as yes.
   */
  private applyAgreementSettings(): void {
    const hasAgreed = LoginUtil.instance.getUserAgreemetStatus();
    if (hasAgreed && MySdk.ins.getIsHideAgreementCheckBox()) this.hideAgreementSelectBox();
    if (!hasAgreed && Number(MySdk.ins.getpopUserAgreement()) === 1) {
      void PopLayerManger.popView(ViewConstantVals.AGREECHOICETIPVIEW);
    }
  }

  private loadVerInfo(): void {
    const sdk = MySdk.ins;
    // Exactly one logo shows. With a partner logo and no logo address from the host, the partner's
    // stays and `loadVersionInfo` gets null instead of a sprite; with an address it is the other
    // way round.
    const keepsPartnerLogo = this.p_tpLogo !== null && !sdk.getLogoUrl();
    if (this.p_tpLogo) this.p_tpLogo.active = keepsPartnerLogo;
    this.p_otherLogo.node.active = !keepsPartnerLogo;
    void LoginUtil.instance.loadVersionInfo(
      sdk.getLogoType(),
      this.verLabel,
      keepsPartnerLogo ? null : this.p_otherLogo,
    );
    // Version 1.2 with hot version 7 reads "V1.2_7".
    this.versionLabel.string = `V${ConstantVals.version}_${ConstantVals.hotVersion}`;
    this.chanenlelabel.string = ConstantVals.channelId;

    const loginType = sdk.getLoginType();
    const isPlainPage = loginType === sdk.oneLoingType && !host.device.native;
    if (loginType === sdk.tpH5LoginType || sdk.getIsQzone() || isPlainPage) this.p_zxNode.active = false;
  }

  private checkQzone(): void {
    if (!MySdk.ins.getIsQzone()) return;
    this.p_topRightLayout.node.anchorX = 0;
    // Applies the new anchor to the children at once.
    this.p_topRightLayout.updateLayout();
    this.verLabel.node.active = false;
    this.p_qzoneVerSp.node.active = true;
  }

  /** A touch that passes the front node and never reaches the back one was taken by a control. */
  private autoLoginListern(): void {
    const { _touchNodeHigh: front, _touchNodeLow: back } = this;
    // Without this the front node would keep each touch, and no control beneath it would react.
    front.swallowsTouches = false;
    front.on('touchStart', () => (this._isButtonClick = true), this);
    back.on('touchStart', () => (this._isButtonClick = false), this);
    // Decided at the end of the touch, when both start handlers have run. On open water the front
    // sets true and the back false, so the count goes on; on a button true remains and the count
    // is cancelled.
    front.on('touchEnd', () => this._isButtonClick && LoginUtil.instance.cancelDefaultLogin(), this);
  }
}

function reportStartUpTime(): void {
  if (!GameUtil._nStartTime || GameUtil._bSendALDData) return;
  // Rounded down: a start at 1200 and a clock at 4900 give 3700 milliseconds, reported as "3".
  const seconds = Math.floor((clock.elapsed() - GameUtil._nStartTime) / 1000);
  MySdk.ins.aldSendEvent('gameIconToLoginEvent', 'gameIconToLogin', `${seconds}`);
  // Zero counts as no start time, so a return to this scene reports nothing more.
  GameUtil._nStartTime = 0;
}

/** Nothing reconnects in this scene, so the player learns at once that another touch is needed. */
function reportLostConnection(): void {
  // Goes first, so that the layer of a login under way does not stay over the buttons.
  ResourceLoadUtil.closeLoadLayer();
  tellLineLost();
}
