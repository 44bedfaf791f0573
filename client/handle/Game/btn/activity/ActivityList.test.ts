/*
 * Checks where the room puts activity icons, and when it builds, lights and removes them. The
 * table of places calls planIcon alone; the other cases run the button layer in a started game,
 * feed it through GameUtil's lists or pushed server messages, and look nodes up by name. Icons
 * load asynchronously, so a case lets the game run before it looks. A list assigned directly shows
 * once activityIconInfoResp has been called.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import {
  ActivityAnimationGameSpecialPosList,
  ActivityAnimationLeftList,
  ActivityAnimationRightList,
  ActivityAtLeftTop,
} from '@game/client/util/constants/activityIcons';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { buildProto, CmdCode } from '@game/common/proto';
import { assets, events, SpriteFrame } from '@game/engine';
import { ActivityEntrance } from '@game/client/handle/layerScript/Activity/ActivityEntrance';
import { ActivityIconItemScript } from '@game/client/handle/layerScript/Activity/ActivityIconItemScript';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';
import { GameButtonLayer } from '../GameButtonLayer';
import { planIcon } from './iconPlans';

const activity = (type: number, extroinfo = '') => buildProto.LoginServerSideIcon.create({ type, extroinfo });
const namesIn = ({ children }: { children: readonly { name: string; isValid: boolean }[] }) =>
  children.filter(({ isValid }) => isValid).map(({ name }) => name);

// With an empty extroinfo, 403 shows in room 万 alone, while 450 and 451 show anyway. Otherwise the
// room must equal one of the comma-separated names: 百,千 admits 千 but not 万, for which there is no
// plan at all. Entrance and plain plans have no slot, so their form is compared.
it.each([
  [403, '', '万', 'specialRow'],
  [403, '', '百', undefined],
  [403, '百,千', '千', 'specialRow'],
  [403, '百,千', '万', undefined],
  [450, '', '新', 'specialRow'],
  [451, '', '新', 'specialRow'],
  [347, '', '新', 'offers'],
  [348, '', '新', 'list'],
  [401, '', '新', 'list'],
  [322, '', '新', 'entrance'],
  [313, '', '新', 'plain'],
  [999, '', '新', 'plain'],
])('places activity %d with "%s" in room %s: %s', (type, extroinfo, room, place) => {
  GameUtil._gameRoomName = room;
  const plan = planIcon(activity(type, extroinfo));
  expect(plan && ('slot' in plan ? plan.slot : plan.form)).toBe(place);
});

it('rebuilds its own icons when an activity ends, and leaves the others in place', async () => {
  const { game } = await startRoom();
  const layer = game.get(GameButtonLayer);
  GameUtil._activityIconList = [activity(401), activity(403, '新'), activity(999)];
  // 402 isn't listed yet, so its red point must not light the button until a pushed list names it.
  GameUtil.globalDataInfo.getActRedPoint().set(402, true);
  layer.activities.activityIconInfoResp();
  // A showTime of 0 would bring no 417. showDragonTeasureEntrance adds that node, not the list's
  // build, so it has to outlive the rebuild below.
  await game.push(CmdCode.GUI_XIANG_TIME, buildProto.GuiXiangTimeResp, { showTime: 60 });
  await game.step(100);
  expect(namesIn(layer._act403Node)).toEqual(['empty1', 'empty2', 'act_403', '417']);
  expect(game.find('activityRedPoint')).toBeUndefined();

  // renewLists asks for both sides at once. With both requests swallowed, the test itself decides
  // when each side's reply arrives.
  game.world.faults.add({ kind: 'swallow', command: CmdCode.LOGIN_SERVER_SIDE_ICON_LIST, times: 2 });
  let isDone = false;
  events.emit(ConstantVals.NOTIFY_REFRESHGAMEACTIVITYICONA, 403, { callBack: () => (isDone = true) });
  const { LoginServerSideIconsResp } = buildProto;
  await game.push(CmdCode.LOGIN_SERVER_SIDE_ICON_LIST, LoginServerSideIconsResp, { left: true });
  // One side has answered, but the rebuild and the callback wait for the other too.
  expect(isDone).toBe(false);
  await game.push(CmdCode.LOGIN_SERVER_SIDE_ICON_LIST, LoginServerSideIconsResp, {
    icons: [{ type: 401 }, { type: 402 }],
  });
  await game.until('activityRedPoint');
  expect(isDone).toBe(true);
  expect(namesIn(layer._act403Node)).toEqual(['empty1', 'empty2', '417']);
  // Skips the three nodes that stand before the built icons; sorting keeps their z-order out of
  // the comparison.
  expect(namesIn(layer.activityItemLay.node).slice(3).toSorted()).toEqual(['act_401', 'act_402']);

  const requests = game.heard(ConstantVals.OPENACTIVITYBYTYPE);
  await game.tap('activityBtn');
  await game.step(300);
  await game.tap('act_402');
  expect(requests).toEqual([[402]]);

  // As the server tells of a change, after an answer about all activities.
  const redpoints = [{ type: 'ACT_402', red: false }];
  await game.push(CmdCode.RED_POINT_QUERY, buildProto.RedPointResp, { redpoints });
  expect(game.find('act_402/red_point')).toBeFalsy();
  expect(game.find('activityRedPoint')).toBeFalsy();
});

it('shows at midnight what begins with the new day, and no longer what has ended', async () => {
  const { game } = await startRoom();
  const layer = game.get(GameButtonLayer);
  GameUtil.globalDataInfo.leftActShowInGame = [activity(412)];
  GameUtil._activityIconList = [activity(401)];
  layer.activities.activityIconInfoResp();
  await game.quiet();
  const icons = () => namesIn(layer.activityItemLay.node).slice(3).toSorted();
  expect(icons()).toEqual(['act_401', 'act_412']);
  game.world.faults.add({ kind: 'swallow', command: CmdCode.LOGIN_SERVER_SIDE_ICON_LIST, times: 2 });
  // beginDay rebuilds after both replies, and takeList may already have done so at each. An icon
  // still loading for an older build is destroyed on arrival, so none shows twice.
  events.emit(ConstantVals.TODAYEND);
  for (const list of [{ left: true, icons: [{ type: 416 }] }, { icons: [{ type: 401 }, { type: 402 }] }])
    await game.push(CmdCode.LOGIN_SERVER_SIDE_ICON_LIST, buildProto.LoginServerSideIconsResp, list);
  await game.quiet();
  expect(icons()).toEqual(['act_401', 'act_402', 'act_416']);
});

/** The tables of icons that both the hall and the room show. */
const SHARED_ICONS = {
  ...ActivityAnimationLeftList,
  ...ActivityAnimationRightList,
  ...ActivityAnimationGameSpecialPosList,
};

it('lights the red point of every icon that it shares with the hall', async () => {
  const { game } = await startRoom();
  const types = Object.keys(SHARED_ICONS).map(Number);
  // Types of the special row need the room's name here: with an empty extroinfo, 403 would get no
  // icon outside 万.
  GameUtil._activityIconList = types.map(type => activity(type, '新'));
  const redpoints = types.map(type => ({ type: `ACT_${type}`, red: true }));
  await game.push(CmdCode.RED_POINT_QUERY, buildProto.RedPointResp, { redpoints });
  game.get(GameButtonLayer).activities.activityIconInfoResp();
  await game.quiet();
  const icons = game.get(GameButtonLayer).node.getComponentsInChildren(ActivityIconItemScript);
  const shown = icons.filter(({ type }) => types.includes(type));
  // Without a lower bound, the check below would also pass if no icon had been built.
  expect(shown.length).toBeGreaterThan(25);
  expect(shown.filter(({ redPointNode }) => !redPointNode?.active).map(({ type }) => type)).toEqual([]);
});

it('shrinks a large entrance, gives a plain icon its picture, and hands an offer to the panel', async () => {
  const { game } = await startRoom();
  const layer = game.get(GameButtonLayer);
  const picture = await assets.load('fish/gameButton/res/bowl', SpriteFrame);
  vi.spyOn(layer, 'loadSpriteFrame').mockResolvedValue(picture);
  GameUtil._activityIconList = [activity(999), activity(322), activity(347)];
  layer.activities.activityIconInfoResp();
  await game.tap('offersBtn');
  await game.until('offerIcons/act_347');
  // Retiring 347 empties the panel's content, and leaveIfEmpty then switches the whole button off.
  events.emit(ConstantVals.ACTIVITYICON_TIMEDOWN, 347);
  await game.step();
  expect(game.find('offersBtn'), 'a button for no offers').toBeUndefined();
  const requests = game.heard(ConstantVals.OPENACTIVITYBYTYPE);
  await game.tap('activityBtn');
  await game.step(300);
  await game.tap('act_999');
  expect(requests).toEqual([[999]]);
  expect(game.get(ActivityEntrance)).toMatchObject({ actType: 322, viewName: ActivityAtLeftTop[322]?.name });
  // The entrance's holder has no ActivityIconItemScript, so the button's red point follows the
  // manager's ACT_322 key instead of GameUtil.getActRedPoint.
  expect(RedPointManager.getRedPointByKey('ACT_322')).toBe(true);
  expect(game.find('activityRedPoint')).toBeDefined();
  RedPointManager.setNodeVisibleByKey('ACT_322', false);
  expect(game.find('activityRedPoint')).toBeUndefined();
});

it('takes away what has been sold out, and keeps what is offered to the player', async () => {
  const game = await startInHall({ scenario: '348' });
  await game.enterRoom();
  await game.tap('activityBtn');
  await game.until('act_348');
  GameUtil.sendExchangeGameProp('34801', 1);
  await game.cue('offer the discount gift');
  // The discount gift's node is named plain 417, without the act_ prefix that ActivityList gives
  // its own icons.
  await game.until(() => !game.find('act_348') && game.find('417'));
});
