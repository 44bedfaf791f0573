/**
 * A press means what the player sees. So no turn begins between the question for a page and its answer, while the old
 * page is still up with its prices.
 */
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { awaitedCommands } from '@game/client/net/questions';
import { requestsOf } from '@game/client/util/playerAsked';
import { chosenPages, isShownAround, waitForPages, whenAllCome } from '@game/client/util/views/pagesToCome';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { Component } from '@game/engine';

/** The pages that each owner's last turn has asked for. */
const due = new WeakMap<Component, ReadonlySet<number>>();

/** The pages that are to come: those that the player has chosen, and those of the last turn. */
export const pagesDue = (owner: Component): ReadonlySet<number> =>
  new Set([...chosenPages(owner.node), ...(due.get(owner) ?? [])]);

/**
 * Begins a turn when its pages are there, with those that the player chooses meanwhile. It is for a turn that no button
 * can begin again, or that reads the pages first.
 */
export function whenPagesAreThere(owner: Component, begin: () => void): void {
  const pages = pagesDue(owner);
  if (pages.size === 0) return begin();
  waitForPages(pages, () => void Promise.resolve().then(() => owner.isValid && whenPagesAreThere(owner, begin)));
}

/** Whether the reply goes to a component of an open view. What a turn has spent may be shown beneath its own view. */
const isShownInView = (cmd: number): boolean =>
  HandleMsgPack.getHandleMsgPack()
    .listenersOf(cmd)
    .some(listener => listener instanceof Component && listener.node?.getComponentInParents(PopDataLayer));

/**
 * Calls back just before the last of the pages is shown that `ask` asks for, or that the turn has asked for `earlier`. A
 * view may leave out a page that comes while its turn goes on. Without any page it calls back at once.
 */
export function whenPagesCome(
  owner: Component,
  ask: () => unknown,
  callback: () => void,
  earlier: readonly number[] = [],
): void {
  const commands = [...earlier.filter(cmd => awaitedCommands().includes(cmd)), ...requestsOf(ask)];
  const isPage = (cmd: number) => isShownAround(owner.node)(cmd) || isShownInView(cmd);
  const awaited = new Set(owner.isValid ? commands.filter(isPage) : []);
  due.set(owner, awaited);
  whenAllCome(awaited, callback);
}
