/*
 * Asks for the day's sign-in info, sends the sign-in and reacts to its reply. The info reply sets
 * the button, fills the labels and is kept in a field. The sign-in reply passes that kept info to
 * the success popup and closes the view. Both listeners are registered in onLoad, before start
 * sends the first request.
 */
import { amountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ask } from '@game/client/util/shorthands';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type LabourUnionSigninResp } from '@game/common/proto';
import { bind, Button, Label } from '@game/engine';
import { ClubView } from '../ClubView';

/** The three awards of a sign-in, in words. */
export const signAwardTexts = ({ score, contribute, activity }: LabourUnionSigninResp): string[] => [
  `幸运豆x${amountText(score)}`,
  `贡献度x${contribute}`,
  `活跃度x${activity}`,
];

/** The day's sign-in. A guide may send the request in the player's place, so the view listens for its reply. */
export class ClubSignLayerScript extends ClubView {
  luckyBeanCntLab = bind(Label);
  contributeCntLab = bind(Label);
  activeCntLab = bind(Label);
  signBtn = bind(Button);

  private _signDataResp?: LabourUnionSigninResp;

  override onLoad(): void {
    this.listen(CmdCode.LABOUR_UNION_GET_SININ_INFO, buildProto.LabourUnionSigninResp, this.clubSignInInfoResp);
    this.listen(CmdCode.LABOUR_UNION_SIGN_IN, buildProto.LabourUnionSigninResp, this.clubSignInResp);
  }

  override start(): void {
    this.askAndWait(CmdCode.LABOUR_UNION_GET_SININ_INFO);
  }

  onClickSign(): void {
    void playTurn(this, request(CmdCode.LABOUR_UNION_SIGN_IN, buildProto.LabourUnionSigninResp), {
      // The reply may outlive the view.
      present: (_, { hasSignin, score }) => hasSignin === 1 && BackpackManager.refreshHallAllScore(score),
      // The info reply goes through clubSignInInfoResp, which sets the button to match the
      // server's state.
      refresh: () => ask(CmdCode.LABOUR_UNION_GET_SININ_INFO, CmdCode.LABOUR_UNION_WELFARE_PAGE),
    });
  }

  private clubSignInInfoResp(info: LabourUnionSigninResp): void {
    this.signBtn.interactable = info.hasSignin !== 1;
    // A day that is already signed only disables the button; the labels and the kept awards stay
    // as they were.
    if (info.hasSignin === 1) return;
    [this.luckyBeanCntLab.string, this.contributeCntLab.string, this.activeCntLab.string] = signAwardTexts(info);
    // The success popup tells the awards from this info, not from the sign-in reply.
    this._signDataResp = info;
    ask(CmdCode.LABOUR_UNION_PAGE_RED_POINT);
  }

  private clubSignInResp({ hasSignin, score }: LabourUnionSigninResp): void {
    // For a reply other than 1 the view stays open, without popup, sound or new balance.
    if (hasSignin !== 1) return;
    ask(CmdCode.LABOUR_UNION_WELFARE_PAGE);
    BackpackManager.refreshHallAllScore(score);
    void PopLayerManger.popView(ViewConstantVals.CLUBSIGNSUCC, this._signDataResp, null, null, null, true);
    MusicManger.playEffectAt('/sound/effect/yiduijinbi');
    this.onClickClose();
  }
}
