import { CannonExtraConfig } from '@game/client/handle/Game/cannonExtra/CannonExtraData';
import { act, events } from '@game/engine';
import { StandingBoss } from './bosses/StandingBoss';

const HIDDEN_SECONDS = 0.2;
const APPEAR = act.fadeIn(0.3);

/** A boss of the private instance. It stands in the middle of the room until the instance says that it is dead. */
export abstract class InstanceBoss extends StandingBoss {
  /** Without a death clip it just vanishes. */
  protected abstract readonly _animName: { run: string; die?: string };

  override onLoad(): void {
    super.onLoad();
    events.on(CannonExtraConfig.Event.CANNON_EXTRA_BOSS_DIE, this.cannonExtraBossDie, this);
    this.node.opacity = 0;
    this.scheduleOnce(this.showFish, HIDDEN_SECONDS);
  }

  override die(): void {
    this.deleteBossFish();
  }

  showFish(): void {
    this.node.run(APPEAR);
    this.p_sk.setAnimation(0, this._animName.run, true);
  }

  async cannonExtraBossDie(isAnimated: boolean, done?: () => void): Promise<void> {
    if (!isAnimated) return this.deleteBossFish();
    this.isDie = true;
    this.unschedule(this.showFish);
    if (this._animName.die) await this.p_sk.perform(this._animName.die);
    this.deleteBossFish();
    done?.();
  }
}
