/*
 * Plays the task pages through in a test game and checks what is shown and which commands are
 * sent. inTasks opens the page and gives the helpers most of the tests share; claimTasks has to
 * run before a box or milestone is claimed, as it earns the points for them. Several tests tap too
 * often, slow the network or lose a reply, to show that a claim is neither doubled nor left
 * hanging.
 */
import { HallTaskType } from '@game/common/data/hallTasks';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { SLOWEST_ANSWER_MS } from '@game/common/slowestAnswer';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { barFill } from './barFill';

// With 30 points the first box is passed, so the fill starts at 112 + 15 = 127. A quarter of the
// way from 20 to 60 is done, which adds a quarter of 112 and gives 155.
it.each([
  [0, 0],
  [10, 63.5],
  [20, 127],
  [30, 155],
  [60, 239],
  [100, 582],
  [130, 582],
])('fills the bar at %i points to %f', (points, length) => {
  expect(barFill(points, [20, 60, 100], 582)).toBe(length);
});

async function inTasks() {
  const game = await startInHall({ scenario: 'hallTasks' });
  await game.tap('任务');
  await game.until('小试身手');
  // Searches afresh at each call, because the rows change after a claim and a node kept from
  // before may no longer be the first.
  const first = (within: string, name: string) =>
    game
      .get(within)
      .subtree()
      .find(node => node.name === name)!;
  async function claimTasks(): Promise<void> {
    for (const total of ['70', '90', '120']) {
      await game.tap(first('tasks', 'taskBtn'));
      await game.until(() => game.texts('total')[0] === total);
      await game.step(1100);
    }
  }
  return { game, first, claimTasks };
}

it('earns points by tasks, shows what a box holds, and opens it once', async () => {
  const { game, claimTasks } = await inTasks();
  const lastBox = game.get('boxes').children[4];
  await game.tap(lastBox);
  expect(game.texts('contents')).toEqual(['3000', '10']);
  // This tap only closes the box's contents. It must not reach the tab as well, so the week's page
  // stays shut.
  await game.tap('每周奖励');
  expect([game.find('contents'), game.find('week')]).toEqual([undefined, undefined]);
  await claimTasks();
  await game.tap(lastBox);
  await closeAwards(game);
  // The box is already opened, so this tap must send nothing and the count stays at one.
  await game.tap(lastBox);
  expect(game.sent(CmdCode.HALL_TASK_ACTIVITY_AWARD)).toHaveLength(1);
  await game.tap('total');
  await expectSettled(game);
});

it('offers the sea king’s pack once, and unlocks his awards with it', async () => {
  const { game, first, claimTasks } = await inTasks();
  await claimTasks();
  await game.tap('每周奖励');
  await game.until('300点券');
  await game.tap({ x: 20, y: 20 });
  await game.tap(first('milestones', 'btn'));
  expect(await closeAwards(game)).toContain('2000');
  // The claim has asked for the week's page again, and the panel closed by hand must not come back
  // with the new reply.
  expect(game.find('giftView')).toBeUndefined();
  await game.tap('buyBtn');
  await game.tap('pay');
  await closeAwards(game);
  // With the pack bought no cell is shaded as locked, and the same first milestone can be claimed
  // a second time, now for the haiWang awards.
  expect(game.find('bg_sd')).toBeUndefined();
  await game.tap(first('milestones', 'btn'));
  expect(await closeAwards(game)).toContain('2万');
  await expectSettled(game);
});

it('keeps a player in the hall who taps on while the list of his tasks changes under his finger', async () => {
  const { game, first } = await inTasks();
  // The place is taken once and not the node, so later taps hit whatever row has moved there.
  const point = first('tasks', 'taskBtn').worldPosition;
  for (let taps = 0; taps < 8; taps++) {
    await game.tap(point);
    await game.step(250);
  }
  expect(game.sent(CmdCode.HALL_TASK_TASK_AWARD)).toHaveLength(3);
  expect(game.find('tasks')).toBeDefined();
});

it('claims a task once though its new page is long on its way', async () => {
  const { game, first } = await inTasks();
  game.network.latencyMs = 500;
  for (let taps = 0; taps < 2; taps++) {
    await game.tap(first('tasks', 'taskBtn'));
    await game.step(1300);
  }
  await game.until(() => game.texts('total')[0] === '70');
  expect(game.sent(CmdCode.HALL_TASK_TASK_AWARD)).toHaveLength(1);
});

it('leads from an unfinished task into a room', async () => {
  const game = await startInHall();
  await game.tap('任务');
  await game.tap((await game.until('小试身手')).parent!.get('taskBtn'));
  await game.until(() => game.scene === 'Game');
});

it('shows the true state after a second press on a task whose reply was lost', async () => {
  const { game, first } = await inTasks();
  game.world.faults.add({ kind: 'mute', command: CmdCode.HALL_TASK_TASK_AWARD });
  await game.tap(first('tasks', 'taskBtn'));
  await game.step(SLOWEST_ANSWER_MS);
  await game.tap(first('tasks', 'taskBtn'));
  await game.tap('确定');
  await game.until(() => game.texts('total')[0] === '70');
});

it('leaves a player in his seat whom a task leads to the room where he sits', async () => {
  const { game } = await startRoom();
  await game.open(ViewConstantVals.TASK);
  await game.tap((await game.until('小试身手')).parent!.get('taskBtn'));
  await game.until(() => !PopLayerManger.getPopView(ViewConstantVals.TASK));
  // The one login is that of entering the room; a second would mean that the task had sent him in
  // again.
  expect(game.sent(CmdCode.GAMESERVER_LOGIN_BYPHONE)).toHaveLength(1);
});

it('leads from a room by way of the hall to the arena', async () => {
  const { game } = await startRoom({ scenario: 'hallTasks' });
  await game.open(ViewConstantVals.TASK);
  await game.until('小试身手');
  const task = { taskId: 9, taskName: '竞技', taskType: HallTaskType.arena, needCount: 1, status: 2 };
  // Replaces the list with a single arena task, so the test doesn't depend on what the scenario
  // offers.
  game.push(CmdCode.HALL_TASK_PAGE, buildProto.HallTaskPageResp, { taskList: [task] });
  await game.tap((await game.until('竞技')).parent!.get('taskBtn'));
  await game.until(
    () => game.scene === 'Hall' && game.find(ViewConstantVals.ARENAVIEWMAIN.path.split('/').at(-1)!),
    20_000,
  );
});
