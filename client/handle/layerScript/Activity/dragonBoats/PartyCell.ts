import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { BATTLEPASSENUM } from '@game/client/util/ConstantVals';
import type { Award } from '@game/common/proto';
import { bind, bindAll, Component, Node } from '@game/engine';

const { CAN, GET, CAN_LOCK, NOT_LOCK } = BATTLEPASSENUM;

/** An award of the party's pass with its marks. */
export class PartySlot extends Component {
  award = bind(AwardIconComponent);
  selectEffect = bind(Node);
  collectMark = bind(Node);
  suo = bind(Node);

  show(state: number, award?: Award): void {
    this.award.setIcon(award?.id, award?.count);
    this.selectEffect.active = state === CAN || state === CAN_LOCK;
    this.collectMark.active = state === GET;
    this.suo.active = state === CAN_LOCK || state === NOT_LOCK;
  }
}

/** One line of the pass on one level. Its first slot shows the state even without an award. */
export class PartyCell extends Component {
  slots = bindAll(PartySlot);

  show(state: number, awards: readonly Award[]): void {
    this.slots.forEach((slot, index) => {
      slot.node.active = index === 0 || index < awards.length;
      slot.show(state, awards[index]);
    });
  }
}
