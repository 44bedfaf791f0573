/*
 * Plays a bounty from buying the order to claiming its pool, once with stages left and once
 * complete. Both tests start from withOrder and differ in the number of fish caught.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';
import { ProgressBar } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';

/**
 * Buys the order, has the fish caught, and returns the view with its page up to date.
 */
async function withOrder(caught: number) {
  const { game, press } = await startEvent(449);
  await game.open(ViewConstantVals.ACTIVITY_449);
  await game.quiet();
  await press('buyBtn');
  await press('pay');
  await closeAwards(game);
  await game.cue('catch the bounty’s fish', caught);
  // Going to another tag and back makes the view ask for its page again, now with the catch.
  await game.tap('蓝鲨赏金');
  await game.tap('海豚赏金');
  await game.quiet();
  // A function, so that each call reads the label as it is then.
  return { game, press, pool: () => game.texts('poolScore')[0] };
}

it('pours all claimed stages into the pool at once, and pays it early only when asked twice', async () => {
  const { game, press, pool } = await withOrder(20);
  expect([game.texts('limit'), pool()]).toEqual([['2/3'], '0']);
  // Two whole stages, and 2 of the 14 fish of the third.
  expect(game.get('progress').component(ProgressBar).progress).toBeCloseTo((2 + 2 / 14) / 4);

  await game.tap('stage1/yzrPart/btn');
  // Longer than the 3.7 seconds of the show, so the pool has finished counting.
  await game.step(4000);
  expect(pool()).toBe('9000');
  await closeAwards(game);
  // One tap claimed both finished stages with one request.
  expect(game.sent(CmdCode.LRSJL_TASK_OPT)).toHaveLength(1);

  const { score } = game.player.wallet;
  await press('领取奖池');
  // Nothing is sent until the question is confirmed.
  expect(game.sent(CmdCode.LRSJL_SHANG_OPT)).toHaveLength(0);
  await press('确定');
  await closeAwards(game);
  expect(game.player.wallet.score - score).toBe(9000);
  // The early claim has reset the order, so it is for sale again.
  expect(game.find('buyBtn')).toBeDefined();
  await expectSettled(game);
});

it('pays the full pool without a question, and a stage’s awards also to a player who has left', async () => {
  const { game, press, pool } = await withOrder(60);
  // The order is complete, but no stage has been claimed yet, so the pool is still empty.
  await press('领取奖池');
  expect(game.texts()).toContain('当前奖池为空，无法领取');
  await press('确定');
  await game.tap('stage0/ylqPart/btn');
  await game.step(1000);
  // Closed in mid-show, the awards still come.
  await game.tap('close');
  await closeAwards(game);
  await game.open(ViewConstantVals.ACTIVITY_449);
  await game.quiet();
  // Read from a freshly opened view, so it is the reply's pool and not the count that was cut
  // short.
  expect(pool()).toBe('30000');
  await press('领取奖池');
  await closeAwards(game);
  await expectSettled(game);
});
