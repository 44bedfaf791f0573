import { closeViews, open, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Outcome } from '@game/common/data/clubs';
import { buildProto, CmdCode } from '@game/common/proto';
import { ClubView } from '../ClubView';

/** Asks a member whether he really wants to leave. */
export class ClubQuitLayerScript extends ClubView {
  async onClickSure(): Promise<void> {
    const clubName = PopDataLayer.of(this, ViewConstantVals.CLUBQUITTIPS).data;
    const reply = await this.askLoginData(CmdCode.LABOUR_UNION_USER_QUIT, buildProto.LabourUnionSuccessOrFailResp);
    if (reply?.result === Outcome.REFUSED) tell('退出俱乐部失败');
    if (reply?.result === Outcome.DONE) {
      open(ViewConstantVals.CLUBJOINFASTTIP, { clubName, type: 'quit' });
      closeViews(ViewConstantVals.CLUBINFO);
    }
    this.onClickClose();
  }

  onClickCancle(): void {
    this.onClickClose();
  }
}
