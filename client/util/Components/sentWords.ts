import { SLOWEST_ANSWER_MS } from '@game/client/net/slowestAnswer';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { clock, type EditBox, events } from '@game/engine';

/** Waits for the refusal of the last message. */
let watch = {};

/** Empties a chat's box for the next message as one is sent. The player keeps words that are refused, or have no line. */
export function clearSentWords(box: EditBox, cmd: number): void {
  if (!WebSocketUtil.getWebSocketUil().isLoggedIn) return;
  const words = box.string;
  box.string = '';
  events.targetOff(watch);
  const own = (watch = {});
  const putBack = () => {
    events.targetOff(own);
    if (box.isValid) box.string ||= words;
  };
  events.on(ConstantVals.SERVER_ERROR, refusal => refusal.cmd === cmd && putBack(), own);
  clock.setTimeout(() => events.targetOff(own), SLOWEST_ANSWER_MS);
}
