import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { bind, events, type Node, type Point, Sprite, SpriteFrame } from '@game/engine';
import { Activity102ItemScript } from './Activity102ItemScript';
import { HookScript } from './HookScript';
import { QmfdUiLayerScript } from './QmfdUiLayerScript';
import { round } from './round';

/** From the hook's arrival at the top until the fish is back. */
export const REVIVAL_SECONDS = 0.83;

/** The fish that the player steers. */
export class Activity102FishScript extends ResourceKeepComponent {
  /** With its mouth shut, and open. */
  fishSp1 = bind(SpriteFrame);
  fishSp2 = bind(SpriteFrame);
  p_uiLyaer = bind(QmfdUiLayerScript);

  /** Whether the fish hangs on a hook. It touches nothing then. */
  bGet = false;

  private isChewing = false;
  private startPosition: Point = { x: 0, y: 0 };

  override onLoad(): void {
    events.on(ConstantVals.QMFDFISHDIEEVENT, this.fishDieEvent, this);
  }

  override start(): void {
    this.startPosition = this.node.position;
  }

  /** Takes a hook's point or a bag. */
  onCollisionEnter(other: Node): void {
    if (this.bGet) return;
    const hook = other.getComponentInParents(HookScript);
    if (hook) return this.bite(hook);
    void this.chew();
    MusicManger.playEffectById(Effect.FISHDIECOIN);
    this.p_uiLyaer.setSocre(other.component(Activity102ItemScript));
  }

  async fishDieEvent(): Promise<void> {
    await this.wait(REVIVAL_SECONDS);
    this.node.position = this.startPosition;
    this.setCaught(false);
  }

  private bite({ areaID }: HookScript): void {
    round().life--;
    MusicManger.playEffectById(Effect.BOSSWAROH);
    events.emit(ConstantVals.HOOKGETFISH, { hookID: areaID });
    events.emit(ConstantVals.QMFDFISHBLOODEVENT);
    this.setCaught(true);
  }

  /** The node stays active, since its timers would rest otherwise. */
  private setCaught(isCaught: boolean): void {
    this.bGet = isCaught;
    this.node.opacity = isCaught ? 0 : 255;
  }

  private async chew(): Promise<void> {
    if (this.isChewing) return;
    this.isChewing = true;
    for (const mouth of [this.fishSp2, this.fishSp1, this.fishSp2, this.fishSp1]) {
      await this.wait(0.2);
      this.node.component(Sprite).spriteFrame = mouth;
    }
    this.isChewing = false;
  }
}
