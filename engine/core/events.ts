import { Emitter } from './Emitter';

/** The game's global events. Each listener states the arguments that it expects. */
// oxlint-disable-next-line typescript/no-explicit-any
export const events = new Emitter<Record<string, any[]>>();

export interface KeyEvent {
  /** As the browser names it ("Escape", "a"); the back key of a phone is "Back". */
  key: string;
}

class AppState extends Emitter<{ hide: []; show: []; keydown: [KeyEvent]; keyup: [KeyEvent]; resize: [] }> {
  private inBackground = false;

  get hidden(): boolean {
    return this.inBackground;
  }

  /** Written by the host. "hide" and "show" come strictly in pairs. */
  set hidden(hidden: boolean) {
    if (hidden === this.inBackground) return;
    this.inBackground = hidden;
    this.emit(hidden ? 'hide' : 'show');
  }
}

/** What happens to the application as a whole. */
export const appState = new AppState();
