import { SignState } from '@game/common/data/claims';
import { CmdCode, type CmSignDay, type CmSignPage } from '@game/common/proto';
import { Node } from '@game/engine';
import { SignDayRow } from '../kit/rows/SignDayRow';
import { SignPage } from '../kit/SignPage';
import { Activity448SubMsgMap, Activity448ViewEnum } from './Activity448Data';
import { Claim, commonAward } from './commonAward';

/** How high the first day's card stands in its row, and each next day's over the one before. */
const [FIRST_STEP, RISE] = [-86, 30];

/** Its days run from the last to the first. */
export class Activity448Sign extends SignPage<CmSignPage> {
  protected page = Activity448SubMsgMap[Activity448ViewEnum.SIGN];
  protected override afterTurn = [CmdCode.HZYYH_SIGN_PAGE, CmdCode.HZYYH_MAIN_PAGE];

  protected rowsOf({ signInfo }: CmSignPage) {
    return [...signInfo].sort((a, b) => b.day - a.day);
  }

  protected claimOf({ day }: CmSignDay) {
    return commonAward(Claim.SIGN, day);
  }

  protected override rowToShow(days: readonly CmSignDay[]): number {
    return Math.max(0, days.map(({ state }) => state !== SignState.NOT_YET).lastIndexOf(true));
  }

  protected override showRow(node: Node, day: CmSignDay): void {
    node.component(SignDayRow).show(day, String(day.day));
    node.get('step').y = FIRST_STEP + RISE * (day.day - 1);
  }
}
