import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { whenPaid } from '@game/client/util/Components/buy/whenBought';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { appState, events } from '@game/engine';

/**
 * Lets a hub ask for its red points after any purchase and with a new day, which may open awards on any of its tabs, and
 * when the player comes back to the page, behind which the event's time ran on.
 */
export function keepDotsCurrent(hub: WebsocketComponent, mainPage: number): void {
  const ask = () => hub.sendLoginMsg(mainPage);
  whenPaid(hub, ask);
  events.on(ConstantVals.TODAYEND, ask, hub);
  appState.on('show', ask, hub);
}
