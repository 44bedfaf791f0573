import { LoginManger } from '@game/client/handle/login/LoginManger';
import { GUIDE_FOLDER, GuideGlobalData } from '@game/client/handle/NewPlayerGuide/GuideGlobalData';
import type { GuideUseJBPGetProp } from '@game/client/handle/NewPlayerGuide/GuideUseJBPGetProp';
import {
  GUIDE_Z,
  NEW_PLAYER_GUIDE,
  PRIZE_PROP_GUIDE,
  showModuleStep,
  showNewPlayerStep,
  showPrizePropGuide,
} from '@game/client/handle/NewPlayerGuide/hostGuides';
import type { NewPlayerGuideLayerScript } from '@game/client/handle/NewPlayerGuide/NewPlayerGuideLayerScript';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { isPropGuideDue } from '@game/client/util/gameutil/guides';
import type { GuideStep } from '@game/client/util/events';
import { isDialogUp } from '@game/client/util/tips/ModalTip';
import { isStageTaken } from '@game/client/util/views/stage';
import { topView } from '@game/client/util/views/viewStack';
import { GuideKind } from '@game/common/data/guides';
import { clock, type EventArgs, events, type Node } from '@game/engine';
import type { GameSceneHandle } from '../GameSceneHandle';
import { introduceInTurn } from './introduceInTurn';
import { showUnlockTip, UNLOCK_TIP } from './unlockTip';
import { offerHundredRoom } from '@game/client/handle/login/manager/guideDispatch';

const FIRST_MODULE_STEP = 10_000;
const NO_STEP = -1;
const POP_UP_PATIENCE_MS = 5000;
/** The steps of the item-list guide whose next one no task, fish or level would bring. */
const SELF_LEADING_STEPS = [1, 8, 9, 14];

/** The room hosts the guides' layers under its `guideNode`. */
export function listenForGuides(scene: GameSceneHandle): void {
  const { guideNode } = scene;
  GuideGlobalData.ins.beginScene();
  /** Nothing else would bring back a step of the prize pool's guides that a lost connection has swept away. */
  let sweptStep: number | undefined;
  const on = <Name extends string>(event: Name, show: (scene: GameSceneHandle, ...args: EventArgs<Name>) => unknown) =>
    events.on(event, (...args) => show(scene, ...args), scene);

  on(ConstantVals.HALLGUIDETYPE, showMainGuide);
  on(ConstantVals.MODULEGUIDEEVENT, (_, step) => {
    const show = () => showModuleGuide(scene, step);
    return step.propGuideInfo ? introduceInTurn(scene, () => isPropGuideDue(step.guideID), show) : show();
  });
  on(ConstantVals.GETSJLQGUIDE, showPrizePropGuide);
  on(ConstantVals.LOCKNEWMODULE, showUnlockTip);
  on(ConstantVals.HIDEGUIDELAYER, hideMainGuide);
  on(ConstantVals.ONREMOVEGUIDELAYER, () => {
    sweptStep ??= prizeStepIn(guideNode);
    guideNode.destroyAllChildren();
    // No guide's layer is left to call the next prop's guide.
    GuideGlobalData.ins._propGuideList = [];
  });
  // A player who was too poor for the next room may have caught enough. The tip that offers it stays until he has gone.
  on(ConstantVals.CALL_CANNON_SET_USERINFO, () => guideNode.child(UNLOCK_TIP) || offerHundredRoom());
  on(ConstantVals.JUMP_MODULEGUIDE, (_, skip) => (GuideGlobalData.ins.bJumpModuleGuide = skip));
  on(ConstantVals.LOGINGAMESCUESS, () => {
    resumeGuide();
    if (sweptStep) LoginManger.onDealModuleGuide(sweptStep);
    sweptStep = undefined;
  });
}

function prizeStepIn(guideNode: Node): number | undefined {
  const step =
    guideNode.child(PRIZE_PROP_GUIDE)?.getComponent<GuideUseJBPGetProp>('GuideUseJBPGetProp')?._guideID ??
    guideNode.child(NEW_PLAYER_GUIDE)?.getComponent<NewPlayerGuideLayerScript>('NewPlayerGuideLayerScript')
      ?.guideTypeID;
  return step !== undefined && step > FIRST_MODULE_STEP ? step : undefined;
}

/** Asks for the step with which the new-player guide goes on in a room. */
export function resumeGuide(): void {
  if (!GameUtil.checkGameRoomTypeGuide()) return;
  const session = GameUtil.globalDataInfo;
  const step = session.nNewPlayerGuideTypeID;
  if (GameUtil.getCurGuideType() === GuideKind.itemList) {
    if (SELF_LEADING_STEPS.includes(step)) LoginManger.onDealNewPlayerGuide(step + 1);
    return offerHundredRoom();
  }
  if (step === 223 || step === 224) session.nNewPlayerGuideTypeID = 225;
  if (step !== NO_STEP) LoginManger.onDealNewPlayerGuide(step === 203 ? 204 : session.nNewPlayerGuideTypeID);
}

export function offerCannonGuide(scene: GameSceneHandle): void {
  const { nNewPlayerGuideTypeID: step, _dragonTreasureFreeResp: freeDraws } = GameUtil.globalDataInfo;
  if (step !== 0 || GameUtil.getCurGuideType() !== GuideKind.mainList || freeDraws?.roomFreeCountInfos.length) return;
  void scene.spawn(`${GUIDE_FOLDER}cannonGuide`, {
    parent: scene.guideNode,
    zIndex: GUIDE_Z,
    setup: node => (node.active = true),
  });
}

const isOfModule = ({ guideID }: GuideStep) => guideID >= FIRST_MODULE_STEP;

/**
 * Waits until a step covers nothing and nothing covers the step. It often begins with the catch that brings a new
 * level, whose celebration would cover the guide's words; or a great win or a play, which they would cover, and in which
 * no skill can be tried. Under a view the guide would speak unseen, and hold back what answers the player there, such as
 * the goods that he buys. Only a module's step speaks of the view that has called it.
 */
async function sceneFree(step: GuideStep, isWanted: () => boolean): Promise<void> {
  const isOwn = !isOfModule(step);
  const isBusy = () => GuideGlobalData.ins.bJumpModuleGuide || (isOwn && (topView() !== undefined || isDialogUp()));
  const isNewsDue = () =>
    isStageTaken() ||
    !GameUtil.getPopViewListUnlock() ||
    GameUtil.isNewsUp() ||
    (isOwn && GameUtil.globalDataInfo.popViewList.length > 0);
  for (let since = clock.elapsed(); isWanted(); await clock.sleep(100)) {
    if (isBusy()) since = clock.elapsed();
    else if (!isNewsDue() || clock.elapsed() - since >= POP_UP_PATIENCE_MS) return;
  }
}

/** The last step that was called for, by whether it is a module's. */
const latestCalls = new Map<boolean, GuideStep>();

/**
 * Each shot may ask for a step, and the next step may come while one waits, so only a guide's last call goes on. After a lost
 * line two guides call at once, the main one and the prize pool's.
 */
async function showMainGuide(scene: GameSceneHandle, step: GuideStep): Promise<void> {
  latestCalls.set(isOfModule(step), step);
  const isWanted = () => scene.isValid && latestCalls.get(isOfModule(step)) === step;
  if (!scene.guideNode.child(NEW_PLAYER_GUIDE)) await sceneFree(step, isWanted);
  if (isWanted()) showNewPlayerStep(scene, step);
}

function hideMainGuide({ guideNode }: GameSceneHandle): void {
  const guide = guideNode.child(NEW_PLAYER_GUIDE);
  if (guide) guide.active = false;
}

function showModuleGuide(scene: GameSceneHandle, step: GuideStep): unknown {
  return isOfModule(step) && showModuleStep(scene, step, () => !GuideGlobalData.ins.bJumpModuleGuide);
}
