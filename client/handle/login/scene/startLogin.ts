import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { CmdCode, type ErrorMsg } from '@game/common/proto';
import { type Component, events } from '@game/engine';
import { AccountManger, type SavedLogin } from '../AccountManger';
import { LoginManger } from '../LoginManger';
import { LoginUtil } from '../LoginUtil';

const NO_WECHAT =
  '当前环境不支持微信登录，将以本设备的游客账号进入游戏。\n更换设备前，请先在游戏中绑定手机，以免丢失账号';

type AskPassword = (account: string) => void;

// The ways in that several login views offer. None of them starts before the player has agreed.

export const hasAgreed = () => LoginUtil.instance.checkIsAgreement();

export function startAsGuest(): void {
  if (hasAgreed()) void GameUtil.fastLogin();
}

/** Without a host that knows the player's WeChat, he would take this device's guest for his WeChat account. */
export function startWithWeChat(loginName?: string): void {
  if (!hasAgreed()) return;
  const okCall = () => void GameUtil.wxLogin(loginName);
  if (MySdk.ins.hasWeChat()) okCall();
  else void ResourceLoadUtil.openTipsTwo({ str: NO_WECHAT, okCall });
}

/** Through one of the host's own logins, named by its tag. */
export async function startWithChannel(tag: string): Promise<void> {
  if (!hasAgreed()) return;
  await ResourceLoadUtil.openLoadLayer();
  const sdk = MySdk.ins;
  const id = await sdk.getUUID(tag);
  await LoginManger.threeLogin(id, sdk.getAccountFix(), sdk.getNickNameFix(), id, tag);
}

/** With what the player has typed. Nothing else can be pressed until the answer. */
export async function startWithTyped(account: string, password: string): Promise<void> {
  await ResourceLoadUtil.openLoadLayer();
  LoginManger.login2(account, password, AccountManger.ACCOUNTLOGIN);
}

/** For callers that have asked for the agreement already. `askPassword` runs when the device has lost it. */
export async function startWithSaved(saved: SavedLogin, askPassword: AskPassword): Promise<void> {
  if (saved.passwd === null) {
    // A guest never had a password to type.
    if (!AccountManger.checkIsGuestAccount(saved)) return askPassword(saved.account);
    return void ResourceLoadUtil.openTips({ str: '暂时读取不到此账号的登录信息，请重新打开游戏再试' });
  }
  await ResourceLoadUtil.openLoadLayer();
  LoginManger.login2(saved.account, saved.passwd, saved.accountType);
}

/** A saved password may have been changed elsewhere. The player hasn't typed it, so the refusal leads him to a form. */
export function askRefusedPassword(list: Component, askPassword: AskPassword): void {
  const onError = ({ cmd, msg }: ErrorMsg) => {
    const { account, lastAccountType: accountType } = LoginManger;
    if (cmd !== CmdCode.LOGINSERVER_LOGIN_BYPHONE || !msg.includes('密码') || account === null) return;
    if (!AccountManger.checkIsGuestAccount({ account, accountType })) askPassword(account);
  };
  events.on(ConstantVals.SERVER_ERROR, onError, list);
}

/** Answers true once in a run: for the one login that may start without a touch. */
export function takeAutomaticLogin(): boolean {
  const isFirst = LoginManger.isFirstLogin;
  LoginManger.isFirstLogin = false;
  return isFirst;
}

export const savedAccounts = () => AccountManger.getAccountsForWindow();

export function hostOffersWeChat(): boolean {
  const ways = MySdk.ins.getLoginConfig().loginType;
  return !ways || ways.wx === true;
}
