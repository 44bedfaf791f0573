/*
 * Turns the wheel and signs in through the client, with the pearls given at the start by
 * openWheel. One test follows two paid turns to their sectors, the other a refused turn and the
 * sign-in page beside the wheel.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity453';
import { CmdCode } from '@game/common/proto';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it, vi } from 'vitest';

async function openWheel(pearls: number) {
  const event = await startEvent(453, [{ id: props.PEARL.id, count: pearls }]);
  await event.game.open(ViewConstantVals.ACTIVITY_453);
  await event.game.quiet();
  return event;
}

it('stops on the sector that is paid, and shadows it', async () => {
  const { game } = await openWheel(12);
  // The last entry is picked, so the turns win sector 11 first and then 10, as 11 is gone by then.
  vi.spyOn(game.world.dice, 'pick').mockImplementation(list => list[list.length - 1]);
  const { score } = game.player.wallet;
  // The reply's turn ends this much later than the one that the touch began.
  game.network.latencyMs = 300;
  // Shares add up over a pool of 60000: 0.06 of it is 3600, and 0.13 is 7800.
  for (const [sector, got, coins] of [
    [11, '0.06', '3600'],
    [10, '0.13', '7800'],
  ] as const) {
    await game.tap('turnBtn');
    await game.tap('turnBtn');
    await game.step(5200);
    // At 5200 ms the touch's turn is over but the reply's runs until about 5300, so the mask must
    // still swallow this press. Six presses thus send two requests.
    await game.tap('turnBtn');
    await closeAwards(game);
    await game.quiet();
    // The wheel turns to negative angles, and % keeps the sign. Sector 11 ends at -1830, and 1770
    // % 360 is 330, or 30 × 11.
    expect((game.get('lotteryTurn').angle + 3600) % 360).toBeCloseTo(30 * sector);
    expect(game.find(`shadow${sector}`)).toBeDefined();
    expect([game.texts('percent')[0], game.texts('mineCoin')[0]]).toEqual([got, coins]);
  }
  expect(game.player.wallet.score - score).toBe(7800);
  expect(game.sent(CmdCode.AOBING_OPT)).toHaveLength(2);
  await expectSettled(game);
});

it('frees the wheel after a refusal, and signs in beside it', async () => {
  const { game, press, count, isOpen } = await openWheel(0);
  await game.tap('turnBtn');
  await game.until(() => game.received(CmdCode.SERVER_ERROR).length === 1);
  await press('确定');
  await game.until(() => !game.find('mask'));
  await press('每日签到');
  await press('签到');
  await closeAwards(game);
  expect(count(props.PEARL)).toBe(1);

  await press('提前签');
  expect(game.texts()).toContain('活动期间每充值一笔即可获得一次补签或提前签到机会');
  await press('确定');
  // The early sign-in was refused, so the count stays at the 1 pearl from before.
  expect([isOpen(ViewConstantVals.MALL), count(props.PEARL)]).toEqual([true, 1]);
  await expectSettled(game);
});
