/*
 * Plays the treasure tasks in the test harness, from the advert in the hall to the reward. Helpers
 * open the view and press buttons, and cues tell the game world to pass a limit, finish a task or
 * let it run out. The tests cover a full run with real catches, a lost task and the end of the
 * day, odd texts and replies, lost answers, and the refresh every minute.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Node } from '@game/engine';
import { VETERAN } from '@game/server/scenarios/Scenario';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { seaOf } from '@game/tests/harness/room';
import { enterByAdvert, startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';
import { ActivityIconItemScript } from '../ActivityIconItemScript';
import { TestTreasureTaskItemScript } from './TestTreasureTaskItemScript';

/**
 * A fixed place for the fish, so that the tap aimed at it lands in the open sea.
 */
const SPOT = { x: 380, y: 300 };

async function openTreasure() {
  const game = await startInHall({ scenario: { ...VETERAN, activities: [305] } });
  await enterByAdvert(game, '立即参加');
  // This is the name of a way, so the view is ready once the first task's details have come.
  await game.until('稳扎稳打');
  return game;
}

/** A function finds what only the touches before it bring up. */
async function press(game: Game, ...targets: (string | (() => Node))[]): Promise<void> {
  for (const target of targets) {
    await game.tap(typeof target === 'string' ? target : target());
    await game.step(1200);
  }
}

/**
 * This and wayButton return functions, because the rows are rebuilt with new answers and a node
 * fetched early could be a destroyed one.
 */
const taskButton = (game: Game, index: number) => () => game.get('tasks').children[index];
const wayButton = (game: Game, index: number) => () => game.get('ways').children[index].get('go');
/**
 * The ids of the tasks whose details the client has asked for, in the order sent.
 */
const sentDetails = (game: Game) =>
  game
    .sent(CmdCode.REFINE_TREASURE_GET_TASK_DETAIL, buildProto.RefineTreasureGetTaskItemsOrOngoingTaskReq)
    .map(({ taskId }) => taskId);

it('has a task accepted, fished for in its room, and paid', async () => {
  const game = await openTreasure();
  await press(game, taskButton(game, 1), wayButton(game, 0), '确定');
  await game.until('前往捕鱼');
  // Another task can't be looked at meanwhile.
  await press(game, taskButton(game, 2));
  // The button at index 2 belongs to the task with id 3, and a tap on it must not even send a
  // request.
  expect(sentDetails(game)).not.toContain(3);
  await press(game, '前往捕鱼');
  await game.until(() => game.scene === ConstantVals.GAMESCENENAME);
  expect(GameUtil._gameRoomName).toBe('百');
  await game.step(5000);

  const { fishType, catchFishCountLimit } = game.received(
    CmdCode.REFINE_TREASURE_ACTIVITY_INFO,
    buildProto.RefineTreasurePageInfoResp,
  )[0].baseTaskList[1];
  const { place, setLuck } = seaOf(game);
  setLuck(true);
  // Stops random drops, which could otherwise add to the wallet or cover the view.
  vi.spyOn(game.world.drops, 'roll').mockReturnValue([]);
  async function catchFish(): Promise<void> {
    const fish = await place(fishType, SPOT);
    // Kept from the start, so that the wait below ends when this very fish is gone, even if its
    // object is used again.
    const { fishId } = fish;
    await game.tap(fish.node.worldPosition);
    await game.until(() => !fish.isStill(fishId));
    await game.step(2500);
  }
  await catchFish();
  await game.cue('go past the limit of the task');
  // This one comes too late.
  await catchFish();
  PopLayerManger.closeAllPopView();

  await press(game, '活动', () => game.get(ActivityIconItemScript).iconBtn!.node);
  // Two fish were caught but one came after the limit, so the count stands at 1.
  await game.until(`1/${catchFishCountLimit}`);
  await game.cue('catch the fish of the task');
  // Opened anew to get the page at once instead of waiting for the next minute.
  PopLayerManger.closeView(Views.TESTTREASURE);
  await game.open(Views.TESTTREASURE);
  await game.until('提交');
  const before = game.player.wallet.score;
  await game.tap('提交');
  // The second tap must neither pay again nor draw an error, hence the exact 4000 and the empty
  // list below.
  await game.tap('提交');
  await closeAwards(game);
  expect(game.player.wallet.score - before).toBe(4000);
  expect(game.received(CmdCode.SERVER_ERROR)).toEqual([]);
  // With the first task handed in, the buttons are free again and another can be accepted.
  await press(game, taskButton(game, 2), wayButton(game, 0), '确定', '前往捕鱼');
  await game.until(() => GameUtil._gameRoomName === '千');
  await expectSettled(game);
});

it('lets a task beyond its limit be given up only, and ends the day after the last one', async () => {
  const game = await openTreasure();
  // No task button is pressed here: the page selects the first task by itself.
  await press(game, wayButton(game, 1), '确定');
  await game.cue('go past the limit of the task');
  PopLayerManger.closeView(Views.TESTTREASURE);
  await game.open(Views.TESTTREASURE);
  await game.until('已超出限制，请放弃后选择其他试炼');
  // The commit button is dead for a lost task, and the give-up is cancelled in its dialog. The one
  // operation sent is therefore still the acceptance.
  await press(game, '提交', '放弃', '取消');
  expect(game.sent(CmdCode.REFINE_TREASURE_USER_OPT)).toHaveLength(1);
  await press(game, '放弃', '确定');
  expect(game.texts('taskCount')).toEqual(['1/4']);

  // Three tasks are left after the first. Each is accepted and given up, which also uses up one of
  // the day's four.
  for (let task = 1; task < 4; task++)
    await press(game, taskButton(game, task), wayButton(game, 0), '确定', '放弃', '确定');
  expect(game.texts()).toContain('今天的试炼都结束了');
  await expectSettled(game);
});

it('shows a sign in a description that looks like a tag, and an answer that it doesn’t know', async () => {
  const game = await openTreasure();
  const way = game.get('ways').children[0];
  way.component(TestTreasureTaskItemScript).onSetInfo('稳扎稳打', '发射炮弹<=1500发', [], 0, 1, 1);
  // The sign is expected in its escaped form, as the label's string holds it before it is drawn.
  expect(game.texts(way)).toContain('发射炮弹&lt;=1500发');
  // The real operation gets no answer, so the pushed one below, with an unknown type, is what the
  // client receives.
  game.world.faults.add({ kind: 'swallow', command: CmdCode.REFINE_TREASURE_USER_OPT, times: 1 });
  await game.tap(wayButton(game, 0)());
  await game.step(500);
  await game.tap('确定');
  game.push(CmdCode.REFINE_TREASURE_USER_OPT, buildProto.RefineTreasureOptResp, {
    optType: 7,
    taskId: 3,
    taskItemId: 9,
  });
  await game.until('操作错误:7;3;9');
  await expectSettled(game);
});

it('finds out what became of an operation whose reply is lost, also by a cut line', async () => {
  const game = await openTreasure();
  const operate = async (...targets: Parameters<typeof press>[1][]) => {
    // Affects a single operation, so the page request that follows can get through and tell what
    // happened.
    game.world.faults.add({ kind: 'mute', command: CmdCode.REFINE_TREASURE_USER_OPT, times: 1 });
    await press(game, ...targets);
  };
  await operate(wayButton(game, 2), '确定');
  // Reached although the acceptance had no answer, by way of the page requested in its place.
  await game.until('前往捕鱼');
  await game.cue('catch the fish of the task');
  await game.tap('close');
  await game.open(Views.TESTTREASURE);
  await game.until('提交');
  await operate('提交');
  // The line goes down while the commit is still waiting, so its outcome has to be learned after
  // reconnecting.
  game.cut();
  // One task counted shows that the commit was carried out even though its reply never came.
  await game.until(() => game.texts('taskCount')[0] === '1/4');
  expect(game.find('detail')).toBeUndefined();
  await expectSettled(game);
});

it('keeps the task under way up to date, until it has run out', async () => {
  const game = await openTreasure();
  await press(game, wayButton(game, 0), '确定');
  await game.until('剩余时间60分钟，已用0发');
  // The length of the layer's timer, after which the text must have moved on by one minute without
  // a touch.
  await game.step(60_000);
  await game.until('剩余时间59分钟，已用0发');
  await game.cue('let the task run out');
  await game.step(60_000);
  // The next refresh finds no task under way and hides the panel, and the task that ran out counts
  // as one of the day's.
  expect(game.find('detail')).toBeUndefined();
  expect(game.texts('taskCount')).toEqual(['1/4']);
  await expectSettled(game);
});
