import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { PageView } from '@game/engine';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

it('turns to the player’s level, draws one at a time, and then all that are left', async () => {
  const game = await startInHall({ scenario: '246' });
  await game.open(ViewConstantVals.EGGTWISTERLAYER);
  await game.quiet();
  const pages = game.get('pages').component(PageView);
  expect([pages.currentPage, pages.pages.length]).toEqual([2, 10]);
  await game.tap('left');
  await game.tap('left');
  expect(game.find('eggTwisterLayer/left') ?? game.find('left')).toBeFalsy();

  await game.tap('扭一次');
  await game.step(600);
  await game.tap('全部扭完');
  await game.until('openAwardLayer');
  expect(pages.currentPage).toBe(2);
  await expectSettled(game);

  await game.open(ViewConstantVals.EGGTWISTERLAYER);
  await game.quiet();
  await game.tap('全部扭完');
  await game.step(600);
  await expectSettled(game);
  expect(game.sent(CmdCode.VIP_DRAW_RAFFLE, buildProto.VipDrawReq).map(sent => sent.drawTimes)).toEqual([1, 3]);
});
