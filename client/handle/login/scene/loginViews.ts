import { MySdk } from '@game/client/sdk/MySdk';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Component, Node } from '@game/engine';
import { AccountManger } from '../AccountManger';
import type { FastLoginItemView } from '../forms/FastLoginItemView';
import type { LoginNewView } from '../forms/LoginNewView';
import type { ThirdLoginView } from '../forms/ThirdLoginView';
import { LoginUtil, type LoginViewRequest, LOGINVIEWNAME as View } from '../LoginUtil';

/** A player sees one or two of these in a run, so each is loaded when it is asked for. */
const PREFAB_FILES: Record<View, string> = {
  [View.LOGINVIEW]: 'login',
  [View.REGPHONEVIEW]: 'regPhone',
  [View.ACCOUNTLISTVIEW]: 'accountList',
  [View.GETBACKPSWDVIEW]: 'getBackAccount',
  [View.RESETPSWDVIEW]: 'resetPswd',
  [View.FASTLOGINVIEW]: 'fastLogin',
  [View.WXLOGINVIEW]: 'new-login-wx',
  [View.WXACCOUNTLISTVIEW]: 'wxAccountList',
  [View.DONTREGACCOUNTVIEW]: 'dontRegAccountList',
  [View.DONTREGLOGINVIEW]: 'dontRegLogin',
  [View.YYBLOGINVIEW]: 'yybLogin',
  [View.BDLOGINVIEW]: 'bdLogin',
  [View.VIVOLOGINVIEW]: 'vivoLogin',
  [View.KELANLOGINVIEW]: 'kl-login',
  [View.WXANDFASTLOGINVIEW]: 'wxAndFastLogin',
  [View.SAMSUNGLOGINVIEW]: 'samsungLogin',
};

/** By the host's login type. */
const FIRST_VIEWS: Partial<Record<number, [newcomer: View, withSavedAccounts?: View]>> = {
  1: [View.LOGINVIEW, View.ACCOUNTLISTVIEW],
  2: [View.FASTLOGINVIEW],
  3: [View.LOGINVIEW, View.ACCOUNTLISTVIEW],
  6: [View.WXLOGINVIEW, View.WXACCOUNTLISTVIEW],
  7: [View.LOGINVIEW, View.ACCOUNTLISTVIEW],
  8: [View.DONTREGLOGINVIEW, View.DONTREGACCOUNTVIEW],
  9: [View.YYBLOGINVIEW],
  10: [View.BDLOGINVIEW],
  11: [View.VIVOLOGINVIEW],
  12: [View.KELANLOGINVIEW, View.ACCOUNTLISTVIEW],
  13: [View.WXANDFASTLOGINVIEW],
  14: [View.SAMSUNGLOGINVIEW],
};

const KELAN_DETOURS: typeof LoginUtil.LoginBtnClickView = {
  ACCOUNT_LIST_PHONELOGIN_CLICK: View.KELANLOGINVIEW,
  PHONE_REGBACK_CLICK: View.KELANLOGINVIEW,
  GETBACK_PSWD_CLICK: View.KELANLOGINVIEW,
  ACCOUNT_INPUTBACK_CLICK: View.ACCOUNTLISTVIEW,
};

const OLDER_SCREEN_TYPE = 4;
const FAST_LOGIN_LIFT = 50;

export const prefabOfView = (view: View) => `/fish/new_login/login_two/${PREFAB_FILES[view]}`;

export function usesOlderScreen(): boolean {
  const sdk = MySdk.ins;
  const wantsTourist = sdk.getLoginType() === sdk.oneLoingType && Number(sdk.getIsNeedTouristLogin()) === 1;
  return sdk.getLoginType() === OLDER_SCREEN_TYPE || GameUtil.bWXApp() || wantsTourist;
}

/** Undefined for a login type without a view. */
export function chooseFirstView(): View | undefined {
  const loginType = MySdk.ins.getLoginType();
  if (loginType === MySdk.ins.klLoginType) Object.assign(LoginUtil.LoginBtnClickView, KELAN_DETOURS);
  const [newcomer, withSavedAccounts = newcomer] = FIRST_VIEWS[loginType] ?? [];
  return AccountManger.getLocalStorageAccounts().length > 0 ? withSavedAccounts : newcomer;
}

/** Hands a fresh view what it must know before it loads. Its class is named, not imported, to stay in its own chunk. */
export function prepareView(view: Node, { viewName, phone, verifyCode }: LoginViewRequest): void {
  const write = <T extends Component>(type: string, fields: Partial<T>) =>
    Object.assign(view.getComponent<T>(type) ?? {}, fields);
  if (viewName === View.RESETPSWDVIEW)
    Object.assign(view.getComponent('ResetPswdView') ?? {}, { mobilePhone: phone, verifyCode });
  else if (phone) write<LoginNewView>('LoginNewView', { knownAccount: phone });

  if (viewName === View.FASTLOGINVIEW && MySdk.ins.isShowAgreement()) {
    view.y += FAST_LOGIN_LIFT;
    write<FastLoginItemView>('FastLoginItemView', { fastLogin: false });
  }
  const buttonImage = viewName === View.SAMSUNGLOGINVIEW && MySdk.ins.getCustomeBtnImgPath();
  if (buttonImage) void view.getComponent<ThirdLoginView>('ThirdLoginView')?.setBtnSprite(buttonImage);
}
