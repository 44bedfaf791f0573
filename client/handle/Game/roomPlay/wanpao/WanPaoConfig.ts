import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import type { Award } from '@game/common/proto';
import { Label, type Node, Sprite } from '@game/engine';

export const Utils = {
  /** Fills a row of cells with "icon" and "count", and hides those that are left over. A tap describes the prop. */
  setRewardItem(keeper: ResourceKeepComponent, row: Node, awards: readonly Award[]): void {
    row.children.forEach((cell, index) => {
      cell.active = index < awards.length;
      if (!cell.active) return;
      const { id, count } = awards[index];
      void BackpackManager.setSpriteFrameForItemId(keeper, id, cell.get('icon', Sprite), true);
      cell.get('count', Label).string = awardCountText(id, count);
    });
  },
};
