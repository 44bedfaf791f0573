import { buttons } from '@game/engine';

let isClicking = false;

buttons.on('click', () => {
  isClicking = true;
  queueMicrotask(() => (isClicking = false));
});

/** True while the handlers of a click run: what they ask for, the player is waiting for. */
export const playerAsked = (): boolean => isClicking;
