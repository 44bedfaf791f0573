/*
 * Takes in what the server says of the newcomer guides and keeps it in `GameUtil.globalDataInfo`,
 * which the level functions here read back. The reply to the open query comes first, and its kind
 * decides which detail query follows; the answer to that one sets the current step. Task replies
 * are adjusted to the kind of guide before they are kept. As the player rises, the main-list guide
 * is ended at its skip level, while the item-list guide leads on to offers and activity views.
 */
import { ask, openInTurn } from '@game/client/util/shorthands';
import { GuideKind } from '@game/common/data/guides';
import { events, log } from '@game/engine';
import {
  buildProto,
  CmdCode,
  type GameTask2InfoResp,
  type Newbie2MainGuidesResp,
  type Newbie2ModuleGuidesResp,
} from '@game/common/proto';
import { GuideGlobalData } from '@game/client/handle/NewPlayerGuide/GuideGlobalData';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { endNewPlayerGuide, FINISHED, FIRST_MAIN_STEP, NEW_PLAYER_STEP, offerHundredRoom } from './guideDispatch';
import { push, type Push } from './push';

const LAST_MAIN_STEP = 232;
/** The room task that counts levels. */
const LEVEL_TASK = 5;

/** The state of the guides, which the server keeps. */
export const guidePushes: Push[] = [
  push(CmdCode.NEWBIE3_GUIDE_OPEN, buildProto.Newbie3GuideStatus, status => {
    GameUtil.globalDataInfo._newPlayerGuideVersionResp = status;
    // Each kind has its own detail query. For any other kind nothing is asked, and the step and
    // the guide flag stay as they were.
    if (status.useType === GuideKind.mainList) ask(CmdCode.NEWBIE2_GUIDE_MAIN_INFO);
    if (status.useType === GuideKind.itemList) ask(CmdCode.NEWBIE3_GUIDE_INFO);
  }),
  push(CmdCode.NEWBIE2_GUIDE_MAIN_INFO, buildProto.Newbie2MainGuidesResp, storeMainGuide),
  push(CmdCode.NEWBIE3_GUIDE_INFO, buildProto.Newbie3GuideInfo, guide => {
    setStep(guide.guideId);
    // A finished guide leaves null here, while `setStep` has already kept the id and switched the
    // flag off.
    GameUtil.globalDataInfo._newPlayerGuide3Resp = guide.guideId === FINISHED ? null : guide;
  }),
  push(CmdCode.NEWBIE2_MODULE_INFO, buildProto.Newbie2ModuleGuidesResp, storeModuleGuides),
  push(
    CmdCode.NEWBIE2_PROPS_INFO,
    buildProto.Newbie2PropsInfoResp,
    list => (GameUtil.globalDataInfo._propGuideList = list),
  ),
  push(CmdCode.NEWBIE2_GUIDE_UPDATE, buildProto.Newbie2UpdateResp, ({ guideType, success: failure }) => {
    // The field `success` is read as an error code: 0 passes silently, and anything else is shown,
    // though only for the newcomer guide.
    if (guideType === NEW_PLAYER_STEP && failure !== 0) void ResourceLoadUtil.openTips({ str: `引导异常:${failure}` });
  }),
  push(CmdCode.NEWBIE3_GUIDE_UPDATE, buildProto.Newbie3GuideUpdate, ({ guideId }) => log.info('引导完成:', guideId)),
  push(CmdCode.NEWBIE2_GAME_TASK_INFO, buildProto.GameTask2InfoResp, tasks => {
    const kind = GameUtil.getCurGuideType();
    // This changes `tasks` in place, so it has to run before the same object is stored. The item
    // list keeps the reply as it came.
    if (kind === GuideKind.mainList) pointAtNextTask(tasks);
    if (kind === GuideKind.mainList || kind === GuideKind.itemList) GuideGlobalData.ins._gameTaskInfoResp = tasks;
  }),
];

/** The main-list guide is over at a certain level. */
export function advanceGuideToLevel(level: number): void {
  const { bNewPlayerGuide, nJumpNewPlayerGuideLv } = GameUtil.globalDataInfo;
  const isMainGuideOn = bNewPlayerGuide && GameUtil.getCurGuideType() === GuideKind.mainList;
  // The threshold is the `skipGuideLevel` that `storeMainGuide` kept. A jump past it counts too:
  // with a threshold of 8, level 9 also ends the guide.
  if (isMainGuideOn && level >= nJumpNewPlayerGuideLv) endNewPlayerGuide(LAST_MAIN_STEP);
}

/** What a new level opens to those whom the item-list guide has led. */
export function offerNewsOfLevel(level: number): void {
  if (GameUtil.getCurGuideType() !== GuideKind.itemList) return;
  offerHundredRoom();
  ITEM_GUIDE_LEVELS[level]?.();
}

/**
 * A level without an entry opens nothing. At level 6 the view is handed over as a callback and
 * waits for whoever handles the icon event; at level 7 it is queued directly.
 */
const ITEM_GUIDE_LEVELS: Partial<Record<number, () => void>> = {
  6: () => events.emit(ConstantVals.NOTIFY_REFRESHGAMEACTIVITYICONA, null, { callBack: () => openActivity(451) }),
  7: () => openActivity(450),
};

/**
 * The type completes the name of the view, so a new number needs a matching `ACTIVITY_` entry in
 * `ViewConstantVals`. An activity that isn't open is passed over and not remembered.
 */
function openActivity(type: 450 | 451): void {
  if (GameUtil.getActIsOpen(type)) openInTurn(POPVIEW_MESSAGE_LIST_ENUM.UNLOCK, ViewConstantVals[`ACTIVITY_${type}`]);
}

/**
 * Keeps the step and the flag in agreement; both should change through here.
 */
function setStep(id: number): void {
  GameUtil.globalDataInfo.nNewPlayerGuideTypeID = id;
  GameUtil.globalDataInfo.bNewPlayerGuide = id !== FINISHED;
}

function storeMainGuide(guide: Newbie2MainGuidesResp): void {
  const hasNone = guide.currId === 0 && guide.mainList.length === 0;
  // An id of 0 with a filled list means the guide hasn't begun. `||=` writes the first step into
  // the reply as well, so the stored guide and the current step name the same id.
  setStep(hasNone ? FINISHED : (guide.currId ||= FIRST_MAIN_STEP));
  GameUtil.globalDataInfo._newPlayerGuideResp = hasNone ? null : guide;
  // Without a guide the old level stays, which has no effect since `advanceGuideToLevel` tests the
  // flag first.
  if (!hasNone) GameUtil.globalDataInfo.nJumpNewPlayerGuideLv = guide.skipGuideLevel;
}

/** After a lost line the list comes anew. The guide under way goes on, though the server may count it as done already. */
function storeModuleGuides(list: Newbie2ModuleGuidesResp): void {
  const { bShowModuleGuideLayer: isGuiding, nModuleGuideID: step, _moduleGuideList: known } = GameUtil.globalDataInfo;
  // A step's id holds its group in front of the last two digits: step 305 gives 3, so group 3 is
  // under way.
  const isUnderWay = ({ groupId }: { groupId: number }) => isGuiding && groupId === Math.floor(step / 100);
  const running = known?.groupList.find(isUnderWay);
  // Only the running group keeps its known object; all others are taken from the new list. A
  // running group that the new list lacks is not added back.
  GameUtil.globalDataInfo._moduleGuideList = {
    ...list,
    groupList: list.groupList.map(group => (running && isUnderWay(group) ? running : group)),
  };
}

/** The server says 0 before the first task, and minus a task's id when that one has just been finished. */
function pointAtNextTask(tasks: GameTask2InfoResp): void {
  // `currTaskId` stays the server's value, even after the field in `tasks` is rewritten below.
  const { currTaskId, taskList } = tasks;
  if (currTaskId === 0) tasks.currTaskId = taskList[0]?.taskId ?? FINISHED;
  if (currTaskId >= FINISHED) return;
  // With tasks 11, 12, 13 and a current id of -12, index 1 is found and 13 comes next. With -13
  // nothing follows, and the id becomes `FINISHED`.
  const finished = taskList.findIndex(task => task.taskId === -currTaskId);
  // Without this exit an unknown id would give -1, and the line below would pick the first task.
  if (finished < 0) return;
  const next = taskList.at(finished + 1);
  tasks.currTaskId = next?.taskId ?? FINISHED;
  // Progress in such a task is the level itself, so the player's present level replaces the count
  // in the reply.
  if (next?.type === LEVEL_TASK) tasks.currDoneCount = GameUtil.userInfo.level;
}
