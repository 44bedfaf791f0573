import { BATTLEPASSENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award } from '@game/common/proto';
import { Component } from '@game/engine';

const { CAN, GET, CAN_LOCK, NOT_LOCK } = BATTLEPASSENUM;

/** The awards of one line of the dragon's pass at one metre. Its children are their slots. */
export class MetreLine extends Component {
  isFree = false;
  /** A `BATTLEPASSENUM`. */
  state = 0;

  show(state: number, awards: readonly Award[]): void {
    this.state = state;
    this.node.children.forEach((slot, index) => {
      slot.active = index < awards.length;
      if (!slot.active) return;
      const isDue = state === CAN || state === CAN_LOCK;
      GameUtil.setAwardIconComponent([slot.get('award')], [awards[index]]);
      slot.get('selectEffect').active = isDue;
      slot.get('btn').active = isDue;
      slot.get('collectMark').active = state === GET;
      slot.get('suo').active = !this.isFree && (state === CAN_LOCK || state === NOT_LOCK);
    });
  }
}
