import { liftOwnFireBan } from '@game/client/handle/Game/fishKinds/banOwnFire';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type GetReliefGoldInfoResp } from '@game/common/proto';
import { bind, bindAll, Button, Label, Node } from '@game/engine';

const shown = (score: number) => score * PropmultManager.MultRate;

/** The relief view: what a take gives, and what the next VIP level would add. The seat handles the take's reply. */
export class JiuJiJinScript extends WebsocketComponent {
  /** Hidden until the server has told the terms. */
  p_viewNode = bind(Node);
  leftBtn = bind(Button);
  rightBtn = bind(Button);
  p_normal_btn_numberLb = bind(Label);
  p_normal_bg_scoreLb = bind(Label);
  p_vip_btn_numberLb = bind(Label);
  p_vip_btn_levelLb = bind(Label);
  p_vip_bg_scoreLb = bind(Label);
  p_vip_bg_countLb = bind(Label);
  p_tipsScoreLb = bind(Label);
  p_tipsNumberLb = bind(Label);
  // What each layout hides: at the top VIP level, when the next gives more takes, when it gives more gold.
  p_vip_tips_nextMaxVipAry = bindAll(Node);
  p_vip_tips_nextGetNumberAry = bindAll(Node);
  p_vip_tips_nextGetScoreAry = bindAll(Node);

  private readonly _maxVipLevel = -1;
  private _isMaxVip = false;

  override onLoad(): void {
    this.p_viewNode.active = false;
    this.listen(CmdCode.GET_RELIEF_GOLD_INFO, buildProto.GetReliefGoldInfoResp, this.show);
    this.sendGameMsg(CmdCode.GET_RELIEF_GOLD_INFO);
  }

  override onDestroy(): void {
    liftOwnFireBan();
  }

  normalGetClick(): void {
    this.restButtons();
    this.sendGameMsg(CmdCode.TAKE_GOLD);
    this.closeClick();
  }

  vipGetClick(): void {
    if (this._isMaxVip) return this.normalGetClick();
    this.restButtons();
    if (GameUtil.userInfo.firstChargeDone) GameUtil.openTopUp();
    // For coupons, too, the first-charge packs bring the beans that the player lacks.
    else GameUtil.openMall();
  }

  closeClick(): void {
    PopLayerManger.closeView(ViewConstantVals.JIUJIJIN);
  }

  private restButtons(): void {
    for (const button of [this.leftBtn, this.rightBtn]) void GameUtil.onDealBtnStatus(button);
  }

  /** The player may have risen since the last answer, and see another layout now. */
  private lay(hidden: readonly Node[]): void {
    const lists = [this.p_vip_tips_nextMaxVipAry, this.p_vip_tips_nextGetNumberAry, this.p_vip_tips_nextGetScoreAry];
    for (const node of lists.flat()) node.active = !hidden.includes(node);
  }

  private show(terms: GetReliefGoldInfoResp): void {
    const takes = `${terms.doneCount}/${terms.totalCount}`;
    const gold = String(shown(terms.canTakeScoreCount));
    this.p_viewNode.active = true;
    this._isMaxVip = terms.nextVip === this._maxVipLevel;
    if (this._isMaxVip) return this.showTopVip(takes, gold);

    this.p_normal_btn_numberLb.string = takes;
    this.p_normal_bg_scoreLb.string = gold;
    this.p_vip_btn_levelLb.string = String(terms.nextVip);
    const givesMoreTakes =
      terms.nextVipTotalCount > terms.totalCount && terms.nextVipCanTakeScoreCount === terms.canTakeScoreCount;
    if (givesMoreTakes) this.showMoreTakes(terms.nextVipTotalCount);
    else this.showMoreGold(shown(terms.nextVipCanTakeScoreCount));
  }

  private showTopVip(takes: string, gold: string): void {
    this.lay(this.p_vip_tips_nextMaxVipAry);
    this.p_vip_btn_numberLb.string = takes;
    this.p_vip_bg_scoreLb.string = gold;
  }

  private showMoreTakes(count: number): void {
    this.lay(this.p_vip_tips_nextGetNumberAry);
    this.p_vip_bg_countLb.string = String(count);
    this.p_tipsNumberLb.string = `${count}次`;
  }

  private showMoreGold(gold: number): void {
    this.lay(this.p_vip_tips_nextGetScoreAry);
    this.p_vip_bg_scoreLb.string = String(gold);
    this.p_tipsScoreLb.string = MathUtil.getNumStrKeepPointTwo(gold);
  }
}
