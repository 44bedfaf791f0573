/** Auto fire goes on under an open view: fish drop what it counts, and its tasks get done. */
import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { CmdCode } from '@game/common/proto';
import { isInTurn } from './playTurn';

/** The player's own catches, and what fell out of them. */
const YIELDS = [CmdCode.GAMESERVER_FISHCATCHFISH, CmdCode.GAMESERVER_FISHCATCHSPEFISH, CmdCode.GAMESERVER_PROPDROP];
const PAUSE_SECONDS = 3;

/** Has a shown view ask again a moment after a catch, but no more often than that, and not in the middle of a turn. */
export function followPlay(view: WebsocketComponent, ask: () => void): void {
  let isWaiting = false;
  const askIfShown = () => {
    isWaiting = false;
    if (view.node.activeInHierarchy && !isInTurn(view)) ask();
  };
  const askSoon = () => {
    if (isWaiting || !view.node.activeInHierarchy) return;
    isWaiting = true;
    view.scheduleOnce(askIfShown, PAUSE_SECONDS);
  };
  for (const command of YIELDS) view.listen(command, null, askSoon);
}
