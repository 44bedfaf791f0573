/*
 * Plays the gift views as a player would, by taps in a test game, and then compares the wallet in
 * the game's world with what the pack should cost or pay. Tests that start in the hall go through
 * `openIcon`, those at a seat through `startRoom`, and the purchases share `buy`. The expected
 * sums are differences from a balance read earlier in the same test, or from the tickets given at
 * the start.
 */
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { expectSettled } from '@game/tests/harness/expectSettled';
import type { Game } from '@game/tests/harness/Game';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { InvestmentPlanScript } from './investment/InvestmentPlanScript';

/**
 * Only the one activity is on, and the balance is a round 1000 tickets, so a price can be read off
 * what is left. VIP is set to 0 for the test of a pack that asks for more.
 */
async function openIcon(type: number) {
  const game = await startInHall({ scenario: { ...VETERAN, vip: 0, tickets: 1000, activities: [type] } });
  await game.tap(`${type}/btnNode`);
  await game.quiet();
  return game;
}

/**
 * Two taps make a purchase: the pack's button, then the confirmation. The latter is `pay` for
 * tickets, while a sale for money has to pass `确定`.
 */
async function buy(game: Game, button: string, confirm = 'pay') {
  await game.tap(button);
  await game.quiet();
  await game.tap(confirm);
  await expectSettled(game);
}

it.each([
  [235, '幸运豆x8万', 60],
  [236, '幸运豆x40万', 300],
])('sells the pack of icon %i and takes the icon away', async (type, beans, price) => {
  const game = await openIcon(type);
  await game.until(beans);
  await buy(game, 'buy');
  // For icon 235 that is 1000 - 60 = 940 tickets, and the icon must be gone from the hall.
  expect([game.player.wallet.tickets, game.find(`${type}/btnNode`)]).toEqual([1000 - price, undefined]);
});

it('marks a daily pack as bought, and explains one that needs VIP', async () => {
  const game = await openIcon(113);
  await buy(game, 'pack/buy');
  await game.open(Views.DAYGIFT);
  await game.until('已购买');
  await game.tap('VIP2购买');
  await game.until('购买12元礼包需要vip2');
});

it('offers the daily packs by itself only while one can be bought, but always shows them to a player who asks', async () => {
  const { game } = await startRoom();
  // This is what tells an opening by itself from one that the player asked for, which passes no
  // data.
  const byItself = { unLockPopViewList: true };
  await game.open(Views.DAYGIFT, byItself);
  expect(game.find('dayGift')?.opacity).toBe(255);
  game.player.wallet.give({ id: PropId.TICKET, count: 70 });
  // Sold straight in the world, past the view, so that nothing is left to buy when it opens again.
  for (const cid of ['DJ_11300', 'DJ_11301']) game.world.mall.sell(game.player, cid, 1);
  PopLayerManger.closeView(Views.DAYGIFT);
  await game.open(Views.DAYGIFT, byItself);
  await game.until(() => !game.find('dayGift'));
  await game.open(Views.DAYGIFT);
  await game.step(1000);
  expect(game.texts('dayGift')).toContain('已购买');
});

it('pays an investment level by level, and sells the append only after the tier', async () => {
  const game = await openIcon(237);
  // The tier isn't bought yet, so the tap must end in the explanation and not in a purchase.
  await game.tap('appendGroup/append');
  await game.until('请先购买青铜投资，购买之后方可进行追加投资！');
  await game.tap('确定');
  await buy(game, 'buyGroup/buy');
  // Read after the purchase, so the difference at the end is the claim's alone.
  const before = game.player.wallet.score;
  await game.open(Views.INVESTMENTPLANVIEW);
  await game.tap('1/claim');
  await game.quiet();
  const rows = () => game.texts(game.get(InvestmentPlanScript).rows).join();
  const claimedLast = rows();
  // The pattern is tied to the end of the text: the claimed row of level 1 must have moved behind
  // all the others.
  expect(claimedLast).toMatch(/1级可领取,[^,]+,已领取$/);
  await game.open(Views.INVESTMENTPLANVIEW);
  // After a reopening the rows come from a new page, and must stand as the claim had left them.
  expect(rows()).toBe(claimedLast);
  await expectSettled(game);
  expect(game.player.wallet.score).toBe(before + 125_000);
});

it('counts down in the online view and claims at zero', async () => {
  const { game } = await startRoom();
  const before = game.player.wallet.score;
  await game.open(Views.ONLINEAWARD);
  await game.tap('onlineAward/claim');
  await game.step(63_000);
  // The tap before the end of the countdown has paid nothing, even after the 63 seconds. Only the
  // second tap brings the 1000.
  expect(game.player.wallet.score).toBe(before);
  await game.tap('onlineAward/claim');
  await game.until('step/claimed');
  expect(game.player.wallet.score).toBe(before + 1000);
});

// The last column is what is paid, as tickets spent and money recharged: 60 and 0, or 0 and 6.
it.each([
  ['coupons', 1, 'pay', [60, 0]],
  ['money', 0, '确定', [0, 6]],
])('sells an assistance pack at the seat for %s', async (_, feature_isShowGiftTicket, button, paid) => {
  const { game } = await startRoom({ scenario: { tickets: 100, config: { feature_isShowGiftTicket } } });
  const { record, wallet } = game.player;
  const before = wallet.score;
  await game.open(Views.assistanceMainView);
  await game.until('还可任选1款，继续出海');
  await buy(game, 'slot0/buyBtn', button);
  await game.until(() => !game.find('slot0'));
  expect([wallet.score - before, 100 - wallet.tickets, record.recharged]).toEqual([90_000, ...paid]);
});

it('credits an assistance pack whose view is closed before the answer comes', async () => {
  const { game } = await startRoom({ scenario: { tickets: 100 } });
  await game.open(Views.assistanceMainView);
  await game.tap('slot0/buyBtn');
  // Slowed only now, so the view is already closed when the answer to `pay` arrives.
  game.network.latencyMs = 300;
  await game.tap('pay');
  PopLayerManger.closeView(Views.assistanceMainView);
  // The world has taken the tickets at this point. The two seconds after it leave the late answer
  // time to reach the client.
  await game.until(() => game.player.wallet.tickets < 100);
  await game.step(2000);
  await expectSettled(game);
});
