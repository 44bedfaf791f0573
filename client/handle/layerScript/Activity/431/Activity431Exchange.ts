/*
 * Adapts the event's exchange reply to the shared exchange page: the reply's items become offers,
 * its holding becomes what the player can pay with, and a chosen offer becomes a request that
 * carries only its id. A countdown beside the rows is drawn from the same reply.
 */
import { ExchangePage } from '@game/client/handle/layerScript/Activity/kit/ExchangePage';
import type { Offer } from '@game/client/handle/layerScript/Activity/kit/rows/OfferRow';
import { request } from '@game/client/util/Components/turn/request';
import { converCutDownToDHMS } from '@game/client/util/math/time';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type JqczExchangePage } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';
import { Activity431Config } from './Act431Data';

/**
 * Used where the reply names no cost or no holding, so that a count of 0 can be read there.
 */
const NOTHING = { id: 0, count: 0 };

/** Blessings for goods. */
export class Activity431Exchange extends ExchangePage<JqczExchangePage> {
  purse = bind(Node);
  /** Until the limits start afresh. */
  p_refreshLb = bind(Label);

  protected page = { cmdCode: CmdCode.JQCZ_EXCHANGE_PAGE, resp: buildProto.JqczExchangePage };
  protected override afterClose = [CmdCode.JQCZ_MAIN_PAGE];

  /** To where blessings are won. */
  onAdd(): void {
    open(Activity431Config.ViewConfig.TRIALS);
    this.onClose();
  }

  protected rowsOf({ items }: JqczExchangePage): Offer[] {
    // An item has at most one award while an offer carries a list, so a missing award becomes an
    // empty list.
    return items.map(({ award, cost, ...item }) => ({ ...item, awards: award ? [award] : [], cost: cost ?? NOTHING }));
  }

  protected heldOf({ have }: JqczExchangePage) {
    return have ?? NOTHING;
  }

  protected exchangeOf({ id }: Offer) {
    return request(CmdCode.JQCZ_EXCHANGE, buildProto.CmGetAwardsResp, buildProto.CmOneIntParamReq, { param: id });
  }

  protected limitText({ bought, limit }: Offer): string {
    return `每日限购${bought}/${limit}`;
  }

  protected override initView(data: JqczExchangePage): void {
    super.initView(data);
    this.p_refreshLb.string = '';
    // A negative leftSeconds leaves the label empty, while 0 still goes to the countdown.
    if (data.leftSeconds >= 0)
      this.countDown(data.leftSeconds, left => (this.p_refreshLb.string = `剩余刷新时间:${converCutDownToDHMS(left)}`));
  }
}
