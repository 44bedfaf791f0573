import { ask, closeViews, open, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Outcome } from '@game/common/data/clubs';
import { buildProto, CmdCode, type LabourUnionSuccessOrFailResp } from '@game/common/proto';
import { ClubView } from '../ClubView';

/** Asks a member whether he really wants to leave. */
export class ClubQuitLayerScript extends ClubView {
  async onClickSure(): Promise<void> {
    const reply = await this.askLoginData(CmdCode.LABOUR_UNION_USER_QUIT, buildProto.LabourUnionSuccessOrFailResp);
    // Without a reply the club's record tells the main view whether the player has left.
    if (reply) this.quitResp(reply);
    else ask(CmdCode.GET_LABOUR_UNION);
    this.onClickClose();
  }

  onClickCancle(): void {
    this.onClickClose();
  }

  private quitResp({ result }: LabourUnionSuccessOrFailResp): void {
    if (result === Outcome.REFUSED) tell('退出俱乐部失败');
    if (result !== Outcome.DONE) return;
    const clubName = PopDataLayer.of(this, ViewConstantVals.CLUBQUITTIPS).data;
    open(ViewConstantVals.CLUBJOINFASTTIP, { clubName, type: 'quit' });
    closeViews(ViewConstantVals.CLUBINFO);
  }
}
