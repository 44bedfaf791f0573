/*
 * Draws the limited sale with the paid packs in large cells and the free one in a small cell of
 * its own. The base class drives it through `showTime` and `showPack`; the latter hands the free
 * pack on to `showFreePack`, the only place here that starts a wait.
 */
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { GIFT_STATE } from '@game/common/data/offers';
import { bind, Label, Node } from '@game/engine';
import { hoursAndMinutes, type SalePack, showState, TimeLimitSale } from './TimeLimitSale';

const HOT_CELL = 1;
/**
 * States that look the same in both kinds of cell. A state not listed gives undefined, and each
 * cell then falls back to its own picture.
 */
const ENDED: Partial<Record<number, string>> = { [GIFT_STATE.ALREADY_BUY]: 'already', [GIFT_STATE.OVER]: 'over' };

/** The limited sale as two large cells and a small one for the free pack. */
export class TimeLimitSaleLayerScriptV2 extends TimeLimitSale {
  timeDesc = bind(Label);
  bigGift = bind(Node);
  smallGift = bind(Node);
  smallTime = bind(Label);

  /**
   * The paid packs come first, so that their indexes fit the children of `bigGift`. The free pack
   * is told by its flag.
   */
  protected readonly order = ['lb2', 'lb1', 'free'] as const;

  protected showTime(seconds: number, leftSeconds: number): void {
    this.timeDesc.string = leftSeconds > 0 ? '本轮剩余时间:' : '距离下轮开启还有:';
    // 3725 seconds read 01小时02分钟5秒.
    this.actTime.string = `${hoursAndMinutes(seconds)}${seconds % 60}秒`;
  }

  protected showPack(pack: SalePack, index: number): void {
    if (pack.isFree) return this.showFreePack(pack);
    const { state, count } = pack;
    const cell = this.bigGift.children[index];
    cell.get('titlebg/content/value', Label).string = pack.amount;
    cell.get('hot').active = index === HOT_CELL;
    cell.get('state/buy', BuyBtnPlus).setBtnTitle(String(pack.price ?? -1));
    showCount(cell, count, state !== GIFT_STATE.OVER);
    // `showState` compares names exactly, letter case included; a name that no picture bears would
    // hide them all.
    showState(cell, ENDED[state] ?? (state === GIFT_STATE.BUY ? 'buy' : 'unBuy'));
  }

  private showFreePack({ amount, state, count, nextBuyTime }: SalePack): void {
    const cell = this.smallGift;
    const isWaiting = nextBuyTime > 0;
    cell.get('value', Label).string = `${amount}幸运豆`;
    showCount(cell, count, !isWaiting);
    // The wait comes before the state, so a pack not yet open never shows as free to take.
    showState(cell, isWaiting ? 'unbuy' : (ENDED[state] ?? 'get'));
    this.smallTime.node.active = isWaiting;
    if (isWaiting) this.startWait(nextBuyTime, this.smallTime);
  }
}

/**
 * The number is written even when hidden; it shows only for a pack on sale with a count above
 * zero.
 */
function showCount(cell: Node, count: number, isOnSale: boolean): void {
  cell.get('leftTimes/layout/times', Label).string = String(count);
  cell.get('leftTimes').active = isOnSale && count > 0;
}
