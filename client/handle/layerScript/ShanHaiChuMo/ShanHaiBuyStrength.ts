/*
 * Sells strength on the terms of the page with which the view was opened; only the diamonds held
 * are read from the user's current data. Since it does not ask for those terms again itself, an
 * answered purchase closes the view, and the trial page is requested anew.
 */
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode } from '@game/common/proto';
import { DiamondOffer, type Terms } from './DiamondOffer';
import { describeProp } from './notices';
import { ShanHaiViewConstantVals } from './ShanHaiConstanVals';

/**
 * Used for the label alone; the purchase request carries no amount.
 */
const STRENGTH_A_PURCHASE = 100;

export class ShanHaiBuyStrength extends DiamondOffer {
  private get _otherData() {
    return PopDataLayer.of(this, ShanHaiViewConstantVals.BuyStength).data;
  }

  protected get terms(): Terms {
    const { strengthPrice, doneBuyCount, totalBuyCount } = this._otherData;
    return { price: strengthPrice, held: GameUtil.userInfo.greenDiamond, bought: doneBuyCount, limit: totalBuyCount };
  }

  override onLoad(): void {
    this.showOffer(STRENGTH_A_PURCHASE, '次体力');
  }

  onTipClick(): void {
    describeProp(this, ConstantVals.PROPDATA_SHANHAISTRENGTH);
  }

  protected buy(): void {
    void playTurn(this, request(CmdCode.SHAN_HAI_SHI_LIAN_BUY_STRENGTH, buildProto.ShanHaiBossBuyStrengthResp), {
      refresh: wasAnswered => {
        if (wasAnswered) this.onClickClose();
        // Sent whether or not an answer came, so that the page behind also learns of a purchase
        // whose answer was missing.
        this.sendLoginMsg(CmdCode.SHAN_HAI_SHI_LIAN_PAGE);
      },
      // After a lost line the view stays until the reconnection: only an open view's turn asks for the diamonds again.
      onLost: () => this.listen(CmdCode.SHAN_HAI_SHI_LIAN_PAGE, null, this.onClickClose),
    });
  }
}
