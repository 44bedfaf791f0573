/*
 * Plays the bounty hunter through its view in a simulated game: dots, claims, boxes, purchases,
 * lost replies and jumps to other places. `openHunt` opens the view and returns helpers for it,
 * while `goTo` pushes a made-up page with one task to try a jump by its code. Cues and the tally
 * move the world on, so that tasks progress without being played.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { ANY_PURCHASE } from '@game/common/data/jumps';
import { buildProto, CmdCode } from '@game/common/proto';
import { List, ProgressBar } from '@game/engine';
import { MySdk } from '@game/client/sdk/MySdk';
import { StandInHost } from '@game/client/sdk/standIn/StandInHost';
import { VETERAN } from '@game/server/scenarios/Scenario';
import type { Game } from '@game/tests/harness';
import { startInHall } from '@game/tests/harness/startInHall';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';

const VIEW = ViewConstantVals.ACTIVITY_315;
/**
 * The text of a task on the free page; once it shows, the first page reply has been drawn.
 */
const SIGN_IN = '完成今日签到';

async function openHunt(cues?: Record<string, number>) {
  const event = await startEvent(315, [], cues);
  const { game, press } = event;
  await game.open(VIEW);
  await game.until(SIGN_IN);
  const dots = () => game.get('signs').children.map(sign => sign.get('rp').active);
  /** The row of the task with that text. */
  const rowOf = (text: string) => game.until(text).then(label => label.parent!);
  // Signs are counted from 0 and pages from 1, so page 2 is `sign1`.
  return { ...event, dots, rowOf, turnTo: (page: number) => press(`signs/sign${page - 1}`) };
}

it('lights each page until it has been seen, and on the next visit those that have something to claim', async () => {
  const { game, dots, turnTo } = await openHunt();
  const told = game.heard(ConstantVals.CHANGEACTRP);
  // Opening has already selected page 1, which puts out its light, as it has nothing to claim yet.
  // The other six wait to be seen.
  expect(dots()).toEqual([false, true, true, true, true, true, true]);
  for (let page = 2; page <= 7; page++) await turnTo(page);
  expect(dots()).not.toContain(true);
  expect(told.at(-1)).toEqual([{ type: 315, rp: false }]);

  await game.cue('hunt for every bounty');
  // Closing ends the first visit, so the reopened view shows the server's flags.
  PopLayerManger.closeView(VIEW);
  await game.open(VIEW);
  await game.until(SIGN_IN);
  // Only the free page lights up: the tasks of the others can't be claimed before their packs are
  // bought.
  expect(dots()).toEqual([true, false, false, false, false, false, false]);
});

it('pays tasks in beans and points, and opens a box with the points', async () => {
  const { game, press, rowOf } = await openHunt({ 'hunt for every bounty': 1 });
  for (const task of ['在新手房捕获30条鱼', '在新手房开炮300次']) {
    await press((await rowOf(task)).get('state'));
    // Each of the two tasks pays 20 points, which makes the 40 below.
    expect(await closeAwards(game)).toContain('20');
  }
  expect(game.texts('freeNode/points')).toEqual(['40']);
  // The first of five boxes is reached, and the bar ends there.
  const track = game.get('freeNode/track').component(ProgressBar);
  expect(track.progress).toBeCloseTo(1 / 5);

  await press('可领取');
  await closeAwards(game);
  expect(game.find('可领取')).toBeUndefined();
  await expectSettled(game);
});

it('shows the special prop of one box or the goods of another, and never two at once', async () => {
  const { game, press } = await openHunt();
  const shown = () => game.get('boxes').children.map(box => [box.get('bubble').active, box.get('awards').active]);
  const closed = [false, false];
  // At first the last box shows its special prop by itself.
  expect(shown()).toEqual([closed, closed, closed, closed, [true, false]]);
  // This box has no special prop, so its goods appear in the panel, and the last box's bubble
  // goes.
  await press(game.get('boxes').children[1]);
  expect(shown()).toEqual([closed, [false, true], closed, closed, closed]);
  await press(game.get('boxes').children[3]);
  expect(shown()).toEqual([closed, closed, closed, [true, false], closed]);
  await press(game.get('boxes').children[3]);
  // Nothing comes back by itself, not even the last box's bubble, because the layer now remembers
  // that no box is open.
  expect(shown(), 'after a second touch').toEqual(Array(5).fill(closed));
});

it('pays a page’s tasks once its order is bought', async () => {
  const { game, press, rowOf, turnTo } = await openHunt({ 'hunt for every bounty': 1 });
  await turnTo(2);
  expect(game.texts('rewardNode')).toEqual(expect.arrayContaining(['解锁立得', '93,000']));
  const hunt = '在新手房捕获80条鱼';
  await press((await rowOf(hunt)).get('state'));
  // The press on a task of a locked page must not send a claim.
  expect(game.sent(CmdCode.SHANG_JIN_TASK_AWARD)).toEqual([]);

  await press('rewardNode/buy');
  await press('pay');
  await closeAwards(game);
  await game.until('已解锁');
  await press((await rowOf(hunt)).get('state'));
  await closeAwards(game);
  expect(game.get('rewardNode').active).toBe(true);
  await expectSettled(game);
});

it('claims once when the reply is lost', async () => {
  const { game, rowOf } = await openHunt({ 'hunt for every bounty': 1 });
  const row = await rowOf('在新手房捕获30条鱼');
  // Drops a single reply to the claim, so the client can't tell from it that the server has paid.
  game.world.faults.add({ kind: 'mute', command: CmdCode.SHANG_JIN_TASK_AWARD, times: 1 });
  await game.tap(row.get('state'));
  await game.tap(row.get('state'));
  await game.step(12_000);
  // The second tap and the wait must not claim again, and the 20 points of the one claim still
  // arrive.
  expect(game.sent(CmdCode.SHANG_JIN_TASK_AWARD)).toHaveLength(1);
  expect(game.texts('freeNode/points')).toEqual(['20']);
  await expectSettled(game);
});

it('shows what a claim has changed, also when the line broke before the new page came', async () => {
  const { game, rowOf } = await openHunt({ 'hunt for every bounty': 1 });
  await game.tap((await rowOf('在新手房捕获30条鱼')).get('state'));
  // The first request came from opening the view, the second follows the claim. The line is cut as
  // soon as the second has been sent.
  await game.until(() => game.sent(CmdCode.SHANG_JIN_TASK_PAGE).length === 2);
  game.cut();
  await game.step(5000);
  expect(game.texts('freeNode/points')).toEqual(['20']);
  await expectSettled(game);
});

it('leads from room to room, and shows the progress on return', async () => {
  const { game, press, rowOf } = await openHunt();
  const inRoom = (kind: string) =>
    game.until(() => game.scene === ConstantVals.GAMESCENENAME && GameUtil._gameRoomName === kind, 20_000);
  await press((await rowOf('在新手房捕获30条鱼')).get('state'));
  await inRoom('新');
  expect(PopLayerManger.getPopView(VIEW)).toBeNull();

  await game.step(5000);
  for (const [task, kind, place] of [
    ['在青龙闹海(VIP1，携带50万，每炮5000起)捕获20条鱼', '青', 6],
    ['在百炮房捕获50条鱼', '百', 3],
  ] as const) {
    // Seven catches in each of the two rounds give the 14 of 30 expected at the end.
    game.world.tally.add(game.player, 'catches', 7, { room: 101 });
    await game.open(VIEW);
    await game.until(SIGN_IN);
    game.get('freeNode/tasks').component(List).scrollTo(place);
    await game.step(600);
    await press((await rowOf(task)).get('state'));
    await inRoom(kind);
    await game.step(5000);
  }
  await game.open(VIEW);
  await game.until('14/30');
  await expectSettled(game);
});

/** Opens the view unless it is, and presses the only task of a page, which is done at that place. */
async function goTo(game: Game, gameRoom: number): Promise<void> {
  if (!PopLayerManger.getPopView(VIEW)) await game.open(VIEW);
  // Waits for the page that the server sends on opening, which could otherwise replace the pushed
  // one.
  await game.until(SIGN_IN);
  const task = { taskId: 1, taskDesc: '悬赏', needCount: 1, status: 2, gameRoom };
  // Status 2 makes the button lead to `gameRoom`, and `wantedType` 1 puts the task on the free
  // page.
  await game.push(CmdCode.SHANG_JIN_TASK_PAGE, buildProto.ShangJinTaskPageResp, { wantedType: 1, taskList: [task] });
  await game.tap((await game.until('悬赏')).parent!.get('state'));
  await game.step(1500);
}

type Event = Awaited<ReturnType<typeof startEvent>>;
/**
 * Both ways end with the bounty view open, but `goHunting` treats the arena differently in a room.
 */
const ENTRANCES: [from: string, enter: (event: Event) => Promise<void>][] = [
  ['the hall', ({ pressIcon }) => pressIcon()],
  [
    'a room',
    async ({ game, press }) => {
      await game.enterRoom();
      await game.step(5000);
      await press('活动');
      await press('act_315');
    },
  ],
];

it.each(ENTRANCES)('leads from %s to the mall, the sign-in, a page of the centre and the arena', async (_, enter) => {
  const event = await startEvent(315);
  const { game, isOpen } = event;
  await enter(event);
  expect(isOpen(VIEW)).toBe(true);
  for (const [place, view] of [
    [-3, ViewConstantVals.MALL],
    [ANY_PURCHASE, ViewConstantVals.MALL],
    [-4, ViewConstantVals.SIGN],
    [-7, ViewConstantVals.ACTIVITY],
  ] as const) {
    await goTo(game, place);
    expect({ goal: isOpen(view), bounties: isOpen(VIEW) }).toEqual({ goal: true, bounties: false });
    // Two codes lead to the same view, so it is closed to let the next round prove its own jump.
    PopLayerManger.closeView(view);
    await game.step(500);
  }
  // Whether the bounty view closes here depends on the entrance, so just the message is expected.
  await goTo(game, -2);
  // The player has no card to enter with.
  await game.until('解锁竞技场');
  await expectSettled(game);
});

it('leads from one cannon room to another, and says so when the player is there', async () => {
  const { game, isOpen } = await startEvent(315);
  await game.enterRoom();
  await game.step(5000);
  await goTo(game, 2);
  await game.until(() => GameUtil._gameRoomName === '百', 20_000);
  await game.step(5000);
  await goTo(game, 2);
  await game.until('您当前已在任务房间内!');
  // The view closes even when the player is already in the right room.
  expect(isOpen(VIEW)).toBe(false);
  await game.tap('确定');
  await expectSettled(game);
});

it('sells an order for money', async () => {
  const game = await startInHall({
    scenario: { ...VETERAN, activities: [315], config: { feature_isShowGiftTicket: 0 } },
    before: () => {
      StandInHost.install({});
      MySdk.reset();
    },
  });
  await game.open(VIEW);
  await game.until(SIGN_IN);
  await game.tap('signs/sign1');
  // With this setting the price is plain money, from the branch of `showPrice` without a
  // conversion.
  await game.until('￥6解锁');
  await game.tap('rewardNode/buy');
  await closeAwards(game);
  await game.until('已解锁');
  await expectSettled(game);
});
