import { log } from '@game/engine';
import type { Display } from '@game/engine/browser/Display';
import { runInBrowser } from '@game/engine/browser/runInBrowser';
import { loadEntranceArt } from './loadArt';
import { loadSettings } from './loadSettings';

/** A browser under remote control mostly draws in software, which at full rate would slow the game to a crawl. */
const DRAW_EVERY_WHEN_REMOTE = 30;

const startSynthesiser = () => new Worker(new URL('./synthesiser.worker.ts', import.meta.url), { type: 'module' });

/**
 * Sets the page up and runs `show` behind the splash, while the first screen's `fonts` may still be on their way. If
 * anything fails, the splash stays and says what.
 */
export async function openPage(show: (display: Display, fonts: Promise<void>) => Promise<unknown>): Promise<void> {
  const splash = document.querySelector('#splash')!;
  splash.className = 'busy';
  try {
    const [display, addProbe, { fonts }] = await Promise.all([
      runInBrowser(document.querySelector('#game')!, startSynthesiser),
      loadProbe(),
      loadEntranceArt(),
      loadSettings(),
    ]);
    addProbe?.(display);
    await show(display, fonts);
    splash.addEventListener('transitionend', () => splash.replaceChildren());
    splash.className = 'done';
  } catch (error) {
    log.error(error);
    splash.className = 'failed';
    splash.querySelector('p')!.textContent = canDraw()
      ? `游戏启动失败，请刷新页面重试\n${String(error)}`
      : '这个浏览器无法显示游戏画面\n请打开硬件加速，或换一个新版浏览器再来';
  }
}

const canDraw = () => document.createElement('canvas').getContext('webgl2') !== null;

/** Players get none. */
async function loadProbe(): Promise<((display: Display) => void) | undefined> {
  const isRemote = navigator.webdriver;
  if (!isRemote && !import.meta.env.DEV) return undefined;
  const { Probe } = await import('./probe');
  return display => {
    if (isRemote) display.drawEvery = DRAW_EVERY_WHEN_REMOTE;
    Object.assign(window, { probe: new Probe(display) });
  };
}
