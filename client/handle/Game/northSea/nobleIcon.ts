/*
 * Shows or hides the icon of a noble by his level; level 0 hides the sprite and never reaches the
 * lookup of the picture.
 */
import { HonourNobleUtil } from '@game/client/handle/layerScript/HonourNoble/HonourNobleData';
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { Sprite } from '@game/engine';

/** A commoner has no icon. */
export function showNobleIcon(keeper: ResourceKeepComponent, sprite: Sprite, nobleLv: number): void {
  sprite.node.active = nobleLv > 0;
  if (nobleLv > 0) void keeper.loadSpriteFrame(HonourNobleUtil.getNobleInfoByLv(nobleLv).icon, sprite);
}
