/*
 * Checks which guide steps the game asks for when tasks, online rewards and draws move on. The
 * helper starts a room, pretends that a certain guide stands at a certain step, and records the
 * calls to both guide functions of LoginManger in one list. The tests push server messages into
 * the game and compare that list, so nothing of the guide itself is drawn.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { GuideKind } from '@game/common/data/guides';
import { PropId } from '@game/common/data/props';
import { ClaimResult } from '@game/common/data/roomTasks';
import { buildProto, CmdCode } from '@game/common/proto';
import { startRoom } from '@game/tests/harness/room';
import { expect, it, vi } from 'vitest';

/** A room in which a guide stands at a step. The steps that the overlay asks for are written down, not shown. */
async function guidedRoom(kind: number, step: number) {
  const { game } = await startRoom();
  vi.spyOn(GameUtil, 'getCurGuideType').mockReturnValue(kind);
  // The step is set after the room has started, so the start itself runs without a guide.
  Object.assign(GameUtil.globalDataInfo, { bNewPlayerGuide: true, nNewPlayerGuideTypeID: step });
  const asked: unknown[][] = [];
  // Both functions write to the same list, so it keeps the order of the calls across them.
  for (const guide of ['onDealNewPlayerGuide', 'onDealModuleGuide'] as const) {
    vi.spyOn(LoginManger, guide).mockImplementation((...args: unknown[]) => void asked.push(args));
  }
  const progress = (doneCount: number) =>
    game.push(CmdCode.NEWBIE2_GAME_UPDATE, buildProto.GameTask2ProcessResp, { taskId: 1001, doneCount });
  return { game, asked, progress };
}

it('hands a finished task to the main-list guide without pointing at it, and goes on after the claim', async () => {
  const { game, asked, progress } = await guidedRoom(GuideKind.mainList, 213);
  await progress(20);
  // Six seconds give the pointing hand time to appear if it were going to.
  await game.step(6000);
  expect(game.find('taskHand')).toBeUndefined();
  const granted = { errCode: ClaimResult.granted, taskId: 1001, nextTaskId: 1002 };
  await game.push(CmdCode.NEWBIE2_GAME_AWARD, buildProto.GameTask2AwardResp, granted);
  await game.step(600);
  // The finished task asks for step 213 with true, and the granted award then for 214.
  expect(asked).toEqual([[213, true], [214]]);
});

it('moves the item-list guide on when a task reaches its target', async () => {
  const { asked, progress } = await guidedRoom(GuideKind.itemList, 2);
  await progress(19);
  // The target is 20: a count of 19 asks for nothing, and 20 leads from step 2 to 3.
  await progress(20);
  expect(asked).toEqual([[3]]);
});

it('offers the guide to a ready online reward by the state of the activity list', async () => {
  const { game, asked } = await guidedRoom(GuideKind.itemList, -1);
  vi.spyOn(GameUtil, 'onCheckModuleGuideByID').mockReturnValue(true);
  // The server's page offers the one-minute reward again, so the same news can arrive before and
  // after the list is tapped.
  const ready = async () => {
    await game.push(CmdCode.ONLINE_AWARD_PAGE, buildProto.OnlineAwardPageInfoResp, { itemList: [{ minutes: 1 }] });
    await game.step(500);
  };
  await ready();
  await game.tap('activityBtn');
  await ready();
  // The same news asks for 10901 before the tap on the activity button and for 10902 after it.
  expect(asked).toEqual([[10901], [10902]]);
});

// Only the spar leads to a further step; a crystal must leave the list of calls empty.
it.each([
  [PropId.SPAR, [[10301]]],
  [PropId.CRYSTAL, []],
])('follows a guided draw that wins prop %d with %j', async (id, steps) => {
  const { game, asked } = await guidedRoom(GuideKind.itemList, -1);
  const groupList = [{ groupId: 101, itemList: [{ modId: 10102, text: '选一张牌' }] }];
  Object.assign(GameUtil.globalDataInfo, { _moduleGuideList: { groupList } });
  // The server's own answer to the draw is held back, so that the pushed one below decides which
  // prop wins.
  game.world.faults.add({ kind: 'swallow', command: CmdCode.JU_BAO_PEN_RAFFLE });
  await game.open(ViewConstantVals.PRIZEPOOLAWARD, { stage: 1, bGuide: true, dataInfo: [{ id, cnt: 1 }] });
  await game.step(3200);
  await game.tap('card0');
  await game.push(CmdCode.JU_BAO_PEN_RAFFLE, buildProto.JuBaoPenRaffleResp, { winId: id, winCount: 1 });
  // The steps are compared once the view has closed, so a step asked for on closing counts too.
  await game.until(() => !game.find('prizePoolAward'));
  expect(asked).toEqual(steps);
});
