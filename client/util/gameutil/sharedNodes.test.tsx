/*
 * Checks shared node helpers of GameUtil against a started game, with a small prefab registered
 * here to serve the bonus note. The tests cover overlapping loads, the state that holds back noble
 * banners, and the flight of a dropped prop. Each one acts, lets game time pass and then reads
 * what is left.
 */
import { startGame } from '@game/tests/harness';
import { startRoom } from '@game/tests/harness/room';
import { PropFallLayer } from '@game/client/handle/Game/effect/PropFallLayer';
import { NobleNotifyManager } from '@game/client/handle/layerScript/HonourNoble/NobleNotifyManager';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PropId } from '@game/common/data/props';
import { assets, Component, moduleSource, Node, Prefab, scenes } from '@game/engine';
import { expect, test } from 'vitest';
import { BackpackManager } from '../BackpackManager';
import { ConstantVals } from '../ConstantVals';
import { GameUtil } from '../GameUtil';

class ShenQiBonusInfoView extends Component {
  p_djId = '';
}

const bonus = (
  <node name="ShenQiBonusInfoPre">
    <ShenQiBonusInfoView />
  </node>
);
// Registered while the module loads, before a test can ask for this path. The loader is async, so
// the prefab arrives after the call that wants it.
assets.addSource(moduleSource(Prefab, { 'fish/shenQi/prefabs/ShenQiBonusInfoPre': async () => bonus }, Prefab.from));

const newKeeper = () => scenes.canvas!.addChild(new Node()).addComponent(ResourceKeepComponent);

test.each([
  ['the later of two notes stays', '1', false, ['second']],
  ['the switch is off', '0', false, []],
  ['the view closes during the load', '1', true, []],
])('an artifact bonus: %s', async (_case, isOn, closes, shown) => {
  const game = await startGame();
  GameUtil.setValForKey(ConstantVals.feature_shenqi, isOn);
  const [keeper, { node: childNode }] = [newKeeper(), newKeeper()];
  for (const dj of ['first', 'second']) void GameUtil.addShenQiBonusInfoView(keeper, { childNode, dj });
  // Destroys the keeper in the same turn as the requests, before a load can finish. The parent
  // node stays, so the view count can still be read.
  if (closes) keeper.node.destroy();
  await game.step(100);
  expect(childNode.getComponentsInChildren(ShenQiBonusInfoView).map(view => view.p_djId)).toEqual(shown);
});

test('a noble’s banner that this build lacks does not hold up the next', async () => {
  const game = await startGame();
  void GameUtil.showNobleOnLineNotify({ type: 1 }, newKeeper());
  // Checked before any step, so the state must be set during the call itself; after 5000 it must
  // be free again.
  expect(NobleNotifyManager.ShowNotifyState).toBe(true);
  await game.step(5000);
  expect(NobleNotifyManager.ShowNotifyState).toBe(false);
});

test('a dropped prop shows its name and count, and flies to the target', async () => {
  const { game } = await startRoom();
  const keeper = newKeeper();
  const [range, target] = [
    { x: 150, y: 100 },
    { x: 0, y: -250 },
  ];
  const { p_fallIcon } = game.get(PropFallLayer);
  GameUtil.createDropProp(keeper, keeper.node, p_fallIcon, [{ id: PropId.LOCK, count: 3 }], range, target);
  const [drop] = keeper.node.children;
  await game.until(`${BackpackManager.getPropNameForId(PropId.LOCK)}x3`);
  // The drop is destroyed at the end of its flight, and its last position is compared after that.
  await game.until(() => !drop.isValid);
  expect(drop.position).toEqual(target);
});
