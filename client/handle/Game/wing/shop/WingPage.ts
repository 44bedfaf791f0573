/*
 * Shows the selected wing of a tab: its picture, its texts and the buttons for its offers.
 * `showDetails` fills the texts first and then stacks them, since their heights decide the
 * positions. Subclasses name in `offered` the kind of wing whose prices belong on their tab; a
 * press on a price passes its term through `onClickBtn` as a purchase.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, bindAll, Button, type ClickEvent, Label, Node, Sprite } from '@game/engine';
import { type MallEntry, WingCommonConfig, WingConstantVals, WingDataMap } from '../WingConstanVals';
import { WingUtil } from '../WingUtil';
import { cannonWingCommonFunc, gearIdOf, type Offer, offersIn, showPrice, textOr } from './cannonWingCommonFunc';
import { GearPage } from './GearPage';

const { buy } = WingCommonConfig.buyTypeList;
const LINE_GAP = 6;

/** What the wing tab and the exchange tab share. */
export abstract class WingPage extends GearPage {
  p_wingIcon = bind(Node);
  p_descLb = bind(Label);
  p_bufferLb = bind(Label);
  p_skillDescLb = bind(Label);
  p_getFromLb = bind(Label);
  /** From top to bottom. Each is moved with its parent, which holds its caption. */
  p_infoLbAry = bindAll(Label);
  /** In the order of `buyTypeList`; the first holds the offers. */
  p_btnAry = bindAll(Node);
  p_vipSp = bind(Sprite);
  /** Each has "dayNode/lb", "never", "ly/icon" and "ly/lb". */
  p_btnPriceAry = bindAll(Button);

  /** The `getFrom` of the wings whose offers this tab shows. */
  protected abstract readonly offered: number;

  onClickBtn(event: ClickEvent, days: string): void {
    this.buttons.act(event, buy, this.buttons.entry, days);
  }

  refreshDescInfoLbPos(): void {
    let y = this.p_infoLbAry[0].node.parent?.y ?? 0;
    for (const { node } of this.p_infoLbAry) {
      if (node.parent) node.parent.y = y;
      // The gap follows the height of the label above: one that is 40.5 high puts the next caption
      // 46 lower.
      y -= Math.floor(node.height) + LINE_GAP;
    }
  }

  protected loadName(image: MallEntry['image']): void {
    void this.loadSpriteFrame(WingConstantVals.getWingNamePath(image), this.p_nameSprite);
  }

  protected loadCannonIcon(kind: number): void {
    void WingUtil.getNewShowWingNodeInMall(this, kind, this.p_wingIcon, this, true);
  }

  protected showDetails(entry: MallEntry): void {
    // The descriptions are filed under the wing's own id, which differs from that of an exchange
    // entry.
    const id = gearIdOf(entry);
    const { wingDesc, buffDesc, skillDesc } = WingDataMap.cannonWing[id] ?? {};
    this.loadCannonIcon(GameUtil.subWingId(id));
    this.p_descLb.string = textOr(wingDesc, '');
    this.p_bufferLb.string = textOr(buffDesc);
    this.p_skillDescLb.string = textOr(skillDesc);
    this.p_getFromLb.string = textOr(entry.getFromDesc);
    this.refreshDescInfoLbPos();

    const isOffered = entry.getFrom === this.offered;
    // A wing that is had in another way gets an empty list, which hides the price buttons.
    const offers = isOffered ? offersIn(entry.exchangePrice) : [];
    this.p_btnPriceAry.forEach((button, index) => this.showOffer(button, offers[index]));
    // The price buttons sit in the first node, the one for `buy`. On the exchange tab `getFrom` is
    // therefore replaced, or that node would stay hidden. A wing that is owned shows its wear
    // button regardless.
    cannonWingCommonFunc.switchBtn(this, isOffered ? { ...entry, getFrom: buy } : entry, this.p_btnAry, this.p_vipSp);
  }

  private showOffer(button: Button, offer?: Offer): void {
    const { node } = button;
    node.active = offer !== undefined;
    if (!offer) return;
    node.get('never').active = offer.days === '0';
    node.get('dayNode').active = offer.days !== '0';
    node.get('dayNode/lb', Label).string = `${offer.days}天`;
    showPrice(this, { icon: node.get('ly/icon', Sprite), amount: node.get('ly/lb', Label) }, offer);
    // The handler is given by name, so renaming `onClickBtn` means changing this string too.
    GameUtil.setButtonClickEvent<WingPage>(button, this, 'onClickBtn', offer.days);
  }
}
