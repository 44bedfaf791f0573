import { LoginManger } from '@game/client/handle/login/LoginManger';
import { GuideGlobalData } from '@game/client/handle/NewPlayerGuide/GuideGlobalData';
import {
  GUIDE_FOLDER,
  type GuideUseJBPGetProp,
  type ModuleGuideLayerScript,
  type NewPlayerGuideLayerScript,
} from '@game/client/handle/NewPlayerGuide/layerScripts';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { GuideStep } from '@game/client/util/events';
import { type Component, type EventArgs, events, type Node } from '@game/engine';
import type { GameSceneHandle } from '../GameSceneHandle';
import { showUnlockTip } from './unlockTip';

const MAIN_GUIDE = 'newPlayerGuide';
const MODULE_GUIDE = 'moduleGuide';
const GUIDE_Z = 100;
const FIRST_MODULE_STEP = 10_000;
const NO_STEP = -1;

/** The room hosts the guides' layers under its `guideNode`. */
export function listenForGuides(scene: GameSceneHandle): void {
  const { guideNode } = scene;
  const on = <Name extends string>(event: Name, show: (scene: GameSceneHandle, ...args: EventArgs<Name>) => unknown) =>
    events.on(event, (...args) => show(scene, ...args), scene);

  on(ConstantVals.HALLGUIDETYPE, showMainGuide);
  on(ConstantVals.MODULEGUIDEEVENT, showModuleGuide);
  on(ConstantVals.GETSJLQGUIDE, showPrizePropGuide);
  on(ConstantVals.LOCKNEWMODULE, showUnlockTip);
  on(ConstantVals.HIDEGUIDELAYER, hideMainGuide);
  on(ConstantVals.ONREMOVEGUIDELAYER, () => guideNode.destroyAllChildren());
  on(ConstantVals.JUMP_MODULEGUIDE, (_, skip) => (GuideGlobalData.ins.bJumpModuleGuide = skip));
  on(ConstantVals.LOGINGAMESCUESS, resumeGuide);
}

/** Asks for the step with which the new-player guide goes on in a room. */
export function resumeGuide(): void {
  if (!GameUtil.checkGameRoomTypeGuide()) return;
  const session = GameUtil.globalDataInfo;
  const step = session.nNewPlayerGuideTypeID;
  if (GameUtil.getCurGuideType() === 2) {
    if (step === 1) LoginManger.onDealNewPlayerGuide(2);
    return;
  }
  if (step === 223 || step === 224) session.nNewPlayerGuideTypeID = 225;
  if (step !== NO_STEP) LoginManger.onDealNewPlayerGuide(step === 203 ? 204 : session.nNewPlayerGuideTypeID);
}

export function offerCannonGuide(scene: GameSceneHandle): void {
  const { nNewPlayerGuideTypeID: step, _dragonTreasureFreeResp: freeDraws } = GameUtil.globalDataInfo;
  if (step !== 0 || GameUtil.getCurGuideType() !== 1 || freeDraws?.roomFreeCountInfos.length) return;
  void scene.spawn(`${GUIDE_FOLDER}cannonGuide`, { ...placeIn(scene), setup: node => (node.active = true) });
}

const placeIn = ({ guideNode }: GameSceneHandle, zIndex = GUIDE_Z) => ({ parent: guideNode, zIndex });

async function showMainGuide(scene: GameSceneHandle, { guideID, desc, taskID, bGameTask = false }: GuideStep) {
  const script = 'NewPlayerGuideLayerScript';
  const fill = (guide: Component, bGameTaskGuide: boolean) =>
    Object.assign(guide, { guideTypeID: guideID, tipStr: desc, taskID, bGameTaskGuide });

  let guide = scene.guideNode.child(MAIN_GUIDE)?.getComponent<NewPlayerGuideLayerScript>(script);
  if (guide) fill(guide, bGameTask || GameUtil.getCurGuideType() === 2).node.active = true;
  guide ??= await scene.spawnScript<NewPlayerGuideLayerScript>(GUIDE_FOLDER + MAIN_GUIDE, script, {
    ...placeIn(scene),
    setup: fresh => fill(fresh, bGameTask),
  });
  guide?.onDealGuideType();
}

function hideMainGuide({ guideNode }: GameSceneHandle): void {
  const guide = guideNode.child(MAIN_GUIDE);
  if (guide) guide.active = false;
}

async function showModuleGuide(scene: GameSceneHandle, { guideID, tipStr, propGuideInfo }: GuideStep) {
  if (guideID < FIRST_MODULE_STEP) return;
  const deal = (node: Node) =>
    node
      .getComponent<ModuleGuideLayerScript>('ModuleGuideLayerScript')
      ?.onDealGuide(guideID, propGuideInfo ? '' : tipStr, propGuideInfo);

  const shown = scene.guideNode.child(MODULE_GUIDE);
  if (shown) return deal(shown);
  const loaded = await scene.loadPreToNode(GUIDE_FOLDER + MODULE_GUIDE);
  if (!loaded || !scene.isValid || GuideGlobalData.ins.bJumpModuleGuide) return loaded?.destroy();
  deal(loaded);
  scene.guideNode.addChild(loaded, GUIDE_Z);
}

async function showPrizePropGuide(scene: GameSceneHandle, { guideID, tipStr }: GuideStep) {
  const path = `${GUIDE_FOLDER}jpbGetGuideProp`;
  const guide = await scene.spawnScript<GuideUseJBPGetProp>(path, 'GuideUseJBPGetProp', placeIn(scene, GUIDE_Z + 1));
  if (guide) Object.assign(guide, { _guideID: guideID, _guideDesc: tipStr }).onShowGuideLayer();
}
