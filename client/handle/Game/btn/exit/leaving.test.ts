/*
 * Plays the ways out of a room: through the exit view, by giving a match up, by a task that leads
 * elsewhere and by staying idle for too long. Each test starts a room of its own in the harness,
 * acts by taps or events, and reads the outcome from the texts on show, the messages sent, the
 * scene or the player's seat. Faults added to the world make single messages go missing.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState, events, touch } from '@game/engine';
import { RELIEF_TIERS } from '@game/common/data/relief';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';
import { CutDownScript } from './CutDownScript';

it('asks first, shows what the player leaves behind, and frees the seat', async () => {
  const { game } = await startRoom();
  const bans = game.heard(ConstantVals.NOTIFY_RIGHT_SKILL_BAN);
  await game.tap('settingBtn');
  await game.step(800);
  await game.tap('backBtn');
  await game.until('明日登录即可领取');
  expect(game.texts('ExitLayer')).toEqual(expect.arrayContaining(['5万', `0/${RELIEF_TIERS[0].takes}`]));
  await game.tap('继续捕鱼');
  await game.until(() => !game.find('ExitLayer'));
  // Only the opening has been announced: the menu's eight seconds aren't over, so it hasn't folded
  // yet.
  expect(bans).toEqual([[true]]);

  // The back key ends the player's fire, so that the view which it brings takes the very next tap.
  await game.tap({ x: 568, y: 420 });
  appState.emit('keydown', { key: 'Back' });
  await game.tap('leave');
  await game.until(() => game.scene === ConstantVals.HALLSCENENAME);
  await game.quiet();
  expect(game.world.rooms.seatOf(game.player)).toBeUndefined();
});

it('lets the online reward be claimed from the exit view when its time is up, also after a lost try', async () => {
  const { game } = await startRoom();
  // The first reward is due after one minute, so at 50 seconds the tap must not send a claim.
  await game.step(50_000);
  await game.open(ViewConstantVals.EXIT_GAME_ROOM);
  await game.tap('onlineAward');
  expect(game.sent(CmdCode.ONLINE_AWARD_PRIZE)).toEqual([]);
  await game.until('可领取', 12_000);
  // The first claim gets lost on its way. It still counts as sent, and the view must let the
  // player try again five seconds later.
  game.world.faults.add({ kind: 'drop', command: CmdCode.ONLINE_AWARD_PRIZE, times: 1 });
  await game.tap('onlineAward');
  await game.step(5000);
  await game.tap('onlineAward');
  // A granted claim starts the countdown to the next reward, which begins below five minutes.
  await game.until(() => /^0[34]:/.test(game.texts('ExitLayer/onlineAward').at(-1) ?? ''));
  const claims = game.sent(CmdCode.ONLINE_AWARD_PRIZE, buildProto.OnlineAwardPrizeReq);
  // Both tries ask for the same one-minute reward, so the lost one hasn't moved the client on.
  expect(claims).toEqual([{ minutes: 1 }, { minutes: 1 }]);
});

it('gives a match up, and leaves though no answer comes', async () => {
  const { game } = await startRoom();
  // Only the client's game type is changed, which is enough for backEvent to take the match's
  // branch.
  GameUtil.gameType = ConstantVals.GAME_TYPE_MATCH;
  // With the answer swallowed, bGetGameServerGiveUp stays false, and the client goes back to the
  // hall by itself after its one-second wait.
  game.world.faults.add({ kind: 'swallow', command: CmdCode.GAME_SERVER_GIVEUP });
  events.emit(ConstantVals.EXITGAME);
  await game.tap('确定');
  await game.until(() => game.scene === ConstantVals.HALLSCENENAME);
  expect(game.sent(CmdCode.GAME_SERVER_GIVEUP)).toHaveLength(1);
});

it.each([2, -2])('asks whether to give the match up before a task leads elsewhere, by the code %i', async code => {
  const { game, seat } = await startRoom({ scenario: 'skills' });
  GameUtil.gameType = ConstantVals.GAME_TYPE_MATCH;
  GameUtil.gotoRoom(code);
  await game.tap('取消');
  // Two seconds leave room for a late departure to show before the seat is compared.
  await game.step(2000);
  expect(game.world.rooms.seatOf(game.player)).toBe(seat);
  GameUtil.gotoRoom(code);
  await game.tap('确定');
  await game.until(() => game.world.rooms.seatOf(game.player) !== seat);
});

it('warns an idle player, starts afresh with a shot, rests on request, and sends the player out at last', async () => {
  const { game } = await startRoom();
  await game.until('countDown');
  const idle = game.get(CutDownScript);
  // Gives null while the warning is hidden, so one value tells both whether it shows and what it
  // says.
  const shown = () => (idle.bgSprite.node.active ? idle.label.string : null);
  // A fresh clock stands above 175 and the warning comes at 60, so about two minutes pass before
  // it.
  await game.until(shown, 122_000);
  expect(shown()).toBe('60');

  await game.tap({ x: 500, y: 300 });
  await game.step(1300);
  expect([shown(), idle.countdowntime > 175]).toEqual([null, true]);

  // The clock rests between the two events. Six seconds pass with only three left, and the warning
  // still says 3 once it goes on.
  idle.countdowntime = 3;
  events.emit(ConstantVals.GAMEFIRECUTDOWNCLOSE);
  await game.step(6000);
  events.emit(ConstantVals.GAMEFIRECUTDOWNOPEN);
  await game.step(1100);
  expect(shown()).toBe('3');

  // Busy with something else.
  idle.countdowntime = 3;
  // An open view counts as being busy: the clock is back above 175 afterwards instead of running
  // out from 3.
  await game.open(ViewConstantVals.EXIT_GAME_ROOM);
  await game.tap('继续捕鱼');
  await game.step(1100);
  expect([shown(), idle.countdowntime > 175]).toEqual([null, true]);

  // A play has the cannon.
  GameUtil.specialPlayerBanFire(true);
  // Twice as long as the three seconds that were left at most would need, yet no warning appears
  // while firing is banned.
  await game.step(6000);
  expect(shown()).toBeNull();
  GameUtil.specialPlayerBanFire(false);
  idle.countdowntime = 3;
  // A turn of the wheel is enough to count as activity.
  touch.wheel({ x: 568, y: 320 }, { x: 0, y: 10 });
  await game.step(6000);
  expect(shown()).toBeNull();
  // This time nothing interrupts the last three seconds, so they end in the hall with a notice.
  idle.countdowntime = 3;
  await game.until(() => game.scene === ConstantVals.HALLSCENENAME);
  await game.until('您长时间未操作，已回到大厅');
});
