import { bind, Skeleton } from '@game/engine';
import { FiringPart } from './FiringPart';

/** The god of wealth who rides his barrel. */
export class PaoTaiDongHua10 extends FiringPart {
  skeleton_cs = bind(Skeleton);

  protected playFire(): void {
    this.fireSkeleton(this.skeleton_cs);
  }
}
