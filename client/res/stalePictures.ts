import { assets, ScrollView, type Sprite, SpriteFrame } from '@game/engine';

/**
 * Call it for a sprite that is to show another picture than the last that it asked for. In a list the row has been used
 * again, and the old picture would show one player's face beside another's name. Elsewhere the old picture may stay
 * until the new one has loaded.
 */
export function dropStalePicture(sprite: Sprite, nextPath: string): void {
  if (!assets.get(nextPath, SpriteFrame) && sprite.node.getComponentInParents(ScrollView)) sprite.spriteFrame = null;
}
