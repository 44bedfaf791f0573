/*
 * Fetches the note of one card order, whose signature and IDs arrive as the view's data. Usually
 * the player has a code sent to the bound phone and types it in; where the shop asks for no code,
 * start hides those controls and fetches at once. Success closes the view and tells the note, and
 * a failure leaves it open for another try.
 */
import { holdLoadLayer } from '@game/client/util/tips/waitLayers';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { MySdk } from '@game/client/sdk/MySdk';
import { countToResend } from '@game/client/util/Components/time/countDown';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, bindAll, Button, EditBox, Label, Node } from '@game/engine';
import { askForCode, getFromShop, noteText, SUCCESS } from '../shopApi';

interface NoteReply {
  isok: string;
  msg: string;
  data: { note1?: string; note2?: string };
}

/** Shows the number and secret of a delivered card, for a code that the bound phone receives. */
export class GiftShopCheckPWDScript extends ResourceKeepComponent {
  yzmEdit = bind(EditBox);
  sendCodeBtn = bind(Button);
  /** The button's idle look, and its count-down. */
  sendBtnStatusArr = bindAll(Node);
  errTips = bind(Label);
  p_getCardBtn = bind(Button);
  p_hideNod = bindAll(Node);

  private _sign = '';
  private _nid = '';
  private _orderid = '';
  private _isHideBindPhoneBtn = false;

  override start(): void {
    this.showWaiting(false);
    const order = PopDataLayer.of(this, ViewConstantVals.GIFTCHECKPWDCODE).data;
    // An incomplete order leaves the fields empty and fetches nothing.
    if (!order?.sign || !order.id || !order.orderid) return;
    this._sign = order.sign;
    this._nid = order.id;
    this._orderid = order.orderid;
    if (!order.isHideBindPhoneBtn) return;
    this._isHideBindPhoneBtn = true;
    for (const node of this.p_hideNod) node.active = false;
    this.p_getCardBtn.node.setPosition(0, 0);
    void this.fetchNote();
  }

  onClickSendCodeEvent(): void {
    const { mobilePhone } = GameUtil.userInfo;
    if (!mobilePhone) return this.complain('请先前往个人中心绑定手机号码');
    const label = this.sendBtnStatusArr[1].component(Label);
    // Blocks the button before the request goes out, so a second tap can't ask for another code
    // meanwhile. onEnd frees it again.
    this.showWaiting(true);
    const params = { sign: this._sign, from: 'note' };
    // The phone is named in Qzone alone; elsewhere the shop sends the code to the bound phone.
    void countToResend(this, askForCode(MySdk.ins.getIsQzone() ? mobilePhone : undefined, params, tell), {
      to: 1,
      show: left => (label.string = `${left}S重新发送`),
      onEnd: () => this.showWaiting(false),
    });
  }

  onClickCheckCodeEvent(): void {
    this.errTips.node.active = false;
    if (this._isHideBindPhoneBtn || this.yzmEdit.string) void this.fetchNote();
    else this.complain('*验证码不能为空！');
  }

  onClickCloseEvent(): void {
    closeViews(ViewConstantVals.GIFTCHECKPWDCODE);
  }

  private async fetchNote(): Promise<void> {
    const release = holdLoadLayer();
    const query = { sign: this._sign, id: this._nid, orderid: this._orderid, verify: this.yzmEdit.string };
    // The two defaults cover a reply that can't be read and one without data, as a refusal may be.
    const { isok, msg, data = {} } = (await getFromShop<NoteReply>('note.php', query)) ?? {};
    release();
    if (isok === SUCCESS) this.onClickCloseEvent();
    const text = isok === SUCCESS ? noteText(data) : msg;
    // A lost reply has neither success nor msg, so nothing is said and the typed code stays in its
    // field.
    if (text) tell(text);
  }

  private showWaiting(isWaiting: boolean): void {
    this.sendCodeBtn.interactable = !isWaiting;
    // False picks look 0, the idle one, and true picks look 1, the count-down.
    this.sendBtnStatusArr.forEach((look, index) => (look.active = index === Number(isWaiting)));
  }

  private complain(text: string): void {
    this.errTips.string = text;
    this.errTips.node.active = true;
  }
}
