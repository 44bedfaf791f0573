import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { clock, events, type Node, type Skeleton } from '@game/engine';
import type { FishPose } from '../../fish/collision/touches';
import { FishSpineCollisions1 } from '../../fish/FishSpineCollisions1';
import { isViewMirrored } from '../../fish/ownView';
import { playDeathPrefab } from './deathPrefab';
import { result, wheel } from './payouts';
import { halt } from './SpeciesFish';
import { coinShower } from './staging';

const _diePath = 'fish/fish/fish211/fish211Die';
/** One passage takes no longer, so the dragon has gone by the end of its path. */
const _overTimeOffSet = 20;
const BLASTS = new Set(['zha', 'zha1']);
/** Frames alone never put its animation so far behind. */
const LAG_SECONDS = 0.5;

/** The dragon winds through the room inside its animation, while its node stands in the centre. */
export class Fish211 extends FishSpineCollisions1 {
  /** By `clock.elapsed()`. */
  private setOutAt = 0;

  /** A lock doesn't narrow it to one circle. */
  override get isLocked(): boolean {
    return false;
  }

  override set isLocked(_isLocked: boolean) {}

  override onLoad(): void {
    super.onLoad();
    this.oldResetPosCenter();
    this._inScreen = false;
    const { follower } = this;
    if (!follower) return;
    follower.isStop = true;
    if (isViewMirrored()) this.mirror();
    const now = clock.elapsed();
    this.setOutAt = follower.beganAt || now;
    const secondsLeft = follower.duration - (now - this.setOutAt) / 1000;
    this.scheduleOnce(this.leaveAtNextStop, Math.max(0, secondsLeft - _overTimeOffSet));
    // Behind a hidden page no frame comes.
    const end = clock.setTimeout(this.leave, secondsLeft * 1000);
    this.whenDestroyed(() => end.cancel());
  }

  override update(): void {
    if (this._isCollect) this.catchUp();
    super.update();
  }

  override reciveOperationAllFishRuning(): void {}

  override checkFishIsRightToLeft(): void {}

  /** Its circles ride on the bones, and are not turned with the node. */
  override getFishXyAndAngle(): FishPose {
    const pose = super.getFishXyAndAngle();
    pose.angle = 0;
    return pose;
  }

  override die(chairId: number): void {
    const isMine = GameUtil.isMyChair(chairId);
    halt(this, isMine);
    this.oldResetPosCenter();
    this._isCollect = false;
    this.ske.node.active = false;
    const onStart = (_show: Node, skeleton: Skeleton) =>
      skeleton.setEventListener(name => BLASTS.has(name) && coinShower(5, 6, 0)(this));
    void playDeathPrefab(this, { path: _diePath, isAudible: isMine, onStart }, () => {
      this.delayFish(0);
      (isMine ? result : wheel)(this, chairId);
    });
  }

  /** Its way lies in its animation, and is turned over with that. Then each bone is set upright again. */
  private mirror(): void {
    this.node.scaleY = -1;
    this._isFilpY = true;
    for (const bone of this.ske.node.children) bone.scaleY *= -1;
  }

  /** Both players see it at the same place, also one who has sat down late or whose page was hidden. */
  private catchUp(): void {
    const { ske } = this;
    const passage = ske.clips.find(({ name }) => name === ske.animation)?.seconds ?? Infinity;
    const due = ((clock.elapsed() - this.setOutAt) / 1000) % passage;
    const lag = Math.abs(due - ske.time);
    if (lag > LAG_SECONDS && lag < passage - LAG_SECONDS) ske.time = due;
  }

  private leaveAtNextStop(): void {
    this.ske.setEventListener(name => {
      if (name !== 'stop') return;
      this.ske.setEventListener(null);
      this.leave();
    });
  }

  private readonly leave = () => events.emit(ConstantVals.REMOVEFISHEVENT, { fishid: this.fishId });
}
