import { execSync } from 'node:child_process';
import { setTimeout as sleep } from 'node:timers/promises';
import { FIGURE_SPECIES } from '@game/common/fish/figures';
import { ORDINARY_SPECIES } from '@game/common/fish/species';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { serveBuild, type Site } from '@game/tools/site/serve';
import type { Browser } from 'playwright-core';
import type { Benchmark, Finding } from './benchmark';
import { launchChromium } from './browser/chromium';
import { ONLY_FOR_TESTS, openFirstScreen, SCRIPT_BUDGET_KB, weigh, type Weight } from './browser/firstScreen';
import { GamePage, type PageOptions } from './browser/GamePage';

/** Not an iPhone, on which the game lets go of more. */
const PHONE: PageOptions = { size: { width: 844, height: 390 }, density: 3 };
/** The line is so slow that the requests which don't wait for one another overlap on any machine. */
const ROUND_TRIP_MS = 1000;
/** The hall wears its new-year dress, which is the heaviest. */
const DATE = '2030-01-01';
const LEAST_OPENINGS = 20;
const ROOM_VISITS = 10;
const NEWBIE_ROOM = 1;
const SCENES = 4;
const GUESTS_PER_SCENE = 5;
/** Long enough for a scene to have fetched the next one. */
const SETTLING_SECONDS = 2.5;

const megabytesOf = ({ scriptKB, assetsKB }: Weight) => (scriptKB + assetsKB) / 1000;
const inRequests = (what: string, value: number, aim: number): Finding => ({ what, value, unit: 'requests', aim });
const inMB = (what: string, value: number, aim?: number): Finding => ({ what, value, unit: 'MB', aim });

/** `WEIGHT=1` names the largest textures at each measurement. */
async function textureMemory(game: GamePage): Promise<number> {
  await game.waitForLoads(SETTLING_SECONDS);
  const textures = await game.evaluate(probe => (probe.display.draw(), probe.textures()));
  if (process.env.WEIGHT) console.table(textures.toSorted((a, b) => b.bytes - a.bytes).slice(0, 20));
  return textures.reduce((sum, { bytes }) => sum + bytes, 0) / 1e6;
}

/** What a newcomer loads with an empty cache, until the server has taken the price of a bullet. */
async function weighNewcomer(browser: Browser, { url, server }: Site): Promise<Finding[]> {
  const { game, seconds, before, since, requests, countRequests } = await openFirstScreen(browser, url, PHONE);
  await game.tapThrough('check_box', '快速开始');
  await game.waitForReach('classic');
  const requestsToHall = await countRequests();
  await game.tapThrough('classic', 'xinshou');
  await game.waitForReach('rBtn');
  const [{ wallet }] = server.world.accounts.online;
  const { score } = wallet;
  for (let touches = 0; wallet.score === score; touches++) {
    if (touches === 100) throw new Error('No shot reached the server');
    await game.tapAt(422, 195);
  }
  const shotAfter = await game.evaluate(() => performance.now() / 1000);
  const requestsToShot = await countRequests();
  const later = await since();
  const inRoom = await textureMemory(game);
  await game.close();
  return [
    { what: 'script before the login view, gzip', value: before.scriptKB, unit: 'kB', aim: SCRIPT_BUDGET_KB },
    inMB('fetched before the login view', megabytesOf(before), 0.9),
    inMB('fetched before the first shot', megabytesOf(before) + megabytesOf(later), 3.5),
    inRequests('requests before the login view', requests, 15),
    inRequests('  before the hall', requestsToHall, 60),
    inRequests('  before the first shot', requestsToShot, 120),
    { what: 'from opening the page to the login view', value: seconds, unit: 's' },
    { what: 'from opening the page to the first shot, four touches on the way', value: shotAfter, unit: 's' },
    inMB('texture memory in a room', inRoom, 110),
  ];
}

async function countSteps(browser: Browser, { url }: Site): Promise<Finding[]> {
  const context = await browser.newContext({ viewport: PHONE.size });
  await context.route(
    ({ href }) => !ONLY_FOR_TESTS.test(href),
    async route => {
      await sleep(ROUND_TRIP_MS);
      await route.continue();
    },
  );
  const { steps } = await openFirstScreen(browser, url, { context });
  await context.close();
  return [inRequests('requests in a row before the login view, each waiting for the last', steps, 4)];
}

/** Drops the adverts that wait for their turn, too: each would open over the next event, and be weighed with it. */
async function closeViews(game: GamePage): Promise<void> {
  await game.waitForLoads();
  await game.evaluate(({ services: { GameUtil, PopLayerManger } }) => {
    GameUtil.globalDataInfo.popViewAdList.length = 0;
    PopLayerManger.closeAllPopView();
  });
}

/**
 * The weight of an event's own view, or else of its page of the activity centre; without an event, of the centre. What
 * an earlier event has fetched already counts for that one.
 */
async function weighEvent(game: GamePage, type?: number): Promise<number> {
  await game.evaluate(({ services, viewForKey }, activity) => {
    performance.clearResourceTimings();
    const own = viewForKey(`ACTIVITY_${activity}`);
    void services.PopLayerManger.popView(own ?? viewForKey('ACTIVITY')!, own ? undefined : { type: activity });
  }, type);
  await closeViews(game);
  const addresses = await game.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name));
  return megabytesOf(await weigh([...new Set(addresses)].filter(address => /\.\w+$/.test(address))));
}

async function enterRoom(game: GamePage): Promise<void> {
  await game.page.waitForFunction('!probe.services.GameUtil.globalDataInfo.bSendGameLgin');
  await game.evaluate(({ services }, room) => services.GameUtil.gotoRoom(room), NEWBIE_ROOM);
  await game.waitFor('rBtn');
  await game.waitForLoads();
}

async function visitRoom(game: GamePage): Promise<void> {
  await enterRoom(game);
  await game.evaluate(({ services }) => services.GameUtil.gameBackHall());
  await game.waitFor('classic');
}

/** The most that a room holds when every ordinary kind and five new guests come by in each of its scenes. */
async function weighLongStay(game: GamePage, { scenarios, accounts }: Site['server']['world']): Promise<number> {
  await enterRoom(game);
  const [player] = accounts.online;
  let most = 0;
  for (let scene = 0; scene < SCENES; scene++) {
    const guests = FIGURE_SPECIES.slice(scene * GUESTS_PER_SCENE, (scene + 1) * GUESTS_PER_SCENE);
    for (const { kind } of [...ORDINARY_SPECIES, ...guests]) scenarios.cue('release a fish', player, kind);
    most = Math.max(most, await textureMemory(game));
    scenarios.cue('change the scene', player);
    await game.waitFor('seawave');
    await game.waitForGone('seawave');
  }
  return most;
}

/** Opens every event that the server has, and goes in and out of a room. */
async function weighVeteran(browser: Browser, { url, server: { world } }: Site): Promise<Finding[]> {
  const activities = world.calendar.activities.map(({ type }) => type);
  world.scenarios.play({ ...VETERAN, activities });
  const game = await GamePage.open(browser, url, PHONE);
  // Measuring draws by itself. Drawn in software, each frame would take so long that no wave ever comes in sight.
  await game.evaluate(({ display }) => void (display.drawEvery = Infinity));
  await game.tapThrough('check_box', '快速开始');
  await game.waitFor('classic');
  await game.waitForGone('forbiddenBG');
  await closeViews(game);
  const before = await textureMemory(game);

  const events = await game.evaluate(
    ({ engine, viewForKey }, plans) =>
      plans.flatMap(({ type, isInCentre }) => {
        const view = viewForKey(`ACTIVITY_${type}`) ?? (isInCentre ? viewForKey('ACTIVITY') : undefined);
        return view && engine.assets.exists(view.path) ? [type] : [];
      }),
    world.calendar.activities.map(({ type, plan }) => ({ type, isInCentre: Boolean(plan.centre) })),
  );
  const centre = await weighEvent(game);
  let heaviest = { type: 0, megabytes: 0 };
  for (let opened = 0; events.length > 0 && opened < Math.max(events.length, LEAST_OPENINGS); opened++) {
    const type = events[opened % events.length];
    const megabytes = await weighEvent(game, type);
    if (megabytes > heaviest.megabytes) heaviest = { type, megabytes };
  }
  for (let visits = 0; visits < ROOM_VISITS; visits++) await visitRoom(game);
  await closeViews(game);
  const after = await textureMemory(game);
  const longStay = await weighLongStay(game, world);
  await game.close();
  return [
    inMB('  at its fullest, over four scenes with every kind and five guests each', longStay, 110),
    inMB('texture memory in the hall', before),
    { what: '  after twenty events and ten rooms, against before', value: after / before, unit: '×', aim: 1.2 },
    inMB('fetched to open the activity centre, with every event in it at once', centre),
    { what: 'events opened', value: events.length, unit: 'events' },
    ...(events.length > 0 ? [inMB(`fetched to open the heaviest, ${heaviest.type}`, heaviest.megabytes, 0.5)] : []),
  ];
}

/** Builds the site and plays it on a phone's screen, served from this machine, on the same day whenever it is. */
export const measure: Benchmark = async () => {
  execSync('npm run --silent build', { stdio: 'pipe' });
  const browser = await launchChromium();
  const findings: Finding[] = [];
  try {
    for (const play of [weighNewcomer, countSteps, weighVeteran]) {
      const site = await serveBuild('dist', { standIn: { dataFolder: null, scenario: { date: DATE } } });
      findings.push(...(await play(browser, site).finally(site.close)));
    }
    return findings;
  } finally {
    await browser.close();
  }
};
