/*
 * Feeds the sign-in days of the reply to the common sign page, and claims a day by its place in
 * the list.
 */
import { request } from '@game/client/util/Components/turn/request';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { SignState } from '@game/common/data/claims';
import { buildProto, CmdCode, type CmSignDay, type FuTuSignPageResp } from '@game/common/proto';
import { SignPage } from '../kit/SignPage';
import { Activity419SubMsgMap, Activity419ViewEnum } from './Act419Data';

/**
 * Any state without an entry becomes `NOT_YET` in `rowsOf`.
 */
const DAY_STATES: Partial<Record<number, SignState>> = {
  [GameTaskCommonState.KLJ]: SignState.CLAIMABLE,
  [GameTaskCommonState.YLJ]: SignState.CLAIMED,
};

export class Activity419Sign extends SignPage<FuTuSignPageResp> {
  protected page = Activity419SubMsgMap[Activity419ViewEnum.SENDGIFT];
  protected override afterTurn = [CmdCode.FUTU_SIGN_PAGE, CmdCode.FUTU_MAIN_PAGE];

  protected rowsOf({ signInfo }: FuTuSignPageResp): CmSignDay[] {
    return signInfo.map(day => ({ ...day, state: DAY_STATES[day.state] ?? SignState.NOT_YET }));
  }

  /** The server counts the rows, whatever day they are called. */
  protected claimOf(day: CmSignDay) {
    // The first row is day 1. `indexOf` compares by identity, so `day` must be the very object in
    // `rows`: a copy would give -1 + 1 = 0.
    return request(CmdCode.FUTU_SIGN_AWARD, buildProto.FuTuSignAwardResp, buildProto.FuTuSignAwardReq, {
      day: this.rows.indexOf(day) + 1,
    });
  }
}
