import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { type Animation, events, type Skeleton } from '@game/engine';

const IDLE_CLIP = 0;
const FIRE_CLIP = 1;

/** A part of a skin that moves with its seat's shots. Shots that come while it still moves are ignored. */
export abstract class FiringPart extends ResourceKeepComponent {
  private _isMe = false;
  private _cannonLevel = 2;

  /** Told by the seat, as is the barrel level. */
  set isMe(isOwnSeat: boolean) {
    this._isMe = isOwnSeat;
  }

  set cannonLevel(level: number) {
    this._cannonLevel = level;
    this.showLevel?.();
  }

  get cannonLeve(): number {
    return this._cannonLevel;
  }

  override onLoad(): void {
    events.on(ConstantVals.CANNONFIRE, () => this._isMe && this.playFire(), this);
    events.on(ConstantVals.CALLFIRE, () => !this._isMe && this.playFire(), this);
  }

  protected abstract playFire(): void;

  /** A cannon outlasts a change of its multiple, so a part that shows the level follows it. */
  protected showLevel?(): void;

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
