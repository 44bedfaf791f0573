/*
 * Fills one slot with a dropped item and reports taps on it. show() makes the slot visible and
 * keeps the id, which onBtnItem() sends to Activity217, so a slot has to be filled before a tap
 * can name its item.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PropId } from '@game/common/data/props';
import { bind, events, Label, Sprite } from '@game/engine';

export class Activity217ItemScript extends ResourceKeepComponent {
  labName = bind(Label);
  spr_icon = bind(Sprite);
  itemId = 0;

  show(itemId: number): void {
    this.node.active = true;
    this.itemId = itemId;
    // The score goes by a fixed name here, not by the one the backpack would give.
    this.labName.string = itemId === PropId.SCORE ? '幸运豆' : BackpackManager.getPropNameForId(itemId);
    void BackpackManager.setSpriteFrameForItemId(this, itemId, this.spr_icon, false);
  }

  onBtnItem(): void {
    events.emit(ConstantVals.SHOWACT217PROPINFO, { id: this.itemId });
  }
}
