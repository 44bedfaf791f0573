import { appState } from '../core/events';
import { touch } from '../input/touch';
import type { Display } from './Display';

/** What a wheel that counts in lines turns for each. */
const LINE_UNITS = 32;

export function followVisibility(): void {
  const follow = () => (appState.hidden = document.hidden);
  document.addEventListener('visibilitychange', follow);
  addEventListener('online', () => appState.emit('online'));
  follow();
}

/** Keys that go into an edit box are not the game's. */
export function followKeys(): void {
  for (const type of ['keydown', 'keyup'] as const) {
    addEventListener(type, ({ key, repeat, target }) => {
      const isTyping = target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;
      if (!repeat && !isTyping) appState.emit(type, { key });
      appState.emit('use');
    });
  }
}

/** Fingers and the mouse's main button. One that leaves the stage is followed until it lifts. */
export function followPointers(display: Display): void {
  const { touchArea } = display;
  const pointOf = ({ clientX, clientY }: MouseEvent) => display.toWorld({ x: clientX, y: clientY });

  touchArea.addEventListener('pointerdown', event => {
    if (event.button !== 0) return;
    touchArea.setPointerCapture(event.pointerId);
    touch.start(pointOf(event), event.pointerId);
  });
  touchArea.addEventListener('pointermove', event => {
    if (touchArea.hasPointerCapture(event.pointerId)) touch.move(pointOf(event), event.pointerId);
    else touchArea.style.cursor = touch.hover(pointOf(event)) ? 'pointer' : '';
  });
  touchArea.addEventListener('pointerup', event => touch.end(pointOf(event), event.pointerId));
  touchArea.addEventListener('pointercancel', event => touch.cancel(pointOf(event), event.pointerId));
  addEventListener('blur', () => touch.cancelAll());
  // Else a mouse click would follow the finger's tap, and take the focus from the edit box that it has just opened.
  touchArea.addEventListener('touchend', event => event.cancelable && event.preventDefault());
  touchArea.addEventListener('contextmenu', event => event.preventDefault());
  touchArea.addEventListener(
    'wheel',
    event => {
      const unit = event.deltaMode === WheelEvent.DOM_DELTA_PIXEL ? 1 : LINE_UNITS;
      touch.wheel(pointOf(event), { x: -event.deltaX * unit, y: event.deltaY * unit });
    },
    { passive: true },
  );
}
