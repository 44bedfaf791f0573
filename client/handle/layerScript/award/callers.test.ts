/*
 * Earns an award in four different ways, two in a room and two in the hall, and holds each against
 * the same rules. The award pop-up must open exactly once, name the prop, close by itself and
 * release the queue of pop-ups. Afterwards the client's score and prop counts must equal the
 * player's wallet, which shows up an award that was counted twice or not at all.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { MySdk } from '@game/client/sdk/MySdk';
import { StandInHost } from '@game/client/sdk/standIn/StandInHost';
import { score } from '@game/common/data/props';
import { type Game, startGame } from '@game/tests/harness';
import { startRoom } from '@game/tests/harness/room';
import { watchViews } from '@game/tests/harness/watchViews';
import { expect, it } from 'vitest';

/**
 * The hall gets three seconds to settle, so that an award is not earned while it is still
 * arriving.
 */
async function inHall(): Promise<Game> {
  const game = await startGame();
  StandInHost.install();
  MySdk.reset();
  await game.login();
  await game.goTo(ConstantVals.HALLSCENENAME);
  await game.step(3000);
  return game;
}

const inRoom = async () => (await startRoom()).game;

/**
 * The wallet and the client's own score are emptied together, so both stand at nothing when the
 * game is asked to notice it. The relief becomes available only after a wait, hence the long
 * limit.
 */
async function takeRelief(game: Game): Promise<void> {
  game.player.wallet.take(score(game.player.wallet.score));
  GameUtil.userInfo.lUserScore = 0;
  await game.tap({ x: 300, y: 400 });
  await game.until('可领取', 50_000);
  await game.until('assistance');
  await game.tap('close');
  await game.tap('getRelief');
  await game.tap('take');
}

async function takeOnlineReward(game: Game): Promise<void> {
  await game.until('activityRedPoint', 63_000);
  await game.tap('activityBtn');
  await game.step(300);
  await game.tap('onlineBtn');
}

async function verifyName(game: Game): Promise<void> {
  await game.open(Views.REALNAME);
  await game.type('form/name', '张三丰');
  await game.type('idNumber', '11010120000101001X');
  await game.tap('提交认证');
  await game.until('认证成功');
  await game.step(2000);
  // Two seconds after the success message the award must still be held back. It may come only once
  // the player has confirmed.
  expect(game.find('openAwardLayer')).toBeUndefined();
  await game.tap('确定');
}

const buyPack = () => GameUtil.Pay(5, '100绿钻', 'DJ_diamond');

// Each row gives the place to start from, the way to earn, and a name that the award pop-up has to
// show.
it.each([
  ['relief', inRoom, takeRelief, '幸运豆'],
  ['the online reward', inRoom, takeOnlineReward, '幸运豆'],
  ['a verified name', inHall, verifyName, '定屏'],
  ['a bought pack', inHall, buyPack, '绿钻'],
])('%s is announced once and counted once', async (_what, arrive, earn, name) => {
  const game = await arrive();
  const opened = watchViews();
  await earn(game);
  await game.until('点击空白处领取(4s)', 8000);
  expect(game.texts('openAwardLayer')).toContain(name);
  // Nobody taps the pop-up, so this also covers its closing by itself.
  await game.step(8000);
  // A first payment also brings a VIP level, with a pop-up of its own.
  await game.until(() => GameUtil.getPopViewListUnlock(), 20_000);

  const { wallet } = game.player;
  expect(opened().filter(([view]) => view === Views.OPENAWARDLAYER.name)).toHaveLength(1);
  expect(GameUtil.getPopViewListUnlock()).toBe(true);
  expect(GameUtil.userInfo.serverScore).toBe(wallet.score);
  // Compares every prop in the wallet, not just the one that was earned. A grant booked both on
  // its arrival and by the pop-up would leave the client's count above the wallet's.
  expect(wallet.props.map(({ id }) => ({ id, count: BackpackManager.getUserItemCount(id) }))).toEqual(wallet.props);
});
