/*
 * Feeds guide lists to a logged-in client as server pushes, then calls the login manager and looks
 * at the events it announces. The cases cover the main guide, the item guide, room tasks, module
 * guides and prop guides. Listeners are attached after the login and the first pushes, so only
 * what the tested call or push sets off is counted.
 */
import { expect, it } from 'vitest';
import { buildProto, CmdCode } from '@game/common/proto';
import { GuideGlobalData } from '@game/client/handle/NewPlayerGuide/GuideGlobalData';
import { ConstantVals, CURRROMMTYPE } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { startGame } from '@game/tests/harness';
import { LoginManger } from '../LoginManger';

/**
 * Both steps take place in the hall, location '0'. A currId of 0 leaves the guide running, and -1
 * means that it is over.
 */
async function inMainGuide(currId = 0) {
  const game = await startGame();
  await game.login();
  GameUtil.globalDataInfo._newPlayerGuideVersionResp = { useType: 1 };
  const mainList = [201, 202].map(mainId => ({ mainId, location: '0', text: `step ${mainId}` }));
  await game.push(CmdCode.NEWBIE2_GUIDE_MAIN_INFO, buildProto.Newbie2MainGuidesResp, {
    currId,
    skipGuideLevel: 4,
    mainList,
  });
  return game;
}

it('resumes the main guide in the hall at the step after the last', async () => {
  const game = await inMainGuide();
  const steps = game.heard(ConstantVals.HALLGUIDETYPE);
  LoginManger.startPlayerGuideOrPopSign();
  GameUtil.gameType = ConstantVals.GAME_TYPE_ARENA;
  // 101 is an alias of step 201, which is in the list. The arena holds it back, so the only event
  // is 202 from the resumption.
  LoginManger.onDealNewPlayerGuide(101);
  expect(steps).toEqual([[{ guideID: 202, desc: 'step 202', taskID: 0, bGameTask: false }]]);
});

it('starts the item guide at its first item', async () => {
  const game = await startGame();
  await game.login();
  GameUtil.globalDataInfo._newPlayerGuideVersionResp = { useType: 2 };
  await game.push(CmdCode.NEWBIE3_GUIDE_INFO, buildProto.Newbie3GuideInfo, {
    guideId: 0,
    items: [{ guideId: 5, location: '0' }],
  });
  // With guideId 0 no item is done yet, so the resumption takes the first entry, 5, instead of
  // looking for a successor.
  const steps = game.heard(ConstantVals.HALLGUIDETYPE);
  LoginManger.startPlayerGuideOrPopSign();
  expect(steps).toMatchObject([[{ guideID: 5 }]]);
});

it('ends the main guide at its skip level, reports the last step, and tells the room', async () => {
  const game = await inMainGuide();
  const endings = game.heard(ConstantVals.NEWPLAYERGUIDEOVER);
  await game.push(CmdCode.PUSH_LEVEL_UP, buildProto.PushLevelUpMsg, { newLevel: 4 });
  expect(endings).toHaveLength(1);
  expect(GameUtil.globalDataInfo.bNewPlayerGuide).toBe(false);
  // The reported 232 is not one of the two listed steps, so the report doesn't depend on how far
  // the player got.
  expect(game.sent(CmdCode.NEWBIE2_GUIDE_UPDATE, buildProto.Newbie2UpdateReq)).toMatchObject([{ guideId: 232 }]);
});

// A negative id is a finished task and moves on to the next: -11 gives 12, while -12 has no
// successor and gives -1. Zero gives the first task.
it.each([
  [0, 11],
  [-11, 12],
  [-12, -1],
  [12, 12],
])('reads the room task %i as %i', async (currTaskId, current) => {
  const game = await inMainGuide();
  const taskList = [{ taskId: 11 }, { taskId: 12 }];
  await game.push(CmdCode.NEWBIE2_GAME_TASK_INFO, buildProto.GameTask2InfoResp, { currTaskId, taskList });
  expect(GuideGlobalData.ins._gameTaskInfoResp?.currTaskId).toBe(current);
});

// 10301 and 10302 may interrupt the main guide, each with its own event. 10401 may not: it stays
// silent at step 0 and is announced once the guide is over.
it.each([
  [10301, 0, ['GETSJLQGUIDE']],
  [10302, 0, ['HALLGUIDETYPE']],
  [10401, 0, []],
  [10401, -1, ['MODULEGUIDEEVENT']],
])('announces module guide %i, the main guide being at %i, with %j', async (modId, mainStep, announced) => {
  const game = await inMainGuide(mainStep);
  // The group is the id without its last two digits, 10401 giving 104, as onDealModuleGuide
  // computes it.
  const groupList = [{ groupId: Math.floor(modId / 100), itemList: [{ modId }] }];
  await game.push(CmdCode.NEWBIE2_MODULE_INFO, buildProto.Newbie2ModuleGuidesResp, { groupList });
  const names = ['GETSJLQGUIDE', 'HALLGUIDETYPE', 'MODULEGUIDEEVENT'] as const;
  const heard = names.map(name => game.heard(ConstantVals[name]));
  LoginManger.onDealModuleGuide(modId);
  expect(names.filter((_, index) => heard[index].length)).toEqual(announced);
});

it('passes over a prop guide that is barred from the room', async () => {
  // The main guide has to be over, because onDealPropGuide does nothing while it runs.
  const game = await inMainGuide(-1);
  // Rooms are compared as whole entries, so '21' does not bar a room '2'.
  const itemList = [
    { guideId: 1, gameRooms: '2,5' },
    { guideId: 2, gameRooms: '21' },
  ];
  await game.push(CmdCode.NEWBIE2_PROPS_INFO, buildProto.Newbie2PropsInfoResp, { groupList: [{ itemList }] });
  GameUtil._currRoomType = CURRROMMTYPE.BAIPAO;
  // Guide 2 is reached only through this waiting list, after guide 1 has been turned down.
  GuideGlobalData.ins._propGuideList = [1, 2];
  const guides = game.heard(ConstantVals.MODULEGUIDEEVENT);
  LoginManger.onDealPropGuide(1);
  expect(guides).toMatchObject([[{ guideID: 2 }]]);
});
