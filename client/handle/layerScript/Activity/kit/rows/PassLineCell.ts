import { BATTLEPASSENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award } from '@game/common/proto';
import { bind, bindAll, bindOptional, Component, Label, Node } from '@game/engine';

const { CAN, NOT, GET, CAN_LOCK, NOT_LOCK } = BATTLEPASSENUM;

/** One line of a pass on one level, with two slots. Only the second has a lock: the line's own lock covers the first. */
export class PassLineCell extends Component {
  awards = bindAll(Node);
  selectEffects = bindAll(Node);
  collectMarks = bindAll(Node);
  suo1 = bind(Node);
  /** For what is no prop. */
  ext = bindOptional(Label);

  /** A `BATTLEPASSENUM`. */
  state = 0;

  /** A text takes the place of the awards and of their marks. */
  show(state: number, awards: readonly Award[], text = ''): void {
    const shown = text ? [] : awards;
    const isMarked = (slot: number, ...states: number[]) => slot < shown.length && states.includes(state);
    this.state = state;
    GameUtil.setAwardIconComponent(this.awards, shown);
    this.selectEffects.forEach((mark, slot) => (mark.active = isMarked(slot, CAN, CAN_LOCK)));
    this.collectMarks.forEach((mark, slot) => (mark.active = isMarked(slot, GET)));
    this.suo1.active = isMarked(1, CAN_LOCK, NOT_LOCK, NOT);
    if (this.ext) this.ext.string = text;
  }
}
