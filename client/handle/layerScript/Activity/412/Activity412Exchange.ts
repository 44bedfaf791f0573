/*
 * Turns the offers of the exchange page into the `Barter` rows that the base page draws. The first
 * offer is split off into `special` and drawn in `specAward`, while the rest fill the list. A
 * press is traced back to its offer by `rowAt`, and `exchangeOf` sends that offer's id.
 */
import { request } from '@game/client/util/Components/turn/request';
import { OfferState } from '@game/common/data/activity412';
import { buildProto, CmdCode, type ExchangeYuanXiaoPage, type YuanXiaoOffer } from '@game/common/proto';
import { bind, type ClickEvent, Node } from '@game/engine';
import { BarterPage } from '../kit/BarterPage';
import type { Barter } from '../kit/rows/BarterRow';
import { Activity412SubMsgMap, Activity412ViewEnum } from './Activity412Data';

/**
 * The state decides first, then the count tells why an offer is not open: 3 of 5 bought gives
 * "short", as materials must be missing, and 5 of 5 gives "already".
 */
const barterOf = ({ id, cost, award, state, bought, limit }: YuanXiaoOffer): Barter => ({
  id,
  costs: cost.map(({ itemId, have, need }) => ({ id: itemId, have, need })),
  awards: award,
  times: `(每日限 ${bought}/${limit})`,
  face: state === OfferState.OPEN ? 'exchange' : bought < limit ? 'short' : 'already',
});

/** Dumplings for prizes. The first offer has a place of its own above the list. */
export class Activity412Exchange extends BarterPage<ExchangeYuanXiaoPage> {
  specAward = bind(Node);

  protected page = Activity412SubMsgMap[Activity412ViewEnum.EXCHANGE];
  protected override afterTurn = [CmdCode.XQYYNYX_EXCHANGE_PAGE, CmdCode.XQYYNYX_MAIN_PAGE];

  private special?: Barter;

  protected rowsOf({ yuXiaoInfo }: ExchangeYuanXiaoPage) {
    return yuXiaoInfo.slice(1).map(barterOf);
  }

  protected exchangeOf({ id }: Barter) {
    return request(CmdCode.XQYYNYX_EXCHANGE_OPT, buildProto.ExchangeYuanXiaoResp, buildProto.ExchangeYuanXiaoReq, {
      id,
    });
  }

  protected override initView(data: ExchangeYuanXiaoPage): void {
    super.initView(data);
    // With no offers the slice is empty and `special` becomes undefined, which also clears an
    // offer left from an earlier page.
    [this.special] = data.yuXiaoInfo.slice(0, 1).map(barterOf);
    this.specAward.active = this.special !== undefined;
    // The index -1 keeps this row apart from the list, whose rows count from 0.
    if (this.special) this.showRow(this.specAward, this.special, -1);
  }

  /**
   * The special place lies outside the list, so it is tested before the base class looks among the
   * list's rows.
   */
  protected override rowAt(event: ClickEvent): Barter {
    return this.special && event.target.isInside(this.specAward) ? this.special : super.rowAt(event);
  }
}
