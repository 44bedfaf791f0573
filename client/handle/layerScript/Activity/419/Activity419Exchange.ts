import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { OfferStatus } from '@game/common/data/activity419';
import { buildProto, CmdCode, type FuTuExchangePageResp } from '@game/common/proto';
import { bind, events, Node } from '@game/engine';
import { ExchangePage } from '../kit/ExchangePage';
import type { Offer } from '../kit/rows/OfferRow';
import { Activity419Config, Activity419SubMsgMap, Activity419ViewEnum } from './Act419Data';

/** The `status` of an offer: it can be exchanged, the tokens are too few, or none are left today. */
const _status = { kdh: OfferStatus.OPEN, slbz: OfferStatus.SHORT, csbz: OfferStatus.USED_UP };

/** The shop for the rabbit tokens of the ring toss. */
export class Activity419Exchange extends ExchangePage<FuTuExchangePageResp> {
  p_need = bind(Node);

  protected page = Activity419SubMsgMap[Activity419ViewEnum.MALL];
  protected override afterTurn = [CmdCode.FUTU_EXCHANGE_PAGE, CmdCode.FUTU_MAIN_PAGE];

  protected get purse() {
    return this.p_need;
  }

  onClickMore(): void {
    events.emit(Activity419Config.SwitchToTag, Activity419ViewEnum.CIRCLE);
  }

  /** An offer that is used up keeps its button, which tells why. */
  protected rowsOf({ items }: FuTuExchangePageResp): Offer[] {
    return items.map(({ costs: [cost], ...offer }, index) => ({ ...offer, cost, id: index + 1, isSoldOut: false }));
  }

  protected heldOf({ rabbitId, rabbitCount }: FuTuExchangePageResp) {
    return { id: rabbitId, count: rabbitCount };
  }

  protected limitText({ limit, bought }: Offer) {
    return `今日剩余${limit - bought}次`;
  }

  protected exchangeOf({ id }: Offer) {
    return request(CmdCode.FUTU_EXCHANGE_AWARD, buildProto.FuTuExchangeResp, buildProto.FuTuExchangeReq, { id });
  }

  protected override exchange(offer: Offer): void {
    const status = this.data?.items[offer.id - 1].status;
    if (status === _status.kdh) void this.play(this.exchangeOf(offer));
    else if (status === _status.slbz) GameUtil.propInsufficientTips(offer.cost.id);
    else if (status === _status.csbz) void ResourceLoadUtil.openTipsSml('剩余次数不足', { time: 1 });
  }
}
