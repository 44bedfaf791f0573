/*
 * Plays whole matches through the real client against a server in the same process, with a few
 * direct checks of the text helpers. Most tests go through the same steps: openList enters the
 * hall's page, enrol pays for a slot, and enterMatch waits for the call and joins the room. From
 * there they cut the line, delay or swallow messages, or shorten the match, and check the wallet,
 * the messages sent and what the screen shows. Waiting is done by until for something to appear
 * and by step for a set time.
 */
import { GameButtonWXSetScript } from '@game/client/handle/Game/btn/exit/GameButtonWXSetScript';
import { AccountManger } from '@game/client/handle/login/AccountManger';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState } from '@game/engine';
import { land } from '@game/server/room/catches';
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import { ACCOUNT, type Game, PASSWORD } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { seaOf } from '@game/tests/harness/room';
import { expect, it } from 'vitest';
import { awardText } from './awardText';
import { MatchListItemArenaView, timeLeftText } from './MatchListItemArenaView';

const AHEAD = { x: 568, y: 300 };
const GOLDEN_DRAGON = 24;
/** This fish takes others of its kind along. */
const LEADER = 29;

async function openList(): Promise<Game> {
  const game = await startInHall({ scenario: 'matches' });
  await game.tap('比赛');
  // This text is written from the server's list, so its appearance shows that the slots can be
  // clicked.
  await game.until('满6人开赛 00:00--24:00');
  return game;
}

async function enrol(game: Game, slot: number): Promise<void> {
  await game.tap(`slot${slot}`);
  // The need label is filled by the first detail, and before that the enrol button does nothing.
  await game.until(() => game.find('need1') && game.texts('need1')[0]);
  await game.tap('enroll');
  await game.until('确认报名');
  await game.tap('确认报名');
  await game.until('报名成功！请注意开赛提醒！');
}

async function enterMatch(): Promise<Game> {
  const game = await openList();
  await enrol(game, 0);
  await game.until('进入比赛', 25_000);
  await game.tap('进入比赛');
  // The start tip belongs to the text part of the countdown, so the tests go on before the match
  // has begun.
  await game.until('startTip', 15_000);
  return game;
}

// Covers a fraction that is cut, a full hour without minutes, an hour with a minute, and a time
// that has passed.
it.each([
  [59.8, '59秒后结束'],
  [3600, '1小时后结束'],
  [3660, '1小时1分钟后结束'],
  [-5, ''],
])('words %d seconds', (seconds, text) => expect(timeLeftText(seconds)).toBe(text));

it('counts down to no end of the arena, and shows its hours as soon as it is unlocked', async () => {
  const game = await startInHall({ scenario: 'arenaLocked' });
  await game.tap('比赛');
  await game.until('周奖励:');
  const time = () => game.get(MatchListItemArenaView).p_time.string;
  // The time of this locked arena is over, so the countdown has to end in an empty text and not in
  // negative numbers.
  expect(time()).toBe('');
  ask(CmdCode.LOGIN_ARENA_UNLOCK);
  // The row must change by the unlocking alone, without being opened again.
  await game.quiet();
  expect(time()).toBe('开始时间：00:00 -- 23:59');
});

it('names the last award that is not nothing', () => {
  // Experience comes last in the order, so it wins over the points, although both are above zero.
  expect(awardText({ desc: '', score: 5, lottery: 0, xp: 7 }, String)).toBe('7经验');
});

it('takes the fee, refunds it on a cancel, and gives the hall back', async () => {
  const game = await openList();
  const { wallet } = game.player;
  const before = wallet.score;
  await enrol(game, 2);
  // Longer than the detail's refresh of 1.5 seconds, so the cancel button has had time to replace
  // the enrol button.
  await game.step(2500);
  // This slot costs 50,000 points and two cards: four are left of the six that the refund below
  // restores.
  expect([wallet.score, game.texts('cards')]).toEqual([before - 50_000, ['4']]);
  await game.tap('退赛');
  await game.until('确认退赛');
  await game.tap('确认退赛');
  await game.until('enroll');
  expect([wallet.score, wallet.count(PropId.MATCH_CARD)]).toEqual([before, 6]);

  await game.tap('competition_field/panel/close');
  await game.tap('back');
  expect(game.find('bisaijingji')).toBeFalsy();
  await game.until('背包');
  await expectSettled(game);
});

it('holds the fire until 3, 2, 1, follows the scores through a cut, and ends with a certificate', async () => {
  const game = await enterMatch();
  // A shot during the countdown, which must not reach the server.
  await game.tap(AHEAD);
  await game.until('figure');
  // Opening and closing the bank in the countdown must not lift the ban on fire.
  await game.open(ViewConstantVals.GAMEBANK, 500);
  closeViews(ViewConstantVals.GAMEBANK);
  await game.step();
  await game.tap(AHEAD);
  // Covers both taps, the one before the bank and the one after it.
  expect(game.sent(CmdCode.GAMESERVER_FISHFIRE)).toHaveLength(0);
  // The clock runs now, so the match has begun and the fire is free.
  await game.until('01:59');

  game.cut();
  // The second sitting down shows that the client has come back to its match by itself after the
  // cut.
  await game.until(() => game.sent(CmdCode.GAME_SERVER_MATCH_SIT_DOWN).length === 2, 15_000);
  await game.step(2000);
  const { place, setLuck } = seaOf(game);
  // Makes the shots below catch what they hit, so the score doesn't hang on chance.
  setLuck(true);
  await place(LEADER, AHEAD);
  await game.tap(AHEAD);
  // The first catch after the cut proves that the ban was lifted again and that scores still
  // arrive.
  await game.until(() => game.texts('own/score')[0] !== '0');
  await game.step(1000);
  await place(GOLDEN_DRAGON, AHEAD);
  await game.tap(AHEAD);
  // First of six, from the leaders' message and the headcount in the match data.
  await game.until('1/6');
  await game.tap('slide');
  // The time at the top is shown only when the panel has been folded and its slide is over.
  await game.until('topTime');

  // Brings the end near, so the test needn't play the whole time. The end tip, the final tip and
  // the certificate have to follow in this order.
  await game.cue('shorten the match', 3);
  await game.until('endTip');
  await game.until('finalTip');
  await game.until('返回大厅');
  expect(game.texts('matchGameEndCerView')).toEqual(expect.arrayContaining(['新秀赛', '幸运豆x6000 初级参赛卡x2']));
  await game.tap('返回大厅');
  await game.until('经典捕鱼', 15_000);
  // The six cards from the start and the two from the prize.
  expect(game.player.wallet.count(PropId.MATCH_CARD)).toBe(8);
  await expectSettled(game);
});

it('lets a player give up without an answer, whatever an earlier match left, and calls him again after a login', async () => {
  const game = await enterMatch();
  // A flag left over from an earlier match, which must not keep this one from being given up.
  GameUtil.globalDataInfo.bGetGameServerGiveUp = true;
  // The server's answer never comes, so leaving can't depend on it.
  game.world.faults.add({ kind: 'swallow', command: CmdCode.GAME_SERVER_GIVEUP });
  const menu = game.get(GameButtonWXSetScript);
  await game.tap(menu.settingBtn.node);
  // The menu slides out without its edge being seen.
  expect(game.get('edge').opacity).toBe(0);
  await game.step(1000);
  await game.tap(menu.backBtn.node);
  await game.until('确定');
  await game.tap('确定');
  await game.until('经典捕鱼', 15_000);

  GameUtil.loginOut();
  // Logging out leads to the login scene. The enrolment lives on at the server, so the call must
  // come again after the new login.
  await game.until(() => game.scene === ConstantVals.LONGINSCENENAME);
  LoginManger.login2(ACCOUNT, PASSWORD, AccountManger.ACCOUNTLOGIN);
  await game.until('进入比赛', 25_000);
  // The player is called from the hall and not put back into the room without being asked.
  expect(game.scene).toBe(ConstantVals.HALLSCENENAME);
});

it('keeps the prize of a player who has left with points, also if he declines the call back', async () => {
  const game = await enterMatch();
  // The match must be running before points can be won in it.
  await game.until('01:59');
  const seat = game.world.rooms.seatOf(game.player)!;
  // Lands the catches directly on the server, as the way of a shot through the client isn't what
  // is tested here.
  for (let shot = 0; shot < 40; shot++)
    land(seat, { id: 0, multiple: 100, power: 1 }, seat.room.spawner.release(1, [0], 30));
  GameUtil.gameBackHall();
  await game.until('经典捕鱼', 15_000);
  // The new connection makes the server call the player back to the match that he has left.
  game.cut();
  await game.until('放弃比赛', 15_000);
  await game.tap('放弃比赛');
  await game.until('确认退赛');
  await game.tap('确认退赛');
  // Taken after the declining, so the difference below is the prize alone and holds no refund.
  const before = game.player.wallet.score;
  await game.cue('shorten the match', 1);
  await game.step(6000);
  expect(game.player.wallet.score - before).toBe(6000);
});

it.each(['hidden his page', 'lost his line'])('calls a player to his match who has %s', async what => {
  const game = await openList();
  await enrol(game, 0);
  // The two cases differ in what is lost: a hidden page stops the client's own work, a line that
  // stays down stops the messages.
  if (what === 'hidden his page') appState.hidden = true;
  else game.cut({ stayDown: true });
  // Long enough for the player to be away while other entrants fill his match.
  await game.step(12_000);
  // Both are reset whichever case ran, so the hidden state doesn't leak into the next test.
  appState.hidden = game.network.isDown = false;
  await game.until('进入比赛', 25_000);
});

it('calls a player again, once, as the match starts that he has paid for and is not in', async () => {
  const game = await openList();
  await enrol(game, 0);
  // Both calls are closed unanswered: the first comes before the match, the second as it starts.
  for (let calls = 0; calls < 2; calls++) {
    await game.until('进入比赛', 40_000);
    closeViews(ViewConstantVals.MATCHSTARTTIPSVIEW);
    await game.step(2000);
  }
  await game.step(30_000);
  // After the second call there must be no third, even though the player still isn't in.
  expect(game.find('进入比赛')).toBeUndefined();
});

it('takes a call away that the player hears only when his match is over', async () => {
  const game = await openList();
  // The player hasn't enrolled here, so the server's detail contradicts the call. The name has to
  // match, because the view ignores details of other matches.
  await game.push(CmdCode.LOGINSERVER_MATCH_BEGIN, buildProto.LoginServerMatchBeginResp, {
    name: '新秀赛',
    millionSencondsToEnd: 150_000,
    classifyType: 1,
    matchType: 1,
  });
  // Time for the view to open, ask for the detail and close itself on the reply, well before its
  // 150 seconds are over.
  await game.step(1000);
  expect(game.find('进入比赛')).toBeUndefined();
});

it('seats two real entrants at one table, and shows what the other wins', async () => {
  const game = await openList();
  // A second player without a client: the test sends his messages by hand and takes the answers
  // from his queue.
  const friend = new ScriptedPeer(game.server).register('friend').logIn('friend');
  friend.player.wallet.give(score(10_000));
  await enrol(game, 0);
  friend.send(CmdCode.LOGINSERVER_MATCH_BAO_MING, buildProto.LoginServerMatchOperationReq, { type: 1 });
  await game.until('进入比赛', 25_000);
  await game.tap('进入比赛');
  await game.until('01:58', 45_000);

  const { serverId } = friend.take(CmdCode.LOGINSERVER_MATCH_BEGIN, buildProto.LoginServerMatchBeginResp);
  friend.logInToRoom(serverId).send(CmdCode.GAME_SERVER_MATCH_SIT_DOWN);
  await game.step(1000);
  // The two real entrants have to sit opposite each other.
  expect(friend.seat.opposite?.player).toBe(game.player);
  // The friend's arrival must not send the start again to the player who already sits there.
  expect(game.received(CmdCode.GAME_MATCH_QUERY_START_TIME)).toHaveLength(1);
  const [dragon] = friend.seat.room.spawner.release(GOLDEN_DRAGON, [0]);
  seaOf(game).setLuck(true);
  friend.fire(1).hit(1, dragon.id);
  // The catch counts a hundredfold by the fish's worth, and the other seat's label has to show
  // exactly that.
  const won = `${100 * dragon.species.worth}`;
  await game.until(() => game.texts('other/score')[0] === won);
  game.cut();
  const shown = new Set<string>();
  // Looks at the label every 200 milliseconds for four seconds after the cut, so even a short fall
  // back to zero would be caught.
  for (let step = 0; step < 20; step++) {
    await game.step(200);
    shown.add(game.texts('other/score')[0]);
  }
  // A set keeps each text once, so a single entry means that the score never changed on the
  // screen.
  expect([...shown]).toEqual([won]);

  await game.cue('shorten the match', 1);
  // The player has caught nothing, so he gets no place, while the friend's result below names him
  // first.
  await game.until('本场没有得分，不计名次', 10_000);
  expect(friend.take(CmdCode.GAME_SERVER_MATCH_OVER_SCORE, buildProto.GameServerMatchOverScoreResp).order).toBe(1);
  game.cut();
  await game.step(15_000);
  await game.tap('确定');
  await game.until('经典捕鱼', 15_000);
  await expectSettled(game);
});

it('takes one fee for two presses on a slow line', async () => {
  const game = await openList();
  const before = game.player.wallet.score;
  // Holds back two enrolment messages by two seconds each, which leaves the confirming view open
  // for a second press.
  game.world.faults.add({ kind: 'delay', command: CmdCode.LOGINSERVER_MATCH_BAO_MING, ms: 2000, times: 2 });
  await game.tap('slot2');
  await game.until(() => game.find('need1') && game.texts('need1')[0]);
  await game.tap('enroll');
  await game.until('确认报名');
  await game.tap('确认报名');
  // Half of the delay, so the second press falls before the first reply.
  await game.step(1000);
  await game.tap('确认报名');
  // The cancel button shows that the enrolment has gone through.
  await game.until('退赛');
  // Exactly one fee is gone, whatever became of the second request.
  expect(game.player.wallet.score).toBe(before - 50_000);
  await expectSettled(game);
});
