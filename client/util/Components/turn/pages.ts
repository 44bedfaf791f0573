/**
 * A press means what the player sees. So no turn begins between the question for a page and its answer, while the old
 * page is still up with its prices.
 */
import { requestsOf } from '@game/client/util/playerAsked';
import { chosenPages, isShownAround, whenAllCome } from '@game/client/util/views/pagesToCome';
import type { Component } from '@game/engine';

/** By owner, the pages that his last turn has asked for. */
const due = new WeakMap<Component, ReadonlySet<number>>();

/** The pages that are to come: those that the player has chosen, and those of the last turn. */
export const pagesDue = (owner: Component): ReadonlySet<number> =>
  new Set([...chosenPages(owner.node), ...(due.get(owner) ?? [])]);

/**
 * Calls back just before the last of the pages that `ask` asks for is shown. A view may leave out a page that comes while
 * its turn goes on. Without any page it calls back at once.
 */
export function whenPagesCome(owner: Component, ask: () => unknown, callback: () => void): void {
  const commands = requestsOf(ask);
  const awaited = new Set(owner.isValid ? commands.filter(isShownAround(owner.node)) : []);
  due.set(owner, awaited);
  whenAllCome(awaited, callback);
}
