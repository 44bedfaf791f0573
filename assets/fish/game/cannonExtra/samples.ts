/*
 * Offers two previews of the boss event: the bosses side by side, and the entry prompt with a
 * question filled in.
 */
import type { Samples } from '@game/assets/Sample';
import { CannonExtraTip } from '@game/client/handle/Game/cannonExtra/CannonExtraTip';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { CannonExtraFishArray } from '@game/client/handle/Game/cannonExtra/CannonExtraData';
import { prefabPathOf } from '@game/common/fish/prefabs';
import type { Node } from '@game/engine';

async function lineUp(canvas: Node): Promise<void> {
  for (const [index, kind] of CannonExtraFishArray.entries()) {
    // The first two bosses land at x -250 and 250, evenly about the centre. They load one after
    // another, and one that yields no node is skipped.
    (await ResourceLoadUtil.loadPreToNode(prefabPathOf(kind), canvas))?.setPosition(500 * index - 250, 0);
  }
}

export const samples: Samples = {
  instanceBosses: { show: lineUp },
  instanceOffer: {
    prefab: 'fish/game/cannonExtra/cannonExtraTips',
    show: node => (node.component(CannonExtraTip).TipStr = '是否开启副本'),
  },
};
