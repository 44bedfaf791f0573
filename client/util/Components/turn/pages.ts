/**
 * A press means what the player sees. So no turn begins between the question for a page and its answer, while the old
 * page is still up with its prices.
 */
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { isQuestion } from '@game/client/net/commandLists';
import { SLOWEST_ANSWER_SECONDS } from '@game/client/net/slowestAnswer';
import { onceSettled } from '@game/client/net/unlessAnswered';
import { playerAwaits, requestsOf } from '@game/client/util/playerAsked';
import { closeLoadLayer, openLoadLayer } from '@game/client/util/tips/waitLayers';
import { Component } from '@game/engine';

/** By owner, the pages that his last turn has asked for. */
const due = new WeakMap<Component, ReadonlySet<number>>();

/** The reply goes to the component, or to what it is part of, such as its hub. */
const isShownBy = (owner: Component) => (cmd: number) =>
  HandleMsgPack.getHandleMsgPack()
    .listenersOf(cmd)
    .some(listener => listener instanceof Component && listener.isValid && owner.node.isInside(listener.node));

/**
 * Another page is to come: the player has asked for it, as by a tab, or the last turn has. A report, such as "read", brings
 * none. A press that comes too early shows the wait layer until then, and so isn't ignored without a word.
 */
export function awaitsPage(owner: Component): boolean {
  const asked = playerAwaits().filter(isQuestion).filter(isShownBy(owner));
  const pages = new Set([...asked, ...(due.get(owner) ?? [])]);
  if (pages.size === 0) return false;
  void openLoadLayer();
  whenAllCome(pages, closeLoadLayer);
  return true;
}

/**
 * Calls back just before the last of the pages that `ask` asks for is shown. A view may leave out a page that comes while
 * its turn goes on. Without any page it calls back at once.
 */
export function whenPagesCome(owner: Component, ask: () => unknown, callback: () => void): void {
  const commands = requestsOf(ask);
  const awaited = new Set(owner.isValid ? commands.filter(isShownBy(owner)) : []);
  due.set(owner, awaited);
  whenAllCome(awaited, callback);
}

function whenAllCome(awaited: Set<number>, callback: () => unknown): void {
  if (awaited.size === 0) return void callback();
  for (const cmd of awaited)
    // If the page never comes, the old one must do.
    onceSettled(cmd, SLOWEST_ANSWER_SECONDS, () => {
      awaited.delete(cmd);
      if (awaited.size === 0) callback();
    });
}
