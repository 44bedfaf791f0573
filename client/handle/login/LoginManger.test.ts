/*
 * Drives LoginManger through the test harness, from the login itself over the maintenance check
 * and the entry into a room to the first pop-ups. Calls are mostly started without awaiting them;
 * until, step and quiet then let the game run, and the tests compare the commands sent, the events
 * heard and the views opened. Server messages are played in with push, and faults are switched on
 * in the game's world. Where a change of scene or a logout would get in the way, it is replaced by
 * a spy.
 */
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { host } from '@game/engine';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { decodeFrame } from '@game/common/frame';
import { md5Upper } from '@game/common/md5';
import { buildProto, CmdCode, ErrorCode } from '@game/common/proto';
import { HttpUtil } from '@game/client/net/HttpUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { StandInHost } from '@game/client/sdk/standIn/StandInHost';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ACCOUNT, PASSWORD, startGame, type Game } from '@game/tests/harness';
import { watchViews } from '@game/tests/harness/watchViews';
import { AccountManger } from './AccountManger';
import { LoginManger } from './LoginManger';

/**
 * Turns each outgoing frame back into the name of its command, in the order of sending. A frame
 * that can't be decoded would throw here.
 */
const commandsSent = (game: Game) => game.network.outgoing.map(bytes => CmdCode[decodeFrame(bytes)!.cmd]);
/**
 * Serves as the sign that a login is through, since it stays empty until the unlock answer has
 * been stored.
 */
const isLoggedIn = () => GameUtil.globalDataInfo.unlockResp;

/** Notes where the game wants to go, and stays. */
function watchScenes() {
  // The replaced gotoScene does nothing, so the current scene stays and the test can look at the
  // requested names alone. The spy is removed when the test ends, or later tests could not change
  // scenes.
  const spy = vi.spyOn(GameUtil, 'gotoScene').mockImplementation(() => {});
  onTestFinished(() => spy.mockRestore());
  return () => spy.mock.calls.map(([name]) => name);
}

describe('logging in', () => {
  it('fills the user record, saves the account and sends the first queries in order', async () => {
    const game = await startGame();
    game.emptyScene(ConstantVals.LONGINSCENENAME);
    const logins = game.heard('LOGIN');
    LoginManger.login2(ACCOUNT, PASSWORD, AccountManger.ACCOUNTLOGIN);
    await game.until(isLoggedIn);

    expect(logins).toHaveLength(1);
    expect(GameUtil.userInfo).toMatchObject({
      dwUserID: game.player.id,
      lUserScore: game.player.wallet.score,
      level: 1,
    });
    expect(await AccountManger.getLocalStorageAccountForNickName(ACCOUNT)).toMatchObject({ passwd: PASSWORD });
    // The order of the first ten commands is fixed; what follows them is left open.
    expect(commandsSent(game).slice(0, 10)).toEqual([
      'LOGINSERVER_LOGIN_BYPHONE',
      'TIME_SYN',
      'TICKET_MALL_QUERY_ARR',
      'LOGIN_SERVER_SEND_LUA_VERSION',
      'WECLIENT_APPLET_LOGIN',
      'RED_POINT_QUERY',
      'MODULE_UNLOCK_INFO_QUERY',
      'NEWBIE3_GUIDE_OPEN',
      'NEWBIE2_MODULE_INFO',
      'NEWBIE2_PROPS_INFO',
    ]);
    expect(GameUtil.getRoomInfoForName('新')?.gameServerId).toBe(ROOM_KINDS[0].serverId);
    // Neither the plain password nor its upper-case MD5 digest may appear in the log.
    expect(game.log.lines.join()).not.toMatch(new RegExp(`${PASSWORD}|${md5Upper(PASSWORD)}`));
  });

  it('shows a wrong password and saves nothing', async () => {
    const game = await startGame();
    LoginManger.login2(ACCOUNT, 'wrong', AccountManger.ACCOUNTLOGIN);
    await game.until('账号或密码错误');
    expect(AccountManger.getLocalStorageAccounts()).toEqual([]);
  });

  it('keeps no wrong password that was typed before the last account was let in', async () => {
    const game = await startGame();
    game.emptyScene(ConstantVals.LONGINSCENENAME);
    LoginManger.login2(ACCOUNT, 'wrong', AccountManger.ACCOUNTLOGIN);
    await game.until('账号或密码错误');
    // Slower answers open a gap between sending a login and its success, and the next call with
    // other credentials falls into that gap.
    game.network.latencyMs = 200;
    LoginManger.login2(ACCOUNT, PASSWORD, AccountManger.ACCOUNTLOGIN);
    await game.step(300);
    LoginManger.login2('13800138000', 'wrong', AccountManger.ACCOUNTLOGIN);
    await game.step(3000);
    expect(game.texts()).toContain('账号或密码错误');
    // The whole list must be empty: the wrong password isn't stored, and neither is the account
    // whose login was overtaken.
    expect(AccountManger.getLocalStorageAccounts()).toEqual([]);
    expect(GameUtil.lastLoginAccount).not.toBe('13800138000');
  });

  // Each row names a way to log in without typing, the call for it and the account type that must
  // be saved.
  it.each([
    ['as a guest', () => LoginManger.guestLogin(), AccountManger.GUESTACCOUNT],
    ['at once', () => LoginManger.fastGameLogin(), AccountManger.ACCOUNTLOGIN],
  ])('makes an account %s and finds the same one again', async (_, logIn, accountType) => {
    const game = await startGame();
    const logins = game.heard(ConstantVals.LOGINSCUESS);
    // The first round makes the account, the second has to find it. The list of heard events keeps
    // growing, so its length tells when each round is done.
    for (const count of [1, 2]) {
      void logIn();
      await game.until(() => logins.length === count);
    }
    // A second account made in the second round would bring this to three.
    expect(game.world.accounts.players).toHaveLength(2);
    expect(AccountManger.getLocalStorageAccounts()).toMatchObject([{ accountType }]);
  });

  it('sends the real name only when it is given', async () => {
    const game = await startGame();
    await game.login();
    LoginManger.realNameLogin('张三', '110');
    await game.quiet();
    const extras = game.sent(CmdCode.LOGINSERVER_LOGIN_BYPHONE, buildProto.LoginServerLoginMobileReq);
    // Both logins use the same command and differ in their extra parameters. Only the last key of
    // each is compared, so the test depends on idcard being added after the others.
    expect(extras.map(({ extParams }) => Object.keys(JSON.parse(extParams)).at(-1))).toEqual(['md5', 'idcard']);
  });

  it('goes to the login scene after the seventh failure to get an id from QQ zone', async () => {
    const game = await startGame();
    // The empty user id keeps the host from ever giving an id, so each try fails.
    const getUUID = vi.spyOn(StandInHost.install({ loginType: 2, isQzone: true, userId: '' }), 'getUUID');
    // Makes the SDK wrapper start afresh, so that it finds the host installed just before.
    MySdk.reset();
    const scenesAsked = watchScenes();
    void LoginManger.fastGameLogin();
    await game.until(() => scenesAsked().length);
    expect(scenesAsked()).toEqual([ConstantVals.LONGINSCENENAME]);
    // Seven calls in all, the first included; the scene change comes after the last of them.
    expect(getUUID).toHaveBeenCalledTimes(7);
  });

  it('reports its points under one install token', async () => {
    const game = await startGame();
    await game.login();
    const tokens = game.network.webRequests.map(({ body }) => new URLSearchParams(body).get('tempToken'));
    // Expects exactly two requests, both with the token that local storage holds.
    expect(tokens).toEqual(Array(2).fill(host.storage.getItem('_LOCALTEMPTOKEN_')));
    // Also rules out a missing token, since two nulls would equal a missing storage entry in the
    // check above.
    expect(tokens[0]).toMatch(/^[0-9A-F]{32}$/);
  });
});

describe('maintenance', () => {
  it('shows the notice in the login scene, once for checks that overlap', async () => {
    const game = await startGame();
    game.emptyScene(ConstantVals.LONGINSCENENAME);
    game.world.faults.maintenance = true;
    const opened = watchViews();
    void LoginManger.queryServerStatus();
    // Started while the first check is still waiting, so both see the maintenance and yet just one
    // notice may open.
    void LoginManger.queryServerStatus(5);
    await game.step(200);
    expect(opened()).toEqual([['NOTICEVIEW', { notice: true, isLogin: true }]]);
  });

  it('logs the player out anywhere else', async () => {
    const game = await startGame();
    await game.login();
    // The logout is swallowed once, which leaves the arguments to check without the scene change
    // that would follow.
    const loginOut = vi.spyOn(GameUtil, 'loginOut').mockImplementationOnce(() => {});
    game.world.faults.maintenance = true;
    void LoginManger.queryServerStatus();
    await game.step(200);
    expect(loginOut).toHaveBeenCalledWith({ dontLoading: true, thrownOut: true });
  });

  // The number counts all login commands of the test, the first login included. Being thrown out
  // gives 1 + 1 = 2, leaving by choice stays at 1.
  it.each([
    [true, 2],
    [false, 1],
  ])('logs in again on an unreadable answer if the player was thrown out (%s)', async (thrownOut, logins) => {
    const game = await startGame();
    await game.login();
    // Resolves with text that is no status, so the request succeeds but its answer can't be read.
    vi.spyOn(HttpUtil, 'sendAsyncGet').mockResolvedValue('<html>');
    GameUtil.loginOut({ thrownOut });
    await game.until(() => game.scene === ConstantVals.LONGINSCENENAME);
    // Leaves time for an automatic login to be sent, and in the other case shows that none
    // follows.
    await game.step(2000);
    expect(game.sent(CmdCode.LOGINSERVER_LOGIN_BYPHONE)).toHaveLength(logins);
  });
});

describe('entering a room', () => {
  // The first room is open to a new player, while the second is above the player's level.
  const [newbie, hundred] = ROOM_KINDS;
  const roomLogins = (game: Game) => game.sent(CmdCode.GAMESERVER_LOGIN_BYPHONE).length;

  it('logs in once for two quick calls and heads for the room scene', async () => {
    const game = await startGame();
    await game.login();
    const scenesAsked = watchScenes();
    LoginManger.sendGameLgin(newbie.serverId, ConstantVals.GAME_TYPE_NORMAL, '新');
    // Comes before the first call has been answered. It must send nothing and must not overwrite
    // the room name, game type or server id that the first call has set.
    LoginManger.sendGameLgin(hundred.serverId, ConstantVals.GAME_TYPE_ARENA);
    await game.quiet();

    expect(roomLogins(game)).toBe(1);
    expect(scenesAsked()).toEqual([ConstantVals.GAMESCENENAME]);
    expect([GameUtil._gameRoomName, GameUtil.gameType, LoginManger.lastServerid]).toEqual([
      '新',
      ConstantVals.GAME_TYPE_NORMAL,
      newbie.serverId,
    ]);
  });

  it('takes the player who has left a room at once to the next', async () => {
    const game = await startGame();
    await game.login();
    LoginManger.sendGameLgin(newbie.serverId, ConstantVals.GAME_TYPE_NORMAL);
    // Waits for the real change of scene, so that the first entry is complete before the next
    // begins.
    await game.until(() => game.scene === ConstantVals.GAMESCENENAME);
    LoginManger.sendGameLgin(newbie.serverId, ConstantVals.GAME_TYPE_NORMAL);
    await game.quiet();
    // One login for each entry: the block on quick second calls must not outlast the first.
    expect(roomLogins(game)).toBe(2);
  });

  it("refuses a room above the player's level, until the server lists it as open", async () => {
    const game = await startGame();
    await game.login();
    const onLocked = vi.fn();
    LoginManger.sendGameLgin(hundred.serverId, null, '百', false, onLocked);
    await game.until('百炮房尚未解锁,请解锁后再来');
    // The refusal happens on the client: no command goes out, and the callback runs once.
    expect([roomLogins(game), onLocked.mock.calls.length]).toEqual([0, 1]);

    // Adds the room's module to the server's list. The level is unchanged, so the list alone opens
    // the room.
    GameUtil.globalDataInfo.unlockResp?.moduleIdList.push(1002);
    LoginManger.sendGameLgin(hundred.serverId, null, '百');
    await game.quiet();
    expect(roomLogins(game)).toBe(1);
  });

  it('may try again at once after the server refused the room', async () => {
    const game = await startGame();
    await game.login();
    // Set by hand to stand for a room login that is waiting for its answer. If the refusal left it
    // set, the player could not try again.
    GameUtil.globalDataInfo.bSendGameLgin = true;
    await game.push(CmdCode.SERVER_ERROR, buildProto.ErrorMsg, {
      errorcode: ErrorCode.ENTER_ROOM_REFUSED,
      msg: '房间已满',
    });
    await game.until('房间已满');
    expect(GameUtil.globalDataInfo.bSendGameLgin).toBe(false);
  });
});

describe('the first pop-ups', () => {
  // Both channel rules have default 1, but only the one that lists its channel in an array stops
  // the gift. An empty rule lets it through, and default 0 without channels stops it.
  it.each([
    ['', true],
    ['{"default":"1","channel":"11,12"}', true],
    ['{"default":"1","channel":["1"]}', false],
    ['{"default":"0"}', false],
  ])('with new_user_open %s asks for the gift: %s', async (rule, asks) => {
    const game = await startGame();
    await game.login();
    // Has to be in place before the alert arrives, because the alert starts the pop-ups that
    // depend on it.
    GameUtil.setValForKey('new_user_open', rule);
    const signIns = game.heard(ConstantVals.POPSIGNORAD);
    await game.push(CmdCode.REALNAME_ALERT, buildProto.RealNameAlertResp, { code: 0 });
    // One or the other: either the gift is asked for and the sign-in event stays out, or the event
    // is raised and no request is sent.
    expect([game.sent(CmdCode.NEW_USER_TREASURE).length, signIns.length]).toEqual(asks ? [1, 0] : [0, 1]);
  });

  it('demands the real name once, and starts the chain once it is checked', async () => {
    const game = await startGame();
    await game.login();
    const opened = watchViews();
    // The alerts come in the order of a player who is asked and then checked. Code 3 must open no
    // second view, and the repeated code 4 must not start the chain again.
    const alerts = [
      { code: 2, msg: '请认证', countdown: 9 },
      { code: 3 },
      { code: 4, userStatus: 1 },
      { code: 4, userStatus: 1 },
    ];
    for (const alert of alerts) await game.push(CmdCode.REALNAME_ALERT, buildProto.RealNameAlertResp, alert);

    expect(opened()).toEqual([['REALNAMETIP', { code: 2, msg: '请认证', countDown: 9 }]]);
    expect(game.sent(CmdCode.OLD_USER_RETURN_OPEN_PAGE)).toHaveLength(1);
    // Once the check has passed, the player counts as verified and the remembered opening code is
    // back at -1.
    expect([GameUtil.userInfo.bRealNameAuth, GameUtil.globalDataInfo.nRealNameOpenCode]).toEqual([true, -1]);
    // Or the back key would stay dead.
    expect(GameUtil.globalDataInfo._realNameAlertResp).toBeNull();
  });
});
