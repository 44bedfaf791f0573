/*
 * Provides samples for looking at cannons: one fires a single skin in the preview prefab, the
 * others line up the skins at one barrel level each. The line-up reaches into the loaded cannons
 * by path, so it depends on the node names of the cannon parts.
 */
import type { Samples } from '@game/assets/Sample';
import { CannonData } from '@game/client/handle/Game/cannon/CannonData';
import { loadCannon } from '@game/client/handle/Game/cannon/loadCannon';
import { LOOKS, skinPath } from '@game/client/handle/Game/cannon/skinPaths';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { Label, type Node, Skeleton, Sprite } from '@game/engine';

/**
 * The 5 subtracted in the position below is the middle column of these eleven, so the two must
 * change together.
 */
const COLUMNS = 11;

/** Every skin at one barrel level, each with its bullet. */
async function lineUp(canvas: Node, level: number): Promise<void> {
  // Loads one cannon after another, so the grid fills in order.
  for (const [index, { id }] of LOOKS.entries()) {
    const cannon = await ResourceLoadUtil.loadPreToNode(CannonData.instance.cannonPath[id] ?? '', canvas);
    // A look without a cannon path or a loaded prefab is passed over, and its cell stays empty
    // because the index still counts it.
    if (!cannon) continue;
    // Index 0 lands at (-510, 268), index 10 at (510, 268), and index 11 starts the next row at
    // (-510, 178).
    cannon.setPosition(102 * ((index % COLUMNS) - 5), 268 - 90 * Math.floor(index / COLUMNS));
    cannon.scale = 0.45;
    cannon.get('jifen/label', Label).string = String(100 * (index + 1));
    cannon.get('pao/cannon', Skeleton).setAnimation(0, `${'abc'[level]}Idle`);
    // The wing slot is borrowed to hold the bullet's sprite.
    const bullet = cannon.get('wingNode');
    bullet.setPosition(88, 92);
    await ResourceLoadUtil.loadSpriteFrame(skinPath(id, `bullet_${level}`), bullet.addComponent(Sprite));
  }
}

function previewDragon(node: Node): void {
  const preview = node.component(loadCannon);
  void preview.loadCannon(7, 3);
  preview.loadWing(32);
  preview.startFire();
}

export const samples: Samples = {
  cannonPreview: { prefab: 'fish/cannon/preview', show: previewDragon },
  cannons0: { show: canvas => lineUp(canvas, 0) },
  cannons1: { show: canvas => lineUp(canvas, 1) },
  cannons2: { show: canvas => lineUp(canvas, 2) },
};
