/*
 * Checks that `loadFonts` announces its fonts a single time, after the slowest has settled, and
 * that a failed one neither rejects the whole nor brings the announcement forward.
 */
import { log, typesetter } from '@game/engine';
import { afterEach, expect, test, vi } from 'vitest';
import { loadFonts } from './loadFonts';

afterEach(() => vi.unstubAllGlobals());

test('texts are drawn again when the last font has come, though one fails and the browser tells nobody', async () => {
  // The promise runs its function at once, so `arrive` is the real resolver before any font loads.
  let arrive = () => {};
  const late = new Promise<void>(resolve => (arrive = resolve));
  class FontFace {
    constructor(private readonly family: string) {}
    load = () => (this.family === 'late' ? late : Promise.reject(new Error('404')));
  }
  vi.stubGlobal('FontFace', FontFace);
  // A plain set will do, since the loader only calls `add` on it.
  vi.stubGlobal('document', { fonts: new Set() });
  const warn = vi.spyOn(log, 'warn').mockReturnValue();
  const redraw = vi.fn();
  typesetter.on('fontsChanged', redraw);

  const loaded = loadFonts(['missing', 'late'].map(family => ({ family, file: `${family}.woff2`, early: true })));
  await vi.waitFor(() => expect(warn).toHaveBeenCalledOnce());
  expect(redraw).not.toHaveBeenCalled();
  arrive();
  await loaded;
  expect(redraw).toHaveBeenCalledOnce();
});
