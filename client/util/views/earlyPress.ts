import { awaitedCommands } from '@game/client/net/questions';
import { type Button, buttons, clock, type Handler } from '@game/engine';
import { chosenPages, isShownAround, waitForPages } from './pagesToCome';

interface Press {
  button: Button;
  /** One of them may take them all away for a while. */
  handlers: readonly Handler[];
  frame: number;
}

/** Whose handlers run in this frame. */
let pressed: Press | null = null;
buttons.on('click', button => (pressed = { button, handlers: button.clickEvents.slice(), frame: clock.frame }));

const isBlank = (data: unknown): boolean =>
  data === '' || (typeof data === 'object' && data !== null && Object.values(data).includes(''));

/**
 * A press may come before the page that it is about, as on a slow line. The view that it opens with that page's data would
 * be empty, as a rule without its text, or about what the player has just turned away from: his troops would go to another
 * province. Such a press waits for the page, and is then made again.
 */
export function isTooEarly(data: unknown): boolean {
  if (data === undefined || pressed?.frame !== clock.frame) return false;
  const press = pressed;
  const { node } = press.button;
  const pages = isBlank(data) ? awaitedCommands().filter(isShownAround(node)) : chosenPages(node);
  if (pages.length === 0) return false;
  waitForPages(pages, () => void Promise.resolve().then(() => pressAgain(press)));
  return true;
}

/** The same for a purchase, but the page may bring another pack in that place: the player presses again if he wants it. */
export function isTooEarlyToBuy(): boolean {
  const pages = pressed?.frame === clock.frame ? chosenPages(pressed.button.node) : [];
  if (pages.length > 0) waitForPages(pages);
  return pages.length > 0;
}

/** Once. What is still without a text then has none. */
function pressAgain({ button, handlers }: Press): void {
  pressed = null;
  if (button.isValid) for (const handler of handlers) handler.emit({ target: button.node });
}
