/*
 * Shows the sign-in days of event 446 as rows and signs for them. The server's page brings the
 * days and a count of free chances; the days become the rows, and the count becomes the text of
 * the tips label. A claim goes out through paramOption with the day's number and its kind.
 */
import { open } from '@game/client/util/shorthands';
import { SignState } from '@game/common/data/claims';
import { CmdCode, type CmSignDay, type KhznqSignPage } from '@game/common/proto';
import { bind, Label, List, Node } from '@game/engine';
import { chancesText, signKindOf } from '../kit/makeUp';
import { SignPage } from '../kit/SignPage';
import { Activity446Config, Activity446SubMsgMap, Activity446ViewEnum, HUB_PAGES } from './Activity446Data';
import { paramOption, ParamOption } from './options';

export class Activity446Sign extends SignPage<KhznqSignPage> {
  dayList = bind(List);
  tips = bind(Label);

  protected page = Activity446SubMsgMap[Activity446ViewEnum.SIGN];
  protected override afterTurn = [CmdCode.KHZNQ_SIGN_PAGE, ...HUB_PAGES];

  protected override get list() {
    return this.dayList;
  }

  protected rowsOf({ signInfo }: KhznqSignPage) {
    return signInfo;
  }

  protected claimOf(day: CmSignDay) {
    return paramOption(ParamOption.SIGN, day.day, signKindOf(day));
  }

  /**
   * A free chance signs the day at once. At zero, or before any page data is there, the tips view
   * opens and nothing is sent.
   */
  protected override signOutOfTurn(day: CmSignDay): void {
    if (this.data && this.data.freeCount > 0) this.sign(day);
    else open(Activity446Config.SubView.SIGN_TIPS);
  }

  protected override initView(data: KhznqSignPage): void {
    super.initView(data);
    this.tips.string = chancesText(data.freeCount);
  }

  protected override rowToShow() {
    return -1;
  }

  protected override showRow(node: Node, day: CmSignDay, index: number): void {
    super.showRow(node, day, index);
    const number = node.get('desc', Label);
    // Two digits at least: day 3 reads 03, and day 12 stays 12.
    number.string = String(day.day).padStart(2, '0');
    number.node.color = day.state === SignState.CLAIMABLE ? '#d85100' : '#6807ba';
  }
}
