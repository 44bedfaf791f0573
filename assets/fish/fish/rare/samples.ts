/*
 * Gives two samples to look at: a grid of all rare kinds on a sea, and the crystal wheel set
 * running from its prefab.
 */
import { CrystalZhuanPanView } from '@game/client/handle/Game/fishKinds/effects/crystalCounts';
import type { Samples } from '@game/assets/Sample';
import { Sea } from '@game/assets/theme';
import { showFishCopy } from '@game/client/handle/Game/fishKinds/fishCopy';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { RARE_KINDS } from '@game/common/fish/rarities';
import { Node, Prefab } from '@game/engine';

/**
 * The 4 in the position below is the middle of these nine columns, so both change together.
 */
const COLUMNS = 9;

async function lineUp(canvas: Node): Promise<void> {
  const owner = canvas.addChild((await Prefab.from(Sea({}))).instantiate()).addComponent(ResourceKeepComponent);
  // Fish number 10 falls in column 1 of row 1, at x (1 - 4) * 125 = -375 and y 0. Each copy is
  // awaited before the next holder is made, so the grid fills in order.
  for (const [i, kind] of [...RARE_KINDS].entries()) {
    const holder = canvas.addChild(new Node(`fish${kind}`));
    holder.setSize(120, 190);
    holder.setPosition(((i % COLUMNS) - 4) * 125, 200 - Math.floor(i / COLUMNS) * 200);
    await showFishCopy(owner, kind, holder);
  }
}

export const samples: Samples = {
  rareKinds: { show: lineUp },
  crystalCounts: {
    prefab: 'fish/fish/rare/crystalCounts',
    show: node => void node.get('wheel', CrystalZhuanPanView).run(),
  },
};
