/*
 * Checks that a failed load leaves nothing behind that would block a later one. Both tests add
 * sources to the one shared `assets`, so their paths must differ.
 */
import { assets, JsonAsset, log, moduleSource, Prefab, SpriteFrame } from '@game/engine';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

/** A download that fails the first time. */
const flaky = <T,>(arrive: () => T) => vi.fn(async () => arrive()).mockRejectedValueOnce(new Error('offline'));
/**
 * The document's content is its own path, which shows which one arrived.
 */
const documentAt = (path: string) => moduleSource(JsonAsset, { [path]: async () => path }, json => new JsonAsset(json));

// Failed loads are logged as errors, and these tests cause them on purpose.
beforeEach(() => void vi.spyOn(log, 'error').mockImplementation(() => {}));
afterEach(() => void vi.restoreAllMocks());

it('fails a prefab whose picture did not arrive, so that the next load can bring it whole', async () => {
  assets.addSource(moduleSource(SpriteFrame, { shell: flaky(() => 8) }, side => new SpriteFrame(side, side)));
  assets.addSource(moduleSource(Prefab, { beach: async () => <sprite spriteFrame="shell" /> }, Prefab.from));
  expect(await assets.load('beach', Prefab)).toBeNull();
  expect((await assets.load('beach', Prefab))?.dependencies.map(({ path }) => path)).toEqual(['shell']);
});

it('fetches deferred sources for the first unknown path, and again after a failure', async () => {
  const addSources = flaky(() => assets.addSource(documentAt('late')));
  assets.addSource(documentAt('early'));
  assets.defer(addSources);
  await assets.load('early', JsonAsset);
  expect(addSources).not.toHaveBeenCalled();

  expect(await assets.load('late', JsonAsset)).toBeNull();
  expect(assets.exists('late')).toBe(true);
  // Both paths are unknown at this moment and wait for the same second attempt, so `addSources`
  // runs twice in all, not three times.
  const loaded = await assets.loadAll(['late', 'never'], JsonAsset);
  expect(loaded.map(document => document?.json)).toEqual(['late', undefined]);
  expect(addSources).toHaveBeenCalledTimes(2);
  // Once the deferred sources have come, an unknown path no longer counts as possible.
  expect(assets.exists('never')).toBe(false);
});
