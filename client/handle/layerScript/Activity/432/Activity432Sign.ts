/*
 * Fits the sign-in reply to the shared sign page: the days are the rows, and a claim sends the
 * number of its day. The main page is listed beside the sign page as one to ask for after a turn.
 */
import { CmdCode, type CmSignDay, type SignPage as SignPageReply } from '@game/common/proto';
import type { Node } from '@game/engine';
import { SignDayRow } from '../kit/rows/SignDayRow';
import { SignPage } from '../kit/SignPage';
import { Activity432SubMsgMap, Activity432ViewEnum } from './Activity432Data';
import { option, Option } from './option';

export class Activity432Sign extends SignPage<SignPageReply> {
  protected page = Activity432SubMsgMap[Activity432ViewEnum.SIGN];
  protected override afterTurn = [CmdCode.LFT_SIGN_PAGE, CmdCode.LFT_MAIN_PAGE];

  protected rowsOf({ signInfo }: SignPageReply) {
    return signInfo;
  }

  protected claimOf({ day }: CmSignDay) {
    return option(Option.SIGN, day);
  }

  /** The days rise and sink in turns. */
  protected override showRow(node: Node, day: CmSignDay, index: number): void {
    // The first row has index 0, so it stands at -10 and is labelled 1.
    node.y = index % 2 ? 5 : -10;
    node.component(SignDayRow).show(day, String(index + 1));
  }
}
