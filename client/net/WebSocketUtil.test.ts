/*
 * Runs the client against a game that startGame sets up, and checks three things: which frames
 * leave, what listeners of a command hear, and what state is left behind. A case usually logs in,
 * disturbs the network, the server or the page's visibility, lets the game's time pass in steps,
 * and then counts. WebSocketUtil is one shared instance, so the static senders and the constant
 * below act on the same object. Many of the waits are chosen around the socket's heartbeat of 10
 * 000 ms, and changing that interval means changing them too.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CLOSEGAMECODE, decodeFrame, GAMECODE, LOGINCODE } from '@game/common/frame';
import { md5Upper } from '@game/common/md5';
import { buildProto, CmdCode, ErrorCode } from '@game/common/proto';
import { appState, Button, Node, scenes } from '@game/engine';
import { feature } from '@game/server/feature';
import { ACCOUNT, frameOf, PASSWORD, startGame } from '@game/tests/harness';
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { WebSocketUtil } from './WebSocketUtil';

const socket = WebSocketUtil.getWebSocketUil();
const { CmOneIntParamReq: OneInt } = buildProto;

/** What the listeners of a command get: the body's number, marked where it happened while the player was away. */
function hear(cmd: number): string[] {
  // The array is the record and also the target under which the listener is registered, so the
  // cleanup can find the listener by it. Callers must therefore empty it in place and not replace
  // it.
  const heard: string[] = [];
  const dispatcher = HandleMsgPack.getHandleMsgPack();
  dispatcher.regCmd(heard, cmd, (_cmd, bytes, _target, ext) => {
    heard.push(`${OneInt.decode(bytes).param}${ext?.offLineMsg ? ' offline' : ''}`);
  });
  // Runs after a failed expectation as well, so that no listener is left on the shared dispatcher
  // for the next case.
  onTestFinished(() => dispatcher.popRegCmdForTarget(heard));
  return heard;
}

describe('the socket', () => {
  it('connects on demand, logs in once and as whom the player chose last, and of what waited sends only the special commands', async () => {
    const game = await startGame();
    // No socket is open yet, so transmit parks what it gets and calls reachServer, whose flag lets
    // only one attempt run at a time. That is why a single socket is expected below.
    WebSocketUtil.sendLoginMsg(CmdCode.SERVER_HEART);
    WebSocketUtil.sendLoginMsg(CmdCode.BANK_QUERY);
    WebSocketUtil.sendLoginMsg(CmdCode.BANK_QUERY);
    LoginManger.login2('someone else', PASSWORD, 1);
    LoginManger.login2(ACCOUNT, PASSWORD, 1);
    await game.login();
    const counts = [CmdCode.LOGINSERVER_LOGIN_BYPHONE, CmdCode.BANK_QUERY, CmdCode.SERVER_HEART].map(cmd =>
      game.sent(cmd),
    );
    // The 0 for the heartbeat also needs the login to finish within 10 000 ms of the opening,
    // because the first regular beat would be counted here.
    expect(counts.map(frames => frames.length)).toEqual([1, 1, 0]);
    expect(game.network.sockets).toHaveLength(1);
    expect(GameUtil.userInfo.dwUserID).toBe(game.player.id);
    expect(GameUtil.roomInfoMap.size).toBeGreaterThan(0);
    // A log line could hold the password as typed or as its upper-case hash, so both are looked
    // for.
    expect(game.log.lines.join()).not.toMatch(new RegExp(`${PASSWORD}|${md5Upper(PASSWORD)}`));
  });

  it('beats every ten seconds, and in a room on both channels', async () => {
    const game = await startGame();
    await game.login();
    await game.step(10_000);
    await game.enterEmptyRoom();
    await game.step(10_000);
    const beats = game.network.outgoing.map(decodeFrame).filter(frame => frame?.cmd === CmdCode.SERVER_HEART);
    // The first beat falls outside a room and sends one frame. The second finds isConnectGame set
    // and sends two, the login channel first, which makes three in this order. They are built by
    // bareFrame, so they carry NO_USER and not the player's id.
    expect(beats).toMatchObject([LOGINCODE, LOGINCODE, GAMECODE].map(mainCode => ({ mainCode, userId: -1 })));
  });

  it('asks again for the end of a stay when the answer was lost', async () => {
    const game = await startGame();
    await game.login();
    await game.enterEmptyRoom();
    game.world.faults.add({ kind: 'swallow', command: CLOSEGAMECODE });
    WebSocketUtil.closeGameSocket();
    // The lost request is repeated by endStayAgain, which runs with the heartbeat. Counted from
    // the opening of the socket, the beat at 10 000 ms must come after this step and within the
    // next one, which ends a little past 11 000 ms.
    await game.step(9000);
    expect(socket.isCheckInOver).toBe(false);
    await game.step(2000);
    expect(socket.isCheckInOver).toBe(true);
  });

  it('keeps a room login, and drops other game commands, until the last stay is confirmed as ended', async () => {
    const game = await startGame();
    await game.login();
    await game.enterEmptyRoom();
    game.world.faults.add({ kind: 'delay', command: CLOSEGAMECODE, ms: 500 });
    // This has to come before the room login is asked for, because closeGameSocket also discards a
    // room login that is already parked.
    WebSocketUtil.closeGameSocket();
    WebSocketUtil.sendGameMsg(CmdCode.GET_FISH_WORDS);
    // Without an answer to the room login, nothing that follows the taking of a seat, such as
    // askAgain for the game channel, can add to the counts below.
    game.world.faults.add({ kind: 'swallow', command: CmdCode.LITTLE_GAME_LOGIN });
    WebSocketUtil.sendGameMsg(CmdCode.LITTLE_GAME_LOGIN);
    await game.step(400);
    expect(game.sent(CmdCode.LITTLE_GAME_LOGIN)).toHaveLength(0);
    // The delayed confirmation arrives at about 500 ms, between the checks at 400 and 600 ms. Only
    // then does onGameStayEnded release the parked login. The other command found hasStay false
    // and was never queued.
    await game.step(200);
    expect(game.sent(CmdCode.LITTLE_GAME_LOGIN)).toHaveLength(1);
    expect(game.sent(CmdCode.GET_FISH_WORDS)).toHaveLength(0);
  });

  it('does not reconnect after its own close, and sends nothing once the player is logged in elsewhere', async () => {
    const game = await startGame();
    await game.login();
    const [runs, stops] = [ConstantVals.RECONNECT_RUN, ConstantVals.GAMEFIRECUTDOWNCLOSE].map(name => game.heard(name));
    socket.closeConnection();
    // Longer than one heartbeat on purpose: a beat that outlived the close would find no open
    // socket and connect again, which would show as a second socket.
    await game.step(11_000);
    GameUtil.globalDataInfo.bLoginOther = true;
    WebSocketUtil.sendLoginMsg(CmdCode.BANK_QUERY);
    expect([runs.length, stops.length, game.network.sockets.length]).toEqual([0, 1, 1]);
  });

  it('moves to a new address and keeps beating there', async () => {
    const game = await startGame();
    await game.login();
    game.emptyScene(ConstantVals.LONGINSCENENAME);
    WebSocketUtil.WEBSOCKETURL = 'ws://elsewhere/ws';
    // The old socket takes its time to close.
    game.network.socket.close = () => {};
    // The address is compared only when something is sent, so a command is needed to start the
    // move. It is parked while the new socket is being made.
    WebSocketUtil.sendLoginMsg(CmdCode.TIME_SYN);
    await game.until(() => socket.isOpen);
    // The replaced socket reports its close only now, when its successor is already open. onClose
    // may stop the heartbeat only for the current socket.
    game.network.sockets[0].cut();
    // Just over one interval: a heartbeat stopped by the late close would give 0 beats, and one
    // still running from the first socket would give more than 1.
    await game.step(10_100);
    expect([game.network.sockets.length, game.sent(CmdCode.SERVER_HEART).length]).toEqual([2, 1]);
  });

  it('tells once that the way to the server is closed, however much waits to be sent', async () => {
    const game = await startGame();
    const losses = game.heard(ConstantVals.RECONNECT_RUN);
    const prepare = vi.spyOn(LoginManger, 'prepare').mockRejectedValue(new Error('offline'));
    onTestFinished(() => prepare.mockRestore());
    // Both are sent before the rejected promise is handled, so the second finds isReachingServer
    // set and returns without reporting a loss of its own.
    WebSocketUtil.sendLoginMsg(CmdCode.BANK_QUERY);
    WebSocketUtil.sendLoginMsg(CmdCode.RED_POINT_QUERY);
    await game.step(100);
    expect(losses).toHaveLength(1);
    // With the real function back, the login shows that the failed attempt has reset
    // isReachingServer. If the flag stayed set, no later send could connect.
    prepare.mockRestore();
    await game.login();
  });

  it('logs and drops what it cannot read, and lives on', async () => {
    const game = await startGame();
    await game.login();
    const heard = hear(CmdCode.WISHING_PAGE);
    game.network.socket.inject(Uint8Array.of(0, 0, 0));
    game.network.socket.inject(frameOf(60_000));
    // The high bit of the last byte announces a further byte in a protobuf varint, and none
    // follows, so decoding fails inside the listener. The valid push after it must still be heard.
    game.network.socket.inject(frameOf(CmdCode.WISHING_PAGE, Uint8Array.of(8, 0x80)));
    await game.push(CmdCode.WISHING_PAGE, OneInt, { param: 5 });
    expect(game.log.warnings.join()).toMatch(/3 bytes.*unknown command 60000/);
    game.log.expectError(/WISHING_PAGE/);
    expect(heard).toEqual(['5']);
  });

  it.each(['xp.csv', 'numeric_bigger'])('loses no other entry to a malformed "%s" in the configuration', async key => {
    const game = await startGame();
    await game.login();
    // The malformed entry comes first, so an exception that ended the loop over the entries would
    // lose the second. Under the key 'behind' the same text is an ordinary string and comes back
    // unchanged.
    const config = [key, 'behind'].map(name => ({ key: name, value: '{broken' }));
    await game.push(CmdCode.LOGIN_SERVER_CLIENT_NEED, buildProto.LoginServerClientNeedResp, { config });
    game.log.expectError(new RegExp(key));
    expect(GameUtil.getValForKey('behind')).toBe('{broken');
  });
});

it('sends once what a double tap asks for', async () => {
  const game = await startGame();
  await game.login();
  const button = scenes.canvas!.addChild(new Node('claim'));
  button.addComponent(Button);
  button.on('click', () => WebSocketUtil.sendLoginMsg(CmdCode.SIGN_IN));
  // Keeps the first request unanswered when the second tap follows 80 ms later, so that sendMesg
  // takes it for a repetition.
  game.network.latencyMs = 200;
  const sentAfter = async (ms: number) => {
    await game.step(ms);
    await game.tap(button);
    return game.sent(CmdCode.SIGN_IN).length;
  };
  // The elements are awaited from left to right, so the waits add up and the counts are running
  // totals: the second tap adds nothing, and the third, 500 ms later, counts as a new request.
  expect([await sentAfter(0), await sentAfter(80), await sentAfter(500)]).toEqual([1, 1, 2]);
});

describe('the reply cache', () => {
  it('fills a page at once, and hands on the real reply only when it is news', async () => {
    let offset = 0;
    const page = feature('page', ({ onPlayer }) =>
      onPlayer(CmdCode.WECHAT_SIGN_PAGE, { request: OneInt, reply: OneInt }, ({ request, reply }) =>
        reply({ param: request.param + offset }),
      ),
    );
    const game = await startGame({ extraFeatures: [page] });
    await game.login();
    const heard = hear(CmdCode.WECHAT_SIGN_PAGE);
    async function ask(param: number) {
      WebSocketUtil.sendLoginMsg(CmdCode.WECHAT_SIGN_PAGE, OneInt.encode({ param }));
      await game.step();
      // What has been heard after this one step came from the cache; the server's answer is
      // collected after quiet(). Splicing empties the array that the listener goes on filling.
      const atOnce = heard.splice(0);
      await game.quiet();
      return [atOnce, heard.splice(0)];
    }
    expect(await ask(1)).toEqual([[], ['1']]);
    // The cache goes by the request's body as well as its command: the reply to 1 must not be
    // shown for 2.
    expect(await ask(2)).toEqual([[], ['2']]);
    expect(await ask(1)).toEqual([['1'], []]);
    offset = 10;
    // The server now answers 1 + 10. The stale '1' still fills the page at once, and '11' follows
    // because it differs. The next call gets '11' from the cache, and the equal reply is held
    // back.
    expect(await ask(1)).toEqual([['1'], ['11']]);
    expect(await ask(1)).toEqual([['11'], []]);
  });
});

describe('a special push on a closed socket', () => {
  it.each(['hall', 'room'])('arrives exactly once, when the player is back in the %s', async place => {
    const game = await startGame();
    await game.login();
    if (place === 'room') await game.enterEmptyRoom();
    const heard = hear(CmdCode.BANK_QUERY);
    // Kept because game.network.socket may be another one after the reconnection, while the push
    // has to arrive on the closed one.
    const lost = game.network.socket;
    game.cut({ stayDown: true });
    lost.inject(frameOf(CmdCode.BANK_QUERY, OneInt.encode({ param: 77 })));
    await game.step(3500);
    expect(heard).toEqual([]);
    game.network.isDown = false;
    await game.step(6000);
    // A second loss and login would deliver the push again if the backlog had not forgotten it
    // after the first replay. In a room the replay waits for the seat, not just for the login.
    game.cut();
    await game.step(6000);
    expect(heard.filter(entry => entry.startsWith('77'))).toEqual(['77 offline']);
  });
});

describe('in the background', () => {
  it("everything passes but what is momentary, the other seat's catches marked", async () => {
    const game = await startGame();
    await game.login();
    const commands = [CmdCode.GAMESERVER_FISHCATCHFISHOTHER, CmdCode.WISHING_PAGE, CmdCode.GAMESERVER_FISHFIREOTHER];
    const heard = commands.map(hear);
    appState.hidden = true;
    for (const cmd of commands) await game.push(cmd, OneInt, { param: 1 });
    // In the order of the commands: the catch is passed on with its mark, the page without one,
    // and the shot is dropped.
    expect(heard).toEqual([['1 offline'], ['1'], []]);
  });

  it('a login goes through, with all that it brings', async () => {
    const game = await startGame({ scenario: 'newcomer' });
    appState.hidden = true;
    await game.login();
    await game.quiet();
    const { bNewPlayerGuide, _moduleGuideList, _propGuideList, chagreConfigInfo } = GameUtil.globalDataInfo;
    expect([bNewPlayerGuide, _moduleGuideList, _propGuideList, chagreConfigInfo.size].every(Boolean)).toBe(true);
  });

  it('the end of the session is heard', async () => {
    const game = await startGame();
    await game.login();
    appState.hidden = true;
    await game.push(CmdCode.SERVER_ERROR, buildProto.ErrorMsg, {
      errorcode: ErrorCode.USER_LOGIN_OTHER,
      msg: '别处登录',
    });
    appState.hidden = false;
    await game.until('别处登录');
  });

  it('a loss waits for the return', async () => {
    const game = await startGame();
    await game.login();
    const back = game.heard(ConstantVals.CONNECTION_LOGINSUCESS);
    appState.hidden = true;
    game.cut();
    // A closed socket is not enough to connect again: reportLoss only sets a flag while the page
    // is hidden, and the heartbeat, whose next send would connect, has been cancelled by onClose.
    await game.step(15_000);
    expect(game.network.sockets).toHaveLength(1);
    appState.hidden = false;
    await game.until(() => back.length > 0);
  });

  it('each return settles one errand', async () => {
    const game = await startGame();
    await game.login();
    GameUtil.globalDataInfo.bShareReturn = true;
    GameUtil.setGameExit(true);
    const asked = () =>
      [CmdCode.SHARING_GIFTS_AWARD, CmdCode.LOGIN_SERVER_SIDE_ICON_LIST].map(cmd => game.sent(cmd).length);
    const comeBack = () => [true, false].forEach(hidden => (appState.hidden = hidden));
    comeBack();
    // Nothing is awaited between the return and the count, so the request must go out during the
    // 'show' event itself. The share comes first, the icon list on the second return, and the
    // third adds nothing.
    expect(asked()).toEqual([1, 0]);
    comeBack();
    comeBack();
    expect(asked()).toEqual([1, 1]);
  });

  it('a share pays, though the line was lost in the other app', async () => {
    const game = await startGame();
    await game.login();
    const before = game.player.wallet.score;
    GameUtil.globalDataInfo.bShareReturn = true;
    appState.hidden = true;
    game.cut();
    // onShow settles the share before it starts the reconnection, so the claim has to outlast the
    // time without a line.
    appState.hidden = false;
    await game.until(() => game.player.wallet.score > before);
  });

  it.each([
    [1, [[ViewConstantVals.MALLGETORDERTIP, { type: 1, nShowCnt: 1, nShowTime: 15 }]]],
    [0, []],
  ])('a return with the pay result %i settles the order tip', async (sdkPaySuccessReturn, opened) => {
    const game = await startGame();
    const popView = vi.spyOn(PopLayerManger, 'popView').mockResolvedValue(undefined);
    onTestFinished(() => popView.mockRestore());
    Object.assign(GameUtil.globalDataInfo, { sdkPaySuccessReturn, bShowMallOrderTip: true });
    appState.hidden = true;
    appState.hidden = false;
    await game.step(150);
    expect([popView.mock.calls, GameUtil.globalDataInfo.bShowMallOrderTip]).toEqual([opened, false]);
  });

  it.each([
    [9000, 0],
    [11_000, 1],
  ])('after %i ms away a running draw was closed %i times', async (ms, times) => {
    const game = await startGame();
    const closings = game.heard(ViewConstantVals.DRAGONTREASUREANI.name);
    GameUtil.globalDataInfo.bDOVARunDraw = true;
    appState.hidden = true;
    await game.step(ms);
    appState.hidden = false;
    // Reaches 14 000 ms in the first case, past the moment at which the second case has its
    // closing. The 0 thus shows that the return cancelled the timer, and not that it was still
    // running.
    await game.step(5000);
    expect(closings).toHaveLength(times);
  });
});

it('keeps the rooms, and which are open, that arrive while the page is hidden', async () => {
  const game = await startGame();
  await game.login();
  appState.hidden = true;
  const list = { gameRoomTypeId: 9, loginServerGameServerRoom: [{ gameServerId: 109 }] };
  await game.push(CmdCode.GAMEROOMTYPE_LIST, buildProto.LoginServerGetGameRoomResp, list);
  // Read while the page is still hidden, so the list must be stored on arrival and not on the
  // return.
  expect(GameUtil.getRoominfoForType(9)?.gameServerId).toBe(109);
  await game.push(CmdCode.MODULE_UNLOCK_INFO_QUERY, buildProto.ModuleUnlockResp, { moduleIdList: [77] });
  expect(GameUtil.globalDataInfo.unlockResp?.moduleIdList).toEqual([77]);
});
