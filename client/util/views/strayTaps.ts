import { appState, buttons, clock, type Node, type TouchEvent } from '@game/engine';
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

/**
 * What opens by itself may come under the finger of a player who fires. His next taps are still meant for the fish. A
 * banner leaves the sea in sight, and he may go on without noticing it: it hears him only once he has paused.
 */
export function ignoreStrayTaps(view: Node, isBanner = false): void {
  const cameAt = clock.elapsed();
  view.on('touchStartCapture', (event: TouchEvent) => {
    const firedOnAt = isBanner ? sea.touchedAt : cameAt;
    const isStray = clock.elapsed() - firedOnAt < NOTICING_MS && cameAt - sea.touchedAt < BETWEEN_TAPS_MS;
    if (!isStray) return;
    event.stopPropagation();
    noteSeaTouch();
  });
}
