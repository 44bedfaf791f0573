/*
 * Buys the experience packs through the page and checks the icon, the gains and the server's
 * refusals. The first test empties the event, the second starts where it isn't offered, and the
 * third loses the page during a purchase.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { sendExchangeGameProp } from '@game/client/util/gameutil/purchase';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';
import { Button } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

it('sells each pack once with its experience, and takes its icon away after the last', async () => {
  const game = await startInHall({ scenario: '451' });
  const iconChanges = game.heard(ConstantVals.NOTIFY_REFRESHGAMEACTIVITYICONA);
  const { experience } = game.player.record;
  expect(game.find('rightColumn/view/content/451')).toBeDefined();
  await game.open(ViewConstantVals.ACTIVITY_451);
  await game.quiet();
  for (const pack of ['pack0', 'pack1', 'pack2']) {
    // Checked before each purchase: one or two sold packs mustn't touch the icon yet.
    expect(iconChanges).toEqual([]);
    await game.tap(`${pack}/getBtn`);
    await game.tap('pay');
    expect(await closeAwards(game)).toContain('经验');
    await game.quiet();
    expect(game.get(`${pack}/getBtn`).component(Button).interactable).toBe(false);
  }
  // One event in all, with the activity's number as its argument; it follows the third purchase.
  expect(iconChanges).toEqual([[451]]);
  expect(game.find('rightColumn/view/content/451')).toBeUndefined();
  // The three packs bring 5700 together.
  expect(game.player.record.experience - experience).toBe(600 + 1500 + 3600);
  expect(game.world.calendar.activities.find(({ type }) => type === 451)?.isOpen(game.player)).toBe(false);
  await expectSettled(game);
});

it('isn’t offered where its packs can’t be paid for', async () => {
  const game = await startInHall({ scenario: '451', config: { feature_isShowGiftTicket: 0 } });
  expect(game.find('rightColumn/view/content/451')).toBeUndefined();
});

it('shows the awards to a player who has left, and refuses the common purchase', async () => {
  const game = await startInHall({ scenario: '451' });
  await game.open(ViewConstantVals.ACTIVITY_451);
  await game.quiet();
  // The delay leaves the reply under way while the page is destroyed, so the awards have to be
  // shown without it.
  game.network.latencyMs = 300;
  await game.tap('pack0/getBtn');
  await game.tap('pay');
  game.get('451Main').destroy();
  await closeAwards(game);

  // These packs are sold by the event's own command; asked for by the common one, the server
  // answers with an error.
  sendExchangeGameProp('45102', 1);
  await game.until(() => game.received(CmdCode.SERVER_ERROR).length === 1);
  await expectSettled(game);
});
