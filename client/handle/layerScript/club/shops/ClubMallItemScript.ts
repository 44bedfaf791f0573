/*
 * Fills one cell of the mall from a server record and reports taps on it. `show` has to run before
 * a tap counts: it stores the id and the stock that the click event later carries as `id` and
 * `cnt`.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import type { LabourUnionMallProp } from '@game/common/proto';
import { bind, Button, events, Label, rgb, Sprite } from '@game/engine';

/** One of the mall's goods. */
export class ClubMallItemScript extends ResourceKeepComponent {
  itemBtn = bind(Button);
  nameLab = bind(Label);
  leftCnt = bind(Label);
  activieScoreLab = bind(Label);
  iconSp = bind(Sprite);

  itemID = 0;
  itemCnt = 0;

  show({ propId, propCount: left, price }: LabourUnionMallProp): void {
    this.itemID = propId;
    this.itemCnt = left;
    this.nameLab.string = BackpackManager.getPropNameForId(propId);
    this.leftCnt.string = `剩:${left}`;
    if (left === 0) this.leftCnt.node.color = rgb(255, 0, 0);
    this.activieScoreLab.string = `${price}`;
    void BackpackManager.setSpriteFrameForItemId(this, propId, this.iconSp);
  }

  onClickItem(): void {
    // Sold-out goods are reported as well, so a listener gets `cnt` 0 for them.
    events.emit(ConstantVals.CLUBMALLITEMCLICK, { id: this.itemID, cnt: this.itemCnt });
  }
}
