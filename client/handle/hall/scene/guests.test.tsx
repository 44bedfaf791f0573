/** The hall as a host to the prefabs of other features, which these few nodes stand in for. */

import { ActivityAtLeftTop, ConstantVals } from '@game/client/util/ConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { assets, Component, type Element, events, moduleSource, Prefab } from '@game/engine';
import { startInHall } from '@game/tests/harness/startInHall';
import { beforeAll, expect, it } from 'vitest';
import { chooseMode } from '../hallEvents';
import { GameUtil } from '@game/client/util/GameUtil';

class ActivityEntrance extends Component {}

/**
 * The method has no argument, so `guideTypeID` has to be set before the call; otherwise a 0 would
 * be recorded.
 */
class NewPlayerGuideLayerScript extends Component {
  guideTypeID = 0;
  steps: number[] = [];

  onDealGuideType(): void {
    this.steps.push(this.guideTypeID);
  }
}

/**
 * Here the number comes as an argument, and no field has to be set first.
 */
class ModuleGuideLayerScript extends Component {
  steps: number[] = [];

  onDealGuide(guideID: number): void {
    this.steps.push(guideID);
  }
}

/**
 * Reads its number from a field again, this time `_guideID`.
 */
class GuideUseJBPGetProp extends Component {
  _guideID = 0;
  steps: number[] = [];

  onShowGuideLayer(): void {
    this.steps.push(this._guideID);
  }
}

/**
 * Gives the factory of a prefab rather than a node: each call builds a fresh one of 80 by 80,
 * which stays empty when no script is passed.
 */
const guest = (name: string, script?: Element) => async () => (
  <node name={name} size={[80, 80]}>
    {script}
  </node>
);

beforeAll(() => {
  // The keys are asset paths. The last one is taken from the activity table with the first
  // character of `icon` cut off, so it follows that table; without an entry for 322 it would turn
  // into the text `undefined`.
  const prefabs = {
    'fish/newPlayerGuide/newPlayerGuide': guest('newPlayerGuide', <NewPlayerGuideLayerScript />),
    'fish/newPlayerGuide/moduleGuide': guest('moduleGuide', <ModuleGuideLayerScript />),
    'fish/newPlayerGuide/jpbGetGuideProp': guest('jpbGetGuideProp', <GuideUseJBPGetProp />),
    'fish/GodWar/godWarHallRoomView': guest('rooms'),
    'fish/Season/season_1007/model/season1007RoomView': guest('rooms'),
    [`${ActivityAtLeftTop[322]?.icon.slice(1)}`]: guest('entrance', <ActivityEntrance />),
  };
  assets.addSource(moduleSource(Prefab, prefabs, Prefab.from));
});

// The script column names the component whose record is read, so a row also fails when the step
// went to a layer of another kind.
it.each([
  ['HALLGUIDETYPE', NewPlayerGuideLayerScript, [1, 202, 204, 10302], [202, 10302]],
  ['MODULEGUIDEEVENT', ModuleGuideLayerScript, [9999, 10201, 10901, 11101, 10001], [11101, 10001]],
  ['GETSJLQGUIDE', GuideUseJBPGetProp, [12001], [12001]],
] as const)('runs the steps of %s that belong to the hall on one layer', async (event, script, announced, run) => {
  const game = await startInHall();
  GameUtil.globalDataInfo._newPlayerGuideVersionResp = { useType: 2 };
  for (const guideID of announced) {
    events.emit(ConstantVals[event], { guideID });
    await game.quiet();
  }
  const layers = game.get('guideNode').children;
  // One inner list means one layer. A layer without the script gives `undefined` and fails the
  // comparison as well.
  expect(layers.map(layer => layer.getComponent<{ steps: number[] } & Component>(script)?.steps)).toEqual([run]);
});

it('makes one layer for steps that come while it loads, and drops it with the connection', async () => {
  const game = await startInHall();
  for (const guideID of [202, 203]) events.emit(ConstantVals.HALLGUIDETYPE, { guideID });
  await game.quiet();
  const layers = () => game.get('guideNode').getComponentsInChildren(NewPlayerGuideLayerScript);
  // Two layers would give [[202], [203]]. The single inner list shows that both steps went to the
  // same layer and kept their order.
  expect(layers().map(({ steps }) => steps)).toEqual([[202, 203]]);
  events.emit(ConstantVals.HALLCONNECTCLOSE);
  await game.step();
  expect(layers()).toEqual([]);
});

it.each([
  ['godWar', 'godWarNode', true],
  ['season', 'sjNode', false],
])('shows the rooms of "%s" until the player goes back', async (mode, area, keepsIcons) => {
  const game = await startInHall();
  const shown = () => [area, 'mainNode', 'leftColumn/view'].map(name => Boolean(game.find(name)));
  // Both answers are put in by hand before the mode is chosen, as this start names no scenario.
  // The season's number has to stay 1007, because the rooms registered above are those of
  // `season_1007`.
  GameUtil.globalDataInfo.godWarRoomInfoResp = buildProto.GodFightRoomInfoResp.create();
  GameUtil.globalDataInfo.seasonResp = buildProto.SeasonRoomInfoResp.create({ seasonId: 1007, state: 1 });
  chooseMode(mode);
  await game.quiet();
  expect(shown()).toEqual([true, false, keepsIcons]);
  await game.tap('返回');
  expect(shown()).toEqual([false, true, true]);
});

it('keeps one large entrance for an activity, inside its holder, until the entrance goes', async () => {
  const game = await startInHall();
  const list = { left: true, icons: [{ type: 322, actEndTime: 2 ** 32 }] };
  // The second round repeats the same list, which must leave the first entrance as the only one.
  for (let times = 0; times < 2; times++) {
    await game.push(CmdCode.LOGIN_SERVER_SIDE_ICON_LIST, buildProto.LoginServerSideIconsResp, list);
    await game.quiet();
  }
  const entrance = game.get(ActivityEntrance);
  const [holder, place] = [game.get('entrances').worldPosition, entrance.node.worldPosition];
  expect(entrance).toMatchObject({ actType: 322, viewName: ActivityAtLeftTop[322]?.name });
  expect(game.get('entrances/view/content').children).toHaveLength(1);
  expect(Math.hypot(place.x - holder.x, place.y - holder.y)).toBeLessThan(20);
  // The entrance is destroyed directly, not through a new list, and the row must still end up
  // without a child for it.
  entrance.node.destroy();
  await game.step(100);
  expect(game.get('entrances/view/content').children).toEqual([]);
});
