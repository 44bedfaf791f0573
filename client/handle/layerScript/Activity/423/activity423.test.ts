/*
 * Checks the countdown text by itself, then the icon and the pack of activity 423 in a running
 * game. The purchase goes through the real taps and is judged by the tickets that leave the
 * wallet.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { assets, Prefab, scenes } from '@game/engine';
import { startGame } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';
import { Activity423Entrance } from './Activity423Entrance';
import { leftTimeText } from './leftTimeText';

// 90,061 seconds are one day, one hour, one minute and one second. The second is dropped, not
// rounded up, and 59 seconds therefore read as zero minutes.
it.each([
  [90_061, '01天01小时01分'],
  [3600, '01小时00分'],
  [59, '00小时00分'],
])('writes %i seconds as %s', (seconds, text) => {
  expect(leftTimeText(seconds)).toBe(text);
});

it('counts down on its icon, which sells the pack until its limit', async () => {
  const { game, isOpen } = await startEvent(423);
  expect(game.get(Activity423Entrance).p_time.string).toMatch(/^0\d天\d\d小时\d\d分$/);
  await game.tap(game.get(Activity423Entrance).node);
  await game.until(() => isOpen(ViewConstantVals.ACTIVITY_423));
  await game.quiet();
  const { tickets } = game.player.wallet;
  await game.tap('ShenQiGiftSanXiao/buyBtnPlus');
  await game.tap('pay');
  await game.until(() => !isOpen(ViewConstantVals.ACTIVITY_423));
  expect(tickets - game.player.wallet.tickets).toBe(180);
  await expectSettled(game);

  // Raises the count of packs directly instead of paying twice more. The view has to be opened
  // again, since it reads the pack's state from the page it asks for on loading.
  game.world.tally.add(game.player, 'packs', 2, { kind: '42301' });
  await game.open(ViewConstantVals.ACTIVITY_423);
  await game.until('已售罄');
  expect(game.find('ShenQiGiftSanXiao/buyBtnPlus')).toBeUndefined();
});

// The icon is put on the canvas without its event, so it has no time from the start. The request
// for removal comes only once time has moved on, not at once.
it('asks for its removal when no time is left', async () => {
  const game = await startGame();
  await game.login();
  const ended = game.heard(ConstantVals.ACTIVITYICON_TIMEDOWN);
  const icon = await assets.load('fish/room/act_Icon/prefabs/act_423', Prefab);
  scenes.canvas!.addChild(icon!.instantiate());
  expect([game.get(Activity423Entrance).p_time.string, ended]).toEqual(['00小时00分', []]);
  await game.step(1100);
  expect(ended).toEqual([[423]]);
});
