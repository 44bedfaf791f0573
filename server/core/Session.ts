import { encodeFrame, LOGINCODE } from '@game/common/frame';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { Peer } from './environment';
import type { Refusal } from './Refusal';

/** One socket. Who speaks on it is known from its login alone, never from what a frame claims. */
export class Session {
  player?: Player;
  /** The server id of the room or the small game that the game channel is logged in to. */
  stay?: number;
  /** What his web requests carry as `sign`. It follows from the password, so it is never saved. */
  sign?: string;
  isOpen = true;

  constructor(
    private readonly peer: Peer,
    private readonly onEnd: (session: Session) => void,
  ) {}

  get address(): string {
    return this.peer.address ?? '';
  }

  send(mainCode: number, cmd: number, body: Uint8Array | null = null): void {
    if (this.isOpen) this.peer.send(encodeFrame({ mainCode, cmd, userId: this.player?.id ?? -1, body }));
  }

  refuse(cmd: number, { code, message }: Refusal): void {
    this.send(LOGINCODE, CmdCode.SERVER_ERROR, buildProto.ErrorMsg.encode({ errorcode: code, msg: message, cmd }));
  }

  /** Cuts the connection from this side. */
  drop(): void {
    if (!this.isOpen) return;
    this.end();
    this.peer.close();
  }

  /** The socket is gone. */
  end(): void {
    if (!this.isOpen) return;
    this.isOpen = false;
    this.onEnd(this);
  }
}
