import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { clock, events, Skeleton } from '@game/engine';
import { Fish } from '../../fish/Fish';

/** A boss that leaves its path alone and stands in the middle of the room. */
export abstract class StandingBoss extends Fish {
  protected get p_sk(): Skeleton {
    return this.node.component(Skeleton);
  }

  /** Its line to the server, which ends with its node. */
  protected get socket(): WebsocketComponent {
    return this.node.getOrAddComponent(WebsocketComponent);
  }

  override onLoad(): void {
    super.onLoad();
    if (this.follower) this.follower.enabled = false;
    this.oldResetPosCenter();
  }

  /** It faces the player, whichever way its path would have led. */
  override checkFishIsRightToLeft(): void {}

  /** Every shot hits it, so the flush of other fish would never leave it. */
  override runHitStatus(): void {}

  /** The boss's music lasts until it is off the screen, whatever takes it away. */
  protected bringMusic(): void {
    MusicManger.playBgById(MusicManger.instance.shipBoss);
    this.whenDestroyed(() => MusicManger.playBgById(null, true));
  }

  deleteBossFish(): void {
    events.emit(ConstantVals.REMOVEFISHEVENT, { fishid: this.fishId });
  }

  /** Its stay runs on in the background, like the server's. */
  protected afterStay(leave: () => void): void {
    const timer = clock.setTimeout(() => this.isDie || leave(), (this.liveTime ?? 0) * 1000);
    this.whenDestroyed(() => timer.cancel());
  }

  /** A later clip takes over, and `onEnd` is then never called. */
  protected playOnce(clip: string, onEnd?: () => void, skeleton = this.p_sk): void {
    skeleton.setAnimation(0, clip);
    skeleton.setCompleteListener(() => {
      skeleton.setCompleteListener(null);
      onEnd?.();
    });
  }

  protected loop(clip: string): void {
    this.p_sk.setAnimation(0, clip, true);
  }

  /** It is caught or going: nothing hits it, and no timer may take its last clip away. */
  protected retire(): void {
    this.isDie = true;
    this.unscheduleAll();
  }

  protected leaveBy(clip: string, skeleton = this.p_sk): void {
    this.retire();
    this.playOnce(clip, () => this.deleteBossFish(), skeleton);
  }
}
