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
    // Its reply was lost, but it may have been made.
    events.on(
      ConstantVals.PURCHASE_UNANSWERED,
      cid => this.TicketExchangeCallBack?.(buildProto.TicketMallExchangeResp.create({ cid })),
      this,
    );
  }
}
