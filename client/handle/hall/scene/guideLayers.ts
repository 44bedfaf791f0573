import type { GuideStep } from '@game/client/util/events';
import { GUIDE_FOLDER } from '@game/client/handle/NewPlayerGuide/GuideGlobalData';
import type { GuideUseJBPGetProp } from '@game/client/handle/NewPlayerGuide/GuideUseJBPGetProp';
import type { ModuleGuideLayerScript } from '@game/client/handle/NewPlayerGuide/ModuleGuideLayerScript';
import type { NewPlayerGuideLayerScript } from '@game/client/handle/NewPlayerGuide/NewPlayerGuideLayerScript';
import { GameUtil } from '@game/client/util/GameUtil';
import { topView } from '@game/client/util/views/viewStack';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { GuideKind } from '@game/common/data/guides';
import { type Component, Prefab } from '@game/engine';
import type { HallSceneHandle } from '../HallSceneHandle';
import { open } from '@game/client/util/shorthands';

const NEW_PLAYER_LAYER = 'newPlayerGuide';
const GUIDE_ORDER = 100;

const isWithin = (id: number, first: number, last: number) => id >= first && id <= last;
const isHallStep = (id: number) => id < 204 || isWithin(id, 10302, 10303);
const isRoomModule = (id: number) => isWithin(id, 10901, 11402) && !isWithin(id, 11101, 11102);

export function showNewPlayerGuide(hall: HallSceneHandle, { guideID, desc }: GuideStep): void {
  const openingId = GameUtil.getCurGuideType() === GuideKind.itemList ? 1 : 201;
  if (guideID === openingId) return open(ViewConstantVals.NEWPLAYERGUIDESTIPONE, { desc });
  if (!isHallStep(guideID)) return;
  void runLayer<NewPlayerGuideLayerScript>(hall, NEW_PLAYER_LAYER, 'NewPlayerGuideLayerScript', layer =>
    Object.assign(layer, { guideTypeID: guideID, tipStr: desc }).onDealGuideType(),
  );
}

export function closeNewPlayerGuide({ guideNode }: HallSceneHandle): void {
  const layer = guideNode.child(NEW_PLAYER_LAYER);
  layer?.getComponent<NewPlayerGuideLayerScript>('NewPlayerGuideLayerScript')?.onCloseView();
}

export function showModuleGuide(hall: HallSceneHandle, { guideID, tipStr, propGuideInfo }: GuideStep): void {
  if (guideID < 10_000 || isRoomModule(guideID)) return;
  // It speaks of the view that has called it, and comes again with that. A prop's guide is called by no view.
  const view = propGuideInfo ? undefined : topView();
  void runLayer<ModuleGuideLayerScript>(
    hall,
    'moduleGuide',
    'ModuleGuideLayerScript',
    layer => layer.onDealGuide(guideID, propGuideInfo ? '' : tipStr, propGuideInfo),
    () => !view || view.state === 'loading' || view.state === 'shown',
  );
}

export async function showPropGuide(hall: HallSceneHandle, { guideID, tipStr }: GuideStep): Promise<void> {
  const place = { parent: hall.guideNode, zIndex: GUIDE_ORDER + 1 };
  const path = `${GUIDE_FOLDER}jpbGetGuideProp`;
  const layer = await hall.spawnScript<GuideUseJBPGetProp>(path, 'GuideUseJBPGetProp', place);
  if (layer) Object.assign(layer, { _guideID: guideID, _guideDesc: tipStr }).onShowGuideLayer();
}

/** Runs a step on the layer that is there, or on a new one. */
async function runLayer<Layer extends Component>(
  hall: HallSceneHandle,
  name: string,
  script: string,
  run: (layer: Layer) => void,
  isStillDue = () => true,
): Promise<void> {
  const present = () => hall.guideNode.child(name)?.getComponent<Layer>(script);
  const prefab = present() ? null : await hall.load(`${GUIDE_FOLDER}${name}`, Prefab);
  if (!hall.isValid) return;
  // An earlier step may have brought the layer meanwhile.
  const shown = present();
  if (shown) return run(shown);
  const layer = isStillDue() && prefab?.instantiate().getComponent<Layer>(script);
  if (!layer) return;
  hall.guideNode.addChild(layer.node, GUIDE_ORDER);
  run(layer);
}
