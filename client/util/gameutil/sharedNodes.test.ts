/*
 * Runs two shared node helpers of GameUtil in a started game: the artifact bonus note, whose loads
 * can overlap or outlive their view, and the prop drop in a room. Each test acts first, then steps
 * the game's clock and looks at the node tree.
 */
import { startGame } from '@game/tests/harness';
import { startRoom } from '@game/tests/harness/room';
import { PropFallLayer } from '@game/client/handle/Game/effect/PropFallLayer';
import { ShenQiBonusInfoView } from '@game/client/handle/layerScript/shenQi/ShenQiBonusInfoView';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PropId } from '@game/common/data/props';
import { Node, scenes } from '@game/engine';
import { expect, test } from 'vitest';
import { BackpackManager } from '../BackpackManager';
import { ConstantVals } from '../ConstantVals';
import { GameUtil } from '../GameUtil';

const newKeeper = () => scenes.canvas!.addChild(new Node()).addComponent(ResourceKeepComponent);

test.each([
  ['the later of two notes stays', '1', false, ['second']],
  ['the switch is off', '0', false, []],
  ['the view closes during the load', '1', true, []],
])('an artifact bonus: %s', async (_case, isOn, closes, shown) => {
  const game = await startGame();
  GameUtil.setValForKey(ConstantVals.feature_shenqi, isOn);
  const [keeper, { node: childNode }] = [newKeeper(), newKeeper()];
  // Neither call is awaited, so the second begins while the first is still under way; only
  // "second" may be left.
  for (const dj of ['first', 'second']) void GameUtil.addShenQiBonusInfoView(keeper, { childNode, dj });
  // The note's parent hangs on the other keeper and survives this, so an empty result comes from
  // the closed view alone.
  if (closes) keeper.node.destroy();
  await game.step(100);
  expect(childNode.getComponentsInChildren(ShenQiBonusInfoView).map(view => view.p_djId)).toEqual(shown);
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
  // Read without a wait: the drop has to be a child of the keeper's node as soon as the call
  // returns.
  const [drop] = keeper.node.children;
  await game.until(`${BackpackManager.getPropNameForId(PropId.LOCK)}x3`);
  await game.until(() => !drop.isValid);
  expect(drop.position).toEqual(target);
});
