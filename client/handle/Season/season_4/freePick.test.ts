/*
 * Plays the free-pick market through its buttons in a simulated room: filling and emptying the two
 * carts, buying, and the change of day. Each test opens the view with market() and judges the
 * carts by the number of rows marked "已添加". Most then check that the room has settled.
 */
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { SEASON_ROOMS } from '@game/server/families/season';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';

async function market() {
  const { game } = await startRoom({ scenario: 'freePick', kind: SEASON_ROOMS[0] });
  await game.tap('seasonIcon/btnNode');
  await game.until('四选礼包');
  await game.until('list/view/content/0');
  await game.step(1000);
  // Chains the taps, so that each begins after the one before it has finished.
  const pick = (...items: number[]) =>
    items.reduce((last, item) => last.then(() => game.tap(`list/view/content/${item}/btn`)), Promise.resolve());
  const inCarts = () => game.texts('freePick').filter(text => text === '已添加').length;
  return { game, pick, inCarts };
}

it('sells what was picked, once a day', async () => {
  const { game, pick, inCarts } = await market();
  const { tickets } = game.player.wallet;
  // One item is too few for the left pack, which asks for two, so the purchase is refused with a
  // tip.
  await pick(0);
  await game.tap('left/buyBtn');
  await game.until('购买数量不能小于2!');
  await game.step(3000);
  // A bought or a picked item, and a full cart, take nothing more.
  await pick(0, 1, 2);
  // Item 0 already lies in the cart, item 1 takes the second slot and item 2 finds none.
  expect(inCarts()).toBe(2);
  await game.tap('left/buyBtn');
  await closeAwards(game);
  expect(game.player.wallet.tickets).toBe(tickets - 60);
  expect(game.texts('freePick').filter(text => text === '已购买')).toHaveLength(2);
  expect(game.texts('left/buyBtn').join()).toContain('后可再次购买');
  await expectSettled(game);
});

it('frees the item of the slot that is touched, and nothing for an empty one', async () => {
  const { game, pick, inCarts } = await market();
  await pick(3);
  await game.tap('left/slots/slot0');
  expect(inCarts()).toBe(0);
  await game.tap('right/slots/slot0');
  await pick(3, 4);
  await game.tap('left/slots/slot0');
  // The left slot was empty, so that touch only switched carts; items 3 and 4 stay in the right
  // one.
  expect(inCarts()).toBe(2);
  await game.tap('right/slots/slot1');
  expect(inCarts()).toBe(1);
  await expectSettled(game);
});

it('empties carts and list when the day ends', async () => {
  const { game, pick, inCarts } = await market();
  await pick(0, 1);
  await game.step(1000);
  // The page names no goods, so the carts last until its two seconds are over.
  await game.push(CmdCode.SEASON_ZXHL_MAIN_PAGE, buildProto.SeasonZxhlMainPageResp, { nextRefreshSeconds: 2 });
  expect(inCarts()).toBe(2);
  await game.step(3000);
  expect(inCarts()).toBe(0);
  await expectSettled(game);
});

it('offers only the new day’s goods, though its list comes before the timer has run out', async () => {
  const { game, pick, inCarts } = await market();
  await pick(0, 1);
  // An id that the list lacks marks a new day, which clears the old goods at once.
  const giftItems = [{ id: 99, toolItem: { id: PropId.LOCK, count: 3 }, discount: 10 }];
  await game.push(CmdCode.SEASON_ZXHL_MAIN_PAGE, buildProto.SeasonZxhlMainPageResp, { giftItems });
  expect([inCarts(), game.texts('list/view/content')]).toEqual([0, ['3']]);
});
