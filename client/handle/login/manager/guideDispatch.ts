import { GuideKind } from '@game/common/data/guides';
import { events } from '@game/engine';
import { ConstantVals, MODULEGUIDE_LIST } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { isInRoom } from '@game/client/util/shorthands';

export const FIRST_MAIN_STEP = 201;
/** No step is left, in a guide or in a group of guides. */
export const FINISHED = -1;

export const NEW_PLAYER_STEP = 1;
const IN_HALL = '0';
const MAIN_START_ALIASES = [0, 101];
const HUNDRED_ROOM = { after: 12, level: 5, name: '百' };
const GIFT_TICKET_GUIDE = 10301;
/** The module guides that may interrupt the new-player guide. */
const EARLY_MODULE_GUIDES = [10101, 10102, GIFT_TICKET_GUIDE, 10302, 10303];
const HALL_GROUPS = [MODULEGUIDE_LIST.OpenJubaoPen, MODULEGUIDE_LIST.GiftShop];
const LAMP_GROUPS = [MODULEGUIDE_LIST.OpenLamp, MODULEGUIDE_LIST.OpenHighLam];

/** A step of either kind of guide. */
interface Step {
  guideId: number;
  location: string;
  desc: string;
  taskId: number;
}

function mainSteps(): Step[] {
  const list = GameUtil.globalDataInfo._newPlayerGuideResp?.mainList ?? [];
  return list.map(({ mainId, location, text, taskId }) => ({ guideId: mainId, location, desc: text, taskId }));
}

function itemSteps(): Step[] {
  return GameUtil.globalDataInfo._newPlayerGuide3Resp?.items ?? [];
}

const isItemGuide = () => GameUtil.getCurGuideType() === GuideKind.itemList;

export function liftHallBlock(): void {
  events.emit(ConstantVals.HALLFORBIDDENBGEVENT, false);
}

/** Whether the current step of the new-player guide takes place in the hall. */
export function checkHallGuide(): boolean {
  const state = GameUtil.globalDataInfo;
  const steps = isItemGuide() ? itemSteps() : mainSteps();
  if (isItemGuide() && steps.length > 0) state.nNewPlayerGuideTypeID ||= steps[0].guideId;
  return steps.find(step => step.guideId === state.nNewPlayerGuideTypeID)?.location === IN_HALL;
}

/** Resumes the new-player guide in the hall, after the last step that the server knows of. */
export function startNewPlayerGuide(): void {
  const { location = IN_HALL, next = FINISHED } = isItemGuide() ? resumeItemGuide() : resumeMainGuide();
  if (Number(location) > 0) events.emit(ConstantVals.POPSIGNORAD);
  liftHallBlock();
  GameUtil.globalDataInfo.nNewPlayerGuideTypeID = next;
  if (GameUtil.globalDataInfo.bNewPlayerGuide && next >= 0) onDealNewPlayerGuide(next);
}

function resumeMainGuide(): { location?: string; next?: number } {
  const steps = mainSteps();
  const index = steps.findIndex(step => step.guideId === GameUtil.globalDataInfo._newPlayerGuideResp?.currId);
  return index < 0 ? {} : { location: steps[index].location, next: steps[index + 1]?.guideId };
}

function resumeItemGuide(): { location?: string; next?: number } {
  const steps = itemSteps();
  const lastDone = GameUtil.globalDataInfo._newPlayerGuide3Resp?.guideId;
  if (lastDone === 0) return { next: steps[0]?.guideId };
  const index = steps.findIndex(step => step.guideId === lastDone);
  return index < 0 ? {} : { location: steps[index + 1]?.location, next: steps[index + 1]?.guideId };
}

export function onDealNewPlayerGuide(stepId: number, bGameTask = false): void {
  liftHallBlock();
  if (!GameUtil.checkGameRoomTypeGuide()) return;
  const isMainGuide = GameUtil.getCurGuideType() === GuideKind.mainList;
  if (!isMainGuide && !isItemGuide()) return;
  const guideID = isMainGuide && MAIN_START_ALIASES.includes(stepId) ? FIRST_MAIN_STEP : stepId;
  const step = (isMainGuide ? mainSteps() : itemSteps()).find(({ guideId }) => guideId === guideID);
  if (step) events.emit(ConstantVals.HALLGUIDETYPE, { guideID, desc: step.desc, taskID: step.taskId, bGameTask });
}

export const isInHundredRoom = () => isInRoom() && GameUtil._gameRoomName?.startsWith(HUNDRED_ROOM.name) === true;

/**
 * The item-list guide leads to the hundred-cannon room as soon as its last task is claimed, that room is open and the
 * player can afford it. It goes on in that room, however he has got there. Only a room shows the offer: a player who
 * reaches the level in the hall gets it with his next level.
 */
export function offerHundredRoom(): void {
  const { bNewPlayerGuide, bShowModuleGuideLayer, bSendGameLgin: isOnHisWay } = GameUtil.globalDataInfo;
  const step = GameUtil.globalDataInfo.nNewPlayerGuideTypeID;
  if (!isInRoom() || !bNewPlayerGuide || bShowModuleGuideLayer || isOnHisWay) return;
  if (!isItemGuide() || step !== HUNDRED_ROOM.after) return;
  const isOpen = GameUtil.userInfo.level >= HUNDRED_ROOM.level && GameUtil.affordsRoom(HUNDRED_ROOM.name);
  if (isOpen || isInHundredRoom()) onDealNewPlayerGuide(step + 1);
}

/** Reports the new-player guide as over at that step, and forgets it. The room shows what it has held back. */
export function endNewPlayerGuide(id = FINISHED): void {
  const session = GameUtil.globalDataInfo;
  const wasGuided = session.bNewPlayerGuide;
  GameUtil.onSendNewPlayerGuideDone(NEW_PLAYER_STEP, id);
  session.nNewPlayerGuideTypeID = FINISHED;
  session.bNewPlayerGuide = false;
  session._newPlayerGuideResp = session._newPlayerGuide3Resp = null;
  if (wasGuided) events.emit(ConstantVals.NEWPLAYERGUIDEOVER);
}

export function onDealModuleGuide(guideID: number): void {
  const state = GameUtil.globalDataInfo;
  const groupId = Math.floor(guideID / 100);
  if (state.bNewPlayerGuide && !EARLY_MODULE_GUIDES.includes(guideID)) return;
  if (LAMP_GROUPS.includes(groupId) && GameUtil.gameType === ConstantVals.GAME_TYPE_FOURSYMBOLS) return;
  const guide = state._moduleGuideList?.groupList
    .filter(group => group.groupId === groupId && group.currId !== FINISHED)
    .flatMap(group => group.itemList)
    .find(item => item.modId === guideID);
  if (!guide) return;

  if (guideID === GIFT_TICKET_GUIDE) {
    events.emit(ConstantVals.GETSJLQGUIDE, { guideID, tipStr: guide.text });
  } else if (HALL_GROUPS.includes(groupId)) {
    events.emit(ConstantVals.HALLGUIDETYPE, { guideID, desc: guide.text, taskID: null });
  } else {
    state.nModuleGuideID = guideID;
    events.emit(ConstantVals.MODULEGUIDEEVENT, { guideID, tipStr: guide.text });
  }
}

/** A guide that is done, or barred from this room, makes way for the next that waits. */
export function onDealPropGuide(guideID: number): void {
  const { _propGuideList: guides, bNewPlayerGuide } = GameUtil.globalDataInfo;
  if (!guides || bNewPlayerGuide || guides.allDone === 1) return;
  const matches = guides.groupList.flatMap(({ currId, itemList }) =>
    itemList.filter(item => item.guideId === guideID).map(item => ({ item, isDone: currId === FINISHED })),
  );
  const firstBarred = matches.findIndex(({ item, isDone }) => isDone || !checkCurrRoomIsGuide(item.gameRooms));
  const shown = firstBarred < 0 ? matches : matches.slice(0, firstBarred);
  for (const { item } of shown) events.emit(ConstantVals.MODULEGUIDEEVENT, { guideID, propGuideInfo: item });
  if (shown.length === 0) GameUtil.onDealNextPropGuide();
}

/** False when the current room is among the listed ones, where the guide is not shown. */
export function checkCurrRoomIsGuide(gameRooms: string): boolean {
  return !gameRooms.split(',').filter(Boolean).includes(GameUtil._currRoomType);
}
