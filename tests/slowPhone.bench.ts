import { execSync } from 'node:child_process';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { serveBuild, type Site } from '@game/tools/site/serve';
import type { Container, Mesh } from 'pixi.js';
import type { Browser } from 'playwright-core';
import { type Benchmark, type Finding, median } from './benchmark';
import { launchChromium } from './browser/chromium';
import { GamePage } from './browser/GamePage';

const PHONE = { width: 844, height: 390 };
/** What a frame of `moveThings` takes on the phone, in milliseconds. All times are scaled until it takes that long. */
const PHONE_YARDSTICK_MS = 1.85;
const PLAY_SECONDS = 60;
/**
 * If the machine is itself a guest of another, its host may stop a processor for up to 100 ms, and the frame is charged
 * for it. So each figure is the median of several visits.
 */
const VISITS = 3;
const LONG_FRAME_MS = 16;
/** This event's hub is a whole screen, over which no advert opens. */
const EVENT = 440;

const TRACED = [
  '-*',
  'toplevel',
  'devtools.timeline',
  'disabled-by-default-devtools.timeline',
  'disabled-by-default-v8.gc',
];

/**
 * Tasks that take time here and not on a phone. A phone's graphics card takes the canvas as it is; without one the page
 * copies it. And after it has collected garbage, the browser gives memory back to the system, page by page: in a
 * machine that is itself a guest of another, that calls the host each time.
 */
const ONLY_HERE = new Set(['Commit', 'V8.GC_HEAP_EPILOGUE_SAFEPOINT']);

/** An event of the browser's own record, with the processor time that it took; times are in microseconds. */
interface Traced {
  name: string;
  ph: string;
  pid: number;
  tid: number;
  ts: number;
  tdur?: number;
}

/** Runs in the page. Nobody looks, and drawing in software would hold up every frame. */
function drawNothing(): void {
  for (const draw of ['clear', 'drawArrays', 'drawElements', 'drawElementsInstanced'] as const)
    Object.defineProperty(WebGL2RenderingContext.prototype, draw, { value: () => undefined });
}

/**
 * The yardstick: it runs in a page of its own while the game plays in another. Like a frame of the game, each of its own
 * comes after a pause, finds its things no longer in the caches, and waits for memory more than it computes. So whatever
 * else the machine does slows both alike.
 */
async function moveThings(): Promise<void> {
  interface Thing {
    place: { x: number; y: number };
    speed: { x: number; y: number };
    next?: Thing;
  }
  const things = Array.from({ length: 32_768 }, (_, x): Thing => ({ place: { x, y: 0 }, speed: { x: 1, y: 2 } }));
  // A ring through all of them, in an order that no processor foresees.
  things.forEach((thing, index) => (thing.next = things[(index * 1597 + 1) % things.length]));
  let [thing] = things;
  for (;;) {
    await new Promise(requestAnimationFrame);
    console.timeStamp('yardstick');
    for (let moved = 0; moved < 2048; moved++) {
      const { place, speed, next } = thing;
      place.x = Math.sin(place.x + speed.x);
      place.y = Math.cos(place.y + speed.y);
      thing = next!;
    }
  }
}

/** Milliseconds of processor time, the longest first. */
interface Work {
  /** Each task of the page's thread. */
  tasks: number[];
  /** The tasks that moved and drew a frame. */
  frames: number[];
}

/** The work of the thread on which `mark` happened. */
function workBeside(mark: Traced, traceEvents: Traced[]): Work {
  const events = traceEvents.filter(({ ph, pid, tid }) => ph === 'X' && pid === mark.pid && tid === mark.tid);
  const tasks: { ms: number; isFrame?: boolean }[] = [];
  for (const { name, tdur = 0 } of events.sort((a, b) => a.ts - b.ts)) {
    const ms = tdur / 1000;
    const task = tasks.at(-1);
    if (name === 'ThreadControllerImpl::RunTask') tasks.push({ ms });
    else if (task && name === 'FireAnimationFrame') task.isFrame = true;
    else if (task && ONLY_HERE.has(name)) task.ms -= ms;
  }
  tasks.sort((a, b) => b.ms - a.ms);
  return { tasks: tasks.map(({ ms }) => ms), frames: tasks.filter(({ isFrame }) => isFrame).map(({ ms }) => ms) };
}

/** The game's work while it plays, scaled to the time that it would take on the phone. */
async function timeOnPhone(browser: Browser, play: () => Promise<void>): Promise<Work> {
  await browser.startTracing(undefined, { categories: TRACED });
  await play();
  const { traceEvents }: { traceEvents: Traced[] } = JSON.parse(String(await browser.stopTracing()));
  const yardstick = traceEvents.find(({ name }) => name === 'TimeStamp')!;
  const game = traceEvents.findLast(({ name, pid }) => name === 'FireAnimationFrame' && pid !== yardstick.pid)!;
  const slowdown = PHONE_YARDSTICK_MS / median(workBeside(yardstick, traceEvents).frames);
  const { tasks, frames } = workBeside(game, traceEvents);
  return { tasks: tasks.map(ms => ms * slowdown), frames: frames.map(ms => ms * slowdown) };
}

/** Keeps the finger down and follows the fish, while the robot fires from the other seat. */
async function fire({ page }: GamePage): Promise<void> {
  await page.mouse.move(422, 195);
  await page.mouse.down();
  for (let second = 0; second < PLAY_SECONDS; second++) {
    await page.mouse.move(422 + 200 * Math.sin(second), 160 + 60 * Math.cos(2 * second));
    await page.waitForTimeout(1000);
  }
  await page.mouse.up();
}

/** How many times over the window is painted while an event's hub is open in the hall. */
async function countLayers(browser: Browser, site: Site): Promise<number> {
  const { settings } = site.play({ ...VETERAN, activities: [EVENT] });
  const game = await GamePage.open(browser, site.url, { size: PHONE, settings });
  await game.tapThrough('check_box', '快速开始');
  await game.waitForReach('classic');
  await game.evaluate(({ services, viewForKey }, event) => {
    void services.PopLayerManger.popView(viewForKey(`ACTIVITY_${event}`)!);
  }, EVENT);
  await game.waitForReach('tagList/tab0');
  await game.waitForLoads();
  const layers = await game.evaluate(({ display, engine: { stage } }) => {
    display.draw();
    const { width, height } = display.renderer.screen;
    const within = (low: number, high: number, side: number) =>
      Math.max(0, Math.min(high, side) - Math.max(low, 0)) / side;
    // A mesh fills less than its box: the bars beside the stage are one around it.
    const filledBy = ({ geometry: { positions, indices }, worldTransform: { a, b, c, d } }: Mesh) => {
      let area = 0;
      for (let i = 0; i < indices.length; i += 3) {
        const [ax, bx, cx] = [0, 1, 2].map(corner => positions[2 * indices[i + corner]]);
        const [ay, by, cy] = [0, 1, 2].map(corner => positions[2 * indices[i + corner] + 1]);
        area += Math.abs((bx - ax) * (cy - ay) - (cx - ax) * (by - ay)) / 2;
      }
      return (area * Math.abs(a * d - b * c)) / (width * height);
    };
    const layersOf = (container: Container | Mesh): number => {
      if (!container.visible || !container.renderable || container.alpha === 0) return 0;
      const inside = container.children.reduce((sum, child) => sum + layersOf(child), 0);
      if (!('renderPipeId' in container)) return inside;
      const { minX, maxX, minY, maxY } = container.getBounds();
      const box = within(minX, maxX, width) * within(minY, maxY, height);
      return inside + ('geometry' in container ? Math.min(box, filledBy(container)) : box);
    };
    return layersOf(stage.world);
  });
  await game.close();
  return layers;
}

/** A newcomer's way to the sea, and his first minute there. */
async function visit(browser: Browser, site: Site): Promise<Finding[]> {
  let game!: GamePage;
  const start = await timeOnPhone(browser, async () => {
    game = await GamePage.open(browser, site.url, { size: PHONE, beforeStart: drawNothing });
    await game.evaluate(({ display }) => (display.drawEvery = 1));
    await game.tapThrough('check_box', '快速开始', 'classic', 'xinshou');
    await game.waitForReach('rBtn');
  });
  const { tasks, frames } = await timeOnPhone(browser, () => fire(game));
  await game.close();
  const longFrames = tasks.filter(ms => ms > LONG_FRAME_MS).length;
  return [
    { what: 'processor time from opening the page to the room', value: sum(start.tasks) / 1000, unit: 's', aim: 6 },
    { what: 'the worst frame in a minute of play, both seats firing', value: tasks[0], unit: 'ms', aim: 50 },
    { what: '  an ordinary one', value: median(frames), unit: 'ms', aim: 3 },
    { what: '  frames over 16 ms', value: (100 * longFrames) / frames.length, unit: '%', aim: 1 },
  ];
}

/** Plays the built site on a phone's screen. */
export const measure: Benchmark = async () => {
  execSync('npm run --silent build', { stdio: 'pipe' });
  const [browser, site] = await Promise.all([launchChromium(), serveBuild()]);
  try {
    const yardstick = await browser.newPage();
    await yardstick.addInitScript(moveThings);
    await yardstick.goto('about:blank');
    const visits: Finding[][] = [];
    while (visits.length < VISITS) visits.push(await visit(browser, site));
    return [
      ...visits[0].map((finding, i) => ({ ...finding, value: median(visits.map(findings => findings[i].value)) })),
      {
        what: "layers of pixels filled under an event's hub (the window is one)",
        value: await countLayers(browser, site),
        unit: 'layers',
        aim: 3.5,
      },
    ];
  } finally {
    await browser.close();
    await site.close();
  }
};

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);
