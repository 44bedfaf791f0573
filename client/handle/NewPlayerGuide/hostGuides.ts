/** What the hall and the room share as hosts of the guides' layers. */
import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import type { GuideStep } from '@game/client/util/events';
import { GameUtil } from '@game/client/util/GameUtil';
import { type Component, type Node, Prefab } from '@game/engine';
import { GUIDE_FOLDER } from './GuideGlobalData';
import type { GuideUseJBPGetProp } from './GuideUseJBPGetProp';
import type { ModuleGuideLayerScript } from './ModuleGuideLayerScript';
import type { NewPlayerGuideLayerScript } from './NewPlayerGuideLayerScript';

export const NEW_PLAYER_GUIDE = 'newPlayerGuide';
export const PRIZE_PROP_GUIDE = 'jpbGetGuideProp';
export const GUIDE_Z = 100;

export interface GuideHost extends WebsocketComponent {
  guideNode: Node;
}

/**
 * Runs a step on the layer that is there, which takes it at once, or on a new one. False if that is no longer wanted, or
 * doesn't load.
 */
async function runStep<Layer extends Component>(
  host: GuideHost,
  name: string,
  script: string,
  fields: Partial<Layer>,
  run: (layer: Layer) => void,
  isStillDue = () => true,
): Promise<boolean> {
  const present = () => host.guideNode.child(name)?.getComponent<Layer>(script);
  const prefab = present() ? null : await host.load(`${GUIDE_FOLDER}${name}`, Prefab);
  if (!host.isValid) return false;
  // An earlier step may have brought the layer meanwhile.
  const layer = present() ?? (isStillDue() && prefab?.instantiate().getComponent<Layer>(script));
  if (!layer) return false;
  Object.assign(layer, fields);
  if (!layer.node.parent) host.guideNode.addChild(layer.node, GUIDE_Z);
  run(layer);
  return true;
}

export function showNewPlayerStep(host: GuideHost, { guideID, desc = '', taskID, bGameTask = false }: GuideStep): void {
  const step = { guideTypeID: guideID, tipStr: desc, taskID: taskID ?? 0, bGameTaskGuide: bGameTask };
  void runStep<NewPlayerGuideLayerScript>(host, NEW_PLAYER_GUIDE, 'NewPlayerGuideLayerScript', step, layer => {
    // An earlier step may have hidden it.
    layer.node.active = true;
    layer.onDealGuideType();
  });
}

export async function showModuleStep(
  host: GuideHost,
  { guideID, tipStr, propGuideInfo }: GuideStep,
  isStillDue: () => boolean,
): Promise<void> {
  const run = (layer: ModuleGuideLayerScript) => layer.onDealGuide(guideID, tipStr, propGuideInfo);
  const isShown = await runStep(host, 'moduleGuide', 'ModuleGuideLayerScript', {}, run, isStillDue);
  // The player's touch on the guide would have called the next prop's.
  if (!isShown && propGuideInfo && host.isValid) GameUtil.onDealNextPropGuide();
}

export async function showPrizePropGuide(host: GuideHost, { guideID, tipStr }: GuideStep): Promise<void> {
  const place = { parent: host.guideNode, zIndex: GUIDE_Z + 1 };
  const path = `${GUIDE_FOLDER}${PRIZE_PROP_GUIDE}`;
  const layer = await host.spawnScript<GuideUseJBPGetProp>(path, 'GuideUseJBPGetProp', place);
  if (layer) Object.assign(layer, { _guideID: guideID, _guideDesc: tipStr }).onShowGuideLayer();
}
