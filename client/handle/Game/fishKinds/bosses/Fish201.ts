/*
 * Drives two skeletons below one node: child 0 is the king, child 1 the azure dragon. Both entry
 * clips start on load, and when the king's ends he goes into his loop and gets the default
 * collision type. After the stay the king is hidden and the dragon plays the way out.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { Skeleton } from '@game/engine';
import { FishCollisionType } from '../../fish/collision/CollisionData';
import { StandingBoss } from './StandingBoss';

/** The dragon king, whom the azure dragon brings and carries off. Ordinary bullets pass through him while he enters. */
export class Fish201 extends StandingBoss {
  /** The dragon king. */
  protected override get p_sk(): Skeleton {
    return this.node.children[0].component(Skeleton);
  }

  private get _qingLong(): Skeleton {
    return this.node.children[1].component(Skeleton);
  }

  override onLoad(): void {
    super.onLoad();
    this.setCollision(FishCollisionType.YuHuangDaDi);
    this.bringMusic();
    this.playInAnim();
  }

  override start(): void {
    super.start();
    this.afterStay(() => {
      this.p_sk.node.opacity = 0;
      this.leaveBy('chu', this._qingLong);
    });
  }

  playInAnim(): void {
    this.playOnce('ru', undefined, this._qingLong);
    this.playOnce('fish201run2', () => {
      this.loop('fish201run');
      this.setCollision(FishCollisionType.Default);
    });
  }

  override die(): void {
    this.retire();
    // The base death, which ends the boss, waits until this clip is through.
    this.playOnce('fish201die2', () => super.die(GameUtil.userInfo.chairId));
  }
}
