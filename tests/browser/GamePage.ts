import type { Probe } from '@game/app/probe';
import type { Browser, BrowserContext, BrowserContextOptions, Page } from 'playwright-core';

declare const probe: Probe;

const PATIENCE_MS = 30_000;
/** Chromium's own remarks on drawing without a graphics card. */
const BROWSER_CHATTER = /GL Driver Message|GPU stall|software WebGL/;
const PHONE: BrowserContextOptions = {
  hasTouch: true,
  isMobile: true,
  userAgent: 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X) AppleWebKit/605.1.15 Mobile/15E148 Safari/604.1',
};

export interface PageOptions {
  size?: { width: number; height: number };
  /** Device pixels per point. */
  density?: number;
  /** A phone's browser: it is touched with a finger, not a mouse. */
  phone?: boolean;
  /** Becomes the page's `gameSettings`. */
  settings?: Record<string, unknown>;
  /** A context whose cache other pages share. The page then has its size. See `openWithSharedCache`. */
  context?: BrowserContext;
  /** Runs in the page before the game's own script. An arrow function, since the page is given its text. */
  beforeStart?: (() => void) | string;
}

/**
 * The game in a real browser, used as a player uses it. A `target` is the name of a shown node, the end of its path
 * ("panel/close"), or a label's whole text.
 */
export class GamePage {
  /** Uncaught exceptions and what was logged as an error. */
  readonly errors: string[] = [];
  readonly warnings: string[] = [];

  private constructor(
    readonly page: Page,
    private readonly isPhone: boolean,
  ) {
    page.setDefaultTimeout(PATIENCE_MS);
    page.on('pageerror', error => this.errors.push(error.stack ?? error.message));
    page.on('console', message => {
      const text = message.text();
      if (message.type() === 'warning' && !BROWSER_CHATTER.test(text)) this.warnings.push(text);
      if (message.type() !== 'error') return;
      this.errors.push(text.startsWith('Failed to load') ? `${text}: ${message.location().url}` : text);
    });
  }

  /** Opens the address with empty storage and waits until the splash has gone. */
  static async open(browser: Browser, url: string, options: PageOptions = {}): Promise<GamePage> {
    const { size = { width: 1136, height: 640 }, density = 1, phone = false, settings = {}, context } = options;
    const page = await (context?.newPage() ??
      browser.newPage({ viewport: size, deviceScaleFactor: density, ...(phone && PHONE) }));
    const game = new GamePage(page, phone);
    await game.page.addInitScript(`window.gameSettings = ${JSON.stringify(settings)}`);
    if (options.beforeStart) await game.page.addInitScript(options.beforeStart);
    await game.page.goto(url);
    await game.started();
    return game;
  }

  async reload(): Promise<void> {
    await this.page.reload();
    await this.started();
  }

  /** Waits for the target, and for it to stand still, then clicks its middle with the real pointer. */
  async tap(target: string): Promise<void> {
    await this.waitFor(target);
    const point = await this.page.evaluate(name => probe.restingPlaceOf(name), target);
    if (!point) throw new Error(`"${target}" went away before it could be tapped`);
    await this.tapAt(point.x, point.y);
  }

  /** Taps one after the other, each as soon as nothing covers it. */
  async tapThrough(...controls: string[]): Promise<void> {
    for (const control of controls) {
      await this.waitForReach(control);
      await this.tap(control);
    }
  }

  /** In points of the page from its top left corner, as in a screenshot. */
  tapAt(x: number, y: number, holdSeconds = 0.05): Promise<void> {
    if (this.isPhone) return this.page.touchscreen.tap(x, y);
    return this.page.mouse.click(x, y, { delay: holdSeconds * 1000 });
  }

  /** Two fingers move apart, as they do to enlarge a page. */
  async spread({ x, y }: { x: number; y: number }): Promise<void> {
    const browserTools = await this.page.context().newCDPSession(this.page);
    const fingers = (distance: number) =>
      [x - distance / 2, x + distance / 2].map((place, id) => ({ x: place, y, id }));
    await browserTools.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: fingers(40) });
    for (let distance = 60; distance <= 200; distance += 20)
      await browserTools.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: fingers(distance) });
    await browserTools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  }

  /** Hides the page while `meanwhile` runs. A headless browser never does, so this plays its part: no frames then. */
  async hideWhile(meanwhile: () => unknown): Promise<void> {
    const show = await this.page.evaluateHandle(() => {
      const requestFrame = window.requestAnimationFrame;
      const held: FrameRequestCallback[] = [];
      window.requestAnimationFrame = draw => held.push(draw);
      Object.defineProperty(document, 'hidden', { value: true, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
      return () => {
        Reflect.deleteProperty(document, 'hidden');
        document.dispatchEvent(new Event('visibilitychange'));
        window.requestAnimationFrame = requestFrame;
        for (const draw of held) requestAnimationFrame(draw);
      };
    });
    await meanwhile();
    await show.evaluate(run => run());
  }

  /** Types into the edit box `target`. */
  async type(target: string, text: string): Promise<void> {
    await this.tap(target);
    await this.page.locator('input:focus, textarea:focus').fill(text);
    await this.page.locator('input:focus, textarea:focus').blur();
  }

  waitFor(target: string): Promise<void> {
    return this.until(`"${target}" to show`, name => probe.find(name) !== undefined, target);
  }

  /** Waits until nothing covers the control. */
  waitForReach(target: string): Promise<void> {
    return this.until(`"${target}" to be in reach`, name => probe.reaches(name), target);
  }

  waitForGone(target: string): Promise<void> {
    return this.until(`"${target}" to go`, name => probe.find(name) === undefined, target);
  }

  /** Waits until nothing has been loading for a while. */
  async waitForLoads(quietSeconds = 0.5): Promise<void> {
    await this.evaluate(async ({ engine: { assets, clock } }, ms) => {
      for (let quiet = 0; quiet < ms; quiet = assets.pendingCount > 0 ? 0 : quiet + 50) await clock.sleep(50);
    }, quietSeconds * 1000);
  }

  /** Waits for a label that contains the text. */
  waitForText(text: string): Promise<void> {
    return this.until(`the text "${text}"`, part => probe.texts().some(shown => shown.includes(part)), text);
  }

  wait(seconds: number): Promise<void> {
    return this.page.waitForTimeout(seconds * 1000);
  }

  /** Runs a function in the page. It can't see the variables around it: pass what it needs as `argument`, in JSON. */
  evaluate<Result, Argument = undefined>(
    run: (probe: Probe, argument: Argument) => Result,
    argument?: Argument,
  ): Promise<Awaited<Result>> {
    // tsx wraps inner functions in `__name(…)`, which the page doesn't have.
    return this.page.evaluate(`(__name => (${run})(probe, ${JSON.stringify(argument)}))(inner => inner)`);
  }

  async screenshot(path: string): Promise<void> {
    await this.page.evaluate(() => probe.display.draw());
    await this.page.screenshot({ path, animations: 'disabled' });
  }

  close(): Promise<void> {
    return this.page.close();
  }

  private async started(): Promise<void> {
    // The page's script has run by now. If it was broken, the splash never became busy.
    await this.page.locator('#splash:not(.busy)').waitFor({ state: 'attached', timeout: 3 * PATIENCE_MS });
    if (await this.page.locator('#splash.done').count()) return;
    throw new Error(['The page did not start.', ...this.errors].join('\n'));
  }

  private async until(what: string, holds: (argument: string) => boolean, argument: string): Promise<void> {
    try {
      // While the page is being loaded, nothing holds.
      const test = `globalThis.probe && (${holds})(${JSON.stringify(argument)})`;
      await this.page.waitForFunction(test, undefined, { polling: 50 });
    } catch (cause) {
      const texts = await this.page.evaluate(() => probe.texts());
      throw new Error([`Waited in vain for ${what}. Shown: ${texts.join(' | ')}`, ...this.errors].join('\n'), {
        cause,
      });
    }
  }
}
