import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { buildProto, CmdCode } from '@game/common/proto';

/** Hears of every pack that is bought, for money or for coupons. */
export function onPackBought(page: WebsocketComponent, listener: (packId: string) => void): void {
  page.listen(CmdCode.USER_BOUGHT_GIFT_PACKAGE, buildProto.GiftPackageBoughtResp, ({ liBaoId }) => listener(liBaoId));
  page.listen(CmdCode.TICKET_MALL_EXCHANGE, buildProto.TicketMallExchangeResp, ({ cid }) => listener(cid));
}
