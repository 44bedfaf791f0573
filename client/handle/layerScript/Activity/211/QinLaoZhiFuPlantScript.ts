/*
 * Shows four stock counts and sends the chosen seed code with the plot's index as a global event.
 * setData comes first, because it stores the index, while showStock can run again to renew the
 * counts of an open panel.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { bind, type ClickEvent, Component, events, Label } from '@game/engine';
import type { SeedNum } from './planting';

/** The choice of a seed for an empty plot. The server refuses what is out of stock. */
export class QinLaoZhiFuPlantScript extends Component {
  lb_one_num = bind(Label);
  lb_two_num = bind(Label);
  lb_three_num = bind(Label);
  lb_four_num = bind(Label);

  private index = 0;

  setData(index: number, stock: SeedNum): void {
    this.index = index;
    this.showStock(stock);
  }

  showStock(stock: SeedNum): void {
    this.lb_one_num.string = `${stock.oneNum}`;
    this.lb_two_num.string = `${stock.twoNum}`;
    this.lb_three_num.string = `${stock.threeNum}`;
    this.lb_four_num.string = `${stock.fourNum}`;
  }

  onClickBtn(_event: ClickEvent, seedCode: string): void {
    // The button hands its code over as text, but the event takes a number.
    events.emit(ConstantVals.QINLAOZHIFU_REQ_PLANT, this.index, Number(seedCode));
    this.node.destroy();
  }
}
