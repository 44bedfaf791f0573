/*
 * Fills one row of the pass: `show` writes the level and marks the current one, then passes each
 * of the three cells to `setTargetNodeState`, which sets the awards, the mark and whether the cell
 * can be clicked.
 */
import { LockAwardEnum } from '@game/client/util/Components/awards/LockAward';
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award, SeasonZhanLingLevel } from '@game/common/proto';
import { bind, Button, Component, Label, Node } from '@game/engine';

const CURRENT = '#FFFFFF';
const OTHER = '#85DFD3';

const MARKS: Partial<Record<number, string>> = {
  [LockAwardEnum.GET]: 'line2',
  [LockAwardEnum.LOCK]: 'unLv',
  [LockAwardEnum.ALREADY_GET]: 'already_get',
  [LockAwardEnum.GET_LOCK]: 'get_lock',
  [LockAwardEnum.UNGET_LOCK]: 'unLv',
};

/** A level of the season's pass. Each line's cell is a button with "awards" and, in "state", a node for each mark. */
export class SeasonLevelRow extends Component {
  lv = bind(Label);
  current = bind(Node);
  free = bind(Button);
  elite = bind(Button);
  vip = bind(Button);

  show({ level, fa, fs, sa, ss, ta, ts }: SeasonZhanLingLevel, place: 'reached' | 'current' | 'ahead'): void {
    this.lv.string = `${level}级`;
    this.lv.node.color = place === 'current' ? CURRENT : OTHER;
    this.current.active = place === 'current';
    const isReached = place !== 'ahead';
    // This cell and the next take at most one award, while the third gets its whole list.
    setTargetNodeState(this.free, fa.slice(0, 1), fs, isReached);
    setTargetNodeState(this.elite, sa.slice(0, 1), ss, isReached);
    setTargetNodeState(this.vip, ta, ts, isReached);
  }
}

function setTargetNodeState(cell: Button, awards: readonly Award[], state: number, isReached: boolean): void {
  GameUtil.setAwardIconComponent(cell.node.get('awards').children, awards);
  // Each mark other than `unLv` needs at least two children, as the second is switched on for more
  // than one award.
  const marks = cell.node.get('state');
  // Used just for a cell without awards. With awards the mark follows `state`, whether the level
  // is reached or not.
  const ofNone = isReached ? undefined : 'unLv';
  showOnly(marks, awards.length > 0 ? MARKS[state] : ofNone);
  // A mark has a part for each of the awards.
  for (const { name, children } of marks.children) if (name !== 'unLv') children[1].active = awards.length > 1;
  // An empty cell stays closed to clicks even if its state is `GET`.
  cell.interactable = awards.length > 0 && state === LockAwardEnum.GET;
}
