/*
 * Opens a small prefab as a view through the running game, to check that CustomTips takes its text
 * from the view's data and that clickSure closes the view.
 */
import { assets, call, moduleSource, Prefab, touch } from '@game/engine';
import { startGame } from '@game/tests/harness';
import { expect, test } from 'vitest';
import { CustomTips } from './CustomTips';
import { ShieldTouchLayerScript } from './ShieldTouchLayerScript';

const lack = async () => (
  <node>
    <CustomTips tipContent="text" />
    <sprite name="shield">
      <ShieldTouchLayerScript bg="." />
    </sprite>
    <label name="text" />
    <button name="sure" size={[80, 80]} onClick={call(CustomTips, 'clickSure')} />
  </node>
);
assets.addSource(moduleSource(Prefab, { lack }, Prefab.from));

test('a tip that is a view shows its data and closes itself; its shield takes the whole screen', async () => {
  const game = await startGame();
  await game.open({ name: 'LACK', path: 'lack' }, '兑换券不足', null, 0, true);
  await game.step(100);
  // The point lies in a corner, away from the button. The shield has no size in the prefab, so it
  // is found there only because its onLoad stretched it.
  expect([game.texts(), touch.topmostAt({ x: 5, y: 5 })?.name]).toEqual([['兑换券不足'], 'shield']);
  await game.tap('sure');
  expect(game.texts()).toEqual([]);
});
