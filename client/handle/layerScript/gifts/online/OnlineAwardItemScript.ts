/*
 * Fills one cell of the online award list with a step's minutes, prize and claimed mark.
 * OnlineAwardLayerScript instantiates a cell for each step and calls `show` as soon as the cell is
 * in the list.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import type { OnlineAwardItem } from '@game/common/proto';
import { bind, Label, Sprite } from '@game/engine';

const CLAIMED = 1;

/** One step of the online award. */
export class OnlineAwardItemScript extends ResourceKeepComponent {
  timeLab = bind(Label);
  iconSp = bind(Sprite);
  scoreLab = bind(Label);
  stateSp = bind(Sprite);

  show({ minutes, itemId, itemCount, status }: OnlineAwardItem): void {
    this.timeLab.string = String(minutes);
    this.scoreLab.string = awardCountText(itemId, itemCount);
    // Set both ways: status 1 shows the mark, any other status hides it.
    this.stateSp.node.active = status === CLAIMED;
    void BackpackManager.setSpriteFrameForItemId(this, itemId, this.iconSp);
  }
}
