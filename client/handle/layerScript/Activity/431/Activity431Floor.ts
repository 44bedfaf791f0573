import type { JqczFloor } from '@game/common/proto';
import { bind, Component, Label, Node } from '@game/engine';

/** A floor of the trials tower. */
export class Activity431Floor extends Component {
  power = bind(Label);
  floor = bind(Label);
  /** The frame of the selected floor. */
  lou1 = bind(Node);
  yitongguan = bind(Node);
  suo = bind(Node);
  /** The open gate. */
  xk = bind(Node);

  show({ level, recPower }: JqczFloor, cleared: number, isSelected: boolean): void {
    const isOpen = level <= cleared + 1;
    this.power.string = String(recPower);
    this.floor.string = `第${level}层`;
    this.lou1.active = isSelected;
    this.yitongguan.active = level <= cleared;
    this.suo.active = !isOpen;
    this.xk.active = isOpen;
  }
}
