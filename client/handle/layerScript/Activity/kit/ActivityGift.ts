import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { buildProto, CmdCode, type Item, type PayOkResp, type TicketMallExchangeResp } from '@game/common/proto';
import { events } from '@game/engine';

/** A view that sells packs and reads the replies of their purchase. A subclass assigns the callbacks as it loads. */
export class ActivityGift extends WebsocketComponent {
  protected PayOkCallBack?: (reply: PayOkResp) => unknown;
  protected ChargeToolAwardCallBack?: (reply: Item) => unknown;
  protected TicketExchangeCallBack?: (reply: TicketMallExchangeResp) => unknown;

  override start(): void {
    this.listen(CmdCode.GAMEPAYOK, buildProto.PayOkResp, reply => this.PayOkCallBack?.(reply));
    this.listen(CmdCode.LOGIN_SERVER_CHARGE_TOOL_AWARD, buildProto.Item, reply =>
      this.ChargeToolAwardCallBack?.(reply),
    );
    this.listen(CmdCode.TICKET_MALL_EXCHANGE, buildProto.TicketMallExchangeResp, reply =>
      this.TicketExchangeCallBack?.(reply),
    );
    const onBought = (cid: string) => this.TicketExchangeCallBack?.(buildProto.TicketMallExchangeResp.create({ cid }));
    // Without coupons a pack is paid with money.
    this.listen(CmdCode.USER_BOUGHT_GIFT_PACKAGE, buildProto.GiftPackageBoughtResp, ({ liBaoId }) => onBought(liBaoId));
    // The reply was lost, but the purchase may have been made.
    events.on(ConstantVals.PURCHASE_UNANSWERED, onBought, this);
  }
}
