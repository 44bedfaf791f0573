/*
 * Tries the built page against what browsers, windows and networks do to it: odd sizes, phones and
 * tablets, failing scripts, old browsers, the back key and lost drawing contexts. Failures are
 * staged with routes, init scripts or commands to the browser, and those that concern the start
 * need a reload or a fresh load to take effect. What the player gets to see is read from the
 * stage's box, from #splash or from #trouble. Where a staged failure logs errors on purpose,
 * game.errors is emptied afterwards.
 */
import { expect } from 'vitest';
import { openFirstScreen, SCRIPT_BUDGET_KB } from '../browser/firstScreen';
import { journey } from '../browser/journey';
import { Visitor } from '../browser/Visitor';

/** The element that lies over the stage and takes its touches. */
const STAGE = '#game > div';

journey('the built site starts, draws, and fits itself into any window', async game => {
  await game.waitFor('Canvas');
  const canvas = game.page.locator('canvas');
  // An empty canvas is one colour, which compresses to a few kilobytes.
  await game.evaluate(probe => probe.display.draw());
  expect((await canvas.screenshot({ animations: 'disabled' })).length).toBeGreaterThan(30_000);

  await game.page.setViewportSize({ width: 568, height: 600 });
  const stage = game.page.locator(STAGE);
  // At a width of 568 the stage is 320 high. The 280 pixels left of the window's 600 are halved,
  // which gives y 140.
  await expect.poll(() => stage.boundingBox(), { timeout: 10_000 }).toEqual({ x: 0, y: 140, width: 568, height: 320 });
  // The scenery goes on above the stage.
  const above = await game.page.screenshot({ clip: { x: 0, y: 0, width: 568, height: 130 }, animations: 'disabled' });
  expect(above.length).toBeGreaterThan(10_000);

  // On a finer screen the window is as large as before.
  const width = () => canvas.evaluate((it: HTMLCanvasElement) => it.width);
  // The width is taken after the resize, so only the density differs between the two readings. The
  // canvas counts device pixels, which double with a deviceScaleFactor of 2.
  const before = await width();
  const browserTools = await game.page.context().newCDPSession(game.page);
  const size = { width: 568, height: 600, mobile: false };
  await browserTools.send('Emulation.setDeviceMetricsOverride', { ...size, deviceScaleFactor: 2 });
  await expect.poll(width).toBe(2 * before);
});

journey(
  'on a phone held upright the game lies on its side, and stands up while the player types',
  async game => {
    const stage = game.page.locator(STAGE);
    await game.waitForReach('快速开始');
    // Lying on its side the stage keeps its proportion of 568 to 320: 390 × 568 / 320 is about
    // 692.
    expect(await stage.boundingBox()).toMatchObject({ x: 0, width: 390, height: 692 });
    await game.spread({ x: 195, y: 38 });
    // Two fingers that move apart must not enlarge the page itself.
    expect(await game.page.evaluate(() => visualViewport?.scale)).toBe(1);
    await game.tap('accountEdit');
    const input = game.page.locator('input:focus');
    await input.fill('diver');
    // The field lies in the middle of the upper half, since the keyboard takes the lower.
    await expect.poll(() => stage.boundingBox()).toMatchObject({ y: 101, width: 390, height: 220 });
    // Upright, the stage is 390 × 320 / 568, about 220 high. With y 101 its middle is at 211, a
    // quarter of the window's 844.
    const field = await game.evaluate(probe => probe.restingPlaceOf('accountEdit'));
    const { y, height } = (await input.boundingBox())!;
    // A precision of -1 allows the middles of the real input and the drawn field to differ by less
    // than 5 pixels.
    expect(y + height / 2).toBeCloseTo(field!.y, -1);
    await input.blur();
    await game.waitFor('diver');
    await expect.poll(() => stage.boundingBox()).toMatchObject({ width: 390, height: 692 });

    // The game gets half of a tablet's screen.
    const browserTools = await game.page.context().newCDPSession(game.page);
    // The window is higher than wide, but the screen is wider than high. The stage must go by the
    // screen and stay upright instead of turning as on the phone.
    const tablet = { screenWidth: 1280, screenHeight: 800, deviceScaleFactor: 1, mobile: true };
    await browserTools.send('Emulation.setDeviceMetricsOverride', { ...tablet, width: 568, height: 740 });
    await expect.poll(() => stage.boundingBox()).toMatchObject({ width: 568, height: 320 });
  },
  { phone: true, size: { width: 390, height: 844 } },
);

journey('a senseless settings.json stops the start and says what is wrong', async game => {
  await game.page.route('**/settings.json', route => route.fulfill({ json: { serverUrl: 'sea.example' } }));
  await expect(game.reload()).rejects.toThrow('did not start');
  expect(await game.page.textContent('#splash')).toContain('settings.json: "serverUrl" must be an address');
  game.errors.length = 0;
});

journey('the login view needs no more script than its budget', async (game, site) => {
  const first = await openFirstScreen(game.page.context().browser()!, site.url);
  // The extra page is closed before the expectation, which would otherwise leave it open when it
  // fails.
  await first.game.close();
  expect(first.before.scriptKB).toBeLessThan(SCRIPT_BUDGET_KB);
});

journey('a script that did not arrive leads to a fresh page, on which the game goes on', async game => {
  // Without a limit of times the hall's script stays away until unrouteAll, however often it is
  // asked for.
  await game.page.route('**/code/hall-*.js', route => route.abort());
  await game.tap('check_box');
  await game.tap('快速开始');
  await game.page.locator('#trouble').waitFor();

  await game.page.context().setOffline(true);
  // Without a network the button must keep the page and say so, since a reload would lose it to
  // the browser's own error page.
  await game.page.click('#trouble .reload');
  await game.page.getByText('网络连接失败').waitFor();

  await game.page.context().setOffline(false);
  await game.page.unrouteAll();
  // The wait for "load" has to begin before the click, or a quick load could be missed. The routes
  // are gone by now, so the fresh page gets its hall.
  await Promise.all([game.page.waitForEvent('load'), game.page.click('#trouble .reload')]);
  await game.page.locator('#splash.done').waitFor({ state: 'attached' });
  game.errors.length = 0;
  await game.tap('开始游戏');
  await game.waitFor('classic');
});

journey('a script that a moment without network has held up comes with the next press', async game => {
  // Only the first request fails. The press on 快速开始 must ask again, without a reload in between.
  await game.page.route('**/code/hall-*.js', route => route.abort(), { times: 1 });
  await game.tap('check_box');
  // The login scene fetches the hall ahead.
  await game.page.locator('#trouble').waitFor();
  await game.tap('快速开始');
  await game.waitFor('classic');
  await game.page.locator('#trouble').waitFor({ state: 'hidden' });
  game.errors.length = 0;
});

journey('a page that was kept over a deployment fetches itself anew', async (game, site) => {
  // The page's only main script fails once and nothing is pressed afterwards. So #splash.done can
  // only come from a second attempt that the page made by itself.
  await game.page.route('**/code/index-*.js', route => route.abort(), { times: 1 });
  await game.page.goto(site.url);
  await game.page.locator('#splash.done').waitFor({ state: 'attached' });
  game.errors.length = 0;
});

journey('a browser that is too old to read the main script says so', async game => {
  // "new in" can't be parsed, so the whole module is refused before a line of it runs, just as
  // syntax from the future would be.
  await game.page.route('**/code/index-*.js', route =>
    route.fulfill({ contentType: 'text/javascript', body: 'import.meta.words = new in 2040;' }),
  );
  await game.page.reload();
  await game.page.getByText('浏览器太旧').waitFor();
  game.errors.length = 0;
});

journey('a browser that knows no modules says so, too', async game => {
  // The test browser does know modules, so the page is changed instead: without "nomodule" the
  // fallback script runs, and a script of an unknown type is ignored.
  await game.page.route(game.page.url(), async route => {
    const page = await (await route.fetch()).text();
    await route.fulfill({ body: page.replace(' nomodule', '').replace('type="module"', 'type="unknown"') });
  });
  await game.page.reload();
  await game.page.getByText('浏览器太旧').waitFor();
});

journey(
  'a browser that lets its storage only be read, or that cannot draw the game, is no riddle',
  async game => {
    await game.waitForReach('快速开始');
    // Up to here only the storage was broken, and the login view came up regardless. The canvas is
    // broken from the next load on, which is why the reload follows.
    await game.page.addInitScript(() => {
      const { prototype } = HTMLCanvasElement;
      // The older version of WebGL isn't enough.
      prototype.getContext = new Proxy(prototype.getContext, {
        // getContext gives null for a kind of context that the browser doesn't support. Other
        // kinds still reach the real method.
        apply: (getContext, canvas, options) =>
          options[0] === 'webgl2' ? null : Reflect.apply(getContext, canvas, options),
      });
    });
    await expect(game.reload()).rejects.toThrow('did not start');
    expect(await game.page.textContent('#splash')).toMatch(/无法显示游戏画面/);
    game.errors.length = 0;
  },
  {
    beforeStart: () => {
      // Only writing throws. Reading goes on as usual.
      Storage.prototype.setItem = () => {
        throw new DOMException('The quota has been exceeded.', 'QuotaExceededError');
      };
    },
  },
);

journey(
  "a phone browser's back key closes a dialog, asks in a room, steps back and asks in the hall, and leaves from the bare login",
  async (game, site) => {
    await game.tap('check_box');
    await game.tap('登录');
    await game.waitForReach('确定');
    await game.page.goBack();
    await game.waitForReach('快速开始');
    await game.tap('check_box');
    const visitor = await Visitor.logIn(game, site);
    await visitor.enterNewbieRoom();
    await game.page.goBack();
    await game.tap('ExitLayer/leave');
    await game.waitForReach('xinshou');
    await game.page.goBack();
    await game.waitForReach('classic');
    await game.page.goBack();
    await game.tap('确定');
    await game.waitForReach('开始游戏');
    // With no dialog, room or hall left to step back from, the key leaves the page for the blank
    // one that came before it in the history.
    await Promise.all([game.page.waitForURL('about:blank'), game.page.goBack()]);
  },
  { phone: true, size: { width: 844, height: 390 } },
);

journey(
  'at a desk the screen stays on, the back key of the mouse closes a dialog, and another window ends a press',
  async game => {
    const isFree = () => game.evaluate(probe => probe.engine.touch.isFree);
    // The beforeStart script below collects the locks that were granted. Released ones stay in the
    // list, so only the others count, and exactly 1 also means that no second lock is held.
    const locks = () => game.page.evaluate('locks.filter(({ released }) => !released).length');
    await game.tap('check_box');
    await expect.poll(locks).toBe(1);
    await game.tap('登录');
    await game.waitForReach('确定');
    await game.page.goBack();
    await game.waitForReach('快速开始');

    await game.page.mouse.move(568, 20);
    // The button is never let go, so only the blur can end this press.
    await game.page.mouse.down();
    expect(await isFree()).toBe(false);
    // The only window of a headless browser keeps the focus.
    await game.page.evaluate(() => dispatchEvent(new Event('blur')));
    expect(await isFree()).toBe(true);
  },
  {
    beforeStart: `
      window.locks = [];
      const request = WakeLock.prototype.request;
      WakeLock.prototype.request = async function (kind) {
        const lock = await request.call(this, kind);
        locks.push(lock);
        return lock;
      };`,
  },
);

journey('a lost drawing context is reported if it stays away, and drawn on again when it comes back', async game => {
  await game.waitForReach('快速开始');
  // The handle keeps the extension from before the loss. A lost context gives out no extensions,
  // so it couldn't be fetched when it is time to restore.
  const context = await game.page.evaluateHandle(() =>
    document.querySelector('canvas')!.getContext('webgl2')!.getExtension('WEBGL_lose_context')!,
  );
  await context.evaluate(it => it.loseContext());
  await game.evaluate(probe => probe.display.draw());
  await game.page.locator('#trouble').waitFor();
  await context.evaluate(it => it.restoreContext());
  await game.page.locator('#trouble').waitFor({ state: 'hidden' });
  // The pictures are decoded again while the first frames are drawn without them.
  const drawnBytes = async () => {
    await game.evaluate(probe => probe.display.draw());
    return (await game.page.locator('canvas').screenshot()).length;
  };
  await expect.poll(drawnBytes).toBeGreaterThan(300_000);
});

journey('the texts of a closed view give their memory back', async (game, site) => {
  await Visitor.logIn(game, site);
  const textures = () =>
    game.evaluate(probe => {
      // A frame is drawn before counting, so that the count fits what is shown now.
      probe.display.draw();
      return probe.textures().filter(({ name }) => name === '').length;
    });
  const before = await textures();
  // "void" drops what popView returns, so evaluate neither waits for it nor has to carry it out of
  // the page. The poll does the waiting.
  await game.evaluate(({ services, viewForKey }) => void services.PopLayerManger.popView(viewForKey('SIGN')!));
  await expect.poll(textures).toBeGreaterThan(before + 20);
  await game.evaluate(({ services }) => services.PopLayerManger.closeAllPopView());
  // The two margins lie apart: from 30 textures the open view must bring more than 50, and closing
  // it must leave fewer than 40.
  await expect.poll(textures).toBeLessThan(before + 10);
});
