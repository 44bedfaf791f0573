import { buttons } from '@game/engine';

let isClicking = false;

buttons.on('click', () => {
  isClicking = true;
  queueMicrotask(() => (isClicking = false));
});

/** True while the handlers of a click run: what they ask for, the player is waiting for. */
export const playerAsked = (): boolean => isClicking;

/** For what a click asked for but could do only later, after a reply: it counts as part of the click. */
export function onPlayersBehalf(action: () => unknown): void {
  const before = isClicking;
  isClicking = true;
  try {
    action();
  } finally {
    isClicking = before;
  }
}
