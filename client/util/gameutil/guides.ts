import { GuideGlobalData } from '@game/client/handle/NewPlayerGuide/GuideGlobalData';
import { GuideKind } from '@game/common/data/guides';
import { buildProto, CmdCode } from '@game/common/proto';
import { services } from '../services';
import { gameState } from './gameState';
import { tellGameServer, tellLoginServer } from './send';

const StepType = { newPlayer: 1, module: 2, prop: 3 };
const PENDING = 0;
const DONE = -1;

/** 1 or 2; 0 until the server has said which guide the account gets. */
export function getCurGuideType(): number {
  return gameState.globalDataInfo._newPlayerGuideVersionResp?.useType ?? 0;
}

/** Notes a finished guide step and reports it. With `skipLocal`, a module guide stays open on this side. */
export function onSendNewPlayerGuideDone(stepType: number, guideId: number, skipLocal = false): void {
  if (stepType === StepType.newPlayer) gameState.globalDataInfo.nNewPlayerGuideTypeID = guideId;
  if (stepType === StepType.module && !skipLocal) onSetModuleGuideFinish(guideId);
  if (stepType === StepType.prop) onSetPropGuideFinish(guideId);

  if (getCurGuideType() === GuideKind.mainList) {
    tellLoginServer(CmdCode.NEWBIE2_GUIDE_UPDATE, buildProto.Newbie2UpdateReq, { guideType: stepType, guideId });
  } else if (getCurGuideType() === GuideKind.itemList) {
    tellLoginServer(CmdCode.NEWBIE3_GUIDE_UPDATE, buildProto.Newbie3GuideUpdate, { guideId });
  }
}

function propGuideGroups() {
  const guides = gameState.globalDataInfo._propGuideList;
  return guides && guides.allDone !== 1 ? guides.groupList : [];
}

const duePropGuides = () => propGuideGroups().flatMap(group => (group.currId === PENDING ? group.itemList : []));

export const isPropGuideDue = (guideId: number): boolean => duePropGuides().some(item => item.guideId === guideId);

function moduleGuideGroups() {
  return gameState.globalDataInfo._moduleGuideList?.groupList ?? [];
}

export function onSetPropGuideFinish(guideId: number): void {
  for (const group of propGuideGroups()) {
    if (group.itemList.some(item => item.guideId === guideId)) group.currId = DONE;
  }
}

/** Closes the group of which this is the last step. */
export function onSetModuleGuideFinish(guideId: number): void {
  for (const group of moduleGuideGroups()) {
    if (group.itemList.at(-1)?.modId === guideId) group.currId = DONE;
  }
}

/** Whether the group of that step is still unfinished. */
export function onCheckModuleGuideByID(guideId: number): boolean {
  return moduleGuideGroups().some(group => group.groupId === Math.floor(guideId / 100) && group.currId !== DONE);
}

/** Queues the guide to a prop that the player has just got, if one is still due. A newcomer's own guide comes first. */
export function onCheckPropGuide(propId: number): void {
  if (gameState.globalDataInfo.bNewPlayerGuide) return;
  const guideId = duePropGuides().findLast(item => item.propId === propId)?.guideId ?? 0;
  if (guideId <= 0) return;
  const waiting = GuideGlobalData.ins._propGuideList;
  waiting.push(guideId);
  if (waiting.length === 1) services.LoginManger.onDealPropGuide(guideId);
}

export function onDealNextPropGuide(): void {
  const waiting = GuideGlobalData.ins._propGuideList;
  waiting.shift();
  if (waiting.length > 0) services.LoginManger.onDealPropGuide(waiting[0]);
}

export function reqGameTaskBegin(taskId: number): void {
  tellGameServer(CmdCode.NEWBIE2_GAME_BEGIN, buildProto.CmOneIntParamReq, { param: taskId });
}
