import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';

/**
 * Calls a view back with each pack that is bought, for coupons or, on a channel without them, for money. Also after a
 * purchase whose reply was lost: it may have been made, and must not be offered again as if it had not. `isSure` is false
 * then.
 */
export function whenBought<View extends WebsocketComponent>(
  view: View,
  callback: (this: View, packId: string, isSure: boolean) => unknown,
): void {
  // oxlint-disable-next-line house/both-purchases
  view.listen(CmdCode.TICKET_MALL_EXCHANGE, buildProto.TicketMallExchangeResp, ({ cid }) =>
    callback.call(view, cid, true),
  );
  view.listen(CmdCode.USER_BOUGHT_GIFT_PACKAGE, buildProto.GiftPackageBoughtResp, ({ liBaoId }) =>
    callback.call(view, liBaoId, true),
  );
  events.on(ConstantVals.PURCHASE_UNANSWERED, cid => callback.call(view, cid, false), view);
}
