/*
 * Checks the scale that getActivityViewFish gives a fish, first with made-up prefabs of known
 * size, then with real assets.
 */
import { assets, moduleSource, Prefab } from '@game/engine';
import { startGame } from '@game/tests/harness';
import { expect, test } from 'vitest';
import { ResourceLoadUtil } from './ResourceLoadUtil';

// The picture must fit 150 x 70, so 300 x 200 gives min(0.5, 0.35). At a width of 150 nothing is
// scaled, whatever the height, and without a child named fish904_0 the fixed 0.2 applies.
test.each([
  [901, 'fish901_0', 300, 100, 0.5],
  [902, 'fish902_0', 300, 200, 0.35],
  [903, 'fish903_0', 150, 200, 1],
  [904, 'body', 300, 100, 0.2],
])('fish %i with "%s" of %i x %i is shown on a page at %f', async (kind, name, width, height, scale) => {
  await startGame();
  const fish = async () => (
    <node>
      <node name={name} size={[width, height]} />
    </node>
  );
  assets.addSource(moduleSource(Prefab, { [`fish/fish/fish${kind}/fish${kind}`]: fish }, Prefab.from));
  expect((await ResourceLoadUtil.getActivityViewFish(kind)).scale).toBe(scale);
});

test('a real fish is measured by its picture, and one that does not exist is refused', async () => {
  await startGame();
  expect((await ResourceLoadUtil.getActivityViewFish(7)).child('fish7_0')?.width).toBeGreaterThan(0);
  await expect(ResourceLoadUtil.getActivityViewFish(999)).rejects.toBeNull();
});
