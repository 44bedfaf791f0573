/*
 * Turns a tap on one of two buttons into a global event with the plot's index, then destroys its
 * node whether or not an event went out. Both handlers read what setData stored, so it has to run
 * first.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Component, events, host } from '@game/engine';
import { checkAddSpeedNumber, removalKey } from './planting';

/** What can be done to a growing seed. */
export class QinLaoZhiFuOperationScript extends Component {
  private index = 0;
  private leftSpeedUpTimes = 0;

  setData(index: number, leftSpeedUpTimes: number): void {
    this.index = index;
    this.leftSpeedUpTimes = leftSpeedUpTimes;
  }

  onClickBtnAddSpeed(): void {
    if (checkAddSpeedNumber(this.leftSpeedUpTimes)) events.emit(ConstantVals.QINLAOZHIFU_REQ_ADDSPEED, this.index);
    this.node.destroy();
  }

  onClickBtnRemove(): void {
    // Without a stored choice this falls to '0', so the player is asked first.
    const choice = host.storage.getItem(removalKey()) || '0';
    if (choice === '1') events.emit(ConstantVals.QINLAOZHIFU_REQ_REMOVE, this.index);
    if (choice === '0') events.emit(ConstantVals.QINLAOZHIFU_REMOVE_TIPS, this.index);
    this.node.destroy();
  }
}
