/*
 * Plays the rabbit festival through the harness: archery, ring toss, tasks with the pass, and the
 * shop. Each test enters by `onTab`, acts on nodes by name or label and then compares what was
 * sent, what is shown or what the player holds. Faults and pushed replies bring about the answers
 * that a plain run would not give.
 */
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { amountOf } from '@game/common/data/props';
import { props } from '@game/common/props/activity419';
import { buildProto, CmdCode, type FuTuShootAwardResp } from '@game/common/proto';
import { drag } from '@game/engine/testing';
import type { Game } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';
import { Activity419Config } from './Act419Data';

/**
 * Each is a function from a count to an amount, taken in the order in which `props` lists its
 * entries; reordering them would swap the names. With 0 it only tells `count` which prop is meant.
 */
const [arrows, rings, tokens] = Object.values(props).map(({ id }) => amountOf(id));
const { CREDITREWARD } = Activity419Config.ViewConfig;

/**
 * The counts in the tests below start from these 5 arrows, 250 rings and 10 tokens, unless a test
 * passes its own.
 */
async function onTab(tab: string, held = [arrows(5), rings(250), tokens(10)], cues = {}) {
  const event = await startEvent(419, held, cues);
  // The advert after the login leads to the event.
  await event.game.until('join');
  await event.press('join');
  await event.press(tab);
  return event;
}

const awardsShown = () => PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER);

async function closeAwards(game: Game): Promise<void> {
  await game.until(awardsShown);
  PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
  await game.step(600);
}

it('lights each tab and the icon by the flags of the main page', async () => {
  const { game } = await onTab('福兔榜');
  const isLit = (name: string) => Boolean(game.find(name));
  // One digit for each of the seven tabs, 1 where its dot is found.
  const dots = () => [0, 1, 2, 3, 4, 5, 6].map(tab => Number(isLit(`ACT_419:rp${tab}`))).join('');
  for (const [rpList, shown] of [
    [[0, 1, 0, 0, 0, 0, 0, 0], '0100000'],
    [[0, 0, 0, 0, 0, 0, 0, 0, 1], '0000000'],
    [[0, 0, 0], '0000000'],
  ] as const) {
    // The flag at index 1 lights tab 1. One at index 8 belongs to none of these tabs but still
    // lights the icon, and the short list must put everything out again.
    await game.push(CmdCode.FUTU_MAIN_PAGE, buildProto.FuTuMainPageResp, { rpList: [...rpList] });
    await game.step(100);
    expect([dots(), isLit('ACT_419')]).toEqual([shown, rpList.some(Boolean)]);
  }
});

// A longer pull shoots harder, up to 5: 25 and 90 give the same. A longer hold gives the next
// angle: 100, 900 and 1400 ms lead to 1, 2 and 3.
it.each([
  { pull: 0, holdMs: 100, shot: { strength: 1, angle: 1 } },
  { pull: 11, holdMs: 900, shot: { strength: 2, angle: 2 } },
  { pull: 25, holdMs: 1400, shot: { strength: 5, angle: 3 } },
  { pull: 90, holdMs: 100, shot: { strength: 5, angle: 1 } },
])('shoots with the pull and the lean of the bow: $pull, $holdMs ms', async ({ pull, holdMs, shot }) => {
  const { game } = await onTab('百步穿杨');
  await drag(game.get('touchArea'), { x: 0, y: -pull }, { ms: 50, restMs: holdMs });
  expect(game.sent(CmdCode.FUTU_SHOOT_AWARD, buildProto.FuTuShootAwardReq)).toEqual([shot]);
});

it('flies onto the ring that the server names, and lets the next arrow go after the awards', async () => {
  const { game, count } = await onTab('百步穿杨');
  const shoot = () => drag(game.get('touchArea'), { x: 0, y: -40 });
  await shoot();
  await game.step(500);
  const { x, y } = game.get('arrow');
  const [{ res }] = game.received(CmdCode.FUTU_SHOOT_AWARD, buildProto.FuTuShootAwardResp) as FuTuShootAwardResp[];
  // The table holds the distance from the centre (2, 363) for results 10 down to 5: a 9 sits at
  // index 1 and must land 20 away.
  expect(Math.hypot(x - 2, y - 363)).toBeCloseTo([0, 20, 35, 55, 65, 79][10 - res]);
  // Still within the first turn, so it must send nothing.
  await shoot();
  await game.until(`${res}环,好箭法`);
  // A finger that comes down just before the awards open.
  await game.until(() => !game.find('mask'));
  await drag(game.get('touchArea'), { x: 0, y: -40 }, { restMs: 500 });
  await closeAwards(game);
  expect(game.sent(CmdCode.FUTU_SHOOT_AWARD)).toHaveLength(1);
  expect([count(arrows(0)), game.texts('count')]).toEqual([4, ['4']]);
  await shoot();
  await closeAwards(game);
  expect(count(arrows(0))).toBe(3);
  await expectSettled(game);
});

it('tells once for each touch that there is no arrow', async () => {
  const { game } = await onTab('百步穿杨', []);
  await drag(game.get('touchArea'), { x: 0, y: -60 });
  expect(game.texts().filter(text => text === '穿云箭数量不足')).toHaveLength(1);
  expect(game.sent(CmdCode.FUTU_SHOOT_AWARD)).toEqual([]);
});

it('throws up to a hundred rings at once, and shows what they win a single time', async () => {
  const { game, press, count } = await onTab('欢乐套圈');
  await game.tap('series');
  await game.tap('throw');
  // The label drops by the hundred at once, before any award is shown: 250 - 100 = 150.
  expect(game.texts('rings')).toEqual(['150']);
  await game.step(700);
  expect(game.get('circlePage').children.filter(({ name }) => name === 'ring')).toHaveLength(100);
  await closeAwards(game);
  // Closed once, the award layer must stay away, which shows that the hundred rings share one.
  expect([awardsShown(), game.find('ring'), count(rings(0))]).toEqual([null, undefined, 150]);
  // The second tap turns the series off again, so the next throw costs one ring.
  await game.tap('series');
  await press('throw');
  await closeAwards(game);
  expect(count(rings(0))).toBe(149);
  await expectSettled(game);
});

it.each([
  ['百步穿杨', CmdCode.FUTU_SHOOT_AWARD, 'count', '5'],
  ['欢乐套圈', CmdCode.FUTU_TAOHUAN_AWARD, 'rings', '250'],
])('%s: a refusal takes nothing, and the next try counts', async (tab, command, label, held) => {
  const { game, press } = await onTab(tab);
  const play = () => (label === 'rings' ? game.tap('throw') : drag(game.get('touchArea'), { x: 0, y: -40 }));
  // Just the first try is refused; it must leave the label at its start and lift the mask, so that
  // the second can cost one.
  game.world.faults.add({ kind: 'refuse', command, times: 1 });
  await play();
  await game.until('确定');
  await press('确定');
  expect([game.texts(label), game.find('mask')]).toEqual([[held], undefined]);
  await play();
  await closeAwards(game);
  expect(game.texts(label)).toEqual([String(Number(held) - 1)]);
  await expectSettled(game);
});

it('ends a throw that hits no prize', async () => {
  const { game } = await onTab('欢乐套圈');
  // The real answer is held back, so the pushed one is the only reply the throw gets.
  game.world.faults.add({ kind: 'swallow', command: CmdCode.FUTU_TAOHUAN_AWARD, times: 1 });
  await game.tap('throw');
  await game.push(CmdCode.FUTU_TAOHUAN_AWARD, buildProto.FuTuTaoHuanAwardResp, { bingo: [0, 22] });
  await game.step(600);
  expect([game.find('mask'), game.find('ring')]).toEqual([undefined, undefined]);
});

it('claims tasks, boxes and the levels of the pass, and sells its paid line', async () => {
  const { game, press, isOpen, count } = await onTab('福兔任务', [], {
    'earn activity points of the rabbit festival': 80,
  });
  await press('一键领取');
  expect(game.texts('openAwardLayer')).toEqual(expect.arrayContaining(['活跃度', '穿云箭']));
  await closeAwards(game);
  expect([count(arrows(0)), game.texts('stageText')]).toEqual([2, ['100/160']]);
  await press('box1');
  await closeAwards(game);
  expect(count(rings(0))).toBe(6);
  await press('box3');
  // Box 3 needs 160 points and there are 100, so the click shows its awards instead of claiming.
  // It is the last box: -176 + 436 = 260.
  expect(game.find('awardPanel')?.x).toBe(260);
  await press('awardPanel');

  await press('scoreBtn');
  expect([isOpen(CREDITREWARD), game.texts('creditReward/panel/body/head/level')]).toEqual([true, ['3']]);
  await press('btn_lq');
  await closeAwards(game);
  await press('buy');
  await press('pay');
  await closeAwards(game);
  expect(game.find('lock1')).toBeUndefined();
  await press('claimAll');
  await closeAwards(game);
  expect([game.find('claimAll'), game.find('btn_lq')]).toEqual([undefined, undefined]);
  PopLayerManger.closeView(CREDITREWARD);
  await game.quiet();
  expect(game.find('taskPage')).toBeDefined();
  await expectSettled(game);
});

it('exchanges tokens, or says why not', async () => {
  const { game, press, count } = await onTab('福兔商店');
  const offer = { name: '锁定', limit: 5, bought: 5, costs: [tokens(5)], awards: [rings(1)] };
  await press('8');
  await closeAwards(game);
  // 10 tokens less the price of 8.
  expect(count(tokens(0))).toBe(2);
  for (const [status, reason] of [
    [2, '福兔令数量不足'],
    [3, '剩余次数不足'],
  ] as const) {
    // The status picks the reason, not the numbers: `limit` and `bought` are the same in both
    // rounds.
    const page = { rabbitCount: 2, rabbitId: props.RABBIT.id, items: [{ ...offer, status }] };
    await game.push(CmdCode.FUTU_EXCHANGE_PAGE, buildProto.FuTuExchangePageResp, page);
    await game.step(600);
    expect(game.texts()).toContain('今日剩余0次');
    await game.tap('exchangeBtn');
    await game.until(reason);
    if (game.find('确定')) await press('确定');
  }
  // The one request is the purchase above; neither refusal sends anything.
  expect(game.sent(CmdCode.FUTU_EXCHANGE_AWARD)).toHaveLength(1);
});
