/*
 * Turns the entries of the mall's bean, gift and coupon lists into one common shape, so that a tab
 * can fill and sell its cards without knowing which kind it holds. Each maker keeps its entry in a
 * closure: `fill` writes it onto a card node, and `buy` passes it to `sell` with a callback for
 * the case that money is paid. The price, old price and highlight are drawn the same way for the
 * three kinds, while pictures, extra tags and the contents of the order differ.
 */
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { amountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropId } from '@game/common/data/props';
import type { MallBeanEntry, MallGiftEntry, MallCouponEntry } from '@game/common/proto';
import { Label, type Node, Sprite } from '@game/engine';
import { payWithMoney } from '../coupons/goods';
import { addBonusTag, BONUS_PANEL, COUPON_HEAP_PATH, sell } from './selling';

/**
 * Needed to tell which cards stand in the first column, not to lay them out.
 */
const COLUMNS = 4;

export interface Place {
  isSpecial: boolean;
  /** In its list. */
  index: number;
}

/** An entry of one of the mall's tabs: how it fills its card, and how it is bought. */
export interface Ware {
  chargeId: string;
  fill(keeper: ResourceKeepComponent, card: Node, place: Place): void;
  buy(): void;
}

/** Leaves alone what the card's template doesn't have. */
function showTag(card: Node, name: string, isShown: boolean, text?: string): void {
  const tag = card.find(name);
  if (!tag) return;
  tag.active = isShown;
  // Without a text the tag's label is left untouched, so a tag such as 'super' needs no 'value'
  // child.
  if (text) tag.get('value', Label).string = text;
}

function showOffer(
  card: Node,
  name: string,
  { price, oldPrice, excellent }: Pick<MallGiftEntry, 'price' | 'oldPrice' | 'excellent'>,
): void {
  card.get('name', Label).string = name;
  card.get('buyBtn', BuyBtnPlus).setBtnTitle(`${price}`);
  // An old price of 0 means there is none: the text is still written, but the tag is hidden.
  showTag(card, 'oldprice', oldPrice > 0, `原价:${oldPrice}${GameUtil.getPackMoneyName()}`);
  showTag(card, 'super', excellent === 1);
}

export function beanWare(entry: MallBeanEntry): Ware {
  const { chargeId, name, desc, realScore, price, moreGive, chargeMulti } = entry;
  const image = ConstantVals.MALL_SCOREICON_PATH + entry.image;
  return {
    chargeId,
    fill(keeper, card, { isSpecial, index }) {
      showOffer(card, entry.showName, entry);
      // The special card shows this tag even when nothing extra is given.
      showTag(card, 'send', isSpecial || moreGive > 0, `${amountText(moreGive)}豆`);
      showTag(card, 'mult', chargeMulti > 1, `${chargeMulti}`);
      if (GameUtil.getTicketIsOpen()) card.get('buyBtn', BuyBtnPlus).setBtnIcon(entry.priceType);
      void keeper.loadSpriteFrame(image, card.get('picture', Sprite));
      // Nothing below applies to a pack without a bonus, so further steps for every card belong
      // above this line.
      if (entry.finalGain <= 0) return;
      const pos = isSpecial ? { x: -52, y: 54 } : { x: -56, y: 38 };
      // The panel moves to x 45 for cards in the first column: index 4 leaves remainder 0 and is
      // moved, index 5 leaves 1 and keeps the usual place.
      addBonusTag(keeper, card, chargeId, {
        pos,
        panelPos: index % COLUMNS ? BONUS_PANEL : { ...BONUS_PANEL, x: 45 },
        scale: 0.9,
      });
    },
    buy() {
      // The title uses the real number of beans when it is above 0, and otherwise the entry's
      // description.
      const propName = `${realScore > 0 ? realScore : desc}幸运豆`;
      const goods = {
        cid: chargeId,
        giftCount: price,
        propName,
        image,
        shopName: name,
        realScore: realScore > 0 ? realScore : undefined,
      };
      // An order for plain beans names neither pack nor prop, unlike the gifts and coupons below.
      sell(goods, () => payWithMoney(desc, price));
    },
  };
}

export function giftWare(entry: MallGiftEntry): Ware {
  const { chargeId, name, propId, price, needVip } = entry;
  return {
    chargeId,
    fill(keeper, card) {
      showOffer(card, name, entry);
      showTag(card, 'vip', needVip > 0, `${needVip}`);
      void BackpackManager.setSpriteFrameForItemId(keeper, propId, card.get('picture', Sprite), true);
    },
    // `needVip` goes along so that `sell` can turn the player away before any order is made.
    buy: () =>
      sell(
        { cid: chargeId, giftCount: price, propName: name, propId },
        () => payWithMoney(name, price, chargeId, propId),
        needVip,
      ),
  };
}

export function couponWare(entry: MallCouponEntry): Ware {
  const { chargeId, name, price } = entry;
  const image = COUPON_HEAP_PATH + entry.image;
  return {
    chargeId,
    fill(keeper, card) {
      showOffer(card, name, entry);
      void keeper.loadSpriteFrame(image, card.get('picture', Sprite));
    },
    // Coupon entries carry no prop id of their own, so the order names the coupon prop itself.
    buy: () =>
      sell({ cid: chargeId, giftCount: price, propName: name, image, shopName: name }, () =>
        payWithMoney(name, price, chargeId, PropId.TICKET),
      ),
  };
}
