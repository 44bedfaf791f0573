/*
 * Plays the client's side of the protocol straight against a server in the same process. What a
 * test sends is encoded as a real frame, and the answers are decoded into `inbox`, where they stay
 * until `take`, `takeAll` or `heard` removes them. The methods that send return the peer, so that
 * steps can be chained. Their order matters: `player` needs `logIn` first, and `seat` needs a
 * room.
 */
import { ROOM_KINDS } from '@game/common/data/rooms';
import { CLOSEGAMECODE, decodeFrame, encodeFrame, GAMECODE, LOGINCODE, type ReceivedFrame } from '@game/common/frame';
import { md5 } from '@game/common/md5';
import { buildProto, CmdCode, type Draft, type MessageType } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import { commandName } from '../core/Router';
import type { Connection, GameServer } from '../createServer';
import type { Seat } from '../room/Seat';

/** A client without a screen: it sends what a test tells it to and keeps what the server says. */
export class ScriptedPeer {
  readonly connection: Connection;
  inbox: ReceivedFrame[] = [];
  wasDropped = false;
  private account = '';
  private mainCode = LOGINCODE;

  constructor(private readonly server: GameServer) {
    this.connection = server.connect({
      // Bytes that give no frame add nothing, since the empty list is flattened away.
      send: bytes => this.inbox.push(...[decodeFrame(bytes) ?? []].flat()),
      close: () => (this.wasDropped = true),
    });
  }

  get player(): Player {
    const player = this.server.world.accounts.find(this.account);
    if (!player) throw new Error('This peer has no account');
    return player;
  }

  get seat(): Seat {
    const seat = this.server.world.rooms.seatOf(this.player);
    if (!seat) throw new Error('This peer has no seat');
    return seat;
  }

  send<T>(cmd: number, type?: MessageType<T>, body: Draft<NoInfer<T>> = {}): this {
    // A direct call, so whatever the server answers at once is already in the inbox when `send`
    // returns.
    this.connection.receive(
      encodeFrame({ mainCode: this.mainCode, cmd, userId: -1, body: type?.encode(body) ?? null }),
    );
    return this;
  }

  /** Takes every message of a command out of the inbox. */
  takeAll<T>(cmd: number, type: MessageType<T>): T[] {
    const taken = this.inbox.filter(frame => frame.cmd === cmd);
    // This makes a new array, so a test should read `inbox` afresh and not hold on to it.
    this.inbox = this.inbox.filter(frame => frame.cmd !== cmd);
    return taken.map(frame => type.decode(frame.body));
  }

  /** The latest message of a command. */
  take<T>(cmd: number, type: MessageType<T>): T {
    // Older messages of the same command are dropped with it, so a second `take` needs a new
    // answer.
    const latest = this.takeAll(cmd, type).at(-1);
    if (!latest) throw new Error(`No ${commandName(cmd)} among: ${this.heard().join(', ')}`);
    return latest;
  }

  refusal() {
    return this.take(CmdCode.SERVER_ERROR, buildProto.ErrorMsg);
  }

  /** Empties the inbox and names what was in it. */
  heard(): string[] {
    return this.inbox.splice(0).map(frame => commandName(frame.cmd));
  }

  register(szAccounts: string, password = 'secret'): this {
    // Hashed just as in `logIn`, so that the same password matches there.
    const szLogonPass = md5(password).toUpperCase();
    return this.send(CmdCode.LOGINSERVER_REGIST, buildProto.LoginServerRegistReq, {
      szAccounts,
      szLogonPass,
      szNickName: '游客',
    });
  }

  logIn(szAccounts: string, password = 'secret', deviceId = ''): this {
    // Kept even if the server refuses the login; `player` then throws only if there is no such
    // account.
    this.account = szAccounts;
    const szPassword = md5(password).toUpperCase();
    return this.send(CmdCode.LOGINSERVER_LOGIN_BYPHONE, buildProto.LoginServerLoginMobileReq, {
      szAccounts,
      szPassword,
      szMachineID: deviceId,
      deviceId,
    });
  }

  logInToRoom(gameServerId = ROOM_KINDS[0].serverId): this {
    // From here on every frame carries this code, those of later calls included.
    this.mainCode = GAMECODE;
    return this.send(CLOSEGAMECODE).send(CmdCode.GAMESERVER_LOGIN_BYPHONE, buildProto.LoginServerLoginReq, {
      gameServerId,
    });
  }

  enterRoom(gameServerId?: number): this {
    return this.logInToRoom(gameServerId).send(CmdCode.GAMESERVER_ENTERROOM_BYMOBILE);
  }

  fire(bulletId: number): this {
    return this.send(CmdCode.GAMESERVER_FISHFIRE, buildProto.GameServerFishFireReq, {
      bulletId,
      bulletx: 568,
      bulletangle: 4.7,
    });
  }

  /**
   * The default reads `seat`, so without a seat this throws unless `charid` is given.
   */
  hit(bulletId: number, fishId: number, charid = this.seat.chair): this {
    return this.send(CmdCode.GAMESERVER_FISHCATCHFISH, buildProto.GameServerFishCatchFishReq, {
      bulletId,
      charid,
      fishId: [fishId],
    });
  }
}
