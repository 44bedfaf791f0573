/*
 * Logs the player in without typed credentials: as a guest, by an identity from the host, or by
 * whichever of these the host's login type calls for. The first two register and leave the account
 * and password on the manager, where the handler of the registration reply picks them up for the
 * login. A fast device login that gets no id goes through a counted retry instead.
 */
import { md5Upper } from '@game/common/md5';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { settings } from '@game/client/settings';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { AccountManger } from '../AccountManger';
import type { LoginManger } from '../LoginManger';

const FAST_DEVICE_LOGIN = 2;
const ACCOUNT_LIST_LOGIN = 4;
const RETRY_SECONDS = 1;

interface HostIdentity {
  id: string;
  prefix: string;
  nickName: string;
  passportId?: string;
  loginName?: string;
}

// Guests and host identities register every time: the reply, whatever it says, leads to the login.

export async function loginAsGuest(manager: LoginManger): Promise<void> {
  const { account, passwd } = await AccountManger.getGuestLogin();
  manager.regAccount(account, passwd, '游客');
  // `onRegistered` reads both fields and sends no login while either is null.
  manager.account = account;
  manager.password = passwd;
}

export async function loginWithHostId(manager: LoginManger, identity: HostIdentity): Promise<void> {
  // A host without ids of its own answers with the device's guest, who keeps its own secret on this road too.
  const guest = AccountManger.isDeviceGuest(identity.id) ? await AccountManger.getGuestLogin() : null;
  // The prefix is hashed together with the id, so equal ids under different prefixes give
  // different accounts.
  const account = md5Upper(identity.prefix + (guest?.account ?? identity.id));
  const password = guest?.passwd ?? settings.guestPassword;
  // The mark is held by account name, and the hashed name is a new one, so it has to be carried
  // over.
  if (guest && AccountManger.stopgaps.has(guest.account)) AccountManger.stopgaps.add(account);
  manager.regAccount(account, password, identity.nickName, identity.passportId);
  manager.account = account;
  manager.password = password;
  // Null clears the name of an earlier attempt, which would otherwise be saved with this account
  // by `onLoggedIn`.
  manager._thirdLoginName = identity.loginName ?? null;
}

/** The login that needs no touch of the player. */
export async function loginAtOnce(manager: LoginManger): Promise<void> {
  await ResourceLoadUtil.openLoadLayer();
  const sdk = MySdk.ins;
  const loginType = sdk.getLoginType();
  if (loginType !== FAST_DEVICE_LOGIN && loginType !== ACCOUNT_LIST_LOGIN) return manager.guestLogin();

  const id = await sdk.askUUID();
  if (loginType === FAST_DEVICE_LOGIN) {
    if (id) manager.qzoneResetAutoLoginNum();
    else manager.qzoneAutoLoginReTry();
  }
  // Without an id nothing is sent from here. Only the fast device login has arranged another try
  // by then.
  if (id) await manager.threeLogin(id, sdk.getAccountFix(), sdk.getNickNameFix(), id);
}

export function retryOnQzone(manager: LoginManger): void {
  if (!MySdk.ins.getIsQzone()) return;
  // The count is tested before it is raised: from 0 with a maximum of 3, four retries are
  // scheduled, and the fifth call goes to the login scene.
  if (manager.qzoneAutoLoginCurrentNum > manager.qzoneAutoLoginMaxNum) {
    return GameUtil.gotoScene(ConstantVals.LONGINSCENENAME);
  }
  manager.qzoneAutoLoginCurrentNum++;
  manager.scheduleOnce(() => {
    ResourceLoadUtil.closeLoadLayer();
    void manager.fastGameLogin();
  }, RETRY_SECONDS);
}
