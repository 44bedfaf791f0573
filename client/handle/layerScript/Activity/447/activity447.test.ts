import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

it('lights the hub’s buttons by the main page, and only says of a closed play that it is closed', async () => {
  const game = await startInHall({ scenario: 'dragonPartyBegins' });
  await game.open(ViewConstantVals.ACTIVITY_447);
  await game.quiet();
  const { rp } = game.received(CmdCode.DRAGON_MAIN_PAGE, buildProto.DragonNewYearMainPageRes).at(-1)!;
  expect(rp.map((_, index) => Number(game.find(`rps/dot${index}`) !== undefined))).toEqual(rp);

  await game.tap('祥龙游园会');
  await game.until('第3天开启');
  await game.tap('第3天开启');
  await game.until('玩法暂未开启');
  expect(game.missingViews()).toEqual([]);
  await expectSettled(game);
});
