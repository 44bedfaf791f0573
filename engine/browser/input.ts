import { appState } from '../core/events';

export function followVisibility(): void {
  const follow = () => (appState.hidden = document.hidden);
  document.addEventListener('visibilitychange', follow);
  follow();
}

/** Keys that go into an edit box are not the game's. */
export function followKeys(): void {
  for (const type of ['keydown', 'keyup'] as const) {
    addEventListener(type, ({ key, repeat, target }) => {
      const isTyping = target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;
      if (!repeat && !isTyping) appState.emit(type, { key });
    });
  }
}
