/*
 * Offers the saved accounts for login, either by the start button or by a count-down that may log
 * in without a touch. Loading fills the label and the rows from savedAccounts, and a touched row
 * reports back through LOGIN_ACCOUNTLIST_OPERATION, which changes the chosen account. The start
 * looks up what is saved for that account and hands it to startWithSaved. Where the password has
 * to be typed again, askPassword switches to a form and passes the phone number along.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { act, bind, bindAll, Button, ease, events, host, Label, Node } from '@game/engine';
import { Prefab, Sprite, SpriteFrame } from '@game/engine';
import { AccountManger } from '../AccountManger';
import { LoginUtil, LOGINVIEWNAME, switchLoginView } from '../LoginUtil';
import { showChosenAccount } from '../scene/showAccountName';
import { askRefusedPassword, hasAgreed, hostOffersWeChat, savedAccounts } from '../scene/startLogin';
import { startAsGuest, startWithSaved, startWithWeChat, takeAutomaticLogin } from '../scene/startLogin';
import { AccountListItemView } from './AccountListItemView';

const SLIDE_SECONDS = 0.3;

/**
 * A detour set in LoginBtnClickView wins over the form asked for. It is read at each call, so a
 * later change still counts.
 */
const orDetour = (form: LOGINVIEWNAME) => LoginUtil.LoginBtnClickView.ACCOUNT_LIST_PHONELOGIN_CLICK ?? form;

/** The saved accounts in a drop-down, with a count-down to the login of the newest. */
export class AccountListView extends ResourceKeepComponent {
  p_account = bind(Label);
  p_startBtn = bind(Button);
  p_scrollView = bind(Node);
  p_layout = bind(Node);
  p_downSprite = bind(Sprite);
  /** The arrow while the list is hidden, and while it is shown. */
  p_downSpriteFrame = bindAll(SpriteFrame);
  p_listItemPre = bind(Prefab);
  p_autoLoginCutdownLb = bind(Label);
  p_showP = 0;
  p_hideP = 0;
  /** Where a password that the device has lost, or the server refuses, is typed again. */
  formView = LOGINVIEWNAME.LOGINVIEW;

  private _accountStr = '';

  override onLoad(): void {
    const accounts = savedAccounts();
    this.choose(accounts[0] ?? '');
    for (const account of accounts) this.addRow(account);
    askRefusedPassword(this, this.askPassword);
    events.on(ConstantVals.LOGIN_ACCOUNTLIST_OPERATION, this.notifyAccountOperation, this);
    LoginUtil.instance.startDeafultLoginTimer(this, this.p_autoLoginCutdownLb, () => {
      // The label is tested first, so takeAutomaticLogin isn't called when no account is shown.
      if (this.p_account.string !== '' && takeAutomaticLogin()) void this.startClick();
    });
    this.p_startBtn.node.active = hostOffersWeChat();
  }

  async startClick(): Promise<void> {
    // This comes before the button is disabled, so a player who hasn't agreed yet can press it
    // again.
    if (!hasAgreed()) return;
    this.p_startBtn.interactable = false;
    const accounts = savedAccounts();
    if (accounts.length === 0) return host.device.native ? startAsGuest() : undefined;
    // The chosen account may have been deleted since. With A and B saved and B chosen, deleting B
    // makes the start fall back to A, the first in the list.
    const account = accounts.includes(this._accountStr) ? this._accountStr : accounts[0];
    const saved = await AccountManger.getLocalStorageAccountForNickName(account);
    if (saved) await startWithSaved(saved, this.askPassword);
    this.p_startBtn.interactable = true;
  }

  wxStartGame(): Promise<void> {
    return this.startClick();
  }

  wxLogin(): void {
    startWithWeChat();
  }

  switchClick(): void {
    switchLoginView(orDetour(LOGINVIEWNAME.LOGINVIEW));
  }

  dontRegPhone(): void {
    switchLoginView(LOGINVIEWNAME.DONTREGLOGINVIEW);
  }

  wxPhone(): void {
    switchLoginView(LOGINVIEWNAME.WXLOGINVIEW);
  }

  /** Does nothing while the list is on its way. */
  async downClick(): Promise<void> {
    const list = this.p_scrollView;
    // Between the two end positions y equals neither of them, so a touch during the slide is
    // dropped and can't start a second one.
    if (list.y !== this.p_showP && list.y !== this.p_hideP) return;
    const opens = list.y === this.p_hideP;
    await list.perform(act.moveTo(SLIDE_SECONDS, { x: list.x, y: opens ? this.p_showP : this.p_hideP }, ease.quadOut));
    this.p_downSprite.spriteFrame = this.p_downSpriteFrame[Number(opens)];
  }

  notifyAccountOperation({ account = '', isDelete }: { account?: string; isDelete?: boolean }): void {
    if (isDelete) return showChosenAccount(this.p_account, '');
    // The click toggles the list, so choosing a row in the open list slides it shut.
    void this.downClick();
    this.choose(account);
  }

  /**
   * An arrow function keeps its `this` when it is handed to askRefusedPassword and startWithSaved.
   * It reads formView only when called, so the view's owner may set that later.
   */
  private readonly askPassword = (phone: string) => switchLoginView(orDetour(this.formView), { phone });

  private choose(account: string): void {
    this._accountStr = account;
    showChosenAccount(this.p_account, account);
  }

  private addRow(account: string): void {
    const row = this.p_listItemPre.instantiate();
    row.component(AccountListItemView).account = account;
    this.p_layout.addChild(row);
  }
}
