/*
 * Tests that a player can play on wherever his connection breaks: within a scene, on the way
 * between two, during a change of rooms, or while the network stays away and the net-cut view
 * counts down. The cases differ in the moment of the loss, given in milliseconds, and many end in
 * expectToPlayOn, which starts from the scene that the player has reached and proves that seat,
 * shot, clock and score work. Harness faults and latency shape the server's answers, and the clock
 * moves only when a test steps or waits.
 */
import { layers } from '@game/client/handle/Game/layers';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM as Queued } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropId } from '@game/common/data/props';
import { CLOSEGAMECODE } from '@game/common/frame';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState, clock, scenes } from '@game/engine';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { ACCOUNT, frameOf, type Game, PASSWORD, startGame } from '@game/tests/harness';
import { startRoom } from '@game/tests/harness/room';
import { hallIsReady, startInHall } from '@game/tests/harness/startInHall';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { ConnectionManger } from './ConnectionManger';
import { WebSocketUtil } from './WebSocketUtil';

const { HALLSCENENAME: HALL, GAMESCENENAME: ROOM, LONGINSCENENAME: LOGIN } = ConstantVals;
const NET_CUT = 'loginNetCutView';
const NEWBIE_ROOM = 1;
const HUNDRED_ROOM = 2;
const RECOVERY_MS = 8000;

/**
 * Their order is that of the kinds expected in the test that injects them: payment, pack, level.
 */
const MISSED_PUSHES = [
  frameOf(CmdCode.GAMEPAYOK, buildProto.PayOkResp.encode({ score: 60_000 })),
  frameOf(
    CmdCode.USER_BOUGHT_GIFT_PACKAGE,
    buildProto.GiftPackageBoughtResp.encode({ liBaoId: 'DJ_11', items: [{ id: PropId.LOCK, count: 2 }] }),
  ),
  frameOf(CmdCode.PUSH_LEVEL_UP, buildProto.PushLevelUpMsg.encode({ newLevel: 2, awards: `${PropId.LOCK},1` })),
];

// The spies sit on objects that outlive a test, so a slowed preload would otherwise slow the next
// one too.
afterEach(() => void vi.restoreAllMocks());

async function inRoom(): Promise<Game> {
  const { game } = await startRoom({ rivalChair: 0 });
  // The guard against entering twice has ended by then.
  await game.step(2100);
  return game;
}

async function atLogin(): Promise<Game> {
  const game = await startGame();
  await game.goTo(LOGIN);
  return game;
}

const logIn = () => LoginManger.login2(ACCOUNT, PASSWORD, 1);
/**
 * False both for a player without a seat and for one whose seat is kept while he is away.
 */
const isSeated = (game: Game) => game.world.rooms.seatOf(game.player)?.isPresent ?? false;

/** Each scene takes 300 ms to come, as it does over a real network. */
function slowScenes(): void {
  // Bound before the spy takes its place, or the replacement would call itself without end.
  const preload = scenes.preload.bind(scenes);
  vi.spyOn(scenes, 'preload').mockImplementation((...request) => clock.sleep(300).then(() => preload(...request)));
}

/** From whichever scene the player has ended up in, he gets to a seat, and there a shot is paid and the clock runs. */
async function expectToPlayOn(game: Game): Promise<void> {
  await game.step(RECOVERY_MS);
  // Neither the view nor a running reconnection may be left over before play is tried.
  expect([game.find(NET_CUT), ConnectionManger.instance.getConnectStatus()]).toEqual([undefined, false]);
  if (game.scene === LOGIN) logIn();
  if (game.scene !== ROOM) {
    await hallIsReady(game);
    // A seat still held from the hall would mean that the server and the client disagree about
    // where the player is.
    expect(isSeated(game)).toBe(false);
    GameUtil.gotoRoom(NEWBIE_ROOM);
    // A shot can't be fired before the cannon of the player's own chair has loaded.
    await game.until(() => layers.cannons()?.getCannonIsLoadOver(GameUtil.userInfo.chairId));
    await game.step(500);
  }
  const traffic = () => [CmdCode.GAMESERVER_FISHFIRE, CmdCode.TIME_SYN].map(cmd => game.received(cmd).length);
  const before = traffic();
  await game.tap({ x: 568, y: 320 });
  // The room's clock is answered every six seconds, so eight are sure to hold one answer.
  await game.step(8000);
  expect(traffic().map((count, index) => count > before[index])).toEqual([true, true]);
  // The client counts the score itself while shooting. Equality shows that the server has charged
  // the same shots.
  expect(GameUtil.userInfo.lUserScore).toBe(game.player.wallet.score);
}

// A whole reconnection takes some 150 ms here, so these times meet each of its steps.
describe.each([
  [HALL, startInHall, [0, 34, 51, 68, 2500]],
  [ROOM, inRoom, [0, 34, 68, 102, 136, 153, 187, 2500]],
])('a connection lost in the scene %s', (_scene, start, times) => {
  it.each(times)('is mended in place, though a second cut follows after %i ms', async ms => {
    const game = await start();
    // Kept to compare identity: a scene or a seat made anew would look alike and still not be
    // mended in place.
    const [root, seat] = [scenes.current, game.world.rooms.seatOf(game.player)];
    game.cut();
    // At 0 the second cut follows with no time between, before the client can have begun anything.
    if (ms > 0) await game.step(ms);
    game.cut();
    await game.step(RECOVERY_MS);
    expect(scenes.current === root && game.world.rooms.seatOf(game.player) === seat).toBe(true);
    await expectToPlayOn(game);
  });

  it('shows once what a payment, a pack and a level pushed to the closed socket', async () => {
    const game = await start();
    const queued = vi.spyOn(GameUtil, 'pushViewToList');
    const lost = game.network.socket;
    game.cut({ stayDown: true });
    // Injected into the socket that was cut, after the loss, as pushes that the client never gets
    // to read in time.
    for (const push of MISSED_PUSHES) lost.inject(push);
    await game.step(3000);
    expect(queued).not.toHaveBeenCalled();
    game.network.isDown = false;
    await game.step(RECOVERY_MS);
    // A second loss must not bring the same three again.
    game.cut();
    await game.step(RECOVERY_MS);
    const kinds = [Queued.SCOREPAY, Queued.AWARDANIM, Queued.LEVELUP];
    // Other kinds in the queue are left out of account. The three must come once each and in this
    // order; a repeat would lengthen the list.
    expect(queued.mock.calls.map(([kind]) => kind).filter(kind => kinds.includes(kind))).toEqual(kinds);
  });
});

// The times fall before the loading scene, into it, and between it and the next.
describe.each<[string, () => Promise<Game>, () => void]>([
  ['from the login to the hall', atLogin, logIn],
  ['from the hall to a room', startInHall, () => GameUtil.gotoRoom(NEWBIE_ROOM)],
  ['from a room to the hall', inRoom, GameUtil.gameBackHall],
])('a connection lost on the way %s', (_way, start, go) => {
  describe.each<'cut' | 'sleep'>(['cut', 'sleep'])('by a %s', loss => {
    it.each([20, 100, 250, 500, 750])('after %i ms leaves the player in no dead scene', async ms => {
      const game = await start();
      // Slowed only after the start, so the milliseconds count from the journey itself and fall
      // between its scenes.
      slowScenes();
      go();
      await game.step(ms);
      // A cut closes the socket, while a sleep stops the page as well, so the client learns of the
      // loss in different ways.
      await game[loss]();
      await expectToPlayOn(game);
    });
  });
});

it('keeps the seat when the login of an attempt that was given up is answered after all', async () => {
  const game = await inRoom();
  // Added after the first login, so the delay meets those of the reconnection. Their late answers
  // must not disturb the seat that a later attempt has won.
  game.world.faults.add({ kind: 'delay', command: CmdCode.LOGINSERVER_LOGIN_BYPHONE, ms: 6000 });
  game.cut();
  await game.step(6000);
  await expectToPlayOn(game);
});

it('goes on trying after the back key', async () => {
  const game = await inRoom();
  game.cut({ stayDown: true });
  await game.until(NET_CUT);
  // The key would close an ordinary view. Here the view must stay, and the attempts must go on
  // behind it.
  appState.emit('keydown', { key: 'Escape' });
  await game.step(3000);
  expect(game.find(NET_CUT)).toBeDefined();
  game.network.isDown = false;
  await expectToPlayOn(game);
});

it.each([550, 700, 900, 2000])('seats a player again whose line takes %i ms each way', async latencyMs => {
  const game = await inRoom();
  // The latency stays this high to the end, so the player must also be able to shoot and hear the
  // clock over the slow line. At 2000 ms an answer takes four seconds.
  game.network.latencyMs = latencyMs;
  game.cut();
  await game.step(20_000);
  expect([game.scene, isSeated(game), game.find(NET_CUT)]).toEqual([ROOM, true, undefined]);
  await expectToPlayOn(game);
});

it('stops the net-cut count in the background', async () => {
  const game = await inRoom();
  game.cut({ stayDown: true });
  await game.until('(29)');
  // Hiding the page would stop the frames, too, and so prove nothing.
  const socket = WebSocketUtil.getWebSocketUil();
  socket.isBackGround = true;
  await game.step(5000);
  // Five seconds have passed and the count still stands where it was.
  expect(game.texts(NET_CUT)).toContain('(29)');
  socket.isBackGround = false;
  await game.until('(28)');
});

it('leads back to the hall from a room that refuses the seat', async () => {
  // The refusal is in place before the player taps his way to the room, so the client has to give
  // up the change by itself.
  const game = await startInHall();
  game.world.faults.add({ kind: 'refuse', command: CmdCode.GAMESERVER_ENTERROOM_BYMOBILE });
  await game.tap('经典捕鱼');
  await game.tap('新手房');
  await game.tap('确定');
  await hallIsReady(game);
});

it('asks again for a seat when the answer is lost', async () => {
  const game = await startInHall();
  // The entry is carried out or not, but its answer stays away, so the client must ask a second
  // time to get its cannon.
  game.world.faults.add({ kind: 'mute', command: CmdCode.GAMESERVER_ENTERROOM_BYMOBILE });
  GameUtil.gotoRoom(NEWBIE_ROOM);
  await game.until(() => layers.cannons()?.m_pBottomCannon);
  await expectToPlayOn(game);
});

it('opens the room that was chosen as the player looked away', async () => {
  const game = await startInHall();
  // The page is hidden in the same moment as the choice, so the change of scene has had no frame
  // yet.
  GameUtil.gotoRoom(NEWBIE_ROOM);
  appState.hidden = true;
  await game.step(3000);
  appState.hidden = false;
  await game.until(() => isSeated(game), 2000);
});

it('seats a player again at once whose line breaks just after he has entered', async () => {
  const { game } = await startRoom();
  // No time is stepped after the entry, so the guard against entering twice is still up. It must
  // not hold back the reconnection.
  game.cut();
  await game.step(1500);
  expect([isSeated(game), game.find(NET_CUT)]).toEqual([true, undefined]);
});

it('goes straight to the room that was chosen last', async () => {
  const game = await startInHall({ scenario: VETERAN });
  const logins = () => game.received(CmdCode.GAMESERVER_LOGIN_BYPHONE).length;
  // Without an answer to the leaving, the first change hangs, and the second choice finds it
  // unfinished.
  game.world.faults.add({ kind: 'mute', command: CLOSEGAMECODE });
  GameUtil.gotoRoom(NEWBIE_ROOM);
  await game.step(3000);
  GameUtil.gotoRoom(HUNDRED_ROOM);
  await game.until(() => isSeated(game));
  // One login to a room shows that the first choice was dropped and not visited on the way.
  expect([logins(), GameUtil._gameRoomFullName]).toEqual([1, '百炮房']);

  // The second room's name goes with it, and doesn't stay for the next room.
  await game.step(2100);
  GameUtil.gotoRoom(NEWBIE_ROOM);
  await game.until(() => logins() === 2 && game.scene === ROOM && isSeated(game));
  expect(GameUtil._gameRoomFullName).toBe('新手房');
});

it.each([100, 700, 1100])('a player who turns back %i ms into a slow change of rooms gets to the hall', async ms => {
  const { game } = await startRoom({ scenario: VETERAN });
  await game.step(2100);
  // Each answer now takes 600 ms, so the return falls into different stages of the change.
  game.network.latencyMs = 300;
  GameUtil.gotoRoom(HUNDRED_ROOM);
  await game.step(ms);
  GameUtil.gameBackHall();
  await game.step(RECOVERY_MS);
  // No seat at all may remain, or the server would go on holding a place for someone who is in the
  // hall.
  expect([game.scene, game.world.rooms.seatOf(game.player)]).toEqual([HALL, undefined]);
  game.network.latencyMs = 10;
  await expectToPlayOn(game);
});

it.each([17, 250])('the player sits in the room that he sees, though the line breaks %i ms into a change', async ms => {
  const { game } = await startRoom({ scenario: VETERAN });
  await game.step(2100);
  GameUtil.gotoRoom(HUNDRED_ROOM);
  await game.step(ms);
  game.cut();
  await game.step(RECOVERY_MS);
  // Either room is right, as long as the server's seat and the name that the client shows agree.
  expect(game.world.rooms.seatOf(game.player)?.room.kind.name).toBe(GameUtil._gameRoomFullName);
});

it.each([17, 102, 170])('a player who leaves the room %i ms into a reconnection stays out', async ms => {
  const game = await inRoom();
  // The reconnection is under way when the player leaves, and it must not carry him back to the
  // seat.
  game.cut();
  await game.step(ms);
  GameUtil.gameBackHall();
  await game.step(RECOVERY_MS);
  expect(game.scene).toBe(HALL);
  await expectToPlayOn(game);

  // Nothing of the reconnection is left to swallow the next change of rooms.
  const room = scenes.current;
  GameUtil.gotoRoom(NEWBIE_ROOM, null, true);
  await game.until(() => scenes.current !== room && game.scene === ROOM);
});

it.each([1100, 1400, 1700])(
  'a player who leaves the room %i ms into a slow reconnection can choose another',
  async ms => {
    const game = await inRoom();
    game.network.latencyMs = 300;
    game.cut();
    await game.step(ms);
    GameUtil.gameBackHall();
    // Looks every 100 ms for three seconds, because a view that flashed up briefly would be missed
    // by a single look at the end.
    for (let passed = 0; passed < 3000; passed += 100) {
      await game.step(100);
      expect(game.find(NET_CUT)).toBeUndefined();
    }
    GameUtil.gotoRoom(NEWBIE_ROOM);
    await game.until(() => game.scene === ROOM, 5000);
  },
);

describe('the net-cut view', () => {
  async function goOffline(): Promise<Game> {
    const game = await inRoom();
    game.cut({ stayDown: true });
    // Returns at the first count, so that the tests below can reckon from thirty.
    await game.until('(30)');
    return game;
  }

  it('counts only in the foreground, and leaves when the network is back', async () => {
    const game = await goOffline();
    appState.hidden = true;
    await game.step(5000);
    appState.hidden = false;
    // Of the 7.1 seconds only the last 2.1 were in the foreground, which takes the count from 30
    // to 28.
    await game.step(2100);
    expect(game.texts('timeOutLabel')).toEqual(['(28)']);
    game.network.isDown = false;
    await expectToPlayOn(game);
  });

  it.each<[string, (game: Game) => Promise<void>, boolean]>([
    ['when its thirty seconds are over, and says why', game => game.step(1000), true],
    ['at a touch of its button', game => game.tap('返回登录'), false],
  ])('logs out %s', async (_when, finish, saysWhy) => {
    const game = await goOffline();
    // Just short of the end: the player is still in the room, and the step that follows uses up
    // the rest of the count.
    await game.step(28_200);
    expect(game.scene).toBe(ROOM);
    await finish(game);
    await game.until(() => game.scene === LOGIN);
    await game.step(500);
    // Whoever presses the button has left of his own accord and needs no explanation, so the text
    // belongs to the expired count alone.
    expect(game.texts().includes('网络连接失败，请检查网络并重试')).toBe(saysWhy);
    game.network.isDown = false;
    await expectToPlayOn(game);
  });
});
