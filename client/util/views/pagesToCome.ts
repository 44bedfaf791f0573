import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { isQuestion } from '@game/client/net/commandLists';
import { awaitedCommands } from '@game/client/net/questions';
import { SLOWEST_ANSWER_SECONDS } from '@game/common/slowestAnswer';
import { onceSettled } from '@game/client/net/unlessAnswered';
import { playerAwaits } from '@game/client/util/playerAsked';
import { holdLoadLayer } from '@game/client/util/tips/waitLayers';
import { Component, type Node } from '@game/engine';

/** Whether the reply goes to a component of the node's, or to what it is part of, such as its hub. */
export const isShownAround = (node: Node) => (cmd: number) =>
  HandleMsgPack.getHandleMsgPack()
    .listenersOf(cmd)
    .some(listener => listener instanceof Component && listener.isValid && node.isInside(listener.node));

/** The pages that are on their way to the view, or to a part of it, for the first time. */
export function firstPages(view: Node): number[] {
  const isNews = (cmd: number) =>
    HandleMsgPack.getHandleMsgPack()
      .newListenersOf(cmd)
      .some(listener => listener instanceof Component && listener.node?.isInside(view));
  return awaitedCommands().filter(isNews);
}

/** What the player has chosen there, as by a tab, and doesn't see yet. A report, such as "read", brings no page. */
export const chosenPages = (node: Node): number[] => playerAwaits().filter(isQuestion).filter(isShownAround(node));

/** Takes each page out of the set as it comes. Calls back just before the last is shown, or at once if there is none. */
export function whenAllCome(awaited: Set<number>, callback: () => unknown): void {
  if (awaited.size === 0) return void callback();
  const wait = (cmd: number) =>
    // If the page never comes, the old one must do.
    onceSettled(cmd, SLOWEST_ANSWER_SECONDS, isAnswered => {
      // This answer still shows what the player has turned away from.
      if (isAnswered && playerAwaits().includes(cmd)) return void wait(cmd);
      awaited.delete(cmd);
      if (awaited.size === 0) callback();
    });
  awaited.forEach(wait);
}

/** Shows the wait layer meanwhile, so that a press which comes too early isn't ignored without a word. */
export function waitForPages(pages: Iterable<number>, callback = () => {}): void {
  const release = holdLoadLayer();
  whenAllCome(new Set(pages), () => {
    release();
    callback();
  });
}
