import { awaitedCommands } from '@game/client/net/questions';
import { type Button, buttons, clock } from '@game/engine';
import { isShownAround, waitForPages } from './pagesToCome';

/** Whose handlers run in this frame. */
let pressed: { button: Button; frame: number } | null = null;
buttons.on('click', button => (pressed = { button, frame: clock.frame }));

const isBlank = (data: unknown): boolean =>
  data === '' || (typeof data === 'object' && data !== null && Object.values(data).includes(''));

/**
 * A press may come before the page that it is about, as on a slow line, and the view that it opens would be empty: a rule
 * without its text. Such a press waits for the page, and is then made again.
 */
export function isTooEarly(data: unknown): boolean {
  if (!isBlank(data) || pressed?.frame !== clock.frame) return false;
  const { button } = pressed;
  const pages = awaitedCommands().filter(isShownAround(button.node));
  if (pages.length === 0) return false;
  waitForPages(pages, () => void Promise.resolve().then(() => pressAgain(button)));
  return true;
}

/** Once. What is still without a text then has none. */
function pressAgain({ isValid, node, clickEvents }: Button): void {
  pressed = null;
  if (isValid) for (const handler of clickEvents.slice()) handler.emit({ target: node });
}
