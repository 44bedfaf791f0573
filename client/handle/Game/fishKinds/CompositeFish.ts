import { shadowNameOf } from '@game/common/fish/prefabs';
import { getFish } from '@game/client/handle/Game/fish/factory/fishFactory';
import { Swimmer } from '@game/client/handle/Game/fish/looks/Swimmer';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { act, Animation, log, type Node } from '@game/engine';

const DEATH_LOOK_CLIP = 1;
const STRUGGLE_CLIP = 2;

/** A frame with an ordinary fish inside. */
export abstract class CompositeFish extends ResourceKeepComponent {
  childFishType = -1;

  protected abstract readonly deathSeconds: number;
  private inner: Node | null = null;

  override async onLoad(): Promise<void> {
    // The inner fish's pool outlives this fish, so the layer holds its prefab.
    const loader = this.node.parent?.getComponentInParents(ResourceKeepComponent) ?? this;
    const inner = await getFish(loader, this.childFishType).catch(() => null);
    if (!inner) return log.warn('====childFishType', this.childFishType);
    if (!this.isValid) return inner.destroy();
    // The frame turns over and casts the shadow for both.
    inner.component(Swimmer).enabled = false;
    inner.get(shadowNameOf(this.childFishType)).active = false;
    this.inner = this.node.get('childrenNode').addChild(inner);
  }

  playDieAnimation(): void {
    this.getComponent(Animation)?.play(DEATH_LOOK_CLIP);
    this.inner?.getComponent(Animation)?.play(STRUGGLE_CLIP);
  }

  die(release: () => void): void {
    this.node.run(act.sequence(act.delay(this.deathSeconds), act.call(release)));
  }
}
