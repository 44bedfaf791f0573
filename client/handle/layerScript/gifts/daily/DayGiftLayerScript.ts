import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type LoginServerMRLBResp } from '@game/common/proto';
import { bind, events, Node, Prefab } from '@game/engine';
import { DayGiftItemScript } from './DayGiftItemScript';

const askPage = () => ask(CmdCode.LOGIN_SERVER_QUERY_MRLB);

/** The packs that can be bought once a day, the cheapest first. */
export class DayGiftLayerScript extends WebsocketComponent {
  rows = bind(Node);
  rowPre = bind(Prefab);

  override onLoad(): void {
    this.listen(CmdCode.LOGIN_SERVER_QUERY_MRLB, buildProto.LoginServerMRLBResp, this.show);
    this.listen(CmdCode.TICKET_MALL_EXCHANGE, buildProto.TicketMallExchangeResp, () => this.scheduleOnce(askPage, 1));
  }

  override start(): void {
    askPage();
  }

  override onDestroy(): void {
    events.emit(ConstantVals.CALL_SET_CANNON_FIRE_BAN, { status: false, chairId: GameUtil.userInfo.chairId });
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.DAYGIFT);
  }

  private show({ items, todayBuyed, currVipLevel }: LoginServerMRLBResp): void {
    ResourceLoadUtil.closeLoadLayer();
    this.rows.destroyAllChildren();
    for (const pack of items?.items.toSorted((a, b) => a.price - b.price) ?? []) {
      const row = this.rows.addChild(this.rowPre.instantiate()).component(DayGiftItemScript);
      row.show(pack, currVipLevel, todayBuyed.includes(pack.id));
    }
  }
}
