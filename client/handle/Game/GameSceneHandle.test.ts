/*
 * Plays the game scene through the harness, with touches, stepped time and pushed messages, and
 * compares what it shows and sends with what the server side holds. Tests begin in a room through
 * `startRoom`, or through `enterAs` where the type of game or the state before entry matters. Time
 * is moved by `game.step` in milliseconds or by `game.until`, so the order of steps and checks is
 * part of each test.
 */
import { ConstantVals, CURRROMMTYPE } from '@game/client/util/ConstantVals';
import { roomLayers } from '@game/client/util/constants/room';
import { GameLayerManger } from '@game/client/util/GameLayerManger';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { isInRoom } from '@game/common/fish/curve';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState, assets, events, type Point, SpriteFrame, stage, touch } from '@game/engine';
import { census } from '@game/engine/testing';
import { SEASON_ROOMS } from '@game/server/families/season';
import { SCENE_FORMATIONS } from '@game/server/room/formations';
import { type Game, startGame } from '@game/tests/harness';
import { loadSlowly } from '@game/tests/harness/loadSlowly';
import { startRoom } from '@game/tests/harness/room';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { FishLayerScript } from './fish/FishLayerScript';
import { GameSceneHandle } from './GameSceneHandle';
import { BackgroundLayerScript } from './scene/BackgroundLayerScript';
import { ChangeBgLayerScript } from './scene/ChangeBgLayerScript';
import { Shore } from './scene/Shore';
import { WingCommonConfig } from './wing/WingConstanVals';

// Some spies sit on shared objects and even on a prototype, and would otherwise last into the next
// test.
afterEach(() => void vi.restoreAllMocks());

const ASIDE = { x: 400, y: 330 };
/**
 * Counts the fire commands that the client has sent, not the bullets on the screen.
 */
const shotCount = (game: Game) => game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
const shows = (game: Game, sea: string) =>
  game.get(BackgroundLayerScript).bgSprite.spriteFrame === assets.get(`fish/bg/${sea}`, SpriteFrame);

/** Holds a finger down and sweeps it over the sea. */
async function fireFor(game: Game, seconds: number): Promise<void> {
  // The aim swings around x = 568 between 268 and 868 and moves on by one radian a second, so
  // there and back takes a little over six seconds.
  const aim = (second: number) => ({ x: 568 + 300 * Math.sin(second), y: 330 });
  touch.start(aim(0));
  for (let second = 1; second <= seconds; second++) {
    await game.step(1000);
    touch.move(aim(second));
  }
  touch.end(aim(seconds));
}

// Each row names the place of the finger that stays, then that of the finger that leaves, and
// gives both points in this order.
it.each<[string, string, (game: Game) => [Point, Point]]>([
  ['the sea', 'the sea', () => [ASIDE, { x: 700, y: 330 }]],
  ['the sea', 'the joystick', game => [ASIDE, game.get('knob').worldPosition]],
  ['the joystick', 'the sea', game => [game.get('knob').worldPosition, ASIDE]],
  ['the joystick', 'the place beside its knob', game => [game.get('knob').worldPosition, { x: 190, y: 126 }]],
])('fires on for the finger that still holds %s when another leaves %s', async (_held, _left, places) => {
  const { game } = await startRoom();
  const [held, left] = places(game);
  // The finger that stays is number 0 and goes down first. The other is number 1, so lifting it
  // must not end the touch of the first.
  touch.start(held, 0);
  touch.start(left, 1);
  await game.step(500);
  touch.end(left, 1);
  const before = shotCount(game);
  await game.step(2000);
  // The margin of three keeps a single shot that was already due from passing for continued fire.
  expect(shotCount(game)).toBeGreaterThan(before + 3);
  touch.end(held, 0);
  // What is still under way when the finger lifts may go out in this half second. Only after it
  // must the count stand still.
  await game.step(500);
  const after = shotCount(game);
  await game.step(2000);
  expect(shotCount(game)).toBe(after);
});

/**
 * `arrange` runs after the login and before the request for the room, so its spies and settings
 * are in place when the scene sets itself up.
 */
async function enterAs(gameType: number, arrange?: () => void): Promise<Game> {
  const game = await startGame();
  await game.login();
  arrange?.();
  LoginManger.sendGameLgin(ROOM_KINDS[0].serverId, gameType);
  await game.until(() => game.scene === ConstantVals.GAMESCENENAME);
  await game.step(500);
  return game;
}

describe('setting up', () => {
  it('registers every layer, all in the coordinates of the room', async () => {
    await startRoom();
    // A layer that isn't registered gives undefined here and so fails the comparison, as does one
    // that is shifted.
    const origins = Object.values(roomLayers).map(name => GameLayerManger.getLayerForName(name)?.worldPosition);
    // The number is that of the names in `roomLayers`, so a new layer has to be counted here too.
    expect(origins).toEqual(Array(20).fill({ x: 0, y: 0 }));
    expect(GameUtil._currRoomType).toBe(CURRROMMTYPE.XINSHOU);
  });

  // The pair counts the requests sent, first to enter a room and then to sit down at a match. The
  // last value is whether the skill layer is active.
  it.each([
    ['an arena', ConstantVals.GAME_TYPE_ARENA, [1, 0], false],
    ['a match, even without its board', ConstantVals.GAME_TYPE_MATCH, [0, 1], false],
    ['the world boss', ConstantVals.GAME_TYPE_WORLD_BOSS, [1, 0], true],
  ])('asks for a seat in %s', async (_, gameType, requests, hasSkills) => {
    const game = await enterAs(gameType);
    const commands = [CmdCode.GAMESERVER_ENTERROOM_BYMOBILE, CmdCode.GAME_SERVER_MATCH_SIT_DOWN];
    expect(commands.map(cmd => game.sent(cmd).length)).toEqual(requests);
    expect(game.get(GameSceneHandle).skillLayer.active).toBe(hasSkills);
  });

  it('offers the way back when the north-sea battle cannot be loaded', async () => {
    // The spy goes on the prototype because the scene's own instance doesn't exist before entry.
    // Null is the result of a script that could not be spawned.
    const loseBattle = () => vi.spyOn(GameSceneHandle.prototype, 'spawnScript').mockResolvedValue(null);
    const game = await enterAs(ConstantVals.GAME_TYPE_NORTHSEAMONSTER, loseBattle);
    await game.until('房间加载失败，请稍后再试');
    // Without its battle the scene must not take a seat, so the request to enter is never sent.
    expect(game.sent(CmdCode.GAMESERVER_ENTERROOM_BYMOBILE)).toEqual([]);
  });

  it('attaches each energy play once, in the order of the icons', async () => {
    // The second 406 must not attach its play again, and 7 adds no config, so four icons leave two
    // names.
    const icons = [406, 401, 406, 7].map(type => buildProto.LoginServerSideIcon.create({ type }));
    const game = await enterAs(ConstantVals.GAME_TYPE_NORMAL, () => (GameUtil._activityIconList = icons));
    const names = game.get(GameSceneHandle).node.components.map(component => component.constructor.name);
    expect(names.filter(name => name.endsWith('Config'))).toEqual(['BannanConfig', 'XunGuaConfig']);
  });
});

describe('a stay', () => {
  it("keeps the player's score equal to the server's through a minute of fire", async () => {
    // With the first seed the player wins a play that pays only once he has turned its cards.
    const { game } = await startRoom({ director: true, robots: true, seed: 2 });
    await fireFor(game, 60);
    // Fire has ended, but bullets may still be on their way and some plays pay later. The scores
    // are compared only after this time.
    await game.step(12_000);
    await game.quiet();
    // The scores would also agree if nothing had been caught, so a minimum of catches is asked for
    // first.
    expect(game.received(CmdCode.GAMESERVER_FISHCATCHFISH).length).toBeGreaterThan(5);
    expect(GameUtil.userInfo.lUserScore).toBe(game.player.wallet.score);
    expect(GameUtil.userInfo.experience).toBe(game.player.record.experience);
  });

  it('goes on after a lost connection, in the same scene', async () => {
    const { game, fishLayer, bullets } = await startRoom({ director: true, robots: true });
    await fireFor(game, 8);
    const oldIds = fishLayer.fishArray.map(fish => fish.fishId);
    game.cut();
    // The first answer belongs to the entry, and the second shows that the player is back in the
    // room after the cut.
    await game.until(() => game.received(CmdCode.GAMESERVER_ENTERROOM_BYMOBILE).length === 2);
    // Later, a ship or a wave may have swept the sea.
    await game.step(2000);

    // The same instance means that the layer was kept and not built anew.
    expect(game.get(FishLayerScript)).toBe(fishLayer);
    expect(fishLayer.fishArray.length).toBeGreaterThan(5);
    // Counts the fish from before the cut that can still be found by their ids.
    expect(oldIds.filter(id => fishLayer.getFishForFishId(id)).length).toBeGreaterThan(5);
    const count = () =>
      [CmdCode.GAMESERVER_FISHCATCHFISH, CmdCode.GAMESERVER_FISHFIREOTHER].map(cmd => game.received(cmd).length);
    const before = count();
    await fireFor(game, 15);
    // The player's own bullets have to be gone before the scores are compared. They get up to 30
    // seconds for it.
    await game.until(() => bullets.bulletCountMy === 0, 30_000);
    await game.quiet();
    // Both counts must have risen since the return: the catches and the shots of others, for which
    // the robots are in the room.
    expect(count().map((now, i) => now > before[i])).toEqual([true, true]);
    expect(GameUtil.userInfo.lUserScore).toBe(game.player.wallet.score);
  });

  it('leaves nothing behind, even in the middle of a wave', async () => {
    const game = await startGame({ director: true, robots: true });
    await game.login();
    const visit = async () => {
      await game.enterRoom();
      await fireFor(game, 12);
      // The wave starts one second before the player leaves, so the scene is taken down while the
      // change is still going on.
      game.world.rooms.seatOf(game.player)?.room.director.changeScene();
      await game.step(1000);
      WebSocketUtil.closeGameSocket();
      game.emptyScene(ConstantVals.HALLSCENENAME);
      // Leaves time for timers and late loads to run out, so that they don't blur the count.
      await game.step(15_000);
      // What is loaded for the whole run is held once, whichever visit first needed it.
      const { references, ...rest } = census();
      // Takes one reference off for each cached asset that is held. With 40 references on 30 held
      // assets, `holds` is 10. An asset held once more or less changes nothing, but a second hold
      // on the same asset shows.
      return { ...rest, holds: references - assets.cached.filter(asset => asset.refCount > 0).length };
    };
    const first = await visit();
    // The first visit sets the measure, and the second must end with equal counts. Growth from
    // visit to visit would show here.
    expect(await visit()).toEqual(first);
    expect(game.world.rooms.seatOf(game.player)).toBeUndefined();
  });
});

describe('the sea', () => {
  it('warns of a formation at once and again for the last three seconds', async () => {
    const { game } = await startRoom();
    const { children: warnings } = game.get('contentLayer');
    await game.push(CmdCode.GAMESERVER_ALARM_CHANGESCENE, buildProto.GameServerChangeSceneAlarmResp, {
      leftTimeSeconds: 10,
    });
    const seen = [];
    // The looks fall on seconds 1, 5, 8 and 11 of a ten-second alarm. The first warning is up and
    // then gone, the second is up with two seconds left, and after the change none remains.
    for (const ms of [1000, 4000, 3000, 3000]) {
      await game.step(ms);
      seen.push(warnings.length);
    }
    expect(seen).toEqual([1, 0, 1, 0]);
  });

  it('prints the warning of a formation on no fish’s banner', async () => {
    const { game, release } = await startRoom();
    await release(FISHNAMETYPE.BONUS);
    const banner = await game.until('banner');
    await game.push(CmdCode.GAMESERVER_ALARM_CHANGESCENE, buildProto.GameServerChangeSceneAlarmResp, {
      leftTimeSeconds: 10,
    });
    await game.until('yuzhenlaixi');
    // The banner of the bonus fish has to be gone by the time the warning appears.
    expect(banner.isValid).toBe(false);
  });

  it.each([0, 900])(
    'changes under a wave that holds the fire, sweeps the old fish away and brings a formation: %i ms to load',
    async ms => {
      const { game, seat, fishLayer, place } = await startRoom();
      const { fishId } = await place(12, { x: 300, y: 300 });
      // Set only after the room has opened and the fish is placed, so the delay affects the change
      // of scene and not the entry.
      loadSlowly(ms);
      seat.room.director.changeScene();
      await game.until('seawave', 3500);
      await game.tap({ x: 568, y: 330 });
      // A tap during the wave must not fire.
      expect(shotCount(game)).toBe(0);

      await game.step(2500);
      // After the wave its node is gone, the fish placed before can no longer be found, and the
      // new picture is up.
      expect([game.find('seawave'), fishLayer.getFishForFishId(fishId), shows(game, 'bg3')]).toEqual([
        undefined,
        null,
        true,
      ]);
      expect(fishLayer.fishArray.length).toBeGreaterThan(20);
      await game.tap({ x: 568, y: 330 });
      // Exactly one shot: the fire is free again, and the tap made during the wave was not saved
      // up and sent later.
      expect(shotCount(game)).toBe(1);
    },
  );

  it('shows in its four formations only fish that the server would let be caught', async () => {
    const { game, seat, fishLayer } = await startRoom();
    const { director, sea } = seat.room;
    for (const formation of SCENE_FORMATIONS.keys()) {
      // A player who only watches would be sent back to the hall.
      events.emit(ConstantVals.CUTDOWNINIT);
      director.changeScene();
      // Gets past the wave, so that the ids read next are those of the new formation.
      await game.step(4100);
      // Copied at the start, because the server's list shrinks while the formation swims by, and
      // the check at the end needs all members.
      const members = new Set(sea.fish.map(fish => fish.id));
      const seen = new Set<number>();
      for (let second = 0; second < 55; second++) {
        await game.step(1000);
        // A fish counts as seen only if its node is active and lies within the room. One that is
        // still on its way in may differ from the server's.
        const inSight = fishLayer.livingFish
          .filter(({ node }) => node.active && isInRoom(node))
          .map(fish => fish.fishId);
        // Lists the fish that the player sees though the server no longer has them. The message
        // names the formation and the second, as the loop makes many such checks.
        expect(
          inSight.filter(id => !sea.find(id)),
          `formation ${formation}, ${second} s`,
        ).toEqual([]);
        for (const id of inSight) seen.add(id);
      }
      // Lists the members that were never in sight or are still there after 55 seconds. An empty
      // list therefore means that each one came and went.
      expect([...members].filter(id => !seen.has(id) || fishLayer.getFishForFishId(id))).toEqual([]);
    }
  });

  it('changes even if the wave cannot be loaded', async () => {
    const { game } = await startRoom();
    const changer = game.get(ChangeBgLayerScript);
    // Null takes the place of the wave. The callback must still run and the new picture appear, or
    // the room would be stuck in the change.
    vi.spyOn(changer, 'spawn').mockResolvedValue(null);
    const onCrossed = vi.fn();
    void changer.changeScene(onCrossed);
    await game.until(() => onCrossed.mock.calls.length > 0 && shows(game, 'bg3'));
  });

  it("lends itself to the private instance and returns to the room's own picture", async () => {
    const { game } = await startRoom();
    const { bgSprite } = game.get(BackgroundLayerScript);
    const own = bgSprite.spriteFrame;
    for (const [index, sea] of [
      [7, 'bgExtra'],
      [12, 'bg1'],
    ] as const) {
      events.emit(ConstantVals.NOTIFY_CHANGE_BACKGROUND, index);
      await game.until(() => shows(game, sea));
    }
    // No time passes between the two events, so the reset must win. A picture that arrives late
    // for the first must not replace the room's own.
    events.emit(ConstantVals.NOTIFY_CHANGE_BACKGROUND, 7);
    events.emit(ConstantVals.NOTIFY_RESET_BACKGROUND);
    await game.step(100);
    expect(bgSprite.spriteFrame).toBe(own);
  });

  it.each([
    [ConstantVals.GAME_TYPE_GODWAR, '诸神之战-宙斯', 'godWarBg_ZS'],
    [ConstantVals.GAME_TYPE_MECHA, '机甲霸主', 'mecha'],
    [ConstantVals.GAME_TYPE_BOSSPLAY, 'BOSS狂欢场', 'carnival'],
  ])('is a place of its own for game type %i', async (gameType, roomName, sea) => {
    const { game } = await startRoom();
    // The type and the name of the room are set directly, and the reset event then makes the
    // background choose again without a new entry.
    Object.assign(GameUtil, { gameType, _gameRoomFullName: roomName });
    events.emit(ConstantVals.NOTIFY_RESET_BACKGROUND);
    await game.until(() => shows(game, sea));
  });

  it("keeps the room's treasures on its floor when a wave brings other water", async () => {
    const { game, seat } = await startRoom();
    // One entry for each shore in the whole stage, with the picture of its first heap.
    const shores = () => stage.root.getComponentsInChildren(Shore).map(shore => shore.heaps[0].spriteFrame?.path);
    expect(shores()).toEqual(['fish/game/shore/shells']);
    seat.room.director.changeScene();
    await game.until('seawave', 3500);
    await game.step(100);
    // During the wave there are two shores, and both must show the shells of this room.
    expect(shores()).toEqual(['fish/game/shore/shells', 'fish/game/shore/shells']);
  });

  it.each([
    [true, 'bgshake'],
    [{ small: true, caishen: true }, 'bgshake_small'],
    [{ blackHole: true }, 'bg_heidong_shake'],
  ] as const)('shakes for %j and comes to rest where it was', async (request, clip) => {
    const { game } = await startRoom();
    const [shaker] = game.get(GameSceneHandle).p_sceneShake;
    events.emit(ConstantVals.GAME_SCENE_SHAKE, request);
    expect(shaker.isPlaying(clip)).toBe(true);
    await game.step(2100);
    // The distance is 0 only if both coordinates are. It also turns a coordinate of -0 into plain
    // 0, which `toBe` would otherwise tell apart.
    expect(Math.hypot(shaker.node.x, shaker.node.y)).toBe(0);
  });
});

describe('prompts', () => {
  it('offers the free draws of this room only', async () => {
    const popView = vi.spyOn(PopLayerManger, 'popView');
    // The first entry is for another room, though its type begins with the digits of this one's.
    // Only the second may lead to an offer, with its 3 draws at level 1.
    const roomFreeCountInfos = [
      { roomType: '100', level: 2, freeCount: 5 },
      { roomType: '10', level: 1, freeCount: 3 },
    ];
    const game = await enterAs(ConstantVals.GAME_TYPE_NORMAL);
    await game.push(CmdCode.DUO_BAO_FREE_COUNT_INFO, buildProto.DuoBaoGetFreeCountInfoResp, { roomFreeCountInfos });
    const offers = popView.mock.calls.filter(([view]) => view === ViewConstantVals.DRAGONTREASURE);
    expect(offers.map(([, data]) => data)).toEqual([{ freeCnt: 3, lv: 1 }]);
  });

  it('asks for the free draws again when a long look away has closed them', async () => {
    const game = await enterAs(ConstantVals.GAME_TYPE_NORMAL);
    const asked = () => game.sent(CmdCode.DUO_BAO_FREE_COUNT_INFO).length;
    const before = asked();
    GameUtil.globalDataInfo.bDOVARunDraw = true;
    // The second number is the total since the start, not that of one stay: 5 seconds away ask for
    // nothing, and 15 seconds bring the first request.
    for (const [awayMs, times] of [
      [5000, 0],
      [15_000, 1],
    ]) {
      appState.hidden = true;
      await game.step(awayMs);
      appState.hidden = false;
      await game.step(100);
      expect(asked() - before).toBe(times);
    }
  });

  it('asks the owner of a handed-over account to bind a phone, and then goes on with the news', async () => {
    const game = await enterAs(ConstantVals.GAME_TYPE_NORMAL, () => {
      vi.spyOn(MySdk.ins, 'getThirdToOfficial').mockReturnValue(true);
      vi.spyOn(GameUtil, 'getKlBindPhone').mockReturnValue(true);
      // Every other feature is reported as off, so that only the prompt for the phone is switched
      // on.
      vi.spyOn(GameUtil, 'getFeatureShow').mockImplementation(key => key === ConstantVals.room_bindPhone);
    });
    await game.step(3000);
    expect(game.texts().join()).toContain('请尽快绑定手机');
    await game.tap('确定');
    await game.until(() => PopLayerManger.getPopView(ViewConstantVals.BINDINGPHONE));
    PopLayerManger.closeView(ViewConstantVals.BINDINGPHONE);
    // The function itself is the condition. The prompts wait while the phone view is open and must
    // be released once it closes.
    await game.until(GameUtil.getPopViewListUnlock);
  });

  // The counts are the events heard for the cannon and for the wing. An empty skin id silences the
  // cannon, but the wing's event still comes.
  it.each([
    ['a cannon', WingCommonConfig.cannon, '2', [1, 0]],
    ['a cannon without a skin', WingCommonConfig.cannon, '', [0, 0]],
    ['no wing', WingCommonConfig.wing, '', [0, 1]],
  ])('tells the seat of a switch to %s', async (_, equipType, skinId, counts) => {
    const { game } = await startRoom();
    const heard = [ConstantVals.CALL_CANNON_CHANGE_CANNON, ConstantVals.CALL_WING_CHANGE_WING].map(name =>
      game.heard(name),
    );
    await game.push(CmdCode.CANNON_WING_ONOFF, buildProto.UseCannonSkinResp, { equipType, skinId, cannonStage: 1 });
    await game.step(100);
    expect(heard.map(changes => changes.length)).toEqual(counts);
  });

  it('follows a recommendation only when it was asked for in order to move', async () => {
    const { game } = await startRoom();
    // The entry is only recorded, so the player stays in the first room and `here` remains the
    // room he is in.
    const enter = vi.spyOn(LoginManger, 'sendGameLgin').mockReturnValue();
    const [here, other] = ROOM_KINDS;
    const recommend = (h5RoomName: string) =>
      game.push(CmdCode.GAMEROOM_RECOMMEND, buildProto.RecommendRoomResp, { h5RoomName });
    // Comes before `_goToRoom` is set, and so must lead to no entry although the room exists.
    await recommend(other.name);
    GameUtil._goToRoom = true;
    // An unknown name is passed over, the other room is entered, and the current one only brings
    // the notice. That leaves a single call.
    for (const name of ['没有', other.name, here.name]) await recommend(name);
    await game.until('您当前已在房间内!');
    expect(enter.mock.calls).toEqual([[other.serverId, ConstantVals.GAME_TYPE_NORMAL, other.name]]);
  });

  it('leaves a player where he fishes when any room serves, also in one that the hall doesn’t list', async () => {
    const { game } = await startRoom({ scenario: 'freePick', kind: SEASON_ROOMS[0] });
    GameUtil.gotoRoom(0);
    await game.until('您当前已在房间内!');
    // The one login is that of the entry at the start. A second would mean that the player was
    // moved.
    expect(game.sent(CmdCode.GAMESERVER_LOGIN_BYPHONE)).toHaveLength(1);
  });

  it("shows the other player's raffle for its time, and leaves its characters in line", async () => {
    const { game } = await startRoom();
    const { prizePoolTipNode, prizePoolTipArr } = game.get(GameSceneHandle);
    const raffle = () => game.push(CmdCode.JU_BAO_PEN_RAFFLEING, buildProto.JuBaoPenRafflingMsg, { disappearDelay: 5 });
    await raffle();
    await game.step(100);
    expect(prizePoolTipNode.active).toBe(true);
    expect(prizePoolTipArr[0].node.y).toBeGreaterThan(0);
    // The second message arrives while the first character is still off its line. The raffle must
    // then last five seconds from here, and all five characters must end at height 0.
    await raffle();
    await game.step(5100);
    expect([prizePoolTipNode.active, ...prizePoolTipArr.map(({ node }) => Math.round(node.y))]).toEqual([
      false,
      0,
      0,
      0,
      0,
      0,
    ]);
  });

  it('opens the dragon palace for an octopus with free draws only', async () => {
    const { game } = await startRoom();
    const opened = vi.spyOn(PopLayerManger, 'popView');
    // Both messages carry level 3, and only the one with 2 free draws may open the view, hence a
    // single call.
    for (const freeCount of [0, 2]) {
      await game.push(CmdCode.DUO_BAO_OCTOPUS_DEAD, buildProto.DuoBaoPushOctopusDeadResp, { freeCount, level: 3 });
    }
    await game.step(2000);
    expect(opened.mock.calls).toEqual([[ViewConstantVals.DRAGONTREASUREANI]]);
    expect(GameUtil.globalDataInfo.nShowGameDragonTreasureLv).toBe(3);
  });

  // Each row holds the guide, the step reached and the steps then asked for. The next step is not
  // always one higher: 203 leads to 204, but 223 to 225, and 104 is repeated.
  it.each([
    [1, -1, []],
    [1, 203, [204]],
    [1, 223, [225]],
    [1, 104, [104]],
    [2, 1, [2]],
    [2, 5, []],
  ])('takes guide %i up again at step %i', async (useType, step, asked) => {
    await startRoom();
    const ask = vi.spyOn(LoginManger, 'onDealNewPlayerGuide').mockReturnValue();
    GameUtil.globalDataInfo._newPlayerGuideVersionResp = buildProto.Newbie3GuideStatus.create({ useType });
    GameUtil.globalDataInfo.nNewPlayerGuideTypeID = step;
    events.emit(ConstantVals.LOGINGAMESCUESS);
    // Flattening joins the arguments of all calls into one list, so an empty list means that no
    // step was asked for.
    expect(ask.mock.calls.flat()).toEqual(asked);
  });
});
