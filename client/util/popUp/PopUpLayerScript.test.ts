/*
 * Drives the advert pop-up in a running game, first opened by hand with its own pictures, then as
 * the login brings it up.
 */
import { PageView } from '@game/engine';
import { startGame } from '@game/tests/harness';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, test } from 'vitest';
import { GameUtil } from '../GameUtil';
import { ViewConstantVals } from '../views/ViewConstantVals';

test('adverts flip through the pictures that came, an arrow restarts the count, and closing frees the queue', async () => {
  const game = await startGame();
  GameUtil.globalDataInfo.pushADURL(['fish/bg/bg1', 'no/such/picture', 'fish/bg/bg2'].map(img => ({ img })));
  GameUtil.setPopViewAdListLock();
  await game.open(ViewConstantVals.POPUP);
  const pageAfter = (ms: number) => game.step(ms).then(() => game.get(PageView).currentPage);

  // The picture that can't be loaded adds no page, so two remain and flipping wraps from 1 to 0.
  expect([await pageAfter(3100), await pageAfter(3100), await pageAfter(3100)]).toEqual([1, 0, 1]);
  // Two of the three seconds pass before the tap. Had the count not restarted, the page would flip
  // within the next 2500 ms.
  await game.step(2000);
  await game.tap('right');
  expect([await pageAfter(2500), await pageAfter(600)]).toEqual([1, 0]);

  await game.tap('close');
  // Showing the group has moved the index from null to 1.
  expect([GameUtil.getPopViewAdListUnlock(), GameUtil.globalDataInfo.ADINDEX]).toEqual([true, 1]);
});

test('the operators’ posters greet the login', async () => {
  const game = await startInHall({ scenario: 'posters' });
  await game.until(() => game.find('popUp') && game.get(PageView).pages.length === 3);
  await game.tap('close');
  await game.until(() => GameUtil.getPopViewAdListUnlock());
});
