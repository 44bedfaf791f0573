/*
 * Fills a prop shop card from its list entry and keeps the prop id and VIP level for the click,
 * when the inherited `buy` places the order.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { Tag } from '@game/common/data/mall';
import type { PropShopItem } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';
import { MallItem } from './MallItem';

/** One pack of the prop shop. */
export class MallPropItemScript extends MallItem {
  descLab = bind(Label);
  flagCZSp = bind(Node);
  flagHotSp = bind(Node);
  vipMark = bind(Node);

  private buyVipLevel = 0;
  private giftId = 0;

  show({ id, propId, name, desc, price, vip, tag }: PropShopItem): void {
    this.nameLab.string = this.priceDec = name;
    this.descLab.string = desc;
    this.buyVipLevel = vip;
    this.giftId = propId;
    this.flagHotSp.active = tag === Tag.HOT;
    this.flagCZSp.active = tag === Tag.GREAT_VALUE;
    this.vipMark.active = vip > 0;
    // Written even for level 0, where the mark itself is hidden.
    this.vipMark.get('value', Label).string = `${vip}`;
    this.showPrice(id, price);
    void BackpackManager.setSpriteFrameForItemId(this, propId, this.iconSp);
  }

  onClickBtn(): void {
    // The level is checked at the click, so a player below it still sees the pack and its price.
    this.buy({ propId: this.giftId }, [this.cid, this.giftId], this.buyVipLevel);
  }
}
