import { CmdCode, type Draft, type MessageType } from '@game/common/proto';
import type { FrameExt } from '@game/client/mesgutil/FBMessage';
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { events, log } from '@game/engine';
import { isRepeated } from '@game/client/util/playerAsked';
import { blockUntilReply } from './blockUntilReply';
import { isQuestion } from './commandLists';
import { sameBytes } from './sameBytes';
import { WebSocketUtil } from './WebSocketUtil';

/** Emitted with whatever a component sends. */
export const COMPONENT_SENDS = 'COMPONENT_SENDS';

/** Null for a command without a body. */
type BodyType<T> = MessageType<T> | null;
type Listener<Resp> = (resp: NoInfer<Resp>, ext: FrameExt | null) => void;

/** Whether the player has asked for a deed before he could see its price. */
const isUnseenDeed = (cmd: number): boolean => isRepeated() && !isQuestion(cmd);

/**
 * The base of every component that talks to the server. Its listeners end with it.
 * The log gets the names of commands but never their records, which carry passwords, codes and identity numbers.
 */
export class WebsocketComponent extends ResourceKeepComponent {
  private hasListened = false;
  private _banClick = false;
  private _banClickInterval = 0.2;

  /** Hears every frame of the command: replies to anybody's requests, and pushes. */
  listen<Resp = null>(cmd: number, type: BodyType<Resp>, callback: Listener<Resp>): void {
    let heard: Uint8Array | null | undefined;
    HandleMsgPack.getHandleMsgPack().regCmd(this, cmd, (_cmd, bytes, _target, ext) => {
      if (!this.isValid) return;
      if (ext?.check && !ext.check.concerns(this, sameBytes(heard, bytes))) return;
      heard = bytes;
      const resp = type ? type.decode(bytes) : (null as Resp);
      log.info('收到消息:', CmdCode[cmd], cmd);
      callback.call(this, resp, ext);
    });
    this.endListenersWithThis();
  }

  /** The next frame of the command ends all of this component's listeners for it. */
  once<Resp = null>(cmd: number, type: BodyType<Resp>, callback: Listener<Resp>): void {
    this.listen(cmd, type, (resp, ext) => {
      HandleMsgPack.getHandleMsgPack().popRegCmdForTargetAndCmd(this, cmd);
      callback.call(this, resp, ext);
    });
  }

  /** Sends the command, unless it is a deed that the player has asked for before he could see its price. */
  sendLoginMsg<Req>(cmd: number, type?: BodyType<Req>, record?: NoInfer<Draft<Req>>): void {
    if (isUnseenDeed(cmd)) return;
    events.emit(COMPONENT_SENDS, this, cmd);
    WebSocketUtil.sendLoginMsg(cmd, requestBody(cmd, type, record));
  }

  sendGameMsg<Req>(cmd: number, type?: BodyType<Req>, record?: NoInfer<Draft<Req>>): void {
    events.emit(COMPONENT_SENDS, this, cmd);
    WebSocketUtil.sendGameMsg(cmd, requestBody(cmd, type, record));
  }

  /** Resolves with the next frame of the command, whoever asked for it. Stays pending when none comes. */
  fetchLoginData<Resp = null, Req = never>(
    cmd: number,
    respType: BodyType<Resp>,
    reqType?: BodyType<Req>,
    record?: NoInfer<Draft<Req>>,
  ): Promise<Resp> {
    const reply = this.nextFrame(cmd, respType);
    this.sendLoginMsg(cmd, reqType, record);
    return reply;
  }

  fetchGameData<Resp = null, Req = never>(
    cmd: number,
    respType: BodyType<Resp>,
    reqType?: BodyType<Req>,
    record?: NoInfer<Draft<Req>>,
  ): Promise<Resp> {
    const reply = this.nextFrame(cmd, respType);
    this.sendGameMsg(cmd, reqType, record);
    return reply;
  }

  /**
   * A fetch for a player's touch: input is blocked until it ends. Gives null after a refusal, a lost connection or too
   * long a wait, and for a deed that the player has asked for before he could see its price. It never resolves for a
   * destroyed component, so the code behind it needs no validity test.
   */
  askLoginData<Resp, Req = never>(
    cmd: number,
    respType: MessageType<Resp>,
    reqType?: BodyType<Req>,
    record?: NoInfer<Draft<Req>>,
  ): Promise<Resp | null> {
    if (isUnseenDeed(cmd)) return Promise.resolve(null);
    const reply = blockUntilReply(this, cmd, respType);
    this.sendLoginMsg(cmd, reqType, record);
    return reply;
  }

  askGameData<Resp, Req = never>(
    cmd: number,
    respType: MessageType<Resp>,
    reqType?: BodyType<Req>,
    record?: NoInfer<Draft<Req>>,
  ): Promise<Resp | null> {
    if (isUnseenDeed(cmd)) return Promise.resolve(null);
    const reply = blockUntilReply(this, cmd, respType);
    this.sendGameMsg(cmd, reqType, record);
    return reply;
  }

  /**
   * Whether the component shows what other players do, or what ends at a time that it isn't told. The server announces
   * neither, so an open view asks for it now and again.
   */
  get showsOthers(): boolean {
    return false;
  }

  /**
   * Whether a new answer to the command would suit what is shown now. Return false while an animation runs that it
   * would disturb, and for a page that isn't in front. `playTurn` and a ban on clicks see to that by themselves.
   */
  wants(_cmd: number): boolean {
    return !this._banClick;
  }

  /** True when the click is to be ignored. A click that passes starts a short ban. */
  getAutoBanClick(options?: { banClickInterval?: number }): boolean {
    if (this._banClick) return true;
    this._banClickInterval = options?.banClickInterval ?? this._banClickInterval;
    this._banClick = true;
    this.scheduleOnce(this.liftBan, this._banClickInterval);
    return false;
  }

  setBankClickInterval(seconds: number): void {
    this._banClickInterval = seconds;
  }

  /** A ban set by hand lasts until it is lifted by hand. */
  setBankClick(isBanned: boolean): void {
    this.unschedule(this.liftBan);
    this._banClick = isBanned;
  }

  getBankClick(): boolean {
    return this._banClick;
  }

  private liftBan(): void {
    this._banClick = false;
  }

  // Not in `onDestroy`, which a component that never loaded doesn't get.
  private endListenersWithThis(): void {
    if (this.hasListened) return;
    this.hasListened = true;
    this.whenDestroyed(() => HandleMsgPack.getHandleMsgPack().popRegCmdForTarget(this));
  }

  private nextFrame<Resp>(cmd: number, type: BodyType<Resp>): Promise<Resp> {
    return new Promise(resolve => this.once(cmd, type, resolve));
  }
}

function requestBody<Req>(cmd: number, type?: BodyType<Req>, record: Draft<Req> = {}): Uint8Array | null {
  log.info('发送消息:', CmdCode[cmd], cmd);
  return type ? type.encode(record) : null;
}

declare module '@game/engine' {
  interface GlobalEvents {
    [COMPONENT_SENDS]: [sender: WebsocketComponent, cmd: number];
  }
}
