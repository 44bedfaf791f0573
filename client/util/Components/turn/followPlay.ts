/** Auto fire goes on under an open view: fish drop what it counts, and its tasks get done. */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { requestsOf } from '@game/client/util/playerAsked';
import { buildProto, CmdCode } from '@game/common/proto';
import { isInTurn } from './playTurn';

/** The player's own catches, and what fell out of them. */
const YIELDS = [CmdCode.GAMESERVER_FISHCATCHFISH, CmdCode.GAMESERVER_FISHCATCHSPEFISH, CmdCode.GAMESERVER_PROPDROP];
const PAUSE_SECONDS = 3;

/**
 * Has a shown view ask again a moment after a catch, but no more often than that, and not in the middle of a turn. A
 * refusal ends it, since each one is told to the player, and the event is over.
 */
export function followPlay(view: WebsocketComponent, ask: () => void): void {
  let rests = false;
  let isOver = false;
  let asked: number[] = [];
  const askIfShown = () => {
    rests = false;
    if (view.node.activeInHierarchy && !isInTurn(view)) asked = requestsOf(ask);
  };
  const askSoon = () => {
    if (rests || isOver || !view.node.activeInHierarchy) return;
    rests = true;
    view.scheduleOnce(askIfShown, PAUSE_SECONDS);
  };
  // A press on the view waits for whatever that hears, and a bullet's question may get no answer.
  const ear = new WebsocketComponent();
  for (const command of YIELDS) ear.listen(command, null, askSoon);
  view.whenDestroyed(() => ear.destroy());
  view.listen(CmdCode.SERVER_ERROR, buildProto.ErrorMsg, ({ cmd }) => (isOver ||= asked.includes(cmd)));
}
