/*
 * Takes a typed account and password, complains about an empty one, and passes a complete pair to
 * startWithTyped. The same class serves several layouts, whose buttons lead to guest or WeChat
 * logins or switch to other login views. What onLoad shows depends on the saved accounts, the
 * host's login type and a possible detour.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { MySdk } from '@game/client/sdk/MySdk';
import { bind, bindOptional, Button, EditBox, Label, Node } from '@game/engine';
import { LoginUtil, LOGINVIEWNAME, switchLoginView } from '../LoginUtil';
import { hasAgreed, hostOffersWeChat, savedAccounts } from '../scene/startLogin';
import { startAsGuest, startWithTyped, startWithWeChat } from '../scene/startLogin';

/** The account and password form, in all of its layouts. */
export class LoginNewView extends ResourceKeepComponent {
  p_lbAccount = bind(Label);
  p_lbPswd = bind(Label);
  p_edAccount = bind(EditBox);
  p_edPswd = bind(EditBox);
  p_eyesOpen = bind(Node);
  p_eyesClose = bind(Node);
  p_btnBack = bind(Node);
  p_btnLogin = bind(Button);
  p_wxBtn = bindOptional(Node);

  /** An account whose password has to be typed again. */
  knownAccount = '';

  override onLoad(): void {
    // Whoever opens the form must set knownAccount before this runs, or the box starts out empty.
    this.p_edAccount.string = this.knownAccount;
    // With a detour set, the back and WeChat buttons stay as the layout has them.
    if (LoginUtil.LoginBtnClickView.ACCOUNT_LIST_PHONELOGIN_CLICK) return;
    this.p_btnBack.active = savedAccounts().length > 0 || MySdk.ins.getLoginType() === MySdk.ins.tpWXLoginType;
    if (this.p_wxBtn) this.p_wxBtn.active = hostOffersWeChat();
  }

  async loginClick(): Promise<void> {
    const [account, password] = [this.p_edAccount.string, this.p_edPswd.string];
    showComplaint(this.p_lbAccount, account === '' && '*请输入正确的手机号');
    // At most one complaint shows at a time. With both boxes empty only the account's appears;
    // with "138" and no password only this one does.
    showComplaint(this.p_lbPswd, account !== '' && password === '' && '*密码不能为空');
    if (account === '' || password === '' || !hasAgreed()) return;
    // Disabled while the login is under way, so that a second touch can't send it twice.
    this.p_btnLogin.interactable = false;
    await startWithTyped(account, password);
    this.p_btnLogin.interactable = true;
  }

  wxGoClick(): Promise<void> {
    return this.loginClick();
  }

  eyesClick(_: unknown, state: string): void {
    // Any state other than "open" hides the password again.
    const showsPassword = state === 'open';
    this.p_edPswd.password = !showsPassword;
    this.p_eyesOpen.active = showsPassword;
    this.p_eyesClose.active = !showsPassword;
  }

  wxLogin(): void {
    startWithWeChat();
  }

  wxFastStart(): void {
    startAsGuest();
  }

  regPhoneClick(): void {
    switchLoginView(LOGINVIEWNAME.REGPHONEVIEW);
  }

  getBackPswd(): void {
    switchLoginView(LOGINVIEWNAME.GETBACKPSWDVIEW);
  }

  backClick(): void {
    switchLoginView(LOGINVIEWNAME.ACCOUNTLISTVIEW);
  }

  dontRegBack(): void {
    switchLoginView(LOGINVIEWNAME.DONTREGACCOUNTVIEW);
  }

  wxBack(): void {
    switchLoginView(LOGINVIEWNAME.WXACCOUNTLISTVIEW);
  }
}

/**
 * False hides the label and empties it, so an old complaint doesn't linger after the input is
 * corrected.
 */
function showComplaint(label: Label, text: string | false): void {
  label.node.active = text !== false;
  label.string = text || '';
}
