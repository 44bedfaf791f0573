import { TagList } from '@game/client/util/Components/tabs/TagList';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { bindAll, Component, Node } from '@game/engine';

const CHOSEN = 0x3a72c7;
const OTHER = 0xc4e3ff;

/** Two tabs by which a page shows one half of its rows. Each has a dot while its half has something to claim. */
export class HalfTabs extends Component {
  p_redAry = bindAll(Node);

  private _currentTag = 0;

  /** The first half is chosen at once. */
  listen(onChosen: () => void): void {
    const tabs = this.node.component(TagList);
    tabs.setTagSelectEvent((chosen, half) => {
      for (const tab of tabs.getTagNodes()) tab.get('label').color = tab === chosen ? CHOSEN : OTHER;
      this._currentTag = half;
      onChosen();
    });
  }

  /** The rows of the chosen half. */
  pick<Row extends { status: number }>(...halves: readonly Row[][]): Row[] {
    halves.forEach((rows, i) => (this.p_redAry[i].active = rows.some(row => row.status === GameTaskCommonState.KLJ)));
    return halves[this._currentTag];
  }
}
