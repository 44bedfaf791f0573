import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { type Animation, events, type Skeleton } from '@game/engine';

const IDLE_CLIP = 0;
const FIRE_CLIP = 1;

/** A part of a skin that moves with its seat's shots. Shots that come while it still moves are ignored. */
export abstract class FiringPart extends ResourceKeepComponent {
  /** Both are told by the seat. */
  isMe = false;
  cannonLevel = 2;

  override onLoad(): void {
    events.on(ConstantVals.CANNONFIRE, () => this.isMe && this.playFire(), this);
    events.on(ConstantVals.CALLFIRE, () => !this.isMe && this.playFire(), this);
  }

  protected abstract playFire(): void;

  protected fireClip(animation: Animation | null): void {
    if (animation?.isPlaying(FIRE_CLIP)) return;
    void animation?.perform(FIRE_CLIP).then(() => animation.play(IDLE_CLIP));
  }

  protected fireSkeleton(skeleton: Skeleton): void {
    if (skeleton.animation === 'fire') return;
    skeleton.setAnimation(0, 'fire');
    skeleton.addAnimation(0, 'normal', true);
  }
}
