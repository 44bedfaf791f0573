/*
 * Plays the base's clip and both lanterns on the shots that FiringPart passes on, and swaps the
 * base picture when the barrel level is set.
 */
import { Animation, bind, Skeleton, Sprite } from '@game/engine';
import { CannonData } from '../CannonData';
import { _allCannonType } from '../skinPaths';
import { FiringPart } from './FiringPart';

/** The god of wealth's base: an ingot between two lanterns. */
export class CannonBaseSkin10 extends FiringPart {
  spr_dizuo = bind(Sprite);
  denglong1 = bind(Skeleton);
  denglong2 = bind(Skeleton);

  override start(): void {
    this.showLevel();
  }

  protected override showLevel(): void {
    // Kind 10 at level 2 looks up the key 10_2; without an entry the present picture stays.
    const path = CannonData.instance.multipleBg1[`${_allCannonType.HXCS}_${this.cannonLeve}`];
    if (path) void this.loadSpriteFrame(path, this.spr_dizuo);
  }

  protected playFire(): void {
    this.fireClip(this.node.getComponent(Animation));
    this.fireSkeleton(this.denglong1);
    this.fireSkeleton(this.denglong2);
  }
}
