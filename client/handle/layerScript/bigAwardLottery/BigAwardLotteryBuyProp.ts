/*
 * Shows a pack of tokens with its awards, lets the player choose how many to buy, and places the
 * order. `onLoad` fills the slots from `dj` and sets the count to one, and from then on `setCount`
 * keeps the count, the price and the currency sign in step. The panel closes itself once the
 * purchase is reported, and its end is passed on through `callBack`.
 */
import { awardText } from '@game/client/handle/layerScript/Activity/awardText';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { whenBought } from '@game/client/util/Components/buy/whenBought';
import { GameUtil } from '@game/client/util/GameUtil';
import { type CannonSkinDrawPack } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Label, Node, scenes, Sprite } from '@game/engine';

const MOST_FOR_COUPONS = 10;

const tellSmall = (text: string) => void ResourceLoadUtil.openTipsSml(text, { time: 1, isShielding: false });

/** Sells the tokens that a draw lacks. The hub sets the pack before the panel loads. */
export class BigAwardLotteryBuyProp extends WebsocketComponent {
  /** The parent of each is the award's slot. */
  p_iconAry = bindAll(Sprite);
  p_nameAry = bindAll(Label);
  p_buyCount = bind(Label);
  p_price = bind(Label);
  ticketSign = bind(Node);
  /** The title of the pack for one draw, and that of the pack for ten. */
  p_titileNodeAry = bindAll(Node);

  dj!: CannonSkinDrawPack;
  image = '';
  ten = false;
  callBack = () => {};

  private count = 1;

  /** An order for money is for one pack. */
  private get most(): number {
    return GameUtil.getIsGiftCharge(this.dj.liBaoId) ? MOST_FOR_COUPONS : 1;
  }

  /** In coupons or, on a channel without them, in money. */
  private get price(): number {
    return GameUtil.getGiftPackPropInfo(this.dj.liBaoId)?.price ?? this.dj.liBaoPrice;
  }

  override onLoad(): void {
    whenBought(this, this.onClickClose);
    // `Number(false)` is 0 and `Number(true)` is 1, so `ten` picks the title by its place.
    this.p_titileNodeAry.forEach((title, index) => (title.active = index === Number(this.ten)));
    this.p_iconAry.forEach((icon, index) => {
      // A pack with fewer awards than slots leaves the rest hidden: with two awards, slots 0 and 1
      // show and slot 2 gets `undefined`.
      const award = this.dj.liBaoAward.at(index);
      const slot = icon.node.parent!;
      slot.active = award !== undefined;
      if (!award) return;
      // The slot's name carries the award's id to `onClickProp`, which turns it back into a
      // number. Renaming slots would break the info panel.
      slot.name = `${award.id}`;
      void BackpackManager.setSpriteFrameForItemId(this, award.id, icon);
      this.p_nameAry[index].string = awardText(award);
    });
    this.setCount(1);
  }

  override onDestroy(): void {
    // Called here and not in `onClickClose`, so that the hub hides its holder however the panel
    // goes.
    this.callBack();
  }

  onClickAdd(): void {
    if (this.count >= this.most) tellSmall('亲,已加到最大上限喽~');
    else this.setCount(this.count + 1);
  }

  onClickReduce(): void {
    if (this.count <= 1) tellSmall('亲,已减到最少了~');
    else this.setCount(this.count - 1);
  }

  onClickBuy({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    const { liBaoId: cid, liBaoName: propName } = this.dj;
    const { count, image, price } = this;
    // `giftCount` is the price of one pack, not the total. The number of packs travels in the
    // other two counts.
    const goods = { cid, giftCount: price, propCount: count, exchangeCount: count, propName, image };
    GameUtil.buyShop(() => GameUtil.Pay(price, propName, cid), goods);
  }

  onClickProp({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    if (scenes.current) void GameUtil.addPropInfoPanel(this, scenes.current, Number(target.name));
  }

  onClickClose(): void {
    this.node.destroy();
  }

  private setCount(count: number): void {
    this.count = count;
    this.p_buyCount.string = `${count}`;
    this.ticketSign.active = GameUtil.getIsGiftCharge(this.dj.liBaoId);
    // Three packs at 20 read 60. The currency's name is added when the coupon sign is hidden, so
    // the two don't appear together.
    this.p_price.string = `${count * this.price}${this.ticketSign.active ? '' : GameUtil.getMoneyName(this.dj.liBaoId)}`;
  }
}
