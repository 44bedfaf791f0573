/*
 * Lists the tasks and lets the player exchange order numbers for vouchers. Claims of tasks use the
 * event's common option, while an order number has a command of its own. The client checks only
 * that something was typed and that exchanges remain; the server judges the number itself.
 */
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode, type MyShopTaskPageRes } from '@game/common/proto';
import { bind, EditBox, Label } from '@game/engine';
import { type Task, TaskPage } from '../kit/TaskPage';
import { Activity433Config, Activity433SubMsgMap, Activity433ViewEnum, hint, option } from './Activity433Data';

/** The tasks, and the counter where order numbers are exchanged. */
export class Activity433Task extends TaskPage<MyShopTaskPageRes> {
  orderBox = bind(EditBox);
  timesLb = bind(Label);
  voucherLb = bind(Label);

  protected page = Activity433SubMsgMap[Activity433ViewEnum.TASK];

  /**
   * A number typed earlier is gone when the page is enabled again.
   */
  override onEnable(): void {
    this.orderBox.string = '';
  }

  /** A long number stays on one line. */
  onChange(): void {
    this.orderBox.node.get('TEXT_LABEL', Label).wrap = false;
  }

  /**
   * The empty box is checked first, so its hint wins even when no exchanges remain. Before the
   * page's data has come, the answer is the same as for none remaining.
   */
  onExchange(): void {
    const orderId = this.orderBox.string;
    if (orderId.length < 1) hint(this.node, '请输入正确的订单号');
    else if (!this.data || this.data.remainTimes < 1) hint(this.node, '今日兑换次数已用完');
    else void this.play(this.exchangeOf(orderId));
  }

  protected rowsOf({ taskItem }: MyShopTaskPageRes) {
    return taskItem;
  }

  protected claimOf({ taskId }: Task) {
    return option(Activity433Config.OPT.TASK, taskId);
  }

  /**
   * With two of three exchanges left, the label reads 可兑换(2 / 3).
   */
  protected override initView(data: MyShopTaskPageRes): void {
    super.initView(data);
    const { remainTimes, dayLimit, awardShow } = data;
    this.timesLb.string = `可兑换(${remainTimes} / ${dayLimit})`;
    this.voucherLb.string = `配餐券:${awardShow?.count}~${awardShow?.myCount}`;
    this.sendLoginMsg(CmdCode.MY_SHOP_MAIN_PAGE);
  }

  /**
   * This command carries no opt, so unlike option it passes no isOwn to tell replies apart.
   */
  private exchangeOf(orderId: string) {
    return request(
      CmdCode.MY_SHOP_ORDER_EXCHANGE,
      buildProto.MyShopOrderExchangeRes,
      buildProto.MyShopOrderExchangeReq,
      { orderId },
      { awardsOf: reply => reply.award },
    );
  }
}
