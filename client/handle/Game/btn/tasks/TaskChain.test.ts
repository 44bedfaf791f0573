/*
 * Plays the newbie tasks in a simulated game and checks what the player sees, what he is paid and
 * what the client sends. A test starts a room, then either taps through a task or pushes the
 * server's messages itself, and steps the clock past the panel's slide before it reads the nodes.
 * Faults and latency set on the simulated world stand for slow and broken lines.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { ClaimResult, NO_TASK, TaskType } from '@game/common/data/roomTasks';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import { startGame } from '@game/tests/harness';
import type { Game } from '@game/tests/harness/Game';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';
import { GameButtonLayer } from '../GameButtonLayer';

/**
 * Drops the colour tags and spaces, so "开炮<color=#ffff00>0/20</c>次" reads as "开炮0/20次".
 */
const titleOf = (game: Game) => game.get(GameButtonLayer).taskTitleLab.string.replaceAll(/<.*?>| /g, '');
/**
 * True only at the exact resting place; a panel that is still sliding counts as out of sight.
 */
const isInSight = (game: Game) => game.get('gameTaskNode').x === game.get('taskStartPos').x;

/**
 * Pushes an award answer that no claim has asked for, so a test can choose the result and the next
 * task.
 */
const answer = (game: Game, errCode: number, taskId: number, nextTaskId: number) =>
  game.push(CmdCode.NEWBIE2_GAME_AWARD, buildProto.GameTask2AwardResp, { errCode, taskId, nextTaskId });

it('counts with the play, pays once, and goes on with the next task, also in the next room', async () => {
  const { game } = await startRoom();
  expect(titleOf(game)).toBe('开炮0/20次');
  await game.tap('autoDoFish');
  await game.until('点击领取');
  await game.tap('autoDoFish');
  // The hand is scheduled five seconds after the task is announced as complete.
  await game.until('taskHand');
  expect(titleOf(game)).toBe('开炮20/20次');

  const before = game.player.wallet.score;
  // Taken once, so that both taps hit the same spot. The second falls into the second in which
  // claim ignores presses, hence the single request below.
  const claim = game.get('taskClaim').worldPosition;
  await game.tap(claim);
  await game.tap(claim);
  await game.until('taskAward');
  // Outlasts the slides of half a second each and the award's flight of three seconds, so no piece
  // may be left.
  await game.step(4000);
  expect(game.sent(CmdCode.NEWBIE2_GAME_AWARD)).toHaveLength(1);
  expect([game.player.wallet.score, GameUtil.userInfo.serverScore]).toEqual([before + 1000, before + 1000]);
  expect([titleOf(game), isInSight(game), game.find('点击领取'), game.find('taskAward')]).toEqual([
    '捕获0/15条鱼',
    true,
    undefined,
    undefined,
  ]);

  GameUtil.gameBackHall();
  await game.until(() => game.scene === ConstantVals.HALLSCENENAME);
  await game.step(3000);
  await game.enterRoom();
  // Task 1001 has been claimed, and news of a claimed task must not replace the one on show.
  events.emit(ConstantVals.UPDATEGAMETASKINFO, { taskID: 1001 });
  expect(titleOf(game)).toBe('捕获0/15条鱼');
});

it('takes its corner back from the room’s play, which is there first on a slow line', async () => {
  const game = await startGame({ scenario: { level: 30, score: 1_000_000 } });
  await game.login();
  // Set after the login, so that only the way into the room is slow.
  game.network.latencyMs = 1500;
  await game.enterRoom(ROOM_KINDS[1]);
  await game.until('switchToRoomPlay');
  expect(isInSight(game)).toBe(true);
});

it('shows a score task at the display rate, and an award without a picture as unknown', async () => {
  const { game } = await startRoom();
  // The comma in the name marks where the count goes.
  const task = { taskId: 9, type: TaskType.score, name: '赢取,豆', targetCount: 500, awardId: 987_654, awardCount: 1 };
  await game.push(CmdCode.NEWBIE2_GAME_TASK_INFO, buildProto.GameTask2InfoResp, { currTaskId: 9, taskList: [task] });
  // The rate changes after the task was first drawn, so the update has to work out both numbers
  // anew: 30 and 500 become 300 and 5000.
  PropmultManager.MultRate = 10;
  await game.push(CmdCode.NEWBIE2_GAME_UPDATE, buildProto.GameTask2ProcessResp, { taskId: 9, doneCount: 30 });
  await game.step(100);
  expect(titleOf(game)).toBe('赢取300/5000豆');
  expect(game.get(GameButtonLayer).taskAwardIcon.spriteFrame?.path).toBe('fish/bag/icon/Icon_99');
});

it('gets nothing for a task that is not done', async () => {
  const { game } = await startRoom();
  const before = game.player.wallet.score;
  game.get(GameButtonLayer).gameTaskArchive();
  await game.step(1200);
  expect([game.player.wallet.score, GameUtil.userInfo.serverScore]).toEqual([before, before]);
  expect([titleOf(game), isInSight(game)]).toEqual(['开炮0/20次', true]);
});

it('keeps the progress that comes while the claimed task slides out', async () => {
  const { game } = await startRoom();
  // Starts the slide of half a second. The progress pushed next arrives within it, is stored
  // without being drawn, and shows once task 1004 slides in.
  await answer(game, ClaimResult.granted, 1003, 1004);
  await game.push(CmdCode.NEWBIE2_GAME_UPDATE, buildProto.GameTask2ProcessResp, { taskId: 1004, doneCount: 3 });
  await game.step(1200);
  expect([titleOf(game), isInSight(game)]).toEqual(['捕获3/40条鱼', true]);
  // A prop award flies as one piece per unit, and after 1.2 seconds all three are still under way.
  expect(game.get('gameBtnLayer').children.filter(({ name }) => name === 'taskAward')).toHaveLength(3);
});

it('begins a lapsed task again, and leaves after the last', async () => {
  const { game } = await startRoom();
  const endings = game.heard(ConstantVals.NEWPLAYERGUIDEOVER);
  // A lapsed claim pays nothing: the same task is begun again with its count at 0, and the panel
  // stays.
  await answer(game, ClaimResult.lapsed, 1008, 1008);
  await game.quiet();
  expect(game.sent(CmdCode.NEWBIE2_GAME_BEGIN, buildProto.CmOneIntParamReq)).toEqual([{ param: 1008 }]);
  expect(titleOf(game)).toBe('赢取0/10万幸运豆');

  // With no task to follow, the panel slides out, stays out, and the end of the guide is announced
  // once.
  await answer(game, ClaimResult.granted, 1010, NO_TASK);
  await game.step(1200);
  expect([endings.length, isInSight(game)]).toEqual([1, false]);
});

it('takes the last task away whose claim was answered on a lost line', async () => {
  const { game } = await startRoom({ scenario: { level: 10 } });
  const endings = game.heard(ConstantVals.NEWPLAYERGUIDEOVER);
  Object.assign(game.player.record.states.roomTasks!.value!, { claimed: 9 });
  // The claim's answer never arrives, so only the progress sent after the line is back can tell
  // that no task is left.
  game.world.faults.add({ kind: 'mute', command: CmdCode.NEWBIE2_GAME_AWARD });
  game.get(GameButtonLayer).gameTaskArchive();
  await game.step(500);
  await game.cut();
  await game.step(8000);
  expect([endings.length, isInSight(game)]).toEqual([1, false]);
});

it('shows a chain that comes after the room is up', async () => {
  const game = await startGame();
  await game.login();
  // The room is up for about three seconds without a task, and the chain must then appear by
  // itself.
  game.world.faults.add({ kind: 'delay', command: CmdCode.NEWBIE2_GAME_TASK_INFO, ms: 3000 });
  await game.enterRoom();
  await game.step(4000);
  expect([titleOf(game), isInSight(game)]).toEqual(['开炮0/20次', true]);
});

it('begins the task that waits for the guide when a level ends that early', async () => {
  const { game } = await startRoom({ scenario: 'mainGuide' });
  // The level-ups end the guide before it has begun the task, so the chain has to begin it when it
  // hears of that end.
  for (let level = 1; level < 10; level++) await game.cue('level up');
  await game.step(1000);
  expect([titleOf(game), isInSight(game)]).toEqual(['开炮0/20次', true]);
});
