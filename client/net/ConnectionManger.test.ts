/*
 * Cuts the connection of a running game at different moments and checks how the reconnection ends.
 * The result is read from the game's log, while the count of sockets and of sent commands shows
 * whether an attempt was made at all. Faults added to the world make a chosen command go
 * unanswered, be refused or lose the line.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { briefTip } from '@game/client/util/tips/briefTip';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { CLOSEGAMECODE } from '@game/common/frame';
import { CmdCode, ErrorCode } from '@game/common/proto';
import { scenes } from '@game/engine';
import { ACCOUNT, type Game, PASSWORD, startGame } from '@game/tests/harness';
import { startRoom } from '@game/tests/harness/room';
import { describe, expect, it } from 'vitest';
import { ConnectionManger } from './ConnectionManger';
import { WebSocketUtil } from './WebSocketUtil';

const connection = ConnectionManger.instance;
const { HALLSCENENAME: HALL, GAMESCENENAME: ROOM, LONGINSCENENAME: LOGIN, LOADINGSCENENAME: LOADING } = ConstantVals;
const { LOGINSERVER_LOGIN_BYPHONE: LOG_IN, GAMESERVER_LOGIN_BYPHONE: ROOM_LOGIN } = CmdCode;

/**
 * Logs in and brings the game to the given scene. Only the room is really entered; any other scene
 * is put up empty once the login is done.
 */
async function startIn(scene: string): Promise<Game> {
  const game = await startGame();
  await game.login();
  if (scene !== ROOM) {
    game.emptyScene(scene);
    return game;
  }
  await game.enterEmptyRoom();
  // The guard against entering twice has ended by then.
  await game.step(2100);
  return game;
}

/**
 * Collects the outcome numbers in the order of the log: "reconnection code: 3" gives 3, and a line
 * that doesn't match adds nothing. The pattern takes one digit, so an outcome of 10 would be read
 * as 1.
 */
const outcomes = (game: Game) =>
  game.log.lines.flatMap(line => /^reconnection code: (\d)/.exec(line)?.[1] ?? []).map(Number);

describe('a lost connection', () => {
  const swallow = (command: number) => (game: Game) => game.world.faults.add({ kind: 'swallow', command });
  const refuseRoom = (game: Game) =>
    game.world.faults.add({ kind: 'refuse', command: ROOM_LOGIN, code: ErrorCode.POWER_BOSS_ERROR });
  const goTo = (scene: string) => (game: Game) => game.emptyScene(scene);

  // Each row holds the expected outcome, the name of the case, the scene in which the line is cut
  // and, where needed, what happens right after the cut.
  it.each<[number, string, string, ((game: Game) => void)?]>([
    [0, 'in the hall', HALL],
    [1, 'with no answer to the login', HALL, swallow(LOG_IN)],
    [2, 'in a room', ROOM],
    [3, 'with no answer to the room login', ROOM, swallow(ROOM_LOGIN)],
    [4, 'when the player leaves the room meanwhile', ROOM, goTo(HALL)],
    [5, 'when the player logs out meanwhile', HALL, goTo(LOGIN)],
    [6, 'while a scene loads', LOADING],
    [7, 'when the room is refused', ROOM, refuseRoom],
  ])('ends with outcome %i %s', async (outcome, _case, scene, meanwhile) => {
    const game = await startIn(scene);
    game.cut();
    // Runs after the login and the room entry of startIn, so a fault hits the commands of the
    // reconnection and not those.
    meanwhile?.(game);
    await game.until(() => outcomes(game).length > 0);
    // The whole list is compared, so a second outcome would fail the test too.
    expect(outcomes(game)).toEqual([outcome]);
    expect(connection.getConnectStatus()).toBe(false);
  });

  it('keeps the net-cut view up, and above any tip, while the room does not answer', async () => {
    const { game } = await startRoom();
    // Lets the guard against entering twice run out, as startIn does.
    await game.step(2100);
    game.cut({ stayDown: true });
    await game.until('网络断开');
    briefTip('点券不足');
    await game.until('点券不足');
    // The last node in the order is drawn on top of the others.
    expect(scenes.current!.drawOrder.at(-1)).toBe(game.find('LOGINNETCUTVIEW'));
    // The fault is in place before the network returns, so the room login of the reconnection
    // finds no answer.
    swallow(ROOM_LOGIN)(game);
    game.network.isDown = false;
    // The first room login is the one that startRoom brought about, the second belongs to the
    // reconnection.
    await game.until(() => game.sent(ROOM_LOGIN).length === 2);
    await game.step(200);
    expect(game.texts()).toContain('网络断开');
  });

  it('before the login starts no attempt, and the next login works', async () => {
    const game = await startGame();
    game.emptyScene(LOGIN);
    game.world.faults.add({ kind: 'drop', command: LOG_IN });
    LoginManger.login2(ACCOUNT, PASSWORD, 1);
    await game.step(3000);
    // A single socket means that nothing tried to connect again during the three seconds.
    expect([outcomes(game), game.network.sockets.length]).toEqual([[], 1]);
    await game.login();
    expect(WebSocketUtil.getWebSocketUil().isLoggedIn).toBe(true);
  });

  it('leaves no room login behind to go out ahead of the next one', async () => {
    const game = await startIn(HALL);
    // The line is lost while the room login still waits for the end of the previous stay. Backlog
    // drops that login when the next connection is ready, so only the one from enterEmptyRoom is
    // sent.
    game.world.faults.add({ kind: 'drop', command: CLOSEGAMECODE });
    LoginManger.sendGameLgin(ROOM_KINDS[1].serverId);
    await game.step(3000);
    await game.enterEmptyRoom();
    expect(game.sent(ROOM_LOGIN)).toHaveLength(1);
  });

  it('starts no attempt for a player who is logged in elsewhere', async () => {
    const game = await startIn(HALL);
    // Set before the cut, because the loss of the line is the moment at which an attempt would
    // begin.
    GameUtil.globalDataInfo.bLoginOther = true;
    game.cut();
    await game.step(3000);
    expect([outcomes(game), game.network.sockets.length]).toEqual([[], 1]);
  });
});
