/*
 * Plays the exchange page in a started game with scenario 310. One test presses three rows and
 * checks the messages sent, the props held and the count left; the other checks that the centre
 * closes once the event has ended.
 */
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/activity217';
import { CmdCode } from '@game/common/proto';
import { List } from '@game/engine';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

/**
 * Both row and exchange look the node up at each call, so they work on what the list shows at that
 * moment.
 */
async function atTheStall() {
  const game = await startInHall({ scenario: '310' });
  await game.tap('row310');
  await game.until('剩余次数');
  const row = (index: number) => game.get('offers').component(List).getItemByListId(index)!;
  return { game, row, exchange: (index: number) => game.tap(row(index).get('exchangeBtn')) };
}

it('trades what the pressed row asks for, also when another is pressed before the reply', async () => {
  const { game, row, exchange } = await atTheStall();
  expect(game.texts(row(0).get('layout/need_0'))).toEqual(['7/20']);
  await exchange(0);
  // Holds the reply back, so that the press on row 2 comes while row 1 is still waiting for its
  // own.
  game.network.latencyMs = 600;
  await exchange(1);
  await exchange(2);
  await game.step(3000);

  const held = [props.PEARL.id, props.CORAL.id, PropId.BRASS_MISSILE].map(id => game.player.wallet.count(id));
  // Three presses make one message in all.
  expect([game.sent(CmdCode.WELFARE_EXCHANGE_AWARD).length, held]).toEqual([1, [1, 6, 1]]);
  expect(game.texts(row(1).get('leftCountLabel'))).toEqual(['2/3']);
  await expectSettled(game);
});

it('closes the centre when the event is over', async () => {
  const { game, exchange } = await atTheStall();
  await game.cue('end the event');
  await exchange(1);
  await game.until('福利兑换 活动未开启或已结束');
  await game.until(() => !PopLayerManger.getPopView(ViewConstantVals.ACTIVITY));
});
