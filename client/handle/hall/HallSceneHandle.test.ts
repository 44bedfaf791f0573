/*
 * Plays the hall end to end through a simulated game: a player is logged in, tiles and buttons are
 * tapped by their visible text, and the outcome is read from the requests sent, the texts and
 * nodes in sight and the scene reached. Several tests write straight into GameUtil.globalDataInfo,
 * the state that the hall reads, or push a server message to bring about a case. Faults in the
 * world refuse or swallow the answer to a command, and latencyMs stretches the time in which a
 * second tap or another reply can interfere. The start helpers return once the hall can be used,
 * so a test that is about the loading itself has to start the game by hand.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { openViews } from '@game/client/util/views/viewStack';
import { PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode, ErrorCode } from '@game/common/proto';
import { assets, Sprite, stage } from '@game/engine';
import { type Game, startGame } from '@game/tests/harness';
import { describe, expect, it } from 'vitest';
import { chooseMode, type HallMode } from './hallEvents';
import { RoomItemScript } from './rooms/RoomItemScript';
import { MECHA_ROOM } from '@game/server/features/campaigns/mecha/goods';
import { LoadDataLayer } from '@game/client/util/tips/LoadDataLayer';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { loadSlowly } from '@game/tests/harness/loadSlowly';
import { hallIsReady, startInHall } from '@game/tests/harness/startInHall';

const FESTIVE_SEA = 'fish/bg/newyear_bg';

/**
 * Lists the servers of the room logins that were sent. An empty list proves that the client turned
 * the player away by itself, and the length shows whether repeated taps led to repeated requests.
 */
const roomLogins = (game: Game) =>
  game.sent(CmdCode.GAMESERVER_LOGIN_BYPHONE, buildProto.LoginServerLoginReq).map(({ gameServerId }) => gameServerId);

/**
 * Makes a setup function for the player option. Experience is given in portions of 100 until the
 * level is reached, so a player who already has the level stays as he is.
 */
const atLevel = (level: number) => (player: Game['player']) => {
  while (player.level < level) player.gainExperience(100);
};

async function startInRoomList(options?: Parameters<typeof startInHall>[0]): Promise<Game> {
  const game = await startInHall(options);
  await game.tap('经典捕鱼');
  return game;
}

/**
 * Expects that the entry into a room is already under way. It waits for the seat as well as for
 * the scene, so that the player has really joined on the server before he leaves again.
 */
async function playAndReturn(game: Game): Promise<void> {
  await game.until(() => game.scene === ConstantVals.GAMESCENENAME && game.world.rooms.seatOf(game.player));
  await game.quiet();
  GameUtil.gameBackHall();
  await hallIsReady(game);
}

describe('the rooms', () => {
  it('shows each with the level that it lacks, or else with its least score', async () => {
    const game = await startInRoomList({ player: atLevel(10) });
    // Level 10 is enough for the first three rooms, so they show their least score: 0, 10,000 as
    // 1万 and 100,000 as 10万. The fourth asks for level 20, and the level takes the place of the
    // score.
    const limits = ['xinshou', 'baipao', 'qianpao', 'wanpao'].map(tile => game.texts(`${tile}/tips`).join(''));
    expect(limits).toEqual(['入场限制:0', '入场限制:1万', '入场限制:10万', '需达到等级:20']);
    expect(['qianpao', 'wanpao'].map(tile => game.get(tile).get('lock').active)).toEqual([false, true]);
    expect(stage.frameRate).toBe(30);
  });

  it('are there for a player who taps before the first pop-ups are asked for', async () => {
    const game = await startGame();
    await game.login();
    // The delay leaves a gap between the hall's appearance and the replies, and the tap has to
    // fall into that gap.
    game.network.latencyMs = 300;
    // Without this flag the hall's start would not raise the touch blocker, and the check for
    // forbiddenBG below would fail.
    GameUtil.globalDataInfo.hallBackLogin = true;
    GameUtil.gotoScene(ConstantVals.HALLSCENENAME, true);
    await game.tap('经典捕鱼');
    expect(game.find('forbiddenBG')).toBeTruthy();
    await game.until('新手房');
  });

  it('keeps them locked while the server has not named their levels', async () => {
    const game = await startInRoomList({
      before: ({ world }) => {
        // Both steps are needed: the null drops what the client has stored, and the swallowed
        // query keeps the server from filling it in again.
        GameUtil.globalDataInfo.unlockResp = null;
        world.faults.add({ kind: 'swallow', command: CmdCode.MODULE_UNLOCK_INFO_QUERY });
      },
    });
    expect(game.get('wanpao').get('lock').active).toBe(true);
    await game.tap('新手房');
    expect(game.find('commonwait')).toBeFalsy();
  });

  it('enters a room and comes back without the questions of a first visit', async () => {
    const game = await startInRoomList();
    await game.tap('新手房');
    await playAndReturn(game);
    expect(roomLogins(game)).toEqual([101]);
    // Two visits to the hall lie behind these counts. The merge check and the real-name alert
    // belong to the first alone, while the resource version is asked for on both, hence 1, 1 and
    // 2.
    expect(game.sent(CmdCode.ACCOUNT_MERGE_CHECK)).toHaveLength(1);
    expect(game.sent(CmdCode.REALNAME_ALERT)).toHaveLength(1);
    expect(game.sent(CmdCode.SYSTEM_RESOURCE_VERSION)).toHaveLength(2);
  });

  it('comes back to the room list that it was left from, and from there to the main area', async () => {
    const game = await startInHall({ config: { feature_arena: 1 } });
    expect(game.texts()).toEqual(expect.arrayContaining(['15', '级解锁']));
    await game.tap('经典捕鱼');
    await game.tap('新手房');
    await playAndReturn(game);
    // The hall has been built anew here, yet it must open on the room list. Nodes that are not
    // found drop out of the filter, so an empty array means that neither part of the main area
    // shows.
    expect([game.find('mainNode'), game.find('leftColumn')].filter(Boolean)).toEqual([]);
    await game.tap('返回');
    expect(game.texts()).toEqual(expect.arrayContaining(['经典捕鱼']));
    expect(game.find('leftColumn')).toBeTruthy();
  });

  const toPlainRoom = () => GameUtil.gotoRoom(1);
  // The invitation comes from the simulated server. The wait hands over the node with the
  // accepting text, and that node is what gets tapped.
  const toFriendsRoom = async (game: Game) => {
    await game.cue('invite me to a private room');
    await game.tap(await game.until('同意'));
  };
  it.each<[HallMode, (game: Game) => unknown]>([
    ['club', toPlainRoom],
    ['personal', toPlainRoom],
    ['arena', toPlainRoom],
    ['smallGame', toPlainRoom],
    ['club', toFriendsRoom],
  ])('meets nobody with the view %s that he has closed before he went to a room', async (page, go) => {
    const game = await startInHall();
    chooseMode(page);
    // The view must be open before everything is closed. Otherwise the closing would find nothing,
    // and the view would turn up afterwards.
    await game.until(() => openViews.size > 0);
    PopLayerManger.closeAllPopView();
    await go(game);
    await playAndReturn(game);
    // Two more seconds give a view that opens late the chance to show itself and fail the test.
    await game.step(2000);
    expect(openViews.size).toBe(0);
  });

  it('offers the first charge at a locked room, and tells a player who has made it what the room asks for', async () => {
    const game = await startInRoomList();
    GameUtil.userInfo.firstChargeDone = 0;
    await game.tap('千炮房');
    await game.until('firstRecharge');
    // The offer replaces the attempt to enter, so no login may have gone out.
    expect(roomLogins(game)).toEqual([]);
    closeViews(ViewConstantVals.FIRSTRECHARGE);
    // With the charge made, the same tap on the same locked tile must name the required level
    // instead of offering the charge again.
    GameUtil.userInfo.firstChargeDone = 1;
    await game.step(500);
    await game.tap('千炮房');
    await game.until('千炮房需要达到10级才能进入');
  });

  it.each<[string, (game: Game) => unknown]>([
    ['his tile', game => game.tap('百炮房')],
    ['a button that leads there', () => GameUtil.gotoRoom(2)],
  ])('lets a player who has exactly the level and the score in by %s', async (_, enter) => {
    const game = await startInRoomList({
      player(player) {
        atLevel(5)(player);
        // Leaves exactly 10,000, the room's least score: a wallet of 88,000 would give up 78,000.
        // This checks that the limit itself still lets the player in.
        player.wallet.take(score(player.wallet.score - 10_000));
      },
    });
    // The level alone must do, before the server has listed the room as unlocked.
    GameUtil.globalDataInfo.unlockResp!.moduleIdList = [];
    GameUtil.globalDataInfo.bLockBaiPaoRoom = false;
    // Called directly, so that the tiles judge by the two values just set before the player
    // enters.
    game.get(RoomItemScript).onDealLock();
    await enter(game);
    await game.until(() => game.world.rooms.seatOf(game.player));
  });

  it('shows the refusal for too few coins, and lets the player try another room', async () => {
    const game = await startInRoomList({
      player(player) {
        atLevel(5)(player);
        // Leaves 500, which is far below the 10,000 that the room asks for. Level 5 is sufficient,
        // so the coins are the sole reason for the refusal.
        player.wallet.take(score(player.wallet.score - 500));
      },
    });
    // The pop-ups after the login have their turn first.
    await game.until(() => game.sent(CmdCode.SHEN_QI_SUPPLY).length > 0, 20_000);
    await game.tap('百炮房');
    await game.until('进入百炮房需要携带1万幸运豆');
    // The refusal has to be confirmed first. The beginners' room then takes the player with his
    // 500, since its least score is 0.
    await game.tap('确定');
    await game.tap('新手房');
    await game.until(() => game.scene === ConstantVals.GAMESCENENAME);
  });

  it('shows the refusal for an unverified player, without a wait layer behind it', async () => {
    const game = await startInRoomList();
    // The message is part of the fault and also the text that is awaited, which shows that the
    // server's own words reach the player.
    const refusal = { code: ErrorCode.ENTER_ROOM_REFUSED, message: '请先完成实名认证' };
    game.world.faults.add({ kind: 'refuse', command: CmdCode.GAMESERVER_LOGIN_BYPHONE, ...refusal });
    await game.tap('新手房');
    await game.until(refusal.message);
    expect(game.find('commonwait')).toBeFalsy();
  });

  it('says so when the answer is lost, and lets the player try again', async () => {
    const game = await startInRoomList();
    // The login goes out but its answer never comes, so only the client's own time limit can end
    // the waiting. The second login below is answered again.
    game.world.faults.add({ kind: 'swallow', command: CmdCode.GAMESERVER_LOGIN_BYPHONE });
    await game.tap('新手房');
    await game.until('当前网络存在延迟,请重试!', 11_000);
    await game.step(2000);
    await game.tap('新手房');
    await game.until(() => game.scene === ConstantVals.GAMESCENENAME);
  });

  it('keeps a player on a slow line waiting until the room answers, also while the hall’s own answers come', async () => {
    const game = await startInRoomList();
    game.network.latencyMs = 1500;
    // Causes a reply that has nothing to do with the room. Its arrival must not take away the
    // protection against further taps while the login is still pending.
    GameUtil.sendQueryThinPackInfo();
    // Taps every half second while the hall is in place. With 1.5 seconds of latency several taps
    // fall before the answer, yet the count below allows a single login.
    while (game.scene === ConstantVals.HALLSCENENAME) {
      await game.tap('新手房');
      await game.step(500);
    }
    await game.until(() => game.scene === ConstantVals.GAMESCENENAME);
    expect(roomLogins(game)).toHaveLength(1);
  });

  it('keeps him waiting for a room to which a task has led him', async () => {
    const game = await startInHall({ scenario: VETERAN });
    game.network.latencyMs = 1500;
    GameUtil.gotoRoom(20);
    await game.until(() => roomLogins(game).length > 0);
    // Checked as soon as the request is out and before its answer can arrive. The layer is sought
    // from the stage root, wherever it may hang.
    expect(stage.root.getComponentInChildren(LoadDataLayer)).not.toBeNull();
    await game.until(() => game.scene === ConstantVals.GAMESCENENAME);
  });

  it('marks the tiles with free draws, and renames former room types', async () => {
    const game = await startInRoomList();
    // Puts a former name into the stored list. The room type message pushed next must make the
    // client replace it, as the last check shows.
    GameUtil.serverTypeList[1].roomtypename = '普通场';
    await game.push(CmdCode.GAMEROOMTYPE_LIST);
    // The keys are room types as texts. The 3 goes to the baipao tile and the 2 to the mecha tile,
    // while a count of 0 must show no badge at all instead of a zero.
    const roomFreeCountInfos = [
      { roomType: '100', freeCount: 3 },
      { roomType: '1000', freeCount: 0 },
      { roomType: `${MECHA_ROOM.keptUnder}`, freeCount: 2 },
    ];
    await game.push(CmdCode.DUO_BAO_FREE_COUNT_INFO, buildProto.DuoBaoGetFreeCountInfoResp, { roomFreeCountInfos });
    expect(game.texts('baipao/rect')).toContain('3');
    expect(game.texts('mecha/rect')).toContain('2');
    expect(game.find('qianpao/rect')).toBeFalsy();
    expect(GameUtil.serverTypeList[1].roomtypename).toBe('百炮房');
  });

  // Each row holds the pushed room, the limit on its tile and the answer to a tap. When score and
  // VIP are both asked for, the score comes first in both places: 50,000 reads 5万 and VIP3 goes
  // unmentioned.
  it.each([
    [{ score: 50_000, vip: 3 }, '入场限制:5万', '此房间最低需要携带5万幸运豆'],
    [{ vip: 3 }, '入场条件:VIP3', 'VIP等级不足'],
    [{ power: 800 }, '所需战力:800', '战力不足'],
    [{ serverId: 7 }, '', '该房间暂未开放'],
  ])('holds the mecha room %o against the player', async (room, limit, answer) => {
    // The hall's own query for this room is swallowed, so that no regular answer can overwrite the
    // room pushed below.
    const game = await startInRoomList({
      before: ({ world }) => world.faults.add({ kind: 'swallow', command: CmdCode.MECHA_ROOM_INFO }),
    });
    await game.push(CmdCode.MECHA_ROOM_INFO, buildProto.MechaRoomInfoResp, room);
    expect(game.texts('mecha/tips').join('')).toBe(limit);
    await game.tap('机甲霸主');
    await game.until(answer);
  });

  it('opens the mecha room as soon as the player can afford it', async () => {
    const game = await startInRoomList();
    // The lock must have been there once. Without this wait the later check for its absence could
    // pass merely because the tile was not filled yet.
    await game.until('mecha/lock');
    game.player.wallet.give(score(50_000));
    // The coins were given on the server's side, so the client has to ask for the score before it
    // can notice them.
    GameUtil.queryUserScore();
    await game.quiet();
    expect(game.find('mecha/lock')).toBeFalsy();
    await game.tap('机甲霸主');
    await game.until(() => game.scene === ConstantVals.GAMESCENENAME);
  });
});

it('wears its new-year dress from the first moment back, and none of it stays in a room', async () => {
  const game = await startInHall({ scenario: { date: '2030-01-01' } });
  const backdrop = () => game.get('sea').getComponent(Sprite)?.spriteFrame?.path;
  expect(backdrop()).toBe(FESTIVE_SEA);
  await game.tap('经典捕鱼');
  await game.until('新手房');
  expect(game.find('lanterns'), 'no lantern hangs over the rooms').toBeUndefined();
  GameUtil.gotoRoom(1);
  await game.until(() => game.scene === ConstantVals.GAMESCENENAME);
  game.cut();
  await game.step(10_000);
  // Searches the asset cache rather than the screen, so an image that is hidden but still held in
  // memory counts too. The path in FESTIVE_SEA would match; upper and lower case are treated
  // alike.
  const dress = assets.cached.map(({ path }) => path).filter(path => /^fish\/(bg|room)\/.*newyear/i.test(path));
  expect(dress).toEqual([]);

  // Slow loading makes a late dress visible: the backdrop is compared as soon as the scene has
  // changed, before the hall is ready.
  loadSlowly(900);
  GameUtil.gameBackHall();
  await game.until(() => game.scene === ConstantVals.HALLSCENENAME);
  expect(backdrop()).toBe(FESTIVE_SEA);
  await hallIsReady(game);
});

describe('the modes', () => {
  // Each row pairs the switches turned on with the entries expected. Arena and bossPlay together
  // appear in their small forms, but beside godwar or ssc each keeps its large one.
  it.each([
    [
      ['arena', 'bossPlay'],
      ['arenaSml', 'bossSml'],
    ],
    [
      ['season', 'ssc'],
      ['sj', 'ss'],
    ],
    [
      ['godwar', 'bossPlay'],
      ['godWarBig', 'bossPlay'],
    ],
    [
      ['ssc', 'arena'],
      ['fourSymbols', 'arena'],
    ],
  ])('with %o on, offers %o', async (switches, entries) => {
    const game = await startInHall({
      config: {
        feature_arena: 0,
        feature_bossPlay: 0,
        feature_ssc: 0,
        feature_godwar: 0,
        ...Object.fromEntries(switches.map(name => [`feature_${name}`, 1])),
      },
    });
    // The result keeps the order of this list, so the expected entries must follow it too.
    // Comparing the whole result also proves that no other entry is shown.
    const all = [
      'season',
      'fourSymbols',
      'godWarBig',
      'sj',
      'godwarSml',
      'ss',
      'arena',
      'bossPlay',
      'arenaSml',
      'bossSml',
    ];
    expect(all.filter(name => game.find(name))).toEqual(entries);
    // A column that does not exist adds nothing to the list. Those that do must be as tall as the
    // classic tile, whatever entries they hold.
    const columns = ['specialRooms', 'contests'].flatMap(name => game.find(name) ?? []);
    for (const column of columns) expect(column.height).toBeCloseTo(game.find('classic')!.height);
  });

  // Scores are shown at 100 times their value, so 20,001 reads 2000100. The other rows ask for
  // 20,000, which the player has, and thus reach the check on VIP or on the server.
  it.each([
    [{ minEnterScore: 20_001 }, '您身上携带的幸运豆不足2000100'],
    [{ minEnterScore: 20_000, minEnterVip: 1 }, '您的VIP等级不足1级'],
    [{ minEnterScore: 20_000, serverId: 7 }, '该房间暂未开放'],
  ])('holds the boss carnival %o against the player', async (limits, answer) => {
    const game = await startInHall({ config: { numeric_bigger: { itemBigger: { [PropId.SCORE]: 100 } } } });
    GameUtil.globalDataInfo.bossPlayerInfo = buildProto.KuangHuanRoomInfoResp.create({ openNow: true, ...limits });
    chooseMode('bossPlay');
    await game.until(answer);
    // A refused mode must not be remembered, or the next hall would try to open it again.
    expect(GameUtil.globalDataInfo.hallSelectModelName).toBe('');
  });

  // The rate multiplies the least cannon before it is written: 100 times 100 gives 10000, still in
  // full, while 1000 times 100 becomes 10万.
  it.each([
    [1, ['10', '100', '1000', '10000']],
    [100, ['1000', '10000', '10万', '100万']],
  ])('names the least cannon of each room as it reads there, at a rate of %i', async (rate, multiples) => {
    const game = await startInHall({ config: { numeric_bigger: { itemBigger: { [PropId.SCORE]: rate } } } });
    chooseMode('classic');
    await game.quiet();
    const rooms = ['xinshou', 'baipao', 'qianpao', 'wanpao'];
    expect(rooms.map(room => game.texts(`${room}/stake`)[0])).toEqual(multiples);
  });

  // The last value is the mode that stays remembered. Both seasons give the same answer, but
  // season 5 leaves nothing behind and season 2 keeps the season mode.
  it.each([
    [{ seasonId: 5, state: 0, tips: '赛季休整中' }, '赛季休整中', ''],
    [{ seasonId: 2, state: 0, tips: '赛季休整中' }, '赛季休整中', 'season'],
  ])('answers for the season %o without leaving a wait layer', async (season, answer, kept) => {
    const game = await startInHall();
    GameUtil.globalDataInfo.seasonResp = buildProto.SeasonRoomInfoResp.create(season);
    chooseMode('season');
    await game.until(answer);
    expect(GameUtil.globalDataInfo.hallSelectModelName).toBe(kept);
    expect(game.find('commonwait')).toBeFalsy();
    expect(game.find('mainNode')).toBeTruthy();
  });

  it.each([
    ['赛鱼', '水果乐园', 201, ConstantVals.MATCHFISHGAMESCENENAME],
    ['水果乐园', '赛鱼', 301, ConstantVals.SGJSCENENAME],
  ])('logs into the small game %s, whatever is touched meanwhile', async (title, other, gameServerId, scene) => {
    const game = await startInHall();
    await game.tap('小游戏');
    await game.until(title);
    // The first login takes 400 ms to be answered, and the other game is touched after 300, while
    // it is still pending.
    game.network.latencyMs = 400;
    await game.tap(title);
    await game.step(300);
    await game.tap(other);
    await game.until(() => game.scene === scene);
    // The array has one element and the lengths must agree, so this also rules out a second login
    // for the game touched later.
    expect(game.sent(CmdCode.LITTLE_GAME_LOGIN, buildProto.LoginServerLoginReq)).toMatchObject([{ gameServerId }]);
  });
});

// The dates test the edges of two festive spells, one around the turn of the year and one in
// February. The lanterns stand for the whole dress.
it.each([
  ['2026-12-27', false],
  ['2026-12-30', true],
  ['2027-01-04', false],
  ['2027-02-15', true],
  ['2027-02-25', false],
])('on %s wears its new-year dress or not: %s', async (date, isDressed) => {
  const game = await startInHall({ scenario: { date } });
  expect(game.find('lanterns') !== undefined).toBe(isDressed);
});
