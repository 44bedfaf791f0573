import { CannonExtraConfig } from '@game/client/handle/Game/cannonExtra/CannonExtraData';
import { Fish } from '@game/client/handle/Game/fish/Fish';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { act, events, Skeleton } from '@game/engine';

const HIDDEN_SECONDS = 0.2;
const APPEAR = act.fadeIn(0.3);
const FLINCH = act.sequence(act.scaleTo(0.05, 0.96), act.scaleTo(0.1, 1));

/** A boss of the private instance. It stands in the middle of the room until the instance says that it is dead. */
export abstract class InstanceBoss extends Fish {
  /** Without a death clip it just vanishes. */
  protected abstract readonly _animName: { run: string; die?: string };

  private get p_sk(): Skeleton {
    return this.node.component(Skeleton);
  }

  override onLoad(): void {
    super.onLoad();
    events.on(CannonExtraConfig.Event.CANNON_EXTRA_BOSS_DIE, this.cannonExtraBossDie, this);
    if (this.follower) this.follower.enabled = false;
    this.node.opacity = 0;
    this.oldResetPosCenter();
    this.scheduleOnce(this.showFish, HIDDEN_SECONDS);
  }

  /** It faces the player, whichever way its path would have led. */
  override checkFishIsRightToLeft(): void {}

  /** Every shot hits it, so the flush of other fish would never leave it. */
  override runHitStatus(): void {
    this.node.run(FLINCH, 'flinch');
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

  deleteBossFish(): void {
    events.emit(ConstantVals.REMOVEFISHEVENT, { fishid: this.fishId });
  }
}
