import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { PackId } from '@game/client/util/gameutil/packs';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropId } from '@game/common/data/props';
import type { Award } from '@game/common/proto';
import { bind, type Button, Label, Node } from '@game/engine';
import { BuyBtnPlus } from './BuyBtnPlus';

interface GiftOffer<Cost> {
  giftID: PackId;
  giftLeftTimes: number;
  cost: Cost;
}

/** A pack on offer: what it holds, how often it can still be bought, and its price. The page binds the button. */
export class CustomGiftItem extends ResourceKeepComponent {
  /** Holds the rows of cells "1" and "2". */
  awards = bind(Node);
  remainTimes = bind(Label);
  buyBtn = bind(Node);

  get BuyBtn(): Button {
    return this.costButton.BtnComponet;
  }

  get LeftTimes(): Label {
    return this.remainTimes;
  }

  /** A pack that is not listed hides the whole item. */
  initGiftAwardsByID(packId: PackId): this {
    const pack = GameUtil.getGiftPackPropInfo(packId);
    const cells = ['1', '2'].flatMap(row => this.awards.get(row).children);
    this.node.active = pack !== null;
    if (pack) GameUtil.setAwardIconComponent(cells, pack.awards);
    return this;
  }

  initGiftLeftTimes(times: number): this {
    this.remainTimes.string = String(times);
    return this;
  }

  initGiftBuyBtn(costId: number, price: string): this {
    this.costButton.setBtnTitle(price);
    // Where packs are paid with money, the button shows that by itself.
    if (costId !== PropId.TICKET || GameUtil.getTicketIsOpen()) this.costButton.setBtnIcon(costId);
    return this;
  }

  initGiftItem({ giftID, giftLeftTimes, cost }: GiftOffer<{ costID: number; price: number }>): this {
    return this.initGiftAwardsByID(giftID)
      .initGiftLeftTimes(giftLeftTimes)
      .initGiftBuyBtn(cost.costID, String(cost.price));
  }

  setGiftItem({ cost, ...offer }: GiftOffer<Award>): this {
    return this.initGiftItem({ ...offer, cost: { costID: cost.id, price: cost.count } });
  }

  private get costButton(): BuyBtnPlus {
    return this.buyBtn.getOrAddComponent(BuyBtnPlus);
  }
}
