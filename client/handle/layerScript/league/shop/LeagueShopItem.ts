/*
 * Draws one shop cell as either the free gift, which it claims through the `claim` given by its
 * owner, or a pack, whose button `offerPack` sets up. The choice follows the `free` flag each time
 * the cell is updated, so one cell can serve both.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import type { LeagueGoods } from '@game/common/proto';
import { bind, bindAll, Button, Component, Label, Node, Sprite, SpriteFrame } from '@game/engine';
import { offerPack, showAwards } from '../drawing';

/** A cell of the shop: the free gift or a pack. */
export class LeagueShopItem extends Component {
  goods = bind(Node);
  price = bind(Label);
  ticketIcon = bind(Node);
  limit = bind(Label);
  title = bind(Sprite);
  picture = bind(Sprite);
  /** By position. */
  titles = bindAll(SpriteFrame);
  /**
   * Used in rotation: with three pictures, position 4 shows the one at index 1. Titles don't
   * rotate, and a position beyond them has none.
   */
  pictures = bindAll(SpriteFrame);
  buyButton = bind(Button);
  claim?: () => void;

  private isFree = false;

  updateShopItem(goods: LeagueGoods, position: number): void {
    const { lbId, bought, limit, free } = goods;
    this.isFree = free;
    this.limit.string = `限购(${bought}/${limit})`;
    this.ticketIcon.active = !free;
    this.price.fontSize = free ? 22 : 32;
    this.picture.spriteFrame = this.pictures[position % this.pictures.length];
    if (free) this.showFreeGift(goods, position);
    else offerPack(this.buyButton.node, lbId, bought, limit);

    const pack = GameUtil.getGiftPackPropInfo(lbId);
    // Without a known pack the goods and the title stay as they are.
    if (!pack) return;
    showAwards(this.goods, pack.awards);
    this.title.spriteFrame = this.titles[position] ?? null;
  }

  onButtonBuy(): void {
    if (this.isFree) this.claim?.();
  }

  private showFreeGift({ awards, bought, limit }: LeagueGoods, position: number): void {
    this.price.string = '免费领取';
    this.goods.setSize(awards.length > 1 ? 200 : 100, 200);
    showAwards(this.goods, awards);
    GameUtil.setButtonClickEvent(this.buyButton, this as LeagueShopItem, 'onButtonBuy', `${position}`);
    const { node } = this.buyButton;
    // The button's parts and the `ygm` mark exclude each other: at 1 of 1 just the mark is left.
    for (const name of ['ly', 'btn']) node.get(name).active = bought < limit;
    node.get('ygm').active = bought >= limit;
  }
}
