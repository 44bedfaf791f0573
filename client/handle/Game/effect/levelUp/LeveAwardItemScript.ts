/*
 * Shows the picture and count of one award, then flies it to endPos and removes it. The maker must
 * set the fields before onLoad reads them.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { act, bind, ease, Label, type Point, Sprite } from '@game/engine';

/** One award of a new level on its way to the player. */
export class LeveAwardItemScript extends ResourceKeepComponent {
  itemSprite = bind(Sprite);
  p_count = bind(Label);
  itemId = 0;
  propCount = 0;
  endPos: Point = { x: 0, y: 0 };

  override onLoad(): void {
    this.p_count.string = String(this.propCount);
    void BackpackManager.setSpriteFrameForItemId(this, this.itemId, this.itemSprite);
  }

  /** Called by its clip. */
  callback(): void {
    const flight = act.parallel(act.moveTo(0.8, this.endPos, ease.quadIn), act.scaleTo(1, 1));
    // The rise takes 0.2 s and the flight 1 s, its longer half being the scaling, so the node goes
    // 1.2 s after the call.
    this.node.run(act.sequence(act.moveBy(0.2, { x: 0, y: 60 }, ease.quadOut), flight, act.destroySelf()));
  }
}
