import { randomHex } from '@game/common/randomHex';
import { host } from '@game/engine';
import { parseJson } from '@game/common/parseJson';
import { MySdk } from '@game/client/sdk/MySdk';
import { settings } from '@game/client/settings';
import { GameUtil } from '@game/client/util/GameUtil';
import { CredentialStore } from './accounts/CredentialStore';
import { Vault } from './accounts/Vault';

export interface SavedAccount {
  account: string;
  nickName: string;
  accountType: number;
  /** Which of the host's logins made the account. */
  thirdLoginName?: string;
}

export interface SavedLogin {
  account: string;
  /** Null when the device no longer has it, so that the player must type it again, or doesn't answer. */
  passwd: string | null;
  accountType: number;
}

interface GuestLogin {
  account: string;
  passwd: string;
}

/** The length of an account made from a host's id, which is an MD5 digest. */
const DIGEST_LENGTH = 32;
/** In local storage if the guest has a secret of its own; also that secret's name. */
const GUEST_SECRET = 'guestSecret';
/** The device is still to store the secret. Until it has done so, nobody logs in. */
const OFFERED = 'offered';
const KEPT = '1';
/** In the window's storage: who has played there. */
const OWN_ACCOUNT = 'account';
/** The login type whose guests are remembered by the host. */
const HOST_KEEPS_GUEST = 4;

const randomDigest = () => randomHex(DIGEST_LENGTH / 2);
const passwordName = (account: string) => `account:${account}`;

/** The accounts that have logged in on this device, newest first, and the device's guest. The list holds no password. */
export class AccountManger {
  static readonly GUESTACCOUNT = 1;
  static readonly ACCOUNTLOGIN = 2;
  static readonly LocalStorageKey = 'nqaccounts';
  static readonly LOCALSTORAGEGUEST = 'guestAccount';

  static credentials = new CredentialStore(Vault.ofThisDevice());
  /** Plays for this run if the device doesn't give out its guest's secret. The next run finds that guest again. */
  private static stopgap?: GuestLogin;
  /** The accounts that play for this run only. The list doesn't keep them, or the next run would begin with them. */
  static readonly stopgaps = new Set<string>();

  static putAccount(
    account: string,
    password: string,
    nickName: string,
    accountType: number = AccountManger.GUESTACCOUNT,
    thirdLoginName?: string | null,
  ): void {
    if (this.stopgaps.has(account)) return;
    host.windowStorage.setItem(OWN_ACCOUNT, account);
    const others = this.getLocalStorageAccounts().filter(entry => entry.account !== account);
    void this.credentials.set(passwordName(account), password);
    this.writeList([{ account, nickName, accountType, ...(thirdLoginName && { thirdLoginName }) }, ...others]);
  }

  /** The entry with that account, or else the oldest of those with that nickname. */
  static deleteAccount(name: string): void {
    const list = this.getLocalStorageAccounts();
    const entry = list.find(({ account }) => account === name) ?? list.findLast(({ nickName }) => nickName === name);
    if (!entry) return;
    void this.credentials.remove(passwordName(entry.account));
    this.writeList(list.filter(other => other !== entry));
  }

  static rename(account: string, nickName: string): void {
    const list = this.getLocalStorageAccounts();
    this.writeList(list.map(entry => (entry.account === account ? { ...entry, nickName } : entry)));
  }

  /** Passwords that an older version left in the list move to the protected storage on the way. */
  static getLocalStorageAccounts(): SavedAccount[] {
    const stored = parseJson<(SavedAccount & { passwd?: string })[]>(readMirrored(this.LocalStorageKey));
    if (!Array.isArray(stored)) return [];
    const entries = stored.filter(entry => typeof entry?.account === 'string');
    const list = entries.map(({ passwd, ...entry }) => {
      if (passwd != null) void this.credentials.set(passwordName(entry.account), passwd);
      return entry;
    });
    if (entries.some(entry => 'passwd' in entry)) this.writeList(list);
    return list;
  }

  /** The saved accounts, headed by the one that has played in this window. Other windows may play others. */
  static getAccountsForWindow(): string[] {
    const accounts = this.getLocalStorageAccounts().map(({ account }) => account);
    const own = host.windowStorage.getItem(OWN_ACCOUNT);
    return accounts.toSorted((a, b) => Number(b === own) - Number(a === own));
  }

  /** The entry with that account, or else the newest of those with that nickname, ready for a login. */
  static async getLocalStorageAccountForNickName(name: string): Promise<SavedLogin | null> {
    const list = this.getLocalStorageAccounts();
    const entry = list.find(({ account }) => account === name) ?? list.find(({ nickName }) => nickName === name);
    if (!entry) return null;
    const kept = await this.credentials.get(passwordName(entry.account));
    // If the device doesn't answer, a guest may still have a secret of its own.
    const hasNoSecret = kept === null || !host.storage.getItem(GUEST_SECRET);
    const passwd = kept ?? (hasNoSecret && this.checkIsGuestAccount(entry) ? settings.guestPassword : null);
    return { account: entry.account, passwd, accountType: entry.accountType };
  }

  /** Guests, and accounts made from a host's id, are shown by their nickname. */
  static checkIsGuestAccount(entry: Pick<SavedAccount, 'account' | 'accountType'>): boolean {
    return entry.account.length === DIGEST_LENGTH || entry.accountType === this.GUESTACCOUNT;
  }

  /** The name of the device's guest, made on first need. */
  static getGuestAccount(): string {
    return readMirrored(this.LOCALSTORAGEGUEST) || this.createGuest(GameUtil.getMachineId());
  }

  static isDeviceGuest(id: string): boolean {
    return id === readMirrored(this.LOCALSTORAGEGUEST);
  }

  static async getGuestLogin(): Promise<GuestLogin> {
    const account = this.getGuestAccount();
    if (host.storage.getItem(GUEST_SECRET) === OFFERED) await this.offerSecret();
    if (!host.storage.getItem(GUEST_SECRET)) return { account, passwd: settings.guestPassword };
    const passwd = await this.credentials.get(GUEST_SECRET);
    if (passwd) return { account, passwd };
    if (passwd === undefined) return (this.stopgap ??= this.makeStopgap());
    // Without its secret the old guest could never log in again; a new one at least lets the player play.
    void this.credentials.remove(GUEST_SECRET);
    this.createGuest(randomDigest());
    return this.getGuestLogin();
  }

  private static makeStopgap(): GuestLogin {
    const account = randomDigest();
    this.stopgaps.add(account);
    return { account, passwd: settings.guestPassword };
  }

  /**
   * Makes the device's guest. It gets a secret of its own only if the device has no machine id: that id, and so the
   * guest, would survive a new install, but the secret wouldn't, and the guest would be locked out.
   */
  private static createGuest(account: string): string {
    const sdk = MySdk.ins;
    // The secret's state is written before the guest, whom another tab may see at once.
    if (sdk.getMachineID()) host.storage.removeItem(GUEST_SECRET);
    else host.storage.setItem(GUEST_SECRET, OFFERED);

    if (sdk.getLoginType() === HOST_KEEPS_GUEST) sdk.setSharedPreferences(this.LOCALSTORAGEGUEST, account);
    if (readMirrored(this.LOCALSTORAGEGUEST) !== account) host.storage.setItem(this.LOCALSTORAGEGUEST, account);
    return account;
  }

  /** Two tabs may open at the very first visit. The secret that is stored first holds for both. */
  private static async offerSecret(): Promise<void> {
    const isKept = await this.credentials.offer(GUEST_SECRET, randomDigest());
    if (host.storage.getItem(GUEST_SECRET) !== OFFERED) return;
    if (isKept) host.storage.setItem(GUEST_SECRET, KEPT);
    else host.storage.removeItem(GUEST_SECRET);
  }

  private static writeList(list: SavedAccount[]): void {
    const text = JSON.stringify(list);
    host.storage.setItem(this.LocalStorageKey, text);
    MySdk.ins.setSharedPreferences(this.LocalStorageKey, text);
  }
}

/** The host's preferences survive the loss of local storage. */
function readMirrored(key: string): string | null | undefined {
  return host.storage.getItem(key) || MySdk.ins.getSharedPreferences(key);
}
