import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { CmdCode } from '@game/common/proto';
import { events } from '@game/engine';

/** Tell of a pack that was bought, for coupons or money. */
export const PURCHASES = [
  CmdCode.TICKET_MALL_EXCHANGE,
  CmdCode.GAMEPAYOK,
  CmdCode.LOGIN_SERVER_CHARGE_TOOL_AWARD,
] as const;

/** Lets a hub ask for its red points after any purchase and with a new day, which may open awards on any of its tabs. */
export function keepDotsCurrent(hub: WebsocketComponent, mainPage: number): void {
  const ask = () => hub.sendLoginMsg(mainPage);
  for (const purchase of PURCHASES) hub.listen(purchase, null, ask);
  events.on(ConstantVals.PURCHASE_UNANSWERED, ask, hub);
  events.on(ConstantVals.TODAYEND, ask, hub);
}
