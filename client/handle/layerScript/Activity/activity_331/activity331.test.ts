/*
 * Plays the prize event in a room: shots fill the bar, a claim needs a choice, midnight resets the
 * stages, and the button comes and goes with the event. Each test starts a room of its own. The
 * first two use the scenario '331'; the last starts without it and pushes the info messages by
 * hand.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';

it('fills the bar with each shot, and gives a prize of the player’s choice for a full one', async () => {
  const { game } = await startRoom({ scenario: '331' });
  await game.until('game331Node');
  expect(game.texts('missing')).toEqual(['2000']);
  for (let shot = 0; shot < 5; shot++) {
    await game.tap({ x: 600, y: 400 });
    await game.step(400);
  }
  // The five shots together take 50 off the missing 2000.
  await game.until(() => game.texts('missing')[0] === '1950');

  const makesWay = game.heard(ConstantVals.DISCOUNT_CHANGE_TO_CHARGE);
  await game.cue('fill the bar of prizes for firing');
  await game.until(() => game.texts('badge/count')[0] === '1');
  // KpLqGameScript emits this for each info message while the event runs, so a single one is
  // expected for the filled bar.
  expect(makesWay).toHaveLength(1);

  await game.tap('chest/box');
  await game.until('领取奖品');
  await game.tap('claim');
  await game.until('请先选择一份奖品');
  expect(game.sent(CmdCode.FIRE_WIN_PRIZE_RECV_REWARD)).toEqual([]);
  await game.tap(game.get('prizes').children[1]);
  await game.tap('claim');
  // A second tap must not claim again: the indices sent, checked below, hold a single 1, the
  // second prize.
  await game.tap('claim');
  await closeAwards(game);
  expect(
    game.sent(CmdCode.FIRE_WIN_PRIZE_RECV_REWARD, buildProto.FireWinPrizeRecvRewardReq).map(({ index }) => index),
  ).toEqual([1]);
  await game.until('wlqLayout');
  // Auto fire fills the next one under the open view.
  await game.cue('fill the bar of prizes for firing');
  await game.until('领取奖品');
  // No prize is tapped this time. The choice made for the first claim has outlived the redrawn
  // list, so the claim goes through without the tip.
  await game.tap('claim');
  await closeAwards(game);
  await game.tap('close');
  expect(game.find('badge')).toBeUndefined();
  await expectSettled(game);
});

it('begins anew at midnight, when the prizes that nobody has claimed lapse', async () => {
  const { game } = await startRoom({ scenario: '331' });
  await game.until('game331Node');
  await game.cue('fill the bar of prizes for firing');
  await game.until('badge');
  await game.cue('end the day');
  // Makes KpLqGameScript ask for the info again, and the reply resets the button.
  events.emit(ConstantVals.TODAYEND);
  await game.until(() => !game.find('badge'));
  expect(game.texts('missing')).toEqual(['2000']);
});

it('shows no button while the event doesn’t run, and hides it when it ends', async () => {
  const { game } = await startRoom();
  // The room asks once even without the event, but loads no button.
  expect([game.sent(CmdCode.FIRE_WIN_PRIZE_INFO).length, game.find('game331Node')]).toEqual([1, undefined]);
  await game.push(CmdCode.FIRE_WIN_PRIZE_INFO, buildProto.FireWinPrizeInfoResp, { leftSecs: 9, currentShift: 100 });
  await game.until('game331Node');
  // The button is loaded by now, so the end only makes its node inactive, which is enough for find
  // to miss it.
  await game.push(CmdCode.FIRE_WIN_PRIZE_INFO, buildProto.FireWinPrizeInfoResp, { leftSecs: 0 });
  expect(game.find('game331Node')).toBeUndefined();
});
