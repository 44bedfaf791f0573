/*
 * Plays activity 426 through a running game: the welcome, the daily gifts, the super award and the
 * exchange. Most steps are taps, and the results are read from the wallet, the messages sent and
 * the nodes on screen. `onDay` prepares every case, and its `takeAwards` has to follow each paid
 * turn so that the award layer doesn't stay in the way.
 */
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Option } from '@game/common/data/activity426';
import { voucherFor } from '@game/common/data/gear';
import { amountOf } from '@game/common/data/props';
import { props } from '@game/common/props/activity426';
import { buildProto, CmdCode } from '@game/common/proto';
import { host } from '@game/engine';
import { Refusal } from '@game/server/core/Refusal';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { Activity426MainView, WELCOMED } from './Activity426MainView';

const shells = amountOf(props.SHELL.id);

/**
 * Starts a veteran with 12 shells on the given day. Unless the case is about the letter, it is
 * marked as read before the view opens, because the view checks the mark while loading.
 */
async function onDay(day: number, isWelcomed = true) {
  const game = await startInHall({ scenario: { ...VETERAN, activities: [426], props: [shells(12)], day } });
  if (isWelcomed) host.storage.setItem(WELCOMED, '1');
  await game.open(ViewConstantVals.ACTIVITY_426);
  await game.quiet();
  // Waits for the award layer, closes it and lets some time pass before the next tap.
  const takeAwards = async () => {
    await game.until(() => PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER));
    PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
    await game.step(1200);
  };
  return { game, takeAwards, page: () => game.get(Activity426MainView).totalDayList.curPageNum };
}

it('reads the letter of welcome once, and pays the first day once', async () => {
  const { game, takeAwards } = await onDay(1, false);
  // The mark is already stored while the view is still transparent, that is, before the letter has
  // finished.
  expect([game.get('callbackAward/view').opacity, host.storage.getItem(WELCOMED)]).toEqual([0, '1']);
  await game.until(() => game.get('callbackAward/view').opacity === 255);
  expect(game.find('email')).toBeFalsy();
  // Tapped twice on purpose: just one message may go out, as the count below checks.
  await game.tap('领取');
  await game.tap('领取');
  await takeAwards();
  expect([game.sent(CmdCode.RETENTION_OPT).length, Boolean(game.find('get'))]).toEqual([1, false]);
  await expectSettled(game);
});

it('turns to the first missed day, and asks about it before it sells the super award', async () => {
  const { game, takeAwards, page } = await onDay(5);
  const { tickets } = game.player.wallet;
  // On day 5 nothing has been claimed, so the list opens at page 0, the first missed day.
  expect(page()).toBe(0);
  for (let day = 1; day < 5; day++) {
    await game.tap('next');
    await game.step(700);
  }
  await game.tap('领取');
  await takeAwards();
  // The claim brings a fresh page in which days 1 to 4 are still missed, yet the list has to stay
  // on page 4 and not turn back.
  expect(page()).toBe(4);
  await game.tap('buy');
  await game.until('您未领取全部奖励，是否确定购买已领取奖励?');
  await game.tap('确定');
  await takeAwards();
  expect(tickets - game.player.wallet.tickets).toBe(300);
  expect(game.find('superState/already')).toBeTruthy();
  await expectSettled(game);
});

it('sells a second share of today’s gift and of those to come with the super award, and shows the way from a missed day', async () => {
  const { game, takeAwards } = await onDay(5);
  const before = game.player.wallet.score;
  await game.tap('buy');
  await game.tap('确定');
  await takeAwards();
  const { score } = game.player.wallet;
  // The purchase alone brings 19,000 score, while today's gift is still unclaimed.
  expect(score - before).toBe(2000 + 12_000 + 5000);
  for (let day = 1; day < 5; day++) {
    // The ready gift is on page 4, so the point leads onward from pages 0 to 3 and is gone on page
    // 4 itself.
    expect(game.get('next').get('rp').active).toBe(true);
    await game.tap('next');
    await game.step(700);
  }
  expect(game.get('next').get('rp').active).toBe(false);
  await game.tap('领取');
  await takeAwards();
  // Today's own gift can still be claimed after the purchase and adds its 2000.
  expect(game.player.wallet.score - score).toBe(2000);
  await expectSettled(game);
});

it('sells the super award to nobody who has its wing for good, whatever else is in it', async () => {
  const { game, takeAwards } = await onDay(1);
  await game.tap('领取');
  await takeAwards();
  // Four steps lead from day 1 to day 5.
  for (let day = 1; day < 5; day++) await game.cue('go on a day');
  game.player.wallet.give(voucherFor('CB06'));
  const { tickets } = game.player.wallet;
  // Sent straight to the server, past the view's own checks, so that the refusal tested is the
  // server's.
  WebSocketUtil.sendLoginMsg(CmdCode.RETENTION_OPT, buildProto.RetentionOptReq.encode({ opt: Option.BUY_SUPER }));
  await game.until(Refusal.OWNED);
  expect(game.player.wallet.tickets).toBe(tickets);
  // A refusal leaves the old page on screen; a new one no longer has the super award, and its node
  // disappears.
  WebSocketUtil.sendLoginMsg(CmdCode.RETENTION_MAIN_PAGE);
  await game.until(() => !game.find('超级大奖'));
});

it('claims a task and exchanges what it has brought', async () => {
  const { game, takeAwards } = await onDay(1);
  await game.tap('归航兑换');
  await game.until('callbackExchange');
  await game.quiet();
  await game.tap('领取');
  await takeAwards();
  await game.tap('btn_ex');
  await takeAwards();
  // Of the 12 shells and what the task adds, 3 are left, so the price is at least 9.
  expect([game.texts('purse'), game.player.wallet.count(props.SHELL.id)]).toEqual([['3'], 3]);
  await game.tap('btn_ex');
  // The two messages are the claim and the first exchange. With 3 shells the button is disabled,
  // and the last tap sends nothing.
  expect(game.sent(CmdCode.RETENTION_OPT)).toHaveLength(2);
  await expectSettled(game);
});
