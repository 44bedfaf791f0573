import { expect } from 'vitest';
import { journey } from '../browser/journey';

journey('the built site starts, draws, and fits itself into any window', async game => {
  await game.waitFor('Canvas');
  const canvas = game.page.locator('canvas');
  // An empty canvas is one colour, which compresses to a few kilobytes.
  await game.evaluate(probe => probe.display.draw());
  expect((await canvas.screenshot({ animations: 'disabled' })).length).toBeGreaterThan(30_000);

  await game.page.setViewportSize({ width: 568, height: 600 });
  await expect.poll(() => canvas.boundingBox(), { timeout: 10_000 }).toEqual({ x: 0, y: 140, width: 568, height: 320 });
});

journey('a senseless settings.json stops the start and says what is wrong', async game => {
  await game.page.route('**/settings.json', route => route.fulfill({ json: { serverUrl: 'sea.example' } }));
  await expect(game.reload()).rejects.toThrow('did not start');
  expect(await game.page.textContent('#splash')).toContain('settings.json: "serverUrl" must be an address');
  game.errors.length = 0;
});
