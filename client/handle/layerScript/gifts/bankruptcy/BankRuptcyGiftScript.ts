/*
 * Shows a pack that its opener has already looked up, and sells it, without asking the server for
 * anything itself. On load the opener's data gives the price, the award lines and the bonus view,
 * and the id and price are kept for the purchase. A click on buy hands these to `buyPack`, which
 * also closes the view.
 */
import { SQConstanVals } from '@game/client/handle/layerScript/shenQi/ShenQiConstanvals';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { amountText } from '@game/client/util/amountText';
import { SPECIALSHOPICONPATH } from '@game/client/util/constants/shopIcons';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, bindAll, Button, Label, Sprite, SpriteFrame } from '@game/engine';
import { buyPack } from '../buyPack';

const NAME = '救济礼包';

/** One pack of beans, which the opener describes. Without one, nothing can be bought. */
export class BankRuptcyGiftScript extends ResourceKeepComponent {
  p_lbAry = bindAll(Label);
  p_moneyLb = bind(Label);
  buyClickBtn = bind(Button);
  p_giftIconSprite = bind(Sprite);
  p_gitIconFrame = bind(SpriteFrame);

  /**
   * Stays undefined when the opener passed no pack, which turns `buyClick` into a no-op.
   */
  private offer?: { cid: string; money: number };

  override onLoad(): void {
    const pack = PopDataLayer.of(this, ViewConstantVals.BANKRUPTCYVIEW).data;
    if (!pack) return;
    this.offer = { cid: pack.liBaoId, money: pack.price };
    this.p_moneyLb.string = String(PlatformAPI.instance.conversionMoney(pack.price, pack.liBaoId));
    // Cutting the items to the number of labels keeps `p_lbAry[line]` in range: with 3 labels and
    // 5 items, only the first 3 get a line. Labels without an item keep the text they had.
    for (const [line, { count }] of pack.items.slice(0, this.p_lbAry.length).entries())
      this.p_lbAry[line].string = `幸运豆x${amountText(count)}`;
    GameUtil.converMoneyImage(pack.liBaoId, this.p_giftIconSprite, this.p_gitIconFrame);
    const config = SQConstanVals.SQBonusInfoConfig.BankRuptcy;
    void GameUtil.addShenQiBonusInfoView(this, {
      config,
      childNode: this.node,
      dj: pack.liBaoId,
      addPropAry: pack.items,
    });
  }

  buyClick(): void {
    if (!this.offer) return;
    void GameUtil.onDealBtnStatus(this.buyClickBtn);
    // One name serves both as the title of the order and as the name of the goods.
    buyPack(ViewConstantVals.BANKRUPTCYVIEW, {
      ...this.offer,
      title: NAME,
      propName: NAME,
      image: SPECIALSHOPICONPATH.pochanlibao,
    });
  }

  closeClick(): void {
    closeViews(ViewConstantVals.BANKRUPTCYVIEW);
  }
}
