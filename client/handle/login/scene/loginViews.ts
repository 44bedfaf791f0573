/*
 * Decides how the login scene opens: whether the older screen is used, and otherwise which view
 * comes first, by the host's login type and whether accounts are saved. Choosing the view is no
 * plain query, as for one login type it also changes the button table that LoginUtil shares.
 */
import { MySdk } from '@game/client/sdk/MySdk';
import { GameUtil } from '@game/client/util/GameUtil';
import { AccountManger } from '../AccountManger';
import { LoginUtil, LOGINVIEWNAME as View } from '../LoginUtil';

/** The view that the login scene starts with, by the host's login type. */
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

/**
 * Written over LoginBtnClickView in place: these four entries are replaced and the rest stay.
 */
const KELAN_DETOURS: typeof LoginUtil.LoginBtnClickView = {
  ACCOUNT_LIST_PHONELOGIN_CLICK: View.KELANLOGINVIEW,
  PHONE_REGBACK_CLICK: View.KELANLOGINVIEW,
  GETBACK_PSWD_CLICK: View.KELANLOGINVIEW,
  ACCOUNT_INPUTBACK_CLICK: View.ACCOUNTLISTVIEW,
};

const OLDER_SCREEN_TYPE = 4;

export function usesOlderScreen(): boolean {
  const sdk = MySdk.ins;
  const wantsTourist = sdk.getLoginType() === sdk.oneLoingType && Number(sdk.getIsNeedTouristLogin()) === 1;
  return sdk.getLoginType() === OLDER_SCREEN_TYPE || GameUtil.bWXApp() || wantsTourist;
}

/** Undefined for a login type without a view. */
export function chooseFirstView(): View | undefined {
  const loginType = MySdk.ins.getLoginType();
  if (loginType === MySdk.ins.klLoginType) Object.assign(LoginUtil.LoginBtnClickView, KELAN_DETOURS);
  // Type 6 gives WXACCOUNTLISTVIEW with a saved account and WXLOGINVIEW without. Type 9 lists a
  // single view, which then serves both cases, and an unlisted type such as 5 leaves both
  // undefined.
  const [newcomer, withSavedAccounts = newcomer] = FIRST_VIEWS[loginType] ?? [];
  return AccountManger.getLocalStorageAccounts().length > 0 ? withSavedAccounts : newcomer;
}
