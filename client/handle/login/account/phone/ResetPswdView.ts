/*
 * Takes a new password typed twice and posts it with the phone and the code that the first step
 * proved. Both values must be set on the view before the button is used. After a success the
 * player is logged in with the new password.
 */
import { bind, Button, EditBox, Label } from '@game/engine';
import { LOGINVIEWNAME, switchLoginView } from '../../LoginUtil';
import { hasAgreed } from '../../scene/startLogin';
import { passwordChecks, WebForm } from './WebForm';

/** The second step to a new password: the player chooses it, and is logged in with it. */
export class ResetPswdView extends WebForm {
  p_lbPswd = bind(Label);
  p_lbRePswd = bind(Label);
  p_edPswd = bind(EditBox);
  p_edRePswd = bind(EditBox);
  p_btnSend = bind(Button);

  /** Handed over from the first step. */
  mobilePhone = '';
  verifyCode = '';

  protected get complaints(): Label[] {
    return [this.p_lbPswd, this.p_lbRePswd];
  }

  async okAndLoginClick(): Promise<void> {
    const isFilled = this.passes(...passwordChecks(this, '*请重复输入密码'));
    if (!isFilled || !hasAgreed()) return;
    // The phone is made text whatever was handed over, and both values are fixed before the
    // request runs.
    const [phone, password] = [String(this.mobilePhone), this.p_edPswd.string];
    const fields = {
      mobilePhone: phone,
      mobilePasswd: password,
      mobilePasswd2: this.p_edRePswd.string,
      verifyCode: this.verifyCode,
    };
    const onRefused = (message: string) => this.complain(this.p_lbPswd, message);
    // If the service took this pair but the login failed, another press repeats the login without
    // posting the reset again.
    await this.postAndLogIn('resetPwd', fields, { phone, password, button: this.p_btnSend, onRefused });
  }

  backClick(): void {
    switchLoginView(LOGINVIEWNAME.GETBACKPSWDVIEW);
  }
}
