/*
 * Takes a gift of backpack props from the form to the server. On start it asks for the player's
 * status, and the reply decides whether the form shows, or a button to bind a phone or set a safe
 * code. The thank button works in two steps: one tap looks up the name behind the id, and once
 * that name shows, the next opens the confirm dialog. The dialog's event leads to give(), which
 * reads the edit boxes again and sends the request.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { askForCode } from '@game/client/util/askForCode';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { RESEND_SECONDS, countDown } from '@game/client/util/Components/time/countDown';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { whenGiven } from '@game/client/util/Components/turn/whenGiven';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, closeViews, open, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { SAFE_CODE_LENGTH } from '@game/common/data/safeCode';
import { CodePurpose, CodeResult } from '@game/common/data/verifyCode';
import {
  CmdCode,
  buildProto,
  type LoginServerPropGiveVerifiedStatusResp,
  type LoginServerPropGiveResp,
} from '@game/common/proto';
import { Button, EditBox, Label, Node, Sprite, bind, events } from '@game/engine';
import { parseJson } from '@game/common/parseJson';

const WRONG_COUNT = '您输入的数量有误,请重新输入';
/**
 * Differs from 0, so fault() blocks no gift for want of attempts until a status with a positive
 * total sets the real number.
 */
const NO_LIMIT = -1;
const WITHOUT_CODE_ROW_Y = -60;

/** What the giver still lacks, with the note that says so. */
const LACKS = { phone: '* 必须绑定手机才能使用该功能', safeCode: '* 该功能需设置安全码', nothing: '' };

const askStatus = () => ask(CmdCode.LOGIN_SERVER_PROP_GIVE_VERIFIED_STATUS);
/**
 * Takes digits alone: "12" and "007" pass, while "0", "1.5", "-3" and an empty text fail.
 */
const isPositive = (text: string) => /^\d+$/.test(text) && Number(text) > 0;

/** Gives props from the backpack to another player, who is named by his game id. */
export class ThankLayerScript extends WebsocketComponent {
  idEdit = bind(EditBox);
  cntEdit = bind(EditBox);
  safeCodeEdit = bind(EditBox);
  verificationEdit = bind(EditBox);
  nameLab = bind(Label);
  tipsLab = bind(Label);
  safeCodeSp = bind(Sprite);
  phoneBtn = bind(Node);
  safeCodeBtn = bind(Node);
  thankBtn = bind(Button);
  sendVerificationCodeBtn = bind(Button);
  verificationCodeNode = bind(Node);
  timeLab = bind(Label);
  /** The code button's faces: first request, counting down, request again. */
  getVerCode = bind(Node);
  getVerCode1 = bind(Node);
  getVerCode2 = bind(Node);
  mainNode = bind(Node);
  giveCntNode = bind(Node);
  giveCntLab = bind(Label);

  itemID = 0;
  allCnt = 0;

  private _friendName = '';
  private _bShowVerificationCodeNode = true;
  private _leftGiveCnt = NO_LIMIT;

  override onLoad(): void {
    this.listen(
      CmdCode.LOGIN_SERVER_PROP_GIVE_VERIFIED_STATUS,
      buildProto.LoginServerPropGiveVerifiedStatusResp,
      this.showStatus,
    );
    // Setting the safe code was the last thing lacking, so the form opens at once, without another
    // status request.
    events.on(ConstantVals.SETSAFECODESUCC, () => this.showForm('nothing'), this);
    events.on(ConstantVals.SURETHINKINFO, this.give, this);
  }

  override start(): void {
    askStatus();
    const { itemID, cnt } = PopDataLayer.of(this, ViewConstantVals.THANKLAYER).data;
    this.itemID = itemID;
    this.allCnt = cnt;
    const config = GameUtil.getValForKey('open_phone');
    // Without the setting the code row is on. With it, only an `open` of 1 keeps the row:
    // {"open":0} hides it, and so does a setting that has no `open`.
    this._bShowVerificationCodeNode = !config || Number(parseJson<{ open?: number }>(config)?.open) === 1;
  }

  /**
   * The visible name label marks the step: while it is hidden a tap looks the player up, and once
   * it shows a tap confirms. A fault stops both.
   */
  onClickThankBtn(): void {
    const fault = this.fault();
    if (fault) tell(fault);
    else if (this.nameLab.node.active) this.confirm();
    else void this.lookUp();
  }

  onClickAllBtn(): void {
    this.cntEdit.string = `${this.allCnt}`;
  }

  async onClickVerificationCodeBtn(): Promise<void> {
    const reply = await askForCode(this, CodePurpose.GIVING, `${GameUtil.userInfo.dwUserID}`);
    if (!reply) return;
    if (reply.respcode === CodeResult.SENT) return this.waitForCode();
    if (reply.respcode !== CodeResult.NO_PHONE) return tell('获取验证码错误,请重新尝试');
    tell('未绑定手机号码,请前往个人中心进行绑定');
    // The server knows of no bound phone, so the number kept on the client is emptied to agree
    // with it.
    GameUtil.userInfo.mobilePhone = '';
  }

  onClickIDEditBoxBegin(): void {
    // A name found for the old id may not fit the new one. With the label hidden, the next tap on
    // the thank button looks up again.
    this.nameLab.node.active = false;
  }

  checkCount(): void {
    // This only warns. The text stays as typed, and confirm() later cuts a count that is too high.
    const count = this.cntEdit.string;
    if (!isPositive(count) || Number(count) > this.allCnt) tell(WRONG_COUNT);
  }

  checkSafeCode(): void {
    if (this.safeCodeEdit.string.length !== SAFE_CODE_LENGTH) tell('安全码输入有误');
  }

  onClickPhoneBtn(): void {
    this.onClickCancleBtn();
    open(ViewConstantVals.BINDINGPHONE);
  }

  onClickSafeCodeBtn(): void {
    // This view stays open underneath, unlike on the way to the phone binding, because it waits
    // for SETSAFECODESUCC to show the form.
    open(ViewConstantVals.SAFECODELAYER);
  }

  onClickCancleBtn(): void {
    closeViews(ViewConstantVals.THANKLAYER);
  }

  /**
   * Read from the backpack at each use, since the stock can change after `allCnt` was handed over.
   * An item that is gone counts as 0.
   */
  private get owned(): number {
    return BackpackManager.getUserItemInfo(this.itemID)?.nCnt ?? 0;
  }

  private showStatus({
    hasBindPhone,
    hasGivePwd,
    verified,
    totalGiveCount,
    leftGiveCount,
  }: LoginServerPropGiveVerifiedStatusResp): void {
    if (!hasBindPhone) return this.showForm('phone');
    this.showForm(hasGivePwd ? 'nothing' : 'safeCode', verified);
    // Must follow showForm(), which enables the button when nothing is lacking. A total of 0
    // disables it again; a negative total leaves it enabled and hides the counter.
    this.thankBtn.interactable = totalGiveCount !== 0;
    this.giveCntNode.active = totalGiveCount > 0;
    if (totalGiveCount <= 0) return;
    // Shows the used attempts before the total: with 5 in total and 3 left it reads "2_5".
    this.giveCntLab.string = `${totalGiveCount - leftGiveCount}_${totalGiveCount}`;
    this._leftGiveCnt = leftGiveCount;
  }

  private showForm(lack: keyof typeof LACKS, isVerified = false): void {
    const isReady = lack === 'nothing';
    this.phoneBtn.active = lack === 'phone';
    this.safeCodeBtn.active = lack === 'safeCode';
    this.safeCodeEdit.node.active = isReady;
    this.verificationCodeNode.active = isReady && this._bShowVerificationCodeNode && !isVerified;
    // The main node moves only when the form is ready and has no code row; in the other cases it
    // sits at 0.
    this.mainNode.y = isReady && !this.verificationCodeNode.active ? WITHOUT_CODE_ROW_Y : 0;
    this.tipsLab.string = LACKS[lack];
    if (isReady) this.thankBtn.interactable = true;
    void this.loadSpriteFrame(`fish/bag/bagRes/${lack === 'phone' ? 'wz_sjbd' : 'wz_aqm'}`, this.safeCodeSp);
  }

  private fault(): string | undefined {
    if (this._leftGiveCnt === 0) return '答谢次数不足,提升vip可获得更多答谢次数';
    if (!isPositive(this.idEdit.string)) return '请输入好友的ID';
    if (!this.cntEdit.string) return '请输入数量';
    // A count above the stock passes here on purpose of confirm(), which lowers it; only an empty
    // stock is refused.
    if (!isPositive(this.cntEdit.string) || this.owned === 0) return WRONG_COUNT;
    if (!this.safeCodeEdit.string) return '请输入安全码';
    return this.verificationCodeNode.active && !this.verificationEdit.string ? '请输入验证码' : undefined;
  }

  private async lookUp(): Promise<void> {
    const body = { gameId: Number(this.idEdit.string) };
    const reply = await this.askLoginData(
      CmdCode.USERINFO_GETCOMMONINFO,
      buildProto.GetUserCommonInfoResp,
      buildProto.GetUserCommonInfoReq,
      body,
    );
    // Without a reply the name stays hidden, so the next tap tries the lookup again.
    if (!reply) return;
    this._friendName = reply.userNickName;
    this.nameLab.string = `昵称:${reply.userNickName}`;
    this.nameLab.node.active = true;
  }

  private confirm(): void {
    // With 50 typed and 30 owned, the count becomes 30 and `leftCount` 0. It is written back to
    // the box because give() takes it from there.
    const count = Math.min(Number(this.cntEdit.string), this.owned);
    this.cntEdit.string = `${count}`;
    open(ViewConstantVals.THANKINFOLAYER, {
      id: this.idEdit.string,
      name: this._friendName,
      propName: BackpackManager.getUserItemInfo(this.itemID)?.backpackItemInfo.sName,
      count: `${count}`,
      leftCount: this.owned - count,
    });
  }

  private give(): void {
    const giveCount = Number(this.cntEdit.string);
    // The verification code goes out empty while its row is hidden. `giveAll` is true only when
    // the count equals the stock at this moment: 30 of 30, but not 29.
    const gift = request(
      CmdCode.LOGIN_SERVER_PROP_GIVE,
      buildProto.LoginServerPropGiveResp,
      buildProto.LoginServerPropGiveReq,
      {
        propId: this.itemID,
        toGameId: Number(this.idEdit.string),
        giveCount,
        givePwd: this.safeCodeEdit.string,
        verifyCode: this.verificationCodeNode.active ? this.verificationEdit.string : '',
        giveAll: giveCount === this.owned,
      },
    );
    // Both ways to an outcome end in takeOutcome(): the reply itself, or, when the reply is lost,
    // the callback given to whenGiven() with the item and count.
    void playTurn(this, gift, {
      present: (_, reply) => this.takeOutcome(reply),
      onLost: whenGiven(this, { id: this.itemID, count: giveCount }, () => this.takeOutcome({ success: true })),
      // Without an answer the attempts left are uncertain, so the status is asked for again.
      refresh: wasAnswered => wasAnswered || askStatus(),
    });
  }

  private takeOutcome({ success }: LoginServerPropGiveResp): void {
    // After a refusal the form stays open with what was typed.
    if (!success) return;
    tell('答谢成功,被答谢玩家需在邮件中领取!');
    events.emit(ConstantVals.RELOADBACKPACK);
    this.onClickCancleBtn();
  }

  private waitForCode(): void {
    const showFace = (shown: Node) => {
      for (const face of [this.getVerCode, this.getVerCode1, this.getVerCode2]) face.active = face === shown;
      // The button is dead only while the seconds run, so no second code can be requested from it
      // before the countdown ends.
      this.sendVerificationCodeBtn.interactable = shown !== this.getVerCode1;
    };
    tell('发送成功');
    showFace(this.getVerCode1);
    countDown(this, {
      from: RESEND_SECONDS,
      show: left => (this.timeLab.string = `${left}`),
      onEnd: () => showFace(this.getVerCode2),
    });
  }
}
