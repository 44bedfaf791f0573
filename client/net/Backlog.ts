import type { FBMessage } from '@game/client/mesgutil/FBMessage';
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { log } from '@game/engine';
import { isQuestion, LOGIN_COMMANDS, SPECIAL_COMMANDS } from './commandLists';
import { waitForAnswer } from './waitForAnswer';

/** The frames that wait for the connection, and the rules of which of them go on, and when. */
export class Backlog {
  /** Frames sent while no socket was open. */
  private msg: FBMessage[] = [];
  /**
   * The room login that waits for the end of the previous stay: only the last one, since the player wants that room.
   */
  private gamemsg: FBMessage | null = null;
  /** Special pushes that arrived on a closed socket. */
  private _erroNetMessageList: FBMessage[] = [];

  constructor(private readonly send: (frame: FBMessage) => void) {}

  get hasRoomLogin(): boolean {
    return this.gamemsg !== null;
  }

  park(frame: FBMessage): void {
    log.info('预备发送数据命令号:', frame.code);
    // Only the last login waits. Its password would be stored if the reply to an older one were taken for its own.
    if (LOGIN_COMMANDS.has(frame.code)) this.msg = this.msg.filter(({ code }) => code !== frame.code);
    this.msg.push(frame);
  }

  /** Pass null when the player has turned to something else. */
  parkRoomLogin(frame: FBMessage | null): void {
    this.gamemsg = frame;
  }

  hold(frame: FBMessage): void {
    log.info('ErrorMessage Push code:', frame.code);
    this._erroNetMessageList.push(frame);
  }

  /** The server is ready: one login and one registration may go out. */
  startConnection(): void {
    // A room login left over from a lost connection would go out ahead of the next one, perhaps for another room.
    this.gamemsg = null;
    for (const frame of firstOfEach(this.msg, LOGIN_COMMANDS)) {
      log.info('ErrorMessage Push code:', frame.code);
      this.send(frame);
    }
  }

  sendRoomLogin(): void {
    const frame = this.gamemsg;
    this.gamemsg = null;
    if (frame) this.send(frame);
  }

  /** Sends the special commands that wait, now that the server knows the player. The others are stale, and dropped. */
  sendParked(): void {
    for (const frame of firstOfEach(this.msg.splice(0), SPECIAL_COMMANDS)) {
      this.send(frame);
      // A player who pressed again before he sees what he has bought would pay twice.
      if (!isQuestion(frame.code)) waitForAnswer(frame.code);
    }
  }

  /** Delivers the pushes that were held. The player is back where he was, and the views that show them listen again. */
  replayHeld(): void {
    log.info('ErrorMessage length:', this._erroNetMessageList.length);
    for (const frame of this._erroNetMessageList.splice(0)) {
      frame.ext = { offLineMsg: true };
      log.info('ErrorMessage code:', frame.code);
      HandleMsgPack.getHandleMsgPack().pushMsg(frame);
    }
  }

  clearParked(): void {
    this.msg = [];
  }

  clearHeld(): void {
    this._erroNetMessageList = [];
  }
}

function firstOfEach(frames: readonly FBMessage[], commands: ReadonlySet<number>): FBMessage[] {
  const wanted = new Set(commands);
  return frames.filter(frame => wanted.delete(frame.code));
}
