import { appState } from '../core/events';

/**
 * As a packaged app does. Else the screen goes dark over auto fire, and the game stands still behind it. Some browsers wait
 * for the first touch, and each ends it when the page is hidden. Older ones, and pages without https, know nothing of it.
 */
export function keepScreenOn(): void {
  const { wakeLock }: { wakeLock?: WakeLock } = navigator;
  const ask = () => void wakeLock?.request('screen').catch(() => {});
  addEventListener('pointerup', ask, { once: true });
  appState.on('show', ask);
}
