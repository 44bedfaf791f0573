/*
 * Checks that `fetchManifest` returns text that `readManifestByLines` can read, whether it was
 * written from the page's table or came over the network. Each source's paths carry its own name,
 * which shows where a result came from.
 */
import { type ArtManifest, host } from '@game/engine';
import { readManifestByLines, writeManifest } from '@game/engine/assets/sheetLists';
import { afterEach, expect, test, vi } from 'vitest';
import { fetchManifest } from './fetchManifest';

afterEach(() => {
  vi.unstubAllGlobals();
  delete host.globals.packagedJson;
});

/**
 * The bare `coin` lies in the last sheet and a longer path ending in it in the first, so a search
 * that matched endings would answer `first.webp`. The quotes and Chinese characters test escaping.
 */
const manifestWith = (path: string): ArtManifest => ({
  fonts: [{ family: path, file: 'font.woff2', early: true }],
  sheets: [
    { file: 'first.webp', resolution: 2, pictures: { [`${path}/coin`]: [2, 2, 30, 20] } },
    { file: 'last.webp', resolution: 2, pictures: { coin: [2, 2, 9, 9], [`${path}/"祈福"`]: [12, 2, 9, 9] } },
  ],
});

test('a list that the page has brought along costs no request, and any other does', async () => {
  const request = vi.fn(async () => new Response(writeManifest(manifestWith('site'))));
  vi.stubGlobal('fetch', request);
  host.globals.packagedJson = { art: manifestWith('page') };
  for (const [file, from] of [
    ['art.json', 'page'],
    ['entrance.json', 'site'],
  ] as const) {
    const { fonts, sheets } = readManifestByLines(await fetchManifest(file));
    expect(fonts).toEqual(manifestWith(from).fonts);
    // `oin` is only a part of a name, and `file` is a key of the sheet, not a picture: neither may
    // be found.
    expect(['coin', `${from}/coin`, `${from}/"祈福"`, 'oin', 'file'].map(path => sheets.find(path)?.file)).toEqual([
      'last.webp',
      'first.webp',
      'last.webp',
      undefined,
      undefined,
    ]);
    expect([...sheets.paths()]).toEqual([`${from}/coin`, 'coin', `${from}/"祈福"`]);
  }
  expect(request.mock.calls).toEqual([['entrance.json', { cache: 'no-cache' }]]);
});
