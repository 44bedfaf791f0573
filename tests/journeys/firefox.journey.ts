import { serveBuild } from '@game/tools/site/serve';
import { expect, onTestFinished, test } from 'vitest';
import { Firefox, hasFirefox } from '../browser/Firefox';

/** Firefox draws in software too, and slower than Chromium. */
const PATIENCE_MS = 400_000;

/** Has the page keep count of how often it copies each picture to the graphics card. */
const COUNT_COPIES = `(() => {
  window.copies = new Map();
  for (const name of ['texImage2D', 'texSubImage2D']) {
    const copy = WebGL2RenderingContext.prototype[name];
    WebGL2RenderingContext.prototype[name] = function (...args) {
      const picture = args.at(-1);
      if (picture instanceof ImageBitmap) copies.set(picture, (copies.get(picture) ?? 0) + 1);
      return copy.apply(this, args);
    };
  }
})()`;

test.runIf(hasFirefox)('a newcomer fires in a room in Firefox', { timeout: PATIENCE_MS }, async () => {
  const site = await serveBuild();
  const firefox = await Firefox.open(site.url);
  onTestFinished(() => {
    firefox.close();
    return site.close();
  });
  async function tap(target: string): Promise<void> {
    await expect.poll(() => firefox.evaluate(`window.probe?.reaches('${target}')`)).toBe(true);
    const { x, y } = await firefox.evaluate<{ x: number; y: number }>(`probe.restingPlaceOf('${target}')`);
    await firefox.tapAt(x, y);
  }
  await firefox.evaluate(COUNT_COPIES);
  for (const control of ['check_box', '快速开始', 'classic', 'xinshou']) await tap(control);
  await expect.poll(() => firefox.evaluate("probe.reaches('rBtn')")).toBe(true);

  const [player] = site.server.world.accounts.online;
  const { score } = player.wallet;
  await expect
    .poll(async () => {
      await firefox.tapAt(568, 250);
      return player.wallet.score;
    })
    .not.toBe(score);
  expect(firefox.errors).toEqual([]);
  // Firefox converts the whole picture for each part that is copied.
  expect(await firefox.evaluate('Math.max(...copies.values())')).toBe(1);
});
