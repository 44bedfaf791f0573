/*
 * Checks the preload queue with a source of its own that has two good prefabs and one that
 * rejects.
 */
import { assets, moduleSource, Prefab } from '@game/engine';
import { startGame } from '@game/tests/harness';
import { expect, test } from 'vitest';
import { Preload } from './Preload';

const plain = async () => <node />;
const broken = () => Promise.reject(new Error('it broke'));
assets.addSource(moduleSource(Prefab, { first: plain, broken, last: plain }, Prefab.from));

test('loads in order, goes on after what fails or is missing, holds what came and hands it out again at once', async () => {
  const game = await startGame();
  const came: Prefab[] = [];
  const preload = (path: string) => Preload.putToPreloadQueue({ path, type: Prefab, callback: it => came.push(it) });
  ['first', 'broken', 'missing', 'last'].forEach(preload);
  // Neither the broken nor the missing entry calls back, so the second arrival is `last`, the end
  // of the queue.
  await game.until(() => came.length === 2);
  preload('first');
  // No wait precedes this, so the third arrival must have come synchronously.
  expect(came.map(({ path, refCount }) => [path, refCount])).toEqual([
    ['first', 1],
    ['last', 1],
    ['first', 1],
  ]);
  game.log.expectError(/broke/);
});
