import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { GameUtil } from '@game/client/util/GameUtil';
import { AccountManger, type SavedAccount, type SavedLogin } from '../AccountManger';
import { LoginManger } from '../LoginManger';
import { LoginUtil } from '../LoginUtil';

// The ways in that several login views offer. None of them starts before the player has agreed.

export const hasAgreed = () => LoginUtil.instance.checkIsAgreement();

export function startAsGuest(): void {
  if (hasAgreed()) void GameUtil.fastLogin();
}

export function startWithWeChat(loginName?: string): void {
  if (hasAgreed()) void GameUtil.wxLogin(loginName);
}

/** Through one of the host's own logins, named by its tag. */
export async function startWithChannel(tag: string): Promise<void> {
  if (!hasAgreed()) return;
  await ResourceLoadUtil.openLoadLayer();
  const sdk = MySdk.ins;
  const id = await sdk.getUUID(tag);
  await LoginManger.threeLogin(id, sdk.getAccountFix(), sdk.getNickNameFix(), id, tag);
}

/** For callers that have asked for the agreement already. `askPassword` runs when the device has lost it. */
export async function startWithSaved(saved: SavedLogin, askPassword: (account: string) => void): Promise<void> {
  if (saved.passwd === null) {
    // A guest never had a password to type.
    if (!AccountManger.checkIsGuestAccount(saved)) return askPassword(saved.account);
    return void ResourceLoadUtil.openTips({ str: '暂时读取不到此账号的登录信息，请重新打开游戏再试' });
  }
  await ResourceLoadUtil.openLoadLayer();
  LoginManger.login2(saved.account, saved.passwd, saved.accountType);
}

/** Answers true once in a run: for the one login that may start without a touch. */
export function takeAutomaticLogin(): boolean {
  const isFirst = LoginManger.isFirstLogin;
  LoginManger.isFirstLogin = false;
  return isFirst;
}

/** The names under which the saved accounts are listed, newest first. */
export const savedNames = () => AccountManger.getLocalStorageAccounts().map(shownName);

const shownName = (entry: SavedAccount) => (AccountManger.checkIsGuestAccount(entry) ? entry.nickName : entry.account);

export function hostOffersWeChat(): boolean {
  const ways = MySdk.ins.getLoginConfig().loginType;
  return !ways || ways.wx === true;
}
