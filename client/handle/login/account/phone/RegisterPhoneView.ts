/*
 * Registers a phone number with a code and a password typed twice, and then logs in with the pair.
 * The form is checked locally first, then the agreement, and only then is anything posted. A
 * refusal by the service is sorted by its wording to the label of a field, or shown as a tip.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, Button, EditBox, Label } from '@game/engine';
import { LoginUtil, LOGINVIEWNAME, switchLoginView } from '../../LoginUtil';
import { hasAgreed } from '../../scene/startLogin';
import { CodeForm } from './CodeForm';
import { passwordChecks } from './WebForm';

/** Makes an account for a phone number, and logs in with it. */
export class RegisterPhoneView extends CodeForm {
  p_lbPswd = bind(Label);
  p_lbRePswd = bind(Label);
  p_edPswd = bind(EditBox);
  p_edRePswd = bind(EditBox);
  p_btnReg = bind(Button);

  protected readonly phonePattern = /1\d{8}/;

  protected get complaints(): Label[] {
    return [this.p_lbPhone, this.p_lbVerify, this.p_lbPswd, this.p_lbRePswd];
  }

  getVerifyCodeClick(): Promise<void> {
    return this.requestCode('registerSendCode', message => this.showRefusal(message));
  }

  async regAndLoginClick(): Promise<void> {
    // The order decides which complaint appears, since only the first fault is shown: with both
    // code and password empty, the player reads about the code. The phone check gives no text, so
    // its label shows the one it already holds.
    const isFilled = this.passes(
      [!this.hasPhone, this.p_lbPhone],
      [this.p_edVerify.string === '', this.p_lbVerify, '*验证码不能为空'],
      ...passwordChecks(this, '*请输入确认密码'),
      [!this._reVerifyInfo, this.p_lbVerify, '*验证码错误！'],
    );
    // The agreement comes after the form, so its reminder doesn't appear on top of a complaint
    // about a field.
    if (!isFilled || !hasAgreed()) return;
    // Both are read before the request, so the login uses what was posted even if the fields
    // change meanwhile.
    const [phone, password] = [this.p_edPhone.string, this.p_edPswd.string];
    const fields = {
      mobilePhone: phone,
      verifyCode: this.p_edVerify.string,
      logPass: password,
      logPass2: this.p_edRePswd.string,
      mac: GameUtil.getMachineId(),
      sperader: ConstantVals.channelId,
      phone: this._reVerifyInfo?.phone,
    };
    const onRefused = (message: string) => this.showRefusal(message);
    await this.postAndLogIn('register', fields, { phone, password, button: this.p_btnReg, onRefused });
  }

  backClick(): void {
    if (MySdk.ins.getLoginType() === MySdk.ins.tpWXLoginType) return switchLoginView(LOGINVIEWNAME.WXLOGINVIEW);
    switchLoginView(LoginUtil.LoginBtnClickView.PHONE_REGBACK_CLICK ?? LOGINVIEWNAME.LOGINVIEW);
  }

  /** The server doesn't name the field, but its words do. */
  private showRefusal(message: string): void {
    // The first match wins, so the order matters: "手机号验证码错误" names both the phone and the code,
    // and goes under the code.
    const routes: [RegExp, Label][] = [
      [/验证码/, this.p_lbVerify],
      [/手机号|操作/, this.p_lbPhone],
      [/密码/, this.p_lbPswd],
    ];
    // Without a match the empty array leaves `label` undefined, and the message goes to the tip;
    // an empty message ends there too.
    const [, label] = routes.find(([words]) => words.test(message)) ?? [];
    if (label) this.complain(label, message);
    else void ResourceLoadUtil.openTips({ str: message });
  }
}
