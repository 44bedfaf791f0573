import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { scenes, Sprite } from '@game/engine';

/**
 * An event's own hub or page, or its page of the activity centre. Icons and figures of events are also shown where
 * something else is in front.
 */
const OWN_GROUND = /^(.+\/(?:look|poster)\/)(?:frame|backdrop|paper|ground)$/;

/** The folder of "band" and "figure" in the foremost dressed view, with a slash. */
export function lookInFront(): string | undefined {
  const views = scenes.canvas?.getComponentsInChildren(PopDataLayer).reverse() ?? [];
  return views
    .flatMap(({ node }) => node.getComponentsInChildren(Sprite))
    .filter(({ node }) => node.activeInHierarchy)
    .map(({ spriteFrame }) => OWN_GROUND.exec(spriteFrame?.path ?? '')?.[1])
    .find(Boolean);
}
