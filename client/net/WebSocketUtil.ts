import { CLOSEGAMECODE, GAMECODE, LOGINCODE } from '@game/common/frame';
import { buildProto, CmdCode } from '@game/common/proto';
import { commandAnswered } from '@game/client/mesgutil/commandAnswered';
import type { FBMessage, FrameExt } from '@game/client/mesgutil/FBMessage';
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { MessageUtil, NO_USER } from '@game/client/mesgutil/MessageUtil';
import { settings } from '@game/client/settings';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { gameState } from '@game/client/util/gameutil/gameState';
import { noteServerTime } from '@game/client/util/math/serverTime';
import { ANSWER_OVERDUE, abandonPlays, awaitAnswer, isGivenUp } from '@game/client/util/lostAnswers';
import { isSentTwice, noteRequest } from '@game/client/util/playerAsked';
import { services } from '@game/client/util/services';
import { appState, clock, events, host, log, type Socket, type TimerHandle } from '@game/engine';
import { Backlog } from './Backlog';
import {
  goesOnce,
  LOGIN_COMMANDS,
  PAYS_UNASKED,
  ROOM_LOGIN_COMMANDS,
  SEAT_COMMANDS,
  SPECIAL_COMMANDS,
} from './commandLists';
import { admit, readFrame, replayCachedReply } from './inbound';
import { isLateFish } from './lateFish';
import { Line } from './Line';
import { askAgain, noteQuestion, noteReturn } from './questions';
import { sameBytes } from './sameBytes';
import { closeDrawViewsLater, settleReturn } from './timeAway';

const HEARTBEAT_MS = 10_000;
const OWN_CLOSE_CODE = 3006;
/** How long a system may go on repeating what was sent on a socket that has been closed. */
const STRAY_MS = 120_000;

/** The one connection, which carries both channels. It connects when something is sent and reports when it is lost. */
export class WebSocketUtil {
  private static instance?: WebSocketUtil;
  private static address?: string;

  /** The game server has confirmed the end of the previous stay. */
  isCheckInOver = false;
  isBackGround = false;

  readonly line = new Line({
    onOpen: () => this.onOpen(),
    onMessage: (socket, message) => this.onMessage(socket, message),
    onError: () => this.onError(),
    onClose: socket => this.onClose(socket),
    onDoubt: () => this.onDoubt(),
    onSilence: () => this.onSilence(),
  });
  /** The socket that delivered the last login reply. */
  private loginSocket: Socket | null = null;
  /** The login that the server has yet to answer on this connection. */
  private login: FBMessage | null = null;
  /** Until this time, a login that was sent on an abandoned line may still reach the server. */
  private strayLoginUntil = 0;
  private readonly backlog = new Backlog(frame => this.transmit(frame));
  private isReachingServer = false;
  private readonly dispatcher = HandleMsgPack.getHandleMsgPack();
  /** The client itself asked for the close that is under way. */
  private isActiveCloe = false;
  private _isConnectGame = false;
  private _isBackGroundConnectClose = false;
  private intervalId?: TimerHandle;
  private _timeID?: TimerHandle;

  private constructor() {
    const { dispatcher, backlog } = this;
    const inRoom = () => services.ConnectionManger.instance.checkCurrentScene(ConstantVals.GAMESCENENAME);
    dispatcher.regCmd(this, MessageUtil.READYSUCC, () => backlog.startConnection());
    dispatcher.regCmd(this, CLOSEGAMECODE, this.onGameStayEnded);
    dispatcher.regCmd(this, CmdCode.TIME_SYN, (_cmd, body) => {
      const { serverTime, clinetTime } = buildProto.TimeSynchronizationResp.decode(body);
      noteServerTime(serverTime);
      this.line.hearTime(clinetTime);
    });
    dispatcher.regCmd(this, CmdCode.LOGINSERVER_LOGIN_BYPHONE, () => {
      askAgain(LOGINCODE, WebSocketUtil.sendLoginMsg);
      backlog.sendParked();
      if (!inRoom()) backlog.replayHeld();
    });
    for (const cmd of SEAT_COMMANDS) {
      dispatcher.regCmd(this, cmd, () => {
        if (!inRoom()) return;
        askAgain(GAMECODE, WebSocketUtil.sendGameMsg);
        backlog.replayHeld();
      });
    }
    appState.on('hide', () => this.onHide());
    appState.on('show', () => this.onShow());
    // A hidden page tests the line when it shows again.
    appState.on('online', () => this.isBackGround || this.testLine());
    events.on(ANSWER_OVERDUE, () => this.isBackGround || !this.isLoggedIn || this.line.isSuspect || this.testLine());
  }

  /** The address of every connection: the setting, until a host or the login scene names another. */
  static get WEBSOCKETURL(): string {
    return WebSocketUtil.address ?? settings.serverUrl;
  }

  static set WEBSOCKETURL(address: string) {
    WebSocketUtil.address = address;
  }

  static getWebSocketUil(address?: string): WebSocketUtil {
    if (address) WebSocketUtil.WEBSOCKETURL = address;
    return (WebSocketUtil.instance ??= new WebSocketUtil());
  }

  static sendLoginMsg(cmd: number, body: Uint8Array | null = null): void {
    log.info('send msg id = ', cmd);
    WebSocketUtil.getWebSocketUil().sendMesg(playerFrame(LOGINCODE, cmd, body));
  }

  /** A room login waits for the end of the previous stay; any other command is dropped outside a stay. */
  static sendGameMsg(cmd: number, body: Uint8Array | null = null, ext: FrameExt | null = null): void {
    const socket = WebSocketUtil.getWebSocketUil();
    const frame = Object.assign(playerFrame(GAMECODE, cmd, body), { ext });
    if (ROOM_LOGIN_COMMANDS.has(cmd)) return socket.backlog.parkRoomLogin(frame);
    if (!socket.hasStay) return noteQuestion(frame);
    log.info('send gamemsg id = ', cmd);
    socket.sendMesg(frame);
  }

  /** Ends the stay on the game server, and gives up the room that was to come after it. */
  static closeGameSocket(): void {
    const socket = WebSocketUtil.getWebSocketUil();
    const { hasStay } = socket;
    socket.backlog.parkRoomLogin(null);
    events.emit(ConstantVals.NEED_CLOSE_SPECIAL_POPVIEW);
    events.emit(ConstantVals.GAME_PING_STOP);
    socket.sendMesg(playerFrame(GAMECODE, CLOSEGAMECODE, null));
    socket.isCheckInOver = false;
    if (hasStay) abandonPlays();
  }

  static setGameConnection(isConnected = true): void {
    WebSocketUtil.getWebSocketUil()._isConnectGame = isConnected;
  }

  static clearLoginReadCmd(): void {
    WebSocketUtil.getWebSocketUil().backlog.clearParked();
  }

  /** The game channel is logged in. */
  get isConnectGame(): boolean {
    return this._isConnectGame;
  }

  /** The game channel is logged in, and the player is not on the way out. */
  get hasStay(): boolean {
    return this.isConnectGame && this.isCheckInOver;
  }

  get isLeaving(): boolean {
    return this.isConnectGame && !this.isCheckInOver;
  }

  get isOpen(): boolean {
    return this.line.socket?.state === 'open';
  }

  /** The server may not know an open socket: what is sent after a loss opens a new one, which isn't logged in yet. */
  get isLoggedIn(): boolean {
    return this.isOpen && this.line.socket === this.loginSocket;
  }

  checkSpecialCmd(cmd: number): boolean {
    return SPECIAL_COMMANDS.has(cmd);
  }

  checkLoginCmd(cmd: number): boolean {
    return LOGIN_COMMANDS.has(cmd);
  }

  sendMesg(frame: FBMessage): void {
    // The second press of a double tap would pay again.
    if (goesOnce(frame.code) && isSentTwice(frame)) log.info('Not answered yet:', frame.code);
    else this.transmit(frame);
  }

  private transmit(frame: FBMessage): void {
    const mayPay = noteRequest(frame) || PAYS_UNASKED.has(frame.code);
    if (mayPay && HandleMsgPack.getHandleMsgPack().hasListener(frame.code)) awaitAnswer(frame.code);
    noteQuestion(frame);
    if (gameState.globalDataInfo.bLoginOther) {
      events.emit(ConstantVals.GAMEFIRECUTDOWNCLOSE);
      log.info('被顶号了....');
    } else if (this.line.socket?.state === 'open' && this.line.url === WebSocketUtil.WEBSOCKETURL) {
      if (this.isOvertaken(frame)) {
        this.renewLine();
        return this.backlog.park(frame);
      }
      // The server would not know yet whose purchase it is.
      if (this.checkSpecialCmd(frame.code) && !this.login && !this.isLoggedIn) return this.backlog.park(frame);
      replayCachedReply(frame);
      this.line.socket.send(frame.getSendBuffer());
      if (frame.code === CmdCode.TIME_SYN) this.line.expectAnswer(this.login !== null);
      if (frame.code !== CmdCode.LOGINSERVER_LOGIN_BYPHONE) return;
      this.login = frame;
      askTime();
    } else {
      this.backlog.park(frame);
      void this.reachServer();
    }
  }

  /** Connects, once the code that hears the server's answers has been loaded. */
  private async reachServer(): Promise<void> {
    if (this.isReachingServer) return;
    this.isReachingServer = true;
    const isPrepared = await services.LoginManger.prepare().then(
      () => true,
      () => false,
    );
    this.isReachingServer = false;
    if (isPrepared) this.getWebSocket(WebSocketUtil.WEBSOCKETURL);
    else this.reportLoss();
  }

  /** Another login waits for its answer, which would be taken for the new one's. A wrong password would be stored. */
  private isOvertaken({ code, bytes }: FBMessage): boolean {
    return code === CmdCode.LOGINSERVER_LOGIN_BYPHONE && this.login !== null && !sameBytes(this.login.bytes, bytes);
  }

  /** Makes sure that a connection to the address exists or is being made. */
  getWebSocket(url: string): Socket {
    this.line.hurry();
    const current = this.line.socket;
    if (!current || countsAsClosed(current)) return this.connect(url);
    if (current.state !== 'open' || this.line.url === url) return current;
    current.close();
    return this.connect(url);
  }

  /** The client's own close, after which nothing reconnects. */
  closeConnection(): void {
    this.isActiveCloe = true;
    if (this.isOpen) this.line.close(OWN_CLOSE_CODE, '客户端主动断开');
    this.backlog.clearParked();
  }

  clearErrorNetMessage(): void {
    this.backlog.clearHeld();
  }

  /** Starts a reconnection: now, or on the return from the background. */
  reportLoss(): void {
    if (this.isBackGround) this.setBackGroundConnectClose();
    else events.emit(ConstantVals.RECONNECT_RUN, 1, true);
  }

  setBackGroundConnectClose(): void {
    this._isBackGroundConnectClose = true;
    log.info('ErrorMessage setBackGroundConnectClose');
  }

  reSetBackGroundConnectClose(): void {
    this._isBackGroundConnectClose = false;
  }

  checkBackGroundConnectClose(): void {
    log.info('ErrorMessage checkBackGroundConnectClose:', this._isBackGroundConnectClose);
    if (this._isBackGroundConnectClose) events.emit(ConstantVals.RECONNECT_RUN, 1, true);
    this.reSetBackGroundConnectClose();
  }

  /**
   * The server takes a login that arrives late for another device's, and throws the player out. If that may have
   * happened, this gives true and brings him back at once. A player who isn't logged in has been refused instead.
   */
  outlivesStrayLogin(): boolean {
    if (!this.isLoggedIn || clock.elapsed() >= this.strayLoginUntil) return false;
    this.strayLoginUntil = 0;
    this.onSilence();
    return true;
  }

  private connect(url: string): Socket {
    this.leaveLogin();
    const socket = this.line.connect(url);
    services.ConnectionManger.startAllWatch();
    return socket;
  }

  /** Replaces the line. A login that is still to be answered goes out again on the new one. */
  private renewLine(): void {
    this.intervalId?.cancel();
    if (this.login) this.backlog.park(this.login);
    this.leaveLogin();
    this.line.renew();
  }

  private leaveLogin(): void {
    if (this.login) this.strayLoginUntil = clock.elapsed() + STRAY_MS;
    this.login = null;
  }

  private onOpen(): void {
    this.isActiveCloe = false;
    this.dispatcher.pushMsg(bareFrame(LOGINCODE, MessageUtil.OPENSUCC));
    log.info(this.line.url, '连接已经打开');
    this.intervalId?.cancel();
    this.intervalId = clock.setInterval(() => this.beat(), HEARTBEAT_MS);
  }

  private onMessage(socket: Socket, message: Uint8Array): void {
    const frame = readFrame(message, this.line.url);
    if (!frame) return;
    // What an abandoned line still delivers is stale, and may even say that the player has logged in elsewhere.
    if (socket === this.line.socket) this.line.hear();
    else if (!this.checkSpecialCmd(frame.code) || isGivenUp(frame.code)) return;
    if (commandAnswered(frame) === CmdCode.LOGINSERVER_LOGIN_BYPHONE) this.login = null;
    if (frame.code === CmdCode.LOGINSERVER_LOGIN_BYPHONE) {
      this.loginSocket = socket;
      noteReturn(LOGINCODE);
    } else if (SEAT_COMMANDS.has(frame.code)) {
      noteReturn(GAMECODE);
    }
    if (countsAsClosed(socket) && this.checkSpecialCmd(frame.code)) this.backlog.hold(frame);
    else if (!isLateFish(frame.code)) admit(frame, message, this.isBackGround);
  }

  private onError(): void {
    if (!this.isActiveCloe) this.dispatcher.pushMsg(bareFrame(LOGINCODE, MessageUtil.ERRORCODE));
    log.warn('The connection failed:', this.line.url);
    this.isActiveCloe = false;
  }

  private onClose(socket: Socket): void {
    log.info('ErrorMessage onclose1');
    if (services.ConnectionManger.instance.getConnectStatus()) return;
    const wasCurrent = socket === this.line.socket;
    if (!this.isActiveCloe) this.reportLoss();
    this.isActiveCloe = false;
    this._isConnectGame = false;
    // The late close of a replaced socket must not silence its successor.
    if (wasCurrent) this.intervalId?.cancel();
  }

  /** Tells the player, since his shots may count for nothing. It also asks again: perhaps only one answer was lost. */
  private onDoubt(): void {
    askTime();
    if (this.isLoggedIn) this.dispatcher.pushMsg(bareFrame(LOGINCODE, MessageUtil.DOUBTCODE));
  }

  private onSilence(): void {
    log.warn('The server has fallen silent');
    const { isLoggedIn } = this;
    this.renewLine();
    // A player who is logging in does so on the new line.
    if (!isLoggedIn || services.ConnectionManger.instance.getConnectStatus()) return;
    this._isConnectGame = false;
    this.reportLoss();
  }

  /** Call it when something has happened that ends lines without a word. */
  private testLine(): void {
    // Nothing has been sent on a line that is still connecting, so it can be replaced.
    if (this.line.socket?.state === 'connecting') return this.renewLine();
    if (!this.isOpen) return;
    this.line.suspect();
    askTime();
  }

  private beat(): void {
    this.sendMesg(bareFrame(LOGINCODE, CmdCode.SERVER_HEART));
    // A hidden page asks only when it shows again. From that question the server learns what the page has missed.
    if (!this.isBackGround && this.line.isQuiet()) askTime();
    if (this.isConnectGame) this.sendMesg(bareFrame(GAMECODE, CmdCode.SERVER_HEART));
    this.endStayAgain();
  }

  /** Asks again for the end of the stay, as the answer was lost. Until then no shot counts and no other room opens. */
  private endStayAgain(): void {
    const isWaitedFor = this.isConnectGame || this.backlog.hasRoomLogin;
    if (isWaitedFor && !this.isCheckInOver) this.sendMesg(playerFrame(GAMECODE, CLOSEGAMECODE, null));
  }

  private onGameStayEnded(): void {
    this._isConnectGame = false;
    log.info('游戏连接断开了');
    this.isCheckInOver = true;
    this.backlog.sendRoomLogin();
  }

  private onHide(): void {
    this.isBackGround = true;
    if (gameState.globalDataInfo.bDOVARunDraw) this._timeID = closeDrawViewsLater();
    log.info('我被放入到后台了');
  }

  private onShow(): void {
    this._timeID?.cancel();
    this.isBackGround = false;
    settleReturn();
    this.testLine();
    this.checkBackGroundConnectClose();
  }
}

function playerFrame(mainCode: number, cmd: number, body: Uint8Array | null): FBMessage {
  return MessageUtil.buildPbMessage(mainCode, cmd, gameState.userInfo.dwUserID, body);
}

function askTime(): void {
  const question = buildProto.TimeSynchronizationReq.encode({ clinetTime: clock.elapsed() });
  WebSocketUtil.sendLoginMsg(CmdCode.TIME_SYN, question);
}

function bareFrame(mainCode: number, cmd: number): FBMessage {
  return MessageUtil.buildPbMessage(mainCode, cmd, NO_USER, null);
}

/** On native iOS a socket can stay "closing" for good. */
function countsAsClosed({ state }: Socket): boolean {
  return state === 'closed' || (state === 'closing' && host.device.native && host.device.os === 'ios');
}
