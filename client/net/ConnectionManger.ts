import { CmdCode } from '@game/common/proto';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { gameState } from '@game/client/util/gameutil/gameState';
import { services } from '@game/client/util/services';
import { closeLoadLayer } from '@game/client/util/tips/waitLayers';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { events, log, scenes } from '@game/engine';
import { firstEvent } from './firstEvent';
import { haltRoomPlay } from './haltRoomPlay';
import { SLOWEST_ANSWER_MS, SLOWEST_ANSWER_SECONDS } from '@game/common/slowestAnswer';
import { closeDrawViews } from './timeAway';
import { unlessAnswered } from './unlessAnswered';
import { WebSocketUtil } from './WebSocketUtil';

/** How an attempt ends. After `loginFailed` and `loginGameFailed` another may follow; the rest are final. */
const Outcome = {
  loginSucess: 0,
  loginFailed: 1,
  loginGameSucess: 2,
  loginGameFailed: 3,
  loginGameFailedSceneInHall: 4,
  FailedSceneInLogin: 5,
  FailedSceneInLoading: 6,
  loginGameFailedRoomClose: 7,
} as const;

type Outcome = (typeof Outcome)[keyof typeof Outcome];
type Report = (outcome: Outcome) => void;

const REPLY_WAIT_MS = 2000;
/**
 * A room login takes two round trips, so on a slow line it outlasts the attempt that began it. If each attempt began it
 * anew, it would never end, and the player would be logged out.
 */
const ROOM_LOGIN_MS = 2 * SLOWEST_ANSWER_MS;

/** Knows the current scene, and after a lost connection brings the player back to it. */
export class ConnectionManger {
  static readonly instance = new ConnectionManger();

  readonly _reConnectCodeList = Outcome;
  lastCurrentSceneName = '';
  /** The server's status has been asked for during the present loss. */
  isQueryServerMaintain = false;
  /** The room login under way is a reconnection's, so its reply must not change the scene. */
  netDutdownConnectionGame = false;
  isConnectioningLogin = false;
  isConnectioningGame = false;
  istry = false;

  private _curentSceneName = '';
  /** The lock: an attempt is under way. */
  private _isConnectioning = false;
  private _reConnectPopIsExist = false;
  private _isInLoadingReConnect = false;
  /** The room login under way. Further attempts wait for it instead of starting over. */
  private roomLogin: Promise<Outcome> | null = null;

  static startAllWatch(): void {
    ConnectionManger.instance.registerReconnectNotify();
  }

  static loginOut(): void {
    ConnectionManger.instance.reSetInLoadingReConnectStatus();
    services.GameUtil.loginOut({ thrownOut: true });
  }

  static getIsConnection(): boolean {
    const { isConnectioningLogin, isConnectioningGame } = ConnectionManger.instance;
    log.info('_isConnectioningLogin', isConnectioningLogin, '_isConnectioningGame', isConnectioningGame);
    return isConnectioningLogin && isConnectioningGame;
  }

  get curentSceneName(): string {
    return this._curentSceneName;
  }

  set curentSceneName(name: string) {
    log.info('我从=>', this._curentSceneName, '跳转到==>', name);
    this._curentSceneName = name;
    this.netDutdownConnectionGame = false;
  }

  checkCurrentScene(name: string): boolean {
    return this._curentSceneName === name;
  }

  getConnectStatus(): boolean {
    return this._isConnectioning;
  }

  setConnectLockStatus(isLocked: boolean): void {
    this._isConnectioning = isLocked;
  }

  getReConnectPopIsExist(): boolean {
    return this._reConnectPopIsExist;
  }

  setReConnectPopStatus(isOpen: boolean): void {
    this._reConnectPopIsExist = isOpen;
  }

  /** The connection was lost in the loading or the login scene; the scene loader acts on it. */
  getInLoadingReConnectStatus(): boolean {
    return this._isInLoadingReConnect;
  }

  setInLoadingReConnectStatus(isLost = true): void {
    this._isInLoadingReConnect = isLost;
  }

  reSetInLoadingReConnectStatus(): void {
    this._isInLoadingReConnect = false;
  }

  resetIsQueryServerMaintain(): void {
    this.isQueryServerMaintain = false;
  }

  registerReconnectNotify(): void {
    this.offReconnectNotify();
    events.on(ConstantVals.RECONNECT_RUN, this.notifyReConnectRun, this);
    for (const scene of [ConstantVals.HALLSCENENAME, ConstantVals.GAMESCENENAME]) {
      events.on(ConstantVals.SCENE_LOADED + scene, this.settleArrival, this);
    }
  }

  offReconnectNotify(): void {
    events.targetOff(this);
  }

  stopReConnection(): void {
    events.emit(ConstantVals.RECONNECT_STOP);
    events.emit(ConstantVals.CLOSELOGINNETCUTEVENT);
  }

  /** `fromClose` tells the socket's first report from the net-cut view's further tries. */
  notifyReConnectRun(_count: number, fromClose = false): void {
    if (gameState.globalDataInfo.bLoginOther || this._isConnectioning || this.inLoginScene) return;
    if (!this.isQueryServerMaintain) {
      services.LoginManger.queryServerStatus();
      this.isQueryServerMaintain = true;
    }
    this.loginNetCut(outcome => this.conclude(outcome, fromClose));
  }

  /** Makes one attempt to reconnect, in the way that suits the current scene. */
  loginNetCut(report: Report, showView = false): void {
    this._isConnectioning = true;
    log.info('网络连接断开了所在场景是:', this._curentSceneName);
    switch (this._curentSceneName) {
      case ConstantVals.GAMESCENENAME:
        haltRoomPlay();
        void this.rejoinRoom().then(report);
        closeDrawViews();
        events.emit(ConstantVals.GAMECONNECTCLOSE);
        break;
      case ConstantVals.HALLSCENENAME:
        events.emit(ConstantVals.HALLCONNECTCLOSE);
        void this.rejoinHall().then(report);
        break;
      case ConstantVals.QMFDSCENE:
      case ConstantVals.MATCHFISHGAMESCENENAME:
      case ConstantVals.SGJSCENENAME:
        services.GameUtil.gotoScene(ConstantVals.HALLSCENENAME);
        events.emit(ConstantVals.SMALLGAMELOST);
        void this.rejoinHall().then(report);
        break;
      case ConstantVals.LOADINGSCENENAME:
        this.setInLoadingReConnectStatus();
        report(Outcome.FailedSceneInLoading);
        break;
      case ConstantVals.LONGINSCENENAME:
        this.setInLoadingReConnectStatus();
        return report(Outcome.FailedSceneInLogin);
      default:
        this._isConnectioning = false;
    }
    if (!showView) return;
    services.PopLayerManger.closeView(ViewConstantVals.LOGINNETCUTVIEW);
    void services.PopLayerManger.popView(ViewConstantVals.LOGINNETCUTVIEW, undefined, scenes.current);
  }

  /** Asks for the player's seat, once both servers have been logged into. Without a seat the room is a dead end. */
  loginToLoginAndGame(): void {
    const room = scenes.current;
    const isMatch = gameState.gameType === ConstantVals.GAME_TYPE_MATCH;
    const cmd = isMatch ? CmdCode.GAME_SERVER_MATCH_SIT_DOWN : CmdCode.GAMESERVER_ENTERROOM_BYMOBILE;
    WebSocketUtil.sendGameMsg(cmd);
    unlessAnswered(cmd, () => room?.isValid && this.loginToLoginAndGame(), SLOWEST_ANSWER_SECONDS);
  }

  private get inLoginScene(): boolean {
    return this.checkCurrentScene(ConstantVals.LONGINSCENENAME);
  }

  private get inRoomScene(): boolean {
    return this.checkCurrentScene(ConstantVals.GAMESCENENAME);
  }

  /** A loss between two scenes starts no attempt, or one for the scene that is being left. This makes up for it. */
  private settleArrival(): void {
    const socket = WebSocketUtil.getWebSocketUil();
    this.reSetInLoadingReConnectStatus();
    if (gameState.lastLoginAccount === null) return;
    const needsStay = this.inRoomScene && services.LoginManger.lastServerid >= 0;
    const { hasStay } = socket;
    if (!socket.isLoggedIn || (needsStay && !hasStay)) socket.reportLoss();
    else if (hasStay && !this.inRoomScene) WebSocketUtil.closeGameSocket();
  }

  private conclude(outcome: Outcome, fromClose: boolean): void {
    log.info('reconnection code:', outcome);
    if (outcome === Outcome.loginSucess || outcome === Outcome.loginGameFailedSceneInHall) {
      events.emit(ConstantVals.REFRESH_ROOM_EVENT);
    }
    const isFinal = outcome !== Outcome.loginFailed && outcome !== Outcome.loginGameFailed;
    if (isFinal) services.PopLayerManger.closeView(ViewConstantVals.LOGINNETCUTVIEW);
    else if (fromClose && !this._reConnectPopIsExist) this.loginNetCut(() => {}, true);
    this._isConnectioning = false;
  }

  private async rejoinHall(): Promise<Outcome> {
    const loggedIn = await this.logInAgain();
    if (this.inLoginScene) {
      WebSocketUtil.getWebSocketUil().closeConnection();
      return Outcome.FailedSceneInLogin;
    }
    this.isConnectioningLogin = false;
    if (!loggedIn) return Outcome.loginFailed;
    // The answer that the player was waiting for was lost with the old connection.
    closeLoadLayer();
    events.emit(ConstantVals.CLOSELOGINNETCUTEVENT);
    events.emit(ConstantVals.CONNECTION_LOGINSUCESS);
    return Outcome.loginSucess;
  }

  private async rejoinRoom(): Promise<Outcome> {
    this.netDutdownConnectionGame = true;
    if (!this.roomLogin || !isStillLoggedIn()) {
      this.roomLogin = null;
      const loggedIn = await this.logInAgain();
      this.isConnectioningLogin = false;
      if (!loggedIn) return Outcome.loginFailed;
      if (!this.inRoomScene) return Outcome.loginGameFailedSceneInHall;
    }
    const timeOut = firstEvent<Outcome>({}, REPLY_WAIT_MS, Outcome.loginGameFailed);
    return Promise.race([(this.roomLogin ??= this.logIntoGameAgain()), timeOut]);
  }

  private async logInAgain(): Promise<boolean> {
    const { LoginManger } = services;
    this.isConnectioningLogin = true;
    LoginManger.login2(
      gameState.lastLoginAccount ?? '',
      gameState.lastLoginPassword ?? '',
      LoginManger.lastAccountType,
    );
    const answers = { [ConstantVals.LOGINSCUESS]: true, [ConstantVals.RECONNECT_STOP]: false };
    const isBack = (await firstEvent(answers, REPLY_WAIT_MS, false)) && isStillLoggedIn();
    // The server doesn't tell again what was bought, won or spent as the line broke.
    if (isBack) services.GameUtil.sendQueryThinPackInfo();
    return isBack;
  }

  /** A success seats the player, whether or not an attempt still waits for it. */
  private logIntoGameAgain(): Promise<Outcome> {
    const { LoginManger } = services;
    this.isConnectioningGame = true;
    // The guard against a second press still counts a login that was lost with the old connection.
    gameState.globalDataInfo.bSendGameLgin = false;
    LoginManger.returnToRoom();
    const answers = {
      [ConstantVals.LOGINGAMESCUESS]: Outcome.loginGameSucess,
      [ConstantVals.RECONNECT_STOP]: Outcome.loginGameFailed,
      [ConstantVals.GOTOSCENENOTIFY]: Outcome.loginGameFailedSceneInHall,
      [ConstantVals.LOGINGAMEROOMCLOSE]: Outcome.loginGameFailedRoomClose,
    };
    const login = firstEvent<Outcome>(answers, ROOM_LOGIN_MS, Outcome.loginGameFailed).then((outcome): Outcome => {
      const isOvertaken = this.roomLogin !== login;
      if (!isOvertaken || !this.roomLogin) this.isConnectioningGame = false;
      if (isOvertaken) return Outcome.loginGameFailed;
      this.roomLogin = null;
      return this.sitDownAfter(outcome);
    });
    return login;
  }

  private sitDownAfter(outcome: Outcome): Outcome {
    const hasLeft = outcome === Outcome.loginGameFailedSceneInHall;
    if (hasLeft || outcome === Outcome.loginGameFailed) return outcome;
    if (outcome === Outcome.loginGameSucess && !isStillLoggedIn()) return Outcome.loginGameFailed;
    this.netDutdownConnectionGame = false;
    if (outcome === Outcome.loginGameFailedRoomClose) return outcome;
    events.emit(ConstantVals.CLOSELOGINNETCUTEVENT);
    this.loginToLoginAndGame();
    return outcome;
  }
}

/** A login's reply can outlive its socket in the dispatcher's queue, and during an attempt nobody reports that loss. */
function isStillLoggedIn(): boolean {
  return WebSocketUtil.getWebSocketUil().isLoggedIn;
}
