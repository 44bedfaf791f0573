/*
 * Plays both layouts of event 344: the first two tests open the usual view with all gifts, the
 * last one the layout with pages. `start` hands out the balls and opens the view, and its
 * `closeAwards` waits for an award before closing it. The tests then follow the balls, the
 * multiples and the commands that were sent.
 */
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { noteGain } from '@game/client/util/views/turns';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity344';
import { CmdCode } from '@game/common/proto';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';
import { Act344Config } from './Activity344Data';

/**
 * With 0 it serves just to name the prop for `count`.
 */
const balls = (count: number) => ({ id: props.BALL.id, count });

async function start(held: number, view = ViewConstantVals.ACTIVITY_344) {
  const event = await startEvent(344, held ? [balls(held)] : []);
  await event.game.open(view);
  const closeAwards = async () => {
    await event.game.until(() => PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER));
    PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
    await event.game.step(600);
  };
  return { ...event, closeAwards };
}

it('multiplies a gift’s beans with every shot, and sells it once with them', async () => {
  const { game, press, count, closeAwards } = await start(3);
  const { wallet } = game.player;
  // Pins the weighted draw to one entry, so that the multiples below are certain.
  game.world.dice.weighted = pool => pool[3];
  const multiples = ['1.00倍', '1.50倍', '2.00倍'];
  // The balls held after each press are 2, 1 and 1, as the third press costs none.
  for (const [shots, multiple] of multiples.entries()) {
    expect(game.texts('gift0')).toContain(multiple);
    await press('射门暴击');
    await game.step(1000);
    // At the top there is nothing left to shoot for.
    expect(count(balls(0))).toBe(3 - Math.min(2, shots + 1));
  }
  const before = wallet.score;
  await game.tap('gift0/state/buy');
  await game.until('是否花费60点券购买热身礼包？\n购买后不可再暴击');
  await press('确定');
  await closeAwards();
  // The 120000 beans are 60000 at the multiple of 2.00.
  expect([wallet.score - before, game.sent(CmdCode.XING_YUN_BBB_BUY).length]).toEqual([120_000, 1]);
  expect(game.texts('gift0')).toEqual(expect.arrayContaining(['1/1', '已购买']));
  await expectSettled(game);
});

it('sends a player without balls to the chores, which pay as often as they are done', async () => {
  const { game, press, isOpen, count, closeAwards } = await start(0);
  game.world.tally.add(game.player, 'catches', 110);
  await press('射门暴击');
  await press('确定');
  expect(isOpen(Act344Config.SubView.TASK)).toBe(true);
  await press('welfareState/get');
  await closeAwards();
  expect([count(balls(0)), game.texts('welfareState')]).toEqual([2, ['已领取']]);
  PopLayerManger.closeAllPopView();
  await game.open(ViewConstantVals.ACTIVITY_344);
  await press('获取足球');
  const row = () => game.texts().filter(text => text.startsWith('已完成2/3'));
  expect(row()).toHaveLength(1);
  // Picks out the one task that is counted up to 50.
  const catches = () => game.texts().filter(text => /^\d+\/50$/.test(text));
  const claim = async () => {
    const [, second] = game.get('act344Task/panel/body/list/view/content').children;
    await game.tap(second.get('state'));
    await closeAwards();
  };
  // Of 110 catches the first claim leaves 60, shown as 50/50, and the second leaves 10.
  for (const progress of ['50/50', '10/50']) {
    await claim();
    expect(catches()).toEqual([progress]);
  }
  // The welfare award gave 2 balls and each of the two claims one more.
  expect(count(balls(0))).toBe(4);
  // Auto fire goes on in a room.
  game.world.tally.add(game.player, 'catches', 5);
  // The view has to show 10 + 5 = 15 without a press by the player.
  noteGain();
  await game.until('15/50');
  await expectSettled(game);
});

it('sells by pages only what was shot at, and turns to the next gift', async () => {
  // Keeps the registered view's settings and swaps in the prefab with pages.
  const { game, press, closeAwards } = await start(3, {
    ...ViewConstantVals.ACTIVITY_344,
    path: 'fish/activity/344/prefabs/344Main',
  });
  await press('price');
  // Before the first crit the price button is off, so the press sends nothing.
  expect(game.sent(CmdCode.XING_YUN_BBB_BUY)).toEqual([]);
  await press('crit');
  await game.until('购买后不可再暴击');
  await press('price');
  await closeAwards();
  expect(game.texts('chores')).toContain('今日剩余暴击次数:2次');
  await game.until('至少暴击一次后可购买');
  // The purchase turned the view to the second gift, so one step left leads back to the sold one.
  await press('left');
  await game.until('已购买');
  // The gift must be bought by the event's own command, which keeps the multiple.
  expect(game.sent(CmdCode.TICKET_MALL_EXCHANGE)).toEqual([]);
  await expectSettled(game);
});
