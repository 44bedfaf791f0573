/*
 * Shows the packs that unlock the pass, loaded by its own page command. Before a purchase it
 * compares the gift balance with the price and lets the base class do the rest.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type TicketMallGoodsInfo } from '@game/common/proto';
import { StateUnlockPage } from '../kit/UnlockPage';

export class Act445TokenGift extends StateUnlockPage {
  protected page = { cmdCode: CmdCode.DDDZZ_TOKEN_LIBAO_PAGE, resp: buildProto.DddzzTokenLibaoPageRes };

  protected override buy(pack: TicketMallGoodsInfo): void {
    // A balance equal to the price is enough. Packs not paid this way skip the check.
    if (GameUtil.getIsGiftCharge(pack.cid) && GameUtil.userInfo.giftCount < pack.price)
      GameUtil.ticketInsufficientTips();
    else super.buy(pack);
  }
}
