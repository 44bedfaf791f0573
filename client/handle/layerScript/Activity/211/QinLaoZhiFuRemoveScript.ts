import { ConstantVals } from '@game/client/util/ConstantVals';
import { bind, Component, events, host, Toggle } from '@game/engine';
import { removalKey } from './planting';

/** Asks before a seedling is pulled out. */
export class QinLaoZhiFuRemoveScript extends Component {
  /** Ticked, it is not asked again. */
  check_box = bind(Toggle);

  private index = 0;

  setData(index: number): void {
    this.index = index;
  }

  onClickBtnQueDing(): void {
    if (this.check_box.isChecked) host.storage.setItem(removalKey(), '1');
    events.emit(ConstantVals.QINLAOZHIFU_REQ_REMOVE, this.index);
    this.node.destroy();
  }

  onClickBtnClose(): void {
    this.node.destroy();
  }
}
