import { appState, Button, buttons, clock, type Node, touch, type TouchEvent } from '@game/engine';
import { sessionState } from '../sessionState';

/** Whoever has fired so shortly before a view came would go on. */
const BETWEEN_TAPS_MS = 1000;
/** So long a player takes to notice what has come, and to stop. */
const NOTICING_MS = 700;

const sea = sessionState(() => ({ touchedAt: -Infinity }));

export const noteSeaTouch = (): void => void (sea.touchedAt = clock.elapsed());

/** Whatever comes now, he has turned away from the sea for it. */
const turnAway = (): void => void (sea.touchedAt = -Infinity);
buttons.on('click', turnAway);
appState.on('keydown', turnAway);

/** Whether a touch is still meant for the fish, and not for what has come at that time. */
export const isStray = (cameAt: number, noticedFrom = cameAt): boolean =>
  clock.elapsed() - noticedFrom < NOTICING_MS && cameAt - sea.touchedAt < BETWEEN_TAPS_MS;

// Some buttons of the room come to light by themselves, and the shot goes to the fish beneath them.
touch.overlooks = node => isStray(node.getComponent(Button)?.shownAt ?? -Infinity);

/**
 * What opens by itself may come under the finger of a player who fires. His next taps are still meant for the fish. A
 * banner leaves the sea in sight, and he may go on without noticing it: it hears him only once he has paused, and until
 * then lets his shots through.
 */
export function ignoreStrayTaps(view: Node, isBanner = false): void {
  const cameAt = clock.elapsed();
  const strayFingers = new Set<number>();
  view.on('touchStartCapture', (event: TouchEvent) => {
    const isForFish = isStray(cameAt, isBanner ? sea.touchedAt : cameAt);
    if (isBanner) event.target.swallowsTouches = !isForFish;
    strayFingers.delete(event.id);
    if (!isForFish) return;
    strayFingers.add(event.id);
    event.stopPropagation();
    noteSeaTouch();
  });
  // What answers only to the end of a touch, as a prop's icon does, must not hear that either.
  for (const phase of ['touchMoveCapture', 'touchEndCapture', 'touchCancelCapture'] as const)
    view.on(phase, (event: TouchEvent) => {
      if (strayFingers.has(event.id)) event.stopPropagation();
    });
}
