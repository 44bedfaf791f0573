import { MySdk } from '@game/client/sdk/MySdk';
import { StandInHost } from '@game/client/sdk/standIn/StandInHost';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM as Queued } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { PopViewMessageList } from '@game/client/util/views/PopViewMessageList';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PropId, USE_OPERATION } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { scenes } from '@game/engine';
import { type Game, startGame } from '@game/tests/harness';
import { startRoom } from '@game/tests/harness/room';
import { watchViews } from '@game/tests/harness/watchViews';
import { expect, it, vi } from 'vitest';

const { LOCK, LUCKY_CHEST } = PropId;

async function inHall(): Promise<Game> {
  const game = await startGame();
  await game.login();
  scenes.current!.addComponent(PopViewMessageList);
  GameUtil.sendQueryThinPackInfo();
  await game.quiet();
  return game;
}

const inRoom = async () => (await startRoom()).game;

async function buy(game: Game, id: number, count: number): Promise<void> {
  StandInHost.install();
  // At level 1 the receipt speaks of the way to vip2, which the expected texts rely on.
  game.player.record.vip = 1;
  MySdk.reset();
  const { mall } = game.world;
  mall.offer({ cid: 'goods', name: '商品', price: 60, awards: [{ id, count }] });
  // Any other pack is told as a package.
  mall.unnamed.push(mall.get('goods'));
  const query = MySdk.ins.getPayOteherParm('goods', '');
  MySdk.ins.pay(GameUtil.userInfo.dwUserID, '商品', 6, ConstantVals.channelId, 0, query, undefined);
  await game.until('bought');
  await game.step(1000);
}

/**
 * Queues a view behind the receipt. The mock still calls the real unlock, so the queue does not
 * get stuck on it.
 */
function queueNext() {
  const next = vi.fn(GameUtil.setPopViewListDelayUnLock);
  GameUtil.pushViewToList(Queued.AWARDANIM, next);
  return next;
}

/**
 * Compares the client's score and counts with the server's; a purchase added once by the push and
 * again by the receipt would show here.
 */
function expectWallet({ player: { wallet } }: Game): void {
  const ids = [LOCK, LUCKY_CHEST];
  expect(GameUtil.userInfo.serverScore).toBe(wallet.score);
  expect(ids.map(id => BackpackManager.getUserItemCount(id))).toEqual(ids.map(id => wallet.count(id)));
}

it.each([
  ['60,000幸运豆', 'hall', inHall, PropId.SCORE, 60_000],
  ['60,000幸运豆', 'room', inRoom, PropId.SCORE, 60_000],
  ['锁定 x 7', 'hall', inHall, LOCK, 7],
  ['锁定 x 7', 'room', inRoom, LOCK, 7],
])('shows %s in the %s once, counts it once, and lets the queue go on', async (text, _where, arrive, id, count) => {
  const game = await arrive();
  const opened = watchViews();
  await buy(game, id, count);
  const next = queueNext();
  await game.step(1000);
  expect(game.texts('paySuccess')).toEqual([text, '(再充值24元,即可成为vip2)', '充值', '确定']);
  // While the receipt is up the queued view has not been called, and the flag says that a receipt
  // is showing.
  expect([next.mock.calls.length, GameUtil.globalDataInfo.bShowPayOK]).toEqual([0, true]);
  expectWallet(game);

  await game.tap('确定');
  await game.step(1000);
  expect([next.mock.calls.length, GameUtil.globalDataInfo.bShowPayOK]).toEqual([1, false]);
  // Counts every opening since before the purchase, so a second receipt would be noticed even if
  // it had closed again.
  expect(opened().filter(([view]) => view === Views.PAYSUCCESS.name)).toHaveLength(1);
});

it('opens a bought chest, and heeds no use but its own', async () => {
  const game = await inHall();
  await buy(game, LUCKY_CHEST, 2);
  // A use reply before the player has tapped use. Were it heeded, the receipt would close and the
  // next tap would find no button.
  await game.push(CmdCode.LOGIN_PACK_ITEM_OPT, buildProto.LoginServerPackageResp, { type: USE_OPERATION });
  await game.tap('立即使用');
  await game.until('点击空白处领取(4s)');
  expect(game.texts('openAwardLayer')).toEqual(expect.arrayContaining(['幸运豆', '锁定']));
  // The receipt gave way to the awards, and both chests were used up in one go.
  expect([game.find('paySuccess'), game.player.wallet.count(LUCKY_CHEST)]).toEqual([undefined, 0]);
  expectWallet(game);
});

it('names the way to the next VIP level, and leads to the page that takes money when all gains are told', async () => {
  const game = await inHall();
  // Pushes the payment's message directly, without a purchase: 24 still to pay, and level 2 as the
  // next.
  await game.push(CmdCode.GAMEPAYOK, buildProto.PayOkResp, { score: 5, newHmoney: 24, newNextMember: 2 });
  await game.until('bought');
  // The amount and the level are coloured, so the tags are stripped before comparing.
  expect(game.texts('nextVip').join().replace(/<.*?>/g, '')).toBe('(再充值24元,即可成为vip2)');
  // Queued before the tap, so this view is told before the mall opens.
  const next = queueNext();
  await game.tap('充值');
  await game.step(1000);
  expect([next.mock.calls.length, GameUtil.getPopViewListUnlock()]).toEqual([1, true]);
  expect(game.texts('mall')).toContain('6480点券');
});

it('keeps the dragon palace that a player has caught until he has seen the mall', async () => {
  const game = await inRoom();
  const opened = watchViews();
  await buy(game, LOCK, 7);
  // Arrives while the receipt is open, so it has to wait in the queue.
  await game.push(CmdCode.DUO_BAO_OCTOPUS_DEAD, buildProto.DuoBaoPushOctopusDeadResp, { freeCount: 2, level: 3 });
  await game.step(2000);
  await game.tap('充值');
  await game.until('mall');
  // The mall is open now, and the palace must not have come up over it or before it.
  expect(opened().map(([view]) => view)).not.toContain(Views.DRAGONTREASUREANI.name);
  PopLayerManger.closeView(Views.MALL);
  await game.until(() => PopLayerManger.getPopView(Views.DRAGONTREASUREANI));
});

it('lists the extras of a recharge, which are counted once', async () => {
  const game = await inHall();
  await game.cue('bring extras with a recharge');
  GameUtil.sendQueryThinPackInfo();
  await game.until('extras');
  expect(game.texts('paySuccess')).toEqual(['5', '5', '额外赠送', '确定']);
  // The receipt only lists the extras. Adding them to the backpack again would put the client
  // ahead of the wallet.
  expect(BackpackManager.getUserItemCount(LOCK)).toBe(game.player.wallet.count(LOCK));
});
