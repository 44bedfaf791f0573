/**
 * What becomes of a press that comes before the page it is about, as on a slow line. Simpler ways were tried, such as
 * views that take no touch until their page is there: of 87 hasty presses they lost 10 to 23, and this loses 6.
 */
import { awaitedCommands } from '@game/client/net/questions';
import {
  Animation,
  assets,
  Button,
  buttons,
  clock,
  type Handler,
  type Node,
  scenes,
  Skeleton,
  Sprite,
  TextWidget,
} from '@game/engine';
import { hasAsked, isRepeated, noteRepeat } from '@game/client/util/playerAsked';
import { chosenPages, firstPages, isShownAround, waitForPages } from './pagesToCome';
import { PopDataLayer } from './PopDataLayer';
import { isTurnIn } from './turns';
import { openViews } from './viewStack';

interface Press {
  button: Button;
  /** One of the handlers may take them all away for a while. */
  handlers: readonly Handler[];
  frame: number;
  viewsBefore: number;
  /** What it would have told the player was kept from him. */
  isSilenced?: boolean;
  /** The press waits for its page already. */
  isWaiting?: boolean;
}

/** The press whose handlers run in this frame. */
let pressed: Press | null = null;
/** The buttons whose press has sent something. */
const askers = new WeakSet<Button>();

buttons.on('click', button => {
  pressed = { button, handlers: button.clickEvents.slice(), frame: clock.frame, viewsBefore: openViews.size };
  void repeatIfVain(pressed);
});

/** By view, the pages that a press has waited for in vain. The next press doesn't wait for them. */
const givenUp = new WeakMap<Node, readonly number[]>();
const pagesOf = (view: Node): number[] => firstPages(view).filter(cmd => !givenUp.get(view)?.includes(cmd));

const viewAround = ({ node }: Button): Node | undefined => node.getComponentInParents(PopDataLayer)?.node;

/**
 * Before its first page has come, a view would tell the player that he has nothing of what he needs. If the press has
 * just opened another view, what is said is about that one.
 */
export function isTooEarlyToTell(): boolean {
  const view = pressed?.frame === clock.frame ? viewAround(pressed.button) : undefined;
  if (!pressed || !view || openViews.size > pressed.viewsBefore || pagesOf(view).length === 0) return false;
  return (pressed.isSilenced = true);
}

/** What the player may notice of a press at once: what opens or loads, begins to move, or changes on the view. */
function traceOf(view: Node): string {
  const shown = view.subtree().filter(node => node.activeInHierarchy);
  const looks = shown.map(node => [
    node.actionCount,
    node.getComponent(Animation)?.currentClip?.name,
    node.getComponent(Skeleton)?.animation,
    node.opacity,
    node.getComponent(Sprite)?.spriteFrame?.path,
    node.getComponent(TextWidget)?.string,
    node.getComponent(Button)?.interactable,
  ]);
  return [openViews.size, assets.pendingCount, scenes.current?.children.length, ...looks].join();
}

/**
 * A view can be seen before the first page that it has asked for, and until then most of its buttons have nothing to
 * act on. A press that has done nothing is made again when the page is there. A button that has sent something once has
 * had its page.
 */
async function repeatIfVain(press: Press): Promise<void> {
  const view = viewAround(press.button);
  if (!view) return;
  const before = pagesOf(view).length > 0 ? traceOf(view) : null;
  await clock.sleep(0);
  if (hasAsked(press.frame)) askers.add(press.button);
  if (before === null || press.isWaiting || !view.isValid) return;
  const isVain = !askers.has(press.button) && traceOf(view) === before;
  if (!isVain && !press.isSilenced) return;
  repeatWith(pagesOf(view), press, () => {
    givenUp.set(view, firstPages(view));
    return canStillBePressed(press.button);
  });
}

const canStillBePressed = ({ isValid, interactable, node }: Button): boolean =>
  isValid && interactable && node.activeInHierarchy;

function repeatWith(pages: number[], press: Press, isWanted = () => press.button.isValid): void {
  press.isWaiting = true;
  waitForPages(pages, () => void Promise.resolve().then(() => isWanted() && pressAgain(press)));
}

const isObject = (data: unknown): data is object => typeof data === 'object' && data !== null;
const isQuestion = (data: unknown): boolean => isObject(data) && 'okCall' in data && Boolean(data.okCall);
/** A text or a list that has nothing in it yet. */
const isBlank = (data: unknown): boolean =>
  Array.isArray(data) ? data.length === 0 : data === '' || (isObject(data) && Object.values(data).includes(''));

/**
 * A press may come before the page that it is about, as on a slow line. The view that it opens would lack that page's
 * data, so that a rule has no text and a list no awards. Or it would be about what the player has just turned away
 * from: his troops would go to another province. Such a press waits for the page, and is then made again.
 */
export function isTooEarly(data: unknown): boolean {
  if (data === undefined || pressed?.frame !== clock.frame) return false;
  if (isQuestion(data) && isTooEarlyToAsk()) return true;
  const press = pressed;
  const { node } = press.button;
  const pages = isBlank(data) ? awaitedCommands().filter(isShownAround(node)) : chosenPages(node);
  if (pages.length === 0) return false;
  repeatWith(pages, press);
  return true;
}

/**
 * A question is about the page beneath it, and its OK begins a turn, which the page would hold up. So it is asked only when
 * the page is there that the player has chosen, or that his last turn has changed.
 */
export function isTooEarlyToAsk(): boolean {
  const view = pressed?.frame === clock.frame ? viewAround(pressed.button) : undefined;
  // A press that has sent something isn't made again.
  if (!pressed || !view || hasAsked(clock.frame)) return false;
  const { node } = pressed.button;
  const pages = isTurnIn(view) ? awaitedCommands().filter(isShownAround(node)) : chosenPages(node);
  if (pages.length === 0) return false;
  repeatWith(pages, pressed);
  return true;
}

/** Whether a purchase comes before its page, which may bring another pack. The player presses again if he wants it. */
export function isTooEarlyToBuy(): boolean {
  const pages = pressed?.frame === clock.frame ? chosenPages(pressed.button.node) : [];
  if (pages.length > 0) waitForPages(pages);
  return pages.length > 0 || isRepeated();
}

/** Whether the pressed button vanishes with the press, as a confirmation's does, so that nobody can press it again. */
export async function isLastPress(): Promise<boolean> {
  if (pressed?.frame !== clock.frame) return false;
  const { button } = pressed;
  await clock.sleep(0);
  return !button.isValid || !button.node.activeInHierarchy;
}

/** Makes the press again, but only once: what is still without a text then has none. */
function pressAgain({ button, handlers }: Press): void {
  pressed = null;
  noteRepeat();
  for (const handler of handlers) handler.emit({ target: button.node });
}
