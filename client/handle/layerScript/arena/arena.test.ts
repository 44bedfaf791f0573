/*
 * Plays the arena through the client's own screen in a game started by the harness, from unlocking
 * and paying to the result, lost connections and mailed prizes. A test opens the arena with
 * openArena, enters the room with beginAttempt and may fire the last bullet with endAttempt, which
 * needs that room to exist. Outcomes are read from visible texts, from the messages sent and
 * received, and from the player's record on the server side, so a test can compare what is shown
 * with what was charged.
 */
import { layers } from '@game/client/handle/Game/layers';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { Button, host } from '@game/engine';
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import type { Game } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { seaOf } from '@game/tests/harness/room';
import { expect, it, vi } from 'vitest';

/**
 * Serves both as the place of a dragon and as the point tapped, so that the shot meets its target.
 */
const AHEAD = { x: 568, y: 300 };
const GOLDEN_DRAGON = 24;

const cardsOf = (game: Game) => game.player.wallet.count(PropId.MATCH_CARD);

/**
 * Returns once the text for a free first attempt is shown, so a scenario given here has to offer
 * one.
 */
async function openArena(scenario = 'arena'): Promise<Game> {
  const game = await startInHall({ scenario });
  await game.tap('竞技场');
  await game.until('首次免费');
  return game;
}

/**
 * Waits for the start animation to appear and then to go. The second wait alone would succeed at
 * once, before the view had opened. The button is "start" in the arena, "again" on the result and
 * "continue" for an attempt left open.
 */
async function beginAttempt(game: Game, button = 'start'): Promise<void> {
  await game.tap(button);
  await game.until('arenaStartAnimView');
  await game.until(() => !game.find('arenaStartAnimView'));
}

/** Fires the last bullet at a dragon. */
async function endAttempt(game: Game): Promise<void> {
  // The sea is looked up on each call because it belongs to the room entered last.
  const { place, setLuck } = seaOf(game);
  await game.cue('leave few arena bullets', 1);
  await place(GOLDEN_DRAGON, AHEAD);
  setLuck(true);
  await game.tap(AHEAD);
}

it('is unlocked once for match cards, and says when they are short', async () => {
  const game = await openArena('arenaLocked');
  await game.until('unlock');
  expect(game.texts().join()).toMatch(/入场需要携带.*幸运豆/);
  // One card is below the price, so this press must lead to the shortage message and not to an
  // unlocking.
  game.player.record.props[PropId.MATCH_CARD] = 1;
  await game.tap('unlock');
  await game.until('pay');
  expect(game.texts().join()).toContain('解锁竞技场所需物品不足');
  await game.tap('ok');
  await game.step(500);

  game.player.record.props[PropId.MATCH_CARD] = 3;
  await game.tap('start');
  await game.until('unlock');
  await game.tap('unlock');
  await game.quiet();
  // Three cards less the price of two leave one. The 2 is the bit that isArenaUnlocked tests.
  expect([cardsOf(game), GameUtil.globalDataInfo.arenaInfo?.on]).toEqual([1, 2]);
  await expectSettled(game);
});

it('sells no unlocking to a player whose level is too low to enter', async () => {
  const game = await startInHall({ scenario: 'arenaLocked', player: ({ record }) => (record.experience = 0) });
  const before = cardsOf(game);
  await game.open(ViewConstantVals.ARENAVIEWMAIN);
  await game.until('竞技场需要达到15级才能进入');
  // Sends the command without any button, so the cards must be kept by the server's refusal and
  // not merely by a view that hides the unlocking.
  ask(CmdCode.LOGIN_ARENA_UNLOCK);
  await game.quiet();
  expect([game.find('unlock'), cardsOf(game)]).toEqual([undefined, before]);
});

it('pays a threshold once, waits for the last bullet, reports, and charges for the next attempt', async () => {
  const game = await openArena();
  // Random drops could add locks of their own. Without them, a change in the count comes from the
  // arena's prize.
  vi.spyOn(game.world.drops, 'roll').mockReturnValue([]);
  const locks = game.player.wallet.count(PropId.LOCK);
  await beginAttempt(game);
  const { place, setLuck } = seaOf(game);
  setLuck(true);
  for (let caught = 1; caught <= 3; caught++) {
    await place(GOLDEN_DRAGON, AHEAD);
    await game.tap(AHEAD);
    await game.until(() => game.received(CmdCode.GAMESERVER_FISHCATCHFISH).length === caught);
    await game.step(6000);
  }
  // Three shots from a fresh 800 leave 797.
  expect(game.texts('bullets')).toEqual(['797']);
  // Two locks in all after three catches: the later catches must not pay the threshold again, and
  // its entry has left the list of prizes.
  expect(game.player.wallet.count(PropId.LOCK)).toBe(locks + 2);
  expect(game.find('prizes/300')).toBeFalsy();

  await game.cue('leave few arena bullets', 1);
  await game.tap(AHEAD);
  await game.step(3000);
  await game.tap(AHEAD);
  // Three shots at dragons and one now make four, so the second tap has sent nothing. The last
  // bullet still flies, and the attempt may not end before it has landed.
  expect([game.sent(CmdCode.GAMESERVER_FISHFIRE).length, layers.bullets()?.bulletCountMy]).toEqual([4, 1]);
  expect(game.find('arenaEndAnimView')).toBeFalsy();

  // A column of dragons across the bullet's way lets it hit one wherever it has bounced to by now.
  for (const y of [150, 300, 450]) await place(GOLDEN_DRAGON, { ...AHEAD, y });
  await game.until('again', 30_000);
  // The view is compared with the report the server sent, since the points and the rank are not
  // fixed in advance.
  const [report] = game.received(CmdCode.LOGIN_ARENA_REPORT, buildProto.LoginServerArenaReport);
  expect(game.texts('arenaGameEndView')).toEqual(
    expect.arrayContaining([`${report.markscore}`, `${report.rank}`, '6%', '0%', '需(初级参赛卡x1)']),
  );
  expect(game.find('record')).toBeTruthy();

  const cards = cardsOf(game);
  await beginAttempt(game, 'again');
  // A new attempt starts again from 800 bullets and costs one card, as only the first was free.
  expect([game.texts('bullets'), cardsOf(game)]).toEqual([['800'], cards - 1]);
  await expectSettled(game);
});

it('gives a mighty player more bullets, and tells him of them once', async () => {
  const game = await openArena();
  // Lifts the player's power to the mark from which extra bullets are given: 80 on top of 800 make
  // 880.
  game.world.tally.add(game.player, 'power.value', 8000);
  await beginAttempt(game);
  await game.until('由于您的战力超过8000,本场比赛可额外获得:');
  expect([game.texts('bullets'), game.find('x80') !== undefined]).toEqual([['880'], true]);
  await game.step(500);
  await game.tap('确定');
  await game.tap(AHEAD);
  await game.until('879');
  // The first shot has changed the count to 879, and the notice must not have come back with it.
  expect(game.find('x80')).toBeUndefined();
});

it('resumes an attempt after a cut and after a visit to the hall', async () => {
  const game = await openArena();
  await beginAttempt(game);
  // A count of 40 can't be mistaken for the 800 of a fresh attempt, so seeing it again proves that
  // the old one goes on.
  await game.cue('leave few arena bullets', 40);
  game.cut();
  await game.until('40', 15_000);

  await game.step(2000);
  // The price of bullets that still fly as the player leaves comes back.
  await game.tap(AHEAD);
  await game.until('39');
  GameUtil.gameBackHall();
  await game.until('continue', 15_000);
  await game.step(2000);
  await beginAttempt(game, 'continue');
  // The display stood at 39 with one bullet in flight. Its return makes 40.
  expect([game.texts('bullets'), cardsOf(game)]).toEqual([['40'], 3]);

  await endAttempt(game);
  await game.until('返回大厅', 30_000);
  await game.tap('返回大厅');
  await game.until('经典捕鱼', 15_000);
  await game.step(1000);
  await game.tap('竞技场');
  // With the free attempt used up, the arena names its price in cards instead.
  await game.until('初级参赛卡x1');
  await game.tap('ranks');
  await game.until(() => game.texts('own').includes(game.player.record.nickname));
  // This is the text rankText gives for a rank of -1, so the player's own row must hold a real
  // place.
  expect(game.texts('own')).not.toContain('未上榜');
  await expectSettled(game);
});

it('shows the bullets and prizes of an attempt though a cut has taken its first page', async () => {
  const game = await openArena();
  await game.tap('start');
  // The cut follows as soon as the request is out, so the bullets and prizes awaited below have to
  // come from what the client asks after it has reconnected.
  await game.until(() => game.sent(CmdCode.GAMESERVER_ARENAPRIZE).length === 1, 15_000);
  game.cut();
  await game.until('800', 15_000);
  await game.until('prizes/2200');
});

it('mails what a place has won when its board closes', async () => {
  const game = await openArena();
  await beginAttempt(game);
  await endAttempt(game);
  await game.until('返回大厅', 30_000);
  // Watched only from here on, so that mail sent earlier doesn't count.
  const sent = vi.spyOn(game.world.post, 'send');
  await game.cue('go on a week');
  game.world.today();
  // The last of thirty places still wins the day's smallest prize; the week pays its first ten only.
  const titles = sent.mock.calls.map(([, { title }]) => title);
  // Other mail may go out in that week, hence the filter on the arena's titles.
  expect(titles.filter(title => title.startsWith('竞技场'))).toEqual(['竞技场日榜排行奖励']);
});

it('bars the start when no attempt is left, and survives an award text that has not come', async () => {
  const game = await openArena();
  // The answer is made by hand with a week's text but none for the day, which the awards view must
  // bear.
  await game.push(CmdCode.LOGIN_ARENA_QUERY_BOARD, buildProto.LoginServerArenaQueryBoardResp, {
    button: 1,
    weekprize: '{"1":"甲","2-3":"乙","10":"丙"}',
  });
  expect(game.get('start').component(Button).interactable).toBe(false);
  await game.tap('awards');
  await game.until('丙');
  // JavaScript puts whole-number keys of a parsed object first, in rising order. So "10" comes
  // before "2-3", although the text has them the other way round.
  expect(game.texts('week')).toEqual(['周榜奖励', '1', '甲', '10', '丙', '2-3', '乙']);
});

it('charges one attempt for two presses on a slow line', async () => {
  const game = await openArena();
  await beginAttempt(game);
  await endAttempt(game);
  await game.until('again', 30_000);
  const cards = cardsOf(game);
  // Both sign-ups are held back for 1000 ms, and the second press follows after about 600, while
  // the first is still unanswered.
  game.world.faults.add({ kind: 'delay', command: CmdCode.LOGIN_ARENA_SIGN, ms: 1000, times: 2 });
  await game.tap('again');
  await game.step(600);
  await beginAttempt(game, 'again');
  expect(cardsOf(game)).toBe(cards - 1);
  await expectSettled(game);
});

it('says once that the attempt is over after a cut at its result, and leads to the hall', async () => {
  const game = await openArena();
  await beginAttempt(game);
  await endAttempt(game);
  await game.until('again', 30_000);
  game.cut();
  await game.step(15_000);
  // Exactly one of the two messages may show: the end of the attempt, without a notice of the lost
  // connection beside it.
  expect(game.texts().filter(text => ['网络断开', '本次挑战已结束'].includes(text))).toEqual(['本次挑战已结束']);
  await game.tap('确定');
  await game.until('经典捕鱼', 15_000);
  await game.step(1000);
  await game.tap('竞技场');
  await game.until('初级参赛卡x1');
  await expectSettled(game);
});

it('tells the result in the hall to a player who was offline at his last bullet', async () => {
  const game = await openArena();
  await beginAttempt(game);
  await endAttempt(game);
  // The cut falls during the end animation, before the player has acted on any result.
  await game.until('arenaEndAnimView', 30_000);
  host.storage.setItem('readagreement', '1');
  game.cut({ stayDown: true });
  await game.step(90_000);
  // After 90 seconds offline the player comes back through the start button, as in a new login,
  // and must still be told the result.
  game.network.isDown = false;
  await game.tap('开始游戏');

  await game.until('返回大厅', 30_000);
  await game.tap('返回大厅');
  await game.until('经典捕鱼', 15_000);
  await expectSettled(game);
});

it('counts the bullets, points and prizes of two players at one table apart', async () => {
  const game = await openArena();
  // The friend has no client of his own. He speaks to the same server in plain messages.
  const friend = new ScriptedPeer(game.server).register('friend').logIn('friend');
  const { serverId } = friend
    .send(CmdCode.LOGIN_ARENA_SIGN)
    .take(CmdCode.LOGIN_ARENA_SIGN, buildProto.LoginServerArenaSignUpResp);
  await beginAttempt(game);
  friend.enterRoom(serverId).send(CmdCode.GAMESERVER_ARENAPRIZE);
  await game.step(1000);
  // Both must sit at one table, or separate counts would prove nothing.
  expect(friend.seat.opposite?.player).toBe(game.player);

  seaOf(game).setLuck(true);
  // Released straight from the room's spawner, because the friend needs the dragon's id to report
  // his hit.
  const [dragon] = friend.seat.room.spawner.release(GOLDEN_DRAGON, [0]);
  friend.fire(1).hit(1, dragon.id);
  // The client has to hear of the friend's catch first. Only then do its unchanged 0 points and
  // 800 bullets mean something.
  await game.until(() => game.received(CmdCode.GAMESERVER_FISHCATCHFISHOTHER).length === 1);
  expect(friend.take(CmdCode.GAMESERVER_FISHCATCHFISH, buildProto.GameServerFishCatchFishResp).integral).toBe(240);
  expect(game.texts('arenaGameView').slice(0, 4)).toEqual(['积分', '0', '子弹', '800']);

  await endAttempt(game);
  await game.until('again', 30_000);
  expect(friend.heard()).not.toContain('LOGIN_ARENA_REPORT');
  friend.send(CmdCode.GAMESERVER_ARENAPRIZE);
  // The friend's attempt goes on after the other has ended, with his single shot taken from 800.
  expect(friend.take(CmdCode.GAMESERVER_ARENAPRIZE, buildProto.GameServerArenaPrizeResp).bullet).toBe(799);
  await expectSettled(game);
});
