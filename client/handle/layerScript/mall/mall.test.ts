/*
 * Plays through the mall as a player would, by taps in a running test game, and checks what
 * appears on screen and what lands in the wallet. The first tests open either mall layout on a
 * chosen tab through `inMall` and tap a pack's own button through `buy`. The order tip tests start
 * from the hall instead: they pay there, send the app away and bring it back, then watch the
 * waiting text. Time passes through `game.step` and `game.until`, so each check depends on the
 * steps before it.
 */
import { HttpUtil } from '@game/client/net/HttpUtil';
import { MALLVIEWNAME } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { appState, ScrollView } from '@game/engine';
import type { Game } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { describe, expect, it, vi } from 'vitest';

async function inMall(type: MALLVIEWNAME, path = ViewConstantVals.MALL.path) {
  const game = await startInHall({ scenario: 'mall' });
  await game.open({ ...ViewConstantVals.MALL, path }, { type });
  await game.step(500);
  return game;
}

/**
 * Finds the pack by its name, then takes the button from the same parent, because the cards share
 * one button name. The recommendation mall calls it 'buy', hence the parameter.
 */
async function buy(game: Game, name: string, button = 'buyBtn'): Promise<void> {
  await game.tap(game.find(name)!.parent!.get(button));
  await game.step(500);
}

describe('the mall', () => {
  it('sells beans for coupons and shows the new totals', async () => {
    const game = await inMall(MALLVIEWNAME.Score);
    await buy(game, '6万幸运豆');
    await game.tap('pay');
    // The player starts with 20,000 coupons, as the next test's 20_060 shows, and 60 of them pay
    // for the beans.
    await game.until('19940');
    await game.until('2006,0000');
    await expectSettled(game);
  });

  it('sells coupons for money', async () => {
    const game = await inMall(MALLVIEWNAME.Gift);
    await buy(game, '60点券');
    await game.tap('确定');
    await game.until('立即购买', 8000);
    await expectSettled(game);
    expect(game.player.wallet.tickets).toBe(20_060);
  });

  it('keeps a pack from a player whose VIP level is too low', async () => {
    const game = await inMall(MALLVIEWNAME.Prop);
    game.find('views/page')!.component(ScrollView).scrollToBottom();
    expect(game.texts(game.find('四倍狂暴x10')!.parent!)).toEqual(expect.arrayContaining(['VIP', '5']));
    await buy(game, '四倍狂暴x10');
    await game.until('购买此商品需vip5');
  });

  it('shows one page of payments at a time', async () => {
    const game = await inMall(MALLVIEWNAME.Score);
    const shown = [];
    for (const button of ['record', 'more', 'more', 'chargeRecords/panel/close', 'record']) {
      await game.tap(button);
      await game.step(300);
      shown.push(game.texts().filter(text => text === '已到账').length);
    }
    // Counts the paid entries after each tap: pages of 5, 5 and 2, none once the panel is closed,
    // and 5 again because reopening starts from the first page.
    expect(shown).toEqual([5, 5, 2, 0, 5]);
  });

  it('fetches the first page of payments by the button for more if it didn’t come', async () => {
    const game = await inMall(MALLVIEWNAME.Score);
    // Just the first request comes back empty; later ones reach the real method, so the button for
    // more can succeed.
    vi.spyOn(HttpUtil, 'sendAsyncGet').mockResolvedValueOnce(undefined);
    await game.tap('record');
    await game.until('当前网络存在延迟,请重试!');
    // A failed request must not look like an empty history.
    expect(game.texts()).not.toContain('暂无记录');
    await game.tap('确定');
    await game.tap('more');
    await game.until('已到账');
  });

  it('tells a player who has never paid that no payment is on record', async () => {
    // The default player is used, since the 'mall' scenario has payments on record.
    const game = await startInHall();
    await game.open(ViewConstantVals.MALL, { type: MALLVIEWNAME.Score });
    await game.tap('record');
    await game.until('暂无记录');
  });
});

it('the recommendation mall fills each tab and sells from it', async () => {
  const game = await inMall(MALLVIEWNAME.Vip, 'fish/mall/recommendMall');
  await game.until('常购');
  for (const [tab, goods] of [
    ['scoreTab', '75万幸运豆'],
    ['giftTab', '300点券'],
    ['propTab', '锁定x20'],
  ]) {
    await game.tap(tab);
    await game.until(goods);
  }
  // Counted before buying, so that the check is on the 20 gained and not on what the scenario
  // already gave.
  const locks = game.player.wallet.count(PropId.LOCK);
  await buy(game, '锁定x20', 'buy');
  await game.tap('pay');
  await expectSettled(game);
  expect(game.player.wallet.count(PropId.LOCK)).toBe(locks + 20);
});

describe('the order tip', () => {
  // Orders the first coupon pack, confirms it and lets `awayMs` pass before the app is hidden and
  // shown again. The flip has no step in between: it is the return that matters, and the last
  // second gives the tip time to appear.
  async function payAndReturn(scenario: string, awayMs: number) {
    const game = await startInHall({ scenario });
    GameUtil.Pay(6, '60点券', GameUtil.getCouponPacks()[0].cid);
    await game.until('确定');
    await game.step(500);
    await game.tap('确定');
    await game.step(awayMs);
    appState.hidden = true;
    appState.hidden = false;
    await game.step(1000);
    return game;
  }
  // Matches the beginning only, because the text after the bracket changes as the count runs down.
  const isWaiting = (game: Game) => game.texts().some(text => text.startsWith('请稍候,充值订单正在提交...('));

  it('stays away when the goods have come', async () => {
    expect(isWaiting(await payAndReturn('mall', 1000))).toBe(false);
  });

  it('counts down until they come', async () => {
    const game = await payAndReturn('lateOrder', 22_000);
    expect(isWaiting(game)).toBe(true);
    await game.until(() => !isWaiting(game), 10_000);
    await expectSettled(game);
    expect(GameUtil.globalDataInfo.bNotClosePopView).toBe(false);
  });

  it('gives way to goods that came while the line was dead', async () => {
    const game = await payAndReturn('lateOrder', 22_000);
    // The line stays down for ten seconds until `isDown` is cleared by hand, so the goods can be
    // shown only after that.
    game.cut({ stayDown: true });
    await game.step(10_000);
    game.network.isDown = false;
    await game.until('点券x60');
    await expectSettled(game);
  });

  it('offers the customer service when they do not', async () => {
    const game = await payAndReturn('lateOrder', 1000);
    await game.until('在线客服', 17_000);
    expect(GameUtil.globalDataInfo.bNotClosePopView).toBe(true);
  });
});
