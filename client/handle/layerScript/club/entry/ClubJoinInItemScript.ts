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
    this.nameLab.string = GameUtil.maskName(name);
    this.levelLab.string = `${lv}`;
    this.cntLab.string = `${manCount}`;
    this.introduceLab.string = withoutMarks(tips);
  }

  onClickItem(): void {
    events.emit(ConstantVals.CLUBJOINITEMCLICK, { clubID: this.clubID, clubName: this.clubName });
  }
}
