import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { bind, type Component, Node, Prefab } from '@game/engine';
import type { ResetPswdView } from '../account/phone/ResetPswdView';
import type { FastLoginItemView } from '../forms/FastLoginItemView';
import type { LoginNewView } from '../forms/LoginNewView';
import type { ThirdLoginView } from '../forms/ThirdLoginView';
import { type LoginViewRequest, LOGINVIEWNAME as View } from '../LoginUtil';

const FIELD_OF_VIEW = {
  [View.LOGINVIEW]: 'loginPre',
  [View.REGPHONEVIEW]: 'regPhonePre',
  [View.ACCOUNTLISTVIEW]: 'accountListPre',
  [View.GETBACKPSWDVIEW]: 'getBackAccountPre',
  [View.RESETPSWDVIEW]: 'resetPswdPre',
  [View.FASTLOGINVIEW]: 'fastLoginPre',
  [View.WXLOGINVIEW]: 'wxLoginPre',
  [View.WXACCOUNTLISTVIEW]: 'wxAccountListPre',
  [View.DONTREGACCOUNTVIEW]: 'dontRegAccountListPre',
  [View.DONTREGLOGINVIEW]: 'dontRegLoginPre',
  [View.YYBLOGINVIEW]: 'yybLoginPre',
  [View.BDLOGINVIEW]: 'bdLoginPre',
  [View.VIVOLOGINVIEW]: 'vivoLoginPre',
  [View.KELANLOGINVIEW]: 'klLoginTypePath',
  [View.WXANDFASTLOGINVIEW]: 'wxAndFastLoginPath',
  [View.SAMSUNGLOGINVIEW]: 'samsungLoginPre',
} as const;

const pathOf = (file: string) => `/fish/new_login/login_two/${file}`;

/** The half of the login scene that shows one login view at a time. */
export abstract class LoginViewSlot extends ResourceKeepComponent {
  uiLayer = bind(Node);

  // Paths, not bound prefabs: a player sees one or two of these in a run, so each is loaded when it is asked for.
  loginPre = pathOf('login');
  regPhonePre = pathOf('regPhone');
  accountListPre = pathOf('accountList');
  getBackAccountPre = pathOf('getBackAccount');
  resetPswdPre = pathOf('resetPswd');
  fastLoginPre = pathOf('fastLogin');
  wxLoginPre = pathOf('new-login-wx');
  wxAccountListPre = pathOf('wxAccountList');
  dontRegAccountListPre = pathOf('dontRegAccountList');
  dontRegLoginPre = pathOf('dontRegLogin');
  yybLoginPre = pathOf('yybLogin');
  bdLoginPre = pathOf('bdLogin');
  vivoLoginPre = pathOf('vivoLogin');
  klLoginTypePath = pathOf('kl-login');
  wxAndFastLoginPath = pathOf('wxAndFastLogin');
  samsungLoginPre = pathOf('samsungLogin');

  private readonly _fastLoginYOffset = 50;
  private _latestRequest: LoginViewRequest | null = null;

  abstract isShowAgreeNode(): true;

  notifyOperationView({ viewName, phone, verifyCode }: LoginViewRequest): void {
    void this.addViewToUi(viewName, phone, verifyCode);
  }

  /** Of several requests the last wins, and the view on show stays until its successor is there. */
  async addViewToUi(viewName: View, phone?: string, verifyCode?: string): Promise<void> {
    const request = (this._latestRequest = { viewName, phone, verifyCode });
    const prefab = await this.load(this[FIELD_OF_VIEW[viewName]], Prefab);
    if (!this.isValid || request !== this._latestRequest) return;
    if (!prefab) return ResourceLoadUtil.offerRetry(() => this.notifyOperationView(request));
    for (const old of this.uiLayer.children) old.destroy();
    const view = prefab.instantiate();
    this.prepareView(view, request);
    this.isShowAgreeNode();
    this.uiLayer.addChild(view);
  }

  /** Hands a fresh view what it must know before it loads. Its class is named, not imported, to stay in its chunk. */
  private prepareView(view: Node, { viewName, phone, verifyCode }: LoginViewRequest): void {
    const write = <T extends Component>(type: string, fields: Partial<T>) =>
      Object.assign(view.getComponent<T>(type) ?? {}, fields);
    if (viewName === View.RESETPSWDVIEW) write<ResetPswdView>('ResetPswdView', { mobilePhone: phone, verifyCode });
    else if (phone) write<LoginNewView>('LoginNewView', { knownAccount: phone });

    if (viewName === View.FASTLOGINVIEW && MySdk.ins.isShowAgreement()) {
      view.y += this._fastLoginYOffset;
      write<FastLoginItemView>('FastLoginItemView', { fastLogin: false });
    }
    const buttonImage = viewName === View.SAMSUNGLOGINVIEW && MySdk.ins.getCustomeBtnImgPath();
    if (buttonImage) void view.getComponent<ThirdLoginView>('ThirdLoginView')?.setBtnSprite(buttonImage);
  }
}
