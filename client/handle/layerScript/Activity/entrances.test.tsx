/*
 * Checks the ways into an event: by type from a room, by an entrance icon, from an advert and from
 * the icons of the hall. Most tests record the views that open and compare names and data, which
 * also shows that nothing else opened. Where a reply decides what opens, the server's own answer
 * is held back and the test pushes one. The lock on the queue of adverts is followed from the
 * advert to the event that it leads to.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { call, events, Node, scenes, Sprite } from '@game/engine';
import { startGame } from '@game/tests/harness';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { watchViews } from '@game/tests/harness/watchViews';
import { stageFor } from '@game/tests/widgets/stageFor';
import { describe, expect, it } from 'vitest';
import { ActivityEntrance } from './ActivityEntrance';

describe('opening by type in a room', () => {
  // The third column is the data handed to the view. Type 235 gets the record of its icon, while
  // 9999, which has no view of its own, falls back to the general one and hands over its type.
  it.each([
    [101, 'TIMELIMITSALE', undefined],
    [113, 'DAYGIFT', undefined],
    [216, 'PROMISETREE', undefined],
    [235, 'GOODLUCKGIFTLAYERSCRIPT', { type: 235, id: 7 }],
    [335, Views.ACTIVITY_335.name, undefined],
    [9999, 'ACTIVITY', { type: 9999 }],
  ])('%i opens %s and asks for its red point', async (type, view, data) => {
    const { game } = await startRoom();
    // Only 235 is listed, so only its row can receive an id from the list.
    GameUtil._activityIconList = [buildProto.LoginServerSideIcon.create({ type: 235, id: 7 })];
    const opened = watchViews();
    events.emit(ConstantVals.OPENACTIVITYBYTYPE, type);
    await game.quiet();
    expect(opened()).toEqual([[view, data]]);
    expect(game.sent(CmdCode.RED_POINT_QUERY, buildProto.RedPointReq).at(-1)).toEqual({ type });
  });

  it('asks before it goes to the hall for what only the hall plays, and opens it there', async () => {
    const { game } = await startRoom();
    GameUtil.globalDataInfo.hallBackLogin = false;
    const opened = watchViews();
    events.emit(ConstantVals.OPENACTIVITYBYTYPE, 230);
    await game.until('该活动无法在游戏内参加，请前往大厅操作!');
    // Nothing may open before the player agrees; the view comes only once the hall is reached,
    // hence the long wait after the button.
    expect(opened()).toEqual([]);
    await game.tap('确定');
    await game.until(() => opened().some(([name]) => name === Views.BULLETEGOGOGOLAYER.name), 10_000);
    expect(game.scene).toBe(ConstantVals.HALLSCENENAME);
  });
});

describe('an entrance', () => {
  // The click is wired as on a real icon, and the view name is derived from the type, so 432 leads
  // to ACTIVITY_432 unless the reply says otherwise.
  const entranceOf = (actType: number) => (
    <button name="entrance" size={[90, 90]} onClick={call(ActivityEntrance, 'onClickIcon')}>
      <ActivityEntrance actType={actType} viewName={`ACTIVITY_${actType}`} />
    </button>
  );

  it.each([
    [0, 'act432SelectGoType'],
    [7, 'ACTIVITY_432'],
  ])('of the tour lets the server decide: city %i opens %s', async (city, view) => {
    const { game } = await stageFor(entranceOf(432));
    // Keeps the server from answering, so that the check for no open view holds until the reply is
    // pushed. City 0 then leads to the choice, city 7 straight to the event.
    game.world.faults.add({ kind: 'swallow', command: CmdCode.LFT_QUERY });
    const opened = watchViews();
    await game.tap('entrance');
    expect(opened()).toEqual([]);
    await game.push(CmdCode.LFT_QUERY, buildProto.LeFanTianQueryRes, { type: 1, city });
    expect(opened()[0][0]).toBe(view);
  });

  it('gives the column its room back when its own time is up', async () => {
    const { node } = await stageFor(entranceOf(342));
    // Two fresh nodes stand in for the column and its view, so the numbers checked at the end can
    // come only from the place given below.
    const [column, view] = [node.parent?.addChild(new Node()) ?? null, node.parent?.addChild(new Node()) ?? null];
    const place = { x: 5, y: 6, height: 400 };
    node.component(ActivityEntrance).hallLeftActIconInfo = { ...place, leftActNode: column, leftActViewNode: view };
    // The end of another event, 343, must leave this icon alone. When 342 ends, the icon is
    // destroyed, the column takes back its position and height, and the view takes the height too.
    events.emit(ConstantVals.ACTIVITYICON_TIMEDOWN, 343);
    expect(node.isValid).toBe(true);
    events.emit(ConstantVals.ACTIVITYICON_TIMEDOWN, 342);
    expect([node.isValid, column?.x, column?.y, column?.height, view?.height]).toEqual([false, 5, 6, 400, 400]);
  });
});

it.each([
  ['close', true],
  ['join', false],
])('an advert that is left by its %s unlocks the queue itself: %s', async (button, unlocks) => {
  const game = await startGame({ scenario: '342' });
  await game.login();
  // The queue is locked first; otherwise it would count as unlocked whichever button is pressed.
  GameUtil.setPopViewAdListLock();
  await game.open(Views.ACTIVITY_342AD, { activityInfo: { id: 342 }, unLockPopViewAdList: true });
  const asked = game.sent(CmdCode.LOGIN_SERVER_ACTIVITY_QUERY, buildProto.LoginServerQueryDaliyActivityReq);
  expect(asked).toEqual([{ activeid: 342 }]);

  const opened = watchViews();
  await game.tap(button);
  await game.step(500);
  expect([game.find('advert'), GameUtil.getPopViewAdListUnlock()]).toEqual([undefined, unlocks]);
  // Closing ends the chain, so the advert releases the lock. Joining keeps it and passes the duty
  // to unlock on to the event.
  expect(opened()).toEqual(unlocks ? [] : [[Views.ACTIVITY_342.name, { unLockPopViewAdList: true }]]);
});

it.each([
  ['advert', '342', Views.ACTIVITY_342, Views.ACTIVITY_342AD, { activityInfo: { id: 342 } }],
  ['page in the centre', '323', Views.ACTIVITY_323, Views.ACTIVITY, { type: 323 }],
])('opens an event once, though the player was in it when its %s came', async (_, scenario, event, poster, data) => {
  const game = await startGame({ scenario });
  await game.login();
  await game.open(event);
  // The event is open already when the poster comes over it, so joining could add a second copy.
  // Counting nodes by name under the canvas would reveal it.
  await game.open(poster, { ...data, unLockPopViewAdList: true });
  await game.tap('join');
  await game.step(1000);
  expect(scenes.canvas?.subtree().filter(({ name }) => name === event.name)).toHaveLength(1);
});

it.each([
  [500, 'followView'],
  [242, 'addIconToDesk'],
])('the hall’s icon of %i opens its tip, which closes again', async (type, view) => {
  const game = await startInHall({ scenario: { activities: [type] } });
  await game.step(3000);
  const icons = game.get('Node_5').subtree();
  // Exactly one icon may carry the picture of the type, which rules out both a missing icon and a
  // doubled one.
  expect(icons.filter(node => node.getComponent(Sprite)?.spriteFrame?.path.endsWith(`act_${type}`))).toHaveLength(1);
  await game.tap(`${type}`);
  await game.until(view);
  await game.tap(`${view}/panel/close`);
  expect(game.find(view)).toBeUndefined();
});
