/*
 * Routes the guide steps announced in the hall to what shows them, and passes over steps that
 * belong elsewhere. New-player steps go by number to a tip view or to a layer, module steps to a
 * layer tied to the view that is on top when they come. Closing finds the new-player layer by its
 * node name and does nothing when it is absent.
 */
import { NEW_PLAYER_GUIDE, showModuleStep, showNewPlayerStep } from '@game/client/handle/NewPlayerGuide/hostGuides';
import type { NewPlayerGuideLayerScript } from '@game/client/handle/NewPlayerGuide/NewPlayerGuideLayerScript';
import type { GuideStep } from '@game/client/util/events';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { topView } from '@game/client/util/views/viewStack';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { GuideKind } from '@game/common/data/guides';
import type { HallSceneHandle } from '../HallSceneHandle';

const isWithin = (id: number, first: number, last: number) => id >= first && id <= last;
/**
 * 203 passes and 204 doesn't; further up only 10302 and 10303 do.
 */
const isHallStep = (id: number) => id < 204 || isWithin(id, 10302, 10303);
/**
 * Both ends count, so 10901 and 11402 are rooms' modules, while 11101 and 11102 are not.
 */
const isRoomModule = (id: number) => isWithin(id, 10901, 11402) && !isWithin(id, 11101, 11102);

export function showNewPlayerGuide(hall: HallSceneHandle, step: GuideStep): void {
  const { guideID, desc } = step;
  const openingId = GameUtil.getCurGuideType() === GuideKind.itemList ? 1 : 201;
  if (guideID === openingId) return open(ViewConstantVals.NEWPLAYERGUIDESTIPONE, { desc });
  if (isHallStep(guideID)) showNewPlayerStep(hall, step);
}

export function closeNewPlayerGuide({ guideNode }: HallSceneHandle): void {
  const layer = guideNode.child(NEW_PLAYER_GUIDE);
  layer?.getComponent<NewPlayerGuideLayerScript>('NewPlayerGuideLayerScript')?.onCloseView();
}

export function showModuleGuide(hall: HallSceneHandle, step: GuideStep): void {
  if (step.guideID < 10_000 || isRoomModule(step.guideID)) return;
  // A guide speaks of the view that has called it, and comes again with that view. A prop's guide is called by none.
  const view = step.propGuideInfo ? undefined : topView();
  // The check holds on to the view found now but reads its state when called, so it turns false
  // once that view has left. Without a view it always passes.
  void showModuleStep(hall, step, () => !view || view.state === 'loading' || view.state === 'shown');
}
