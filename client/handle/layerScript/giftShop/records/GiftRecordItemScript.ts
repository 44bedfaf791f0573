/*
 * Shows one entry of the exchange history, either a web order or a fragment exchange. show fills
 * the labels and keeps what a later tap needs; onClickSend then tells the note directly or, for a
 * card, opens the view that fetches its number and secret.
 */
import { signature } from '@game/client/net/HttpUtil';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { GoodsType, OrderStatus } from '@game/common/data/giftShop';
import { bind, Button, Label } from '@game/engine';
import { noteText } from '../shopApi';
import { FRAGMENT_ORDER, type RecordEntry } from './history';

/**
 * A delivered order has no text here, so its status label is hidden and the button shows instead.
 */
const STATUS_TEXTS: Partial<Record<string, string>> = {
  [OrderStatus.WAITING]: '未发货',
  [OrderStatus.ON_ITS_WAY]: '发货中',
  [OrderStatus.CANCELLED]: '已撤销',
};

/** A row of the exchange records. A delivered order has a button for its note. */
export class GiftRecordItemScript extends ResourceKeepComponent {
  orderLab = bind(Label);
  nameLab = bind(Label);
  timeLab = bind(Label);
  statusLab = bind(Label);
  sendBtn = bind(Button);

  note = '';
  type = '';
  sign = '';
  id = '';
  isHideBindPhoneBtn = false;

  show(entry: RecordEntry, isHideBindPhoneBtn = false): void {
    const { orderID, shopName, timeStr, status, id = '', typeID = '' } = entry;
    const isFragments = orderID === FRAGMENT_ORDER;
    const statusText = isFragments ? '兑换成功' : STATUS_TEXTS[status];
    this.orderLab.string = isFragments ? '晶石商城' : orderID;
    this.nameLab.string = shopName;
    this.timeLab.string = timeStr;
    this.statusLab.string = statusText ?? '';
    this.statusLab.node.active = statusText !== undefined;
    this.sendBtn.node.active = status === OrderStatus.DELIVERED;
    // The signature is made here and handed on with the order, so the card view sends this one
    // with its requests.
    Object.assign(this, { note: noteText(entry), type: typeID, sign: signature(), id, isHideBindPhoneBtn });
  }

  onClickSend(): void {
    if (Number(this.type) !== GoodsType.CARD) return tell(this.note);
    const { sign, id, isHideBindPhoneBtn } = this;
    // The order ID is read back from its label, which must therefore hold the bare ID.
    open(ViewConstantVals.GIFTCHECKPWDCODE, { sign, id, orderid: this.orderLab.string, isHideBindPhoneBtn });
  }
}
