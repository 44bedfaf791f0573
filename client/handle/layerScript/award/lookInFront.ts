import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { type Node, scenes, Sprite } from '@game/engine';

/**
 * An event's own hub or page, or its page of the activity centre. Icons and figures of events are also shown where
 * something else is in front.
 */
const OWN_GROUND = /^(.+\/(?:look|poster)\/)(?:frame|backdrop|paper|ground)$/;

/** All that shows in views, the foremost view first. */
const spritesInFront = (): Sprite[] =>
  (scenes.canvas?.getComponentsInChildren(PopDataLayer) ?? [])
    .toReversed()
    .flatMap(({ node }) => node.getComponentsInChildren(Sprite))
    .filter(({ node }) => node.activeInHierarchy);

/** The folder of "band" and "figure" in the foremost dressed view, with a slash. */
export const lookInFront = (): string | undefined =>
  spritesInFront()
    .map(({ spriteFrame }) => OWN_GROUND.exec(spriteFrame?.path ?? '')?.[1])
    .find(Boolean);

/** Where an event with a view of its own has its name. */
export const titleInFront = (): Node | undefined =>
  spritesInFront().find(({ spriteFrame }) => spriteFrame?.path.endsWith('/look/title'))?.node;
