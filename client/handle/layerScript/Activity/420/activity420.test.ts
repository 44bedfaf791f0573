/*
 * Buys a sack of beans on the real screen, once with tickets and once with money, as the feature
 * flag decides.
 */
import { MySdk } from '@game/client/sdk/MySdk';
import { StandInHost } from '@game/client/sdk/standIn/StandInHost';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

it.each([
  ['tickets', 1, '120', 120],
  ['money', 0, '12', 0],
])('sells a sack of beans for %s, and tells how many are left', async (_, feature_isShowGiftTicket, price, cost) => {
  const game = await startInHall({
    scenario: { ...VETERAN, activities: [420], config: { feature_isShowGiftTicket } },
    before: () => {
      StandInHost.install({});
      MySdk.reset();
    },
  });
  await game.open(ViewConstantVals.ACTIVITY_420);
  await game.until('限购5/5');
  // Beans are shown in units of 万, ten thousand: 15万 is 150,000.
  expect(game.texts('offers')).toEqual(expect.arrayContaining([' 15万', '+25%', ' 62.4万', '+30%']));
  const { score, tickets } = game.player.wallet;
  await game.tap(price);
  // Tickets need a further tap on pay and bring an award layer; with money a dialog is confirmed.
  if (cost) {
    await game.tap('pay');
    await closeAwards(game);
  } else await game.tap('确定');
  await game.until('限购4/5');
  // The beans rise by the same amount either way; tickets fall by 120 or not at all.
  expect([game.player.wallet.score - score, tickets - game.player.wallet.tickets]).toEqual([150_000, cost]);
  await expectSettled(game);
});
