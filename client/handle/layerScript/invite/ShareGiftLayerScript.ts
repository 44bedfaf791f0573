/*
 * Shows the first award of the global share data with its icon and amount, and starts a share on
 * the confirm button. Everything is drawn once in start, so a later change of that data shows only
 * when the view is opened again.
 */
import { liftOwnFireBan } from '@game/client/handle/Game/fishKinds/banOwnFire';
import { awardCountText } from '@game/client/util/amountText';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { MySdk } from '@game/client/sdk/MySdk';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Label, Node, RichText, Sprite } from '@game/engine';

/** The day's award for a share, which stands in for the mall on hosts that hide payment. */
export class ShareGiftLayerScript extends ResourceKeepComponent {
  awardIcon = bind(Sprite);
  awardCnt = bind(Label);
  awardDesc = bind(RichText);
  getShareNode = bind(Node);

  override start(): void {
    const {
      _shareGiftAward: [award],
      bShowShareGiftLayer: isDue,
    } = GameUtil.globalDataInfo;
    // An empty award list leaves `award` undefined, so the view says so and closes before anything
    // reads it.
    if (!award) {
      tell('数据为空');
      return this.onClickClose();
    }
    const id = Number(award.id);
    const name = id === ConstantVals.PROPDATA_LUCKYSCORE ? '幸运豆' : BackpackManager.getItemInfoForID(id).sName;
    const [leadIn, end] = isDue ? ['现在分享给群好友,立即获得', '!'] : ['每日首次分享可获得', ''];
    void BackpackManager.setSpriteFrameForItemId(this, id, this.awardIcon);
    const amount = awardCountText(id, Number(award.cnt));
    this.awardCnt.string = `x${amount}`;
    // With an amount of 2000 beans this reads "现在分享给群好友,立即获得2000幸运豆!" while the gift is due, and
    // "每日首次分享可获得2000幸运豆" otherwise.
    this.awardDesc.string = `<color=#ffefc8>${leadIn}</c><color=#ffea00>${amount}${name}${end}</c>`;
    this.getShareNode.active = !isDue;
  }

  /**
   * Done here and not in onClickClose, so that it also runs when the view goes away by other means
   * than its button.
   */
  override onDestroy(): void {
    liftOwnFireBan();
  }

  onClickSure(): void {
    MySdk.ins.shareGift();
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
