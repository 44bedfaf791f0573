/*
 * Runs a login screen whose layouts are made by switching the nodes of one prefab on and off. On
 * load it lists the saved accounts, picks a layout by the host's login type and, if an account is
 * saved, starts a countdown that may log in without a touch. The chosen account is kept as a
 * string, which the start button uses to look up the saved login. A lookup that finds nothing, or
 * a refused password, leads to the form for typing.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, Button, EditBox, events, Label, Node, Prefab, Sprite } from '@game/engine';
import { AccountManger } from '../AccountManger';
import { LoginUtil } from '../LoginUtil';
import { showChosenAccount } from '../scene/showAccountName';
import { askRefusedPassword, hasAgreed, savedAccounts, startAsGuest } from '../scene/startLogin';
import { startWithSaved, startWithTyped, startWithWeChat, takeAutomaticLogin } from '../scene/startLogin';
import { AccountListItem } from './AccountListItem';

const LoginType = { account: 1, fast: 2, fastOrAccount: 3, all: 4 };

const isLoginType = (...types: number[]) => types.includes(MySdk.ins.getLoginType());
/**
 * A box whose text equals its placeholder counts as not filled in.
 */
const isBlank = (box: EditBox) => box.string === '' || box.string === box.placeholder;

/** The login screen of a plain browser and of the older hosts: one prefab that switches between four layouts. */
export class LoginUIHandle extends ResourceKeepComponent {
  versionLabel = bind(Label);
  chanenlelabel = bind(Label);
  verLabel = bind(Label);
  logoSp = bind(Sprite);
  loginAccountNode = bind(Node);
  loginfastBgSpr = bind(Node);
  switchBtn = bind(Node);
  backBtn = bind(Node);
  fastBtn = bind(Node);
  wxBtn = bind(Node);
  startGameBtn = bind(Button);
  accountItem = bind(Prefab);
  accountListContent = bind(Node);
  listNode = bind(Node);
  accountEdit = bind(EditBox);
  passwdEdit = bind(EditBox);
  displayAccount = bind(Label);
  p_autoLoginCuntDownLb = bind(Label);

  /**
   * The account itself, kept apart from displayAccount: that label may show a guest's nickname or
   * a phone number with its middle hidden, so its text can't stand for the account.
   */
  private _sDispplayAccount = '';

  override onLoad(): void {
    ConstantVals.channelId = String(MySdk.ins.getSpreadId());
    void LoginUtil.instance.loadVersionInfo(MySdk.ins.getLogoType(), this.verLabel, this.logoSp);
    this.versionLabel.string = ConstantVals.version;
    this.chanenlelabel.string = ConstantVals.channelId;
    const accounts = savedAccounts();
    this.listAccounts(accounts);
    this.chooseLayout(accounts.length > 0);
    // A refusal opens the form only while the start button is on, which showOnly does for the
    // saved-account layout alone. A player who is already at the form keeps what he has typed.
    askRefusedPassword(this, account => this.startGameBtn.node.active && this.askPassword(account));
    events.on(ConstantVals.CHANGEACCOUNT, this.changeAccount, this);
    events.on(ConstantVals.LOGIN_ACCOUNTLIST_OPERATION, this.notifyAccountOperation, this);
    if (accounts.length > 0)
      LoginUtil.instance.startDeafultLoginTimer(this, this.p_autoLoginCuntDownLb, () => this.logInByItself());
    this.liftAgreement();
  }

  override start(): void {
    GameUtil._inDOVA = 0;
  }

  // Logging in

  async startGameBtnEvent(): Promise<void> {
    if (!hasAgreed()) return;
    // The button stays dead during the lookup and the hand-over to startWithSaved, so a second
    // press can't start a second login meanwhile.
    this.startGameBtn.interactable = false;
    const saved = await AccountManger.getLocalStorageAccountForNickName(this._sDispplayAccount);
    if (saved) await startWithSaved(saved, account => this.askPassword(account));
    else this.askPassword();
    this.startGameBtn.interactable = true;
  }

  loginGameBtnEvent(): void {
    if (!hasAgreed()) return;
    const { accountEdit, passwdEdit } = this;
    if (isBlank(accountEdit) || isBlank(passwdEdit)) void ResourceLoadUtil.openTips({ str: '请输入账号或者密码！' });
    else void startWithTyped(accountEdit.string, passwdEdit.string);
  }

  fastGameBtnEvent(): void {
    startAsGuest();
  }

  wxLoginEvent(): void {
    startWithWeChat();
  }

  /**
   * By default the account box gets its own text back, so a call without an account changes only
   * the layout.
   */
  private askPassword(account = this.accountEdit.string): void {
    this.accountEdit.string = account;
    this.initStartAccountAndPasswdUI();
  }

  private logInByItself(): void {
    // The list is read again because rows can be deleted while the countdown runs. It is tested
    // first, since takeAutomaticLogin uses up the run's one automatic login as soon as it is
    // asked.
    if (savedAccounts().length === 0 || !takeAutomaticLogin()) return;
    // Text on the bar means that an account is chosen. If its row was deleted, the bar is empty:
    // login types 2 and 4, or a true bWXApp, then start a guest, and otherwise nothing starts by
    // itself.
    if (this.displayAccount.string !== '') void this.startGameBtnEvent();
    else if (isLoginType(LoginType.all, LoginType.fast) || GameUtil.bWXApp()) this.fastGameBtnEvent();
  }

  // The saved accounts

  accountListBtnEvent(): void {
    this.listNode.active = !this.listNode.active;
  }

  onClickBG(): void {
    this.listNode.active = false;
  }

  changeAccount(account: string): void {
    this._sDispplayAccount = account;
    showChosenAccount(this.displayAccount, account);
  }

  /**
   * Deleting another row leaves the bar alone. AccountListItem deletes the account before it
   * emits, so the hint chosen here already counts only the accounts that are left.
   */
  notifyAccountOperation({ accountStr }: { accountStr?: string }): void {
    if (accountStr === this._sDispplayAccount) showChosenAccount(this.displayAccount, '');
  }

  private listAccounts(accounts: string[]): void {
    for (const account of accounts) {
      const row = this.accountItem.instantiate();
      row.component(AccountListItem).displayLable = account;
      this.accountListContent.addChild(row);
    }
    // The first saved account starts as the chosen one, and without any the bar shows its hint.
    // The call is direct because onLoad registers the CHANGEACCOUNT listener only after this.
    this.changeAccount(accounts[0] ?? '');
  }

  // The layouts

  switchBtnEvent(): void {
    this.initStartAccountAndPasswdUI();
  }

  backBtnEvent(): void {
    this.initStartUI();
  }

  /**
   * A type outside 1 to 4 leaves the nodes as the prefab has them. Type 2 is tested before the
   * saved accounts and so ignores them, while types 1, 3 and 4 go to the start layout if there are
   * any. With none saved, type 3 gets the switch and guest buttons, and type 4 gets the form with
   * back, guest and WeChat buttons.
   */
  private chooseLayout(hasSaved: boolean): void {
    if (!isLoginType(...Object.values(LoginType))) return;
    if (isLoginType(LoginType.fast)) this.initFastStartUI();
    else if (hasSaved) this.initStartUI();
    else if (isLoginType(LoginType.fastOrAccount)) this.initFastStartAndChangeAccountUI();
    else this.initStartAccountAndPasswdUI();
  }

  private initStartUI(): void {
    this.showOnly(this.loginfastBgSpr, this.switchBtn, this.startGameBtn.node);
    events.emit(ConstantVals.NOTIFY_SHOWAGREENODE, true);
  }

  private initStartAccountAndPasswdUI(): void {
    // This must come first, as it turns off backBtn and wxBtn, which the next lines set by login
    // type: type 3 has no way back, and type 1 has no WeChat button.
    this.showOnly(this.loginAccountNode, this.fastBtn);
    this.backBtn.active = !isLoginType(LoginType.fastOrAccount);
    this.wxBtn.active = isLoginType(LoginType.fastOrAccount, LoginType.all);
  }

  private initFastStartAndChangeAccountUI(): void {
    this.showOnly(this.switchBtn, this.fastBtn);
  }

  private initFastStartUI(): void {
    this.showOnly(this.fastBtn);
  }

  /**
   * A node outside these two lists is never touched, so a new panel or button must be added here
   * or it stays on through each change of layout. No caller names listNode, so a change of layout
   * also closes the account list.
   */
  private showOnly(...shown: Node[]): void {
    const panels = [this.loginAccountNode, this.loginfastBgSpr, this.listNode];
    const buttons = [this.switchBtn, this.backBtn, this.fastBtn, this.wxBtn, this.startGameBtn.node];
    for (const node of [...panels, ...buttons]) node.active = shown.includes(node);
  }

  /** The scene hides its logo layer behind this screen, and the agreement must not go with it. */
  private liftAgreement(): void {
    const canvas = this.node.parent?.parent;
    const agreement = canvas?.find('logloLayer/agree_node');
    if (!canvas || !agreement) return;
    // The world position is read while the node still has its old parent, then turned into the
    // canvas's own coordinates, so the agreement keeps its place on the screen.
    const place = canvas.fromWorld(agreement.worldPosition);
    agreement.removeFromParent();
    canvas.addChild(agreement).position = place;
  }
}
