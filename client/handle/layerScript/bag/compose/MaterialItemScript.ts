/*
 * Draws one material of a recipe with its icon, name and count, and emits CLICKMATITEM when the
 * icon is tapped. iconID and totalCnt have to be set before start, which reads them once; later
 * changes of the owned count don't reach the labels.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { bind, events, Label, Sprite } from '@game/engine';

const [ENOUGH, TOO_FEW] = ['#8cff6a', '#ff7a6a'];

/** One thing that a target needs, with how many of it the player has. */
export class MaterialItemScript extends ResourceKeepComponent {
  iconSp = bind(Sprite);
  nameLab = bind(Label);
  cntLab = bind(Label);
  iconID = 0;
  totalCnt = 0;

  override start(): void {
    const currCnt = BackpackManager.getUserItemCount(this.iconID);
    this.nameLab.string = BackpackManager.getPropNameForId(this.iconID);
    this.cntLab.string = `${currCnt}/${this.totalCnt}`;
    // Having exactly enough counts as enough: 3/3 is green, 2/3 is red.
    this.cntLab.node.color = currCnt >= this.totalCnt ? ENOUGH : TOO_FEW;
    void BackpackManager.setSpriteFrameForItemId(this, this.iconID, this.iconSp);
  }

  onClickIcon(): void {
    events.emit(ConstantVals.CLICKMATITEM, { id: this.iconID });
  }
}

declare module '@game/engine' {
  interface GlobalEvents {
    CLICKMATITEM: [{ id: number }];
  }
}
