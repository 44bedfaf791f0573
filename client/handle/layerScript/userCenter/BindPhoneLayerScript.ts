/*
 * Checks the phone, password and code the player enters and binds them to his account. The scene
 * decides the route: signed web requests in the login scene, the socket anywhere else. On the
 * socket a binding ends in finish, either through takeBinding or, if the answer was lost, through
 * player info that already carries a phone. On the web route respSendCode tells the outcome, and
 * closes the view after a successful binding.
 */
import { AgreeNodeScript } from '@game/client/handle/login/gates/AgreeNodeScript';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { HttpUtil } from '@game/client/net/HttpUtil';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { settings } from '@game/client/settings';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { amountText } from '@game/client/util/amountText';
import { askForCode } from '@game/client/util/askForCode';
import { countToResend } from '@game/client/util/Components/time/countDown';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, closeViews, isInScene, open, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { BindResult, isPasswordLength } from '@game/common/data/profile';
import { CodePurpose, CodeResult, VERIFY_CODE_LENGTH } from '@game/common/data/verifyCode';
import { phoneBindSign } from '@game/common/phoneBindSign';
import { CmdCode, buildProto, type LoginServerAccountsBindResp } from '@game/common/proto';
import { EditBox, Label, Node, bind, clock } from '@game/engine';
import { FROM_CENTRE } from './profile';
import { parseJson } from '@game/common/parseJson';

const EMPTY_AFTER_SECONDS = 0.6;
const ALREADY_BOUND = '该手机号码已经绑定过账号!';
const FAILED = '请求失败，请稍后再试';
/**
 * A code that isn't listed here falls back to FAILED in respSendCode.
 */
const CODE_TEXTS: Partial<Record<number, string>> = { 1: '发送成功', 2: ALREADY_BOUND, 3: ALREADY_BOUND };

const getSign = (params: Record<string, string>) => phoneBindSign(params, settings.phoneBindKey);
const isLoggedOut = () => isInScene(ConstantVals.LONGINSCENENAME);

/** Ties a phone and a password to the account: over the socket, or by the web API in the login scene. */
export class BindPhoneLayerScript extends WebsocketComponent {
  phoneEdit = bind(EditBox);
  pwdEdit = bind(EditBox);
  pwd2Edit = bind(EditBox);
  verCodeEdit = bind(EditBox);
  phoneTip = bind(Label);
  pwdTip = bind(Label);
  verTip = bind(Label);
  timeLab = bind(Label);
  getVerSpr = bind(Node);
  getVerCodeBtn = bind(Node);
  agree_node = bind(AgreeNodeScript);
  p_awardLabel = bind(Label);

  /**
   * Set in start from the data the view was opened with; it makes the back button reopen the user
   * centre.
   */
  private _backPersonal = false;

  override onLoad(): void {
    this.listen(CmdCode.LOGIN_FETCH_VERIFY_CODE, buildProto.LoginServerFetchVerifyCodeResp, ({ respcode }) =>
      this.respSendCode(respcode),
    );
    // The phone may be bound though the answer to that was lost.
    this.listen(CmdCode.LOGIN_FETCH_PLAYER_INFO, buildProto.LoginServerPlayInfoResp, ({ mobilephone }) => {
      if (mobilephone) this.finish();
    });
    // Browsers fill such fields in by themselves.
    this.scheduleOnce(() => {
      for (const box of [this.phoneEdit, this.pwdEdit, this.pwd2Edit, this.verCodeEdit]) box.string = '';
    }, EMPTY_AFTER_SECONDS);
    // Before the first login nobody knows the amount.
    const award = GameUtil.getBindPhoneAwardNum();
    this.p_awardLabel.string = `${award > 0 ? amountText(award) : ''}幸运豆`;
    if (isLoggedOut()) closeViews(ViewConstantVals.REALNAME);
  }

  override start(): void {
    this._backPersonal = PopDataLayer.of(this).data === FROM_CENTRE;
    this.hideTips();
    this.getVerSpr.active = false;
  }

  override onDestroy(): void {
    GameUtil.checkNodeIsHallPopView(this.node);
  }

  onClickGetVerCodeBtn(): void {
    if (!isLoggedOut() && !this.isCanGetVerCode()) return;
    this.showWaiting(true);
    // Both routes promise whether the code was sent, so one countdown serves them both.
    void countToResend(this, isLoggedOut() ? this.post('getCode') : this.askForCode(), {
      show: left => (this.timeLab.string = `${left}`),
      onEnd: () => this.showWaiting(false),
    });
  }

  onClickSureBtn(): void {
    // The checks stop at the first refusal, so one tip shows at a time. isCanGetVerCode has to
    // come first, because it also hides the tips of the last attempt.
    if (!this.isCanGetVerCode() || !this.hasCode() || !this.agree_node.checkIsAgreement()) return;
    const code = this.verCodeEdit.string;
    if (isLoggedOut()) {
      // respSendCode takes this layer away again; post calls it after a success and after a
      // refusal alike.
      void ResourceLoadUtil.openLoadLayer();
      void this.post('bind', { code, pwd: LoginManger.lastPswd ?? '' });
      return;
    }
    const body = { status: 0, info: this.phoneEdit.string, passwd: this.pwdEdit.string, verifycode: code };
    const binding = request(
      CmdCode.LOGIN_ACCOUNTS_BIND,
      buildProto.LoginServerAccountsBindResp,
      buildProto.LoginServerAccountsBindReq,
      body,
    );
    void playTurn(this, binding, {
      // Passes on the phone as it was sent, since the field may have been edited before the reply
      // comes.
      present: (_, reply) => this.takeBinding(reply, body.info),
      // Without an answer the binding may still have been made. The player info settles it: if it
      // holds a phone, the listener in onLoad finishes the view. An answered request needs no such
      // question.
      refresh: wasAnswered => wasAnswered || ask(CmdCode.LOGIN_FETCH_PLAYER_INFO),
    });
  }

  onClickBack(): void {
    if (this._backPersonal) open(ViewConstantVals.USERCENTER);
    closeViews(ViewConstantVals.BINDINGPHONE);
  }

  private isCanGetVerCode(): boolean {
    const [phone, password] = [this.phoneEdit.string, this.pwdEdit.string];
    this.hideTips();
    if (!phone) return this.refuse(this.phoneTip, '*手机号不能为空');
    // Eleven digits in all: a 1, then one of 3 to 9, then nine more. A number that begins with 12
    // is refused.
    if (!/^1[3-9]\d{9}$/.test(phone)) return this.refuse(this.phoneTip, '*手机格式错误');
    if (!password) return this.refuse(this.pwdTip, '*密码不能为空');
    if (!isPasswordLength(password)) return this.refuse(this.pwdTip, '*密码长度6-32位');
    return password === this.pwd2Edit.string || this.refuse(this.pwdTip, '*两次密码输入不一致');
  }

  private hasCode(): boolean {
    const { length } = this.verCodeEdit.string;
    // An empty field and a code of the wrong length get different words, though both are refused.
    return length === VERIFY_CODE_LENGTH || this.refuse(this.verTip, length ? '*验证码长度6位' : '*验证码不能为空');
  }

  /**
   * Always gives false, so a check can show its tip and fail in one expression.
   */
  private refuse(tip: Label, text: string): false {
    tip.string = text;
    tip.node.active = true;
    return false;
  }

  private hideTips(): void {
    for (const tip of [this.phoneTip, this.pwdTip, this.verTip]) tip.node.active = false;
  }

  private showWaiting(isWaiting: boolean): void {
    this.getVerSpr.active = isWaiting;
    this.getVerCodeBtn.active = !isWaiting;
  }

  private async askForCode(): Promise<boolean> {
    const reply = await askForCode(this, CodePurpose.BIND_PHONE, this.phoneEdit.string);
    // No reply counts as not sent.
    return reply?.respcode === CodeResult.SENT;
  }

  /** Gives whether it was done. */
  private async post(action: 'getCode' | 'bind', fields: Record<string, string> = {}): Promise<boolean> {
    // The signature is made over exactly these fields and added only when sending, so a new field
    // belongs in here to be covered by it. `ts` is in whole seconds: a clock of 1500 ms gives "1".
    const params = {
      account: LoginManger.lastAccount ?? '',
      phone: this.phoneEdit.string,
      ...fields,
      ts: `${Math.floor(clock.now() / 1000)}`,
      channelId: ConstantVals.channelId,
    };
    const url = `${GameUtil.getValForKey(ConstantVals.WWWAPI)}/index.php/Api/PhoneBind/${action}`;
    const text = await HttpUtil.sendAsyncPost(url, { ...params, sign: getSign(params) });
    // A missing body is read as an empty object, and so is a parse that gives nothing. Neither has
    // a status, so the player is told FAILED; a status other than success shows the server's own
    // message.
    const { status, msg } = parseJson<{ status?: string; msg?: string }>(text ?? '{}') ?? {};
    // Only a binding closes the view. After a code was sent the form must stay open for typing it
    // in.
    if (status === 'success') this.respSendCode(CodeResult.SENT, msg, action === 'bind');
    else this.respSendCode(CodeResult.FAILED, status ? msg : FAILED);
    return status === 'success';
  }

  private respSendCode(code: number, message?: string, closes = false): void {
    ResourceLoadUtil.closeLoadLayer();
    // An empty message counts as none, so the text for the code is used instead.
    tell(message || (CODE_TEXTS[code] ?? FAILED));
    if (closes) closeViews(ViewConstantVals.BINDINGPHONE);
  }

  private finish(): void {
    GameUtil.queryActIconList(true);
    open(ViewConstantVals.BINDINGPHONESUCC);
    closeViews(ViewConstantVals.BINDINGPHONE);
  }

  private takeBinding({ flag, score }: LoginServerAccountsBindResp, phone: string): void {
    if (flag === BindResult.WRONG_CODE) tell('验证码输入错误');
    if (flag === BindResult.TAKEN) tell('该手机号已被绑定,请重新输入');
    if (flag !== BindResult.BOUND) return;
    // Has to precede finish, which opens the success view, and that view reads the phone from
    // userInfo when it starts.
    GameUtil.userInfo.mobilePhone = phone;
    this.finish();
    // `score` is the award and not the new total, so it is added to the known score: 5000 and an
    // award of 2000 show 7000.
    BackpackManager.refreshHallAllScore(GameUtil.userInfo.serverScore + score);
    ask(CmdCode.LOGIN_FETCH_PLAYER_INFO);
    GameUtil.onShowAwardLayer([{ id: ConstantVals.PROPDATA_LUCKYSCORE, cnt: score }]);
  }
}
