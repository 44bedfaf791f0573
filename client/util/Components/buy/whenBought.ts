import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { CmdCode } from '@game/common/proto';
import { events } from '@game/engine';

/** Calls a view back after every purchase for tickets, also after one whose reply was lost: it may have been made. */
export function whenBought<View extends WebsocketComponent>(view: View, callback: (this: View) => void): void {
  const call = () => callback.call(view);
  view.listen(CmdCode.TICKET_MALL_EXCHANGE, null, call);
  events.on(ConstantVals.PURCHASE_UNANSWERED, call, view);
}
