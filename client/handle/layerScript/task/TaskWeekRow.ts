/*
 * Draws one milestone from its data. The single button follows the ordinary status until that is
 * YLJ and the haiWang one from then on, while each award cell keeps to its own status.
 */
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { HallTaskWeekItem } from '@game/common/proto';
import { bind, bindAll, Component, Label, Node, Sprite } from '@game/engine';

const LOCKED = 0;

/** A milestone of the week, with its ordinary award and the two of the sea king. */
export class TaskWeekRow extends Component {
  score = bind(Label);
  btn = bind(TaskStateButton);
  awards = bindAll(Node);

  show({ needActs, status, haiWangStatus, awards, haiWangAwards }: HallTaskWeekItem): void {
    const state = status === GameTaskCommonState.YLJ ? haiWangStatus : status;
    this.score.string = `${needActs}`;
    // Status 1 uses frame 0 and status 2 frame 1. LOCKED would give -1, so it borrows frame 0 and
    // is told apart by the grey.
    this.btn.setTaskSpirteFrame(state === LOCKED ? 0 : state - 1);
    for (const sprite of this.btn.node.getComponentsInChildren(Sprite)) sprite.grey = state === LOCKED;
    GameUtil.setAwardIconComponent(this.awards, [...awards.slice(0, 1), ...haiWangAwards]);
    this.awards.forEach((cell, index) => {
      const cellState = index === 0 ? status : haiWangStatus;
      cell.get('bg_sd').active = cellState === LOCKED;
      cell.get('dg').active = cellState === GameTaskCommonState.YLJ;
    });
  }
}
