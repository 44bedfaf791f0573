import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { CmdCode } from '@game/common/proto';

/** Tell of a pack that was bought, for coupons or money. */
export const PURCHASES = [
  CmdCode.TICKET_MALL_EXCHANGE,
  CmdCode.GAMEPAYOK,
  CmdCode.LOGIN_SERVER_CHARGE_TOOL_AWARD,
] as const;

/** Lets a hub ask for its red points after any purchase, since that may open awards on any of its tabs. */
export function askAfterPurchases(hub: WebsocketComponent, mainPage: number): void {
  for (const purchase of PURCHASES) hub.listen(purchase, null, () => hub.sendLoginMsg(mainPage));
}
