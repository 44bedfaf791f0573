import { amountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { serverNow } from '@game/client/util/math/serverTime';
import { tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { SummonCost } from '@game/common/data/clubs';
import { hourAt } from '@game/common/days';
import { bind, bindAll, clamp, events, Label, Node, type TouchEvent } from '@game/engine';
import { ClubView } from '../ClubView';

const LEAST_SWIPE = 30;
const ENTRY_HEIGHT = 45;
const PAYMENTS = [SummonCost.FUNDS, SummonCost.STONE];

/** The entries by which a swipe of that length moves the selection. */
export function swipeSteps(distance: number): number {
  const length = Math.abs(distance);
  return Math.sign(distance) * (Math.floor(length / ENTRY_HEIGHT) + Math.floor((length % ENTRY_HEIGHT) / LEAST_SWIPE));
}

/** The full hours that the server's day has left. */
function hoursToCome(): number[] {
  const next = hourAt(serverNow()) + 1;
  return Array.from({ length: 24 - next }, (_, index) => next + index);
}

const hourText = (hour?: number) => (hour === undefined ? '' : `${GameUtil.numberFillZeor(hour)}:00`);

/** The chairman picks the hour of the boss war and what pays for it. The main view sends the request. */
export class ClubWelfareBossTipScript extends ClubView {
  lb_money_desc = bind(Label);
  lb_time = bind(Label);
  spr_time_select = bind(Node);
  lb_time_list = bindAll(Label);
  spr_zhankai = bind(Node);
  spr_shouhui = bind(Node);
  spr_img_select = bind(Node);
  node_zhezhao = bind(Node);
  node_need = bind(Node);
  node_need_click = bind(Node);
  lb_need_list = bindAll(Label);
  /** The arrows of the closed list and of the open one. */
  spr_need_check = bindAll(Node);

  private hours: number[] = [];
  private selected = 0;
  private payment = 0;
  private swipeStart: number | null = null;

  override onLoad(): void {
    this.offerHours();
    events.on(ConstantVals.TODAYEND, this.offerHours, this);
    this.spr_img_select.on('touchStart', ({ point }) => (this.swipeStart = point.y), this);
    this.spr_img_select.on('touchMove', this.swipe, this);
    this.spr_img_select.on('touchEnd', this.swipe, this);

    const prices = PopDataLayer.of(this, ViewConstantVals.CLUBBOSSTIPVIEW).data;
    if (!prices) return;
    const [funds, stones] = this.lb_need_list;
    funds.string = this.lb_money_desc.string = `${amountText(prices.needScoreCount)}俱乐部资金`;
    stones.string = `${prices.needCrystalCount}俱乐部${BackpackManager.getPropNameForId(SummonCost.STONE)}`;
  }

  onClickTime(): void {
    const isOpen = !this.spr_time_select.active;
    this.spr_time_select.active = this.spr_shouhui.active = isOpen;
    this.spr_zhankai.active = !isOpen;
  }

  onClickNeed(): void {
    const isOpen = !this.node_need.active;
    this.node_need.active = this.node_need_click.active = this.spr_need_check[1].active = isOpen;
    this.spr_need_check[0].active = !isOpen;
  }

  onClickNeedItem(_: unknown, index: string): void {
    this.payment = Number(index);
    this.lb_money_desc.string = this.lb_need_list[this.payment].string;
    this.onClickNeed();
  }

  onClickCall(): void {
    const hour = this.hours[this.selected];
    // The club would pay for tomorrow's.
    if (!hoursToCome().includes(hour)) {
      this.offerHours();
      return tell(this.hours.length > 0 ? `${hourText(hour)}已过，请重新选择时间` : '今天已结束，请明天再来召唤!');
    }
    events.emit(ConstantVals.CALL_CLUB_BOSS, { type: PAYMENTS[this.payment], time: hour * 100 });
    this.onClickClose();
  }

  private swipe({ point }: TouchEvent): void {
    if (this.swipeStart === null) return;
    const distance = point.y - this.swipeStart;
    if (Math.abs(distance) < LEAST_SWIPE || this.hours.length === 0) return;
    const steps = swipeSteps(distance);
    // The start follows by all the steps that were taken, or the next event would count some of them again.
    this.swipeStart += steps * ENTRY_HEIGHT;
    this.selected = clamp(this.selected + steps, 0, this.hours.length - 1);
    this.showHours();
  }

  /** Without any, the tip is covered until the next day. */
  private offerHours(): void {
    [this.hours, this.selected] = [hoursToCome(), 0];
    this.node_zhezhao.active = this.hours.length === 0;
    this.showHours();
  }

  private showHours(): void {
    this.lb_time_list.forEach((label, index) => (label.string = hourText(this.hours[this.selected + index])));
    this.lb_time.string = hourText(this.hours[this.selected]) || '今天已结束';
  }
}
