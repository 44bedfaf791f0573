import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { isQuestion } from '@game/client/net/commandLists';
import { onceSettled } from '@game/client/net/unlessAnswered';
import { clock, type Component, type Node } from '@game/engine';
import { playerAwaits } from '../playerAsked';

/** A view that is opened meanwhile waits for the old one's end, so that no two hear the same. */
const PATIENCE_SECONDS = 1.5;

/** Whoever waits for a single reply does so for a component. */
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
  // What awaits the answer comes after it.
  return Promise.all(answers).then(() => clock.sleep(0));
}
