import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { type Node, scenes, Sprite } from '@game/engine';

/**
 * An event's own hub or page, or its page of the activity centre. Icons and figures of events are also shown where
 * something else is in front.
 */
const OWN_GROUND = /^(.+\/(?:look|poster)\/)(?:frame|backdrop|paper|ground)$/;

interface Dressed {
  /** The folder of "band" and "figure", with a slash. */
  look: string;
  /** Where the view has its name: a hub's picture, or the words in a panel's bar. */
  title?: Node;
  hasBar: boolean;
}

/** The foremost view that wears an event's look. */
export function dressedInFront(): Dressed | undefined {
  for (const { node } of scenes.canvas?.getComponentsInChildren(PopDataLayer).toReversed() ?? []) {
    const sprites = node.getComponentsInChildren(Sprite).filter(sprite => sprite.node.activeInHierarchy);
    const pathOf = ({ spriteFrame }: Sprite) => spriteFrame?.path ?? '';
    const ground = sprites.find(sprite => OWN_GROUND.test(pathOf(sprite)));
    const look = ground && OWN_GROUND.exec(pathOf(ground))?.[1];
    if (!look) continue;
    const name = sprites.find(sprite => pathOf(sprite).endsWith('/look/title'));
    return { look, title: name?.node ?? ground.node.parent?.child('title') ?? undefined, hasBar: !name };
  }
  return undefined;
}
