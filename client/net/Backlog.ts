import type { FBMessage } from '@game/client/mesgutil/FBMessage';
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { log } from '@game/engine';
import { isQuestion, LOGIN_COMMANDS, SPECIAL_COMMANDS } from './commandLists';
import { waitForAnswer } from './waitForAnswer';

/** The frames that wait for the connection, and the rules of which of them go on, and when. */
export class Backlog {
  /** Sent while no socket was open. */
  private msg: FBMessage[] = [];
  /** The room login that waits for the end of the previous stay. An older one would lead into another room first. */
  private gamemsg: FBMessage | null = null;
  /** Special pushes that arrived on a closed socket. */
  private _erroNetMessageList: FBMessage[] = [];

  constructor(private readonly send: (frame: FBMessage) => void) {}

  get hasRoomLogin(): boolean {
    return this.gamemsg !== null;
  }

  park(frame: FBMessage): void {
    log.info('预备发送数据命令号:', frame.code);
    // The reply to an older attempt would be taken for this one, and its account kept with the wrong password.
    if (LOGIN_COMMANDS.has(frame.code)) this.msg = this.msg.filter(({ code }) => code !== frame.code);
    this.msg.push(frame);
  }

  /** Null when the player has turned to something else. */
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

  /** The server knows whose they are, so the special commands go out, and whatever else waited is stale. */
  sendParked(): void {
    for (const frame of firstOfEach(this.msg.splice(0), SPECIAL_COMMANDS)) {
      this.send(frame);
      // Whoever pressed again before he sees what he has bought would pay twice.
      if (!isQuestion(frame.code)) waitForAnswer(frame.code);
    }
  }

  /** The player is back where he was, and there those listen who show him what has come. */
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
