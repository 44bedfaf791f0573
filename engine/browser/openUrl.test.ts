/*
 * Runs `openUrl` over addresses paired with the window target they should open in, where undefined
 * means that nothing opens and one warning is logged.
 */
import { expect, it, onTestFinished, vi } from 'vitest';
import { log } from '../core/log';
import { openUrl } from './openUrl';

it.each([
  ['https://sea.example/a', '_blank'],
  ['weixin://wap/pay?prepayid=1', '_self'],
  ['alipays://platformapi/startapp', '_self'],
  ['tel:400-100', '_self'],
  ['telprompt://400 100', '_self'],
  ['javascript://%0Aalert(1)', undefined],
  ['data:text/html,hello', undefined],
  ['tel:1;javascript:alert(1)', undefined],
  ['file:///etc/passwd', undefined],
])('opens %s in %s', (url, target) => {
  const open = vi.fn();
  vi.stubGlobal('window', { open });
  const warn = vi.spyOn(log, 'warn').mockImplementation(() => {});
  // Registered before the expectations, so the stubs also go when one of them fails.
  onTestFinished(() => void (vi.unstubAllGlobals(), warn.mockRestore()));
  openUrl(url);
  // The second argument of `window.open` is the target; a refused address leaves no calls at all.
  expect(open.mock.calls.map(call => call[1])).toEqual(target ? [target] : []);
  expect(warn).toHaveBeenCalledTimes(target ? 0 : 1);
});
