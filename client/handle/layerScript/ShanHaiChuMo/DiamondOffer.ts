/*
 * Holds the checks and labels shared by views that sell for diamonds. A subclass supplies the
 * terms and the purchase itself; onClickBuy reads the terms afresh at each press and calls buy
 * only if neither the diamonds nor the daily limit stand in the way.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Label } from '@game/engine';
import { floatTip } from './notices';

export interface Terms {
  price: number;
  /** The diamonds that the player has. */
  held: number;
  bought: number;
  limit: number;
}

/** A view that sells something for green diamonds, a few times a day. */
export abstract class DiamondOffer extends WebsocketComponent {
  cost = bind(Label);
  count = bind(Label);
  expLabel = bind(Label);

  protected abstract get terms(): Terms;
  protected abstract buy(): void;

  onClickBuy(): void {
    const { price, held, bought, limit } = this.terms;
    // Tested first, so a player who lacks diamonds and has also reached the limit is told about
    // the diamonds.
    if (held < price) floatTip('购买失败，绿钻扣除失败');
    else if (bought >= limit) floatTip('购买失败，已达到购买上限');
    else this.buy();
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  protected showOffer(count: number, unit: string): void {
    const { price, bought, limit } = this.terms;
    this.cost.string = `${price}`;
    this.count.string = `x${count}`;
    // With a limit of 5, 2 bought and the unit "次" this reads "每日限购5次 (2/5)".
    this.expLabel.string = `每日限购${limit}${unit} (${bought}/${limit})`;
  }
}
