import type { Stage } from '@game/server/node/Stages';
import type { Scenario } from '@game/server/scenarios/Scenario';
import { serveBuild, type Site } from '@game/tools/site/serve';
import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { launchChromium } from './chromium';
import { GamePage, type PageOptions } from './GamePage';
import { asOldestBrowser } from './oldestBrowser';

let browser: Browser;
let site: Site;
let addresses: PageOptions['settings'];
const pages: GamePage[] = [];

interface JourneyOptions extends PageOptions {
  /** Without a scenario the world is quiet, and all journeys of a file share it. */
  scenario?: Scenario | string;
}

/** The site's `server` is that of the scenario, if there is one. */
type JourneySite = Site & Partial<Stage>;

beforeAll(async () => {
  [browser, site] = await Promise.all([launchChromium(), serveBuild()]);
  return () => site.close();
});
afterAll(() => browser.close());

/** One more player in the running journey, with a browser storage of their own. */
export async function newcomer(options?: PageOptions): Promise<GamePage> {
  const settings = { ...addresses, ...options?.settings };
  const game = await GamePage.open(browser, site.url, { beforeStart: asOldestBrowser, ...options, settings });
  pages.push(game);
  return game;
}

/**
 * A test that plays the built site as a newcomer, against a stand-in server of this file's own. The browser lacks what the
 * oldest ones do. Any error in the page fails the test, and a failure leaves a picture in `shots/`.
 */
export function journey(
  name: string,
  play: (game: GamePage, site: JourneySite) => Promise<void>,
  { scenario, ...options }: JourneyOptions = {},
): void {
  test(name, async () => {
    const stage = scenario ? site.play(scenario) : undefined;
    addresses = stage?.settings;
    const game = await newcomer(options);
    try {
      await play(game, { ...site, ...stage });
      expect(pages.flatMap(page => page.errors)).toEqual([]);
    } catch (error) {
      // A page that is just being loaded has no picture.
      await game.screenshot(`shots/failed ${name.replace(/\W+/g, ' ')}.png`).catch(() => undefined);
      throw error;
    } finally {
      await Promise.all(pages.splice(0).map(page => page.close()));
      // The next journey would find this one's players in its rooms.
      site.server.world.rooms.closeAll();
    }
  });
}
