/*
 * Follows the ways into the activity centre and out of it: by button, jump code or event into a
 * page, and from a page to a view, a room or the mall. hallWith logs a veteran in with the given
 * activities listed, and roomWith goes on into a room, because several ways behave differently
 * there. Touches go through tap, which waits after each one for views to open or close. The last
 * tests play in the room itself and check what its activities pay or drop.
 */
import { ConstantVals, MALLVIEWNAME } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals as Views, type ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity217';
import { CmdCode } from '@game/common/proto';
import { events, List, type Node, stage } from '@game/engine';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { type Game, startGame } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { seaOf } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { watchViews } from '@game/tests/harness/watchViews';
import { expect, it } from 'vitest';
import { ActivityIconItemScript } from '../ActivityIconItemScript';

/**
 * The fish is placed here and then touched at its own position.
 */
const SPOT = { x: 380, y: 300 };
const isOpen = (view: ViewDescriptor) => PopLayerManger.getPopView(view) !== null;
const hallWith = (...activities: number[]) => startInHall({ scenario: { ...VETERAN, activities } });

async function tap(game: Game, ...targets: (string | Node)[]): Promise<void> {
  for (const target of targets) {
    await game.tap(target);
    await game.step(1200);
  }
}

async function inRoom(game: Game): Promise<Game> {
  GameUtil.goToGameRoomByName('百');
  await game.until(() => game.scene === ConstantVals.GAMESCENENAME);
  // Five seconds after the change of scene let the room finish its entry before anything is
  // touched.
  await game.step(5000);
  return game;
}

const roomWith = async (...activities: number[]) => inRoom(await hallWith(...activities));

it('opens by the hall’s button, and turns from row to row', async () => {
  const game = await hallWith(7, 111, 210, 215);
  await tap(game, '活动');
  // The rows are visited in another order than they are listed. The comparison with a single name
  // proves that the page before has left.
  for (const type of [210, 7, 215, 111]) {
    await tap(game, `row${type}/btn`);
    expect(game.get('pageArea').children.map(({ name }) => name)).toEqual([`${type}Node`]);
  }
  await expectSettled(game);
});

// The first code asks for type 102, which is not listed here, so the centre falls back to 7. The
// second asks for no type at all.
it.each([
  [-7, { type: 102 }],
  [-12, undefined],
])('opens by the jump code %i', async (code, data) => {
  const game = await hallWith(7);
  const opened = watchViews();
  GameUtil.gotoRoom(code);
  await game.until('7Node');
  // Exactly one opening, with the data as given by the code, before any fallback takes place.
  expect(opened()).toEqual([['ACTIVITY', data]]);
});

it.each([
  [211, Views.QINLAOZHIFUVIEW, false],
  [214, Views.WENJUANCHECKVIEW, false],
  [216, Views.PROMISETREE, true],
  [230, Views.BULLETEGOGOGOLAYER, true],
  [238, Views.MONEYTREE, false],
  [240, Views.RICHMAN, false],
  [233, Views.COLLECTFIGHTVIEW, false],
  [300, Views.REDPACKCOMING, false],
  [23, Views.MALL, true],
])('leads from the poster of %i to its view, also if that is open already', async (type, view, staysOpen) => {
  const game = await startGame({ scenario: `${type}` });
  await game.login();
  // The target is opened first and the centre after it, so the poster leads to a view that already
  // exists.
  await game.open(view);
  await game.open(Views.ACTIVITY, { type });
  await tap(game, `${type}Node/go`);
  // Counts the layers on the whole stage by name, since asking for the view alone would not reveal
  // a second copy.
  const shown = stage.root.getComponentsInChildren(PopDataLayer).filter(({ pathData }) => pathData.name === view.name);
  expect([shown.length, isOpen(Views.ACTIVITY)]).toEqual([1, staysOpen]);
});

it.each([
  [230, Views.BULLETEGOGOGOLAYER],
  [238, Views.MONEYTREE],
  [240, Views.RICHMAN],
])('leads from the poster of %i in a room to its view in the hall', async (type, view) => {
  const game = await roomWith(type);
  PopLayerManger.closeAllPopView();
  await game.open(Views.ACTIVITY, { type });
  // In a room the way leads through a question, because following it means giving up the seat.
  await tap(game, `${type}Node/go`, '确定');
  await game.until(() => isOpen(view));
  // The view must open in the hall, so the player has to have left the room on the server as well.
  expect(game.world.rooms.seatOf(game.player)).toBeUndefined();
  await expectSettled(game);
});

it('leads from the lucky bags’ page into a running round', async () => {
  const game = await hallWith(102);
  await game.cue('begin a lucky-bag round');
  await game.until('立即参与');
  // The round's beginning announces itself. That view is cleared away so that the page alone leads
  // into the round.
  PopLayerManger.closeAllPopView();
  await game.open(Views.ACTIVITY, { type: 102 });
  await tap(game, '102Node/go');
  await game.until('goldfish');
});

it('counts a payment in the mall on each page that waits for one', async () => {
  const game = await hallWith(7, 8, 212);
  await game.open(Views.MALL, { type: MALLVIEWNAME.Gift });
  // Finds the offer by its caption and presses the button beside it. The 60 coupons cost 6 yuan,
  // which is what reaches stage6 on the pages of 7 and 8.
  await tap(game, (await game.until('60点券')).parent!.get('buyBtn'), '确定');
  await game.until('立即购买');
  await expectSettled(game);

  for (const [type, button] of [
    [7, 'stage6/getBtn'],
    [8, 'stage6/getBtn'],
    [212, 'stage1/status/getBtn'],
  ] as const) {
    // The one payment must be claimable on every one of the three pages, so each is opened in turn
    // after it.
    await game.open(Views.ACTIVITY, { type });
    await tap(game, button);
    // The type is compared along with the result, so that a failure tells which page it was.
    expect([type, isOpen(Views.OPENAWARDLAYER)]).toEqual([type, true]);
    await expectSettled(game);
  }
});

it('pays a harvest in a room', async () => {
  const game = await roomWith(211);
  events.emit(ConstantVals.OPENACTIVITYBYTYPE, 211);
  await tap(game, '一键播种');
  // Lets a little over two minutes pass between sowing and harvest.
  await game.step(122_000);
  const before = game.player.wallet.score;
  await tap(game, '一键收获');
  await game.step(4000);
  // The score must have grown, and nothing named GETREWARD may be left on the stage.
  expect([game.player.wallet.score > before, game.find('GETREWARD')]).toEqual([true, undefined]);
  await expectSettled(game);
});

it('pays a novice’s task in a room', async () => {
  const game = await inRoom(await startInHall({ scenario: '247' }));
  events.emit(ConstantVals.OPENACTIVITYBYTYPE, 247);
  await game.until('累计登录3天');
  await tap(game, 'cboxitem_0');
  // Takes the first task by its place in the list's data, as a list may reuse the nodes of its
  // rows.
  await tap(game, game.get('tasks').component(List).getItemByListId(0)!.get('spr_btn'));
  expect(isOpen(Views.OPENAWARDLAYER)).toBe(true);
  await expectSettled(game);
});

it('opens the quiz from the corner menu', async () => {
  // Nothing is listed in the centre here, so the quiz does not depend on it.
  const game = await hallWith();
  await tap(game, 'rightTopBtnLayout/more', '捕鱼试炼');
  expect(game.texts()).toContain('开始答题');
});

it('opens the giveaway by its icon in a room, which vanishes with the event', async () => {
  const game = await roomWith(229);
  const icon = game.get(ActivityIconItemScript);
  await tap(game, '活动', icon.iconBtn!.node);
  // The task of this very room only says so, as does one for the hall, and that of another leads there.
  const [, here] = game.get('tasks').get('view/content').children;
  await tap(game, here.get('go'));
  expect([isOpen(Views.NQDPSVIEW), GameUtil._gameRoomName]).toEqual([true, '百']);
  await tap(game, '您当前已在任务房间内!', '确定', '休闲任务');
  // A task of the hall is only explained in a message, and the view stays open for the next tag.
  await tap(game, game.get('tasks').get('view/content').children[1].get('go'));
  await tap(game, '该任务无法在游戏内完成，请前往大厅操作！', '确定', '捕鱼任务');
  await tap(game, game.get('tasks').get('view/content').children[2].get('go'));
  await game.step(6000);
  // The third way has led into another room, where the task view is closed.
  expect([isOpen(Views.NQDPSVIEW), GameUtil._gameRoomName]).toEqual([false, '千']);

  // The player is in a new room by now, so the icon is looked up again instead of using the one
  // found before.
  const next = game.get(ActivityIconItemScript);
  await game.cue('end the event');
  await game.until(() => !next.isValid, 120_000);
});

it('drops the treasures that its page shows, and a wave’s lucky bag again until it is opened', async () => {
  const game = await roomWith(210, 217);
  const { place, setLuck } = seaOf(game);
  await game.cue('go on to the next red-packet rain');
  const bags = [];
  // Each entry is a leap in minutes and whether the bag is opened. The bag comes with the first
  // catch, not again a minute later, and again after six more minutes because it was left
  // unopened. After it has been opened, six minutes more bring none.
  for (const [minutesLater, opens] of [[0], [1], [6, true], [6]] as const) {
    game.world.clock.leap(minutesLater * 60_000);
    // Luck is set before every catch, so that the drops do not hang on chance.
    setLuck(true);
    const fish = await place(12, SPOT);
    await game.tap(fish.node.worldPosition);
    await game.step(2500);
    if (opens) await game.tap('getRedPack/open');
    await game.step(500);
    PopLayerManger.closeAllPopView();
    bags.push(game.received(CmdCode.GAME_SERVER_RED_PACK_INFO).length);
  }
  const held = Object.values(props).map(({ id }) => game.player.wallet.count(id));
  // Four fish were caught, and together they must have dropped four treasures, of whichever kinds.
  expect(held.reduce((sum, count) => sum + count)).toBe(4);
  // The counts add up over the whole test, so an unchanged number means that the catch brought no
  // bag.
  expect(bags).toEqual([1, 1, 2, 2]);
});
