/*
 * Shows the icon and count of one award and, when pressed, sends out its id as a global event.
 * PlayerReturnView listens for that event and shows the item's details.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import type { Award } from '@game/common/proto';
import { bind, events, Label, Sprite } from '@game/engine';

/** One prop of a returning player's award. */
export class ItemIconScript extends ResourceKeepComponent {
  lb_count = bind(Label);
  spr_icon = bind(Sprite);

  private itemInfo?: Award;

  setData(award: Award): void {
    this.itemInfo = award;
    void BackpackManager.setSpriteFrameForItemId(this, award.id, this.spr_icon);
    this.lb_count.string = awardCountText(award.id, award.count);
  }

  onBtnIcon(): void {
    // Before setData there is no award, and a press does nothing.
    if (this.itemInfo) events.emit(ConstantVals.SHOWACT11PROPINFO, { id: this.itemInfo.id });
  }
}

declare module '@game/engine' {
  // Types the event's payload for emitters and listeners alike.
  interface GlobalEvents {
    SHOWACT11PROPINFO: [{ id: number }];
  }
}
