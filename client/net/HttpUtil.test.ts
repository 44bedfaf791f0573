/*
 * Checks what HttpUtil puts on the wire and what its callers get back. One test compares recorded
 * addresses and bodies; the other swaps the engine's fetch for replies that succeed, fail or never
 * come.
 */
import { createHash } from 'node:crypto';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { host } from '@game/engine';
import { ACCOUNT, PASSWORD, startGame } from '@game/tests/harness';
import { describe, expect, it, vi } from 'vitest';
import { HttpUtil } from './HttpUtil';

const URL = 'http://localhost/api?';
const md5 = (text: string) => createHash('md5').update(text).digest('hex');

describe('web requests', () => {
  it('are form-encoded, and signed unless they bring a signature or come from the login scene', async () => {
    const game = await startGame();
    await game.login();
    // Worked out with Node's own hash, so a mistake in the game's md5 would show here.
    const sign = md5(ACCOUNT + md5(PASSWORD).toUpperCase());
    // Without parameters the text before the signature is empty, so the address reads "?&sign=".
    HttpUtil.sendGet(URL, {}, () => {});
    HttpUtil.sendPost(URL, { note: 'a&b=鱼', n: 2 }, () => {});
    HttpUtil.sendGet(URL, { sign: 'own' }, () => {});
    game.emptyScene(ConstantVals.LONGINSCENENAME);
    HttpUtil.sendGet(URL, { n: 1 }, () => {});
    expect(game.network.webRequests.slice(-4)).toEqual([
      { url: `${URL}&sign=${sign}` },
      { url: URL, body: `note=a%26b%3D%E9%B1%BC&n=2&sign=${sign}` },
      { url: `${URL}sign=own` },
      { url: `${URL}n=1` },
    ]);
  });

  // An empty body is still an answer and stays ''. Status 207 lies above the default limit of 206,
  // so it counts as a failure.
  it.each([
    ['status 200', async () => new Response('text'), 'text'],
    ['status 204', async () => new Response(null, { status: 204 }), ''],
    ['status 207', async () => new Response('text', { status: 207 }), '{}'],
    ['an error', () => Promise.reject(new TypeError('down')), '{}'],
    ['a time-out', () => new Promise<Response>(() => {}), '{}'],
  ])('call back once and lose their mark after %s', async (_case, fetch, text) => {
    const game = await startGame();
    host.fetch = fetch;
    const callback = vi.fn();
    HttpUtil.sendGet(URL, {}, callback, { single: true });
    expect(HttpUtil.checkQueryFinished(URL)).toBe(false);
    // Goes past the 5000 ms time-out, which alone ends the request that never settles.
    await game.step(5100);
    expect(callback).toHaveBeenCalledExactlyOnceWith(text);
    expect(HttpUtil.checkQueryFinished(URL)).toBe(true);
  });
});
