/*
 * Builds the site, serves it and opens it in a real browser, to measure what a newcomer waits for.
 * One page gives the weight of the scripts and other files up to the login view and after it, and
 * a second one is played up to the first paid shot. Only the script size before the login view has
 * an aim.
 */
import { execSync } from 'node:child_process';
import { serveBuild, type Site } from '@game/tools/site/serve';
import type { Browser } from 'playwright-core';
import type { Benchmark, Finding } from './benchmark';
import { launchChromium } from './browser/chromium';
import { openFirstScreen, SCRIPT_BUDGET_KB } from './browser/firstScreen';
import { GamePage } from './browser/GamePage';

const IDLE_SECONDS = 3;

async function weighFirstScreen(browser: Browser, { url }: Site): Promise<Finding[]> {
  const { game, seconds, before, since } = await openFirstScreen(browser, url);
  // Gives background fetching time to happen before it is counted.
  await game.wait(IDLE_SECONDS);
  const after = await since();
  await game.close();
  return [
    {
      what: 'script before the login view can be used, gzip',
      value: before.scriptKB,
      unit: 'kB',
      aim: SCRIPT_BUDGET_KB,
    },
    { what: 'pictures, fonts and lists before that', value: before.assetsKB, unit: 'kB' },
    { what: '  all in so many files', value: before.files, unit: 'files' },
    { what: 'script fetched in the background afterwards', value: after.scriptKB, unit: 'kB' },
    { what: 'pictures and fonts fetched in the background afterwards', value: after.assetsKB, unit: 'kB' },
    { what: 'from opening the page to the login view', value: seconds, unit: 's' },
  ];
}

/** A newcomer with an empty cache who never hesitates, until the server has taken the price of a bullet. */
async function timeFirstShot(browser: Browser, { url, server }: Site): Promise<Finding> {
  const game = await GamePage.open(browser, url);
  for (const control of ['check_box', '快速开始', 'classic', 'xinshou']) {
    await game.waitForReach(control);
    await game.tap(control);
  }
  await game.waitForReach('rBtn');
  const [{ wallet }] = server.world.accounts.online;
  const { score } = wallet;
  // The wallet is read from the server itself, so the loop ends when the price is taken there, not
  // when the page shows a shot. It gives up after 100 touches.
  for (let touches = 0; wallet.score === score; touches++) {
    if (touches === 100) throw new Error('No shot reached the server');
    await game.tapAt(568, 320);
  }
  // The page's own clock starts when its navigation does, so this needs no earlier reading.
  const ms = await game.evaluate(() => performance.now());
  return { what: 'from opening the page to the first shot, four touches on the way', value: ms / 1000, unit: 's' };
}

/** Builds the site and plays it, served from this machine. */
export const measure: Benchmark = async () => {
  execSync('npm run --silent build', { stdio: 'pipe' });
  const [site, browser] = await Promise.all([serveBuild(), launchChromium()]);
  try {
    // One after the other, since two pages loading at once would slow each other.
    return [...(await weighFirstScreen(browser, site)), await timeFirstShot(browser, site)];
  } finally {
    await Promise.all([browser.close(), site.close()]);
  }
};
