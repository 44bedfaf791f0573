/*
 * Shows one club as a row of the join list and reports a click as a global event with the club's
 * id and name. A click does not mark the row by itself: the list hears the event and calls choose
 * on its rows.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { withoutMarks } from '@game/client/util/PropmultManager';
import type { LabourUnionListItem } from '@game/common/proto';
import { bind, Component, events, Label, Node } from '@game/engine';

/** One club of the list. */
export class ClubJoinInItemScript extends Component {
  nameLab = bind(Label);
  levelLab = bind(Label);
  cntLab = bind(Label);
  introduceLab = bind(Label);
  selectedSp = bind(Node);

  clubID = 0;
  clubName = '';

  show({ id, name, lv, manCount, tips }: LabourUnionListItem): void {
    this.clubID = id;
    this.clubName = name;
    // Redraws the name from the clubName just set and keeps the row's mark, so a chosen row stays
    // chosen when newer data arrives.
    this.choose(this.selectedSp.active);
    this.levelLab.string = `${lv}`;
    this.cntLab.string = `${manCount}`;
    this.introduceLab.string = withoutMarks(tips);
  }

  /** The chosen club shows its whole name, so that nobody joins its namesake. */
  choose(isChosen: boolean): void {
    this.selectedSp.active = isChosen;
    this.nameLab.string = isChosen ? withoutMarks(this.clubName) : GameUtil.maskName(this.clubName);
  }

  onClickItem(): void {
    events.emit(ConstantVals.CLUBJOINITEMCLICK, { clubID: this.clubID, clubName: this.clubName });
  }
}
