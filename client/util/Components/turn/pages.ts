/**
 * A press means what the player sees. So no turn begins between the question for a page and its answer, while the old
 * page is still up with its prices.
 */
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { isQuestion } from '@game/client/net/commandLists';
import { onceSettled } from '@game/client/net/unlessAnswered';
import { playerAwaits, requestsOf } from '@game/client/util/playerAsked';
import { Component } from '@game/engine';

/** Then the page may never come, and the old one must do. */
const LONGEST_WAIT_SECONDS = 2;

/** The reply goes to the component, or to what it is part of, such as its hub. */
const isShownBy = (owner: Component) => (cmd: number) =>
  HandleMsgPack.getHandleMsgPack()
    .listenersOf(cmd)
    .some(listener => listener instanceof Component && listener.isValid && owner.node.isInside(listener.node));

/** The player has asked for another page, as by a tab, and it isn't there yet. A report, such as "read", brings none. */
export const awaitsPage = (owner: Component): boolean => playerAwaits().filter(isQuestion).some(isShownBy(owner));

/**
 * Calls back just before the last of the pages that `ask` asks for is shown. A view may leave out a page that comes while
 * its turn goes on. Without any page it calls back at once.
 */
export function whenPagesCome(owner: Component, ask: () => unknown, callback: () => void): void {
  const commands = requestsOf(ask);
  const awaited = new Set(owner.isValid ? commands.filter(isShownBy(owner)) : []);
  if (awaited.size === 0) return callback();
  for (const cmd of awaited)
    onceSettled(cmd, LONGEST_WAIT_SECONDS, () => {
      awaited.delete(cmd);
      if (awaited.size === 0) callback();
    });
}
