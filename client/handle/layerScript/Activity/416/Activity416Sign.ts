/*
 * Shows the sign-in days of event 416 as rows of SignPage. The rows come straight from the page's
 * signInfo, and a claim sends the day of its row as an option turn.
 */
import { CmdCode, type CmSignDay, type YuRenJieSignPageRes } from '@game/common/proto';
import { bind, List, type Node } from '@game/engine';
import { SignDayRow } from '../kit/rows/SignDayRow';
import { SignPage } from '../kit/SignPage';
import { Activity416SubMsgMap, Activity416ViewEnum, option, Option } from './Activity416Data';

/** Seven days, which hang in the air like a juggler's balls. */
export class Activity416Sign extends SignPage<YuRenJieSignPageRes> {
  dayList = bind(List);

  protected page = Activity416SubMsgMap[Activity416ViewEnum.SIGN];
  /**
   * A claim changes the main page too, so both are listed here.
   */
  protected override afterTurn = [CmdCode.YRJ_SIGN_PAGE, CmdCode.YRJ_MAIN_PAGE];

  protected override get list() {
    return this.dayList;
  }

  protected rowsOf({ signInfo }: YuRenJieSignPageRes) {
    return signInfo;
  }

  protected claimOf({ day }: CmSignDay) {
    return option(Option.SIGN, day);
  }

  protected override showRow(node: Node, day: CmSignDay, index: number): void {
    // The title counts from the row's place, so row 0 is day 1.
    node.component(SignDayRow).show(day, `第 ${index + 1} 天`);
    // Even rows sit at -10 and odd ones at 5, which staggers the days.
    node.y = index % 2 ? 5 : -10;
  }
}
