/*
 * Holds a hook down for a while, then pulls it up and removes it, with the fish if it has caught
 * one.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { act, ease, events, log } from '@game/engine';

/** Above the top edge. */
const OUT_OF_SIGHT = 80;

/** A hook on its line. Its point is "yugou", and "fish" shows what it has caught. */
export class HookScript extends ResourceKeepComponent {
  areaID = -1;
  bGetFish = false;

  private isRising = false;

  override onLoad(): void {
    events.on(ConstantVals.HOOKGETFISH, this.getFish, this);
  }

  getFish({ hookID }: { hookID: number }): void {
    // The event reaches each hook, so the others must ignore it.
    if (hookID !== this.areaID) return;
    this.bGetFish = this.node.get('fish').active = true;
    void this.pullUp();
  }

  runOut(staySeconds: number): void {
    this.scheduleOnce(this.pullUp, staySeconds);
  }

  private async pullUp(): Promise<void> {
    // Both a catch and the end of the stay lead here, and the second call must not restart the
    // rise.
    if (this.isRising) return;
    this.isRising = true;
    this.node.stopAllActions();
    // From y = -300 the move is 380 up, which ends at 80.
    await this.node.perform(act.moveBy(1, { x: 0, y: OUT_OF_SIGHT - this.node.y }, ease.expoIn));
    this.node.destroy();
    if (this.bGetFish) {
      log.info('get fish areaID = ', this.areaID);
      events.emit(ConstantVals.QMFDFISHDIEEVENT);
    }
    events.emit(ConstantVals.HOOKAREAIDEVENT, { areaID: this.areaID });
  }
}
