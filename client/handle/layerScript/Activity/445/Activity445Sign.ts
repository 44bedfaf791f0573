/*
 * Shows the sign-in days and handles those signed late or ahead. `rowsOf` and `claimOf` supply the
 * days and the request for one, while `signOutOfTurn` first checks the chances left. The tips line
 * and the row scrolled to follow from the states of the days.
 */
import { open } from '@game/client/util/shorthands';
import { SignState } from '@game/common/data/claims';
import { CmdCode, type CmSignDay, type DddzzSignPageRes } from '@game/common/proto';
import { bind, Label, List } from '@game/engine';
import { chancesText, signKindOf } from '../kit/makeUp';
import { SignPage } from '../kit/SignPage';
import { Activity445Config, Activity445SubMsgMap, Activity445ViewEnum } from './Activity445Data';
import { option } from './option';

export class Activity445Sign extends SignPage<DddzzSignPageRes> {
  dayList = bind(List);
  tips = bind(Label);

  protected page = Activity445SubMsgMap[Activity445ViewEnum.SIGN];
  protected override afterTurn = [CmdCode.DDDZZ_SIGN_PAGE, CmdCode.DDDZZ_MAIN_PAGE];

  protected override get list() {
    return this.dayList;
  }

  protected rowsOf({ page }: DddzzSignPageRes) {
    return page?.signInfo ?? [];
  }

  protected claimOf(day: CmSignDay) {
    return option(signKindOf(day), day.day);
  }

  protected override signOutOfTurn(day: CmSignDay): void {
    if (!this.data) return;
    const { freeCount, reSignNeed, preSignNeed } = this.data;
    // A missed day and a day ahead can need different numbers of chances. Having exactly the
    // number needed is enough; with 0 chances and a need of 1 the tips open and nothing is sent.
    if (freeCount < (day.state === SignState.MISSED ? reSignNeed : preSignNeed))
      open(Activity445Config.SubView.SIGN_TIPS);
    else this.sign(day);
  }

  protected override initView(data: DddzzSignPageRes): void {
    super.initView(data);
    this.tips.string = chancesText(data.freeCount);
    // Relies on the numeric order of `SignState`: states below `MISSED` leave nothing to spend
    // chances on.
    this.tips.node.active = data.freeCount > 0 && this.rows.some(({ state }) => state >= SignState.MISSED);
  }

  /** The row before the day that matters most. */
  protected override rowToShow(days: readonly CmSignDay[]): number {
    // The first kind found wins: a claimable day, the last claimed one, the first missed one, the
    // first one ahead, and otherwise the last day.
    const states = days.map(({ state }) => state);
    const candidates = [
      states.indexOf(SignState.CLAIMABLE),
      states.lastIndexOf(SignState.CLAIMED),
      states.indexOf(SignState.MISSED),
      states.indexOf(SignState.AHEAD),
    ];
    // With the claimable day at index 2 the result is 1. An index of 0 is a valid find and stays
    // 0, as does the result for an empty list.
    return Math.max(0, (candidates.find(index => index >= 0) ?? days.length - 1) - 1);
  }
}
