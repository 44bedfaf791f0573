import { appState } from '../core/events';

/**
 * Keeps the screen on, as a packaged app does. It would go dark during auto fire, and the game would stand still. Some
 * browsers allow this only after the first touch, and all of them end it when the page is hidden. Older ones, and pages
 * without https, don't offer it.
 */
export function keepScreenOn(): void {
  const { wakeLock }: { wakeLock?: WakeLock } = navigator;
  const ask = () => void wakeLock?.request('screen').catch(() => {});
  addEventListener('pointerup', ask, { once: true });
  appState.on('show', ask);
}
