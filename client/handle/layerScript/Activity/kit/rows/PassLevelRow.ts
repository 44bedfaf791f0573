/*
 * Draws one level of a pass: its caption, the mark for a reached level and its lockable award
 * cells. Entries go to cells by index, so an undefined or missing entry hides its cell, and
 * entries beyond the last cell are not drawn.
 */
import { LockAward } from '@game/client/util/Components/awards/LockAward';
import type { Award } from '@game/common/proto';
import { bind, bindAll, Component, Label, Node } from '@game/engine';

export interface PassCell {
  award: Award;
  /** A `BATTLEPASSENUM`. */
  state: number;
}

export class PassLevelRow extends Component {
  lv = bind(Label);
  reachedMark = bind(Node);
  cells = bindAll(LockAward);

  show(caption: string, entries: readonly (PassCell | undefined)[], isReached: boolean): void {
    this.lv.string = caption;
    this.reachedMark.active = isReached;
    this.cells.forEach((cell, index) => {
      const entry = entries[index];
      cell.node.active = entry !== undefined;
      if (entry) cell.initLockAward(entry.award, entry.state);
    });
  }
}
