/*
 * Drives GameUtil's scene changes, back key and room jumps in a game from the test harness. Most
 * tests log a player in with inHall, which also makes Crossing the loading scene. sitIn then sets
 * the room he counts as being in and replaces the room login with a spy, so a jump shows by its
 * calls and not by a real entry. game.heard gives a list that fills as events come, so it has to
 * be asked for before the action. Delays pass through game.step, in milliseconds.
 */
import { type Game, startGame } from '@game/tests/harness';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { buildProto } from '@game/common/proto';
import { assets, Component, moduleSource, Prefab, scenes } from '@game/engine';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { ConstantVals, UNLOCK_NEW_MODEL_ENUM } from '../ConstantVals';
import { GameUtil } from '../GameUtil';
import { PropmultManager } from '../PropmultManager';
import { PopLayerManger } from '../views/PopLayerManger';

/**
 * Sits in the loading scene and receives the name of the scene to go on to. No code here writes
 * sceneName: the jump under test has to, and destination reads it back.
 */
class LoadingScript extends Component {
  sceneName = '';
}

const SCENES = {
  Reef: <node />,
  Lagoon: <node />,
  Crossing: (
    <node>
      <node name="Canvas">
        <node name="LoadingLayout">
          <LoadingScript />
        </node>
      </node>
    </node>
  ),
};

/**
 * Each scene becomes a module under a path such as scenes/Reef. Atlantis has no entry, which the
 * test of a missing scene relies on.
 */
const modules = Object.entries(SCENES).map(([name, scene]) => [`scenes/${name}`, async () => scene] as const);
assets.addSource(moduleSource(Prefab, Object.fromEntries(modules), Prefab.from));

async function inHall(): Promise<Game> {
  const game = await startGame();
  await game.login();
  ConstantVals.LOADINGSCENENAME = 'Crossing';
  return game;
}

/** Stands in a room of that kind, and answers the spy on further room logins. */
function sitIn(game: Game, kind: string | null) {
  // With null the player stays in the hall scene. Otherwise the game scene has to be up as well,
  // since a room name alone doesn't put him there.
  if (kind) game.emptyScene(ConstantVals.GAMESCENENAME);
  GameUtil._gameRoomName = kind;
  return vi.spyOn(LoginManger, 'sendGameLgin').mockImplementation(() => {});
}

/**
 * Undefined while the running scene has no LoadingScript, so it also tells whether the way leads
 * through the loading scene.
 */
const destination = () => scenes.current?.getComponentInChildren(LoadingScript)?.sceneName;

// The spies sit on shared classes and would otherwise swallow room logins and views in later
// tests.
afterEach(() => void vi.restoreAllMocks());

describe('changing scenes', () => {
  test('directly', async () => {
    const game = await inHall();
    const loaded = game.heard(`${ConstantVals.SCENE_LOADED}Reef`);
    GameUtil.gotoScene('Reef', true);
    await game.step();
    expect([game.scene, GameUtil.getCurrSceneName(), loaded.length]).toEqual(['Reef', 'Reef', 1]);
  });

  test('through the loading scene, even when another scene is on its way', async () => {
    const game = await inHall();
    // Nothing is awaited between the two jumps, so Reef is still on its way when Lagoon is asked
    // for. The later jump must win.
    GameUtil.gotoScene('Reef', true);
    GameUtil.gotoScene('Lagoon');
    await game.step(50);
    expect([GameUtil.getCurrSceneName(), destination()]).toEqual(['Crossing', 'Lagoon']);
  });

  test('a scene that doesn’t exist leaves the running one whole', async () => {
    const game = await inHall();
    GameUtil.gotoScene('Atlantis');
    game.log.expectError(/Atlantis/);
    expect(scenes.canvas?.isValid).toBe(true);
  });

  test('logging out closes the connection for good', async () => {
    const game = await inHall();
    ConstantVals.LONGINSCENENAME = 'Reef';
    GameUtil.loginOut({ dontLoading: true });
    // Three seconds give a reconnect time to happen, which would show as an open connection.
    await game.step(3000);
    expect([game.scene, WebSocketUtil.getWebSocketUil().isOpen, GameUtil.roomInfoMap.size]).toEqual(['Reef', false, 0]);
  });
});

describe('the back key', () => {
  const view = (name: string, banEscKey = false) => ({ name, path: name, banEscKey });

  // The walk starts at the front of the list and stops at a view with banEscKey. In the second row
  // A closes, B refuses, and C behind it isn't reached. The player is asked about leaving only if
  // no view refused and no guide is running.
  test.each([
    { key: 'Escape', views: [view('A'), view('B')], guide: false, closed: ['A', 'B'], asked: 1 },
    { key: 'Back', views: [view('A'), view('B', true), view('C')], guide: false, closed: ['A'], asked: 0 },
    { key: 'Escape', views: [view('A')], guide: true, closed: [], asked: 0 },
    { key: 'a', views: [view('A')], guide: false, closed: [], asked: 0 },
  ])('$key closes $closed (guide: $guide)', async ({ key, views, guide, closed, asked }) => {
    const game = await inHall();
    Object.assign(GameUtil.globalDataInfo, { _sCurrLayerName: views, bNewPlayerGuide: guide });
    // A view's closing is heard as an event that bears its path, here the same as its name. The
    // filter below keeps the order of the list, so the test proves which views closed, not in
    // which order.
    const closings = views.map(({ name }) => ({ name, calls: game.heard(name) }));
    const leaving = game.heard(ConstantVals.ONBACKLOGINEVENT);

    GameUtil.onKeyDown({ key });
    expect(closings.filter(({ calls }) => calls.length).map(({ name }) => name)).toEqual(closed);
    expect(leaving).toHaveLength(asked);
  });
});

describe('jumps', () => {
  test('the room that the player is in takes force', async () => {
    const game = await inHall();
    const roomLogin = sitIn(game, '百');
    // Rich enough that the room's least score can't be the reason for a refusal.
    GameUtil.userInfo.lUserScore = 1e9;
    GameUtil.gotoRoom(2);
    await game.until('您当前已在任务房间内!');
    expect(roomLogin).not.toHaveBeenCalled();

    // The third argument forces the jump: the same room that was just refused is now logged in to.
    GameUtil.gotoRoom(2, null, true);
    expect(roomLogin).toHaveBeenCalledWith(GameUtil.getRoomInfoForName('百炮房')?.gameServerId, 0, '百');
  });

  test('a display rate lets nobody into a room that he can’t afford', async () => {
    const game = await inHall();
    const roomLogin = sitIn(game, null);
    const least = GameUtil.getRoomInfoForName('千')!.holinglowScore;
    PropmultManager.MultRate = 100;
    // One short in the server's units. If the rate were applied to the score before comparing, a
    // least score of 1000 would let 999 in as 99900. Only the message may show the multiplied
    // amount.
    GameUtil.userInfo.lUserScore = least - 1;
    // The room's module is unlocked so that the score alone decides.
    GameUtil.globalDataInfo.unlockResp?.moduleIdList.push(UNLOCK_NEW_MODEL_ENUM.ROOM_QIAN);
    GameUtil.gotoRoom(3);
    await game.until(`此房间最低需要携带${least * 100}幸运豆!`);
    expect(roomLogin).not.toHaveBeenCalled();
  });

  test('from a four-symbols room the way leads through the hall', async () => {
    const game = await inHall();
    ConstantVals.HALLSCENENAME = 'Reef';
    const roomLogin = sitIn(game, '青');
    const pages = game.heard(ConstantVals.HALLROOMITEMCLICK);
    GameUtil.userInfo.lUserScore = 1e9;
    GameUtil.globalDataInfo.unlockResp?.moduleIdList.push(UNLOCK_NEW_MODEL_ENUM.ROOM_QIAN);
    GameUtil.gotoRoom(3);
    await game.until(() => destination() === 'Reef');

    // The rest of the jump waits in this list for the hall to run it. The test takes it out and
    // runs it itself, as the loading scene here leads nowhere.
    GameUtil.globalDataInfo.gameToHallOperation.pop()?.();
    expect(pages).toEqual([[{ type: 'classic' }]]);
    // The page is opened at once, but the login follows after a delay of at most 520 milliseconds.
    expect(roomLogin).not.toHaveBeenCalled();
    await game.step(520);
    expect(roomLogin).toHaveBeenCalledOnce();
  });

  test('on from a room that was entered a moment ago, it costs no seat', async () => {
    const game = await inHall();
    await game.enterEmptyRoom();
    GameUtil.globalDataInfo.bossPlayerInfo = buildProto.KuangHuanRoomInfoResp.create({ serverId: 1 });
    GameUtil.gotoRoom(15);
    await game.quiet();
    // The seat is looked up in the harness's world, not in the client's own state.
    expect(game.world.rooms.seatOf(game.player)).toBeDefined();
  });

  test('a season room is entered once its page has had time to list it', async () => {
    const game = await inHall();
    const [pages, entries] = [ConstantVals.HALLROOMITEMCLICK, 'autoEnterSeasonRoom'].map(name => game.heard(name));
    GameUtil.gotoRoom(17);
    // After 600 milliseconds the page has been asked for but the room hasn't. The entry has to
    // come within the next second.
    await game.step(600);
    expect([pages, entries]).toEqual([[[{ type: 'season' }]], []]);
    await game.step(1000);
    expect(entries).toEqual([[1]]);
  });

  // A season may use another season's view: page 1 of season 5 opens the one named for season 1. A
  // page without a view opens nothing.
  test.each([
    [1007, 2, ['SEASON_1007_GIFT']],
    [5, 1, ['SEASON_1_ZHANLING_VIP']],
    [5, 2, []],
  ])('in season %i, page %i is %j', async (seasonId, subCode, names) => {
    await startGame();
    const popView = vi.spyOn(PopLayerManger, 'popView').mockResolvedValue(undefined);
    Object.assign(GameUtil.globalDataInfo, { seasonResp: { seasonId } });
    GameUtil.gotoRoom(-3, subCode);
    expect(popView.mock.calls.map(([view]) => view.name)).toEqual(names);
  });

  test('rooms open with their modules', async () => {
    await startGame();
    const unlockInfo = [
      { moduleId: 1002, needVal: 5 },
      { moduleId: 1003, needVal: 10 },
    ];
    GameUtil.globalDataInfo.unlockResp = { moduleIdList: [1002], unlockInfo };
    // map calls getRoomUnLock without its class and with an index as second argument, so it must
    // depend on neither.
    expect(['新', '百炮房', '千', '青'].map(GameUtil.getRoomUnLock)).toEqual([true, true, false, false]);
    // Module 1002 is unlocked already, so its level 5 is reported as 0. Module 1003 is still
    // locked and keeps its 10, and a room without an entry gets 0.
    expect(GameUtil.getRoomLevelLimit()).toEqual({ bpUnlockLevel: 0, qpUnlockLevel: 10, wpUnlockLevel: 0 });
  });
});
