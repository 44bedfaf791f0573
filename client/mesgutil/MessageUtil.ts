import { CLOSEGAMECODE, LOGINCODE, READYSUCC } from '@game/common/frame';
import { CmdCode } from '@game/common/proto';
import { FBMessage } from './FBMessage';

/** The user id of heartbeats and internal frames. */
export const NO_USER = -1;

/** Builds frames, and names the pseudo codes by which the socket reports on itself. */
export class MessageUtil {
  static readonly OPENSUCC = -100;
  /** Open to listeners, but never produced. */
  static readonly CLOSECODE = -200;
  static readonly ERRORCODE = -300;
  /** The server has not answered for so long that the line may be dead. */
  static readonly DOUBTCODE = -400;
  static readonly READYSUCC = READYSUCC;

  static buildPbMessage(mainCode: number, cmd: number, userId: number, body: Uint8Array | null): FBMessage {
    return FBMessage.buildPBMessage(mainCode, cmd, userId, body);
  }

  static buildPbMessageForNoData(): FBMessage {
    return FBMessage.buildPBMessage(LOGINCODE, 0, NO_USER, null);
  }

  /** Null when the message is too short to be a frame. */
  static read(message: Uint8Array): FBMessage | null {
    const frame = MessageUtil.buildPbMessageForNoData();
    return frame.readBuffer(message) ? frame : null;
  }

  /** Undefined for a number that the protocol doesn't know. */
  static nameOf(cmd: number): string | undefined {
    if (cmd === READYSUCC) return 'READYSUCC';
    return cmd === CLOSEGAMECODE ? 'CLOSEGAMECODE' : CmdCode[cmd];
  }
}
