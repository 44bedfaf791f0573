/*
 * Follows pictures from a sheet list through `pictureSource`, first without textures and then with
 * a mocked loader. The loader's calls and the source's `unload` show when a sheet is fetched and
 * let go.
 */
import '../headless';
import { Texture, TextureSource } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import type { SheetEntry } from './ArtManifest';
import { pictureSource } from './pictureSource';
import { listOf } from './sheetLists';

/**
 * `coin` has only its place and size; the last four numbers of `frame` are its borders: left, top,
 * right, bottom.
 */
const sheets: SheetEntry[] = [
  { file: 'one.webp', resolution: 2, pictures: { coin: [2, 2, 30, 20], frame: [40, 2, 60, 50, 1, 2, 3, 4] } },
];
const ignore = () => {};

function withTextures() {
  const load = vi.fn(async () => new Texture({ source: new TextureSource({ width: 128, height: 64 }) }));
  return { load, source: pictureSource(listOf(sheets), { load, tile: () => Texture.WHITE }) };
}

test('headless, pictures have their sizes and borders, and a tile does not make its path exist', async () => {
  const source = pictureSource(listOf(sheets));
  const insets = { left: 1, top: 2, right: 3, bottom: 4 };
  expect(await source.load('frame', ignore)).toMatchObject({ width: 60, height: 50, insets });
  expect(source.standIn?.('nothing').path).toBe('nothing');
  expect([source.has('coin'), source.has('nothing')]).toEqual([true, false]);
});

test('a sheet is fetched once and kept until its last picture is released', async () => {
  const { load, source } = withTextures();
  // Both are asked for before the sheet arrives, so they share one pending fetch.
  const [coin, frame] = await Promise.all([source.load('coin', ignore), source.load('frame', ignore)]);
  const unload = vi.spyOn(coin.texture.source, 'unload');
  expect(load).toHaveBeenCalledOnce();
  expect(frame.texture.frame).toMatchObject({ x: 40, y: 2, width: 60, height: 50 });

  // Each cut texture listens to its source for resizing. A disposed one must stop, or the source
  // would keep it alive.
  const listeners = coin.texture.source.listenerCount('resize');
  coin.dispose();
  expect(coin.texture.source.listenerCount('resize')).toBe(listeners - 1);
  expect(unload).not.toHaveBeenCalled();
  frame.dispose();
  expect(unload).toHaveBeenCalledOnce();
});

test('a sheet that failed to arrive is asked for again', async () => {
  const { load, source } = withTextures();
  // The failed cut takes its count back to 0, which also drops the rejected promise; otherwise the
  // second load would get the same error.
  load.mockRejectedValueOnce(new Error('offline'));
  await expect(source.load('coin', ignore)).rejects.toThrow('offline');
  expect((await source.load('coin', ignore)).width).toBe(30);
});
