/*
 * Fills in the shared sign-in page: which message brings it, which rows it shows and which request
 * claims a day.
 */
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode, type CmSignPage } from '@game/common/proto';
import { SignPage } from '../kit/SignPage';
import { Activity440SubMsgMap, Activity440ViewEnum } from './Activity440Data';

export class Activity440Sign extends SignPage<CmSignPage> {
  protected page = Activity440SubMsgMap[Activity440ViewEnum.SIGN];
  /**
   * The main page is included because it carries the red dots, which signing in moves.
   */
  protected override afterTurn = [CmdCode.SMSH_SIGN_PAGE, CmdCode.SMSH_MAIN_PAGE];

  protected rowsOf({ signInfo }: CmSignPage) {
    return signInfo;
  }

  protected claimOf() {
    return request(CmdCode.SMSH_SIGN_AWARD, buildProto.CmGetAwardsResp);
  }
}
