/*
 * Asks for the offer on load and keeps the view hidden until it comes. Every offer passes through
 * the same listener, which stores it for terms and redraws the labels. A purchase shows its
 * rewards and then has the offer asked for again, so the counts in the open view follow the
 * server.
 */
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask } from '@game/client/util/shorthands';
import { buildProto, CmdCode } from '@game/common/proto';
import { DiamondOffer, type Terms } from './DiamondOffer';

const OFFER = CmdCode.SHAN_HAI_XIU_LIAN_BUY_EXP_PELLET_PAGE;
const Offer = buildProto.ShanHaiXiuLianBuyExpPelletPageInfoResp;

/** Sells experience pills. It shows once it knows the offer, and stays open after a purchase. */
export class ShanHaiBuyExpTIps extends DiamondOffer {
  /**
   * An empty message until the first offer, so that terms always has something to read.
   */
  private data = Offer.create({});

  protected get terms(): Terms {
    const { costDiamondCount, currentDiamondCount, hasBuyCount, totalBuyCount } = this.data;
    return { price: costDiamondCount, held: currentDiamondCount, bought: hasBuyCount, limit: totalBuyCount };
  }

  override async onLoad(): Promise<void> {
    this.node.active = false;
    // Listening starts before the question is sent, as the view is shown and filled only from
    // here.
    this.listen(OFFER, Offer, offer => {
      this.node.active = true;
      this.data = offer;
      this.showOffer(offer.onceBuycount, '经验丹');
    });
    // Hidden, it has no button by which its grey background could be left.
    if (!(await this.askLoginData(OFFER, Offer))) this.onClickClose();
  }

  protected buy(): void {
    void playTurn(this, request(CmdCode.SHAN_HAI_XIU_LIAN_BUY_EXP_PELLET, buildProto.ShanHaiXiuLianBuyExpPelletResp), {
      present: (_, { rewards }) => {
        // The price goes in as a negative count: at a price of 30, the backpack's diamonds change
        // by -30.
        BackpackManager.addBackPackCountAndRefresh(ConstantVals.PROPDATA_DIMAONDID, -this.terms.price);
        GameUtil.GetReward(rewards);
      },
      refresh: () => ask(OFFER, CmdCode.SHAN_HAI_XIU_LIAN_PAGE),
    });
  }
}
