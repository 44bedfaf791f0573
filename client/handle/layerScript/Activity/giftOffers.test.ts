/*
 * Plays the gift offers 347 to 350 from opening to payment, in an event, a room or the hall. The
 * tests compare what the view shows with what the player's wallet holds, and some lose the reply
 * to a purchase to see that the view still catches up. Several offers depend on an order, where
 * one pack unlocks the next or an offer appears only when the beans are gone, so the steps within
 * a test can't be swapped.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { luckyBagId } from '@game/common/data/luckyBags';
import { score } from '@game/common/data/props';
import { CmdCode } from '@game/common/proto';
import { events, Label } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { startEvent } from '@game/tests/harness/startEvent';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { Activity347Main } from './347/Activity347Main';
import { Activity348Enterance } from './348/Activity348Enterance';
import { Activity348Main } from './348/Activity348Main';
import { Activity349Main } from './349/Activity349Main';
import { Activity350Main } from './350/Activity350Main';

const SEA = { x: 300, y: 400 };
const { ACTIVITY_347, ACTIVITY_348, ACTIVITY_349, ACTIVITY_350 } = ViewConstantVals;

it('opens each lucky bag with the one before', async () => {
  const { game, press } = await startEvent(347);
  await game.open(ACTIVITY_347);
  await game.quiet();
  const cards = () => game.get(Activity347Main).p_list;
  // Gives the visibility of four parts in a fixed order: the lock mask, the mask of a bought bag,
  // its mark, and the buy button. A fresh second bag reads true, false, false, true: masked, yet
  // with its button still there.
  const lookOf = (index: number) =>
    ['wjsMask', 'ygmMask', 'ygm', 'buyBtn'].map(name => cards().getItemByListId(index)!.get(name).active);
  expect([lookOf(0), lookOf(1)]).toEqual([
    [false, false, false, true],
    [true, false, false, true],
  ]);

  await press(cards().getItemByListId(1)!.get('buyBtn'));
  expect(game.texts()).toContain('需购买前置福袋');
  // The rule holds on the server too: selling the second bag directly is refused with the same
  // message that the view shows.
  expect(() => game.world.mall.sell(game.player, luckyBagId(1), 1)).toThrow('需购买前置福袋');
  await game.step(1500);
  await press(cards().getItemByListId(0)!.get('buyBtn'));
  await game.tap('pay');
  await game.until(() => lookOf(0)[2]);
  // Buying the first bag swaps its button for the bought marks and lifts the mask from the second,
  // whose button was there all along.
  expect([lookOf(0), lookOf(1)]).toEqual([
    [false, true, true, false],
    [false, false, false, true],
  ]);
  expect(cards().getItemByListId(0)!.get('zhezhao/weekLb', Label).string).toBe('每周1/1次');
  await expectSettled(game);
});

// The second number is how long the view may take to catch up. A reply lost alone is given 12,000,
// a cut line only 3000.
it.each([
  ['alone', 12_000],
  ['with the line', 3000],
])('shows what was bought and paid when the reply to a purchase is lost %s', async (how, patience) => {
  const { game } = await startEvent(347);
  await game.open(ACTIVITY_347);
  await game.quiet();
  game.world.faults.add({ kind: 'mute', command: CmdCode.TICKET_MALL_EXCHANGE });
  await game.tap(game.get(Activity347Main).p_list.getItemByListId(0)!.get('buyBtn'));
  await game.tap('pay');
  if (how === 'with the line') game.cut();
  await game.until('每周1/1次', patience);
  await expectSettled(game);
});

it('offers the bags in the room to a player who is broke again', async () => {
  const { game } = await startRoom({ scenario: { tickets: 500, activities: [347] } });
  const { wallet } = game.player;
  // Empties both the wallet on the server and the score that the client keeps; with only one of
  // them changed, the two sides would disagree. The shot at the sea then makes the client notice
  // that there is nothing to fire with.
  async function spendAll(): Promise<void> {
    wallet.take(score(wallet.score));
    GameUtil.userInfo.lUserScore = 0;
    await game.step(300);
    await game.tap(SEA);
    // A player who fires so quickly is taken to fire on for a moment.
    await game.step(1500);
  }
  await spendAll();
  await game.tap('slot0/buyBtn');
  await game.tap('pay');
  await closeAwards(game);
  PopLayerManger.closeAllPopView();
  await game.step(500);
  // The first time, the player was offered a slot to buy; going broke again brings the bags
  // instead.
  await spendAll();
  await game.until(() => PopLayerManger.getPopView(ACTIVITY_347));
  await game.quiet();
  await game.tap(game.get(Activity347Main).p_list.getItemByListId(0)!.get('buyBtn'));
  await game.tap('pay');
  await expectSettled(game);
  // The wallet was emptied before, so the whole 10,000 comes from the bag. The shot below costs 10
  // and leaves 9990, which shows that the player can fire again.
  expect(wallet.score).toBe(10_000);
  await game.step(3000);
  await game.tap(SEA);
  await game.quiet();
  expect(wallet.score).toBe(9990);
});

it('sends the toad to the hall after a player has run out of beans', async () => {
  const { game } = await startRoom({ scenario: { tickets: 200, activities: [348] } });
  const { wallet } = game.player;
  wallet.take(score(wallet.score));
  GameUtil.userInfo.lUserScore = 0;
  events.emit(ConstantVals.QUERYGOLDLESS);
  await game.until('assistance');
  PopLayerManger.closeAllPopView();
  GameUtil.gameBackHall();
  await game.until(() => PopLayerManger.getPopView(ACTIVITY_348), 20_000);
  await game.quiet();
  const view = game.get(Activity348Main);
  expect(view.p_mainNode.active).toBe(false);
  expect(view.p_goldFrogNode.node.active).toBe(true);
  // The toad is shown alone first: after 4000 the offer is still hidden, and it must appear within
  // the next 1500.
  await game.step(4000);
  expect(view.p_mainNode.active).toBe(false);
  await game.until(() => view.p_mainNode.active, 1500);
  expect(view.p_leftTime.string).toMatch(/^结束倒计时:1天23时59分\d+秒$/);

  await game.tap('offer/buyBtn');
  await game.tap('pay');
  await game.until(() => !PopLayerManger.getPopView(ACTIVITY_348));
  await expectSettled(game);
  // The offer costs 60 of the 200 tickets. Once it is bought, both the view and its icon are gone.
  expect([game.player.wallet.tickets, game.find('348')]).toEqual([140, undefined]);
});

it('counts the toad’s offer down on its icon, which opens it at once', async () => {
  const game = await startInHall({ scenario: '348' });
  const icon = game.get(Activity348Enterance);
  expect(icon.p_time.string).toBe('2天0时');
  await game.tap(icon.node);
  await game.until('act348');
  await game.quiet();
  // Opened from the icon, the offer is there at once, without the toad's scene that comes before
  // it on the way from the room.
  expect(game.get(Activity348Main).p_mainNode.active).toBe(true);

  // The offer ends though nobody has heard that it was taken.
  game.world.faults.add({ kind: 'mute', command: CmdCode.TICKET_MALL_EXCHANGE });
  await game.tap('offer/buyBtn');
  await game.tap('pay');
  await game.until(() => !PopLayerManger.getPopView(ACTIVITY_348), 12_000);
  await expectSettled(game);
});

it('sells the second pack of a dear tier after the first', async () => {
  const { game, press } = await startEvent(349);
  await game.open(ACTIVITY_349);
  await game.quiet();
  const view = game.get(Activity349Main);
  expect(view.p_unlockTips.active).toBe(false);
  // The tier of 180 sells its packs in order, so the hint about unlocking appears only after it is
  // chosen.
  await press('180');
  expect(view.p_unlockTips.active).toBe(true);
  await press('buyRight');
  expect(game.texts()).toContain('需购买前置礼包');
  await game.step(1500);
  await game.tap('buyLeft');
  await game.tap('pay');
  await game.until(() => !view.p_unlockTips.active);
  // After the first purchase the old price goes from the left pack, which is now bought, and stays
  // on the right one, which can be bought next.
  expect([view.p_oldPriceLeft, view.p_oldPriceRight].map(({ node }) => node.activeInHierarchy)).toEqual([false, true]);
  expect(game.texts()).toContain('已购买');
  await expectSettled(game);
});

it('gives the month’s surprise once', async () => {
  const { game } = await startEvent(350);
  await game.open(ACTIVITY_350);
  await game.quiet();
  const button = game.get(Activity350Main).p_list.getItemByListId(0)!.get('buyBtnB');
  await game.tap(button);
  await game.until(() => button.get('ygm').active);
  await game.step(1000);
  PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
  await game.step(1000);
  // The awards are closed first, so this tap reaches the button again. One command in total shows
  // that the second tap asked for nothing.
  await game.tap(button);
  await game.step(500);
  expect(game.sent(CmdCode.YUE_DU_LI_BAO_FREE)).toHaveLength(1);
  await expectSettled(game);
});
