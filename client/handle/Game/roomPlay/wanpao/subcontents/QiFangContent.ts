/*
 * Gives the plainer view's look to the forge that the base class runs: text labels for the counts,
 * clips for the fires. The mask belongs to the hub, which arrives with the data.
 */
import type { HouYiFightingForgeRoomInfoResp } from '@game/common/proto';
import { act, Animation, bind, Label, type Node } from '@game/engine';
import { Forge } from '../Forge';
import type { WanPaoPlayLayer } from '../WanPaoPlayLayer';

const BOUNCE = act.sequence(act.scaleTo(0.1, 1.3), act.scaleTo(0.1, 1));

/** The plainer view's forge. A fire node is lit by its clip. */
export class QiFangContent extends Forge {
  fireLabel = bind(Label);
  bowLabel = bind(Label);

  private ctx?: WanPaoPlayLayer;

  override setData(data: HouYiFightingForgeRoomInfoResp, hub: WanPaoPlayLayer): void {
    // Kept before the base handles the data, so that a call to setMask from there would already
    // find the hub.
    this.ctx = hub;
    super.setData(data);
  }

  protected showCounts({ bowCount, fineFireCount }: HouYiFightingForgeRoomInfoResp): void {
    this.bowLabel.string = String(bowCount);
    this.fireLabel.string = String(fineFireCount);
  }

  protected setMask(isShown: boolean): void {
    if (isShown) this.ctx?.showMask();
    else this.ctx?.hideMask();
  }

  protected setLit(fireNode: Node, isLit: boolean): void {
    const animation = fireNode.component(Animation);
    if (!isLit) animation.reset();
    else if (!animation.currentClip) animation.play();
  }

  protected bounceBowCount(): void {
    // The label rests at full size here: it swells to 1.3 and returns to 1.
    this.bowLabel.node.run(BOUNCE);
  }
}
