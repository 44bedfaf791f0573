import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { isQuestion } from '@game/client/net/commandLists';
import { onceSettled } from '@game/client/net/unlessAnswered';
import { clock, type Component, type Node } from '@game/engine';
import { playerAwaits } from '../playerAsked';

/** How long a closed view waits for answers. A view that is opened meanwhile waits, too: no two may hear the same. */
const PATIENCE_SECONDS = 1.5;

/** A listener for a single reply is no component, but has the component that waits for the reply as its owner. */
type Hearer = Partial<Component> & { owner?: Component };

/** Whether a component of the node's listens to the command, or waits for its next answer. */
export const isHeardIn = (root: Node) => (cmd: number) =>
  HandleMsgPack.getHandleMsgPack()
    .listenersOf(cmd)
    .some((hearer: Hearer) => (hearer.owner ?? hearer).node?.isInside(root));

/** Settles when the node's components have heard what the player's presses have done. Null when they wait for nothing. */
export function heardAnswers(root: Node): Promise<unknown> | null {
  const acts = playerAwaits().filter(cmd => !isQuestion(cmd) && isHeardIn(root)(cmd));
  if (acts.length === 0) return null;
  const answers = acts.map(cmd => new Promise(resolve => onceSettled(cmd, PATIENCE_SECONDS, resolve)));
  // The code that awaits an answer runs after it.
  return Promise.all(answers).then(() => clock.sleep(0));
}
