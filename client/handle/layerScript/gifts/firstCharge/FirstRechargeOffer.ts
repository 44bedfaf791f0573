/*
 * Fills the panel of one pack from its `FirstChargeV3Item`. `showBasePack` and `showEquipmentPack`
 * are the two ways in, and both end in `showOffer`, which sets the awards, the prices and the buy
 * button. The equipment way first reads the code in `equipId`, which decides the mark that is lit
 * and how the showcase is drawn. The optional holders tell the designs apart: what has no holder
 * is skipped, so one class serves the pack with a cannon and the one with a wing.
 */
import { SQConstanVals } from '@game/client/handle/layerScript/shenQi/ShenQiConstanvals';
import { CannonData } from '@game/client/handle/Game/cannon/CannonData';
import { WingUtil } from '@game/client/handle/Game/wing/WingUtil';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { showIn } from '@game/client/res/showIn';
import { BuyBtn } from '@game/client/util/Components/buy/BuyBtn';
import { SPECIALSHOPICONPATH } from '@game/client/util/constants/shopIcons';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award, FirstChargeV3Item } from '@game/common/proto';
import { bind, bindOptional, Label, Node, RichText } from '@game/engine';

/** The child of `marks` for each sort of equipment code. */
const MARKS = [
  ['yjpt', /PT|pt/],
  ['yjcb', /CB|cb/],
  ['yjsq', /SQ|sq/],
] as const;
/**
 * Taken out of `MARKS` by place, so the lit mark and the drawing go by the same pattern. The
 * `yjsq` entry has to stay third.
 */
const ARTIFACT = MARKS[2][1];

/** One of the three packs. The two with equipment have a holder for a cannon or for a wing. */
export class FirstRechargeOffer extends ResourceKeepComponent {
  cells = bind(Node);
  desc = bind(RichText);
  marks = bind(Node);
  cannonIcon = bindOptional(Node);
  wingNode = bindOptional(Node);
  repeatLab = bind(Label);
  oldPriceLab = bind(Label);
  rebateLab = bind(Label);
  buyBtn = bind(BuyBtn);

  showBasePack(item: FirstChargeV3Item): void {
    this.desc.string = item.liDeDesc;
    // A pack that isn't found counts as one without awards.
    this.showOffer(item, GameUtil.getGiftPackPropInfo(item.liBaoId)?.awards ?? []);
  }

  showEquipmentPack(item: FirstChargeV3Item): void {
    const { equipId, totalDays } = item;
    // For `PT10` the first pattern fits, so `yjpt` stays lit and its siblings go dark. A code that
    // fits no pattern darkens them all.
    const shownMark = MARKS.find(([, code]) => code.test(equipId))?.[0];
    for (const mark of this.marks.children) mark.active = mark.name === shownMark;
    // The two characters after the two letters are the number: `SQ05` gives 5.
    if (ARTIFACT.test(equipId)) this.showArtifact(Number(equipId.slice(2, 4)));
    else this.showEquipment(equipId);
    if (totalDays) this.desc.string = `购买后连续<color=#ffe27e>${totalDays}</c>天每日获得`;
    this.showOffer(item, item.dayAwards);
  }

  private showArtifact(sqId: number): void {
    // The place in this array is also the index into `firstRechargeConfig`: 0 for the cannon's
    // holder, 1 for the wing's. Changing the order would swap their settings.
    [this.cannonIcon, this.wingNode].forEach((holder, showcase) => {
      if (holder) void SQConstanVals.addSqPreToNode(this, holder, sqId, SQConstanVals.firstRechargeConfig[showcase]);
    });
  }

  private showEquipment(code: string): void {
    const { cannonIcon, wingNode } = this;
    const cannon = CannonData.instance.cannonPaoIcon[GameUtil.subCannonId(code)];
    if (cannonIcon && cannon) void showIn(this, cannonIcon, cannon);
    if (wingNode) void WingUtil.getNewShowWingNodeInMall(this, GameUtil.subWingId(code), wingNode, this);
  }

  private showOffer({ liBaoId, chongFuDesc, oldPrice, fanLi }: FirstChargeV3Item, awards: readonly Award[]): void {
    GameUtil.setAwardIconPrefixComponent(this.cells.children, awards, { prefix: 'x' });
    if (chongFuDesc) this.repeatLab.string = chongFuDesc;
    this.oldPriceLab.string = `原价:${oldPrice}${ConstantVals.MONEY_NAME_GIFT}`;
    if (fanLi) this.rebateLab.string = `${fanLi}%`;
    // The count starts at 0 of 1 each time. A pack that was bought is not told here: the view that
    // owns the offers hides the button's node.
    this.buyBtn.setData({ dj: liBaoId, currentBuyCnt: 0, maxBuyCnt: 1, img: SPECIALSHOPICONPATH.shouchong });
  }
}
