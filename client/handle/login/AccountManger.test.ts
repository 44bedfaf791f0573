/*
 * Checks how AccountManger splits a login between the account list in local storage, which holds
 * no password, and the credential store. The first group covers the list's order, lookup and
 * clean-up. The second puts an in-memory shelf under the store, so that a test can reload the page
 * by opening a new store over the same rows, lose data by dropping rows, or make single operations
 * fail. Local storage stays as it is when a store is opened, so the list and the guest's state
 * carry over.
 */
import { describe, expect, it } from 'vitest';
import { host } from '@game/engine';
import { MySdk } from '@game/client/sdk/MySdk';
import { StandInHost } from '@game/client/sdk/standIn/StandInHost';
import { settings } from '@game/client/settings';
import { startGame } from '@game/tests/harness';
import { AccountManger } from './AccountManger';
import { CredentialStore } from './accounts/CredentialStore';
import { Vault, type Shelf } from './accounts/Vault';

/** Starts the game's credential store anew over these rows, as a reload of the page does. */
function openStore(rows: Map<string, unknown>, faults: Partial<Shelf> = {}): CredentialStore {
  // Here add refuses a name that is taken while put overwrites. The guest's secret depends on that
  // difference: when two tabs offer one, the first stored stays.
  const shelf: Shelf = {
    get: async name => rows.get(name),
    add: async (name, value) => (rows.has(name) ? Promise.reject(new Error('taken')) : rows.set(name, value)),
    put: async (name, value) => rows.set(name, value),
    delete: async name => rows.delete(name),
    ...faults,
  };
  // Replaces the static store, so each later call on AccountManger goes through the new one.
  return (AccountManger.credentials = new CredentialStore(new Vault(shelf)));
}

/** Changes are written in turn, so this one ends after all before it. */
const written = () => AccountManger.credentials.remove('nothing');
/**
 * Newest first, as putAccount places its entry at the head.
 */
const names = () => AccountManger.getLocalStorageAccounts().map(({ account }) => account);

describe('saved accounts', () => {
  it('moves an account that logs in again to the head, with its new password', async () => {
    await startGame();
    AccountManger.putAccount('ann', 'old', 'A', 2);
    AccountManger.putAccount('bob', 'b', 'B', 2);
    // The old entry of ann is filtered out before the new one goes in front, so the order is ann,
    // bob and the list has no duplicate.
    AccountManger.putAccount('ann', 'new', 'A2', 2, 'wx');
    expect(names()).toEqual(['ann', 'bob']);
    expect(await AccountManger.getLocalStorageAccountForNickName('A2')).toEqual({
      account: 'ann',
      passwd: 'new',
      accountType: 2,
    });
  });

  // Lookup by nickname takes the first match and deletion the last. With the list newer, older,
  // the login gets newer and deleteAccount removes older.
  it('picks the newer and deletes the older of two with one nickname', async () => {
    await startGame();
    AccountManger.putAccount('older', '1', '游客');
    AccountManger.putAccount('newer', '2', '游客');
    expect((await AccountManger.getLocalStorageAccountForNickName('游客'))?.account).toBe('newer');
    AccountManger.deleteAccount('游客');
    expect(names()).toEqual(['newer']);
  });

  it("takes passwords out of an old list, also of the host's mirror", async () => {
    await startGame();
    StandInHost.install();
    MySdk.reset();
    // Written to the host's preferences alone, so the list is found through the fallback of
    // readMirrored.
    MySdk.ins.setSharedPreferences(
      'nqaccounts',
      '[{"account":"ann","passwd":"s3cret","nickName":"A","accountType":2}]',
    );
    expect((await AccountManger.getLocalStorageAccountForNickName('ann'))?.passwd).toBe('s3cret');
    // Reading the list once is enough to clean it, since writeList overwrites both copies without
    // the password.
    expect(host.storage.getItem('nqaccounts')! + MySdk.ins.getSharedPreferences('nqaccounts')).not.toContain('s3cret');
  });

  // Three ways to be unusable: text that doesn't parse, a value that is no array, and an array
  // whose entry has no account.
  it.each(['{', '{}', '[null]'])('reads the list %s as empty', async text => {
    await startGame();
    host.storage.setItem('nqaccounts', text);
    expect(names()).toEqual([]);
  });
});

describe('protected storage', () => {
  it('keeps a password over a reload, sealed under a key that cannot be exported', async () => {
    await startGame();
    const rows = new Map<string, unknown>();
    openStore(rows);
    AccountManger.putAccount('ann', 's3cret', 'A', 2);
    // The rows are read directly next, so the pending write must have ended.
    await written();

    const { data } = rows.get('secret:account:ann') as { data: ArrayBuffer };
    expect(new TextDecoder().decode(data)).not.toContain('s3cret');
    await expect(crypto.subtle.exportKey('raw', rows.get('key') as CryptoKey)).rejects.toThrow();
    openStore(rows);
    expect((await AccountManger.getLocalStorageAccountForNickName('ann'))?.passwd).toBe('s3cret');

    // The sealed row is still there but can't be opened without its key. As ann is neither a guest
    // nor made from a host's id, the answer is null and not the shared password.
    rows.delete('key');
    openStore(rows);
    expect((await AccountManger.getLocalStorageAccountForNickName('ann'))?.passwd).toBeNull();
  });

  it('gives a new guest a secret of its own, and starts another guest when that is lost', async () => {
    await startGame();
    const rows = new Map<string, unknown>();
    openStore(rows);
    const guest = await AccountManger.getGuestLogin();
    // 16 random bytes written as 32 hex digits, unlike the shared guest password.
    expect(guest.passwd).toMatch(/^[0-9a-f]{32}$/);
    await written();
    openStore(rows);
    expect(await AccountManger.getGuestLogin()).toEqual(guest);

    // Local storage still says that the guest has a secret, but the store has none. getGuestLogin
    // therefore makes another guest and calls itself again.
    openStore(new Map());
    expect((await AccountManger.getGuestLogin()).account).not.toBe(guest.account);
  });

  it('logs two tabs in as one guest that open together at the very first visit', async () => {
    await startGame();
    const rows = new Map<string, unknown>();
    openStore(rows);
    // Not awaited: the call runs up to its first await, so the guest's name and the offered state
    // are already written when the second tab starts. The second then finds the same guest and
    // offers a secret too, and both read back the one that was stored first.
    const first = AccountManger.getGuestLogin();
    openStore(rows);
    const second = await AccountManger.getGuestLogin();
    expect(second.passwd).toMatch(/^[0-9a-f]{32}$/);
    expect(await first).toEqual(second);
    openStore(rows);
    expect(await AccountManger.getGuestLogin()).toEqual(second);
  });

  it('keeps the guest for the next start while the device does not answer', async () => {
    await startGame();
    const rows = new Map<string, unknown>();
    openStore(rows);
    const guest = await AccountManger.getGuestLogin();
    AccountManger.putAccount(guest.account, guest.passwd, '游客');
    await written();

    // A failing read means no answer, which differs from a lost secret: the stored guest must not
    // be replaced.
    openStore(rows, { get: async () => Promise.reject(new Error('closed')) });
    // The shared password isn't the guest's, and the server would say that it is wrong.
    expect((await AccountManger.getLocalStorageAccountForNickName('游客'))?.passwd).toBeNull();
    const stopgap = await AccountManger.getGuestLogin();
    expect(stopgap.account).not.toBe(guest.account);
    // The stopgap is remembered for the run, so asking again doesn't make another.
    expect(await AccountManger.getGuestLogin()).toEqual(stopgap);
    // putAccount ignores stopgap accounts, so the list still holds the device's guest alone.
    AccountManger.putAccount(stopgap.account, stopgap.passwd, '游客');
    expect(names()).toEqual([guest.account]);
    openStore(rows);
    expect(await AccountManger.getGuestLogin()).toEqual(guest);
  });

  it.each<[string, Shelf['add']]>([
    ['refuses', async () => Promise.reject(new Error('full'))],
    ['doesn’t answer', async () => new Promise(() => {})],
  ])('finds the guest again though the device %s when it is to keep his secret', async (_what, add) => {
    const game = await startGame();
    const rows = new Map<string, unknown>();
    openStore(rows, { add });
    // Awaited only after the clock has moved on, because an add that never settles can end only by
    // the store giving up.
    const logIn = AccountManger.getGuestLogin();
    await game.step(10_000);
    const guest = await logIn;
    openStore(rows);
    expect(await AccountManger.getGuestLogin()).toEqual(guest);
  });

  it('lets a guest start again where the device never keeps anything', async () => {
    await startGame();
    const refuse = async () => Promise.reject(new Error('closed'));
    // With every operation refused, the offered secret isn't kept and its state is removed, which
    // leaves the guest on the shared password. The lookup after the reload gets no answer either,
    // but sees no secret state and an account of the guest type, and so gives that same password.
    openStore(new Map(), { add: refuse, put: refuse, get: refuse });
    const guest = await AccountManger.getGuestLogin();
    AccountManger.putAccount(guest.account, guest.passwd, '游客');
    openStore(new Map(), { add: refuse, put: refuse, get: refuse });
    expect(await AccountManger.getLocalStorageAccountForNickName('游客')).toMatchObject(guest);
  });

  it('leaves the shared password to an older guest, and to one whose secret could not be kept', async () => {
    await startGame();
    expect((await AccountManger.getGuestLogin()).passwd).toBe(settings.guestPassword);
    // The store works now, but a guest without a secret state isn't offered one later and keeps
    // the shared password.
    openStore(new Map());
    expect((await AccountManger.getGuestLogin()).passwd).toBe(settings.guestPassword);
  });
});
