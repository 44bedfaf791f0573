import { ConstantVals } from '@game/client/util/ConstantVals';
import { hasLoggedOut } from '@game/client/util/gameutil/account';
import { type Component, events, host, type Label, scenes } from '@game/engine';
import type { LoginSceneHandle } from './LoginSceneHandle';
import { loadVersionInfo } from './scene/versionInfo';

/** The views that take turns in the login scene. */
export enum LOGINVIEWNAME {
  LOGINVIEW = 1,
  REGPHONEVIEW,
  ACCOUNTLISTVIEW,
  GETBACKPSWDVIEW,
  RESETPSWDVIEW,
  FASTLOGINVIEW,
  WXLOGINVIEW,
  WXACCOUNTLISTVIEW,
  DONTREGACCOUNTVIEW,
  DONTREGLOGINVIEW,
  YYBLOGINVIEW,
  BDLOGINVIEW,
  VIVOLOGINVIEW,
  KELANLOGINVIEW,
  WXANDFASTLOGINVIEW,
  SAMSUNGLOGINVIEW,
}

/** The data of `LOGIN_OPERATIONVIEW`. */
export interface LoginViewRequest {
  viewName: LOGINVIEWNAME;
  /** For the reset view; an account form starts with it in its first field. */
  phone?: string;
  verifyCode?: string;
}

type Detour =
  | 'ACCOUNT_LIST_PHONELOGIN_CLICK'
  | 'PHONE_REGBACK_CLICK'
  | 'GETBACK_PSWD_CLICK'
  | 'ACCOUNT_INPUTBACK_CLICK';

export const AGREEMENT_KEY = 'readagreement';

/** Asks the login scene for another of its views. */
export function switchLoginView(viewName: LOGINVIEWNAME, data?: Omit<LoginViewRequest, 'viewName'>): void {
  events.emit(ConstantVals.LOGIN_OPERATIONVIEW, { viewName, ...data });
}

/** What all login views share: the agreement's state and the count-down to the automatic login. */
export class LoginUtil {
  static readonly instance = new LoginUtil();
  static readonly LOGINVIEWNAME = LOGINVIEWNAME;

  /** Where these buttons lead instead of to their usual view; a login type may fill it. */
  static readonly LoginBtnClickView: Record<Detour, LOGINVIEWNAME | null> = {
    ACCOUNT_LIST_PHONELOGIN_CLICK: null,
    PHONE_REGBACK_CLICK: null,
    GETBACK_PSWD_CLICK: null,
    ACCOUNT_INPUTBACK_CLICK: null,
  };

  private _defatulLogin = true;
  private readonly _defaultLoginTime = 5;

  readonly loadVersionInfo = loadVersionInfo;

  /** Once cancelled, no count-down logs in for the rest of the run. */
  get defatulLogin(): boolean {
    return this._defatulLogin;
  }

  /** Shows 5 to 1 in the label, a second each, and then calls `start`. It ends with its owner. */
  startDeafultLoginTimer(owner: Component, label: Label | null, start: () => unknown): void {
    if (!this.getUserAgreemetStatus() || hasLoggedOut()) return;
    let secondsLeft = this._defaultLoginTime;
    const tick = () => {
      // The count-down rests while the player looks away, so that he can still choose another account.
      // oxlint-disable-next-line house/counts-by-clock
      if (this.defatulLogin && secondsLeft > 0) return this.setDefaultLoginLb(label, `${secondsLeft--}`, true);
      this.setDefaultLoginLb(label, '', false);
      owner.unschedule(tick);
      if (this.defatulLogin && this.checkIsAgreement()) start();
    };
    owner.schedule(tick, 1);
  }

  cancelDefaultLogin(): void {
    this._defatulLogin = false;
  }

  /** False, with a reminder, while the login scene's box isn't ticked. */
  checkIsAgreement(): boolean {
    return scenes.canvas?.getComponent<LoginSceneHandle>('LoginSceneHandle')?.checkIsAgreement() ?? true;
  }

  getUserAgreemetStatus(): boolean {
    const stored = host.storage.getItem(AGREEMENT_KEY);
    return Boolean(stored) && stored !== '0';
  }

  setDefaultLoginLb(label: Label | null, text: string, visible: boolean): void {
    if (!label) return;
    label.string = text;
    if (label.node.parent) label.node.parent.active = visible;
  }
}
