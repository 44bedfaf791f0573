import * as floatingTips from '@game/client/util/tips/floatingTips';
import * as modalTips from '@game/client/util/tips/modalTips';
import * as waitLayers from '@game/client/util/tips/waitLayers';
import * as globalLoads from './globalLoads';
import { sceneChange } from './sceneChange';

/** Loads, tips, wait layers and scene changes, for code that has no component of its own or acts on the whole scene. */
export const ResourceLoadUtil = Object.assign(sceneChange, {
  ...globalLoads,
  ...waitLayers,
  ...modalTips,
  ...floatingTips,
});
