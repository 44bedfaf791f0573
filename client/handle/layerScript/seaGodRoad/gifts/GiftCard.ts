/*
 * Draws one gift pack on a card: its main award, its smaller awards, the price, the daily limit
 * and the state of its button. The page that owns the cards calls show with a box and the current
 * progress, and learns from the result whether the card has changed. The price comes from the
 * local catalogue, while awards, counts and status come from the server's box.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award, HaiShenGiftBox } from '@game/common/proto';
import { bind, bindAll, Label, Node, Sprite } from '@game/engine';
import { countTextOf, awardText } from '../../Activity/awardText';

/** One of the two cards that take turns in front. */
export class GiftCard extends ResourceKeepComponent {
  p_giftIcon = bind(Sprite);
  p_giftLb = bind(Label);
  p_priceLb = bind(Label);
  p_buyLimitLb = bind(Label);
  p_buyBtnNode = bind(Node);
  p_notBuyBtnNode = bind(Node);
  /** The progress hasn't reached the pack. */
  p_wdcNode = bind(Node);
  p_quanBtnIcon = bind(Node);
  /** Each an "Icon" with its "NumLbl". */
  p_awardAry = bindAll(Node);

  /** A pack that the catalogue lacks leaves the card as it was, and gives false. */
  show({ liBaoId, awards, userBuyCount, maxBuyCount, needProcess, status }: HaiShenGiftBox, progress: number): boolean {
    // The lookup comes before the first write, so a card never mixes two packs.
    const pack = GameUtil.getGiftPackPropInfo(liBaoId);
    if (!pack) return false;
    const [main, ...others] = awards;
    if (main) this.showMain(main);
    this.showOthers(others);
    const platform = PlatformAPI.instance;
    this.p_priceLb.string = platform.conversionMoneyAddMoneyName(pack.price, liBaoId, this.p_quanBtnIcon);
    this.p_buyLimitLb.string = `每日限购 ${userBuyCount} / ${maxBuyCount}次`;
    // Exactly one of the three nodes is on. With a need of 50, progress 40 gives the unreached
    // sign, and progress 50 gives the buy button at status 1 and the other button at any other
    // status.
    const isReached = progress >= needProcess;
    this.p_wdcNode.active = !isReached;
    this.p_buyBtnNode.active = isReached && status === 1;
    this.p_notBuyBtnNode.active = isReached && status !== 1;
    return true;
  }

  private showMain(award: Award): void {
    void BackpackManager.setSpriteFrameForItemId(this, award.id, this.p_giftIcon);
    this.p_giftLb.string = awardText(award);
  }

  private showOthers(awards: readonly Award[]): void {
    this.p_awardAry.forEach((slot, index) => {
      // Slots past the end of the list are hidden, and awards past the last slot are not drawn.
      // Two awards light slots 0 and 1.
      slot.active = index < awards.length;
      if (!slot.active) return;
      void BackpackManager.setSpriteFrameForItemId(this, awards[index].id, slot.get('Icon', Sprite));
      slot.get('NumLbl', Label).string = `x${countTextOf(awards[index])}`;
    });
  }
}
