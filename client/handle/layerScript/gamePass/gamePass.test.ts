/*
 * Walks through the pass as a player would, by tapping in the hall, and reads the results from the
 * faces and texts on screen. The first test covers tasks, buying and claiming on the points page,
 * the second a purchase with gift tickets switched off, and the third a tap made while pages are
 * changing.
 */
import { CmdCode } from '@game/common/proto';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

it('earns a row by a task, unlocks a column, and claims the page', async () => {
  const game = await startInHall({ scenario: '407' });
  await game.tap('407/btnNode');
  await game.tap('活跃通行证');
  await game.until('50点');
  // Reads the first row found in the list: for each of its three columns, free first and then the
  // two paid, the name of the face that is active. It looks the nodes up anew at each call, so it
  // can be used after every step.
  const faces = () =>
    game
      .get('list')
      .subtree()
      .find(({ name }) => name === 'state')!
      .children.map(column => column.children.find(face => face.active)?.name);
  expect(faces()).toEqual(['mask', 'mask', 'mask']);

  await game.tap('活跃任务');
  await game.tap((await game.until('今日登录游戏')).parent!.get('state'));
  await closeAwards(game);
  await game.tap('gamePassTask/panel/close');
  // One task has brought enough points for the row at 50. The free column can be claimed, while
  // the paid ones have turned from mask to lock.
  expect(faces()).toEqual(['get', 'lock', 'lock']);

  await game.tap('plus/lock');
  await game.tap('pay');
  await game.until('奖励购买成功');
  await closeAwards(game);
  await game.tap('确定');
  await game.tap('一键领取');
  expect(await closeAwards(game)).toContain('8500');
  // A single claim took both the free column and the one just bought. The third stays locked,
  // because its own pack was not bought.
  expect(faces()).toEqual(['already_get', 'already_get', 'lock']);
  await expectSettled(game);
});

it('tells that a column is open, and shows its pack, also where it costs money', async () => {
  const game = await startInHall({
    scenario: { ...VETERAN, activities: [407], config: { feature_isShowGiftTicket: 0 } },
  });
  await game.tap('407/btnNode');
  await game.tap(await game.until('plus/lock'));
  await game.tap('确定');
  await game.until('奖励购买成功');
  // The purchase must be announced by exactly one message, so a repeated one fails here.
  expect(game.received(CmdCode.USER_BOUGHT_GIFT_PACKAGE)).toHaveLength(1);
  await closeAwards(game);
  await game.tap('确定');
  await game.until('plus/unlock');
  await expectSettled(game);
});

it('sells no column of the pass that the player has just turned away from', async () => {
  const game = await startInHall({ scenario: '407' });
  await game.tap('407/btnNode');
  await game.until('plus/lock');
  // Slows the answers down, so that the tap after 200 ms comes before the rows of the new page,
  // which are awaited only afterwards.
  game.network.latencyMs = 400;
  await game.tap('活跃通行证');
  await game.step(200);
  await game.tap('plus/lock');
  await game.until('50点');
  expect(game.find('pay')).toBeUndefined();
  await game.step(200);
  await game.tap('plus/lock');
  await game.until('活跃通行证·精英');
});
