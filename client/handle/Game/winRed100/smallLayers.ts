import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Label, Node } from '@game/engine';
import { BEANS, Func, ViewConstantVals as Views } from './winRed100InnerUse';
import { winRed100SharedData as shared } from './winRed100SharedData';

/** A view of the win-red-packet play. */
export class WinRedLayer extends WebsocketComponent {
  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}

export class winRed100RuleLayer extends WinRedLayer {
  override onClickClose(): void {
    const { data } = PopDataLayer.of(this, Views.ruleLayer);
    super.onClickClose();
    data?.closeCallback?.();
  }
}

/** Announces the amount that a draw has won. */
export class winRed100AwardLayer extends WinRedLayer {
  moneyLabel = bind(Label);

  override onLoad(): void {
    this.moneyLabel.string = `${Func.jiaoToYuanString(PopDataLayer.of(this, Views.awardLayer).data)}元红包`;
  }
}

/** Tells why a room can't be entered. */
export class winRed100RejectEnterTipLayer extends WinRedLayer {
  oneLabel = bind(Label);
  twoLabel = bind(Label);
  /** Leads to the mall, which sells beans and no levels. */
  getBtn = bind(Node);

  override onLoad(): void {
    if (!shared.rejectReason) return;
    const { type, countDisplayName, suffixName } = shared.rejectReason;
    this.getBtn.active = type === BEANS;
    this.oneLabel.string = this.oneLabel.string.replace('{0}', type);
    this.twoLabel.string = this.twoLabel.string.replace('{0}', countDisplayName).replace('{1}', suffixName);
  }

  onClickGet(): void {
    Func.openChargeLayer();
    this.onClickClose();
  }
}
