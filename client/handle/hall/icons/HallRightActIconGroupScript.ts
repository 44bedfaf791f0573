/*
 * Ties the group's icon to its panel through events alone: the dot follows what the panel reports,
 * and a tap sends true, where a tap on the panel sends false.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { bind, events, Node } from '@game/engine';

/** The icon that unfolds the right column's group panel. */
export class HallRightActIconGroupScript extends ResourceKeepComponent {
  p_redPointNode = bind(Node);

  override onLoad(): void {
    events.on(ConstantVals.HALL_RIGHT_ACTICON_REDPOINT, this.setRedPoint, this);
  }

  setRedPoint(isRed: boolean): void {
    this.p_redPointNode.active = isRed;
  }

  onClick(): void {
    events.emit(ConstantVals.HALL_RIGHT_ACTICON_CLICK, true);
  }
}
