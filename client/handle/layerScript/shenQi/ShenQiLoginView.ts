import { amountText } from '@game/client/util/amountText';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Component, Label, Node, RichText } from '@game/engine';

/** Tells of the beans with which an artifact has topped the player up today. */
export class ShenQiLoginView extends Component {
  p_sqInfoLb = bind(RichText);
  p_leftInfoLb = bind(Label);
  p_rightInfoLb = bind(Label);
  p_addScore = bind(Label);
  p_addScoreTipsNode = bind(Node);

  override onLoad(): void {
    const { sqName, configSupplyScore, propScore, bankScore, score, addScore } = PopDataLayer.of(
      this,
      ViewConstantVals.SHENQILOGINVIEW,
    ).data;
    this.p_sqInfoLb.string = `<color=#6A1D17>您拥有神器【<color=#FF0000>${sqName}</c>】，每日登录补足应为${amountText(configSupplyScore)}幸运豆</c>`;
    this.p_leftInfoLb.string = `您的道具价值:${amountText(propScore)}幸运豆`;
    this.p_rightInfoLb.string = `您的幸运豆:${amountText(bankScore + score)}幸运豆`;
    this.p_addScore.string = amountText(addScore);
    this.p_addScoreTipsNode.active = addScore > 0;
  }

  // Here, and not in the close button's handler, so that the back key shows the new score too.
  override onDestroy(): void {
    GameUtil.queryUserScore();
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
