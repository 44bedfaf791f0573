/*
 * Runs a view with two pages, one with the ways to get help and one for feedback, of which
 * showPage shows one at a time. Server switches decide which buttons appear, and a server record
 * fills in the contacts. Notes and lock questions go through serviceApi. The lock itself is
 * changed in another view, whose event makes this one ask for the state again.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { ServiceSwitches } from '@game/client/util/records/sessionShapes';
import { closeViews, isOn, open, tell } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Button, EditBox, Label, Node, RichText, Sprite, bind, events, host, scenes } from '@game/engine';
import { askService, sendNote } from './serviceApi';

const LOCK_NEEDS_PHONE =
  '<color=#d98200>需在"个人资料"中绑定手机后,才可锁定本机</color><br/><br/><size=17 color=#a67c45>(绑定本机可提高账号安全,锁定后也可解锁本机)</size>';
/** A player who isn't logged in must say who he is, or nobody could answer him. */
const ASKS_FOR_SENDER = '您还未登录,请在留言中写明您的账号或手机号,以便我们与您联系';
/**
 * On a system without a prefix here clickPhone opens no dial link.
 */
const DIAL_PREFIXES: Partial<Record<string, string>> = { android: 'tel:', ios: 'telprompt://' };

/** Any other text in place of the service phone is a message to the player. */
const isNumber = (phone: string) => /^\d+(.\d*)?$/.test(phone);

/** The ways to reach the customer service, and the page for feedback and the machine lock. */
export class ServiceLayerScript extends ResourceKeepComponent {
  kefuHelpBtn = bind(Button);
  kefuHelp = bind(Node);
  feedBack = bind(Node);
  onlineSerBtn = bind(Node);
  servicePhoneBtn = bind(Node);
  feedBackBtn = bind(Node);
  feedBackTelNode = bind(Node);
  feedBackWXNode = bind(Node);
  feedBackQQQNode = bind(Node);
  feedBackQQNode = bind(Node);
  feedBackTipSp = bind(Sprite);
  feedBackTipLab = bind(Node);
  feedBackEdit = bind(EditBox);
  feedBackRich = bind(RichText);
  lockBtn = bind(Node);
  lockSp = bind(Sprite);

  private _bLockStatus = false;
  /**
   * True while a note is on its way, so that a second tap doesn't send it twice.
   */
  private isSending = false;

  override onLoad(): void {
    const phone = MySdk.ins.getServicePhone();
    // When the phone setting holds a message, the view closes at once and only the message is
    // shown. An empty setting passes, and clickPhone deals with it later.
    if (phone && !isNumber(phone)) {
      this.onClickClose();
      return tell(phone);
    }
    this.clickKeFu();
    // ServiceLockLayerScript emits this after a successful lock or unlock, so the button's picture
    // follows the new state.
    events.on(ConstantVals.SERVICELOCKEVENT, this.askLockState, this);
  }

  override start(): void {
    const switches = GameUtil.globalDataInfo.serviceOpenHttpStr?.service_btn_control;
    // Without any switches all three buttons show. Once there are switches, only '1' shows a
    // button, so a missing key hides it.
    const isShown = (key: string) => !switches || switches[key] === '1';
    this.onlineSerBtn.active = isShown('online_kefu');
    this.servicePhoneBtn.active = isShown('phone_kefu');
    this.feedBackBtn.active = isShown('fankui_kefu');
  }

  clickKeFu(): void {
    this.showPage(this.kefuHelp);
  }

  clickFish(): void {
    open(ViewConstantVals.FISHMAP);
  }

  clickFeedBack(): void {
    // Not awaited, so the page opens at once and the lock button catches up when the reply comes.
    void this.askLockState();
    this.showPage(this.feedBack);
    if (GameUtil.getIsLoginScene()) this.feedBackTipLab.component(Label).string = ASKS_FOR_SENDER;
    // Without this record there are no contacts to fill in, and the lock button follows a switch
    // until a successful askLockState sets it by the device.
    const record = GameUtil.globalDataInfo.serviceOpenHttpStr;
    if (record) this.showContacts(record);
    else this.lockBtn.active = isOn('room_bindPhone');
  }

  open800(): void {
    void PopLayerManger.popView(ViewConstantVals.CUSTOMSERVICE800VIEW, undefined, scenes.canvas);
  }

  clickPhone(): void {
    const phone = MySdk.ins.getServicePhone();
    const prefix = DIAL_PREFIXES[host.device.os];
    // The order matters: a text in place of a number is told and never dialled, and the dial link
    // is only the last resort.
    if (!isNumber(phone)) tell(phone || '暂未开通客服电话');
    else if (GameUtil.bWXApp()) MySdk.ins.wxCallPhone(phone);
    else if (prefix) host.openUrl(prefix + phone);
  }

  onClickFeedBackEditBegan(): void {
    this.feedBackTipLab.active = false;
  }

  onClickFeedBackEditEnd(): void {
    const { string: note, maxLength } = this.feedBackEdit;
    // The hint was hidden when editing began and comes back only if nothing was written.
    this.feedBackTipLab.active = !note;
    // With a limit of 200 and 30 characters written, 170 are left. Spaces at the ends count here,
    // though the commit trims them.
    if (note) this.feedBackRich.string = `(还可输入<color=#2b8a3e> ${maxLength - note.length} </color>字)`;
    else this.feedBackRich.string = `(还可输入${maxLength}字)`;
  }

  onClickFeedBackEditReturn(): void {
    if (this.feedBackEdit.string) this.onClickFeedBackEditEnd();
  }

  async onClickFeedBackCommit(): Promise<void> {
    // Brings the counter and the hint in line with the text before it is checked.
    this.onClickFeedBackEditEnd();
    const note = this.feedBackEdit.string.trim();
    if (!note) return tell('内容不能为空!');
    if (this.isSending) return;
    this.isSending = true;
    const { status, msg } = await sendNote(note);
    this.isSending = false;
    // A reply with neither field is what a failed request looks like. The note stays in the box
    // for another try.
    if (!status && !msg) return tell('提交失败，请稍后再试');
    if (msg) tell(msg);
    // Of the replies that get this far, only 'fail' keeps the note; after the others the box is
    // emptied and the counter starts again.
    if (status === 'fail') return;
    this.feedBackEdit.string = '';
    this.onClickFeedBackEditEnd();
  }

  async onClickLock(): Promise<void> {
    // Without a bound phone there is nowhere to send a code, so the player is told to bind one and
    // the server isn't asked.
    if (!GameUtil.userInfo.mobilePhone) return ResourceLoadUtil.openTips({ str: '', ritchStr: LOCK_NEEDS_PHONE });
    const { bindPhone, expire = 0 } = await askService('checkPhone');
    // The view may have been closed during the request. Number also accepts an expire that arrives
    // as text, because the lock view compares it with 0.
    if (this.isValid && bindPhone) open(ViewConstantVals.CUSTOMSERVICELOCK, { bindPhone, expire: Number(expire) });
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.CUSTOMSERVICEVIEW);
  }

  private showPage(shown: Node): void {
    for (const page of [this.kefuHelp, this.feedBack]) page.active = page === shown;
    this.kefuHelpBtn.interactable = false;
  }

  private showContacts({ kefu_tel, kefu_wxgzh, qq_group, kefu_qq }: ServiceSwitches): void {
    const texts = [kefu_tel, kefu_wxgzh, qq_group, kefu_qq];
    // Rows and texts are paired by index, so both lists must keep the same order. A row without a
    // text is hidden.
    [this.feedBackTelNode, this.feedBackWXNode, this.feedBackQQQNode, this.feedBackQQNode].forEach((row, index) => {
      row.active = Boolean(texts[index]);
      row.get('txt', Label).string = texts[index] ?? '';
    });
    // A picture needs a full pair of contacts, and the QQ pair wins if both are complete. With
    // neither pair the sprite stays as it is.
    const picture = (qq_group && kefu_qq && 'tip01_3') || (kefu_tel && kefu_wxgzh && 'tip01');
    if (picture) void this.loadSpriteFrame(`/fish/custom_service/yjfk/${picture}`, this.feedBackTipSp);
  }

  private async askLockState(): Promise<void> {
    const { status, data } = await askService('getShow', { spread_id: ConstantVals.channelId }, { view: this });
    // Without a success the button and its picture stay as they were.
    if (status !== 'success') return;
    this._bLockStatus = data?.moormachine === '1';
    // Awaited so that the button doesn't appear with the wrong picture; only then is it shown, and
    // only in a native app.
    await this.loadSpriteFrame(`/fish/custom_service/res/${this._bLockStatus ? 'wz_jsbj' : 'wz_sdbj'}`, this.lockSp);
    this.lockBtn.active = host.device.native;
  }
}
