/*
 * Shows the event's sign-in page and claims its award by playing the request from claimOf. The
 * rows are taken unchanged from the answer's signInfo.
 */
import { SignPage } from '@game/client/handle/layerScript/Activity/kit/SignPage';
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode, type CmSignPage } from '@game/common/proto';

export class Activity431Sign extends SignPage<CmSignPage> {
  protected page = { cmdCode: CmdCode.JQCZ_SIGN_PAGE, resp: buildProto.CmSignPage };
  protected override afterTurn = [CmdCode.JQCZ_SIGN_PAGE, CmdCode.JQCZ_MAIN_PAGE];
  protected override afterClose = [CmdCode.JQCZ_MAIN_PAGE];

  /** Signs the day that is due. */
  onGetAward(): void {
    void this.play(this.claimOf());
  }

  protected rowsOf({ signInfo }: CmSignPage) {
    return signInfo;
  }

  /**
   * The request carries no message of its own, so the client doesn't say which day it wants.
   */
  protected claimOf() {
    return request(CmdCode.JQCZ_SIGN_AWARD, buildProto.JxbhCommonAwardResp);
  }
}
