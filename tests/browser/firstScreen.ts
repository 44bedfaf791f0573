import { gzipSync } from 'node:zlib';
import type { Probe } from '@game/app/probe';
import type { Browser } from 'playwright-core';
import { GamePage, type PageOptions } from './GamePage';

/** Compressed script that may be needed before the login view can be used. */
export const SCRIPT_BUDGET_KB = 300;

/** As a web server sends them; pictures and fonts are compressed already. */
const TEXT_FILE = /\.(js|json|css|svg)$|\/$/;

export interface Weight {
  scriptKB: number;
  /** Pictures, fonts, lists and the page itself. */
  assetsKB: number;
  files: number;
}

export interface FirstScreen {
  game: GamePage;
  /** From opening the page until the login view's button would take a touch. */
  seconds: number;
  /** All that had arrived by then, needed or not. */
  before: Weight;
  /** What has arrived since. */
  since(): Promise<Weight>;
}

declare const window: { probe?: Probe; usableAt?: number };

/** Runs in the page, whose own clock is the only one fine enough. */
function noteWhenUsable(): void {
  performance.setResourceTimingBufferSize(100_000);
  const look = () => {
    if (!window.probe?.reaches('快速开始')) return;
    window.usableAt ??= performance.now();
    clearInterval(poll);
  };
  const poll = setInterval(() => {
    // A view that comes with its scene is seen at once, before what the scene goes on to fetch.
    window.probe?.engine.scenes.on('launched', look);
    look();
  });
}

/** Opens the site with an empty cache, and times and weighs the way to the login view. */
export async function openFirstScreen(browser: Browser, url: string, options?: PageOptions): Promise<FirstScreen> {
  const game = await GamePage.open(browser, url, { ...options, beforeStart: noteWhenUsable });
  const usableAt = Number(await (await game.page.waitForFunction(() => window.usableAt)).jsonValue());
  const weighArrivals = async (isWanted: (arrivedAt: number) => boolean) => {
    const arrivals = await game.page.evaluate(() =>
      performance
        .getEntriesByType('resource')
        .map(({ name, startTime, duration }) => ({ name, at: startTime + duration })),
    );
    const addresses = [{ name: url, at: 0 }, ...arrivals].filter(({ at }) => isWanted(at)).map(({ name }) => name);
    return weigh([...new Set(addresses)]);
  };
  return {
    game,
    seconds: usableAt / 1000,
    before: await weighArrivals(at => at <= usableAt),
    since: () => weighArrivals(at => at > usableAt),
  };
}

export async function weigh(addresses: string[]): Promise<Weight> {
  const weight = { scriptKB: 0, assetsKB: 0, files: addresses.length };
  for (const address of addresses) {
    const bytes = await (await fetch(address)).arrayBuffer();
    const sent = TEXT_FILE.test(address) ? gzipSync(bytes) : bytes;
    if (process.env.WEIGHT) console.log(`${Math.round(sent.byteLength / 1000)} kB ${new URL(address).pathname}`);
    weight[address.endsWith('.js') ? 'scriptKB' : 'assetsKB'] += sent.byteLength / 1000;
  }
  return weight;
}
