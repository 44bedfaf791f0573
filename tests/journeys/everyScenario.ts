/*
 * Opens one page per scenario that shareOf leaves to this run, sends a tour through it and expects
 * that the page has collected no errors. The browser, the site and the context are awaited before
 * the tests are declared, because test.concurrent.each needs its list at that moment. The
 * concurrent tests share them, so a test closes only its own page, and afterAll closes the browser
 * and the site.
 */
import { serveBuild } from '@game/tools/site/serve';
import { afterAll, describe, expect, test } from 'vitest';
import { launchChromium, openWithSharedCache } from '../browser/chromium';
import { GamePage } from '../browser/GamePage';
import { asOldestBrowser } from '../browser/oldestBrowser';
import { tour } from '../browser/tour';
import { shareOf } from '../share';

const [browser, site] = await Promise.all([launchChromium(), serveBuild()]);
const context = await openWithSharedCache(browser);
const scenarios = shareOf(site.server.world.scenarios.declared.pairs, ([name]) => name);

afterAll(() => Promise.all([browser.close(), site.close()]));

describe('every scenario can be played', () => {
  test.concurrent.each(scenarios)('%s', async (name, scenario) => {
    const { settings } = site.play(name);
    const game = await GamePage.open(browser, site.url, { context, settings, beforeStart: asOldestBrowser });
    // Nobody looks or listens, and drawing in software and composing the tunes would be most of the cost.
    await game.evaluate(({ display, engine: { audio, RecordingOutput } }) => {
      display.drawEvery = 120;
      audio.output = new RecordingOutput();
    });
    try {
      await tour(game, scenario, async () => expect(game.errors).toEqual([]));
    } catch (error) {
      // The picture has to be taken before the finally block closes the page, and the error is
      // thrown again so that the test still fails.
      await game.screenshot(`shots/failed scenario ${name}.png`);
      throw error;
    } finally {
      await game.close();
    }
  });
});
