/** The hall as a host to the prefabs of other features. */

import { ActivityEntrance } from '@game/client/handle/layerScript/Activity/ActivityEntrance';
import { GuideUseJBPGetProp } from '@game/client/handle/NewPlayerGuide/GuideUseJBPGetProp';
import { SeasonHallRoom } from '@game/client/handle/Season/hall/SeasonHallRoom';
import { ModuleGuideLayerScript } from '@game/client/handle/NewPlayerGuide/ModuleGuideLayerScript';
import { NewPlayerGuideLayerScript } from '@game/client/handle/NewPlayerGuide/NewPlayerGuideLayerScript';
import { ActivityAtLeftTop, ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import { startInHall } from '@game/tests/harness/startInHall';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { chooseMode } from '../hallEvents';
import { HallSceneHandle } from '../HallSceneHandle';

/** The steps that the guides' layers were told to show. None of them is played. */
let steps: number[];

// The layers themselves stay real, but the one method of each that would play a step is replaced
// on its prototype, so instances made later from the prefabs record too. Two stubs are plain
// functions because the number sits in a field of the layer and must be read through `this`, which
// an arrow would not see. The stubs look `steps` up when called, so they write to the array of the
// current test.
beforeEach(() => {
  steps = [];
  vi.spyOn(NewPlayerGuideLayerScript.prototype, 'onDealGuideType').mockImplementation(function (this: {
    guideTypeID: number;
  }) {
    steps.push(this.guideTypeID);
  });
  vi.spyOn(ModuleGuideLayerScript.prototype, 'onDealGuide').mockImplementation(id => void steps.push(id));
  vi.spyOn(GuideUseJBPGetProp.prototype, 'onShowGuideLayer').mockImplementation(function (this: { _guideID: number }) {
    steps.push(this._guideID);
  });
});
// The spies sit on shared prototypes, `HallSceneHandle.load` below among them, and would leak into
// the next test if left.
afterEach(() => void vi.restoreAllMocks());

// The columns are the event, the numbers sent with it in order, and those that must reach a layer.
// In the second row 9999 lies under the limit of 10000 and 10901 is a room's module, while 11101
// falls in the gap that `isRoomModule` leaves open.
it.each([
  ['HALLGUIDETYPE', [1, 202, 204, 10302], [202, 10302]],
  ['MODULEGUIDEEVENT', [9999, 10901, 11101, 10001], [11101, 10001]],
  ['GETSJLQGUIDE', [12001], [12001]],
] as const)('runs the steps of %s that belong to the hall on one layer', async (event, announced, run) => {
  const game = await startInHall();
  GameUtil.globalDataInfo._newPlayerGuideVersionResp = { useType: 2 };
  for (const guideID of announced) {
    // Waiting after each number lets a layer finish loading before the next one comes, so this
    // covers the reuse of a layer that already stands. The test below sends two without a wait.
    events.emit(ConstantVals[event], { guideID });
    await game.quiet();
  }
  expect([game.get('guideNode').children.length, steps]).toEqual([1, run]);
});

it('makes one layer for steps that come while it loads, and drops it with the connection', async () => {
  const game = await startInHall();
  for (const guideID of [202, 203]) events.emit(ConstantVals.HALLGUIDETYPE, { guideID });
  await game.quiet();
  const layers = () => game.get('guideNode').children;
  expect([layers().length, steps]).toEqual([1, [202, 203]]);
  // Listening starts before the close, and the expected value is one emission with one argument.
  const sideButtons = game.heard(ConstantVals.HIDEHALLPREFABSOMEBTN);
  events.emit(ConstantVals.HALLCONNECTCLOSE);
  await game.step();
  expect([layers(), sideButtons]).toEqual([[], [[{ bVisible: true }]]]);
});

it.each([
  ['godWar', 'godWar1', 'godWarNode', true],
  ['season', 'season1007', 'sjNode', false],
])('shows the rooms of "%s" until the player goes back', async (mode, scenario, area, keepsIcons) => {
  const game = await startInHall({ scenario });
  const shown = () => [area, 'mainNode', 'leftColumn/view'].map(name => Boolean(game.find(name)));
  chooseMode(mode);
  await game.quiet();
  expect(shown()).toEqual([true, false, keepsIcons]);
  await game.step(1000);
  await game.tap('返回');
  // The area need not be gone as soon as the tap returns, so the three nodes are compared only
  // once it is.
  await game.until(() => !game.find(area));
  expect(shown()).toEqual([false, true, true]);
});

it('offers the season that has begun at midnight', async () => {
  const game = await startInHall({ scenario: 'season6' });
  // The record changes before the event goes out, so whatever the hall asks for at midnight
  // already finds the new season.
  game.player.record.season = 5;
  events.emit(ConstantVals.TODAYEND);
  await game.quiet();
  chooseMode('season');
  await game.until('加入蜀吴');
});

it('goes over from the old season’s rooms to the new one’s', async () => {
  const game = await startInHall({ scenario: 'season1007' });
  chooseMode('season');
  await game.until('sjNode');
  await game.step(1000);
  const pages = () => game.get('sjNode').getComponentsInChildren(SeasonHallRoom);
  const [old] = pages();
  game.player.record.season = 1;
  events.emit(ConstantVals.TODAYEND);
  // A count of one holds before the change as well, so the first page is kept in `old` and must
  // have been destroyed too.
  await game.until(() => !old.isValid && pages().length === 1);
  await game.step(1000);
  await game.tap('返回');
  await game.until('leftColumn/view');
});

it.each([
  ['godWar', 'godWarNode/godWarHallRoomView'],
  ['fourSymbols', 'fourSymbolsNode/fourSymbolsPanel'],
])('offers to load the rooms of "%s" again that did not come', async (mode, rooms) => {
  const game = await startInHall({ scenario: 'godWar1' });
  // Just the first load yields nothing. The spy then falls back to the real method, which lets the
  // retry succeed.
  vi.spyOn(HallSceneHandle.prototype, 'load').mockResolvedValueOnce(null);
  chooseMode(mode);
  await game.until('加载失败，请检查网络并重试');
  // `placeRoomList` releases its wait layer before it offers the retry, so neither that layer nor
  // any rooms may be there now.
  expect([game.find('commonwait'), game.find(rooms)]).toEqual([undefined, undefined]);
  await game.tap('确定');
  await game.until(rooms);
});

it('keeps one large entrance for an activity, inside its holder, until the entrance goes', async () => {
  const game = await startInHall();
  const list = { left: true, icons: [{ type: 322, actEndTime: 2 ** 32 }] };
  for (let times = 0; times < 2; times++) {
    await game.push(CmdCode.LOGIN_SERVER_SIDE_ICON_LIST, buildProto.LoginServerSideIconsResp, list);
    await game.quiet();
  }
  const entrance = game.get(ActivityEntrance);
  const [holder, place] = [game.get('entrances').worldPosition, entrance.node.worldPosition];
  expect(entrance).toMatchObject({ actType: 322, viewName: ActivityAtLeftTop[322]?.name });
  expect(game.get('entrances/view/content').children).toHaveLength(1);
  // This is the distance in world units, so an offset of 12 by 16 gives exactly 20 and would fail.
  expect(Math.hypot(place.x - holder.x, place.y - holder.y)).toBeLessThan(20);
  entrance.node.destroy();
  await game.step(100);
  expect(game.get('entrances/view/content').children).toEqual([]);
});
