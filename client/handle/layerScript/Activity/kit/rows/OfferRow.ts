import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award } from '@game/common/proto';
import { bind, bindAll, Component, Label, Node } from '@game/engine';

export interface Offer {
  id: number;
  /** Without one, the name of the first award. */
  name?: string;
  awards: readonly Award[];
  cost: Award;
  bought: number;
  limit: number;
  /** Where the server says so, whatever the limit. */
  isSoldOut?: boolean;
}

/** What an offer without a price costs. */
const FREE: Award = { id: 0, count: 0 };

export class OfferRow extends Component {
  title = bind(Label);
  awards = bindAll(Node);
  limit = bind(Label);
  exchangeBtn = bind(BuyBtnPlus);
  soldOutMark = bind(Node);

  /** What it shows now. */
  offer?: Offer;

  show(offer: Offer, limitText: string): void {
    const { name, awards, cost = FREE, bought, limit, isSoldOut = bought >= limit } = (this.offer = offer);
    this.title.string = name || BackpackManager.getPropNameForId(awards[0]?.id);
    GameUtil.setAwardIconComponent(this.awards, awards);
    this.limit.string = limitText;
    this.exchangeBtn.setBtnTitle(awardCountText(cost.id, cost.count)).setBtnIcon(cost.id);
    this.exchangeBtn.node.active = !isSoldOut;
    this.soldOutMark.active = isSoldOut;
  }
}
