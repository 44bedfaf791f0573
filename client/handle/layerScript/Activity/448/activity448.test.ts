/*
 * Plays the festival through its buttons against a game world whose dice are fixed where the
 * outcome matters. Each test opens one tab by onTab, with just the props it needs, and checks
 * texts on screen, commands sent and props left. Waits are in game time, so the order of show,
 * awards and refresh can be tested.
 */
import { props } from '@game/common/props/activity448';
import { CmdCode } from '@game/common/proto';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it, vi } from 'vitest';
import { PassLineCell } from '../kit/rows/PassLineCell';
import { Activity448Config } from './Activity448Data';

const held = (id: number, count: number) => ({ id, count });
const CARDS = [props.SPRING, props.SUMMER, props.AUTUMN, props.WINTER];

/**
 * Starts the event with the given props, enters it, opens the tab and waits for quiet, so that a
 * test begins on a loaded page.
 */
async function onTab(tab: string, ...props: { id: number; count: number }[]) {
  const event = await startEvent(448, props);
  await event.press('立即参与');
  await event.press(tab);
  await event.game.quiet();
  return event;
}

it('runs to the drawn cell, goes up the tower, and only then shows the awards', async () => {
  const { game, press, count } = await onTab('掷花登楼', held(props.BOUQUET.id, 1));
  await game.step(1000);
  // Picks the second cell whatever the weights, so the climb and its award are known beforehand.
  vi.spyOn(game.world.dice, 'weighted').mockImplementation(cells => cells[1]);
  await game.tap('掷一次');
  // The second tap falls into the running draw and must send nothing; the count of one request
  // below proves it.
  await game.tap('掷一次');
  await game.until('dldkLotteryTips', 12_000);
  expect(game.find('第1层')).toBeDefined();
  // The awards are looked for only once the notice has gone.
  await game.until(() => !game.find('dldkLotteryTips'));
  expect(await closeAwards(game)).toContain('5000');
  await game.until('第2层');
  // The one bouquet is spent, and by one request.
  expect([count(props.BOUQUET), game.sent(CmdCode.HZYYH_DLDK_OPT).length]).toEqual([0, 1]);

  // With no bouquet left the draw ends in the shortage message, and confirming it leads to the
  // packs.
  await press('掷十次');
  await game.until('彩花束道具不足!');
  await press('确定');
  expect(game.find('春风礼包')).toBeDefined();
  await expectSettled(game);
});

it('ends a draw for good when the player turns to another page', async () => {
  const { game, press } = await onTab('掷花登楼', held(props.BOUQUET.id, 1));
  await game.step(1000);
  vi.spyOn(game.world.dice, 'weighted').mockImplementation(cells => cells[1]);
  await press('掷一次');
  // Leaves while the draw is still being shown; its awards must come all the same.
  await press('每日任务');
  await closeAwards(game);
  await press('掷花登楼');
  expect(game.find('第2层')).toBeDefined();
  // Watches for ten seconds, long enough for a show that was merely put off to betray itself.
  for (let second = 0; second < 10; second++) {
    await game.step(1000);
    expect(game.find('dldkLotteryTips')).toBeUndefined();
  }
  await expectSettled(game);
});

it('turns flowers into love, love into the heart card, and four cards into a draw', async () => {
  const { game, press, count } = await onTab(
    '百花结缘',
    held(props.SEED.id, 12),
    ...CARDS.map(({ id }) => held(id, 1)),
  );
  // The highest roll each time makes the love from ten flowers a known 150.
  vi.spyOn(game.world.dice, 'integer').mockImplementation((_least, most) => most);
  vi.spyOn(game.world.dice, 'chance').mockReturnValue(false);
  // Tapped before there is any love, so nothing may be sent.
  await game.tap('openHeart');
  expect(game.sent(CmdCode.HZYYH_WZQH_OPT)).toEqual([]);

  await press('赏花十次');
  expect(await closeAwards(game)).toEqual(expect.arrayContaining(['爱心', '150']));
  await game.until('150/100');
  await press('openHeart');
  await closeAwards(game);
  // Opening the heart takes 100 of the 150 and leaves the rest.
  await game.until('50/100');

  await press('四季抽奖');
  await closeAwards(game);
  await game.quiet();
  expect(CARDS.map(count)).toEqual([0, 0, 0, 0]);
  await press('四季抽奖');
  // All four cards are gone now, and the message names the first of them, spring.
  await game.until('春桃花笺道具不足!');
  await expectSettled(game);
});

it('leads from a locked award of the pass to the packs that unlock it, and claims from any other', async () => {
  const { game, press, isOpen } = await onTab('花朝战令');
  const cells = game.get('pass').getComponentsInChildren(PassLineCell);
  await press(cells[1].node.worldPosition);
  // The locked award opens the packs and shows no award.
  expect([isOpen(Activity448Config.SubView.BATTLEPASSGIFT), game.find('彩花束')]).toEqual([true, undefined]);
  await press('close');
  await press(cells[0].node.worldPosition);
  await closeAwards(game);
  // The same cell again: already claimed, it only yields a message.
  await press(cells[0].node.worldPosition);
  expect(game.texts()).toContain('暂无可领取的奖励');
  await expectSettled(game);
});
