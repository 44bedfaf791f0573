/*
 * Lists the days of a sign-in and claims one by its number. The server's states are translated
 * through DAY_STATES into those SignPage knows, so the base class needs nothing of this event's
 * own codes.
 */
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { SignState } from '@game/common/data/claims';
import { buildProto, CmdCode, type CmSignDay, type JinQiu1SignPage } from '@game/common/proto';
import { SignPage } from '../kit/SignPage';
import { Activity409ConstantVals, claim } from './Activity409ConstantVals';

/**
 * Only two states are listed; a day with any other falls back to NOT_YET in rowsOf and so can't
 * pass for claimable.
 */
const DAY_STATES: Partial<Record<number, SignState>> = {
  [GameTaskCommonState.KLJ]: SignState.CLAIMABLE,
  [GameTaskCommonState.YLJ]: SignState.CLAIMED,
};

/** The daily harvest. */
export class Activity409TtlshView extends SignPage<JinQiu1SignPage> {
  protected page = { cmdCode: CmdCode.JIN_QIU1_SIGN_PAGE, resp: buildProto.JinQiu1SignPage };
  protected override afterClose = [CmdCode.JIN_QIU0_PAGE];

  protected rowsOf({ itemList }: JinQiu1SignPage): CmSignDay[] {
    return itemList.map(({ dayId, awards, status }) => ({
      day: dayId,
      awards,
      state: DAY_STATES[status] ?? SignState.NOT_YET,
    }));
  }

  protected claimOf({ day }: CmSignDay) {
    return claim(Activity409ConstantVals.getAwardOptIndex.sing, day);
  }
}
