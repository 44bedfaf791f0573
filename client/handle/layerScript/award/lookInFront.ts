import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { scenes, Sprite } from '@game/engine';

/** Icons and figures of events are also shown where something else is in front. */
const OWN_GROUND = /^(.+)\/look\/(?:frame|backdrop|paper)$/;

/** The folder of the look that the foremost dressed view wears, as every page of an event does. */
export function lookInFront(): string | undefined {
  const views = scenes.canvas?.getComponentsInChildren(PopDataLayer).reverse() ?? [];
  return views
    .flatMap(({ node }) => node.getComponentsInChildren(Sprite))
    .filter(({ node }) => node.activeInHierarchy)
    .map(({ spriteFrame }) => OWN_GROUND.exec(spriteFrame?.path ?? '')?.[1])
    .find(Boolean);
}
