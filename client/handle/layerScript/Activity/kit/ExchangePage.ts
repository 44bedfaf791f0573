/*
 * Sells prizes for the event's currency and shows the player's holding in the `purse`. Each reply
 * refills the offers through `ListPage` and then the purse. A press finds its offer through the
 * surrounding `OfferRow` and plays the exchange as a turn.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import type { Request } from '@game/client/util/Components/turn/request';
import type { Award } from '@game/common/proto';
import type { ClickEvent, Node } from '@game/engine';
import { ListPage } from './ListPage';
import { type Offer, OfferRow } from './rows/OfferRow';

/** A shop in which the event's currency buys prizes, each up to its limit. */
export abstract class ExchangePage<Data> extends ListPage<Data, Offer> {
  /** The award cell that shows what the player holds. */
  protected abstract get purse(): Node;
  protected abstract heldOf(data: Data): Award;
  protected abstract exchangeOf(offer: Offer): Request;
  protected abstract limitText(offer: Offer): string;

  clickExCb({ target }: ClickEvent): void {
    const offer = target.getComponentInParents(OfferRow)?.offer;
    // Before the first reply there is no holding to compare with the price, so the press does
    // nothing.
    if (offer && this.data) this.exchange(offer, this.heldOf(this.data).count);
  }

  protected exchange(offer: Offer, held: number): void {
    // `held` joins the offer's own cost, so the turn knows both the price and the holding.
    void this.play(this.exchangeOf(offer), { cost: { ...offer.cost, held } });
  }

  protected override initView(data: Data): void {
    super.initView(data);
    const { id, count } = this.heldOf(data);
    this.purse.component(AwardIconComponent).setIcon(id, count);
  }

  protected showRow(node: Node, offer: Offer, _index: number): void {
    node.component(OfferRow).show(offer, this.limitText(offer));
  }
}
