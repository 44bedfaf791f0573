/*
 * Plays the four symbols rooms through a client and a simulated server in one process. Most cases
 * start a scenario, act by taps, cues or pushed messages, let game time pass with step or until,
 * and then compare what the screen shows with what the server's world holds. Many end with
 * expectSettled. The numbers in the expectations depend on the chosen scenario and on the spending
 * within the test, so a change to either has to be followed through to the end of the case.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { elixirOf } from '@game/common/data/elixirs';
import { PropId } from '@game/common/data/props';
import { SKILL_IDS } from '@game/common/ids';
import { props } from '@game/common/props/fourSymbols';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState } from '@game/engine';
import { AZURE_ROOM } from '@game/server/families/symbolRooms';
import { VETERAN } from '@game/server/scenarios/Scenario';
import type { Game } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { watchViews } from '@game/tests/harness/watchViews';
import { startRoom } from '@game/tests/harness/room';
import { describe, expect, it } from 'vitest';
import { layers } from '../../layers';
import { Skill } from '../../skill/Skill';
import { AzureDragonEntrance } from './azureDragon/AzureDragonEntrance';
import { AzureElementsLayout } from './azureDragon/AzureDragonUI/AnimationComponents/AzureElementsLayout';

const WHITE_TIGER = 203;
const DRAGON_KING = 201;
/**
 * The beast is placed here and the same point is tapped, so that the shot goes towards it.
 */
const AHEAD = { x: 568, y: 300 };

async function azureRoom(scenario = 'azureDragon') {
  const room = await startRoom({ scenario, kind: AZURE_ROOM });
  await room.game.until('selfElementsBg');
  await room.game.step(200);
  // The entrance has a big and a small form, so the one on the screen is looked up at each call
  // and not once at the start.
  const openMain = () => room.game.tap(room.game.find('entrance/big') ?? 'entrance/small/open');
  // Reads the row that the client shows, not the server's list, so a test can compare the two.
  const shownElements = () => room.game.get('selfElements').component(AzureElementsLayout).elements;
  return { ...room, openMain, shownElements };
}

const tellTimer = (game: Game, bossStatus: number, remainTime: number) =>
  game.push(CmdCode.QING_LONG_REMAIN_TIME_INFO, buildProto.QingLongBossInfoResp, { bossStatus, remainTime });

// What counts is how often an element repeats, not which one it is or where it stands: four
// different ones give 5, one pair 1, two pairs 2, three alike 3 and four alike 4.
it.each([
  [[0, 1, 2, 3], 5],
  [[0, 1, 1, 3], 1],
  [[2, 1, 1, 2], 2],
  [[3, 3, 0, 3], 3],
  [[1, 1, 1, 1], 4],
])('smelts %j into the elixir %i', (elements, kind) => expect(elixirOf(elements)).toBe(kind));

it('lets the icon of a skill end that the room doesn’t show, since newcomers’ hints wait for that', async () => {
  const { game } = await azureRoom();
  const icons = () => layers.skills()?.leftDurationNode.children.length;
  game.get(`skill${SKILL_IDS.SKILL_QUICKBULLET}`).component(Skill).click();
  // The icon has to be seen first; otherwise the wait for none would pass at once on a layer that
  // was still empty.
  await game.until(() => icons() === 1);
  await game.until(() => icons() === 0, 60_000);
});

describe('the hall’s panel', () => {
  it('describes a room, enters it, and is there again after the stay', async () => {
    // The score is exactly the room's minimum, so this also shows that the limit itself is enough.
    const game = await startInHall({ scenario: { ...VETERAN, vip: 1, score: AZURE_ROOM.minScore } });
    await game.tap('四圣场');
    await game.until('AzureDragon/door/open');
    await game.tap('AzureDragon/info');
    await game.until('VIP≥1');
    expect(game.get('drops').children).toHaveLength(5);
    await game.tap('进入房间');
    await game.until('selfElementsBg', 15_000);
    expect(GameUtil._gameRoomName).toBe('青');
    GameUtil.gameBackHall();
    // Nothing is tapped after the return, so the door can only be seen if the hall opens the panel
    // again by itself.
    await game.until('RoseFinch/door/open', 15_000);
  });

  it.each([
    [{ vip: 1 }, '亲,进入【天命玄鸟】需要VIP等级≥2级哦~'],
    [{ score: 1_999_999 }, '亲,进入【天命玄鸟】需要携带最低2000000幸运豆哦~'],
  ])('turns away a player with %j', async (lack, tip) => {
    const game = await startInHall({ scenario: { ...VETERAN, ...lack } });
    await game.tap('四圣场');
    await game.tap('RoseFinch/door/open');
    await game.until(tip);

    await game.tap('确定');
    // A server id of 0 marks the room as closed, and its door changes to the notOpen form.
    await game.push(CmdCode.ZHU_QUE_ROOM_INFO, buildProto.ZhuQueRoomInfoResp, { serverId: 0 });
    await game.tap('RoseFinch/door/notOpen');
    await game.until('暂未开放,敬请期待~');
    // Looks back over the whole case: neither the refusal nor the closed door may have sent a
    // login.
    expect(game.sent(CmdCode.GAMESERVER_LOGIN_BYPHONE)).toEqual([]);
  });

  it.each([
    [13, '青'],
    [14, '天'],
  ])('follows the jump code %i into %s', async (code, room) => {
    const game = await startInHall({ scenario: 'fourSymbols' });
    GameUtil.gotoRoom(code);
    // Asks the server's world where the player sits, so a client that only changed its title
    // wouldn't pass.
    await game.until(() => game.world.rooms.seatOf(game.player)?.room.kind.name.startsWith(room), 15_000);
  });
});

it.each([
  [13, { vip: 0, score: 9000 }, '进入青龙闹海需要VIP1级'],
  [14, { vip: 1, score: 9000 }, '进入该房间需要VIP2级'],
  [17, { score: 9000 }, '进入该房间需要携带10万幸运豆'],
])('leaves the seat to a player who may not enter the room to which the code %i leads', async (code, lack, refusal) => {
  const { game } = await startRoom({ scenario: { ...VETERAN, season: 5, ...lack } });
  // Kept to be compared by identity: a player who left and was seated anew would fail even in the
  // same room.
  const before = game.world.rooms.seatOf(game.player);
  GameUtil.gotoRoom(code);
  await game.until(refusal);
  await game.tap('确定');
  // Leaves time for a departure that was started in spite of the refusal to take effect.
  await game.step(5000);
  const seat = game.world.rooms.seatOf(game.player);
  expect([game.scene, seat?.isPresent, seat === before]).toEqual(['Game', true, true]);
  // The hall will open on the page that the player came from.
  expect(GameUtil.globalDataInfo.hallSelectModelName).toBe('');
});

it('holds a player’s combat power of now against what a room asks for', async () => {
  const { game } = await startRoom({ scenario: { ...VETERAN, season: 5 } });
  const { world, player } = game;
  const before = world.rooms.seatOf(player);
  // The server's own answer is swallowed, so that the pushed list below is what the client judges
  // by.
  world.faults.add({ kind: 'swallow', command: CmdCode.SEASON_ROOM_INFO });
  GameUtil.gotoRoom(17);
  const rooms = [{}, { serverId: 702, zhanli: 1_000_000 }];
  await game.push(CmdCode.SEASON_ROOM_INFO, buildProto.SeasonRoomInfoResp, { state: 1, rooms });
  await game.until('进入该房间需要战力达到1000000');
  expect(world.rooms.seatOf(player)).toBe(before);
  // The same code is tried again after the refusal and now has to lead into the room, so a refusal
  // must not block later tries.
  await game.tap('确定');
  GameUtil.gotoRoom(17);
  await game.until(() => GameUtil._gameRoomFullName === '赛季高级场');
});

it('leaves the seat to a player who carries too little for the room that a task names', async () => {
  const { game } = await azureRoom('fourSymbols');
  const seat = game.world.rooms.seatOf(game.player);
  // Only the client's copy of the score is emptied; the server's wallet stays as it was, so it is
  // the client that has to refuse.
  GameUtil.userInfo.lUserScore = 0;
  GameUtil.gotoRoom(4);
  await game.tap('确定');
  await game.step(3000);
  expect(game.world.rooms.seatOf(game.player)).toBe(seat);
});

describe('elements', () => {
  // The row starts with three elements, the beast brings the fourth, and the cue sends more while
  // the furnace is busy. The late element must wait and appear only after the smelting, which the
  // last length of 1 proves.
  it('fill the row that the player brought, are smelted and paid, while a fifth waits', async () => {
    const { game, place, setLuck, shownElements } = await azureRoom('fourSymbols');
    expect(shownElements()).toEqual([0, 1, 2]);
    await place(WHITE_TIGER, AHEAD);
    // An element comes beside whatever else the beast leaves.
    game.world.drops.roll = ({ player }) => {
      const lamp = { id: PropId.LAMP, count: 1 };
      player.wallet.give(lamp);
      return [lamp];
    };
    setLuck(true);
    await game.tap(AHEAD);
    await game.until(() => shownElements().length === 4);
    await game.cue('drop elements');
    const [{ winScore }] = game.received(CmdCode.ELEMENT_COMPOSE_RESULT, buildProto.ElementComposeElixirResp);
    // The furnace is hidden until its run begins, so its texts are read only once the node is
    // found.
    await game.until(
      () => game.find('selfTurntableLuZi') && game.texts('selfTurntableLuZi').includes(String(winScore)),
    );
    // The server has paid already, but the bar must hold the win back until the furnace has shown
    // it: with 5000 in the wallet and a win of 2000 it still reads 3000.
    expect(game.texts('bottomInfo')).toContain(String(game.player.wallet.score - winScore));
    // The mask covers the screen while the furnace runs, and the row has been emptied by then.
    expect([shownElements(), Boolean(game.find('maskNode'))]).toEqual([[], true]);
    await game.until(() => !game.find('maskNode'));
    expect(shownElements()).toHaveLength(1);
    await expectSettled(game);
  });

  it('survive a cut in the middle of the furnace’s run', async () => {
    const { game, shownElements } = await azureRoom('fourSymbols');
    await game.cue('drop elements', 3);
    // The latest list is read before the line is cut, as it is what the row must show in the end.
    const news = game.received(CmdCode.ELEMENT_COMPOSE_CURRENT_LIST, buildProto.ElementListResp).at(-1);
    await game.cut();
    // Long enough for the client to return and for the furnace's run to finish.
    await game.step(14_000);
    expect(shownElements()).toEqual(news?.elements);
    await expectSettled(game);
  });
});

describe('the dragon king', () => {
  it('leaves by the clock, through a freeze, and takes his music along', async () => {
    const { game, seat, fishLayer } = await azureRoom();
    await game.until(() => fishLayer.getFishForFishType(DRAGON_KING), 20_000);
    await game.step(5000);
    expect(game.sounds.music).toBe('sound/bigboss');
    // A freeze holds the fish but must not lengthen the king's stay, so he still has to be gone
    // within the minute.
    seat.room.freeze(10);
    await game.step(60_000);
    expect(fishLayer.getFishForFishType(DRAGON_KING)).toBeNull();
    expect(game.sounds.music).toMatch('sound/gamebg');
    // With the king gone, the timer counts down to his next visit.
    expect(game.get(AzureDragonEntrance).timer.string).toMatch(/^02:/);
  });

  it('is announced, caught, and pays the block on which the wheel stops', async () => {
    const { game, fishLayer } = await azureRoom();
    await game.until('龙王即将降临', 12_000);
    await game.until(() => fishLayer.getFishForFishType(DRAGON_KING));
    await game.step(4000);
    await game.cue('catch the dragon king');
    const [won] = game.received(CmdCode.QING_LONG_FISH_BE_CATCHED, buildProto.UserCatchedQingLongFish);
    await game.until('lottery/won', 10_000);
    // The blocks turn with the wheel, so the winner is found by the height of its icon in the
    // world and not by its order. Sorting a copy leaves the node's children as they are.
    const topmost = game
      .get('lottery/wheel')
      .children.toSorted((a, b) => b.get('icon').worldPosition.y - a.get('icon').worldPosition.y)[0];
    expect(topmost.name).toBe(String(won.selectedIndex));
    await game.until('selfDropItem');
    expect(game.texts('selfDropItem')).toContain(String(won.medalCountList[won.selectedIndex]));
    await game.until('selfTurntableQLCF');
    // The scenario starts with 150 medals, and the wheel adds those of the block that won.
    expect(game.player.wallet.count(props.MEDAL.id)).toBe(150 + won.medalCountList[won.selectedIndex]);
    await expectSettled(game);
  });

  it('is seen off when his time is up', async () => {
    const { game, fishLayer } = await azureRoom('fourSymbols');
    // Starts recording before the king is called, so that both notices are caught: one that he
    // will leave and one that he has left.
    const opened = watchViews();
    await game.cue('call the dragon king');
    // Status 1 means that the king is present, here with 59 seconds left; the 66 seconds below run
    // past his end.
    await tellTimer(game, 1, 59);
    await game.step(66_000);
    expect(opened().filter(([name]) => name.includes('STATE_CHANGE'))).toHaveLength(2);
    expect(fishLayer.getFishForFishType(DRAGON_KING)).toBeNull();
    expect(game.get(AzureDragonEntrance).timer.string).toMatch(/02:5\d/);
  });

  it('is counted down to by the server’s word after a lost line', async () => {
    const { game } = await azureRoom('fourSymbols');
    await tellTimer(game, 0, 3000);
    game.cut();
    await game.step(5000);
    // 3000 seconds are 50:00, so a timer that merely ran on for 5 seconds would read 49:55. Any
    // other minute shows that the server's word has replaced it.
    expect(game.get(AzureDragonEntrance).timer.string).not.toMatch(/^49/);
  });

  it('is gone without a notice for a player who was away meanwhile', async () => {
    const { game, fishLayer } = await azureRoom('fourSymbols');
    await game.cue('call the dragon king');
    await game.until(() => fishLayer.getFishForFishType(DRAGON_KING));
    await tellTimer(game, 1, 4);
    appState.hidden = true;
    await game.step(3500);
    appState.hidden = false;
    await game.step();
    // Absence comes as null from one lookup and as undefined from the other, so both are turned
    // into booleans.
    expect([fishLayer.getFishForFishType(DRAGON_KING), game.find('bossStateChange')].map(Boolean)).toEqual([
      false,
      false,
    ]);
  });

  it('shows the other seat’s wheel and win', async () => {
    const { game, chairIdOther } = await azureRoom('fourSymbols');
    // A wheel of one block, so index 0 wins its 7 medals.
    const caught = { chairId: chairIdOther, winScore: 2500, medalCountList: [7], selectedIndex: 0 };
    await game.push(CmdCode.QING_LONG_FISH_BE_CATCHED, buildProto.UserCatchedQingLongFish, caught);
    await game.until('otherTurntableLottery');
    await game.until('otherTurntableQLCF', 6000);
    expect(game.texts('otherTurntableQLCF')).toContain('2500');
    // The wheel's own view belongs to the player's own catch and must stay closed here.
    expect(game.find('lottery')).toBeUndefined();
  });
});

it('shows what a box and the boss’s wheel have brought though the back key closes them', async () => {
  const { game, fishLayer, openMain } = await azureRoom();
  const goBack = async () => {
    appState.emit('keydown', { key: 'Back' });
    // The back key also brings up the question whether to leave, which has to be answered to stay
    // in the room.
    await game.tap('继续捕鱼');
  };
  await openMain();
  await game.tap('青龙宝藏');
  await game.tap('box2/open');
  await game.tap('确定');
  await game.until('openBox');
  await goBack();
  // The box's content must still be shown although its view was closed before the clip ended.
  await game.until('白银弹头');
  await game.until(() => fishLayer.getFishForFishType(DRAGON_KING), 20_000);
  await game.step(4000);
  await game.cue('catch the dragon king');
  await game.until('lottery/wheel', 10_000);
  await goBack();
  await game.until('selfDropItem');
  await expectSettled(game);
});

it('is right again after a cut that took a box’s reply', async () => {
  const { game, openMain } = await azureRoom();
  await openMain();
  await game.tap('青龙宝藏');
  await game.tap('box2/open');
  await game.until('确定');
  game.network.latencyMs = 200;
  await game.tap('确定');
  // At 200 ms each way the request arrives after 200 and the reply would after 400. Cutting at 250
  // lets the server open the box while the client hears nothing.
  await game.step(250);
  await game.cut();
  await game.step(8000);
  // No reply came, yet the page shows 150 - 100 = 50 medals, which it can only have from asking
  // again.
  expect([game.received(CmdCode.QING_LONG_OPEN_TREASURE_BOX), game.texts('treasure/head/medals')]).toEqual([
    [],
    ['50'],
  ]);
  await expectSettled(game);
});

it('opens a box for medals, pays a task after a refusal, and ranks', async () => {
  const { game, openMain } = await azureRoom();
  // Counts one elixir for the player in advance, so that a task is ready to be claimed later.
  game.world.tally.add(game.player, 'fourSymbols.elixirs', 1, { room: AZURE_ROOM.serverId });
  await openMain();
  await game.until('四不同元素组成四象丹,300万金币');
  await game.tap('青龙宝藏');
  // This tap must have no effect; the prompt awaited below has to be that of the second box.
  await game.tap('box3/open');
  await game.tap('box2/open');
  await game.until('是否消耗100勋章开启白银宝箱?');
  await game.tap('确定');
  await game.until('openBox');
  await game.until(() => !game.find('openBox'));
  expect(game.texts('treasure/head/medals')).toEqual(['50']);
  await expectSettled(game);

  await openMain();
  await game.tap('积分排行');
  await game.until('未上榜');
  await game.tap('青龙宝藏');
  await game.until('claimBtn');
  // The first claim is refused, and the second one shows that the row can still be claimed
  // afterwards.
  game.world.faults.add({ kind: 'refuse', command: CmdCode.QING_LONG_RECEIVE_TASK_REWARD });
  // The button is searched for at every call, since a refresh may have drawn the rows anew.
  const claim = () =>
    game.tap(
      game
        .get('tasks')
        .subtree()
        .filter(({ name }) => name === 'claimBtn')[0],
    );
  await claim();
  await game.tap('确定');
  await game.step(600);
  await claim();
  // The task pays 10 medals on top of the 50 that the box left.
  await game.until(() => game.texts('treasure/head/medals').includes('60'));
  await expectSettled(game);

  // As many points as the page asks for.
  game.world.tally.add(game.player, 'azureDragon.points', 10_000);
  await openMain();
  await game.tap('积分排行');
  await game.until('第31名');
});
