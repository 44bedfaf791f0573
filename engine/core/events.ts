import { Emitter } from './Emitter';

/** The arguments of each global event, by its name. Features add theirs with `declare module '@game/engine'`. */
export interface GlobalEvents {}

/** An event that nobody declared carries nothing. */
type AllEvents = GlobalEvents & Record<string, []>;

export type EventArgs<Name extends string> = AllEvents[Name];
export type EventListener<Name extends string> = (...args: EventArgs<Name>) => unknown;
/** The names of the declared events whose arguments fit `Args`. */
export type EventsWith<Args> = {
  [Name in keyof GlobalEvents]: GlobalEvents[Name] extends Args ? Name : never;
}[keyof GlobalEvents];

export const events = new Emitter<AllEvents>();

export interface KeyEvent {
  /** As the browser names it ("Escape", "a"); the back key of a phone is "Back". */
  key: string;
}

interface AppEvents {
  hide: [];
  show: [];
  /** The device has found a network again. */
  online: [];
  keydown: [KeyEvent];
  keyup: [KeyEvent];
  /** The player is there: he has touched the stage, turned the wheel or pressed a key, also to type. */
  use: [];
  resize: [];
}

class AppState extends Emitter<AppEvents> {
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
