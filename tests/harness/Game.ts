import { startGame as openFirstScene } from '@game/app/startGame';
import { AccountManger } from '@game/client/handle/login/AccountManger';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { ConnectionManger } from '@game/client/net/ConnectionManger';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { type Placement, PopLayerManger } from '@game/client/util/views/PopLayerManger';
import type { DataThen, ViewDescriptor } from '@game/client/util/views/viewsIn';
import { ROOM_KINDS, type RoomKind } from '@game/common/data/rooms';
import { decodeFrame, encodeFrame, LOGINCODE } from '@game/common/frame';
import { md5Upper } from '@game/common/md5';
import { CmdCode, type Draft, type MessageType } from '@game/common/proto';
import { appState, audio, clock, events, host, log, Node, random, RecordingOutput, scenes } from '@game/engine';
import type { Player } from '@game/server/accounts/Player';
import { createServer, type GameServer, type ServerOptions } from '@game/server/createServer';
import { Network } from './Network';
import { Screen } from './Screen';

export const ACCOUNT = 'tester';
export const PASSWORD = 'open-sesame';

/** Long enough for the client's own waits and guards to run out. */
const WIND_DOWN_MS = 2500;

export type GameOptions = Pick<ServerOptions, 'scenario' | 'robots' | 'director' | 'extraFeatures' | 'sendSms'>;

/** The headless client and a stand-in server of its own, on one stepped clock. */
export class Game extends Screen {
  readonly server: GameServer;
  readonly network: Network;
  /** The server's side of the account that `login` uses. Arrange its wallet and level first. */
  readonly player: Player;
  readonly sounds = new RecordingOutput();
  private readonly listener = {};

  constructor(options: GameOptions) {
    super();
    this.server = createServer({ clock, random, log, robots: false, director: false, scenario: {}, ...options });
    this.player = this.world.accounts.register(ACCOUNT, md5Upper(PASSWORD));
    this.network = new Network(this.server);
    host.openSocket = this.network.openSocket;
    host.fetch = this.network.fetch;
    audio.output = this.sounds;
  }

  /** The server's accounts, rooms and faults. */
  get world(): GameServer['world'] {
    return this.server.world;
  }

  /** The name of the scene that runs. */
  get scene(): string | undefined {
    return scenes.current?.name;
  }

  /** Starts as the page does, with the first scene. */
  async boot(): Promise<void> {
    await openFirstScene();
    await this.step();
  }

  /** Logs in, and stands in an empty scene that counts as the hall. */
  async login(): Promise<void> {
    this.emptyScene(ConstantVals.HALLSCENENAME);
    LoginManger.login2(ACCOUNT, PASSWORD, AccountManger.ACCOUNTLOGIN);
    await this.until(() => GameUtil.globalDataInfo.unlockResp);
    await this.quiet();
  }

  /** Changes to a real scene. */
  async goTo(sceneName: string): Promise<void> {
    const before = scenes.current;
    GameUtil.gotoScene(sceneName, true);
    await this.until(() => scenes.current !== before && this.scene === sceneName);
    await this.quiet();
  }

  /** After `login`: into the real room scene, until the player has a seat. */
  async enterRoom(
    kind: Pick<RoomKind, 'serverId'> = ROOM_KINDS[0],
    gameType = ConstantVals.GAME_TYPE_NORMAL,
  ): Promise<void> {
    LoginManger.sendGameLgin(kind.serverId, gameType);
    await this.until(() => this.scene === ConstantVals.GAMESCENENAME && this.world.rooms.seatOf(this.player));
    await this.quiet();
  }

  /** After `login`: takes a seat, in an empty scene that counts as the room. */
  async enterEmptyRoom(kind = ROOM_KINDS[0]): Promise<void> {
    this.emptyScene(ConstantVals.GAMESCENENAME);
    // As in a reconnection, the reply doesn't change the scene then.
    ConnectionManger.instance.netDutdownConnectionGame = true;
    LoginManger.sendGameLgin(kind.serverId, ConstantVals.GAME_TYPE_NORMAL);
    await this.until(() => WebSocketUtil.getWebSocketUil().isConnectGame);
    WebSocketUtil.sendGameMsg(CmdCode.GAMESERVER_ENTERROOM_BYMOBILE);
    await this.quiet();
  }

  /** An empty scene that the client takes for the named one. */
  emptyScene(name: string): void {
    scenes.launch(new Node(name));
    ConnectionManger.instance.curentSceneName = name;
  }

  /** Opens a view and waits for it and for the replies to what it asks. */
  async open<Data>(view: ViewDescriptor<Data>, ...rest: DataThen<NoInfer<Data>, Placement>): Promise<Node> {
    void PopLayerManger.popView(view, ...rest);
    const node = await this.until(() => PopLayerManger.getPopView(view));
    await this.quiet();
    return node;
  }

  /** Lets time pass until nothing is on its way between client and server. */
  async quiet(): Promise<void> {
    await this.step();
    await this.until(() => this.network.isIdle && HandleMsgPack.getHandleMsgPack().isIdle);
  }

  /** Sends a frame that no feature of the server has to send. Resolves when the client has handled it. */
  async push<T>(cmd: number, type?: MessageType<T>, body: NoInfer<Draft<T>> = {}): Promise<void> {
    this.network.socket.inject(frameOf(cmd, type?.encode(body)));
    await this.quiet();
  }

  /** Fires a cue of the server's for the player. Resolves when the client has heard what came of it. */
  async cue(name: string, value?: number): Promise<void> {
    this.world.scenarios.cue(name, this.player, value);
    await this.quiet();
  }

  /** The client's requests under a command, oldest first: decoded when a type is given. */
  sent<T = Uint8Array>(cmd: number, type?: MessageType<T>): T[] {
    return bodiesOf(this.network.outgoing, cmd, type);
  }

  received<T = Uint8Array>(cmd: number, type?: MessageType<T>): T[] {
    return bodiesOf(this.network.incoming, cmd, type);
  }

  /** A list that fills with the arguments of a global event from now on. */
  heard(event: string): unknown[][] {
    const calls: unknown[][] = [];
    events.on(event, (...values) => calls.push(values), this.listener);
    return calls;
  }

  /** The connection breaks. With `stayDown`, no new one succeeds until `network.isDown` is cleared. */
  cut({ stayDown = false } = {}): void {
    this.network.isDown = stayDown;
    for (const socket of this.network.sockets) socket.cut();
  }

  /** The phone is locked for a minute, and drops its line without a word. */
  async sleep(): Promise<void> {
    appState.hidden = true;
    for (const socket of this.network.sockets) socket.isSilent = true;
    await this.step(60_000, 1000);
    appState.hidden = false;
  }

  /** Ends the session so that nothing of it reaches the next test. */
  async end(): Promise<void> {
    events.targetOff(this.listener);
    this.emptyScene(ConstantVals.LONGINSCENENAME);
    ConnectionManger.instance.stopReConnection();
    appState.hidden = false;
    await this.step(WIND_DOWN_MS);
    for (const socket of this.network.sockets) socket.cut();
    this.server.stop();
    await this.quiet();
    this.emptyScene('');
  }
}

/** A message as the login server would send it. */
export function frameOf(cmd: number, body: Uint8Array | null = null): Uint8Array {
  return encodeFrame({ mainCode: LOGINCODE, cmd, userId: -1, body });
}

function bodiesOf<T>(messages: readonly Uint8Array[], cmd: number, type?: MessageType<T>): T[] {
  return messages
    .map(decodeFrame)
    .flatMap(frame => (frame?.cmd === cmd ? [type?.decode(frame.body) ?? (frame.body as T)] : []));
}
