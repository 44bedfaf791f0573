/*
 * Plays the returning player's view from login on: claiming the daily award, closing by button or
 * back key, the ways to a room and to the mall, and enlarged numbers. NEW_USER_TREASURE serves as
 * the sign that the start-up has gone on, which it must not do while the view is open.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { ROOM_KINDS, roomCodeOf } from '@game/common/data/rooms';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState } from '@game/engine';
import { type Game, startGame } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { expect, it } from 'vitest';
import { PlayerReturnView } from './PlayerReturnView';

/**
 * Brings the player to the hall and waits for '0/30', the recharge progress, which shows that the
 * page has arrived and been drawn.
 */
async function comeBack() {
  const game = await startGame({ scenario: '11' });
  await game.login();
  await game.goTo(ConstantVals.HALLSCENENAME);
  await game.until('0/30', 10_000);
  await game.step(600);
  return game;
}

it.each([
  ['its button', (game: Game) => game.tap('playerReturn/window/panel/close')],
  ['the back key', () => appState.emit('keydown', { key: 'Back' })],
])('greets after a long absence, pays the day’s award, and goes on with the start-up after %s', async (_, close) => {
  const game = await comeBack();
  await game.tap('daily/faces/claim');
  await closeAwards(game);
  expect(game.get(PlayerReturnView).lb_left_times.string).toBe('6');
  // Claiming alone must not let the start-up go on; only closing the view does, as the same check
  // shows below.
  expect(game.sent(CmdCode.NEW_USER_TREASURE)).toHaveLength(0);
  await close(game);
  await game.step(300);
  expect(game.sent(CmdCode.NEW_USER_TREASURE)).toHaveLength(1);
  // The client's score must equal the server's wallet once the award is credited.
  expect(GameUtil.userInfo.serverScore).toBe(game.player.wallet.score);
});

it('leaves the icon lit for an award that is still due', async () => {
  const game = await startGame({ scenario: '11' });
  await game.login();
  // Added before the hall is entered, so the first page already shows the fishing goal as reached.
  // Its award stays unclaimed, while the daily one is taken.
  game.world.tally.add(game.player, 'winnings', 500_000);
  await game.goTo(ConstantVals.HALLSCENENAME);
  await game.until('500000/500000', 10_000);
  await game.step(600);
  await game.tap('daily/faces/claim');
  await expectSettled(game);
});

it('leads to a room for the fishing goal', async () => {
  const game = await comeBack();
  await game.tap('去捕鱼');
  await game.until(() => game.world.rooms.seatOf(game.player));
  // Going to a room closes the view too, yet the start-up must not go on behind it.
  expect(game.sent(CmdCode.NEW_USER_TREASURE)).toHaveLength(0);
});

it('tells a player who is led to a room that he has yet to unlock', async () => {
  const game = await comeBack();
  GameUtil.userInfo.level = 1;
  // With level 1 and no unlocked modules the recommended room is closed to the player. The pushed
  // page then names that room.
  GameUtil.globalDataInfo.unlockResp!.moduleIdList = [];
  const recommendRoomType = roomCodeOf(ROOM_KINDS[3]);
  await game.push(CmdCode.OLD_USER_RETURN_PAGE, buildProto.OldUserReturnPageResp, { recommendRoomType });
  await game.tap('去捕鱼');
  await game.until('万炮房尚未解锁,请解锁后再来');
});

it('leads to the mall for the recharge goal, goes with the payment, and is back when its results have been seen', async () => {
  const game = await comeBack();
  await game.tap('去充值');
  await game.tap('点券');
  await game.tap((await game.until('300点券')).parent!.get('buyBtn'));
  await game.tap('确定');
  await game.until(() => !game.find('playerReturn'));
  // The 300 bought meet the goal of 30, so '30/30' shows that the view is back with a fresh page.
  const isBack = () => game.find('30/30');
  // The payment's own pop-ups come first, and their number is not fixed here. Up to ten rounds of
  // closing, two seconds each, clear the way.
  for (let closed = 0; closed < 10 && !isBack(); closed++) {
    PopLayerManger.closeAllPopView();
    await game.step(2000);
  }
  await game.tap('recharge/faces/claim');
  await closeAwards(game);
  await game.tap('playerReturn/window/panel/close');
  await game.step(3000);
  // Once closed by the player, the view must not come back a second time.
  expect(game.find('playerReturn')).toBeUndefined();
});

it('enlarges the fishing goal and its progress alike', async () => {
  const game = await comeBack();
  await game.push(CmdCode.LOGIN_SERVER_CLIENT_NEED, buildProto.LoginServerClientNeedResp, {
    config: [{ key: 'numeric_bigger', value: '{"itemBigger":{"-1":100}}' }],
  });
  // The rate is read when a page is shown, so the view is closed and opened again for the new
  // setting to take effect.
  await game.tap('playerReturn/window/panel/close');
  await game.open(ViewConstantVals.PLAYERRETURN);
  // The title and the progress must agree: 500,000 times 100 is 50,000,000, which the title writes
  // as 5000万.
  await game.until('捕鱼赢得5000万幸运豆');
  await game.until('0/50000000');
});
