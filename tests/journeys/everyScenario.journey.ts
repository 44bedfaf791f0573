/*
 * Tours every selected scenario in a real browser against a served build. One browser, one site
 * and one context are shared by all the tests, which run concurrently, each on a page of its own.
 */
import { TestServer } from '@game/server/testing/TestServer';
import { serveBuild, type Site } from '@game/tools/site/serve';
import type { Browser, BrowserContext } from 'playwright-core';
import { beforeAll, describe, expect, test } from 'vitest';
import { launchChromium, openWithSharedCache } from '../browser/chromium';
import { GamePage } from '../browser/GamePage';
import { tour } from '../browser/tour';

/** `SCENARIOS=440,season` plays only those whose names contain one of these. */
const wanted = (process.env.SCENARIOS ?? '').split(',');
/**
 * A part matches anywhere in the name, so 440 also selects a longer name that contains it.
 */
const scenarios = new TestServer().game.world.scenarios.declared.pairs.filter(([name]) =>
  wanted.some(part => name.includes(part)),
);

let browser: Browser;
let site: Site;
let context: BrowserContext;

beforeAll(async () => {
  [browser, site] = await Promise.all([launchChromium(), serveBuild()]);
  context = await openWithSharedCache(browser);
  // Vitest runs a function returned from `beforeAll` as the teardown, after the last test.
  return () => Promise.all([browser.close(), site.close()]);
});

describe('every scenario can be played', () => {
  test.concurrent.each(scenarios)('%s', async (name, scenario) => {
    const game = await GamePage.open(browser, site.url, { context, settings: site.play(name).settings });
    // Drawing in software is most of the cost, and nobody looks.
    await game.evaluate(({ display }) => void (display.drawEvery = 120));
    try {
      await tour(game, scenario, async () => expect(game.errors).toEqual([]));
    } catch (error) {
      // Taken here because `finally` closes the page, and rethrown so that the test still fails.
      await game.screenshot(`shots/failed scenario ${name}.png`);
      throw error;
    } finally {
      await game.close();
    }
  });
});
