import { CLOSEGAMECODE, decodeFrame, encodeFrame, GAMECODE, HEADER_LENGTH, LOGINCODE } from '@game/common/frame';
import type { Component } from '@game/engine';

/** A question that the game has asked again by itself, only to see whether the answer still holds. */
export interface Check {
  /** Whether the listener is to hear the answer. `isKnown` if the answer is the same that it heard last. */
  concerns(listener: Component, isKnown: boolean): boolean;
}

/** Attached to a question, and to a frame after receipt. */
export interface FrameExt {
  /** The player whom the frame concerns was away, or has gone. Listeners take the news in, but play no effects. */
  offLineMsg?: boolean;
  /** The question was asked only as a check. */
  check?: Check;
}

/** One frame on its way to or from the server. */
export class FBMessage {
  static readonly LOGINCODE = LOGINCODE;
  static readonly GAMECODE = GAMECODE;
  static readonly CLOSEGAMECODE = CLOSEGAMECODE;
  static readonly head_legth = HEADER_LENGTH;

  ext: FrameExt | null = null;
  /** The question that a received frame answers, if it answers one. */
  question: FBMessage | null = null;
  /** The length that the header of a received frame states. */
  length = 0;

  private constructor(
    public mainCode: number,
    private cmd: number,
    public userId: number,
    private body: Uint8Array | null,
  ) {}

  static buildPBMessage(mainCode: number, cmd: number, userId: number, body: Uint8Array | null): FBMessage {
    return new FBMessage(mainCode, cmd, userId, body);
  }

  /** The command number; negative in an internal frame. */
  get code(): number {
    return this.cmd;
  }

  get bytes(): Uint8Array | null {
    return this.body;
  }

  getSendBuffer(): Uint8Array {
    return encodeFrame({ mainCode: this.mainCode, cmd: this.cmd, userId: this.userId, body: this.body });
  }

  /** False, with the frame left as it was, when the message is too short to be one. */
  readBuffer(message: Uint8Array): boolean {
    const frame = decodeFrame(message);
    if (!frame) return false;
    this.mainCode = frame.mainCode;
    this.length = frame.length;
    this.cmd = frame.cmd;
    this.userId = frame.userId;
    this.body = frame.body;
    return true;
  }
}
