/*
 * Shows one of four forms of a dialog about a late payment: a wait, or one of three notes with
 * their own buttons. The type in the opening data picks the form. To change form the view closes
 * and opens itself again with new data, but only while the shared pay state still says paid.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { OrderTipData } from '@game/client/sdk/pay/views';
import { banBackKey } from '@game/client/util/gameutil/banBackKey';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Label, Node } from '@game/engine';

const WAITING = '请稍候,充值订单正在提交...';
const NOTES: Record<number, string> = {
  2: '当前网络存在延迟,请重试!',
  3: '当前网络存在延迟,请《重试》或\n者联系《在线客服》!',
  4: '当前网络存在延迟,请联系《在线客服》或\n者重新登录查看(银行)!',
};
const Type = { WAIT: 1, RETRY: 2, RETRY_OR_LEAVE: 3, SERVICE: 4 };
const PayState = { SETTLED: -1, PAID: 1 };

const payState = () => GameUtil.globalDataInfo.sdkPaySuccessReturn;

/** The host has taken the money and the goods are late: waits for them, and then offers help. It never pays again. */
export class MallPayTip extends ResourceKeepComponent {
  tipOneNode = bind(Node);
  tipFrameNode = bind(Node);
  waitLab = bind(Label);
  noteLab = bind(Label);
  closeNode = bind(Node);
  retryNode = bind(Node);
  serviceNode = bind(Node);

  private type = 0;

  override start(): void {
    const { type = 0, nShowCnt, nShowTime } = PopDataLayer.of(this, ViewConstantVals.MALLGETORDERTIP).data ?? {};
    if (type < Type.WAIT) return;
    if (nShowCnt) banBackKey(this);
    // Types above 4 end as the customer service note, so NOTES has a text for each form but the
    // wait.
    this.type = Math.min(type, Type.SERVICE);
    this.tipOneNode.active = type === Type.WAIT;
    this.tipFrameNode.active = type !== Type.WAIT;
    this.waitLab.string = WAITING;
    if (type !== Type.WAIT) this.showNote();
    else if (nShowTime) void this.countDown(nShowTime);
  }

  onClickRetry(): void {
    // Retrying only waits again: for a countdown from 10 after form 2, and with no countdown after
    // form 3.
    this.goOnWith({ type: Type.WAIT, nShowCnt: 3, nShowTime: this.type === Type.RETRY ? 10 : undefined });
  }

  onClickService(): void {
    this.onClickClose();
    open(ViewConstantVals.CUSTOMSERVICEVIEW);
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.MALLGETORDERTIP);
  }

  private showNote(): void {
    this.noteLab.string = NOTES[this.type];
    // Form 2 offers only a retry, form 3 a retry or closing, and form 4 closing or customer
    // service.
    this.closeNode.active = this.type !== Type.RETRY;
    this.retryNode.active = this.type !== Type.SERVICE;
    this.serviceNode.active = this.type === Type.SERVICE;
  }

  private async countDown(seconds: number): Promise<void> {
    // Zero is counted too, so 10 seconds show as 10s down to 0s and take eleven waits.
    for (let left = seconds; left >= 0; left--) {
      this.waitLab.string = `${WAITING}(${left}s)`;
      await this.wait(1);
      // Ends the wait early. As the state is no longer PAID, goOnWith() then just closes the view.
      if (payState() === PayState.SETTLED) break;
    }
    this.goOnWith({ type: Type.SERVICE, nShowCnt: 1 });
  }

  /** Closes, and comes back in the other form while the goods are still owed. */
  private goOnWith(next: OrderTipData): void {
    this.onClickClose();
    if (payState() === PayState.PAID) open(ViewConstantVals.MALLGETORDERTIP, next);
  }
}
