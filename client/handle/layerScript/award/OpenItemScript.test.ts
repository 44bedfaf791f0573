/*
 * Opens packages and awards in the harness and checks what is left afterwards: the wallet after a
 * use, the callback after a big award, and the props that still wait in AwardShowManager.
 */
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { expect, it, vi } from 'vitest';
import { startInHall } from '@game/tests/harness/startInHall';
import { AwardShowManager } from './AwardShowManager';
import { OpenItemScript } from './OpenItemScript';

it('uses the first prop, and lists what it held', async () => {
  const chest = { id: PropId.LUCKY_CHEST, count: 1 };
  const game = await startInHall({ scenario: { props: [chest] } });
  await game.open(ViewConstantVals.OPENITEM, { nUse: 1, items: [{ id: chest.id, cnt: 1 }] });
  await game.tap('使用');
  await game.until('sure');
  await game.step(500);
  // The yield comes up in a second view of the same kind, this time with the confirm button.
  expect(game.get(OpenItemScript).less5Lay.children.length).toBeGreaterThan(0);
  await game.tap('sure');
  expect(game.player.wallet.count(chest.id)).toBe(0);
  await expectSettled(game);
});

it('rolls a big award up, and calls back once when it has closed', async () => {
  const game = await startInHall();
  const call = vi.fn();
  await game.open(ViewConstantVals.AWARDTYPE1, {
    style: 'red',
    title: 'fish/award/res/gained',
    score: 1_234_567,
    call,
  });
  await game.until('1,234,567', 4000);
  // The full number is on screen, but the view is still open, so the caller must not have heard
  // yet.
  expect(call).not.toHaveBeenCalled();
  await game.step(2500);
  expect(call).toHaveBeenCalledOnce();
});

it('offers a package’s props one by one, and keeps those that it never came to for the next time', async () => {
  const game = await startInHall();
  for (const id of [PropId.LUCKY_CHEST, PropId.LUCKY_CHEST, PropId.LUCKY_CHEST]) AwardShowManager.setUseArray(id, 1);
  const offer = async () => {
    AwardShowManager.showUseAwardTips();
    await game.until('稍后再用');
    await game.step(500);
  };
  await offer();
  // The first of three chests was already taken off for the offer, so closing leaves two.
  PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);

  await offer();
  await game.tap('稍后再用');
  await game.step(500);
  // The second chest, then the third, is put off. After that nothing may be offered, which also
  // shows that the first did not come back.
  await game.tap('稍后再用');
  await game.step(500);
  expect(game.find('稍后再用')).toBeUndefined();
});
