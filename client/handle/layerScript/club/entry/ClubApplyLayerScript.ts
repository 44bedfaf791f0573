/*
 * Greets a player who has no club and leads him to founding or joining one. On start it asks the
 * server for the price of founding, and the answer fills in the limits and decides whether the
 * create button appears. A touch on that button is checked against these limits, and what is
 * lacking is told in a tip within the same view.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { amountText } from '@game/client/util/amountText';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode, type CreateLabourUnionRuleResp } from '@game/common/proto';
import { bind, Label, Node, RichText } from '@game/engine';
import { ClubView } from '../ClubView';

const BEFORE_JOIN_GUIDE = 10601;

type Level = number | string | undefined;

/** The VIP level from which this channel shows the create button. Not a number where it never does. */
function vipToCreate(): number {
  const config = GameUtil.getClientNeedJson<{ channel?: Record<string, Level>; default?: Level }>('labopen');
  // A numeric 0 for the channel falls through to the default, while '0' counts as a level. Without
  // any config the level is 0, so everybody sees the button.
  return config ? parseInt(`${config.channel?.[ConstantVals.channelId] || config.default}`, 10) : 0;
}

/** What a player without a club sees: found one, or join one. */
export class ClubApplyLayerScript extends ClubView {
  ruleTipLab = bind(Label);
  createClubNode = bind(Node);
  tipNode = bind(Node);
  tipLab = bind(RichText);
  midSureBtn = bind(Node);
  leftSureBtn = bind(Node);
  rightRechargeBtn = bind(Node);

  /**
   * Both limits stay 0, which lets anyone pass, until the server's rule arrives.
   */
  private _vipLimit = 0;
  private _scoreLimit = 0;

  override onLoad(): void {
    // Registered before start sends the question, so the answer finds its listener.
    this.listen(CmdCode.LABOUR_UNION_CREATE_RULE, buildProto.CreateLabourUnionRuleResp, this.ruleInfoResp);
  }

  override start(): void {
    ask(CmdCode.LABOUR_UNION_CREATE_RULE);
    LoginManger.onDealModuleGuide(BEFORE_JOIN_GUIDE);
  }

  onClickCreateClub(): void {
    const { newUserMemberOrder, serverScore } = GameUtil.userInfo;
    if (newUserMemberOrder < this._vipLimit) this.object('您的VIP特权等级不足,无法创建!', false);
    else if (serverScore < this._scoreLimit)
      GameUtil.offerBeans(this._scoreLimit, () => this.object('您的幸运豆不足,无法创建!', true));
    else open(ViewConstantVals.CLUBCREATE);
  }

  onClickJoinInClub(): void {
    open(ViewConstantVals.CLUBJOIN);
    this.onClickClose();
  }

  onClickRecharge(): void {
    GameUtil.openMallFor(PropId.SCORE);
    this.onClickClose();
  }

  onClickTipSure(): void {
    this.tipNode.active = false;
  }

  private ruleInfoResp({ vip, score }: CreateLabourUnionRuleResp): void {
    this._vipLimit = vip;
    this._scoreLimit = score;
    this.ruleTipLab.string = `需达到VIP${vip},并消耗${amountText(score)}豆`;
    // Comparing with NaN is false, which hides the button.
    this.createClubNode.active = GameUtil.userInfo.newUserMemberOrder >= vipToCreate();
  }

  private object(reason: string, offersRecharge: boolean): void {
    this.tipLab.string = reason;
    this.tipNode.active = true;
    // Either the single middle button is displayed or the pair with the recharge, never both.
    this.midSureBtn.active = !offersRecharge;
    this.leftSureBtn.active = this.rightRechargeBtn.active = offersRecharge;
  }
}
