import { holdLoadLayer } from '@game/client/util/tips/waitLayers';
import type { HttpParams } from '@game/client/net/HttpUtil';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { countToResend } from '@game/client/util/Components/time/countDown';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { ShopItem } from '@game/common/data/giftShop';
import { bind, events, Label, log, Node, PageView, Prefab, Sprite } from '@game/engine';
import { askForCode, postToShop, shopUrl, SUCCESS } from '../shopApi';
import { fillPages } from './GiftLayerMainPageScript';
import { GiftLayerMainPropScript, type PickedItem } from './GiftLayerMainPropScript';
import { type Contact, type FormRules, OrderForm } from './OrderForm';

const NO_CONTACT: Contact = { userName: '', tel: '', addr: '', detailAddr: '', verifyCode: '' };

/** The shop item; the prop that pays for it, if crystal vouchers don't; and where the order was begun. */
export const emptyOrder = () => ({ propID: '', itemID: '', from: '' });

export const hasPhoneLength = (text: string) => text.length === 11;

/** Takes over what an order's reply says is left of the crystal vouchers. */
export function setCrystals(count: number): void {
  if (Number.isNaN(count)) return;
  BackpackManager.setUserItemInfo(ConstantVals.PROPDATA_SJLQ, count);
  GameUtil.userInfo.crystalNum = count;
  events.emit(ConstantVals.UPDATEUSERINFO);
}

/** What the web shop's two views share: pages of cells, and the panel on which one of them is ordered. */
export abstract class WebShopView extends WebsocketComponent {
  mainPage = bind(PageView);
  pagePre = bind(Prefab);
  propPre = bind(Prefab);
  exchangeNode = bind(Node);
  exchangePropSp = bind(Sprite);
  exchangePropName = bind(Label);
  exchangeTypeNode1 = bind(OrderForm);
  exchangeTypeNode2 = bind(OrderForm);
  exchangeTypeNode3 = bind(OrderForm);

  protected _propInfo = emptyOrder();
  /** Further fields of a request for a code. */
  protected readonly codeParams: HttpParams = {};

  protected abstract get rules(): FormRules;
  protected abstract onShowTip(text: string): void;
  /** Puts the list away, and shows the form that the item needs. */
  protected abstract askFor(item: PickedItem): void;
  /** The seconds until the form may send another code; 0 once it may. */
  protected abstract showWait(label: Label, left: number): void;
  /** After a successful order, also when the view has gone meanwhile. */
  protected abstract onOrdered(crystalsLeft: number, paidWithProp: boolean): void;
  /** After an order that was taken, or may have been. What is refused leaves its form as it was filled in. */
  protected onTaken(): void {}

  protected get forms(): OrderForm[] {
    return [this.exchangeTypeNode1, this.exchangeTypeNode2, this.exchangeTypeNode3];
  }

  /** The code goes to the number that the player types, and not to the bound one. */
  protected get sendsToTypedPhone(): boolean {
    return MySdk.ins.getIsQzone();
  }

  override onLoad(): void {
    events.on(ConstantVals.GIFTEXCHANGEITEMCLICK, this.openExchange, this);
    // The player may bind his phone from the form.
    events.on(ConstantVals.UPDATEUSERINFO, this.showOpenForms, this);
  }

  onClickSendPhoneCode(_event: unknown, formNumber: string): void {
    const form = this.forms[Number(formNumber) - 1];
    const { phone, sendCodeBtn, phoneCodeLab } = form;
    const typed = this.sendsToTypedPhone ? phone.string : undefined;
    if (typed !== undefined && !hasPhoneLength(typed)) return this.onShowTip('请认真填写手机号码');
    const show = (left: number) => {
      sendCodeBtn.interactable = left === 0;
      this.showWait(phoneCodeLab, left);
    };
    const isSent = askForCode(typed, this.codeParams, text => this.onShowTip(text));
    void countToResend(form, isSent, { to: 1, show, onEnd: () => show(0) });
  }

  onClickBindPhone(): void {
    open(ViewConstantVals.BINDINGPHONE);
    closeViews(ViewConstantVals.GIFTLAYER);
  }

  async onClickExchangeSure(): Promise<void> {
    const form = this.forms.find(({ node }) => node.active);
    const fault = form?.faultBy(this.rules);
    if (fault) return this.onShowTip(fault);
    if (this.getBankClick()) return;
    this.setBankClick(true);
    await this.order(form?.contact ?? NO_CONTACT);
    // The second touch of a double tap can come after a quick reply.
    await this.wait(0.5);
    this.setBankClick(false);
  }

  protected showCells(items: readonly ShopItem[], perPage: number, bigPicture: 'big_img' | 'small_img'): void {
    const cells = items.map(item => {
      const cell = this.propPre.instantiate();
      void cell.component(GiftLayerMainPropScript).show(item, item[bigPicture]);
      return cell;
    });
    fillPages(this.mainPage, this.pagePre, cells, perPage);
  }

  protected showForm(form: OrderForm): void {
    const { mobilePhone } = GameUtil.userInfo;
    if (this.sendsToTypedPhone) form.show('请输入收到的短信验证码');
    else form.show(mobilePhone ? `请输入${GameUtil.onDealPhoneNum(mobilePhone)}收到的短信验证码` : undefined);
  }

  private showOpenForms(): void {
    for (const form of this.forms) if (form.node.active) this.showForm(form);
  }

  protected isWhole({ imgUrl, name, typeID, propID }: PickedItem): boolean {
    return [imgUrl, name, typeID, propID].every(value => value != null && value !== '');
  }

  private async openExchange(item: PickedItem): Promise<void> {
    if (!this.isWhole(item)) return this.onShowTip('礼品商城数据错误');
    const { imgUrl = '', name = '', propID, propCnt = 0 } = item;
    this._propInfo.propID = `${propID}`;
    this.exchangeNode.active = true;
    this.exchangePropName.string = name;
    this.askFor(item);
    GameUtil.warnOfShortage(ConstantVals.PROPDATA_SJLQ, Number(propCnt));
    const picture = await ResourceLoadUtil.loadSpriteFrameRemote(imgUrl, this.exchangePropSp);
    if (!picture) log.warn(`not find big img url : ${imgUrl}`);
    else if (this.isValid) this.exchangePropSp.node.active = true;
  }

  private async order({ userName, tel, addr, detailAddr, verifyCode }: Contact): Promise<void> {
    const { propID, itemID, from } = this._propInfo;
    const release = holdLoadLayer();
    log.info(`gift layer url = ${shopUrl('buy.php')}`);
    const reply = await postToShop<{ isok: string; msg: string; endsj: string }>('buy.php', {
      shopid: propID,
      name: userName,
      telphone: tel,
      receiveaddr: addr,
      detailaddr: detailAddr,
      verifyCode,
      itemid: itemID,
      from,
    });
    release();
    if (reply?.isok === SUCCESS || !reply?.msg) this.onTaken();
    if (reply?.isok === SUCCESS) this.onOrdered(Number.parseInt(reply.endsj ?? ''), itemID !== '');
    if (reply?.msg) this.onShowTip(reply.msg);
    else if (!reply?.isok) this.onShowTip('未收到兑换结果，请先查看兑换记录');
    // No reply tells of props that were spent or delivered, and an order whose reply is lost may still have been taken.
    GameUtil.sendQueryThinPackInfo();
  }
}
