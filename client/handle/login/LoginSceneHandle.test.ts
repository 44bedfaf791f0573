/*
 * Plays the login scene end to end through the game harness: it boots a client, touches controls
 * by their name or text, and reads back the scene, the stored accounts and the messages that were
 * sent. `openLoginScene` fills host, storage and saved accounts before the boot, because the scene
 * reads them while it loads. The suites go from a plain browser through saved accounts, played on
 * two screens, and hosts told apart by login type, to the anti-addiction tip. Many cases also
 * check that nothing was sent too early, so the length of a `step` is often part of the test.
 */
import type { HostSdk } from '@game/client/sdk/HostSdk';
import { MySdk } from '@game/client/sdk/MySdk';
import { StandInHost } from '@game/client/sdk/standIn/StandInHost';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { type Device, EditBox, host, memoryStorage, scenes } from '@game/engine';
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import { ACCOUNT, type Game, PASSWORD, startGame } from '@game/tests/harness';
import { describe, expect, it, vi } from 'vitest';
import { AccountManger } from './AccountManger';
import { CredentialStore } from './accounts/CredentialStore';
import { LoginManger } from './LoginManger';
import { LOGINVIEWNAME, switchLoginView } from './LoginUtil';

/**
 * The state a player arrives with. All fields may be left out, which gives a plain browser with
 * the agreement accepted and no saved account.
 */
interface Visit {
  /** Without one, a plain browser. */
  loginType?: number;
  /**
   * Replaces methods of the installed host, so it has an effect only together with a `loginType`.
   */
  hostHooks?: Partial<HostSdk>;
  device?: Partial<Device>;
  /**
   * True unless given. False leaves the stored flag unset, as for a newcomer.
   */
  agreed?: boolean;
  /** Oldest first; the server knows only `ACCOUNT`. */
  saved?: string[];
  /**
   * Runs after the accounts are saved and before the boot. Its result is not awaited, so whatever
   * the scene must find has to be in place when it returns.
   */
  before?(game: Game): unknown;
}

/**
 * The order matters: the game comes first, then the host and the storage, then `before`, and only
 * then the boot, whose scene reads all of them.
 */
async function openLoginScene({
  loginType,
  hostHooks,
  device,
  agreed = true,
  saved = [],
  before,
}: Visit = {}): Promise<Game> {
  const game = await startGame({ device });
  if (loginType) Object.assign(StandInHost.install({ loginType }), hostHooks);
  // Follows the install, so that the SDK is set up anew with the host already there.
  MySdk.reset();
  if (agreed) host.storage.setItem('readagreement', '1');
  // The account name serves as its nickname too. The last name in `saved` becomes the newest
  // entry, which is the one the picker shows.
  for (const account of saved) AccountManger.putAccount(account, PASSWORD, account, AccountManger.ACCOUNTLOGIN);
  before?.(game);
  await game.boot();
  await game.until(() => game.scene === ConstantVals.LONGINSCENENAME);
  // The first view is loaded without the scene waiting for it, so it needs a moment before a touch
  // can find its buttons.
  await game.step(200);
  return game;
}

const reachHall = (game: Game) => game.until(() => game.scene === ConstantVals.HALLSCENENAME);
/**
 * Lists the account of each phone login since the game started. It is never emptied, so after a
 * logout the earlier logins still count.
 */
const logins = (game: Game) =>
  game.sent(CmdCode.LOGINSERVER_LOGIN_BYPHONE, buildProto.LoginServerLoginMobileReq).map(login => login.szAccounts);

/**
 * Writes both fields before it presses the button. Empty strings are allowed and serve to test the
 * checks of the form.
 */
async function typeLogin(game: Game, account: string, password: string): Promise<void> {
  await game.type('accountEdit', account);
  await game.type('passwdEdit', password);
  await game.tap('loginBtn');
}

describe('a plain browser', () => {
  it('lets a newcomer in with two touches, and not before the agreement', async () => {
    const game = await openLoginScene({ agreed: false });
    await game.tap('快速开始');
    await game.tap('知道了');
    // No socket at all, not just no login: the agreement has to stop the attempt before it
    // connects.
    expect(game.network.sockets).toEqual([]);

    await game.tap('check_box');
    await game.tap('快速开始');
    await reachHall(game);
    expect(AccountManger.getLocalStorageAccounts()).toHaveLength(1);
    expect(host.storage.getItem('readagreement')).toBe('1');
  });

  // Each row names the main button of one kind of visit: fast start, saved account, saved account
  // in a host, and two hosts with a login of their own. `agreed: false` is spread last, so no row
  // can override it.
  it.each<[button: string, Visit]>([
    ['快速开始', {}],
    ['开始游戏', { saved: [ACCOUNT] }],
    ['开始游戏', { loginType: 6, saved: [ACCOUNT] }],
    ['QQ登录', { loginType: 9 }],
    ['快速开始', { loginType: 2 }],
  ])('holds %s back with a reminder until the box is ticked (%j)', async (button, visit) => {
    const game = await openLoginScene({ ...visit, agreed: false });
    await game.tap(button);
    await game.tap('知道了');
    expect(game.network.sockets).toEqual([]);
    await game.tap('check_box');
    await game.tap(button);
    await reachHall(game);
    // Exactly one login: the touch that was held back must not be made up for once the box is
    // ticked.
    expect([logins(game).length, host.storage.getItem('readagreement')]).toEqual([1, '1']);
  });

  it('says before a WeChat login that the page knows only the guest of the device', async () => {
    const game = await openLoginScene();
    await game.tap('微信登录');
    await game.until('确定');
    // Nothing may connect while the player still has the choice to confirm.
    expect(game.network.sockets).toEqual([]);
    await game.tap('确定');
    await reachHall(game);
  });

  it.each(['box', '我已详细阅读并同意'])(
    'ticks the agreement at a touch on %s, and clears it at the next',
    async spot => {
      const game = await openLoginScene({ agreed: false });
      // The first touch stores '1' and the second '0', so a cleared box is written down as a value
      // and not removed from the storage.
      for (const stored of ['1', '0']) {
        await game.tap(spot);
        expect(host.storage.getItem('readagreement')).toBe(stored);
      }
    },
  );

  it('starts each session with a clean record', async () => {
    // Leaves traces of an earlier player behind, which the scene has to wipe when it loads.
    const before = () => {
      GameUtil.globalDataInfo.bLoginOther = true;
      GameUtil.userInfo.dwUserID = 10_001;
    };
    const game = await openLoginScene({ before });
    expect(GameUtil.globalDataInfo).toMatchObject({ bLoginOther: false, _popViewAdListLock: true });
    await game.tap('客服');
    await game.tap('意见反馈');
    // An id of -1 means that nobody is logged in, and the feedback form therefore asks for an
    // account or a phone number.
    expect([GameUtil.userInfo.dwUserID, game.texts('hint')[0]]).toEqual([-1, expect.stringContaining('账号或手机号')]);
  });

  // Has the server turn down phone logins with a text of its own, which the player must get to
  // read unchanged.
  const refuseLogin = (game: Game) =>
    game.world.faults.add({ kind: 'refuse', command: CmdCode.LOGINSERVER_LOGIN_BYPHONE, message: '版本过低' });

  // The second row types the words "please enter the password" as the password, which must count
  // as none. The third and fourth are turned down by the server, with its own text in the last.
  it.each<[text: string, password: string, trouble?: (game: Game) => unknown]>([
    ['请输入账号或者密码！', ''],
    ['请输入账号或者密码！', '请输入密码'],
    ['账号或密码错误', 'wrong'],
    ['版本过低', PASSWORD, refuseLogin],
  ])('says "%s" and saves nothing (password "%s")', async (text, password, before) => {
    const game = await openLoginScene({ before });
    await typeLogin(game, ACCOUNT, password);
    await game.until(text);
    expect(game.scene).toBe('Login');
    // Only a login that succeeds may save an account, or the next visit would offer one that
    // cannot work.
    expect(AccountManger.getLocalStorageAccounts()).toEqual([]);
  });

  it('opens the notices during maintenance, and passes on the refusal of a login', async () => {
    const game = await openLoginScene({ before: ({ world }) => (world.faults.maintenance = true) });
    await game.until('停服维护公告');
    PopLayerManger.closeView(ViewConstantVals.NOTICEVIEW);
    // Lets the notice finish closing, so that the touch reaches the button beneath it.
    await game.step(500);
    await game.tap('快速开始');
    await game.until('服务器维护中，请稍后再试');
  });

  it('tells of a server that is out of reach, and lets the next touch in', async () => {
    const game = await openLoginScene();
    game.network.isDown = true;
    await game.tap('快速开始');
    await game.until('网络连接失败，请检查网络并重试', 2000);
    // The network returns without a reload. The failed attempt must leave nothing locked, so that
    // the same button works in the same scene.
    game.network.isDown = false;
    await game.tap('快速开始');
    await reachHall(game);
  });

  it('changes from a saved account to a typed one', async () => {
    const game = await openLoginScene({ saved: ['other'] });
    await game.tap('切换账号');
    await typeLogin(game, ACCOUNT, PASSWORD);
    await reachHall(game);
    // The account that logged in last moves to the front, and the earlier one stays in the list.
    expect(AccountManger.getLocalStorageAccounts().map(entry => entry.account)).toEqual([ACCOUNT, 'other']);
  });
});

// Runs each case below twice: without a login type no host is installed, and with 1 there is one.
describe.each([
  ['the older screen', undefined],
  ['the account list', 1],
])('saved accounts in %s', (_, loginType) => {
  // The point at x 60, y 300 lies on open water, where no control takes the touch, so the count
  // must go on.
  it('counts down from five, past a touch on the water, and logs in only once in a run', async () => {
    const game = await openLoginScene({ loginType, saved: [ACCOUNT] });
    await game.until('5');
    await game.tap({ x: 60, y: 300 });
    // Four whole seconds fit into 4500, so the label has gone from 5 to 1 and the login is still
    // to come.
    await game.step(4500);
    expect(game.texts('countDown')).toContain('1');
    expect(logins(game)).toEqual([]);
    await reachHall(game);

    GameUtil.loginOut();
    await game.until('开始游戏');
    // Longer than the whole count of five seconds. The list of logins still holds one entry, so
    // the count did not start again after the logout.
    await game.step(8000);
    expect(logins(game)).toEqual([ACCOUNT]);
  });

  it('stops counting at a touch on a control, and starts with the chosen account', async () => {
    const game = await openLoginScene({ loginType, saved: [ACCOUNT, '13800001234'] });
    // The newest account is shown, with only the first three and the last four digits readable.
    expect(game.texts('picker')).toEqual(['138****1234']);
    await game.tap('picker');
    // Outlasts the count, so a login that had merely been put off would show up here.
    await game.step(8000);
    expect([logins(game), game.find('countDown')]).toEqual([[], undefined]);

    await game.tap(ACCOUNT);
    await game.tap({ x: 60, y: 300 });
    await game.step(500);
    await game.tap('开始游戏');
    await reachHall(game);
    // The chosen account is used, though the other one is newer.
    expect(logins(game)).toEqual([ACCOUNT]);
  });

  // A count that ran out would log the player in without consent. After three seconds a running
  // one would have its label on the screen.
  it('never counts without the agreement', async () => {
    const game = await openLoginScene({ loginType, saved: [ACCOUNT], agreed: false });
    await game.step(3000);
    expect(game.find('countDown')).toBeUndefined();
  });

  it('forgets a deleted account', async () => {
    const game = await openLoginScene({ loginType, saved: [ACCOUNT] });
    await game.tap('picker');
    await game.step(500);
    await game.tap('delete');
    // The list in storage and the one on the screen must both be empty, and the picker says so in
    // words.
    expect([AccountManger.getLocalStorageAccounts(), game.texts('picker')]).toEqual([[], ['还没有保存的账号']]);
  });

  // The nickname is the same in both rows, so a deletion that went by nickname would hit the wrong
  // account or both.
  it.each([0, 1])('deletes only row %i of two with one nickname', async row => {
    const before = () => {
      AccountManger.putAccount('13800001234', PASSWORD, '小鱼', AccountManger.ACCOUNTLOGIN);
      AccountManger.putAccount('A'.repeat(32), PASSWORD, '小鱼');
    };
    const game = await openLoginScene({ loginType, before });
    await game.tap('picker');
    await game.step(500);
    // Taken before the touch, because afterwards the same index points to another account or to
    // none. The rows on the screen stand in the order of the list.
    const [deleted] = AccountManger.getLocalStorageAccounts().splice(row, 1);
    await game.tap(game.get('content').children[row].get('delete'));
    expect(AccountManger.getLocalStorageAccounts()).toHaveLength(1);
    expect(AccountManger.getLocalStorageAccounts()).not.toContainEqual(deleted);
  });

  it('asks for a password that another device has changed, with the account filled in', async () => {
    // Changes the password on the server after the device has saved the old one, so the stored
    // login is out of date.
    const before = ({ player, world }: Game) => world.accounts.changePassword(player, ACCOUNT, 'new');
    const game = await openLoginScene({ loginType, saved: [ACCOUNT], before });
    await game.tap('开始游戏');
    await game.until('账号或密码错误');
    // The form takes over the account, and only the password has to be typed again.
    expect(game.get('accountEdit').getComponent(EditBox)?.string).toBe(ACCOUNT);
  });

  it('waits for a touch after the player has logged out, also in the next run', async () => {
    // The logout happens before the boot, so the scene can know of it only from what was kept.
    const game = await openLoginScene({ loginType, saved: [ACCOUNT], before: () => GameUtil.loginOut() });
    await game.step(8000);
    expect(logins(game)).toEqual([]);
    await game.tap('开始游戏');
    await reachHall(game);
    // The expression is false only if both marks are down: a login by hand ends the waiting.
    expect(LoginManger.isFirstLogin || GameUtil.hasLoggedOut()).toBe(false);
  });

  it('begins with the account that has played in this window', async () => {
    const before = () => {
      // Windows share the list alone.
      const { windowStorage } = host;
      // Saves the second account with an empty window storage in place, as if another window had
      // done it. It enters the shared list as the newest entry, but this window has no trace of
      // it.
      host.windowStorage = memoryStorage();
      AccountManger.putAccount('13800001234', PASSWORD, '小鱼', AccountManger.ACCOUNTLOGIN);
      // Without this the boot would read the storage of the other window, and the test would no
      // longer tell the two apart.
      host.windowStorage = windowStorage;
    };
    const game = await openLoginScene({ loginType, saved: [ACCOUNT], before });
    await reachHall(game);
    expect(logins(game)).toEqual([ACCOUNT]);
  });

  it('leaves an account that is played in another window there until the player presses for it', async () => {
    // A second client logs in with the same account before the scene opens.
    const before = ({ server }: Game) => new ScriptedPeer(server).logIn(ACCOUNT, PASSWORD, 'other');
    const game = await openLoginScene({ loginType, saved: [ACCOUNT], before });
    // Kept for comparison: if the automatic login had pushed the other window out, the player
    // would have a different session by the time of the message.
    const { session } = game.player;
    await game.until('您的账号正在其他设备或窗口使用，重新登录即可在此继续', 8000);
    expect(game.player.session).toBe(session);
    await game.tap('确定');
    await game.until('开始游戏');
    // This time the player asks for it, and the login goes through although the other window is
    // still there.
    await game.tap('开始游戏');
    await reachHall(game);
  });

  it('asks for a password that the device has lost', async () => {
    // Swaps the store after the account was saved, so the list still names an account whose
    // password cannot be found.
    const before = () => (AccountManger.credentials = new CredentialStore(null));
    const game = await openLoginScene({ loginType, saved: [ACCOUNT], before });
    await game.tap('开始游戏');
    expect((await game.until('accountEdit')).getComponent(EditBox)?.string).toBe(ACCOUNT);
    // The missing password is noticed on the device, before any login is sent.
    expect(logins(game)).toEqual([]);
  });
});

describe('a host', () => {
  // Login type 13 has two rows because it offers two buttons. Rows without a `savedWay` expect
  // that no channel name is saved.
  it.each<[loginType: number, button: string, savedWay?: string]>([
    [2, '快速开始'],
    [6, '微信登录'],
    [8, '快速开始'],
    [9, 'QQ登录', 'qq'],
    [10, '百度登录', 'bd'],
    [11, 'vivo登录', 'vivo'],
    [12, '快速开始'],
    [13, '微信登录', 'wxn'],
    [13, '快速开始'],
    [14, '三星登录', 'samsung'],
  ])(
    'of login type %i lets a newcomer in by %s, and knows that also after a cut',
    async (loginType, button, savedWay) => {
      const game = await openLoginScene({ loginType });
      await game.tap(button);
      await reachHall(game);
      game.cut();
      // Leaves time to recover from the cut. The saved entry must still name the channel that the
      // player came by.
      await game.step(3000);
      expect(AccountManger.getLocalStorageAccounts()[0].thirdLoginName).toBe(savedWay);
    },
  );

  it.each([1, 3, 7])('of login type %i checks the form field by field', async loginType => {
    const game = await openLoginScene({ loginType });
    // The form is the first view here, so there is nothing to go back to.
    expect(game.find('backBtn')).toBeUndefined();
    await typeLogin(game, '', '');
    await game.until('*请输入正确的手机号');
    await typeLogin(game, ACCOUNT, '');
    // With the account filled in, its tip disappears and only the password is complained about.
    expect([game.find('accountTip'), game.texts('passwordTip')]).toEqual([undefined, ['*密码不能为空']]);
    await game.tap('eyeClosed');
    // The eye turns the masking of the field off, so the typed text becomes readable.
    expect(game.get('passwdEdit').getComponent(EditBox)?.password).toBe(false);
    await typeLogin(game, ACCOUNT, PASSWORD);
    await reachHall(game);
  });

  it.each([
    [6, '微信登录'],
    [8, '微信登录'],
    [12, '快速开始'],
  ])('of login type %i leads from the list to its own form and back', async (loginType, mark) => {
    const game = await openLoginScene({ loginType, saved: [ACCOUNT] });
    await game.tap('切换账号');
    await game.until('accountEdit');
    expect(game.texts('uiLayer')).toContain(mark);
    await game.tap('返回');
    await game.until('picker');
  });

  it('repeats the channel login of the last visit without a touch', async () => {
    // The last argument is the channel. A saved entry that has one makes the scene ask the host
    // for the player's id at once.
    const before = () => AccountManger.putAccount('A'.repeat(32), 'x', '小鱼', AccountManger.ACCOUNTLOGIN, 'qq');
    // The mock gives no answer. What counts is that it is asked exactly once, and with the saved
    // channel.
    const getUUID = vi.fn<Required<HostSdk>['getUUID']>();
    await openLoginScene({ loginType: 9, hostHooks: { getUUID }, before });
    expect(getUUID.mock.calls.map(([tag]) => tag)).toEqual(['qq']);
  });

  it('gets its own buttons in the place of the fast one', async () => {
    // The first entry is no valid JSON and must be passed over: two entries come in and one button
    // goes up.
    const getLoginBtns = () => ['{', JSON.stringify({ resPath: '', channel: 'account' })];
    const game = await openLoginScene({ loginType: 2, hostHooks: { getLoginBtns } });
    expect([game.find('快速开始'), game.get('buttons').children.length]).toEqual([undefined, 1]);
    await game.tap('hostButton');
    await game.until('picker');
  });

  it('may ask for the agreement outright', async () => {
    // `true` is enough, since the scene compares `Number(...)` with 1. The agreement must also be
    // missing, or nothing would pop up.
    const game = await openLoginScene({ loginType: 8, agreed: false, hostHooks: { getpopUserAgreement: () => true } });
    await game.tap('《用户协议》');
    await game.until('关于游戏');
    await game.tap('隐私政策');
    await game.until('我们收集什么');
    // Reading the documents is not yet consent, so the agreement itself is still waiting behind
    // them.
    await game.tap('close');
    await game.step(500);
    await game.tap('同意');
    await game.step(500);
    await game.tap('快速开始');
    await reachHall(game);
  });

  // A child is sent back to the login, and an adult stays. Without an age from the host the client
  // makes its own check, seen as one request.
  it.each([
    [15, 'Login', 0],
    [30, 'Hall', 0],
    [undefined, 'Hall', 1],
  ])('that gives the age %s leaves the player in the scene %s', async (age, scene, ownChecks) => {
    const getThirdRealName = async () => (age ? JSON.stringify({ age }) : '');
    const game = await openLoginScene({ loginType: 9, hostHooks: { getThirdRealName } });
    await game.tap('QQ登录');
    // Even the child reaches the hall first, because the answer takes effect only afterwards. The
    // long step leaves time for the way back.
    await reachHall(game);
    await game.step(9000);
    expect([game.scene, game.sent(CmdCode.REALNAME_ALERT).length]).toEqual([scene, ownChecks]);
  });

  it('that takes its time over a child’s age finds him in a room', async () => {
    // Holds the host's answer open until the test gives it, so that the player can change scenes
    // in between.
    let answer: ((facts: string) => void) | undefined;
    const getThirdRealName = () => new Promise<string>(resolve => (answer = resolve));
    const game = await openLoginScene({ loginType: 9, hostHooks: { getThirdRealName } });
    await game.tap('QQ登录');
    const tell = await game.until(() => answer);
    // The player is already in a room when the age arrives, so the check must work outside the
    // hall too.
    game.emptyScene(ConstantVals.GAMESCENENAME);
    tell(JSON.stringify({ age: 15 }));
    await game.until('未成年人无法进入游戏');
    await game.until(() => game.scene === ConstantVals.LONGINSCENENAME, 8000);
  });

  it('keeps the scene empty until its own button has answered', async () => {
    const getMuHeAddLoginBtn = vi.fn<Required<HostSdk>['getMuHeAddLoginBtn']>();
    const game = await openLoginScene({ loginType: 9, hostHooks: { getMuHeAddLoginBtn } });
    expect(game.texts('uiLayer')).toEqual([]);
    // The first argument of the first call is the callback of the scene, which opens the login
    // only now.
    getMuHeAddLoginBtn.mock.calls[0][0](null);
    await game.until('QQ登录');
  });

  it('may send the player through the repair and back', async () => {
    const game = await openLoginScene({ loginType: 9 });
    // The repair ends in a login scene again, so only the object can tell the new one from the
    // old.
    const first = scenes.current;
    await game.tap('自动修复');
    await game.tap('确定');
    await game.until(() => scenes.current !== first && game.find('QQ登录'));
    expect(ConstantVals.CLEAR_UPDATE_RES).toBe(true);
  });

  // Does not use `openLoginScene`, because the host needs more options than a `Visit` offers.
  it('that is QQ zone ends in its own frame when it never names the player', async () => {
    const game = await startGame();
    StandInHost.install({ loginType: 2, isQzone: true, userId: '' });
    MySdk.reset();
    await game.boot();
    await game.until('qzoneLicence', 12_000);
    // Filters down to the names that are still found, so a failure shows which node stayed
    // visible.
    expect(['kefu', 'zhuxiao', 'verLabel'].filter(name => game.find(name))).toEqual([]);
  });

  it('that draws over the top right corner finds the scene’s buttons out of the way', async () => {
    const game = await openLoginScene({ loginType: 8, device: { shell: 'baidu' } });
    expect(game.get('shezhi').worldPosition.x).toBeLessThan(200);
    expect(['kefu', 'zhuxiao'].filter(name => game.find(name))).toEqual([]);
  });

  it('shows the view that was asked for last', async () => {
    const game = await openLoginScene({ loginType: 1 });
    switchLoginView(LOGINVIEWNAME.BDLOGINVIEW);
    // Follows without a pause, so the first view may still be loading. If it arrives late, it must
    // not take the place of the second.
    switchLoginView(LOGINVIEWNAME.LOGINVIEW);
    await game.step(500);
    expect(game.get('uiLayer').children.map(view => view.name)).toEqual(['accountForm']);
  });
});

describe('the anti-addiction tip', () => {
  // Code 0 only shows its message and leaves the player in the hall, while the other two end the
  // session. Without a `msg` the text comes from the error code or is a general one.
  it.each([
    [{ code: 0, msg: '请休息' }, '请休息', 'Hall'],
    [{ code: 4, errCode: 1 }, '错误码:1', 'Login'],
    [{ code: -2 }, '出现异常', 'Login'],
  ])('with %j reads "%s" and ends in the scene %s', async (data, text, scene) => {
    const game = await startGame();
    await game.login();
    await game.open(ViewConstantVals.ANTIADDICTIONTIP, { ...data, countDown: 5 });
    // The count of five seconds has just run out: the label reads 0, but the tip is still there.
    // The next step sees it close.
    await game.step(5200);
    expect(game.texts()).toEqual(expect.arrayContaining([text, '( 0s 后自动退出)']));
    await game.step(1500);
    expect([game.find(text), game.scene]).toEqual([undefined, scene]);
    // Leaving for the login must also close the connection, and staying must keep it.
    expect(game.network.socket.state === 'open').toBe(scene === 'Hall');
  });

  it('lets an unverified player go on as a guest', async () => {
    const game = await startGame();
    await game.login();
    // Sets an open real-name alert, which going on as a guest has to clear.
    GameUtil.globalDataInfo._realNameAlertResp = buildProto.RealNameAlertResp.create({ code: 3 });
    await game.open(ViewConstantVals.ANTIADDICTIONTIP, { code: -1, msg: '游客', countDown: 1 });
    await game.step(2500);
    expect(GameUtil.globalDataInfo._realNameAlertResp).toBeNull();
    // Going on also resumes the steps that follow a login, and this request must go out only once.
    expect(game.sent(CmdCode.OLD_USER_RETURN_OPEN_PAGE)).toHaveLength(1);
  });
});
