/*
 * Draws the limited sale as a row of cells, each showing one state picture. The base class fetches
 * the page, calls `showTime` as its count-down runs and `showPack` for every entry of `order`, and
 * takes clicks by the same index.
 */
import { GIFT_STATE } from '@game/common/data/offers';
import { bind, Label, Node } from '@game/engine';
import { hoursAndMinutes, type SalePack, showState, TimeLimitSale } from './TimeLimitSale';

export { GIFT_STATE };

/**
 * A wait for the opening outranks the state. A bought pack with count 2 gives 'already_buy', with
 * count 0 'over'.
 */
function stateNameOf({ state, count, nextBuyTime, isFree }: SalePack): string {
  if (nextBuyTime > 0) return 'notOpen';
  if (state === GIFT_STATE.ALREADY_BUY) return count > 0 ? 'already_buy' : 'over';
  if (state === GIFT_STATE.OVER) return 'over';
  if (state === GIFT_STATE.CANNOT_BUY) return 'cannot_buy';
  return isFree ? 'get' : 'buy';
}

/** The limited sale as three cells in a row, the free one in the middle. */
export class TimeLimitSaleLayerScript extends TimeLimitSale {
  gifts = bind(Node);
  p_leftTimeLb = bind(Label);

  /**
   * The position here is both the child index in `gifts` and the index `clickGiftBtnCb` looks up,
   * so all three must agree.
   */
  protected readonly order = ['lb1', 'free', 'lb2'] as const;

  protected showTime(seconds: number, leftSeconds: number): void {
    // `seconds` has no sign: a `leftSeconds` of -3900 counts down from 3900, which reads 01小时05分钟
    // until the next round.
    this.actTime.string = `${leftSeconds >= 0 ? '本轮剩余时间' : '距离下轮开启还有'}:${hoursAndMinutes(seconds)}`;
  }

  protected showPack(pack: SalePack, index: number): void {
    const cell = this.gifts.children[index];
    cell.get('name/count/amount', Label).string = pack.amount;
    cell.get('count/box/amount', Label).string = String(pack.count);
    cell.get('count').active = pack.count > 0;
    cell.get('state/buy/price/price', Label).string = String(pack.price ?? '');
    showState(cell, stateNameOf(pack));
    // The first pack clears what the last page's wait has left.
    if (index === 0) this.p_leftTimeLb.string = '';
    if (pack.nextBuyTime > 0) this.startWait(pack.nextBuyTime, this.p_leftTimeLb);
  }
}
