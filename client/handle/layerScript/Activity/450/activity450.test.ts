import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';
import { Button } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

async function openWelfare(scenario: string) {
  const game = await startInHall({ scenario });
  await game.open(ViewConstantVals.ACTIVITY_450);
  await game.quiet();
  return game;
}

it('turns tasks into coins, and pays on the next day what was left', async () => {
  const game = await openWelfare('450');
  expect(game.get('oneKeyBtn').component(Button).interactable).toBe(false);
  const { score } = game.player.wallet;
  game.world.tally.add(game.player, 'catches', 65);

  // The login, and twice thirty fish.
  for (const bonus of ['20%', '30%', '40%']) {
    await game.tap('exchange');
    await closeAwards(game);
    await game.quiet();
    expect(game.texts('multLabel')).toEqual([bonus]);
  }
  expect(game.texts('tasks')).toEqual(expect.arrayContaining(['加成+10%', '2/5', '5/30']));
  await game.tap('一键领取');
  await closeAwards(game);
  expect(game.player.wallet.score - score).toBe(2400);

  game.world.tally.add(game.player, 'catches', 30);
  await game.tap('close');
  await game.open(ViewConstantVals.ACTIVITY_450);
  await game.quiet();
  await game.tap('exchange');
  await closeAwards(game);
  await game.cue('go on a day');
  await game.tap('close');
  await game.open(ViewConstantVals.ACTIVITY_450);
  await closeAwards(game);
  expect(game.player.wallet.score - score).toBe(3000);
  await expectSettled(game);
});

it('doubles the coins only for the owner of the pack', async () => {
  const game = await openWelfare('450');
  await game.tap('exchange');
  await closeAwards(game);
  await game.tap('双倍领取');
  await game.until('需要先购买双倍福利礼包,才能双倍领取');
  expect(game.sent(CmdCode.NEWBIE_WELFARE_OPT)).toHaveLength(1);
  await expectSettled(game);
});

it('is unlocked for coupons after the free week', async () => {
  const game = await openWelfare('450locked');
  const { tickets } = game.player.wallet;
  expect(game.texts('cost')).toEqual(['60点券']);
  await game.tap('立即续开');
  await game.until(() => !game.find('locked'));
  expect(tickets - game.player.wallet.tickets).toBe(60);
  await expectSettled(game);
});
