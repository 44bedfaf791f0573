/*
 * Proves the ownership of a phone in two requests: one has a code sent, the other submits the
 * typed code together with the phone value from the first reply. A success opens the reset view
 * with the phone that the service returned and the same code, which the reset has to send again.
 */
import { MySdk } from '@game/client/sdk/MySdk';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { Label } from '@game/engine';
import { LoginUtil, LOGINVIEWNAME, switchLoginView } from '../../LoginUtil';
import { CodeForm } from './CodeForm';

/** The first step to a new password: the player proves that the phone is his. */
export class GetBackPswdView extends CodeForm {
  protected readonly phonePattern = /1[3-9]\d{9}/;

  protected get complaints(): Label[] {
    return [this.p_lbPhone, this.p_lbVerify];
  }

  getVerifyClick(): Promise<void> {
    return this.requestCode('forgetPwdSendCode', message => this.complain(this.p_lbPhone, message));
  }

  async nextClick(): Promise<void> {
    const verifyCode = this.p_edVerify.string;
    // Only the first fault is shown. The missing code reply comes last, so a player who typed a
    // code without requesting one is told that the code is wrong.
    const isFilled = this.passes(
      [!this.hasPhone, this.p_lbPhone, '*请输入正确的手机号'],
      [verifyCode === '', this.p_lbVerify, '*验证码不能为空'],
      [!this._reVerifyInfo, this.p_lbVerify, '验证码错误！'],
    );
    if (!isFilled) return;
    // `mobilePhone` is what the player typed, while `phone` is the value that came back with the
    // code request.
    const fields = { mobilePhone: this.p_edPhone.string, verifyCode, phone: this._reVerifyInfo?.phone };
    const reply = await this.post('forgetPwd', fields, { onRefused: text => this.complain(this.p_lbVerify, text) });
    if (reply) switchLoginView(LOGINVIEWNAME.RESETPSWDVIEW, { phone: reply.mobilePhone, verifyCode });
  }

  dontGetVerifyClick(): void {
    void PopLayerManger.popView(ViewConstantVals.LOGINPUBLICWECHATVIEW);
  }

  backClick(): void {
    const sdk = MySdk.ins;
    // These two login types have their own login views and take precedence over the configured
    // detour; the plain login view is the last resort.
    if (sdk.getLoginType() === sdk.tpWXLoginType) return switchLoginView(LOGINVIEWNAME.WXLOGINVIEW);
    if (sdk.getLoginType() === sdk.dontRegType) return switchLoginView(LOGINVIEWNAME.DONTREGLOGINVIEW);
    switchLoginView(LoginUtil.LoginBtnClickView.GETBACK_PSWD_CLICK ?? LOGINVIEWNAME.LOGINVIEW);
  }
}
