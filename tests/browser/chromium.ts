import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, type BrowserContext, chromium } from 'playwright-core';

const PROGRAMS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome.exe'];
const USUAL_PLACES = [
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

/**
 * The first line is the browser's own toolbar, which costs two seconds for each window although nobody sees it. The list
 * replaces Playwright's, so the second line repeats what matters of that.
 */
const UNWANTED_FEATURES = [
  'InitialWebUI,PreloadTopChromeWebUI,WebUIOmniboxAimPopup,WebUIOmniboxFullPopup,WebUIOmniboxPopup,WebUIReloadButton',
  'DestroyProfileOnBrowserClose,MediaRouter,NetworkTimeServiceQuerying,OptimizationHints,PaintHolding,Translate',
];

/** Drawing in software costs by the pixel. */
const SMALL = { width: 568, height: 320 };

/** The program that `CHROMIUM` names, else the first on the PATH or in a usual place. */
export function findChromium(): string | undefined {
  const { CHROMIUM, PATH = '' } = process.env;
  const onPath = PATH.split(delimiter).flatMap(folder => PROGRAMS.map(program => join(folder, program)));
  return (CHROMIUM ? [CHROMIUM] : [...onPath, ...USUAL_PLACES]).find(path => existsSync(path));
}

/** What to tell somebody who has no Chromium. */
export function noChromium(): string {
  const { CHROMIUM } = process.env;
  if (CHROMIUM) return `CHROMIUM is set to ${CHROMIUM}, which doesn't exist.`;
  return 'No Chromium found: install one (Debian: sudo apt install chromium) or set CHROMIUM to its path.';
}

/** For commands that can't do without Chromium: they say so before they build anything. */
export function needChromium(): void {
  if (findChromium()) return;
  console.error(noChromium());
  process.exit(1);
}

/** A headless Chromium that draws WebGL in software, so that it needs no graphics card. */
export function launchChromium(): Promise<Browser> {
  const executablePath = findChromium();
  if (!executablePath) throw new Error(noChromium());
  return chromium.launch({
    executablePath,
    args: [
      '--disable-gpu',
      '--enable-unsafe-swiftshader',
      '--disable-quic',
      '--mute-audio',
      `--disable-features=${UNWANTED_FEATURES.join()}`,
    ],
  });
}

/**
 * For many short visits: the context's pages load and compile the game once, and yet each starts with an empty storage.
 */
export async function openWithSharedCache(browser: Browser, viewport = SMALL): Promise<BrowserContext> {
  const context = await browser.newContext({ viewport });
  await context.addInitScript(() => {
    const kept = new Map<string, string>();
    // Methods, as tsx would wrap functions in a helper that the page doesn't have.
    const localStorage: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> = {
      getItem(key) {
        return kept.get(key) ?? null;
      },
      setItem(key, value) {
        kept.set(key, String(value));
      },
      removeItem(key) {
        kept.delete(key);
      },
    };
    Object.defineProperty(window, 'localStorage', { value: localStorage });
  });
  return context;
}
