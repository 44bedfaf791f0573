import { assets, ScrollView, type Sprite, SpriteFrame } from '@game/engine';

/**
 * For a sprite that is to show another picture than the last that it asked for. Elsewhere the old one may stay until
 * then; in a list the row has been used again, and would show one player's face beside another's name.
 */
export function dropStalePicture(sprite: Sprite, nextPath: string): void {
  if (!assets.get(nextPath, SpriteFrame) && sprite.node.getComponentInParents(ScrollView)) sprite.spriteFrame = null;
}
