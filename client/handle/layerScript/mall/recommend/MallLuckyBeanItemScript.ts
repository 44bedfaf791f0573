/*
 * Fills one card of the shared row from a bean, coupon or prop offer and starts its purchase. One
 * of the three show methods comes first and goes through `showPack` for name, amount, price and
 * bonus; `showMark` or `showAsNew` may then be chained onto beans and props. What they leave in
 * the fields decides at the click what the order names and how it looks.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { MathUtil } from '@game/client/util/MathUtil';
import type { BeanOffer, PropOffer } from '@game/common/data/chargeList';
import { PropId } from '@game/common/data/props';
import type { TicketShopItem } from '@game/common/proto';
import { bind, bindAll, Label, Node } from '@game/engine';
import { addBonusTag, BONUS_PANEL, COUPON_HEAP_PATH } from '../selling';
import { MallItem } from './MallItem';

const Mark = { OFTEN_BOUGHT: '1', GREAT_VALUE: '2' };

/** One card of the recommendation mall's row: beans, coupons or a recommended prop. */
export class MallLuckyBeanItemScript extends MallItem {
  sendLab = bind(Label);
  cnt1Lab = bind(Label);
  sendRPCntLab = bind(Label);
  p_jcLabel = bind(Label);
  chaoZhiSp = bind(Node);
  changGouSp = bind(Node);
  matchCardSp = bind(Node);
  corner1Sp = bind(Node);
  corner2Sp = bind(Node);
  corner3Sp = bind(Node);
  sendRedPackNode = bind(Node);
  p_newRecommendIcon = bind(Node);
  p_jcNode = bind(Node);
  /** These animations play while the item is the new recommendation. */
  p_animAry = bindAll(Node);

  private giftID?: number;
  private image?: string;
  private isGiftTick = false;
  private realScore?: number;

  showBeans(offer: BeanOffer): this {
    const { cid, cname, formatcount, rechargemoney, redPackCount = 0, type, exinfo = '' } = offer;
    this.showPack(cid, cname, `${formatcount}幸运豆`, Number(rechargemoney), offer.finalGain);
    this.showHeap(ConstantVals.MALL_SCOREICON_PATH + offer.image);
    // A count that is 0, empty or not a number becomes undefined, so the order carries no real
    // score.
    this.realScore = Number(offer.givecount) || undefined;
    this.sendRedPackNode.active = Number(redPackCount) > 0;
    this.sendRPCntLab.string = `x${redPackCount} `;
    this.matchCardSp.active = offer.ic === '1';
    // Types 1 to 3 pick the corners in order, so type 2 gives `corner2Sp`. Another type, or an
    // offer without a text, gets no corner.
    const corner = exinfo ? [this.corner1Sp, this.corner2Sp, this.corner3Sp][Number(type) - 1] : undefined;
    if (corner) corner.active = this.sendLab.node.active = true;
    this.sendLab.string = exinfo;
    return this;
  }

  showCoupons({ cid, name, count, price, image }: TicketShopItem): void {
    // Coupon offers bring no prop id, so this flag makes the order name the coupon prop.
    this.isGiftTick = true;
    this.showPack(cid, name, `${count}点券`, price);
    this.showHeap(COUPON_HEAP_PATH + image);
  }

  showProp({ id, name, desc, price, propId, finalGain, gainScore }: PropOffer): this {
    this.showPack(id, name, desc, price, finalGain);
    // Must follow `showPack`, which has just set the order's title to the description.
    this.priceDec = name;
    this.giftID = propId;
    this.p_jcLabel.string = MathUtil.getNumStrToInteger(gainScore ?? 0);
    // The figure needs both a bonus and a known gain; a gain of 0 is still shown.
    this.p_jcLabel.node.active = gainScore !== undefined && Boolean(finalGain);
    void BackpackManager.setSpriteFrameForItemId(this, propId, this.iconSp);
    return this;
  }

  /**
   * Comes after `showBeans`, because it hides the red pack that method may have turned on.
   */
  showMark(mark: string): void {
    this.changGouSp.active = mark === Mark.OFTEN_BOUGHT;
    this.chaoZhiSp.active = mark === Mark.GREAT_VALUE;
    this.sendRedPackNode.active = false;
  }

  showAsNew(): void {
    for (const node of [this.p_newRecommendIcon, ...this.p_animAry]) node.active = true;
  }

  onClickItem(): void {
    // Coupons and props are ordered by pack and prop. Beans have neither flag nor prop id, so
    // their order for money names nothing.
    const orderedProp = this.isGiftTick ? PropId.TICKET : this.giftID;
    const looks = { propId: this.giftID, image: this.image, shopName: this.nameLab.string, realScore: this.realScore };
    this.buy(looks, orderedProp ? [this.cid, orderedProp] : []);
  }

  private showPack(cid: string, name: string, amount: string, price: number, finalGain = 0): void {
    this.nameLab.string = name;
    this.cnt1Lab.string = this.priceDec = amount;
    this.showPrice(cid, price);
    // Offers without a gain, coupons among them, fall back to 0 and get no tag.
    if (finalGain !== 0) addBonusTag(this, this.p_jcNode, cid, { pos: { x: 0, y: 0 }, panelPos: BONUS_PANEL });
  }

  private showHeap(image: string): void {
    // Kept for the click, when the order shows the same picture.
    this.image = image;
    void this.loadSpriteFrame(image, this.iconSp);
  }
}
