/*
 * Tests what becomes of questions, purchases, pushes and logins when a line breaks, falls silent
 * or is slow. The harness runs the client against a test server; a case cuts or silences a socket,
 * changes the latency or puts the page to sleep, steps the clock, and compares what the client
 * sent, received and shows with what the server's player holds. The order of fault, press and cut
 * matters, because it decides what the server has heard. The last test needs no client and asks
 * the server directly through a peer.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState, Button, clock, Node, scenes } from '@game/engine';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import { TestServer } from '@game/server/testing/TestServer';
import { ACCOUNT, frameOf, type Game, PASSWORD, startGame } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { describe, expect, it, vi } from 'vitest';
import { isQuestion } from './commandLists';
import { WebsocketComponent } from './WebsocketComponent';
import { WebSocketUtil } from './WebSocketUtil';

/**
 * Time allowed for a whole reconnection, with the frames that follow it.
 */
const RECOVERY_MS = 8000;
const { SIGN_IN_PAGE_INFO: PAGE, SIGN_IN: CLAIM, YAO_KU_DUO_BAO_PAGE: CAVE_PAGE } = CmdCode;

/** A touch that buys a hundred diamonds. */
async function pressToBuy(game: Game): Promise<void> {
  const button = scenes.canvas!.addChild(new Node('buy'));
  button.setSize(50, 50);
  // The button lies above whatever view is open, so the tap reaches it even while a notice about
  // the network covers the scene.
  button.zIndex = 9999;
  button.addComponent(Button);
  button.on('click', () => GameUtil.sendExchangeGameProp('DJ_diamond', 1));
  await game.tap(button);
}

const inRoom = async () => (await startRoom({ rivalChair: 0 })).game;

describe('what was asked as the line broke', () => {
  it.each<[string, () => Promise<Game>, 'sendLoginMsg' | 'sendGameMsg', number]>([
    ['the hall', startInHall, 'sendLoginMsg', PAGE],
    ['a room', inRoom, 'sendGameMsg', CAVE_PAGE],
  ])('is asked again in %s, if somebody still wants it', async (_place, start, send, page) => {
    const game = await start();
    await game.step(2100);
    const view = scenes.canvas!.addChild(new Node('view')).addComponent(WebsocketComponent);
    const answers = vi.fn();
    view.listen(page, null, answers);
    // The claim has a listener too, so a missing repeat can't be put down to nobody waiting for
    // it.
    view.listen(CLAIM, null, () => {});
    view[send](page);
    view.sendLoginMsg(CLAIM);
    view.sendLoginMsg(CmdCode.PROMOTION_PAGE);
    const sent = () => [page, CLAIM, CmdCode.PROMOTION_PAGE].map(cmd => game.sent(cmd).length);
    // Counted before the cut, so that the differences below hold repeats alone.
    const before = sent();
    game.cut();
    await game.step(RECOVERY_MS);
    expect(answers).toHaveBeenCalledOnce();
    // The page is asked once more because a view listens for it. The claim isn't repeated although
    // it has a listener, and the promotion page isn't because askAgain finds none for it.
    expect(sent().map((count, index) => count - before[index])).toEqual([1, 0, 0]);
  });

  it('and settled, holds, unless the server has heard it already', async () => {
    const game = await startInHall({ scenario: 'crickets' });
    await game.step(2100);
    const line = (id: number[]) =>
      WebSocketUtil.sendLoginMsg(CmdCode.JQCZ_CUZHI_UPDATE_TEAM, buildProto.JqczUpdateTeamReq.encode({ id }));
    line([1, 2, 3]);
    WebSocketUtil.sendLoginMsg(PAGE);
    // The page's answer settles the first line-up: noteAnswer drops choices that went out earlier
    // on the same channel, since the server must have heard them.
    await game.quiet();
    line([3, 2, 1]);
    game.cut();
    await game.step(RECOVERY_MS);
    const sent = game.sent(CmdCode.JQCZ_CUZHI_UPDATE_TEAM, buildProto.JqczUpdateTeamReq);
    // The ids start with 1 for the first line-up, 3 for the second and 3 again for its repeat. A
    // second 1 would mean that a settled choice was sent again and could overwrite the newer one.
    expect(sent.map(({ id }) => id[0])).toEqual([1, 3, 3]);
  });

  it('still brings a newcomer his gift, and the guide after it', async () => {
    const game = await startGame({ scenario: 'newcomer' });
    await game.login();
    GameUtil.gotoScene(ConstantVals.HALLSCENENAME);
    await game.until(() => game.scene === ConstantVals.HALLSCENENAME);
    // The cut comes as soon as the hall is the current scene, while its first questions may still
    // be open.
    game.cut();
    await game.until('今日好礼已到账', RECOVERY_MS);
  });
});

it('leaves a player his first sign-in of the day, which waits for his return to the hall', async () => {
  const game = await inRoom();
  // Set by hand, so that the test sees whether the login of the reconnection overwrites it.
  GameUtil.userInfo.isFirstLogin = 1;
  game.cut();
  await game.step(RECOVERY_MS);
  // Two login answers prove that the reconnection took place. Without them the flag would have
  // survived for no reason.
  expect([game.received(CmdCode.LOGINSERVER_LOGIN_BYPHONE).length, GameUtil.userInfo.isFirstLogin]).toEqual([2, 1]);
});

it.each([
  ['the hall', startInHall],
  ['a room', inRoom],
])('tells the player in %s what he has won while he was away', async (_place, start) => {
  const game = await start();
  await game.step(2100);
  game.cut();
  // Given after the cut, so no live line can tell the client. It has to learn the new count on its
  // return.
  game.player.wallet.give({ id: PropId.LOCK, count: 5 });
  await game.step(RECOVERY_MS);
  expect(BackpackManager.getUserItemCount(PropId.LOCK)).toBe(game.player.wallet.count(PropId.LOCK));
});

it.each([
  ['the hall', startInHall],
  ['a room', inRoom],
])('calls the player in %s to what has begun while he was away, as long as it is open', async (_place, start) => {
  const game = await start();
  // The round begins while the network is down, and the player returns the given time later.
  const callWhileAway = async (ms: number) => {
    game.cut({ stayDown: true });
    await game.cue('begin a lucky-bag round');
    await game.step(ms);
    game.network.isDown = false;
    await game.step(RECOVERY_MS);
  };
  await callWhileAway(1000);
  expect(game.received(CmdCode.FU_DAI_BEGIN)).toHaveLength(1);
  await game.until('立即参与');
  await callWhileAway(10 * 60_000);
  // Still one call in total: the first absence brought it, and the second, of ten minutes, added
  // none.
  expect(game.received(CmdCode.FU_DAI_BEGIN)).toHaveLength(1);
});

it('takes a call away when it is too late to come, also from a player who has heard it late', async () => {
  const game = await startInHall();
  game.cut({ stayDown: true });
  await game.cue('begin a lucky-bag round');
  // The call must still come 510 seconds into the round, and be gone by 548 at the latest: up to 8
  // seconds for the return and 30 more.
  await game.step(8.5 * 60_000);
  game.network.isDown = false;
  await game.until('立即参与', RECOVERY_MS);
  await game.step(30_000);
  expect(game.find('立即参与')).toBeUndefined();
});

it('tells a player whom a long loss has thrown out what he has bought, when he is back', async () => {
  const game = await startInHall();
  await game.step(2100);
  // The purchase is carried out but its answer is withheld, so the player can't have seen the
  // award before the line breaks.
  game.world.faults.add({ kind: 'mute', command: CmdCode.TICKET_MALL_EXCHANGE });
  await pressToBuy(game);
  // Gives the request time to reach the server; a cut at once would test a lost purchase instead.
  await game.step(50);
  game.cut({ stayDown: true });
  await game.step(8000);
  await game.tap('返回登录');
  game.network.isDown = false;
  await game.until(() => game.scene === ConstantVals.LONGINSCENENAME);
  // A fresh login by hand, not a reconnection, must bring the award that is still owed.
  LoginManger.login2(ACCOUNT, PASSWORD, 1);
  expect(await closeAwards(game)).toContain('绿钻');
});

describe('a line that falls silent without closing', () => {
  // The hall is allowed a longer silence than a room before the client must have opened a second
  // socket.
  it.each<[string, () => Promise<Game>, number]>([
    ['the hall', startInHall, 27_000],
    ['a room', inRoom, 14_000],
  ])('is left in %s though the player stays', async (_place, start, ms) => {
    const game = await start();
    await game.step(2100);
    // The socket stays open but carries nothing, so no close event tells the client of the loss.
    game.network.socket.isSilent = true;
    await game.step(ms);
    expect(game.network.sockets).toHaveLength(2);
    expect(GameUtil.userInfo.lUserScore).toBe(game.player.wallet.score);
    // The old socket's close may be told much later.
    game.network.sockets[0].cut();
    // The late close belongs to a socket that is no longer in use. If it counted as a new loss, a
    // third socket would appear.
    await game.step(60_000);
    expect(game.network.sockets).toHaveLength(2);
  });

  /** The frames that had come before the line died are read after the return. */
  async function sleep(game: Game): Promise<void> {
    // Built before the sleep, so the answer carries the time from before it. Read after waking, it
    // must not pass for a sign that the line is alive.
    const early = { clinetTime: clock.elapsed(), serverTime: clock.elapsed() };
    await game.sleep();
    game.network.socket.inject(frameOf(CmdCode.TIME_SYN, buildProto.TimeSynchronizationResp.encode(early)));
  }

  // The times meet each step of the reconnection that the first sleep has made needful.
  it.each<[string, () => Promise<Game>, (game: Game) => unknown, number]>([
    ['the hall', startInHall, () => WebSocketUtil.sendLoginMsg(PAGE), PAGE],
    ['a room', inRoom, game => game.tap({ x: 568, y: 320 }), CmdCode.GAMESERVER_FISHFIRE],
  ])('is left at once when the player comes back to %s, whatever was going on', async (_place, start, act, answer) => {
    const game = await start();
    await game.step(2100);
    // Every round sleeps twice. The second sleep comes the given time after the first, so it
    // interrupts the reconnection at a different point.
    for (const ms of [0, 1005, 1015, 1035, 1055, 1100, 1200, 3000]) {
      await sleep(game);
      await game.step(ms);
      await sleep(game);
      await game.step(1100);
      expect(game.texts().join()).toMatch(/网络不稳定，请稍候|网络断开/);
      await game.step(400);
      // Earlier rounds have left answers in the record, so each round counts from here.
      const before = game.received(answer).length;
      await act(game);
      await game.step(200);
      // The delay stands in the compared pair so that a failure shows which round it was.
      expect([ms, game.received(answer).length - before]).toEqual([ms, 1]);
    }
  });

  it('is left at once when the phone has changed its network', async () => {
    const game = await inRoom();
    game.network.socket.isSilent = true;
    // The event alone must make the client test the line: 1.5 seconds are far less than the 14
    // allowed to a silent room.
    appState.emit('online');
    await game.step(1500);
    expect(game.sent(CmdCode.LOGINSERVER_LOGIN_BYPHONE)).toHaveLength(2);
  });

  it('is left no later because its player presses something meanwhile', async () => {
    const game = await inRoom();
    game.network.latencyMs = 1200;
    await game.step(2100);
    game.network.socket.isSilent = true;
    await game.step(6000);
    await pressToBuy(game);
    // By now 12.5 seconds have passed since the silence began, but only 6.5 since the press. A
    // press that started the wait afresh would delay the second login beyond this point.
    await game.step(6500);
    expect(game.sent(CmdCode.LOGINSERVER_LOGIN_BYPHONE)).toHaveLength(2);
  });

  it('is told from one that is slow', async () => {
    const game = await inRoom();
    // An answer now takes four seconds there and back. That is slow, but the line lives, so the
    // first login must remain the only one.
    game.network.latencyMs = 2000;
    appState.hidden = true;
    appState.hidden = false;
    await game.step(20_000);
    expect(game.sent(CmdCode.LOGINSERVER_LOGIN_BYPHONE)).toHaveLength(1);
  });

  it('is kept with a server that never tells the time', async () => {
    const game = await startGame();
    // Set before the login, so that not a single answer about the time arrives. Silence on this
    // command alone must not count as a dead line.
    game.world.faults.add({ kind: 'swallow', command: CmdCode.TIME_SYN });
    await game.login();
    await game.step(120_000);
    expect(game.network.sockets).toHaveLength(1);
  });
});

describe('what a line that was left still delivers', () => {
  async function loseLogin(game: Game) {
    game.cut();
    // The second login has gone out before its socket falls silent, so it may have reached the
    // server though the client never hears of it.
    await game.until(() => game.sent(CmdCode.LOGINSERVER_LOGIN_BYPHONE).length > 1);
    game.network.socket.isSilent = true;
    await game.step(20_000);
  }

  it('throws nobody out when it is his own login, but a login on another device does', async () => {
    const game = await inRoom();
    await loseLogin(game);
    // The harmless login has to come first, because the other one ends the player's session.
    for (const isThrownOut of [false, true]) {
      // The window's id tells the two apart: with his own id it is the player's earlier login,
      // with another it is a second device.
      new ScriptedPeer(game.server).logIn(ACCOUNT, PASSWORD, isThrownOut ? 'another' : GameUtil.getWindowId());
      await game.step(3000);
      expect([
        game.texts().includes('您的账号正在其他设备或窗口使用，重新登录即可在此继续'),
        game.world.rooms.seatOf(game.player)?.isPresent,
      ]).toEqual([isThrownOut, !isThrownOut]);
    }
  });

  it.each([
    ['', () => {}],
    [', though a login has gone unanswered before', loseLogin],
  ])('leaves the player on the device that he has turned to while his page was asleep%s', async (_when, prepare) => {
    const game = await inRoom();
    await prepare(game);
    game.network.socket.isSilent = true;
    // The tablet takes the seat while the page can hear nothing. On waking, the page must learn
    // this and not take the seat back.
    const tablet = new ScriptedPeer(game.server).logIn(ACCOUNT, PASSWORD, 'tablet').enterRoom();
    await game.sleep();
    await game.until('您的账号正在其他设备或窗口使用，重新登录即可在此继续');
    expect(game.texts().join()).not.toContain('网络断开');
    expect(tablet.heard()).not.toContain('SERVER_ERROR');
    expect(tablet.seat.isPresent).toBe(true);
  });

  it('is shown once, though it comes after the player has been told of it', async () => {
    const game = await startInHall();
    const award = { cid: 'DJ_diamond', awards: [{ id: PropId.DIAMOND, count: 100 }] };
    // Held here because the harness's current socket will be a different one after the
    // reconnection.
    const [line] = game.network.sockets;
    game.world.faults.add({ kind: 'mute', command: CmdCode.TICKET_MALL_EXCHANGE });
    await pressToBuy(game);
    await game.step(50);
    line.isSilent = true;
    appState.emit('online');
    await game.step(3000);
    // Watched only from here on, so that showing the award during the reconnection isn't counted.
    const shows = vi.spyOn(GameUtil, 'pushViewToList');
    line.inject(frameOf(CmdCode.TICKET_MALL_EXCHANGE, buildProto.TicketMallExchangeResp.encode(award)));
    await game.step(50);
    // The player starts with 50 diamonds and buys 100. A late answer that was counted again would
    // give 250, and one that was shown again would raise the second number.
    expect([BackpackManager.getUserItemCount(PropId.DIAMOND), shows.mock.calls.length]).toEqual([150, 0]);
  });
});

describe.each([
  ['the hall', startInHall],
  ['a room', inRoom],
])('a purchase in %s, pressed', (_place, start) => {
  // The first press falls either straight after the cut or when the new socket is open but not yet
  // logged in.
  it.each<[string, (game: Game) => unknown]>([
    ['as the line broke', () => {}],
    ['while the server doesn’t know whose it is', game => game.until(() => WebSocketUtil.getWebSocketUil().isOpen)],
  ])('%s is made once, though he presses again before he sees what he has bought', async (_when, wait) => {
    const game = await start();
    game.network.latencyMs = 300;
    game.cut();
    await wait(game);
    await pressToBuy(game);
    const logins = game.heard(ConstantVals.LOGINSCUESS);
    await game.until(() => logins.length > 0);
    // With 300 ms each way the purchase can't have been answered yet, so the second press meets
    // one that is still open.
    await game.step(100);
    await pressToBuy(game);
    await game.step(5000);
    // 50 diamonds from the start and 100 bought: 150 means exactly one purchase, 250 would mean
    // two.
    const isMade = game.player.wallet.count(PropId.DIAMOND) === 150;
    expect([game.sent(CmdCode.TICKET_MALL_EXCHANGE).length, isMade]).toEqual([1, true]);
  });

  it('in a tunnel is made once, though he presses again as soon as he can', async () => {
    const game = await start();
    await game.step(2100);
    // For the first fifteen seconds a message takes longer than any player would wait, and then
    // the line recovers. Frames sent early may arrive after later ones have been dealt with.
    game.network.latencyMs = 15_000;
    const hasBought = () => BackpackManager.getUserItemCount(PropId.DIAMOND) > 50;
    for (let second = 0; !hasBought(); second++) {
      if (second === 15) game.network.latencyMs = 500;
      await pressToBuy(game);
      await game.step(1000);
    }
    // Leaves time for late requests to arrive, since a second purchase might be made only then.
    await game.step(30_000);
    expect(game.player.wallet.count(PropId.DIAMOND)).toBe(150);
  });
});

it('connects anew beside a socket whose first packet was lost', async () => {
  const game = await inRoom();
  game.network.latencyMs = 100;
  game.cut();
  await game.until(() => game.network.sockets.length > 1);
  // The new socket opens but stays mute. Only a further one can seat the player within the nine
  // seconds.
  game.network.sockets[1].isSilent = true;
  await game.step(9000);
  expect(game.world.rooms.seatOf(game.player)?.isPresent).toBe(true);
});

it('no command that is asked again takes or gives anything', () => {
  const server = new TestServer({ scenario: { ...VETERAN, activities: 'calendar' } });
  const peer = server.guest();
  peer.enterRoom();
  // Turned into text at once, because the records themselves change with the next command and
  // would then equal themselves.
  const holdings = () => JSON.stringify([peer.player.record.props, peer.player.record.bank]);
  // A numeric enum also lists its names among its values, so those are filtered out.
  const questions = Object.values(CmdCode).filter(cmd => typeof cmd === 'number' && isQuestion(cmd));
  // Compared around each command, so that a failure names the very one that changed something.
  const costly = questions.filter(cmd => {
    const before = holdings();
    peer.send(cmd as number);
    return holdings() !== before;
  });
  expect(costly.map(cmd => CmdCode[cmd as number])).toEqual([]);
});
