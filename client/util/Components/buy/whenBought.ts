import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';

/** Tell of what was paid with money: beans, a single prop or a pack. */
export const PAYMENTS = [
  CmdCode.GAMEPAYOK,
  CmdCode.LOGIN_SERVER_CHARGE_TOOL_AWARD,
  CmdCode.USER_BOUGHT_GIFT_PACKAGE,
] as const;
/** Tell of any purchase, for coupons or money. */
export const PURCHASES = [CmdCode.TICKET_MALL_EXCHANGE, ...PAYMENTS] as const;

/**
 * Calls a view back with each pack that is bought, for coupons or, on a channel without them, for money. Also after a
 * purchase whose reply was lost: it may have been made, and must not be offered again as if it had not.
 */
export function whenBought<View extends WebsocketComponent>(
  view: View,
  callback: (this: View, packId: string) => unknown,
): void {
  view.listen(CmdCode.TICKET_MALL_EXCHANGE, buildProto.TicketMallExchangeResp, ({ cid }) => callback.call(view, cid));
  view.listen(CmdCode.USER_BOUGHT_GIFT_PACKAGE, buildProto.GiftPackageBoughtResp, ({ liBaoId }) =>
    callback.call(view, liBaoId),
  );
  events.on(ConstantVals.PURCHASE_UNANSWERED, cid => callback.call(view, cid), view);
}

/** The same for any purchase, whatever was paid with. */
export function whenPaid<View extends WebsocketComponent>(view: View, callback: (this: View) => unknown): void {
  for (const purchase of PURCHASES) view.listen(purchase, null, () => callback.call(view));
  events.on(ConstantVals.PURCHASE_UNANSWERED, () => callback.call(view), view);
}
