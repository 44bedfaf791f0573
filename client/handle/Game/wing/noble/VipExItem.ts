/*
 * Shows an offer's award, price and remaining count, and carries out the exchange. A press sends
 * the offer's id and leaves the reply to playTurn, run on the shop and not on this row. The new
 * count is written into the offer object itself, and the row is then drawn again from it.
 */
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type NobleMallItem } from '@game/common/proto';
import { bind, Component, events, Label } from '@game/engine';
import { WingMainView } from '../shop/WingMainView';
import { WingCommonConfig } from '../WingConstanVals';

/** One of the nobles' offers. */
export class VipExItem extends Component {
  awards = bind(AwardIconComponent);
  leftCount = bind(Label);
  buyBtn = bind(BuyBtnPlus);

  private _data?: NobleMallItem;

  set LeftCount(times: number) {
    this.leftCount.string = `今日剩余:${times}次`;
  }

  set BtnInteractable(isEnabled: boolean) {
    this.buyBtn.setBtnInteractable(isEnabled, true);
  }

  initView(offer: NobleMallItem): void {
    // The page's own object is kept, not a copy, so a count changed after an exchange is also seen
    // by whoever else holds the offer.
    const { award, cost, remainTimes } = (this._data = offer);
    this.LeftCount = remainTimes;
    this.BtnInteractable = remainTimes > 0;
    // An offer lacking its award or cost still gets its count and button state, but the icon,
    // title and price are left untouched.
    if (!award || !cost) return;
    // This one award id gets its count formatted; others show the plain number.
    const amount = award.id === ConstantVals.PROPDATA_LUCKYSCORE ? awardCountText(award.id, award.count) : award.count;
    this.awards.setIconCustomCount(award.id, `${BackpackManager.getPropNameForId(award.id)}x${amount}`);
    this.buyBtn.setBtnTitle(awardCountText(cost.id, cost.count)).setBtnIcon(cost.id);
  }

  /** The award and the header are served also when this row has gone meanwhile. */
  clickExchangeCb(): void {
    const offer = this._data;
    const shop = this.node.getComponentInParents(WingMainView);
    // The header update needs the cost and playTurn needs the shop, so without either no request
    // is sent.
    if (!offer?.cost || !shop) return;
    const { id, cost } = offer;
    const asked = request(
      CmdCode.CANNON_WING_MALL_EXCHANGE,
      buildProto.CannonWingMallExchangeRes,
      buildProto.CannonWingMallExchangeReq,
      { id },
    );
    void playTurn(shop, asked, {
      present: (awards, { remainTimes }) => {
        // Uses the offer taken at the press, which outlives the row; only the redraw depends on
        // isValid.
        offer.remainTimes = remainTimes;
        if (this.isValid) this.initView(offer);
        GameUtil.showAward(awards);
        events.emit(WingCommonConfig.initPropInfo, cost, cost.count);
      },
      // An answered exchange has already updated the offer. Without an answer the count is
      // uncertain, so the shop asks for its page again.
      refresh: wasAnswered => wasAnswered || shop.askAgain(),
    });
  }
}
