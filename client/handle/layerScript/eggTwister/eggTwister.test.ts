/*
 * Plays the capsule machine through the hall, from the taps of a player to the raffle requests
 * that leave the client. The first test follows ordinary draws, the second one a draw whose answer
 * is lost. Both end by comparing the full list of drawTimes sent, so a superfluous request fails
 * them as much as a missing one.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { PageView } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { EggTwisterLayerScript } from './EggTwisterLayerScript';

it('turns to the player’s level, draws one at a time, and then all that are left', async () => {
  const game = await startInHall({ scenario: '246' });
  await game.open(ViewConstantVals.EGGTWISTERLAYER);
  await game.quiet();
  const pages = game.get('pages').component(PageView);
  // The player's own level is the third of ten pages, so two taps to the left reach page 0, where
  // the left arrow is hidden.
  expect([pages.currentPage, pages.pages.length]).toEqual([2, 10]);
  await game.tap('left');
  await game.tap('left');
  expect(game.find('eggTwisterLayer/left') ?? game.find('left')).toBeFalsy();

  await game.tap('扭一次');
  await game.step(600);
  await game.tap('全部扭完');
  await game.until('openAwardLayer');
  // The view was left on page 0; drawing has turned it back to the player's own level.
  expect(pages.currentPage).toBe(2);
  await expectSettled(game);

  await game.open(ViewConstantVals.EGGTWISTERLAYER);
  await game.quiet();
  await game.tap('全部扭完');
  await game.step(600);
  await expectSettled(game);
  // The last tap, made after the layer was opened again, adds no entry, because no draws are left
  // and draw stops at its tip.
  expect(game.sent(CmdCode.VIP_DRAW_RAFFLE, buildProto.VipDrawReq).map(sent => sent.drawTimes)).toEqual([1, 3]);
});

it('draws what is left after a lost answer, once the player sees how much that is', async () => {
  const game = await startInHall({ scenario: '246' });
  await game.open(ViewConstantVals.EGGTWISTERLAYER);
  await game.quiet();
  game.network.latencyMs = 400;
  // Only the raffle command is muted, so page requests are still answered.
  game.world.faults.add({ kind: 'mute', command: CmdCode.VIP_DRAW_RAFFLE });
  await game.tap('扭一次');
  const { p_twisterAllBtn: all } = game.get(EggTwisterLayerScript);
  // The draw buttons are off during a turn, so the button coming back on marks the end of the
  // unanswered one.
  await game.until(() => all.interactable, 20_000);
  await game.tap('全部扭完');
  await game.step(6000);
  expect(game.texts()).not.toContain('抽奖次数不足！');
  await closeAwards(game);
  await game.tap('全部扭完');
  await game.step(6000);
  expect(game.sent(CmdCode.VIP_DRAW_RAFFLE, buildProto.VipDrawReq).map(sent => sent.drawTimes)).toEqual([1, 3]);
});
