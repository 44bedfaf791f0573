/*
 * Supplies a sign-in page with its days and with the request that claims one of them. The day's
 * own number identifies it to the server, and the sign and main pages are both named in
 * `afterTurn`, as a claim changes both.
 */
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode, type CmSignDay, type JxbhSignPageResp } from '@game/common/proto';
import { SignPage } from '../kit/SignPage';

export class Activity428Sign extends SignPage<JxbhSignPageResp> {
  protected page = { cmdCode: CmdCode.JXBH_SIGN_PAGE, resp: buildProto.JxbhSignPageResp };
  protected override afterTurn = [CmdCode.JXBH_SIGN_PAGE, CmdCode.JXBH_MAIN_PAGE];
  protected override afterClose = [CmdCode.JXBH_MAIN_PAGE];

  protected rowsOf({ signInfo }: JxbhSignPageResp) {
    return signInfo;
  }

  protected claimOf({ day }: CmSignDay) {
    return request(CmdCode.JXBH_SIGN_AWARD, buildProto.JxbhCommonAwardResp, buildProto.JxbhSignAwardReq, { day });
  }
}
