/*
 * Plays the event through its real views in a simulated game, from the entrance button to the
 * awards. Each test opens the hub with chosen items, taps buttons by their text, and checks what
 * is shown, what was sent and what the player holds afterwards. Draws are made predictable by
 * replacing the weighted dice, and time is moved on by the test itself. Each test ends by checking
 * that the game has settled, except the one for the exchange.
 */
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity428';
import { buildProto, CmdCode } from '@game/common/proto';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it, vi } from 'vitest';
import { Activity428Config } from './Act428Data';
import { Activity428Lottery } from './Activity428Lottery';

const { ViewConfig } = Activity428Config;
const ores = (count: number) => ({ id: props.ORE.id, count });
const gears = (count: number) => ({ id: props.GEAR.id, count });

/**
 * Starts event 428 with the given items, 30 ores unless told otherwise, and enters its hub.
 */
async function openHub(held = [ores(30)]) {
  const event = await startEvent(428, held);
  await event.game.tap('entrance428');
  await event.game.quiet();
  /** Draws the finds of these kinds, and then only the last. */
  const find = (...kinds: number[]) =>
    vi
      .spyOn(event.game.world.dice, 'weighted')
      .mockImplementation(pool => pool[(kinds.length > 1 ? kinds.shift()! : kinds[0]) - 1]);
  const awardsShown = () => PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER);
  return { ...event, find, awardsShown };
}

/**
 * One digit for each slot of a machine, 1 where the "suo" node is hidden: two found pieces out of
 * three read "110".
 */
const rowOf = (page: Activity428Lottery, index: number) =>
  page.p_leftAwarShow[index]
    .get('ly')
    .children.map(slot => Number(!slot.get('suo').active))
    .join('');

it('opens a view behind each button, whose dot goes out with what was due', async () => {
  const { game, press, isOpen } = await openHub([]);
  // One digit for each of the keys rp0 to rp6, 1 where a dot is found.
  const dots = () => [0, 1, 2, 3, 4, 5, 6].map(index => Number(Boolean(game.find(`ACT_428:rp${index}`)))).join('');
  expect(dots()).toBe('1110000');
  for (const [button, view] of [
    ['每日签到', ViewConfig.SIGN],
    ['每日任务', ViewConfig.TASK],
    ['冰河通行证', ViewConfig.BATTLEPASS],
    ['齿轮兑换', ViewConfig.EXCHANGE],
    ['开始锻造', ViewConfig.LOTTERY],
    ['矿石礼包', ViewConfig.GIFT],
    ['锻造排行', ViewConfig.RANK],
    ['help', ViewConfig.RULE],
  ] as const) {
    await press(button);
    expect(isOpen(view), button).toBe(true);
    // Signing in is the one thing done inside a view here; the others are just opened and closed.
    // Its award pop-up lies above the view and is closed first.
    if (view === ViewConfig.SIGN) await press('签到');
    PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
    PopLayerManger.closeView(view);
    await game.quiet();
  }
  // Dot 0 went out with the sign-in and dot 4 has come on, while 1 and 2 are still lit.
  expect(dots()).toBe('0110100');
  await expectSettled(game);
});

it('lets a found part fly to its machine, which pays when it is whole and then begins anew', async () => {
  const { game, press, find, count, awardsShown } = await openHub();
  await press('开始锻造');
  const page = game.get(Activity428Lottery);
  // Kind 5 for all the draws, so the fifth row, index 4, fills up. The third piece completes it
  // and the row reads "000" again.
  find(5);
  for (const row of ['100', '110', '000']) {
    await game.tap('锻造1次');
    await game.until(() => game.find('point'));
    // This second tap comes while the piece is still flying and must not buy another draw. Three
    // rounds therefore cost 3 of the 30 ores, which leaves 27.
    await game.tap('锻造1次');
    await game.until(awardsShown);
    PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
    await game.quiet();
    expect(rowOf(page, 4)).toBe(row);
  }
  expect([count(ores(0)), count(gears(0))]).toEqual([27, 3]);
  expect(page.p_currentGetLb.string).toBe('5,000');
  await expectSettled(game);
});

it('shows ten finds one after the other, and hands them out also when the page is closed meanwhile', async () => {
  const { game, press, find, count, awardsShown } = await openHub();
  await press('开始锻造');
  // The first two draws give kind 6, and the last entry then repeats for the other eight.
  find(6, 6, 1);
  await game.tap('锻造10次');
  await game.until('锻造所得');
  await game.step(3000);
  // Three seconds in, the cells are still appearing, as the tenth starts at 4.5. The awards must
  // not be up yet, and closing the page now has to bring them out.
  expect(awardsShown()).toBeNull();
  PopLayerManger.closeView(ViewConfig.LOTTERY);
  await game.until(awardsShown);
  expect([count(ores(0)), count(gears(0))]).toEqual([20, 10]);
  await expectSettled(game);
});

it('goes on after a refusal and after a lost reply', async () => {
  const { game, press, count } = await openHub();
  await press('开始锻造');
  // A refused draw costs nothing and leaves 30. With a lost reply the server has already drawn, so
  // 29 are left and the award is still handed out. The plain draw after the loop brings the count
  // to 28.
  for (const [kind, left] of [
    ['refuse', 30],
    ['mute', 29],
  ] as const) {
    game.world.faults.add({ kind, command: CmdCode.JXBH_FORGE_REQ, times: 1 });
    await game.tap('锻造1次');
    await game.step(12_000);
    if (kind === 'refuse') await press('确定');
    else await closeAwards(game);
    expect(game.texts('purse')).toEqual([String(left)]);
  }
  await game.tap('锻造1次');
  await game.step(8000);
  expect(count(ores(0))).toBe(28);
  await expectSettled(game);
});

it('exchanges one of several cannons, by choice, and nothing that is too dear', async () => {
  // The first exchange takes 300 of the 320 gears. The 20 that remain don't pay for the second,
  // which has to end in a message without a second request.
  const { game, press, count } = await openHub([gears(320)]);
  await press('齿轮兑换');
  await press('gear0/exchangeBtn');
  await press('choice1/btn');
  const [{ itemId }] = game.sent(CmdCode.JXBH_EXCHANGE_REQ, buildProto.JxbhExchangeReq);
  expect([count({ id: itemId }), count(gears(0))]).toEqual([1, 20]);
  expect(game.find('select')).toBeUndefined();
  PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
  await game.quiet();
  expect(game.texts('gear0')).toContain('已兑换');
  await press('gear1/exchangeBtn');
  await game.until('冰晶齿轮数量不足');
  expect(game.sent(CmdCode.JXBH_EXCHANGE_REQ)).toHaveLength(1);
});
