import { gzipSync } from 'node:zlib';
import type { Probe } from '@game/app/probe';
import type { Browser } from 'playwright-core';
import { GamePage, type PageOptions } from './GamePage';

/** Compressed script that may be needed before the login view can be used. */
export const SCRIPT_BUDGET_KB = 300;

export const ONLY_FOR_TESTS = /\/app-probe-/;
/** Text files weigh what a web server sends, which compresses them. Pictures and fonts are compressed already. */
const TEXT_FILE = /\.(js|json|css|svg)$|\/$/;

export interface Weight {
  scriptKB: number;
  /** Pictures, fonts, lists and the page itself. */
  assetsKB: number;
}

export interface FirstScreen {
  game: GamePage;
  /** From opening the page until the login view's button would take a touch. */
  seconds: number;
  requests: number;
  /** How many of these waited for one another. */
  steps: number;
  /** What was asked for until the scene with the login view was complete. */
  before: Weight;
  /** What has been loaded since then. */
  since(): Promise<Weight>;
  /** From opening the page until now. */
  countRequests(): Promise<number>;
}

/** When the steps of the opening were reached, in the page's time. */
interface Opening {
  /** The scene with the login view had all that it needs. */
  launchedAt: number;
  usableAt: number;
}

declare const window: { probe?: Probe; opening?: Opening };

/** Runs in the page, whose own clock is the only one fine enough. */
function noteOpening(): void {
  performance.setResourceTimingBufferSize(100_000);
  const poll = setInterval(() => {
    const { probe } = window;
    if (!probe) return;
    clearInterval(poll);
    const { scenes } = probe.engine;
    let launchedAt = 0;
    scenes.on('beforeLaunch', () => (launchedAt = performance.now()));
    scenes.on('launched', () => {
      if (probe.reaches('快速开始')) window.opening ??= { launchedAt, usableAt: performance.now() };
    });
  });
}

interface Arrival {
  name: string;
  start: number;
  end: number;
}

const addressesOf = (arrivals: Arrival[]) => [...new Set(arrivals.map(({ name }) => name))];

/** The longest chain of requests of which each began when the one before had ended. */
function countSteps(arrivals: Arrival[]): number {
  const chains: { length: number; end: number }[] = [];
  for (const { start, end } of arrivals.toSorted((a, b) => a.start - b.start)) {
    const before = chains.filter(chain => chain.end <= start).map(({ length }) => length);
    chains.push({ length: Math.max(0, ...before) + 1, end });
  }
  return Math.max(...chains.map(({ length }) => length));
}

/** Opens the site with an empty cache, and times and weighs the way to the login view. */
export async function openFirstScreen(browser: Browser, url: string, options?: PageOptions): Promise<FirstScreen> {
  const game = await GamePage.open(browser, url, { ...options, beforeStart: noteOpening });
  const { launchedAt, usableAt } = (await (await game.page.waitForFunction(() => window.opening)).jsonValue())!;
  async function listArrivals(): Promise<Arrival[]> {
    const entries = await game.page.evaluate(() =>
      performance
        .getEntriesByType('resource')
        .map(({ name, startTime, duration }) => ({ name, start: startTime, end: startTime + duration })),
    );
    return [{ name: url, start: 0, end: 0 }, ...entries.filter(({ name }) => !ONLY_FOR_TESTS.test(name))];
  }
  // A slow machine is still launching the scene when files arrive that only what follows asks for.
  const isEarly = ({ start }: Arrival) => start < launchedAt;
  const arrivals = (await listArrivals()).filter(isEarly);
  return {
    game,
    seconds: usableAt / 1000,
    requests: addressesOf(arrivals).length,
    steps: countSteps(arrivals),
    before: await weigh(addressesOf(arrivals)),
    since: async () => weigh(addressesOf((await listArrivals()).filter(arrival => !isEarly(arrival)))),
    countRequests: async () => addressesOf(await listArrivals()).length,
  };
}

export async function weigh(addresses: string[]): Promise<Weight> {
  const weight = { scriptKB: 0, assetsKB: 0 };
  for (const address of addresses) {
    const bytes = await (await fetch(address)).arrayBuffer();
    const sent = TEXT_FILE.test(address) ? gzipSync(bytes) : bytes;
    if (process.env.WEIGHT) console.log(`${Math.round(sent.byteLength / 1000)} kB ${new URL(address).pathname}`);
    weight[address.endsWith('.js') ? 'scriptKB' : 'assetsKB'] += sent.byteLength / 1000;
  }
  return weight;
}
