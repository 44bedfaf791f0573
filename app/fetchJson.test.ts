/*
 * Checks that `fetchJson` takes a list from the page's table before it turns to the network; the
 * table and the stubbed `fetch` are global, so both are removed after each test.
 */
import { host } from '@game/engine';
import { afterEach, expect, test, vi } from 'vitest';
import { fetchJson } from './fetchJson';

afterEach(() => {
  vi.unstubAllGlobals();
  delete host.globals.packagedJson;
});

test('a list that the page has brought along costs no request, and any other does', async () => {
  const request = vi.fn(async () => Response.json({ from: 'the site' }));
  vi.stubGlobal('fetch', request);
  host.globals.packagedJson = { art: { from: 'the page' } };
  expect([await fetchJson('art.json'), await fetchJson('entrance.json')]).toEqual([
    { from: 'the page' },
    { from: 'the site' },
  ]);
  // `art.json` never got as far as `fetch`.
  expect(request.mock.calls).toEqual([['entrance.json', { cache: 'no-cache' }]]);
});
