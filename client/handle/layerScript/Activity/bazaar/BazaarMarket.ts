/*
 * Turns the market's reply into barter rows and sends the exchange of a chosen row. The edition
 * supplies the command codes, so one class serves each event that names its own. A row keeps the
 * server's exchange id, which is all that the request needs to send back.
 */
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, type XunGuaMarketInfoResp } from '@game/common/proto';
import { BarterPage } from '../kit/BarterPage';
import type { Barter } from '../kit/rows/BarterRow';
import { BazaarPage, BazaarState, type Edition } from './Edition';

/** Exchanges what the event's room has yielded. */
export abstract class BazaarMarket extends BarterPage<XunGuaMarketInfoResp> {
  protected abstract readonly edition: Edition;

  protected get page() {
    return this.edition.subMsgMap[BazaarPage.BAZAAR];
  }

  override onLoad(): void {
    // A subclass's own fields are not yet set while this class's initialisers run, so the edition
    // is read here and not in one.
    this.afterTurn = [this.page.cmdCode, this.edition.commands.main];
    super.onLoad();
  }

  protected rowsOf({ itemInfo }: XunGuaMarketInfoResp): Barter[] {
    // Only the first award is shown, and both NOT_ENOUGH and NOT_TIMES give the face 'already'. An
    // exchange of 1 with a limit of 10 reads "1 / 10".
    return itemInfo.map(({ exchangeId, itemCosts, awards, status, exchange, limit }) => ({
      id: exchangeId,
      costs: itemCosts.map(({ itemId, ...amounts }) => ({ id: itemId, ...amounts })),
      awards: awards.slice(0, 1),
      times: `${exchange} / ${limit}`,
      face: status === BazaarState.CAN_EXCHANGE ? 'exchange' : 'already',
    }));
  }

  protected exchangeOf({ id }: Barter) {
    return request(
      this.edition.commands.exchange,
      buildProto.XunGuaMarketExchangeResp,
      buildProto.XunGuaMarketExchangeReq,
      { id },
    );
  }
}
