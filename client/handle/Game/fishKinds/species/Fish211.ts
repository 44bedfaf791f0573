import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { clock, events, type Node, type Skeleton } from '@game/engine';
import type { FishPose } from '../../fish/collision/touches';
import { FishSpineCollisions1 } from '../../fish/FishSpineCollisions1';
import { playDeathPrefab } from './deathPrefab';
import { result, wheel } from './payouts';
import { halt } from './SpeciesFish';
import { coinShower } from './staging';

const _diePath = 'fish/fish/fish211/fish211Die';
/** One passage takes no longer, so the dragon has gone by the end of its path. */
const _overTimeOffSet = 20;
const BLASTS = new Set(['zha', 'zha1']);

/** The dragon winds through the room inside its animation, while its node stands in the centre. */
export class Fish211 extends FishSpineCollisions1 {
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
    this.scheduleOnce(this.leaveAtNextStop, Math.max(0, follower.duration - _overTimeOffSet));
    // Behind a hidden page its animation stands still.
    const end = clock.setTimeout(this.leave, follower.duration * 1000);
    this.whenDestroyed(() => end.cancel());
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

  private leaveAtNextStop(): void {
    this.ske.setEventListener(name => {
      if (name !== 'stop') return;
      this.ske.setEventListener(null);
      this.leave();
    });
  }

  private readonly leave = () => events.emit(ConstantVals.REMOVEFISHEVENT, { fishid: this.fishId });
}
