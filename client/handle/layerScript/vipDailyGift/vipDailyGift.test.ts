/*
 * Plays the VIP centre through the game's own screens: from the hall to the privileges and the
 * plan, from the room's icon to a purchase, and across the change of day. The checks look at both
 * sides, the texts and nodes the player sees as well as the messages sent and the player's state
 * in the test world.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { CmdCode } from '@game/common/proto';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { events, stage } from '@game/engine';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { expect, it } from 'vitest';
import { startInHall } from '@game/tests/harness/startInHall';
import { startRoom } from '@game/tests/harness/room';
import { VipDailyGiftGiftItem } from './pages/VipDailyGiftGiftItem';
import { VipDailyGiftInfo } from './pages/VipDailyGiftInfo';
import { VipDailyGiftPlanItem } from './pages/VipDailyGiftPlanItem';
import { VipDailyGiftGameEntrance } from './VipDailyGiftGameEntrance';
import { VipDailyGiftViewConstantVals } from './VipDailyGiftViewConstantVals';

it('opens at the player’s level, and pays a task of the plan', async () => {
  const game = await startInHall({ scenario: 'vip' });
  await game.tap('vipLevel');
  await game.until('tab2');
  await game.step(600);
  // Page indexes start at 0, so this is the page of level 3.
  expect(game.get(VipDailyGiftInfo).p_pageView.currentPage).toBe(2);
  expect(game.texts().join()).toContain('200元');
  expect(game.texts().filter(text => text.includes('冰火之翼'))).toHaveLength(6);
  await game.tap('tab2');
  await game.step(300);
  await game.tap(game.get(VipDailyGiftPlanItem).p_btn.node);
  expect(await closeAwards(game)).toContain('5万');
  await expectSettled(game);
});

// The two cases sit on either side of the price: 20 tickets just pay for the gift, 19 are one
// short.
it.each([
  { tickets: 20, bought: 1 },
  { tickets: 19, bought: 0 },
])('sells the room’s gift $bought times for $tickets tickets', async ({ tickets, bought }) => {
  const { game } = await startRoom({ scenario: { vip: 1, tickets } });
  await game.tap('vipGift');
  await game.until('原价:28点券');
  await game.step(600);
  // Checked before the purchase: the dot is there only for the player who can afford the gift.
  expect(game.find('VIPDAILYGIFT:rp2') !== undefined).toBe(bought > 0);
  await game.tap(game.get(VipDailyGiftGiftItem).p_btn.node);
  await game.step(500);
  expect(game.sent(CmdCode.VIP_DAILY_GIFT_AWARRD)).toHaveLength(bought);
  // The window's refresh after a purchase asks for the gifts again, and the room's icon listens to
  // the same reply, so it goes once nothing is left to buy.
  expect(game.get(VipDailyGiftGameEntrance).p_iconNode.active).toBe(!bought);
  expect(game.texts().includes('您的点券数量不足，是否补充？')).toBe(!bought);
  expect(GameUtil.userInfo.giftCount).toBe(game.player.wallet.tickets);
  expect(game.world.tally.count(game.player, 'day', 'packs')).toBe(bought);
});

// The window opens on the privileges, while the icon behind it asks for the gifts' data; that
// reply must not switch the page.
it('stays on its page when the room’s icon asks for another one at midnight', async () => {
  const { game } = await startRoom({ scenario: { vip: 1 } });
  await game.open(VipDailyGiftViewConstantVals.MAIN);
  const page = (await game.until(() => stage.root.getComponentInChildren(VipDailyGiftInfo))).node;
  // Counted beforehand, since the icon has already asked once on loading.
  const asked = game.sent(CmdCode.VIP_DAILY_GIFT_PRIVILEGE).length;
  events.emit(ConstantVals.TODAYEND);
  await game.step(3000);
  expect(game.sent(CmdCode.VIP_DAILY_GIFT_PRIVILEGE).length).toBeGreaterThan(asked);
  expect(page.activeInHierarchy).toBe(true);
});
