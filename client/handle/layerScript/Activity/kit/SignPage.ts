import type { Request } from '@game/client/util/Components/turn/request';
import { SignState } from '@game/common/data/claims';
import type { CmSignDay } from '@game/common/proto';
import type { ClickEvent, Node } from '@game/engine';
import { ListPage } from './ListPage';
import { SignDayRow } from './rows/SignDayRow';

const SCROLL_SECONDS = 0.25;

/** A calendar of days, each claimed by its own button. */
export abstract class SignPage<Data> extends ListPage<Data, CmSignDay> {
  protected abstract claimOf(day: CmSignDay): Request;

  clickSignBtnCb(event: ClickEvent): void {
    const day = this.rowAt(event);
    if (day.state === SignState.CLAIMABLE) this.sign(day);
    else if (day.state === SignState.MISSED || day.state === SignState.AHEAD) this.signOutOfTurn(day);
  }

  protected sign(day: CmSignDay): void {
    void this.play(this.claimOf(day));
  }

  /** For a missed day or one ahead. An edition that counts chances looks at them here. */
  protected signOutOfTurn(day: CmSignDay): void {
    this.sign(day);
  }

  protected override initView(data: Data): void {
    super.initView(data);
    this.list.pointOut(this.rowToShow(this.rows), SCROLL_SECONDS);
  }

  /** The row that the list scrolls to; -1 for none. */
  protected rowToShow(days: readonly CmSignDay[]): number {
    const today = days.findIndex(({ state }) => state === SignState.CLAIMABLE);
    return today >= 0 ? today : days.findIndex(({ state }) => state === SignState.NOT_YET);
  }

  protected showRow(node: Node, day: CmSignDay, _index: number): void {
    node.component(SignDayRow).show(day, `第${day.day}天`);
  }
}
