import { serveBuild } from '@game/tools/site/serve';
import { expect, onTestFinished, test } from 'vitest';
import { Firefox, hasFirefox } from '../browser/Firefox';

/** Firefox draws in software too, and slower than Chromium. */
const PATIENCE_MS = 400_000;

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
});
